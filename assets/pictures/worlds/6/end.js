// Where the garden at war ends: its wall, and the hedge behind that leans over it.
import { levelEnd } from '#kit/ends.js'
import { circle, common, edge, move, path, soft, union } from '#kit/lib.js'
import { clipped } from '#kit/topiary.js'

const hedge = ['#F1F29A', '#A4BC3E', '#6F8D36', '#2D3A22']
const brick = ['#C98F8C', '#7E5068', '#583752', '#2E1C33']
const bricks = ['#8E5D70', '#9A6876', '#855568']

const wall = soft([[3, 60, 0], [198, 60, 0], [198, 346, 0], [3, 346, 0]], 0)
/** Courses of 25 px: four of them repeat. */
const stone = (x, y) => soft([[x + 1.6, y + 1.6], [x + 47, y + 1.6], [x + 47, y + 22], [x + 1.6, y + 22]], 4)
const courses = Array.from({ length: 12 }, (_, row) => [0, 1, 2, 3, 4].map((i) => {
  const d = common(wall, stone(i * 49 - (row % 2) * 24.5 + 3, 60 + row * 25))
  return path(d, bricks[(i + (row % 4) * 2) % 3]) + path(edge(d, -2, -3), brick[1]) + path(edge(d, 1.6, 1.8), '#B07F86')
}).join('')).join('')

const wave = clipped([[-44, 66], [-40, 22], [-10, -14], [40, -30], [110, -30], [176, -8], [212, 34], [214, 84], [180, 104], [140, 92], [104, 106], [66, 94], [30, 108], [0, 90], [-22, 98]], 15, 3, 0.26)
const tuft = edge(union(circle(-9, 2, 6, 5), circle(0, -1, 7, 6), circle(9, 2, 6, 5)), 0.6, -2.8)
const tufts = path(common(wave, [[-12, 24], [44, -4], [108, 2], [166, 26], [14, 58], [78, 36], [132, 58], [190, 66], [-18, 74], [56, 82], [98, 86], [164, 88]].map(([x, y]) => move(tuft, { x, y, s: 1.25 })).join('')), hedge[2])

export const pictures = {
  levelEnd: levelEnd([
    { d: wall, c: brick, shade: 0, rim: 0, on: courses + path(edge(wall, 5, 0), brick[0]) + path(edge(wall, -8, 0), brick[2], 'opacity=".5"') + path(common(wall, move(wave, { x: 3, y: 12 })), brick[3], 'opacity=".4"') },
    { d: wave, c: hedge, shade: 11, rim: 6, on: tufts },
  ]),
}
