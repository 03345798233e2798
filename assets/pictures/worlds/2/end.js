// Where the fire caves end: pillars of basalt, taller than any other.
import { levelEnd, slab } from '#kit/ends.js'
import { soft, stroke } from '#kit/lib.js'

const line = '#1D2338'
const faces = [['#7F92AE', '#55647F', '#3C465E', line], ['#7587A3', '#4B5973', '#363F56', line], ['#8799B4', '#5B6B87', '#414C66', line]]
const head = ['#F2F7F5', '#A8BCC8', '#7A90A8', line]
/** [left, right, height, how far it leans over, tone], back to front */
const pillars = [[160, 199, 66, 10, 1], [128, 166, 34, 16, 0], [92, 132, 6, 22, 2], [58, 98, -26, 28, 1], [26, 64, -8, 30, 0], [3, 36, 34, 26, 2]]

const pillar = ([x0, x1, y, lean, tone]) => {
  const d = slab(x0, x1, [[x0 - lean * 0.3, y + 60], [x0 - lean, y, 'c'], [x1 - lean, y, 'c'], [x1 - lean * 0.3, y + 60]])
  const mid = (x0 + x1) / 2 + 3
  const ridge = `M${mid} 344V160Q${mid - lean * 0.2} ${y + 60} ${mid - lean} ${y}`
  const [a, b] = [x0 - lean - 3, x1 - lean + 3]
  return [
    { d, c: faces[tone], shade: 8, rim: 4, on: stroke(ridge, faces[tone][2], 3) + stroke(`M${x0} ${190 + ((x0 * 7) % 50)}L${mid} ${196 + ((x0 * 7) % 50)}`, faces[tone][3], 2) },
    { d: soft([[a, y + 12, 4], [a + 4, y - 8, 4], [b - 6, y - 10, 4], [b, y + 8, 4], [(a + b) / 2, y + 18, 4]], 4), c: head, shade: 4, rim: 3.4 },
  ]
}
export const pictures = { levelEnd: levelEnd([pillars.map(pillar)]) }
