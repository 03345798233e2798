// The last gate: ash on burnt rock.
import { covered, ground, stratum } from '#kit/ground.js'
import { path, stroke } from '#kit/lib.js'
import { banded, petrol } from '#kit/steel.js'

const burnt = { sun: '#A08C90', warm: '#766A74', mid: '#5B545F', layer: '#4B4856', deep: '#42404D', lit: '#6A6570', dark: '#33313E', line: '#1E1A28' }
const layer = path(stratum, burnt.layer)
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
const scorched = banded(ground(burnt, [layer, layer + feather], covered(burnt, ash)), petrol)

export const pictures = { ashGround: scorched }
