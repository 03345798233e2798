import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** A giant's face, carved over a hole in the rock: a waterfall is his beard. In the second animation he is awake. */
export const oldMan = defineKind(
  'oldMan',
  thing([-120, -240, 120, 0], Z.ground + 1, { stands: true, animations: [...loop(1, 1), ...loop(1, 1)] }),
)
export const moustache = defineKind('moustache', thing([-140, -30, 140, 30], Z.near + 1))
