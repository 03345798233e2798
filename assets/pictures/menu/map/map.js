// The map behind the level select: eight small worlds above a sea of mist, and the path that leads through them.
// It is flat and pale, without lines, so that the buttons on it stand out.
import { circle, common, curve, dice, edge, group, heap, move, path, shape, soft, still, stroke, union } from '#kit/lib.js'
import { places } from './levels.js'

/** A shape in three flat tones, the light from the upper left: [lit, colour, shade]. */
const tone = (d, [lit, base, shade], k = 4) => path(d, base) + path(edge(d, -k, -k), shade) + path(edge(d, k * 0.6, k * 0.6), lit)
const box = (x, y, w, h, r = 1) => soft([[x, y - h], [x + w, y - h], [x + w, y], [x, y]], r)
const circles = (list) => union(...list.map(([x, y, r, k = 1]) => circle(x, y, r, r * k)))

/** A peak that leans, with snow or another cap down to that part of its height. */
function peak(x, h, w, lean, [lit, base, shade], cap, [white, cold] = ['#FFFDF2', '#D3E3E4']) {
  const whole = curve([[x - w / 2, 6, 'c'], [x - w * 0.24 + lean * 0.2, -h * 0.44], [x + lean, -h, 'c'], [x + w * 0.13 + lean * 0.4, -h * 0.5], [x + w / 2, 6, 'c']])
  const dark = common(whole, curve([[x + lean, -h - 2, 'c'], [x + lean * 0.5 - 2, -h * 0.62], [x + lean * 0.3 + 5, -h * 0.36], [x - 3, 8, 'c'], [x + w, 8, 'c'], [x + w, -h, 'c']]))
  let s = path(whole, base) + path(dark, shade) + path(edge(whole, 2.4, 0), lit)
  if (cap) {
    const snow = soft([[x - w, -h - 9], [x + w, -h - 9], [x + w, -h * (1 - cap)], [x + lean + 12, -h * (1 - cap * 0.8)], [x + lean + 4, -h * (0.9 - cap)], [x + lean - 5, -h * (1 - cap * 0.7)], [x + lean - 12, -h * (0.95 - cap)], [x - w, -h * (1 - cap)]], 1)
    s += path(common(whole, snow), white) + path(common(dark, snow), cold)
  }
  return s
}

function pine(x, y, h, tones = ['#CFE3AC', '#8FBF9B', '#78AC90']) {
  const w = h * 0.26
  const d = soft([[x + 1, y - h], [x + w * 0.55, y - h * 0.6], [x + w * 0.3, y - h * 0.62], [x + w * 0.8, y - h * 0.3], [x + w * 0.45, y - h * 0.33], [x + w, y], [x - w, y], [x - w * 0.45, y - h * 0.33], [x - w * 0.8, y - h * 0.3], [x - w * 0.3, y - h * 0.62], [x - w * 0.55, y - h * 0.6]], 1.4)
  return tone(d, tones, 2.4)
}

const tower = (x, y, w, h, [lit, wall, roof], cone = h * 0.5) =>
  path(box(x - w / 2, y, w, h), wall) + path(box(x - w / 2, y, w * 0.34, h), lit) +
  path(curve([[x - w / 2 - 3, y - h + 1, 'c'], [x - w * 0.2, y - h - cone * 0.4], [x, y - h - cone, 'c'], [x + w * 0.2, y - h - cone * 0.4], [x + w / 2 + 3, y - h + 1, 'c']]), roof)

const window = (x, y, w = 4, h = 6) => path(box(x, y, w, h, 1.4), '#FFEFB0')

