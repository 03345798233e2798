// What lies behind the play underground: plain rock, old snow on the pass, veins of ore in the mine.
import { cave, crease, slices } from '#kit/cave.js'
import { edge, path, soft, still, stroke } from '#kit/lib.js'

const facet = (points, tones) => {
  const d = soft(points, 7)
  return path(d, tones[1]) + path(edge(d, 2.6, 3), tones[0]) + path(edge(d, -3, -3.6), tones[2])
}

/** Old snow, cut into blocks, with a crack here and there: nothing in it is as blue as water, or as level. */
const packed = ['#D3D6E4', '#BFC4D8', '#B1B7CE']
const blocks =
  facet([[6, 8], [66, 2], [74, 40], [14, 48]], packed) + facet([[84, 0], [150, 8], [142, 46], [88, 40]], packed) + facet([[160, 14], [196, 6], [200, 52], [154, 52]], packed) +
  facet([[-8, 60], [44, 56], [50, 98], [-2, 104]], packed) + facet([[58, 52], [128, 56], [122, 102], [64, 96]], packed) + facet([[136, 62], [184, 62], [186, 108], [132, 106]], packed) +
  facet([[12, 114], [78, 108], [84, 150], [18, 156]], packed) + facet([[94, 112], [152, 116], [146, 156], [96, 150]], packed) + facet([[160, 118], [200, 114], [202, 156], [156, 160]], packed) +
  facet([[-6, 166], [52, 162], [50, 190], [0, 188]], packed) + facet([[62, 162], [136, 162], [130, 190], [66, 188]], packed) + facet([[146, 168], [184, 168], [186, 190], [142, 190]], packed) +
  stroke('M110 60L104 76L112 84L106 98M30 116L36 132L28 142', '#99A0BC', 2.4)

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
  iceWall: { ...slices, frames: still(cave(['#FFFFFF', '#CDD2E2', '#B7BDD2', '#A6ADC6'], blocks)) },
  mineWall: { ...slices, frames: still(cave(['#F0CE9A', '#B3947A', '#9E8270', '#8C7265'], beds)) },
}
