// The mine: a brass lid on a short post, horns on it, its vents like eyes, its lamp never quite out. Origin in the middle, 40 px high.
import { g } from '#kit/garden.js'
import { circle, curve, figure, frames, move, path, soft } from '#kit/lib.js'

const brass = ['#F4E2A8', '#B58A48', '#7A5632', '#35202A']
const lamps = [['#C4574C', '#7E2438'], ['#FF9A78', '#E2353A'], ['#FFE9D2', '#FF4A3D'], ['#FF9A78', '#E2353A']]
function mine([shine, red], i) {
  const glow = [0, 19, 27, 19][i]
  const lid = curve([[-32, 9, 'c'], [-30, -2], [-19, -10], [0, -13], [19, -10], [30, -2], [32, 9, 'c'], [0, 12]])
  const vent = (s) => path(soft([[s * 4, -0.6], [s * 18, -6.4], [s * 18.6, -0.6], [s * 7, 5]], 1.4), i ? '#FF6A48' : '#5A1F2A') + (i ? path(soft([[s * 7, 0.6], [s * 16, -3.4], [s * 16, -1], [s * 8, 2.6]], 1), '#FFE3B0') : '')
  const horn = (x, y, r) => [
    { d: move(soft([[-4, 3], [4, 3], [3, -7], [-3, -7]], 1), { x, y, r }), c: g.iron, shade: 2, rim: 1.6 },
    { d: move(circle(0, -8, 4.4), { x, y, r }), c: ['#FFB0A0', '#E8443F', '#A92743', brass[3]], shade: 1.6, rim: 1.6 },
  ]
  return (
    (glow ? path(circle(0, -18, glow), '#FF5A48', 'opacity=".26"') + path(circle(0, -18, glow * 0.66), '#FF7A5A', 'opacity=".34"') : '') +
    figure([
      { d: soft([[-9, 6], [9, 6], [12, 20, 1], [-12, 20, 1]], 2), c: g.iron, shade: 3, rim: 2 },
      horn(-20, -8, -38), horn(20, -8, 38),
      { d: curve([[-9, -10, 'c'], [-8, -19], [0, -24], [8, -19], [9, -10, 'c']]), c: [shine, red, '#7E2438', brass[3]], shade: 2, rim: 2, on: path(circle(-3, -17, 2, 2.6), shine) },
      { d: lid, c: brass, shade: 4, rim: 3.4, on: vent(-1) + vent(1) },
      { d: soft([[-36, 6, 3], [36, 6, 3], [34, 13, 3], [-34, 13, 3]], 3), c: g.iron, shade: 3, rim: 2, on: [-26, -9, 9, 26].map((x) => path(circle(x, 9.4, 1.8), g.iron[3])).join('') },
    ])
  )
}

export const pictures = {
  bum: { box: [-40, -46, 80, 70], frames: frames(lamps, mine) },
}
