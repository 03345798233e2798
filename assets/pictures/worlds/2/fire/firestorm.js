// The fire that crosses the boiler hall every few seconds, the bells of glass that keep it out, and its clock.
import { circle, common, curve, edge, figure, frames, group, minus, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const fire = ['#FFD08A', '#FF7A2E', '#E23E35', '#7A1B28']

/** One tongue of flame, its foot at 0,0. */
const tongue = (w, h, lean) =>
  curve([[-w, 20, 'c'], [-w * 1.06, -h * 0.14], [-w * 0.5, -h * 0.42], [-w * 0.42 + lean * 0.3, -h * 0.7], [lean, -h, 'c'], [w * 0.16 + lean * 0.5, -h * 0.74], [w * 0.5, -h * 0.5], [w * 0.96, -h * 0.2], [w, 20, 'c']])

/** A curtain that can be seen through: no flame lies over another. It is wider than the view, for wide screens. t: 0..1 */
function curtain(t) {
  const view = 'M-800 -360H800V360H-800Z'
  const rows = [[104, 600, '#D4283A', 0.4, 0.3], [88, 410, '#F4502E', 0.4, 0.62], [76, 245, '#FF8A32', 0.46, 0.1], [60, 105, '#FFA045', 0.78, 0.8]].map(([w, high, colour, opacity, lag], row) => {
    const all = []
    for (let i = 0, x = -830 + row * 34; x < 850; i++, x += w * 1.36) {
      const phase = (t + lag + i * 0.381) * Math.PI * 2
      all.push(move(tongue(w, high * (0.84 + 0.16 * Math.sin(phase) + (i % 3) * 0.09), w * (0.4 + 0.6 * Math.cos(phase))), { x, y: 352 }))
    }
    return { d: common(union(...all, 'M-830 340H830V380H-830Z'), view), colour, opacity }
  })
  return path(minus(view, rows[0].d), '#9E1E36', 'opacity=".3"') + rows.map(({ d, colour, opacity }, i) => path(rows[i + 1] ? minus(d, rows[i + 1].d) : d, colour, `opacity="${opacity}"`)).join('')
}

/** A bell of glass to stand in, open on both sides, in front of the player. Origin 105 px above the floor. */
function bell() {
  const F = 105
  const dome = curve([[-98, F - 8, 'c'], [-99, 20], [-92, -44], [-62, -94], [0, -112], [62, -94], [92, -44], [99, 20], [98, F - 8, 'c']])
  const glass = path(dome, '#CFF3EE', 'opacity=".24"') + path(minus(dome, move(dome, { y: 4, sx: 0.93, sy: 0.95 })), '#E9FFFA', 'opacity=".5"')
  const shine = path(curve([[-80, 30, 'c'], [-82, -20], [-66, -62], [-40, -84, 'c'], [-58, -52], [-66, -10], [-68, 34, 'c']]), '#FFFFFF', 'opacity=".72"') + path(curve([[-56, 16, 'c'], [-56, -16], [-46, -44, 'c'], [-48, -10], [-49, 20, 'c']]), '#FFFFFF', 'opacity=".5"') + path(curve([[84, 60, 'c'], [87, 20], [82, -14, 'c'], [79, 20], [78, 60, 'c']]), '#FFFFFF', 'opacity=".5"')
  const line = stroke(dome, c.teal[3], 4, 'opacity=".85"')
  /** Its doorways, seen from the side. */
  const door = (s) => ({ d: move(minus(curve([[-108, F - 6, 'c'], [-106, 20], [-96, -6], [-86, 20], [-84, F - 6, 'c']]), curve([[-101, F - 4, 'c'], [-100, 26], [-96, 8], [-92, 26], [-91, F - 4, 'c']])), { sx: s }), c: c.teal, shade: 2, rim: 2 })
  return (
    glass + shine + line +
    figure([
      { d: minus(circle(0, -126, 12), circle(0, -126, 5)), c: c.teal, shade: 2, rim: 2 },
      { d: soft([[-34, -106, 4], [-16, -118, 4], [16, -118, 4], [34, -106, 4], [30, -98], [-30, -98]], 3), c: c.teal, shade: 4, rim: 3 },
      door(1), door(-1), { d: soft([[-112, F - 9, 4], [112, F - 9, 4], [116, F + 1, 2], [-116, F + 1, 2]], 3), c: c.teal, shade: 3, rim: 2.6 },
    ])
  )
}

const slate = '#1D4258'
const flame = (() => {
  const d = curve([[-11, 9], [-13, -2], [-6, -10], [-5, -21, 'c'], [4, -14], [7, -8], [9, -12, 'c'], [13, 0], [10, 11], [0, 16]])
  return figure([{ d, c: fire, flat: true, on: path(edge(d, -2, -2), fire[2]) + path(curve([[-6, 8], [-6, 2], [0, -7, 'c'], [6, 3], [5, 10], [0, 13]]), '#FFD98C') }], { out: 2.4 })
})()

export const pictures = {
  flamescreen: { box: [-800, -360, 1600, 720], density: 0.5, frames: frames([0, 0.25, 0.5, 0.75], curtain) },
  capsule: { box: [-122, -144, 244, 254], frames: still(bell()) },
  timefire: { box: [-4, -8, 120, 52], frames: still(path(soft([[0, 0], [116, 0], [116, 40], [0, 40]], 20), slate, 'opacity=".74"') + group(flame, { x: 23, y: 21 })) },
}
