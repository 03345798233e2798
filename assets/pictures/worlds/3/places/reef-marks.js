// Scenery of the reef: piles of flat stones, with one stone for each hop that follows, and three landmarks.
// Origin at the foot.
import { antlers, beam, canvas, drift, glass, grass, ivory, lilac, part, rock, rope, timber } from '#kit/flotsam.js'
import { circle, common, curve, limb, minus, move, named, path, soft, spark, stroke, turn } from '#kit/lib.js'

const stoneTones = [rock, lilac, ivory, glass]

/** Flat stones, the largest at the foot. */
function pile(count) {
  const stones = Array.from({ length: count }, (_, i) => {
    const wide = 33 - (i * 20) / Math.max(count, 4)
    const lean = [0, 4, -3, 5, -4, 3, -1][i]
    const d = curve([[-wide, -7], [-wide * 0.6, -13], [wide * 0.3, -14], [wide * 0.95, -9], [wide, -4], [wide * 0.5, 1], [-wide * 0.6, 1]])
    return part(move(d, { x: lean, y: -i * 12.6, r: lean * 0.7 }), stoneTones[i % 4], { shade: 4, rim: 2.6 })
  })
  return [stones, drift(-20, 26, 6)]
}

/** A shell as large as a boat, and what it guards. */
const pearl = (() => {
  const rim = [[-118, -52, 'c'], [-126, -104], [-100, -134], [-84, -166], [-52, -172], [-28, -196], [4, -190], [34, -200], [58, -176], [90, -168], [104, -136], [126, -108], [118, -52, 'c']]
  const ribs = [[-100, -122], [-70, -160], [-26, -186], [18, -188], [64, -168], [98, -126]].map(([x, y]) => `M${x * 0.24} -46Q${x * 0.72} ${y * 0.54} ${x} ${y}`).join('')
  const lower = curve([[-122, -54, 'c'], [-84, -42], [-52, -54], [-18, -40], [18, -54], [52, -40], [84, -54], [122, -52, 'c'], [104, -14], [44, 2], [-44, 2], [-102, -14]])
  return [
    part(curve([...rim, [0, -30]]), lilac, { shade: 9, rim: 5, on: path(circle(0, -70, 74, 62), lilac[0], 'opacity=".45"') + stroke(ribs, lilac[2], 3.4) }),
    part(circle(2, -66, 30), ['#FFFFFF', '#FFF8EC', '#E9D3DC', '#93868A'], { shade: 7, rim: 5, on: path(circle(-8, -77, 7, 5), '#FFFFFF') }),
    part(lower, ivory, { shade: 7, rim: 4, on: stroke('M-70 -8L-82 -38M-34 -3L-38 -42M2 -2L2 -40M38 -3L42 -38M72 -9L84 -40', ivory[2], 3) }),
    { svg: spark(44, -104, 13) + spark(-40, -92, 8) },
    drift(-96, 50, 15), drift(94, 44, 13), antlers(-134, 0.6, ivory, -8),
  ]
})()

const anchor = turn(
  [
    part(minus(circle(0, -150, 16), circle(0, -150, 8)), rope, { shade: 2, rim: 2 }),
    part(limb([[-66, -42], [-48, -14], [0, 0], [48, -14], [66, -42]], [7, 15, 19, 15, 7], 14), lilac, { shade: 5 }),
    part(soft([[-84, -36], [-66, -66], [-46, -38]], 4), lilac), part(soft([[84, -36], [66, -66], [46, -38]], 4), lilac),
    part(soft([[-7, -138], [7, -138], [10, 2], [-10, 2]], 4), lilac, { shade: 5 }),
    beam(-46, -116, 46, -116, 13),
  ],
  { r: 17, x: 6, y: -4 },
)

const lighthouse = (() => {
  const tower = soft([[-46, 1], [-29, -226], [29, -226], [46, 1]], 4)
  const band = (y) => path(common(tower, `M-60 ${y}Q0 ${y + 12} 60 ${y}V${y - 40}Q0 ${y - 28} -60 ${y - 40}Z`), lilac[1])
  const sill = soft([[-42, -238], [42, -238], [36, -222], [-36, -222]], 3)
  return [
    { svg: path(circle(0, -262, 84), '#FFF1B8', 'opacity=".2"') + path(circle(0, -262, 52), '#FFF1B8', 'opacity=".36"') },
    part(tower, canvas, { shade: 12, rim: 5, on: band(-20) + band(-100) + band(-180) + path(soft([[-9, -128], [9, -128], [9, -104], [-9, -104]], 8), lilac[3]) + path(soft([[-12, -34], [12, -34], [13, 2], [-13, 2]], 9), timber[2]) }),
    part(soft([[-22, -282], [22, -282], [22, -236], [-22, -236]], 3), ['#FFFFFF', '#FFF3C6', '#FBDD93', '#94785C'], { rim: 0, on: stroke('M-8 -282V-236M8 -282V-236', '#D9B877', 2.4) }),
    part(sill, timber, { shade: 3 }),
    part(curve([[-32, -280, 'c'], [-18, -302], [0, -312, 'c'], [18, -302], [32, -280, 'c']]), glass, { shade: 5 }),
    part(circle(0, -315, 5), canvas, { shade: 1 }),
    drift(-46, 54, 16), drift(52, 44, 14), grass(-78), grass(80, 0.8),
  ]
})()

export const pictures = {
  reefMarks: { box: [-150, -350, 300, 358], frames: named({ stone: pile(1), twoStones: pile(2), sevenStones: pile(7), pearl, anchor, lighthouse }) },
}
