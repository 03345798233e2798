// The joust: the player rides out in a cart over the fire, and comes home on the bridge above it.
import { minecart, PlayerHitBox, skeleton } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** The last road, to the left of `from`. The feet of a player on it are no lower than `floor`. */
const ROAD = { from: 1950, floor: 300 }
/** The x of a view that shows the whole row of skeletons at the gate. */
const ROW = 1180
/** Pixels that the view can be ahead of the player. */
const ASIDE = 520
/** Pixels that it moves in a step. */
const GLIDE = 5

/** On the last road the view shows all ten skeletons at the gate before the player throws a ball at them. */
const viewFindsRow: LevelRule = (level) => {
  const [hero] = level.all(PlayerHitBox)
  if (!hero) return
  const isOnRoad = hero.bottom <= ROAD.floor && hero.x < ROAD.from
  const wanted = isOnRoad ? Math.min(0, Math.max(-ASIDE, ROW - hero.x)) : 0
  const { aside = 0 } = level.look
  level.look.aside = aside + Math.max(-GLIDE, Math.min(GLIDE, wanted - aside))
}

export default {
  look: { backdrop: 'worlds/2/armoury', from: 2190, tint: 0xb9c8f0 },
  kinds: [
    // so slow that a player who has fallen off can catch up
    [minecart, { character: { ...walker(200), acceleration: 600 } }],
    // So slow that they fit into a row. They walk to and fro in the time of their animation: so they always shoot to the
    // same side.
    [skeleton, { character: walker(20) }],
  ],
  rules: [viewFindsRow],
} satisfies LevelParts
