// Scenery of the fire caves, all of it: small things for every place, and the large pieces. Origin at the foot.

import { circle, common, curve, edge, figure, limb, minus, move, named, path, soft, still, stroke, turn, union } from '#kit/lib.js'
import { box, brass, dead, hide, iron, large, part, rivets, stone } from './forge.js'

const pipes = (list) => list.map(([x, h, w]) => [
  part(soft([[x - w, 12], [x - w, -h + 4], [x, -h + 9], [x + w, -h + 5], [x + w, 12]], 2), stone, { shade: 5, rim: 3 }),
  part(soft([[x - w, -h + 4], [x - w * 0.3, -h - 3], [x + w, -h + 1], [x + w, -h + 6], [x, -h + 10]], 2), ['#F6EEE6', '#D5C9C8', '#B4A5AB', stone[3]], { shade: 0, rim: 0 }),
])
const link = (x, y, r) => part(move(minus(box(-16, -10, 16, 10, 10), box(-8, -3.4, 8, 3.4, 3.4)), { x, y, r }), iron, { shade: 2, rim: 2 })
const cap = (x, h, w) => [
  part(soft([[x - w * 0.2, 1], [x - w * 0.13, -h], [x + w * 0.13, -h], [x + w * 0.22, 1]], 2), ['#F4EFEA', '#D6CFD2', '#B3AAB4', '#7B7489'], { shade: 2, rim: 0 }),
  part(curve([[x - w * 0.56, -h + 3, 'c'], [x - w * 0.36, -h - w * 0.42], [x + w * 0.08, -h - w * 0.56], [x + w * 0.46, -h - w * 0.28], [x + w * 0.58, -h + 3, 'c'], [x, -h + 6]]), ['#EAF3F4', '#AEC3D0', '#8798B0', '#626C88'], { shade: 3, rim: 2.6, on: path(circle(x - w * 0.1, -h - w * 0.2, w * 0.08) + circle(x + w * 0.2, -h - w * 0.12, w * 0.06), '#F4FBFA') }),
]

