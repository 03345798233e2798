// White afternoon on the pass: a ring around the sun, wind full of snow, and an observatory that turns its wheel of stars.
import { crag, mountain, pine, svg, W, wood, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, group, mix, path, soft, stroke } from '#kit/lib.js'
import { balloon, clouds, fog, haze, peaks, sky, tones } from '#kit/mountains.js'

const hour = {
  sky: [[0, '#4C7FAE'], [0.3, '#7FAACA'], [0.6, '#AFCADB'], [0.82, '#CFDEE7'], [1, '#E6E4E2']],
  sun: { at: [470, 190], glow: '#FFFFFF', disc: '#FFFFFF', size: 34 },
  clouds: ['#FFFFFF', '#DDE8EF', '#ECF1F3'],
  light: '#DCE9EE', stone: '#DDE8EE', shade: '#5A8BAA', far: '#6C98BE', mist: '#EBF1F5', snow: '#FFFFFF',
}
const WIDE = 2 * W

/** Ice in the air: a ring around the sun, and its two companions. */
function halo() {
  const [x, y] = hour.sun.at
  const dog = (way) => path(circle(x + way * 196, y, 15, 19), '#FFFFFF', 'opacity=".7"') + path(circle(x + way * 190, y, 7, 15), '#FFE6CC', 'opacity=".8"')
  return stroke(circle(x, y, 196), '#FFFFFF', 15, 'opacity=".42"') + stroke(circle(x, y, 188), '#FFE9D2', 4, 'opacity=".65"') + dog(-1) + dog(1)
}

/** Snow on a ledge between two places, as thick as it likes. */
function cap(climb, from, to, seed) {
  const r = dice(seed)
  const count = Math.round((to - from) / 24)
  const xs = Array.from({ length: count + 1 }, (_, i) => from + ((to - from) * i) / count)
  const over = xs.map((x, i) => [x, climb(x) - (i && i < count ? r(5, 11) : -2)])
  const under = xs.toReversed().map((x, i) => [x, climb(x) + (i % 2 ? r(14, 26) : r(3, 8))])
  const d = curve([...over, ...under])
  return path(d, '#FFFFFF') + path(edge(d, -5, -6), '#C9DBE6')
}

function rock(x, y, w, seed, depth, pines = []) {
  return wrap(x, w * 3.2, (at) => {
    const t = tones(hour, depth)
    const { climb, svg } = crag(at, y, w, 700, seed, [t.lit, t.dark, t.mid, '#FFFFFF'])
    const { lit, dark } = tones(hour, depth + 0.1)
    return pines.map(([dx, h, s]) => pine(at + dx, climb(at + dx) + 8, h, s, dark, lit)).join('') + svg + cap(climb, at - w * 0.92, at + w * 0.98, seed)
  }, WIDE)
}
const peak = (x, y, left, right, seed, depth, snow) => wrap(x, 320, (at) => mountain({ x: at, y, left, right, lean: 26, hook: 22, base: 690, seed, tones: tones(hour, depth), snow, ribs: 5 }), WIDE)

