// What tells of the chaser: it is seen from afar, its jaws are heard, and lamps go out where it comes.
import { defineKind } from '../../engine/kind.ts'
import { chaser, gardenLantern, OUT, Player } from '../../kinds/index.ts'
import { thing } from '../../kinds/shape.ts'
import { encore, type LevelRule } from '../../rules/level.ts'

/** The chaser as long as it is out of the picture: small, at the side that it comes from. It hurts nobody. */
export const farCloud = defineKind(
  'farCloud',
  thing(chaser.box, chaser.z, { picture: 'sootCloud', animations: chaser.animations ?? [] }),
)

/** So far from the middle of the view it hangs, in pixels. */
const HORIZON = 545
/** What lies twice as far away looks smaller by this power of two. */
const PERSPECTIVE = 0.5

const cloudIsSeenFromAfar: LevelRule = (level) => {
  const cloud = level.first(chaser)
  const far = level.first(farCloud)
  const player = level.first(Player)
  if (!cloud || !far || !player) return
  const away = cloud.x - level.cameraX
  const part = Math.min(1, (HORIZON + level.input.margin) / Math.abs(away))
  far.visible = part < 1
  cloud.visible = !far.visible
  level.place(far, level.cameraX + away * part, player.y + (cloud.y - player.y) * part)
  far.scaleX = far.scaleY = part ** PERSPECTIVE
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

export const huntRules: readonly LevelRule[] = [cloudIsSeenFromAfar, jawsComeNearer, lampsGoOut, nightIsOver]
