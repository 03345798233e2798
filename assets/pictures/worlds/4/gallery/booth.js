// The booth in which the target sits: a wall of canvas with two bells behind him, and the blinds at his sides. And the roof
// over it all.
import { box, lobes } from '#kit/booths.js'
import { plate } from '#kit/danger.js'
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

// a blind in front of the target: it hangs in folds and ends in a rod
const blind = box(0, 0, 20, 80, 2)
const folds = [8, 24, 40, 56].map((y) => box(-2, y, 24, 8, 0)).join('')

// a shutter of steel, which drops in front of a counter and stops balls
const shutter = [
  plate(box(-20, 2, 40, 88, 3), 0.3, { more: stroke('M-18 24H18M-18 46H18M-18 68H18', '#64839C', 2.4) }),
  { d: box(-24, 84, 48, 9, 4), c: wood, shade: 2.4, rim: 2 },
]

/** The roof over the whole gallery: striped cloth, and the beam from which it hangs down. It repeats every 128 px. */
const awning = (() => {
  const fringe = [0, 1, 2, 3].map((i) => {
    const d = curve([[i * 32, 56, 'c'], [i * 32 + 32, 56, 'c'], [i * 32 + 32, 78, 'c'], [i * 32 + 16, 94], [i * 32, 78, 'c']])
    const [lit, base, shade] = i % 2 ? c.cream : turf
    return stroke(d, turf[3], 5) + path(d, base) + path(edge(d, -3, -5), shade) + path(edge(d, 2, 0), lit)
  }).join('')
  const lamps = [32, 96].map((x) => path(circle(x, 47, 12), '#DFFFEE', 'opacity=".3"') + path(circle(x, 47, 5), '#F6FFF2')).join('')
  return path('M0 0H64V40H0Z', '#8C69CB') + path('M64 0H128V40H64Z', '#7A58B8') + path('M58 0h6V40h-6ZM122 0h6V40h-6Z', '#6548A0') + fringe + path('M0 34H128V60H0Z', wood[3]) + path('M0 37H128V57H0Z', wood[1]) + path('M0 37H128V41H0Z', wood[0]) + path('M0 52H128V57H0Z', wood[2]) + lamps
})()

export const pictures = {
  awning: { box: [0, 0, 128, 98], slice: [0, 8, 0, 66], frames: still(awning) },
  booth: {
    box: [-118, -192, 236, 196],
    frames: still(
      figure([
        { d: wall, c: pale.lilac, shade: 0, rim: 0, on: path(common(wall, stripes), '#F3E9FB', 'opacity=".45"') + path(edge(wall, 0, 26), '#3B2466', 'opacity=".25"') },
        bell(-86), bell(88),
      ]),
    ),
  },
  shutter: { box: [-28, -4, 56, 102], frames: still(figure(shutter)) },
  blind: {
    box: [-8, -6, 36, 100],
    slice: [8, 22, 8, 20],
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
