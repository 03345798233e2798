// Pictures that live for a moment: each flies its way and is gone.
import { type Brush, type Frame, putFrame } from './brush.ts'
import type { Gallery } from './gallery.ts'

export interface Effect {
  frames: readonly Frame[]
  x: number
  y: number
  wide: number
  high: number
  /** In steps. Below 0 it isn't seen yet. */
  age: number
  lasts: number
  /** For so many steps it stays where it is, */
  rests: number
  /** and after so many more it has landed. */
  flies: number
  /** Pixels a step, and by how much faster it falls with every step. */
  vx: number
  vy: number
  weight: number
  /** In 256ths of a turn a step. */
  spin: number
  /** It trembles, and flashes white. */
  suffers: boolean
  tint: number
}

const still = {
  ...{ wide: 1, high: 1, age: 0, rests: 0, flies: Infinity, vx: 0, vy: 0, weight: 0 },
  ...{ spin: 0, suffers: false, tint: 0xffffff },
}

/** What falls fades during its last steps. */
const FADE = 10

export class Effects {
  private readonly gallery: Gallery
  private readonly theme: string | undefined
  private readonly effects: Effect[] = []

  constructor(gallery: Gallery, theme: string | undefined) {
    this.gallery = gallery
    this.theme = theme
  }

  framesOf(name: string): readonly Frame[] {
    return this.gallery.find(name, this.theme)?.frames[0] ?? []
  }

  /** Shows all frames of a picture, one after the other. */
  show(name: string, x: number, y: number, lasts: number, more?: Partial<Effect>) {
    this.effects.push({ ...still, frames: this.framesOf(name), x, y, lasts, ...more })
  }

  /** Lets a single frame fly. */
  toss(frame: Frame, x: number, y: number, lasts: number, more: Partial<Effect>) {
    this.effects.push({ ...still, frames: [frame], x, y, lasts, ...more })
  }

  step(steps: number) {
    let kept = 0
    for (const effect of this.effects) {
      effect.age += steps
      if (effect.age < effect.lasts) this.effects[kept++] = effect
    }
    this.effects.length = kept
  }

  draw(brush: Brush) {
    for (const effect of this.effects) {
      const { frames, x, y, wide, high, age, lasts, rests, flies, vx, vy, weight, spin, suffers, tint } = effect
      if (age < 0) continue
      const time = Math.min(Math.max(0, age - rests), flies)
      brush.turn = spin * time
      brush.opacity = weight ? 255 * Math.min(1, (lasts - age) / FADE) : 255
      const frame = frames[Math.floor((age / lasts) * frames.length)]
      brush.tint = tint
      brush.glow = suffers && age % 13 < 3 ? 230 : 0
      const aside = suffers ? Math.sin(age * 1.9) * 5 : 0
      putFrame(brush, frame, x + vx * time + aside, y + (vy + (weight * time) / 2) * time, wide, high)
    }
    brush.turn = 0
    brush.opacity = 255
    brush.glow = 0
    brush.tint = 0xffffff
  }
}
