// A running scene: its things, and the methods with which rules find and change them.
//
// A rule is a function. It picks the things it is about and acts on them; if it finds none, it does nothing.
// Lists of things are never changed in place, so a rule may remove things while it loops over them.
import { makeBehavior } from './behavior.ts'
import { Columns } from './columns.ts'
import { type Device, silentDevice } from './device.ts'
import { type Input, noInput } from './input.ts'
import { type Definition, type Kind, kindCount } from './kind.ts'
import { type Box, fitBox, type LayerName, LINE, moveBy, Thing, touch } from './thing.ts'

export interface Rule<W extends World = World> {
  (world: W): void
  /** The rule is skipped as long as the scene has no thing of this kind. */
  about?: Kind
  /** The rule also runs while time stands still, as those of buttons do. All others are skipped then. */
  always?: boolean
}

/** The things of two kinds that meet each other, both in the order of their creation. */
export interface Contact {
  a: readonly Thing[]
  b: readonly Thing[]
}

/** A value that outlives every change of scene. */
export interface Progress {
  LevelsUnlocked: number
}

export interface Look {
  /** The folder with the backdrop and the pictures of a theme, such as 'worlds/1'. */
  theme?: string
  /** The folder of the backdrop, if it isn't the theme's. */
  backdrop?: string
  /** A colour that is laid over the backdrop, for another time of day. */
  tint?: number
  /** Pixels added to the camera's x for the backdrop: the scene begins farther along it. */
  from?: number
  /** How much larger the scene is drawn; backdrop and screen display keep their size. */
  zoom?: number
  /** Pixels by which the middle of the view is to the right of the camera. */
  aside?: number
  /** Steps by which the panel at the goal comes later than in other levels: there is something to see first. */
  encore?: number
  /** Names of pictures, each with that of the picture that replaces it. */
  pictures?: Readonly<Record<string, string>>
}

/** Steps from reaching the goal until its panel has come down. A level's `encore` is added. */
export const PANEL_DOWN = 66

const none: readonly Thing[] = []
const inOrder = (a: Thing, b: Thing) => a.id - b.id
/** The Z order of things that rules create, unless they set another. */
const IN_FRONT = 80
/** With up to so many things of a kind, testing them all is quicker than a search by columns. */
const FEW = 12

export class World {
  input: Input = noInput
  device: Device = silentDevice
  progress: Progress = { LevelsUnlocked: 1 }

  /** Steps since the scene began. */
  time = 0
  timeScale = 1
  /** Height of the whole scene in pixels. In one that is higher than the view the camera can climb. */
  height = 720
  cameraX = 640
  cameraY = 360
  touchIsMouse = true
  /** Keys that don't count until the player has let go of them. */
  spent = 0
  layers: Record<LayerName, boolean> = { '': true, Screen: true, Menu: false, Complete: false }
  /** Where the pointer was when a panel came or went: there it presses nothing until it moves or clicks. */
  private resting: { x: number; y: number } | undefined
  timers: Record<string, number> = {}
  /** The name of the scene that a rule wants to open next. The last rule that sets it wins. */
  nextScene: string | undefined
  /** How the scene looks. Rules may change it while the scene runs. */
  look: Look = {}
  /** The x of the scene's left and right end. Shots beyond them are removed. */
  ends: readonly [number, number] = [0, 1280]

  /** Everything in the scene, in the order of creation. The four lists after it hold some of the same things. */
  things: readonly Thing[] = []
  characters: readonly Thing[] = []
  loose: readonly Thing[] = []
  animated: readonly Thing[] = []
  behaving: readonly Thing[] = []
  byKind: (readonly Thing[])[] = Array.from({ length: kindCount() }, () => none)
  /** By a kind's id: whether one of its things is new, scaled or moved sideways, so that its `columns` are wrong. */
  restless: boolean[] = []
  private columns: (Columns | undefined)[] = []
  /** Ground and walls by place. Those that were removed or are no longer solid stay listed: ask `gone` and `solid`. */
  solids = new Columns([])
  /** Platforms that a character can jump through from below. They may move. */
  ledges: readonly Thing[] = none
  climbables: readonly Thing[] = none

  /** The index of the rule that runs now. */
  private rule = 0
  /** By a rule's index: the last step on which it called `once`. */
  reached: number[] = []
  /** By a rule's index: the first of the steps in a row on which it called `once`. */
  began: number[] = []

  /** The number of things created so far: the next one's id. */
  created = 0
  /** The shot that was fired last. If it has hit at once it is gone already. */
  lastShot: Thing | undefined
  private readonly definitions: ReadonlyMap<Kind, Definition>

