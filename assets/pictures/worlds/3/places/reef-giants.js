// What is too large to be overlooked on the reef: a whale that has come to watch, its fountain, and a ring of rock.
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

/** A fountain that never quite stands still. */
const spout = (t) => {
  const bob = Math.sin(t * Math.PI * 2) * 4
  const water = ['#FFFFFF', '#D6F6F4', '#9FE0E2', '#3F9FB2']
  const arm = (way) => limb([[0, -40], [way * 14, -66 - bob], [way * 34, -70 - bob * way], [way * 48, -46 + bob]], [13, 12, 10, 5], 14)
  const drops = [0, 1, 2, 3].map((i) => {
    const fall = (t + i * 0.27) % 1
    const way = i % 2 ? 1 : -1
    return part(circle(way * (46 + fall * 14 + i * 2), -48 + fall * 46, 4 - fall * 2), water, { shade: 1, rim: 1 })
  })
  return figure([part(arm(-1), water, { shade: 3 }), part(arm(1), water, { shade: 3 }), part(soft([[-9, 2], [-7, -62 - bob], [7, -62 - bob], [9, 2]], 5), water, { shade: 3 }), drops])
}

export const pictures = {
  reefGiants: { box: [-330, -376, 660, 508], density: 1.5, frames: frames([watcher, ring], (parts) => group(figure(parts), { y: 112 })) },
  whaleSpout: { box: [-72, -86, 144, 92], frames: frames([0, 1 / 6, 1 / 3, 1 / 2, 2 / 3, 5 / 6], spout) },
}
