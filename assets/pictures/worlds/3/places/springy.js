// The slab that throws the player up: the same dry clay that has come apart, now on two springs. Origin in the middle.
import { figure, frames, limb, move, path, soft, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const dry = ['#FBF0D2', '#D9C3A0', '#A58D7E', '#54434B']
const steel = ['#F4FBFA', '#A9BDC8', '#71889C', '#2C3A52']
const pieces = [
  [[-60, -20, 4], [-31, -20, 1], [-35, -12, 1], [-28, -5, 1], [-33, 2, 2], [-55, 2, 4]],
  [[-27, -20, 1], [-3, -20, 1], [-8, -12, 1], [0, -6, 1], [-4, 4, 2], [-29, 4, 2], [-24, -5, 1], [-31, -12, 1]],
  [[2, -20, 1], [31, -20, 1], [27, -11, 1], [34, -5, 1], [29, 4, 2], [0, 4, 2], [4, -6, 1], [-4, -12, 1]],
  [[36, -20, 1], [60, -20, 4], [55, 2, 4], [33, 2, 2], [38, -5, 1], [31, -11, 1]],
]

/** t: where the tremble is, 0..1. Arrows rise from the slab and fade: that way. */
function slab(t) {
  const bob = Math.sin(t * Math.PI * 2)
  const lift = [0.4, 1.6, -0.2, 1.2].map((k, i) => k + bob * (i % 2 ? 1 : -1) * 0.7)
  const low = 27 + bob * 1.6
  /** A coil: strokes that lean, the near ones above the far ones. */
  const coil = (x) => {
    const turns = [0, 1, 2].map((i) => 5 + ((low - 7) * (i + 0.3)) / 3)
    const far = turns.slice(0, 2).map((y, i) => `M${x + 11} ${y + 2}L${x - 11} ${turns[i + 1] - 2}`).join('')
    return [
      { svg: stroke(far, steel[3], 7) + stroke(far, steel[2], 3.4) },
      turns.map((y) => ({ d: limb([[x - 12, y - 2.4], [x, y + 0.6], [x + 12, y + 2.4]], [4.6, 5.4, 4.6], 6), c: steel, shade: 1.6, rim: 1.6, out: 2 })),
    ]
  }
  const arrow = (from) => {
    const k = (t + from) % 1
    const d = move(soft([[-13, 6], [0, -7], [13, 6], [13, 12], [0, -0.4], [-13, 12]], 2), { y: -30 - k * 26, s: 1.1 - k * 0.3 })
    const seen = Math.min(1, k * 5) * (1 - k) ** 0.7
    return `<g opacity="${seen.toFixed(2)}">${stroke(d, dry[3], 5)}${path(d, '#FFFFFF')}</g>`
  }
  return (
    arrow(0.06) + arrow(0.44) +
    figure([
      coil(-32), coil(32),
      { d: soft([[-50, low, 3], [50, low, 3], [46, low + 8, 3], [-46, low + 8, 3]], 3), c: c.wood, shade: 2.6, rim: 2.4 },
      pieces.map((points, i) => ({ d: move(soft(points, 2), { y: lift[i] }), c: dry, shade: 4.4, rim: 3 })),
      { svg: stroke('M-49 -18l3 6l-5 4M16 -18l3 7l-6 6M48 -17l-3 6', dry[3], 2.2) },
    ])
  )
}

export const pictures = {
  springSlab: { box: [-68, -74, 136, 116], frames: frames([0, 0.25, 0.5, 0.75], slab) },
}
