// The lattice of the king's cage: balls and mud fly through its holes.
import { figure, frames, minus, path, soft, still, stroke } from '#kit/lib.js'
import { iron } from '../basalt.js'

const square = (x, y, size) => soft([[x, y], [x + size, y], [x + size, y + size], [x, y + size]], 0)
/** One mesh of it: a frame and a brace, with little around them. */
const mesh =
  stroke('M2 18L18 2', iron[3], 4.6) + stroke('M2 18L18 2', iron[1], 2.2) +
  path(minus(square(0, 0, 20), square(4.4, 4.4, 11.2)), iron[3]) + path(minus(square(1, 1, 18), square(3.4, 3.4, 13.2)), iron[1]) + path('M1 1H19V2H1Z', iron[0])

/** What is left of it. */
const rods = frames([[34, 0], [26, 8], [30, -7]], ([long, bend]) => {
  const rod = soft([[-long, -3], [0, bend - 3, 6], [long, -3], [long, 3], [0, bend + 3, 6], [-long, 3]], 1)
  return figure([{ d: rod, c: iron, shade: 2, rim: 2 }], { out: 2 })
})

export const pictures = {
  TiledGrassPlatform2: { box: [0, 0, 20, 20], frames: still(mesh) },
  TiledGrassPlatform2Pieces: { box: [-40, -14, 80, 28], frames: rods },
}