const small = {
  stumps: pipes([[-26, 30, 12], [23, 22, 11], [-2, 52, 14]]),
  caps: [cap(-20, 17, 26), cap(25, 11, 20), cap(4, 32, 40)],
  chain: [link(-30, -9, 6), link(28, -10, -16), link(-2, -10, 2), link(-16, -25, -30), link(14, -24, 28)],
  // what crates hang on; it goes up behind whatever is 150 px higher
  hoist: [
    [-52, -90, -128, -166].map((y) => [link(0, y, 90), part(box(-3.4, y + 9, 3.4, y + 29, 3), iron, { shade: 1.6, rim: 1.4 })]),
    part(limb([[15, -9], [19, -22], [0, -32], [-19, -22], [-15, -4], [-3, 2]], [4, 7, 8, 8, 7, 3], 12), iron, { shade: 2, rim: 2 }),
  ],
  // where a cart has to turn round
  buffer: [
    part(soft([[-20, 1], [-10, 1], [4, -30], [-4, -34]], 2), iron, { shade: 2, rim: 2 }),
    part(box(-3, -42, 7, 1, 2), iron, { shade: 2, rim: 2 }),
    part(box(6, -40, 17, -14, 4), brass, { shade: 3, rim: 2 }),
  ],
  lantern: [
    part(limb([[-4, 1], [-5, -84], [6, -112], [30, -112]], [8, 7, 6, 5], 12), iron, { shade: 2, rim: 2 }), part(curve([[-18, 1, 'c'], [-14, -8], [-4, -11], [8, -8], [13, 1, 'c']]), stone, { shade: 3 }),
    { svg: path(circle(30, -82, 34), '#FFF1C8', 'opacity=".22"') + path(circle(30, -82, 23), '#FFF1C8', 'opacity=".34"') + stroke('M30 -112V-98', iron[3], 2.4) },
    part(box(22, -94, 38, -71), ['#FFFFFF', '#FFF1CE', '#F7D6A0', '#94785C'], { rim: 0 }), part(soft([[18, -92], [25, -100], [35, -100], [42, -92]], 2), brass, { shade: 2, rim: 2 }), part(box(19, -74, 41, -68, 2), brass, { shade: 2, rim: 0 }),
  ],
  anvil: [
    part(soft([[-24, 12], [-22, -26], [22, -26], [25, 12]], 3), hide, { on: stroke('M-8 -24V0M8 -24V0', hide[4], 2.4) }),
    part(curve([[-13, -24, 'c'], [-9, -36], [-12, -44, 'c'], [15, -45, 'c'], [11, -35], [16, -24, 'c']]), iron), part(curve([[-46, -56, 'c'], [-22, -59], [32, -61, 'c'], [33, -46, 'c'], [-12, -43], [-30, -48]]), iron, { shade: 4 }),
  ],
  tongs: turn([
    part(limb([[-14, 1], [-8, -52], [4, -86], [-12, -110], [-4, -128]], [7, 7, 8, 8, 5], 18), iron, { shade: 2, rim: 2 }), part(limb([[16, 1], [9, -52], [-4, -86], [14, -110], [4, -130]], [7, 7, 8, 8, 5], 18), iron, { shade: 2, rim: 2 }), part(circle(0, -83, 6), brass, { shade: 2, rim: 0 }),
  ], { r: 8 }),
  shield: turn([
    part(curve([[-46, -108, 'c'], [0, -120], [46, -110, 'c'], [46, -56], [30, -20], [0, 6, 'c'], [-30, -20], [-46, -56]]), iron, { shade: 7, rim: 4 }),
    part(curve([[-34, -98, 'c'], [0, -107], [34, -99, 'c'], [34, -56], [22, -26], [0, -8, 'c'], [-22, -26], [-34, -56]]), hide, { shade: 5, rim: 0, on: path(move(box(-4, -8, 4, 34, 2) + soft([[-20, -20], [10, -20], [20, -14], [20, -8], [10, -4], [-20, -4]], 2), { y: -60, r: 24 }), '#F3DFCB') }),
  ], { r: -9 }),
  lances: [[-26, -4, 150], [0, 3, 164], [25, 7, 146]].map(([x, r, h]) => turn([
    part(box(-3.4, -h + 20, 3.4, 1, 2), hide, { shade: 2, rim: 2 }), part(soft([[-6, -h + 30], [6, -h + 30], [9, -h + 12], [-9, -h + 12]], 2), iron, { shade: 2 }), part(circle(0, -h + 6, 11), hide, { shade: 3 }),
  ], { x, r })).concat([part(box(-46, -74, 48, -66), brass, { shade: 2, on: rivets([[-36, -70], [38, -70]], brass[3]) })]),
  ribs: [
    part(limb([[-58, -3], [-10, -10], [52, -8]], [5, 8, 4], 10), dead, { shade: 2, rim: 2 }), [[-34, 25], [-16, 34], [2, 36], [20, 29], [36, 19]].map(([x, h]) => part(limb([[x, -8], [x - 5, -h * 0.6], [x + 7, -h - 5]], [5, 5, 2], 8), dead, { shade: 1.6, rim: 1.6 })),
    part(curve([[-50, 1, 'c'], [-84, 0], [-96, -10, 'c'], [-84, -24], [-64, -28], [-48, -16]]), dead, { on: path(circle(-68, -15, 4.4), dead[3]) + stroke('M-92 -7l16 -1', dead[3], 2) }), part(soft([[50, -8], [68, -26, 2], [64, -10], [72, 1, 2]], 2), dead, { shade: 2 }),
  ],
  drips: [[-24, 40, 15], [22, 30, 13], [0, 72, 17]].map(([x, h, w]) => part(curve([[x - w, 12, 'c'], [x - w * 0.7, -h * 0.3], [x - w * 0.5, -h * 0.6], [x - w * 0.36, -h * 0.78], [x, -h * 0.84], [x + w * 0.36, -h * 0.78], [x + w * 0.5, -h * 0.6], [x + w * 0.64, -h * 0.34], [x + w, 12, 'c']]), ['#F3F6F0', '#C5CFD0', '#9AAAB4', '#6C7C8E'], { shade: 5, rim: 3.4, on: stroke(`M${x - w * 0.4} ${-h * 0.36}q${w * 0.4} 5 ${w * 0.8} 0`, '#9AAAB4', 2.4) })),
  sprig: [part(limb([[-6, 1], [-10, -28], [6, -50], [0, -74]], [8, 7, 5, 2], 12), dead, { shade: 2, rim: 2 }), part(limb([[-6, -24], [-26, -38], [-30, -54]], [6, 4, 2], 8), dead, { shade: 2, rim: 2 }), [[-11, -14, -80], [4, -40, 60], [-21, -36, 150], [4, -62, -60]].map(([x, y, r]) => part(move(soft([[-5, 2], [5, 2], [3, -7], [-3, -7]], 3), { x, y, r }), dead, { shade: 1, rim: 1.6 }))],
}

