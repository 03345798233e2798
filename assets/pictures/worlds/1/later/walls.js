// What lies behind the play underground: plain rock, blue ice on the pass, veins of ore in the mine.
import { cave, crease, slices } from '#kit/cave.js'
import { circle, edge, path, soft, still, stroke } from '#kit/lib.js'

const facet = (points, tones) => {
  const d = soft(points, 7)
  return path(d, tones[1]) + path(edge(d, 2.6, 3), tones[0]) + path(edge(d, -3, -3.6), tones[2])
}

/** Bubbles and cracks in old ice. */
const ice =
  path(crease(70, 10, -44, 84, 22) + crease(168, 60, -36, 90, 18) + crease(104, 112, -40, 60, 14), '#86B3CB') +
  stroke('M30 150L52 118L46 92M138 40L120 66L132 84', '#B9DCE8', 2.6) +
  [[150, 150, 5], [160, 138, 3], [142, 134, 2.4], [24, 40, 4], [34, 30, 2.4], [92, 70, 3]].map(([x, y, r]) => path(circle(x, y, r), '#A6CDDD')).join('')

/** Beds of rock, a vein, and what glints in it. */
const stone = ['#9A8070', '#91766A', '#876D62']
const ore = (x, y, s = 1) => path(soft([[x - 9 * s, y + 2 * s], [x - 4 * s, y - 8 * s], [x + 6 * s, y - 7 * s], [x + 9 * s, y + 3 * s], [x, y + 9 * s]], 2), '#C2A174') + path(soft([[x - 6 * s, y], [x - 3 * s, y - 6 * s], [x + 3 * s, y - 5 * s], [x, y + 1 * s]], 1), '#DBC394')
const beds =
  facet([[8, 10], [70, 2], [104, 18], [96, 52], [30, 58]], stone) + facet([[112, 28], [168, 14], [186, 44], [160, 74], [116, 64]], stone) + facet([[20, 78], [74, 70], [92, 96], [64, 122], [14, 112]], stone) +
  facet([[104, 92], [150, 88], [178, 112], [146, 140], [102, 130]], stone) + facet([[44, 138], [88, 132], [104, 160], [70, 180], [30, 172]], stone) + facet([[124, 154], [170, 148], [184, 172], [140, 186]], stone) +
  ore(88, 66, 0.8) + ore(100, 76, 0.5)

const creases = crease(74, 8, -52, 96, 17) + crease(172, 54, -42, 74, 13) + crease(100, 118, -48, 66, 12)

export const pictures = {
  blacklevel: { ...slices, frames: still(cave(['#C6B59E', '#9C8F84', '#90847B', '#847974'], path(creases, '#8B807A'))) },
  iceWall: { ...slices, frames: still(cave(['#EAF6FA', '#A9D0E0', '#93BFD4', '#7FAAC4'], ice)) },
  mineWall: { ...slices, frames: still(cave(['#F0CE9A', '#B3947A', '#9E8270', '#8C7265'], beds)) },
}
