// A dummy of the player, on which the lord's soldiers practise: a sack on a stick, with a bucket for a helmet. It faces
// left, and burns until only its bucket remains.
import { circle, common, curve, figure, frames, group, limb, move, path, soft, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { smoke } from '#kit/steel.js'

const sack = ['#FFF6E2', '#E9D3AE', '#C3A78F', '#5B4246']
const ash = ['#F1EAE6', '#B9B2B8', '#8F8A96', '#5F5A6C']
const coal = ['#8A6A70', '#3B2A38', '#2A1D2C', '#170F1C']

const torso = curve([[-16, -46, 'c'], [16, -46, 'c'], [20, -22], [14, -10, 'c'], [-14, -10, 'c'], [-20, -22]])
const face = curve([[-21, -56], [-14, -44, 'c'], [14, -44, 'c'], [21, -58], [14, -76], [-14, -76]])
const bucket = curve([[-27, -62, 'c'], [-20, -86, 'c'], [16, -88, 'c'], [24, -64, 'c'], [2, -61]])
const brim = curve([[-42, -59, 'c'], [-26, -66], [0, -65, 'c'], [0, -59, 'c'], [-24, -57]])

/** The dummy in these tones. With `sign` a face and the number 40 are painted on it. */
function doll([wood, cloth, tin], sign) {
  return figure([
    { d: limb([[0, -6], [0, -50]], [8, 8]), c: wood, shade: 2, rim: 2 },
    { d: soft([[-20, -7], [20, -7], [22, 0], [-22, 0]], 2), c: wood, shade: 2, rim: 2 },
    { d: limb([[-34, -33], [0, -39], [33, -36]], [7, 7, 7]), c: wood, shade: 2, rim: 1.6 },
    { d: torso, c: cloth, shade: 5, rim: 3, on: sign && stroke('M-8 -35l-3 9h9M-3 -31v11M3 -30q0 -5 3.5 -5t3.5 5v4q0 5 -3.5 5t-3.5 -5z', c.teal[2], 3) },
    { d: face, c: cloth, shade: 4, rim: 3, on: sign && stroke('M-15 -58l6 6M-9 -58l-6 6M0 -58l6 6M6 -58l-6 6M-12 -47.5q6 -3 12 0', cloth[3], 2.6) },
    { d: bucket, c: tin, shade: 5, rim: 3.4 }, { d: brim, c: tin, shade: 2.4, rim: 2 },
  ])
}
/** Tongues of fire over all of it, blown to the right. */
function blaze(k, t) {
  const all = (s) => [[-22, 46], [-8, 78], [8, 104], [22, 70], [34, 40]].map(([x, high], i) => {
    const [w, h, lean] = [15 * (0.5 + s * 0.5), high * k * s, 9 + 6 * Math.sin(t + i * 2.2)]
    return curve([[x - w, -2], [x - w * 0.8, -h * 0.4], [x + lean, -h, 'c'], [x + w * 0.9, -h * 0.36], [x + w, -2], [x, 3]])
  }).join('')
  return path(all(1), '#F0603C') + path(all(0.76), '#FF9A3C') + path(all(0.48), '#FFE7B0')
}
const black = [coal, coal, coal]
const whole = doll([c.wood, sack, c.helmet], true)
const heap = curve([[-34, 1, 'c'], [-24, -6], [-10, -9], [6, -8], [22, -8], [34, 1, 'c']])
/** The bucket lies in what the fire has left. */
const left = (glow) => figure([
  { d: heap, c: ash, shade: 2, rim: 2.4, on: path(common(heap, circle(-12, -1, 9, 3) + circle(14, -1, 6, 2.4)), glow) },
  { d: move(bucket, { x: 8, y: 44, r: 17, s: 0.76 }), c: ['#F0DDB0', '#BF9A58', '#8F7050', '#5A4448'], shade: 5, rim: 3 },
])

const burning = [
  group(blaze(1, 0), { s: 1.12 }) + whole + group(blaze(0.6, 1)), blaze(1.16, 2) + doll(black) + blaze(0.5, 3),
  blaze(0.9, 4) + group(doll(black), { sy: 0.66, sx: 1.04 }) + blaze(0.5, 5), left('#FF9A45') + blaze(0.4, 6),
  left('#FF9A45') + smoke([[0, -46, 12], [12, -58, 9]]), left('#E98A5C') + smoke([[6, -74, 8]]), left('#A49CA6'),
]
export const pictures = {
  dummy: { box: [-60, -128, 130, 134], frames: { ...frames([0], () => whole), ...Object.fromEntries(burning.map((svg, i) => [`1.${i}`, svg])) } },
}
