// What levels differ in while their rules are the same. A level's row states what its world doesn't, and a world what
// the game doesn't.
import type { Channel } from '../engine/device.ts'
import type { Kind } from '../engine/kind.ts'
import {
  blacklight,
  bossprotector,
  cannon,
  enemyshoot,
  guisante,
  killgground,
  Ladder,
  piranhaboss,
  skeleton,
  TiledCastlePlatform,
  TiledGrassPlatform,
  TiledGrassPlatform2,
  water,
} from '../kinds/index.ts'
import { frames, loop, walker } from '../kinds/shape.ts'
import type { SoundName } from '../resources.ts'
import type { CompletionMode } from '../rules/level/goals.ts'
import type { LevelParts } from './scene.ts'

export interface LevelSettings {
  LevelName: string
  /** The scene that begins when life runs out. */
  RestartLevelName: string
  CompletionMode: CompletionMode
  /** Asks for the ad on the completing step already. */
  InterstitialOnCompletion: boolean
  /** Completing the level unlocks one more while no more than this many are. */
  ProgressBound: number
  NextLevelName: string
  /** Is there, but not seen: steps that only coins betray, ladders behind a picture of their own. */
  HiddenAtStart: readonly Kind[]

  /** Sounds as the level begins. */
  StartSound: SoundName | undefined
  MusicTrack: SoundName | undefined
  MusicVolume: number
  /** What plays after a pause; without one, nothing ends a pause. */
  ResumeTrack: SoundName | undefined
  ResumeChannel: Channel
  ResumeVolume: number

  TouchAsMouse: boolean
  /** Phones have buttons to climb with. */
  HasLadderButtons: boolean
  CameraMode: 'Fixed' | 'FollowX' | 'FollowBoth'
  HasJumpPose: boolean

  ShotSound: SoundName
  /** The ball is drawn large and thrown small. */
  ShotScaleDivisor: number
  ShotOffsetY: number
  /** Balls are heard when they hit. */
  HasShotImpactSound: boolean
  HealPlaysSound: boolean

  /** Every plant spits its own shot, or the first one for all. */
  PiranhaFiresEach: boolean
  PiranhaProjectile: Kind
  PiranhaShotOffsetY: number
  Piranha2Projectile: Kind
  Piranha2ShotOffsetY: number
  /** Until they wake up, the third and the fourth kind of plant do nothing. */
  ExtraPiranhasAwake: boolean
  Piranha3Projectile: Kind
  /** How often a fish's touch costs life. */
  BoundfishDamageRules: 1 | 2
  /** Fish hop along their route, or on the spot. */
  BoundfishWalks: boolean
  ShotKillsBoundfish: boolean
  ShotKillsSlimeWalk2: boolean
  CannonStopsShots: boolean
  Cannon2ShotOffsetY: number

  SkeletonShotOffsetY: number
  SkeletonShotScaleDivisor: number
  SkeletonShotSound: SoundName | undefined
  /** A skeleton costs life for its touch, for not being stomped, or for both. */
  SkeletonContact: 'BothRules' | 'TouchOnly' | 'StompRuleOnly'
  SkeletonHitRemovesBall: boolean

  /** What leaves with a boss whose bar is empty. */
  BossFalls: readonly Kind[]
  /** What the switch takes away, and what it shows. */
  SwitchRemoves: readonly Kind[]
  SwitchShows: readonly Kind[]
  MinecartDrives: boolean
  /** Cracked slabs throw the hero up as they vanish. */
  SlabsThrow: boolean
  PeasCanBeHit: boolean
  /** How much clearer the water is than its picture, and what a step in it costs. */
  WaterOpacityDrop: number
  WaterDrainPerFrame: number
}

const game = {
  InterstitialOnCompletion: false,
  HiddenAtStart: [],
  TouchAsMouse: false,
  HasLadderButtons: false,
  CameraMode: 'FollowX',
  HasJumpPose: false,
  ShotScaleDivisor: 15,
  ShotOffsetY: 31,
  HasShotImpactSound: false,
  HealPlaysSound: true,
  ResumeChannel: 'sound1',
  PiranhaFiresEach: true,
  PiranhaProjectile: enemyshoot,
  PiranhaShotOffsetY: 0,
  Piranha2Projectile: enemyshoot,
  Piranha2ShotOffsetY: 0,
  ExtraPiranhasAwake: true,
  Piranha3Projectile: enemyshoot,
  BoundfishDamageRules: 2,
  BoundfishWalks: true,
  ShotKillsBoundfish: true,
  ShotKillsSlimeWalk2: true,
  CannonStopsShots: true,
  Cannon2ShotOffsetY: 0,
  SkeletonShotOffsetY: 30,
  SkeletonShotScaleDivisor: 3,
  SkeletonShotSound: undefined,
  SkeletonContact: 'BothRules',
  SkeletonHitRemovesBall: false,
  BossFalls: [piranhaboss, bossprotector],
  SwitchRemoves: [],
  SwitchShows: [],
  MinecartDrives: false,
  SlabsThrow: false,
  PeasCanBeHit: false,
  WaterOpacityDrop: 95,
  WaterDrainPerFrame: 0,
} satisfies Partial<LevelSettings>