// The scenery of each island. It stands on the island's far edge: 0,0 is the middle of that edge.
const scenery = [
  // The green mountains.
  () => {
    const rock = ['#E8EED6', '#C3D8C6', '#9FC2C0']
    const castle = ['#F0F0D8', '#B4CDC6', '#8AB0B2']
    return (
      peak(-78, 62, 110, 14, rock, 0.36) + peak(20, 92, 150, 26, rock, 0.34) + peak(84, 56, 84, 10, rock, 0.3) +
      group(tower(-8, 0, 9, 26, castle) + tower(8, 0, 12, 38, castle) + tower(22, 0, 8, 22, castle) + path(box(-8, 0, 30, 14), castle[1]) + window(6, -24, 3, 5), { x: -54, y: -6 }) +
      pine(-110, 4, 36) + pine(-96, 6, 28) + pine(44, 6, 32) + pine(60, 5, 42) + pine(106, 5, 34)
    )
  },
  // The fire caves.
  () => {
    const basalt = ['#D8CBC8', '#B3A3A8', '#928695']
    const smoke = heap([[16, -104, 12], [30, -114, 15], [50, -118, 12], [2, -94, 9]], ['#FFF6E4', '#EFE3D8', '#E6DCD2'], -120, -80, 2.4)
    const cone = curve([[-74, 6, 'c'], [-34, -36], [-14, -82, 'c'], [18, -82, 'c'], [36, -40], [80, 6, 'c']])
    const lava = common(cone, curve([[-16, -90, 'c'], [20, -90, 'c'], [17, -66], [11, -74], [8, -44], [2, -70], [-3, -34], [-8, -66], [-14, -72]]))
    const column = (x, h) => path(box(x, 8, 15, h, 3), basalt[1]) + path(box(x, 8, 5, h, 2), basalt[0]) + path(box(x, 12 - h, 15, 4, 2), '#C9BBBC')
    return (
      smoke + path(cone, basalt[1]) + path(common(cone, curve([[4, -90, 'c'], [10, -40], [0, 8, 'c'], [90, 8, 'c'], [90, -90, 'c']])), basalt[2]) + path(edge(cone, 3, 0), basalt[0]) +
      path(lava, '#F3A766') + path(edge(lava, 2, 2), '#FFD898') +
      column(-112, 34) + column(-98, 52) + column(-84, 40) + column(78, 46) + column(92, 60) + column(106, 30)
    )
  },
  // The coral coast.
  () => {
    const palm = (x, h, lean) => {
      const leaf = (r, l) => move(curve([[0, 0, 'c'], [l * 0.5, -9], [l, 3, 'c'], [l * 0.5, -1]]), { x: x + lean, y: -h, r })
      const crown = union(leaf(-12, 32), leaf(24, 28), leaf(-62, 24), leaf(192, 32), leaf(158, 28), leaf(236, 22))
      return stroke(`M${x} 6Q${x + lean * 0.2} ${-h * 0.5} ${x + lean} ${-h}`, '#CDB59A', 6) + tone(crown, ['#D9EBAE', '#9FCFA0', '#7FB9A0'], 2)
    }
    const sail = (x, y, s) => group(path('M2 -4V-50Q26 -30 28 -4Z', '#FFFDF2') + path('M-2 -4V-42Q-18 -22 -20 -4Z', '#F6DCCB') + path(soft([[-26, 0], [34, 0], [24, 12], [-16, 12]], 3), '#D9A79A'), { x, y, s })
    const arch = curve([[-66, 8, 'c'], [-62, -30], [-44, -56], [-8, -60], [22, -46], [34, -22], [38, 8, 'c'], [12, 8, 'c'], [8, -18], [-10, -30], [-30, -18], [-34, 8, 'c']])
    return sail(92, -8, 1) + tone(arch, ['#FBEFD6', '#EBD3B8', '#D6B8AC'], 5) + palm(-92, 56, -14) + palm(-104, 36, -10) + palm(52, 66, 14)
  },
  // The dream fair.
  () => {
    let spokes = ''
    let cabins = ''
    for (let i = 0; i < 8; i++) {
      const [x, y] = [Math.cos((i * Math.PI) / 4 + 0.2) * 40, Math.sin((i * Math.PI) / 4 + 0.2) * 40]
      spokes += `M0 0L${x.toFixed(1)} ${y.toFixed(1)}`
      cabins += path(circle(x, y + 3, 6), i % 2 ? '#F4C3D4' : '#BFE5D2')
    }
    const wheel = stroke('M-22 58L0 0L22 58', '#BBA9D6', 5) + stroke(`${circle(0, 0, 40)}${spokes}`, '#CDBDE4', 3.4) + cabins + path(circle(0, 0, 6), '#FFF3C9')
    const tent = (x, w, h, a, b) => {
      const d = curve([[x - w, 6, 'c'], [x - w * 0.92, -h * 0.42, 'c'], [x - w * 0.3, -h * 0.62], [x, -h, 'c'], [x + w * 0.3, -h * 0.62], [x + w * 0.92, -h * 0.42, 'c'], [x + w, 6, 'c']])
      const stripes = [-0.7, -0.12, 0.46].map((k) => `M${x} ${-h}L${x + w * k * 1.1} 8H${x + w * (k + 0.28) * 1.1}Z`).join('')
      return path(d, a) + path(common(d, stripes), b) + path(common(d, `M${x + w * 0.5} ${-h}H${x + w}V8H${x + w * 0.62}Z`), '#8F7CB8', 'opacity=".22"') + path(`M${x} ${-h}v-13q8 1 12 5q-6 2 -12 3Z`, '#FFE3A0')
    }
    return group(wheel, { x: -58, y: -54 }) + tent(34, 44, 66, '#FBF1E6', '#E3B6CE') + tent(88, 28, 46, '#FBF1E6', '#B9DCCB') + tent(-92, 22, 34, '#FBF1E6', '#C6B4E2')
  },
  // The rope jungle.
  () => {
    const crown = (x, y, s, k) => group(heap([[-20, -8, 18], [4, -16, 22], [26, -6, 17], [-32, 4, 13], [8, 2, 24], [38, 6, 12], [-12, 6, 18]], ['#D2E6AE', ['#9CC8A0', '#8CBD9C'][k], '#74AC96'], -24, 14, 2.6), { x, y, s })
    const trunk = (x, h, w) => path(curve([[x - w, 8, 'c'], [x - w * 0.5, -h * 0.5], [x - w * 0.6, -h, 'c'], [x + w * 0.6, -h, 'c'], [x + w * 0.5, -h * 0.5], [x + w, 8, 'c']]), '#B9A58E') + path(curve([[x, 8, 'c'], [x + 1, -h * 0.5], [x, -h, 'c'], [x + w * 0.6, -h, 'c'], [x + w * 0.5, -h * 0.5], [x + w, 8, 'c']]), '#A08E86')
    const steps = [[-34, 68, 12], [-26, 52, 24], [-17, 34, 36], [-8, 16, 46]].map(([x, w, h]) => path(box(x, 8, w, h), '#DCD3B4') + path(box(x + w * 0.6, 8, w * 0.4, h), '#C2BBA2')).join('')
    return (
      trunk(-84, 76, 12) + trunk(70, 88, 14) + group(steps, { x: 4, y: 0, s: 1.25 }) + window(0, 0, 8, 16) +
      stroke('M-78 -66Q-4 -28 66 -76', '#E7CF9C', 3.4) + stroke('M-40 -50V-22M34 -54V-32', '#E7CF9C', 3) +
      crown(-88, -82, 1.1, 0) + crown(-112, -30, 0.6, 1) + crown(68, -92, 1.2, 1) + crown(44, -30, 0.5, 0)
    )
  },
  // The garden at war.
  () => {
    const glass = 'M-52 8V-34Q-52 -84 0 -88Q52 -84 52 -34V8Z'
    const ribs = stroke('M-52 -34H52M-26 8V-34Q-24 -76 0 -88Q24 -76 26 -34V8M0 8V-88', '#FFFDF2', 3.4)
    const hedge = (x, w, h) => tone(union(box(x, 8, w, h, 7), circles([[x + w * 0.25, 8 - h, w * 0.2], [x + w * 0.7, 8 - h, w * 0.24]])), ['#E2EEAC', '#B3CF8C', '#93B588'], 3.4)
    const pot = (x, s) => group(heap([[-8, -24, 9], [8, -26, 10], [0, -34, 9]], ['#F3CFE0', '#D9A3C0', '#C48FB4'], -34, -16, 2) + path(soft([[-13, -18], [13, -18], [9, 6], [-9, 6]], 2), '#DDA68C') + path(soft([[-15, -20], [15, -20], [14, -12], [-14, -12]], 2), '#EBBDA0'), { x, s })
    return (
      path(glass, '#D5E8DE') + path(common(glass, 'M10 -90H60V8H-4Z'), '#BDD8D4') + group(heap([[-30, -10, 14], [-8, -18, 17], [18, -8, 15], [36, -14, 12]], ['#DDE9B0', '#B4D0A0', '#A0C19C'], -24, 8, 2), {}) + ribs +
      hedge(-116, 36, 28) + hedge(-82, 26, 44) + hedge(66, 28, 36) + pot(108, 1.1)
    )
  },
  // The city without light.
  () => {
    const tones = [['#B9C6DA', '#93A5C4', '#7F90B4'], ['#C9D2E0', '#A8B6CE', '#92A2C0']]
    const house = (x, w, h, k, slope = 0) => {
      const d = soft([[x, 8 - h], [x + w, 8 - h - slope], [x + w, 8], [x, 8]], 1)
      return tone(d, tones[k], 3.4)
    }
    const lights = (list) => list.map(([x, y]) => window(x, y, 5, 7)).join('')
    return (
      house(-110, 30, 42, 1, 6) + house(-64, 30, 84, 1, -8) + house(4, 34, 96, 1, 9) + house(66, 28, 66, 1) + house(90, 22, 44, 1, 7) +
      house(-96, 36, 62, 0, 8) + house(-32, 40, 58, 0) + house(38, 36, 74, 0, -9) +
      stroke('M-60 -76Q-28 -62 8 -86M36 -94Q56 -66 84 -58', '#8B9ABA', 1.8) +
      lights([[-88, -30], [-76, -16], [-22, -24], [-10, -24], [-22, -8], [46, -40], [58, -24], [46, -8], [14, -66], [24, -66], [-54, -58], [78, -34], [97, -18]])
    )
  },
  // The floating islands, and the fortress.
  () => {
    const islet = (x, y, w) =>
      tone(curve([[x - w, y, 'c'], [x + w, y, 'c'], [x + w * 0.6, y + w * 0.5], [x + w * 0.1, y + w * 1.1, 'c'], [x - w * 0.5, y + w * 0.5]]), ['#F0D8D2', '#D6B6B8', '#B79DAC'], 3) +
      path(curve([[x - w - 3, y + 3], [x - w * 0.5, y - 5], [x + w * 0.5, y - 5], [x + w + 3, y + 3], [x, y + 6]]), '#C4DBC6')
    const dark = ['#B5AFC4', '#8F8BA8', '#6F7092']
    const teeth = (x, y, n) => Array.from({ length: n }, (_, i) => path(box(x + i * 10, y, 6, 7, 0), dark[1])).join('')
    return (
      islet(-96, -46, 22) + pine(-98, -48, 22) + islet(104, -60, 18) + stroke('M-74 -44Q-52 -30 -40 -44', '#C9B6B4', 2.6) +
      tower(-34, 8, 20, 66, dark, 30) + tower(44, 8, 18, 58, dark, 26) + path(box(-26, 8, 64, 46), dark[1]) + path(box(-26, 8, 16, 46), dark[0]) + teeth(-26, -37, 7) +
      tower(6, -36, 22, 34, dark, 38) + path('M-4 8V-10Q6 -22 16 -10V8Z', '#F7D9A0') + window(-37, -30, 5, 8) + window(3, -48, 6, 9) + window(42, -26, 4, 7)
    )
  },
]

