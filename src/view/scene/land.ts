// All solid ground of a kind, which is drawn as one.
import type { Kind } from '../../engine/kind.ts'
import type { Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import type { Brush, Frame } from '../graphics/brush.ts'
import { landscape } from './landscape.ts'

/** Pixels that ground goes on below the scene: phones have their buttons there, and some views show more. */
export const DEPTH = 310
/** Pixels that the view can move before the ground near it is looked up again. */
const AHEAD = 320

export class Land {
  private readonly world: World
  private readonly kind: Kind
  private readonly tiles: readonly Frame[]
  /** What `frames` was made for: these things, so many of them visible. */
  private things: readonly Thing[] = []
  private visible = 0
  private frames: readonly Frame[] = []
  /** Those of them that lie between two x, a little beyond the view. */
  private found: readonly Frame[] = []
  private from = 0
  private to = 0

  constructor(world: World, kind: Kind, tiles: readonly Frame[]) {
    this.world = world
    this.kind = kind
    this.tiles = tiles
  }

  put(brush: Brush, left: number, right: number) {
    for (const frame of this.near(left, right)) brush.put(frame, frame.left, frame.top, frame.width, frame.height)
  }

  /** All that is seen between these sides, and some beyond. */
  near(left: number, right: number): readonly Frame[] {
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
    this.frames = landscape(boxes, this.tiles)
    this.from = this.to = 0
  }
}
