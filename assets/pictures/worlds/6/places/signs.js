// Harmless things that move in the garden at war, and its signs.

import { brokenHeart } from '#kit/danger.js'
import { beam, g, part } from '#kit/garden.js'
import { circle, curve, edge, figure, frames, move, path, soft, still, stroke, turn, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

/** A paper windmill on a stick. Origin at the foot. */
function pinwheel(r) {
  const sail = (deg, tones) => part(move(curve([[0, 0, 'c'], [2, -18], [0, -37, 'c'], [18, -30], [24, -16], [14, -4]]), { r: deg }), tones, { shade: 3, rim: 2 })
  const sails = turn([0, 90, 180, 270].map((deg, i) => sail(deg + r, i % 2 ? g.pot : g.cloth)), { x: 0, y: -84 })
  return figure([beam(0, 1, 0, -84, 5), sails, part(circle(0, -84, 4.6), g.wood, { shade: 1.6, rim: 1.6 })])
}

/** A lantern on a crook, and the moths around it; without a time it is out. Origin at the foot. */
function lantern(t) {
  const isLit = t !== undefined
  const light = isLit ? 1 + 0.06 * Math.sin(t * Math.PI * 2) : 0
  const moth = (from, r, high) => {
    const a = (t + from) * Math.PI * 2
    const fold = 0.35 + 0.65 * Math.abs(Math.sin(a * 3))
    const wing = (s) => move(curve([[0, 0, 'c'], [4, -5], [8, -4], [6, 1], [2, 2]]), { x: 26 + Math.cos(a) * r, y: -92 + Math.sin(a) * high, sx: s * fold, sy: 1 })
    return path(wing(1) + wing(-1), '#FFFBE0')
  }
  const glow = path(circle(26, -92, 48 * light), '#FFF3B0', 'opacity=".22"') + path(circle(26, -92, 30 * light), '#FFF3B0', 'opacity=".34"')
  const flame = path(curve([[26, -98 * light + 0, 'c'], [31, -88], [26, -81], [21, -88]]), '#FFC45E')
  const soot = path(soft([[20, -90], [32, -96], [35, -78], [17, -78]], 3), '#2E2139')
  const glass = isLit ? ['#FFFFFF', '#FFF4C4', '#F6D98C', g.tin[3]] : ['#8F7A94', '#5A4463', '#44324F', g.tin[3]]
  return (
    (isLit ? glow : '') +
    figure([
      { svg: stroke('M0 0V-112Q0 -132 14 -132Q26 -132 26 -116', g.tin[3], 8) + stroke('M0 0V-112Q0 -132 14 -132Q26 -132 26 -116', g.tin[1], 4) },
      part(soft([[15, -104], [37, -104], [35, -78], [17, -78]], 4), glass, { rim: 0, on: isLit ? flame : soot }),
      part(soft([[11, -102], [20, -113], [32, -113], [41, -102]], 2), g.tin, { shade: 2, rim: 2 }), part(soft([[13, -80], [39, -80], [37, -73], [15, -73]], 2), g.tin, { shade: 2, rim: 0 }),
    ]) + (isLit ? moth(0, 30, 16) + moth(0.45, 22, 24) : '')
  )
}

/** Eyes that look out of a hedge or a wall, to see the fight. Origin in the middle. */
function peep({ look = 0, lids = 1 }) {
  const slit = soft([[-21, -9], [21, -9], [21, 10], [-21, 10]], 8)
  const eye = (x) => (lids ? path(circle(x, 0, 6.4, 7 * lids), '#EADCC6') + path(circle(x + look, 0.6, 3, 3.8 * lids), '#4A2C48') : stroke(`M${x - 5} 1q5 3 10 0`, '#B58A9A', 2.4))
  return path(slit, '#4F3450') + path(edge(slit, 0, 3), '#3A2440') + eye(-9) + eye(9)
}

// Jump, with your head, and once more: a helmet under a pot, with an arrow to it and another one on. Origin 44 px above the foot.
const pale = c.cream[1]
const bump =
  stroke('M0 -47V-61M-8 -55L0 -63L8 -55', pale, 5) +
  path(soft([[-25, -41, 2], [25, -41, 2], [18, -30, 4], [-18, -30, 4]], 3), pale) + stroke('M0 -9V-22M-8 -16L0 -24L8 -16', pale, 5) +
  path(curve([[-14, 4, 'c'], [-13, -4], [-3, -9], [8, -7], [14, -2], [21, -1], [22, 4, 'c']]), c.helmet[1])
const sign = figure([
  { d: soft([[-5, 0], [5, 0], [6, 44], [-6, 44]], 2), c: g.timber, shade: 3, rim: 2.4 },
  { d: soft([[-35, -72], [33, -74], [35, 10], [-33, 11]], 6), c: g.timber, shade: 4, rim: 3.2, on: bump },
])

// Run: a cloud with teeth that bites a whole heart in two, and a helmet that makes off. Origin 44 px above the foot.
const cloud = union(circle(-26, -22, 13), circle(-14, -31, 12), circle(-13, -15, 13), circle(-2, -22, 11))
const hunt =
  path(cloud, '#2E2139') + path('M-27 -30L-17 -25L-26 -22ZM-1 -30L-11 -25L-2 -22Z', '#FFA23C') + stroke('M-26 -14L-22 -18L-18 -13L-14 -18L-10 -13L-6 -18L-2 -14', pale, 2.6) +
  path(move(curve([[-14, 4, 'c'], [-13, -4], [-3, -9], [8, -7], [14, -2], [21, -1], [22, 4, 'c']]), { x: 32, y: -19, r: -8 }), c.helmet[1]) +
  stroke('M15 -8H29M21 -1H35', pale, 3)
const warning = figure([
  { d: soft([[-5, 0], [5, 0], [6, 44], [-6, 44]], 2), c: g.timber, shade: 3, rim: 2.4 },
  { d: soft([[-48, -88], [50, -90], [66, -38], [50, 9], [-47, 10]], 6), c: g.timber, shade: 4, rim: 3.2, on: hunt + brokenHeart({ x: 6, y: -62 }) },
])

export const pictures = {
  pinwheel: { box: [-44, -130, 88, 136], frames: frames([0, 22.5, 45, 67.5], pinwheel) },
  gardenLantern: { box: [-26, -146, 104, 152], frames: { ...frames([0, 1 / 6, 2 / 6, 3 / 6, 4 / 6, 5 / 6], lantern), '1.0': lantern() } },
  peep: { box: [-24, -12, 48, 26], frames: frames([{ look: -2.6 }, { look: -2.6, lids: 0 }, { look: 2.6 }, { look: 0, lids: 1.1 }], peep) },
  jmp: { box: [-42, -82, 84, 132], frames: still(sign) },
  huntSign: { box: [-56, -98, 130, 148], frames: still(warning) },
}
