// Every kind of thing in the game: its hit box, where it lies and how it moves.
import { type Animation, type CharacterValues, type Definition, defineKind } from '../engine/kind.ts'

/** What lies in front of what. Things that rules create take their place from their maker. */
const Z = {
  far: 1,
  scenery: 5,
  ladder: 8,
  ground: 10,
  goal: 12,
  platform: 14,
  pickup: 20,
  foe: 24,
  player: 30,
  near: 40,
}

const PLAYER: CharacterValues = {
  gravity: 1300,
  jumpSpeed: 800,
  maxFallSpeed: 1000,
  maxSpeed: 250,
  acceleration: 1900,
  climbSpeed: 150,
  played: true,
}
const walker = (maxSpeed: number, jumpSpeed = 0): CharacterValues => ({
  ...PLAYER,
  maxSpeed,
  jumpSpeed,
  played: false,
})

/** The same time for every frame. */
const loop = (count: number, seconds: number): readonly Animation[] => [{ frames: Array(count).fill(seconds) }]
const frames = (...frames: number[]): readonly Animation[] => [{ frames }]

const thing = (box: Definition['box'], z: number, more: Partial<Definition> = {}): Definition => ({ box, z, ...more })
/** Takes any size; the insets tell how far its hit box lies inside. */
const stretched = (z: number, more: Partial<Definition> = {}, box: Definition['box'] = [0, 0, 0, 0]): Definition => ({
  box,
  z,
  stretched: true,
  ...more,
})

// --- the player
// The sprite is put 12 px to the left of the body and covers it. It reaches 1 px lower, so that it feels the floor.
export const PlayerHitBox = defineKind(
  'PlayerHitBox',
  thing([-37, -35, 13, 55], Z.player, { stands: true, character: PLAYER, picture: '' }),
)
export const Player = defineKind(
  'Player',
  thing([-25, -35, 25, 56], Z.player, {
    stands: true,
    animations: [
      { frames: [0.7, 0.6, 0.12, 0.6] },
      { frames: [0.09, 0.5, 1], ends: true },
      { frames: Array(8).fill(0.055) },
    ],
  }),
)
export const BaseballBall = defineKind(
  'BaseballBall',
  thing([-88, -88, 88, 88], Z.player, { shot: true, animations: loop(4, 0.04) }),
)

// --- enemies and their shots
export const SlimeWalk = defineKind(
  'SlimeWalk',
  thing([-25, -20, 25, 24], Z.foe, { stands: true, character: walker(70), animations: loop(6, 0.11) }),
)
export const Fly = defineKind(
  'Fly',
  thing([-32, -22, 32, 24], Z.foe, { character: walker(0), animations: loop(4, 0.06) }),
)
const plant = (animations: readonly Animation[]) => thing([-28, -34, 28, 25], Z.foe, { stands: true, animations })
const spitting = frames(0.3, 0.3, 0.7, 0.3, 0.7, 0.5)
export const piranha = defineKind('piranha', plant(spitting))
export const enemyshoot = defineKind(
  'enemyshoot',
  thing([-9, -9, 9, 9], Z.foe, { shot: true, animations: loop(2, 0.08) }),
)

export const SlimeWalk2 = defineKind(
  'SlimeWalk2',
  thing([-27, -38, 27, 24], Z.foe, { stands: true, character: walker(80), animations: loop(6, 0.11) }),
)
/** A hop is 98 px high and takes 47 steps, as long as its animation. */
export const boundfish = defineKind(
  'boundfish',
  thing([-26, -24, 26, 30], Z.foe, {
    stands: true,
    character: walker(90, 505),
    animations: frames(...[6, 4, 9, 15, 8, 5].map((steps) => steps / 60)),
  }),
)
export const piranha2 = defineKind('piranha2', plant(spitting))
/** The second animation is a shut plant, as the first world has them. */
const spittingOrShut = [...spitting, ...loop(1, 1)]
export const piranha3 = defineKind('piranha3', plant(spittingOrShut))
export const piranha4 = defineKind('piranha4', plant(spittingOrShut))
export const piranha5 = defineKind('piranha5', plant(loop(4, 0.5)))

// --- cannons: the origin is the muzzle
const firing = frames(0.12, 0.12, 0.3, 0.5, 0.5, 0.2, 0.2, 0.2)
export const cannon = defineKind(
  'cannon',
  thing([-6, -34, 100, 44], Z.foe, { stands: true, solid: 'all', animations: firing }),
)
const builtIn = thing([-6, -34, 70, 34], Z.scenery, { animations: firing })
export const cannon2 = defineKind('cannon2', builtIn)
export const cannon3 = defineKind('cannon3', builtIn)
export const cannon4 = defineKind('cannon4', builtIn)
export const cannon5 = defineKind('cannon5', builtIn)
export const cannonball = defineKind('cannonball', thing([-13, -13, 13, 13], Z.foe, { shot: true }))
export const flame = defineKind('flame', thing([-46, -14, 46, 34], Z.foe, { stands: true, animations: loop(5, 0.09) }))

