// Coins, hearts and balls to take, and the shot of the thistles.
import { circle, common, curve, figure, frames, move, path, soft, spark, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

/** A brass coin with the seam of a ball. width: 1 full face .. 0 edge on. */
function coin(width, i) {
  const R = 19
  const rx = Math.max(3.4, R * width)
  const back = i > 3
  const thick = (1 - width) * 5 * (back ? -1 : 1)
  const rim = move(circle(0, 0, rx, R), { x: thick })
  const face = circle(0, 0, rx, R)
  const seam = (s) => `M${s * rx * 0.78} -13Q${s * rx * 0.16} 0 ${s * rx * 0.78} 13`
  const on =
    width < 0.3 ? '' :
    path(circle(0, 0, rx * 0.76, R * 0.76), c.gold[2]) + path(move(circle(0, 0, rx * 0.76, R * 0.76), { x: 0.9, y: 1.2 }), '#F5B431') +
      stroke(seam(-1) + seam(1), c.gold[3], Math.max(1.4, 2.6 * width)) +
      (i === 0 ? path(common(circle(0, 0, R * 0.76), 'M-14 4L4 -14L9 -14L-14 9Z'), '#FFF6C9') : '')
  return figure([thick ? { d: union(rim, face), c: c.gold, shade: 30, rim: 0 } : null, { d: face, c: c.gold, shade: 2.6, rim: 2.6, on }])
}
export const coins = frames([1, 0.84, 0.46, 0.1, 0.46, 0.84], coin)

export const heartShape = curve([[0, 17, 'c'], [-12, 7], [-19, -4], [-16, -14], [-8, -16.5], [0, -10, 'c'], [8, -16.5], [16, -14], [19, -4], [12, 7]])
function heart([s, r], i) {
  const outer = move(heartShape, { sx: s, sy: s * r })
  const inner = move(heartShape, { sx: s * 0.72, sy: s * r * 0.72, y: -0.4 })
  return figure([{ d: outer, c: c.gold, shade: 3, rim: 2.6, on: path(inner, c.pearl[2]) + path(common(inner, move(inner, { x: -1.6, y: -2 })), c.pearl[1]) + path(move(circle(0, 0, 3.6 * s, 2.2 * s), { x: -7 * s, y: -7 * s, r: -38 }), '#FFFFFF') + (i === 1 ? spark(9, -8, 5) : '') }])
}
export const hearts = frames([[1, 1], [1.1, 1], [1.04, 0.97], [0.96, 1.03]], heart)

/** A ball in a golden ring. */
function charge(i) {
  const ball = circle(0, 0, 16.6)
  const seam = (s) => `M${s * 12.4} -11Q${s * 5} 0 ${s * 12.4} 11`
  const stitches = [-1, 1].flatMap((s) => [[9.4, -6.4, 2], [7.8, 0, 0], [9.4, 6.4, -2]].map(([x, y, lean]) => `M${s * (x - 3.4)} ${y - lean}L${s * (x + 3.4)} ${y + lean}`)).join('')
  return figure([
    { d: circle(0, 0, 21.6), c: c.gold, shade: 3, rim: 2.6 },
    { d: ball, c: [c.ball[0], c.ball[1], c.ball[2], c.gold[3]], shade: 3.6, rim: 0, on: stroke(seam(-1) + seam(1), '#E2463C', 2.6) + stroke(stitches, '#E2463C', 1.8) },
    { svg: i === 1 ? spark(-11, -12, 8) : i === 2 ? spark(12, 11, 6) : '' },
  ])
}
const charges = frames([0, 1, 2, 3], charge)

/** The shot of a thistle. */
const burr = frames([0, 30], (r) => {
  const pts = []
  for (let i = 0; i < 16; i++) {
    const a = (i / 16) * Math.PI * 2 + (r * Math.PI) / 180
    const k = i % 2 ? 5.6 : 9.4
    pts.push([Math.cos(a) * k, Math.sin(a) * k, 0.8])
  }
  return figure([{ d: soft(pts, 1), c: c.pink, shade: 2, rim: 1.8 }], { out: 1.4, inner: 1.4 })
})

export const pictures = {
  Coin: { box: [-24, -24, 48, 48], frames: coins },
  LifeHeart: { box: [-26, -26, 52, 52], frames: hearts },
  BaseballBallCharge: { box: [-26, -26, 52, 52], frames: charges },
  enemyshoot: { box: [-12, -12, 24, 24], frames: burr },
}
