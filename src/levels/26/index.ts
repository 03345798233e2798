// The lawn: mines, nuts and peas, and thistles that fire in one beat.
import type { Thing } from '../../engine/thing.ts'
import { Fly, gardenLantern, OUT, Player, pinwheel, piranha, piranha2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** Pixels from a thistle within which pinwheels turn. */
const FEAR = 500

/** Pinwheels turn where thistles fire. */
const wheelsTurn: LevelRule = (level) => {
  const thistles = [...level.all(piranha), ...level.all(piranha2)]
  for (const wheel of level.all(pinwheel))
    wheel.animationSpeed = thistles.some(({ x, y }) => Math.hypot(x - wheel.x, y - wheel.y) < FEAR) ? 1 : 0
}

/** The x at which the player has passed the fort's wall. */
const INSIDE = 4640
/** The first frame in which a thistle rests. */
const REST = 2
/** The frame in which a thistle draws breath to spit. */
const BREATH = 5

/** The fort's thistle spits only when the player has passed the wall: before it, she has to jump over a mine. */
const fortWaits: LevelRule = (level) => {
  if ((level.first(Player)?.x ?? 0) > INSIDE) return
  for (const thistle of level.which(piranha2, ({ frame }) => frame === BREATH)) level.setFrame(thistle, REST)
}

/** Pixels from the player within which lamps come on. */
const GLOW = 450
/** Steps from one lamp to the next. */
const SPARK = 12

/** When the fort's thistle is gone, lamps come on near the player. So the next lamp always shows her where to go. */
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

/** Pixels from a lamp's pole within which the lamp wakes a moth. */
const PERCH = 40
/** The `GoingLeft` of a moth that sleeps: it flies to neither side. */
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
  rules: [wheelsTurn, fortWaits, lampsComeOn, lightWakesMoths],
} satisfies LevelParts
