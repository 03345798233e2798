// The kitchen garden: ten sunflowers, and a bean that grows with every one of them.
import { guisante, Ladder, Player, TiledGrassPlatform2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'
import { beanLeaf, beanstalk, found } from './kinds.ts'

const FLOWERS = 10
const WREATH = 150
/** From the first flower to the last, in radians; open where she stands. */
const ARC = 4

/** Higher up the view has no room for it. */
const HIGH = 200

/** All that she has found come back at the end, as a wreath over her, or under her if she is up in the bean. */
const wreath: LevelRule = (level) => {
  const player = level.first(Player)
  if (!player || level.time !== level.wonAt) return
  const up = player.y > HIGH ? WREATH : -WREATH
  for (let i = 0; i < FLOWERS; i++) {
    const angle = (i / (FLOWERS - 1) - 0.5) * ARC
    level.create(found, player.x + WREATH * Math.sin(angle), player.y - up * Math.cos(angle))
  }
}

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
  const top = lowest.top - TIP - SHOOT * (Math.min(GROWN, level.Sunflowers) - 1)
  level.place(stalk, stalk.x, stalk.y + (top - stalk.top) * SAP)
  for (const leaf of level.all(beanLeaf)) {
    leaf.visible = leaf.top > stalk.top + TIP - READY
    leaf.solid = leaf.visible ? 'top' : undefined
  }
}

export default {
  look: { backdrop: 'worlds/6/kitchen', from: 640, tint: 0xfff0c0, pictures: { TiledGrassPlatform: 'strawGround' } },
  settings: {
    CompletionMode: 'SunflowerGoal',
    HiddenAtStart: [Ladder, TiledGrassPlatform2],
    SwitchShows: [TiledGrassPlatform2],
    Piranha3Projectile: guisante,
    PeasCanBeHit: true,
  },
  rules: [wreath, beanGrows],
} satisfies LevelParts
