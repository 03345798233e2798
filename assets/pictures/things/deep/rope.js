// The rope that players climb.
import { curve, figure, path, soft, still, stroke } from '#kit/lib.js'
import { bark, cord } from '../../worlds/5/ledges.js'

// The rope: three strands, as bright as nothing else here that hangs. Tied to a peg, which a liana holds from the roof,
// so it needs no ledge above. Origin in the middle; the twist repeats every 24 px.
const ROOF = 600 // px of liana above the rope: it ends out of sight
function rope() {
  const w = 7
  const strand = (y) => path(curve([[-w, y + 13], [-w + 2, y + 6], [w - 2, y - 6], [w, y - 13], [w, y - 3], [w - 3, y + 4], [-w + 3, y + 17], [-w, y + 22]]), cord[1]) + stroke(`M${-w} ${y + 16}Q${-w + 2} ${y + 8} 0 ${y + 2}T${w} ${y - 10}`, cord[2], 3) + stroke(`M${-w + 1.6} ${y + 9}Q${-w + 4} ${y + 4} -1 ${y}`, cord[0], 2.4)
  const shaft = `M${-w} -74H${w}V52H${-w}Z`
  let twist = ''
  for (let y = -96; y < 70; y += 24) twist += strand(y)
  let held = stroke(`M-3 -76V${-78 - ROOF}M3 -76V${-78 - ROOF}`, '#3F8A76', 4.4)
  for (let y = -104; y > -78 - ROOF + 20; y -= 30) {
    const s = (y / 30) % 2 ? 1 : -1
    held += stroke(`M-3 ${y}L3 ${y - 9}`, '#2C7168', 2.4) + path(curve([[s * 3, y - 12, 'c'], [s * 11, y - 14], [s * 18, y - 6, 'c'], [s * 9, y - 4]]), '#5BA27C')
  }
  const knot = curve([[-12, 44], [-14, 36], [-4, 30], [8, 31], [14, 39], [13, 49], [4, 54], [-8, 52]])
  const end = curve([[-7, 50, 'c'], [7, 50, 'c'], [10, 62], [13, 73, 'c'], [6, 69], [3, 76, 'c'], [-1, 70], [-6, 75, 'c'], [-7, 68], [-12, 70, 'c'], [-9, 60]])
  return held + figure([
    { d: shaft, c: cord, flat: true, on: `<clipPath id="r"><path d="${shaft}"/></clipPath><g clip-path="url(#r)">${twist}</g>` },
    { d: soft([[-25, -79], [25, -81], [25, -70], [-25, -68]], 5), c: bark, shade: 3, rim: 2.4 },
    { d: soft([[-11, -84], [11, -85], [11, -64], [-11, -63]], 5), c: cord, shade: 3, rim: 2.4, on: stroke('M-10 -72L10 -76M-10 -65L10 -69M-10 -79L8 -83', cord[2], 2.4) },
    { d: end, c: cord, shade: 2.4, rim: 2, on: stroke('M-3 58L-5 66M3 57L5 66', cord[2], 2) },
    { d: knot, c: cord, shade: 3.4, rim: 3, on: stroke('M-11 46Q-2 44 5 32M-5 52Q6 48 12 38', cord[2], 2.6) },
  ])
}

export const pictures = {
  ROPE: { box: [-30, -78 - ROOF, 60, 158 + ROOF], slice: [0, ROOF + 44, 0, 66], fits: [-7, -78, 7, 78], frames: still(rope()) },
}
