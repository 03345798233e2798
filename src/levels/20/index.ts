// The shooting gallery: the prize is at the top.
import { Ladder, MovingPlatform, piranha, piranha2, piranha3 } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import { shotHurtsBoss } from '../../rules/foes/boss-fight.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'
import { lanterns, NewObject9, tinDuck } from './kinds.ts'

/** The shuttles are tin ducks here: their second animation looks to the right. */
const ducksLookAhead: LevelRule = (level) => {
  for (const duck of level.all(MovingPlatform)) duck.animation = duck.forceX > 0 ? 1 : 0
}

/** When the target has fallen, the ducks fall, too, and the lamps come on: one after the other. */
const fairWakes: LevelRule = (level) => {
  if (level.time % 7 || level.first(NewObject9)) return
  for (const kind of [tinDuck, lanterns]) {
    const next = level.all(kind).find(({ animation }) => animation === 0)
    if (next) next.animation = 1
  }
}

export default {
  look: { from: 1280, tint: 0xffc8ee, pictures: { MovingPlatform: 'rideDuck' } },
  settings: { CameraMode: 'FollowBoth', HiddenAtStart: [Ladder], BossFalls: [NewObject9, piranha, piranha2, piranha3] },
  kinds: [[MovingPlatform, { animations: [...loop(4, 0.2), ...loop(4, 0.2)] }]],
  rules: [shotHurtsBoss(NewObject9), ducksLookAhead, fairWakes],
} satisfies LevelParts
