// The wall at either end of a level, 200 px wide, which leans over the player. It is drawn for the right end: the play
// lies on its left, where x is 0.
//
// It reaches from y = 0 down to 340, and the last 8 px are behind the ground. High walls repeat what lies between 160
// and 260, so outlines are upright there and cross it without a change.
import { curve, figure, turn } from './lib.js'

/**
 * `turned`: the parts of the wall at the left end, if their tones differ. They are drawn as for the right end, too, and
 * mirrored here. `false` if the wall looks the same from both sides.
 */
export const levelEnd = (parts, turned = parts) => ({
  box: [-54, -70, 308, 410], density: 1.5,
  slice: [154, 230, 154, 80],
  fits: [0, 0, 200, 340],
  frames: { '0.0': figure(parts), ...(turned && { '0.1': figure(turn(turned, { x: 200, sx: -1 })) }) },
})

/** A slab from x0 to x1: upright up to y = 160, then along the points of its top, from left to right. */
export const slab = (x0, x1, top) => curve([[x0, 344, 'c'], [x0, 160, 'c'], ...top, [x1, 160, 'c'], [x1, 344, 'c']])
