// The thistles of the later levels. Each has a head of its own; cup, leaves and bite are the same.
import { common, curve, figure, frames, group, minus, move, path, soft, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { brush, cupTones, glare, leafSide, scales, spitting, thistle, tooth } from '#kit/thistle.js'

const box = [-56, -62, 112, 92]

// Orange, with two leaves that listen.
const amber = ['#FFE0A6', '#FF8A32', '#DB5426', '#6B2418']
const ear = (x, r, s = 1) => ({ d: move(curve([[-5, 6, 'c'], [-11, -14], [-8, -34], [3, -50, 'c'], [11, -30], [10, -10], [6, 6, 'c']]), { x, y: -14, r, s }), c: c.thorn, shade: 3.4, rim: 2.6, on: group(stroke('M0 2Q-1 -20 2 -38', c.thorn[2], 2.6), { x, y: -14, r, s }) })
const listener = ({ pose, sway = 0, lift = 0 }) =>
  thistle({
    pose, sway, lift, bloom: { tones: amber, throat: ['#E8643C', '#6E1F26'], petals: 4, long: -3 },
    behind: pose === 'spit' ? [ear(14, 34, 0.92), ear(24, 62, 0.86)] : pose === 'wind' ? [ear(-16, -52, 0.8), ear(16, 52, 0.8)] : [ear(-15, -24 + sway), ear(15, 24 + sway * 1.6)],
  })

// Crimson, its stripes following the petals.
const crimson = ['#FFB7A8', '#C92A46', '#8F1D44', '#4A0F2C']
/** A cream band that runs along inside the outline. */
const stripe = (d) => path(minus(common(d, move(d, { s: 0.86 })), move(d, { s: 0.74 })), '#FFE3CC')
const striped = (p) => thistle({ ...p, bloom: { tones: crimson, throat: ['#D2405A', '#5E1230'], petals: 4, long: 9, on: stripe } })

/** A closed bud in its sepals, eyes shut: nothing to fear. fat: 1 slim .. breathing. */
function bud({ x = 0, r = 0, s = 1, fat = 1, tones, on = () => '' }) {
  const d = move(curve([[1, -50, 'c'], [9, -38], [20, -22], [22, -4], [14, 12], [-14, 12], [-22, -4], [-19, -22], [-8, -37]]), { sx: fat, sy: 2 - fat })
  const folds = stroke('M1 -48Q-9 -34 -7 -19M3 -36Q11 -28 12 -18', tones[2], 2.4)
  const eyes = stroke('M-14 -7.6Q-9.4 -3.6 -4.6 -7M4.6 -7Q9.4 -3.6 14 -7.6', tones[3], 2.8)
  const sepals = soft([[-23, -2, 1], [-14, 5, 3], [-8, -1, 1], [0, 6, 3], [8, -1, 1], [14, 5, 3], [23, -2, 1], [21, 12, 6], [9, 23, 6], [-9, 23, 6], [-21, 12, 6]], 3)
  return turn([{ d, c: tones, shade: 5, rim: 3, on: on(d) + folds + eyes }, { d: sepals, c: cupTones, shade: 4, rim: 2.6 }], { x, r, s })
}
const shut = (fat) => figure([leafSide(-1, 0), leafSide(1, 0), bud({ fat, tones: crimson, on: stripe })])

// Red, two flowers back to back. open: how far the jaws gape, in degrees.
const scarlet = ['#FFC0A0', '#EE3B32', '#B3243F', '#5C1228']
function profile({ open, sway = 0, puff = 0, wide }) {
  const crest = brush([-14, -1], -84, open > 10 ? 4 : 22, 36 - puff, 25 - puff * 0.4, [[0, -14, 3], [1, 2, 3], [-12, 4, 2], [-33, 3, 4]], 3)
  const eye = wide === undefined ? stroke('M-29 -11L-20 -7L-28 -5', scarlet[3], 3) : glare(-21, -8, 6, 20, scarlet[3], { look: -0.7 })
  const teeth = [-27.6, -21.4, -15.2, -9].map((x, i) => tooth(x, 2, 6, 8 - i * 0.8, 2)).join('')
  return [
    open > 4 && { d: curve([[-30, -14, 'c'], [-35, 2], [-29, 13, 'c'], [-10, 16], [4, 8, 'c'], [0, -6]]), c: ['#D2403A', '#6E1420', '#6E1420', scarlet[3]], flat: true },
    { svg: [-27, -20, -13].map((x, i) => tooth(x, 12.6, 6, -7.4 + i, -6)).join('') },
    turn([{ svg: wide === undefined ? '' : teeth }, { d: crest, c: scarlet, shade: 4.4, rim: 3, on: eye }], { x: open > 10 ? -7 : 0, r: open + sway }),
  ]
}
const mirrored = (parts) => turn(parts, { sx: -1 })
function twins({ pose, sway = 0, lift = 0, fat = 1 }) {
  const leaves = [leafSide(-1, lift), leafSide(1, lift)]
  if (pose === 'shut') return figure([leaves, bud({ x: 15, r: 26, s: 0.78, fat, tones: scarlet }), bud({ x: -15, r: -26, s: 0.78, fat, tones: scarlet })])
  const head = pose === 'spit' ? { open: 26, wide: true } : pose === 'wind' ? { open: 0, puff: 5 } : { open: 5, sway, wide: true }
  const cup = curve([[-33, 9, 'c'], [-29, 18], [-14, 25], [14, 25], [29, 18], [33, 9, 'c'], [16, 12], [0, 6], [-16, 12]])
  return figure([leaves, mirrored(profile({ ...head, sway: -sway })), profile(head), { d: cup, c: cupTones, shade: 4, rim: 2.6, on: scales(-8, 2) + scales(9, 2) }])
}

// Grey-green, fast asleep on its leaves.
const sleepy = ['#EAF0CF', '#A9BC9A', '#7E9A86', '#43605A']
function dozer(breath) {
  const up = breath * 4
  const d = curve([[-23, 10], [-25, -5], [-18, -17 - up * 0.6], [0, -22 - up], [18, -17 - up * 0.6], [25, -5], [23, 10], [11, 17], [-11, 17]])
  const petal = (r) => ({ d: move(curve([[-8, 0], [-11, -24], [-6, -36 - up * 0.7], [3, -38 - up * 0.7], [10, -30], [9, 0]]), { y: -1, r }), c: sleepy, shade: 3.4, rim: 2.6 })
  const eyes = stroke('M-17 -3.4Q-11.6 1.4 -6 -3M4 -3Q9.6 1.4 15 -3.4', sleepy[3], 2.8) + stroke(`M-4 7.4q3 ${2 + breath * 2} 6 0`, sleepy[3], 2.4)
  return figure([[-84, 84, -56, 56, -28, 28, 0].map(petal), leafSide(-1, -3), leafSide(1, -3), { d, c: ['#F4F5DC', '#C3CFAE', '#97AE97', sleepy[3]], shade: 4, rim: 3, on: eyes }])
}

export const pictures = {
  piranha2: { box: [-66, -76, 132, 106], frames: spitting(listener) },
  piranha3: { box, frames: { '0.0': twins({ pose: 'spit' }), '0.1': twins({ pose: 'rest' }), '0.2': twins({ pose: 'rest', sway: 4, lift: 2 }), '0.3': twins({ pose: 'rest', sway: -3, lift: -1 }), '0.4': twins({ pose: 'wind', lift: 5 }), '1.0': twins({ pose: 'shut' }), '1.1': twins({ pose: 'shut', fat: 1.07 }) } },
  piranha4: { box, frames: { ...spitting(striped), '1.0': shut(1), '1.1': shut(1.07) } },
  piranha5: { box, frames: frames([0, 0.5, 1, 0.5], dozer) },
}
