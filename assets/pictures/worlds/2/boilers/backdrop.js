// The boiler hall: the same vaults, but what stands in the melt here is the giants' boilers. Their pipes heat the whole smithy.
import { svg, wrap } from '#kit/landscape.js'
import { circle, common, curve, limb, minus, path, soft, union } from '#kit/lib.js'
import { from, layers as hall, lit, rock, stone } from '../backdrop.js'

const box = (x0, y0, x1, y1, r = 3) => soft([[x0, y0], [x1, y0], [x1, y1], [x0, y1]], r)
const iron = (d, reach = 6) => path(d, 'url(#stone)') + lit(d, reach)
const rivets = (list) => path(list.map(([x, y]) => circle(x, y, 3)).join(''), '#F2B58C', 'opacity=".3"')
const strap = (d, body) => path(common(d, body), '#FFD9AE', 'opacity=".13"')
/** Light from a grate or a pane. */
const glow = (d, x, y, r) => path(circle(x, y, r), '#FFDFA6', 'opacity=".16"') + path(d, '#FFEBC0')
const ring = (x, w) => path(circle(x, 502, w, w * 0.08), '#FFF3D6', 'opacity=".8"')

/** A tank on legs, as long as a ship, with a chimney that leans. */
function boiler(x) {
  const tank = curve([[x - 200, 380], [x - 186, 318], [x - 140, 296], [x, 290], [x + 150, 298], [x + 196, 322], [x + 208, 386], [x + 192, 446], [x + 150, 468], [x, 474], [x - 144, 466], [x - 188, 442]])
  const legs = [-130, -20, 120].map((dx) => soft([[x + dx - 15, 450], [x + dx + 15, 450], [x + dx + 20, 510], [x + dx - 20, 510]], 2))
  const chimney = curve([[x + 70, 310, 'c'], [x + 78, 180], [x + 104, 60], [x + 112, -110, 'c'], [x + 168, -110, 'c'], [x + 156, 70], [x + 138, 190], [x + 136, 310, 'c']])
  const dome = curve([[x - 120, 304, 'c'], [x - 118, 268], [x - 88, 244], [x - 52, 246], [x - 30, 270], [x - 26, 300, 'c']])
  const mouth = `M${x - 30} 440V392A34 34 0 0 1 ${x + 38} 392V440Z`
  const bars = box(x - 12, 350, x - 7, 442, 1) + box(x + 10, 350, x + 15, 442, 1)
  return (
    [...legs, chimney, dome].map((d) => iron(d)).join('') + iron(box(x + 84, 168, x + 154, 186, 5), 3) + iron(tank, 10) +
    [-128, 96].map((dx) => strap(box(x + dx - 13, 280, x + dx + 13, 480, 0), tank) + rivets([312, 352, 392, 432].map((y) => [x + dx, y]))).join('') +
    glow(mouth, x + 4, 404, 84) + path(bars, '#8F5A62') + glow(circle(x - 160, 376, 11), x - 160, 376, 30) + glow(circle(x + 160, 376, 11), x + 160, 376, 30) +
    legs.map((_, i) => ring(x + [-130, -20, 120][i], 62)).join('')
  )
}

/** An onion of copper whose neck bends over into the next pipe. */
function still(x) {
  const neck = limb([[x - 4, 330], [x - 8, 220], [x + 20, 130], [x + 84, 128], [x + 112, 190], [x + 116, 420], [x + 116, 510]], [80, 46, 34, 30, 28, 28, 28], 26)
  const body = curve([[x - 96, 400], [x - 80, 336], [x - 36, 300], [x + 34, 300], [x + 78, 340], [x + 90, 402], [x + 66, 458], [x + 30, 482], [x - 36, 482], [x - 74, 458]])
  const foot = soft([[x - 50, 470], [x + 44, 470], [x + 62, 512], [x - 68, 512]], 3)
  const pane = circle(x - 4, 392, 26)
  return (
    iron(neck) + iron(foot) + iron(body, 10) + strap(box(x - 120, 344, x + 120, 356, 0), body) + strap(box(x - 120, 436, x + 120, 448, 0), body) +
    glow(pane, x - 4, 392, 70) + path(minus(circle(x - 4, 392, 34), circle(x - 4, 392, 26)), 'url(#stone)') + iron(box(x + 96, 300, x + 136, 316, 5), 3) + ring(x, 100) + ring(x + 116, 40)
  )
}

/** The boilers stand low, so that their fires can be seen below a road. */
const boilers = () => svg(`<g transform="translate(0 74)">${wrap(330, 260, boiler) + wrap(880, 220, still)}</g>`, stone + from)

/** Pipes close by: they come from above, and none of them ends where one would think. */
function pipes() {
  const defs = rock('close', [[0, '#2C2A45'], [0.3, '#40364F'], [0.6, '#6A4B5C'], [0.78, '#A06F6E'], [0.97, '#DD9D83']])
  const part = (d, reach = 5) => path(d, 'url(#close)') + lit(d, reach)
  const bend = (x) =>
    part(limb([[x, -40], [x, 60], [x + 26, 118], [x + 100, 128], [x + 190, 128], [x + 232, 96], [x + 240, -40]], [44, 44, 44, 44, 44, 44, 44], 26), 7) +
    [[x - 30, 30, x + 30, 46], [x + 212, 20, x + 270, 36]].map((at) => part(box(...at, 5), 3)).join('') + part(box(x + 100, 98, x + 116, 158, 5), 3)
  const wheel = (x, y) => part(union(minus(circle(x, y, 34), circle(x, y, 25)), box(x - 28, y - 3, x + 28, y + 3, 0), box(x - 3, y - 28, x + 3, y + 28, 0), circle(x, y, 8)), 3)
  const stump = (x) => part(limb([[x, 760], [x, 640], [x + 24, 590], [x + 70, 584]], [52, 52, 50, 48], 16), 7) + part(box(x + 62, 552, x + 78, 616, 5), 3) + part(box(x - 34, 668, x + 34, 684, 5), 3)
  return svg(wrap(560, 300, (x) => bend(x) + wheel(x + 150, 128)) + wrap(60, 120, stump) + wrap(1120, 60, (x) => part(box(x - 18, -40, x + 18, 84, 4), 6) + part(box(x - 28, 76, x + 28, 94, 5), 3)), defs + from)
}

export const layers = hall.with(2, { ...hall[2], svg: boilers() }).with(3, { ...hall[3], svg: pipes() })
