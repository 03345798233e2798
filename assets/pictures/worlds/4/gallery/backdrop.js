// The fair before sunrise, from the shooting tower: the great coaster on its stilts, and balloons that have flown away.
import { tent } from '#kit/fair.js'
import { sea, svg, W, wrap } from '#kit/landscape.js'
import { circle, curve, edge, group, minus, path, spark, stroke } from '#kit/lib.js'
import { down, round, stops } from '../backdrop.js'

const WIDE = 2 * W
const sun = [390, 470]

function sky() {
  const ray = (a, b) => {
    const p = (deg, r) => `${(sun[0] + Math.cos((deg * Math.PI) / 180) * r).toFixed(0)} ${(sun[1] + Math.sin((deg * Math.PI) / 180) * r).toFixed(0)}`
    return `M${p(a, 60)}L${p(a, 1300)}L${p(b, 1300)}L${p(b, 60)}Z`
  }
  const bank = ([x, y, l, h]) => {
    const d = curve([[x - l, y, 'c'], [x - l * 0.6, y - h * 0.6], [x - l * 0.2, y - h], [x + l * 0.3, y - h * 0.7], [x + l, y, 'c'], [x + l * 0.3, y + h * 0.3], [x - l * 0.4, y + h * 0.3]])
    return path(d, '#D795C2') + path(edge(d, 0, -h * 0.34), '#FFDCC4')
  }
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(circle(...sun, 620), 'url(#rise)') + path([-172, -152, -130, -108, -84, -60, -36, -14].map((a, i) => ray(a, a + 7 + (i % 3) * 2)).join(''), 'url(#ray)') +
      [[880, 96, 6], [1130, 150, 8], [1020, 60, 5], [700, 56, 5], [1210, 290, 5]].map(([x, y, r]) => spark(x, y, r, '#E9C8EC')).join('') +
      [[960, 214, 220, 20], [1180, 300, 170, 15], [140, 240, 170, 17], [640, 150, 150, 13], [60, 360, 120, 12]].map(bank).join('') +
      path(circle(...sun, 76), '#FFFBE8'),
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">${stops([[0, '#6B4FA6'], [0.24, '#A268B8'], [0.46, '#E08DB4'], [0.64, '#FFB8A8'], [0.8, '#FFDDB4']])}</linearGradient>` +
      round('rise', [[0, '#FFF8DC', 0.95], [0.22, '#FFE9C0', 0.6], [0.6, '#FFCDB8', 0.22], [1, '#FFC4B8', 0]]) +
      `<radialGradient id="ray" gradientUnits="userSpaceOnUse" cx="${sun[0]}" cy="${sun[1]}" r="900">${stops([[0.1, '#FFF6D8', 0.34], [0.6, '#FFEFD0', 0.12], [1, '#FFEFD0', 0]])}</radialGradient>`,
  )
}

const far = { lit: '#FFDFD6', cloth: '#E3A9C4', band: '#DB9FC0', shade: '#BE86B6', flag: '#F2BFCE' }
const tents = svg(
  [[80, 420, 140, 80], [330, 440, 120, 64], [620, 404, 150, 92], [900, 426, 120, 72], [1140, 410, 130, 84]].map(([x, y, half, h]) => wrap(x, half + 60, (a) => tent({ x: a, y, half, h, wall: 130, tones: far }))).join('') + sea(570, 52, 14, '#FFE2DC', ['#EBB6C8', '#E3ACC6']),
  down('lit', 470, 110, [[0, '#FFF0CC', 0], [1, '#FFF0CC', 0.8]]),
)

