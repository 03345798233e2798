// Shows hit boxes and invisible markers while the game is developed.
import type { Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import type { Camera } from './camera.ts'
import { type Brush, noImage } from './graphics/brush.ts'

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

  return (world: World, camera: Camera, below: number) => {
    for (const thing of world.things) {
      if (!world.layers[thing.layer]) continue
      camera.aim(brush, 1)
      if (thing.layer) Object.assign(brush, { zoom: 1, x: thing.anchor * camera.margin, y: thing.foot * below })
      outline(thing)
    }
    brush.tint = 0xffffff
  }
}
