// The pieces that the lord of the islands has stolen: one of each of the seven other worlds, in its own colours.
import { heron } from '#kit/heron.js'
import { greenhouse, isle, lighthouse, peak, ring, towers, volcano, wheel } from '#kit/islands.js'
import { circle, curve, edge, group, path, still, stroke } from '#kit/lib.js'

/** Half of its width, and how deep its roots hang. */
const [WIDE, DEEP] = [67, 66]

/** Rock, turf, what stands on it, its size, its tones and its own colour; last the line around it all. */
const worlds = {
  mountains: [['#C59368', '#9F7052', '#7C5348'], ['#94CF52', '#4F9446'], peak, 0.8, ['#E2E6E0', '#9FB2BE', '#6D879C'], ['#6FB04E', '#3B7A4B'], '#2A4436'],
  caves: [['#77606C', '#554556', '#3A3046'], ['#F08A4C', '#B8473C'], volcano, 0.88, ['#A5848C', '#6E5666', '#46384C'], '#FFC04D', '#33202E'],
  coast: [['#F4D9A8', '#DCB07C', '#B78860'], ['#FFEDBE', '#E8BF84'], lighthouse, 0.92, ['#FFF8E8', '#C98A5C', '#2FA39B'], '#FFE48A', '#5A3B3C'],
  fair: [['#A486C8', '#8064AA', '#594582'], ['#B4EBD3', '#70BFB0'], wheel, 0.88, ['#FFE9F2', '#E795BC', '#8F5FAE'], '#FFD95E', '#3A2A5C'],
  jungle: [['#CDA564', '#A47C4C', '#7A5A42'], ['#5DAE62', '#2F7450'], ring, 0.86, ['#E0CDA0', '#AE9670', '#6B5138'], ['#64B266', '#2F7450'], '#2C3B30'],
  garden: [['#E0986E', '#BB6E52', '#8E4F46'], ['#CBE264', '#8DB044'], greenhouse, 0.96, ['#F6FBE2', '#8FC3A4', '#7D4468'], '#DDF3D4', '#4A2A3C'],
  city: [['#6676A4', '#465382', '#2D375F'], ['#9C96C8', '#625E96'], towers, 0.88, ['#8894C4', '#4E5A8C', '#343E6C'], '#FFD45E', '#1B2142'],
}

function piece([rock, turf, stands, size, tones, own, line], seed) {
  const whole = stands(0, 1, size, tones, own) + isle(0, 3, WIDE, DEEP, seed + 3, rock, turf)
  // what is filled gets a line behind it; what is a line itself stays as it is
  return `<g stroke="${line}" stroke-width="7" stroke-linejoin="round">${whole}</g>${whole}`
}

/** The lord's plan, on a sheet as large as a sail: every piece on a chain to his iron heron. */
function plan() {
  const ink = ['#EBD6B4', '#D9BE9A', '#C4A284', '#A98873']
  const sheet = curve([[-212, -112, 'c'], [-100, -118], [90, -110], [214, -116, 'c'], [208, -10], [216, 108, 'c'], [60, 114], [-80, 106], [-208, 114, 'c'], [-214, 6]])
  const places = [[-166, -40], [-160, 46], [-92, 80], [-20, 84], [86, 80], [156, 46], [166, -40]]
  const chains = stroke(places.map(([x, y]) => `M0 -30Q${x * 0.7} ${y * 0.3 - 20} ${x} ${y - 26}`).join(''), ink[3], 2.4, 'stroke-dasharray="5 4"')
  const small = places.map(([x, y], i) => {
    const [, , stands, size, , own] = Object.values(worlds)[i]
    return group(stands(0, 1, size, ink.slice(1), Array.isArray(own) ? ink.slice(2) : ink[0]) + isle(0, 3, WIDE, DEEP, i + 3, ink.slice(1), [ink[2], ink[3]]), { x, y, s: 0.4 })
  })
  const nails = [[-198, -100], [200, -102], [-196, 98], [202, 94]].map(([x, y]) => path(circle(x, y, 5), '#6B8391')).join('')
  return stroke(sheet, '#7C909D', 5) + path(sheet, '#F6E6CB') + path(edge(sheet, -7, -8), '#DCC5A8') + chains + group(heron(2, -38, 0.27, [ink[1], ink[2], ink[3], '#8F7163'], '#D9745F'), {}) + small.join('') + nails
}

export const pictures = {
  plan: { box: [-224, -124, 448, 248], frames: still(plan()) },
  piece: { box: [-90, -130, 190, 210], frames: Object.fromEntries(Object.entries(worlds).map(([name, world], i) => [name, piece(world, i)])) },
}
