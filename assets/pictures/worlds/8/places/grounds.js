// What carries the player on islands of their own: fresh cloud, the prison's slate, ash before the gate; and padding that swallows shots.
import { covered, ground, stratum } from '#kit/ground.js'
import { circle, edge, figure, path, soft, stroke } from '#kit/lib.js'
import { banded, petrol, steel } from '#kit/steel.js'

const T = 64
const layer = (soil) => path(stratum, soil.layer)

// The weather works: what the machines play settles on steel-blue rock.
const damp = { sun: '#A9C0CC', warm: '#7F97A6', mid: '#627D8F', layer: '#4B6577', deep: '#425B6E', lit: '#6B889A', dark: '#344A5C', line: '#1D2C40' }
/** Round lobes between the notches at [x], each [depth] low. */
const lobes = (...list) => list.flatMap(([x, depth], i) => {
  const next = list[i + 1]?.[0]
  return next ? [[x, 28, 'c'], [x + 3, depth - 3], [(x + next) / 2, depth], [next - 3, depth - 3]] : [[x, 28, 'c']]
})
const fleece = {
  tones: ['#FFFFFF', '#E9E7F0', '#AFB5D0', '#46517A'],
  low: 32,
  end: 37,
  fringe: { left: lobes([17, 39], [42, 37], [60]), 1: lobes([9, 39], [36, 36], [57]), 2: lobes([6, 36], [26, 40], [56]), alone: lobes([18, 39], [45]), right: lobes([6, 37], [25, 39], [46]) },
}
const drops = path([[14, 44], [34, 50], [50, 41]].map(([x, y]) => soft([[x, y - 8, 1], [x + 4, y, 4], [x, y + 4, 4], [x - 4, y, 4]], 2)).join(''), '#6D8DA2')
const cloudy = banded(ground(damp, [layer(damp), layer(damp) + drops], covered(damp, fleece)), steel)

// The prison: slabs of slate, worn by boots.
const violet = { sun: '#A79DB4', warm: '#847C96', mid: '#6C6682', layer: '#5C5874', deep: '#524E6A', lit: '#79748F', dark: '#413D57', line: '#26213A' }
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
const cell = banded(ground(violet, [layer(violet), layer(violet) + marks], covered(violet, slate)), steel)

// The last gate: ash on burnt rock.
const burnt = { sun: '#A08C90', warm: '#766A74', mid: '#5B545F', layer: '#4B4856', deep: '#42404D', lit: '#6A6570', dark: '#33313E', line: '#1E1A28' }
const ash = {
  tones: ['#F4EAE8', '#B5A6AC', '#83758A', '#2A2236'],
  low: 18,
  end: 30,
  fringe: {
    left: [[18, 24, 'c'], [26, 19], [33, 28, 'c'], [42, 18], [51, 23, 'c']], 1: [[10, 26, 'c'], [20, 18], [29, 24, 'c'], [39, 19], [48, 30, 'c']],
    2: [[12, 22, 'c'], [21, 19], [32, 29, 'c'], [42, 18], [52, 24, 'c']], alone: [[18, 24, 'c'], [28, 19], [37, 28, 'c'], [45, 19]], right: [[10, 25, 'c'], [20, 19], [30, 29, 'c'], [40, 18], [47, 23, 'c']],
  },
}
const feather = stroke('M14 56Q30 50 46 36M22 53l-3 -8M29 49l-3 -9M36 44l-2 -9M26 51l8 3M33 47l8 3M40 41l8 2', burnt.lit, 2.4)
const scorched = banded(ground(burnt, [layer(burnt), layer(burnt) + feather], covered(burnt, ash)), petrol)

// The engine hall: quilted padding behind a rail, as around a ball park. Shots sink into it.
const pad = { cushion: '#37787E', lit: '#5A9C9B', dark: '#2D666F', deep: '#275A65', line: '#143545' }
function quilt() {
  const one = ([x, y]) => {
    const d = soft([[x, y - 31], [x + 31, y], [x, y + 31], [x - 31, y]], 7)
    return path(d, pad.cushion) + path(edge(d, -3, -3.6), pad.dark) + path(edge(d, 2, 2.4), pad.lit)
  }
  const corners = [[0, 32], [64, 32], [32, 0], [32, 64]]
  return [[0, 0], [64, 0], [0, 64], [64, 64], [32, 32]].map(one).join('') + path(corners.map(([x, y]) => circle(x, y, 4.4)).join(''), pad.line) + path(corners.map(([x, y]) => circle(x - 0.6, y - 0.8, 3)).join(''), pad.lit)
}
function rail(_kind, left, right) {
  const from = left ? 1.8 : -8
  const to = right ? T - 1.8 : T + 8
  const sides = (left === 'open' ? `M5 12V${T + 2}` : '') + (right === 'open' ? `M${T - 5} 12V${T + 2}` : '')
  const seam = [8, 24, 40, 56].map((x) => `M${x - 3} 9l3 3l3 -3`).join('')
  return (sides && stroke(sides, pad.line, 4)) + figure([{ d: soft([[from, 2, 7], [to, 2, 7], [to, 19, 7], [from, 19, 7]], 7), c: ['#FFF6DC', '#E9D3B4', '#BF9F8B', pad.line], shade: 4.4, rim: 3.6, out: 1.8, on: stroke(seam, '#D8604E', 2.2) }])
}
const padded = banded(ground(pad, [quilt(), quilt()], rail), petrol)

export const pictures = { cloudGround: cloudy, cellGround: cell, ashGround: scorched, padGround: padded }
