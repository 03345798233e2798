// The lawn: mines, nuts and peas, and thistles that fire in one beat.
import type { Thing } from '../../engine/thing.ts'
import { Fly, gardenLantern, OUT, Player, pinwheel, piranha, piranha2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** How far a thistle is feared. */
const FEAR = 500

/** Pinwheels turn where thistles fire. */
const wheelsTurn: LevelRule = (level) => {
  const thistles = [...level.all(piranha), ...level.all(piranha2)]
  for (const wheel of level.all(pinwheel))
    wheel.animationSpeed = thistles.some(({ x, y }) => Math.hypot(x - wheel.x, y - wheel.y) < FEAR) ? 1 : 0
}

/** How far ahead of her lamps come on, and steps from one to the next. */
const GLOW = 450
const SPARK = 12

/** As soon as the fort has fallen, she brings the light home: the next lamp always shows where to go. */
const lampsComeOn: LevelRule = (level) => {
  if (level.first(piranha2) || level.time % SPARK) return
  const x = level.first(Player)?.x ?? 0
  const away = (lamp: Thing) => Math.abs(lamp.x - x)
  const [next] = level
    .which(gardenLantern, (lamp) => lamp.animation === OUT && away(lamp) < GLOW)
    .toSorted((a, b) => away(a) - away(b))
  if (!next) return
  next.animation = 0
  level.device.play('click3.wav', 50)
}

/** How far from a lamp's pole a moth sleeps, and what it does then: neither way. */
const PERCH = 40
const ASLEEP = 2

/** Light wakes the moth that sleeps at it. */
const lightWakesMoths: LevelRule = (level) => {
  for (const moth of level.which(Fly, ({ GoingLeft }) => GoingLeft === ASLEEP)) {
    const isLit = ({ x, animation }: Thing) => animation !== OUT && Math.abs(x - moth.x) < PERCH
    if (!level.which(gardenLantern, isLit).length) continue
    moth.GoingLeft = 0
    moth.animationSpeed = 1
  }
}

export default {
  settings: { StartSound: 'teleport.wav' },
  rules: [wheelsTurn, lampsComeOn, lightWakesMoths],
} satisfies LevelParts
