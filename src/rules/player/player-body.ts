// The player's sprite follows the unseen body and shows what it does.
import { Key } from '../../engine/input.ts'
import type { Thing } from '../../engine/thing.ts'
import { Player, PlayerHitBox } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'

export const isJumping = ({ body }: Thing) => body?.state === 'jumping'
export const isFalling = ({ body }: Thing) => body?.state === 'falling' && body.active
export const isOnFloor = ({ body }: Thing) => body?.state === 'floor' && body.active
export const isClimbing = ({ body }: Thing) => body?.state === 'climbing'
export const isMoving = ({ body }: Thing) => body !== undefined && body.vx !== 0

export const placeSprite: LevelRule = (level) => {
  const body = level.first(PlayerHitBox)
  for (const sprite of level.all(Player)) level.place(sprite, (body?.x ?? 0) - 12, body?.y ?? 0)
}

const STANDING = 0
const IN_THE_AIR = 1
const WALKING = 2

function animate(level: Level, animation: number) {
  for (const sprite of level.all(Player)) sprite.animation = animation
}

export const showJump: LevelRule = (level) => {
  if (level.which(PlayerHitBox, isJumping).length) animate(level, IN_THE_AIR)
}

export const showFall: LevelRule = (level) => {
  if (level.which(PlayerHitBox, isFalling).length) animate(level, IN_THE_AIR)
}

export const showSteps: LevelRule = (level) => {
  for (const body of level.which(PlayerHitBox, isOnFloor)) animate(level, isMoving(body) ? WALKING : STANDING)
}

/** Lets the player jump off a foe or a spring, whichever keys are down. */
export function bounce(level: Level, bodies: readonly Thing[]) {
  level.allowJump(bodies)
  level.press(bodies, Key.Jump)
  level.device.play('jump.wav', 100)
}
