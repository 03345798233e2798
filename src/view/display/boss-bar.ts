// The bar of a boss's life. When the player meets him his face turns up over his head and flies to its place in the
// display, where his bar unrolls from it. When he has fallen, both go.
import type { Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import { ease, type OnScreen } from '../camera.ts'
import { type Brush, type Frame, putFrame } from '../graphics/brush.ts'
import type { Gallery } from '../graphics/gallery.ts'
import { pictureName } from '../scene/cast.ts'

/** Where his face ends up in the display. */
const FACE = { x: 50, y: 109 }
/** Where the bar is. It is as long for every boss. */
const BAR = { x: 90, y: 101, length: 458, high: 0.8 }
/** What one hit takes of his life. */
const HIT = 100

/** Pixels from the edges of the picture at which a boss counts as seen. */
const INSIDE = 80
/** Steps that he has to be seen until he is met: more than those for which a jump from the floor below shows him. */
const MEETS = 60
/** How far above his head the face turns up, in pixels. */
const ABOVE = 30
/** The least y of the face there. */
const HIGHEST = 44

/** Steps in which the face turns up, rests there and flies to the display, and in which the bar unrolls. */
const [POPS, RESTS, FLIES, UNROLLS] = [12, 16, 26, 24]
/** Steps in which face and bar go when the boss has fallen. */
const GOES = 40

export class BossBar {
  private readonly boss: Thing | undefined
  /** The thing whose width is his life. It is drawn here in another size. */
  private readonly bar: Thing | undefined
  /** The width of that thing at first. */
  private readonly whole: number
  /** How far his picture reaches above his origin. */
  private readonly head: number = 0
  /** His face, then the bar's groove, its filling, and the mark for each hit. */
  private readonly frames: readonly (Frame | undefined)[] = []
  /** Steps since he was met: below 0 as long as he isn't. */
  private age = -MEETS
  /** Steps since he fell. */
  private gone = 0

  constructor({ look, things }: World, gallery: Gallery) {
    this.bar = things.find(({ is, layer }) => is.role === 'bossLife' && !is.stretched && layer)
    this.whole = this.bar?.width ?? 0
    this.boss = this.bar && things.find(({ is }) => is.role === 'boss')
    if (!this.boss) return
    const find = (name: string) => gallery.find(name, look.theme)
    const name = pictureName(this.boss, look)
    this.head = -(find(name)?.box[1] ?? 0) * this.boss.scaleY
    this.frames = [`${name}Face`, 'bossGroove', 'bosslife', 'bossMark'].map((name) => find(name)?.frames[0]?.[0])
  }

  get isThere() {
    return this.age >= 0 && this.gone < GOES
  }

  step(passed: number, camera: OnScreen) {
    const { boss } = this
    if (!boss) return
    const x = camera.screenX(boss.x)
    const y = camera.screenY((boss.top + boss.bottom) / 2)
    const isInside = x > INSIDE - camera.margin && x < 1280 + camera.margin - INSIDE && y > INSIDE && y < 720 - INSIDE
    const isMet = isInside && boss.visible
    this.age = this.age >= 0 || isMet ? this.age + passed : -MEETS
    if (boss.gone) this.gone += passed
  }

  /** `aside`: how far the bar trembles now. `shown`: how much is seen of the display; what flies is seen in full. */
  put(brush: Brush, camera: OnScreen, aside: number, shown: number) {
    const { age, bar, boss } = this
    if (!bar || !boss || !this.isThere) return
    const way = ease((age - POPS - RESTS) / FLIES)
    brush.opacity = bar.opacity * (1 - this.gone / GOES) * (1 - way + shown * way)
    const unrolled = ease((age - POPS - RESTS - FLIES) / UNROLLS)
    if (unrolled) this.putBar(brush, aside, Math.max(0, bar.width), unrolled)
    // the face rises first, so that it hides neither him nor what he throws
    const rise = ease((2 * (age - POPS - RESTS)) / FLIES)
    const x = camera.screenX(boss.x) - brush.x
    const y = Math.max(HIGHEST, camera.screenY(boss.y - this.head) - ABOVE)
    const size = ease(age / POPS) + 0.4 * Math.sin(Math.PI * Math.min(1, age / POPS))
    putFrame(brush, this.frames[0], x + (FACE.x - x) * way + aside, y + (FACE.y - y) * rise, size, size)
    brush.opacity = 255
  }

  private putBar(brush: Brush, aside: number, width: number, unrolled: number) {
    const [, groove, life, mark] = this.frames
    const { whole } = this
    const long = BAR.length * unrolled
    const left = BAR.x + aside
    putFrame(brush, groove, FACE.x + aside, BAR.y, unrolled, 1)
    putFrame(brush, life, left, BAR.y, (long * width) / whole, BAR.high)
    for (let at = whole - HIT; at > 0; at -= HIT) putFrame(brush, mark, left + (long * at) / whole, BAR.y, 1, 1)
  }
}
