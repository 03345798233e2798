import { defineKind } from '../../engine/kind.ts'
import { button } from '../../kinds/index.ts'
import { frames, stretched, thing, Z } from '../../kinds/shape.ts'

/** Seconds of the lord's frames: he fires first, then rests and winds up. */
const calm = [0.14, 0.16, 0.4, 0.4, 0.3, 0.4, 0.3, 0.3, 0.3]
/** The lord's animations: a shorter one after each keg. */
export const MOODS = [calm, [0.14, 0.16, 0.5, 0.4, 0.35, 0.35, 0.35], [0.14, 0.16, 0.5, 0.4, 0.4, 0.4]].flatMap(
  (mood) => frames(...mood),
)

// two more switches, and three powder kegs: each switch sets off one
export const button2 = defineKind('button2', button)
export const button3 = defineKind('button3', button)
const keg = thing([-50, -70, 50, 62], Z.foe, { stands: true, role: 'boss' })
export const bombab = defineKind('bombab', keg)
export const bombab2 = defineKind('bombab2', keg)
export const bombab3 = defineKind('bombab3', keg)

/** The shelves on which the kegs stand. */
export const rack = defineKind('rack', thing([-60, -400, 60, 0], Z.foe, { stands: true }))
/** It carries the ledges opposite the lord. */
export const scaffold = defineKind('scaffold', thing([-50, -360, 50, 0], Z.far, { stands: true }))
/** A net between the lord and the ledges. It stops only the player, and has holes where he has shot through it. */
export const net = defineKind('net', thing([-24, -410, 24, 0], Z.far, { stands: true }))

/** The visible part of a cover that stops shots. The player hops over it on her way to a switch. */
export const hurdle = defineKind('hurdle', thing([-22, -64, 22, 0], Z.ground, { stands: true }))

/** A piece of a world that the lord has stolen. */
export const piece = defineKind('piece', thing([-63, 0, 63, 16], Z.ground - 1))
/** The invisible floor on which the player walks over the pieces. Until then it waits far below. */
export const bridge = defineKind('bridge', stretched(Z.ground, { picture: '', solid: 'top' }))
/** The middle of a view that stands still. */
export const lookout = defineKind('lookout', thing([0, 0, 0, 0], 0, { picture: '' }))
/** The lord's plan of the theft, on a wall. */
export const plan = defineKind('plan', thing([-200, -100, 200, 100], 0))
/** The lord's shadow on a wall, which the player sees long before him. */
export const shadow = defineKind('shadow', thing([-60, -90, 70, 230], 0, { animations: frames(...calm) }))
/** A dummy of the player, where the lord's fire comes. Its second animation burns. */
export const dummy = defineKind(
  'dummy',
  thing([-20, -80, 20, 0], Z.scenery, {
    stands: true,
    animations: [...frames(1), { frames: [0.12, 0.3, 0.2, 0.2, 0.4, 0.4, 1], ends: true }],
  }),
)
/** A crack in the hull. Its second animation tears it open. */
export const breach = defineKind(
  'breach',
  thing([-80, -80, 80, 80], 0, { animations: [...frames(1), { frames: [0.08, 0.08, 1], ends: true }] }),
)
/** The sky outside. It lies in front of the backdrop, and behind everything else. */
export const morning = defineKind('morning', thing([-800, -360, 800, 360], -1))