// ------------------------------------------------------------------------------------------------ the observatory
const WHEEL = [826, 196]
const [lit, wall, roof, frame] = ['#E9DBC6', '#93AEBF', '#5F8AA9', '#527C9A']
function observatory(x, y) {
  const drum = soft([[x - 74, y - 70], [x + 74, y - 70], [x + 80, y + 14], [x - 80, y + 14]], 3)
  const dome = curve([[x - 80, y - 68, 'c'], [x - 74, y - 112], [x - 40, y - 150], [x, y - 160], [x + 40, y - 150], [x + 74, y - 112], [x + 80, y - 68, 'c']])
  const slit = curve([[x - 44, y - 70, 'c'], [x - 46, y - 110], [x - 30, y - 153, 'c'], [x - 6, y - 161, 'c'], [x - 16, y - 112], [x - 14, y - 70, 'c']])
  const tube = group(path(soft([[-12, -96], [12, -96], [9, 10], [-9, 10]], 3), lit) + path(soft([[3, -96], [12, -96], [9, 10], [3, 10]], 2), wall) + path(soft([[-15, -102], [15, -102], [15, -88], [-15, -88]], 3), frame), { x: x - 26, y: y - 104, r: -38 })
  const mast = soft([[WHEEL[0] - 9, WHEEL[1]], [WHEEL[0] + 9, WHEEL[1]], [WHEEL[0] + 18, y + 20], [WHEEL[0] - 18, y + 20]], 2)
  const window = (dx) => path(soft([[x + dx - 7, y - 44], [x + dx + 7, y - 44], [x + dx + 7, y - 18], [x + dx - 7, y - 18]], 7), '#FFF0C2')
  return (
    path(mast, wall) + path(common(mast, `M0 0H${WHEEL[0] - 2}V700H0Z`), lit) + path(slit, frame) + tube +
    path(dome, roof, 'opacity="0"') + path(common(dome, `M${x - 14} ${y - 200}L${x - 14} ${y - 60}H${x + 90}V${y - 200}Z`), roof) + path(common(dome, `M${x - 90} ${y - 60}V${y - 140}L${x - 44} ${y - 160}L${x - 44} ${y - 60}Z`), mix(roof, '#FFFFFF', 0.5)) +
    path(common(edge(dome, -16, -12), `M${x} ${y - 200}H${x + 90}V${y - 60}H${x}Z`), frame) +
    path(drum, wall) + path(common(drum, `M${x - 90} ${y - 80}H${x - 10}Q${x - 24} ${y - 30} ${x - 6} ${y + 20}H${x - 90}Z`), lit) + path(soft([[x - 86, y - 78], [x + 86, y - 78], [x + 86, y - 66], [x - 86, y - 66]], 3), '#FFFFFF') + window(-48) + window(-16) + window(18) + window(50)
  )
}
/** Stars on their rings, around 0,0. */
function stars(r) {
  const ring = (a, w = 3) => stroke(circle(0, 0, a), frame, w)
  const ball = (a, turn, size, colour) => group(path(circle(0, -a, size), colour) + path(edge(circle(0, -a, size), -size * 0.4, -size * 0.4), frame, 'opacity=".35"'), { r: turn })
  return (
    stroke([0, 45, 90, 135].map((a) => `M${Math.cos((a * Math.PI) / 180) * r} ${Math.sin((a * Math.PI) / 180) * r}L${-Math.cos((a * Math.PI) / 180) * r} ${-Math.sin((a * Math.PI) / 180) * r}`).join(''), frame, 2.6) +
    ring(r, 7) + stroke(circle(0, 0, r), '#DCE8EC', 2.4) + ring(r * 0.7) + ring(r * 0.4) + ball(r * 0.7, 30, 9, '#F7E6C4') + ball(r * 0.7, 200, 7, '#F6D2C0') + ball(r * 0.4, 110, 6, '#FFFFFF') + ball(r * 0.98, 290, 8, '#FFFFFF') + path(circle(0, 0, 14), '#FFF3CF') + path(edge(circle(0, 0, 14), -4, -5), '#E6CFA0')
  )
}

/** Snow that the wind has blown into a wave, with ice at its crest. */
function cornice(x, y) {
  const d = curve([[x - 330, 700, 'c'], [x - 230, y + 190], [x - 110, y + 60], [x + 10, y], [x + 110, y + 12], [x + 168, y + 66, 'c'], [x + 110, y + 56], [x + 66, y + 96], [x + 60, y + 170], [x + 120, 700, 'c']])
  const inside = common(d, curve([[x + 30, y + 30], [x + 110, y + 30], [x + 180, y + 70, 'c'], [x + 120, y + 90], [x + 100, y + 200], [x + 130, 720, 'c'], [x - 40, 720, 'c'], [x - 10, y + 220], [x - 26, y + 110]]))
  const fold = [[-300, 620, -110, 120], [-200, 660, -30, 150], [-110, 690, 0, 200]].map(([a, b, to, top]) => curve([[x + a, b, 'c'], [x + (a + to) / 2 - 20, y + top + 70], [x + to, y + top - 40, 'c'], [x + (a + to) / 2 + 26, y + top + 90]])).join('')
  const icicles = [[92, 58, 40], [110, 56, 64], [128, 58, 34], [144, 62, 50], [158, 66, 24]].map(([dx, dy, l]) => `M${x + dx - 7} ${y + dy - 6}L${x + dx + 1} ${y + dy + l}L${x + dx + 7} ${y + dy - 6}Z`).join('')
  return path(icicles, '#A9C9DC') + path(d, '#EEF5F9') + path(common(d, fold), '#DCE9F1') + path(inside, '#B4CEDD') + path(edge(d, 5, 7), '#FFFFFF')
}

