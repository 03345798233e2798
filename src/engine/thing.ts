// One thing in a scene: plain numbers that rules read and write. Things that run and jump also have a body.
import type { Behavior } from './behavior.ts'
import type { CharacterValues, Definition, Kind } from './kind.ts'

export type LayerName = '' | 'Screen' | 'Menu' | 'Complete'

const noBehaviors = new Map<string, Behavior>()

export class Thing {
  readonly id: number
  readonly kind: Kind
  /** The kind's definition in this scene. */
  readonly is: Definition
  gone = false
  /** It may move, or has been moved. The engine moves only such things. */
  loose: boolean

  /** The origin. To be changed by `World.place`, which moves the hit box along. */
  x: number
  y: number
  /** The sides of the hit box, in the same coordinates as the origin. */
  left = 0
  top = 0
  right = 0
  bottom = 0
  /** The origin before this step. The view also draws the thing at places between the two. */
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
  /** The width of a stretched thing. In a life bar it is the life that is left. */
  width = 0
  height = 0
  text = ''
  /** The name of the drawing that is shown, for kinds with several. */
  drawing = ''
  /** The screen edge from which it keeps its distance: -1 left, 1 right, 0 none. */
  anchor = 0
  /** 1 if it keeps its distance from the screen's lower edge. */
  foot = 0

  /** The index of the animation. After a rule has set it, `frame` still belongs to the old one until the step ends. */
  animation = 0
  frame = 0
  animationSpeed = 1
  /** The animation at the end of the last step. */
  shown = 0
  /** Seconds left of the frame. */
  clock: number
  /** A rule has chosen the frame on this step. */
  frameSet = false

  /** Speed for the next movement only, in pixels a second. */
  pushX = 0
  pushY = 0
  /** Speed that lasts until a rule changes it, in pixels a second. */
  forceX = 0
  forceY = 0
  /** Speed of a shot, in pixels a second. */
  vx = 0

  solid: 'all' | 'top' | undefined
  body: Body | undefined
  behaviors: Map<string, Behavior> = noBehaviors

  /** The direction of a patrol: 1 is left (up for a climber), 0 right, 2 nowhere. Some kinds use `MoveLeft` instead. */
  GoingLeft = 0
  /** The direction of a patrol, for the kinds whose rules don't use `GoingLeft`. */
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

/** What only characters have: the state of their running, jumping, falling and climbing. */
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
  /** The thing on which it stands. */
  ground: Thing | undefined
  /** The thing off which it has jumped, as long as it is still above that. */
  mount: Thing | undefined
  /** Keys that rules hold down for it, during the next movement only. */
  pressed = 0
  /** The keys of the movement before. */
  held = 0
  /** It may jump once more, even in the air. */
  mayJump = false
  /** Whether that jump ends early when the key is released. */
  mayHop = false
  /** This jump ends early if the player lets go of the key. */
  short = false
  /** Steps since it ran off an edge. */
  sinceEdge = 99
  /** Steps since a press of the jump key that hasn't led to a jump. */
  sincePress = 99
  /** Steps until it can take hold of a ladder or rope again, after it has let go of one. */
  noHold = 0
  /** Side keys that have been down since it took hold in the air. */
  grip = 0

  constructor(values: CharacterValues) {
    this.values = values
    this.gravity = values.gravity
    this.jumpSpeed = values.jumpSpeed
    this.maxFallSpeed = values.maxFallSpeed
    this.maxSpeed = values.maxSpeed
  }
}

/** Lays the hit box around the origin again. To be called after a change of place, size or scale. */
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

/** Pixels by which a thing may miss an edge and still touch it: sums of many small steps are a little inexact. */
export const LINE = 0.01

export type Box = Pick<Thing, 'left' | 'top' | 'right' | 'bottom'>

/** Touching edges count. */
export const touch = (a: Box, b: Box) =>
  a.left <= b.right + LINE && a.right >= b.left - LINE && a.top <= b.bottom + LINE && a.bottom >= b.top - LINE