/** Rails over hills that lean like everything here, and once over their own head. */
function coaster() {
  const [lit, wood, dark] = ['#FFE4DC', '#C78DBE', '#A873B0']
  const rail = [[-60, 520], [80, 500], [220, 410], [340, 210], [440, 130], [530, 190], [640, 420], [760, 500], [900, 460], [1020, 330], [1120, 270], [1220, 330], [1330, 470], [1470, 520], [1760, 520], [1900, 470], [2010, 330], [2120, 250], [2230, 330], [2330, 470], [2500, 520], [2620, 520]]
  const line = curve(rail, { closed: false })
  const heights = rail.slice(1, -1).flatMap(([x, y], i) => {
    const [nx, ny] = rail[i + 2]
    return [[x, y], [(x + nx) / 2, (y + ny) / 2 + (Math.abs(ny - y) > 120 ? 4 : 0)]]
  })
  const posts = heights.map(([x, y]) => `M${x} ${y + 4}V590`).join('')
  const ties = heights.slice(1).map(([x, y], i) => {
    const [px, py] = heights[i]
    const top = Math.max(y, py)
    return Array.from({ length: Math.max(0, Math.floor((600 - top) / 74)) }, (_, k) => `M${px} ${top + 20 + k * 74}L${x} ${top + 58 + k * 74}M${x} ${top + 20 + k * 74}L${px} ${top + 58 + k * 74}`).join('')
  }).join('')
  const lamps = heights.map(([x, y]) => path(circle(x, y - 11, 9), '#FFF8E0', 'opacity=".45"') + path(circle(x, y - 11, 4), '#FFFDF0')).join('')
  const loop = minus(circle(800, 384, 118, 126), circle(800, 384, 106, 114))
  const car = (x, y, r) => {
    const tub = curve([[-24, -18, 'c'], [22, -18, 'c'], [30, -4], [20, 8, 'c'], [-24, 8, 'c']])
    return group(path(tub, '#F3C4D8') + path(edge(tub, 2, 3), '#FFF3F4') + path(circle(-12, 9, 5) + circle(12, 9, 5), dark), { x, y, r })
  }
  return svg(
    stroke(ties, wood, 2.6, 'opacity=".55"') + stroke(posts, wood, 5) + path(loop, dark) + path(edge(loop, 3, 3), lit) + stroke(line, dark, 11) + stroke(line, lit, 4) + lamps +
      [[281, 284, -62], [311, 223, -60], [345, 174, -50]].map((at) => car(...at)).join(''),
    '',
    WIDE,
  )
}

/** Balloons that have flown away. */
function flown() {
  const bunch = (x, y, s) => {
    const one = ([a, b, r, [lit, colour, shade]]) => {
      const d = curve([[a, b - r * 1.08], [a + r * 0.84, b - r * 0.62], [a + r * 0.92, b + r * 0.12], [a, b + r * 1.1], [a - r * 0.92, b + r * 0.12], [a - r * 0.84, b - r * 0.62]])
      return stroke(`M${a} ${b + r}Q${a * 0.4} ${b + 70} 0 120`, '#B98CC4', 1.8) + path(d, colour) + path(edge(d, -r * 0.2, -r * 0.18), shade) + path(edge(d, 2.6, 2.6), lit)
    }
    const tones = [['#FFEFF0', '#EBA9C4', '#CF8DB6'], ['#F3FFF6', '#AEDCCF', '#8FC0C6'], ['#FBEAFB', '#C9A4DA', '#AC88C8']]
    return group([[-26, 8, 25, tones[0]], [28, 2, 24, tones[1]], [2, -30, 27, tones[2]]].map(one).join(''), { x, y, s, r: 5 })
  }
  return svg(bunch(980, 110, 1) + bunch(300, 60, 0.7) + bunch(1640, 190, 0.84), '', 1920)
}

const near = svg(wrap(980, 200, (x) => tent({ x, y: 468, half: 136, h: 86, wall: 160, tones: { lit: '#FFD9DC', cloth: '#C48FC0', band: '#BA86BC', shade: '#9A6DAE', flag: '#E8AFC8' } })) + sea(640, 54, 25, '#FFD9E0', ['#CF9CC8', '#D6A5CC']), down('lit', 530, 130, [[0, '#FFE9CC', 0], [1, '#FFE9CC', 0.6]]))
const veil = svg(path(`M0 0h${W}v720H0Z`, 'url(#veil)'), down('veil', 140, 480, [[0, '#FFE6DE', 0], [1, '#FFE9DC', 0.36]]))

export const layers = [
  { svg: sky(), speed: 0, quality: 92 },
  { svg: tents, speed: 0.1 },
  { svg: flown(), speed: 0.14, drift: 6 },
  { svg: coaster(), speed: 0.25 },
  { svg: svg(sea(560, 56, 7, '#FFE0DE', ['#E6AFCB', '#DFA7C8', '#E8B3CC'])), speed: 0.25 },
  { svg: near, speed: 0.45 },
  { svg: veil, speed: 0, density: 0.25, quality: 85 },
]
