// Late light over the mine: the winding tower turns its wheel, buckets ride on their rope, and the hill wears steps.
import { pine, svg, W, wood, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, group, heap, limb, mix, path, soft, stroke, surface } from '#kit/lib.js'
import { balloon, fog, haze, horn, peaks, sky, tones } from '#kit/mountains.js'

const hour = {
  sky: [[0, '#4C7D92'], [0.26, '#86A69F'], [0.52, '#D8C193'], [0.76, '#F8CD8E'], [1, '#FFBD7C']],
  sun: { at: [214, 286], glow: '#FFF0C0', disc: '#FFF9E2', size: 58 },
  clouds: ['#FFEBC6', '#DEC5A4', '#EFCF9F'],
  light: '#DDBB84', stone: '#E6CFA2', shade: '#7F8780', far: '#8FA5A4', mist: '#FAE4BA', snow: '#FFF4DA',
}
const WIDE = 2 * W
const cumulus = [[[1100, 330, 44], [1160, 306, 54], [1226, 318, 50], [1280, 300, 60], [1050, 366, 40], [1120, 372, 60], [1210, 380, 70], [1000, 400, 44], [1080, 420, 70], [1290, 400, 80], [1190, 450, 90]], 280, 470]

/** A hill that people have cut into steps. */
function quarry(x, y, size, seed, depth) {
  const r = dice(seed)
  const t = tones(hour, depth)
  const steps = [0, 1, 2, 3, 4].map((i) => {
    const [top, left, right] = [y + i * size * r(0.3, 0.38), x - size * (0.5 + i * 0.52) + r(-34, 34), x + size * (0.3 + i * 0.36) + r(-30, 40)]
    const d = soft([[left, top + r(4, 14), 12], [left + size * 0.3, top + r(-8, 2), 12], [x + r(-20, 20), top + r(-4, 6), 20], [right, top + r(0, 12), 14], [right + size * 0.1, 720, 2], [left - size * 0.32, 720, 2]], 6)
    const shaded = common(d, `M${x + size * (0.08 + i * 0.06)} ${top - 20}L${x + size * (0.02 + i * 0.1)} 720H${right + size}V${top - 20}Z`)
    const cracks = [0.2, 0.45, 0.7].map((k) => `M${left + (right - left) * k * r(0.9, 1.1)} ${top + 16}l${r(-8, 2)} ${size * 0.15}`).join('')
    return path(d, mix(t.lit, t.mid, 0.15)) + path(shaded, t.dark) + stroke(cracks, t.mid, 3) + path(common(edge(d, 0, 8), `M0 0H${WIDE + 400}V${top + 30}H-400Z`), mix(t.lit, '#FFFFFF', 0.4))
  })
  return steps.join('')
}
const heapOf = (x, y, half, depth) => {
  const t = tones(hour, depth)
  const d = curve([[x - half, 720, 'c'], [x - half * 0.4, y + 60], [x, y], [x + half * 0.46, y + 66], [x + half, 720, 'c']])
  return path(d, t.lit) + path(common(d, curve([[x + 4, y - 10, 'c'], [x + 10, y + 60], [x - 8, y + 120], [x + 20, 730, 'c'], [x + half * 1.2, 730, 'c'], [x + half, y, 'c']])), t.mid)
}