function pass() {
  let s = peak(1180, 330, 170, 130, 5, 0.44, 0.4) + peak(300, 380, 150, 120, 7, 0.44, 0.34) + peak(1600, 400, 150, 120, 9, 0.44, 0.4) + peak(2430, 340, 190, 150, 3, 0.46, 0.4)
  s += fog(hour, 590, 44, 11, 1, WIDE)
  s += cornice(1960, 250)
  s += observatory(700, 350) + rock(720, 350, 158, 3, 0.62, [])
  s += rock(1330, 440, 76, 5, 0.66, [[-40, 66, 4], [-12, 84, 6], [22, 60, 1]]) + peak(420, 500, 120, 90, 8, 0.7, 0.3) + peak(2250, 470, 130, 100, 4, 0.7, 0.34) + peak(1660, 520, 110, 90, 2, 0.7, 0.3)
  return svg(s + fog(hour, 634, 46, 7, 2, WIDE), '', WIDE)
}

const near = () => {
  const list = [[-30, 190, 3], [20, 250, 12], [70, 180, 5], [112, 120, 8], [820, 150, 4], [862, 210, 9], [906, 140, 15]]
  const { dark, lit } = tones(hour, 0.88)
  return svg(wood(() => 676, list, mix(dark, '#6F9C9C', 0.3), lit) + fog(hour, 660, 52, 25))
}

/** Snow in the wind. */
function drift() {
  const r = dice(5)
  let s = ''
  for (let i = 0; i < 11; i++) {
    const x = 90 + i * 104
    const y = 250 + ((i * 157) % 360)
    const l = r(70, 150)
    s += path(curve([[x - l, y + r(4, 12), 'c'], [x - l * 0.2, y - r(3, 7)], [x + l, y + r(-6, 6), 'c'], [x, y + r(2, 5)]]), '#FFFFFF', `opacity="${r(0.4, 0.75).toFixed(2)}"`)
    for (let k = 0; k < 5; k++) s += path(circle(x + r(-100, 100), y + r(-70, 70), r(1.6, 3.4)), '#FFFFFF')
  }
  return svg(s)
}

export const layers = [
  { svg: sky(hour, [], halo()), speed: 0, quality: 88 },
  { svg: svg(peaks(hour, [[60, 300, 190, 190, 26, 3, 0.44], [420, 320, 180, 200, 20, 5, 0.44], [1120, 280, 210, 230, 34, 9, 0.44]], [[800, 210, 280, 230, 80, 2, 0.5, 8], [1240, 350, 220, 210, 40, 8, 0.4]]) + fog(hour, 552, 50, 14)), speed: 0.1 },
  { svg: svg(balloon(hour, 300, 150, 0.86) + clouds(hour, [[980, 130, 0.9], [1500, 180, 1]]), '', 1920), speed: 0.14, drift: 7 },
  { svg: pass(), speed: 0.25 },
  { svg: svg(group(stars(68), { x: WHEEL[0], y: WHEEL[1] }), '', WIDE), speed: 0.25, turn: 40 },
  { svg: near(), speed: 0.45 },
  { svg: drift(), speed: 0.55, drift: 46 },
  { svg: haze(hour, [[40, 54, 0.4], [78, 96, 0.4], [120, 132, 0.35]], 0.4), speed: 0, density: 0.125, quality: 80 },
]
