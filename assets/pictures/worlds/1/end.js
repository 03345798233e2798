// Where the green mountains end: a crag that is about to break like a wave.
import { levelEnd } from '#kit/ends.js'
import { common, curve, edge, path, soft, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

// Upright at y = 160 and 260, jagged between: so it can repeat.
const jagged = (x, k = 1) => [[x, 160], [x - 9 * k, 188], [x + 8 * k, 224], [x, 260], [x - 7 * k, 296], [x + 2 * k, 346]]
const rock = soft([...jagged(5, 0.5).toReversed(), [-4, 120], [-22, 92], [-46, 34], [-24, 2], [22, -26], [74, -38], [118, -20], [150, 14], [180, 46], [197, 112], ...jagged(197, 0.4)], 7)
const facet = (points) => common(rock, soft(points, 3))
const lit = facet([[-60, 30], [-10, -40], [30, -30], [38, 20], [20, 62], [52, 116], ...jagged(58), [-60, 346]])
const dark = facet([[118, -30], [104, 30], [138, 82], [122, 124], ...jagged(136), [260, 346], [260, -30]])
const deep = facet([[-60, 28], [-20, 70], [10, 88], [14, 132], [5, 160], [-20, 170], [-60, 120]])
const seams =
  'M38 20L20 62L52 116L58 160M104 30L138 82L122 124L136 160M20 62L-6 74M138 82L170 92M52 116L88 128M58 160l-9 28l17 36l-8 36l-7 36l9 50M136 160l-9 28l17 36l-8 36l-7 36l9 50M66 224l30 8M127 188l-22 8M144 224l26 6M49 188l-20 4M51 296l24 6'

export const turf = curve([[-50, 18, 'c'], [-30, -12], [18, -38], [74, -50], [124, -32], [158, 2], [188, 40], [196, 66, 'c'], [182, 56], [174, 72, 'c'], [164, 40], [150, 48, 'c'], [138, 20], [124, 34, 'c'], [112, 0], [96, 10, 'c'], [82, -12], [66, 8, 'c'], [52, -10], [36, 16, 'c'], [22, -2], [6, 14, 'c'], [-8, 6], [-20, 32, 'c'], [-30, 20]])

/** Of stone in these tones [rim light, bright, colour, shade, line], under a cap. */
export function crag([sun, bright, base, shade, line], cap) {
  const cracks = stroke(seams, shade, 3)
  // the sun stands on the left of both ends
  const parts = (left, right, rim) => [
    { d: rock, c: [sun, base, shade, line], shade: 0, rim: 0, on: path(lit, left) + path(dark, right) + path(deep, base) + cracks + path(edge(rock, rim, 5), sun) },
    cap,
  ]
  return levelEnd(parts(bright, shade, 6), parts(shade, bright, -6))
}

// the title shows it from close by
export const pictures = { levelEnd: { ...crag(['#EFE3C6', '#C2B5A2', '#A1968F', '#716C77', '#332C3B'], { d: turf, c: c.grass, shade: 5, rim: 4 }), density: 2 } }