  /** `definitions` replace those of their kinds in this scene. */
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

  /** The things of kind a that touch none of kind b. */
  apart(a: Kind, b: Kind): readonly Thing[] {
    const hit = this.contact(a, b)
    return hit ? this.all(a).filter((thing) => !hit.a.includes(thing)) : this.all(a)
  }

  /** The things of two kinds whose middles are at most `distance` pixels apart. */
  near(a: Kind, b: Kind, distance: number): Contact | undefined {
    const isNear = (one: Thing, other: Thing) =>
      one !== other && Math.hypot(middleX(one) - middleX(other), middleY(one) - middleY(other)) <= distance
    return compare(this.all(a), this.all(b), isNear)
  }

  /** The things under the mouse pointer or a finger, without those that are hidden or lie under an open panel. */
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
   * True on the first of several steps in a row on which the rule calls this, false on the others. On that first step
   * every call is true. Each rule has one such memory, not one for each thing.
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
  /** Seconds that pass in the scene during this step: 0 while time stands still. */
  get seconds() {
    return STEP * this.timeScale
  }
  /** Seconds since a rule first asked for this timer, or set it back to 0. */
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
  /** Distance from the middle of the view. At 1 the view ends. */
  away({ x, y }: { x: number; y: number }) {
    const { aside = 0 } = this.look
    return Math.max(Math.abs(x - this.cameraX - aside) / (640 + this.input.margin), Math.abs(y - this.cameraY) / 360)
  }

  /** Visible solid ground that touches a box. */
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

  /** Shows or hides a panel. A mouse that rests where a button appears presses it only after a move or a click. */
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

  /** Adds a thing in its kind's own size. Once the scene runs, it lies in front of ground, foes and player. */
  create(kind: Kind, x: number, y: number): Thing {
    const thing = new Thing(this.created++, kind, this.definitions.get(kind) ?? kind, x, y)
    this.byKind[kind.id] = [...this.all(kind), thing]
    this.things = [...this.things, thing]
    if (thing.is.shot) this.lastShot = thing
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

  /** Moves a thing to a place at once. A character leaves the ground or the ladder that it was on. */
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

  /** Gives a thing a speed for its next movement only, in pixels a second. Several pushes add up. */
  push(thing: Thing, x: number, y: number) {
    this.loosen(thing)
    thing.pushX += x
    thing.pushY += y
  }

  /** Gives a thing a lasting speed, in pixels a second. It replaces the one before. */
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

  /** Multiplies the scale on both axes. */
  scale(thing: Thing, factor: number) {
    thing.scaleX *= factor
    thing.scaleY *= factor
    fitBox(thing)
    this.moved(thing)
  }

  fade(thing: Thing, by: number) {
    thing.opacity = Math.max(0, Math.min(255, thing.opacity + by))
  }

  /** Holds keys down for characters, during their next movement only. */
  press(things: readonly Thing[], keys: number) {
    for (const { body } of things) if (body) body.pressed |= keys
  }

  /** Allows characters one more jump, even in the air. `short`: it ends early when the key is released, as on the ground. */
  allowJump(things: readonly Thing[], short = false) {
    for (const { body } of things) if (body) Object.assign(body, { mayJump: true, mayHop: short })
  }

  /** Pushes things toward the middle of the aim, for their next movement only and never past it. */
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

  /** Shows a frame. If the animation changes on the same step, the new one begins with this frame. */
  setFrame(thing: Thing, frame: number) {
    thing.frame = frame
    thing.frameSet = true
  }

  // --- for scenes and the engine

  /** To be called once the layout is in place. Ground, platforms and ladders that are created later carry no character. */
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
      } else if (this.reached[i] === this.time - 1) this.reached[i] = this.time // for `once`, a pause is no gap
    }
  }

  /** To be called when a thing's left and right side change: its kind can no longer be searched by columns. */
  moved(thing: Thing) {
    this.restless[thing.kind.id] = true
  }

  private columnsOf(kind: Kind) {
    return this.restless[kind.id] ? undefined : this.columns[kind.id]
  }
}

/** Seconds that a step lasts, whatever the display does. */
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

/** Does the same as `compare`, for a kind with columns. `swapped`: the columns hold kind a, not b. */
function search(few: readonly Thing[], columns: Columns, swapped: boolean): Contact | undefined {
  let hit: { few: Thing[]; others: Thing[] } | undefined
  for (const one of few) {
    // a thing that touches only its edge may lie in the next column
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
