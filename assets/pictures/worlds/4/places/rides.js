// Moving scenery of the fair: a swing in the shape of the moon, balloons, a paper windmill. Origin at the foot.
import { part } from '#kit/booths.js'
import { pale } from '#kit/fair.js'
import { circle, common, curve, figure, frames, limb, minus, move, path, soft, stroke, turn } from '#kit/lib.js'

const log = (a, b, w = 10) => part(limb([a, [(a[0] + b[0]) / 2 + 2, (a[1] + b[1]) / 2], b], [w, w * 0.9, w * 0.8]), pale.timber, { shade: 2.6, rim: 2.2 })
/** swing: degrees. The moon sleeps in it. */
function swing(r) {
  const top = [0, -196]
  const boat = minus(circle(0, 96, 66, 62), circle(0, 62, 62, 54))
  const rods = stroke('M0 0L-58 86M0 0L58 86', pale.timber[3], 6) + stroke('M0 0L-58 86M0 0L58 86', pale.timber[0], 2.6)
  const seat = common(boat, 'M-80 130H80V170H-80Z')
  const inside = turn([
    { svg: rods },
    part(curve([[-34, 118, 'c'], [-26, 100], [-6, 98], [4, 108], [16, 99], [34, 102], [38, 118, 'c'], [0, 126]]), pale.rose, { shade: 3 }),
    part(boat, ['#FFFFFF', '#F2FBF2', '#B9D9DC', pale.lilac[3]], { shade: 5, rim: 3.4, on: path(seat, '#CFE9E2') + stroke('M-20 134q5 5 10 1M12 135q5 4 10 -1', pale.mint[3], 2.6) }),
  ], { x: top[0], y: top[1], r })
  return figure([log([-92, 0], [-6, -200]), log([92, 0], [6, -200]), part(limb([[-50, -92], [0, -96], [50, -92]], [7, 7, 7]), pale.timber, { shade: 2, rim: 2 }), inside, part(circle(...top, 11), pale.cream, { shade: 3 })])
}

/** Three balloons on a peg; t: 0 to 1. */
function balloons(t) {
  const one = (x, y, r, tones, phase) => {
    const a = (t + phase) * Math.PI * 2
    const [bx, by] = [x + Math.sin(a) * 3.4, y + Math.cos(a) * 2.6]
    const lean = x * 0.24 + Math.sin(a) * 3
    return [
      { svg: stroke(`M0 -8Q${bx * 0.3} ${by * 0.5} ${bx - lean * 0.3} ${by + r * 1.24}`, pale.timber[3], 1.8) },
      turn([part(soft([[-4, r * 1.3], [0, r * 1.06], [4, r * 1.3]], 1), tones, { shade: 0, rim: 0 }), part(curve([[0, -r * 1.1], [r * 0.86, -r * 0.62], [r * 0.94, r * 0.14], [0, r * 1.12], [-r * 0.94, r * 0.14], [-r * 0.86, -r * 0.62]]), tones, { shade: r * 0.2, rim: 3, on: path(move(circle(0, 0, r * 0.2, r * 0.3), { x: -r * 0.42, y: -r * 0.5, r: 24 }), '#FFFFFF', 'opacity=".8"') })], { x: bx, y: by, r: lean }),
    ]
  }
  return figure([one(27, -104, 22, pale.lilac, 0.3), one(-28, -112, 23, pale.mint, 0.6), one(2, -140, 25, pale.rose, 0), part(soft([[-4, 1], [-3, -14], [4, -15], [5, 1]], 2), pale.timber, { shade: 2, rim: 1.6 })])
}

/** A windmill of folded paper. */
function windmill(r) {
  const vane = (n) => turn([part(soft([[0, 0, 1], [0, -30, 2], [19, -21, 5], [13, -6, 3]], 2), n % 2 ? pale.mint : pale.rose, { shade: 3, rim: 2 })], { x: 0, y: -62, r: r + n * 90 })
  return figure([part(limb([[0, 1], [-1, -30], [0, -60]], [5, 4, 4]), pale.timber, { shade: 1.6, rim: 1.6 }), [0, 1, 2, 3].map(vane), part(circle(0, -62, 4.4), pale.cream, { shade: 1, rim: 0 })])
}

const around = (count) => Array.from({ length: count }, (_, i) => i / count)
export const pictures = {
  moonswing: { box: [-106, -214, 212, 222], density: 1.5, frames: frames(around(12), (t) => swing(15 * Math.sin(t * Math.PI * 2))) },
  balloons: { box: [-64, -176, 128, 184], frames: frames(around(8), balloons) },
  windmill: { box: [-36, -98, 72, 106], frames: frames(around(8).map((t) => t * 180), windmill) },
}
