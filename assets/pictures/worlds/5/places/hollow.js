// The rock behind a waterfall: wet, dark, and dug out by the river.
import { cave, crease, slices } from '#kit/cave.js'
import { circle, path, still, stroke } from '#kit/lib.js'

const worn = path(crease(66, 12, -46, 88, 18) + crease(172, 50, -40, 84, 14) + crease(108, 116, -50, 62, 12), '#28565C')
const drops = [[34, 62, 16], [92, 26, 22], [150, 96, 18], [60, 150, 14], [126, 164, 20]]
const trickles = stroke(drops.map(([x, y, l]) => `M${x} ${y}v${l}`).join(''), '#4E8C88', 2.6) + path(drops.map(([x, y, l]) => circle(x, y + l + 4, 3)).join(''), '#6FB0A4')

export const pictures = {
  hollow: { ...slices, frames: still(cave(['#7FB8A6', '#437C7B', '#366A6D', '#2F6065'], worn + trickles)) },
}
