// A city on its hills, in the rain, its lights out: storm clouds lit from below, far towers, the hill with the funicular
// that has stopped halfway, near roofs and wires. No lines, and mist that glows, so that the player is seen in front of it.
import { sea, svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, mix, path, soft, stroke } from '#kit/lib.js'
import { halo } from '#kit/night.js'
import { cable, house } from '#kit/skyline.js'

export const glow = [940, 500]

/** The underside of a bank of clouds that rolls in like surf, upside down: every wave ends in a point. */
function surf(y, size, seed, slope = 0) {
  const r = dice(seed)
  const low = []
  for (let x = -60 - r(0, size); x < W + size * 2; ) {
    const l = size * r(1.5, 2.6)
    const s = size * r(0.6, 1.1)
    const at = y + slope * x + r(-0.14, 0.14) * size
    low.push([x + l * 0.3, at + s * 0.1], [x + l * 0.62, at + s * 0.42], [x + l * 0.5, at + s * 0.98, 'c'], [x + l * 0.82, at + s * 0.72], [x + l * 0.99, at + s * 0.22])
    x += l
  }
  return curve([[-400, -300, 'c'], ...low, [W + 500, -300, 'c']])
}

/** `moon` shines through the gaps between the clouds; where it does, nobody needs searchlights. */
export function sky(moon = '') {
  const at = `gradientUnits="userSpaceOnUse" cx="${glow[0]}" cy="${glow[1]}"`
  const stops = (list) => list.map(([offset, colour, opacity = 1]) => `<stop offset="${offset}" stop-color="${colour}" stop-opacity="${opacity}"/>`).join('')
  const defs =
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">${stops([[0, '#0B1238'], [0.3, '#183173'], [0.55, '#2C569F'], [0.8, '#3A66B2'], [1, '#3A66B2']])}</linearGradient>` +
    `<radialGradient id="town" ${at} r="640" gradientTransform="translate(0 ${glow[1] * 0.46}) scale(1 .54)">${stops([[0, '#FFD45E'], [0.2, '#FFB23E', 0.94], [0.42, '#E0607A', 0.66], [0.7, '#8A3F9A', 0.3], [1, '#4A3F96', 0]])}</radialGradient>` +
    `<radialGradient id="rim" ${at} r="900">${stops([[0.2, '#FFB45E'], [0.44, '#CC5592'], [0.7, '#5C58B2'], [1, '#3866B8']])}</radialGradient>` +
    `<linearGradient id="search" gradientUnits="userSpaceOnUse" x1="0" y1="${glow[1]}" x2="0" y2="40">${stops([[0, '#FFDC78', 0.55], [0.5, '#FFB866', 0.26], [1, '#F09A8A', 0.12]])}</linearGradient>`
  const spot = `<radialGradient id="spot">${stops([[0, '#FFD9A0', 0.75], [0.5, '#F8A07A', 0.45], [1, '#D86A9A', 0]])}</radialGradient>`
  const bank = (d, fill, deep, rim) => path(d, fill) + path(edge(d, -rim * 0.4, -rim * 5), deep) + path(edge(d, -rim * 0.7, -rim), 'url(#rim)')
  /** A searchlight of the next town, and where it meets the clouds. */
  const search = (x, to, y, wide) => path(`M${x - 5} ${glow[1] + 30}L${to - wide} ${y}H${to + wide}L${x + 5} ${glow[1] + 30}Z`, 'url(#search)') + path(circle(to, y, wide * 1.5, wide * 0.56), 'url(#spot)')
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(`M0 0h${W}v720H0Z`, 'url(#town)') + moon +
      bank(surf(150, 62, 4, 0.02), '#2F4290', '#50488F', 2.6) +
      bank(surf(84, 92, 12, 0.02), '#1C2E6E', '#2A3C82', 3) +
      bank(surf(0, 120, 3, 0.02), '#0F1B4A', '#16275E', 3) +
      (moon ? '' : search(890, 700, 132, 44) + search(990, 1180, 96, 40)) + nextTown(),
    defs + spot,
  )
}

