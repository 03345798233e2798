// The stage of the paper theatre: trapdoors, a limelight, curtains, cut-out waves, and the audience. Origin at the foot.
import { box, crest, lobes, part } from '#kit/booths.js'
import { pale, threads, turf } from '#kit/fair.js'
import { circle, common, curve, figure, frames, group, limb, minus, move, named, path, soft, spark, still, stroke, turn, union } from '#kit/lib.js'

/** Trapdoors that lead on are mint, those that lead back are pink. */
const onward = { hoop: turf, light: '#DDFFF0' }
const back = { hoop: ['#FFEAF2', '#F09CC0', '#B4669C', '#4A2350'], light: '#FFDDEA' }

const warning = ['#FF9C94', '#E23B4E', '#A81F42', '#4A1230']

/** A drum of paper in a hoop, lit from both sides; t: 0 to 1. Origin in its middle. */
const trapdoor = ({ hoop, light }) => (t) => {
  const ring = minus(circle(0, 0, 62, 15), circle(0, 0, 49, 8.5))
  const stripes = [-52, -18, 16, 50].map((x) => `M${x - 8} -20H${x + 6}L${x + 2} 20H${x - 12}Z`).join('')
  const beam = (h) => [1, 0.74, 0.46].map((k) => path(`M-50 0H50L${50 + 14 * k} ${h * k}H${-50 - 14 * k}Z`, light, 'opacity=".15"')).join('')
  const dust = [[-30, 0], [8, 0.35], [30, 0.7], [-10, 0.55]].map(([x, phase]) => {
    const at = (t + phase) % 1
    return spark(x, -8 - at * 74, 7 * Math.sin(at * Math.PI) + 1)
  })
  return (
    beam(-92) + beam(92) +
    path(circle(0, 0, 50, 9.5), '#FFFFFF') + path(circle(0, 1, 34 + 8 * Math.sin(t * Math.PI * 2), 5), light) +
    figure([{ d: ring, c: hoop, shade: 3, rim: 2, on: path(common(ring, stripes), '#F7FFF4') }]) + dust.join('')
  )
}

/** A beam from high above. */
const limelight = path('M-26 -720H26L150 0H-150Z', onward.light, 'opacity=".1"') + path('M-16 -720H16L104 0H-104Z', onward.light, 'opacity=".12"')

/** The audience, seen from behind: a bear, a rabbit, a cat, somebody in a nightcap, an owl. */
const seats = (() => {
  const tones = ['#A9C9E6', '#6C64AE', '#57509A', '#27214F']
  const rose = ['#E9C4E4', '#8A6BB0', '#70559C', '#2C2150']
  const sit = { out: 2, inner: 1.8, shade: 5, rim: 2.6 }
  const body = (c) => part(curve([[-34, 40, 'c'], [-30, 8], [-16, -6], [16, -6], [30, 8], [34, 40, 'c']]), c, sit)
  const head = (rx, ry, c) => part(circle(0, -26, rx, ry), c, sit)
  const both = (d, c) => [-1, 1].map((sx) => part(move(d, { sx, sy: 1 }), c, sit))
  return named({
    bear: [both(circle(-19, -46, 10), tones), body(tones), head(26, 23, tones)],
    rabbit: [both(curve([[-14, -40], [-24, -74], [-16, -88], [-6, -74], [-3, -42]]), rose), body(rose), head(22, 21, rose)],
    cat: [both(soft([[-24, -28], [-25, -60], [-3, -44]], 3), tones), body(tones), head(25, 20, tones), part(limb([[24, 30], [40, 12], [36, -8], [46, -18]], [9, 8, 7, 6]), tones, sit)],
    nightcap: [body(rose), head(22, 21, rose), part(curve([[-24, -30, 'c'], [-16, -54], [10, -66], [38, -52], [42, -36, 'c'], [26, -42], [24, -30, 'c']]), pale.mint, sit), part(circle(42, -32, 7), pale.cream, { ...sit, shade: 2, rim: 0 })],
    owl: [body(tones), part(curve([[-28, -52, 'c'], [-12, -44], [12, -44], [28, -52, 'c'], [27, -20], [0, -4], [-27, -20]]), tones, sit)],
  })
})()

/** Cloth from high above, gathered to one side by a cord. */
const curtain = (() => {
  const cloth = curve([[-70, -440, 'c'], [74, -440, 'c'], [66, -330], [22, -210], [-16, -150, 'c'], [-8, -90], [2, 0, 'c'], [-70, 0, 'c'], [-62, -90], [-56, -150, 'c'], [-66, -260]])
  const folds = ['M-46 -436Q-52 -260 -46 -150Q-54 -70 -54 -6', 'M-14 -436Q-22 -270 -38 -150Q-36 -70 -36 -6', 'M18 -436Q10 -290 -30 -150Q-22 -70 -18 -6', 'M48 -436Q36 -310 -22 -150']
  return figure([
    part(cloth, pale.rose, { shade: 9, rim: 5, on: stroke(folds.join(''), pale.rose[2], 5, 'opacity=".7"') }),
    part(limb([[-62, -156], [-36, -144], [-10, -156]], [9, 11, 9]), pale.cream, { shade: 2.4, rim: 2 }),
    part(soft([[-44, -144], [-30, -144], [-26, -108], [-48, -108]], 3), pale.cream, { shade: 2.4, rim: 2, on: stroke('M-42 -124V-110M-37 -124V-110M-32 -124V-110', pale.cream[2], 1.8) }),
    lobes(-84, -446, 172, 5, 34, [pale.cream, pale.lilac]),
  ])
})()

