// What tells of the chaser: its face shows from where it comes, its jaws are heard, lamps go out, and it eats what is in its way.
import { defineKind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import { chaser, flecha, gardenLantern, OUT, Player, scenery } from '../../kinds/index.ts'
import { thing } from '../../kinds/shape.ts'
import { showBeside } from '../../rules/beside.ts'
import { encore, type LevelRule } from '../../rules/level.ts'

/** Its face at the side from which it comes. It hurts nobody. */
export const farCloud = defineKind(
  'farCloud',
  thing(chaser.box, chaser.z, { picture: 'sootBeside', animations: chaser.animations ?? [] }),
)

/** Less than so far behind its face it is close: the face grows by so much, and trembles so many pixels to and fro. */
const CLOSE = 560
const GROWS = 0.42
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

/** How far its jaws are heard, in pixels. */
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

/** So near its breath puts lamps out, and so far away it has forgotten them: they come on again. */
const BREATH = 420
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

/** From here on she goes through the second arch, and home. */
const TOWER = 12900

/** Both arches lead to the same door: the second time lamps and an arrow await her there. */
const wayHomeShows: LevelRule = (level) => {
  if ((level.first(Player)?.x ?? 0) < TOWER) return
  for (const one of [...level.all(flecha), ...level.all(gardenLantern)]) one.visible = true
}

/** What stands in its way, if it is no larger than its mouth. */
const MORSELS = new Set(['scarecrow', 'bell', 'hive', 'sacks', 'trowel', 'slate', 'barrow'])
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

/** At the gate it is over: the lamps come on again, from her on, and the cloud shrinks and is gone. */
const SPARK = 9
const SHRINKS = 0.96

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
