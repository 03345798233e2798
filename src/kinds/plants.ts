// Thistles and their shots. A thistle spits when its animation comes to its first frames.
import { type Animation, defineKind } from '../engine/kind.ts'
import { frames, loop, thing, Z } from './shape.ts'

const plant = (animations: readonly Animation[]) =>
  thing([-28, -34, 28, 25], Z.foe, { role: 'foe', stands: true, animations })
const lonely = (animations: readonly Animation[]) => ({ ...plant(animations), needs: 'solitude' }) as const

const spitting = frames(0.3, 0.3, 0.7, 0.3, 0.7, 0.5)
/** The second animation is a shut plant that breathes in its sleep, as the first world has them. */
const spittingOrShut = [...spitting, ...loop(2, 0.9)]

export const piranha = defineKind('piranha', plant(spitting))
export const piranha2 = defineKind('piranha2', lonely(spitting))
export const piranha3 = defineKind('piranha3', lonely(spittingOrShut))
export const piranha4 = defineKind('piranha4', lonely(spittingOrShut))
export const piranha5 = defineKind('piranha5', plant(loop(4, 0.5)))
export const enemyshoot = defineKind(
  'enemyshoot',
  thing([-9, -9, 9, 9], Z.foe, { role: 'foe', shot: true, animations: loop(2, 0.08) }),
)
/** A hard pea, which thistles spit in some worlds. */
export const guisante = defineKind('guisante', thing([-8, -8, 8, 8], Z.foe, { role: 'foe', shot: true }))
