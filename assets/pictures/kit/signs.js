// What menus, panels and the title share: round buttons and words in the logo's manner.
import { circle, edge, group, move, path, shape, soft, stroke, union } from './lib.js'
import { c } from './palette.js'
import { words } from './text.js'

export const cream = '#FFF6DC'
export const slate = '#1D4258'
const dark = '#12394D'

/** A round button: gold for the way on, teal for the rest. */
export const button = (r, tones, icon) =>
  stroke(circle(0, 0, r), tones[3], r * 0.2) +
  path(circle(0, 0, r), tones[1]) +
  path(edge(circle(0, 0, r), -r * 0.14, -r * 0.17), tones[2]) +
  path(edge(circle(0, 0, r), r * 0.08, r * 0.1), tones[0]) +
  icon

export const icons = {
  play: (colour) => path(soft([[-17, -29], [35, 0], [-17, 29]], 8), colour),
  next: (colour) => path(soft([[-32, -12], [0, -12], [0, -33], [37, 0], [0, 33], [0, 12], [-32, 12]], 6), colour),
  back: (colour) => path(soft([[20, -8], [0, -8], [0, -23], [-26, 0], [0, 23], [0, 8], [20, 8]], 5), colour),
  house: (colour) =>
    path(union(soft([[-30, 1], [0, -27], [30, 1], [24, 8], [0, -14], [-24, 8]], 3), 'M-19 2L0 -15L19 2V25H6V11H-6V25H-19Z'), colour),
  again: (colour) =>
    stroke('M15 -17A22 22 0 1 0 22 3', colour, 8.5) + path(soft([[5, -14], [25, -30], [27, -4]], 3), colour),
}

/** A word in fat gold letters on one dark solid, each letter with a hop of its own: [lift, turn]. */
export function lettering(text, size, hops, gap = 0.02) {
  let x = 0
  const letters = [...text].map((letter, i) => {
    const glyph = words(letter, 0, 0, size)
    const { x: left, width } = shape(glyph).bounds
    const [lift, r] = hops[i % hops.length]
    const centre = left + width / 2
    const d = move(move(glyph, { x: -centre }), { x: x + width / 2, y: lift, r })
    x += width + size * gap
    return d
  })
  const depth = size * 0.05
  const solid = letters.map((d) => [0, depth].map((y) => path(move(d, { y }), dark, `stroke="${dark}" stroke-width="${size * 0.16}" stroke-linejoin="round"`)).join(''))
  const front = letters.map(
    (d) =>
      path(move(d, { y: depth }), '#B9631D') + stroke(d, dark, size * 0.05) +
      path(d, c.helmet[1]) + path(edge(d, -size * 0.03, -size * 0.04), c.helmet[2]) + path(edge(d, size * 0.022, size * 0.03), c.helmet[0]),
  )
  return group(solid.join('') + front.join(''), { x: -(x - size * gap) / 2 })
}
