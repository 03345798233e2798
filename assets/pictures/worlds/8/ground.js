// What carries the player on the floating islands: heather on blue rock, banded with steel; and the storm below.
import { jaws } from '#kit/danger.js'
import { covered, ground, stratum } from '#kit/ground.js'
import { circle, common, edge, figure, frames, move, path, soft, stroke, union } from '#kit/lib.js'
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

/** The bottom of a pit: a thunderstorm. Its flashes leap up by turns; seamless from side to side. */
const night = '#241C3A'
const round = (draw) => [-128, 0, 128].flatMap(draw)
const bolt = (x, way, s) => round((dx) => ({ d: move(soft([[5, -40], [-9, -18], [-1.4, -19], [-6, 6], [10, -24], [2.4, -23]], 0.8), { x: x + dx, y: 41, sx: way * s * 1.25, sy: s }), c: ['#FFF6EE', '#FF5C9C', '#E0397A', night], shade: 2, rim: 2.4 }))
/** A row of lumps [x, y, radius]; where lightning struck it shines. */
function thunder(list, foot, tones, struck = []) {
  const lumps = round((dx) => list.map(([x, y, r]) => circle(x + dx, y, r, r * 0.76)))
  const whole = union(...lumps, `M-170 ${foot}H300V150H-170Z`)
  const shine = round((dx) => struck.map((x) => path(common(whole, circle(x + dx, 54, 25, 17)), '#A04578') + path(common(whole, circle(x + dx, 50, 14, 9)), '#D65A90'))).join('')
  return { d: whole, c: tones, flat: true, on: shine + path(lumps.map((d) => common(edge(d, 1.6, 2.8), whole)).join(''), tones[0]) }
}
const strikes = [[[20, 1, 1], [86, -1, 0.86]], [[104, 1, 1], [50, -1, 0.8]], [[34, -1, 0.94], [74, 1, 1.04]], [[118, -1, 0.9], [62, 1, 0.9]], [[10, 1, 0.84], [92, 1, 1]], [[44, -1, 1.04], [108, -1, 0.8]]]
const storm = (list, i) =>
  `<svg y="-18" width="128" height="146" viewBox="0 -18 128 146"><g transform="translate(0 -18)">${figure([
    list.map((one) => bolt(...one)),
    thunder([[0, 52, 27], [36, 56, 22], [70, 50, 27], [104, 57, 21]], 58, ['#9C7AA4', '#614C76', '#614C76', night], list.map(([x]) => x)),
    thunder([[16, 74, 27], [56, 78, 24], [94, 73, 28]], 80, ['#6F5783', '#44355B', '#44355B', night]),
    thunder([[0, 102, 28], [40, 106, 24], [80, 101, 30]], 108, ['#4C3E64', '#30264A', '#30264A', '#30264A']),
  ], { out: 2 })}</g>${jaws(i > 3, '#FF5C9C')}</svg>`

/** Heather in bloom: specks of light and of shade. */
const bloom = (upper, [lit, , shade]) => (kind, left, right) => {
  const specks = { left: [[22, 14], [44, 13], [54, 17]], 1: [[10, 15], [31, 14], [50, 13]], 2: [[7, 13], [21, 16], [43, 14]], alone: [[24, 14], [42, 15]], right: [[12, 14], [28, 15], [45, 13]] }[kind]
  const heads = ([x, y]) => circle(x, y, 1.9) + circle(x + 3.4, y + 1.6, 1.6) + circle(x + 0.6, y + 3.4, 1.5)
  return upper(kind, left, right) + path(specks.map(([x, y]) => heads([x + 0.8, y + 1])).join(''), shade) + path(specks.map(heads).join(''), lit)
}

export const pictures = {
  TiledGrassPlatform: banded(ground(soil, [layer, layer + patch], bloom(covered(soil, heather), heath)), steel),
  killgground: { box: [0, -18, 128, 146], frames: frames(strikes, storm), slice: [0, 144, 0, 0], fits: [6, 0, 122, 128] },
}
