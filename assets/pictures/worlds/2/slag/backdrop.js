// The slag heaps: here the giants kept their crates. One still hangs from the crane, and people live in the others.
import { svg, wrap } from '#kit/landscape.js'
import { circle, curve, limb, minus, move, path, soft } from '#kit/lib.js'
import { chain, farStone, from, layers as hall, lit } from '../backdrop.js'
import { box } from '../forge.js'

const part = (d, reach = 6) => path(d, 'url(#stone)') + lit(d, reach)

/** `size`: half its side. Its middle lies at x,y; Light falls out of its windows. */
function crate(x, y, size, r, windows = []) {
  const here = (d) => move(d, { x, y, r, s: size / 100 })
  const boards = box(-94, -94, 94, 94, 2)
  const gaps = [-58, -20, 20, 58].map((at) => box(at - 2, -84, at + 2, 84, 0)).join('')
  const brace = limb([[-80, 80], [80, -80]], [30, 30])
  const frame = minus(box(-104, -104, 104, 104, 5), box(-76, -76, 76, 76, 3))
  const light = windows.map(([a, b]) => box(a - 9, b - 12, a + 9, b + 12, 2)).join('')
  return part(here(boards), 3) + path(here(gaps), '#433E62', 'opacity=".4"') + part(here(brace), 5) + part(here(frame), 6) + (light && path(here(light), '#FFEBC4'))
}

const glow = (x, y, w) => path(circle(x, y, w, w * 0.075), '#FFF3D6', 'opacity=".8"')

/** What was poured away, layer upon layer, and a hut on top. */
function heap(x, y) {
  const here = (d) => move(d, { x, y })
  const layers = [
    [[-70, -196, 'c'], [-34, -224], [30, -226], [74, -196], [130, -120], [190, -30], [230, 30, 'c'], [-220, 30, 'c'], [-180, -40], [-120, -120]],
    [[-130, -104, 'c'], [-60, -134], [40, -112], [116, -130], [170, -58], [226, 30, 'c'], [-216, 30, 'c'], [-172, -50]],
    [[-184, -36, 'c'], [-110, -62], [-20, -36], [90, -58], [182, -34], [226, 30, 'c'], [-216, 30, 'c']],
  ]
  const hut = soft([[-20, -218], [-20, -250], [-29, -248], [2, -278], [33, -248], [24, -250], [24, -216]], 2) + box(12, -284, 19, -260, 1)
  return part(here(hut), 3) + path(here(box(-10, -244, -2, -233, 1) + box(7, -244, 15, -233, 1)), '#FFEBC4') + layers.map((points) => part(here(curve(points)), 8)).join('')
}

const yard =
  wrap(250, 190, (x) => glow(x, 566, 180) + crate(x - 20, 476, 100, 0, [[-38, -30], [0, 34]]) + crate(x + 8, 296, 74, 7, [[30, 20]])) +
  wrap(1040, 260, (x) => glow(x, 568, 230) + heap(x, 560)) +
  wrap(660, 150, (x) => chain(x, -40, 6, 0.9, 'url(#stone)') + part(limb([[x - 74, 246], [x, 150], [x + 74, 236]], [9, 12, 9]), 3) + crate(x, 316, 80, -6))

export const layers = hall.with(2, { ...hall[2], svg: svg(yard, farStone + from) })
