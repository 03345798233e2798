// What is too large to be overlooked on the reef: a whale that has come to watch, its fountain, and a ring of rock.
// Like trees, the large ones have their origin 112 above the foot.
import { antlers, fan, ivory, part, pipes } from '#kit/flotsam.js'
import { circle, common, curve, edge, figure, frames, group, limb, minus, path, soft, stroke, turn } from '#kit/lib.js'

const skin = ['#DCE8FA', '#8DA5CF', '#6C82B2', '#343E66']

/** Its back is flat enough to stand on. */
const whale = (() => {
  const body = curve([[-262, -58], [-252, -104], [-206, -134], [-150, -141], [-40, -142], [90, -141], [150, -128], [206, -112], [246, -122], [262, -140, 'c'], [276, -118], [264, -84], [220, -56], [150, -26], [40, -6], [-90, -2], [-206, -14]])
  const belly = common(body, curve([[-280, -50, 'c'], [-210, -62], [-140, -48], [-40, -34], [80, -30], [170, -34, 'c'], [170, 20, 'c'], [-280, 20, 'c']]))
  const grooves = 'M-240 -40Q-150 -34 -30 -22M-226 -26Q-140 -20 -20 -12M-200 -14Q-120 -8 0 -4'
  const fluke = curve([[250, -130, 'c'], [216, -146], [200, -172, 'c'], [234, -172], [258, -154], [274, -172], [306, -178, 'c'], [296, -146], [274, -124, 'c']])
  const eye = path(circle(-166, -82, 13, 14), '#FFFFFF') + path(circle(-169, -80, 8, 9), skin[3]) + path(circle(-172, -84, 3), '#FFFFFF')
  return [
    part(fluke, skin, { shade: 5, out: 2.6 }),
    part(body, skin, { shade: 10, rim: 6, out: 2.8, on: path(belly, ivory[1]) + path(edge(belly, -3, -6), ivory[2]) + stroke(grooves, ivory[2], 3) + stroke('M-258 -52Q-206 -64 -136 -46Q-126 -44 -122 -54', skin[3], 3.4) + eye + path(circle(-132, -64, 11, 6), '#F2B8C6', 'opacity=".7"') + [[60, -120], [84, -112], [44, -108], [-60, -122]].map(([x, y]) => path(circle(x, y, 5, 4), skin[0], 'opacity=".6"')).join('') }),
    part(curve([[-70, -46, 'c'], [-30, -50], [4, -22], [22, 12, 'c'], [-24, 6], [-58, -16]]), skin, { shade: 5 }),
  ]
})()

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
  reefGiants: { box: [-330, -376, 660, 508], density: 1.5, frames: frames([whale, ring], (parts) => group(figure(parts), { y: 112 })) },
  whaleSpout: { box: [-72, -86, 144, 92], frames: frames([0, 1 / 6, 1 / 3, 1 / 2, 2 / 3, 5 / 6], spout) },
}
