// The weather works: what the machines play settles on steel-blue rock.
import { covered, ground, stratum } from '#kit/ground.js'
import { path, soft } from '#kit/lib.js'
import { banded, steel } from '#kit/steel.js'

const damp = { sun: '#A9C0CC', warm: '#7F97A6', mid: '#627D8F', layer: '#4B6577', deep: '#425B6E', lit: '#6B889A', dark: '#344A5C', line: '#1D2C40' }
const layer = path(stratum, damp.layer)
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
const cloudy = banded(ground(damp, [layer, layer + drops], covered(damp, fleece)), steel)

export const pictures = { cloudGround: cloudy }
