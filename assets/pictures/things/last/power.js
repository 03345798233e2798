// What the power station has let loose: live arcs between striped poles, and the darkness itself.
import { circle, dice, figure, frames, path, soft, still, stroke } from '#kit/lib.js'
import { n } from '#kit/night.js'

const stripes = ['#FFFFFF', '#FFE9D2', '#E5B9B0', '#3A0F2E']
/** A pole with hot stripes and a ball of copper. Its ball is at 0,0; `up` is 1 if it stands below the ball, -1 if it hangs. */
const pole = (x, up, long = 30) => {
  const shaft = soft([[x - 7, 4 * up], [x + 7, 4 * up], [x + 7, long * up], [x - 7, long * up]], 1)
  const bands = [10, 20].map((y) => path(soft([[x - 7, y * up], [x + 7, (y - 4) * up], [x + 7, (y + 2) * up], [x - 7, (y + 6) * up]], 0), '#EE3F4E')).join('')
  return [
    { d: shaft, c: stripes, shade: 3, rim: 2, on: bands },
    { d: soft([[x - 12, (long - 5) * up], [x + 12, (long - 5) * up], [x + 12, long * up], [x - 12, long * up]], 2), c: n.steel, shade: 2, rim: 1.6 },
    { d: circle(x, 0, 10), c: ['#FFFFFF', '#BFEBFF', '#6FB6F2', '#3A0F2E'], shade: 3, rim: 2.6 },
  ]
}

/**
 * An arc that flickers. It passes the edges of what repeats in the middle, so it runs on however wide it is. The ball of
 * either pole is its end.
 */
function arc(seed, up) {
  const r = dice(seed)
  const bolt = (wild) => {
    const points = [[-50, 0], [-42, 0]]
    for (let x = -30; x < 36; x += 12) points.push([x + r(-4, 4), r(-1, 1) * wild])
    return [...points, [42, 0], [50, 0]].map(([x, y], i) => `${i ? 'L' : 'M'}${x.toFixed(1)} ${y.toFixed(1)}`).join('')
  }
  const [main, side] = [bolt(15), bolt(24)]
  const glow = [46, 34, 22].map((w) => stroke(main, '#5FC4FF', w, 'opacity=".16"')).join('')
  return (
    glow + stroke(side, '#4FB4FF', 3, 'opacity=".8"') + stroke(main, '#3C8CF0', 11, 'opacity=".6"') + stroke(main, '#8FE0FF', 6.4) + stroke(main, '#FFFFFF', 3) +
    figure([pole(-50, up), pole(50, up)], { out: 2 })
  )
}
const arcs = [5, 11, 23, 42]

export const pictures = {
  electricity: {
    box: [-64, -36, 128, 72], slice: [22, 0, 22, 0], fits: [-60, -30, 60, 30],
    frames: { ...frames(arcs, (seed) => arc(seed, 1)), ...Object.fromEntries(arcs.map((seed, i) => [`1.${i}`, arc(seed, -1)])) },
  },
  blacklight: { box: [0, 0, 1024, 1024], density: 1 / 8, slice: [0, 0, 0, 0], frames: still(path('M-99 -99H1123V1123H-99Z', '#040A20', 'opacity=".8"')) },
}
