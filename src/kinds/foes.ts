// Foes that walk, hop or fly about. Those that are drawn with a smooth, round top can be stomped.
import { type Animation, type CharacterValues, type Definition, defineKind } from '../engine/kind.ts'
import { frames, loop, thing, walker, Z } from './shape.ts'

/** A foe that goes to and fro on the ground. */
const foot = (box: Definition['box'], character: CharacterValues, animations: readonly Animation[]) =>
  thing(box, Z.foe, { role: 'foe', needs: 'turning', stands: true, character, animations })

export const SlimeWalk = defineKind('SlimeWalk', foot([-25, -20, 25, 24], walker(70), loop(6, 0.11)))
export const SlimeWalk2 = defineKind('SlimeWalk2', foot([-27, -38, 27, 24], walker(80), loop(6, 0.11)))
/** A hop is 98 px high and takes 47 steps, as long as its animation. */
export const boundfish = defineKind(
  'boundfish',
  foot([-26, -24, 26, 30], walker(90, 505), frames(...[6, 4, 9, 15, 8, 5].map((steps) => steps / 60))),
)
export const Fly = defineKind(
  'Fly',
  thing([-32, -22, 32, 24], Z.foe, {
    role: 'foe',
    needs: 'turning',
    character: walker(0),
    animations: loop(4, 0.06),
  }),
)
/** A bony wader with a sling. In the last frames it winds up, in the first one it shoots. */
export const skeleton = defineKind('skeleton', foot([-22, -45, 22, 55], walker(60), loop(12, 0.18)))
/** The skeleton's shot. It is drawn large, and scaled down when it is thrown. */
export const enemyshoot2 = defineKind(
  'enemyshoot2',
  thing([-70, -36, 70, 36], Z.foe, { role: 'foe', shot: true, animations: loop(4, 0.06) }),
)
/** A climber with a ringed tail, seen from behind. It goes up and down its tree without end. */
export const monkey = defineKind(
  'monkey',
  thing([-24, -50, 24, 48], Z.foe, { role: 'foe', stands: true, character: walker(0), animations: loop(6, 0.11) }),
)
/** A cloud of soot with a jaw. It flies through walls, so it is drawn in front of them. */
export const chaser = defineKind(
  'NewObject8',
  thing([-25, -25, 25, 25], 39, { role: 'foe', animations: frames(0.12, 0.12, 0.2, 0.1, 0.14, 0.12) }),
)
