// A running scene: its things, and the words in which rules speak of them.
//
// A rule is a function. It picks the things it is about and acts on them; if it finds none, it does nothing.
// Lists of things are never changed in place, so a rule may remove what it is walking through.
import { makeBehavior } from './behavior.ts'
import { Columns } from './columns.ts'
import { type Device, silentDevice } from './device.ts'
import { type Input, noInput } from './input.ts'
import { type Definition, type Kind, kindCount } from './kind.ts'
import { type Box, fitBox, type LayerName, LINE, moveBy, Thing, touch } from './thing.ts'

export interface Rule<W extends World = World> {
  (world: W): void
  /** It rests as long as the scene has none of these. */
  about?: Kind
  /** It goes on while time stands still, as buttons do. All others rest. */
  always?: boolean
}

/** What touches what: the things of either kind, in the order of the scene. */
export interface Contact {
  a: readonly Thing[]
  b: readonly Thing[]
}

/** A value that outlives every change of scene. */
export interface Progress {
  LevelsUnlocked: number
}

export interface Look {
  /** The folder with the backdrop and the pictures of its world, as 'worlds/1'. */
  theme?: string
  /** The folder of another backdrop than the theme's. */
  backdrop?: string
  /** A colour that is laid over the backdrop, for another time of day. */
  tint?: number
  /** Where along the backdrop the scene begins. */
  from?: number
  /** How much closer the play is; backdrop and screen display stay as they are. */
  zoom?: number
  /** How far to the right of the camera the middle of the view is. */
  aside?: number
  /** So many steps later than elsewhere the panel comes: there is something to be seen at the goal. */
  encore?: number
  /** Pictures that take the place of others, by name. */
  pictures?: Readonly<Record<string, string>>
}

/** So many steps after the goal was reached its panel is down; where there is an encore, that much later. */
export const PANEL_DOWN = 66

const none: readonly Thing[] = []
const inOrder = (a: Thing, b: Thing) => a.id - b.id
/** The Z order of what rules create without giving it one. */
const IN_FRONT = 80
/** Up to here looking at everything is quicker than looking things up. */
const FEW = 12

export class World {
  input: Input = noInput
  device: Device = silentDevice
  progress: Progress = { LevelsUnlocked: 1 }

  /** Counts the steps, from 0. */
  time = 0
  timeScale = 1
  /** Of the whole scene; one that is higher than the view lets the camera climb. */
  height = 720
  cameraX = 640
  cameraY = 360
  touchIsMouse = true
  /** Keys that have done their work: they count again once they have been let go. */
  spent = 0
  layers: Record<LayerName, boolean> = { '': true, Screen: true, Menu: false, Complete: false }
  private resting: { x: number; y: number } | undefined
  timers: Record<string, number> = {}
  /** The scene that a rule asked for; the last one wins. */
  nextScene: string | undefined
  /** How the scene looks. Rules may change it as they go. */
  look: Look = {}
  /** Shots beyond these ends are discarded. */
  ends: readonly [number, number] = [0, 1280]
  /** Ground beyond these places is only seen, and sinks into mist. */
  mist: [number, number] = [-Infinity, Infinity]

  /** Everything in the scene, and what changes by itself. */
  things: readonly Thing[] = []
  characters: readonly Thing[] = []
  loose: readonly Thing[] = []
  animated: readonly Thing[] = []
  behaving: readonly Thing[] = []
  byKind: (readonly Thing[])[] = Array.from({ length: kindCount() }, () => none)
  /** Kinds of which one is new, scaled or moved sideways: their columns would be wrong. */
  restless: boolean[] = []
  private columns: (Columns | undefined)[] = []
  /** Where the ground and the walls are. What is gone or switched off stays listed: ask `solid` and `gone`. */
  solids = new Columns([])
  /** Platforms open from below; they may move. */
  ledges: readonly Thing[] = none
  climbables: readonly Thing[] = none

