// The wreck from within and without: the walls of its rooms, windows, gun ports, sails, and both ends of its hull.
import { beam, part, rags, rope, spar } from '#kit/flotsam.js'
import { circle, common, curve, figure, frames, limb, minus, move, path, soft, still, stroke, union } from '#kit/lib.js'

const wall = { plank: ['#5C6594', '#626B9B'], lit: '#717BAA', seam: '#4C5482' }
const timber = ['#AEB3D2', '#8188AE', '#666D97', '#434A76']
const hull = ['#97806F', '#7A625B', '#5F4C4A', '#33262E']
const strake = ['#CBD6F0', '#8C9CCB', '#68779F', hull[3]]
const gold = ['#FFF6CF', '#E5C37E', '#B58F62', '#5C4348']

/** Planks that run on from piece to piece, so that windows can be left open between them. */
function planks() {
  const course = (y, i) => path(`M0 ${y}H40V${y + 20}H0Z`, wall.plank[i]) + path(`M0 ${y + 2}H40V${y + 4}H0Z`, wall.lit, 'opacity=".5"') + path(`M0 ${y}H40V${y + 2}H0Z`, wall.seam)
  return `<svg x="0" y="0" width="40" height="40" viewBox="0 0 40 40">${[0, 20].map(course).join('')}</svg>`
}

const rect = (x0, y0, x1, y1, r = 3) => soft([[x0, y0], [x1, y0], [x1, y1], [x0, y1]], r)
/** A frame around an opening of w by h px. */
const casing = (w, h) => [
  part(rect(-w / 2 - 12, -h / 2 - 10, -w / 2 + 3, h / 2 + 10), timber), part(rect(w / 2 - 3, -h / 2 - 10, w / 2 + 12, h / 2 + 10), timber),
  part(rect(-w / 2 - 16, -h / 2 - 13, w / 2 + 16, -h / 2 + 3), timber), part(rect(-w / 2 - 18, h / 2 - 3, w / 2 + 18, h / 2 + 13), timber),
]

/** The panes of the captain's window, 160 by 120 px, and a round one in a ring of brass, 80 by 80 px. */
const lattice = figure([[-40, 0, 40].map((x) => part(rect(x - 3, -60, x + 3, 60, 1), timber, { shade: 1.6, rim: 1.4 })), [-20, 20].map((y) => part(rect(-80, y - 3, 80, y + 3, 1), timber, { shade: 1.6, rim: 1.4 })), casing(160, 120)])
const bullseye = (() => {
  const plate = minus('M-44 -44H44V44H-44Z', circle(0, 0, 31))
  const strip = (y, h, tone) => path(common(plate, `M-50 ${y}H50V${y + h}H-50Z`), tone, tone === wall.lit ? 'opacity=".5"' : '')
  const courses = [-60, -40, -20, 0, 20, 40].map((y, i) => strip(y, 20, wall.plank[(i + 1) % 2]) + strip(y, 2, wall.seam) + strip(y + 2, 2, wall.lit)).join('')
  const bolts = [0, 60, 120, 180, 240, 300].map((a) => circle(Math.cos((a * Math.PI) / 180) * 35.5, Math.sin((a * Math.PI) / 180) * 35.5, 2.2)).join('')
  return courses + stroke(circle(0, 0, 35), timber[3], 13) + stroke(circle(0, 0, 35), gold[1], 9) + path(bolts, gold[3]) + stroke('M-25 -25A35 35 0 0 1 14 -32', gold[0], 2.4)
})()

/** The anchor, which hangs on the hull at the bow. */
const anchor = (() => {
  const iron = ['#A9B7DA', '#6D7BA8', '#4C5985', hull[3]]
  const arms = union(limb([[0, -44], [0, 0], [0, 52]], [9, 10, 13]), limb([[-46, 22], [-34, 46], [0, 57], [34, 46], [46, 22]], [5, 11, 14, 11, 5], 14), soft([[-27, -32], [27, -32], [27, -24], [-27, -24]], 3))
  const fluke = (way) => part(soft([[way * 34, 28], [way * 52, 8], [way * 58, 34]], 2), iron, { shade: 2, rim: 2 })
  return figure([part(circle(0, -66, 11, 9), hull, { rim: 0, shade: 3 }), part(minus(circle(0, -52, 11), circle(0, -52, 5.5)), iron, { shade: 2, rim: 2 }), fluke(-1), fluke(1), part(arms, iron, { shade: 4, rim: 3 })])
})()