/** Beyond the hills the lamps of the next town still burn, street above street. */
function nextTown() {
  const r = dice(8)
  const at = (x) => 506 - 30 * Math.exp(-(((x - 930) / 120) ** 2)) - 8 * Math.sin(x / 41)
  const ridge = []
  for (let x = 600; x <= 1320; x += 20) ridge.push([x, at(x)])
  let lamps = ''
  for (let street = 0; street < 6; street++)
    for (let x = 700 + r(0, 14); x < 1180; x += r(9, 17)) if (r() < 0.86) lamps += circle(x, at(x) + 7 + street * 11 + Math.sin(x / 23 + street) * 2, 1.4 - street * 0.08)
  return path(curve([...ridge, [1340, 680, 'c'], [580, 680, 'c']]), '#54448A') + path(lamps, '#FFD884')
}

const far = { lit: '#35569F', dark: '#2A468C', pane: '#2F4E96', glass: '#243D7E', roof: '#263F82', shine: '#587FC4', lamp: '#F2B765', dim: '#8C7480' }
export const mist = (y, size, seed) => sea(y, size, seed, '#5F88CF', ['#2F4F98', '#3859A4', '#4064B0'])

function towers() {
  // x, upper edge, width, roof
  const list = [
    [20, 452, 92, 'flat'], [96, 330, 58, 'cone'], [160, 420, 74, 'tank'], [232, 480, 110, 'slant'], [318, 398, 52, 'mast'], [376, 446, 84, 'dome'], [452, 482, 60, 'flat'], [520, 372, 66, 'flat'],
    [592, 440, 50, 'cone'], [664, 486, 120, 'tank'], [762, 414, 60, 'slant'], [826, 362, 56, 'mast'], [884, 470, 70, 'flat'], [1010, 478, 90, 'dome'], [1076, 392, 54, 'cone'], [1134, 440, 88, 'flat'], [1214, 352, 62, 'tank'],
  ]
  const back = list.toSorted((a, b) => a[1] - b[1])
  return svg(back.map(([at, top, w, hat], i) => wrap(at, 140, (x) => house({ x, top, foot: 640, w, lean: 12 + (640 - top) * 0.08, seed: i + 2, hat, tones: far, lights: 0.02, cell: 13 }))).join('') + mist(566, 50, 14))
}

/** Across and down the hill at x: a wave of houses about to break. */
const slope = (x) => (u, t) => {
  const [top, foot] = [232, 670]
  const a = x + 300 - 560 * t ** 1.16 + 30 * Math.sin(t * Math.PI)
  const b = x + 382 + 210 * t ** 1.4 - 130 * Math.sin(t * Math.PI * 0.74)
  return [a + (b - a) * u, top + (foot - top) * t - Math.sin(u * Math.PI) * 10]
}
export function outline(x) {
  const steps = [0, 0.05, 0.12, 0.22, 0.36, 0.52, 0.7, 0.86, 1]
  return curve([...steps.map((t) => slope(x)(1, t)), ...steps.toReversed().map((t) => slope(x)(0, t))])
}

/** The hill, and the track up its long side. */
export function hill(x) {
  const r = dice(21)
  const flow = slope(x)
  const haze = (colour, t = 0.24) => mix(colour, '#3C62AE', t)
  let s = path(outline(x), haze('#1B3274'))
  const walls = [['#3F62AE', '#2B478E'], ['#4A5DAA', '#33418C'], ['#3B6CAA', '#284F8A'], ['#5C56A2', '#423C86']]
  for (let row = 0; row < 10; row++) {
    const t = 0.05 + (row / 10) ** 1.05 * 0.93
    const size = 34 + 22 * t
    const [a] = flow(0, t)
    const [b] = flow(1, t)
    const count = Math.max(2, Math.round((b - a - 20) / size / 0.96))
    for (let i = 0; i < count; i++) {
      const hx = a + ((b - a - 20) * (i + 0.5 + r(-0.2, 0.1))) / count
      const hy = flow(0.5, t)[1]
      const [lit, dark] = walls[Math.floor(r(0, 3.4))]
      const shade = 0.12 + (i / count) * 0.3
      const tones = { lit: haze(mix(lit, '#1E3676', shade)), dark: haze(mix(dark, '#16295E', shade)), pane: haze(mix(dark, '#1E3676', 0.2)), glass: haze(mix(dark, '#14265A', 0.4)), roof: haze(mix('#213A7C', '#16295E', shade)), shine: haze(mix('#6690D2', '#2A478F', shade + 0.16)), lamp: '#F6BE68', dim: '#8A7C88' }
      s += house({ x: hx, top: hy - size * r(0.5, 0.9), foot: hy + size * 0.7, w: size * r(0.84, 1.16), lean: r(1, 5), seed: row * 40 + i, tones, hat: r() < 0.7 ? 'slant' : 'flat', lights: 0.05, cell: 15 })
    }
  }
  return s + funicular(x - 70, 630, x + 326, 236)
}