  /** The memories of `once`, by the rule's place in the list. */
  private rule = 0
  reached: number[] = []
  began: number[] = []

  private created = 0
  private readonly definitions: ReadonlyMap<Kind, Definition>

  /** `definitions` are those that differ in this scene from the kinds' own. */
  constructor(definitions: ReadonlyMap<Kind, Definition> = new Map()) {
    this.definitions = definitions
  }

  // --- picking

  all(kind: Kind): readonly Thing[] {
    return this.byKind[kind.id] ?? none
  }

  first(kind: Kind): Thing | undefined {
    return this.byKind[kind.id]?.[0]
  }

  /** The things that pass a test. */
  which(kind: Kind, test: (thing: Thing) => boolean): readonly Thing[] {
    const all = this.all(kind)
    let passing = 0
    for (const thing of all) if (test(thing)) passing++
    if (!passing) return none
    return passing === all.length ? all : all.filter(test)
  }

  /** The things of two kinds that touch each other, or nothing if none do. Touching edges count. */
  contact(a: Kind, b: Kind): Contact | undefined {
    const as = this.all(a)
    const bs = this.all(b)
    if (!as.length || !bs.length) return
    if (bs.length > FEW) {
      const columns = this.columnsOf(b)
      if (columns) return search(as, columns, false)
    }
    if (as.length > FEW) {
      const columns = this.columnsOf(a)
      if (columns) return search(bs, columns, true)
    }
    return compare(as, bs)
  }

  /** Things that touch none of the other kind. */
  apart(a: Kind, b: Kind): readonly Thing[] {
    const hit = this.contact(a, b)
    return hit ? this.all(a).filter((thing) => !hit.a.includes(thing)) : this.all(a)
  }

  /** Things whose middles are at most so far apart. */
  near(a: Kind, b: Kind, distance: number): Contact | undefined {
    const isNear = (one: Thing, other: Thing) =>
      one !== other && Math.hypot(middleX(one) - middleX(other), middleY(one) - middleY(other)) <= distance
    return compare(this.all(a), this.all(b), isNear)
  }

  /** The things that the mouse pointer or a finger is on. What is hidden or under a panel doesn't answer. */
  over(kind: Kind): readonly Thing[] {
    const { pointers, margin, below, mouse, touch } = this.input
    if (!pointers.length) return none
    const panel = this.layers.Complete ? 'Complete' : this.layers.Menu && 'Menu'
    return this.which(kind, (thing) => {
      if (!thing.visible || !this.layers[thing.layer] || (panel && thing.layer !== panel)) return false
      const shiftX = thing.layer ? thing.anchor * margin : 640 - this.cameraX
      const shiftY = thing.layer ? thing.foot * below : 360 - this.cameraY
      const resting = mouse || touch ? undefined : this.resting
      return pointers.some(
        ({ x, y, old }) =>
          (!old || thing.is.role === 'pad') &&
          x >= thing.left + shiftX &&
          x <= thing.right + shiftX &&
          y >= thing.top + shiftY &&
          y <= thing.bottom + shiftY &&
          !(resting?.x === x && resting.y === y),
      )
    })
  }

  /**
   * Holds on the first step of an unbroken run of steps on which the rule gets here, all through that step. It belongs
   * to the rule, not to a thing.
   */
  once(): boolean {
    const { rule, time } = this
    const last = this.reached[rule] ?? -2
    if (last < time - 1) this.began[rule] = time
    this.reached[rule] = time
    return this.began[rule] === time
  }

  // --- asking

  get isStart() {
    return this.time === 0
  }
  /** Seconds that passed, by the scene's own time. */
  get seconds() {
    return STEP * this.timeScale
  }
  /** Seconds since the scene began, or since the timer was set back to 0. */
  timer(name: string) {
    this.timers[name] ??= 0
    return this.timers[name]
  }
  get keys() {
    return this.input.keys & ~this.spent
  }
  key(key: number) {
    return (this.keys & key) !== 0
  }
  get mouse() {
    return this.input.mouse || (this.touchIsMouse && this.input.touch)
  }
  /** How far something is from the middle of the view, which ends at 1. */
  away({ x, y }: { x: number; y: number }) {
    const { aside = 0 } = this.look
    return Math.max(Math.abs(x - this.cameraX - aside) / (640 + this.input.margin), Math.abs(y - this.cameraY) / 360)
  }

