// Things in the hall of the lord: shelves for his powder, and a scaffold, hurdles and a net opposite.
import { figure, frames, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { petrol, rivets, rust, steel } from '#kit/steel.js'

/** Three kegs stand one above the other. */
function rack() {
  const post = (x) => ({ d: soft([[x - 6, -404], [x + 6, -404], [x + 6, 0], [x - 6, 0]], 3), c: petrol, shade: 3, rim: 2.4, on: rivets([-384, -250, -110, -14].map((y) => [x, y]), 2) })
  const board = (y) => ({ d: soft([[-66, y], [66, y], [66, y + 11], [-66, y + 11]], 3), c: steel, shade: 3, rim: 2.4 })
  const braces = [-394, -270, -130].map((y) => `M-54 ${y}L54 ${y + 118}M54 ${y}L-54 ${y + 118}`).join('')
  return figure([{ svg: stroke(braces, petrol[3], 5) }, post(-56), post(56), board(-280), board(-140)])
}

/** The scaffold that carries the ledges, as pale as the wall behind. */
function scaffold() {
  const [pole, lit, dark] = ['#536D7D', '#7C94A0', '#3C5566']
  const braces = [0, 1, 2].map((i) => `M-44 ${i * 112 - 344}l88 112m0-112l-88 112`).join('')
  const post = (x) => path(soft([[x - 5, -356], [x + 5, -356], [x + 5, 0], [x - 5, 0]], 2), pole) + path(soft([[x - 5, -356], [x - 2, -356], [x - 2, 0], [x - 5, 0]], 1), lit)
  return stroke(braces, dark, 4) + post(-46) + post(46)
}

/** A padded bar to hop over. It stops bones; balls fly through below. */
function hurdle() {
  const leg = (x) => ({ d: soft([[x - 4, -42], [x + 4, -42], [x + 4, -4], [x + 9, 0], [x - 9, 0], [x - 4, -4]], 2), c: petrol, shade: 2, rim: 2 })
  const bar = soft([[-24, -67, 9], [24, -67, 9], [24, -35, 9], [-24, -35, 9]], 9)
  const seams = [-14, 0, 14].map((x) => `M${x - 3} -60l3 3l3 -3M${x - 3} -47l3 3l3 -3`).join('')
  return figure([leg(-16), leg(16), { d: bar, c: ['#FFF6DC', '#E9D3B4', '#BF9F8B', '#143545'], shade: 4.4, rim: 3.6, on: stroke(seams, '#D8604E', 2.2) }])
}

/** A net such as stands behind a catcher. He has shot it to pieces where bones and fire come through: [height, size]. */
const HOLES = [[-160, 27], [-32, 33]]
function net() {
  const [mesh, wide, high] = [13, 17, 408]
  const isWhole = (x, y) => HOLES.every(([at, r]) => Math.hypot(x * 0.6, y - at) > r)
  let wires = ''
  let burnt = ''
  for (let y = -high; y < -mesh; y += mesh)
    for (const [from, to] of [[-wide, 0], [0, wide], [0, -wide], [wide, 0]]) {
      const ends = [isWhole(from, y), isWhole(to, y + mesh)]
      const line = `M${from} ${y}L${to} ${y + mesh}`
      if (ends[0] && ends[1]) wires += line
      else if (ends[0] !== ends[1]) burnt += ends[0] ? `M${from} ${y}l${(to - from) * 0.6} ${mesh * 0.6}` : `M${to} ${y + mesh}l${(from - to) * 0.6} ${-mesh * 0.6}`
    }
  const post = (x) => ({ d: soft([[x - 5, -high - 6], [x + 5, -high - 6], [x + 5, 0], [x - 5, 0]], 3), c: steel, shade: 3, rim: 2.2, on: HOLES.map(([y, r]) => path(soft([[x - 6, y - r], [x + 6, y - r], [x + 6, y + r], [x - 6, y + r]], 3), rust[2])).join('') })
  const bar = (y) => ({ d: soft([[-24, y - 5], [24, y - 5], [24, y + 5], [-24, y + 5]], 3), c: steel, shade: 3, rim: 2.2 })
  return stroke(wires, petrol[3], 4.4) + stroke(wires, steel[1], 2) + stroke(burnt, rust[3], 5) + stroke(burnt, '#FF9A45', 2.6) + figure([post(-19), post(19), bar(-high), bar(-high / 2 - 26)])
}

/** The pieces of a broken cover. */
const chunks = [
  [[-15, -12], [9, -16], [16, 3], [4, 14], [-13, 9]],
  [[-12, -8], [13, -10], [10, 11], [-8, 12]],
  [[-17, -7], [2, -13], [17, -4], [9, 9], [-12, 10]],
]

export const pictures = {
  padGroundPieces: { box: [-20, -20, 40, 40], frames: frames(chunks, (points, i) => figure([{ d: soft(points, 3), c: i === 1 ? c.cream : c.teal, shade: 4, rim: 3 }])) },
  rack: { box: [-72, -412, 144, 418], frames: still(rack()) },
  scaffold: { box: [-56, -364, 112, 370], density: 1, frames: still(scaffold()) },
  hurdle: { box: [-30, -74, 60, 80], frames: still(hurdle()) },
  net: { box: [-30, -424, 60, 432], frames: still(net()) },
}