/**
 * A hollow in the ground with embers far below: it breaks up what would be a wall. Any size will do, since what is in it
 * repeats every 192 px and its colours change only along the lower edge.
 */
const hollow = (() => {
  const whole = soft([[10, 14, 34], [96, 6, 20], [192, 12, 20], [288, 6, 20], [374, 14, 34], [378, 192, 20], [374, 370, 34], [288, 378, 20], [192, 372, 20], [96, 378, 20], [10, 370, 34], [6, 192, 20]], 20)
  const within = (d) => common(whole, d)
  const all = (list, draw) => union(...[-192, 0, 192].flatMap((dx) => list.map(([x, w, h]) => draw(x + dx, w, h))))
  const glow = (high, colour) => path(within(curve([[-20, 384 - high, 'c'], [0, 384 - high], [48, 376 - high], [96, 384 - high], [144, 392 - high], [192, 384 - high], [240, 376 - high], [288, 384 - high], [336, 392 - high], [384, 384 - high], [404, 384 - high, 'c'], [404, 400, 'c'], [-20, 400, 'c']])), colour)
  const drop = (x, w, h) => curve([[x - w, -4, 'c'], [x - w * 0.5, h * 0.4], [x + w * 0.1, h, 'c'], [x + w * 0.55, h * 0.4], [x + w, -4, 'c']])
  const rise = (x, w, h) => curve([[x - w, 390, 'c'], [x - w * 0.5, 384 - h * 0.5], [x + w * 0.16, 384 - h, 'c'], [x + w * 0.5, 384 - h * 0.44], [x + w, 390, 'c']])
  const above = within(all([[14, 20, 46], [52, 15, 30], [88, 24, 68], [126, 14, 34], [160, 21, 52]], drop))
  const below = within(all([[30, 24, 44], [76, 17, 30], [142, 28, 58], [178, 14, 26]], rise))
  return (
    path(whole, '#4C4461') + glow(48, '#664D64') + glow(37, '#8D5D65') + glow(26, '#BC7766') + glow(14, '#E8A076') +
    path(below, '#544660') + path(above, '#3C3855') + path(edge(above, -2, -3), '#6A5068') +
    path(minus(whole, move(whole, { x: 5, y: 8 })), '#2B304A', 'opacity=".6"') + stroke(whole, '#232940', 4)
  )
})()

/** A sign of iron, its arrow cut out. Origin 44 px above the foot. */
const sign = figure([
  { d: soft([[-4, -8], [4, -8], [5, 44], [-5, 44]], 2), c: ['#DCE7EA', '#8FA2B5', '#64758F', '#262D45'], shade: 3, rim: 2.4 },
  { d: soft([[-36, -36], [20, -38], [41, -21], [22, -4], [-34, -7], [-30, -21]], 4), c: ['#E6D5AC', '#A8906C', '#7D6759', '#3A2E38'], shade: 4, rim: 3.2, on: stroke('M-16 -21H14M5 -29L14 -21L5 -13', '#FFF6DC', 5.4) + path(circle(-25, -29, 1.8), '#3A2E38') },
])

export const pictures = {
  scenery: { box: [-205, -300, 410, 312], frames: named(large, small) },
  hellbackground: { box: [0, 0, 384, 384], slice: [96, 96, 96, 96], frames: still(hollow) },
  flecha: { box: [-46, -46, 94, 94], frames: still(sign) },
}