/** A rib of the hull, 320 px high, with the knee that carries the deck. */
const rib = figure([part(rect(-9, -320, 9, 0, 2), timber, { shade: 4, rim: 2.4 }), part(curve([[-8, -318, 'c'], [62, -318, 'c'], [58, -304], [30, -292], [14, -264], [8, -232, 'c'], [-8, -232, 'c']]), timber), [-296, -256, -20].map((y) => part(circle(0, y, 3), timber, { shade: 0, rim: 1 }))])

/** The sea in front of the keel. t: how far its waves have run, 0..1. */
function swell(t) {
  const crests = (y, high, long, at) => [-1, 0, 1, 2, 3].flatMap((i) => [[(i + at) * long - long * 0.5, y + high], [(i + at) * long - long * 0.16, y - high * 0.5], [(i + at) * long, y - high, 'c'], [(i + at) * long + long * 0.14, y + high * 0.4]])
  const sea = (line) => curve([[-300, 90, 'c'], ...line, [460, 90, 'c']])
  return `<svg x="0" y="0" width="128" height="64" viewBox="0 0 128 64">${path(sea(crests(12, 7, 128, t)), '#DDE9FF') + path(sea(crests(16, 7, 128, t)), '#7E9FE0') + path(sea(crests(30, 5, 64, 1 - t)), '#5F84CC')}</svg>`
}

/** A gun port of 160 by 120 px. open: how far its lid has been knocked outwards, 0..1; then the moon shines in. */
function port(open) {
  const high = 128 * (1 - open) + 16 * open
  const lid = rect(-84, -64, 84, -64 + high, 4)
  const slats = [0.25, 0.5, 0.75].map((t) => `M-82 ${-64 + high * t}H82`).join('')
  const irons = [-50, 50].map((x) => part(rect(x - 7, -70, x + 7, -64 + high * 0.8, 3), ['#9AA6CC', '#5B6591', '#454E79', '#2C3358'], { shade: 2, rim: 1.6 }))
  const [x, y, w] = [-26 * open, 62, 80]
  const beams = open ? path(`M${-w} -56H${w}L${w + x + 6} 200H${-w + x - 30}Z`, '#EAF1FF', `opacity="${(0.2 * open).toFixed(2)}"`) + path(`M${-w + 26} ${y - 8}H${w - 34}L${w + x - 32} 200H${-w + x + 4}Z`, '#F6F9FF', `opacity="${(0.16 * open).toFixed(2)}"`) : ''
  return beams + figure([casing(160, 120), part(lid, ['#B9A49C', '#8B7473', '#6B5862', '#3D3145'], { shade: 5 * (1 - open) + 2, on: open < 0.8 ? stroke(slats, '#5A4854', 2.6) : '' }), irons])
}

/** Furled under its yard, or full of wind: then everybody sees whose ship it is. Origin at the mast's foot. */
function sail(full) {
  const [top, foot] = [-246, -214 + full * 122]
  const belly = 16 * full
  const cloth = curve([[-168, top, 'c'], [168, top, 'c'], [178 + belly, (top + foot) / 2], [160 + belly, foot, 'c'], [84, foot + 12 - belly * 1.5], [0, foot + 8 - belly * 1.7], [-84, foot + 12 - belly * 1.5], [-160 - belly * 0.4, foot, 'c'], [-170, (top + foot) / 2]])
  const seams = [-84, 0, 84].map((x) => `M${x} ${top}Q${x * 1.14 + belly} ${(top + foot) / 2} ${x * 0.98} ${foot + 6 - belly * 1.5}`).join('')
  const ball = { x: 4, y: top + (foot - top) * 0.47, sx: 1, sy: Math.min(1, full) }
  const emblem = full > 0.4 ? path(common(cloth, move(circle(0, 0, 44), ball)), '#FFF8E6') + stroke(move(circle(0, 0, 44), ball), '#8E9AC6', 3) + stroke(move('M-28 -33Q-8 0 -28 33M28 -33Q8 0 28 33', ball), '#DF8B8E', 4) + stroke(move('M-25 -20L-14 -24M-21 -7L-10 -9M-21 7L-10 9M-25 20L-14 24M25 -20L14 -24M21 -7L10 -9M21 7L10 9M25 20L14 24', ball), '#DF8B8E', 2.6) : ''
  const ties = full ? [] : [-130, -78, -26, 26, 78, 130].map((x) => part(rect(x - 5, top - 6, x + 5, foot + 8), rope, { shade: 1.6, rim: 1.4 }))
  return figure([
    beam(0, 1, 0, -340, 17, { c: spar, shade: 5, rim: 4 }),
    part(cloth, rags, { shade: 10 * full + 3, rim: 4, on: (full ? stroke(seams, rags[2], 2.4) : '') + emblem }), ties,
    beam(-184, top - 3, 184, top - 3, 11, { c: spar }), [-9, 0].map((k) => part(rect(-13, -20 + k, 13, -12 + k), rope, { shade: 2, rim: 2 })),
  ])
}

