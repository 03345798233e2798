// Bony waders that walk to and fro and shoot where they look, at the first frame of their animation. As long as one of
// them is at that frame, no other one shoots.
import { BaseballBall, enemyshoot2, Player, skeleton } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { hurts, takeLife } from '../player/life-bar-damage.ts'
import { burst } from '../player/shot-hits.ts'
import { meet } from './enemy-stomp.ts'
import { fire, SHOT_SPEED } from './fire.ts'
import { markerPatrol } from './marker-patrol.ts'

export const [skeletonTurnsLeft, skeletonTurnsRight, skeletonWalks] = markerPatrol(skeleton)

export const skeletonShoots: LevelRule = (level) => {
  const shooters = level.which(skeleton, ({ frame }) => frame === 0)
  const [first] = shooters
  if (!first || !level.once()) return
  const { SkeletonShotOffsetY, SkeletonShotScaleDivisor, SkeletonShotSound } = level.settings
  const right = shooters.every(({ flip }) => flip)
  const bone = fire(level, first, enemyshoot2, right ? SHOT_SPEED : -SHOT_SPEED, SkeletonShotOffsetY)
  level.scale(bone, 1 / SkeletonShotScaleDivisor)
  if (SkeletonShotSound) level.device.play(SkeletonShotSound, 60)
}

export const boneHurts = hurts(enemyshoot2)

/** A ball removes a bone and flies on. */
export const shotHitsBone: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, enemyshoot2)
  if (hit) level.remove(hit.b)
}

/** For a ball or a bone that was thrown on this step: earlier ones have met in `shotHitsBone`. Both are removed. */
export const shotMeetsBone: LevelRule = (level) => {
  const hit = level.settings.BonesStopShots && level.contact(BaseballBall, enemyshoot2)
  if (hit && level.once()) burst(level, hit.a, hit.b)
}

/** In most levels the ball flies on, and can remove a whole row. */
export const shotHitsSkeleton: LevelRule = (level) => {
  const hit = level.contact(BaseballBall, skeleton)
  if (hit) burst(level, hit.b, level.settings.SkeletonHitRemovesBall ? hit.a : [])
}

export const skeletonHurts: LevelRule = (level) => {
  if (level.settings.SkeletonContact === 'StompRuleOnly') return
  if (level.contact(Player, skeleton) && level.once()) takeLife(level)
}

const meetSkeletonAgain = meet(skeleton, 0)
export const meetSkeleton: LevelRule = (level) => {
  if (level.settings.SkeletonContact !== 'TouchOnly') meetSkeletonAgain(level)
}
