// The engine hall: the lord of the islands.
import {
  enemyshoot2,
  eyes,
  flame3,
  Ladder,
  ROPE,
  SlimeWalk,
  skeleton,
  TiledCastlePlatform2,
  TiledGrassPlatform,
} from '../../kinds/index.ts'
import { frames } from '../../kinds/shape.ts'
import { meetSkeleton, shotHitsSkeleton, skeletonShoots, skeletonWalks } from '../../rules/foes/skeleton.ts'
import { pressSwitch } from '../../rules/ground/button-switch.ts'
import type { LevelParts } from '../scene.ts'
import { breach, LORD, morning, shadow } from './kinds.ts'
import { lordFires, lordStopsShots, lordTurns, meetLord, pressFirst, rules } from './rules.ts'

export default {
  look: {
    backdrop: 'worlds/8/hall',
    encore: 210,
    pictures: { TiledGrassPlatform2: 'padGround', TiledCastlePlatform2: 'TiledCastlePlatform' },
  },
  settings: {
    NextLevelName: 'LEVELS',
    HiddenAtStart: [Ladder, TiledGrassPlatform, ROPE, morning],
    ResumeTrack: '8-Bit Boss Battle [Royalty Free].mp3',
    ResumeChannel: 'music2',
    ResumeVolume: 70,
    Piranha2ShotOffsetY: 28,
    Cannon2ShotOffsetY: 17,
    BossFalls: [skeleton, TiledCastlePlatform2, enemyshoot2, flame3, eyes, breach, shadow, SlimeWalk],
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
        animations: frames(...LORD),
      },
    ],
    [flame3, { shot: true }],
  ],
  rules,
  instead: [
    [skeletonWalks, lordTurns],
    [skeletonShoots, lordFires],
    [shotHitsSkeleton, lordStopsShots],
    [meetSkeleton, meetLord],
    [pressSwitch, pressFirst],
  ],
} satisfies LevelParts