const lines = (d, list) => stroke(common(d, list.map((points) => limb(points, [2.4, 2.4, 2.4], 10)).join('')), hull[2], 1)

/** The bow, where the player can't walk. Its foot is the keel, 720 px below the top of the view. */
const bow = (() => {
  const d = curve([[0, -440, 'c'], [90, -452], [182, -492], [232, -540, 'c'], [236, -440], [206, -300], [146, -140], [70, 0, 'c'], [0, 0, 'c']])
  const rail = curve([[-6, -452, 'c'], [90, -466], [180, -508], [236, -566, 'c'], [243, -528], [186, -474], [92, -434], [-6, -420, 'c']])
  return figure([
    beam(170, -500, 388, -606, 15, { c: spar, shade: 4 }), beam(304, -572, 304, -610, 6, { c: spar }),
    part(d, hull, { shade: 14, rim: 0, inner: 3, on: lines(d, [380, 330, 280, 230, 180, 130, 80, 30].map((y) => [[-10, -y], [110, -y - 8], [260, -y - 50]])) }),
    part(rail, strake, { inner: 3 }), part(curve([[214, -478, 'c'], [250, -488], [276, -470], [270, -440], [246, -434], [240, -450], [254, -456], [248, -466], [228, -458, 'c']]), gold),
  ])
})()
/** The stern, with the same foot as the bow. */
const stern = (() => {
  const d = curve([[0, -560, 'c'], [-74, -576, 'c'], [-86, -500], [-66, -424, 'c'], [-84, -330], [-62, -190], [-30, -60], [-8, 0, 'c'], [0, 0, 'c']])
  const pane = (y, x) => part(soft([[x - 13, y - 54], [x + 9, y - 52], [x + 13, y], [x - 9, y - 2]], 4), ['#FFFBE0', '#FFE6A0', '#F2BE77', hull[3]], { shade: 3, rim: 2, on: stroke(`M${x - 2} ${y - 52}L${x + 2} ${y}M${x - 11} ${y - 27}H${x + 11}`, gold[3], 2.6) })
  return figure([
    part(d, hull, { shade: 0, rim: 5, inner: 3, on: lines(d, [390, 340, 240, 190, 140, 90, 40].map((y) => [[-100, -y - 6], [-50, -y - 2], [10, -y]])) }),
    part(curve([[6, -572, 'c'], [-84, -590, 'c'], [-92, -572, 'c'], [6, -552, 'c']]), strake), part(curve([[6, -424, 'c'], [-76, -438, 'c'], [-84, -420, 'c'], [6, -404, 'c']]), strake),
    pane(-462, -52), pane(-458, -22), pane(-318, -50), pane(-314, -20),
    { svg: path(circle(-62, -622, 44), '#FFF1B8', 'opacity=".2"') + path(circle(-62, -622, 27), '#FFF1B8', 'opacity=".35"') },
    beam(-62, -586, -62, -606, 5), part(rect(-74, -640, -50, -606), ['#FFFFFF', '#FFF3C6', '#FBDD93', gold[3]], { rim: 0 }), part(soft([[-80, -638], [-69, -650], [-55, -650], [-44, -638]], 2), gold),
  ])
})()

export const pictures = {
  shipWall: { box: [0, 0, 40, 40], slice: [0, 0, 0, 0], frames: still(planks()) },
  shipWindow: { box: [-100, -80, 200, 160], frames: { lattice, bullseye, anchor } },
  shipRib: { box: [-14, -324, 82, 328], frames: still(rib) },
  swell: { box: [0, 0, 128, 64], density: 1.5, slice: [0, 24, 0, 0], fits: [0, 8, 128, 64], frames: frames([0, 1, 2, 3, 4, 5, 6, 7], (i) => swell(1 - i / 8)) },
  gunport: { box: [-116, -80, 216, 284], density: 1.5, frames: { '0.0': port(0), '1.0': port(0.45), '1.1': port(0.85), '1.2': port(1) } },
  sail: { box: [-200, -344, 400, 352], density: 1.5, frames: { '0.0': sail(0), '1.0': sail(0.4), '1.1': sail(0.8), '1.2': sail(1.12), '1.3': sail(1) } },
  shipEnd: { box: [-130, -660, 530, 668], density: 1.5, frames: { stern, bow } },
}
