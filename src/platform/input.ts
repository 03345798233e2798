// Collects what the player presses and hands it to the game step by step.
//
// A press that is shorter than a step counts for a whole one. Keys that are down while the scene changes also count in
// the new scene. Fingers then count only for the touch pad, and the mouse button not at all.
import { type Input, Key, noInput } from '../engine/input.ts'

/** Keys by their place on the keyboard, so that A, D, W and S lie together on every keyboard. */
const KEYS = new Map<string, number>([
  ['ArrowLeft', Key.Left],
  ['KeyA', Key.Left],
  ['ArrowRight', Key.Right],
  ['KeyD', Key.Right],
  ['ArrowUp', Key.Up | Key.Ladder],
  ['KeyW', Key.Up | Key.Ladder],
  ['ArrowDown', Key.Down | Key.Ladder],
  ['KeyS', Key.Down | Key.Ladder],
  ['ShiftRight', Key.Jump],
  ['Space', Key.Jump],
  ['ControlRight', Key.Shoot],
  ['KeyX', Key.Shoot],
  ['KeyP', Key.Pause],
  ['Escape', Key.Pause],
  ['Enter', 0],
  ['NumpadEnter', 0],
])
/** Keys by the letter on them, for those that the game's signs name: they count wherever a keyboard has them. */
const LETTERS = new Map<string, number>([
  ['x', Key.Shoot],
  ['p', Key.Pause],
])
const CONFIRM = ['Enter', 'NumpadEnter', 'Space']

interface Pointer {
  id: number
  x: number
  y: number
  old: boolean
  /** At least one step has received it. */
  seen: boolean
  lifted: boolean
}

const pointer = (id: number, x: number, y: number): Pointer => ({ id, x, y, old: false, seen: false, lifted: false })

export class Controls {
  /** The main pointer is a finger. */
  phone = false
  /** Something has kept the player from playing since the last step. */
  away = false

  private readonly pointers: Pointer[] = []
  private readonly input: Input = { ...noInput, pointers: this.pointers }

  private readonly held = new Map<string, number>()
  /** The sum of the keys that are down. */
  private down = 0
  /** The sum of the keys that were pressed since the last step. */
  private pressed = 0
  private confirmed = false

  private readonly cursor = pointer(-1, Number.NaN, Number.NaN)
  private button = false
  private clicked = false
  /** The mouse button has been down since the scene before, so it doesn't count. */
  private spent = false

  /** The input of one step. It is the same object every time. */
  take(margin: number, below = 0): Input {
    const { input, pointers } = this
    for (let i = pointers.length - 1; i >= 0; i--) {
      const pointer = pointers[i] as Pointer
      if (pointer.lifted && pointer.seen) pointers.splice(i, 1)
      pointer.seen = true
    }
    input.keys = this.down | this.pressed
    input.mouse = this.clicked || (this.button && !this.spent)
    input.touch = pointers.some((pointer) => pointer !== this.cursor && !pointer.old)
    input.confirm = this.confirmed
    input.phone = this.phone
    input.margin = margin
    input.below = below
    input.away = this.away
    this.pressed = 0
    this.clicked = this.confirmed = this.away = false
    return input
  }

  /** Returns whether the game uses this key, found by its place or by the letter on it. */
  press(code: string, letter = ''): boolean {
    const key = KEYS.get(code) ?? LETTERS.get(letter.toLowerCase())
    if (key === undefined) return false
    if (!this.held.has(code)) {
      this.pressed |= key
      if (CONFIRM.includes(code)) this.confirmed = true
    }
    this.held.set(code, key)
    this.down |= key
    return true
  }

  release(code: string) {
    if (!this.held.delete(code)) return
    // another key that is down may mean the same
    this.down = 0
    for (const other of this.held.values()) this.down |= other
  }

  isHeld(code: string) {
    return this.held.has(code)
  }

  touch(id: number, x: number, y: number) {
    this.pointers.push(pointer(id, x, y))
  }

  drag(id: number, x: number, y: number) {
    const finger = this.pointers.find((pointer) => pointer.id === id)
    if (!finger) return
    finger.x = x
    finger.y = y
  }

  lift(id: number) {
    const i = this.pointers.findIndex((pointer) => pointer.id === id)
    const finger = this.pointers[i]
    if (finger?.seen) this.pointers.splice(i, 1)
    else if (finger) finger.lifted = true
  }

  /** After a change of scene, the mouse pointer counts only once it moves or clicks. */
  mouse(x: number, y: number, button: boolean) {
    const { cursor } = this
    const clicked = button && !this.button
    if ((clicked || x !== cursor.x || y !== cursor.y) && !this.pointers.includes(cursor)) this.pointers.push(cursor)
    cursor.x = x
    cursor.y = y
    if (!button) this.spent = false
    if (clicked) this.clicked = true
    this.button = button
  }

  mouseLeaves() {
    const i = this.pointers.indexOf(this.cursor)
    if (i >= 0) this.pointers.splice(i, 1)
  }

  /** To be called when the scene changes, so that one press doesn't act in two scenes. */
  settle() {
    this.mouseLeaves()
    for (const finger of this.pointers) finger.old = true
    this.spent = this.button
    this.clicked = this.confirmed = false
  }

  /** Lets everything go. To be called when the page no longer hears what the player lets go. */
  letGo() {
    this.settle()
    this.pointers.length = 0
    this.held.clear()
    this.down = this.pressed = 0
  }
}
