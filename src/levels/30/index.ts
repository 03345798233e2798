// The walled yard: a pot that is butted from below.
import { dieground, guisante, Ladder, piranhaboss, TiledGrassPlatform2 } from '../../kinds/index.ts'
import { loop } from '../../kinds/shape.ts'
import { shotHitsBoss } from '../../rules/foes/boss-fight.ts'
import type { LevelParts } from '../scene.ts'
import { potStopsShots, rules } from './rules.ts'

export default {
  look: { backdrop: 'worlds/6/kilns', from: 400, tint: 0xffa8a0, pictures: { blacklevel: 'shadeWall' } },
  settings: {
    HiddenAtStart: [Ladder, TiledGrassPlatform2],
    SwitchShows: [TiledGrassPlatform2],
    Piranha3Projectile: guisante,
    PeasCanBeHit: true,
  },
  kinds: [
    [piranhaboss, { picture: 'potBoss', box: [-100, -90, 100, 118], animations: loop(8, 0.4) }],
    [dieground, { picture: 'smallPot', animations: loop(1, 1) }],
  ],
  rules,
  instead: [[shotHitsBoss, potStopsShots]],
} satisfies LevelParts
