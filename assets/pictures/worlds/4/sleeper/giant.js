// A giant asleep: feet with toes that twitch, a hand, and a head that snores. Origin at the foot.
import { part } from '#kit/booths.js'
import { pale } from '#kit/fair.js'
import { circle, common, curve, figure, frames, limb, move, path, soft, still, stroke, turn, union } from '#kit/lib.js'

const skin = ['#FFEDEF', '#E9C6D8', '#C59BC2', '#7A5C9E']
/** curl: how far each toe is drawn in. */
const sole = (x, r, s, curl) => turn([
  [[-38, -150, 15, 19], [-13, -164, 14, 18], [10, -164, 12, 16], [30, -155, 11, 14], [46, -140, 10, 12]].map(([a, b, rx, ry], i) => part(circle(a, b + curl[i], rx, ry), skin, { shade: 4 })),
  part(curve([[-44, 0], [-42, -40], [-54, -90], [-50, -134], [-10, -146], [36, -138], [52, -108], [40, -60], [38, 0], [0, 10]]), skin, { shade: 8, on: path(circle(-8, -112, 40, 22), skin[0], 'opacity=".7"') + path(circle(0, -18, 28, 20), skin[0], 'opacity=".7"') }),
], { x, r, sx: s, sy: 1 })
const calm = [0, 0, 0, 0, 0]
const feet = (curl) => figure([sole(66, 12, -1, calm), sole(-54, -9, 1, curl)])
const stripes = (d, at) => at.map((x) => path(common(d, soft([[x, -120], [x + 22, -120], [x + 14, 40], [x - 8, 40]], 2)), pale.cream[1], 'opacity=".7"')).join('')
const sleeve = common(limb([[146, -50], [230, -64], [320, -46], [380, 30]], [64, 78, 84, 90], 14), 'M100 -200H500V16H100Z')
const hand = [
  part(sleeve, pale.mint, { shade: 9, rim: 4, on: stripes(sleeve, [190, 240, 290, 340]) }),
  [[58, -6], [32, 2], [4, 5], [-24, 3]].map(([x, y]) => part(limb([[x - 4, -40], [x, -14], [x - 2, y + 12]], [26, 26, 22], 10), skin, { shade: 4 })),
  part(curve([[-44, -54], [-20, -74], [30, -76], [90, -62], [150, -70], [152, -20], [96, -18], [66, -20], [20, -14], [-30, -20]]), skin, { shade: 7 }),
  part(limb([[142, -86], [148, -46], [144, -6]], [34, 36, 34], 10), pale.cream, { shade: 6 }),
]
const hood = curve([[-124, -214, 'c'], [-96, -286], [-10, -330], [90, -322], [190, -272], [236, -190, 'c'], [214, -176, 'c'], [168, -214], [118, -232, 'c'], [0, -258]])
const head = [
  part(soft([[-236, -120], [-210, -164], [210, -176], [250, -130], [240, 4], [-230, 4]], 40), pale.cream, { shade: 12, rim: 5 }),
  part(circle(-132, -134, 26, 36), skin, { shade: 6 }),
  part(curve([[-136, -150], [-118, -232], [0, -268], [116, -240], [142, -150], [126, -50], [60, 4], [-60, 4], [-120, -50]]), skin, { shade: 14, rim: 6, on:
    path(circle(-84, -96, 30, 20), '#F2A9C4', 'opacity=".55"') + path(circle(92, -100, 30, 20), '#F2A9C4', 'opacity=".55"') +
    stroke('M-92 -152q32 26 64 0M28 -156q32 26 64 0M-84 -142l-8 10M-60 -138v12M-36 -142l8 10M36 -146l-8 10M60 -142v12M84 -146l8 10', skin[3], 6) }),
  part(hood, pale.mint, { shade: 12, rim: 6, on: [-70, 0, 70, 140].map((x) => path(common(hood, soft([[x, -340], [x + 30, -340], [x + 50, -170], [x + 14, -170]], 4)), pale.cream[1], 'opacity=".7"')).join('') }),
  part(limb([[-134, -206], [-70, -246], [0, -256], [70, -248], [130, -214]], [36, 40, 42, 40, 36], 12), pale.cream, { shade: 8, rim: 5 }),
  part(circle(226, -172, 28), pale.cream, { shade: 8, rim: 5 }),
]
/** open: 0 breathed in .. 1 breathed out. */
function snore(open) {
  const mouth = circle(4, -50, 42 + open * 14, 38 + open * 12)
  const lift = open * 9
  const half = (s) => part(curve([[s * -2, -86, 'c'], [s * 34, -94 - lift * 0.3], [s * 80, -82 - lift], [s * 112, -56 - lift * 2, 'c'], [s * 84, -52 - lift], [s * 40, -54 - lift * 0.4], [s * -2, -66, 'c']]), pale.cream, { shade: 6 })
  return figure([
    { svg: path(mouth, '#4A2358') + path(common(mouth, circle(4, -2 + open * 8, 40, 26)), '#D9789F') + stroke(mouth, skin[3], 5) },
    half(1), half(-1),
    part(circle(2, -112 - open * 2, 36 + open * 2, 30 + open * 2), ['#FFE3E6', '#F0AFC6', '#CC86B0', skin[3]], { shade: 8 }),
  ])
}
/** The lower end of his throat, in the ceiling of a room: 44 px high. */
const throat = [
  part(curve([[-74, -46, 'c'], [-72, -26], [-58, -8], [0, 0], [58, -8], [72, -26], [74, -46, 'c']]), ['#FFC9DA', '#E58FB0', '#B9618F', skin[3]], { shade: 6, rim: 4, on: path(circle(0, -16, 44, 11), '#4A2358') }),
  part(curve([[-6, -46, 'c'], [-5, -24], [-10, -10], [0, 0], [10, -10], [5, -24], [6, -46, 'c']]), ['#FFD9E4', '#F08CAE', '#C25F90', skin[3]], { shade: 3, rim: 2 }),
]
/** Letters that rise out of a dream; t: 0 to 1. */
function zzz(t) {
  const one = (at) => {
    const [s, x] = [0.5 + at * 0.8, at * 74 + Math.sin(at * 9) * 9]
    const y = -at * 116
    const z = soft([[-17, -20], [17, -20], [17, -11], [-3, 11], [18, 11], [18, 21], [-18, 21], [-18, 12], [2, -10], [-17, -10]], 2)
    const fade = Math.min(1, at * 5, (1 - at) * 3)
    return `<g opacity="${fade.toFixed(2)}">${figure(turn([part(z, pale.cream, { shade: 4, rim: 2 })], { x, y, r: Math.sin(at * 12) * 10, s }))}</g>`
  }
  return [0, 1, 2].map((i) => one((t + i) / 3)).join('')
}

