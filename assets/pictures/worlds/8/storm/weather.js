// The machine that plays clouds. Pale, with a soft line.
import { circle, curve, edge, figure, frames, group, limb, path, soft, stroke, turn, union } from '#kit/lib.js'
import { cloth, part, rod, rose, slate, steel, studs, timber } from '#kit/pale.js'

const wave = (t, k = 0) => Math.sin((t + k) * Math.PI * 2)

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

export const pictures = {
  weather: { box: [-98, -340, 350, 346], density: 1.5, frames: frames([0, 1, 2, 3, 4, 5, 6, 7], (i) => weather(i / 8)) },
}
