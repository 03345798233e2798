// The ash of violet fires. It lies on invisible ground, and glows in the colour of signs, not of fire.
import { circle, common, curve, dice, edge, figure, frames, path, stroke } from '#kit/lib.js'

const coal = ['#9FB4B8', '#56696F', '#3C4C54', '#1B2A33']
const glowing = '#7FE3D4'
const coals = [[-31, 8, 5], [-17, 11, 7], [-2, 13, 8], [14, 11, 7], [29, 8, 5]]

function embers(at) {
  const heat = (i) => 0.5 + 0.5 * Math.sin((at + i * 0.37) * 2 * Math.PI)
  const glow = path(circle(0, -10, 44, 13), glowing, `opacity="${(0.16 + 0.08 * heat(0)).toFixed(2)}"`)
  const heap = coals.map(([x, w, h], i) => ({
    d: curve([[x - w, 1, 'c'], [x - w * 0.8, -h * 0.8], [x - 1, -h - 2], [x + w * 0.7, -h * 0.9], [x + w, 1, 'c']]), c: coal, shade: 2, rim: 1.6,
    on: path(circle(x, -h * 0.42, w * (0.4 + 0.2 * heat(i)), h * (0.3 + 0.16 * heat(i))), '#4FCFC0') + path(circle(x - 0.6, -h * 0.42, w * 0.26, h * 0.18), '#E6FFF9'),
  }))
  const sparks = [-22, 3, 24].map((x, i) => {
    const up = (at + i / 3) % 1
    return path(circle(x + 5 * Math.sin(up * 5 + i), -14 - up * 34, 2.4 * (1 - up * 0.6)), glowing, `opacity="${(1 - up * 0.8).toFixed(2)}"`)
  }).join('')
  return glow + figure(heap, { out: 2 }) + sparks
}

const ash = ['#F4EAE8', '#B5A6AC', '#83758A', '#4A3F58']
const rock = '#6A5E74'
const WIDE = 192
const END = 32
/** Ash along an invisible floor at 0. It looks like ground, because it carries the player. Its middle repeats. */
function cinders(at) {
  const r = dice(5)
  const step = (WIDE - 2 * END) / 8
  const lumps = Array.from({ length: 9 }, (_, i) => [END + i * step, i % 8 ? -r(2, 5) : -4])
  const under = Array.from({ length: 9 }, (_, i) => [WIDE - END - i * step, i % 8 ? (i % 2 ? r(24, 30) : r(16, 20)) : 18])
  const ledge = curve([[3, 2], [9, -4], ...lumps, [WIDE - 9, -4], [WIDE - 3, 2], [WIDE - 7, 10], [WIDE - 16, 19], ...under, [16, 19], [7, 10]])
  const heat = (i) => 0.5 + 0.5 * Math.sin((at + i * 0.31) * 2 * Math.PI)
  const spark = (x, i) => path(circle(x, 14 - (i % 2) * 3, 1.4 + heat(i)), glowing)
  return (
    stroke(ledge, ash[3], 4.6) + path(ledge, rock) + path(common(ledge, edge(ledge, 0, 9)), ash[2]) + path(common(ledge, edge(ledge, 0, 7)), ash[1]) +
    path(common(ledge, edge(ledge, 0, 4)), ash[0]) + [52, 90, 133].map(spark).join('')
  )
}

const pulse = [0, 0.2, 0.4, 0.6, 0.8]
export const pictures = {
  embers: { box: [-60, -54, 120, 74], frames: frames(pulse, embers) },
  cinders: { box: [0, -12, WIDE, 48], slice: [END, 12, END, 24], fits: [0, 0, WIDE, 16], frames: frames(pulse, cinders) },
}
