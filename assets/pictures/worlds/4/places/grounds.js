// The ground of single levels of the fair: a boardwalk, folded paper, and a quilt.
import { boulder, covered, ground, sides, stratum } from '#kit/ground.js'
import { circle, common, curve, edge, figure, path, soft, stroke } from '#kit/lib.js'

const T = 64

// Painted boards on a fence of planks.
const planks = { deep: '#5B3F72', layer: '#654780', gap: '#4D3664', lit: '#805F99', dark: '#48305F', line: '#2A1940' }
const board = ['#FFE3E6', '#E3A9BE', '#AE749F', planks.line]
const fence = (nails) => path('M2 -2H30V66H2Z', planks.layer) + stroke('M0 -2V66M32 -2V66M64 -2V66', planks.gap, 3) + (nails ? path(circle(16, 30, 2.4) + circle(48, 40, 2.4), planks.gap) : '')
function walk(kind, left, right) {
  const [from, to] = [left ? 1.8 : -8, right ? T - 1.8 : T + 8]
  const joints = { left: [42], 1: [10, 46], 2: [26], right: [20], alone: [32] }[kind]
  const slab = { d: soft([[from, 2, 4], [to, 2, 4], [to, 23, 4], [from, 23, 4]], 4), c: board, shade: 5, rim: 4, out: 1.8, on: stroke(joints.map((x) => `M${x} 3V24`).join(''), board[3], 2.4) + path(joints.map((x) => circle(x - 6, 13, 1.7) + circle(x + 6, 13, 1.7)).join(''), board[2]) }
  const shadow = path(`M${left ? 5 : -2} 20H${right ? T - 5 : T + 2}V35H${left ? 5 : -2}Z`, planks.gap)
  return sides(planks, left === 'open', right === 'open', 16) + shadow + figure([slab])
}

// A pleated strip of paper over waves of paper.
const indigo = { layer: '#55508F', deep: '#4A4683', lit: '#7672B4', dark: '#3B386E', line: '#211E4B' }
const white = ['#FFFFFF', '#F8E9F3', '#CBB0DB', indigo.line]
const waves = (y, deep, fill, clip) => path(common(curve([[-20, 4, 'c'], [84, 4, 'c'], [84, y, 'c'], [72, y + deep], [64, y, 'c'], [48, y + deep], [32, y, 'c'], [16, y + deep], [0, y, 'c'], [-12, y + deep], [-20, y, 'c']]), clip), fill)
function pleats(_kind, left, right) {
  const [from, to] = [left ? 1.8 : -8, right ? T - 1.8 : T + 8]
  const [inside, outside] = [left ? 5 : -2, right ? T - 5 : T + 2]
  const low = []
  for (let x = 72; x >= -8; x -= 8) if (x > from + 3 && x < to - 3) low.push([x, x % 16 ? 27 : 20, 1])
  const strip = soft([[from, 3, 3], [to, 3, 3], [to, 22, 2], ...low, [from, 22, 2]], 1)
  const shaded = [-16, 0, 16, 32, 48, 64].map((x) => `M${x} 0L${x + 8} 0L${x + 8} 30L${x} 30Z`).join('')
  const clip = `M${inside} 4H${outside}V64H${inside}Z`
  const layers = [[36, 15, '#5F6BAE'], [28, 14, '#7F9FCB'], [21, 13, '#A5D6DA']].map(([y, deep, fill]) => waves(y, deep, fill, clip)).join('')
  return (
    layers + sides(indigo, left === 'open', right === 'open', 16) +
    figure([{ d: strip, c: white, shade: 0, rim: 0, out: 1.8, on: path(common(strip, shaded), white[2], 'opacity=".55"') + path(edge(strip, 0, 4), white[0]) }])
  )
}
const fold = path(stratum, indigo.layer)
const scrap = path(soft([[22, 40], [40, 36], [37, 50]], 1.4), '#6762A2') + path(soft([[46, 48], [54, 46], [52, 53]], 1), '#6762A2')

// A quilt, tucked in.
const deep = { sun: '#9C8FD0', warm: '#7C6FB6', mid: '#5F5498', layer: '#44407E', deep: '#3B3771', lit: '#5D5A9E', dark: '#2E2A5C', line: '#17143A' }
const quilt = {
  tones: ['#DCE6FF', '#98A6EA', '#6069BE', '#20245A'],
  low: 30,
  end: 36,
  fringe: { left: [[17, 33], [34, 31], [50, 34]], 1: [[16, 33], [32, 30], [48, 33]], 2: [[14, 31], [32, 34], [50, 31]], alone: [[20, 33], [42, 34]], right: [[14, 33], [30, 31], [46, 34]] },
}
const bed = covered(deep, quilt)
const patches = (kind, left, right) => {
  const inside = soft([[left ? 6 : -4, 9], [right ? T - 6 : T + 4, 9], [right ? T - 6 : T + 4, 25], [left ? 6 : -4, 25]], 2)
  const patch = (x, w, fill) => path(common(inside, soft([[x, 9], [x + w, 9], [x + w - 1, 25], [x - 1, 25]], 1)), fill)
  return bed(kind, left, right) + (kind === '1' ? patch(6, 20, '#C7A6E0') : kind === '2' ? patch(34, 20, '#A6DCD8') : '') + stroke(`M${left ? 9 : 0} 27H${right ? T - 9 : T}`, quilt.tones[0], 2, 'stroke-dasharray="5 5.6"')
}
const lump = path(stratum, deep.layer)

export const pictures = {
  boardGround: ground(planks, [fence(false), fence(true)], walk),
  paperGround: ground(indigo, [fold, fold + scrap], pleats),
  quiltGround: ground(deep, [lump, lump + boulder(32, 45, 12, 7, -8, ['#6B68AC', '#504D90', '#37336C'])], patches),
}
