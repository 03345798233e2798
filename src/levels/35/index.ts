// A flight from the chaser, without a pause.
import { bossprotector, chaser } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import { ballsComeBack } from '../../rules/pickups/ammo-pickup.ts'
import type { LevelParts } from '../scene.ts'
import './kinds.ts'
import { rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/7/bitten',
    from: 4700,
    tint: 0xff9aa4,
    pictures: { MovingPlatform: 'tram', bossprotector: 'tubo' },
  },
  settings: {
    MusicTrack: 'theme-remix.mp3',
    MusicVolume: 20,
    ResumeTrack: 'theme-remix.mp3',
    ResumeVolume: 20,
    BossFalls: [chaser, bossprotector],
  },
  kinds: [[chaser, { role: 'boss', box: [-80, -80, 80, 80], animations: loop(8, 0.1) }]],
  rules,
  // balls do nothing to the chaser, and a player who has one would stop to throw it
  instead: [[ballsComeBack, () => {}]],
} satisfies LevelParts
