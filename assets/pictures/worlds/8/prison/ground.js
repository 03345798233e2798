// The prison: slabs of slate, worn by boots.
import { covered, ground, stratum } from '#kit/ground.js'
import { path, stroke } from '#kit/lib.js'
import { banded, steel } from '#kit/steel.js'

const violet = { sun: '#A79DB4', warm: '#847C96', mid: '#6C6682', layer: '#5C5874', deep: '#524E6A', lit: '#79748F', dark: '#413D57', line: '#26213A' }
const layer = path(stratum, violet.layer)
/** The undersides of flat stones: corners, and a notch [x] where two of them meet. */
const slabs = (list) => list.flatMap(([x, y]) => (y ? [[x, y, 'c']] : [[x - 4, 19, 'c'], [x, 13, 'c'], [x + 3, 18, 'c']]))
const slate = {
  tones: ['#F3E9F2', '#B9AEC6', '#8A809F', '#2E2744'],
  low: 20,
  end: 24,
  fringe: {
    left: slabs([[16, 21], [30], [46, 22]]), 1: slabs([[14], [28, 23], [44]]), 2: slabs([[10, 22], [26], [48, 18]]),
    alone: slabs([[16, 21], [33], [44, 22]]), right: slabs([[12, 21], [34], [46, 21]]),
  },
}
/** Days, counted in fives. */
const marks = stroke('M18 40V54M24 39V53M30 40V54M36 39V53M14 50L40 42', violet.lit, 2.4)
const cell = banded(ground(violet, [layer, layer + marks], covered(violet, slate)), steel)

export const pictures = { cellGround: cell }
