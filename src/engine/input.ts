// What the player does during one step.

/** Keys, each a bit. Up and Down of the keyboard come together with Ladder. */
export const Key = { Left: 1, Right: 2, Up: 4, Down: 8, Ladder: 16, Jump: 32, Shoot: 64, Pause: 128 } as const
export type Key = (typeof Key)[keyof typeof Key]

/** How far the window reaches beyond 1280 px on either side at most: as on a phone with its browser's bars. */
export const WIDEST = 440

export interface Pointer {
  x: number
  y: number
  /** A finger that has been down since before the scene began: only the touch pad still feels it. */
  old?: boolean
}

export interface Input {
  /** Sum of the keys that are down. */
  keys: number
  /** The mouse pointer and every finger, in the window's 1280 by 720. */
  pointers: readonly Pointer[]
  /** The left mouse button is down. */
  mouse: boolean
  /** A finger is down. */
  touch: boolean
  /** Enter or Space has just been pressed: that presses the large button of whatever panel is open. */
  confirm: boolean
  /** The main pointer is a finger. */
  phone: boolean
  /** How far the window reaches beyond 1280 on either side, up to WIDEST. */
  margin: number
  /** How far it reaches below 720, where a touch screen has room for the buttons. */
  below: number
  /** Nobody can play at this moment: the window has lost the focus, or the graphics card its memory. */
  away: boolean
}

export const noInput: Input = {
  keys: 0,
  pointers: [],
  mouse: false,
  touch: false,
  confirm: false,
  phone: false,
  margin: 0,
  below: 0,
  away: false,
}
