// What menus, panels and the title share: round buttons and words in the logo's manner.
import { circle, edge, group, minus, move, path, shape, soft, stroke, union } from './lib.js'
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

const film = (() => {
  const box = (x, y, w, h, r) => soft([[x, y], [x + w, y], [x + w, y + h], [x, y + h]], r)
  const holes = [-20, -11, -2, 7, 16].map((x) => box(x, -15, 5, 5, 1) + box(x, 10, 5, 5, 1)).join('')
  return minus(box(-25, -18, 51, 36, 4), holes + soft([[-7, -8], [9, 0], [-7, 8]], 2))
})()

export const icons = {
  film: (colour) => path(film, colour),
  play: (colour) => path(soft([[-17, -29], [35, 0], [-17, 29]], 8), colour),
  next: (colour) => path(soft([[-32, -12], [0, -12], [0, -33], [37, 0], [0, 33], [0, 12], [-32, 12]], 6), colour),
  back: (colour) => path(soft([[20, -8], [0, -8], [0, -23], [-26, 0], [0, 23], [0, 8], [20, 8]], 5), colour),
  house: (colour) =>
    path(union(soft([[-30, 1], [0, -27], [30, 1], [24, 8], [0, -14], [-24, 8]], 3), 'M-19 2L0 -15L19 2V25H6V11H-6V25H-19Z'), colour),
  again: (colour) =>
    stroke('M15 -17A22 22 0 1 0 22 3', colour, 8.5) + path(soft([[5, -14], [25, -30], [27, -4]], 3), colour),
}

/** A word in fat gold letters on one dark solid, each letter with a hop of its own: [lift, turn, scale]. Middle of the baseline at 0,0. */
export function lettering(text, size, hops) {
  // Drawn as large as the logo, then made smaller: fine corners survive.
  const depth = 14
  let x = 0
  const letters = [...text].map((letter, i) => {
    const [lift, r, s = 1] = hops[i % hops.length]
    const glyph = move(words(letter, 0, 0, 300), { r, s })
    const { left, width } = shape(glyph).bounds
    const d = move(glyph, { x: x - left, y: lift })
    x += width + 15
    return d
  })
  const solid = letters.map((d) => stroke(d + move(d, { y: depth }), dark, 44)).join('')
  const front = letters.map(
    (d) =>
      stroke(move(d, { y: depth }), '#B9631D', 7) + stroke(d, dark, 22) + stroke(d, c.helmet[1], 7) +
      path(d, c.helmet[1]) + path(edge(d, -8, -11), c.helmet[2]) + path(edge(d, 6, 8), c.helmet[0]),
  )
  const s = size / 300
  return group(solid + front.join(''), { x: (-(x - 15) / 2) * s, s })
}

const pane = circle(0, 0, 47)
const besideFrame = union(circle(0, 0, 53), soft([[-40, -24, 0], [-78, 0, 3], [-40, 24, 0]], 0))
/** A round window for a figure that is beyond the side of the picture. Its tip points there. Origin in its middle. */
export const beside = (svg, [line, rim, shade], [air, dim]) =>
  stroke(besideFrame, line, 5.4) + path(besideFrame, rim) + path(edge(besideFrame, -3, -3.6), shade) + path(pane, air) + path(edge(pane, 4, 5), dim) + svg
export const besideBox = [-84, -60, 146, 120]
