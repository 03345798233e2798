// The mine: a black ball, half in the ground, horned all over, with the crack of all that kills. Origin in the middle, 40 px high.
import { coal, crack } from '#kit/danger.js'
import { circle, curve, figure, frames, move, path, soft } from '#kit/lib.js'

const hot = '#FF4A3D'
function mine(glow, i) {
  const ball = curve([[-33, 20, 'c'], [-33, 4], [-21, -12], [0, -18], [21, -12], [33, 4], [33, 20, 'c']])
  const horn = (deg, s = 1) => {
    const a = (deg * Math.PI) / 180
    return { d: move(soft([[-6.5, 5], [6.5, 5], [3.4, -13, 1]], 1), { x: 31 * Math.sin(a), y: 14 - 31 * Math.cos(a), r: deg, s }), c: coal, shade: 0, rim: 2.4 }
  }
  return (
    (glow ? path(circle(0, 0, 26 + glow), hot, 'opacity=".24"') : '') +
    figure([[-57, -29, 0, 29, 57].map((deg) => horn(deg)), { d: ball, c: coal, shade: 0, rim: 3.4, on: crack(-28, 28, 6, { high: 12, tooth: 9.4, snap: i === 2, hot }) }])
  )
}

export const pictures = {
  bum: { box: [-40, -46, 80, 70], frames: frames([0, 6, 12, 6], mine) },
}
