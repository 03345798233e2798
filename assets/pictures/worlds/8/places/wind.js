// What moves on the floating islands: a kite, the propellers below, and the machine that plays clouds. Pale, with a soft line.
import { circle, curve, edge, figure, frames, group, limb, move, path, soft, stroke, turn, union } from '#kit/lib.js'
import { cloth, part, rod, rose, slate, steel, studs, timber } from '#kit/pale.js'

const wave = (t, k = 0) => Math.sin((t + k) * Math.PI * 2)

/** A kite on its string, held by a peg. Origin at the foot. */
function kite(t) {
  const x = 62 + wave(t) * 9
  const y = -196 + wave(t, 0.25) * 7
  const r = 24 + wave(t, 0.1) * 6
  const sail = soft([[0, -42], [30, -6], [0, 48], [-30, -6]], 3)
  const half = (sx, tone) => path(move(soft([[0, -42], [30, -6], [0, -6]], 1), { sx }), tone)
  const body = turn([part(sail, cloth, { shade: 4, on: half(-1, rose[1]) + path(soft([[0, -6], [30, -6], [0, 48]], 1), rose[1]) + stroke('M0 -42V48M-30 -6H30', timber[2], 2) })], { x, y, r })
  const a = (r * Math.PI) / 180
  const foot = [x - Math.sin(a) * 48, y + Math.cos(a) * 48]
  const tail = [0, 1, 2, 3, 4].map((i) => [foot[0] - i * 13, foot[1] + i * 13 + wave(t, -i * 0.16) * (3 + i * 2)])
  const bow = ([bx, by], i) => part(move(soft([[-9, -5], [0, -1], [9, -5], [9, 5], [0, 1], [-9, 5]], 1), { x: bx, y: by, r: 40 + wave(t, -i * 0.16) * 20 }), i % 2 ? cloth : rose, { shade: 1.4, rim: 0 })
  return (
    stroke(`M0 -14Q${x * 0.2} ${y * 0.4} ${x} ${y}`, cloth[3], 1.6) + stroke(curve(tail, { closed: false }), cloth[3], 2) +
    figure([rod(0, 1, -3, -20, 7), part(circle(-2, -15, 4.4, 3.4), cloth, { shade: 1, rim: 0 }), tail.slice(1).map(bow), body])
  )
}

/** A propeller under a keel. Origin where it is bolted on. */
function propeller(t) {
  const w = Math.cos(t * Math.PI)
  const blade = (side) => part(limb([[0, 58], [side * 26 * w, 56], [side * 52 * w, 58 + side * 3]], [5, 12, 7], 5), steel, { shade: 2.4, rim: 2 })
  return path(circle(0, 58, 54, 7), '#FFFFFF', 'opacity=".3"') + figure([
    part(soft([[-5, 0], [5, 0], [5, 52], [-5, 52]], 1), slate, { shade: 2, rim: 2 }), part(soft([[-15, -2], [15, -2], [9, 16], [-9, 16]], 3), slate, { on: studs([[-8, 4], [8, 4]], 1.7, slate[3]) }),
    blade(-1), blade(1), part(curve([[-9, 50], [9, 50], [8, 62], [0, 71], [-8, 62]]), rose, { shade: 2.4, rim: 2 }),
  ])
}

const puff = (x, y, s) => {
  const d = union(...[[-14, 3, 11], [0, -4, 15], [15, 2, 12], [4, 6, 12]].map(([a, b, r]) => circle(x + a * s, y + b * s, r * s, r * 0.84 * s)))
  return stroke(d, '#C9AEB6', 3) + path(d, '#FBE4D8') + path(edge(d, -3 * s, -4 * s), '#DDBFC2') + path(edge(d, 2, 2.4), '#FFFFFF')
}
/** A gramophone as high as a house: it plays clouds. Origin at the foot. */
function weather(t) {
  const beat = 1 + 0.03 * wave(t)
  const clouds = [0, 1, 2].map((i) => {
    const k = (t + i) / 3
    return group(puff(0, 0, 0.4 + k * 1.1), { x: 96 + k * 120, y: -236 - k * 62 + wave(k * 2) * 4 })
  }).toReversed()
  const bell = turn([part(curve([[-38, -47, 'c'], [-20, -18], [-6, 44], [-7, 96, 'c'], [7, 96, 'c'], [8, 40], [24, -16], [42, -45, 'c']]), rose, { shade: 8, rim: 5, on: stroke('M-14 -44Q0 20 -1 92M14 -44Q6 20 3 92', rose[2], 3) }), part(circle(2, -46, 42, 11), rose, { shade: 0, rim: 3, on: path(circle(2, -46, 34, 7), '#8E6A7C') })], { x: 52, y: -190, r: 44, s: beat })
  const cup = (i) => {
    const a = t * Math.PI * 2 + (i * Math.PI * 2) / 3
    const x = -60 + Math.cos(a) * 30
    return [rod(-60, -176, x, -176, 3, slate, { shade: 0, rim: 0 }), part(circle(x, -176, 8 * (0.6 + 0.4 * Math.abs(Math.sin(a))), 8), steel, { shade: 2, rim: 2 })]
  }
  const hand = (t * 6.28).toFixed(2)
  const boiler = soft([[-74, -104, 14], [40, -104, 14], [46, -34, 8], [-80, -34, 8]], 10)
  return clouds.join('') + figure([
    [-62, -20, 28].map((x) => rod(x, -36, x + (x < -30 ? -8 : x > 0 ? 8 : 0), 1, 13, timber)),
    rod(-60, -100, -60, -174, 7, slate), [0, 1, 2].map(cup), part(circle(-60, -176, 6), slate, { shade: 1, rim: 1 }),
    bell, part(limb([[-10, -125], [-22, -116], [-25, -98]], [16, 17, 20], 8), slate, { shade: 3 }),
    part(boiler, steel, { shade: 9, rim: 4.4, on: studs([-66, -42, -18, 6, 30].flatMap((x) => [[x, -96], [x, -42]]), 2) + stroke('M-80 -52H46', steel[2], 3) }),
    part(circle(-42, -71, 17), cloth, { shade: 3, rim: 0, on: stroke(`M-42 -71L${(-42 + Math.sin(hand) * 11).toFixed(1)} ${(-71 - Math.cos(hand) * 11).toFixed(1)}`, cloth[3], 3) + stroke('M-42 -85V-82M-56 -71H-53M-28 -71H-31', cloth[3], 2) }),
    [-4, 14].map((x, i) => part(soft([[x - 5, -88], [x + 5, -88], [x + 5, -56], [x - 5, -56]], 4), slate, { shade: 0, rim: 0, on: path(soft([[x - 2.6, -58 - 22 * (0.6 + 0.3 * wave(t, i * 0.3))], [x + 2.6, -58 - 22 * (0.6 + 0.3 * wave(t, i * 0.3))], [x + 2.6, -58], [x - 2.6, -58]], 2), '#FFE9C4') })),
  ])
}

const loop = (count, draw) => frames(Array.from({ length: count }, (_, i) => i / count), draw)
export const pictures = {
  kite: { box: [-60, -262, 172, 268], frames: loop(8, kite) },
  propeller: { box: [-62, -6, 124, 84], frames: loop(4, propeller) },
  weather: { box: [-98, -340, 350, 346], density: 1.5, frames: loop(8, weather) },
}
