// A hole in the hull, and the morning behind it.
import { common, edge, heap, path, soft, stroke } from '#kit/lib.js'

const defs =
  '<defs><linearGradient id="outside" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#7CC4CC"/><stop offset=".6" stop-color="#FCE3B4"/><stop offset="1" stop-color="#FFC9A0"/></linearGradient>' +
  '<linearGradient id="inside" x1="0" y1="0" x2=".7" y2="1"><stop offset="0" stop-color="#FFF3D0" stop-opacity=".6"/><stop offset="1" stop-color="#FFF3D0" stop-opacity="0"/></linearGradient></defs>'

/** The edge of torn plates: long straight cuts, and here and there a corner that still hangs in. */
const cuts = [[-1.3, -0.1], [-1.02, -0.62], [-0.6, -0.5], [-0.36, -0.96], [0.3, -1.04], [0.46, -0.7], [1.06, -0.72], [1.24, -0.06], [0.92, 0.2], [1.1, 0.66], [0.4, 0.96], [0.2, 0.6], [-0.34, 1.02], [-0.62, 0.52], [-1.14, 0.5]]
const torn = (size, out = 0) => soft(cuts.map(([x, y]) => [x * size + Math.sign(x) * out, y * size + Math.sign(y) * out]), 2)

const crack = stroke('M-34 -22L-12 -8L-18 8L6 14L2 30M-12 -8L10 -20L24 -14M6 14L28 10', '#2F4B5A', 3.4, 'opacity=".7"')

function hole(size) {
  const open = torn(size)
  const clouds = heap([[-52, 50, 30], [-14, 42, 34], [30, 52, 34], [66, 58, 28]], ['#FFFFFF', '#FFF3DE', '#FBD3BC'], 20, 80)
  const beam = path(`M${-size * 0.8} ${size * 0.3}L${size * 0.7} ${-size * 0.6}L${size * 3.1} ${size * 2.1}L${size * 0.9} ${size * 3}Z`, 'url(#inside)')
  const rim = torn(size, 7)
  return `${defs}${beam}${path(rim, '#3E5D6C')}${path(edge(rim, 4, 4), '#8FA5AE')}<clipPath id="torn${size}"><path d="${open}"/></clipPath><g clip-path="url(#torn${size})">${path(open, 'url(#outside)')}${clouds}</g>${path(common(open, edge(open, 5, 6)), '#FFF8E0', 'opacity=".8"')}`
}

export const pictures = {
  breach: { box: [-130, -130, 440, 410], density: 1, frames: { '0.0': crack, '1.0': hole(26), '1.1': hole(66), '1.2': hole(60) } },
}
