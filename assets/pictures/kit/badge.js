// A boss's face for his bar: a disc cut from his own picture, in the colours of what hurts.
import { circle, edge, path, stroke } from './lib.js'
import { c } from './palette.js'

const R = 30

/** `svg`: a frame of the boss, his face within r px of x, y. `name`: no other badge may have it. Origin: the disc's middle. */
export function badge(name, svg, x, y, r) {
  const disc = circle(0, 0, R)
  const s = R / r
  const face = `<clipPath id="badge-${name}">${path(circle(x, y, r), '#000')}</clipPath><g transform="scale(${s.toFixed(3)}) translate(${-x} ${-y})"><g clip-path="url(#badge-${name})">${svg}</g></g>`
  return {
    box: [-38, -38, 76, 76],
    frames: { '0.0': path(circle(0, 0, R + 6), c.pink[3]) + path(disc, '#BFDCD4') + path(edge(disc, 5, 6), '#9CC2BF') + face + stroke(disc, c.pink[3], 5) + stroke(circle(0, 0, R + 2), c.pink[1], 3.6) },
  }
}
