// What the rules ask a level: the values in which levels differ while their rules are the same.
import type { Channel } from '../engine/device.ts'
import type { Kind } from '../engine/kind.ts'
import type { SoundName } from '../resources.ts'

export type CompletionMode = 'TouchEnter' | 'TouchPortal' | 'SunflowerGoal' | 'PlayerAndRobotAtEnter'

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
  /** What plays after a pause. */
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
  /** One that flies left spins to the left. */
  ShotFlipsBall: boolean
  /** Balls fly on beyond the picture. */
  BallsFlyOn: boolean
  /** Balls are heard when they hit. */
  HasShotImpactSound: boolean
  /** A heart sounds as it is touched. One that heals only later, as soon as life is short, is heard once more. */
  HealPlaysSound: boolean

  /** Every plant spits its own shot, or the first one for all. */
  PiranhaFiresEach: boolean
  PiranhaProjectile: Kind
  PiranhaShotOffsetY: number
  Piranha2Projectile: Kind
  Piranha2ShotOffsetY: number
  /** Of two balls that hit two plants of such a kind right after each other, the second is used up, too. */
  SecondHitRemovesBall: readonly Kind[]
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
  /** A ball that is thrown right into a bone ends there. */
  BonesStopShots: boolean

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
