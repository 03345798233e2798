// A boss's life. It comes with him: his face turns up over his head, flies to its place, and his bar unrolls from it.
// When he has fallen it goes.
import type { Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, putFrame } from './brush.ts'
import { pictureName } from './cast.ts'
import type { OnScreen } from './display.ts'
import type { Gallery, Picture } from './gallery.ts'

/** Where his face ends up; then the bar, as long for every boss. */
const FACE = { x: 50, y: 109 }
const BAR = { x: 90, y: 101, length: 458, high: 0.8 }
/** What one hit takes of his life. */
const HIT = 100

/** He is met once he is so far in the picture, for so many steps: longer than a jump shows him from the floor below. */
const INSIDE = 80
const MEETS = 60
/** How far above his head the face turns up, and the highest place for it. */
const ABOVE = 30
const HIGHEST = 44

/** Steps in which it turns up, rests there and flies, and the bar unrolls; and how long all of it takes to go. */
const POPS = 12
const RESTS = 16
const FLIES = 26
const UNROLLS = 24
const GOES = 40

export class BossBar {
  private readonly boss: Thing | undefined
  /** What the rules know as his life is its width. */
  private readonly bar: Thing | undefined
  private readonly whole: number
  /** How far his picture reaches above his origin. */
  private readonly head: number = 0
  private readonly face: Picture | undefined
  private readonly groove: Picture | undefined
  private readonly life: Picture | undefined
  private readonly mark: Picture | undefined
  /** Steps since he was met, and since he fell. */
  private age = -MEETS
  private gone = 0

  constructor({ look, things }: World, gallery: Gallery) {
    this.bar = things.find(({ is, layer }) => is.role === 'bossLife' && !is.stretched && layer)
    this.whole = this.bar?.width ?? 0
    this.boss = this.bar && things.find(({ is }) => is.role === 'boss')
    if (!this.boss) return
    const find = (name: string) => gallery.find(name, look.theme)
    const name = pictureName(this.boss, look)
    this.head = -(find(name)?.box[1] ?? 0) * this.boss.scaleY
    this.face = find(`${name}Face`)
    this.groove = find('bossGroove')
    this.life = find('bosslife')
    this.mark = find('bossMark')
  }

  get isThere() {
    return this.age >= 0 && this.gone < GOES
  }

  step(passed: number, onScreen: OnScreen) {
    const { boss } = this
    if (!boss) return
    const x = onScreen.x(boss.x)
    const y = onScreen.y((boss.top + boss.bottom) / 2)
    const isInside =
      x > INSIDE - onScreen.margin && x < 1280 + onScreen.margin - INSIDE && y > INSIDE && y < 720 - INSIDE
    const isMet = isInside && boss.visible
    this.age = this.age >= 0 || isMet ? this.age + passed : -MEETS
    if (boss.gone) this.gone += passed
  }

  /** `aside`: it trembles when he is hit. `shown`: how much of the display is seen; what flies is seen in full. */
  put(brush: Brush, onScreen: OnScreen, aside: number, shown: number) {
    const { age, bar, boss } = this
    if (!bar || !boss || !this.isThere) return
    const way = ease((age - POPS - RESTS) / FLIES)
    brush.opacity = bar.opacity * (1 - this.gone / GOES) * (1 - way + shown * way)
    const unrolled = ease((age - POPS - RESTS - FLIES) / UNROLLS)
    if (unrolled) this.putBar(brush, aside, Math.max(0, bar.width), unrolled)
    // it rises first, so that it neither hides him nor what he throws
    const rise = ease((2 * (age - POPS - RESTS)) / FLIES)
    const x = onScreen.x(boss.x) - brush.x
    const y = Math.max(HIGHEST, onScreen.y(boss.y - this.head) - ABOVE)
    const size = ease(age / POPS) + 0.4 * Math.sin(Math.PI * Math.min(1, age / POPS))
    putFrame(brush, this.face?.frames[0]?.[0], x + (FACE.x - x) * way + aside, y + (FACE.y - y) * rise, size, size)
    brush.opacity = 255
  }

  private putBar(brush: Brush, aside: number, width: number, unrolled: number) {
    const { groove, life, mark, whole } = this
    const long = BAR.length * unrolled
    const left = BAR.x + aside
    putFrame(brush, groove?.frames[0]?.[0], FACE.x + aside, BAR.y, unrolled, 1)
    putFrame(brush, life?.frames[0]?.[0], left, BAR.y, (long * width) / whole, BAR.high)
    for (let at = whole - HIT; at > 0; at -= HIT)
      putFrame(brush, mark?.frames[0]?.[0], left + (long * at) / whole, BAR.y, 1, 1)
  }
}

const ease = (t: number) => {
  const part = Math.max(0, Math.min(1, t))
  return part * part * (3 - 2 * part)
}
