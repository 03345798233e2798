// In water the player is light and slow, and every stroke is a jump.
import { Player, PlayerHitBox, SWIMMER, water } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { takeLife } from './life-bar-damage.ts'

const SWIMMING = 3
const SLOW = 0.2

export const swim: LevelRule = (level) => {
  const hit = level.contact(Player, water)
  if (!hit) return
  const bodies = level.all(PlayerHitBox)
  for (const sprite of hit.a) {
    sprite.animation = SWIMMING
    sprite.animationSpeed = SLOW
  }
  for (const { body } of bodies) if (body) Object.assign(body, SWIMMER)
  level.allowJump(bodies)
  const { WaterDrainPerFrame } = level.settings
  if (WaterDrainPerFrame) takeLife(level, WaterDrainPerFrame)
}

export const leaveWater: LevelRule = (level) => {
  for (const sprite of level.apart(Player, water)) {
    sprite.animationSpeed = 1
    for (const { body } of level.all(PlayerHitBox)) {
      if (!body) continue
      const { gravity, jumpSpeed, maxFallSpeed, maxSpeed } = body.values
      // the last stroke may have used up the jump of a player who holds the key down: she gets one more to leap ashore
      if (body.jumpSpeed !== jumpSpeed) body.mayJump = true
      Object.assign(body, { gravity, jumpSpeed, maxFallSpeed, maxSpeed })
    }
  }
}