/** Top and rock of each island. */
const soils = [
  [['#EFF5C4', '#CFE3A4', '#B2D094'], ['#E2D6BC', '#C9B8A4', '#AFA19C']],
  [['#F1E2D4', '#D8C4BA', '#C4AEAC'], ['#C6B4B4', '#A898A0', '#8F8492']],
  [['#FFF8E0', '#F6E5C2', '#E8D0B0'], ['#C4E8DE', '#9DD3D0', '#84BEC6']],
  [['#F3EAF8', '#DCD0EC', '#C6B8DE'], ['#CDBFDC', '#B0A2C8', '#9A8EB8']],
  [['#DCEBBA', '#B4D2A4', '#98BF9A'], ['#D8C8A4', '#B8AC94', '#9C988E']],
  [['#F0F3BE', '#D9E2A0', '#C0CE90'], ['#EBC6B0', '#D2A79C', '#B48E92']],
  [['#DDE5EE', '#BECBDD', '#A6B5CE'], ['#AEBAD2', '#92A0C0', '#7C8AAE']],
  [['#F7E6E0', '#E6CBC8', '#D0B2B8'], ['#C0BED0', '#A2A4BC', '#888EAC']],
]

/** An island seen from a little above, its rock running down into the mist like wet paint. */
function island(i, x, y) {
  const r = dice(i * 7 + 3)
  const [top, rock] = soils[i]
  const [w, h] = [146, 80]
  const rim = []
  for (let k = 0; k < 16; k++) {
    const [a, b] = [Math.cos((k * Math.PI) / 8), Math.sin((k * Math.PI) / 8)]
    // An oval with square shoulders.
    rim.push([x + Math.sign(a) * Math.abs(a) ** 0.6 * w * r(0.95, 1.02), y + Math.sign(b) * Math.abs(b) ** 0.66 * h * r(0.9, 1.06)])
  }
  const plain = curve(rim)
  const { left, right } = shape(plain).bounds
  const tips = []
  for (let k = 0, at = right - 18; at > left + 14; k++, at -= r(20, 36)) {
    const slope = 1 - (Math.abs(at - x) / w) ** 2 * 0.5
    tips.push(k % 2 ? [at, y + h + r(30, 54) * slope, 'c'] : [at, y + h + r(4, 14) * slope])
  }
  const cliff = curve([[left + 5, y - 6, 'c'], [right - 5, y - 6, 'c'], [right - 7, y + h * 0.7], ...tips, [left + 7, y + h * 0.7]])
  let strokes = ''
  for (let k = 0; k < 26; k++) {
    const [bx, by, l] = [x + r(-0.86, 0.7) * w, y + r(-0.8, 0.84) * h, r(12, 30)]
    strokes += curve([[bx, by, 'c'], [bx + l * 0.4, by - 2.6], [bx + l, by, 'c'], [bx + l * 0.5, by + 1.6]])
  }
  return (
    path(cliff, rock[1]) + path(edge(cliff, -18, 0), rock[2]) + path(edge(cliff, 5, 0), rock[0]) + path(common(cliff, move(plain, { y: 8 })), rock[2]) +
    group(scenery[i](), { x, y: y - h * 0.9, s: 0.96 }) +
    path(plain, top[1]) + path(common(plain, strokes), top[0], 'opacity=".7"') + path(edge(plain, -4, -6), top[2]) + path(edge(plain, 3, 4), top[0])
  )
}

