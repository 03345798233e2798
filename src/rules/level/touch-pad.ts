// The touch buttons on a phone.
import { Key } from '../../engine/input.ts'
import type { Kind } from '../../engine/kind.ts'
import { ArrowButtonsBg, downbtn, JumpButton, LeftButton, RightButton, shoot, upbtn } from '../../kinds/index.ts'
import type { Level, LevelRule } from '../level.ts'
import { face } from '../player/keyboard-controls.ts'

const pad = [LeftButton, RightButton, JumpButton, ArrowButtonsBg, shoot, upbtn, downbtn]

export const hidePad: LevelRule = (level) => {
  if (!level.input.phone) for (const kind of pad) for (const button of level.all(kind)) button.visible = false
}

/** The buttons to climb with cover a part of the view. So they appear only so many pixels from a ladder or rope. */
const NEAR = 500

export const showLadderButtons: LevelRule = (level) => {
  if (!level.input.phone) return
  const isNear = level.climbables.some(({ x }) => Math.abs(x - level.cameraX) < NEAR)
  for (const button of [...level.all(upbtn), ...level.all(downbtn)]) button.visible = isNear
}

export const partTouchFromMouse: LevelRule = (level) => {
  if (level.isStart && !level.settings.TouchAsMouse) level.touchIsMouse = false
}

function hold(level: Level, button: Kind, key: number) {
  if (!level.over(button).length) return false
  // the companion obeys the buttons, too
  level.press(
    level.characters.filter(({ body }) => body?.values.played),
    key,
  )
  return true
}

export const padLeft: LevelRule = (level) => {
  if (hold(level, LeftButton, Key.Left)) face(level, true)
}

export const padRight: LevelRule = (level) => {
  if (hold(level, RightButton, Key.Right)) face(level, false)
}

export const padUp: LevelRule = (level) => {
  hold(level, upbtn, Key.Up | Key.Ladder)
}

export const padDown: LevelRule = (level) => {
  hold(level, downbtn, Key.Down | Key.Ladder)
}

export const padJump: LevelRule = (level) => {
  hold(level, JumpButton, Key.Jump)
}
