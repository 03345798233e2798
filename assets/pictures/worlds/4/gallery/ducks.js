// A shooting gallery from the inside: tin ducks, lanterns, striped poles.
import { part } from '#kit/booths.js'
import { glowing, pale, turf, wood } from '#kit/fair.js'
import { circle, common, curve, figure, frames, move, path, soft, still, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const rings = (x, y, r, [light, dark]) => [1, 0.7, 0.38].map((k, i) => path(circle(x, y, r * k), i % 2 ? dark : light)).join('')

/** A duck to ride on: its back is the deck, 200 px wide. It looks to the left. */
function ride(dip) {
  const hull = curve([[-100, -8, 'c'], [100, -8, 'c'], [104, 10], [74, 38], [0, 47], [-72, 38], [-106, 12]])
  const neck = move(curve([[-60, -4, 'c'], [-68, -26], [-66, -44], [-72, -62], [-92, -72], [-112, -62], [-114, -42], [-102, -28], [-104, -6], [-88, 16, 'c']]), { x: -20 })
  const tail = move(curve([[60, -4, 'c'], [86, -12], [104, -34, 'c'], [106, -8], [84, 16, 'c']]), { x: 20 })
  const beak = move(curve([[-108, -52, 'c'], [-124, -54], [-138, -44], [-136, -38], [-122, -36], [-106, -40, 'c']]), { x: -20 })
  const wing = curve([[36, 4, 'c'], [64, 2], [88, 12, 'c'], [72, 24], [46, 24], [32, 14]])
  const eye = path(circle(-115, -53, 8.5), '#FFFFFF') + path(circle(-118, -52, 4.8), turf[3])
  return figure([
    turn([
      part(beak, wood, { shade: 3, rim: 2.4, on: stroke('M-154 -43L-130 -45', wood[3], 2.4) }),
      { d: tail, c: turf, shade: 4, rim: 3 },
      { d: neck, c: turf, shade: 6, rim: 3.4, on: eye + stroke('M-100 -26Q-110 -22 -118 -25', turf[0], 4) },
    ], { r: dip }),
    { d: hull, c: turf, shade: 8, rim: 0, on: rings(-22, 18, 21, [c.cream[1], turf[2]]) + path(wing, turf[2]) + [-86, 92].map((x) => path(circle(x, 10, 2.6), turf[0])).join('') },
    { d: soft([[-101, -13, 3], [101, -13, 3], [100, -3, 3], [-100, -3, 3]], 3), c: c.cream, shade: 2.6, rim: 2.6 },
  ])
}
const mirrored = (svg) => `<g transform="scale(-1 1)">${svg}</g>`
const dips = [0, 2, 0, -2]

/** A small duck of a row, on its stick, with a ring to aim at. */
function small(r) {
  const body = curve([[-25, -46], [-18, -58], [4, -56], [18, -60], [32, -70, 'c'], [32, -48], [16, -32], [-10, -32]])
  const head = curve([[-14, -54, 'c'], [-12, -68], [-16, -80], [-28, -84], [-38, -76], [-37, -64], [-28, -58], [-27, -46, 'c']])
  const beak = soft([[-35, -75], [-49, -69], [-35, -64]], 2)
  return figure([
    part(soft([[-3, -36], [3, -36], [3.5, 1], [-3.5, 1]], 1), pale.timber, { shade: 1.6, rim: 1.4 }),
    turn([part(beak, pale.rose, { shade: 2, rim: 0 }), part(head, pale.cream, { on: path(circle(-29, -73, 2.6), pale.lilac[3]) }), part(body, pale.cream, { on: rings(0, -46, 11, [pale.rose[1], pale.cream[0]]) })], { r }),
  ])
}

/** A small duck that has been hit: it folds up. */
const fallen = (k) => `<g transform="scale(1 ${k})">${small(0)}</g>`

/** Paper lanterns on a rope between two poles: asleep, and lit. */
function lanterns(lit) {
  const at = (u) => [-150 + 300 * u, 10 + Math.sin(u * Math.PI) * 30]
  const rope = stroke(curve([0, 0.25, 0.5, 0.75, 1].map(at), { closed: false }), pale.timber[3], 2.4)
  const dark = ['#B9AEDD', '#9186C4', '#7468AC', pale.lilac[3]]
  const lamp = ([x, y], i) => (lit ? glowing(x, y, 11 + ((i + lit) % 2) * 1.4) : part(circle(x, y + 13, 11, 10), dark, { shade: 3, rim: 2, on: stroke(`M${x - 6} ${y + 13}q2.5 3 5 0M${x + 1} ${y + 13}q2.5 3 5 0`, dark[3], 1.8) }))
  return rope + figure([0.1, 0.3, 0.5, 0.7, 0.9].map(at).map(lamp))
}

/** A pole with a ribbon wound about it. */
const pole = () => {
  const post = soft([[-11, -66, 0], [11, -66, 0], [11, 66, 0], [-11, 66, 0]], 0)
  const ribbon = [-96, -48, 0, 48].map((y) => `M-12 ${y + 24}L12 ${y}V${y + 22}L-12 ${y + 46}Z`).join('')
  return path(post, pale.cream[2]) + path(common(post, ribbon), pale.rose[2]) + path('M-11 -66H-7V66H-11Z', pale.cream[1], 'opacity=".7"') + stroke('M-11 -66V66M11 -66V66', pale.timber[3], 2.4)
}

export const pictures = {
  rideDuck: {
    box: [-162, -82, 324, 134],
    slice: [161, 0, 161, 0],
    fits: [-100, -12, 100, 12],
    frames: { ...frames(dips, ride), ...Object.fromEntries(dips.map((dip, i) => [`1.${i}`, mirrored(ride(dip))])) },
  },
  tinDuck: {
    box: [-60, -96, 104, 102],
    frames: { ...frames([-4, 0, 4, 0], small), '1.0': fallen(0.7), '1.1': fallen(0.24), '1.2': fallen(0.42), '1.3': fallen(0.34) },
  },
  lanterns: { box: [-172, -8, 344, 104], frames: { '0.0': lanterns(0), '1.0': lanterns(1), '1.1': lanterns(2) } },
  stripedPole: { box: [-13, -48, 26, 96], slice: [0, 0, 0, 0], frames: still(pole()) },
}
