// Scenery that gives each level of the green mountains a face: meadow, heights, mine, castle. Origin at the foot.
import { circle, common, curve, edge, limb, move, named, path, soft, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { wayside } from '#kit/wayside.js'
import { cloth, iron, log, part, rock, snow, timber, tuft } from '#kit/weathered.js'

const ice = ['#FFFFFF', '#CBE5EA', '#9CC5D5', '#7399AF']
const pine = ['#CFE3B4', '#8DB894', '#6C9A8C', '#4F7F7B']
const mushroom = (x, h, w, tones = cloth) => [
  part(soft([[x - w * 0.22, 1], [x - w * 0.16, -h], [x + w * 0.16, -h], [x + w * 0.24, 1]], 2), c.cloud, { shade: 2, rim: 0 }),
  part(curve([[x - w * 0.56, -h + 2, 'c'], [x - w * 0.4, -h - w * 0.36], [x + w * 0.06, -h - w * 0.5], [x + w * 0.46, -h - w * 0.26], [x + w * 0.56, -h + 2, 'c'], [x, -h + 4]]), tones, { shade: 3, rim: 2.4, on: path(circle(x - w * 0.1, -h - w * 0.2, w * 0.08) + circle(x + w * 0.2, -h - w * 0.1, w * 0.06), '#FFF6E2') }),
]

const boulder = (cover) => [
  part(curve([[-62, 1, 'c'], [-64, -25], [-44, -52], [-10, -67], [22, -58], [46, -34], [60, -18], [64, 1, 'c']]), rock, { shade: 9, rim: 4.4, on: stroke('M-6 -52l8 14l-6 10M30 -30l-8 9', rock[2], 2.6) }),
  part(curve([[-46, -50], [-28, -64], [-8, -69], [14, -63], [24, -55], [12, -49], [4, -54], [-6, -45], [-18, -52], [-30, -42]]), cover, { shade: 3 }),
]

const meadow = {
  stump: [
    part(curve([[-40, 1, 'c'], [-27, -10], [-25, -38], [-24, -44, 'c'], [24, -46, 'c'], [24, -30], [29, -9], [43, 1, 'c'], [14, -4], [-8, 2]]), timber, { on: stroke('M-12 -30q3 9 0 18M8 -28q-3 8 1 16', timber[2], 2.4) }),
    part(circle(0, -45, 24.5, 8), ['#FFF3D6', '#EBD3AC', '#EBD3AC', timber[3]], { flat: true, on: stroke(circle(1, -45, 14, 4.4) + circle(1, -45, 5, 1.6), timber[2], 1.8) }),
    mushroom(32, 13, 20), mushroom(46, 7, 13),
  ],
  mushrooms: [mushroom(-19, 16, 25), mushroom(6, 31, 40), mushroom(29, 10, 19)],
  milestone: [
    part(soft([[-17, 1, 2], [-21, -58, 3], [4, -66, 5], [19, -54, 3], [21, 1, 2]], 4), rock, { shade: 6, on: stroke('M-9 -38H9M1 -46L9 -38L1 -30', '#FFF9E6', 4.6) + stroke('M-8 -16H10', rock[2], 2.4) }),
    tuft(-19, 0.8), tuft(22, 0.6),
  ],
  cairn: [
    part(curve([[-34, 1, 'c'], [-33, -11], [-14, -18], [12, -17], [31, -11], [33, 1, 'c']]), rock),
    part(curve([[-23, -17], [-20, -30], [0, -34], [20, -29], [22, -17], [0, -13]]), rock), part(curve([[-15, -32], [-10, -43], [5, -45], [15, -37], [13, -30], [0, -28]]), rock), part(curve([[-7, -44], [-5, -54], [4, -56], [9, -48], [5, -42]]), rock, { shade: 2.6 }),
  ],
  boulder: [boulder(c.leaf), tuft(-50), tuft(54, 0.8)],
}

const firs = (x, h, w, white) => {
  const tiers = [0, 1, 2, 3].map((i) => {
    const top = -h + i * h * 0.19
    const low = -h * 0.68 + i * h * 0.2
    const half = w * (0.44 + i * 0.19)
    const d = soft([[x + 5, top, 2], [x + half * 0.6, low - h * 0.05, 2], [x + half, low + 2, 3], [x + half * 0.4, low - 2, 3], [x, low + 6, 3], [x - half * 0.44, low, 3], [x - half, low + 5, 3], [x - half * 0.5, low - h * 0.07, 2]], 3)
    const cap = common(d, curve([[x - w * 2, top - 9, 'c'], [x + w * 2, top - 9, 'c'], [x + half * 0.8, low - h * 0.06], [x + half * 0.2, low - h * 0.1], [x - half * 0.2, low - h * 0.045], [x - half * 0.7, low - h * 0.02], [x - w * 2, low, 'c']]))
    return part(d, pine, { shade: 5, rim: white ? 0 : 3, on: white ? path(cap, snow[1]) + path(edge(cap, -4, -3), snow[2]) : '' })
  })
  return [part(soft([[x - 6, 1], [x - 5, -h * 0.2], [x + 5, -h * 0.2], [x + 7, 1]], 2), timber, { rim: 0 }), tiers.toReversed()]
}
/** A crystal, broken off above so that it doesn't look like a spike. */
const crystal = (x, h, w, r) => {
  const d = soft([[-w / 2, 2], [-w / 2, -h * 0.86], [w * 0.16, -h], [w / 2, -h * 0.8], [w / 2, 2]], 3)
  const top = soft([[-w / 2, -h * 0.86], [w * 0.16, -h], [w / 2, -h * 0.8], [-w * 0.1, -h * 0.7]], 1)
  return turn([part(d, ice, { flat: true, on: path(common(d, `M${-w * 0.1} ${-h}H${w}V6H${-w * 0.1}Z`), ice[2]) + path(top, ice[0]) })], { x, r })
}
const heights = {
  drift: [part(curve([[-74, 1, 'c'], [-58, -9], [-38, -12], [-20, -25], [2, -29], [20, -20], [36, -15], [56, -12], [74, 1, 'c']]), snow, { shade: 7, rim: 0, on: stroke('M-30 -8Q-8 -17 10 -16M22 -7L38 -6', snow[2], 2.6) })],
  crystals: [crystal(-21, 33, 21, -14), crystal(22, 38, 22, 12), crystal(1, 54, 27, -3), crystal(-9, 22, 17, -7), part(curve([[-38, 1, 'c'], [-26, -8], [-8, -6], [8, -11], [26, -7], [38, 1, 'c']]), snow, { rim: 0 })],
  fir: firs(0, 186, 62, true),
  firs: [firs(-34, 118, 42, true), firs(26, 154, 52, true)],
  grass: [[-26, -22, -58], [-12, -16, -44], [2, -30, -66], [16, -18, -50], [28, -24, -40]].map(([x, dx, h]) => part(curve([[x - 5, 1, 'c'], [x - 2, h * 0.5], [x + dx, h, 'c'], [x + 4, h * 0.5], [x + 6, 1, 'c']]), c.leaf, { shade: 2, rim: 2 })),
  post: [
    log(-44, 0, -42, -52, 9), log(44, 0, 42, -50, 9),
    part(limb([[-42, -44], [0, -28], [42, -42]], [5, 5, 5], 12), timber, { shade: 1.6, rim: 1.6 }), part(limb([[-43, -22], [0, -8], [43, -20]], [5, 5, 5], 12), timber, { shade: 1.6, rim: 1.6 }),
  ],
}
const snowedIn = [boulder(snow), heights.drift]

const lamp = (x, y) => [
  { svg: path(circle(x, y + 15, 34), '#FFF1B8', 'opacity=".3"') + path(circle(x, y + 15, 22), '#FFF1B8', 'opacity=".45"') + stroke(`M${x} ${y - 8}V${y}`, iron[3], 2.4) },
  part(soft([[x - 8, y + 4], [x + 8, y + 4], [x + 9, y + 24], [x - 9, y + 24]], 3), ['#FFFFFF', '#FFF3C6', '#FBDD93', '#94785C'], { rim: 0 }),
  part(soft([[x - 12, y + 6], [x - 5, y - 2], [x + 5, y - 2], [x + 12, y + 6]], 2), iron, { shade: 2, rim: 2 }), part(soft([[x - 11, y + 22], [x + 11, y + 22], [x + 10, y + 28], [x - 10, y + 28]], 2), iron, { shade: 2, rim: 0 }),
]
const mine = {
  doorframe: [log(-78, -138, -50, -166, 9), log(78, -138, 50, -166, 9), log(-82, 1, -76, -168, 17), log(82, 1, 76, -168, 17), log(-104, -170, 104, -174, 19), lamp(6, -152)],
  lantern: [log(0, 1, -2, -104, 10), log(-6, -97, 32, -101, 8), lamp(24, -88), part(curve([[-19, 1, 'c'], [-17, -8], [-8, -11], [0, -7], [8, -9], [14, 1, 'c']]), rock, { shade: 3 })],
  ore: [
    log(14, -2, 46, -64, 7), part(move(curve([[-30, 4, 'c'], [-12, -9], [10, -9], [30, 6, 'c'], [10, -1], [-10, -1]]), { x: 46, y: -62, r: 28 }), iron, { shade: 2, rim: 2 }),
    ...[[-27, 20, 0], [23, 17, 0], [-2, 25, -12]].map(([x, r, y]) => part(soft([[x - r, 1], [x - r * 0.9, y - r * 0.5], [x - r * 0.2, y - r], [x + r * 0.7, y - r * 0.8], [x + r, 1]], 4), rock, { on: path(soft([[x - r * 0.3, y - r * 0.5], [x, y - r * 0.64], [x + r * 0.2, y - r * 0.36], [x - r * 0.1, y - r * 0.2]], 1), '#F1D797') })),
  ],
  track: [
    [-48, -16, 16, 48].map((x) => part(soft([[x - 8, -6], [x + 8, -6], [x + 10, 1], [x - 10, 1]], 2), timber, { shade: 2, rim: 0 })),
    part('M-64 -12H64V-6H-64Z', iron, { shade: 2, rim: 2 }),
  ],
  barrel: [part(curve([[-20, 1, 'c'], [-25, -26], [-19, -52, 'c'], [19, -52, 'c'], [25, -26], [20, 1, 'c']]), timber, { shade: 6, on: stroke('M-8 -52Q-11 -26 -8 1M8 -52Q11 -26 8 1', timber[2], 2) }), [-42, -15].map((y) => part(soft([[-24.4, y], [24.4, y], [24.4, y + 7], [-24.4, y + 7]], 2), iron, { shade: 2, rim: 2 }))],
}

const seams = (list) => stroke(list.map(([x, y, w]) => `M${x} ${y}h${w}`).join(''), rock[2], 2.6)
const castle = {
  ruin: [
    part(soft([[-86, 1], [-86, -70], [-62, -72], [-62, -98], [-34, -100], [-34, -126], [4, -128], [6, -104], [30, -96], [34, -58], [58, -50], [62, -26], [84, -20], [88, 1]], 4), rock, {
      shade: 7, rim: 4.4,
      on: seams([[-80, -30, 22], [-48, -16, 26], [-56, -56, 18], [10, -34, 24], [-24, -112, 18], [48, -14, 18], [-4, -76, 20], [-80, -52, 12]]) + path('M-28 -38V-66Q-14 -88 0 -66V-38Z', rock[3]) + path('M-25 -38V-65Q-14 -82 -3 -65V-38Z', '#A9BEBB'),
    }),
    part(curve([[-88, -68], [-74, -75], [-58, -72], [-62, -62], [-70, -66], [-74, -50], [-82, -60]]), c.leaf, { shade: 2 }), tuft(66),
  ],
  arch: [
    part(`M-104 1V-110Q-100 -196 0 -200Q100 -196 104 -110V1H66V-104Q62 -158 0 -162Q-62 -158 -66 -104V1Z`, rock, { shade: 7, rim: 4.4, on: seams([[-102, -32, 34], [-102, -70, 34], [68, -44, 34], [68, -84, 34]]) + stroke('M-98 -128L-64 -120M-78 -166L-50 -140M-32 -194L-22 -160M32 -194L22 -160M78 -166L50 -140M98 -128L64 -120', rock[2], 2.6) }),
    [-85, 85].map((x) => part(soft([[x - 26, -112], [x + 26, -112], [x + 23, -100], [x - 23, -100]], 3), rock, { shade: 3 })), part(soft([[-15, -206], [15, -206], [10, -156], [-10, -156]], 3), rock),
    part(curve([[-106, -96], [-92, -104], [-76, -100], [-78, -84], [-84, -90], [-88, -66], [-94, -84], [-100, -74]]), c.leaf, { shade: 2 }),
  ],
  banner: [
    log(0, 1, 0, -176, 7), part(circle(0, -181, 6), c.cloud, { shade: 2, rim: 0 }), log(-28, -164, 28, -164, 6),
    part(soft([[-24, -161], [24, -161], [23, -76], [0, -92], [-22, -74]], 2), cloth, { shade: 5, on: path('M-11 -108V-128L0 -139L11 -128V-108Z', '#FFF3DC') }),
  ],
  column: [
    part(soft([[-26, 1], [-26, -12], [26, -12], [26, 1]], 3), rock), part(soft([[-18, -11], [-17, -74], [-8, -82], [2, -72], [10, -86], [17, -78], [18, -11]], 3), rock, { shade: 6, on: stroke('M-7 -14V-70M5 -14V-66', rock[2], 2.6) }),
    part(move(soft([[-20, -15], [18, -15], [18, 14], [-22, 14]], 5), { x: 52, y: -13, r: 4 }), rock, { on: stroke('M36 -18L70 -16M36 -7L70 -5', rock[2], 2.6) }), tuft(-30, 0.8), tuft(30, 0.6),
  ],
}

export const pictures = {
  scenery: { box: [-116, -212, 232, 220], frames: named(meadow, heights, { snowedIn }, mine, castle, wayside) },
}
