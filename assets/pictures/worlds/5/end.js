// Where the rope jungle ends: roots as thick as trees, and what grows on them.

import { crease } from '#kit/cave.js'
import { levelEnd } from '#kit/ends.js'
import { canopy } from '#kit/jungle.js'
import { common, curve, limb, path, stroke } from '#kit/lib.js'

/** [left, right, is it far, points of its top], back to front */
const roots = [
  [136, 198, true, [[130, 100], [118, 30, 'c'], [170, 30, 'c'], [192, 100]]],
  [36, 96, true, [[28, 96], [10, 10, 'c'], [70, 10, 'c'], [88, 96]]],
  [84, 148, false, [[76, 100], [44, 10, 'c'], [108, 10, 'c'], [138, 90]]],
  [3, 58, false, [[-4, 118], [-28, 60], [-42, 6, 'c'], [30, 6, 'c'], [40, 84]]],
]
/** Knotty, and the same at y = 160 and at 260, so that it can repeat. */
const side = (x, k) => [[x, 160, 'c'], [x - 6 * k, 188], [x + 5 * k, 226], [x, 260, 'c'], [x - 5 * k, 296], [x - 9 * k, 344, 'c']]
const bark = (near, far) => ([x0, x1, isFar, top]) => {
  const tones = isFar ? far : near
  const d = curve([...side(x0, 1).toReversed(), ...top, ...side(x1, -1)])
  const m = (x0 + x1) / 2
  const furrows = path(common(d, crease(m - 22, 40, 26, 108, 9) + crease(m + 4, 274, -4, 60, 8)), tones[2])
  return { d, c: tones, shade: 11, rim: 6, on: furrows + stroke(`M${m - 6} 172Q${m + 6} 204 ${m - 4} 244M${m + 13} 186Q${m + 19} 206 ${m + 13} 226`, tones[2], 4) }
}
const crown = canopy(80, 26, 254, 62, 5)
const veins = 'M-26 22Q-14 0 8 -8M34 18Q46 -8 66 -14M98 20Q108 -4 130 -12M158 22Q168 4 184 0'
/** Lianas that swing free, with nothing to hold on to. */
const liana = (leaves) => ([x, y, way]) => ({ d: curve([[x, 20, 'c'], [x + way, y - 26], [x + way * 1.4, y, 'c'], [x - 4 + way * 0.8, y - 24], [x - 7, 20, 'c']]), c: leaves, shade: 2, rim: 2 })

/** A creeper winds round all of them, leaf by leaf. */
const creeper = [
  limb([[1, 182], [40, 187], [92, 206], [150, 224], [191, 227]], [3, 4, 4, 4, 3]),
  ...[[22, 184, 1], [58, 192, -1], [98, 208, 1], [136, 220, -1], [176, 226, 1]].map(([x, y, k]) => curve([[x, y, 'c'], [x - 13, y + 10 * k], [x - 4, y + 26 * k, 'c'], [x + 9, y + 12 * k]])),
]

/** Roots near and far, and leaves: each in tones of its own. */
export const thicket = (near, far, leaves) =>
  levelEnd([roots.map(bark(near, far)), creeper.map((d) => ({ d, c: leaves, shade: 2, rim: 2 })), [[22, 112, 5], [112, 128, -6], [176, 104, 4]].map(liana(leaves)), { d: crown, c: leaves, shade: 8, rim: 6, on: stroke(veins, leaves[2], 3.4) }])

const line = '#122D30'
export const pictures = {
  levelEnd: thicket(['#CDBE78', '#7F7A4A', '#545B44', line], ['#8F9462', '#56614A', '#3A4D43', line], ['#CDEB84', '#4BA95E', '#257A5B', '#0F3839']),
}
