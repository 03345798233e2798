// Noon over the gorge: an old bridge on stilts of stone, and a mill whose wheel the waterfall turns.
import { crag, pine, svg, W, wood, wrap } from '#kit/landscape.js'
import { circle, common, curve, edge, group, minus, mix, move, path, soft, stroke } from '#kit/lib.js'
import { balloon, clouds, fog, haze, horn, peaks, sky, tones } from '#kit/mountains.js'

const hour = {
  sky: [[0, '#2F8FB8'], [0.3, '#5FB4CC'], [0.58, '#A5D9DC'], [0.8, '#DDF0DC'], [1, '#F6F4D2']],
  sun: { at: [930, 92], glow: '#FFFBE0', disc: '#FFFFF8', size: 42 },
  clouds: ['#FFFFFF', '#E2F0EC', '#F0F6E6'],
  light: '#B6D59A', stone: '#D3DFC6', shade: '#5B9F9B', far: '#74B0C4', mist: '#F1F6E4',
}
const WIDE = 2 * W
const cumulus = [[[60, 300, 56], [-30, 330, 60], [130, 344, 50], [30, 372, 70], [190, 392, 44], [-40, 420, 80], [110, 428, 78], [230, 440, 54], [310, 452, 40]], 260, 460]

const face = (depth) => {
  const t = tones({ ...hour, light: hour.stone }, depth)
  return [t.lit, t.dark, t.mid, mix(t.lit, '#FFFFFF', 0.5)]
}
/** Water from a ledge: a veil that frays on its way down. */
function fall(x, y, foot, w = 1) {
  const h = foot - y
  const d = curve([
    [x - 2, y + 4, 'c'], [x + 8 * w, y - 5], [x + 30 * w, y + 2, 'c'], [x + 32 * w, y + h * 0.2], [x + 40 * w, y + h * 0.5], [x + 56 * w, foot, 'c'],
    [x + 36 * w, y + h * 0.78, 'c'], [x + 30 * w, foot, 'c'], [x + 14 * w, y + h * 0.86, 'c'], [x + 4 * w, foot, 'c'], [x - 8 * w, y + h * 0.7, 'c'], [x - 20 * w, foot, 'c'], [x - 10 * w, y + h * 0.5], [x - 3 * w, y + h * 0.2],
  ])
  const thread = (dx, from, to, wide) => curve([[x + dx * w, y + h * from, 'c'], [x + (dx + wide) * w, y + h * (from + to) * 0.5], [x + (dx + wide * 0.7) * w, y + h * to, 'c'], [x + (dx - 1) * w, y + h * (from + to) * 0.52]])
  return path(d, '#FCFEF6') + path(common(d, move(d, { x: 15 * w })), '#DCEEE8') + [[6, 0.1, 0.5, 4], [20, 0.04, 0.4, 5], [12, 0.44, 0.84, 5], [28, 0.42, 0.8, 6], [0, 0.5, 0.8, 3]].map((t) => path(thread(...t), '#BFDDDA')).join('')
}

// ------------------------------------------------------------------------------------------------ the bridge
const [FROM, TO] = [420, 1130]
/** Height of its roadway at x. */
const road = (x) => 338 - 46 * Math.sin(((x - FROM) / (TO - FROM)) * Math.PI)
function bridge() {
  const [lit, dark, mid] = ['#EDE7CF', '#9FBDB8', '#C5D2C2']
  const xs = Array.from({ length: 15 }, (_, i) => FROM - 20 + (i * (TO - FROM + 40)) / 14)
  const body = curve([...xs.map((x) => [x, road(x)]), [TO + 20, 700, 'c'], [FROM - 20, 700, 'c']].map((p, i) => (i === 0 || i === 14 ? [...p, 'c'] : p)))
  const piers = [FROM, 590, 775, 960, TO]
  const arches = piers.slice(1).map((right, i) => {
    const [a, b] = [piers[i] + 19, right - 19]
    const m = (a + b) / 2
    const top = road(m) + 34
    return curve([[a - 7, 720, 'c'], [a, top + 74, 'c'], [a + 12, top + 30], [m, top], [b - 12, top + 30], [b, top + 74, 'c'], [b + 7, 720, 'c']])
  })
  const stone = arches.reduce(minus, body)
  const courses = piers.slice(1, -1).flatMap((x) => [80, 130, 180, 230].map((dy) => `M${x - 14} ${road(x) + dy}h${dy % 100 ? 12 : 20}`)).join('')
  const parapet = curve([...xs.map((x) => [x, road(x) - 13]), ...xs.toReversed().map((x) => [x, road(x) + 2])].map((p, i) => (i % 15 === 0 || i % 15 === 14 ? [...p, 'c'] : p)))
  return (
    path(stone, mid) + path(common(stone, move(stone, { x: -9, y: -4 })), lit) + path(edge(stone, -9, 0), dark) + stroke(courses, dark, 2.2) +
    path(parapet, lit) + path(edge(parapet, -1, -5), dark) + piers.slice(1, -1).map((x) => path(soft([[x - 9, road(x) - 26], [x + 9, road(x) - 26], [x + 9, road(x) + 4], [x - 9, road(x) + 4]], 3), lit) + path(soft([[x + 2, road(x) - 26], [x + 9, road(x) - 26], [x + 9, road(x) + 4], [x + 2, road(x) + 4]], 3), dark)).join('')
  )
}

