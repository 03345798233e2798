// The dream fair: a paper moon, tents for mountains, and a carousel whose horses have run off into the sky.
// Layers 2 to 4 repeat every 1280 px. No lines, soft tones: nothing here is mistaken for ground.
import { horse, merryGoRound, slide, tent } from '#kit/fair.js'
import { sea, svg, W, wrap } from '#kit/landscape.js'
import { circle, curve, edge, group, minus, path, spark, stroke, union } from '#kit/lib.js'

const moon = [256, 196]
export const stops = (list) => list.map(([at, colour, more = 1]) => `<stop offset="${at}" stop-color="${colour}" stop-opacity="${more}"/>`).join('')
export const down = (id, y, h, list) => `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="${y}" x2="0" y2="${y + h}">${stops(list)}</linearGradient>`
export const round = (id, list) => `<radialGradient id="${id}">${stops(list)}</radialGradient>`

function sky() {
  const defs =
    `<linearGradient id="sky" gradientUnits="userSpaceOnUse" x1="900" y1="-80" x2="660" y2="620">${stops([[0, '#3F3685'], [0.34, '#6253AE'], [0.6, '#9079C8'], [0.82, '#C99DD0'], [1, '#F2BFD3']])}</linearGradient>` +
    round('glow', [[0, '#D6FFF4', 0.9], [0.32, '#AEE9EC', 0.52], [0.66, '#A9CDF0', 0.2], [1, '#A9B9EE', 0]])
  const stars = [[742, 128, 7], [846, 216, 5], [1010, 110, 6], [1188, 234, 7], [556, 138, 5], [930, 60, 4], [1110, 300, 5], [660, 250, 4], [92, 96, 5], [470, 60, 4]]
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(circle(...moon, 360), 'url(#glow)') + stars.map(([x, y, r]) => spark(x, y, r, '#B9ADE6')).join('') + crescent(), defs)
}

/** A moon cut from paper, asleep on its thread. */
function crescent() {
  const [x, y] = moon
  const p = (a, b, ...more) => [x + a, y + b, ...more]
  const d = curve([p(32, -92, 'c'), p(-26, -92), p(-78, -58), p(-98, 4), p(-78, 64), p(-26, 98), p(36, 94), p(84, 62, 'c'), p(54, 69), p(26, 62), p(12, 49), p(10, 40), p(3, 35, 'c'), p(8, 30), p(4, 25, 'c'), p(8, 20), p(1, 15, 'c'), p(13, 9), p(15, 2), p(4, -10), p(-10, -26), p(-12, -48), p(2, -74)])
  const shaded = minus(edge(d, -9, -7), `M${x - 20} ${y - 12}H${x + 40}V${y + 44}H${x - 20}Z`)
  return (
    stroke(`M${x - 26} -10V${y - 90}`, '#DCD6F2', 2) + path(d, '#F4FFF3') + path(shaded, '#CBEEE0') + path(circle(x - 36, y + 26, 13, 11), '#F9BDD3', 'opacity=".7"') +
    stroke(`${curve([p(-46, -2), p(-36, 6), p(-21, 3)], { closed: false })}M${x - 37} ${y + 7}l-2 5M${x - 28} ${y + 7}l1 5`, '#8BC2C6', 3.6)
  )
}

function tents() {
  const far = { lit: '#CCD8EE', cloth: '#B3A1DB', band: '#AB98D6', shade: '#8F7DC6', flag: '#CFAEDA' }
  const list = [[110, 396, 150, 96], [352, 424, 110, 70], [560, 376, 150, 108], [800, 414, 120, 80], [1010, 386, 140, 100], [1200, 434, 100, 64]]
  const s = wrap(694, 60, (x) => slide({ x, y: 306, h: 220, w: 58, tones: far })) + list.map(([x, y, half, h]) => wrap(x, half + 60, (a) => tent({ x: a, y, half, h, wall: 130, tones: far }))).join('')
  return svg(s + sea(570, 52, 14, '#CBD3EE', ['#B9AADF', '#B0A1DB']), down('lit', 470, 110, [[0, '#FFD3DE', 0], [1, '#FFD3DE', 0.8]]))
}

function carousel() {
  const coat = { lit: '#D8DDF2', base: '#BCACE4', dark: '#8F7ECA', mane: '#97CFD0', saddle: '#CB9CCB', pole: '#C9B6E0' }
  const run = [[722, 430, 0.7, -8], [822, 374, 0.69, -24], [912, 296, 0.65, -34], [992, 218, 0.57, -34], [1064, 164, 0.48, -26], [1126, 134, 0.4, -16], [1178, 118, 0.33, -8]]
  const defs = down('inside', 340, 150, [[0, '#FFE0DC', 0.25], [1, '#FFE0DC', 1]]) + round('lamp', [[0, '#FFD9E2', 0.6], [1, '#FFD9E2', 0]])
  const s = wrap(520, 300, (x) => merryGoRound(x, 486)) + run.map(([x, y, k, r], i) => wrap(x, 90, (a) => group(horse(i, coat), { x: a, y, s: k, r }))).join('')
  return svg(s + sea(556, 56, 7, '#C6CDEC', ['#A898D9', '#A393D6', '#AB9DDB']), defs)
}

