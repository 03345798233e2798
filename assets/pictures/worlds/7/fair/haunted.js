// The house without a door: papered walls, portraits of those who fell into it before, and arrows of bulbs.
import { circle, curve, figure, path, soft, still, stroke, turn } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'
import { bar, part } from '../rooftops.js'

/** Paper with stripes and bats, above a wainscot; its edges stay where it ends. */
function paper() {
  const [width, height] = [256, 192]
  const bat = (x, y) => curve([[x - 17, y - 7, 'c'], [x - 7, y - 3], [x - 4, y - 9, 'c'], [x, y - 5], [x + 4, y - 9, 'c'], [x + 7, y - 3], [x + 17, y - 7, 'c'], [x + 9, y + 5], [x, y + 9, 'c'], [x - 9, y + 5]])
  const stripes = [0, 64, 128, 192].map((x) => `M${x} 0h32v${height}h-32Z`).join('')
  const bats = [16, 80, 144, 208].map((x, i) => bat(x, i % 2 ? 48 : 96) + bat(x, i % 2 ? 144 : 0) + (i % 2 ? '' : bat(x, height))).join('')
  return path(`M0 0H${width}V${height}H0Z`, '#3A3470') + path(stripes, '#433C7C') + path(bats, '#514888')
}

const sheet = curve([[-17, 26, 'c'], [-19, 0], [-12, -20], [2, -26], [15, -18], [19, 2], [19, 25, 'c'], [12, 19], [7, 27, 'c'], [0, 20], [-6, 28, 'c'], [-11, 21]])
/** A ghost in a frame, on its way down. */
const portrait = (r) =>
  figure([
    part(soft([[-42, -112], [42, -112], [42, -8], [-42, -8]], 5), n.window, { shade: 4 }),
    { svg: path(soft([[-33, -103], [33, -103], [33, -17], [-33, -17]], 3), '#2C3F80') + stroke('M-20 -98v18M0 -100v10M20 -98v18', '#6280BE', 2.4) },
    turn([part(sheet, n.cloth, { shade: 5, on: path(circle(-5, -6, 3.4, 5) + circle(8, -7, 3.4, 5) + circle(2, 5, 4, 5), '#3D3876') })], { x: 1, y: -56, r }),
  ])

/** An arrow of bulbs on a post, or hung up. */
function arrow(r, post) {
  const shape = soft([[-36, -15], [2, -15], [2, -34], [40, 0], [2, 34], [2, 15], [-36, 15]], 4)
  const bulbs = [[-26, 0], [-11, 0], [4, 0], [19, 0], [8, -17], [8, 17]]
  const lit = bulbs.map(([x, y]) => path(circle(x, y, 7.5), '#FFC45A', 'opacity=".4"') + path(circle(x, y, 4), '#FFF0B4')).join('')
  return halo(0, 0, 46, '#FFB23E', 0.1) + figure([post && bar(0, 0, 0, 44, 8), turn([part(shape, n.cloth, { on: lit })], { r })].filter(Boolean))
}

/** A star of glass in its frame, dark until the player has taken a star. on: 0, or how bright it is */
function starLamp(on) {
  const tip = (k, r) => [Math.sin((k * Math.PI) / 5) * r, -Math.cos((k * Math.PI) / 5) * r]
  const glass = soft(Array.from({ length: 10 }, (_, k) => tip(k, k % 2 ? 11 : 24)), 2)
  const board = part(soft([[-28, -29], [28, -29], [28, 29], [-28, 29]], 6), n.cloth, { shade: 4, rim: 3 })
  if (!on) return figure([board, part(glass, ['#1C1F50', '#1C1F50', '#1C1F50', n.cloth[3]], { shade: 0, rim: 0 })])
  return halo(0, 0, 42, '#FFC45A', 0.24 * on) + figure([board, part(glass, ['#FFFFFF', '#FFE07A', '#FFB23E', n.window[3]], { shade: 4, rim: 3 })])
}

export const pictures = {
  paperWall: { box: [0, 0, 256, 192], frames: still(paper()), slice: [0, 0, 0, 0] },
  mural: { box: [-48, -118, 96, 116], frames: { slipping: portrait(-14), falling: portrait(24), headlong: portrait(170) } },
  starlamp: { box: [-44, -44, 88, 88], frames: { '0.0': starLamp(0), '1.0': starLamp(1), '1.1': starLamp(0.7) } },
  flecha: { box: [-50, -50, 100, 98], frames: { '0.0': arrow(0, true), down: arrow(90), up: arrow(-90, true) } },
}
