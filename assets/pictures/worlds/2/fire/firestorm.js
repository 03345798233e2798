// The fire that crosses the boiler hall every few seconds, the bells of glass that keep it out, and its clock.
import { jaw } from '#kit/danger.js'
import { circle, common, curve, edge, figure, frames, group, minus, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { box, brass, iron, part, rivets } from '../forge.js'

const fire = ['#FFD08A', '#FF7A2E', '#E23E35', '#7A1B28']

/** The fire fills every screen: half of the widest one, and the top of the highest one, whose lower edge is at 360. */
const ASIDE = 1090
const TOP = -600

/** One tongue of flame, its foot at 0,0. */
const tongue = (w, h, lean) =>
  curve([[-w, 20, 'c'], [-w * 1.06, -h * 0.14], [-w * 0.5, -h * 0.42], [-w * 0.42 + lean * 0.3, -h * 0.7], [lean, -h, 'c'], [w * 0.16 + lean * 0.5, -h * 0.74], [w * 0.5, -h * 0.5], [w * 0.96, -h * 0.2], [w, 20, 'c']])

/** The hall itself opens its jaws: they come up from below, not as high as the lowest floors. rise: 0..1 */
const maws = (rise, snap) => Array.from({ length: 13 }, (_, i) => group(jaw(snap), { x: -1163 + i * 179, y: 380 - rise * 62, s: 1.4 })).join('')

/** A curtain that can be seen through: no flame lies over another, the brightest ones stay below the floors. t: 0..1 */
function curtain(t, i) {
  const view = `M${-ASIDE} ${TOP}H${ASIDE}V360H${-ASIDE}Z`
  const rows = [[104, 600, '#D4283A', 0.4, 0.3], [88, 410, '#F4502E', 0.4, 0.62], [76, 245, '#FF8A32', 0.32, 0.1], [60, 60, '#FFA045', 0.7, 0.8]].map(([w, high, colour, opacity, lag], row) => {
    const all = []
    for (let i = 0, x = -ASIDE - 30 + row * 34; x < ASIDE + 50; i++, x += w * 1.36) {
      const phase = (t + lag + i * 0.381) * Math.PI * 2
      all.push(move(tongue(w, high * (0.84 + 0.16 * Math.sin(phase) + (i % 3) * 0.09), w * (0.4 + 0.6 * Math.cos(phase))), { x, y: 352 }))
    }
    return { d: common(union(...all, `M${-ASIDE} 340H${ASIDE}V380H${-ASIDE}Z`), view), colour, opacity }
  })
  return path(minus(view, rows[0].d), '#9E1E36', 'opacity=".3"') + rows.map(({ d, colour, opacity }, i) => path(rows[i + 1] ? minus(d, rows[i + 1].d) : d, colour, `opacity="${opacity}"`)).join('') + maws(1, i > 1)
}

/** The warning before the fire: at first a faint gleam, then flames that lick up from below. rise: 0..1 */
function kindling(rise) {
  if (!rise) return path(`M${-ASIDE} 357H${ASIDE}V360H${-ASIDE}Z`, '#FF9A3E', 'opacity=".1"')
  const row = (w, high, lag) => union(...Array.from({ length: Math.ceil((2 * ASIDE + 60) / w) }, (_, i) => move(tongue(w * 0.72, rise * high * (0.8 + 0.3 * Math.sin(i * 2.4 + lag + rise * 4)), w * 0.4 * Math.cos(i + rise * 5)), { x: -ASIDE - 30 + i * w, y: 356 })))
  const [back, front] = [row(112, 270, 0), row(84, 76, 2)]
  return path(minus(back, front), '#F4502E', 'opacity=".34"') + path(front, '#FF9A3E', 'opacity=".62"') + maws(rise, false)
}

/**
 * A bell of glass to stand in, open on both sides, in front of the player. What is between its ends repeats, so that it
 * can be a whole gallery. One that hangs has no sill: under it there may be anything.
 */
function bell(hangs) {
  const F = 210
  const foot = hangs ? F - 44 : F - 6
  const dome = curve([[-98, foot, 'c'], [-100, 130], [-92, 66], [-72, 24], [-40, 6, 'c'], [40, 6, 'c'], [72, 24], [92, 66], [100, 130], [98, foot, 'c']])
  const pane = path(dome, '#CFF3EE', 'opacity=".2"') + path(minus(dome, move(dome, { y: 8, sx: 0.93, sy: 0.97 })), '#E9FFFA', 'opacity=".5"')
  const shine = path(curve([[-84, 132, 'c'], [-84, 84], [-70, 46], [-48, 26, 'c'], [-62, 58], [-70, 96], [-72, 136, 'c']]), '#FFFFFF', 'opacity=".72"') + path(curve([[84, 160, 'c'], [88, 120], [82, 86, 'c'], [79, 120], [78, 160, 'c']]), '#FFFFFF', 'opacity=".5"')
  const ribs = stroke(`M-40 8V${foot - 4}M40 8V${foot - 4}`, '#E9FFFA', 2, 'opacity=".34"')
  const line = hangs ? path(minus(dome, move(dome, { y: 4, sx: 0.965, sy: 1.01 })), c.teal[3], 'opacity=".85"') : stroke(dome, c.teal[3], 4, 'opacity=".85"')
  /** Its doorways, seen from the side. */
  const door = (s) => ({ d: move(minus(curve([[-108, F - 6, 'c'], [-106, 125], [-96, 99], [-86, 125], [-84, F - 6, 'c']]), curve([[-101, F - 4, 'c'], [-100, 131], [-96, 113], [-92, 131], [-91, F - 4, 'c']])), { sx: s }), c: c.teal, shade: 2, rim: 2 })
  const lip = (s) => ({ d: move(soft([[-106, foot - 26, 5], [-90, foot - 26, 5], [-90, foot + 4, 7], [-106, foot + 4, 7]], 5), { sx: s }), c: c.teal, shade: 2, rim: 2 })
  const sill = { d: soft([[-112, F - 7, 4], [112, F - 7, 4], [114, F + 1, 2], [-114, F + 1, 2]], 3), c: c.teal, shade: 3, rim: 2.4 }
  return (
    pane + shine + ribs + line +
    figure([
      { d: minus(circle(0, -12, 11), circle(0, -12, 4.6)), c: c.teal, shade: 2, rim: 2 },
      { d: soft([[-28, 9, 4], [-13, -4, 4], [13, -4, 4], [28, 9, 4]], 3), c: c.teal, shade: 3, rim: 3 },
      ...(hangs ? [lip(1), lip(-1)] : [door(1), door(-1), sill]),
    ])
  )
}

/** The hall's clock: one turn is one round, and where the flame is painted it burns. Its origin is the hand's pin. */
const face = (() => {
  const at = (turn, r) => [Math.sin(turn * Math.PI * 2) * r, -Math.cos(turn * Math.PI * 2) * r]
  const [x, y] = at(5 / 6, 62)
  const burning = `M0 0L${x} ${y}A62 62 0 0 1 0 -62Z`
  const ticks = Array.from({ length: 6 }, (_, i) => `M${at(i / 6, 50)}L${at(i / 6, 60)}`).join('')
  const flame = curve([[-9, 8], [-11, -1], [-5, -8], [-4, -18, 'c'], [4, -11], [6, -6], [8, -10, 'c'], [11, 1], [8, 10], [0, 13]])
  return figure([
    part(box(-13, 60, 13, 150), iron, { on: stroke('M-13 96H13', iron[3], 2.4) }), part(box(-40, 138, 40, 152), brass, { on: rivets([[-28, 145], [28, 145]], brass[3]) }),
    part(circle(0, 0, 78), brass, { shade: 7, rim: 5, on: rivets(Array.from({ length: 6 }, (_, i) => at((i + 0.5) / 6, 70)), brass[3]) }),
    { d: circle(0, 0, 62), c: ['#FFFDF2', '#F3E7D3', '#D9BFAE', brass[3]], shade: 4, rim: 0, on: path(burning, '#EE8468') + path(move(flame, { x: at(11 / 12, 38)[0], y: at(11 / 12, 38)[1], s: 1.2 }), '#FFE3A8') + stroke(ticks, brass[3], 4) },
  ], { out: 2 })
})()
const hand = (turn) => figure([{ d: move(union(soft([[-5, 12], [5, 12], [3.4, -48, 1], [0, -56, 1], [-3.4, -48, 1]], 2), circle(0, 0, 9)), { r: turn * 360 }), c: ['#7C7391', '#4C4462', '#3A3450', '#2A2540'], shade: 2, rim: 1.6 }], { out: 1.4 })

const slate = '#1D4258'
const flame = (() => {
  const d = curve([[-11, 9], [-13, -2], [-6, -10], [-5, -21, 'c'], [4, -14], [7, -8], [9, -12, 'c'], [13, 0], [10, 11], [0, 16]])
  return figure([{ d, c: fire, flat: true, on: path(edge(d, -2, -2), fire[2]) + path(curve([[-6, 8], [-6, 2], [0, -7, 'c'], [6, 3], [5, 10], [0, 13]]), '#FFD98C') }], { out: 2.4 })
})()
/** A ring around the flame closes until the fire breaks out, red in the last second; t: 0 to 1, of a whole round. */
function countdown(t) {
  const left = 1 - (t * 6) / 5
  const a = left * Math.PI * 2
  const ring = left === 1 ? circle(23, 20, 15) : `M23 5A15 15 0 ${left > 0.5 ? 1 : 0} 0 ${23 - Math.sin(a) * 15} ${20 - Math.cos(a) * 15}`
  const pill = soft([[0, 0], [116, 0], [116, 40], [0, 40]], 20)
  return path(pill, left > 0 ? slate : '#B3263A', `opacity="${left > 0 ? 0.74 : 0.9}"`) + stroke(circle(23, 20, 15), '#12303F', 4.6) + (left > 0 ? stroke(ring, left > 0.2 ? '#FFE3A8' : '#FF5A3C', 4.6) : '') + group(flame, { x: 23, y: 21.5, s: 0.62 })
}

export const pictures = {
  flamescreen: { box: [-ASIDE, TOP, 2 * ASIDE, 360 - TOP], density: 0.75, frames: frames([0, 0.25, 0.5, 0.75], curtain) },
  capsule: { box: [-116, -30, 232, 246], fits: [-100, 0, 100, 210], slice: [76, 140, 76, 90], frames: { '0.0': bell(false), gallery: bell(true) } },
  kindling: { box: [-ASIDE, 60, 2 * ASIDE, 300], density: 0.75, frames: frames([0, 0.25, 0.5, 0.75, 1], kindling) },
  fireClock: { box: [-84, -84, 168, 240], density: 1.5, frames: still(face) },
  clockHand: { box: [-60, -60, 120, 120], density: 1.5, frames: frames(Array.from({ length: 24 }, (_, i) => i / 24), hand) },
  timefire: { box: [-4, -8, 120, 52], frames: frames(Array.from({ length: 24 }, (_, i) => i / 24), countdown) },
}
