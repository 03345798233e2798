// The sandbank in the lilac dusk, with the first stars: at low tide lies there what the sea has left, shells as large as
// houses, and in the largest somebody has lit a lamp. No lines, pale tones: nothing here is mistaken for ground.
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, minus, path, spark, stroke } from '#kit/lib.js'
import { streaks, tide } from '#kit/seascape.js'

const moon = [930, 132]
const horizon = 404
const WIDE = 2 * W

function sky() {
  const r = dice(3)
  const defs =
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#4D62A8"/><stop offset=".2" stop-color="#7C84C4"/><stop offset=".38" stop-color="#B3A6D8"/><stop offset=".5" stop-color="#E3BFDD"/><stop offset=".57" stop-color="#F9D6D8"/></linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#FFF9F0" stop-opacity=".7"/><stop offset=".3" stop-color="#F3E4FA" stop-opacity=".36"/><stop offset="1" stop-color="#E6D2F6" stop-opacity="0"/></radialGradient>`
  const stars = Array.from({ length: 40 }, () => circle(r(0, W), r(0, 1) ** 1.4 * 250, r(0.8, 1.8))).join('')
  const crescent = minus(circle(...moon, 46), circle(moon[0] + 20, moon[1] - 10, 40))
  /** Long clouds, pink below. */
  const bank = (x, y, l, h) => {
    const d = curve([[x - l, y, 'c'], [x - l * 0.5, y - h * 0.5], [x - l * 0.1, y - h], [x + l * 0.4, y - h * 0.6], [x + l, y - h * 0.1, 'c'], [x + l * 0.3, y + h * 0.2], [x - l * 0.4, y + h * 0.24]])
    return path(d, '#A79DD2') + path(edge(d, 0, -h * 0.3), '#F3C6DA')
  }
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(stars, '#F6F2FF', 'opacity=".8"') + [[300, 80, 8], [640, 60, 6], [140, 190, 6], [1160, 220, 7]].map(([x, y, s]) => spark(x, y, s, '#FFFDF6')).join('') +
      path(circle(...moon, 230), 'url(#glow)') + path(crescent, '#FFFBEC') + bank(240, 262, 210, 18) + bank(470, 300, 170, 13) + bank(1080, 300, 220, 17) + bank(820, 342, 150, 10) + bank(120, 350, 130, 10),
    defs,
  )
}

/** The sea has gone far out; what it has left mirrors the sky. */
function far() {
  const r = dice(9)
  const defs = `<linearGradient id="sand" gradientUnits="userSpaceOnUse" x1="0" y1="${horizon}" x2="0" y2="660"><stop offset="0" stop-color="#E9C8DC"/><stop offset=".3" stop-color="#CDB4D8"/><stop offset="1" stop-color="#A79ACB"/></linearGradient>`
  const pools = Array.from({ length: 34 }, () => {
    const y = horizon + 10 + r(0, 1) ** 1.5 * 190
    const k = 0.4 + (y - horizon) / 70
    return [r(0, W), y, r(26, 70) * k, r(1.2, 2) * k]
  })
  const dune = (x, l, h) => wrap(x, l, (a) => {
    const d = curve([[a - l, horizon + 4, 'c'], [a - l * 0.4, horizon - h * 0.7], [a - l * 0.05, horizon - h], [a + l * 0.4, horizon - h * 0.4], [a + l, horizon + 4, 'c']])
    return path(d, '#CFB2D4') + path(edge(d, 3, 3), '#F6D8E0')
  })
  return svg(path(`M0 ${horizon}H${W}V720H0Z`, 'url(#sand)') + dune(200, 210, 22) + dune(760, 160, 15) + dune(1090, 190, 26) + streaks(pools, '#FBE4EC', 'opacity=".6"'), defs)
}

const tones = { lit: '#EFD3E2', dark: '#A691C4', mid: '#CBAFD4', crest: '#FFF0EE', lamp: '#FBE5C6' }

