// What stands in the hall of the lord: shelves for his powder, and a scaffold opposite.
import { figure, frames, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { petrol, rivets, steel } from '#kit/steel.js'

/** Three kegs stand one above the other. */
function rack() {
  const post = (x) => ({ d: soft([[x - 6, -404], [x + 6, -404], [x + 6, 0], [x - 6, 0]], 3), c: petrol, shade: 3, rim: 2.4, on: rivets([-384, -250, -110, -14].map((y) => [x, y]), 2) })
  const board = (y) => ({ d: soft([[-66, y], [66, y], [66, y + 11], [-66, y + 11]], 3), c: steel, shade: 3, rim: 2.4 })
  const braces = [-394, -270, -130].map((y) => `M-54 ${y}L54 ${y + 118}M54 ${y}L-54 ${y + 118}`).join('')
  return figure([{ svg: stroke(braces, petrol[3], 5) }, post(-56), post(56), board(-280), board(-140)])
}

/** What carries the ledges: poles [x, from, to] and braces between them, as pale as the wall behind. */
function scaffold() {
  const [pole, lit, dark] = ['#536D7D', '#7C94A0', '#3C5566']
  const poles = [[-112, -312, 0], [-48, -312, 0], [-30, -112, 0], [150, -112, 0], [186, -472, -200], [300, -472, -80]]
  const braces = [[-112, -48, -304, 76, 4], [-30, 60, -104, 96, 1], [60, 150, -104, 96, 1], [186, 300, -464, 126, 2]].flatMap(([left, right, top, high, count]) =>
    Array.from({ length: count }, (_, i) => `M${left} ${top + i * high}L${right} ${top + (i + 1) * high}M${right} ${top + i * high}L${left} ${top + (i + 1) * high}`)).join('')
  return stroke(braces, dark, 4) + poles.map(([x, from, to]) => path(soft([[x - 5, from], [x + 5, from], [x + 5, to], [x - 5, to]], 2), pole) + path(soft([[x - 5, from], [x - 2, from], [x - 2, to], [x - 5, to]], 1), lit)).join('')
}

/** What is left of a padded cover. */
const chunks = [
  [[-15, -12], [9, -16], [16, 3], [4, 14], [-13, 9]],
  [[-12, -8], [13, -10], [10, 11], [-8, 12]],
  [[-17, -7], [2, -13], [17, -4], [9, 9], [-12, 10]],
]

export const pictures = {
  padGroundPieces: { box: [-20, -20, 40, 40], frames: frames(chunks, (points, i) => figure([{ d: soft(points, 3), c: i === 1 ? c.cream : c.teal, shade: 4, rim: 3 }])) },
  rack: { box: [-72, -412, 144, 418], frames: still(rack()) },
  scaffold: { box: [-122, -480, 432, 486], density: 1, frames: still(scaffold()) },
}
