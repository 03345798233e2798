// The dark around the player. It has a sheet of its own, because it needs all tones of one.
import { path, still } from '#kit/lib.js'

/** Clear in the middle, where the player is, and then darker and darker. */
function night() {
  const stops = [[0, 0], [0.17, 0], [0.23, 0.16], [0.29, 0.42], [0.36, 0.64], [0.44, 0.76], [1, 0.8]]
  const list = stops.map(([offset, opacity]) => `<stop offset="${offset}" stop-color="#040A20" stop-opacity="${opacity}"/>`).join('')
  return `<defs><radialGradient id="night" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1000">${list}</radialGradient></defs>${path('M-1200 -800H1200V800H-1200Z', 'url(#night)')}`
}

export const pictures = {
  night: { box: [-1200, -800, 2400, 1600], density: 1 / 8, frames: still(night()) },
}
