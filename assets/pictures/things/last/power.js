// Live wires, which are arcs between black poles, and the darkness.
import { coal, crack } from '#kit/danger.js'
import { circle, figure, frames, path, soft, still } from '#kit/lib.js'
import { n } from '#kit/night.js'

const blue = '#4FB4FF'
/** A black pole and a ball of copper. Its ball is at 0,0; `up` is 1 if it stands below the ball, -1 if it hangs. */
const pole = (x, up, long = 30) => {
  const shaft = soft([[x - 7, 4 * up], [x + 7, 4 * up], [x + 7, long * up], [x - 7, long * up]], 1)
  return [
    { d: shaft, c: coal, shade: 0, rim: 2.4 },
    { d: soft([[x - 12, (long - 5) * up], [x + 12, (long - 5) * up], [x + 12, long * up], [x - 12, long * up]], 2), c: n.steel, shade: 2, rim: 1.6 },
    { d: circle(x, 0, 10), c: ['#FFFFFF', '#BFEBFF', '#6FB6F2', coal[3]], shade: 3, rim: 2.6 },
  ]
}

/** How an arc stands: it strikes twice in a loop. */
const arcs = [{ high: 20 }, { high: 27, snap: true }, { high: 23 }, { high: 25, snap: true }]
/** It passes the edges of what repeats in the middle, so it runs on however wide it is. The ball of either pole is its end. */
function arc(pose, up) {
  const glow = [26, 19].map((r) => path(soft([[-60, -r], [60, -r], [60, r], [-60, r]], r), blue, 'opacity=".2"')).join('')
  return glow + crack(-50, 50, 0, { ...pose, wide: 8.4, tooth: 16.6, hot: blue, bed: 17 }) + figure([pole(-50, up), pole(50, up)], { out: 2 })
}
/** An arc that fits onto a pillar, and leaps out beyond its sides. */
const spark = (pose) =>
  [44, 35].map((r) => path(circle(0, -4, r, r * 0.76), blue, 'opacity=".2"')).join('') + figure([pole(-19, 1), pole(19, 1)], { out: 2 }) +
  crack(-37, 37, -6, { ...pose, wide: 7.4, tooth: 12.4, hot: blue, bed: 15 })

const wire = { box: [-64, -36, 128, 72], slice: [22, 0, 22, 0], fits: [-60, -30, 60, 30] }
export const pictures = {
  electricity: { ...wire, frames: frames(arcs, (pose) => arc(pose, 1)) },
  'electricity hanging': { ...wire, frames: frames(arcs, (pose) => arc(pose, -1)) },
  shortWire: { box: [-48, -42, 96, 78], slice: [44, 0, 44, 0], fits: [-30, -30, 30, 30], frames: frames(arcs, spark) },
  blacklight: { box: [0, 0, 1024, 1024], density: 1 / 8, slice: [0, 0, 0, 0], frames: still(path('M-99 -99H1123V1123H-99Z', '#040A20', 'opacity=".8"')) },
}
