// What lies behind the play: layers that move at different speeds and repeat.
import type { Look } from '../engine/world.ts'
import type { BackdropLayer } from './gallery.ts'

const WIDTH = 1280

export function putBackdrop(layers: readonly BackdropLayer[], look: Look, camera: number, margin: number) {
  for (const { whole, image, speed, y, height } of layers) {
    const { brush } = image
    brush.tint = look.tint ?? 0xffffff
    if (!speed) {
      // the sky is as wide as the view, and its sun stays round
      const size = 1 + (2 * margin) / WIDTH
      brush.put(whole, -margin, y * size, WIDTH * size, height * size)
      continue
    }
    const way = (camera - WIDTH / 2 + (look.from ?? 0)) * speed
    const hidden = (((way - margin) % WIDTH) + WIDTH) % WIDTH
    for (let x = -margin - hidden; x < WIDTH + margin; x += WIDTH) brush.put(whole, x, y, WIDTH, height)
  }
}
