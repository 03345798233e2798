// Where the bed ends: all the pillows that he doesn't need, in a pile that is about to fall over.
import { levelEnd } from '#kit/ends.js'
import { common, curve, path, soft, stroke } from '#kit/lib.js'

const line = '#20245A'
const cases = [['#FFFFFF', '#DDDFF6', '#A7A8D8', line], ['#DCE6FF', '#98A6EA', '#6069BE', line], ['#E6FBF2', '#8CCFC6', '#5793AE', line], ['#F6E6FA', '#B79AD8', '#8468B0', line]]
const HIGH = 50

/** Four pillows that repeat in twos; from 160 up each lies a little further out. */
const pillow = (i) => {
  const y = 310 - i * HIGH
  const out = [0, 0, 0, 0, 7, 20, 36][i]
  const [a, b] = [5 - out, 195 - out * 0.8]
  const d = curve([[a - 4, y + 3], [a + 50, y + 1], [(a + b) / 2, y - 1], [b - 50, y + 1], [b + 4, y + 3], [b - 1, y + 25], [b + 4, y + 47], [b - 50, y + 49], [(a + b) / 2, y + 51], [a + 50, y + 49], [a - 4, y + 47], [a + 1, y + 25]])
  const tones = cases[(i % 2) + (i > 3 ? 2 : 0)]
  const stripes = i % 2 ? [40, 86, 132].map((x) => path(common(d, soft([[a + x, y - 4], [a + x + 18, y - 4], [a + x + 18, y + 60], [a + x, y + 60]], 0)), tones[0], 'opacity=".4"')).join('') : ''
  return { d, c: tones, shade: 8, rim: 5, on: stripes + stroke(`M${a + 8} ${y + 13}Q${a + 18} ${y + 19} ${a + 30} ${y + 18}M${b - 8} ${y + 36}Q${b - 20} ${y + 31} ${b - 32} ${y + 33}`, tones[2], 3) }
}
/** Somebody has punched the topmost one into shape. */
const top = curve([[-48, -2], [-44, -30], [-20, -44, 'c'], [10, -30], [56, -34], [104, -50, 'c'], [126, -34], [128, -8], [108, 10], [40, 14], [-30, 12]])

export const pictures = {
  pillowEnd: levelEnd([[0, 1, 2, 3, 4, 5, 6].map(pillow), { d: top, c: cases[0], shade: 9, rim: 5, on: stroke('M-18 -30Q-10 -18 8 -14M98 -36Q90 -22 70 -18', cases[0][2], 3) }]),
}
