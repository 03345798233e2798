// The settings of all levels. Five levels share a theme, which is one of the game's eight worlds. A theme states only
// how it differs from `game`, and a level only how it differs from its theme.
import {
  blacklight,
  bossprotector,
  boundfish,
  cannon,
  enemyshoot,
  guisante,
  killgground,
  Ladder,
  piranha,
  piranha2,
  piranha3,
  piranha4,
  piranhaboss,
  skeleton,
  TiledCastlePlatform,
  TiledGrassPlatform,
  TiledGrassPlatform2,
  water,
} from '../kinds/index.ts'
import { frames, loop, walker } from '../kinds/shape.ts'
import type { LevelSettings } from '../rules/settings.ts'
import type { LevelParts } from './scene.ts'

const game = {
  InterstitialOnCompletion: false,
  HiddenAtStart: [],
  TouchAsMouse: false,
  HasLadderButtons: false,
  CameraMode: 'FollowX',
  HasJumpPose: false,
  ShotScaleDivisor: 15,
  ShotOffsetY: 31,
  ShotFlipsBall: true,
  BallsFlyOn: false,
  HasShotImpactSound: false,
  HealPlaysSound: true,
  ResumeChannel: 'sound1',
  PiranhaFiresEach: true,
  PiranhaProjectile: enemyshoot,
  PiranhaShotOffsetY: 0,
  Piranha2Projectile: enemyshoot,
  Piranha2ShotOffsetY: 0,
  SecondHitRemovesBall: [piranha, piranha2],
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
  BonesStopShots: false,
  BossFalls: [piranhaboss, bossprotector],
  SwitchRemoves: [],
  SwitchShows: [],
  MinecartDrives: false,
  SlabsThrow: false,
  PeasCanBeHit: false,
  WaterOpacityDrop: 95,
  WaterDrainPerFrame: 0,
} satisfies Partial<LevelSettings>

/** For worlds in which a stomp on a skeleton costs life, too: half as much as a bump. So they show it with thorns. */
const thorny = { skeleton: 'thornyWader' }

/** The parts that five levels share. Each theme has its own music and its own sound of a throw. */
type Theme = LevelParts & { settings: Pick<LevelSettings, 'MusicTrack' | 'MusicVolume' | 'ShotSound'> }

/** The first theme is for levels 1 to 5, the second one for levels 6 to 10, and so on. */
const themes: readonly Theme[] = [
  // the green mountains
  {
    settings: {
      MusicTrack: 'mountain-trials.mp3',
      MusicVolume: 25,
      ShotSound: 'cartoon033.wav',
      ShotOffsetY: 40,
      ShotFlipsBall: false,
      HealPlaysSound: false,
      SecondHitRemovesBall: [],
      ExtraPiranhasAwake: false,
      MinecartDrives: true,
    },
    // It leaps less high than the player is: so it touches her without a break as she runs through it, and hurts once.
    kinds: [[boundfish, { character: walker(90, 470), animations: frames(...[6, 4, 8, 14, 7, 5].map((n) => n / 60)) }]],
  },
  // the fire caves
  {
    look: { pictures: thorny },
    settings: {
      MusicTrack: '8bit-dungeon-boss.mp3',
      MusicVolume: 30,
      ResumeVolume: 70,
      ShotSound: 'lasgun-fire.ogg',
      SecondHitRemovesBall: [piranha2],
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
      SecondHitRemovesBall: [piranha2],
      BoundfishDamageRules: 1,
      SkeletonShotScaleDivisor: 10,
    },
    look: { pictures: { ...thorny, scenery: 'coastScenery', blacklevel: 'seaCave' } },
    kinds: [
      // in front of the water, whose ends it hides
      [TiledGrassPlatform, { z: 37 }],
      // not drawn: a whale, or furniture on it, shows where it is
      [TiledCastlePlatform, { picture: '' }],
    ],
  },
  // the dream fair
  {
    look: { pictures: thorny },
    settings: {
      MusicTrack: '8-bit-dreamscape.mp3',
      MusicVolume: 50,
      ShotSound: 'hilt-clang.wav',
      ShotScaleDivisor: 10,
      SecondHitRemovesBall: [piranha, piranha2, piranha3, piranha4],
    },
    kinds: [[water, { animations: loop(6, 0.28) }]],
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
      // not drawn: trunks and ropes show where they are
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
      BonesStopShots: true,
      SwitchRemoves: [blacklight],
    },
    kinds: [
      // it stands on springs, and jumps with its second frame
      [
        cannon,
        {
          box: [-6, -52, 90, 30],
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

export function themeParts(level: number): Theme {
  const number = Math.ceil(level / 5)
  const theme = themes[number - 1]
  if (!theme) throw new Error(`Level ${level} has no theme: five levels share one, in src/levels/themes.ts`)
  return { ...theme, look: { theme: `worlds/${number}`, ...theme.look } }
}

/** The folder with a level's files. */
export const levelFolder = (number: number) => `src/levels/${String(number).padStart(2, '0')}`
export const levelName = (number: number) => (number === 2 ? 'level 2' : `Nivel ${number}`)

export function settingsOf(number: number, row: Partial<LevelSettings> = {}): LevelSettings {
  const { settings: theme } = themeParts(number)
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
    ResumeTrack: theme.MusicTrack,
    ResumeVolume: theme.MusicVolume,
    ...theme,
    ...row,
  }
}
