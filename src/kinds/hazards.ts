// What hurts and never moves.
import { defineKind } from '../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from './shape.ts'

const lurking = frames(1.3, 0.12)
/** The bottom of every pit. */
export const killgground = defineKind('killgground', stretched(Z.scenery, { animations: lurking }, [0, 12, 0, 0]))
/** They float on water that takes life, in front of waterfalls, and are only seen. */
export const waterJaws = defineKind('waterJaws', stretched(Z.near + 0.5, { animations: lurking }))
const fire = thing([-46, -14, 46, 34], Z.foe, { role: 'fire', stands: true, animations: loop(5, 0.09) })
export const flame = defineKind('flame', fire)
/** White and hotter: a touch is death, so it burns a little less far than it looks. */
export const flame2 = defineKind('flame2', { ...fire, box: [-28, -4, 28, 34] })
/** Violet: a switch puts it out. Drawn large. */
export const flame3 = defineKind(
  'flame3',
  thing([-90, -120, 90, 130], Z.foe, { role: 'fire', stands: true, animations: loop(4, 0.1) }),
)
/** A live wire between two poles. */
export const electricity = defineKind(
  'electricity',
  stretched(Z.foe, { role: 'fire', animations: frames(0.46, 0.1, 0.34, 0.1) }, [6, 8, 6, 4]),
)
/** A mine: a ball of iron with a red lamp, half in the ground. */
export const bum = defineKind(
  'bum',
  thing([-28, -20, 28, 20], Z.foe, {
    role: 'foe',
    stands: true,
    explosive: true,
    animations: frames(0.5, 0.08, 0.2, 0.08),
  }),
)

/** It can't keep away from fire. The second animation burns. */
export const midge = defineKind(
  'midge',
  thing([-5, -5, 5, 5], 87, { animations: [...loop(6, 0.05), { frames: [0.06, 0.1, 0.08, 0.1, 0.1], ends: true }] }),
)
/** Then it is gone. */
export const MIDGE_BURNT = 4
