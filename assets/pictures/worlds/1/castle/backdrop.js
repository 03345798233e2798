// Evening at the castle: its windows are lit, rooks come home, and the balloon has been tied to the highest tower.
import { crag, pine, svg, W, wood, wrap } from '#kit/landscape.js'
import { common, curve, edge, mix, path, soft, stroke, union } from '#kit/lib.js'
import { balloon, fog, haze, horn, peaks, sky, tones } from '#kit/mountains.js'

const hour = {
  sky: [[0, '#2E4580'], [0.24, '#6468A0'], [0.48, '#B78BA6'], [0.7, '#F3AA90'], [1, '#FFD095']],
  sun: { at: [250, 356], glow: '#FFE4AE', disc: '#FFF6D8', size: 62 },
  clouds: ['#FFD3AE', '#B793AE', '#DDA5A2'],
  light: '#D8A88E', stone: '#E9BCA2', shade: '#6C6794', far: '#8A86B2', mist: '#F8CFB2', snow: '#FFE9D2',
}
const WIDE = 2 * W

/** Long clouds, lit from below: strokes of a wide brush, one over the other. */
const bars = [[1060, 128, 210], [900, 178, 120], [1180, 214, 170], [760, 244, 150], [1020, 282, 230], [520, 168, 110], [1240, 310, 130]]
  .map(([x, y, l], i) => {
    const one = (dx, dy, l, h) => curve([[x + dx - l, y + dy, 'c'], [x + dx - l * 0.3, y + dy - h], [x + dx + l * 0.3, y + dy - h * 0.4], [x + dx + l, y + dy + 1, 'c'], [x + dx + l * 0.2, y + dy + h * 0.3]])
    const d = union(one(0, 0, l, 13), one(l * (i % 2 ? 0.44 : -0.4), -8, l * 0.5, 12), one(l * (i % 2 ? -0.5 : 0.36), 7, l * 0.62, 9))
    return path(d, mix('#8C7CAE', '#EBA79B', y / 420)) + path(edge(d, 1, -3.4), '#FFC9A6')
  })
  .join('')

const [lit, wall, roof, sunny, warm] = ['#FBD2B0', '#AC8FA8', '#6F689A', '#C795A4', '#FFF2B2']
/** Towers with pointed roofs. Each: [x, width, height, foot, roof, windows]. */
function tower(x, y, [dx, w, top, foot, cone, lights = []]) {
  const a = x + dx
  const t = y - top
  const body = soft([[a - w / 2, t], [a + w / 2, t], [a + w / 2, y + foot], [a - w / 2, y + foot]], 1)
  const collar = soft([[a - w / 2 - 4, t], [a + w / 2 + 4, t], [a + w / 2 + 2, t + 10], [a - w / 2 - 2, t + 10]], 2)
  const cap = curve([[a - w / 2 - 9, t + 4, 'c'], [a - w * 0.22, t - cone * 0.4], [a + w * 0.1, t - cone, 'c'], [a + w * 0.26, t - cone * 0.4], [a + w / 2 + 9, t + 4, 'c'], [a, t + 8]])
  const windows = lights.map((h) => path(soft([[a - 4, y - h], [a + 4, y - h], [a + 4, y - h + 15], [a - 4, y - h + 15]], 4), warm)).join('')
  return (
    path(body, wall) + path(common(body, `M${a - w} ${t - 9}H${a - w * 0.12}V${y + 160}H${a - w}Z`), lit) + path(collar, roof, 'opacity=".6"') + windows +
    path(cap, roof) + path(common(cap, `M${a - w * 2} ${t - cone}H${a + w * 0.1}L${a - w * 0.1} ${t + 18}H${a - w * 2}Z`), sunny)
  )
}
function block(x, y, [dx, w, top, foot, lights = []]) {
  const a = x + dx
  const t = y - top
  let teeth = ''
  for (let i = 0; i * 16 + 9 <= w; i++) teeth += `M${a + i * 16} ${t - 9}h9v12h-9Z`
  const windows = lights.map((at) => path(soft([[a + at - 4, t + 22], [a + at + 4, t + 22], [a + at + 4, t + 38], [a + at - 4, t + 38]], 4), warm)).join('')
  return path(`M${a} ${t}h${w}v${top + foot}h${-w}Z${teeth}`, wall) + path(`M${a} ${t}h${w * 0.24}v${top + foot}h${-w * 0.24}Z`, lit) + windows
}
const flag = (x, y) => stroke(`M${x} ${y}v-28`, roof, 3) + path(`M${x} ${y - 28}q14 -6 27 3q-11 2 -13 10q-7 -3 -14 0Z`, '#FFC98A')

