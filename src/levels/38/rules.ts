// The player's friend, a robot, does what she does. He has only one life: without him the level begins anew.
import type { Kind } from '../../engine/kind.ts'
import {
  chain,
  ENTER,
  enemyshoot2,
  Fly,
  flame,
  killgground,
  Player,
  robot,
  SlimeWalk,
  SlimeWalk2,
  skeleton,
  star,
  together,
} from '../../kinds/index.ts'
import { showBeside } from '../../rules/beside.ts'
import { always, type Level, type LevelRule, restartLevel } from '../../rules/level.ts'
import { bounce, isFalling, isMoving } from '../../rules/player/player-body.ts'
import { friendAhead, jail, lifted, neighbour } from './kinds.ts'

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

/** The robot can stomp foes, as the player can. Any other touch breaks him. */
const meets =
  (enemy: Kind): LevelRule =>
  (level) => {
    const hit = level.contact(robot, enemy)
    if (!hit || !level.once()) return
    if (!hit.a.some(isFalling)) return loseRobot(level)
    level.remove(hit.b)
    bounce(level, hit.a)
  }

/** Pixels a second at which cages go up. */
const HOIST = 420

const cagesRise: LevelRule = (level) => {
  if (level.first(jail)) return
  for (const thing of [...level.all(lifted), ...level.all(chain)]) {
    thing.visible = true
    level.send(thing, 0, -HOIST)
    if (thing.bottom < 0) level.remove(thing)
  }
}

/** Cheers are heard when the player takes a star. Here she also sees who cheers. */
const neighboursCheer: LevelRule = (level) => {
  if (!level.first(star)) for (const one of level.all(neighbour)) one.animation = 1
}

// The frame of the sign at the gate is the sum of these numbers.
/** The player is at the gate. */
const HERO = 1
/** Her friend is at the gate. */
const FRIEND = 2
/** Her friend is out of his cell. */
const FREE = 4

/** Time stands still when both are at the gate. The sign has to show that, too. */
const signTells = always((level) => {
  const isThere = (one: Kind) => level.contact(one, ENTER) !== undefined
  const frame = (isThere(Player) ? HERO : 0) + (isThere(robot) ? FRIEND : 0) + (level.first(jail) ? 0 : FREE)
  for (const sign of level.all(together)) sign.frame = frame
})

/** A player who comes to the gate without her friend hears him from afar. */
const friendCalls: LevelRule = (level) => {
  if (level.contact(Player, ENTER) && !level.contact(robot, ENTER) && level.once())
    level.device.play('robotic-sound.wav', 50)
}

/** Pixels from the gate at which the view begins to turn from the player to her friend. */
const HOME = 700
/** Pixels that she walks until it has turned. */
const TURN = 400
/** Pixels that the view can be beside her. */
const ASIDE = 440

/** The player waits for her friend at the gate, so the view turns to the middle between them. */
const viewFindsFriend: LevelRule = (level) => {
  const [gate] = level.all(ENTER)
  const [hero] = level.all(Player)
  const [friend] = level.all(robot)
  if (!gate || !hero || !friend || level.first(jail)) return
  const turned = Math.max(0, Math.min(1, (HOME - Math.abs(hero.x - gate.x)) / TURN))
  level.look.aside = turned * Math.max(-ASIDE, Math.min(ASIDE, (friend.x - hero.x) / 2))
}

/** A frame shows where the friend is when he is out of the picture. */
const friendTellsWhereHeIs: LevelRule = (level) => {
  const friend = level.first(robot)
  const frame = level.first(friendAhead)
  if (friend && frame && !level.first(jail)) showBeside(level, frame, friend)
}

export const rules: readonly LevelRule[] = [
  followFriend,
  cagesRise,
  neighboursCheer,
  signTells,
  friendCalls,
  viewFindsFriend,
  friendTellsWhereHeIs,
  ...[SlimeWalk, Fly, skeleton].map(meets),
  ...[flame, enemyshoot2, SlimeWalk2, killgground].map(breaksAt),
]
