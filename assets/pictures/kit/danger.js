// Signs that every world shares. What kills is black, with white-edged thorns, and a white-hot crack snaps across it
// like a jaw. What balls can't hurt wears a plate of steel, and two streaks of light run over it. What a ball breaks has
// the print of one. And a foe that mustn't be stepped on wears a wreath of pink thorns.
import { circle, common, curve, edge, figure, frames, group, move, path, shape, soft, stroke } from './lib.js'
import { c } from './palette.js'

/** The black of all things that kill; nothing else has it. */
export const coal = ['#6B4E74', '#22132E', '#150A1F', '#0D0516']

/** Lengths of four teeth in a row: no two are alike. */
const rough = [1, 0.78, 1.12, 0.88]

/**
 * The white-hot crack: teeth from one x to another, pointed at both ends. snap: the teeth point the other way; every loop
 * should have frames with and without it. hot: the thing's own colour, which glows around the white. bed: the width of a
 * black band under it, for things that aren't black.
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
export const ember = (snap) => ({
  d: curve([[-52, 34, 'c'], [-52, 20], [-38, 11], [-14, 14], [12, 9], [36, 12], [49, 17], [53, 34, 'c']]),
  c: coal, shade: 0, rim: 2.4, on: crack(-45, 45, 23, { high: 9, wide: 5.4, snap }),
})

/** A thorn of all that kills: black, with a white edge. Its foot is at x, y. */
export const thorn = (x, y, high, lean, r = 0) => ({
  d: move(curve([[-9, 6, 'c'], [-6, -high * 0.4], [lean, -high, 'c'], [5.4 + lean * 0.2, -high * 0.34], [9, 6, 'c']]), { x, y, r }),
  c: ['#FFFFFF', ...coal.slice(1)], shade: 0, rim: 3,
})

/**
 * The black jaw with thorns that waits in every pit, 128 px wide. It fits into the 40 px of a pit that are always seen.
 * light: the colour of a rim around it, for pits that are as dark as the jaw.
 */
export function jaw(snap, light) {
  const crown = [[18, 17, -9], [38, 28, -6], [59, 20, 0], [80, 31, 6], [102, 21, 9]]
  const parts = [
    ...crown.map(([x, high, lean]) => thorn(x, 18, high + (snap ? 3 : 0), lean)),
    {
      d: curve([[3, 27, 'c'], [20, 15], [52, 13], [86, 16], [110, 13], [125, 25, 'c'], [106, 39], [70, 42], [26, 40]]),
      c: coal, shade: 0, rim: 2.4, on: crack(13, 115, 27, { high: 11, tooth: 10.2, snap }),
    },
  ]
  return (light ? parts.map(({ d }) => stroke(d, light, 7)).join('') : '') + figure(parts, { out: light ? 1 : 2 })
}

/** The bottom of a pit, seamless from side to side: the jaw, and behind it a bed of the world's own, 128 px wide and high. */
export const pit = (bed, light) => ({
  box: [0, -18, 128, 146],
  frames: frames([false, true], (snap) => `<svg y="-18" width="128" height="146" viewBox="0 -18 128 146">${bed}${jaw(snap, light)}</svg>`),
  slice: [0, 144, 0, 0],
  fits: [6, 0, 122, 128],
})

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

/** The print of a ball around 0,0, in boards of these tones that have split. */
export function print([lit, , shade, line]) {
  const dent = circle(0, 0, 21)
  const splits = stroke('M20 -12L30 -18M22 4H33M-20 12L-30 18M-22 -4H-33M4 21L6 31M-4 -21L-6 -31', line, 2.6)
  return splits + path(dent, shade) + path(edge(dent, 3.4, 4), line) + path(edge(dent, -2, -2.4), lit) + stroke('M-13 -14Q-5 0 -13 14M13 -14Q5 0 13 14', line, 2.4)
}

/** The tones of the vine that a wreath is wound of. */
export const vine = ['#B9628F', '#78305D', '#57234A', '#351433']
/** A thorn of a wreath, its foot at x, y. */
export const spike = (x, y, r, s = 1) => ({ d: move(soft([[-5.6, 3], [5.6, 3], [0.6, -17, 0.8]], 1), { x, y, r, s }), c: c.pink, rim: 2, shade: 2, out: 2 })

const heart = curve([[0, 17, 'c'], [-12, 7], [-19, -4], [-16, -14], [-8, -16.5], [0, -10, 'c'], [8, -16.5], [16, -14], [19, -4], [12, 7]])
/** On signs: a touch of this thing ends the run, however much life is left. */
export const brokenHeart = (at) =>
  group(stroke(heart, c.cream[1], 6) + path(heart, '#C9573F') + stroke('M0 -12.7L-5.4 -3.6L4.5 1.8L-3.6 9L0.9 18.2', c.cream[1], 4), { s: 1.1, ...at })
