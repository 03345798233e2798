// What lies behind the play: layers that move at different speeds and repeat. Some also move by themselves.
import { type Look, STEP } from '../engine/world.ts'
import type { BackdropLayer } from './gallery.ts'

const WIDTH = 1280

/** `time` in steps: what moves by itself goes by it. `climb`: how far the camera is above the lowest view. */
export function putBackdrop(
  layers: readonly BackdropLayer[],
  look: Look,
  camera: number,
  time: number,
  margin: number,
  climb = 0,
) {
  for (const { whole, image, box, every, speed, drift = 0, turn } of layers) {
    const { brush } = image
    const [left, top, width, height] = box
    brush.tint = look.tint ?? 0xffffff
    if (!speed && !drift) {
      // the sky is as wide as the view, and its sun stays round
      const size = 1 + (2 * margin) / WIDTH
      brush.put(whole, left * size - margin, top * size, width * size, height * size)
      continue
    }
    if (turn) brush.turn = ((time * STEP) / turn) * 256
    const way = (camera - WIDTH / 2 + (look.from ?? 0)) * speed - time * STEP * drift - left
    const hidden = (((way - margin) % every) + every) % every
    for (let x = -margin - hidden; x < WIDTH + margin; x += every)
      brush.put(whole, x, top + climb * speed, width, height)
    brush.turn = 0
  }
}