/** His dream: one sheep after the other leaps over a fence. at: 0 to 1, its way across. */
function dream(at) {
  const cloud = union(...[[-84, 4, 42], [-44, -30, 44], [8, -40, 48], [58, -24, 44], [92, 8, 38], [50, 30, 40], [0, 36, 42], [-48, 30, 40]].map(([x, y, r]) => circle(x, y, r)))
  const inside = (d) => common(move(cloud, { s: 0.9 }), d)
  const sheep = (t) => {
    const x = -84 + t * 160
    const leap = Math.max(0, 1 - ((x - 4) / 58) ** 2)
    const y = 28 - leap * 52
    const wool = union(circle(x - 11, y, 11), circle(x, y - 5, 13), circle(x + 11, y, 11), circle(x, y + 4, 12))
    const legs = [-10, -3, 5, 12].map((dx) => `M${x + dx} ${y + 8}l${dx * leap * 0.7} ${12 - leap * 3}`).join('')
    const fade = Math.min(1, t * 7, (1 - t) * 7).toFixed(2)
    return `<g opacity="${fade}">${stroke(legs, pale.lilac[3], 4)}${path(wool, '#FFFFFF')}${path(circle(x + 19, y - 7, 7, 8), pale.lilac[3])}</g>`
  }
  const hill = path(inside(curve([[-160, 44, 'c'], [-60, 38], [40, 42], [160, 36, 'c'], [160, 100, 'c'], [-160, 100, 'c']])), pale.mint[1])
  const fence = stroke('M-8 42V10M16 42V10M-16 18H24M-16 30H24', pale.timber[2], 5)
  return figure([
    part(cloud, pale.cream, { shade: 7, rim: 4, on: path(move(cloud, { s: 0.9 }), '#B9A8E4') + hill + fence + [at, at + 0.5].map((t) => sheep(t % 1)).join('') }),
    part(circle(122, 62, 13, 11), pale.cream, { shade: 3 }), part(circle(150, 84, 8, 7), pale.cream, { shade: 2 }),
  ])
}

