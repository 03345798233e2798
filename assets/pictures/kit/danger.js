// Two signs that every world shares. What kills is black, and a white-hot crack snaps across it like a jaw. What balls
// can't hurt wears a plate of steel, and two streaks of light run over it.
import { common, curve, figure, path, shape, soft, stroke } from './lib.js'

/** The one black of all that kills. */
export const coal = ['#6B4E74', '#22132E', '#150A1F', '#0D0516']

/** No two teeth are as long. */
const rough = [1, 0.78, 1.12, 0.88]

/**
 * The crack: teeth from one x to another, pointed at both ends. snap: its teeth point the other way, so let it change
 * within every loop; hot: what it shines in, the thing's own colour; bed: how wide a black band lies under it, where
 * nothing else is black.
 */
export function crack(from, to, y, { high = 11, wide = 6, tooth = 11, snap = false, hot = '#FF8A3C', bed = 0 } = {}) {
  const count = Math.round((to - from) / tooth)
  const [upper, lower] = [[], []]
  const half = wide * 0.38 * Math.hypot(1, high / tooth) // steep teeth are as thick as flat ones
  for (let i = 0; i <= count; i++) {
    const isEnd = i === 0 || i === count
    const side = Boolean(i % 2) === Boolean(snap) ? 1 : -1
    const x = from + ((to - from) * i) / count - (isEnd ? 0 : side * tooth * 0.16)
    const middle = isEnd ? y : y + (side * high * rough[i & 3]) / 2
    upper.push([x, middle - (isEnd ? 0 : half)])
    lower.unshift([x, middle + (isEnd ? 0 : half)])
  }
  const d = soft([...upper, ...lower], 0.5)
  return (bed ? stroke(d, coal[1], bed) : '') + stroke(d, hot, wide * 0.9) + path(d, '#FFFFFF')
}

/** What fire stands on: part of a figure whose foot lies 34 px below its origin. */
export const ember = (snap, hot) => ({
  d: curve([[-52, 34, 'c'], [-52, 20], [-38, 11], [-14, 14], [12, 9], [36, 12], [49, 17], [53, 34, 'c']]),
  c: coal, shade: 0, rim: 2.4, on: crack(-45, 45, 23, { high: 9, wide: 5.4, snap, hot }),
})

/** What lies in wait in every pit, in the 40 px of it that are always seen: a black jaw every 128 px. */
export function jaws(snap, hot, width = 128) {
  const jaw = (x) => ({
    d: curve([[x - 61, 27, 'c'], [x - 44, 15], [x - 12, 13], [x + 22, 16], [x + 46, 13], [x + 61, 25, 'c'], [x + 42, 39], [x + 6, 42], [x - 38, 40]]),
    c: coal, shade: 0, rim: 2.4, on: crack(x - 51, x + 51, 27, { high: 11, tooth: 10.2, snap, hot }),
  })
  return figure(Array.from({ length: width / 128 }, (_, i) => jaw(i * 128 + 64)), { out: 2 })
}

const steel = ['#FFFFFF', '#A9C3D4', '#64839C', '#182639']
/** The plate, to be part of a figure. at: where its light is, 0 on the left .. 1 on the right. */
export function plate(d, at, { more = '', ...part } = {}) {
  const { x, y, width, height } = shape(d).bounds
  const streak = (from, wide) => {
    const [left, lean] = [x + width * at + from, height * 0.3]
    return common(d, soft([[left + lean, y - 1], [left + lean + wide, y - 1], [left - lean + wide, y + height + 1], [left - lean, y + height + 1]], 0))
  }
  return { d, c: steel, shade: 4, rim: 3, on: more + path(streak(0, 8) + streak(12, 3.4), '#FFFFFF'), ...part }
}
