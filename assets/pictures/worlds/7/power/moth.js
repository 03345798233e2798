// A moth that flies into a live wire. Origin in the middle of the wire.
import { circle, curve, figure, frames, group, move, path, soft, stroke } from '#kit/lib.js'

const soot = ['#A99AC0', '#5A4C72', '#41365A', '#1A1030']
const dust = ['#FFF6DC', '#E2C9DE', '#B79AC4', '#3A2A5C']
const wing = (side, up) => move(curve([[2, 0, 'c'], [8, -16], [24, -22, 'c'], [25, -8], [17, 0], [19, 9], [8, 10]]), { sx: side, sy: up })

/** up: how far its wings are raised, 1 to -1. */
function flying(x, y, r, up) {
  const wings = [-1, 1].map((side) => ({ d: wing(side, up), c: dust, shade: 4, rim: 3, on: path(circle(side * 16, -8 * up, 3.4), dust[3]) }))
  const body = { d: soft([[-4, -12], [4, -12], [3, 13], [-3, 13]], 4), c: ['#FFE8BC', '#A87A72', '#6E4E66', dust[3]], shade: 2, rim: 2 }
  const feelers = { svg: stroke('M-2 -12L-8 -20M2 -12L8 -20', dust[3], 2.2) }
  return group(figure([...wings, body, feelers], { out: 2 }), { x, y, r })
}

const ray = (a, from, to, w) => move(soft([[from, -w], [to, 0], [from, w]], 0.5), { r: a })
const flash = (size) =>
  path(circle(0, 0, 34 * size), '#7FD0FF', 'opacity=".5"') + path([0, 40, 85, 130, 175, 220, 265, 310].map((a, i) => ray(a, 8, (i % 2 ? 50 : 66) * size, 8)).join('') + circle(0, 0, 20 * size), '#FFFFFF')

/** The burnt moth. */
function burnt(y, r, eyes = true) {
  const wings = [-1, 1].map((side) => ({ d: wing(side, 0.7), c: soot, shade: 0, rim: 2 }))
  const look = eyes ? path(circle(-3.4, -8, 3.2) + circle(3.4, -8, 3.2), '#FFFFFF') : ''
  return group(figure([...wings, { d: circle(0, -4, 7, 12), c: soot, shade: 0, rim: 0, on: look }], { out: 2 }), { y, r })
}
const smoke = (y, s, o) => path(circle(-3 * s, y, 7 * s) + circle(6 * s, y - 12 * s, 5 * s) + circle(-2 * s, y - 24 * s, 4 * s), '#C9D6F0', `opacity="${o}"`)

/** Its way in loops toward the wire: x, y, and the angle at which it flies. */
const way = [[-88, 70, -10], [-74, 50, 20], [-80, 26, 0], [-62, 10, 50], [-46, 22, 100], [-40, 40, 60], [-26, 26, 30], [-12, 10, 40]]

export const pictures = {
  moth: {
    box: [-122, -70, 192, 246],
    frames: frames([
      ...way.map(([x, y, r], i) => () => flying(x, y, r, i % 2 ? -0.6 : 1)),
      () => flash(1) + burnt(0, 0, false), () => flash(0.6) + burnt(0, 0), () => burnt(2, 0) + smoke(-26, 1, 0.7),
      () => burnt(40, 24) + smoke(-14, 1.1, 0.5), () => burnt(96, 70) + smoke(-22, 1.2, 0.3), () => burnt(148, 176) + smoke(120, 0.7, 0.6), () => burnt(148, 176, false) + smoke(110, 0.8, 0.3),
    ], (draw) => draw()),
  },
}