/** A shell with lit windows, lying on its mouth. x, y: the middle of its spiral; r: how far its lip reaches. */
function nautilus(x, y, r) {
  const LIP = 1.07
  /** On its spiral, which grows threefold with every turn; `k` of the way out. */
  const at = (t, k = 1) => {
    const far = r * 3 ** (t - LIP) * k
    return [x + Math.cos(t * 2 * Math.PI) * far, y + Math.sin(t * 2 * Math.PI) * far]
  }
  const steps = (from, to, k = 1) => Array.from({ length: 37 }, (_, i) => at(from + ((to - from) * i) / 36, k))
  const whole = curve([...steps(LIP - 1, LIP), [...at(LIP + 0.02, 1.06), 'c'], at(LIP + 0.016, 0.7), [...at(LIP, 0.36), 'c']])
  const shade = common(whole, curve([...steps(LIP - 1, LIP, 0.7), [...at(LIP + 0.1, 1.2), 'c'], ...steps(LIP - 0.6, LIP + 0.1, 1.3).toReversed()]))
  const mouth = curve([at(LIP - 0.04, 0.9), at(LIP + 0.005, 0.96), at(LIP + 0.022, 0.7), at(LIP + 0.012, 0.42), at(LIP - 0.05, 0.46), at(LIP - 0.07, 0.68)])
  const groove = stroke(`M${steps(LIP - 2.4, LIP - 1).map((p) => p.map((n) => n.toFixed(1)).join(' ')).join('L')}`, tones.dark, r * 0.026)
  /** Like flames, from its back towards the middle. */
  const flames = Array.from({ length: 11 }, (_, i) => {
    const t = 0.36 + i * 0.055
    return curve([[...at(t, 1.04), 'c'], at(t + 0.006, 0.82), [...at(t + 0.03, 0.6), 'c'], at(t + 0.026, 0.82), [...at(t + 0.03, 1.04), 'c']])
  }).join('')
  const window = (t, k, size) => {
    const [a, b] = at(t, k)
    return path(circle(a, b, size * 2.6), tones.lamp, 'opacity=".35"') + path(circle(a, b, size), tones.lamp) + stroke(`M${a - size} ${b}h${size * 2}M${a} ${b - size}v${size * 2}`, tones.dark, 2)
  }
  return path(whole, tones.lit) + path(common(whole, flames), tones.mid) + path(shade, tones.dark, 'opacity=".5"') + path(mouth, tones.lamp) + path(edge(mouth, 5, -4), '#FFF8DC') + path(common(edge(whole, r * 0.02, r * 0.026), whole), tones.crest) + groove + window(0.66, 0.72, r * 0.05) + window(0.78, 0.7, r * 0.05) + window(0.9, 0.7, r * 0.05)
}

/** Half of a scallop stands in the sand like a sail. */
function scallop(x, y, r, lean) {
  const rim = Array.from({ length: 17 }, (_, i) => {
    const a = Math.PI * (1 + i / 16) + lean
    return [x + Math.cos(a) * r * (i % 2 ? 1.05 : 0.97), y + Math.sin(a) * r * (i % 2 ? 1.05 : 0.97)]
  })
  const whole = curve([[x - r * 0.22, y + r * 0.2, 'c'], ...rim, [x + r * 0.22, y + r * 0.2, 'c']])
  const ribs = rim.filter((_, i) => i % 2 === 0).map(([a, b]) => `M${x} ${y + r * 0.16}L${a} ${b}`).join('')
  const shade = common(whole, `M${x + r * 0.1} ${y + r}L${x + r * 0.4 + lean * r} ${y - r * 1.3}H${x + r * 2}V${y + r}Z`)
  return path(whole, tones.lit) + path(shade, tones.mid) + path(edge(whole, 4, 5), tones.crest) + stroke(ribs, tones.dark, r * 0.022, 'opacity=".6"')
}

/** A bank of sand that has run dry, lit from the left. */
function bank(x, y, l, h, [top, fill, dark] = ['#FBE3E8', '#DDBFDA', '#BFA4CE']) {
  const d = curve([[x - l, y + h, 'c'], [x - l * 0.55, y + h * 0.34], [x - l * 0.12, y], [x + l * 0.3, y + h * 0.16], [x + l * 0.6, y + h * 0.6], [x + l, y + h, 'c']])
  return path(d, fill) + path(edge(d, -l * 0.1, -h * 0.4), dark) + path(edge(d, 3, 4), top)
}

function middle() {
  const star = (x, y, s) => path(curve(Array.from({ length: 10 }, (_, i) => [x + Math.cos((i * Math.PI) / 5 - 1.2) * s * (i % 2 ? 0.42 : 1), y + Math.sin((i * Math.PI) / 5 - 1.2) * s * 0.5 * (i % 2 ? 0.42 : 1)])), tones.crest)
  const light = (a) => path(curve([[a + 120, 590, 'c'], [a + 200, 574], [a + 300, 584], [a + 370, 606, 'c'], [a + 220, 612]]), tones.lamp, 'opacity=".6"')
  const home = wrap(640, 480, (a) => bank(a + 50, 540, 440, 90) + nautilus(a, 474, 226) + bank(a - 90, 558, 250, 60) + light(a) + star(a - 190, 596, 15), WIDE)
  const others = wrap(1500, 260, (a) => scallop(a, 556, 104, 0.16) + scallop(a + 150, 566, 60, -0.3) + bank(a + 30, 560, 270, 42) + star(a - 110, 590, 13), WIDE) + wrap(2140, 260, (a) => nautilus(a, 528, 96) + bank(a + 10, 552, 230, 44), WIDE)
  return svg(home + others, '', WIDE)
}

const near = () => svg(tide(622, 12, 9, ['#F6D9E4', '#B9A2D0']) + tide(676, 16, 6, ['#E6C6DC', '#A08EC4']))

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: far(), speed: 0.08 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
]
