// Where the floating islands end: rock that is held together with steel, for behind it there is only sky.
import { crease } from '#kit/cave.js'
import { levelEnd, slab } from '#kit/ends.js'
import { common, curve, path, soft, stroke } from '#kit/lib.js'
import { rivets, steel } from '#kit/steel.js'

const back = slab(110, 198, [[106, 100], [94, 46, 'c'], [130, 24], [176, 40, 'c'], [192, 100]])
const front = slab(3, 140, [[0, 116], [-16, 70], [-40, 30, 'c'], [-10, -2], [50, -16], [104, 6, 'c'], [128, 60], [139, 110]])
const creases = (d, list, tone) => path(common(d, list.map((one) => crease(...one)).join('')), tone)
const band = (y, x0, x1, tones) => ({ d: soft([[x0, y], [x1, y], [x1, y + 24], [x0, y + 24]], 4), c: tones, shade: 5, rim: 4, on: rivets(Array.from({ length: Math.floor((x1 - x0) / 28) }, (_, i) => [x0 + 15 + i * 28, y + 12]), 3, tones) })
const tips = (list) => list.map(([x, y], i) => (i % 2 ? [x, y] : [x, y, 'c']))
const top = curve([[-48, 22, 'c'], [-14, -14], [50, -32], [108, -10], [122, 18], ...tips([[112, 38], [102, 18], [90, 32], [76, 8], [60, 24], [46, 2], [28, 22], [14, 4], [-4, 28], [-16, 14], [-34, 40]])])
const behind = curve([[96, 40, 'c'], [130, 10], [180, 28], [200, 58], ...tips([[188, 74], [176, 52], [160, 64], [144, 40], [126, 54], [112, 42]])])
const bloom = 'M-12 2h.1M-4 6h.1M26 -10h.1M34 -6h.1M66 -10h.1M72 -5h.1M94 6h.1'

/** Rock near and far, what grows or lies on it, and the bands round it: each in tones of its own. */
export const held = (rock, far, cover, bands) =>
  levelEnd([
    { d: back, c: far, shade: 10, rim: 4, on: creases(back, [[150, 60, 16, 90, 10], [170, 268, -6, 60, 8]], far[2]) + stroke('M168 178l-8 20l7 20', far[2], 3) },
    { d: behind, c: cover, shade: 5, rim: 4 },
    { d: front, c: rock, shade: 11, rim: 6, on: creases(front, [[0, 40, 34, 112, 14], [66, 20, 30, 120, 13], [34, 266, 8, 60, 9], [96, 262, -6, 60, 9]], rock[2]) + stroke('M34 176l12 14l-6 16M98 232l-10 14', rock[2], 3.2) },
    band(206, -4, 204, bands),
    { d: top, c: cover, shade: 6, rim: 5, on: stroke(bloom, cover[0], 5) },
  ])

const line = '#1E2F40'
export const pictures = {
  levelEnd: held(['#A9C0C6', '#587584', '#3D5868', line], ['#8CA3AC', '#4B6675', '#354E5D', line], ['#FFD9C9', '#D98891', '#A5607A', '#452843'], steel),
}
