// What hurts and never moves.
import { defineKind } from '../engine/kind.ts'
import { loop, stretched, thing, Z } from './shape.ts'

/** The bottom of every pit. */
export const killgground = defineKind('killgground', stretched(Z.scenery, { letter: 'x' }, [0, 12, 0, 0]))
export const flame = defineKind(
  'flame',
  thing([-46, -14, 46, 34], Z.foe, { letter: 'F', role: 'fire', stands: true, animations: loop(5, 0.09) }),
)
