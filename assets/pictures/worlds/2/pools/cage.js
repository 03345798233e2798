// The lattice of the king's cage: balls and mud fly through its holes.
import { figure, frames, minus, path, soft, still, stroke } from '#kit/lib.js'
import { iron } from '../basalt.js'

const square = (x, y, size) => soft([[x, y], [x + size, y], [x + size, y + size], [x, y + size]], 0)
/** One mesh: a frame and a brace, with holes around it. The contour of the whole beam lies 3 px further out. */
const mesh =
  path(minus(square(-3, -3, 26), square(0, 0, 20)), iron[3]) +
  stroke('M3 17L17 3', iron[3], 5) + stroke('M3 17L17 3', iron[1], 2.4) +
  path(minus(square(0, 0, 20), square(4.6, 4.6, 10.8)), iron[3]) + path(minus(square(0, 0, 20), square(3.2, 3.2, 13.6)), iron[1]) + path('M0 0H20V1.6H0Z', iron[0])

/** The pieces of the broken lattice. */
const rods = frames([[34, 0], [26, 8], [30, -7]], ([long, bend]) => {
  const rod = soft([[-long, -3], [0, bend - 3, 6], [long, -3], [long, 3], [0, bend + 3, 6], [-long, 3]], 1)
  return figure([{ d: rod, c: iron, shade: 2, rim: 2 }], { out: 2 })
})

export const pictures = {
  TiledGrassPlatform2: { box: [-3, -3, 26, 26], slice: [3, 3, 3, 3], fits: [0, 0, 20, 20], frames: still(mesh) },
  TiledGrassPlatform2Pieces: { box: [-40, -14, 80, 28], frames: rods },
}
