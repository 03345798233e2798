// The rock behind the play: it can be stretched both ways, since its ragged edge and what is in it repeat every 192 px.
import { edge, limb, path, soft } from './lib.js'

const SIZE = 384

function outline(inset, rough) {
  const corner = inset + 20
  let side = [[96, 0], [124, -9], [150, 3], [176, -2], [204, 8], [236, -6], [262, 4], [288, 0]].map(([x, y]) => [x, y * rough + inset])
  side.push([SIZE - corner, corner])
  const points = []
  for (let i = 0; i < 4; i++) {
    points.push(...side)
    side = side.map(([x, y]) => [SIZE - y, x])
  }
  return soft(points, 9)
}

/** Four tones from the rim inwards, and SVG of what is in the rock, from 0,0 to 192,192. */
export function cave([rim, first, second, third], inside) {
  const whole = outline(14, 1)
  const deep = outline(62, 1.4)
  const id = `cave${third.slice(1)}`
  const all = [-96, 96, 288].flatMap((x) => [-96, 96, 288].map((y) => `<g transform="translate(${x} ${y})">${inside}</g>`)).join('')
  return `${path(whole, first) + path(edge(whole, 5, 6), rim) + path(outline(34, -1.2), second) + path(deep, third)}<clipPath id="${id}">${path(deep, third)}</clipPath><g clip-path="url(#${id})">${all}</g>`
}

/** A stroke along a crease, pointed at both ends. */
export const crease = (x, y, dx, dy, w) => limb([[x, y], [x + dx * 0.6, y + dy * 0.4], [x + dx, y + dy]], [0.6, w, w * 0.6, 0.6], 9)

export const slices = { box: [0, 0, SIZE, SIZE], slice: [96, 96, 96, 96] }
