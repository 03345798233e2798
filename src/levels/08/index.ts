// The joust: out by cart over the fire, home over the heads of those who have fallen.
import { minecart, PlayerHitBox, skeleton } from '../../kinds/index.ts'
import { walker } from '../../kinds/shape.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** The last road, as high as the gate; and on it the row that guards the gate, with room to see it fall. */
const ROAD = { from: 1950, floor: 300 }
const ROW = 1180
/** How far the view leaves her at most, and how fast, in pixels a step. */
const ASIDE = 520
const GLIDE = 5

/** All ten are in the picture when the ball flies. */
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
    // who has fallen off can catch up
    [minecart, { character: { ...walker(200), acceleration: 600 } }],
    // so slow that they fit into a row; to and fro takes as long as their animation, so they always shoot the same way
    [skeleton, { character: walker(20) }],
  ],
  rules: [viewFindsRow],
} satisfies LevelParts
