// The jaws on water that takes life, and the mine: a ball of iron with blunt pins and a red lamp that blinks. The mine's
// origin is in its middle, 40 px high.
import { jaw } from '#kit/danger.js'
import { circle, common, curve, figure, frames, move, path, soft, stroke } from '#kit/lib.js'
import { iron, rivets } from '#kit/steel.js'

const shell = ['#A9B8C6', '#4B5A72', '#333D56', '#171C30']
/** The lamp's glass, from dark to lit. */
const glass = [['#E58A84', '#A82F3E', '#7A1F36', '#3A1022'], ['#FFB3A0', '#E8433C', '#A92639', '#4A1226'], ['#FFFFFF', '#FF6A3C', '#F0413A', '#5A1020']]

function mine(lit) {
  const around = (deg) => ({ x: 28 * Math.sin((deg * Math.PI) / 180), y: 1 - 28 * Math.cos((deg * Math.PI) / 180), r: deg })
  const pin = (deg) => ({ d: move(soft([[-6, 4], [-4, -9], [4, -9], [6, 4]], 2.6), around(deg)), c: iron, shade: 2.4, rim: 2 })
  const seam = stroke('M-30 2Q0 10 30 2', shell[3], 2.4)
  return (
    (lit ? path(circle(0, -34, 14 + 7 * lit), '#FF5A3C', 'opacity=".4"') : '') +
    figure([
      [-96, -52, 52, 96].map(pin),
      { d: common(circle(0, 1, 28), 'M-40 -40H40V20H-40Z'), c: shell, shade: 8, rim: 3.6, on: seam + rivets([[-19, 10.4], [-6.6, 12.8], [6.6, 12.8], [19, 10.4]], 2.4, shell) },
      { d: soft([[-15, -21], [-12.4, -28], [12.4, -28], [15, -21]], 2), c: iron, shade: 2, rim: 1.6 },
      { d: curve([[-10.6, -28, 'c'], [-10, -37], [-5, -42.6], [5, -42.6], [10, -37], [10.6, -28, 'c']]), c: glass[lit], shade: 2.4, rim: 2.8 },
    ])
  )
}

export const pictures = {
  waterJaws: { box: [0, -18, 128, 60], slice: [0, 0, 0, 0], fits: [0, 0, 128, 42], frames: frames([false, true], (snap) => jaw(snap)) },
  bum: { box: [-46, -64, 92, 88], frames: frames([0, 1, 2, 1], mine) },
}
