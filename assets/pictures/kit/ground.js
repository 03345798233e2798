// Ground for every world: eighteen tiles (see README.md) from the colours of its soil and what covers it.
import { common, curve, edge, frames, move, path, stroke } from './lib.js'

const T = 64
/** Paint that runs: flat above, tongues [x, y] with points below; the same height at both edges of a tile. */
const runs = (y, tips) => {
  const low = [[0, y]]
  tips.forEach(([x, depth], i) => {
    const next = tips[i + 1]?.[0] ?? T
    low.push([x, depth, 'c'], [(x + next) / 2 + 1, y - 3 + (i % 2) * 3])
  })
  low.pop()
  return curve([[-6, -8, 'c'], [T + 6, -8, 'c'], [T + 6, y, 'c'], [T, y], ...low.toReversed(), [-6, y, 'c']])
}

export function boulder(x, y, w, h, r, [lit, base, shade] = ['#A5867C', '#8B6A67', '#6F5057']) {
  const d = move(curve([[-w, h * 0.3], [-w * 0.8, -h * 0.6], [-w * 0.1, -h], [w * 0.8, -h * 0.7], [w, h * 0.2], [w * 0.5, h], [-w * 0.6, h * 0.9]]), { x, y, r })
  return path(d, base) + path(edge(d, -w * 0.2, -h * 0.4), shade) + path(edge(d, 2, 2.2), lit)
}

/** A layer of lighter earth that runs on from tile to tile. */
export const stratum = curve([[-6, 19, 'c'], [0, 19], [20, 14], [42, 22], [T, 19], [T + 6, 19, 'c'], [T + 6, 30, 'c'], [T, 30], [46, 35], [22, 26], [0, 30], [-6, 30, 'c']])
const paint = {
  left: [[[14, 54], [30, 47], [46, 57]], [[12, 44], [27, 38], [44, 45]]], 1: [[[12, 56], [29, 49], [49, 61]], [[9, 42], [26, 47], [47, 40]]],
  2: [[[15, 50], [36, 60], [53, 52]], [[17, 46], [33, 41], [51, 45]]], alone: [[[16, 54], [31, 47], [46, 55]], [[17, 42], [32, 38], [46, 44]]], right: [[[13, 58], [31, 50], [47, 56]], [[11, 41], [28, 46], [46, 40]]],
}
const at = { left: 5, right: T - 5 } // the line of an open side
const tile = (s) => `<svg x="0" y="0" width="64" height="64" viewBox="0 0 64 64">${s}</svg>`

/** The open sides of a tile, from `top` down: lit on the left, in shade on the right. */
export const sides = (soil, left, right, top = -2) =>
  (left ? path(`M${at.left} ${top}H${at.left + 6}Q${at.left + 4} 18 ${at.left + 7} 40T${at.left + 6} ${T + 2}H${at.left}Z`, soil.lit) : '') +
  (right ? path(`M${at.right} ${top}H${at.right - 7}Q${at.right - 5} 20 ${at.right - 9} 44T${at.right - 7} ${T + 2}H${at.right}Z`, soil.dark) : '') +
  (left ? stroke(`M${at.left} ${top}V${T + 2}`, soil.line, 4) : '') +
  (right ? stroke(`M${at.right} ${top}V${T + 2}`, soil.line, 4) : '')

/** Draws upper edges: topsoil and its cover, which hangs down to `low` where tiles meet, to `end` where the ground ends, and as `fringe` between. */
export const covered = (soil, { tones, low, end, fringe }) => (kind, left, right) => {
  const box = curve([[left ? at.left : -2, 4, 'c'], [right ? at.right : T + 2, 4, 'c'], ...soilEnd(right, at.right, 1), ...soilEnd(left, at.left, -1).toReversed()])
  const from = left ? [[12, end - 3], [6, end], [1.8, end - 8], [1.8, 12], [12, 2]] : [[0, low], [-6, low, 'c'], [-6, 2, 'c']]
  const to = right ? [[T - 12, 2], [T - 1.8, 12], [T - 1.8, end - 8], [T - 6, end + 1], [T - 12, end - 4]] : [[T + 6, 2, 'c'], [T + 6, low, 'c'], [T, low]]
  const cap = curve([...to, ...fringe[kind].toReversed(), ...from])
  const sunny = [[-6, 8.5, 'c'], [0, 8.5], [8, 10.5], [14, 7.5], [24, 9.5], [34, 7.5], [43, 11], [52, 7.5], [T, 8.5], [T + 6, 8.5, 'c']]
  return (
    path(common(box, runs(45, paint[kind][0])), soil.mid) + path(common(box, runs(34, paint[kind][1])), soil.warm) +
    sides(soil, left === 'open', right === 'open', 16) + (left === 'open' ? path(`M${at.left + 2} 16H${at.left + 5.5}Q${at.left + 5} 34 ${at.left + 2} 54Z`, soil.sun) : '') +
    path(common(move(cap, { x: 2, y: 5 }), box), soil.mid) +
    path(cap, tones[1]) + path(edge(cap, -0.6, -5), tones[2]) +
    path(common(cap, curve([[T + 6, -2, 'c'], [-6, -2, 'c'], ...sunny])), tones[0]) +
    (left ? path(common(edge(cap, 4, 0), 'M0 0H9V40H0Z'), tones[0]) : '') +
    stroke(cap, tones[3], 3.6)
  )
}
/** Against a wall the topsoil thins out; else it ends at the side's line or runs on. */
const soilEnd = (end, x, way) =>
  end === 'wall' ? [[x, 30, 'c'], [x - way * 5, 42], [x - way * 20, 52], [x - way * 27, T + 2, 'c']] : [[end ? x : x + way * 7, T + 2, 'c']]

/** The underside of an island, in the lowest 24 px of a tile. */
function lower(soil, left, right) {
  const foot = T - 5
  const [from, to] = [left ? at.left + 2 : -6, right ? at.right - 2 : T + 6]
  const shade = curve([[from, 50, 'c'], [14, 46], [27, 51], [40, 47], [53, 51], [to, 50, 'c'], [to, foot, 'c'], [from, foot, 'c']])
  const line = (left ? `M${at.left} 52V${foot - 5}Q${at.left} ${foot} ${at.left + 5} ${foot}` : `M-6 ${foot}`) + (right ? `H${at.right - 5}Q${at.right} ${foot} ${at.right} ${foot - 5}V52` : `H${T + 6}`)
  return path(shade, soil.dark) + stroke(line, soil.line, 4)
}

/**
 * The eighteen tiles in their order. `upper` draws upper edges: their ends are 'open', or lean on a 'wall' that rises there,
 * or run on without one. `lower` is told which of its ends are open.
 */
export const terrain = (upper, inside, left, right, lower) => {
  const tiles = [
    upper('left', 'open'), upper('1'), upper('2'), upper('right', '', 'open'),
    ...inside, left, right,
    lower(true, false), lower(false, false), lower(false, true), lower(true, true),
    upper('left', 'wall'), upper('right', '', 'wall'),
    upper('alone', 'open', 'open'), upper('alone', 'open', 'wall'), upper('alone', 'wall', 'open'), upper('alone', 'wall', 'wall'),
  ]
  return { box: [0, 0, 64, 64], frames: frames(tiles, tile), terrain: true }
}

/** Ground that has grown: `inside` lies on its two solid tiles. */
export function ground(soil, inside, upper) {
  const solid = inside.map((s) => path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, soil.deep) + s)
  return terrain(upper, solid, sides(soil, true, false), sides(soil, false, true), (left, right) => lower(soil, left, right))
}