/** His slippers, as long as a boat. */
const slipper = (x, s) => {
  const sole = soft([[-92, -16], [96, -16], [98, 1], [-94, 1]], 8)
  const upper = curve([[-92, -14, 'c'], [-96, -44], [-84, -62, 'c'], [-52, -30], [-14, -30, 'c'], [8, -70], [52, -72], [88, -46], [96, -14, 'c']])
  return turn([
    part(upper, pale.mint, { shade: 8, rim: 4, on: [20, 52, 82].map((at) => path(common(upper, soft([[at, -90], [at + 15, -90], [at + 8, 0], [at - 7, 0]], 2)), pale.cream[1], 'opacity=".7"')).join('') }),
    part(limb([[-14, -30], [-2, -52], [14, -68]], [17, 20, 17], 8), pale.cream, { shade: 3 }),
    part(circle(52, -72, 17), pale.cream, { shade: 4 }),
    part(sole, pale.timber, { shade: 4 }),
  ], { x, sx: s, sy: 1 })
}

/** The book over which he fell asleep. */
const book = (() => {
  const page = (k) => curve([[0, -8, 'c'], [k * 18, -24], [k * 48, -24], [k * 70, -12, 'c'], [k * 64, 0, 'c'], [k * 40, -8], [k * 18, -8], [0, 2, 'c']])
  const lines = (k) => stroke(`M${k * 18} -19Q${k * 40} -21 ${k * 60} -13M${k * 16} -13Q${k * 38} -16 ${k * 56} -9`, pale.lilac[1], 2)
  return figure([
    part(soft([[-78, -10], [0, 0], [78, -10], [70, 4], [0, 6], [-70, 4]], 4), pale.rose, { shade: 4 }),
    [-1, 1].map((k) => part(page(k), pale.cream, { shade: 3, on: lines(k) })),
  ])
})()

const box = [-270, -350, 690, 396]
export const pictures = {
  book: { box: [-80, -60, 160, 68], frames: { '0.0': book } },
  dream: { box: [-136, -96, 300, 196], density: 1.5, frames: frames([0, 1, 2, 3, 4, 5, 6, 7].map((i) => i / 16), dream) },
  slippers: { box: [-210, -100, 420, 108], frames: { '0.0': figure([slipper(-96, 1), slipper(104, 1)]) } },
  'sleeper feet': { box, density: 1.5, frames: frames([calm, [8, 0, 0, 0, 0], [2, 8, 4, 0, 0], [0, 2, 8, 7, 4]], feet) },
  'sleeper hand': { box, density: 1.5, frames: still(figure(hand)) },
  'sleeper head': { box, density: 1.5, frames: still(figure(head)) },
  'sleeper throat': { box: [-90, -60, 180, 72], density: 1.5, frames: still(figure(throat)) },
  snore: { box: [-130, -160, 264, 176], density: 1.5, frames: frames([0, 0.35, 0.75, 1, 0.75, 0.35], snore) },
  zzz: { box: [-30, -160, 150, 190], frames: frames([0, 1, 2, 3, 4, 5, 6, 7].map((i) => i / 8), zzz), density: 1.5 },
}