// ------------------------------------------------------------------------------------------------ the mill
const WHEEL = [1296, 318]
function house(x, y) {
  const roof = curve([[x - 62, y - 66, 'c'], [x - 38, y - 104], [x - 14, y - 128, 'c'], [x + 34, y - 128, 'c'], [x + 48, y - 98], [x + 60, y - 62, 'c']])
  const window = (dx, dy) => path(soft([[x + dx - 6, y + dy], [x + dx + 6, y + dy], [x + dx + 6, y + dy + 15], [x + dx - 6, y + dy + 15]], 2), '#86A9A6')
  const beams = stroke(`M${x - 44} ${y - 34}H${x + 44}M${x - 12} ${y - 70}V${y - 34}M${x + 16} ${y - 70}V${y - 34}M${x - 44} ${y - 34}L${x - 14} ${y - 66}M${x + 44} ${y - 34}L${x + 18} ${y - 66}`, '#B8A58C', 4)
  return (
    path(`M${x - 46} ${y + 8}V${y - 72}H${x + 46}V${y + 8}Z`, '#F4ECD3') + path(`M${x + 8} ${y + 8}V${y - 72}H${x + 46}V${y + 8}Z`, '#C9D6C8') + beams + window(-28, -24) + window(2, -24) + window(30, -24) +
    path(`M${x + 22} ${y - 146}h13v30h-13Z`, '#C0AFA0') + path(roof, '#CC9E88') + path(edge(roof, 7, 8), '#EBC6AC')
  )
}
function wheel(r) {
  const paddle = (turn) => group(path(soft([[-5, -r - 9], [5, -r - 9], [5, -r + 12], [-5, -r + 12]], 2), '#A48F7C') + stroke(`M0 0V${-r}`, '#B8A288', 5), { r: turn })
  const ring = stroke(circle(0, 0, r), '#A48F7C', 8) + stroke(circle(0, 0, r), '#D8C4A2', 3) + stroke(circle(0, 0, r - 17), '#B8A288', 4)
  return [0, 30, 60, 90, 120, 150, 180, 210, 240, 270, 300, 330].map(paddle).join('') + ring + path(circle(0, 0, 9), '#A48F7C') + path(circle(-1, -2, 4.5), '#E6D5B4')
}

function gorge() {
  const { lit, dark } = tones(hour, 0.74)
  const cliff = (x, y, w, seed, depth, pines) => wrap(x, w * 3.2, (at) => {
    const { climb, svg } = crag(at, y, w, 700, seed, face(depth))
    return pines.map(([dx, h, s]) => pine(at + dx, climb(at + dx) + 8, h, s, dark, lit)).join('') + svg
  }, WIDE)
  let s = horn(hour, 720, 420, 130, 90, 5, 0.42, 44, WIDE) + horn(hour, 930, 452, 110, 80, 3, 0.42, 40, WIDE) + horn(hour, 1740, 330, 170, 120, 4, 0.46, 50, WIDE) + horn(hour, 2260, 396, 150, 100, 7, 0.46, 46, WIDE)
  s += fog(hour, 590, 44, 11, 1, WIDE)
  s += cliff(1420, 150, 96, 6, 0.56, [[-60, 44, 2], [-34, 58, 4], [40, 50, 8], [66, 38, 9]])
  s += fall(1318, 168, 640, 1.1) + bridge()
  s += cliff(330, 330, 108, 3, 0.66, [[-120, 60, 5], [-92, 78, 2], [-66, 62, 7], [-36, 48, 9]])
  s += house(1196, 344) + cliff(1196, 340, 74, 8, 0.66, [[-66, 40, 3]])
  s += cliff(2010, 280, 84, 5, 0.64, [[-60, 66, 4], [-30, 88, 6], [4, 70, 1], [36, 52, 8]]) + fall(2058, 292, 640, 0.8)
  s += horn(hour, 1640, 486, 130, 90, 8, 0.74, 58, WIDE) + wrap(2440, 300, (x) => horn(hour, x, 452, 150, 100, 4, 0.74, 62, WIDE), WIDE)
  return svg(s + fog(hour, 634, 46, 7, 2, WIDE), '', WIDE)
}

const near = () => {
  const list = [[-40, 150, 3], [0, 206, 12], [46, 168, 5], [90, 110, 8], [640, 120, 4], [676, 178, 9], [716, 140, 15], [752, 90, 7]]
  const { dark, lit } = tones(hour, 0.88)
  return svg(wood(() => 676, list, dark, lit) + fog(hour, 660, 52, 25))
}

export const layers = [
  { svg: sky(hour, [cumulus]), speed: 0, quality: 88 },
  { svg: svg(peaks(hour, [[180, 280, 200, 210, 26, 13], [700, 330, 180, 190, 20, 5], [1000, 270, 190, 220, 34, 9]], [[460, 196, 250, 220, 60, 12, 0.3, 7], [1180, 340, 200, 190, 40, 8, 0.2]]) + fog(hour, 552, 50, 14)), speed: 0.1 },
  { svg: svg(balloon(hour, 420, 180) + clouds(hour, [[740, 150, 1.1], [1120, 220, 0.8], [1560, 140, 1]]), '', 1920), speed: 0.14, drift: 5 },
  { svg: gorge(), speed: 0.25 },
  { svg: svg(group(wheel(50), { x: WHEEL[0], y: WHEEL[1] }), '', WIDE), speed: 0.25, turn: 16 },
  { svg: near(), speed: 0.45 },
  { svg: haze(hour, [[50, 62, 0.5], [84, 98, 0.5], [118, 128, 0.4]]), speed: 0, density: 0.125, quality: 80 },
]
