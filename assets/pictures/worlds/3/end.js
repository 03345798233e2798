// Where the coral coast ends: a reef that the sea has washed into its own shape.
import { levelEnd } from '#kit/ends.js'
import { circle, common, curve, edge, limb, move, path, stroke } from '#kit/lib.js'

// Hollows as the tide leaves them: the same at y = 160 and at 260, so that it can repeat.
const washed = (x, k) => [[x, 346, 'c'], [x, 318], [x + 9 * k, 290], [x, 260], [x + 9 * k, 226], [x - 3 * k, 192], [x, 160]]
const side = washed(4, 1)
const whole = curve([...side, [0, 128], [6, 98], [-14, 70], [-44, 40, 'c'], [-32, 4], [4, -24], [58, -34], [116, -24], [160, 2], [188, 44], [194, 92], [186, 122], ...washed(197, -1).toReversed()])

/** A layer, drawn as a row of waves about to break. */
const layer = (y, x = 0) => curve([[-60, y + 10, 'c'], ...[-20, 46, 112, 178].flatMap((at) => [[at + x - 24, y + 6], [at + x - 4, y - 8, 'c'], [at + x + 1, y + 4]]), [260, y + 8, 'c'], [260, y + 16, 'c'], ...[178, 112, 46, -20].flatMap((at) => [[at + x + 18, y + 14], [at + x - 16, y + 13]]), [-60, y + 18, 'c']])
const layers = [[70, 10], [118, -18], [180, 14], [232, -16], [290, 10]].map(([y, x]) => layer(y, x)).join('')
/** What the sun doesn't reach, from a line near x to the side that looks away from it. */
const dusk = (x, away) => curve([[x + 12, -60, 'c'], [x - 10, 20], [x + 8, 70], [x - 14, 112], [x, 160], [x - 12, 192], [x + 8, 226], [x, 260], [x - 10, 290], [x + 4, 320], [x - 2, 350, 'c'], [away, 350, 'c'], [away, -60, 'c']])
const coil = limb(Array.from({ length: 15 }, (_, i) => [Math.cos(i * 0.72) * (10 - i * 0.62), Math.sin(i * 0.72) * (9 - i * 0.56)]), [7, 5, 3.4, 2], 34)
const holes = [[34, 214, 6], [47, 221, 3.6], [92, 204, 5], [30, 276, 5], [100, 262, 4]].map(([x, y, r]) => circle(x, y, r, r * 0.8)).join('')

/** Weed that hangs down from the crest. */
const hanging = curve([[-46, 28, 'c'], [-30, -6], [4, -36], [58, -46], [118, -36], [166, -8], [194, 40, 'c'], [186, 62, 'c'], [172, 34], [160, 26], [152, 52, 'c'], [140, 18], [126, 10], [116, 38, 'c'], [104, 8], [90, 2], [78, 34, 'c'], [66, 4], [50, 0], [38, 40, 'c'], [26, 8], [12, 8], [2, 34, 'c'], [-8, 14], [-18, 18], [-28, 46, 'c'], [-34, 28]])

/** Of stone in these tones [rim light, colour, shade, deep shade, line], with a snail in it, under weed. */
export function reef([rim, base, shade, deep, line], shell, weed) {
  const snail = path(move(circle(0, 0, 12.4, 11.4), { x: 74, y: 92, s: 1.7 }), deep) + path(move(coil, { x: 74, y: 92, s: 1.7 }), shell)
  const parts = (away, sun) => [
    { d: whole, c: [rim, base, shade, line], shade: 0, rim: 0, on: path(common(whole, away), shade) + path(common(whole, layers), deep, 'opacity=".6"') + snail + path(holes, deep) + path(edge(whole, sun, 5), rim) },
    { d: hanging, c: weed, shade: 6, rim: 4, on: stroke('M-18 10Q8 -18 50 -24M76 -24Q120 -18 156 12', weed[2], 3) },
  ]
  return levelEnd(parts(dusk(138, 260), 6), parts(dusk(58, -80), -6))
}

export const pictures = { levelEnd: reef(['#FCE9C0', '#CDA274', '#A17A5E', '#8A6857', '#42303A'], '#F2D6A4', ['#B9F0D0', '#3FAF9C', '#23808A', '#173F52']) }
