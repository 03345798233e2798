// Wires the page's events to the controls and keeps the browser's own gestures out of the play.
import type { Controls } from './input.ts'

export function listen(
  controls: Controls,
  canvas: HTMLCanvasElement,
  toGame: (x: number, y: number) => { x: number; y: number },
) {
  addEventListener('keydown', (event) => {
    dropLostKeys(controls, event)
    if (isShortcut(controls, event)) return
    if (controls.press(event.code, event.key)) event.preventDefault()
  })
  addEventListener('keyup', (event) => {
    controls.release(event.code)
    dropLostKeys(controls, event)
  })

  const follow = (event: PointerEvent) => {
    const { x, y } = toGame(event.clientX, event.clientY)
    if (event.pointerType !== 'touch') controls.mouse(x, y, (event.buttons & 1) !== 0)
    else if (event.type === 'pointerdown') controls.touch(event.pointerId, x, y)
    else controls.drag(event.pointerId, x, y)
  }
  const lift = (event: PointerEvent) => {
    if (event.pointerType === 'touch') controls.lift(event.pointerId)
    else follow(event)
  }
  addEventListener('pointerdown', follow)
  addEventListener('pointermove', follow)
  addEventListener('pointerup', lift)
  addEventListener('pointercancel', lift)
  document.documentElement.addEventListener('pointerleave', (event) => {
    if (event.pointerType !== 'touch') controls.mouseLeaves()
  })

  const finger = matchMedia('(pointer: coarse)')
  const look = () => {
    controls.phone = finger.matches
  }
  finger.addEventListener('change', look)
  look()

  const leave = () => {
    controls.letGo()
    controls.away = true
  }
  addEventListener('blur', leave)
  document.addEventListener('visibilitychange', () => document.hidden && leave())
  canvas.addEventListener('webglcontextlost', () => {
    controls.away = true
  })

  // Right Control throws and W climbs, but together they close the page. This lets the browser ask first.
  window.onbeforeunload = () => controls.isHeld('ControlRight') || null

  // no magnifier, no menu after a long press
  canvas.addEventListener('touchstart', (event) => event.cancelable && event.preventDefault(), { passive: false })
  addEventListener('contextmenu', (event) => event.preventDefault())
}

/** Right Control throws, so it doesn't make a shortcut of the keys that are pressed with it. */
const isShortcut = (controls: Controls, { code, altKey, ctrlKey, metaKey }: KeyboardEvent) =>
  altKey || metaKey || (ctrlKey && code !== 'ControlRight' && !controls.isHeld('ControlRight'))

/** Browsers don't report every release of a key: of two Shift keys only the last, and none while Command is down. */
function dropLostKeys(controls: Controls, { shiftKey, ctrlKey, metaKey }: KeyboardEvent) {
  if (!shiftKey) controls.release('ShiftRight')
  if (!ctrlKey) controls.release('ControlRight')
  if (metaKey) controls.letGo()
}
