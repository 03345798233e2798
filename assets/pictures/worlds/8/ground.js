// The ground of the floating islands: heather on blue rock, banded with steel, and the storm at the bottom of pits.
import { pit } from '#kit/danger.js'
import { covered, ground, stratum } from '#kit/ground.js'
import { circle, common, edge, figure, path, soft, stroke, union } from '#kit/lib.js'
import { banded, steel } from '#kit/steel.js'

const soil = { sun: '#C9A6A0', warm: '#8D8290', mid: '#687685', layer: '#4D6A78', deep: '#446070', lit: '#6C8994', dark: '#365060', line: '#1E2F40' }
const heath = ['#FFD9C9', '#D98891', '#A5607A', '#452843']
const heather = {
  tones: heath,
  low: 18,
  end: 33,
  fringe: {
    left: [[17, 21, 'c'], [23, 28], [30, 21, 'c'], [38, 26], [46, 19, 'c'], [55, 24]], 1: [[9, 25], [17, 18, 'c'], [26, 29], [36, 20, 'c'], [45, 25], [54, 19, 'c']],
    2: [[8, 22, 'c'], [18, 27], [28, 18, 'c'], [37, 24], [46, 19, 'c'], [55, 27]], alone: [[17, 21, 'c'], [25, 28], [34, 19, 'c'], [43, 26]], right: [[9, 24], [17, 19, 'c'], [27, 28], [37, 20, 'c'], [45, 25]],
  },
}
const layer = path(stratum, soil.layer)
/** A plate over a crack. */
const patch = (() => {
  const d = soft([[16, 37], [45, 34], [47, 55], [18, 58]], 3)
  return stroke('M8 60L18 52M46 38L57 31', soil.dark, 2.6) + path(d, '#587584') + path(edge(d, -2.4, -3), '#3F5E6D') + path(edge(d, 1.6, 1.8), '#7893A0') + path([[21, 41], [41, 39], [42, 51], [23, 53]].map(([x, y]) => circle(x, y, 1.7)).join(''), soil.dark)
})()

/** The bottom of a pit: a thunderstorm, in rows of lumps [x, y, radius]. */
function storm() {
  const row = (list, foot, rim, colour) => {
    const lumps = [-128, 0, 128].flatMap((dx) => list.map(([x, y, r]) => circle(x + dx, y, r, r * 0.76)))
    const whole = union(...lumps, `M-170 ${foot}H300V150H-170Z`)
    return { d: whole, c: [rim, colour, colour, '#241C3A'], flat: true, on: path(lumps.map((d) => common(edge(d, 1.6, 2.8), whole)).join(''), rim) }
  }
  return figure([
    row([[0, 34, 27], [36, 38, 22], [70, 32, 27], [104, 39, 21]], 40, '#9C8AB0', '#6C5C86'),
    row([[16, 56, 27], [56, 60, 24], [94, 55, 28]], 62, '#6C5C86', '#4A3E68'),
    row([[0, 84, 28], [40, 88, 24], [80, 83, 30]], 90, '#4A3E68', '#30264A'),
  ], { out: 2 })
}

/** Heather in bloom: specks of light and of shade. */
const bloom = (upper, [lit, , shade]) => (kind, left, right) => {
  const specks = { left: [[22, 14], [44, 13], [54, 17]], 1: [[10, 15], [31, 14], [50, 13]], 2: [[7, 13], [21, 16], [43, 14]], alone: [[24, 14], [42, 15]], right: [[12, 14], [28, 15], [45, 13]] }[kind]
  const heads = ([x, y]) => circle(x, y, 1.9) + circle(x + 3.4, y + 1.6, 1.6) + circle(x + 0.6, y + 3.4, 1.5)
  return upper(kind, left, right) + path(specks.map(([x, y]) => heads([x + 0.8, y + 1])).join(''), shade) + path(specks.map(heads).join(''), lit)
}

export const pictures = {
  TiledGrassPlatform: banded(ground(soil, [layer, layer + patch], bloom(covered(soil, heather), heath)), steel),
  killgground: pit(storm()),
  litThorns: pit(storm(), '#D9C8F4'),
}
