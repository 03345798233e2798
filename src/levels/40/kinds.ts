import { defineKind } from '../../engine/kind.ts'
import { button } from '../../kinds/index.ts'
import { frames, stretched, thing, Z } from '../../kinds/shape.ts'

/** Seconds of what he does: he fires first, then rests and winds up. He takes less time for it after each keg. */
const calm = [0.14, 0.16, 0.4, 0.4, 0.3, 0.4, 0.3, 0.3, 0.3]
export const MOODS = [calm, [0.14, 0.16, 0.5, 0.4, 0.35, 0.35, 0.35], [0.14, 0.16, 0.5, 0.4, 0.4, 0.4]].flatMap(
  (mood) => frames(...mood),
)

/** Two more switches, and the powder keg that each of the three sets off. */
export const button2 = defineKind('button2', button)
export const button3 = defineKind('button3', button)
const keg = thing([-50, -70, 50, 62], Z.foe, { stands: true, role: 'boss' })
export const bombab = defineKind('bombab', keg)
export const bombab2 = defineKind('bombab2', keg)
export const bombab3 = defineKind('bombab3', keg)

/** The shelves on which they stand. */
export const rack = defineKind('rack', thing([-60, -400, 60, 0], Z.foe, { stands: true }))
/** What carries the ledges opposite him. */
export const scaffold = defineKind('scaffold', thing([-50, -360, 50, 0], Z.far, { stands: true }))
/** Between the two. It stops only her, and she sees where he has shot it to pieces. */
export const net = defineKind('net', thing([-24, -410, 24, 0], Z.far, { stands: true }))

/** What she hops over to get to his gun, and what can be seen of its cover. */
export const hurdle = defineKind('hurdle', thing([-22, -64, 22, 0], Z.ground, { stands: true }))

/** What the lord has stolen of each world. */
export const piece = defineKind('piece', thing([-63, 0, 63, 16], Z.ground - 1))
/** What carries her over the pieces. It waits far below. */
export const bridge = defineKind('bridge', stretched(Z.ground, { picture: '', solid: 'top' }))
/** Where the view stands still. */
export const lookout = defineKind('lookout', thing([0, 0, 0, 0], 0, { picture: '' }))
/** On the wall, where all can see it: how he meant to do it. */
export const plan = defineKind('plan', thing([-200, -100, 200, 100], 0))
/** His own, on the wall of the heron's neck: there he is first seen. */
export const shadow = defineKind('shadow', thing([-60, -90, 70, 230], 0, { animations: frames(...calm) }))
/** It looks like her, and stands where his fire comes. The second animation burns. */
export const dummy = defineKind(
  'dummy',
  thing([-20, -80, 20, 0], Z.scenery, {
    stands: true,
    animations: [...frames(1), { frames: [0.12, 0.3, 0.2, 0.2, 0.4, 0.4, 1], ends: true }],
  }),
)
/** A crack in the hull. The second animation tears it open. */
export const breach = defineKind(
  'breach',
  thing([-80, -80, 80, 80], 0, { animations: [...frames(1), { frames: [0.08, 0.08, 1], ends: true }] }),
)
/** The sky outside, behind everything but the hall. */
export const morning = defineKind('morning', thing([-800, -360, 800, 360], -1))
