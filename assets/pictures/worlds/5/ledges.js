// The ledges of the rope jungle: boughs and rope bridges.
import { circle, curve, figure, limb, move, soft, still, stroke } from '#kit/lib.js'

export const bark = ['#EBC583', '#A9774A', '#7A5343', '#3A2530']
export const moss = ['#D6EF8C', '#56B062', '#2B7F5C', '#103A3A']
export const cord = ['#FFFDF0', '#FBE3A6', '#D6A661', '#6A4327']

/** A bough, sawn off at both ends. */
function bough() {
  const log = soft([[-80, -14, 6], [80, -14, 6], [80, 10, 8], [-80, 10, 8]], 6)
  const cut = (x) => ({ d: circle(x, -2, 7, 12), c: ['#FFF0C4', '#EBC98C', '#EBC98C', bark[3]], flat: true, on: stroke(circle(x, -2, 3.4, 7), bark[1], 1.8) })
  const grain = stroke('M-60 3Q-50 6 -38 5M-2 3Q8 6 18 3M48 -3Q56 0 64 -2', bark[2], 2.4)
  const cover = curve([[-62, -15, 'c'], [-44, -18], [-18, -17], [4, -18.5], [19, -16, 'c'], [17, -9], [13, -3, 'c'], [5, -9], [-3, -8], [-9, 1, 'c'], [-16, -8], [-24, -9], [-33, 4, 'c'], [-39, -8], [-46, -3, 'c'], [-54, -9]])
  const twig = { d: limb([[46, 6], [50, 16], [60, 19]], [6, 5, 1.6]), c: bark, shade: 2, rim: 0 }
  return figure([twig, { d: log, c: bark, shade: 6, rim: 3.4, on: grain }, cut(-74), cut(74), { d: cover, c: moss, shade: 2.6, rim: 2.6 }])
}

/** Slats on two cords: a piece of a rope bridge, thin enough to jump through. Every 32 px is the same. */
function slats() {
  const slat = (x, y, r) => ({ d: move(soft([[-13, -5], [13, -5], [13, 4], [-13, 4]], 3), { x, y, r }), c: bark, shade: 2.6, rim: 2.4 })
  const tie = (x) => ({ d: soft([[x - 4, -8], [x + 4, -8], [x + 4, 7], [x - 4, 7]], 3), c: cord, shade: 2, rim: 1.8 })
  const line = { d: soft([[-62, 3], [62, 3], [62, 8], [-62, 8]], 2), c: cord, shade: 1.6, rim: 0 }
  return figure([line, [-48, -16, 16, 48].map((x, i) => slat(x, 0, [-2, 2, -2, 2][i])), [-32, 0, 32].map(tie), [-61, 61].map(tie)])
}

export const pictures = {
  Platform: { box: [-88, -26, 176, 50], frames: still(bough()), slice: [112, 0, 44, 0], fits: [-80, -15, 80, 9] },
  Jumpthru: { box: [-69, -13, 138, 28], slice: [21, 0, 21, 0], fits: [-62, -6, 62, 10], frames: still(slats()) },
}
