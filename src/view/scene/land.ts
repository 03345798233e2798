// All solid ground of a kind, which is drawn as one.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import type { Brush, Frame } from '../graphics/brush.ts'
import { lay } from '../graphics/stretch.ts'
import { landscape } from './landscape.ts'

/** Pixels that ground goes on below the scene: phones have their buttons there, and some views show more. */
export const DEPTH = 310
/** Pixels that the view can move before the ground near it is looked up again. */
const AHEAD = 320
/** Ground behind the ends of a level sinks into mist over so many pixels. */
const MIST = 560
/** The opacity that is left of it there, of 255. */
const REST = 60
/** It is cut into strips of so many pixels, each a little paler: too narrow to be seen. */
const STRIP = 14

interface Ground extends Frame {
  opacity: number
}

export class Land {
  private readonly world: World
  private readonly kind: Kind
  private readonly tiles: readonly Frame[]
  /** What `frames` was made for: these things, so many of them visible. */
  private things: readonly Thing[] = []
  private visible = 0
  private frames: readonly Ground[] = []
  /** Those of them that lie between two x, a little beyond the view. */
  private found: readonly Ground[] = []
  private from = 0
  private to = 0

  constructor(world: World, kind: Kind, tiles: readonly Frame[]) {
    this.world = world
    this.kind = kind
    this.tiles = tiles
  }

  put(brush: Brush, left: number, right: number) {
    for (const ground of this.near(left, right)) {
      brush.opacity = ground.opacity
      brush.put(ground, ground.left, ground.top, ground.width, ground.height)
    }
    brush.opacity = 255
  }

  /** All that is seen between these sides, and some beyond. */
  near(left: number, right: number): readonly Ground[] {
    this.update()
    if (left < this.from || right > this.to) {
      const from = left - AHEAD
      const to = right + AHEAD
      this.found = this.frames.filter((frame) => frame.left < to && frame.left + frame.width > from)
      this.from = from
      this.to = to
    }
    return this.found
  }

  /** Ground can vanish, or be hidden until a switch shows it. */
  private update() {
    const things = this.world.all(this.kind)
    let visible = 0
    for (const thing of things) if (thing.visible) visible++
    if (things === this.things && visible === this.visible) return
    this.things = things
    this.visible = visible
    const seen = things.filter((thing) => thing.visible)
    const { height } = this.world
    const boxes = seen.map(({ left, top, right, bottom }) => {
      return { left, top, right, bottom: bottom < height ? bottom : Math.max(bottom, height + DEPTH) }
    })
    this.frames = landscape(boxes, this.tiles).flatMap((frame) => this.sink(frame))
    this.from = this.to = 0
  }

  /** What lies behind the ends, cut into strips that grow paler. */
  private sink(frame: Frame): Ground[] {
    const [from, to] = this.world.mist
    const { left, width, height } = frame
    if (left >= from && left + width <= to) return [{ ...frame, opacity: 255 }]
    const count = Math.ceil(width / STRIP)
    const size = width / count
    return Array.from({ length: count }, (_, i) => {
      const at = i * size
      const behind = Math.min(1, Math.max(from - left - at, left + at + size - to, 0) / MIST)
      const column = { from: at, to: at + size, at, size }
      const row = { from: 0, to: height, at: 0, size: height }
      return {
        ...lay(frame, column, row, left, frame.top),
        opacity: 255 - (255 - REST) * behind ** 2 * (3 - 2 * behind),
      }
    })
  }
}
