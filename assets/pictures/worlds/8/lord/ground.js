// Quilted padding behind a rail, as around a ball park. Shots sink into it.
import { ground } from '#kit/ground.js'
import { circle, edge, figure, path, soft, stroke } from '#kit/lib.js'
import { banded, petrol, } from '#kit/steel.js'

const T = 64

const pad = { cushion: '#37787E', lit: '#5A9C9B', dark: '#2D666F', deep: '#275A65', line: '#143545' }
function quilt() {
  const one = ([x, y]) => {
    const d = soft([[x, y - 31], [x + 31, y], [x, y + 31], [x - 31, y]], 7)
    return path(d, pad.cushion) + path(edge(d, -3, -3.6), pad.dark) + path(edge(d, 2, 2.4), pad.lit)
  }
  const corners = [[0, 32], [64, 32], [32, 0], [32, 64]]
  return [[0, 0], [64, 0], [0, 64], [64, 64], [32, 32]].map(one).join('') + path(corners.map(([x, y]) => circle(x, y, 4.4)).join(''), pad.line) + path(corners.map(([x, y]) => circle(x - 0.6, y - 0.8, 3)).join(''), pad.lit)
}
function rail(_kind, left, right) {
  const from = left ? 1.8 : -8
  const to = right ? T - 1.8 : T + 8
  const sides = (left === 'open' ? `M5 12V${T + 2}` : '') + (right === 'open' ? `M${T - 5} 12V${T + 2}` : '')
  const seam = [8, 24, 40, 56].map((x) => `M${x - 3} 9l3 3l3 -3`).join('')
  return (sides && stroke(sides, pad.line, 4)) + figure([{ d: soft([[from, 2, 7], [to, 2, 7], [to, 19, 7], [from, 19, 7]], 7), c: ['#FFF6DC', '#E9D3B4', '#BF9F8B', pad.line], shade: 4.4, rim: 3.6, out: 1.8, on: stroke(seam, '#D8604E', 2.2) }])
}
const padded = banded(ground(pad, [quilt(), quilt()], rail), petrol)

export const pictures = { padGround: padded }
