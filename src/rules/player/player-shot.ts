// The player throws a ball the way she looks, as long as she has any.
import { Key } from '../../engine/input.ts'
import { moveBy } from '../../engine/thing.ts'
import { BALL_SPEED, BaseballBall, munition, Player, shoot } from '../../kinds/index.ts'
import { fire } from '../foes/fire.ts'
import type { Level, LevelRule } from '../level.ts'

export const throwByKey: LevelRule = (level) => {
  if (level.key(Key.Shoot) && level.Ammo >= 1 && level.once()) throwBall(level)
}

export const throwByTouch: LevelRule = (level) => {
  if (level.over(shoot).length && level.Ammo >= 1 && level.once()) throwBall(level)
}

/** A step in the ground right in front of the player doesn't stop her balls if it is no higher than this, in pixels. */
const KNEE = 44
/** Pixels in front of the player at which such a step is looked for. */
const REACH = 40

function throwBall(level: Level) {
  const { ShotFlipsBall, ShotOffsetY, ShotScaleDivisor, ShotSound } = level.settings
  const player = level.first(Player)
  if (!player) return
  const ball = fire(level, player, BaseballBall, player.flip ? -BALL_SPEED : BALL_SPEED, ShotOffsetY)
  level.scale(ball, 1 / ShotScaleDivisor)
  ball.flip = ShotFlipsBall && player.flip
  const { solids } = level
  const x = player.x + (player.flip ? -REACH : REACH)
  for (const { left, right, top, gone, solid } of solids.column(solids.at(x)))
    if (solid && !gone && left <= x && right >= x && top > player.bottom - KNEE && top <= ball.bottom)
      moveBy(ball, 0, top - 1 - ball.bottom)
  level.device.play(ShotSound, 100)
  level.Ammo--
  showAmmo(level)
}

export function showAmmo(level: Level) {
  for (const text of level.all(munition)) text.text = `${level.Ammo}`
}
