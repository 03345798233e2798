// The lawn: mines, nuts and peas, and thistles that fire in one beat.
import type { Thing } from '../../engine/thing.ts'
import { Fly, GoLeft, GoRight, gardenLantern, OUT, Player, pinwheel, piranha, piranha2 } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** How far a thistle is feared. */
const FEAR = 500

/** Pinwheels turn where thistles fire. */
const wheelsTurn: LevelRule = (level) => {
  const thistles = [...level.all(piranha), ...level.all(piranha2)]
  for (const wheel of level.all(pinwheel))
    wheel.animationSpeed = thistles.some(({ x }) => Math.abs(x - wheel.x) < FEAR) ? 1 : 0
}

/** How far ahead of her lamps come on, and steps from one to the next. */
const GLOW = 450
const SPARK = 12

/** The lamp that she is nearest to, of those that are dark or of the others. */
function lampBy(level: Level, isDark: boolean) {
  const x = level.first(Player)?.x ?? 0
  const away = (lamp: Thing) => Math.abs(lamp.x - x)
  const [nearest] = level
    .which(gardenLantern, (lamp) => (lamp.animation === OUT) === isDark && away(lamp) < GLOW)
    .toSorted((a, b) => away(a) - away(b))
  return nearest
}

/** As soon as the fort has fallen, she brings the light home: the next lamp always shows where to go. */
const lampsComeOn: LevelRule = (level) => {
  if (level.first(piranha2) || level.time % SPARK) return
  const next = lampBy(level, true)
  if (!next) return
  next.animation = 0
  level.device.play('click3.wav', 50)
}

/** How far past a light moths fly before they turn back to it. */
const DANCE = 100

/** Moths sleep until there is light near them. Then they fly to and fro about the lamp that she is nearest to. */
const lightDrawsMoths: LevelRule = (level) => {
  const moths = level.all(Fly)
  for (const awake of moths.filter(({ GoingLeft }) => GoingLeft < 2)) awake.animationSpeed = 1
  const [moth] = moths
  const lamp = lampBy(level, false)
  if (!moth || !lamp) return
  // all fly at one height, and only their markers are there
  const turnMoths = ({ top, bottom }: Thing) => top <= moth.bottom && bottom >= moth.top
  for (const marker of level.which(GoLeft, turnMoths)) level.place(marker, lamp.x + DANCE + marker.width / 2, marker.y)
  for (const marker of level.which(GoRight, turnMoths)) level.place(marker, lamp.x - DANCE - marker.width / 2, marker.y)
}

export default {
  settings: { StartSound: 'teleport.wav' },
  rules: [wheelsTurn, lampsComeOn, lightDrawsMoths],
} satisfies LevelParts
