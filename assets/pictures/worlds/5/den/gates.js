// A sign that tells how a rope is climbed, and a gate that nobody should enter.
import { circle, common, curve, figure, frames, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const pale = c.cream[1]
/** Keep the arrow held, and up it goes. Origin 44 px above the foot. */
function climb() {
  const key = soft([[-45, -48], [-11, -49], [-10, -14], [-44, -13]], 7)
  const arrow = stroke('M-27.6 -21V-41M-37 -32L-27.6 -41.6L-18 -32', c.wood[3], 5.4)
  const rope = stroke('M23 -54V5', c.wood[3], 10) + stroke('M23 -54V5', '#FBE3A6', 5.6)
  const helmet = union(circle(12, -24, 10.6, 10), soft([[8, -22], [29, -27], [30, -20], [10, -17]], 3))
  const arm = stroke('M10 -12Q26 -16 24 -42', c.wood[3], 10) + stroke('M10 -12Q26 -16 24 -42', pale, 5.6)
  const legs = stroke('M9 -2Q20 8 24 -2', c.wood[3], 10) + stroke('M9 -2Q20 8 24 -2', c.teal[1], 5.6)
  const trunk = stroke(circle(9, -9, 7.4, 8), c.wood[3], 4) + path(circle(9, -9, 7.4, 8), pale)
  return figure([
    { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
    { d: soft([[-54, -60], [44, -63], [48, 9], [-52, 11]], 6), c: c.wood, shade: 4, rim: 3.2, on: path(move(key, { y: 4 }), c.wood[3]) + path(key, pale) + arrow + rope + legs + trunk + arm + stroke(helmet, c.wood[3], 4) + path(helmet, c.helmet[1]) + path(circle(24, -42, 4), c.skin[1]) },
  ])
}

const stone = ['#F1D9A8', '#B79A78', '#84706A', '#3F3440']
/** A mouth of stone with a fire in its throat. Origin at the foot. */
function gate(t) {
  const arch = curve([[-88, 0, 'c'], [-92, -70], [-84, -130], [-52, -170], [0, -182], [52, -170], [84, -130], [92, -70], [88, 0, 'c']])
  const throat = curve([[-52, 0, 'c'], [-58, -58], [-44, -104], [0, -122], [44, -104], [58, -58], [52, 0, 'c']])
  const blaze = (k) =>
    union(...[[-36, 14, 52], [-14, 17, 84], [12, 17, 94], [36, 14, 60]].map(([x, w, high], i) => {
      const a = (t + i * 0.3) * Math.PI * 2
      const [h, lean] = [high * k * (0.9 + 0.14 * Math.sin(a)), 8 * Math.cos(a) * k]
      return move(curve([[-w, 2], [-w * 0.8, -h * 0.4], [lean, -h, 'c'], [w * 0.8, -h * 0.44], [w, 2]]), { x: x * (0.7 + k * 0.3) })
    }))
  const tooth = (x, y, r, s = 1) => ({ d: move(soft([[-9, -5], [9, -5], [0, 24, 1.4]], 1.4), { x, y, r, s }), c: ['#FFFDF0', '#F7E5BE', '#CBAE90', stone[3]], shade: 3, rim: 2 })
  const eye = (s) => path(move(curve([[-19, -8, 'c'], [-4, -4], [17, 5, 'c'], [6, 11], [-12, 9]]), { x: s * 36, y: -142, sx: -s }), stone[3]) + path(move(curve([[-13, -3, 'c'], [-2, -1], [11, 5, 'c'], [2, 7.4], [-9, 6]]), { x: s * 36, y: -142, sx: -s }), '#FF9A4A')
  return (
    path(circle(0, -66, 126 + 3 * Math.sin(t * 6.28), 112), '#FF7A3A', 'opacity=".12"') + path(circle(0, -62, 106 + 3 * Math.sin(t * 6.28), 94), '#FF9A4A', 'opacity=".2"') +
    figure([
      { d: arch, c: stone, shade: 9, rim: 5, on: stroke('M-90 -40H-56M-90 -84H-54M56 -40H90M54 -84H90M-24 -178L-16 -124M24 -178L16 -124', stone[2], 3) + eye(-1) + eye(1) },
      { d: throat, c: ['#7A2030', '#4A1326', '#4A1326', stone[3]], flat: true, on: path(common(throat, blaze(1)), '#EE4A34') + path(common(throat, blaze(0.74)), '#FF9038') + path(common(throat, blaze(0.44)), '#FFE2A0') },
      [-34, -12, 12, 34].map((x) => tooth(x, -112 + Math.abs(x) * 0.34, x * -0.4)),
      { d: soft([[-104, 0], [-100, -15], [-50, -15], [-48, 0]], 4), c: stone, shade: 4, rim: 3 }, { d: soft([[104, 0], [100, -15], [50, -15], [48, 0]], 4), c: stone, shade: 4, rim: 3 },
    ], { out: 2.2 })
  )
}

export const pictures = {
  ropetext: { box: [-60, -70, 114, 120], frames: still(climb()) },
  helldoor: { box: [-130, -192, 260, 200], frames: frames([0, 0.25, 0.5, 0.75], gate) },
}