// ------------------------------------------------------------------------------------------------ the winding tower
const WHEEL = [700, 196]
const [lit, wood1, dark] = ['#F3DDB2', '#B59A7C', '#8B7F76']
function tower(foot) {
  const [x, y] = WHEEL
  const beam = (a, b, c1, d1, w) => path(limb([[a, b], [(a + c1) / 2, (b + d1) / 2], [c1, d1]], [w, w, w]), wood1) + stroke(`M${a - w * 0.22} ${b}L${c1 - w * 0.22} ${d1}`, lit, w * 0.28)
  const legs = beam(x - 14, y, x - 64, foot, 13) + beam(x + 14, y, x + 52, foot, 13) + beam(x + 10, y + 8, x + 168, foot, 15)
  const ties = [0.3, 0.52, 0.74].map((t) => beam(x - 14 - 50 * t, y + (foot - y) * t, x + 14 + 38 * t, y + (foot - y) * t, 8)).join('') + beam(x - 30, y + (foot - y) * 0.32, x + 32, y + (foot - y) * 0.52, 6) + beam(x + 26, y + (foot - y) * 0.32, x - 40, y + (foot - y) * 0.52, 6) + beam(x - 42, y + (foot - y) * 0.54, x + 42, y + (foot - y) * 0.74, 6)
  const ropes = stroke(`M${x - 50} ${y}V${foot}M${x + 44} ${y - 24}L${x + 250} ${foot - 70}`, dark, 2.4)
  return ropes + legs + ties + path(soft([[x - 34, y + 2], [x + 34, y + 2], [x + 30, y + 16], [x - 30, y + 16]], 3), dark)
}
function engine(x, y) {
  const wall = '#E2BFA0'
  const window = (dx) => path(soft([[x + dx - 8, y - 44], [x + dx + 8, y - 44], [x + dx + 8, y - 16], [x + dx - 8, y - 16]], 8), '#FFF2C0')
  const stack = soft([[x + 62, y - 206], [x + 86, y - 206], [x + 94, y + 10], [x + 54, y + 10]], 2)
  return (
    path(stack, '#C89F88') + path(common(stack, `M0 0H${x + 70}V700H0Z`), '#EAC6A6') + path(soft([[x + 58, y - 212], [x + 90, y - 212], [x + 88, y - 198], [x + 60, y - 198]], 2), dark) +
    path(`M${x - 60} ${y + 10}V${y - 66}H${x + 56}V${y + 10}Z`, wall) + path(`M${x + 14} ${y + 10}V${y - 66}H${x + 56}V${y + 10}Z`, '#BFA08E') + window(-38) + window(-8) + window(34) +
    path(`M${x - 70} ${y - 62}L${x - 52} ${y - 96}L${x - 22} ${y - 74}V${y - 96}L${x + 10} ${y - 74}V${y - 96}L${x + 66} ${y - 62}Z`, dark) + path(`M${x - 70} ${y - 62}L${x - 52} ${y - 96}L${x - 46} ${y - 92}L${x - 60} ${y - 62}ZM${x - 22} ${y - 96}L${x - 14} ${y - 90}V${y - 68}L${x - 22} ${y - 74}ZM${x + 10} ${y - 96}L${x + 18} ${y - 91}V${y - 69}L${x + 10} ${y - 74}Z`, lit)
  )
}
const smoke = (x, y) => heap([[x, y, 11], [x + 8, y - 20, 15], [x + 26, y - 40, 20], [x + 56, y - 52, 25], [x + 92, y - 58, 21], [x + 122, y - 66, 13]], ['#FFF2D6', '#E4CFB2', '#EBD6B4'], y - 90, y + 10, 4)

const puffs = [[330, 96, 17], [352, 92, 12], [700, 112, 14], [718, 108, 10], [1130, 90, 18], [1154, 94, 13], [1110, 95, 11]].map(([x, y, r]) => path(circle(x, y, r, r * 0.8), '#F3DFBF', 'opacity=".7"')).join('')

function winder(r) {
  const spoke = (turn) => group(stroke(`M0 0V${-r}`, wood1, 6), { r: turn })
  return [0, 45, 90, 135, 180, 225, 270, 315].map(spoke).join('') + stroke(circle(0, 0, r), dark, 11) + stroke(circle(0, 0, r), lit, 3.4) + path(circle(0, 0, 11), dark) + path(circle(-2, -2, 5), lit)
}

// ------------------------------------------------------------------------------------------------ the rope
const ROPE = 262
const pylon = (x) => stroke(`M${x - 26} 700L${x - 7} ${ROPE - 8}M${x + 26} 700L${x + 7} ${ROPE - 8}M${x - 12} 330L${x + 14} 380M${x + 12} 330L${x - 16} 380M${x - 18} 400H${x + 18}`, wood1, 6) + stroke(`M${x - 28} 700L${x - 9} ${ROPE - 8}`, lit, 2) + path(soft([[x - 20, ROPE - 12], [x + 20, ROPE - 12], [x + 16, ROPE - 2], [x - 16, ROPE - 2]], 3), dark)
const bucket = (x) =>
  stroke(`M${x} ${ROPE}V${ROPE + 22}M${x - 15} ${ROPE + 34}Q${x - 14} ${ROPE + 20} ${x} ${ROPE + 20}Q${x + 14} ${ROPE + 20} ${x + 15} ${ROPE + 34}`, dark, 3) + path(circle(x, ROPE, 5), dark) +
  path(soft([[x - 14, ROPE + 31], [x - 4, ROPE + 24], [x + 8, ROPE + 26], [x + 14, ROPE + 32]], 3), '#FBE3AE') + path(soft([[x - 19, ROPE + 32], [x + 19, ROPE + 32], [x + 14, ROPE + 56], [x - 14, ROPE + 56]], 4), wood1) + path(soft([[x - 19, ROPE + 32], [x - 8, ROPE + 32], [x - 6, ROPE + 56], [x - 14, ROPE + 56]], 3), lit)

