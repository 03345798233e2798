// The ends of a level: a wall 200 px wide that leans over whoever comes to it. The play lies on its left, where x is 0;
// frame 1 is the same for the other end, in the same light. `turned` are its parts, still unturned,
// if their tones differ; none if the wall looks the same from both sides.
//
// Drawn from y = 0 down to 340, of which the last 8 are behind the ground. What lies between 160 and 260 repeats in high
// ones: outlines are upright there and cross it without a change.
import { curve, figure, turn } from './lib.js'

export const levelEnd = (parts, turned = parts) => ({
  box: [-54, -70, 308, 410], density: 1.5,
  slice: [154, 230, 154, 80],
  fits: [0, 0, 200, 340],
  frames: { '0.0': figure(parts), ...(turned && { '0.1': figure(turn(turned, { x: 200, sx: -1 })) }) },
})

/** A slab from x0 to x1 that stands upright up to 160 and then follows the points of its top, from its left side to its right. */
export const slab = (x0, x1, top) => curve([[x0, 344, 'c'], [x0, 160, 'c'], ...top, [x1, 160, 'c'], [x1, 344, 'c']])
