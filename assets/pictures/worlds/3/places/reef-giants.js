// Large scenery of the reef: a whale that watches, its fountain, and a ring of rock.
// Like trees, the large ones have their origin 112 above the foot.
import { antlers, fan, part, pipes } from '#kit/flotsam.js'
import { circle, curve, figure, frames, group, limb, minus, soft, stroke, turn } from '#kit/lib.js'
import { whale } from '#kit/whale.js'

/** She has settled a little into the sand. */
const watcher = turn(whale(0), { y: 12, s: 0.85 })

/** The sea has hollowed out a rock, and coral has grown on its shoulders. */
const ring = (() => {
  const tones = ['#FFF3DF', '#DCC8BA', '#BBA6A8', '#8B7C8B']
  const outer = curve([[-236, 10, 'c'], [-224, -70], [-240, -150], [-214, -236], [-206, -300], [-150, -352], [-112, -402], [-40, -414], [14, -436], [84, -408], [142, -384], [176, -318], [216, -262], [214, -180], [238, -96], [230, 10, 'c']])
  const inner = curve([[-120, 12, 'c'], [-140, -60], [-126, -130], [-134, -200], [-92, -262], [-60, -312], [6, -322], [66, -306], [104, -250], [128, -186], [118, -110], [138, -40], [124, 12, 'c']])
  const waves = [-30, -96, -164, -232, -300, -362].map((y, i) => `M-260 ${y}q26 -18 52 -2t52 -2t52 -2t52 -2t52 -2t52 -2t52 -2t52 -2t52 -2t52 ${i % 2 ? -2 : 4}`).join('')
  const rock = minus(outer, inner)
  const layers = `<clipPath id="ring"><path d="${rock}"/></clipPath>${stroke(waves, tones[2], 4, 'clip-path="url(#ring)"')}`
  const high = (parts, x, y, r) => turn(parts, { x, y, r })
  return [
    high([fan(0, 0.8)], -196, -292, -34), high([antlers(0, 0.8)], -112, -392, -18), high([pipes(0, 1)], 74, -402, 12), high([antlers(0, 0.7)], 188, -296, 40),
    part(rock, tones, { shade: 14, rim: 6, on: layers }),
  ]
})()

/** A fountain with three things on it: under each it spreads and falls. It never quite stands still. */
const spout = (t) => {
  const water = ['#FFFFFF', '#D6F6F4', '#9FE0E2', '#3F9FB2']
  const bob = Math.sin(t * Math.PI * 2) * 4
  const bell = (y, i) => {
    const sway = i % 2 ? -bob : bob
    const arm = (way) => limb([[0, y + 24], [way * 16, y + 2 - sway], [way * 36, y - sway * way], [way * 50, y + 26 + sway]], [12, 11, 9, 5], 14)
    const drops = [0, 1].map((k) => {
      const fall = (t + k * 0.5 + i * 0.3) % 1
      const way = k ? 1 : -1
      return part(circle(way * (50 + fall * 14), y + 28 + fall * 44, 4 - fall * 2), water, { shade: 1, rim: 1 })
    })
    return [part(arm(-1), water, { shade: 3 }), part(arm(1), water, { shade: 3 }), drops]
  }
  const rising = [0, 1, 2, 3].map((i) => -340 + (((i + 1 - t) * 85) % 340)).map((y) => `M-3 ${y}v34M4 ${y + 40}v22`).join('')
  return figure([
    [-98, -208, -318].map(bell),
    part(soft([[-13, 4], [-9, -322], [9, -322], [13, 4]], 5), water, { shade: 4, on: stroke(rising, water[2], 3) }),
  ])
}

const standing = (parts) => group(figure(parts), { y: 112 })
export const pictures = {
  reefGiants: { box: [-330, -376, 660, 508], density: 1.5, frames: { whale: standing(watcher), ring: standing(ring) } },
  whaleSpout: { box: [-72, -332, 144, 340], frames: frames([0, 1 / 6, 1 / 3, 1 / 2, 2 / 3, 5 / 6], spout) },
}
