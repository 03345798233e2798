// Masonry of the city without light, the catwalk over it, and the rails of trams.
import { terrain } from '#kit/ground.js'
import { edge, figure, path, soft, still, stroke } from '#kit/lib.js'
import { n } from '#kit/night.js'

const T = 64
const wall = { joint: '#1A1644', stone: ['#3D2F6A', '#362A62', '#433372'], lit: '#54428A', low: '#2C2254', line: '#0B0926' }

/** Bricks in courses of 21.3 px that run on from tile to tile. */
function courses(seed) {
  const h = T / 3
  let s = path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, wall.joint)
  for (const [x, row, w, tone] of [[0, 0, 32, 0], [32, 0, 32, 1], [-16, 1, 32, 2], [16, 1, 32, 0], [48, 1, 32, 2], [0, 2, 32, 1], [32, 2, 32, 2]]) {
    const y = row * h
    const d = soft([[x + 1.2, y + 1.2], [x + w - 1.2, y + 1.2], [x + w - 1.2, y + h - 1.2], [x + 1.2, y + h - 1.2]], 3)
    s += path(d, wall.stone[(tone + (row === 1 ? 0 : seed)) % 3]) + path(edge(d, -2, -2.4), wall.low) + path(edge(d, 1.4, 1.4), wall.lit)
  }
  return s
}
const side = (x, top = -2) => stroke(`M${x} ${top}V${T + 2}`, wall.line, 4)

/** The coping, wet and bright. An end is 'open', or let into a 'wall' that rises there; without one it runs on. */
function upper(kind, left, right) {
  const drips = kind === '1' || (kind === 'left' && left === 'open')
  let s = path(`M${left ? 5 : -2} 18H${right ? T - 5 : T + 2}V26H${left ? 5 : -2}Z`, wall.joint)
  if (left === 'open') s += side(5, 12)
  if (right === 'open') s += side(T - 5, 12)
  const slab = soft([[left ? 1.8 : -8, 2, 4], [right ? T - 1.8 : T + 8, 2, 4], [right ? T - 1.8 : T + 8, 20, 4], [left ? 1.8 : -8, 20, 4]], 4)
  const shine = drips ? stroke('M14 14H30M36 14H42', '#C3D8F4', 2.4) : stroke('M26 14H34', '#C3D8F4', 2.4)
  return s + figure([{ d: slab, c: n.coping, shade: 5, rim: 5, out: 1.8, on: shine + (left ? '' : stroke('M0 3V20', n.coping[3], 2)) }])
}

function lower(left, right) {
  const [from, to] = [left ? 5 : -6, right ? T - 5 : T + 6]
  return path(`M${from + (left ? 2 : 0)} 49H${to - (right ? 2 : 0)}V59H${from}Z`, wall.low) + stroke(`M${from} ${left ? 52 : 59}V59H${to}${right ? 'V52' : ''}`, wall.line, 4)
}

/** A catwalk of bars: thin enough to jump through. */
function catwalk() {
  const rail = { d: soft([[-62, -6], [62, -6], [62, 4], [-62, 4]], 2), c: n.steel, shade: 3, rim: 4 }
  const strut = [-44, 0, 44].map((x) => ({ d: soft([[x - 9, 2], [x + 9, 2], [x + 4, 11], [x - 4, 11]], 1), c: n.steel, shade: 2, rim: 0 }))
  return figure([strut, rail])
}

/** The rails of trams: far behind, and too thin to look like ground. */
const SPAN = 80
const trestle = stroke(`M-4 40H${SPAN + 4}M0 6L${SPAN / 2} 38L${SPAN} 6`, '#2A3A7C', 4) + stroke(`M-4 4H${SPAN + 4}`, n.wall[2], 5) + stroke(`M-4 2.6H${SPAN + 4}`, n.wall[0], 1.6)

export const pictures = {
  TiledCastlePlatform: terrain(upper, [courses(0), courses(1)], side(5), side(T - 5), lower),
  Jumpthru: { box: [-66, -13, 132, 28], slice: [43, 0, 43, 0], fits: [-62, -6, 62, 10], frames: still(catwalk()) },
  trestle: { box: [0, 0, SPAN, 44], slice: [0, 0, 0, 0], frames: still(trestle) },
}