/** A row of waves on a slat, and a boat that somebody folded. */
const waves = (y, tones, from) => part(curve([[from, 0, 'c'], ...[0, 1, 2, 3].flatMap((i) => crest(from + i * 60, y)), [from + 246, 0, 'c']]), tones, { shade: 5, rim: 3 })
const boat = turn([
  part(box(-3, -156, 6, 96, 1), pale.timber, { shade: 0, rim: 0 }),
  part(soft([[6, -150], [58, -76], [6, -70]], 2), pale.cream, { shade: 5 }), part(soft([[-6, -136], [-44, -74], [-6, -70]], 2), pale.rose, { shade: 4 }),
  part(soft([[-78, -66], [0, -54], [80, -68], [48, -14], [-46, -14]], 3), pale.cream, { shade: 7, on: path('M0 -54L48 -14H-10Z', pale.cream[2], 'opacity=".6"') }),
], { r: -5 })

/** Clouds on two threads. */
const flat = (() => {
  const cloud = curve([[-74, 0, 'c'], [-82, -22], [-54, -34], [-40, -56], [-4, -62], [20, -44], [50, -46], [62, -24], [84, -16], [78, 0, 'c']])
  return threads((side, y) => `${2 + side * 42} ${-40 - y * 290}`, pale.cream[1]) + figure([part(cloud, pale.lilac, { shade: 7, rim: 4 })])
})()

/** A bill on a wall: a ring, and the way to go through it. Without a way the ring is crossed out, because it leads back. */
const bill = (way) => {
  const ring = way ? minus(circle(0, -50, 29, 9), circle(0, -50, 21, 4.6)) : minus(circle(0, -24, 29, 9), circle(0, -24, 21, 4.6))
  const hook = union(limb([[12, -24], [12, -60], [0, -80], [-15, -72], [-17, -60]], [11, 11, 11, 11, 11], 16), soft([[-34, -64], [0, -64], [-17, -42]], 2))
  const cross = union(limb([[-22, -42], [22, -6]], [9, 9], 8), limb([[22, -42], [-22, -6]], [9, 9], 8))
  const arrow = soft([[-6, -26], [-6, 0], [-17, 0], [0, 20], [17, 0], [6, 0], [6, -26]], 2)
  return figure([
    part(soft([[-41, -104], [40, -101], [42, 3], [-39, 0]], 3), pale.cream, { shade: 4, rim: 0, on: path(circle(-32, -95, 2.4) + circle(31, -93, 2.4) + circle(-30, -8, 2.4) + circle(33, -6, 2.4), pale.lilac[2]) }),
    part(ring, (way ? onward : back).hoop, { shade: 2, rim: 1 }),
    part(way ? move(arrow, { y: -50 + way * 6, sy: way, sx: 1 }) : hook, pale.rose, { shade: 3, rim: 2 }),
    ...(way ? [] : [part(cross, warning, { shade: 2, rim: 1 })]),
  ])
}
const billBack = figure([part(box(-4, -50, 8, 51, 2), pale.timber, { shade: 2, rim: 2 })]) + group(bill(0), { y: -40 })

/** A moon that carries the player. It hangs from above the stage, and its seat is as long as its platform. */
const gondola = (t) => {
  const moon = minus(circle(0, -22, 82, 66), circle(0, -62, 92, 62))
  const sway = Math.sin(t * Math.PI * 2) * 2
  return threads((side, y) => `${side * (60 - y * 30) + y * sway} ${-6 - y * 270}`, '#E9F7F4') + figure([
    { d: moon, c: ['#FFFFFF', '#DDFBEA', '#8CCFC6', '#1F4A5C'], shade: 6, rim: 3, on: stroke('M-26 22q7 6 14 1M10 23q7 5 14 -1', '#3C7F86', 3) + path(circle(-36, 16, 6, 4) + circle(34, 16, 6, 4), '#F2A9C4') },
    { d: soft([[-70, -12], [70, -12], [70, 0], [-70, 0]], 5), c: turf, shade: 3, rim: 2 },
  ])
}

const around = (count) => Array.from({ length: count }, (_, i) => i / count)
export const pictures = {
  trapdoor: { box: [-72, -96, 144, 192], frames: frames(around(6), trapdoor(onward)) },
  'trapdoor back': { box: [-72, -96, 144, 192], frames: frames(around(6), trapdoor(back)) },
  limelight: { box: [-152, -722, 304, 724], density: 0.5, frames: still(limelight) },
  audience: { box: [-52, -94, 104, 136], frames: seats },
  setPiece: { box: [-136, -452, 272, 458], frames: { curtain, cloud: flat, billDown: bill(1), billUp: bill(-1), billBack, ...named({ waves: [waves(-34, pale.lilac, -124), waves(-14, pale.mint, -110)], boat: [boat, waves(-14, pale.mint, -122)] }) } },
  paperMoon: { box: [-90, -330, 180, 386], slice: [90, 193, 90, 193], fits: [-70, -12, 70, 12], frames: frames(around(4), gondola) },
}
