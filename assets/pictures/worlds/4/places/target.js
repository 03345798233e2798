// The target at the top of the shooting range: a bull's-eye in a nightcap that would rather sleep. Origin in its middle,
// 100 px above the floor.
import { badge } from '#kit/badge.js'
import { turf, wood } from '#kit/fair.js'
import { circle, common, curve, edge, figure, frames, limb, minus, path, soft, spark, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const red = ['#FFB59A', '#EF5A4C', '#B93653', '#571A38']
const R = 76

/** lids: 0 wide open .. 1 shut; look: where it looks; mouth by name. */
function face({ lids = [0.5, 0.5], look = [-0.5, 0.1], mouth = 'smug', dizzy }) {
  const eye = (x, y, rx, ry, lid) => {
    const ball = circle(x, y, rx, ry)
    if (dizzy) return path(ball, '#FFFDF4') + stroke(ball, red[3], 3) + stroke(`M${x} ${y}q4 -3 5 2q0 6 -7 5q-8 -2 -6 -10q4 -8 13 -5`, red[3], 2.6)
    const low = y - ry + ry * 2 * lid
    const cover = common(ball, curve([[x - rx - 4, y - ry - 6, 'c'], [x + rx + 4, y - ry - 6, 'c'], [x + rx + 4, low - 1, 'c'], [x, low + (lid > 0.9 ? 3 : 1)], [x - rx - 4, low + 2, 'c']]))
    const seen = lid > 0.9 ? '' : path(minus(common(ball, circle(x + look[0] * rx * 0.55, y + look[1] * ry + 2, rx * 0.5, ry * 0.56)), cover), '#3A1836') + path(minus(circle(x + look[0] * rx * 0.55 - 2.4, y + look[1] * ry - 2, 2.6, 3), cover), '#FFFFFF')
    return path(ball, '#FFFDF4') + seen + path(cover, '#C9A5DC') + path(common(cover, edge(ball, 3, 3)), '#EAD5F2') + stroke(ball, red[3], 3) + (lid > 0.9 ? stroke(`M${x - rx + 4} ${y + 5}Q${x} ${y + 14} ${x + rx - 4} ${y + 5}`, red[3], 3.4) : stroke(cover, red[3], 2.6))
  }
  const mouths = {
    smug: stroke('M-26 33Q-6 46 25 30M-29 30l5 6', red[3], 4.4),
    tongue: path(curve([[-22, 31, 'c'], [0, 36], [24, 29, 'c'], [16, 42], [-10, 44]]), '#6B1B3A') + path(curve([[-12, 37, 'c'], [6, 37, 'c'], [8, 52], [-2, 58], [-12, 52]]), '#F2799F') + stroke('M-3 40L-2 50', '#BF4A7C', 2.4) + stroke('M-26 29Q0 41 28 27', red[3], 4),
    yawn: path(circle(0, 42, 14, 13), '#6B1B3A') + path(common(circle(0, 42, 14, 13), circle(1, 52, 11, 8)), '#F2799F') + stroke(circle(0, 42, 14, 13), red[3], 3.4),
    ouch: path(soft([[-22, 34], [-12, 30], [-3, 35], [7, 30], [18, 35], [22, 44], [10, 47], [0, 43], [-10, 48], [-21, 44]], 3), '#6B1B3A') + stroke(soft([[-22, 34], [-12, 30], [-3, 35], [7, 30], [18, 35], [22, 44], [10, 47], [0, 43], [-10, 48], [-21, 44]], 3), red[3], 3),
  }
  return eye(-23, -20, 17, 19, lids[0]) + eye(21, -21, 15.5, 18, lids[1]) + mouths[mouth]
}

function target({ tilt = 0, squash = 1, flop = 0, ...more }) {
  const ring = (r, colour) => path(circle(0, 0, r), colour)
  const disc = circle(0, 0, R)
  const rings = ring(R, red[1]) + ring(R * 0.8, '#FFF3DE') + ring(R * 0.6, red[1]) + ring(R * 0.4, '#FFF3DE')
  const light = path(edge(disc, -8, -9), '#6A2A62', 'opacity=".32"') + path(edge(disc, 5, 5), '#FFE9D6', 'opacity=".85"')
  const nose = path(circle(-2, 6, 15), c.gold[1]) + path(edge(circle(-2, 6, 15), -4, -4.4), c.gold[2]) + path(circle(-7, 0, 4.6, 3.4), '#FFFFFF') + stroke(circle(-2, 6, 15), red[3], 3)
  // the nightcap hangs over to one side and ends in a ball
  const tip = [74 + flop * 0.6, -70 + flop]
  const band = { d: limb([[-47, -61], [-24, -77], [4, -82], [32, -73], [50, -58]], [15, 17, 18, 17, 15], 10), c: c.cream, shade: 4, rim: 3 }
  const hood = curve([[-42, -66, 'c'], [-34, -96], [-6, -116], [30, -114], [60, -98 + flop * 0.3], [tip[0] + 6, tip[1] - 10, 'c'], [tip[0] - 8, tip[1] - 2, 'c'], [56, -80 + flop * 0.2], [44, -62, 'c'], [4, -80]])
  const stripes = [[-30, -10], [-2, 14], [26, 40]].map(([a, b]) => common(hood, curve([[a, -130, 'c'], [b, -130, 'c'], [b + 12, -92], [b - 2, -56, 'c'], [a - 4, -56, 'c'], [a + 10, -92]]))).join('')
  const sleepy = [
    { d: hood, c: turf, shade: 6, rim: 4, on: path(stripes, '#F3FFF6', 'opacity=".55"') },
    { d: circle(...tip, 12), c: c.cream, shade: 4, rim: 3 }, band,
  ]
  const whole = turn([
    { d: circle(8, 3, R), c: wood, shade: 0, rim: 0 },
    { d: disc, c: red, flat: true, on: rings + light + face(more) + nose },
    sleepy,
  ], { x: 0, y: 8 + (1 - squash) * R, r: tilt, sx: 2 - squash, sy: squash })
  // the cradle it rocks on
  const cradle = [
    { d: limb([[-74, 75], [-40, 90], [0, 93.5], [40, 90], [74, 75]], [9, 12, 13, 12, 9], 12), c: wood, shade: 4, rim: 3 },
    { d: soft([[-58, 38], [-42, 38], [-34, 87], [-54, 87]], 5), c: wood, shade: 4, rim: 3, on: path(circle(-46, 57, 4), wood[0]) },
    { d: soft([[58, 38], [44, 38], [34, 87], [54, 87]], 5), c: wood, shade: 4, rim: 3, on: path(circle(47, 57, 4), wood[0]) },
  ]
  return figure([whole, turn(cradle, { r: tilt * 0.5, y: 0 })])
}

export const pictures = {
  NewObject9Face: badge('target', target({ lids: [0.3, 0.62], tilt: -2, look: [-0.8, 0.1] }), 8, -24, 98),
  NewObject9: {
    box: [-100, -120, 204, 224],
    frames: {
      ...frames([
        { lids: [0.55, 0.55] },
        { lids: [0.62, 0.62], tilt: 2, squash: 1.01, flop: -2 },
        { lids: [1, 1], tilt: 3, squash: 1.02, flop: -4, mouth: 'yawn' },
        { lids: [1, 1], tilt: 0, flop: 3 },
        { lids: [0.3, 0.62], tilt: -2, look: [-0.8, 0.1] },
        { lids: [0.3, 0.3], tilt: -3, look: [-0.8, 0.1], mouth: 'tongue', flop: 2 },
      ], target),
      '1.0': target({ lids: [0, 0], look: [0, 0], tilt: 9, squash: 0.92, flop: -24, mouth: 'ouch' }) + spark(-84, -34, 14, c.gold[0]),
      '1.1': target({ lids: [1, 1], tilt: -5, squash: 1.03, flop: 8, mouth: 'ouch' }),
      '2.0': target({ dizzy: true, tilt: 7, flop: 10, mouth: 'ouch' }),
      '2.1': target({ dizzy: true, tilt: -7, flop: -4, mouth: 'ouch' }),
    },
  },
}
