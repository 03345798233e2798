// The wreck by moonlight: a great slime leaps in its hold, and the ship sails when the slime is beaten.
import { SlimeWalk2 } from '../../kinds/index.ts'
import { frames, walker } from '../../kinds/shape.ts'
import { shotHitsSlime2, slime2Walks } from '../../rules/foes/second-slime.ts'
import { shotScoresOnSlimeBoss, slimeBossHops } from '../../rules/foes/slime-boss.ts'
import type { LevelParts } from '../scene.ts'
import { rules } from './rules.ts'

export default {
  look: {
    from: 300,
    backdrop: 'worlds/3/night',
    pictures: { TiledGrassPlatform: 'deckGround', blacklevel: 'shipWall', levelEnd: 'wreckEnd' },
  },
  settings: { BossFalls: [SlimeWalk2] },
  kinds: [
    [
      SlimeWalk2,
      {
        role: 'boss',
        picture: 'slimeBoss',
        box: [-62, -64, 62, 24],
        // a leap takes a hundred steps, and so does the animation
        character: { ...walker(150, 1000), gravity: 1200 },
        animations: frames(...[4, 5, 21, 16, 12, 16, 26].map((steps) => steps / 60)),
      },
    ],
  ],
  rules,
  instead: [
    [slime2Walks, slimeBossHops],
    [shotHitsSlime2, shotScoresOnSlimeBoss],
  ],
} satisfies LevelParts
