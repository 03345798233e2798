// The reef as the sun goes down: the tide has left rocks that stand in the sea like towers, two and two face to face.
// Layers 2 to 4 repeat every 1280 px. No lines, pale tones: nothing here is mistaken for ground.
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, heap, path, stroke } from '#kit/lib.js'
import { glints, glitter, streaks, tide } from '#kit/seascape.js'

const sun = [640, 372]
const horizon = 404

function sky() {
  const defs =
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#6A74B8"/><stop offset=".18" stop-color="#A58CC4"/><stop offset=".36" stop-color="#E9A9B4"/><stop offset=".5" stop-color="#FFD3A6"/><stop offset=".57" stop-color="#FFEBC0"/></linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#FFF6D8" stop-opacity=".95"/><stop offset=".2" stop-color="#FFE3B0" stop-opacity=".6"/><stop offset=".55" stop-color="#FFC9A8" stop-opacity=".26"/><stop offset="1" stop-color="#FFC9A8" stop-opacity="0"/></radialGradient>`
  /** Long clouds, lit from below. */
  const bank = (x, y, l, h) => {
    const d = curve([[x - l, y, 'c'], [x - l * 0.5, y - h * 0.5], [x - l * 0.1, y - h], [x + l * 0.4, y - h * 0.6], [x + l, y - h * 0.1, 'c'], [x + l * 0.3, y + h * 0.2], [x - l * 0.4, y + h * 0.24]])
    return path(d, '#C79AC0') + path(edge(d, 0, -h * 0.3), '#FFD9B8')
  }
  const gull = (x, y, s) => stroke(`M${x - 9 * s} ${y - 3 * s}Q${x - 4 * s} ${y - 6 * s} ${x} ${y}Q${x + 5 * s} ${y - 6 * s} ${x + 10 * s} ${y - 2 * s}`, '#FFF3E0', 2.6 * s)
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(circle(...sun, 470), 'url(#glow)') +
      bank(220, 150, 210, 22) + bank(420, 190, 150, 14) + bank(1010, 120, 230, 24) + bank(1120, 210, 130, 15) + bank(840, 262, 170, 12) + bank(170, 288, 190, 14) +
      path(circle(...sun, 74), '#FFFBEA') + gull(780, 176, 1.2) + gull(826, 158, 1) + gull(868, 186, 0.8),
    defs,
  )
}

/** A tower of rock, undercut by the sea; it leans towards `lean`. Its sunny side looks at the middle of the picture. */
function tower(x, y, w, h, lean, seed, { lit, dark, mid, crest }) {
  const r = dice(seed)
  const steps = [0, 0.14, 0.3, 0.48, 0.66, 0.82, 1]
  const side = (way) => steps.map((t) => [x + lean * (1 - t) ** 1.4 + way * w * (0.62 + 0.2 * Math.sin(t * 7 + seed + way) * r(0.6, 1) + 0.3 * t ** 3), y - h * (1 - t)])
  const [left, right] = [side(-1), side(1)]
  const whole = curve([[x + lean - w * 0.2, y - h - w * 0.22], ...right, [right.at(-1)[0] + w * 0.3, y + 26, 'c'], [left.at(-1)[0] - w * 0.3, y + 26, 'c'], ...left.toReversed()])
  const shade = common(whole, curve([...steps.map((t, i) => [x + lean * (1 - t) ** 1.4 + w * (0.08 + 0.16 * Math.sin(i * 2.1 + seed)), y - h * (1 - t) - (i ? 0 : w)]), [x + w * 2.4, y + 40, 'c'], [x + lean + w * 2.4, y - h - w, 'c']]))
  const layers = [0.2, 0.36, 0.55, 0.74].map((t) => `M${x - w * 2 + lean * (1 - t)} ${y - h * (1 - t)}q${w} ${-w * 0.2} ${w * 2} 0t${w * 2} ${w * 0.1}l0 ${w * 0.16}q${-w} ${-w * 0.2} ${-w * 2} 0t${-w * 2} 0Z`).join('')
  return path(whole, lit) + path(shade, dark) + path(common(whole, layers), mid, 'opacity=".7"') + path(common(edge(whole, 0, w * 0.26), `M${x - w * 3} ${y - h * 1.3}h${w * 7}v${h * 0.6}h${-w * 7}Z`), crest)
}

function far() {
  const defs = `<linearGradient id="sea" gradientUnits="userSpaceOnUse" x1="0" y1="${horizon}" x2="0" y2="660"><stop offset="0" stop-color="#FFDDB8"/><stop offset=".16" stop-color="#EDB9B8"/><stop offset=".5" stop-color="#BFA0C4"/><stop offset="1" stop-color="#9A92C6"/></linearGradient>`
  const tones = { lit: '#F3C3B4', dark: '#CFA3BE', mid: '#DDB0B8', crest: '#FFE6C8' }
  const rocks = [[150, 20, 120, 8, 1], [222, 15, 92, -8, 2], [430, 11, 60, 4, 3], [930, 13, 74, -5, 4], [1070, 22, 138, 10, 5], [1150, 17, 104, -10, 6]]
  return svg(
    path(`M0 ${horizon}H${W}V720H0Z`, 'url(#sea)') +
      rocks.map(([x, w, h, lean, seed]) => wrap(x, 80, (a) => tower(a, horizon + 8, w, h, lean, seed, tones))).join('') + glints(horizon, '#FFEBD2'),
    defs,
  )
}

function middle() {
  const tones = { lit: '#E5ABB0', dark: '#A98BBB', mid: '#C698B2', crest: '#FFDDC0' }
  const pair = (x, s, seed) => wrap(x, 260 * s, (a) => tower(a - 74 * s, 600, 44 * s, 330 * s, -16 * s, seed, tones) + tower(a + 82 * s, 604, 52 * s, 390 * s, 18 * s, seed + 3, tones))
  return svg(pair(250, 1, 2) + pair(860, 0.62, 6) + wrap(1130, 90, (a) => tower(a, 606, 30, 130, 8, 9, tones)) + tide(606, 13, 4, ['#F2C6C4', '#A795C8']) + streaks([[880, 632, 200, 5], [330, 636, 120, 4], [100, 644, 90, 4]], '#D6B4CC'))
}

const near = () => svg(heap([[70, 664, 30], [110, 654, 36], [150, 668, 28], [720, 660, 34], [760, 668, 26]], ['#F0C4C4', '#9A86B8', '#B69AC0'], 620, 690, 4) + tide(656, 18, 9, ['#DDB6CC', '#8E86BE']) + tide(696, 24, 6, ['#CBA6C8', '#7C78B4']))

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: far(), speed: 0.08 },
  // where the sun stands still, its path on the water does, too
  { svg: svg(glitter(sun[0], horizon, '#FFF8E2')), speed: 0 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
]
