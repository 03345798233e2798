// The engine hall: the lord of the islands.
import { flame, flame3, Ladder, ROPE, skeleton, TiledGrassPlatform } from '../../kinds/index.ts'
import { shotHitsSkeleton, skeletonShoots, skeletonWalks } from '../../rules/foes/skeleton.ts'
import { pressSwitch } from '../../rules/ground/button-switch.ts'
import type { LevelParts } from '../scene.ts'
import { MOODS, morning } from './kinds.ts'
import { lordFires, lordStopsShots, lordTurns, pressFirst, rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/8/hall',
    encore: 210,
    pictures: { TiledGrassPlatform2: 'padGround', TiledCastlePlatform2: 'TiledCastlePlatform', levelEnd: 'hullEnd' },
  },
  settings: {
    NextLevelName: 'LEVELS',
    HiddenAtStart: [Ladder, TiledGrassPlatform, ROPE, morning],
    ResumeTrack: '8-Bit Boss Battle [Royalty Free].mp3',
    ResumeChannel: 'music2',
    ResumeVolume: 70,
    Piranha2ShotOffsetY: 28,
    Cannon2ShotOffsetY: 17,
    BossFalls: [skeleton, flame],
    SwitchRemoves: [],
  },
  kinds: [
    [
      skeleton,
      {
        role: 'boss',
        picture: 'lord',
        needs: undefined,
        box: [-60, -90, 70, 230],
        animations: MOODS,
      },
    ],
    [flame3, { shot: true, picture: 'wave', box: [-300, -360, 300, 300] }],
  ],
  rules,
  instead: [
    [skeletonWalks, lordTurns],
    [skeletonShoots, lordFires],
    [shotHitsSkeleton, lordStopsShots],
    [pressSwitch, pressFirst],
  ],
} satisfies LevelParts
