// A wind wheel that pumps the mine dry. The tower's origin is its foot, the wheel's is its hub.
import { circle, curve, figure, frames, soft, still, stroke, turn } from '#kit/lib.js'
import { iron, log, part, rock, timber } from '#kit/weathered.js'

const HUB = -450
const BLADES = 8
const canvas = ['#FFF9E6', '#F0DFBF', '#CDB59C', '#8F766B']

const tower = figure([
  log(0, 0, 0, HUB + 10, 8),
  ...[[-10, -78, -130, 66], [-130, -66, -250, 52], [-250, -52, -350, 40]].flatMap(([low, left, high, right]) => [
    log(left, low, right, high, 7), log(-left, low, -right, high, 7),
  ]),
  log(-82, 1, -22, HUB + 12, 14), log(82, 1, 22, HUB + 12, 14),
  [-130, -250, -350].map((y, i) => log(-78 + i * 13, y, 78 - i * 13, y - 2, 10)),
  part(soft([[-34, HUB + 22], [-30, HUB - 16], [0, HUB - 36], [30, HUB - 16], [34, HUB + 22]], 4), timber),
  [-84, 84].map((x) => part(curve([[x - 24, 1, 'c'], [x - 18, -12], [x, -17], [x + 17, -11], [x + 24, 1, 'c']]), rock)),
])

const blade = (r) => turn([
  log(0, 0, 0, -122, 6),
  part(soft([[3, -30], [20, -36], [38, -112], [3, -120]], 4), canvas, { shade: 5, on: stroke('M4 -58L24 -60M4 -88L31 -90', canvas[2], 2.4) }),
], { r })

const wheel = (r) => figure([
  Array.from({ length: BLADES }, (_, i) => blade(r + (i * 360) / BLADES)),
  part(circle(0, 0, 15), iron, { shade: 3 }),
])

export const pictures = {
  stilts: { box: [-116, HUB - 44, 232, 52 - HUB], density: 1.5, frames: still(tower) },
  windmill: { box: [-132, -132, 264, 264], density: 1.5, frames: frames([0, 1, 2, 3, 4, 5, 6, 7].map((i) => (i * 360) / BLADES / 8), wheel) },
}