// --- ground, platforms, obstacles
export const TiledGrassPlatform = defineKind('TiledGrassPlatform', stretched(Z.ground, { solid: 'all' }))
export const TiledCastlePlatform = defineKind('TiledCastlePlatform', stretched(Z.ground, { solid: 'all' }))
export const Platform = defineKind('Platform', stretched(Z.platform, { solid: 'all', thick: 24 }))
export const tubo = defineKind('tubo', stretched(Z.platform, { solid: 'all' }))
export const Jumpthru = defineKind('Jumpthru', stretched(Z.platform, { solid: 'top', thick: 16 }))
export const MovingPlatform = defineKind(
  'MovingPlatform',
  stretched(Z.platform, { solid: 'top', thick: 24, animations: loop(4, 0.2) }),
)
/** A lift. */
export const MovingPlatform2 = defineKind(
  'MovingPlatform2',
  stretched(Z.platform, { solid: 'top', thick: 24, animations: loop(4, 0.2) }),
)
export const TiledCastlePlatform2 = defineKind('TiledCastlePlatform2', stretched(Z.ground, { solid: 'all' }))
export const dieground = defineKind(
  'dieground',
  thing([-60, -20, 60, 20], Z.platform, { solid: 'all', animations: loop(4, 0.3) }),
)
export const minecart = defineKind(
  'minecart',
  thing([-60, -32, 60, 40], Z.platform, {
    stands: true,
    solid: 'top',
    character: { ...walker(150), acceleration: 600 },
    animations: loop(4, 0.07),
  }),
)
export const Ladder = defineKind('Ladder', stretched(Z.ladder, { climbed: true }))
export const killgground = defineKind('killgground', stretched(Z.scenery, {}, [0, 12, 0, 0]))

// --- markers, never seen
export const GoLeft = defineKind('GoLeft', stretched(Z.near, { picture: '' }))
export const GoRight = defineKind('GoRight', stretched(Z.near, { picture: '' }))

// --- goal and pickups
export const ENTER = defineKind('ENTER', thing([-30, -70, 30, 95], Z.goal, { stands: true, animations: loop(4, 0.16) }))
export const portal = defineKind(
  'portal',
  thing([-26, -45, 26, 62], Z.goal, { stands: true, animations: loop(6, 0.1) }),
)
export const button = defineKind('button', thing([-34, -30, 34, 0], Z.goal, { stands: true, animations: loop(4, 0.2) }))
export const Coin = defineKind('Coin', thing([-18, -18, 18, 18], Z.pickup, { animations: loop(6, 0.1) }))
export const LifeHeart = defineKind(
  'LifeHeart',
  thing([-18, -17, 18, 17], Z.pickup, { animations: frames(0.5, 0.12, 0.12, 0.2) }),
)
export const BaseballBallCharge = defineKind(
  'BaseballBallCharge',
  thing([-16, -24, 16, 24], Z.pickup, { animations: frames(0.9, 0.1, 0.1, 0.7) }),
)

// --- scenery that no rule knows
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
/** Small things of the world: which one is its frame. */
export const scenery = defineKind('scenery', thing([-20, -20, 20, 0], Z.scenery, { stands: true }))

// --- the screen's own
const still = thing([-50, -50, 50, 50], 100)
const text = (name: string) => defineKind(name, thing([0, 0, 0, 0], 100, { picture: '' }))
const buttonOf = (name: string, radius: number) => defineKind(name, thing([-radius, -radius, radius, radius], 110))

/** Its width is the player's life: the picture is 1 px wide. */
export const BarraSprite = defineKind('BarraSprite', thing([0, 0, 0, 0], 100))
export const lifeBack = defineKind('lifeBack', { ...still, z: 90 })
export const lifeFront = defineKind('lifeFront', { ...still, z: 105 })
export const Score = text('Score')
export const munition = text('munition')
export const scoreBack = defineKind('scoreBack', { ...still, z: 90 })
export const shotsBack = defineKind('shotsBack', { ...still, z: 90 })
export const TextoPuntaje = text('TextoPuntaje')

/** Thumbs slide: each button reaches to its neighbour, to the edge of the screen and into the bars around it. */
const under = (left: number, right: number) => thing([left, -134, right, 1300], 110)
export const LeftButton = defineKind('LeftButton', under(-200, 72))
export const RightButton = defineKind('RightButton', under(-72, 110))
export const JumpButton = defineKind('JumpButton', under(-72, 200))
export const shoot = defineKind('shoot', under(-110, 72))
/** What the buttons lie on below the picture. */
export const ArrowButtonsBg = defineKind('ArrowButtonsBg', stretched(90))

export const PauseButon = buttonOf('PauseButon', 34)
export const FondoMenu = defineKind('FondoMenu', still)
export const Pause = defineKind('Pause', { ...still, z: 105 })
export const Continuar = buttonOf('Continuar', 64)
export const Volvermenu = buttonOf('Volvermenu', 52)
export const RestartBTN = buttonOf('RestartBTN', 52)
export const FondoComplete = defineKind('FondoComplete', still)
export const Complete = defineKind('Complete', { ...still, z: 105 })
export const NEXTLEVEL = buttonOf('NEXTLEVEL', 64)
export const BACKMENUC = buttonOf('BACKMENUC', 52)
