// The skeletons' shot, drawn twice as large as it flies: a bone in a red-hot clasp, its two ends alike.
import { bone } from '#kit/bones.js'
import { curve, figure, frames, move, soft } from '#kit/lib.js'
import { rust } from '#kit/steel.js'

const whirl = (r) => {
  const d = curve([[-40, -30], [-22, -12], [22, -12], [40, -30], [60, -24], [64, -6], [56, 0], [64, 6], [60, 24], [40, 30], [22, 12], [-22, 12], [-40, 30], [-60, 24], [-64, 6], [-56, 0], [-64, -6], [-60, -24]])
  const clasp = soft([[-15, -17], [15, -17], [15, 17], [-15, 17]], 5)
  return figure([{ d: move(d, { r, s: 0.86 }), c: bone, shade: 7, rim: 6 }, { d: move(clasp, { r, s: 0.86 }), c: rust, shade: 6, rim: 5 }], { out: 6, inner: 5 })
}

export const pictures = { enemyshoot2: { box: [-75, -60, 150, 120], density: 1, frames: frames([0, 45, 90, 135], whirl) } }
