// Where the city without light ends: the front of a house whose people sleep, its shutters closed.
import { levelEnd } from '#kit/ends.js'
import { common, curve, path, soft, stroke } from '#kit/lib.js'
import { n } from '#kit/night.js'

const brick = ['#7C6BB4', '#41336F', '#2C2254', '#0B0926']
const shutter = ['#5F9AA8', '#2D5C78', '#1F4460', '#0B0926']

const front = curve([[4, 344, 'c'], [4, 160, 'c'], [2, 110], [-8, 40, 'c'], [196, 40, 'c'], [198, 160, 'c'], [198, 344, 'c']])
const bricks = path([[14, 116], [150, 104], [84, 146], [20, 176], [92, 186], [150, 176], [24, 244], [88, 238], [156, 248], [18, 284], [96, 300], [150, 322], [40, 326]].map(([x, y]) => soft([[x, y], [x + 30, y], [x + 30, y + 12], [x, y + 12]], 3)).join(''), '#54428A')
/** Closed for the night: only a line of light between its wings. */
const window = (x, y) => {
  const wing = (a) => ({ d: soft([[a, y], [a + 25, y], [a + 25, y + 56], [a, y + 56]], 3), c: shutter, shade: 4, rim: 3, on: stroke([14, 24, 34, 44].map((b) => `M${a + 6} ${y + b}H${a + 19}`).join(''), shutter[2], 3) })
  return [{ d: soft([[x - 5, y - 6], [x + 59, y - 6], [x + 59, y + 61], [x - 5, y + 61]], 3), c: [n.coping[2], '#2A2358', '#2A2358', brick[3]], shade: 0, rim: 0, on: path(`M${x + 24} ${y}h6v56h-6Z`, '#FFC98A') }, wing(x - 1), wing(x + 30)]
}
const roof = curve([[-46, 56, 'c'], [-22, 22], [6, -46, 'c'], [40, -52, 'c'], [170, -48, 'c'], [190, 10], [222, 56, 'c']])
/** Rows of round tiles: the lower edges of each. */
const row = (x, y) => Array.from({ length: 9 }, (_, i) => `M${x + i * 32} ${y}q3 18 16 18t16 -18v5q-4 18 -16 18t-16 -18Z`).join('')
const tiles = path(common(roof, row(-44, 4) + row(-28, -30)), n.tile[2])
const eaves = soft([[-50, 44], [226, 44], [226, 62], [-50, 62]], 6)

export const pictures = {
  levelEnd: levelEnd([
    { d: front, c: brick, shade: 10, rim: 5, on: bricks },
    window(30, 84), window(118, 84), window(30, 184), window(118, 184),
    { d: roof, c: n.tile, shade: 9, rim: 6, on: tiles },
    { d: eaves, c: n.coping, shade: 5, rim: 5 },
  ]),
}
