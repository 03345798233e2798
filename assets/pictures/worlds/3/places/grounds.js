// The ground of single levels of the coast: green islands, the reef at low tide, the deck of the wreck.
import { boulder, covered, ground, sides } from '#kit/ground.js'
import { circle, curve, figure, path, soft, stroke } from '#kit/lib.js'

const T = 64

// Islands: sandstone under a quilt of round leaves that hangs over every edge.
const stone = { sun: '#F0CF98', warm: '#D3A873', mid: '#B98F66', layer: '#A88463', deep: '#99775B', lit: '#BF9D7A', dark: '#7B5D4C', line: '#45303A' }
/** Round lobes from x to x, each so deep: leaves, or knobs of coral. */
const lobes = (at, depths) => depths.flatMap((y, i) => {
  const [a, b] = [at[i], at[i + 1]]
  return [[a + (b - a) * 0.12, y - 5], [a + (b - a) * 0.5, y], [a + (b - a) * 0.88, y - 5], ...(i < depths.length - 1 ? [[b, 16, 'c']] : [])]
})
const green = {
  tones: ['#F0F7A8', '#A2CF68', '#5EA06B', '#28534C'],
  low: 18,
  end: 36,
  fringe: {
    left: lobes([12, 27, 43, 58], [26, 30, 25]), 1: lobes([4, 19, 34, 50, 61], [26, 31, 26, 29]),
    2: lobes([3, 17, 33, 47, 60], [29, 25, 31, 26]), alone: lobes([13, 27, 40, 52], [27, 31, 26]), right: lobes([5, 21, 36, 51], [26, 31, 27]),
  },
}
const swell = (colour) => path(curve([[-6, 24, 'c'], [0, 24], [14, 18], [25, 11, 'c'], [28, 20], [42, 26], [T, 24], [T + 6, 22, 'c'], [T + 6, 31, 'c'], [T, 32], [40, 34], [26, 28], [12, 30], [0, 32], [-6, 32, 'c']]), colour)
const root = stroke('M44 0Q38 12 43 24T38 44M43 24Q50 30 49 40', '#80604C', 3)
const islands = ground(stone, [swell(stone.layer), swell(stone.layer) + root + boulder(18, 48, 8, 5.4, -8, [stone.lit, '#B08D6C', stone.dark])], covered(stone, green))

// The reef: rock that is wet twice a day, under a crust of lilac coral.
const wet = { sun: '#C9D2CE', warm: '#9CA9AB', mid: '#84939A', layer: '#73828B', deep: '#66757F', lit: '#92A2A6', dark: '#505E6B', line: '#262F44' }
const crust = {
  tones: ['#EFEEFF', '#B7BAE4', '#868BC0', '#343A63'],
  low: 18,
  end: 32,
  fringe: {
    left: lobes([12, 25, 37, 47, 59], [24, 27, 23, 25]), 1: lobes([4, 14, 27, 39, 50, 61], [23, 27, 23, 26, 23]),
    2: lobes([3, 16, 27, 40, 52, 61], [26, 23, 27, 24, 25]), alone: lobes([13, 26, 39, 51], [25, 27, 24]), right: lobes([5, 17, 28, 40, 51], [24, 27, 23, 26]),
  },
}
const polyps = { 1: [[14, 13], [38, 15], [52, 12]], 2: [[10, 14], [27, 12], [46, 15]], left: [[26, 14], [46, 13]], right: [[14, 13], [36, 15]], alone: [[24, 13], [40, 14]] }
const hard = covered(wet, crust)
const reefTop = (kind, left, right) => hard(kind, left, right) + polyps[kind].map(([x, y]) => path(circle(x, y + 1, 3.6, 2.6), crust.tones[2]) + path(circle(x, y + 1.4, 1.8, 1.2), '#5A5F96')).join('')
const star = (x, y) => path(soft(Array.from({ length: 10 }, (_, i) => [x + Math.cos(i * 0.628 - 1.3) * (i % 2 ? 4.4 : 9), y + Math.sin(i * 0.628 - 1.3) * (i % 2 ? 4.4 : 9), 2]), 2), '#A9B8BA')
const reef = ground(wet, [swell(wet.layer), swell(wet.layer) + star(40, 47) + boulder(16, 49, 5, 3.4, -12, [wet.lit, '#7C8B93', wet.dark])], reefTop)

// The wreck: a deck of bleached boards, a painted strake, the hull's planks in shade.
const hull = { plank: ['#7F675C', '#77605A', '#866D60'], seam: '#54423F', lit: '#97806F', dark: '#5F4C4A', line: '#33262E', deep: '#54423F' }
const board = ['#FFF3D6', '#DDBE96', '#AC8D78', hull.line]
const paint = ['#CBD6F0', '#8C9CCB', '#68779F', hull.line]
function planks(joint) {
  const strips = [0, 21, 42].map((y, i) => path(`M-2 ${y}H${T + 2}V${y + 22}H-2Z`, hull.plank[i]) + path(`M-2 ${y + 1}H${T + 2}V${y + 3}H-2Z`, hull.lit, 'opacity=".5"') + path(`M-2 ${y - 1}H${T + 2}V${y + 1}H-2Z`, hull.seam))
  return strips.join('') + (joint ? stroke('M33 23V41', hull.seam, 2.4) + path(circle(27, 32, 1.9) + circle(39, 32, 1.9), hull.seam) : '')
}
function deck(kind, left, right) {
  const [from, to] = [left ? 1.8 : -8, right ? T - 1.8 : T + 8]
  const [a, b] = [left ? 5 : -8, right ? T - 5 : T + 8]
  const strake = soft([[a, 16, 0.1], [b, 16, 0.1], [b, 31, 0.1], [a, 31, 0.1]], 0.1)
  const seams = { 1: [30], 2: [12, 48], left: [40], right: [26], alone: [32] }[kind].map((x) => `M${x} 4V17`).join('')
  return (
    path(`M${a} 16H${b}V36H${a}Z`, hull.dark) + sides(hull, left === 'open', right === 'open', 14) +
    figure([{ d: strake, c: paint, shade: 4, rim: 2.4, out: 1 }, { d: soft([[from, 2, 4], [to, 2, 4], [to, 17, 5], [from, 17, 5]], 4), c: board, shade: 4, rim: 3.6, out: 1.8, on: stroke(seams, board[3], 2) }])
  )
}
const wreck = ground(hull, [planks(false), planks(true)], deck)

export const pictures = { islandGround: islands, reefGround: reef, deckGround: wreck }