function mine() {
  const { lit, dark } = tones(hour, 0.78)
  let s = horn(hour, 330, 400, 130, 90, 5, 0.44, 44, WIDE) + horn(hour, 1330, 380, 150, 110, 7, 0.44, 46, WIDE)
  s += fog(hour, 590, 44, 11, 1, WIDE)
  s += wrap(1890, 700, (x) => quarry(x, 300, 132, 4, 0.56), WIDE)
  s += stroke(`M0 ${ROPE}H${WIDE}`, dark, 2.6) + [120, 1180, 1640, 2180].map(pylon).join('')
  s += smoke(986, 168) + engine(912, 380) + tower(392)
  const ground = curve([[430, 720, 'c'], [500, 470], [590, 398], [760, 384], [960, 382], [1070, 398], [1110, 470], [1190, 720, 'c']])
  const t = tones(hour, 0.66)
  const bed = (y, h) => common(ground, curve([[400, y, 'c'], [560, y - 8], [720, y + 6], [900, y - 6], [1060, y + 8], [1240, y, 'c'], [1240, y + h, 'c'], [1050, y + h + 5], [880, y + h - 7], [700, y + h + 8], [540, y + h - 4], [400, y + h, 'c']]))
  const shaded = common(ground, curve([[880, 370, 'c'], [866, 430], [906, 480], [880, 560], [910, 640], [870, 720, 'c'], [1250, 720, 'c'], [1200, 370, 'c']]))
  s += path(ground, t.lit) + path(bed(432, 20) + bed(500, 34) + bed(590, 18), mix(t.lit, t.dark, 0.22)) + path(shaded, t.dark) + path(common(shaded, bed(432, 20) + bed(500, 34) + bed(590, 18)), mix(t.dark, t.lit, 0.25)) + path(common(edge(ground, 2, 5), 'M0 0H900V720H0Z'), mix(t.lit, '#FFFFFF', 0.4))
  // the way in, and light in it
  s += path('M636 520V470Q640 448 664 446Q690 448 694 470V520Z', dark) + path('M646 520V474Q650 458 665 457Q681 458 685 474V520Z', '#FFEFB8') + path(soft([[626, 440], [704, 440], [704, 451], [626, 451]], 2) + soft([[630, 446], [641, 446], [641, 522], [630, 522]], 2) + soft([[689, 446], [700, 446], [700, 522], [689, 522]], 2), wood1)
  s += heapOf(1180, 474, 150, 0.7) + heapOf(420, 520, 140, 0.72) + wrap(2470, 200, (x) => heapOf(x, 470, 170, 0.68), WIDE) + heapOf(1530, 520, 130, 0.7)
  s += [[540, 60, 2], [566, 44, 5]].map(([x, h, seed]) => pine(x, surface(ground, x) + 8, h, seed, dark, lit)).join('')
  return svg(s + fog(hour, 634, 46, 7, 2, WIDE), '', WIDE)
}

const near = () => {
  const list = [[-30, 170, 3], [20, 230, 12], [66, 160, 5], [800, 130, 4], [840, 190, 9], [884, 120, 15]]
  const { dark, lit } = tones(hour, 0.88)
  return svg(wood(() => 676, list, mix(dark, '#7C9A83', 0.4), lit) + fog(hour, 660, 52, 25))
}

export const layers = [
  { svg: sky(hour, [cumulus]), speed: 0, quality: 88 },
  { svg: svg(peaks(hour, [[160, 320, 190, 190, 26, 3], [620, 330, 170, 200, 20, 5], [1060, 290, 210, 230, 34, 9]], [[420, 230, 260, 220, 60, 12, 0.24, 8], [1240, 340, 220, 210, 40, 8, 0.2]]) + fog(hour, 552, 50, 14)), speed: 0.1 },
  { svg: svg(balloon(hour, 452, 146), '', 1920), speed: 0.14, drift: 5 },
  { svg: mine(), speed: 0.25 },
  { svg: svg(group(winder(50), { x: WHEEL[0], y: WHEEL[1] }), '', WIDE), speed: 0.25, turn: 9 },
  { svg: svg([150, 560, 960].map(bucket).join('') + puffs), speed: 0.25, drift: 16 },
  { svg: near(), speed: 0.45 },
  { svg: haze(hour, [[-14, -4, 0.5], [8, 22, 0.55], [34, 42, 0.45]]), speed: 0, density: 0.125, quality: 80 },
]
