// The bean grows with every sunflower, and on its tip they all become a giant.
import { Player, sunflower } from '../../kinds/index.ts'
import { showBeside } from '../../rules/beside.ts'
import { encore, type Level, type LevelRule } from '../../rules/level.ts'
import { eatSunflower } from '../../rules/pickups/sunflower-collect.ts'
import { beanLeaf, beanstalk, found, giantAhead, giantSunflower } from './kinds.ts'

const FLOWERS = 10
/** Radians from the first flower of a wreath to the last. The wreath is open at the top. */
const ARC = 4.6

function weave(level: Level, count: number, x: number, y: number, reach: number) {
  for (let i = 0; i < count; i++) {
    const angle = (i / (count - 1) - 0.5) * ARC
    level.create(found, x + reach * Math.sin(angle), y + reach * Math.cos(angle))
  }
}

/** Pixels a second at which eaten sunflowers fly. */
const FLIGHT = 450
/** Pixels from their goal at which they have arrived. */
const THERE = 10
/** Their scale on the way to the bean: so the player doesn't take them for flowers that she can still eat. */
const SMALL = 0.6

/** A sunflower that the player eats flies on to the bean: so she sees what it is good for. */
export const eatForBean: LevelRule = (level) => {
  const eaten = level.Sunflowers
  eatSunflower(level)
  const player = level.first(Player)
  if (!player || level.Sunflowers === eaten || level.Sunflowers >= FLOWERS - 1) return
  level.scale(level.create(found, player.x, player.y), SMALL)
}

/** Each sunflower flies to the leaf that it will open. */
const flowersFly: LevelRule = (level) => {
  if (level.Sunflowers >= FLOWERS - 1) return
  const leaves = level.all(beanLeaf)
  const next = leaves.find(({ visible }) => !visible) ?? leaves.at(-1)
  if (!next) return
  level.pushToward(level.all(found), next, FLIGHT)
  const come = level.near(found, beanLeaf, THERE)
  if (come) level.remove(come.a)
}

/** Pixels from the player at which the eaten sunflowers appear around her. */
const WREATH = 130
/** Part of the missing size that the giant grows in a step. */
const SWELL = 0.09
/** The y at which sunflowers that the player hasn't eaten wait until the giant is grown. */
const UNREACHED = -1000
/** Their scale when they are the giant's face, which the player eats as the tenth sunflower. */
const FACE = 1.7

/**
 * When only one sunflower is missing, all of them, eaten or not, fly to the tip of the bean and become a giant: the
 * tenth one. It doesn't matter where the player is.
 */
const giantGrows: LevelRule = (level) => {
  const [giant] = level.all(giantSunflower)
  const player = level.first(Player)
  if (!giant || !player || level.Sunflowers !== FLOWERS - 1) return
  if (!giant.visible) {
    giant.visible = true
    weave(level, level.Sunflowers, player.x, player.y, WREATH)
    for (const flower of level.all(sunflower)) {
      level.create(found, flower.x, flower.y)
      flower.visible = false
      level.place(flower, giant.x, UNREACHED)
    }
  }
  const come = level.near(found, giantSunflower, THERE)
  if (come) {
    level.remove(come.a)
    level.device.play('coin.wav', 60)
  }
  const flying = level.all(found)
  level.pushToward(flying, giant, FLIGHT)
  const size = 1 / (1 + flying.length)
  level.scale(giant, 1 + (size / giant.scaleX - 1) * SWELL)
  if (giant.scaleX < 0.95) return
  for (const flower of level.which(sunflower, ({ y }) => y === UNREACHED)) {
    level.place(flower, giant.x, giant.y)
    level.scale(flower, FACE)
  }
}

const frameShowsGiant: LevelRule = (level) => {
  const [giant] = level.all(giantSunflower)
  const [frame] = level.all(giantAhead)
  if (giant?.visible && frame) showBeside(level, frame, giant)
}

/** Pixels that the ten sunflowers fly out of the giant. */
const GARLAND = 230
/** Part of the rest of the way that they fly in a step. */
const BURST = 0.08

/** At the end the giant wakes up, and all ten sunflowers come out of it. */
const giantWakes = encore((level) => {
  const [giant] = level.all(giantSunflower)
  if (!giant) return
  if (level.time === level.wonAt) {
    giant.frame = 1
    weave(level, FLOWERS, giant.x, giant.y, 1)
  }
  const reach = GARLAND * (1 - (1 - BURST) ** (level.time - level.wonAt + 1))
  for (const flower of level.all(found)) {
    const angle = Math.atan2(flower.y - giant.y, flower.x - giant.x)
    level.place(flower, giant.x + reach * Math.cos(angle), giant.y + reach * Math.sin(angle))
  }
})

/** Pixels that the bean grows with a sunflower. */
const SHOOT = 60
/** Sunflowers until it is grown. */
const GROWN = 7
/** Pixels from the tip of the bean down to its highest open leaf. */
const TIP = 170
/** Part of the missing height that it grows in a step. */
const SAP = 0.06
/** Leaves open when the bean has fewer pixels than this left to grow. */
const READY = 10

/** The bean rises out of the earth. The first sunflower opens its lowest leaf; higher ones open as it grows past them. */
const beanGrows: LevelRule = (level) => {
  const [stalk] = level.all(beanstalk)
  const [lowest] = level.all(beanLeaf)
  if (!stalk || !lowest) return
  const come = level.Sunflowers < FLOWERS - 1 ? level.Sunflowers - level.all(found).length : GROWN
  const top = lowest.top - TIP - SHOOT * (Math.min(GROWN, come) - 1)
  level.place(stalk, stalk.x, stalk.y + (top - stalk.top) * SAP)
  for (const leaf of level.all(beanLeaf)) {
    leaf.visible = leaf.top > stalk.top + TIP - READY
    leaf.solid = leaf.visible ? 'top' : undefined
  }
}

export const rules: readonly LevelRule[] = [flowersFly, beanGrows, giantGrows, frameShowsGiant, giantWakes]
