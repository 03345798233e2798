// The touch buttons where thumbs rest. The title shows them, too.

import { circle, curve, group, path, soft, still, stroke } from '#kit/lib.js'
import { cream, slate } from '#kit/signs.js'

const ring = circle(0, 0, 53)
/** 116 px, and like glass: what runs behind a button is seen through it. Dark lines keep it clear on snow. */
const touch = (icon) => path(ring, slate, 'opacity=".2"') + stroke(ring, slate, 10, 'opacity=".5"') + stroke(ring, cream, 4, 'opacity=".85"') + group(icon, { s: 0.8 })
const sign = (d, more = '') => `<g opacity=".85">${stroke(d, slate, 10, 'opacity=".75"') + path(d, cream) + more}</g>`
const arrow = (r) => group(sign(soft([[-30, 0], [4, -30], [4, -13], [30, -13], [30, 13], [4, 13], [4, 30]], 6)), { r })
/** Between the rails of a ladder. */
const rails = sign(soft([[-36, -34], [-28, -34], [-28, 34], [-36, 34]], 3) + soft([[28, -34], [36, -34], [36, 34], [28, 34]], 3))
const climb = (r) => rails + group(arrow(r), { s: 0.8 })
const tail = curve([[-40, 2, 'c'], [6, -20], [10, 20]])
const pad = (icon) => ({ box: [-60, -60, 120, 120], frames: still(touch(icon)) })

export const pictures = {
  /** A plate under two buttons. */
  ArrowButtonsBg: { box: [0, 0, 160, 144], slice: [74, 71, 74, 71], fits: [0, 0, 160, 144], frames: still(path('M72 0H88Q160 0 160 72Q160 144 88 144H72Q0 144 0 72Q0 0 72 0Z', '#12394D')) },
  LeftButton: pad(arrow(0)),
  RightButton: pad(arrow(180)),
  upbtn: pad(climb(90)),
  downbtn: pad(climb(-90)),
  // A hop: up from the ground, over, and down.
  JumpButton: pad(sign(soft([[0, -36], [25, -8], [10, -8], [10, 14], [-10, 14], [-10, -8], [-25, -8]], 6) + soft([[-32, 24], [32, 24], [32, 33], [-32, 33]], 4))),
  shoot: pad(sign(tail + circle(12, 0, 24), path(tail, '#8FB3C0') + path(circle(12, 0, 24), cream) + stroke('M3 -16Q12 0 3 16M21 -16Q12 0 21 16', '#C9483F', 4.5))),
}
