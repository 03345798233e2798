// What lies behind the play: layers that move at different speeds and repeat. Some also move by themselves.
import { type Look, STEP } from '../../engine/world.ts'
import type { BackdropLayer } from '../graphics/gallery.ts'

const WIDTH = 1280
const HEIGHT = 720

/** `time` in steps: what moves by itself goes by it. `climb`: how far the camera is above the lowest view. */
export function putBackdrop(
  layers: readonly BackdropLayer[],
  look: Look,
  camera: number,
  time: number,
  margin: number,
  below = 0,
  climb = 0,
) {
  for (const { whole, image, box, every, speed, drift = 0, turn } of layers) {
    const { brush } = image
    const [left, top, width, height] = box
    const isSky = !speed && !drift
    // as high as the view, the sky as wide as well: its sun stays round
    const size = Math.max(1 + below / HEIGHT, isSky ? 1 + (2 * margin) / WIDTH : 1)
    const start = WIDTH / 2 - (WIDTH / 2 + margin) / size
    brush.tint = look.tint ?? 0xffffff
    brush.zoom = size
    brush.x = (WIDTH / 2) * (1 - size)
    if (isSky) {
      brush.put(whole, left, top, width, height)
      continue
    }
    if (turn) brush.turn = ((time * STEP) / turn) * 256
    const way = (camera - WIDTH / 2 + (look.from ?? 0)) * speed - time * STEP * drift - left
    const hidden = (((way + start) % every) + every) % every
    for (let x = start - hidden; x < WIDTH - start; x += every) brush.put(whole, x, top + climb * speed, width, height)
    brush.turn = 0
  }
}
