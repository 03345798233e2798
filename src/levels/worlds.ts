// What levels differ in while their rules are the same. A level's row states what its world doesn't, and a world what
// the game doesn't.
import type { Channel } from '../engine/device.ts'
import type { Kind } from '../engine/kind.ts'
import { bossprotector, enemyshoot, piranhaboss } from '../kinds/index.ts'
import type { SoundName } from '../resources.ts'
import type { CompletionMode } from '../rules/level/goals.ts'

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
  /** What the switch takes away. */
  SwitchRemoves: readonly Kind[]
  MinecartDrives: boolean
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
  MinecartDrives: true,
} satisfies Partial<LevelSettings>

/** Five levels each. */
const worlds = [
  {
    MusicTrack: 'mountain-trials.mp3',
    MusicVolume: 25,
    ShotSound: 'cartoon033.wav',
    ShotOffsetY: 40,
    HealPlaysSound: false,
    ExtraPiranhasAwake: false,
  },
  {
    MusicTrack: '8bit-dungeon-boss.mp3',
    MusicVolume: 30,
    ResumeVolume: 70,
    ShotSound: 'lasgun-fire.ogg',
    BoundfishWalks: false,
  },
] satisfies Partial<LevelSettings>[]

/** Counted from 1, as levels are. */
export const worldOf = (level: number) => Math.ceil(level / 5)
/** Where a level's files lie. */
export const levelFolder = (number: number) => `src/levels/${String(number).padStart(2, '0')}`
export const levelName = (number: number) => (number === 2 ? 'level 2' : `Nivel ${number}`)

export function settingsOf(number: number, row: Partial<LevelSettings> = {}): LevelSettings {
  const world = worlds[worldOf(number) - 1]
  if (!world) throw new Error(`Level ${number} has no world`)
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
  }
}
