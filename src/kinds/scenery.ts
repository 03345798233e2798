// What no rule knows: it neither stops nor hurts anybody.
import { defineKind } from '../engine/kind.ts'
import { stretched, thing, Z } from './shape.ts'

export const Cloud = defineKind('Cloud', thing([-100, -40, 100, 40], Z.far))
export const BackgroundObjects = defineKind('BackgroundObjects', thing([-20, -20, 20, 0], Z.scenery, { stands: true }))
export const arbol = defineKind('arbol', thing([-20, -100, 20, 112], Z.far, { stands: true }))
export const bush = defineKind('bush', thing([-50, -20, 50, 20], Z.far, { stands: true }))
export const flecha = defineKind('flecha', thing([-40, -40, 40, 43], Z.far, { stands: true }))
/** A dark wall of rock behind everything. */
export const blacklevel = defineKind('blacklevel', stretched(0))
const signpost = thing([-20, -40, 20, 44], Z.far, { stands: true })
export const SHOOT = defineKind('SHOOT', signpost)
export const godoor = defineKind('godoor', signpost)
export const objetivo = defineKind('objetivo', signpost)
export const portaltext = defineKind('portaltext', signpost)
export const shoothere = defineKind('shoothere', signpost)
export const godoor2 = defineKind('godoor2', signpost)
/** Small things of the world: which one is its frame. */
export const scenery = defineKind('scenery', thing([-20, -20, 20, 0], Z.scenery, { stands: true }))
