// For whoever works on the game: hit boxes and the markers that nobody sees.
import type { Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { type Brush, noImage } from './brush.ts'

const LINE = 2
const COLOURS = [0xffe14d, 0x4dd2ff, 0xff5ca8, 0x7dff6a, 0xff9a3d, 0xb58cff]
const GROUND = 0xffffff

export async function openBoxes(brush: Brush) {
  const white = { image: noImage(), fromX: 0, fromY: 0, toX: 1, toY: 1 }
  brush.load(white.image, await createImageBitmap(new ImageData(new Uint8ClampedArray([255, 255, 255, 255]), 1, 1)))

  function outline({ kind, solid, left, top, right, bottom }: Thing) {
    brush.tint = solid ? GROUND : (COLOURS[kind.id % COLOURS.length] ?? GROUND)
    brush.opacity = 40
    brush.put(white, left, top, right - left, bottom - top)
    brush.opacity = 255
    brush.put(white, left, top, right - left, LINE)
    brush.put(white, left, bottom - LINE, right - left, LINE)
    brush.put(white, left, top, LINE, bottom - top)
    brush.put(white, right - LINE, top, LINE, bottom - top)
  }

  return (world: World, margin: number, below: number, rose: number) => {
    for (const thing of world.things) {
      if (!world.layers[thing.layer]) continue
      const zoom = thing.layer ? 1 : (world.look.zoom ?? 1)
      brush.zoom = zoom
      brush.x = thing.layer ? thing.anchor * margin : 640 - (world.cameraX + (world.look.aside ?? 0)) * zoom
      brush.y = thing.layer ? thing.foot * below : 360 - (world.cameraY - rose) * zoom
      outline(thing)
    }
    brush.zoom = 1
    brush.tint = 0xffffff
  }
}
