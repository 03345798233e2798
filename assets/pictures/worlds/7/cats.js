// Cats in the rain.
import { circle, curve, figure, frames, group, limb, path, soft, stroke } from '#kit/lib.js'
import { balls } from '../../player/ball.js'

const fur = ['#8FA4E0', '#3A3F7C', '#2A2D62', '#191A44']
const soft2 = { out: 1.6, inner: 2 }
/** It sits with its back to the weather. tail: how far it has swung; eyes: 0 shut .. 1; up: it breathes. */
function cat({ tail, eyes, up = 0, ear = 0, paw = 0 }) {
  const body = curve([[-17, 0, 'c'], [-21, -12], [-16, -30 - up], [-4, -38 - up], [9, -34 - up], [19, -18], [21, 0, 'c']])
  const head = curve([[-26, -46 - up], [-27, -60 - up, 'c'], [-17, -58 - up], [-7, -58 - up], [1, -62 - up - ear, 'c'], [3, -47 - up], [-2, -38 - up], [-12, -35 - up], [-22, -38 - up]])
  const eye = (x) => (eyes ? path(circle(x, -47 - up, 3.4, 4 * eyes), '#FFE9A0') + path(circle(x - 0.6, -47 - up, 1.3, 3 * eyes), '#191A44') : stroke(`M${x - 3.4} ${-47 - up}q3.4 2.6 6.8 0`, fur[0], 1.8))
  return figure([
    { d: limb([[14, -4], [30, -3], [36 + tail * 4, -14], [31 + tail * 9, -28], [38 + tail * 12, -36]], [9, 8, 7.4, 6.4, 5], 12), c: fur, shade: 2, rim: 2, ...soft2 },
    { d: body, c: fur, shade: 5, rim: 3.4, ...soft2, on: stroke('M-9 -2v-9M-1 -2v-9', fur[3], 2) },
    paw ? { d: limb([[-12, -20], [-24, -17], [-36 - 6 * paw, -12 - 9 * paw]], [9, 8, 10], 8), c: fur, shade: 2, rim: 2, ...soft2 } : [],
    { d: head, c: fur, shade: 3, rim: 3, ...soft2, on: eye(-18) + eye(-7) + path(soft([[-14, -43 - up], [-11, -43 - up], [-12.5, -41 - up]], 0.5), '#E8A8C8') },
  ])
}

const sits = [{ tail: 0, eyes: 1 }, { tail: 0.5, eyes: 1, up: 0.6 }, { tail: 1, eyes: 0, up: 1 }, { tail: 0.5, eyes: 0, up: 0.6 }, { tail: 0, eyes: 1, ear: 3 }, { tail: -0.5, eyes: 1 }]
/** A cat that has found a ball. It rolls the ball under a paw, and then throws it. */
const plays = ({ tail, ...pose }) => group(balls['0.0'], { x: -42 - 7 * tail, y: -12, r: -40 * tail, s: 0.13 }) + cat({ ...pose, tail, eyes: 1, paw: 0.4 + tail })

export const pictures = {
  cat: { box: [-32, -68, 90, 72], frames: frames(sits, cat) },
  playful: { box: [-66, -68, 124, 72], frames: { ...frames(sits, plays), '1.0': cat({ tail: 1, eyes: 1, ear: 3, paw: 2 }), '1.1': cat(sits[0]) } },
}