  /** Solid ground that is seen there. */
  rock(there: Box): Thing | undefined {
    const { solids } = this
    const isRock = (thing: Thing) =>
      thing.solid && thing.visible && !thing.gone && !thing.is.role && touch(thing, there)
    for (let i = solids.at(there.left); i <= solids.at(there.right); i++) {
      const found = solids.column(i).find(isRock)
      if (found) return found
    }
    return undefined
  }

  // --- acting

  /** Shows a panel, or hides it. A mouse that happens to rest where a button appears has to move or click first. */
  showPanel(layer: 'Menu' | 'Complete', isShown = true) {
    if (this.layers[layer] === isShown) return
    this.layers[layer] = isShown
    const [pointer] = this.input.pointers
    this.resting = pointer && { x: pointer.x, y: pointer.y }
  }

  remove(...lists: (readonly Thing[] | Thing)[]) {
    for (const thing of lists.flat()) {
      if (thing.gone) continue
      thing.gone = true
      const without = (list: readonly Thing[]) => list.filter((other) => other !== thing)
      this.byKind[thing.kind.id] = without(this.all(thing.kind))
      this.things = without(this.things)
      if (thing.body) this.characters = without(this.characters)
      if (thing.loose) this.loose = without(this.loose)
      if (thing.is.behaviors) this.behaving = without(this.behaving)
      if (thing.is.animations) this.animated = without(this.animated)
    }
  }

  /** Puts a new thing into the scene, in its kind's own size and in front of all that was placed. */
  create(kind: Kind, x: number, y: number): Thing {
    const thing = new Thing(this.created++, kind, this.definitions.get(kind) ?? kind, x, y)
    this.byKind[kind.id] = [...this.all(kind), thing]
    this.things = [...this.things, thing]
    if (thing.body) this.characters = [...this.characters, thing]
    if (thing.loose) this.loose = [...this.loose, thing]
    if (thing.is.animations) this.animated = [...this.animated, thing]
    this.moved(thing)
    if (this.time) thing.z = IN_FRONT
    if (thing.is.behaviors) {
      thing.behaviors = new Map(
        Object.entries(thing.is.behaviors).map(([type, data]) => [type, makeBehavior(type, thing, data)]),
      )
      this.behaving = [...this.behaving, thing]
    }
    return thing
  }

  /** Puts a thing somewhere at once: it lets go of what it stood on or held. */
  place(thing: Thing, x: number, y: number) {
    if (thing.x !== x) this.moved(thing)
    this.loosen(thing)
    moveBy(thing, x - thing.x, y - thing.y)
    if (thing.body) {
      thing.body.ground = undefined
      thing.body.mount = undefined
      if (thing.body.state !== 'jumping') thing.body.state = 'falling'
    }
  }

  /** A speed for the next movement only. Several add up. */
  push(thing: Thing, x: number, y: number) {
    this.loosen(thing)
    thing.pushX += x
    thing.pushY += y
  }

  /** A speed that lasts, in place of the one before. */
  send(thing: Thing, x: number, y: number) {
    this.loosen(thing)
    thing.forceX = x
    thing.forceY = y
  }

  private loosen(thing: Thing) {
    if (thing.loose) return
    thing.loose = true
    this.loose = [...this.loose, thing]
  }

  /** Changes the scale on both axes. */
  scale(thing: Thing, factor: number) {
    thing.scaleX *= factor
    thing.scaleY *= factor
    fitBox(thing)
    this.moved(thing)
  }

  fade(thing: Thing, by: number) {
    thing.opacity = Math.max(0, Math.min(255, thing.opacity + by))
  }

