// Scenery. Nearly all of it is only drawn: it neither stops nor hurts anybody.
import { type Animation, defineKind } from '../engine/kind.ts'
import { frames, loop, stretched, thing, Z } from './shape.ts'

export const Cloud = defineKind('Cloud', thing([-100, -40, 100, 40], Z.far))
export const BackgroundObjects = defineKind('BackgroundObjects', thing([-20, -20, 20, 0], Z.scenery, { stands: true }))
export const arbol = defineKind('arbol', thing([-20, -100, 20, 112], Z.far, { stands: true }))
export const bush = defineKind('bush', thing([-50, -20, 50, 20], Z.far, { stands: true }))
export const flecha = defineKind('flecha', thing([-40, -40, 40, 43], Z.far, { stands: true }))
/** A dark wall of rock behind everything. */
export const blacklevel = defineKind('blacklevel', stretched(0))
/** The visible part of the walls at both ends of a level. */
export const levelEnd = defineKind('levelEnd', stretched(Z.ground - 0.5))
const signpost = thing([-20, -40, 20, 44], Z.far, { stands: true })
export const SHOOT = defineKind('SHOOT', signpost)
/** The sign that a short press is a hop, and a long one a high jump. */
export const JUMP = defineKind('JUMP', signpost)
export const godoor = defineKind('godoor', signpost)
export const objetivo = defineKind('objetivo', signpost)
export const portaltext = defineKind('portaltext', signpost)
export const shoothere = defineKind('shoothere', signpost)
export const godoor2 = defineKind('godoor2', signpost)
export const jmp = defineKind('jmp', signpost)
export const ropetext = defineKind('ropetext', signpost)
/** The sign with two friends at a gate: both have to come there. */
export const together = defineKind('together', signpost)
/** Objects of one world, each a drawing with a name of its own. */
export const scenery = defineKind('scenery', thing([-20, -20, 20, 0], Z.scenery, { stands: true }))

// --- scenery of single worlds
const standing = (animations?: readonly Animation[], z = Z.scenery) =>
  thing([-40, -80, 40, 0], z, { stands: true, ...(animations && { animations }) })

// the green mountains
/** Small flags on a rope between two poles. */
export const pennants = defineKind('pennants', standing(loop(4, 0.2)))

// the fire caves
export const entertube = defineKind('entertube', standing())
export const bellows = defineKind('bellows', standing(frames(0.22, 0.22, 0.22, 0.5, 0.1, 0.16)))
export const steam = defineKind('steam', standing(loop(8, 0.16)))
/** A surface that breaks up large ground, or glows behind hot things. */
export const hellbackground = defineKind('hellbackground', stretched(14))

// the coral coast
/** What is seen through water. It has the same place and size as the water. */
export const depths = defineKind('depths', stretched(0))
export const shoal = defineKind('shoal', standing(loop(6, 0.12)))
export const palm = defineKind('palm', thing([-20, -100, 20, 112], Z.far, { stands: true, animations: loop(4, 0.4) }))
export const stilts = defineKind('stilts', standing(undefined, Z.far))
/** A whale that looks like an island. It stands on the bed of the sea. */
export const islandWhale = defineKind('islandWhale', standing(undefined, Z.far))
export const whaleEye = defineKind('whaleEye', standing([{ frames: [2.6, 0.08, 0.16] }], Z.far))
/** The player can stand on its flukes. */
export const whaleTail = defineKind('whaleTail', thing([-160, -228, 160, 0], Z.far, { stands: true, solid: 'top' }))
/** A story on a cave's wall. */
export const mural = defineKind('mural', standing(undefined, Z.far))
/** Water from a blowhole, drawn in front of the player who swims in it. */
export const spout = defineKind('spout', standing(loop(4, 0.09), Z.near))

// the dream fair
export const moonswing = defineKind('moonswing', standing(loop(12, 0.22)))
export const balloons = defineKind('balloons', standing(loop(8, 0.3)))
export const windmill = defineKind('windmill', standing(loop(8, 0.09)))

// the rope jungle
/** A palm's trunk of any height. An unseen ladder at the same place lets the player climb it. */
export const trunk = defineKind('trunk', stretched(Z.ladder, { picture: 'palm' }))
/** One half of a stone ring in the ball court. The player flies between the half behind her and the one in front. */
const half = (z: number) => thing([-40, -40, 40, 40], z)
export const ringBack = defineKind('ringBack', half(Z.scenery))
export const hoopBack = defineKind('hoopBack', half(Z.scenery))
export const ringFront = defineKind('ringFront', half(Z.near))
export const hoopFront = defineKind('hoopFront', half(Z.near))
export const waterfall = defineKind('waterfall', stretched(Z.far, { animations: loop(4, 0.1) }))
export const fireflies = defineKind('fireflies', standing(loop(6, 0.3)))
/** Its second animation shows it open. */
export const helldoor = defineKind('helldoor', standing([...loop(4, 0.12), ...loop(1, 1)]))

// the garden at war
export const pinwheel = defineKind('pinwheel', standing(loop(4, 0.09)))
/** Its second animation shows a lamp that has gone out. */
export const gardenLantern = defineKind('gardenLantern', standing([...loop(6, 0.12), ...loop(1, 1)]))
/** The animation of a garden lantern that has gone out. */
export const OUT = 1
/** Somebody looks out of a slit. */
export const peep = defineKind('peep', standing(frames(1.7, 0.12, 1.3, 0.9), 2))
export const bosschain = defineKind('bosschain', stretched(Z.scenery))

// the city without light
export const rain = defineKind('rain', stretched(0, { animations: loop(6, 0.05) }))
export const lightning = defineKind(
  'lightning',
  thing([-4, -300, 4, 0], 0, { stands: true, animations: frames(6.5, 0.06, 0.12, 0.12, 0.14, 0.16) }),
)
export const lamp = defineKind('lamp', standing(frames(3.1, 0.07, 0.8, 0.06), Z.far))
export const house = defineKind('house', standing([{ frames: [0.5, 0.3, 0.2, 0.24, 0.3, 1], ends: true }], Z.far))
export const cat = defineKind('cat', standing(frames(1.4, 0.16, 0.9, 0.16, 0.2, 0.5)))
export const rueda = defineKind('rueda', standing(loop(6, 0.16), Z.far))
export const carru = defineKind('carru', standing(loop(6, 0.12), Z.far))
export const maquinita = defineKind('maquinita', standing(loop(4, 0.18), Z.far))

// the floating islands
export const kite = defineKind('kite', standing(loop(8, 0.16), Z.far))
export const weather = defineKind('weather', standing(loop(8, 0.16), Z.far))
/** It hangs from its origin. */
export const propeller = defineKind('propeller', thing([-20, 0, 20, 40], Z.far, { animations: loop(4, 0.05) }))
export const chain = defineKind('chain', stretched(Z.far))
export const eyes = defineKind('eyes', standing(undefined, Z.far))
export const hand = defineKind('hand', standing())
export const bot = defineKind('bot', standing())
