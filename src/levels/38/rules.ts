// The kettle does what its friend does. It has no life to lose but one.
import type { Kind } from '../../engine/kind.ts'
import {
  enemyshoot2,
  Fly,
  flame,
  killgground,
  Player,
  robot,
  SlimeWalk,
  SlimeWalk2,
  skeleton,
} from '../../kinds/index.ts'
import { type Level, type LevelRule, restartLevel } from '../../rules/level.ts'
import { bounce, isFalling, isMoving } from '../../rules/player/player-body.ts'

const STANDING = 0
const MOVING = 1

const followFriend: LevelRule = (level) => {
  const [player] = level.all(Player)
  for (const one of level.all(robot)) {
    one.flip = player?.flip ?? false
    one.animation = isMoving(one) ? MOVING : STANDING
  }
}

function loseRobot(level: Level) {
  level.device.play('hurting-the-robot.wav', 70)
  restartLevel(level)
}

const breaksAt =
  (danger: Kind): LevelRule =>
  (level) => {
    if (level.contact(robot, danger) && level.once()) loseRobot(level)
  }

/** It can stomp as well as its friend. */
const meets =
  (enemy: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(robot, enemy)
    if (!hit || !level.once()) return
    if (!hit.a.some(isFalling)) return loseRobot(level)
    level.remove(hit.b)
    bounce(level, hit.a)
  }

export const rules: readonly LevelRule[] = [
  followFriend,
  ...[SlimeWalk, Fly, skeleton].map(meets),
  ...[flame, enemyshoot2, SlimeWalk2, killgground].map(breaksAt),
]
