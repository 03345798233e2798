// The slime that rules the wreck: a jelly like a wave about to break, crowned with fire coral. In it are balls that it swallowed.
// It hops without rest: land, gather, leap, hang, drop. Facing left. Origin 24 px above the floor.
import { badge } from '#kit/badge.js'
import { circle, common, curve, edge, figure, frames, limb, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { glare } from '#kit/thistle.js'

const jelly = ['#FFD0E2', '#F2559F', '#B62D88', '#55124A']
const glow = '#FF86B8'
const coral = ['#FFD9B0', '#FF6A4C', '#D23252', '#55122E']
const F = 24

/** w, h: squash; lean: towards where it goes; crown: how far it lags above; sink: of what swims inside. */
function boss({ w, h, lean = 0, crown = 0, sink = 0, eyes = 'open', mouth = 4, drops = [] }) {
  const at = ([x, y, ...more]) => [x * w - (lean * (F - y)) / 90, F + (y - F) * h, ...more]
  const body = curve([
    [-58, 23], [-71, 14], [-74, -4], [-66, -20], [-62, -30], [-71, -36], [-88, -33, 'c'], [-82, -50], [-60, -62], [-26, -66], [8, -63], [36, -50], [57, -28], [69, -4], [72, 14], [58, 23], [42, 19], [26, 23], [6, 19], [-14, 23], [-34, 19], [-46, 23],
  ].map(at))
  const place = (x, y) => ({ x: at([x, y])[0], y: at([x, y])[1] })

  // Swallowed: balls, and the anchor of the ship.
  const ball = (x, y, r, turned) => {
    const to = { ...place(x, y), r: turned }
    to.y += sink
    const whole = move(circle(0, 0, r), to)
    return path(whole, glow) + path(edge(whole, -2.4, -2.8), '#F970AC') + stroke(move(`M${-r * 0.6} ${-r * 0.7}Q${-r * 0.1} 0 ${-r * 0.6} ${r * 0.7}M${r * 0.6} ${-r * 0.7}Q${r * 0.1} 0 ${r * 0.6} ${r * 0.7}`, to), jelly[2], 2)
  }
  const anchor = move(union(limb([[0, -18], [0, 0], [0, 17]], [5, 5, 5]), limb([[-15, 5], [-9, 16], [0, 19], [9, 16], [15, 5]], [3, 6, 7, 6, 3], 12), limb([[-8, -11], [0, -11], [8, -11]], [4, 4, 4]), circle(0, -21, 4.6)), { ...place(33, -12 + sink * 0.5), r: 26 - lean })
  const shine =
    path(common(body, curve([[-90, 6, 'c'], [-50, 13], [0, 9], [50, 14], [90, 2, 'c'], [90, 40, 'c'], [-90, 40, 'c']].map(at))), '#D53F95') + path(anchor, '#CB3A90') +
    ball(52, 2, 8.4, 30) + ball(15, -42, 7, -20) + ball(12, 5, 6.4, 60) +
    path(move(circle(0, 0, 18, 5), { ...place(-40, -53), r: -16 }), '#FFE6F0') + path(move(circle(0, 0, 4.6, 3.4), { ...place(-12, -58), r: 0 }), '#FFE6F0')

  // One eye is larger than the other, and the grin has gaps.
  const [ex, ey] = at([-25, -20])
  const shut = stroke(`M${ex - 30} ${ey + 1}l18 5M${ex + 10} ${ey + 5}l24 -7`, jelly[3], 4.4)
  const wide = eyes === 'wide' ? 1.12 : 1
  const look = eyes === 'shut' ? shut : glare(ex - 20, ey + 1, 11 * wide, 20, jelly[3], { look: -0.7 }) + glare(ex + 18, ey - 1, 15 * wide, -17, jelly[3], { look: -0.9 })
  const grin = curve([[ex - 34, ey + 17, 'c'], [ex - 6, ey + 21], [ex + 34, ey + 13, 'c'], [ex + 26, ey + 22 + mouth], [ex, ey + 29 + mouth * 1.6], [ex - 24, ey + 25 + mouth]])
  const fang = (x, y, wide2, high) => soft([[ex + x - wide2 / 2, ey + y], [ex + x + wide2 / 2, ey + y - 0.6], [ex + x + 0.6, ey + y + high]], 1)
  const teeth = path(common(grin, fang(-26, 16, 9, 11) + fang(-14, 18, 8, 9) + fang(8, 18, 9, 10) + fang(22, 15, 10, 12)), '#FFF9E6')
  const tongue = path(common(grin, circle(ex + 2, ey + 35 + mouth * 1.6, 17, 9)), '#FF6A6E')
  const face = look + path(grin, '#5E1142') + tongue + teeth + stroke(grin, jelly[3], 3)

  // The crown: horns that bend like the fire coral in the pits. It lags behind every move.
  const horn = ([x, y, r, size]) => {
    const where = { ...place(x, y), r: r - lean * 0.5, s: size }
    where.y -= crown
    const d = move(union(curve([[-9, 8, 'c'], [-8, -6], [-3, -18], [4, -31, 'c'], [8, -16], [9, -2], [9, 8, 'c']]), curve([[2, 2, 'c'], [9, -6], [17, -18, 'c'], [17, -6], [10, 5]])), where)
    return { d, c: coral, shade: 3.4, rim: 2.6, out: 2.6, inner: 2, on: path(common(d, move(circle(4, -29, 8, 9), where)), '#FFE7C4') }
  }
  const splash = drops.map(([x, y, r]) => ({ d: curve([[x - r, y], [x, y - r * 1.5], [x + r, y], [x, y + r]]), c: jelly, shade: 2, rim: 1.6 }))
  return figure([[[-52, -58, -30, 0.8], [26, -55, 26, 0.86], [-33, -62, -16, 0.96], [7, -61, 10, 1], [-13, -64, -3, 1.16]].map(horn), { d: body, c: jelly, shade: 9, rim: 5, on: shine + face }, splash], { out: 3, inner: 2.6 })
}

/** A ball, seen through while it closes, and whole when it is time to throw. */
const ring = (isShut) => {
  const d = circle(0, -3, 92, 12)
  const seams = stroke('M-46 -12Q-30 -3 -46 6M46 -12Q30 -3 46 6', '#E8566A', isShut ? 5 : 3)
  return isShut ? stroke(d, jelly[3], 10) + path(d, '#FFF8E6') + stroke(d, '#FFFFFF', 6) + seams : path(d, '#FFF8E6', 'opacity=".3"') + stroke(d, '#FFFFFF', 3.4, 'opacity=".8"') + seams
}

export const pictures = {
  slimeRing: { box: [-100, -22, 200, 36], frames: { '0.0': ring(false), '1.0': ring(true) } },
  slimeShadow: { box: [-84, -14, 168, 20], frames: still(path(circle(0, -3, 80, 9), jelly[3], 'opacity=".4"')) },
  slimeBossFace: badge('slime', boss({ w: 1, h: 1 }), -22, -24, 62),
  slimeBoss: {
    box: [-112, -116, 216, 148],
    frames: frames([
      { w: 1.2, h: 0.74, crown: -5, sink: 6, eyes: 'shut', mouth: -3, drops: [[-92, 8, 5], [92, 4, 5], [-98, -10, 3]] },
      { w: 1.1, h: 0.86, lean: -5, crown: -2, sink: 3, mouth: 0 },
      { w: 0.9, h: 1.12, lean: 7, crown: -2, sink: 8, mouth: 2 },
      { w: 0.95, h: 1.05, lean: 10, sink: 5, mouth: 4 },
      { w: 1.02, h: 0.97, lean: 6, crown: 3, sink: -4, eyes: 'wide', mouth: 6 },
      { w: 0.97, h: 1.03, lean: 2, crown: 6, sink: -8, eyes: 'wide', mouth: 7 },
      { w: 0.92, h: 1.1, lean: -2, crown: 5, sink: -8, mouth: 5 },
    ], boss),
  },
}