const car = { lit: '#F2A66A', body: '#9A5472', dark: '#683A6C', roof: '#3A2A66', window: '#FFE3A0' }
/** From the lower station to the upper one; its car stands still, and is the only light for miles. */
function funicular(x0, y0, x1, y1) {
  const l = Math.hypot(x1 - x0, y1 - y0)
  const [ux, uy] = [(x1 - x0) / l, (y1 - y0) / l]
  const at = (d, side) => [x0 + ux * d - uy * side, y0 + uy * d + ux * side]
  const line = (side, from = 0, to = l) => `M${at(from, side).join(' ')}L${at(to, side).join(' ')}`
  let sleepers = ''
  for (let d = 6; d < l; d += 13) sleepers += `M${at(d, -9).map(Math.round).join(' ')}L${at(d, 9).map(Math.round).join(' ')}`
  const bed = soft([at(0, -19), at(l, -14), at(l, 14), at(0, 19)], 2)
  const [cx, cy] = at(l * 0.56, 0)
  const beam = `M${cx - 40} ${cy - 4}L${cx - 470} ${cy + 70}L${cx - 420} ${cy + 220}L${cx - 40} ${cy + 18}Z`
  const body = soft([[cx - 40, cy - 42], [cx + 42, cy - 42], [cx + 42, cy - 2], [cx - 2, cy + 24], [cx - 40, cy + 24]], 6)
  const pane = (a, b, w, h) => soft([[cx + a, cy + b], [cx + a + w, cy + b], [cx + a + w, cy + b + h], [cx + a, cy + b + h]], 2)
  const station = soft([[x1 - 34, y1 - 52], [x1 + 40, y1 - 52], [x1 + 48, y1 + 36], [x1 - 36, y1 + 36]], 2)
  const hat = curve([[x1 - 48, y1 - 48, 'c'], [x1 - 16, y1 - 70], [x1 + 18, y1 - 104, 'c'], [x1 + 28, y1 - 70], [x1 + 56, y1 - 48, 'c']])
  const arch = `M${x1 - 26} ${y1 + 36}V${y1 + 6}Q${x1 - 14} ${y1 - 12} ${x1 - 2} ${y1 + 6}V${y1 + 36}Z`
  /** Two who wait for the lights. */
  const people = [[-25, 7], [4, 6]].map(([dx, r]) => `${circle(cx + dx, cy - 19, r * 0.74)}M${cx + dx - r} ${cy - 8}Q${cx + dx} ${cy - 20} ${cx + dx + r} ${cy - 8}Z`).join('')
  return (
    path(bed, '#1C3270') + path(edge(bed, 3, 3), '#456DB8') + stroke(sleepers, '#34559E', 3.4) + stroke(line(-6) + line(6), '#86ABE6', 1.8) +
    path(station, '#2E4A94') + path(common(station, `M${x1 - 60} ${y1 - 60}H${x1 - 8}V${y1 + 60}H${x1 - 60}Z`), '#4C72BC') + path(arch, '#1C3270') +
    path(`M${x1 + 22} ${y1 + 2}h9v15h-9Z`, '#223C80') +
    path(hat, '#233E84') + path(common(hat, `M${x1 - 60} ${y1 - 110}H${x1 + 16}L${x1 - 4} ${y1 - 40}H${x1 - 60}Z`), '#6790D4') + path(circle(x1 + 16, y1 - 26, 12), '#A4C2F0') + stroke(`M${x1 + 16} ${y1 - 26}v-8M${x1 + 16} ${y1 - 26}h6`, '#233E84', 2.2) +
    path(beam, `url(#beam${Math.round(x0)})`) + halo(cx, cy - 8, 110, '#FFC45E', 0.1) +
    path(body, car.body) + path(edge(body, -6, -6), car.dark) + path(edge(body, 3, 3), car.lit) +
    path(pane(-34, -32, 20, 24) + pane(-10, -32, 20, 24) + pane(14, -32, 20, 24), car.window) + path(people, '#8A5468') +
    path(soft([[cx - 46, cy - 48], [cx + 48, cy - 48], [cx + 44, cy - 40], [cx - 42, cy - 40]], 3), car.roof) + path(circle(cx - 41, cy + 8, 5), '#FFF6D6')
  )
}

