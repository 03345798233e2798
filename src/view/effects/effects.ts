// Pictures that live for a moment: each flies its way and is gone.
import { type Brush, type Frame, putFrame } from '../graphics/brush.ts'
import type { Gallery } from '../graphics/gallery.ts'

/** How an effect looks and flies if nothing else is said. */
const still = {
  wide: 1,
  high: 1,
  tint: 0xffffff,
  /** Steps since it began. Below 0 it isn't seen yet. */
  age: 0,
  /** Steps for which it stays where it is before it flies. */
  rests: 0,
  /** Steps for which it flies until it has landed. */
  flies: Infinity,
  /** Its speed at first, in pixels a step. */
  vx: 0,
  vy: 0,
  /** By how many pixels a step it falls faster with every step. */
  weight: 0,
  /** How far it turns with every step: 256 is a whole turn. */
  spin: 0,
  /** It trembles, and flashes white. */
  suffers: false,
}

/** It `lasts` for so many steps. */
export type Effect = typeof still & { frames: readonly Frame[]; x: number; y: number; lasts: number }

/** Steps for which each picture is seen, if nothing else is said. */
const LASTS = { bubbles: 44, clang: 10, dust: 16, glint: 14, hit: 10, puff: 18, splash: 26 }

/** The last steps of an effect that falls: it fades. */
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
  show(name: keyof typeof LASTS, x: number, y: number, more?: Partial<Effect>) {
    this.effects.push({ ...still, frames: this.framesOf(name), x, y, lasts: LASTS[name], ...more })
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
