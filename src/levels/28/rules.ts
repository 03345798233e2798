// Signs of the chaser: its face shows from where it comes, its jaws are heard, lamps go out, and it eats scenery.
import { defineKind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import { chaser, flecha, gardenLantern, OUT, Player, scenery } from '../../kinds/index.ts'
import { thing } from '../../kinds/shape.ts'
import { showBeside } from '../../rules/beside.ts'
import { encore, type LevelRule } from '../../rules/level.ts'

/** The chaser's face, at the side of the picture from which the chaser comes. It does no harm. */
export const farCloud = defineKind(
  'farCloud',
  thing(chaser.box, chaser.z, { picture: 'sootBeside', animations: chaser.animations ?? [] }),
)

/** Pixels between the chaser and its face. When there are fewer, the face grows and trembles. */
const CLOSE = 560
/** What is added to the scale of the face until the chaser is there. */
const GROWS = 0.42
/** Pixels by which the face trembles up and down at last. */
const TREMBLES = 7

const faceTellsWhereItIs: LevelRule = (level) => {
  const cloud = level.first(chaser)
  const face = level.first(farCloud)
  if (!cloud || !face) return
  showBeside(level, face, cloud)
  const near = Math.max(0, 1 - Math.abs(cloud.x - face.x) / CLOSE)
  level.scale(face, 1 + GROWS * near)
  level.place(face, face.x, face.y + TREMBLES * near ** 2 * Math.sin(level.time))
}

/** Pixels from the player within which the chaser's jaws are heard. */
const EARSHOT = 3600
/** Steps from one bite to the next: as long as the sound. */
const BITE = 96
const LOUDEST = 100

const jawsComeNearer: LevelRule = (level) => {
  const cloud = level.first(chaser)
  const player = level.first(Player)
  if (!cloud || !player || level.time % BITE) return
  const away = Math.hypot(cloud.x - player.x, cloud.y - player.y)
  if (away < EARSHOT) level.device.play('chomp.wav', LOUDEST * (1 - away / EARSHOT))
}

/** Pixels from the chaser within which lamps go out. */
const BREATH = 420
/** Pixels from the chaser beyond which lamps come on again. */
const FORGOTTEN = 850

const lampsGoOut: LevelRule = (level) => {
  const cloud = level.first(chaser)
  if (!cloud) return
  for (const lamp of level.all(gardenLantern)) {
    const away = Math.hypot(lamp.x - cloud.x, lamp.y - cloud.y)
    if (away < BREATH) lamp.animation = OUT
    else if (away > FORGOTTEN) lamp.animation = 0
  }
}

/** The x at which the tower with the second arch begins. */
const TOWER = 12900

/** Both arches lead to the same door. When the player comes there again, lamps and an arrow show the way home. */
const wayHomeShows: LevelRule = (level) => {
  if ((level.first(Player)?.x ?? 0) < TOWER) return
  for (const one of [...level.all(flecha), ...level.all(gardenLantern)]) one.visible = true
}

/** Drawings of scenery that are small enough for the chaser to eat. */
const MORSELS = new Set(['scarecrow', 'bell', 'hive', 'sacks', 'trowel', 'slate', 'barrow'])
/** Pixels from the chaser within which it eats them. */
const MOUTH = 90

const cloudEats: LevelRule = (level) => {
  const cloud = level.first(chaser)
  if (!cloud) return
  const isEaten = ({ drawing = '', x, top }: Thing) =>
    MORSELS.has(drawing) && Math.hypot(x - cloud.x, top - cloud.y) < MOUTH
  const eaten = level.which(scenery, isEaten)
  if (!eaten.length) return
  level.remove(eaten)
  level.device.play('chomp.wav', LOUDEST)
}

/** Steps from one lamp to the next when they come on at the goal. */
const SPARK = 9
/** The factor by which the chaser shrinks in a step at the goal. */
const SHRINKS = 0.96

/** At the goal the chaser shrinks, and the lamps come on again: the nearest one first. */
const nightIsOver = encore((level) => {
  for (const one of [...level.all(chaser), ...level.all(farCloud)]) {
    one.scaleX *= SHRINKS
    one.scaleY *= SHRINKS
  }
  if (level.time % SPARK) return
  const away = ({ x }: { x: number }) => Math.abs(x - level.cameraX)
  const [next] = level.which(gardenLantern, ({ animation }) => animation === OUT).toSorted((a, b) => away(a) - away(b))
  if (!next) return
  next.animation = 0
  level.device.play('click3.wav', 40)
})

export const huntRules: readonly LevelRule[] = [
  faceTellsWhereItIs,
  jawsComeNearer,
  lampsGoOut,
  wayHomeShows,
  cloudEats,
  nightIsOver,
]
