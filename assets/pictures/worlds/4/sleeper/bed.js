// The giant's bed: his belly under the quilt, the rooms below it, the sheep that he counts, and his heart.

import { part } from '#kit/booths.js'
import { pale, turf } from '#kit/fair.js'
import { circle, common, curve, edge, figure, frames, limb, path, soft, still, stroke, turn, union } from '#kit/lib.js'

const dark = '#20245A'
const stitches = (d, colour, width = 2.4) => stroke(d, colour, width, 'stroke-dasharray="7 7"')

/** His belly: a cushion of patches that can be made wider by two patches at a time. */
function belly() {
  const whole = soft([[-188, -12, 44], [188, -12, 44], [192, 150, 4], [-192, 150, 4]], 4)
  const tones = ['#7F8BD6', '#9A86C9', '#7FB0C4', '#8D8AD2']
  const patch = (x, y, fill) => path(common(whole, soft([[x, y], [x + 96, y], [x + 96, y + 84], [x, y + 84]], 0)), fill)
  const patches = [-192, -96, 0, 96].flatMap((x, i) => [patch(x, -12, tones[i % 2]), patch(x, 70, tones[2 + (i % 2)])]).join('')
  const seams = stitches('M-96 20V150M0 20V150M96 20V150M-192 70H192', '#DCE6FF')
  const hem = common(whole, soft([[-200, -20], [200, -20], [200, 16], [-200, 16]], 0))
  return figure([{ d: whole, c: ['#DCE6FF', '#7F8BD6', '#6069BE', dark], shade: 0, rim: 0, on: patches + seams + path(hem, '#98A6EA') + path(edge(whole, 0, 7), '#DCE6FF') + stitches('M-180 12H180', '#DCE6FF') }])
}

/** The back wall of the rooms under the quilt. It can be stretched both ways. */
function underQuilt() {
  const cloth = soft([[6, 6], [378, 6], [378, 378], [6, 378]], 30)
  const patch = (x, y) => path(common(cloth, soft([[x, y], [x + 96, y], [x + 96, y + 96], [x, y + 96]], 0)), '#8A5A97')
  const all = [0, 96, 192, 288]
  const odd = all.flatMap((x, i) => all.filter((_, k) => (i + k) % 2).map((y) => patch(x, y))).join('')
  const seams = stitches([96, 192, 288].map((at) => `M${at} 6V378M6 ${at}H378`).join(''), '#A777AD', 2)
  return path(cloth, '#7D5090') + odd + seams + stroke(cloth, '#B98ABB', 7)
}

/** A sheep that the giant counts. It wears mint, because it carries the player. */
function sheep(step) {
  const wool = ['#FFFFFF', '#E6E0F6', '#B3A9DB', dark]
  const face = ['#C4B2E4', '#8674B8', '#625096', dark]
  const leg = (x, way) => part(limb([[x, 34], [x + step * way * 4, 50], [x + step * way * 11, 66]], [13, 10, 11]), face, { shade: 2, rim: 0, out: 2.7 })
  const fleece = union(...[[-66, 8, 22], [-52, 28, 22], [-28, 36, 22], [0, 38, 22], [28, 36, 22], [52, 28, 22], [66, 8, 22]].map(([x, y, r]) => circle(x, y, r)), soft([[-72, -10], [72, -10], [70, 30], [-70, 30]], 8))
  const cloth = curve([[-79, -13, 'c'], [79, -13, 'c'], [80, 2, 'c'], [60, 11], [40, 2, 'c'], [20, 11], [0, 2, 'c'], [-20, 11], [-40, 2, 'c'], [-60, 11], [-80, 2, 'c']])
  const ear = (s) => part(curve([[s * 14, 30, 'c'], [s * 34, 26], [s * 38, 38], [s * 16, 42, 'c']]), face, { shade: 2, rim: 0, out: 2.7 })
  return figure([
    leg(-54, 1), leg(54, -1), leg(-34, -1), leg(34, 1),
    { d: fleece, c: wool, shade: 7, rim: 4, on: stroke('M-58 26q8 8 16 0M44 28q8 8 16 0M-36 42q7 7 14 0M26 42q7 7 14 0', wool[2], 3) },
    ear(-1), ear(1),
    { d: circle(0, 44, 19, 23), c: face, shade: 4, rim: 2.6, on: stroke('M-11 42q4 4 8 0M3 42q4 4 8 0M-3 56q3 2.4 6 0', dark, 2.6) },
    { d: union(circle(-10, 26, 9), circle(2, 23, 11), circle(12, 27, 8)), c: wool, shade: 3, rim: 2.4 },
    { d: cloth, c: turf, shade: 3, rim: 3 },
  ])
}

/** A heart of patches, sewn by somebody who loved him. beat: 0 to 1. */
function heart(beat) {
  const d = curve([[0, -96, 'c'], [-28, -128], [-70, -128], [-94, -94], [-84, -48], [-44, -10], [0, 24, 'c'], [44, -10], [84, -48], [94, -94], [70, -128], [28, -128]])
  const square = (x, y, fill) => path(common(d, soft([[x, y], [x + 62, y - 4], [x + 60, y + 54], [x - 2, y + 56]], 2)), fill)
  const patches = square(-92, -130, '#F0BFD2') + square(24, -82, '#F3D3DC') + square(-40, -34, '#C79BCF')
  const seams = stitches('M-31 -120L-34 -76L-84 -73M-34 -76L24 -80L84 -84M24 -80L22 -30L-46 -32M22 -30L50 -30', '#FFF3F6', 3)
  const at = { y: -20, s: 1 + beat * 0.09 }
  const glow = [150, 120].map((r) => path(circle(0, -74, r + beat * 14), '#FFD3DF', `opacity="${0.1 + beat * 0.06}"`)).join('')
  return glow + stroke('M0 -250V-110', pale.timber[3], 4) + figure(turn([part(d, ['#FFE9EF', '#DF9DBE', '#B274AB', '#76599C'], { shade: 11, rim: 6, on: patches + seams })], at))
}

export const pictures = {
  belly: { box: [-200, -20, 400, 176], slice: [104, 0, 104, 0], fits: [-192, -12, 192, 12], frames: still(belly()) },
  underQuilt: { box: [0, 0, 384, 384], slice: [96, 96, 96, 96], frames: still(underQuilt()), density: 1 },
  countedSheep: { box: [-96, -20, 192, 100], slice: [80, 0, 80, 0], fits: [-80, -12, 80, 12], frames: frames([1, 0, -1, 0], sheep) },
  giantHeart: { box: [-170, -250, 340, 340], density: 1.5, frames: frames([0, 1, 0.3, 0.8], heart) },
}
