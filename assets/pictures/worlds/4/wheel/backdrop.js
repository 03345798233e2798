// Lamp avenue as the lamps go on: the sun has just gone, and the great wheel turns.
import { merryGoRound, slide, tent } from '#kit/fair.js'
import { sea, svg, W, wrap } from '#kit/landscape.js'
import { circle, curve, edge, group, limb, minus, path, soft, spark, stroke } from '#kit/lib.js'
import { down, layers as fair, round, stops } from '../backdrop.js'

const WIDE = 2 * W
const HUB = [760, 300]
const REACH = 226
const SEATS = 12

const sky = svg(
  path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(circle(900, 560, 620, 420), 'url(#gone)') +
    [[742, 128, 5], [1010, 90, 7], [1188, 214, 5], [556, 98, 5], [330, 60, 6], [120, 150, 5]].map(([x, y, r]) => spark(x, y, r, '#E5C9EC')).join('') +
    [[210, 236, 230, 15], [430, 286, 170, 11], [1080, 190, 200, 14], [940, 268, 150, 10], [60, 330, 140, 10]].map(([x, y, l, h]) => {
      const bank = curve([[x - l, y, 'c'], [x - l * 0.4, y - h], [x + l * 0.2, y - h * 0.7], [x + l, y, 'c'], [x + l * 0.3, y + h * 0.4], [x - l * 0.5, y + h * 0.3]])
      return path(bank, '#B77FBF') + path(edge(bank, 0, -h * 0.4), '#FFC3BC')
    }).join(''),
  `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">${stops([[0, '#4B3C8C'], [0.26, '#7F5BAA'], [0.5, '#C884B8'], [0.68, '#F4AFB4'], [0.84, '#FFD9BF']])}</linearGradient>${round('gone', [[0, '#FFF1D2', 0.9], [0.4, '#FFDCC0', 0.5], [1, '#FFC9BC', 0]])}`,
)

/** Round as they are, its lanterns never hang upside down. */
function wheel() {
  const at = (i, r, more = 0) => [Math.cos(((i + more) * 2 * Math.PI) / SEATS) * r, Math.sin(((i + more) * 2 * Math.PI) / SEATS) * r]
  const all = Array.from({ length: SEATS }, (_, i) => i)
  const line = ([a, b], [c, d]) => `M${a.toFixed(1)} ${b.toFixed(1)}L${c.toFixed(1)} ${d.toFixed(1)}`
  const ring = (r, w) => minus(circle(0, 0, r + w), circle(0, 0, r - w))
  const lamps = Array.from({ length: SEATS * 3 }, (_, i) => i).filter((i) => i % 3).map((i) => at(i / 3, REACH))
  return (
    stroke(all.map((i) => line(at(i, 20), at(i, REACH)) + line(at(i, 126), at(i, REACH, 0.5)) + line(at(i + 1, 126), at(i, REACH, 0.5))).join(''), '#B98BC6', 3.4) +
    path(ring(126, 2.4) + ring(REACH, 5), '#A878BE') + path(ring(REACH, 1.8), '#E9BFDA') +
    lamps.map(([x, y]) => path(circle(x, y, 9), '#FFF6E0', 'opacity=".4"') + path(circle(x, y, 4), '#FFFBEA')).join('') +
    all.map((i) => {
      const [x, y] = at(i, REACH + 4)
      const [lit, cloth] = i % 2 ? ['#E9FFF3', '#A9DCD2'] : ['#FFF1F4', '#EFB6CF']
      return path(circle(x, y, 44), 'url(#lamp)') + path(circle(x, y, 23), '#9C74BA') + path(circle(x, y, 20), cloth) + path(circle(x, y, 12), lit)
    }).join('') +
    path(circle(0, 0, 30), '#A878BE') + path(circle(0, 0, 21), '#F7D3E2') + path(circle(0, 0, 9), '#A878BE')
  )
}

const far = { lit: '#F3CDE0', cloth: '#CFA0CC', band: '#C695C6', shade: '#A47ABB', flag: '#E7B4D2' }
const tents = svg(
  wrap(330, 60, (x) => slide({ x, y: 316, h: 210, w: 54, tones: far })) +
    [[110, 410, 140, 84], [500, 424, 110, 70], [680, 396, 150, 90], [930, 420, 120, 76], [1130, 404, 130, 86]].map(([x, y, half, h]) => wrap(x, half + 60, (a) => tent({ x: a, y, half, h, wall: 130, tones: far }))).join('') +
    sea(570, 52, 14, '#FBD6E0', ['#DDB0D4', '#D3A6D0']),
  down('lit', 470, 110, [[0, '#FFE3C8', 0], [1, '#FFE3C8', 0.8]]),
)

/** The stand of the wheel, and the carousel beside it. */
function stand() {
  const [x, y] = HUB
  const leg = (side) => {
    const d = limb([[x, y], [x + side * 66, y + 130], [x + side * 138, y + 290]], [15, 17, 21])
    return path(d, '#B584C2') + path(edge(d, 3, 1), '#F0C6DC')
  }
  const deck = soft([[x - 190, y + 252], [x + 190, y + 252], [x + 206, y + 290], [x - 206, y + 290]], 6)
  return svg(
    leg(-1) + leg(1) + path(circle(x, y, 17), '#F7D3E2') + path(circle(x, y, 9), '#B584C2') +
      path(deck, '#C793CB') + path(edge(deck, 0, 5), '#FBDCE8') + Array.from({ length: 9 }, (_, i) => path(circle(x - 168 + i * 42, y + 268, 5), '#FFFBEA')).join('') +
      merryGoRound(2000, 486),
    down('inside', 340, 150, [[0, '#FFE0DC', 0.25], [1, '#FFE0DC', 1]]) + round('lamp', [[0, '#FFD9E2', 0.6], [1, '#FFD9E2', 0]]),
    WIDE,
  )
}

/** Fixed to the screen, over all layers: the last light, thicker towards the ground. */
const dusk = svg(path(`M0 0h${W}v720H0Z`, 'url(#dusk)'), down('dusk', 120, 500, [[0, '#FFD9DC', 0], [0.5, '#FFD9DC', 0.2], [1, '#FFDCE2', 0.46]]))

export const layers = [
  { svg: sky, speed: 0, quality: 92 },
  { svg: tents, speed: 0.1 },
  { svg: svg(group(wheel(), { x: HUB[0], y: HUB[1] }), round('lamp', [[0, '#FFF3DC', 0.7], [1, '#FFF3DC', 0]]), WIDE), speed: 0.25, turn: 60 },
  { svg: stand(), speed: 0.25 },
  { svg: svg(sea(560, 56, 7, '#F6D0E2', ['#CB9FD0', '#C497CD', '#CDA2D2'])), speed: 0.25 },
  fair[3],
  { svg: dusk, speed: 0, density: 0.25, quality: 85 },
]
