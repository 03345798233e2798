// Iron horns that cough up iron balls, to the left. Before each shot a red-hot lump travels through the horn.
import { plate } from '#kit/danger.js'
import { circle, common, curve, edge, figure, limb, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const iron = ['#C3D0D6', '#64748A', '#434F69', '#20263D']
const hot = ['#FFC9A3', '#EC5138', '#B12F40', '#551528']
const floor = 44 // below the muzzle

/** Half the horn's width x px behind its mouth: a flared bell, a throat, a belly. */
const girth = (x) => 15 + 15 * Math.exp(-((x / 13) ** 2)) + 9 * Math.exp(-(((x - 74) / 30) ** 2))

/** lump: how far behind the mouth the ball is; heat 0..1. */
function horn(rings, { lump, heat = 0, squeeze = 0, wall, light = 0.3 }) {
  const back = squeeze * 7
  const half = (x) => girth(x) + (lump === undefined ? 0 : 9 * Math.exp(-(((x - lump) / 15) ** 2))) + squeeze * 3 * Math.exp(-(((x - 50) / 30) ** 2))
  const along = [0, 5, 11, 18, 26, 35, 45, 55, 65, 75, 85]
  const at = (x) => back + x * (1 - squeeze * 0.08)
  const body = curve([...along.map((x) => [at(x), -half(x)]), [at(97), -17], [at(102), 0], [at(97), 17], ...along.toReversed().map((x) => [at(x), half(x)])])
  const ring = (x) => {
    const h = half(x) + 2.6
    return { d: soft([[at(x) - 4.4, -h], [at(x) + 4.4, -h], [at(x) + 4.4, h], [at(x) - 4.4, h]], 3), c: hot, shade: 3, rim: 2 }
  }
  const places = { 1: [58], 2: [46, 66], 3: [38, 56, 74], 4: [32, 47, 62, 77], 5: [27, 40, 53, 66, 79] }[rings]
  const glow = lump === undefined ? '' : [[19, '#B5394A'], [14, '#F0603C'], [8, '#FFC072']].map(([r, colour]) => path(common(body, circle(at(lump), 0, r, r * 1.45)), colour)).join('')
  const mouth = circle(back, 0, 9, half(0))
  const throat = circle(back + 0.6, 0, 5.4, 23.6)
  const pit = heat > 0.9 ? '#FFE7B0' : heat > 0.4 ? '#FF8A3C' : '#4A1A2C'
  const curl = { d: limb([[at(94), 4], [at(111), -6], [at(113), -25], [at(102), -33]], [15, 13, 10, 7], 9), c: iron, shade: 3, rim: 2.4 }
  return [
    !wall && curl,
    plate(body, light, { more: glow, shade: 8, rim: 4.4 }),
    places.map(ring),
    { d: mouth, c: iron, shade: 0, rim: 3, on: path(throat, pit) + (heat ? path(circle(back + 1.4, 0, 3, 15), '#FFF6DC') : path(edge(throat, 2.4, 2), '#2A1226')) },
  ]
}

/** A block of stone with a saddle of wood, for cannons that are solid. */
const block = [
  { d: soft([[22, 26, 4], [100, 26, 4], [104, floor, 2], [18, floor, 2]], 3), c: c.stone, shade: 5, rim: 3.4, on: stroke('M62 27V34M40 35H82M48 36V44M78 36V44', c.stone[2], 2.4) },
  { d: soft([[30, 8, 4], [42, 14, 6], [82, 14, 6], [96, 6, 4], [92, 28, 3], [34, 28, 3]], 3), c: c.wood, shade: 4, rim: 0 },
]
/** The hole in the wall from which a cannon looks out. */
const socket = [
  { d: circle(82, 0, 40), c: ['#E6DFC8', '#B4AD9F', '#8B8A8C', '#565667'], shade: 6, rim: 3.6, on: [20, 80, 140, 200, 260, 320].map((deg) => path(circle(82 + 34.5 * Math.cos((deg * Math.PI) / 180), 34.5 * Math.sin((deg * Math.PI) / 180), 2.6), '#565667')).join('') },
  { d: circle(82, 0, 28.5), c: ['#3A3346', '#2C2638', '#2C2638', '#3C3A4A'], flat: true },
]

const burst = (r, k, colour) => {
  const points = []
  for (let i = 0; i < 14; i++) {
    const a = Math.PI + ((i - 6.5) / 14) * Math.PI * 2
    const far = (i % 2 ? 0.52 : 1) * r * (0.62 + 0.38 * Math.abs(Math.cos(a)))
    points.push([-29 * k + Math.cos(a) * far * 1.1, Math.sin(a) * far, 1])
  }
  return path(soft(points, 1), colour)
}
const flash = burst(44, 1, hot[3]) + burst(38.5, 1, hot[1]) + burst(29, 0.94, '#FFB14D') + burst(18, 0.8, '#FFF6DC')
const smoke = (list) => {
  const d = union(...list.map(([x, y, r]) => circle(x, y, r)))
  return stroke(d, '#8D8494', 4.4) + path(d, '#EDE6DC') + path(edge(d, -2.4, -2.8), '#C6BFC4') + path(edge(d, 1.8, 1.8), '#FFFFFF')
}

/** Frame 0 fires. Then the cannon rests, and from frame 5 on the next ball is on its way through the horn. */
const shots = (rings, wall) => {
  const draw = (state, air = '') => figure([wall ? socket : block, horn(rings, { wall, ...state })]) + air
  return {
    '0.0': draw({ squeeze: 1, heat: 1 }, flash),
    '0.1': draw({ squeeze: 0.3, heat: 0.5 }, smoke([[-14, -4, 12], [-30, -9, 9], [-26, 6, 8]])),
    '0.2': draw({}, smoke([[-22, -18, 8], [-33, -22, 5]])),
    '0.3': draw({ light: 0.48 }), '0.4': draw({ light: 0.68 }),
    '0.5': draw({ lump: 78 }), '0.6': draw({ lump: 50, heat: 0.5 }), '0.7': draw({ lump: 20, heat: 1 }),
  }
}

/** Red-hot iron, white where it flies ahead. */
function ball() {
  const d = circle(0, 0, 13)
  return figure([{ d, c: hot, shade: 5, rim: 0, on: path(edge(d, 9, 0), '#FF9A52') + path(edge(d, 4, 0), '#FFE7B0') + path(circle(4, -5.4, 3.4, 2.2), hot[0]) }], { out: 2.4 })
}

const box = [-78, -50, 204, 100]
export const pictures = {
  cannon: { box, frames: shots(1) },
  cannon2: { box, frames: shots(2, true) },
  cannon3: { box, frames: shots(3, true) },
  cannon4: { box, frames: shots(4, true) },
  cannon5: { box, frames: shots(5, true) },
  cannonball: { box: [-20, -20, 40, 40], frames: still(ball()) },
}
