// The hull of the heron: riveted plates with a deck on top.
import { ground } from '#kit/ground.js'
import { circle, common, edge, figure, path, soft, stroke } from '#kit/lib.js'
import { banded, deck, steel } from '#kit/steel.js'

const T = 64
const hull = { plates: ['#4F7585', '#4A6F7F'], joint: '#2C4C5D', lit: '#6A8E9C', dark: '#3A5C6C', deep: '#2C4C5D', line: deck[3] }

/** Two courses of plates; joints at 0 and 64, in the lower one at 32. The second kind has a porthole. */
function plates(port) {
  let s = path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, hull.joint)
  for (const [x, y, w, tone] of [[0, 0, 64, 0], [-32, 32, 64, 1], [32, 32, 64, 1]]) {
    const d = soft([[x + 0.9, y + 0.9], [x + w - 0.9, y + 0.9], [x + w - 0.9, y + 31.1], [x + 0.9, y + 31.1]], 2)
    s += path(d, hull.plates[tone]) + path(edge(d, -1.8, -2.4), hull.dark) + path(edge(d, 1.5, 1.6), hull.lit)
    s += path([[x + 6, y + 7], [x + w - 6, y + 7], [x + 6, y + 25], [x + w - 6, y + 25]].map(([a, b]) => circle(a, b, 1.7)).join(''), hull.joint)
  }
  if (port) s += path(circle(32, 16, 10.4), hull.joint) + path(circle(32, 16, 8.8), hull.lit) + path(circle(32, 16, 6.2), '#263F50') + path(common(circle(32, 16, 6.2), 'M24 20L36 8L39 8L26 24Z'), '#6F98A6')
  return s
}

/** The deck. An end is 'open', or let into a 'wall' that rises there; without one it runs on. */
function upper(kind, left, right) {
  const from = left ? 1.8 : -8
  const to = right ? T - 1.8 : T + 8
  const under = path(`M${left ? 6 : -2} 18H${right ? T - 6 : T + 2}V27H${left ? 6 : -2}Z`, hull.joint)
  const lines = (left === 'open' ? `M5 12V${T + 2}` : '') + (right === 'open' ? `M${T - 5} 12V${T + 2}` : '')
  const slab = soft([[from, 2, 4], [to, 2, 4], [to, 19, 4], [from, 19, 4]], 4)
  const slots = [16, 48].map((x) => `M${x - 6} 12.4h12`).join('')
  return under + (lines && stroke(lines, hull.line, 4)) + figure([{ d: slab, c: deck, shade: 4.4, rim: 4, out: 1.8, on: stroke(slots, deck[2], 2.6) + (kind === '2' ? stroke('M32 3V19', deck[3], 2) : '') }])
}

export const pictures = { TiledCastlePlatform: banded(ground(hull, [plates(false), plates(true)], upper), steel) }
