// Scenery that gives each level of the fair a face. Origin at the foot.
import { bedded, box, gate, part, stall, theatre } from '#kit/booths.js'
import { glowing, horseParts, pale } from '#kit/fair.js'
import { circle, common, curve, limb, minus, move, named, path, soft, stroke, turn } from '#kit/lib.js'

const coat = [pale.cream[0], '#E4D6F3', '#B7A2DA', '#6F5AA4']
const horse = {
  /** A horse on its pole, which is stuck in the turf. */
  perched: (() => {
    const h = horseParts(0)
    const legs = h.far.map((d) => part(d, [coat[2], coat[2], coat[2], coat[3]], { shade: 0, rim: 0 }))
    const all = [
      part(h.tail, pale.mint), legs, h.near.map((d) => part(d, coat, { shade: 2.6, rim: 2 })), part(h.trunk, coat), part(h.ear, coat, { shade: 1, rim: 0 }),
      part(h.neck, coat, { on: stroke('M52 -53q4 3 7 -1', coat[3], 2.4) + path(circle(68, -36, 1.6), coat[3]) }), part(h.mane, pale.mint, { shade: 3 }), part(h.saddle, pale.rose, { shade: 3 }),
    ]
    return turn([part(box(-3, -104, 6, 60, 2), pale.cream, { shade: 2, rim: 0 }), part(box(-3, -10, 6, 98, 2), pale.cream, { shade: 2, rim: 0 }), all], { x: 0, y: -84, r: -5 })
  })(),
  /** A horse that lies in the grass. */
  asleep: (() => {
    const trunk = curve([[-56, -8], [-54, -28], [-36, -40], [-10, -36], [16, -38], [36, -28], [42, -10], [30, 1, 'c'], [-44, 1, 'c']])
    const neck = curve([[14, -36], [34, -46], [56, -40], [72, -26], [90, -18], [98, -8], [92, 0], [74, 0], [60, -8], [48, -14], [38, -6], [24, -8]])
    return [
      turn([part(box(-3, -92, 6, 92, 2), pale.cream, { shade: 2, rim: 0 })], { x: -8, y: -30, r: -16 }),
      part(curve([[-50, -24, 'c'], [-70, -30], [-84, -14], [-98, -12, 'c'], [-88, 0, 'c'], [-66, -2], [-50, -6, 'c']]), pale.mint), part(trunk, coat, { shade: 5 }),
      part(limb([[-30, -4], [-8, -5], [14, -3]], [8, 7, 8]), coat, { shade: 2, rim: 2 }), part(curve([[-56, -6], [-52, -26], [-34, -34], [-18, -24], [-16, -8], [-26, 1], [-46, 1]]), coat, { shade: 4 }),
      part(limb([[30, -8], [54, -7], [80, -3]], [12, 9, 8]), coat, { shade: 2.6, rim: 2 }),
      part(neck, coat, { on: stroke('M70 -16q5 4 9 0', coat[3], 2.4) }), part(curve([[46, -42, 'c'], [52, -54, 'c'], [58, -38, 'c']]), coat, { shade: 1, rim: 0 }),
      part(curve([[62, -36, 'c'], [50, -48], [32, -50], [16, -42], [6, -30, 'c'], [14, -28], [12, -18, 'c'], [26, -24], [40, -34]]), pale.mint, { shade: 3 }),
      part(curve([[-26, -39, 'c'], [-10, -35], [6, -38, 'c'], [10, -22], [2, -14], [-16, -14], [-26, -24]]), pale.rose, { shade: 3 }),
    ]
  })(),
}

const post = (h, lean = 6) => part(limb([[0, 0], [lean * 0.2, -h * 0.5], [lean, -h]], [9, 7, 6]), pale.timber, { shade: 2.4, rim: 2 })
const lamp = [
  part(limb([[0, -2], [-2, -70], [6, -112], [24, -122], [34, -112]], [9, 7, 6, 5, 4], 14), pale.timber, { shade: 2.4, rim: 2 }), glowing(34, -104, 14),
  part(soft([[-13, 1], [-9, -9], [9, -9], [13, 1]], 3), pale.timber, { shade: 3 }),
]
const dark = [
  part(limb([[0, -2], [6, -64], [-4, -100], [-22, -106], [-30, -94]], [9, 7, 6, 5, 4], 14), pale.timber, { shade: 2.4, rim: 2 }),
  part(circle(-30, -80, 13, 12), ['#A79CCB', '#8478B4', '#6A5D9D', pale.lilac[3]], { shade: 4, rim: 2, on: stroke('M-36 -80q3 3 5 0M-28 -80q3 3 5 0', '#4F4384', 2) }),
  part(soft([[-13, 1], [-9, -9], [9, -9], [13, 1]], 3), pale.timber, { shade: 3 }),
]
const wheel = (x, r) => part(circle(x, -r, r), pale.timber, { shade: 3, on: path(circle(x, -r, r * 0.66), pale.lilac[2]) + stroke(`M${x - r * 0.6} ${-r}h${r * 1.2}M${x} ${-r * 1.6}v${r * 1.2}M${x - r * 0.42} ${-r * 1.42}l${r * 0.84} ${r * 0.84}M${x + r * 0.42} ${-r * 1.42}l${-r * 0.84} ${r * 0.84}`, pale.timber[0], 2.4) })
const puff = (x, y, s) => [part(limb([[x, y + 26 * s], [x, y]], [2.6, 2.6]), pale.cream, { shade: 0, rim: 0 }), part(curve([[x - 13 * s, y], [x - 14 * s, y - 14 * s], [x - 2 * s, y - 24 * s], [x + 12 * s, y - 18 * s], [x + 15 * s, y - 4 * s], [x + 4 * s, y + 6 * s]]), pale.rose, { shade: 4, on: stroke(`M${x - 6 * s} ${y - 14 * s}q${9 * s} ${-4 * s} ${12 * s} ${3 * s}M${x - 8 * s} ${y - 5 * s}q${9 * s} ${4 * s} ${15 * s} ${-1 * s}`, pale.rose[2], 2) })]
const cart = [
  part(limb([[34, -44], [58, -56], [72, -58]], [5, 5, 6]), pale.timber, { shade: 2, rim: 1.6 }), puff(-26, -76, 1), puff(2, -84, 1.16), puff(27, -74, 0.9),
  part(soft([[-48, -58], [48, -58], [40, -18], [-40, -18]], 5), pale.mint, { shade: 6, on: path(circle(0, -38, 11), pale.cream[1]) + path(minus(circle(0, -38, 8), circle(4, -41, 7)), pale.mint[2]) }),
  part(box(-54, -64, 108, 10, 4), pale.cream, { shade: 3 }), wheel(-22, 15), wheel(24, 15),
]

