// The clearing at noon: the largest of all trees, with a village round its trunk, and boards to dive from.
import { bower, liana, sunk, tower, windows } from '#kit/jungle.js'
import { circle, curve, edge, path, soft, stroke } from '#kit/lib.js'
import { jungle } from '../backdrop.js'

const wood = { rim: '#FFF1BC', lit: '#B9A777', dark: '#6E8B77', mid: '#93987A' }
const wall = ['#FFF6D6', '#F0DCA6', '#B9B48C']
const thatch = ['#DDE8A0', '#93BC84', '#5F9C86']

const part = (d, [rim, lit, dark], deep = 8) => path(d, lit) + path(edge(d, -deep, -deep * 0.5), dark) + path(edge(d, 2.2, 2.8), rim)

/** A hut on a deck that leans on the trunk from its side. Its foot at x, y. */
function hut(x, y, s, way) {
  const at = (points) => points.map(([a, b, c]) => [x + a * s * way, y + b * s, c])
  const roof = curve(at([[-62, -52, 'c'], [-44, -84], [-8, -124, 'c'], [4, -124, 'c'], [40, -84], [60, -52, 'c'], [44, -44, 'c'], [32, -52, 'c'], [16, -42, 'c'], [0, -52, 'c'], [-16, -42, 'c'], [-32, -52, 'c'], [-46, -44, 'c']]))
  const house = soft(at([[-38, 0], [-42, -56], [40, -56], [36, 0]]), 4)
  const deck = soft(at([[-74, 0], [72, 0], [72, 9], [-74, 9]]), 3)
  const prop = stroke(`M${x - 50 * s * way} ${y + 8 * s}L${x - 4 * s * way} ${y + 62 * s}M${x + 54 * s * way} ${y + 8 * s}L${x + 4 * s * way} ${y + 62 * s}`, wood.mid, 6 * s)
  const door = curve(at([[-11, 0, 'c'], [-11, -24], [0, -36], [11, -24], [11, 0, 'c']]))
  return prop + part(house, wall) + path(door, '#FFE79C') + path(circle(x - 25 * s, y - 26 * s, 6 * s), '#FFE79C') + path(circle(x + 25 * s, y - 26 * s, 6 * s), '#FFE79C') + part(roof, thatch, 10) + part(deck, [wood.rim, wood.lit, wood.dark], 4)
}

/** Steps that wind up the trunk: only those on its near side are seen. */
const stairs = (x, wide, list) =>
  list.map(([low, high]) => Array.from({ length: 11 }, (_, i) => {
    const t = i / 10
    return `M${(x - wide + 2 * wide * t - 11).toFixed(1)} ${(low + (high - low) * t + 16 * Math.sin(t * Math.PI)).toFixed(1)}h22`
  }).join('')).map((d) => stroke(d, '#5B8272', 6) + stroke(d, '#EBD59C', 3)).join('')

/** The highest board of all, and somebody on it who is about to dive. */
function board(x, y) {
  const diver = path(circle(x + 84, y - 31, 6), '#E0B95E') + path(curve([[x + 78, y, 'c'], [x + 79, y - 16], [x + 78, y - 26], [x + 90, y - 26], [x + 89, y - 14], [x + 90, y, 'c']]), '#4F9A94') + stroke(`M${x + 84} ${y - 22}L${x + 97} ${y - 36}`, '#4F9A94', 4)
  return stroke(`M${x} ${y + 30}L${x + 46} ${y + 4}`, wood.mid, 5) + part(soft([[x - 20, y], [x + 100, y], [x + 100, y + 7], [x - 20, y + 7]], 3), [wood.rim, wood.lit, wood.dark], 3) + diver
}

function mother(x) {
  const { at, svg } = tower(x, 96, 15, sunk(wood, '#F3E7AC', 0.16), { lean: 14, strokes: 10, flare: 1.3 })
  const lights = windows([[...at(-0.3, 0.31), 1], [...at(0.34, 0.44), 0.9], [...at(-0.2, 0.58), 1.1]], '#FFE79C', '#7B8A6C')
  const lift = liana([x + 176, 332], [x + 176, 480], 0, 2.6, '#6E8B77') + part(soft([[x + 160, 478], [x + 192, 478], [x + 188, 500], [x + 164, 500]], 4), [wood.rim, wood.lit, wood.dark], 4)
  const green = [[-126, 214, 96, 30, 3], [118, 176, 104, 32, 6], [40, 420, 64, 22, 5]].map(([dx, y, w, h, seed]) => bower(x + dx, y, w, h, seed, '#86B985', '#D3DF9C', '#5FA085')).join('')
  return hut(x - 150, 300, 0.92, -1) + hut(x + 158, 326, 1, 1) + lift + svg + stairs(x + 6, 92, [[560, 486], [424, 356], [300, 240]]) + lights + hut(x - 96, 466, 0.84, -1) + board(x + 92, 206) + green
}

export const layers = jungle(mother(612))
