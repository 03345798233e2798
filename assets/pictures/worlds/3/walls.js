// Masonry of the coast's old sea fort, and what leads over and up it.
import { terrain } from '#kit/ground.js'
import { circle, curve, edge, figure, path, soft, still, stroke } from '#kit/lib.js'

// Tiles of 64 px: a pale coping above calm stones, as cool as the shade of a wall by the sea.
const T = 64
const wall = { joint: '#3E5A69', stone: ['#6A8992', '#61808B', '#718F97'], lit: '#86A3A8', low: '#547380', line: '#22384A' }
const coping = ['#FFFFF4', '#E9DFC9', '#B5AAA4', wall.line]
const weed = ['#D8E89A', '#8DBE86', '#568F7C', '#234A50']

/** Courses of 32 px that run on from tile to tile. */
function courses(seed) {
  let s = path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, wall.joint)
  for (const [x, y, w, tone] of [[-12, 0, 34, 0], [22, 0, 30, 1], [52, 0, 34, 0], [0, 32, 40, 2], [40, 32, 24, 0]]) {
    const d = soft([[x + 1.4, y + 1.4], [x + w - 1.4, y + 1.4], [x + w - 1.4, y + 30.6], [x + 1.4, y + 30.6]], 6)
    s += path(d, wall.stone[(tone + (y ? seed : 0)) % 3]) + path(edge(d, -2.6, -3), wall.low) + path(edge(d, 1.8, 1.8), wall.lit)
  }
  return s
}
/** A scallop that was walled in. */
const scallop = (x, y) => path(curve([[x - 8, y - 2], [x - 5, y - 8], [x + 5, y - 8], [x + 8, y - 2], [x + 2, y + 7, 'c'], [x - 2, y + 7, 'c']]), wall.lit) + stroke(`M${x} ${y + 5}V${y - 6}M${x} ${y + 5}L${x - 5} ${y - 4}M${x} ${y + 5}L${x + 5} ${y - 4}`, wall.low, 1.8)
/** The line of an open side. */
const side = (x, top = -2) => stroke(`M${x} ${top}V${T + 2}`, wall.line, 4)
const grown = (points) => ({ d: curve(points), c: weed, shade: 2, rim: 2.4, out: 1.8 })

/** The coping. An end is 'open', or let into a 'wall' that rises there; without one it runs on. */
function upper(kind, left, right) {
  let s = path(`M${left ? 5 : -2} 18H${right ? T - 5 : T + 2}V26H${left ? 5 : -2}Z`, wall.joint)
  if (left === 'open') s += side(5, 12)
  if (right === 'open') s += side(T - 5, 12)
  const slab = soft([[left ? 1.8 : -8, 2, 4], [right ? T - 1.8 : T + 8, 2, 4], [right ? T - 1.8 : T + 8, 20, 4], [left ? 1.8 : -8, 20, 4]], 4)
  s += figure([{ d: slab, c: coping, shade: 5, rim: 4, out: 1.8, on: left ? '' : stroke('M0 3V20', coping[3], 2) }])
  // weed hangs in strands that end in a drop
  if (kind === 'left' && left === 'open') s += figure([grown([[2, 2, 'c'], [30, 1, 'c'], [27, 8], [22, 10], [20, 22], [15, 24], [14, 12], [9, 14], [8, 32], [2, 33], [2, 18]])])
  else if (kind === '1') s += figure([grown([[28, 1.6, 'c'], [50, 1.6, 'c'], [47, 8], [44, 9], [43, 24], [38, 25], [37, 10], [33, 8]])])
  return s
}
/** The underside of what hangs in the air, in the lowest 24 px of a tile. */
function lower(left, right) {
  const [from, to] = [left ? 5 : -6, right ? T - 5 : T + 6]
  return path(`M${from + (left ? 2 : 0)} 49H${to - (right ? 2 : 0)}V59H${from}Z`, wall.low) + stroke(`M${from} ${left ? 52 : 59}V59H${to}${right ? 'V52' : ''}`, wall.line, 4)
}