/** `draw` puts its landmark at an x. */
export function middle(draw = hill) {
  const beam = (x) => `<linearGradient id="beam${x - 70}" gradientUnits="userSpaceOnUse" x1="${x + 110}" y1="0" x2="${x - 300}" y2="0"><stop offset="0" stop-color="#FFD778" stop-opacity=".6"/><stop offset="1" stop-color="#FFB84E" stop-opacity="0"/></linearGradient>`
  return svg(wrap(430, 700, draw) + mist(604, 46, 7), beam(430) + beam(430 - W) + beam(430 + W))
}

const dusk = { lit: '#2E4E98', dark: '#234084', pane: '#294790', glass: '#1E3878', roof: '#1E3878', shine: '#4B74BE' }
function near() {
  const list = [{ x: 80, top: 590, w: 150, hat: 'tank' }, { x: 250, top: 640, w: 130, hat: 'slant' }, { x: 830, top: 626, w: 140, hat: 'mast' }, { x: 1010, top: 600, w: 150, hat: 'slant' }]
  const wire = '#264488'
  const pole = (x, top) => stroke(`M${x} 720L${x + 12} ${top}M${x - 18} ${top + 22}L${x + 42} ${top + 16}M${x - 12} ${top + 44}L${x + 36} ${top + 39}`, wire, 5)
  const [a, b] = [[470, 366], [1150, 350]]
  const lines = [[-18, 22], [42, 16], [36, 39]].map(([dx, dy]) =>
    cable(b[0] + dx - W, b[1] + dy, a[0] + dx, a[1] + dy, 56, wire, 1.8) + cable(a[0] + dx, a[1] + dy, b[0] + dx, b[1] + dy, 62, wire, 1.8) + cable(b[0] + dx, b[1] + dy, a[0] + dx + W, a[1] + dy, 56, wire, 1.8))
  return svg(
    lines.join('') + [a, b].map(([x, y]) => wrap(x, 80, (at) => pole(at, y))).join('') +
      list.map((h, i) => wrap(h.x, 200, (x) => house({ lean: 14, foot: 800, seed: i + 70, tones: dusk, lights: 0, cell: 26, ...h, x }))).join('') +
      sea(690, 50, 25, '#4A72BA', ['#2A4A94', '#2F519C']),
  )
}

/** Fixed to the screen, over the layers and behind the play: rain that catches the light. The player is always in it. */
function light() {
  const defs = `<radialGradient id="haze" gradientUnits="userSpaceOnUse" cx="640" cy="430" r="560" gradientTransform="translate(0 150) scale(1 .65)"><stop offset="0" stop-color="#9CC2F8" stop-opacity=".3"/><stop offset=".5" stop-color="#82A8EE" stop-opacity=".15"/><stop offset="1" stop-color="#6A8AE0" stop-opacity="0"/></radialGradient>`
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)'), defs)
}

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: towers(), speed: 0.1 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
  { svg: light(), speed: 0, density: 0.25, quality: 85 },
]
