// The islands in the golden afternoon: rock, palms, huts on poles. The largest island is a sleeping whale, with an eye and a
// tail. No lines, pale tones: nothing here is mistaken for ground.
import { galleon } from '#kit/galleon.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, edge, group, heap, move, path, stroke } from '#kit/lib.js'
import { breaker, glints, glitter, palm, tide } from '#kit/seascape.js'
import { body, flukes } from '#kit/whale.js'

const sun = [356, 226]
const horizon = 410
const WIDE = 2 * W

function sky() {
  const defs =
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#4C9FB4"/><stop offset=".18" stop-color="#86C4BC"/><stop offset=".36" stop-color="#D6E0B6"/><stop offset=".5" stop-color="#FFE3A0"/><stop offset=".57" stop-color="#FFD189"/></linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#FFFBE0" stop-opacity=".95"/><stop offset=".22" stop-color="#FFF0B8" stop-opacity=".6"/><stop offset=".6" stop-color="#FFE39A" stop-opacity=".22"/><stop offset="1" stop-color="#FFE39A" stop-opacity="0"/></radialGradient>`
  const cloud = (list, foot) => heap(list, ['#FFF6D2', '#CFD8B4', '#EBE3B8'], foot - 110, foot, 5)
  const gull = (x, y, s) => stroke(`M${x - 9 * s} ${y - 3 * s}Q${x - 4 * s} ${y - 6 * s} ${x} ${y}Q${x + 5 * s} ${y - 6 * s} ${x + 10 * s} ${y - 2 * s}`, '#FFFDEB', 2.6 * s)
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(circle(...sun, 430), 'url(#glow)') + path(circle(...sun, 58), '#FFFCE6') +
      cloud([[830, 250, 40], [886, 232, 54], [950, 246, 46], [1010, 276, 40], [780, 282, 34], [1060, 300, 28], [900, 290, 60], [980, 300, 48], [740, 304, 22]], 320) +
      cloud([[40, 330, 26], [84, 318, 34], [132, 330, 26], [170, 344, 18], [0, 344, 20]], 356) + cloud([[1180, 352, 18], [1212, 344, 24], [1246, 354, 18]], 368) +
      gull(560, 150, 1.2) + gull(604, 132, 1) + gull(642, 160, 0.8),
    defs,
  )
}

const sailor = { hull: ['#F3E3B4', '#C7BF95', '#A8B193'], sails: ['#FFFCE6', '#FFF2CB', '#EADFB2'], warm: '#FFF3C8', pennant: '#F2C777' }

function far() {
  const defs = `<linearGradient id="sea" gradientUnits="userSpaceOnUse" x1="0" y1="${horizon}" x2="0" y2="650"><stop offset="0" stop-color="#FFE7AC"/><stop offset=".16" stop-color="#E2E3B4"/><stop offset=".5" stop-color="#AFD6B8"/><stop offset="1" stop-color="#86C6B6"/></linearGradient>`
  /** A long low island: a line of hills, each with its sunny side. */
  const island = (x, l, h) => wrap(x, l, (a) => {
    const d = curve([[a - l, horizon + 4, 'c'], [a - l * 0.6, horizon - h * 0.5], [a - l * 0.3, horizon - h], [a, horizon - h * 0.6], [a + l * 0.34, horizon - h * 0.8], [a + l, horizon + 4, 'c']])
    return path(d, '#C9D3A8') + path(edge(d, 3, 4), '#F6EBB8')
  })
  const boat = (x, s, flip) => wrap(x, 120, (a) => group(galleon(sailor), { x: a, y: horizon + 6, sx: flip ? -s : s, sy: s }))
  return svg(path(`M0 ${horizon}H${W}V720H0Z`, 'url(#sea)') + island(180, 150, 34) + island(700, 90, 20) + island(1060, 190, 46) + boat(480, 0.16) + boat(850, 0.22, true) + glints(horizon, '#FFF9DC'), defs)
}

const green = ['#E3E2A4', '#9DBF8E', '#B9A583']

