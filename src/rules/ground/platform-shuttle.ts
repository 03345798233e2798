// Platforms that travel between two markers: to the side, or up and down.
import type { Kind } from '../../engine/kind.ts'
import { GoLeft, GoRight, MovingPlatform, MovingPlatform2 } from '../../kinds/index.ts'
import { about, type LevelRule } from '../level.ts'

const SPEED = 150

/** Markers are only for rules: neither the player nor a pointer finds them. */
export const hideMarkers: LevelRule = (level) => {
  if (!level.isStart) return
  for (const marker of [...level.all(GoLeft), ...level.all(GoRight)]) marker.visible = false
}

const sendAt = (marker: Kind, platform: Kind, forceX: number, forceY: number) =>
  about(platform, (level) => {
    for (const sent of level.contact(marker, platform)?.b ?? []) level.send(sent, forceX, forceY)
  })

export const shuttleLeft = sendAt(GoLeft, MovingPlatform, -SPEED, 0)
export const shuttleRight = sendAt(GoRight, MovingPlatform, SPEED, 0)
/** A lift has its GoRight at the top and its GoLeft at the bottom. */
export const liftDown = sendAt(GoRight, MovingPlatform2, 0, SPEED)
export const liftUp = sendAt(GoLeft, MovingPlatform2, 0, -SPEED)
