// Masonry on the way to the castle.
import { terrain } from '#kit/ground.js'
import { circle, curve, edge, figure, frames, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

// Masonry, in tiles of 64 px: a pale coping above calm stones in shade.
const T = 64
const wall = { joint: '#565069', stone: ['#7B7389', '#716A81', '#82798C'], lit: '#8F8697', low: '#645D76', line: '#322E45' }
const coping = ['#FBF1D6', '#CDBFA4', '#9E948F', wall.line]

/** Courses of 32 px that run on from tile to tile: joints at 0 and 64, in every second course at 32. */
function courses(seed) {
  let s = path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, wall.joint)
  for (const [x, y, w, tone] of [[0, 0, 38, 0], [38, 0, 26, 1], [-18, 32, 34, 2], [16, 32, 30, 0], [46, 32, 34, 2]]) {
    const d = soft([[x + 1.4, y + 1.4], [x + w - 1.4, y + 1.4], [x + w - 1.4, y + 30.6], [x + 1.4, y + 30.6]], 4)
    s += path(d, wall.stone[(tone + (y ? 0 : seed)) % 3]) + path(edge(d, -2.6, -3), wall.low) + path(edge(d, 1.8, 1.8), wall.lit)
  }
  return s
}
const moss = (points) => ({ d: curve(points), c: c.grass, shade: 2, rim: 2.4, out: 1.8 })

/** The line of an open side. */
const side = (x, top = -2) => stroke(`M${x} ${top}V${T + 2}`, wall.line, 4)

/** The coping. An end is 'open', or let into a 'wall' that rises there; without one it runs on. */
function upper(kind, left, right) {
  let s = path(`M${left ? 5 : -2} 18H${right ? T - 5 : T + 2}V26H${left ? 5 : -2}Z`, wall.joint)
  if (left === 'open') s += side(5, 12)
  if (right === 'open') s += side(T - 5, 12)
  const slab = soft([[left ? 1.8 : -8, 2, 4], [right ? T - 1.8 : T + 8, 2, 4], [right ? T - 1.8 : T + 8, 20, 4], [left ? 1.8 : -8, 20, 4]], 4)
  s += figure([{ d: slab, c: coping, shade: 5, rim: 4, out: 1.8, on: left ? '' : stroke('M0 3V20', coping[3], 2) }])
  if (kind === 'left' && left === 'open') s += figure([moss([[2, 2, 'c'], [34, 1, 'c'], [32, 9], [26, 12], [20, 20], [15, 13], [8, 28], [1, 18]])])
  else if (kind === '1') s += figure([moss([[30, 1.6, 'c'], [52, 1.6, 'c'], [49, 7], [44, 12], [39, 8], [34, 8]])])
  return s
}

/** The underside of what hangs in the air, in the lowest 24 px of a tile. */
function lower(left, right) {
  const [from, to] = [left ? 5 : -6, right ? T - 5 : T + 6]
  return path(`M${from + (left ? 2 : 0)} 49H${to - (right ? 2 : 0)}V59H${from}Z`, wall.low) + stroke(`M${from} ${left ? 52 : 59}V59H${to}${right ? 'V52' : ''}`, wall.line, 4)
}

const sandstone = ['#E9C79B', '#B98F73', '#93695F', '#47303A']

// The wall that the switch takes away: sandier stones, and the switch's knob on every shield.
// Between its ends, four courses of 36 px repeat; a low one has only the first.
function gatewall() {
  const line = sandstone[3]
  let courses = path('M-34 -76H34V76H-34Z', line)
  for (const [x, y, w] of [[-34, -72, 40], [6, -72, 28], [-34, -36, 24], [-10, -36, 44], [-34, 0, 40], [6, 0, 28], [-34, 36, 24], [-10, 36, 44]]) {
    const d = soft([[x + 1.4, y + 1.4], [x + w - 1.4, y + 1.4], [x + w - 1.4, y + 34.6], [x + 1.4, y + 34.6]], 4)
    courses += path(d, sandstone[1]) + path(edge(d, -2.6, -3), sandstone[2]) + path(edge(d, 1.8, 1.8), sandstone[0], 'opacity=".6"')
  }
  const mark = figure([
    { d: circle(0, 0, 25), c: ['#8E6A74', '#5A3D4B', '#452E3E', line], shade: 4, rim: 2.6 },
    { d: curve([[-15, 2, 'c'], [-14, -7], [-6, -12], [6, -12], [14, -6], [15, 2, 'c'], [0, 5]]), c: c.gold, shade: 3, rim: 2.6 },
    { d: soft([[-18, 6], [18, 6], [19, 12], [-19, 12]], 2), c: c.gold, shade: 2, rim: 1.6 },
  ], { out: 1.6 })
  const end = (y) => ({ d: soft([[-38, y, 4], [38, y, 4], [38, y + 13, 4], [-38, y + 13, 4]], 4), c: coping, shade: 4, rim: 3 })
  return courses + stroke('M-34 -76V76M34 -76V76', line, 4.4) + mark + figure([end(-88), end(75)])
}

/** The stones it falls into: half their width. */
const rubble = frames([22, 18, 15, 25], (x) => figure([{ d: soft([[-x, -17], [x, -17], [x, 17], [-x, 17]], 5), c: sandstone, shade: 4, rim: 2.6 }], { out: 1 }))

export const pictures = {
  TiledCastlePlatform: terrain(upper, [courses(0), courses(1)], side(5), side(T - 5), lower),
  TiledCastlePlatform2: { box: [-42, -92, 84, 184], slice: [0, 20, 0, 20], fits: [-36, -88, 36, 88], frames: still(gatewall()) },
  TiledCastlePlatform2Pieces: { box: [-28, -20, 56, 40], frames: rubble },
}
