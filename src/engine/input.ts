// What the player does during one step.

/**
 * Keys, each a bit. Ladder comes with the keyboard's Up and Down and lets a character take hold of a ladder anywhere.
 * Up alone, which rules press at a rope, does so only in the air.
 */
export const Key = { Left: 1, Right: 2, Up: 4, Down: 8, Ladder: 16, Jump: 32, Shoot: 64, Pause: 128 } as const
export type Key = (typeof Key)[keyof typeof Key]

/** The picture shows at most so many pixels more than 1280 on each side: enough for a phone with its browser's bars. */
export const WIDEST = 440

export interface Pointer {
  x: number
  y: number
  /** This finger has been down since before the scene began: only the touch pad still obeys it. */
  old?: boolean
}

export interface Input {
  /** Sum of the keys that are down. */
  keys: number
  /** The mouse pointer and every finger, in the picture's 1280 by 720 pixels. */
  pointers: readonly Pointer[]
  /** The left mouse button is down. */
  mouse: boolean
  /** A finger is down. */
  touch: boolean
  /** Enter or Space has just been pressed: this presses the large button of an open panel. */
  confirm: boolean
  /** The main pointer is a finger. */
  phone: boolean
  /** Pixels that the picture shows beyond 1280 on each side, up to WIDEST. */
  margin: number
  /** Pixels that the picture shows below 720, where a touch screen has room for the buttons. */
  below: number
  /** The player can't go on at this moment: the window has lost the focus, or the graphics card its memory. */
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
