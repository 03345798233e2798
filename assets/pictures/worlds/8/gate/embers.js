// What a violet fire leaves when it goes out: it glows on, and lies on what nobody sees.
import { circle, curve, figure, frames, path } from '#kit/lib.js'

const coal = ['#8E7FA6', '#4B4160', '#362E4A', '#1E1630']
const coals = [[-31, 8, 5], [-17, 11, 7], [-2, 13, 8], [14, 11, 7], [29, 8, 5]]

function embers(at) {
  const heat = (i) => 0.5 + 0.5 * Math.sin((at + i * 0.37) * 2 * Math.PI)
  const glow = path(circle(0, -6, 58, 26), '#B776F2', `opacity="${(0.16 + 0.06 * heat(0)).toFixed(2)}"`) + path(circle(0, -6, 38, 17), '#D9A6FF', `opacity="${(0.24 + 0.08 * heat(0)).toFixed(2)}"`)
  const heap = coals.map(([x, w, h], i) => ({
    d: curve([[x - w, 1, 'c'], [x - w * 0.8, -h * 0.8], [x - 1, -h - 2], [x + w * 0.7, -h * 0.9], [x + w, 1, 'c']]), c: coal, shade: 2, rim: 1.6,
    on: path(circle(x, -h * 0.42, w * (0.4 + 0.2 * heat(i)), h * (0.3 + 0.16 * heat(i))), '#C98BFF') + path(circle(x - 0.6, -h * 0.42, w * 0.26, h * 0.18), '#F6E6FF'),
  }))
  const sparks = [-22, 3, 24].map((x, i) => {
    const up = (at + i / 3) % 1
    return path(circle(x + 5 * Math.sin(up * 5 + i), -14 - up * 34, 2.4 * (1 - up * 0.6)), '#D9A6FF', `opacity="${(1 - up * 0.8).toFixed(2)}"`)
  }).join('')
  return glow + figure(heap, { out: 2 }) + sparks
}

export const pictures = { embers: { box: [-60, -54, 120, 74], frames: frames([0, 0.2, 0.4, 0.6, 0.8], embers) } }