/** Close by: trees of spun sugar, a small tent, and lamps on a string. */
function near() {
  const t = { lit: '#B4CBE4', cloth: '#9B80C8', band: '#8F74BF', shade: '#6D59A8', flag: '#C796C8' }
  const balloon = (x, y, r, [lit, colour, shade]) => {
    const d = curve([[x, y - r * 1.08], [x + r * 0.84, y - r * 0.62], [x + r * 0.92, y + r * 0.12], [x, y + r * 1.1], [x - r * 0.92, y + r * 0.12], [x - r * 0.84, y - r * 0.62]])
    return path(d, colour) + path(edge(d, -r * 0.2, -r * 0.18), shade) + path(edge(d, 2.6, 2.6), lit)
  }
  /** Two balloons carry it off. */
  const string = (x0, y0, x1, y1, sag, count) => {
    const at = (k) => [x0 + (x1 - x0) * k, y0 + (y1 - y0) * k + sag * 4 * k * (1 - k)]
    const line = Array.from({ length: 13 }, (_, i) => at(i / 12))
    const lamps = Array.from({ length: count }, (_, i) => at((i + 0.8) / (count + 0.6)))
    return (
      stroke(curve(line, { closed: false }), '#8878C4', 2) + lamps.map(([x, y]) => path(circle(x, y + 8, 20), 'url(#bulb)') + path(circle(x, y + 8, 5, 6), '#D3F4EC')).join('') +
      balloon(x0 - 4, y0 - 31, 27, ['#D9D3F2', '#B79AD6', '#9C81C8']) + balloon(x1 + 5, y1 - 28, 24, ['#D5ECEE', '#9FC3D8', '#87A5CC'])
    )
  }
  const sugar = (x, y, s) => {
    const trunk = curve([[x - 9 * s, 700, 'c'], [x - 6 * s, y + 90 * s], [x - 14 * s, y + 10 * s, 'c'], [x - 6 * s, y + 10 * s, 'c'], [x + 6 * s, y + 80 * s], [x + 9 * s, 700, 'c']])
    const crown = union(...[[-4, -34, 44], [-48, 4, 36], [46, -2, 40], [0, 20, 48], [66, 26, 22], [-70, 26, 20]].map(([a, b, r]) => circle(x + a * s, y + b * s, r * s, r * s * 0.9)))
    const thread = (a, b, c1) => curve([[x + a * s, y + b * s], [x + (a + c1 * 0.5) * s, y + (b + 16) * s], [x + (a + c1) * s, y + (b - 4) * s]], { closed: false })
    return path(trunk, '#8672BF') + path(crown, '#AC8ECB') + path(edge(crown, -10 * s, -12 * s), '#9C81C6') + path(edge(crown, 3, 3.6), '#C9C2E8') + stroke(thread(-40, -22, 66) + thread(-56, 12, 100), '#A387C9', 3)
  }
  const s =
    wrap(1180, 120, (x) => sugar(x, 436, 0.9)) + wrap(260, 120, (x) => sugar(x, 470, 0.7)) + wrap(1020, 200, (x) => tent({ x, y: 462, half: 136, h: 90, wall: 160, tones: t })) + wrap(430, 520, (x) => string(x, 148, x + 440, 118, 46, 8))
  return svg(s + sea(640, 54, 25, '#B9C3E8', ['#9484CE', '#9C8DD3']), down('lit', 530, 130, [[0, '#FFC9DA', 0], [1, '#FFC9DA', 0.6]]) + round('bulb', [[0, '#DCFFF0', 0.6], [1, '#DCFFF0', 0]]))
}

/** Fixed to the screen, over the layers and behind the play: the moon's haze, its beams, and the lamps' light over the ground. */
function light() {
  const [x, y] = moon
  const beam = (a, b, o) => {
    const p = (deg, r) => `${(x + Math.cos((deg * Math.PI) / 180) * r).toFixed(0)} ${(y + Math.sin((deg * Math.PI) / 180) * r).toFixed(0)}`
    return path(`M${p(a, 80)}L${p(a, 1100)}L${p(b, 1100)}L${p(b, 80)}Z`, 'url(#beam)', `opacity="${o}"`)
  }
  const around = (id, r, list) => `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}">${stops(list)}</radialGradient>`
  const defs =
    around('haze', 560, [[0, '#CFFBF4', 0.3], [0.45, '#C6DCF8', 0.14], [1, '#D9CFF8', 0]]) + around('beam', 820, [[0.1, '#DDFFF4', 0], [0.3, '#DDFFF4', 0.32], [1, '#DDFFF4', 0]]) +
    down('lamps', 230, 310, [[0, '#F6E6FA', 0], [0.6, '#F9E6F6', 0.24], [1, '#FDE9F2', 0.38]])
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + path(`M0 0h${W}v720H0Z`, 'url(#lamps)') + beam(18, 27, 0.5) + beam(36, 50, 0.5) + beam(62, 72, 0.4), defs)
}

export const layers = [
  { svg: sky(), speed: 0, quality: 94 },
  { svg: tents(), speed: 0.1 },
  { svg: carousel(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
  { svg: light(), speed: 0, density: 0.25, quality: 85 },
]