/** She has slept for so long that palms grow on her back. Facing left; y is the water. */
function sleeper(x, y, s) {
  const at = { x, y: y + 64 * s, s }
  const [back, tail] = [move(body, at), move(flukes, at)]
  const p = (a, b) => [x + a * s, y + (b + 64) * s]
  const above = `M${x - 400 * s} ${y - 300 * s}H${x + 400 * s}V${y}H${x - 400 * s}Z`
  const tones = ['#EDE3B6', '#8FB5A2', '#C2CFA6']
  const shade = common(back, curve([p(-250, -70), p(-150, -96), p(-20, -104), p(110, -92), p(220, -86), [...p(300, -60), 'c'], [...p(300, 60), 'c'], [...p(-300, 60), 'c']]))
  const turf = common(back, curve([[...p(-300, -210), 'c'], [...p(190, -210), 'c'], [...p(178, -128), 'c'], p(150, -136), p(120, -140), [...p(96, -132), 'c'], p(60, -150), [...p(20, -140), 'c'], p(-20, -154), [...p(-64, -142), 'c'], p(-110, -152), [...p(-150, -140), 'c'], p(-176, -146), [...p(-206, -136), 'c'], [...p(-300, -150), 'c']]))
  const trees = [[-170, -158, 54, -16, 3], [-120, -172, 84, 22, 5], [-86, -174, 62, -20, 8], [60, -172, 70, 18, 4], [96, -166, 48, -14, 2]].map(([a, b, h, lean, seed]) => palm(...p(a, b), h * s, lean * s, seed, green)).join('')
  // her breath: a plume that the wind takes along
  const plume = [[0, 0, 10], [4, -24, 13], [14, -48, 17], [32, -68, 22], [58, -80, 24], [88, -84, 20], [114, -80, 14]].map(([a, b, size]) => circle(...p(-34 + a, -186 + b), size * s)).join('')
  const lid = stroke(`M${p(-196, -104).join(' ')}Q${p(-178, -88).join(' ')} ${p(-156, -102).join(' ')}`, '#6F978C', 4 * s)
  const smile = stroke(`M${p(-256, -74).join(' ')}Q${p(-206, -58).join(' ')} ${p(-160, -76).join(' ')}`, '#7DA396', 3.4 * s)
  return (
    path(plume, '#FFFDEC', 'opacity=".6"') + path(common(tail, above), tones[1]) + path(common(edge(tail, 5, 5), above), tones[0]) + trees +
    path(common(back, above), tones[0]) + path(common(shade, above), tones[1]) + path(turf, green[1]) + path(common(edge(turf, 2, 5), above), green[0]) + lid + smile
  )
}

function middle() {
  const tones = { lit: '#F1E6B4', dark: '#97BBA0', mid: '#C9D2A6', crest: '#FFF9DC', cold: '#E4E3BA' }
  const rock = (x, y, s, seed) => wrap(x, 480 * s, (a) => breaker({ x: a, y, s, seed, tones }).svg, WIDE)
  /** Huts on poles, far out. */
  const hut = (x, y, s) => wrap(x, 60, (a) => {
    const roof = curve([[a - 34 * s, y - 52 * s, 'c'], [a - 14 * s, y - 80 * s], [a, y - 94 * s, 'c'], [a + 14 * s, y - 80 * s], [a + 34 * s, y - 52 * s, 'c']])
    return stroke([-20, 0, 20].map((b) => `M${a + b * s} ${y - 30 * s}V${y + 14 * s}`).join(''), '#B9A583', 3.4 * s) + path(`M${a - 24 * s} ${y - 56 * s}h${48 * s}v${28 * s}h${-48 * s}Z`, '#CDBB90') + path(roof, '#B8B183') + path(edge(roof, 3, 4), '#F3E6B0')
  }, WIDE)
  const sea = (dx) => `<g transform="translate(${dx} 0)">${tide(502, 11, 4, ['#E9F0C8', '#A6D2B8'])}</g>`
  return svg(
    rock(1660, 330, 0.56, 5) + rock(1500, 400, 0.32, 8) + hut(1990, 490, 1.5) + hut(2120, 494, 1.2) + hut(2210, 488, 0.9) + wrap(700, 500, (a) => sleeper(a, 496, 1.44), WIDE) + sea(0) + sea(W),
    '',
    WIDE,
  )
}

function near() {
  /** A bank of sand, as long as two palms are high. */
  const bank = (x, y, l, h) => {
    const d = curve([[x - l, y + h, 'c'], [x - l * 0.5, y + h * 0.3], [x - l * 0.1, y], [x + l * 0.3, y + h * 0.2], [x + l * 0.56, y + h * 0.64], [x + l, y + h, 'c']])
    return path(d, '#F6E7B6') + path(edge(d, -l * 0.2, -h * 0.4), '#DCD3A4') + path(edge(d, 3, 3), '#FFFBE0')
  }
  const grove = wrap(940, 300, (x) => palm(x - 50, 580, 190, 46, 3, green) + palm(x + 14, 580, 270, -38, 7, green) + palm(x + 60, 582, 150, 34, 9, green) + bank(x, 562, 170, 30))
  return svg(grove + tide(586, 17, 9, ['#C6E2B8', '#8CC9B4']) + tide(660, 22, 6, ['#AFDAB6', '#76BFB0']))
}

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: far(), speed: 0.08 },
  // where the sun stands still, its path on the water does, too
  { svg: svg(glitter(sun[0], horizon, '#FFFBE4')), speed: 0 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
]
