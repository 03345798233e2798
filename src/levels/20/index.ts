// The shooting tower: the prize is at the top.
import { Ladder, piranha, piranha2, piranha3 } from '../../kinds/index.ts'
import { shotHurtsBoss } from '../../rules/foes/boss-fight.ts'
import type { LevelParts } from '../scene.ts'
import { NewObject9 } from './kinds.ts'

export default {
  look: { from: 1280, tint: 0xffc8ee },
  settings: { CameraMode: 'FollowBoth', HiddenAtStart: [Ladder], BossFalls: [NewObject9, piranha, piranha2, piranha3] },
  rules: [shotHurtsBoss(NewObject9)],
} satisfies LevelParts
