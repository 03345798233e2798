// A midge in the dark: it sees nothing but light, and burns in it.
import { circle, curve, figure, frames, move, path, spark, stroke } from '#kit/lib.js'

const pale = ['#FFFFFF', '#F3E9FF', '#C3B2DC', '#4A3E68']
const wing = curve([[0, 0, 'c'], [-13, -11], [-9, -25], [3, -22], [5, -8]])

/** Its way goes up and down. */
function midge(at) {
  const y = 8 * Math.sin(at * 2 * Math.PI)
  const sy = Math.round(at * 6) % 2 ? 1 : -0.4
  const fan = (x, r) => ({ d: move(wing, { x, y, r, sy }), c: pale, shade: 3, rim: 0 })
  const body = { d: curve([[-13, y], [-8, y - 5], [4, y - 3], [14, y + 4, 'c'], [2, y + 5], [-9, y + 5]]), c: pale, shade: 2, rim: 0, on: path(circle(-8, y, 1.8), pale[3]) }
  return path(circle(0, y, 27), '#FFE9B8', 'opacity=".2"') + figure([fan(6, 24), body, fan(0, -10)], { out: 2 })
}

/** It flares up, and is ash. */
const flare = (r) => path(circle(0, 0, r * 1.5), '#FFC072', 'opacity=".4"') + spark(0, 0, r * 1.9) + path(circle(0, 0, r), '#FFC072') + path(circle(0, 0, r * 0.6), '#FFFFFF')
const ash = (y) => stroke(`M-7 ${y}l4 -7M2 ${y + 5}l1 -6M8 ${y - 2}l-3 -5`, '#1E1630', 5) + stroke(`M-7 ${y}l4 -7M2 ${y + 5}l1 -6M8 ${y - 2}l-3 -5`, '#FF8A3C', 1.6)

export const pictures = {
  midge: { box: [-44, -44, 88, 88], frames: { ...frames([0, 1, 2, 3, 4, 5], (i) => midge(i / 6)), '1.0': flare(13), '1.1': flare(20), '1.2': flare(11), '1.3': ash(6), '1.4': ash(16) } },
}