const stops = Object.values(places)
const trail = curve(stops, { closed: false, tension: 0.62 })

/** Mist in rows of lumps. */
function mist(y, size, seed, colour) {
  const r = dice(seed)
  const list = []
  for (let x = -470; x < 1750; x += size * r(0.7, 1.2)) list.push([x, y + r(-0.2, 0.3) * size, size * r(0.6, 1.1), 0.5])
  const d = union(circles(list), `M-510 ${y}H1790V720H-510Z`)
  return path(d, colour) + path(edge(d, 2, 3), '#FFFEF4')
}

const islands = Array.from({ length: 8 }, (_, i) => {
  const own = stops.slice(i * 5, i * 5 + 5)
  const middle = (k) => (Math.min(...own.map((p) => p[k])) + Math.max(...own.map((p) => p[k]))) / 2
  return island(i, middle(0), middle(1) + 2)
})

const sky =
  '<linearGradient id="map-sky" x1="0" y1="0" x2="1" y2="1"><stop offset="0" stop-color="#FFF0CE"/><stop offset=".5" stop-color="#DCEBE0"/><stop offset="1" stop-color="#B4D5DC"/></linearGradient>' +
  path('M-440 0H1720V720H-440Z', 'url(#map-sky)')

export const pictures = {
  mapa: {
    density: 1.5,
    box: [-440, 0, 2160, 720], // wide pages see more on either side
    frames: still(
      sky + mist(330, 60, 3, '#E6EFDF') + islands.slice(0, 4).join('') + mist(410, 46, 8, '#EEF3E4') + islands.slice(4).join('') + mist(694, 40, 5, '#F2F5E8') +
      stroke(trail, '#FFFDF2', 15) + stroke(trail, '#D9C9A6', 4, 'stroke-dasharray="2 11"'),
    ),
  },
}
