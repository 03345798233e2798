// Hazards that stay where they are, and the midges that burn in them.
import { defineKind } from '../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from './shape.ts'

const lurking = frames(1.3, 0.12)
/** The bottom of a pit. The level begins anew when the player touches it. */
export const killgground = defineKind('killgground', stretched(Z.scenery, { animations: lurking }, [0, 12, 0, 0]))
/** Jaws that float on water that takes life, as a warning. They do no harm, and are drawn in front of waterfalls. */
export const waterJaws = defineKind('waterJaws', stretched(Z.near + 0.5, { animations: lurking }))
const fire = thing([-46, -14, 46, 34], Z.foe, { role: 'fire', stands: true, animations: loop(5, 0.09) })
export const flame = defineKind('flame', fire)
/** A white flame. Its hit box is a little smaller than that of `flame`. */
export const flame2 = defineKind('flame2', { ...fire, box: [-28, -4, 28, 34] })
/** A violet flame that a switch puts out. It is drawn large, and layouts scale it down. */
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

/** A midge that flies into fire. Its second animation shows it burning. */
export const midge = defineKind(
  'midge',
  thing([-5, -5, 5, 5], 87, { animations: [...loop(6, 0.05), { frames: [0.06, 0.1, 0.08, 0.1, 0.1], ends: true }] }),
)
/** The frame of a burning midge at which it is removed. */
export const MIDGE_BURNT = 4
