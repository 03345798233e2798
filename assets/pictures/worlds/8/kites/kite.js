// A kite on its string. Pale, with a soft line.
import { circle, curve, figure, frames, move, path, soft, stroke, turn } from '#kit/lib.js'
import { cloth, part, rod, rose, timber } from '#kit/pale.js'

const wave = (t, k = 0) => Math.sin((t + k) * Math.PI * 2)

/** A kite on its string, held by a peg. Origin at the foot. */
function kite(t) {
  const x = 62 + wave(t) * 9
  const y = -196 + wave(t, 0.25) * 7
  const r = 24 + wave(t, 0.1) * 6
  const sail = soft([[0, -42], [30, -6], [0, 48], [-30, -6]], 3)
  const half = (sx, tone) => path(move(soft([[0, -42], [30, -6], [0, -6]], 1), { sx }), tone)
  const body = turn([part(sail, cloth, { shade: 4, on: half(-1, rose[1]) + path(soft([[0, -6], [30, -6], [0, 48]], 1), rose[1]) + stroke('M0 -42V48M-30 -6H30', timber[2], 2) })], { x, y, r })
  const a = (r * Math.PI) / 180
  const foot = [x - Math.sin(a) * 48, y + Math.cos(a) * 48]
  const tail = [0, 1, 2, 3, 4].map((i) => [foot[0] - i * 13, foot[1] + i * 13 + wave(t, -i * 0.16) * (3 + i * 2)])
  const bow = ([bx, by], i) => part(move(soft([[-9, -5], [0, -1], [9, -5], [9, 5], [0, 1], [-9, 5]], 1), { x: bx, y: by, r: 40 + wave(t, -i * 0.16) * 20 }), i % 2 ? cloth : rose, { shade: 1.4, rim: 0 })
  return (
    stroke(`M0 -14Q${x * 0.2} ${y * 0.4} ${x} ${y}`, cloth[3], 1.6) + stroke(curve(tail, { closed: false }), cloth[3], 2) +
    figure([rod(0, 1, -3, -20, 7), part(circle(-2, -15, 4.4, 3.4), cloth, { shade: 1, rim: 0 }), tail.slice(1).map(bow), body])
  )
}

export const pictures = { kite: { box: [-60, -262, 172, 268], density: 1.5, frames: frames([0, 1, 2, 3, 4, 5, 6, 7], (i) => kite(i / 8)) } }