/** What the five levels of a world have in common. */
const worlds: readonly LevelParts[] = [
  // the green mountains
  {
    settings: {
      MusicTrack: 'mountain-trials.mp3',
      MusicVolume: 25,
      ShotSound: 'cartoon033.wav',
      ShotOffsetY: 40,
      HealPlaysSound: false,
      ExtraPiranhasAwake: false,
      MinecartDrives: true,
    },
  },
  // the fire caves
  {
    settings: {
      MusicTrack: '8bit-dungeon-boss.mp3',
      MusicVolume: 30,
      ResumeVolume: 70,
      ShotSound: 'lasgun-fire.ogg',
      BoundfishWalks: false,
      MinecartDrives: true,
    },
    kinds: [[killgground, { animations: loop(8, 0.16) }]],
  },
  // the coral coast
  {
    settings: {
      MusicTrack: 'Pinball Spring 160.mp3',
      MusicVolume: 30,
      ShotSound: 'water-paddle-impact.wav',
      ShotScaleDivisor: 10,
      BoundfishDamageRules: 1,
      SkeletonShotScaleDivisor: 10,
    },
    look: { pictures: { scenery: 'coastScenery', blacklevel: 'seaCave' } },
    // in front of the water, which may end anywhere behind it
    kinds: [
      [TiledGrassPlatform, { z: 37 }],
      [TiledCastlePlatform, { z: 37 }],
    ],
  },
  // the dream fair
  {
    settings: {
      MusicTrack: '8-bit-dreamscape.mp3',
      MusicVolume: 50,
      ShotSound: 'hilt-clang.wav',
      ShotScaleDivisor: 10,
    },
    kinds: [
      [killgground, { animations: loop(4, 0.5) }],
      [water, { animations: loop(6, 0.28) }],
    ],
  },
  // the rope jungle
  {
    settings: {
      MusicTrack: "8-Bit RPG Music - The Heroine's Theme Original Composition.mp3",
      MusicVolume: 50,
      ShotSound: 'water-paddle-impact.wav',
      ShotScaleDivisor: 13,
      HasLadderButtons: true,
      HiddenAtStart: [Ladder],
      WaterDrainPerFrame: 10,
      SkeletonShotScaleDivisor: 4,
      SkeletonContact: 'StompRuleOnly',
    },
    kinds: [
      [water, { animations: loop(4, 0.14) }],
      // trunks and ropes are what is seen of them
      [Ladder, { picture: '' }],
    ],
  },
  // the garden at war
  {
    look: { pictures: { blacklevel: 'shadeWall' } },
    settings: {
      MusicTrack: 'chiptune-remix.mp3',
      MusicVolume: 50,
      ShotSound: 'water-paddle-impact.wav',
      ShotScaleDivisor: 20,
      HiddenAtStart: [Ladder],
      WaterDrainPerFrame: 10,
      PiranhaProjectile: guisante,
      PiranhaShotOffsetY: -8,
      Piranha2Projectile: guisante,
      Piranha2ShotOffsetY: -8,
      SkeletonShotScaleDivisor: 4,
      SkeletonContact: 'StompRuleOnly',
    },
  },
  // the city without light
  {
    settings: {
      MusicTrack: 'night-of-dizzy-spells.mp3',
      MusicVolume: 50,
      ShotSound: 'bolita-encendiendose.wav',
      HiddenAtStart: [Ladder, TiledGrassPlatform2],
      WaterDrainPerFrame: 10,
      PiranhaShotOffsetY: -8,
      Piranha2ShotOffsetY: -8,
      PeasCanBeHit: true,
      SkeletonShotScaleDivisor: 4,
      SkeletonContact: 'StompRuleOnly',
      SwitchRemoves: [blacklight],
    },
    kinds: [[killgground, { animations: frames(1.6, 0.06, 0.09) }]],
  },
  // the floating islands
  {
    settings: {
      MusicTrack: 'floating-also.mp3',
      MusicVolume: 50,
      ShotSound: 'cartoon033.wav',
      ShotScaleDivisor: 10,
      HasShotImpactSound: true,
      HasJumpPose: true,
      HiddenAtStart: [Ladder, TiledGrassPlatform],
      WaterOpacityDrop: 50,
      PiranhaShotOffsetY: 28,
      Piranha2ShotOffsetY: -8,
      PeasCanBeHit: true,
      SkeletonShotOffsetY: 70,
      SkeletonShotScaleDivisor: 2,
      SkeletonShotSound: 'laser-fire.mp3',
      SkeletonContact: 'StompRuleOnly',
      SkeletonHitRemovesBall: true,
      SwitchRemoves: [blacklight],
    },
    kinds: [
      [killgground, { animations: loop(6, 0.1) }],
      // on sprung legs: the second frame to the fourth last one hop
      [
        cannon,
        {
          box: [-6, -34, 90, 30],
          solid: undefined,
          needs: undefined,
          character: walker(0, 500),
          animations: frames(0.12, 0.12, 0.5, 0.15, 0.2, 0.4, 0.2, 0.2, 0.2),
        },
      ],
      [skeleton, { box: [-34, -80, 40, 110], animations: loop(12, 0.17) }],
    ],
  },
]

export function worldParts(number: number): LevelParts {
  const world = worlds[worldOf(number) - 1]
  if (!world) throw new Error(`Level ${number} has no world`)
  return world
}

/** Counted from 1, as levels are. */
export const worldOf = (level: number) => Math.ceil(level / 5)
/** Where a level's files lie. */
export const levelFolder = (number: number) => `src/levels/${String(number).padStart(2, '0')}`
export const levelName = (number: number) => (number === 2 ? 'level 2' : `Nivel ${number}`)

export function settingsOf(number: number, row: Partial<LevelSettings> = {}): LevelSettings {
  const { settings: world = {} } = worldParts(number)
  const name = levelName(number)
  const arrives = number > 5 && number % 5 === 1
  return {
    ...game,
    CompletionMode: number % 5 ? 'TouchEnter' : 'TouchPortal',
    StartSound: arrives ? 'teleport.wav' : undefined,
    LevelName: name,
    RestartLevelName: name,
    ProgressBound: number,
    NextLevelName: levelName(number + 1),
    ResumeTrack: world.MusicTrack,
    ResumeVolume: world.MusicVolume,
    ...world,
    ...row,
  } as LevelSettings
}
