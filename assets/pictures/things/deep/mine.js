// What kills wherever it is put: the jaws on bad water, and the mine, a black ball, half in the ground,
// thorns all over it. Its origin is in the middle, 40 px high.
import { coal, crack, jaw, thorn } from '#kit/danger.js'
import { circle, curve, figure, frames, path } from '#kit/lib.js'

function mine(glow, i) {
  const ball = curve([[-33, 20, 'c'], [-33, 4], [-21, -12], [0, -18], [21, -12], [33, 4], [33, 20, 'c']])
  const thorns = [-62, -32, 0, 32, 62].map((deg) => thorn(27 * Math.sin((deg * Math.PI) / 180), 12 - 25 * Math.cos((deg * Math.PI) / 180), 19, 2, deg))
  return (
    (glow ? path(circle(0, 0, 26 + glow), '#FF8A3C', 'opacity=".24"') : '') +
    figure([thorns, { d: ball, c: coal, shade: 0, rim: 3.4, on: crack(-28, 28, 6, { high: 13, tooth: 9.4, snap: i === 2 }) }])
  )
}

export const pictures = {
  waterJaws: { box: [0, -18, 128, 60], slice: [0, 0, 0, 0], fits: [0, 0, 128, 42], frames: frames([false, true], jaw) },
  bum: { box: [-50, -46, 100, 70], frames: frames([0, 6, 12, 6], mine) },
}
