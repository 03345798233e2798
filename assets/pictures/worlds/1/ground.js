// The ground of the green mountains and its ledges, and the brambles at the bottom of pits.

import { pit } from '#kit/danger.js'
import { boulder, covered, ground, stratum } from '#kit/ground.js'
import { circle, curve, figure, limb, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

// Turf, warm topsoil that runs down like wet paint, then calm earth in shade: the foreground frames the light behind it.
const soil = { sun: '#D09A68', warm: '#B57C55', mid: '#96664F', layer: '#84594F', deep: '#7A544D', lit: '#98705F', dark: '#6C4948', line: '#3F2A35' }
const grass = {
  tones: c.grass,
  low: 17,
  end: 35,
  fringe: {
    left: [[17, 22], [25, 28], [33, 20], [42, 25], [51, 18]], 1: [[8, 20], [16, 26], [24, 19], [35, 22], [44, 29], [54, 19]],
    2: [[10, 23], [20, 18], [29, 28], [39, 21], [48, 24], [56, 18]], alone: [[18, 22], [27, 28], [36, 20], [45, 25]], right: [[8, 19], [18, 27], [27, 20], [37, 25], [46, 21]],
  },
}
const layer = path(stratum, soil.layer)
const meadow = ground(soil, [layer, layer + boulder(38, 43, 12, 8, -10) + boulder(18, 50, 4.6, 3.4, 12)], covered(soil, grass))

function ledge() {
  const plank = soft([[-80, -15], [80, -15], [78, 9], [-77, 9]], 5)
  const beam = (x) => ({ d: soft([[x - 9, 5], [x + 9, 5], [x + 6, 17], [x - 6, 17]], 3), c: c.wood, shade: 4, rim: 0 })
  const grain = stroke('M-62 -3H-30M2 2H30M16 -6H34M50 -4H62', c.wood[2], 2.2)
  const moss = curve([[-82, -16], [-60, -19], [-30, -17], [-12, -18.5], [-8, -13], [-18, -8], [-28, -11], [-38, -5], [-50, -10], [-60, -4], [-72, -9], [-82, -6]])
  return figure([beam(-52), beam(52), { d: plank, c: c.wood, shade: 5, rim: 3.4, on: grain + path(circle(-69, 1, 2), c.wood[3]) + path(circle(69, -2, 2), c.wood[3]) }, { d: moss, c: c.grass, shade: 3, rim: 3 }])
}

/** The bottom of a pit: brambles, the deeper the darker. */
function brambles() {
  const [lit, dark] = [['#8A6A86', '#5E4560', '#493450', '#2A1B36'], ['#5E4560', '#493450', '#3B2944', '#2A1B36']]
  /** A vine that runs on: the same points every 128 px. */
  const vine = (points, w, c) => {
    const all = [-128, 0, 128].flatMap((dx) => points.map(([x, y]) => [x + dx, y]))
    return { d: limb(all, all.map(() => w), 40), c, shade: 4, rim: 2.6 }
  }
  return path('M0 40H128V128H0Z', lit[3]) + figure([vine([[8, 84], [48, 92], [92, 80]], 16, dark), vine([[72, 60], [112, 70], [156, 58]], 13, dark), vine([[18, 10], [60, 24], [102, 9]], 12, lit), vine([[30, 44], [70, 52], [112, 46]], 15, lit)], { out: 2 })
}

export const pictures = {
  TiledGrassPlatform: meadow,
  Platform: { box: [-88, -26, 176, 50], frames: still(ledge()), slice: [84, 0, 48, 0], fits: [-80, -15, 80, 9] },
  killgground: pit(brambles()),
}
