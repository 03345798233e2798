// The slime with thorns. The player can't stomp it. Balls remove it, but not in every level.
import { BaseballBall, SlimeWalk2 } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { hurts } from '../player/life-bar-damage.ts'
import { markerPatrol } from './marker-patrol.ts'

export const [slime2TurnsLeft, slime2TurnsRight, slime2Walks] = markerPatrol(SlimeWalk2)

export const shotHitsSlime2: LevelRule = (level) => {
  const hit = level.settings.ShotKillsSlimeWalk2 && level.contact(BaseballBall, SlimeWalk2)
  if (!hit) return
  level.remove(hit.a, hit.b)
  level.Score += 50
}

export const slime2Hurts = hurts(SlimeWalk2)
