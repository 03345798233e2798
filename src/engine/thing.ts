// One thing in a scene: plain numbers that rules read and write, and the body of those that run and jump.
import type { Behavior } from './behavior.ts'
import type { CharacterValues, Definition, Kind } from './kind.ts'

export type LayerName = '' | 'Screen' | 'Menu' | 'Complete'

const noBehaviors = new Map<string, Behavior>()

export class Thing {
  readonly id: number
  readonly kind: Kind
  /** The kind as this scene has it. */
  readonly is: Definition
  gone = false
  /** It has moved or may move by itself: only such things are looked at in every movement. */
  loose: boolean

  /** The origin. Worlds move it, and the hit box with it. */
  x: number
  y: number
  /** The hit box, in the scene's own coordinates. */
  left = 0
  top = 0
  right = 0
  bottom = 0
  /** Where it was before this step, for drawing between steps. */
  wasX: number
  wasY: number

  layer: LayerName = ''
  z: number
  visible = true
  opacity = 255
  flip = false
  tint = 0xffffff
  scaleX = 1
  scaleY = 1
  /** The size of what is stretched; the plain width of a bar. */
  width = 0
  height = 0
  text = ''
  /** Which of its kind's drawings is shown, if they have names. */
  drawing = ''
  /** Screen edge that it keeps its distance from: -1 left, 1 right. */
  anchor = 0
  /** 1 keeps its distance from the screen's lower edge. */
  foot = 0

  /** A rule that sets it sees the old one's `frame` until the step ends. */
  animation = 0
  frame = 0
  animationSpeed = 1
  /** The animation that was last drawn. */
  shown = 0
  /** Seconds left of the frame. */
  clock: number
  frameSet = false

  /** Speeds: for the next movement only, until cleared, and of a shot. */
  pushX = 0
  pushY = 0
  forceX = 0
  forceY = 0
  vx = 0

  solid: 'all' | 'top' | undefined
  body: Body | undefined
  behaviors: Map<string, Behavior> = noBehaviors

  /** Directions of patrols: 1 is left (for a climber up), 0 right, 2 nowhere. Each kind has its rules for one of the two. */
  GoingLeft = 0
  MoveLeft = 0

  constructor(id: number, kind: Kind, is: Definition, x: number, y: number) {
    this.id = id
    this.kind = kind
    this.is = is
    this.x = this.wasX = x
    this.y = this.wasY = y
    this.z = is.z
    this.solid = is.solid
    this.loose = is.character !== undefined || is.shot === true
    this.clock = is.animations?.[0]?.frames[0] ?? 0
    this.body = is.character && new Body(is.character)
    fitBox(this)
  }
}

/** What a character has besides: it runs, jumps, falls and climbs. */
export class Body {
  active = true
  gravity: number
  jumpSpeed: number
  maxFallSpeed: number
  maxSpeed: number
  readonly values: CharacterValues

  vx = 0
  vy = 0
  state: 'floor' | 'jumping' | 'falling' | 'climbing' = 'falling'
  /** What it stands on. */
  ground: Thing | undefined
  /** What it has leapt off, for as long as it is above that. */
  mount: Thing | undefined
  /** Keys that rules press; they count for the next movement only. */
  pressed = 0
  /** The keys of the movement before. */
  held = 0
  /** It may jump once more, wherever it is. */
  mayJump = false
  /** Letting go of the key ends this jump early. */
  short = false
  /** Steps since it ran off an edge, and since a press that found no floor. */
  sinceEdge = 99
  sincePress = 99
  /** Steps for which it takes no new hold: it has just let go of a rope. */
  noHold = 0
  /** Side keys that were down when it took hold in the air. */
  grip = 0

  constructor(values: CharacterValues) {
    this.values = values
    this.gravity = values.gravity
    this.jumpSpeed = values.jumpSpeed
    this.maxFallSpeed = values.maxFallSpeed
    this.maxSpeed = values.maxSpeed
  }
}

/** Lays the hit box around the origin, after a change of place, size or scale. */
export function fitBox(thing: Thing) {
  const [left, top, right, bottom] = thing.is.box
  if (thing.is.stretched) {
    thing.left = thing.x - thing.width / 2 + left
    thing.right = thing.x + thing.width / 2 - right
    thing.top = thing.y - thing.height / 2 + top
    thing.bottom = thing.y + thing.height / 2 - bottom
  } else {
    thing.left = thing.x + left * thing.scaleX
    thing.right = thing.x + right * thing.scaleX
    thing.top = thing.y + top * thing.scaleY
    thing.bottom = thing.y + bottom * thing.scaleY
  }
}

export function moveBy(thing: Thing, dx: number, dy: number) {
  thing.x += dx
  thing.left += dx
  thing.right += dx
  thing.y += dy
  thing.top += dy
  thing.bottom += dy
}

/** Sums of many small steps miss an edge by less than this. */
export const LINE = 0.01

export type Box = Pick<Thing, 'left' | 'top' | 'right' | 'bottom'>

/** Touching edges count. */
export const touch = (a: Box, b: Box) =>
  a.left <= b.right + LINE && a.right >= b.left - LINE && a.top <= b.bottom + LINE && a.bottom >= b.top - LINE
