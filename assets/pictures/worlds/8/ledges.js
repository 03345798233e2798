// What hangs in the air between the islands: girders, and kites to stand on.
import { curve, figure, soft, still } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { deck, petrol, rivets } from '#kit/steel.js'

/** A girder: the block to stand on. It is one piece, and nothing about it can turn. Its rivets repeat. */
function girder() {
  return figure([
    { d: soft([[-80, -12], [80, -12], [80, 9], [-80, 9]], 3), c: petrol, shade: 4, rim: 0, on: rivets([-70, -48, -16, 16, 48, 70].map((x) => [x, 0]), 2.4) },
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
