// The army of spiked slimes: it marches in step, and on where its floor is gone.
import { GoLeft, GoRight, killgground, SlimeWalk2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** Whoever turns, turns all who march on the same floor. */
const marchInStep: LevelRule = (level) => {
  for (const marker of [GoLeft, GoRight])
    for (const first of level.contact(marker, SlimeWalk2)?.b ?? [])
      for (const slime of level.all(SlimeWalk2))
        if (slime.bottom === first.bottom && slime.MoveLeft < 2) slime.MoveLeft = first.MoveLeft
}

/** So many steps a slime hangs in the air, and looks left and right so often, before it believes that it falls. */
const AMAZED = 30
const LOOK = 8

/** From 2 on, `MoveLeft` counts the steps since the floor has ended. */
const lookBeforeFalling: LevelRule = (level) => {
  for (const slime of level.all(SlimeWalk2)) {
    const { body } = slime
    if (!body) continue
    if (slime.MoveLeft < 2) {
      if (!body.vy) continue
      slime.MoveLeft = 2
      body.active = false
      level.device.play('tock', 100)
    } else if (!body.active) {
      slime.MoveLeft++
      slime.flip = slime.MoveLeft % (2 * LOOK) < LOOK
      if (slime.MoveLeft < 2 + AMAZED) continue
      body.active = true
      level.device.play('Grabación (4).wav', 100)
    } else if (body.ground) slime.MoveLeft = 1
  }
}

const sink: LevelRule = (level) => {
  const hit = level.contact(SlimeWalk2, killgground)
  if (!hit) return
  level.remove(hit.a)
  level.device.play('water-paddle-impact.wav', 100)
}

export const rules = [marchInStep, lookBeforeFalling, sink]
