// The bean grows with every sunflower, and on its tip they all become a giant.
import { Player, sunflower } from '../../kinds/index.ts'
import { showBeside } from '../../rules/beside.ts'
import { encore, type Level, type LevelRule } from '../../rules/level.ts'
import { eatSunflower } from '../../rules/pickups/sunflower-collect.ts'
import { beanLeaf, beanstalk, found, giantAhead, giantSunflower } from './kinds.ts'

const FLOWERS = 10
/** From the first flower of a wreath to the last, in radians; it is open above. */
const ARC = 4.6

function weave(level: Level, count: number, x: number, y: number, reach: number) {
  for (let i = 0; i < count; i++) {
    const angle = (i / (count - 1) - 0.5) * ARC
    level.create(found, x + reach * Math.sin(angle), y + reach * Math.cos(angle))
  }
}

/** How fast they fly to the bean, and how near they have come. */
const FLIGHT = 450
const THERE = 10
/** Not to be taken for one that can still be eaten. */
const SMALL = 0.6

/** What she eats flies on to the bean: so she sees what it is good for. */
export const eatForBean: LevelRule = (level) => {
  const eaten = level.Sunflowers
  eatSunflower(level)
  const player = level.first(Player)
  if (!player || level.Sunflowers === eaten || level.Sunflowers >= FLOWERS - 1) return
  level.scale(level.create(found, player.x, player.y), SMALL)
}

/** Each to the leaf that it will open. */
const flowersFly: LevelRule = (level) => {
  if (level.Sunflowers >= FLOWERS - 1) return
  const leaves = level.all(beanLeaf)
  const next = leaves.find(({ visible }) => !visible) ?? leaves.at(-1)
  if (!next) return
  level.pushToward(level.all(found), next, FLIGHT)
  const come = level.near(found, beanLeaf, THERE)
  if (come) level.remove(come.a)
}

const WREATH = 130
const SWELL = 0.09
/** Those that she hasn't eaten wait high above, and are the giant's face as soon as it is grown: so much larger. */
const UNREACHED = -1000
const FACE = 1.7

/**
 * As soon as only one is lacking, all flowers of the garden, eaten or not, fly to the tip of the bean, wherever she is,
 * and become a giant: the tenth.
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

/** How far the ten fly out of it, and how much of the way in a step. */
const GARLAND = 230
const BURST = 0.08

/** It wakes up, and gives back all ten. */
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

/** By how much higher a flower makes the bean, how many do, and how far its tip is above its highest leaf. */
const SHOOT = 60
const GROWN = 7
const TIP = 170
/** How much of what it lacks it grows in a step; so near to its new height leaves open. */
const SAP = 0.06
const READY = 10

/** It rises out of the earth. The first flower opens its lowest leaf; higher ones open as it grows past them. */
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
