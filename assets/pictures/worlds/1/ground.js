// What carries the player in the green mountains: ground, ledges, drains; and the brambles where it ends.

import { jaws } from '#kit/danger.js'
import { boulder, covered, ground, stratum } from '#kit/ground.js'
import { circle, curve, figure, frames, limb, move, path, soft, still, stroke } from '#kit/lib.js'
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

/** The bottom of a pit: brambles, the deeper the darker. Seamless from side to side. */
function brambles(snap) {
  const tones = ['#A64F7C', '#78305D', '#57234A', '#351433']
  const hot = ['#FFB3CF', '#F4468F', '#BF2A79', tones[3]]
  const thorn = (x, y, r, s = 1) => ({ d: move(soft([[-6, 2], [6, 2], [2, -18, 0.8]], 1), { x, y, r, s }), c: hot, rim: 2, shade: 2 })
  /** A vine that runs on: the same points every 128 px. */
  const vine = (pts, w) => {
    const all = [-128, 0, 128].flatMap((dx) => pts.map(([x, y]) => [x + dx, y]))
    return { d: limb(all, all.map(() => w), 40), c: tones, shade: 4, rim: 2.6 }
  }
  const row = (list, s) => [-128, 0, 128].flatMap((dx) => list.map(([x, y, r]) => thorn(x + dx, y, r, s)))
  const night = ['#57234A', '#4A1C40', '#3F1838', tones[3]]
  const deep = [[78, 13, 64], [102, 16, 0]].map(([y, w, x]) => ({ ...vine([[x + 8, y], [x + 48, y + 10], [x + 92, y - 3]], w), c: night }))
  const parts = [
    row([[18, 26, -16], [58, 36, 12], [102, 25, 20]], 1), vine([[18, 28], [60, 42], [102, 27]], 12),
    row([[-4, 49, 10], [36, 48, -18], [78, 54, 16]], 1.2), vine([[30, 52], [70, 63], [112, 55]], 17),
  ]
  return `<svg y="-18" width="128" height="146" viewBox="0 -18 128 146"><g transform="translate(0 -18)">${path('M0 54Q32 46 70 62Q100 52 128 54V128H0Z', tones[3])}${figure(deep, { out: 2 })}${figure(parts, { out: 2 })}</g>${jaws(snap, hot[1])}</svg>`
}

export const pictures = {
  TiledGrassPlatform: meadow,
  Platform: { box: [-88, -26, 176, 50], frames: still(ledge()), slice: [84, 0, 48, 0], fits: [-80, -15, 80, 9] },
  killgground: { box: [0, -18, 128, 146], frames: frames([false, true], brambles), slice: [0, 144, 0, 0], fits: [6, 0, 122, 128] },
}
