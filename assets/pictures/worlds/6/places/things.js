// Things of the garden at war: the walnut in its hoops, the pea, the sunflowers and their display.

import { plate } from '#kit/danger.js'
import { circle, common, curve, figure, frames, group, move, path, spark, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { beside, besideBox } from '#kit/signs.js'
import { words } from '#kit/text.js'
import { plate as sign } from '../../../screen/hud.js'

// A walnut in iron hoops: balls vanish in it, and nothing breaks it. Origin in the middle; 112 px high.
const shell = ['#F4D6A6', '#B98259', '#87543F', '#40242A']
const husk = curve([[2, -59, 'c'], [14, -53], [38, -46], [56, -22], [58, 8], [46, 38], [24, 54], [2, 56], [-22, 54], [-46, 38], [-58, 8], [-56, -22], [-38, -46], [-12, -53]])
const wrinkle = (x, y, l, r, w = 4.4) => move(curve([[-l / 2, 0, 'c'], [-l * 0.1, -w], [l / 2, -w * 0.4, 'c'], [0, w * 0.5]]), { x, y, r })
const wrinkles = [[-34, -30, 26, -62], [-20, -38, 20, -74], [-44, -2, 24, 98], [-30, 38, 24, 46], [-12, 44, 16, 70], [22, -38, 20, 66], [38, -28, 24, 56], [46, 4, 22, 80], [34, 36, 24, 130], [16, 44, 16, 104]].map(([x, y, l, r]) => wrinkle(x, y, l, r)).join('')
/** A hoop follows the shell's bulge. */
const hoop = (y, light) =>
  plate(common(move(husk, { s: 1.045 }), curve([[-70, y, 'c'], [0, y + 13], [70, y, 'c'], [70, y + 15, 'c'], [0, y + 28], [-70, y + 15, 'c']])), light, {
    rim: 2.4, more: path([-44, -16, 16, 44].map((x) => circle(x, y + 20 - Math.abs(x) * 0.16, 2.4)).join(''), '#182639'),
  })
function nut(light) {
  const seam = { d: curve([[-4, -58, 'c'], [4, -58, 'c'], [7, -30], [8, 0], [7, 30], [5, 57, 'c'], [-5, 57, 'c'], [-7, 30], [-8, 0], [-7, -30]]), c: shell, shade: 3, rim: 3 }
  return figure([{ d: husk, c: shell, shade: 9, rim: 5, on: path(common(husk, wrinkles), shell[2]) }, seam, hoop(-40, light), hoop(17, light)])
}

/** What the garden's thistles spit: a pea as hard as a pebble. 16 px, in a hot ring that is seen before the hedges. */
const pea = path(circle(0, 0, 16), '#FF2E86', 'opacity=".45"') + path(circle(0, 0, 13), '#FF2E86') + path(circle(0, 0, 10.6), '#FFFFFF') + figure([{ d: circle(0, 0, 8), c: ['#F2FFA8', '#9BE03A', '#4FA03A', '#8E1F5E'], shade: 2.6, rim: 0, on: path(circle(-2.6, -3, 2.6, 2), '#FFFFFF') }], { out: 2.2, inner: 1 })

// An open flower head, its seeds in a spiral. 60 px.
function bloom(r) {
  const petal = (deg, l, w) => move(curve([[0, 0], [-w, -l * 0.55], [0.8, -l, 'c'], [w, -l * 0.55]]), { r: deg })
  const ring = (from, l, w, tones) => Array.from({ length: 11 }, (_, i) => ({ d: petal(from + (i * 360) / 11, l, w), c: tones, shade: 2.2, rim: 1.8 }))
  const seeds = Array.from({ length: 34 }, (_, i) => { const a = i * 2.39996 + 0.4; const k = 2.15 * Math.sqrt(i + 0.6); return circle(Math.cos(a) * k, Math.sin(a) * k, 1 + i * 0.012) }).join('')
  const disc = circle(0, 0, 14)
  const whole = [ring(16, 29, 6, [c.gold[1], c.gold[2], '#B96E1F', c.gold[3]]), ring(0, 28, 6.4, c.gold), { d: disc, c: ['#C98A52', '#8A5236', '#63352B', '#43231F'], shade: 3, rim: 2, on: path(seeds, '#E9B069') }]
  return figure(whole.flat().map((p) => ({ ...p, d: move(p.d, { r }), on: p.on && group(p.on, { r }) })), { out: 2.6, inner: 1.6 })
}
const blooms = frames([-7, 0, 7, 0], (r, i) => bloom(r) + (i === 1 ? spark(-12, -15, 8) : i === 2 ? spark(-9, -17, 5) : ''))

/** A sunflower as large as a door, asleep until the player jumps into its face. 250 px. */
function giant(isAwake) {
  const petal = (deg, l, w) => move(curve([[0, 0], [-w, -l * 0.6], [3, -l, 'c'], [w, -l * 0.6]]), { r: deg })
  const ring = (from, l, w, tones) => Array.from({ length: 15 }, (_, i) => ({ d: petal(from + i * 24, l + (i % 3) * 4, w), c: tones, shade: 6, rim: 4 }))
  const seeds = Array.from({ length: 120 }, (_, i) => { const a = i * 2.39996; const k = 5.1 * Math.sqrt(i + 0.6); return circle(Math.cos(a) * k, Math.sin(a) * k, 1.4 + i * 0.012) }).join('')
  const cheek = (x) => path(circle(x, 14, 10, 7), '#E58A4E', 'opacity=".7"')
  const eye = (x) =>
    isAwake
      ? path(circle(x, -8, 10, 13), '#FFFBE6') + path(circle(x, -6, 6, 8.5), '#35142C') + path(circle(x - 2, -10, 2.4, 2.4), '#FFFFFF')
      : stroke(`M${x - 11} -8q11 10 22 0`, '#35142C', 4.4)
  const mouth = isAwake ? path(curve([[-20, 16, 'c'], [0, 21], [20, 16, 'c'], [12, 34], [-12, 34]]), '#35142C') + path(curve([[-9, 33], [0, 26], [9, 33], [0, 37]]), '#F0607F') : stroke('M-8 22q8 7 16 0', '#35142C', 4.4)
  return figure([
    ring(12, 120, 21, [c.gold[1], c.gold[2], '#B96E1F', c.gold[3]]), ring(0, 112, 21, c.gold),
    { d: circle(0, 0, 58), c: ['#C98A52', '#8A5236', '#63352B', '#43231F'], shade: 8, rim: 5, on: path(seeds, '#A8683F') + cheek(-35) + cheek(35) + eye(-21) + eye(21) + mouth },
  ])
}

/** The display of sunflowers. Rules write the number of those that have been eaten in front of the ten. */
const count = sign(146, 40) + group(bloom(0), { x: 24, y: 20, s: 0.62 }) + path(words('/10', 83, 31, 31), '#FFF6DC')

export const pictures = {
  nut: { box: [-66, -66, 132, 128], frames: frames([0.1, 0.26, 0.46, 0.66], nut) },
  guisante: { box: [-17, -17, 34, 34], frames: still(pea) },
  sunflower: { box: [-36, -36, 72, 72], frames: blooms },
  giantSunflower: { box: [-132, -132, 264, 264], frames: frames([false, true], giant) },
  giantBeside: { box: besideBox, frames: still(beside(group(giant(false), { s: 0.33 }), ['#1D4258', '#FFF6DC', '#E3D3AE'], ['#3F7F96', '#2C6078'])) },
  SF: { box: [-4, -6, 152, 52], frames: still(count) },
}
