// The boughs in the blue morning: an aqueduct of the giants strides through the jungle. One of its arches has fallen, and
// the river with it.
import { bower, liana } from '#kit/jungle.js'
import { common, curve, dice, edge, minus, path, soft, stroke } from '#kit/lib.js'
import { jungle } from '../backdrop.js'

const [rim, lit, dark, deep] = ['#FFF6D6', '#E9D5A2', '#9DB2A0', '#6F9290']

/** From one tree to the next. Its pillars stand at `at`; the arch after the second one is gone. */
function aqueduct(top, at) {
  const r = dice(7)
  const [left, right] = [at[0] - 70, at.at(-1) + 70]
  const pillar = (x, foot = 730) => soft([[x - 25, top + 40], [x + 25, top + 40], [x + 34, foot], [x - 34, foot]], 3)
  const arch = (a, b) => curve([[a + 25, top + 210, 'c'], [a + 30, top + 130], [(a + b) / 2, top + 62], [b - 30, top + 130], [b - 25, top + 210, 'c']])
  const half = (x, way) => curve([[x - way * 20, top, 'c'], [x + way * 58, top + 2, 'c'], [x + way * 50, top + 26], [x + way * 62, top + 40], [x + way * 44, top + 62], [x + way * 38, top + 96, 'c'], [x + way * 26, top + 170, 'c'], [x - way * 20, top + 170, 'c']])
  const whole = (a, b) => minus(soft([[a - 25, top], [b + 25, top], [b + 25, top + 210], [a - 25, top + 210]], 3), arch(a, b))
  const stone = (d) => path(d, lit) + path(edge(d, -12, -7), dark) + path(edge(d, 2.6, 3), rim)
  const courses = (x) => [0, 1, 2, 3, 4, 5, 6, 7].map((i) => `M${(x - 20 + r(0, 14)).toFixed(0)} ${top + 240 + i * 44}h${r(12, 24).toFixed(0)}`).join('')
  const [a, b, c, d] = at
  const mid = (b + c) / 2
  const fall = curve([[b + 40, top + 12, 'c'], [b + 62, top + 8], [b + 84, top + 26, 'c'], [b + 92, top + 120], [b + 102, top + 260], [b + 124, 720, 'c'], [b + 8, 720, 'c'], [b + 26, top + 260], [b + 34, top + 120]])
  const streak = (x, from, to, w) => curve([[x, top + from, 'c'], [x + w + 4, top + (from + to) / 2], [x + 8, top + to, 'c'], [x - w * 0.4 + 4, top + (from + to) / 2]])
  const green = (list) => list.map(([x, y, w, h, seed]) => bower(x, top + y, w, h, seed, '#7FB4A0', '#CFE3C2', '#5A9C98')).join('')
  return (
    stone(whole(left - 30, a)) + stone(whole(a, b)) + stone(whole(c, d)) + stone(whole(d, right + 30)) + stone(half(b, 1)) + stone(half(c, -1)) +
    at.map((x) => stone(pillar(x)) + stroke(courses(x), deep, 2.6, 'opacity=".4"')).join('') +
    stone(soft([[left - 60, top - 12], [b + 52, top - 12], [b + 44, top + 12], [left - 60, top + 12]], 3)) + stone(soft([[c - 48, top - 12], [right + 60, top - 12], [right + 60, top + 12], [c - 56, top + 12]], 3)) +
    path(fall, '#FBFCF4') + [[b + 50, 40, 250, 5], [b + 66, 30, 300, 6], [b + 80, 90, 330, 5], [b + 42, 190, 380, 6], [b + 92, 260, 420, 6]].map((one) => path(common(fall, streak(...one)), '#C4DEE4')).join('') +
    stone(soft([[mid + 14, 640], [mid + 78, 618], [mid + 96, 676], [mid + 30, 700]], 5)) +
    liana([a - 40, top + 6], [a + 50, top + 10], 60, 5, '#6AA596') + liana([d - 30, top + 8], [d + 6, top + 150], 0, 5, '#6AA596') +
    green([[a + 10, -2, 110, 34, 3], [c + 14, 0, 92, 30, 6], [d + 66, -4, 80, 26, 2], [b - 44, 6, 70, 24, 8]])
  )
}

/** Cool and clear: the sun isn't in the leaves yet. */
export const layers = jungle(aqueduct(262, [330, 500, 720, 890]), ['#FFFFFF', '#EAF6FF', '#C3E0F2', '#92BFDC', '#6A9FC4'])
