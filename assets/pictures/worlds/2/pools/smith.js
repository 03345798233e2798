// The giant who has held up his hammer since the first cave. Once, he strikes.
import { circle, dice, path, soft } from '#kit/lib.js'
import { anvil, from, smith, stone } from '../backdrop.js'

/** He stands in the light that lies over the whole backdrop here. */
const light = '<filter id="light" color-interpolation-filters="sRGB"><feColorMatrix values=".706 0 0 0 0 0 .878 0 0 0 0 0 .902 0 0 0 0 0 1 0"/></filter>'
const defs = `<defs>${stone}${from}${light}</defs>`
/** Where the hammer meets the anvil. */
const [X, Y] = [-238, -98]

const ray = (angle, near, far, wide) =>
  soft([[near, -wide], [far, 0], [near, wide]].map(([x, y]) => {
    const [cos, sin] = [Math.cos(angle), Math.sin(angle)]
    return [X + x * cos - y * sin, Y + x * sin + y * cos]
  }), 2)

/** Sparks that fly up and to both sides. */
function sparks(reach, size) {
  const r = dice(7)
  const rays = Array.from({ length: 15 }, (_, i) => ray(-0.1 - (i / 14) * 2.94, reach * r(0.3, 0.5), reach * r(0.8, 1.15), size * r(0.7, 1.2)))
  return path(rays.join(''), '#FFF3CF') + path(rays.filter((_, i) => i % 3 === 1).join(''), '#FFCB8A')
}
const flash = path(circle(X, Y, 150, 60), '#FFE9C4', 'opacity=".55"') + path(circle(X, Y, 86, 34), '#FFFBEA')

/** The tones of the hall lie by the height of the view: its floor is at 680. */
const draw = (lean, more = '') =>
  `${defs}<g transform="translate(0 -700)" filter="url(#light)">${anvil(-238, 732, false)}${smith(0, 690, lean)}</g>${more}`

export const pictures = {
  smith: {
    box: [-440, -520, 580, 530],
    density: 1,
    frames: {
      '0.0': draw(42),
      '1.0': draw(36),
      '1.1': draw(26),
      '1.2': draw(62),
      '1.3': draw(90, flash + sparks(150, 7)),
      '1.4': draw(88, sparks(230, 5)),
      '1.5': draw(90),
    },
  },
}
