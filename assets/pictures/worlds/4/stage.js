// Masonry of the fair: stages and turning floors of painted boards, with ledges, ladders and rooms.
import { turf, wood } from '#kit/fair.js'
import { terrain } from '#kit/ground.js'
import { circle, common, curve, edge, figure, path, soft, still, stroke } from '#kit/lib.js'

const T = 64
const board = { base: '#76528F', diamond: '#7D5896', lit: '#8C66A3', low: '#5E4080', line: '#2B1B45' }
const rail = ['#FFF6F0', '#EBCBDA', '#B894BD', board.line]

/** Lozenges that run on from tile to tile. */
function panel(seam) {
  const lozenge = soft([[T / 2, 1], [T - 1, T / 2], [T / 2, T - 1], [1, T / 2]], 2)
  return path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, board.base) + path(lozenge, board.diamond) + path(edge(lozenge, 1.6, 1.6), board.lit, 'opacity=".6"') + (seam ? path(circle(32, 32, 4), board.lit) : '')
}
const side = (x, top = -2) => stroke(`M${x} ${top}V${T + 2}`, board.line, 4)

/** The rail with its lamps. An end is 'open', or let into a 'wall' that rises there; without one it runs on. */
function upper(_, left, right) {
  let s = path(`M${left ? 5 : -2} 18H${right ? T - 5 : T + 2}V30H${left ? 5 : -2}Z`, board.low)
  if (left === 'open') s += side(5, 12)
  if (right === 'open') s += side(T - 5, 12)
  const slab = soft([[left ? 1.8 : -8, 2, 4], [right ? T - 1.8 : T + 8, 2, 4], [right ? T - 1.8 : T + 8, 20, 4], [left ? 1.8 : -8, 20, 4]], 4)
  const lamp = (x, w, h) => soft([[x - w, 12 - h], [x + w, 12 - h], [x + w, 12 + h], [x - w, 12 + h]], 2)
  const lamps = [16, 48].map((x) => path(lamp(x, 6.4, 4), rail[2]) + path(lamp(x, 5, 2.6), '#D5FFEA')).join('')
  return s + figure([{ d: slab, c: rail, shade: 5, rim: 4, out: 1.8, on: lamps }])
}
function lower(left, right) {
  const [from, to] = [left ? 5 : -6, right ? T - 5 : T + 6]
  return path(`M${from + (left ? 2 : 0)} 49H${to - (right ? 2 : 0)}V59H${from}Z`, board.low) + stroke(`M${from} ${left ? 52 : 59}V59H${to}${right ? 'V52' : ''}`, board.line, 4)
}
const rope = ['#F0FFF4', '#B9E8D6', '#7DB9B8', '#2B4356']
/** A strip of awning on a pole: thin enough to jump through. */
function awning() {
  const lobe = (x, pale) => ({ d: curve([[x - 11, -3, 'c'], [x + 11, -3, 'c'], [x + 11, 6, 'c'], [x, 13], [x - 11, 6, 'c']]), c: pale ? rail : [...turf.slice(0, 3), wood[3]], shade: 2.6, rim: 2 })
  const pole = { d: soft([[-62, -7], [62, -7], [62, 1], [-62, 1]], 4), c: wood, shade: 2, rim: 2 }
  return figure([[-44, -22, 0, 22, 44].map((x, i) => lobe(x, i % 2)), pole])
}
/** Rungs every 32 px. */
function ladder() {
  const side = (x) => ({ d: soft([[x - 4.5, -78, 4], [x + 4.5, -78, 4], [x + 4.5, 78, 3], [x - 4.5, 78, 3]], 3), c: wood, shade: 2.6, rim: 2.4 })
  const rung = (y) => ({ d: soft([[-20, y - 4], [20, y - 4], [20, y + 4], [-20, y + 4]], 2), c: wood, shade: 2.4, rim: 2 })
  const knot = (y) => [-18, 18].map((x) => ({ d: soft([[x - 6.5, y - 4.5], [x + 6.5, y - 4.5], [x + 6.5, y + 4.5], [x - 6.5, y + 4.5]], 3), c: rope, shade: 2, rim: 1.6 }))
  const all = [-64, -32, 0, 32, 64]
  return figure([all.map(rung), side(-18), side(18), all.map(knot)])
}

/** A room hung with cloth: it can be stretched both ways, since its hem repeats every 192 px. */
function room() {
  const hem = (inset, deep) => {
    let side = Array.from({ length: 8 }, (_, i) => [[96 + i * 24, inset, 'c'], [108 + i * 24, inset - deep]]).flat()
    side.push([288, inset, 'c'], [344 - inset, inset], [374 - inset, inset + 10], [384 - inset, inset + 40])
    const points = []
    for (let i = 0; i < 4; i++) {
      points.push(...side)
      side = side.map(([x, y, c]) => [384 - y, x, c])
    }
    return curve(points)
  }
  const cloth = hem(20, 7)
  const inner = hem(34, 5)
  const folds = Array.from({ length: 4 }, (_, i) => `M${i * 96} 0h48v384h-48Z`).join('')
  return path(cloth, '#8E7ABF') + path(edge(cloth, 4, 5), '#B4A3DC') + path(inner, '#65529B') + path(common(inner, folds), '#6C59A2') + path(edge(inner, 6, 9), '#574589')
}

export const pictures = {
  TiledCastlePlatform: terrain(upper, [panel(false), panel(true)], side(5), side(T - 5), lower),
  blacklevel: { box: [0, 0, 384, 384], slice: [96, 96, 96, 96], frames: still(room()) },
  Jumpthru: { box: [-66, -13, 132, 30], slice: [33, 0, 55, 0], fits: [-62, -6, 62, 10], frames: still(awning()) },
  Ladder: { box: [-29, -82, 58, 164], slice: [0, 34, 0, 34], fits: [-20, -78, 20, 78], frames: still(ladder()) },
}
