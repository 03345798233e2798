// The walled yard: small flower pots that are butted from below, a watering can in chains, and what grows when it pours.

import { g, part } from '#kit/garden.js'
import { circle, curve, edge, figure, frames, limb, move, path, soft, still, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const chain = (d) => stroke(d, g.iron[3], 7) + stroke(d, g.iron[1], 3.4, 'stroke-dasharray="6 7"')

// A pot like the great one's, with the same arrows. Origin in the middle; it hangs from a ring 70 px above.
const tuft = (x, r, s) => ({ d: move(curve([[-7, 4, 'c'], [-9, -14], [0, -34, 'c'], [9, -14], [7, 4, 'c']]), { x, y: -14, r, s }), c: c.thorn, shade: 3, rim: 2 })
const smallPot = figure([
  { svg: chain('M0 -70L-54 -12M0 -70L54 -12') },
  tuft(-36, -38, 0.9), tuft(36, 38, 0.9), tuft(-17, -14, 1), tuft(18, 16, 1),
  { d: curve([[-52, -4, 'c'], [-44, 12], [-24, 20], [24, 20], [44, 12], [52, -4, 'c']]), c: g.clay, shade: 5, rim: 3, on: stroke('M-9 15V4M-14 8L-9 3L-4 8M9 15V4M4 8L9 3L14 8', '#FFF6DC', 3.4) },
  { d: soft([[-60, -18, 4], [60, -18, 4], [57, -3, 4], [-57, -3, 4]], 4), c: g.clay, shade: 3, rim: 3 },
])
/** The same arrows in the air, large enough to be noticed. */
const potArrows = (rise) => {
  const arrows = [-17, 17].map((x) => `M${x} ${18 - rise}V${-14 - rise}M${x - 11} ${-3 - rise}L${x} ${-15 - rise}L${x + 11} ${-3 - rise}`).join('')
  return stroke(arrows, g.clay[3], 14) + stroke(arrows, '#FFF6DC', 7)
}
const shard = (d, tones = g.clay) => figure([{ d, c: tones, shade: 4, rim: 3 }])

/** The can in its chains. tilt: degrees towards the yard; lids: 0 asleep .. 1 awake; glad: it laughs. */
function rainCan({ tilt = 0, lids = 0, glad }) {
  const body = curve([[-50, -62, 'c'], [0, -68], [50, -62, 'c'], [58, 0], [64, 60, 'c'], [0, 68], [-64, 60, 'c'], [-58, 0]])
  const visor = soft([[-40, -26], [40, -26], [42, 6], [-42, 6]], 9)
  const eye = (x) => {
    if (glad) return stroke(`M${x - 10} -6Q${x} -20 ${x + 10} -6`, '#FFF4C8', 5)
    if (!lids) return stroke(`M${x - 9} -8Q${x} -2 ${x + 9} -8`, '#B58A9A', 4)
    return path(circle(x, -10, 11, 12 * lids), '#FFF4C8') + path(circle(x - 3, -9, 5, 7 * lids), '#35142C')
  }
  const hoop = (y, half) => stroke(`M${-half} ${y}Q0 ${y + 7} ${half} ${y}`, g.tin[2], 5)
  const can = turn([
    part(limb([[48, -44], [92, -50], [106, -6], [88, 36], [58, 42]], [11, 11, 11, 11, 11], 12), g.tin, { shade: 3 }),
    part(limb([[-48, 36], [-84, 6], [-108, -36], [-124, -74]], [32, 24, 17, 14], 9), g.tin),
    part(soft([[-134, -62], [-112, -72], [-108, -100], [-156, -80]], 3), g.pot),
    part(body, g.tin, { shade: 10, rim: 5, on: hoop(-44, 56) + hoop(38, 62) + path(visor, '#4F3450') + path(edge(visor, 0, 4), '#3A2440') + eye(-19) + eye(19) }),
  ], { y: 120, r: -tilt })
  return figure([{ svg: chain('M0 0L-66 84L-66 112M0 0L66 84L66 112') }, can, part(circle(0, 0, 9), g.iron)])
}

/** The water that the can pours, down to the floor. Origin at the floor. */
function shower(t) {
  const drops = Array.from({ length: 13 }, (_, i) => {
    const x = (i - 6) * 8
    return [0, 1, 2, 3].map((k) => {
      const y = -330 + (((i * 37) % 83) + k * 83 + t * 83) % 330
      const wide = 0.35 + (0.65 * (y + 330)) / 330
      return `M${x * wide} ${y}L${x * wide * 1.05} ${Math.min(0, y + 44)}`
    }).join('')
  }).join('')
  const splash = [-44, -22, 4, 26, 46].map((x, i) => path(circle(x, -5 - 12 * Math.abs(Math.sin((t + i * 0.3) * 3.1)), 4), '#F4FDFF')).join('')
  return path('M-14 -330H14L62 0H-62Z', '#BFEFF5', 'opacity=".42"') + stroke(drops, '#F4FDFF', 4, 'opacity=".9"') + splash
}

const petals = ['#FFFFFF', '#FFF3E4', '#F0CFC9', '#9A5A78']
const green = ['#F2F7A8', '#A9C64F', '#6F9147', '#3F5A3C']
const stem = ['#F2F7A8', '#C3DB62', '#8FB052', '#5B7547']
/** open: 0 a bud .. 1 in full bloom. */
function head(open) {
  if (open < 0.2) return [part(curve([[0, -15, 'c'], [8, -3], [5, 8], [-5, 8], [-8, -3]]), green, { rim: 2 })]
  const petal = (r) => part(move(curve([[0, 2, 'c'], [-13, -14], [-9, -31], [0, -34], [9, -31], [13, -14]]), { r, s: open }), petals, { shade: 3, rim: 2 })
  return [[0, 72, 144, 216, 288].map((r) => petal(r - 12)), part(circle(0, 0, 10 * open), c.gold, { shade: 3, rim: 2 })]
}
const leaf = (x, y, r, s = 1) => part(move(curve([[0, 0, 'c'], [8, -12], [0, -32, 'c'], [-8, -12]]), { x, y, r, s }), green, { rim: 2 })
function flower(open) {
  const high = 22 + 52 * open
  return figure([part(limb([[0, 3], [4, -high / 2], [0, -high]], [9, 8, 8], 6), stem, { rim: 2 }), leaf(2, -6, -58, 0.6 + open * 0.4), leaf(2, -10, 56, 0.5 + open * 0.4), turn(head(open).flat(9), { y: -high })])
}
const rose = (open) => figure([leaf(0, 4, -72, 0.5 + open * 0.6), leaf(0, 4, 76, 0.5 + open * 0.6), leaf(0, 4, 176, 0.4 + open * 0.6), head(open)])

/** The first animation is a bud, the second one opens. */
const opening = (draw) => ({ '0.0': draw(0), ...Object.fromEntries([0.4, 0.75, 1.15, 1].map((open, i) => [`1.${i}`, draw(open)])) })
const tilts = [{}, { tilt: 5, lids: 0.4 }, { tilt: 10, lids: 0.7 }, { tilt: 15, lids: 1 }, { tilt: 21, lids: 1 }]

export const pictures = {
  smallPot: { box: [-70, -82, 140, 108], frames: still(smallPot) },
  potArrows: { box: [-38, -36, 76, 66], frames: frames([0, 6], potArrows) },
  smallPotPieces: {
    box: [-24, -26, 48, 52],
    frames: frames([soft([[-20, -12], [16, -15], [20, 6], [-8, 14]], 3), soft([[-14, -14], [18, -6], [6, 16], [-18, 8]], 3), soft([[-18, -8], [12, -14], [14, 12], [-6, 9]], 3)], (d) => shard(d)),
  },
  rainCan: {
    box: [-170, -14, 300, 290],
    frames: {
      ...Object.fromEntries(tilts.map((tilt, i) => [`${i}.0`, rainCan(tilt)])),
      ...Object.fromEntries([34, 52, 74, 66, 70].map((tilt, i) => [`5.${i}`, rainCan({ tilt, lids: 1, glad: i > 1 })])),
    },
  },
  shower: { box: [-70, -334, 140, 340], frames: frames([0, 0.25, 0.5, 0.75], shower) },
  yardFlower: { box: [-44, -120, 88, 126], frames: opening(flower) },
  yardRose: { box: [-46, -46, 92, 92], frames: opening(rose) },
}