const star = (x, y, r, tilt = 0.1) => soft(Array.from({ length: 10 }, (_, i) => [x + Math.sin((i * Math.PI) / 5 + tilt) * r * (i % 2 ? 0.52 : 1), y - Math.cos((i * Math.PI) / 5 + tilt) * r * (i % 2 ? 0.52 : 1)]), r * 0.12)
/** Folded: one half of it lies in shade. */
const folded = (d, x, y, r, tones = pale.cream) => part(d, tones, { shade: 0, rim: 2.4, on: path(common(d, move(`M0 ${-r * 2}H${r * 2}V${r * 2}H0Z`, { x, y, r: 8 })), tones[2], 'opacity=".5"') })
const paper = {
  moon: [post(112, -8), folded(minus(circle(-8, -134, 36), circle(12, -142, 29)), -20, -134, 36)],
  stars: [post(70, 8), folded(star(8, -84, 21), 8, -84, 21), turn([post(38, -8), folded(star(-8, -50, 15, 0.4), -8, -50, 15, pale.rose)], { x: 34 })],
  fir: [post(30, 0), [0, 1, 2].map((i) => folded(soft([[0, -150 + i * 34, 2], [26 + i * 9, -96 + i * 34, 2], [-26 - i * 9, -96 + i * 34, 2]], 2), 0, -110 + i * 34, 40, i % 2 ? pale.lilac : pale.mint)).toReversed()],
  /** A ribbon that winds upward: it shows that there is an invisible ladder. */
  ribbon: [
    part(limb([[0, 0], [13, -30], [-11, -66], [12, -104], [-10, -142], [4, -176]], [7, 9, 9, 9, 9, 6], 30), pale.rose, { shade: 3, rim: 2.4 }),
    [[14, -32, 34], [-12, -68, -36], [13, -106, 30], [-11, -144, -32]].map(([x, y, r]) => part(move(curve([[0, 2, 'c'], [-9, -10], [0, -26, 'c'], [9, -10]]), { x, y, r }), pale.mint, { shade: 2.4, rim: 2 })),
  ],
}

const tin = (x, y) => part(box(x - 11, y - 26, 22, 26, 3), pale.cream, { shade: 4, on: path(`M${x - 12} ${y - 19}h24v11h-24Z`, pale.rose[1]) + path(circle(x, y - 13.5, 3.4), pale.cream[0]) })
const range = {
  tins: [part(box(-44, -10, 88, 11, 3), pale.timber, { shade: 3 }), [-24, 0, 24].map((x) => tin(x, -10)), [-12, 12].map((x) => tin(x, -36)), tin(0, -62)],
  drum: [part(soft([[-40, -44], [40, -44], [48, 1], [-48, 1]], 3), pale.rose, { shade: 7, on: path('M-16 -44L-19 1H19L16 -44Z', pale.cream[1], 'opacity=".7"') }), part(circle(0, -45, 43, 9), pale.cream, { shade: 3 }), part(box(-51, -6, 102, 8, 3), pale.cream, { shade: 3 })],
  banner: [
    post(172, 0), part(circle(0, -178, 6), pale.cream, { shade: 2, rim: 0 }), part(box(-30, -166, 60, 6, 3), pale.timber, { shade: 2, rim: 2 }),
    part(soft([[-26, -162], [26, -162], [25, -78], [0, -94], [-24, -76]], 2), pale.mint, { shade: 5, on: path(minus(circle(-2, -126, 17), circle(6, -130, 14)), pale.cream[1]) }),
  ],
}

export const pictures = {
  scenery: { box: [-124, -216, 248, 224], frames: named({ gate, horse: horse.perched, sleepingHorse: horse.asleep, stall, lamp, darkLamp: dark, cart, theatre, tent: bedded }, paper, range) },
}
