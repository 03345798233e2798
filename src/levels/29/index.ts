// The kitchen garden: ten sunflowers, and a bean that grows with every one of them.
import { guisante, Ladder, Player, piranha, scenery, sunflower, TiledGrassPlatform2, tubo } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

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
    level.create(sunflower, player.x + WREATH * Math.sin(angle), player.y - up * Math.cos(angle))
  }
}

/** The picture of the bean, how high it is in it, and how high it is before the first flower is found. */
const BEAN = 8
const DRAWN = 172
const YOUNG = 120
/** From one leaf to the next. */
const LEAF = 50
/** So many flowers make it bloom, too, at its very top. */
const GROWN = 7
const BLOOMS = [
  [1990, 100],
  [2140, 74],
  [2292, 100],
] as const
/** How much of what it lacks it grows in a step. */
const SAP = 0.06

/** The bean grows a leaf higher with every flower, until it carries her up to the last ones. */
const beanGrows: LevelRule = (level) => {
  const [bean] = level.which(scenery, ({ frame }) => frame === BEAN)
  if (!bean) return
  const leaves = Math.min(GROWN, level.Sunflowers)
  bean.scaleX += ((YOUNG + leaves * LEAF) / DRAWN - bean.scaleX) * SAP
  bean.scaleY = bean.scaleX
  for (const leaf of level.all(tubo)) {
    leaf.visible = leaf.top >= bean.y - leaves * LEAF
    leaf.solid = leaf.visible ? 'top' : undefined
  }
  if (leaves === GROWN && level.once()) for (const [x, y] of BLOOMS) level.create(sunflower, x, y)
}

/** How near the lookout's keeper lets somebody come who is up there. */
const NEAR = 600
const BELOW = 100

const keeperWakes: LevelRule = (level) => {
  const player = level.first(Player)
  for (const keeper of level.all(piranha)) {
    const isSeen = player && Math.abs(player.x - keeper.x) < NEAR && player.y < keeper.bottom + BELOW
    keeper.animationSpeed = isSeen ? 1 : 0
  }
}

export default {
  look: { from: 5200, tint: 0xfff0c0, pictures: { TiledGrassPlatform: 'strawGround', tubo: 'beanLeaf' } },
  kinds: [[tubo, { solid: 'top' }]],
  settings: {
    CompletionMode: 'SunflowerGoal',
    HiddenAtStart: [Ladder, TiledGrassPlatform2],
    SwitchShows: [TiledGrassPlatform2],
    Piranha3Projectile: guisante,
    PeasCanBeHit: true,
  },
  rules: [wreath, beanGrows, keeperWakes],
} satisfies LevelParts
