// The clearing: a hut in the trees, and the great tree from inside.
import { blade, creeper, crown, fresh, hanging, lantern, leaf, part, plant, timber } from '#kit/greenery.js'
import { circle, common, curve, figure, group, limb, path, still, stroke } from '#kit/lib.js'

const cane = ['#FFF0C4', '#DDB87C', '#B08D66', '#6B5A58']
const light = '#FFF0B4'
const leaves = [
  ['#A8DE8C', '#3F9060', '#2A6E5A', '#123F40'],
  ['#C6EC90', '#4BA95E', '#2F8159', '#123F40'],
]

/** Leaves as long as an arm, laid over each other like tiles: a roof. */
function thatch() {
  const row = (y, wide, long, count, tones) =>
    Array.from({ length: count }, (_, i) => {
      const way = (i / (count - 1)) * 2 - 1
      return blade(way * wide, y, long * (1 - Math.abs(way) * 0.08), long * 0.24, 180 - way * 38, 0, tones)
    }).toSorted(() => 0)
  return [row(-148, 92, 62, 9, leaf), row(-180, 62, 62, 7, fresh), row(-212, 30, 62, 5, leaf), row(-232, 10, 50, 3, fresh)]
}

/** A hut with woven walls, an open door and a lantern. */
function hut() {
  const wall = curve([[-84, 0, 'c'], [-92, -70], [-84, -140, 'c'], [84, -140, 'c'], [92, -70], [84, 0, 'c']])
  const weave = [-112, -84, -56, -28].map((y) => `M-92 ${y}Q0 ${y + 12} 92 ${y}`).join('') + [-64, -36, 40, 66].map((x) => `M${x} -140Q${x * 1.08} -70 ${x} 0`).join('')
  const opening = (d, inner) => [part(d, timber, { shade: 2, rim: 2.4, on: path(inner, light) })]
  return [
    part(wall, cane, { shade: 16, rim: 5, on: stroke(common(wall, weave) || weave, cane[2], 2.4) }),
    opening('M-26 0V-72Q-24 -104 4 -106Q32 -104 34 -72V0Z', 'M-17 0V-71Q-15 -94 4 -96Q23 -94 25 -71V0Z'),
    opening(circle(-58, -78, 18), circle(-58, -78, 11)), opening(circle(62, -78, 16), circle(62, -78, 9.6)),
    part(limb([[-104, -2], [-100, -70], [-96, -150]], [7, 6, 6]), timber), part(limb([[104, -2], [100, -70], [96, -150]], [7, 6, 6]), timber),
    thatch(), lantern(112, -150, 26), plant(-112, 0, 40, 4, 5),
  ]
}

/** A knothole as large as a gate: the noon outside. */
function knothole() {
  const rim = curve([[-46, -6], [-56, -58], [-40, -112], [2, -130], [42, -110], [54, -54], [40, -4], [0, 8]])
  const hole = curve([[-32, -14], [-40, -58], [-28, -98], [2, -112], [29, -96], [38, -54], [28, -14], [0, -6]])
  const far = common(hole, curve([[-60, -26, 'c'], [-30, -44], [-10, -32], [14, -52], [60, -36, 'c'], [60, 10, 'c'], [-60, 10, 'c']]))
  const glow = [96, 74].map((r) => path(circle(0, -58, r), '#FFE9A8', 'opacity=".09"')).join('')
  return [{ svg: glow }, part(rim, ['#C99A68', '#8A6549', '#6B4D40', '#3B2A2C'], { shade: 6, rim: 4, on: path(hole, '#FFF3B8') + path(far, '#B9DBA0') }), hanging(-40, -112, 56, 26, 4), creeper([[44, -96], [54, -60], [46, -20], [52, 16]])]
}

/** Leaves for things that end in the sky. */
const canopy = () => [crown(-96, -34, 190, 74, 3, leaves[0]), crown(98, -30, 180, 70, 6, leaves[0]), crown(0, -16, 250, 96, 8, leaves[1])]

/** Roots on both sides of a way in, 160 px high. */
const bark = ['#A8965E', '#857649', '#675C40', '#292925']
const entrance = () => [
  part(limb([[4, -172], [-4, -90], [-34, -30], [-84, 4]], [15, 12, 12, 7], 20), bark, { shade: 5, rim: 4, out: 2 }),
  part(limb([[2, -120], [2, -50], [-10, 4]], [10, 9, 9], 16), bark, { shade: 4, rim: 3, out: 2 }),
  hanging(-12, -166, 100, 34, 6), plant(-70, 2, 46, 3, 5),
]

/** The hollow trunk: it can be stretched both ways, since its grain repeats every 192 px. */
function hollow() {
  const S = 192
  const grain = (x, y, long, wide, tone) => [-S, 0, S].map((dy) => path(curve([[x, y + dy, 'c'], [x + wide, y + dy + long * 0.4], [x + 2, y + dy + long, 'c'], [x - wide, y + dy + long * 0.55]]), tone)).join('')
  const strands = [[18, 10, 150, 6, 0], [44, 80, 120, 5, 1], [70, 30, 160, 7, 0], [98, 110, 110, 5, 1], [122, 0, 140, 6, 0], [150, 70, 150, 7, 1], [176, 20, 120, 5, 0]]
  const tones = ['#4F3B3B', '#6A4E44']
  return `<svg x="0" y="0" width="${S}" height="${S}" viewBox="0 0 ${S} ${S}">${path(`M0 0H${S}V${S}H0Z`, '#5C4440')}${strands.map(([x, y, long, wide, tone]) => grain(x, y, long, wide, tones[tone])).join('')}</svg>`
}

const standing = (parts) => group(figure(parts), { y: 112 })

export const pictures = {
  treePlaces: {
    box: [-200, -150, 400, 306],
    frames: { hut: standing(hut()), knothole: standing(knothole()), canopy: standing(canopy()), entrance: standing(entrance()) },
  },
  hollowTrunk: { box: [0, 0, 192, 192], slice: [0, 0, 0, 0], frames: still(hollow()) },
}
