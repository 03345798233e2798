// The ground of the rope jungle: leaves over roots over dark earth.
import { boulder, ground, sides } from '#kit/ground.js'
import { common, curve, edge, limb, move, path, stroke } from '#kit/lib.js'

const T = 64
const at = { left: 5, right: T - 5 } // the line of an open side
export const soil = { warm: '#84683F', mid: '#5F5A40', layer: '#375B4E', deep: '#2D4E46', lit: '#4F7560', dark: '#24403E', line: '#122D30' }
const root = { lit: '#E2B66C', base: '#AE8149', dark: '#7A6040' }
const leaves = ['#CDEB84', '#4BA95E', '#257A5B', '#0F3839']

/** A root that grows down from the turf: [x, width, reach down, reach sideways]. */
export const roots = (list, tones = root) =>
  list
    .map(([x, w, down, aside]) => {
      const d = limb([[x, 10], [x + aside * 0.1 - 2, 10 + down * 0.36], [x + aside * 0.7 + 2, 10 + down * 0.72], [x + aside, 10 + down]], [w, w * 0.9, w * 0.52, 0.8], 9)
      return path(d, tones.base) + path(edge(d, -w * 0.28, -1), tones.dark) + path(edge(d, w * 0.18, 0.6), tones.lit)
    })
    .join('')

export const rooted = { left: [[22, 15, 46, 7], [47, 10, 36, -5]], 1: [[18, 11, 37, 6], [46, 16, 50, -8]], 2: [[13, 15, 47, 8], [47, 11, 38, 5]], alone: [[22, 14, 46, 6], [43, 10, 36, -5]], right: [[14, 11, 38, 6], [38, 15, 48, -6]] }
/** A hem of leaves [from, tip, how low]: round sides, a point, and a notch where the next one begins. */
export const hem = (list, end) =>
  list.flatMap(([x, tip, low], i) => {
    const to = list[i + 1]?.[0] ?? end
    const at = (t) => 20 + (low - 20) * t
    return [...(i ? [[x, 20, 'c']] : []), [x + (tip - x) * 0.08, at(0.46)], [x + (tip - x) * 0.5, at(0.84)], [tip, low, 'c'], [to - (to - tip) * 0.28, at(0.72)], [to - (to - tip) * 0.02, at(0.34)]]
  })
export const fringe = {
  left: hem([[14, 26, 40], [33, 46, 35], [51, 60, 40]], 63), 1: hem([[1, 13, 36], [21, 35, 42], [42, 54, 35]], 63),
  2: hem([[1, 15, 41], [22, 35, 35], [42, 55, 41]], 63), alone: hem([[14, 25, 39], [32, 43, 42]], 51), right: hem([[1, 13, 36], [20, 34, 42], [40, 48, 35]], 53),
}

/** Upper edge: roots come out from under what covers the ground. An end is 'open', or leans on a 'wall' that rises there. */
export const grown = (soil, [lit, base, shade, line], fringe, low, hang) => (kind, left, right) => {
  const from = left ? [[13, 20, 'c'], [12.6, 28], [9, 37], [4, 42, 'c'], [1.8, 32], [1.8, 12], [12, 2]] : [[0, low, 'c'], [-6, low, 'c'], [-6, 2, 'c']]
  const to = right ? [[T - 12, 2], [T - 1.8, 12], [T - 1.8, 30], [T - 3, 42, 'c'], [T - 9, 36], [T - 11.4, 27], [T - 11, 20, 'c']] : [[T + 6, 2, 'c'], [T + 6, low, 'c'], [T, low, 'c']]
  const cap = curve([...to, ...fringe[kind].toReversed(), ...from])
  const sunny = [[-6, 8, 'c'], [0, 8], [9, 11], [18, 7], [28, 10], [38, 6.6], [48, 10.6], [56, 7.4], [T, 8], [T + 6, 8, 'c']]
  const box = `M${left ? at.left : -2} 0H${right ? at.right : T + 2}V${T + 2}H${left ? at.left : -2}Z`
  const shadow = common(move(cap, { x: 2.4, y: 6 }), box)
  return sides(soil, left === 'open', right === 'open', 16) + path(common(box, `M-6 16H${T + 6}V32Q${T - 9} 50 52 36Q46 50 38 38Q27 56 21 37Q11 50 -6 32Z`), soil.mid) + hang(kind) + path(shadow, soil.dark, 'opacity=".6"') + path(cap, base) + path(edge(cap, -1.6, -5.4), shade) + path(common(cap, curve([[T + 6, -2, 'c'], [-6, -2, 'c'], ...sunny])), lit) + (left ? path(common(edge(cap, 4, 0), 'M0 0H9V44H0Z'), lit) : '') + stroke(cap, line, 3.6)
}

/** Earth with old roots in it, which run on from tile to tile. */
const vein = curve([[-6, 20, 'c'], [0, 20], [18, 15], [40, 23], [T, 20], [T + 6, 20, 'c'], [T + 6, 26, 'c'], [T, 26], [42, 31], [20, 21], [0, 26], [-6, 26, 'c']])
const hair = curve([[10, 47, 'c'], [24, 43], [44, 50, 'c'], [25, 47]])
const layer = path(vein, soil.layer) + path(hair, soil.layer)
const stone = ['#8F8C6E', '#6C7161', '#4D5B56']
/** A stone ball of the old game, lost in the ground. */
const lost = boulder(34, 42, 13, 12, 0, stone) + stroke('M27 33Q33 42 28 51M41 33Q36 42 41 51', stone[2], 2) + boulder(14, 50, 4.4, 3.2, 10, stone)
const jungle = ground(soil, [layer, path(vein, soil.layer) + lost], grown(soil, leaves, fringe, 20, (kind) => roots(rooted[kind])))

export const pictures = { TiledGrassPlatform: jungle }
