// The scenery of the first level. It has a sheet of its own, so that a new player waits for no other.
import { common, curve, figure, path, soft, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { pictures as places } from '../places/landmarks.js'

const { frames, ...scenery } = places.scenery
const standing = ['stump', 'mushrooms', 'boulder', 'basket']

/** A clay drain with a flared, chipped mouth. The shaft below it can be stretched. */
function drain() {
  const shaft = soft([[-31, -22], [31, -22], [31, 50], [-31, 50]], 1)
  const mouth = curve([[-42, -47, 'c'], [-20, -48, 'c'], [-16, -42], [-9, -43], [-5, -48, 'c'], [42, -47, 'c'], [43, -40], [37, -31], [33, -20], [33, -12, 'c'], [0, -9], [-33, -12, 'c'], [-33, -20], [-37, -31], [-43, -40]])
  const ring = { d: soft([[-35, 26], [35, 26], [35, 36], [-35, 36]], 4), c: c.clay, shade: 3, rim: 2.6 }
  return figure([
    { d: shaft, c: c.clay, shade: 10, rim: 5, on: path(common(shaft, 'M-40 -12H40V0Q0 5 -40 0Z'), c.clay[2]) + stroke('M10 -6l4 4l-3 4', c.clay[2], 2.4) },
    ring,
    { d: mouth, c: c.clay, shade: 9, rim: 5, on: stroke('M16 -47l-4 8l5 6l-2 6', c.clay[2], 2.6) + stroke('M-36 -36Q0 -31 36 -36', c.clay[2], 2.2) },
  ])
}

export const pictures = {
  meadow: { ...scenery, frames: Object.fromEntries(standing.map((name) => [name, frames[name]])) },
  tubo: { box: [-50, -54, 100, 110], frames: still(drain()), slice: [0, 59, 0, 33], fits: [-40, -48, 40, 50] },
}
