// Scenery that carries the player: a dragon of paper lanterns on poles, clouds and cranes on threads. Origin: the middle
// of its back.
import { lobes, part } from '#kit/booths.js'
import { pale, threads, turf, wood } from '#kit/fair.js'
import { circle, common, curve, figure, frames, limb, named, path, soft, spark, still, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const firm = { out: 2.4, inner: 2 }
const cream = ['#FFFFFF', '#F6EAF4', '#C9B4DC', wood[3]]
const rose = ['#FFEAF2', '#E7A9C8', '#B77BAE', wood[3]]
const pole = (x) => part(soft([[x - 5, 40], [x + 5, 40], [x + 5, 372], [x - 5, 372]], 1), pale.timber, { shade: 3, rim: 2 })
/** The bellows between two lanterns, over which the player walks. rise: how much higher the next lantern is. */
const bellows = (from, to, rise = 0) => {
  const top = (x) => (-rise * (x - from)) / (to - from)
  const d = soft([[from, top(from)], [to, top(to)], [to, 50], [from, 50]], 0)
  const count = Math.round((to - from) / 18)
  const folds = Array.from({ length: count }, (_, i) => from + ((to - from) * (i + 0.5)) / count)
  return part(d, rose, { ...firm, shade: 6, rim: 4, on: folds.map((x) => stroke(`M${x} ${top(x) + 8}V46`, rose[2], 3)).join('') })
}
const pleats = (d, from, to) => {
  const lines = Array.from({ length: Math.floor((to - from) / 22) + 1 }, (_, i) => from + i * 22)
  return (
    path(common(d, lines.map((x) => `M${x} -9H${x + 11}V90H${x}Z`).join('')), turf[2], 'opacity=".28"') +
    path(common(d, circle((from + to) / 2, 44, (to - from) * 0.42, 22)), '#F3FFF2', 'opacity=".38"')
  )
}
const fringe = (x, w, count) => lobes(x, 60, w, count, 24, [cream, rose])

const trunk = (() => {
  const d = soft([[-112, 0, 12], [112, 0, 12], [118, 34, 16], [106, 68, 14], [-106, 68, 14], [-118, 34, 16]], 12)
  return [pole(0), bellows(106, 194), fringe(-98, 196, 7), part(d, turf, { ...firm, shade: 8, rim: 5, on: pleats(d, -106, 106) })]
})()

const head = (() => {
  const skull = curve([[-86, 0, 'c'], [104, 0, 'c'], [118, 30], [104, 72], [50, 92], [-20, 88], [-84, 96], [-140, 90], [-156, 64], [-138, 42], [-108, 34]])
  const jaw = curve([[-132, 88, 'c'], [-60, 92], [30, 84, 'c'], [20, 116], [-40, 124], [-104, 116]])
  const beard = [-96, -70, -44, -18].map((x, i) => part(soft([[x - 10, 112], [x + 12, 112], [x - 4, 150 + (i % 2) * 14]], 3), i % 2 ? rose : cream, { ...firm, shade: 3 }))
  const mane = [14, 36, 58, 78].map((y, i) => part(curve([[92, y - 14, 'c'], [126, y - 10], [152 - i * 5, y + 10, 'c'], [122, y + 12], [90, y + 14, 'c']]), i % 2 ? cream : rose, { ...firm, shade: 3 }))
  const tusk = part(curve([[-112, 84, 'c'], [-96, 84, 'c'], [-108, 108, 'c']]), cream, { ...firm, shade: 2 })
  const face =
    path(circle(-136, 58, 5, 4), wood[3]) + path(circle(-30, 62, 20, 11), '#F2A9C4', 'opacity=".7"') +
    path(circle(-48, 34, 17, 16), '#FFFFFF') + stroke(circle(-48, 34, 17, 16), wood[3], 2.4) + path(circle(-54, 37, 8, 9), wood[3]) + path(circle(-57, 33, 3), '#FFFFFF') +
    path('M-68 34Q-64 14 -46 15Q-30 17 -30 32Q-48 24 -68 34Z', turf[2]) + stroke('M-68 34Q-48 24 -30 32', wood[3], 3)
  return [pole(40), mane, bellows(98, 324, 20), beard, part(jaw, rose, { ...firm, shade: 6 }), tusk, part(skull, turf, { ...firm, shade: 9, rim: 5, on: path(common(skull, 'M20 -9H34V120H20ZM48 -9H62V120H48ZM76 -9H90V120H76Z'), turf[2], 'opacity=".28"') + face })]
})()

const tail = (() => {
  const d = curve([[-112, 0, 'c'], [124, 0, 'c'], [146, -16], [152, -52, 'c'], [170, -14], [150, 32], [92, 56], [0, 66], [-104, 66, 'c'], [-120, 34]])
  const tuft = [-24, 4, 30].map((lean, i) => part(curve([[144, -40, 'c'], [142 + lean * 0.6, -72], [156 + lean, -98, 'c'], [168 + lean * 0.5, -66], [164, -38, 'c']]), i % 2 ? cream : rose, { ...firm, shade: 3 }))
  return [pole(-20), fringe(-98, 150, 5), tuft, part(d, turf, { ...firm, shade: 8, rim: 5, on: pleats(d, -106, 70) })]
})()

const hung = (half) => threads((side, y) => `${side * half} ${2 - y * 330}`)
const cloud = (() => {
  const d = curve([[-80, 0, 'c'], [80, 0, 'c'], [92, 18], [72, 36], [50, 34], [28, 54], [-8, 52], [-24, 40], [-54, 48], [-74, 32], [-94, 20]])
  return [{ svg: hung(58) }, part(d, cream, { ...firm, shade: 9, rim: 4, on: stroke('M-50 22q12 12 26 2M10 26q14 12 30 -2', cream[2], 3) }), part(soft([[-82, -2], [82, -2], [82, 9], [-82, 9]], 4), turf, { ...firm, shade: 3, rim: 2 })]
})()

/** Folded from one sheet. */
const crane = (() => {
  const fold = (points, tones, more) => part(soft(points, 1.5), tones, { ...firm, shade: 4, ...more })
  return [
    { svg: hung(50) },
    fold([[30, 34], [122, -44], [84, 4]], rose), fold([[-30, 36], [-80, 6], [-120, -50], [-94, -58], [-20, 4]], rose), fold([[-122, -46], [-92, -59], [-146, -18]], cream, { shade: 2 }),
    fold([[-82, 0], [82, 0], [40, 38], [-36, 38]], cream, { on: path('M82 0L40 38H-2Z', cream[2], 'opacity=".7"') }),
    fold([[-46, 12], [44, 12], [18, 82]], turf, { on: path('M44 12L18 82L6 12Z', turf[2], 'opacity=".6"') }),
    fold([[-82, -2], [82, -2], [76, 8], [-76, 8]], turf, { shade: 2, rim: 2 }),
  ]
})()

const heat = [c.pink[1], '#FF9FB4', '#FFF3D6']
/** Cut from three sheets, one on the other; it flies to the left. */
const flame = (() => {
  const tongue = curve([[-20, 2, 'c'], [-8, -13], [8, -12], [30, -20, 'c'], [20, -7], [38, -2, 'c'], [22, 5], [32, 18, 'c'], [8, 14], [-8, 14]])
  return part(tongue, [c.pink[0], c.pink[1], c.pink[2], c.pink[3]], { ...firm, shade: 4, on: path(circle(0, 1, 13, 8), heat[1]) + path(circle(-4, 1, 8, 5), heat[2]) })
})()
/** The dragon's breath, from the tip of its muzzle: it fires, smokes, rests, and its mouth begins to glow. */
const breath = (() => {
  const glow = (far) => heat.map((fill, i) => path(limb([[far, 1], [far / 2, 4], [8, 1]], [3, 9 - i * 3, 13 - i * 4]), fill)).join('')
  const puff = (x, y, r) => part(circle(x, y, r, r * 0.86), cream, { ...firm, shade: r / 4, rim: r / 6 })
  const blast = turn([flame], { x: -34, s: 2 })
  return [
    glow(120) + figure(blast),
    glow(60) + figure([puff(-24, -8, 15), puff(-46, 2, 11)]),
    figure([puff(-34, -26, 10), puff(-52, -22, 7)]),
    figure([puff(-44, -46, 5)]),
    spark(-6, -2, 3, heat[2]),
    glow(30), glow(76), glow(120) + spark(-6, -4, 10, heat[2]),
  ]
})()

export const pictures = {
  carrier: { box: [-164, -330, 500, 704], frames: named({ head, trunk, tail, cloud, crane }) },
  dragonBreath: { box: [-100, -70, 230, 130], frames: frames(breath, (svg) => svg) },
  paperFlame: { box: [-26, -26, 70, 52], frames: still(figure([flame])) },
}
