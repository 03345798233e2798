// What hangs in the air between the islands: girders, and kites to stand on.
import { circle, curve, figure, move, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { deck, petrol, rivets, steel } from '#kit/steel.js'

/** A girder: the block to stand on. Its holes repeat. */
function girder() {
  const hole = (x) => path(soft([[x - 9, -3.6], [x + 9, -3.6], [x + 5, 3.4], [x - 5, 3.4]], 2.4), petrol[3]) + stroke(`M${x - 7} 4.6H${x + 7}`, petrol[0], 1.6)
  const end = (x) => ({ d: soft([[x - 12, -13], [x + 12, -13], [x + 12, 9], [x - 12, 9]], 3), c: petrol, shade: 3, rim: 2.4, on: rivets([[x - 6, -2], [x + 6, -2], [x - 6, 4.6], [x + 6, 4.6]], 1.8) })
  const link = (x, y, r) => stroke(move(circle(0, 0, 3.4, 5), { x, y, r }), petrol[3], 5) + stroke(move(circle(0, 0, 3.4, 5), { x, y, r }), steel[1], 2)
  return figure([
    { svg: link(-67, 13, 8) + link(-66, 21, -6) + link(67, 13, -8) },
    { d: soft([[-78, -10], [78, -10], [78, 7], [-78, 7]], 2), c: petrol, shade: 3, rim: 0, on: [-48, -16, 16, 48].map(hole).join('') },
    end(-67), end(67),
    { d: soft([[-80, -15, 3], [80, -15, 3], [80, -7.4, 3], [-80, -7.4, 3]], 3), c: deck, shade: 2.4, rim: 2.4 },
  ])
}

/** A kite lying on the wind: two spars, and cloth that sags between them. Thin enough to jump through. */
function kite() {
  const cloth = ['#FFE9DC', '#E7A9A4', '#BC7E88', '#4E2C47']
  const bay = (x) => ({ d: curve([[x - 20, 0, 'c'], [x - 18, 7], [x, 11], [x + 18, 7], [x + 20, 0, 'c']]), c: cloth, shade: 2.4, rim: 0 })
  const spar = { d: soft([[-62, -6], [62, -6], [62, 2], [-62, 2]], 4), c: c.wood, shade: 2, rim: 2.2 }
  const lash = (x) => ({ d: soft([[x - 4.5, -7], [x + 4.5, -7], [x + 4.5, 6], [x - 4.5, 6]], 3), c: ['#FFF3D0', '#E4C794', '#B48F6C', '#5B3A34'], shade: 2, rim: 1.6 })
  return figure([[-40, 0, 40].map(bay), spar, [-58, -20, 20, 58].map(lash)])
}

export const pictures = {
  Platform: { box: [-88, -22, 176, 56], frames: still(girder()), slice: [24, 0, 24, 0], fits: [-80, -15, 80, 9] },
  Jumpthru: { box: [-68, -13, 136, 30], slice: [28, 0, 28, 0], fits: [-62, -6, 62, 10], frames: still(kite()) },
}
