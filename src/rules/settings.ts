// The settings of a level: the values in which levels differ while their rules are the same.
import type { Channel } from '../engine/device.ts'
import type { Kind } from '../engine/kind.ts'
import type { SoundName } from '../resources.ts'

export type CompletionMode = 'TouchEnter' | 'TouchPortal' | 'SunflowerGoal' | 'PlayerAndRobotAtEnter'

export interface LevelSettings {
  LevelName: string
  /** The scene that begins when life runs out. */
  RestartLevelName: string
  CompletionMode: CompletionMode
  /** Shows the ad on the very step on which the goal is reached. Otherwise it comes one step later. */
  InterstitialOnCompletion: boolean
  /** Completing the level unlocks one more level, if no more than this many are unlocked. */
  ProgressBound: number
  NextLevelName: string
  /** Kinds that are there but invisible: steps that only coins betray, ladders that look like something else. */
  HiddenAtStart: readonly Kind[]

  /** Is played when the level begins. */
  StartSound: SoundName | undefined
  MusicTrack: SoundName | undefined
  MusicVolume: number
  /** The tune that plays after a pause. */
  ResumeTrack: SoundName | undefined
  ResumeChannel: Channel
  ResumeVolume: number

  TouchAsMouse: boolean
  /** On phones there are buttons to climb with. */
  HasLadderButtons: boolean
  CameraMode: 'Fixed' | 'FollowX' | 'FollowBoth'
  HasJumpPose: boolean

  ShotSound: SoundName
  /** The picture of a ball is so many times as large as a thrown ball. */
  ShotScaleDivisor: number
  ShotOffsetY: number
  /** A ball that flies to the left is drawn mirrored, so that it also spins to the left. */
  ShotFlipsBall: boolean
  /** Balls aren't removed when they leave the picture. */
  BallsFlyOn: boolean
  /** There is a sound when a ball hits something. */
  HasShotImpactSound: boolean
  /** A heart always sounds when it is touched. With this it sounds again if it heals later, once life is short. */
  HealPlaysSound: boolean

  /** Every plant of the first kind spits. Otherwise only the first one of them does. */
  PiranhaFiresEach: boolean
  PiranhaProjectile: Kind
  PiranhaShotOffsetY: number
  Piranha2Projectile: Kind
  Piranha2ShotOffsetY: number
  /** Kinds of plants: a ball that hits one on the step after another hit is removed. With other kinds it flies on. */
  SecondHitRemovesBall: readonly Kind[]
  /** The third and the fourth kind of plant spit and hurt. Otherwise they do nothing. */
  ExtraPiranhasAwake: boolean
  Piranha3Projectile: Kind
  /** How often one touch of a fish costs life. */
  BoundfishDamageRules: 1 | 2
  /** Fish hop to and fro between markers. Otherwise they hop on the spot. */
  BoundfishWalks: boolean
  ShotKillsBoundfish: boolean
  ShotKillsSlimeWalk2: boolean
  CannonStopsShots: boolean
  Cannon2ShotOffsetY: number

  SkeletonShotOffsetY: number
  SkeletonShotScaleDivisor: number
  SkeletonShotSound: SoundName | undefined
  /**
   * What touching a skeleton does. TouchOnly: it always costs life. StompRuleOnly: it costs life, unless the player
   * falls onto the skeleton, which removes it. BothRules: both happen, so a touch from the side costs life twice.
   */
  SkeletonContact: 'BothRules' | 'TouchOnly' | 'StompRuleOnly'
  SkeletonHitRemovesBall: boolean
  /** A ball that touches a skeleton's bone as soon as it is thrown is removed with it. Otherwise balls fly on. */
  BonesStopShots: boolean

  /** Kinds that are removed when the boss has no life left: the boss himself, and what protects him. */
  BossFalls: readonly Kind[]
  /** Kinds that the switch removes. */
  SwitchRemoves: readonly Kind[]
  /** Hidden kinds that the switch shows. */
  SwitchShows: readonly Kind[]
  MinecartDrives: boolean
  /** Cracked slabs throw the player up as they vanish. */
  SlabsThrow: boolean
  PeasCanBeHit: boolean
  /** How much less opaque water is than its picture, of 255. */
  WaterOpacityDrop: number
  /** The life that each step in water costs. */
  WaterDrainPerFrame: number
}
