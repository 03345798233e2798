// The booth in which the target sits: a wall of canvas with two bells behind him, and the blinds at his sides.
import { box, lobes } from '#kit/booths.js'
import { pale, turf, wood } from '#kit/fair.js'
import { circle, common, curve, edge, figure, path, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const canvas = ['#CDB6F2', '#8C69CB', '#6548A0', '#2F2158']
const wall = box(-112, -186, 224, 186, 2)
const stripes = [-2, 0, 2].map((i) => box(i * 45 - 22, -190, 44, 194, 0)).join('')

const bell = (x) => [
  { d: circle(x, -112, 5), c: c.gold, shade: 1.6, rim: 1.4 },
  { d: curve([[x - 5, -152, 'c'], [x + 5, -152, 'c'], [x + 13, -142], [x + 15, -126], [x + 20, -116, 'c'], [x, -112], [x - 20, -116, 'c'], [x - 15, -126], [x - 13, -142]]), c: c.gold, shade: 4, rim: 2.6, on: stroke(`M${x - 16} -124Q${x} -119 ${x + 16} -124`, c.gold[2], 2.4) },
]

// pulled down before him, 20 by 84 px: it hangs in folds and ends in a rod
const blind = box(0, 0, 20, 80, 2)
const folds = [8, 24, 40, 56].map((y) => box(-2, y, 24, 8, 0)).join('')

export const pictures = {
  booth: {
    box: [-118, -192, 236, 196],
    frames: still(
      figure([
        { d: wall, c: pale.lilac, shade: 0, rim: 0, on: path(common(wall, stripes), '#F3E9FB', 'opacity=".45"') + path(edge(wall, 0, 26), '#3B2466', 'opacity=".25"') },
        bell(-86), bell(88),
      ]),
    ),
  },
  blind: {
    box: [-8, -6, 36, 100],
    fits: [0, 0, 20, 84],
    frames: still(
      figure([
        { d: blind, c: canvas, shade: 4, rim: 3, on: path(common(blind, folds), '#F1E6FA') },
        { d: box(-5, 76, 30, 9, 4), c: wood, shade: 2.4, rim: 2 },
        lobes(-4, -2, 28, 2, 12, [turf, c.cream]),
      ]),
    ),
  },
}
