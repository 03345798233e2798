// The ground of single levels in the fire caves: giants' masonry, ash, iron floors, and the sinter of the quenching pools.

import { boulder, covered, ground, sides, stratum } from '#kit/ground.js'
import { circle, edge, figure, path, soft, stroke } from '#kit/lib.js'
import { brass, iron } from './basalt.js'

const T = 64
const rivets = (list, colour) => path(list.map(([x, y]) => circle(x, y, 2)).join(''), colour)

// Blocks of a giant's size, in courses of two heights, under a coping of old brass.
const wall = { deep: '#333D46', lit: '#56606A', dark: '#5F5A64', line: '#1B232C' }
const block = ['#5D6A74', '#4A5761', '#3F4B56']
function courses(clamp) {
  const stones = [[-44, 0, 38], [20, 0, 38], [-12, 38, 26], [52, 38, 26]].map(([x, y, h]) => {
    const d = soft([[x + 1.4, y + 1.4], [x + 62.6, y + 1.4], [x + 62.6, y + h - 1.4], [x + 1.4, y + h - 1.4]], 6)
    return path(d, h > 30 ? block[1] : '#46535E') + path(edge(d, -3, -3.4), block[2]) + path(edge(d, 2, 2.2), block[0])
  }).join('')
  return stones + (clamp ? path(soft([[8, 13], [15, 15], [25, 15], [32, 13], [32, 24], [25, 22], [15, 22], [8, 24]], 2), '#2C3640') + path(soft([[9, 13], [15, 15], [25, 15], [31, 13], [31, 19], [25, 19], [15, 19], [9, 19]], 1), '#7A8791') : '')
}
/** A band along the upper edge, its ends rounded where they are open, in pieces of 64 px. */
function band(tones, high, soil, more) {
  return (_kind, left, right) => {
    const slab = soft([[left ? 1.8 : -8, 2, 4], [right ? T - 1.8 : T + 8, 2, 4], [right ? T - 1.8 : T + 8, high, 4], [left ? 1.8 : -8, high, 4]], 4)
    const joint = left ? '' : stroke(`M0 3V${high}`, tones[3], 2)
    return path(`M${left ? 5 : -2} ${high}H${right ? T - 5 : T + 2}V${high + 7}H${left ? 5 : -2}Z`, soil.line, 'opacity=".55"') + sides(soil, left === 'open', right === 'open', 12) + figure([{ d: slab, c: tones, shade: 5, rim: 4, out: 1.8, on: more + joint }])
  }
}
const masonry = ground(wall, [courses(false), courses(true)], band(brass, 19, wall, rivets([[14, 11], [50, 11]], brass[3])))

// Ash as soft as snow, on cinders.
const cinder = { sun: '#7D7484', warm: '#6E667C', mid: '#5A546B', layer: '#4C4760', deep: '#443F57', lit: '#7C6573', dark: '#86646F', line: '#262138' }
const ash = {
  tones: ['#F4F1EC', '#C9C6CC', '#9792A6', '#3D3850'],
  low: 22,
  end: 30,
  fringe: {
    left: [[16, 22], [27, 27], [38, 20], [51, 24]], 1: [[10, 25], [22, 29], [36, 20], [50, 25]],
    2: [[12, 19], [26, 24], [40, 29], [54, 21]], alone: [[17, 24], [31, 29], [46, 23]], right: [[12, 26], [25, 20], [37, 26], [47, 22]],
  },
}
const clinker = ['#756C80', '#5D566D', '#4A445B']
const heaped = path(stratum, cinder.layer)
const cinders = ground(cinder, [heaped, heaped + boulder(27, 44, 12, 8, -8, clinker) + boulder(46, 49, 6, 4.6, 10, clinker)], covered(cinder, ash))

// Floors of iron plate over the pipes of the great boiler.
const boiler = { deep: '#35425A', lit: '#77667A', dark: '#8A6672', line: '#1A2238' }
const seam = path('M-2 30H66V34H-2ZM30 -2H34V32H30Z', '#2F3B52')
const pipes = seam + path('M-2 46H66V56H-2Z', '#40506A') + path('M-2 46H66V48.6H-2Z', '#50617C') + path(soft([[12, 43], [22, 43], [22, 59], [12, 59]], 2), '#46566F')
const tread = stroke('M12 7l6 5M26 12l6 -5M40 7l6 5M54 12l6 -5', iron[2], 2.2)
const plates = ground(boiler, [seam, pipes], band(iron, 17, boiler, tread))

// Where the smiths cooled their work: black glass under lime that has dripped for ages.
const glass = { sun: '#5F8391', warm: '#4F7283', mid: '#425F74', layer: '#3A536A', deep: '#334A61', lit: '#6F6C80', dark: '#826A78', line: '#152A3D' }
const sinter = {
  tones: ['#F1F8EE', '#B5D3CB', '#7FAAAE', '#1E4152'],
  low: 15,
  end: 36,
  fringe: {
    left: [[15, 17], [21, 33], [27, 16], [36, 13], [43, 25], [50, 14]], 1: [[9, 13], [15, 28], [21, 14], [34, 12], [42, 35], [49, 13]],
    2: [[10, 24], [17, 13], [28, 15], [34, 31], [41, 14], [54, 21]], alone: [[16, 15], [24, 31], [32, 14], [41, 24], [47, 16]], right: [[8, 22], [14, 13], [24, 14], [30, 33], [37, 15], [47, 17]],
  },
}
const sheen = path(soft([[-6, 20], [0, 20], [24, 12], [44, 26], [T, 20], [T + 6, 20], [T + 6, 25], [T, 25], [44, 32], [24, 18], [0, 25], [-6, 25]], 9), glass.layer)
const pools = ground(glass, [sheen, sheen + path(soft([[20, 40], [34, 37], [40, 44], [28, 52], [17, 48]], 3), glass.layer) + stroke('M22 42L33 40', '#56788A', 2)], covered(glass, sinter))

export const pictures = { TiledCastlePlatform: masonry, ashGround: cinders, ironGround: plates, sinterGround: pools }
