// The walled yard: the boss is a hanging pot, which the player hits with her head from below.
import { dieground, guisante, Ladder, piranhaboss, TiledGrassPlatform2 } from '../../kinds/index.ts'
import { frames, loop } from '../../kinds/shape.ts'
import { shotHitsBoss } from '../../rules/foes/boss-fight.ts'
import { ballsComeBack } from '../../rules/pickups/ammo-pickup.ts'
import type { LevelParts } from '../scene.ts'
import { potStopsShots, rules } from './rules.ts'

/** The pot spits to the left, at once to the right, and then draws breath. */
const SPITS = frames(0.1, 0.3, 0.3, 0.3, 0.3, 0.3, 0.4, 0.4)

export default {
  look: { backdrop: 'worlds/6/kilns', from: 400, tint: 0xffa8a0, pictures: { blacklevel: 'shadeWall' } },
  settings: {
    HiddenAtStart: [Ladder, TiledGrassPlatform2],
    SwitchShows: [TiledGrassPlatform2],
    Piranha3Projectile: guisante,
    PeasCanBeHit: true,
  },
  kinds: [
    [piranhaboss, { picture: 'potBoss', box: [-100, -100, 100, 118], animations: SPITS }],
    [dieground, { picture: 'smallPot', animations: loop(1, 1) }],
  ],
  rules,
  instead: [
    [shotHitsBoss, potStopsShots],
    // balls do nothing to the pot, and a player who has none left looks for another way
    [ballsComeBack, () => {}],
  ],
} satisfies LevelParts