function castle(x, y) {
  const gate = `M${x - 15} ${y + 20}v-34a17 18 0 0 1 34 0v34Z`
  return (
    tower(x, y, [-14, 56, 226, 20, 98, [190, 140]]) + flag(x - 8, y - 322) + tower(x, y, [-82, 38, 148, 28, 70, [118]]) + tower(x, y, [54, 32, 172, 0, 62, [142, 104]]) + tower(x, y, [104, 44, 146, 40, 76, [116, 76]]) + flag(x + 108, y - 220) +
    block(x, y, [-78, 170, 92, 40, [40, 74, 116]]) + tower(x, y, [-124, 34, 84, 46, 56, [52]]) + tower(x, y, [152, 32, 72, 54, 48, [40]]) + block(x, y, [-118, 262, 38, 60]) + block(x, y, [-30, 66, 62, 40]) +
    path(gate, roof) + path(`M${x - 10} ${y + 20}v-32a12 14 0 0 1 24 0v32Z`, warm)
  )
}
const rook = (x, y, s) => path(curve([[x - 13 * s, y - 5 * s, 'c'], [x - 6 * s, y - 6 * s], [x - 1 * s, y - 1 * s], [x + 5 * s, y - 7 * s], [x + 13 * s, y - 4 * s, 'c'], [x + 6 * s, y - 3.4 * s], [x + 1 * s, y + 3 * s], [x - 6 * s, y - 2.6 * s]]), '#5D5684')

const face = (depth) => {
  const t = tones({ ...hour, light: hour.stone }, depth)
  return [t.lit, t.dark, t.mid, mix(t.lit, '#FFFFFF', 0.5)]
}

function home() {
  const { lit, dark } = tones(hour, 0.78)
  const rock = (x, y, w, seed, depth, pines) => wrap(x, w * 3.2, (at) => {
    const { climb, svg } = crag(at, y, w, 700, seed, face(depth))
    return pines.map(([dx, h, s]) => pine(at + dx, climb(at + dx) + 8, h, s, dark, lit)).join('') + svg
  }, WIDE)
  const lookout = (x, y) => tower(x, y, [0, 34, 92, 20, 60, [62]]) + block(x, y, [-34, 34, 34, 20])
  let s = horn(hour, 180, 400, 130, 90, 5, 0.46, 44, WIDE) + horn(hour, 1180, 390, 150, 110, 7, 0.46, 46, WIDE) + horn(hour, 2280, 350, 180, 130, 3, 0.46, 50, WIDE)
  s += fog(hour, 590, 44, 11, 1, WIDE)
  const [bx, by] = [520, 190]
  s += stroke(`M${bx} ${by + 76}Q${bx + 20} ${by + 160} 580 344`, '#7A6C94', 2.4)
  s += castle(700, 424) + rock(706, 424, 186, 2, 0.62, [[-214, 74, 1], [-246, 92, 2], [-282, 70, 4], [-318, 84, 5], [206, 56, 9]])
  s += lookout(1640, 340) + rock(1640, 340, 70, 5, 0.6, [[-80, 56, 3], [-60, 70, 6]]) + lookout(2050, 418) + rock(2050, 418, 60, 3, 0.64, [[40, 60, 4]])
  s += horn(hour, 1340, 476, 130, 90, 8, 0.74, 58, WIDE) + wrap(2480, 300, (x) => horn(hour, x, 460, 150, 100, 4, 0.74, 62, WIDE), WIDE) + horn(hour, 1860, 510, 120, 90, 6, 0.76, 56, WIDE)
  return svg(s + balloon(hour, bx, by) + fog(hour, 634, 46, 7, 2, WIDE), '', WIDE)
}

const near = () => {
  const list = [[-40, 190, 3], [10, 250, 12], [60, 180, 5], [100, 120, 8], [1000, 130, 4], [1042, 190, 9], [1086, 130, 15]]
  const { dark, lit } = tones(hour, 0.88)
  return svg(wood(() => 676, list, dark, lit) + fog(hour, 660, 52, 25))
}

export const layers = [
  { svg: sky(hour, [], bars), speed: 0, quality: 88 },
  { svg: svg(peaks(hour, [[160, 320, 190, 190, 26, 3], [620, 330, 170, 200, 20, 5], [1060, 290, 210, 230, 34, 9]], [[400, 250, 250, 220, 60, 12, 0.24, 8], [1240, 340, 220, 210, 40, 8, 0.2]]) + fog(hour, 552, 50, 14)), speed: 0.1 },
  { svg: home(), speed: 0.25 },
  { svg: svg([[100, 150, 1], [140, 134, 0.8], [166, 158, 0.9], [196, 140, 0.7], [236, 170, 0.8], [700, 200, 0.8], [730, 186, 0.7]].map(([x, y, s]) => rook(x, y, s)).join('')), speed: 0.2, drift: 18 },
  { svg: near(), speed: 0.45 },
  { svg: haze(hour, [[-30, -18, 0.45], [-8, 4, 0.5], [14, 24, 0.4]]), speed: 0, density: 0.125, quality: 80 },
]