const rope = ['#FFF6DA', '#E8D2A2', '#B99B78', '#5B413C']
const cane = ['#FBF7C4', '#D6CF86', '#A2A566', '#4D4F38']
/** Two canes lashed together: thin enough to jump through. */
function ledge() {
  const pole = (y, x) => ({
    d: soft([[-62 + x, y - 4], [62 + x, y - 4], [62 + x, y + 4], [-62 + x, y + 4]], 3), c: cane, shade: 2, rim: 2,
    on: stroke([-23, 23].map((at) => `M${at + x * 4} ${y - 4}v8`).join(''), cane[3], 2) + stroke([-20, 26].map((at) => `M${at + x * 4} ${y - 3}v6`).join(''), cane[0], 1.6),
  })
  const lash = (x) => ({ d: soft([[x - 5, -8], [x + 5, -8], [x + 5, 10], [x - 5, 10]], 3), c: rope, shade: 2, rim: 2, on: stroke(`M${x - 5} -1l10 -3M${x - 5} 6l10 -3`, rope[2], 1.8) })
  return figure([pole(6, 1), pole(-1, -1), lash(-46), lash(0), lash(46)])
}

/** A ship's ladder of rope, rungs every 32 px. */
function ladder() {
  const rail = (x) => ({ d: soft([[x - 3.4, -78, 3], [x + 3.4, -78, 3], [x + 3.4, 78, 3], [x - 3.4, 78, 3]], 3), c: rope, shade: 2, rim: 2, on: stroke(Array.from({ length: 20 }, (_, i) => `M${x - 3} ${i * 8 - 76}l6 -3`).join(''), rope[2], 1.6) })
  const rung = (y) => ({ d: soft([[-24, y - 4], [24, y - 4], [24, y + 4], [-24, y + 4]], 3), c: ['#FFF0CE', '#D3AC84', '#A07C69', '#4F3A40'], shade: 2.4, rim: 2 })
  const knot = (y) => [-18, 18].map((x) => ({ d: circle(x, y, 5.6, 6), c: rope, shade: 2, rim: 1.6 }))
  const all = [-64, -32, 0, 32, 64]
  return figure([rail(-18), rail(18), all.map(rung), all.map(knot)])
}

/** A cave that the sea has washed out: it can be stretched both ways, since its edge repeats every 192 px. */
function cave() {
  /** Waves along all four sides, their crests turned the same way round. */
  const outline = (inset, high) => {
    const corner = inset + 24
    let side = [[96, 0], [128, high * 0.5], [152, -high, 'c'], [160, high * 0.4], [192, 0], [224, high * 0.5], [248, -high, 'c'], [256, high * 0.4], [288, 0]].map(([x, y, ...more]) => [x, y + inset, ...more])
    side.push([384 - corner, corner * 0.72 + 6])
    const points = []
    for (let i = 0; i < 4; i++) {
      points.push(...side)
      side = side.map(([x, y, ...more]) => [384 - y, x, ...more])
    }
    return curve(points)
  }
  const whole = outline(15, 8)
  return path(whole, '#7E9AA0') + path(edge(whole, 5, 6), '#C3D6D0') + path(outline(36, 9), '#6F8D96') + path(outline(64, 10), '#62818C')
}

export const pictures = {
  TiledCastlePlatform: terrain(upper, [courses(0), courses(1) + scallop(20, 48)], side(5), side(T - 5), lower),
  Jumpthru: { box: [-66, -13, 132, 28], slice: [43, 0, 43, 0], fits: [-62, -6, 62, 10], frames: still(ledge()) },
  seaCave: { box: [0, 0, 384, 384], slice: [96, 96, 96, 96], frames: still(cave()) },
  Ladder: { box: [-29, -82, 58, 164], slice: [0, 34, 0, 34], fits: [-20, -78, 20, 78], frames: still(ladder()) },
}