  /** Presses keys of characters; they count as held for the next movement only. */
  press(things: readonly Thing[], keys: number) {
    for (const { body } of things) if (body) body.pressed |= keys
  }

  /** Allows characters one more jump, wherever they are. */
  allowJump(things: readonly Thing[]) {
    for (const { body } of things) if (body) body.mayJump = true
  }

  /** A speed for the next movement only, from middle to middle; it never leads past the aim. */
  pushToward(things: readonly Thing[], aim: Thing, speed: number) {
    for (const thing of things) {
      const dx = middleX(aim) - middleX(thing)
      const dy = middleY(aim) - middleY(thing)
      const distance = Math.hypot(dx, dy)
      if (!distance) continue
      const part = Math.min(speed, distance / STEP) / distance
      this.push(thing, dx * part, dy * part)
    }
  }

  /** Shows a frame of the animation and starts nothing anew. */
  setFrame(thing: Thing, frame: number) {
    thing.frame = frame
    thing.frameSet = true
  }

  // --- for the step

  /** The layout stands. From now on, what is new or moves is found by looking at everything. */
  begin() {
    this.restless = []
    for (const thing of this.characters) this.moved(thing)
    this.columns = this.byKind.map((things) => (things.length > FEW ? new Columns(things) : undefined))
    this.solids = new Columns(this.things.filter((thing) => thing.solid === 'all'))
    this.ledges = this.things.filter((thing) => thing.solid === 'top')
    this.climbables = this.things.filter((thing) => thing.is.climbed)
  }

  runRules<W extends World>(this: W, rules: readonly Rule<W>[]) {
    for (let i = 0; i < rules.length; i++) {
      const rule = rules[i] as Rule<W>
      if (rule.about && !this.byKind[rule.about.id]?.length) continue
      if (this.timeScale || rule.always || this.isStart) {
        this.rule = i
        rule(this)
      } else if (this.reached[i] === this.time - 1) this.reached[i] = this.time // what has begun goes on after the rest
    }
  }

  /** Its sides are no longer where they were. */
  moved(thing: Thing) {
    this.restless[thing.kind.id] = true
  }

  private columnsOf(kind: Kind) {
    return this.restless[kind.id] ? undefined : this.columns[kind.id]
  }
}

/** Steps a second, whatever the display does. */
export const STEP = 1 / 60

const middleX = (thing: Thing) => (thing.left + thing.right) / 2
const middleY = (thing: Thing) => (thing.top + thing.bottom) / 2

function compare(
  as: readonly Thing[],
  bs: readonly Thing[],
  test: (a: Thing, b: Thing) => boolean = touch,
): Contact | undefined {
  let hit: { a: Thing[]; b: Thing[] } | undefined
  for (const a of as)
    for (const b of bs) {
      if (a === b || !test(a, b)) continue
      hit ??= { a: [], b: [] }
      if (hit.a.at(-1) !== a) hit.a.push(a)
      if (!hit.b.includes(b)) hit.b.push(b)
    }
  hit?.b.sort(inOrder)
  return hit
}

/** The same for many things that never move sideways. `swapped`: the columns hold kind a. */
function search(few: readonly Thing[], columns: Columns, swapped: boolean): Contact | undefined {
  let hit: { few: Thing[]; others: Thing[] } | undefined
  for (const one of few) {
    // what touches it may lie in the next column
    const last = columns.at(one.right + LINE)
    for (let i = columns.at(one.left - LINE); i <= last; i++)
      for (const other of columns.column(i)) {
        if (one === other || other.gone || !touch(one, other)) continue
        hit ??= { few: [], others: [] }
        if (hit.few.at(-1) !== one) hit.few.push(one)
        if (!hit.others.includes(other)) hit.others.push(other)
      }
  }
  if (!hit) return
  hit.others.sort(inOrder)
  return swapped ? { a: hit.others, b: hit.few } : { a: hit.few, b: hit.others }
}
