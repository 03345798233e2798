// Scenery that gives each level of the rope jungle a face. Origin at the foot.
import { ball, blade, cord, creeper, crown, fresh, hanging, lantern, leaf, orchid, part, plant, stone, timber, tuft } from '#kit/greenery.js'
import { circle, common, curve, group, limb, minus, move, named, path, soft, stroke, turn } from '#kit/lib.js'

const chevrons = (list, tone = stone[2], s = 1) => stroke(list.map(([x, y, r = 0]) => move('M-8 -5L0 4L8 -5', { x, y, r, s })).join(''), tone, 3.4)

/** A glove of stone as large as a house, and what it has caught. */
function glove() {
  const mitt = curve([[-56, -40], [-66, -78], [-62, -118], [-46, -142], [-34, -152], [-20, -146], [-14, -134, 'c'], [-6, -160], [10, -168], [24, -158], [26, -142, 'c'], [38, -158], [54, -158], [62, -142], [60, -122, 'c'], [74, -126], [84, -114], [80, -94], [66, -62], [50, -30], [44, -8, 'c'], [-44, -8, 'c']])
  const palm = curve([[-44, -66], [-34, -104], [0, -118], [38, -104], [50, -74], [34, -38], [-4, -28], [-34, -38]])
  const web = stroke('M-14 -134L-16 -112M26 -142L20 -116M60 -122L46 -102M-60 -74L-44 -70M-52 -112L-38 -98', stone[3], 3)
  return [
    plant(-70, 0, 56, 4, 5), plant(78, 0, 46, 6, 5),
    part(soft([[-74, 1], [-70, -16], [70, -16], [74, 1]], 4), stone, { shade: 4, on: chevrons([[-48, -8], [-16, -8], [16, -8], [48, -8]], stone[2], 0.7) }),
    part(mitt, stone, { shade: 9, rim: 5, on: path(palm, stone[2]) + path(minus(palm, move(palm, { x: -4, y: -5 })), '#CDBE90') + web }),
    ball(2, -74, 30, 24), hanging(-66, -112, 30, 34, 5), hanging(22, -152, 38, 26, 8), hanging(-38, -16, 46, 13, 3), tuft(-30, 0.8), tuft(40),
  ]
}

/** The hoop of a ball court on its pillar. */
function hoop() {
  const ring = minus(circle(0, -188, 62), circle(3, -187, 29))
  const inside = minus(circle(1, -188, 35), circle(3, -187, 29))
  const joints = [0, 45, 90, 135, 180, 225, 270, 315].map((a) => move('M31 0H62', { r: a + 10 })).join('')
  return [
    plant(-44, 0, 52, 2, 5),
    part(soft([[-30, 1], [-22, -122], [24, -122], [32, 1]], 4), stone, { shade: 8, rim: 4, on: chevrons([[1, -98], [1, -80], [1, -62]], stone[2], 1.2) + stroke('M-26 -44H28M-28 -20H30', stone[2], 2.6) }),
    part(soft([[-40, -136], [40, -136], [34, -118], [-34, -118]], 4), stone, { shade: 4 }),
    part(ring, stone, { shade: 8, rim: 4.4, on: path(inside, stone[3]) + group(stroke(joints, stone[2], 2.6), { y: -188 }) + chevrons([0, 45, 90, 135, 180, 225, 270, 315].map((a) => [Math.cos(((a + 32) * Math.PI) / 180) * 48, -188 + Math.sin(((a + 32) * Math.PI) / 180) * 48, a + 32]), stone[2], 0.74) }),
    hanging(-56, -218, 44, 40, 5), hanging(-18, -136, 34, 22, 7), creeper([[38, -168], [46, -130], [31, -84], [38, -40], [30, -8]]), tuft(36),
  ]
}

/** A tree as large as a tower: it leaves the view at the top. Somebody lives in it. */
const bark = ['#E3E6A6', '#95B587', '#6C9A83', '#48786F']
function tower() {
  const H = -860
  const trunk = curve([[-86, H, 'c'], [84, H, 'c'], [86, -680], [78, -480], [82, -320], [92, -200], [112, -96], [168, 2, 'c'], [122, -18], [94, 2, 'c'], [70, -20], [46, 2, 'c'], [-46, 2, 'c'], [-72, -18], [-98, 2, 'c'], [-122, -14], [-176, 2, 'c'], [-118, -92], [-94, -200], [-84, -330], [-80, -490], [-88, -690]])
  const shade = common(trunk, curve([[14, H, 'c'], [4, -690], [22, -520], [8, -400], [26, -280], [20, -170], [44, -80], [60, 4, 'c'], [190, 4, 'c'], [190, H, 'c']]))
  const fold = (x, y, x2, y2, w) => limb([[x, y], [x + (x2 - x) * 0.24, y + (y2 - y) * 0.5], [x2, y2]], [0.6, w, 0.6], 12)
  const folds = [[-46, -250, -98, -20, 10], [-14, -210, -36, -20, 9], [26, -230, 30, -20, 10], [58, -270, 96, -20, 11], [-50, -560, -46, -330, 8], [48, -600, 54, -380, 9], [10, -620, 4, -470, 7]].map((a) => fold(...a)).join('')
  const window = (x, y) => [part(soft([[x - 13, y + 17], [x - 13, y - 6, 12], [x, y - 21, 12], [x + 13, y - 6, 12], [x + 13, y + 17]], 4), timber, { shade: 2, rim: 2, on: path(soft([[x - 7.4, y + 12], [x - 7.4, y - 5, 7], [x, y - 14, 7], [x + 7.4, y - 5, 7], [x + 7.4, y + 12]], 2), '#FFF0B4') }), part(soft([[x - 18, y + 15], [x + 18, y + 15], [x + 15, y + 22], [x - 15, y + 22]], 2), timber, { shade: 2, rim: 2 })]
  const door = [part('M-24 0V-46Q-22 -74 2 -76Q26 -74 28 -46V0Z', timber, { on: path('M-16 0V-45Q-14 -66 2 -67Q18 -66 20 -45V0Z', '#FFF0B4') + path('M2 0V-67Q18 -66 20 -45V0Z', '#F8DC94') })]
  return [part(trunk, bark, { shade: 0, rim: 7, on: path(shade, bark[2]) + path(common(folds, shade), '#5C8C7D') + path(minus(folds, shade), '#7FA685') }), turn(door, { x: -2 }), window(-34, -180), window(44, -262), window(-22, -372), lantern(62, -150, 20), crown(-88, -300, 96, 34, 3), crown(96, -420, 90, 34, 6), crown(-96, -470, 70, 28, 9, fresh), plant(-130, 2, 64, 7, 5), plant(140, 2, 50, 3, 5), tuft(88, 1.1)]
}

const lost = [ball(0, -26, 29, -24), hanging(-22, -46, 32, 18, 6), plant(30, 1, 34, 5, 3), tuft(-28)]
const stele = [
  part(soft([[-22, 1, 2], [-26, -74, 4], [-4, -90, 12], [22, -78, 6], [24, 1, 2]], 5), stone, { shade: 7, rim: 4, on: path(minus(circle(-1, -60, 14), circle(0, -60, 6.6)), stone[2]) + chevrons([[0, -32], [0, -20], [0, -8]]) }),
  hanging(-26, -74, 24, 20, 3), tuft(-24, 0.8), tuft(26, 0.7),
]
const column = [
  part(soft([[-28, 1], [-28, -13], [28, -13], [28, 1]], 3), stone), part(soft([[-20, -12], [-19, -86], [-9, -96], [2, -84], [11, -100], [19, -92], [20, -12]], 3), stone, { shade: 6, rim: 4, on: stroke('M-19 -36H20M-19 -62H20', stone[2], 2.6) }),
  creeper([[16, -92], [8, -66], [15, -40], [5, -16]]), ball(50, -16, 18, 30), tuft(-32, 0.8),
]
const mushroom = (x, y, w, tones) => part(curve([[x - w * 0.5, y, 'c'], [x - w * 0.4, y - w * 0.34], [x, y - w * 0.46], [x + w * 0.42, y - w * 0.3], [x + w * 0.5, y, 'c'], [x, y + w * 0.08]]), tones, { shade: 3, rim: 2.4, on: path(circle(x - w * 0.12, y - w * 0.24, w * 0.07) + circle(x + w * 0.18, y - w * 0.15, w * 0.055), '#FFF8E2') })
const caps = ['#FFF0C4', '#E2B874', '#B98E64', '#80685C']
const log = [
  part(soft([[-58, -36, 8], [56, -40, 6], [60, 0, 6], [-58, 1, 8]], 6), timber, { shade: 7, rim: 4, on: stroke('M-34 -22Q-8 -16 14 -22M2 -10Q22 -6 38 -10', timber[2], 2.6) }),
  part(circle(-57, -17, 12, 18.5), ['#FFF1CC', '#EBD09C', '#EBD09C', timber[3]], { flat: true, on: stroke(circle(-56, -17, 6, 10), timber[2], 2) }),
  mushroom(-18, -38, 26, caps), mushroom(6, -42, 36, caps), mushroom(28, -38, 20, caps), hanging(-44, -36, 22, 14, 2), tuft(58), tuft(-66, 0.8),
]
const big = [plant(0, 1, 128, 6, 7), plant(6, 1, 74, 3, 5, fresh), orchid(-22, -62, 1.2, -12)]
const post = [part(soft([[-6, 1], [-5, -112], [5, -112], [7, 1]], 2), timber, { shade: 3 }), part(soft([[-9, -104], [40, -112], [40, -104], [-9, -95]], 3), timber, { shade: 2, rim: 2 }), lantern(33, -106, 12), part(limb([[-6, -60], [0, -54], [6, -60]], [6, 6, 6]), cord, { shade: 1, rim: 1 }), tuft(-12, 0.8)]

/** A house woven of straw on a long cord. */
const nest = [
  { svg: path(circle(0, -44, 50), '#FFF1B0', 'opacity=".22"') }, { svg: stroke('M0 -640V-96', leaf[3], 4) + [-140, -230, -330, -420, -520].map((y, i) => path(move('M0 0Q10 -7 17 2Q8 6 0 0Z', { y, sx: i % 2 ? 1 : -1 }), leaf[1])).join('') },
  part(curve([[0, -100, 'c'], [20, -82], [36, -50], [32, -16], [12, -1], [-14, -2], [-33, -18], [-36, -50], [-20, -82]]), ['#FFF0C0', '#DDB877', '#AE8860', '#775E54'], { shade: 7, rim: 4, on: stroke('M-20 -78Q2 -68 22 -78M-32 -58Q0 -46 34 -58M-31 -14Q0 -4 30 -14', '#B38D62', 2.6) + path(circle(-4, -34, 15, 17), '#8D6A56') + path(circle(-3, -32, 11, 13.6), '#FFF0B4') }),
  hanging(-18, -84, 36, 18, 4),
]
const reeds = [
  [[-26, 80, -7], [-12, 104, -3], [4, 92, 3], [20, 112, 6], [32, 74, 10]].map(([x, h, r]) => [blade(x, 2, h * 0.8, 5, r * 2.4, r), part(move(soft([[-1.4, 0], [1.4, 0], [1.4, -h], [-1.4, -h]], 0), { x, r }), leaf, { shade: 0, rim: 0, inner: 1 }), part(move(soft([[-4.6, -h + 4], [4.6, -h + 4], [4.6, -h - 20], [-4.6, -h - 20]], 4.6), { x, r }), timber, { shade: 2, rim: 2 })]),
  part(curve([[-48, 1, 'c'], [-40, -12], [-22, -14], [-8, 1, 'c']]), stone), part(curve([[6, 1, 'c'], [14, -10], [32, -12], [46, 1, 'c']]), stone),
]
const glowing = ['#F2FFE0', '#9FE3C2', '#5FB3A8', '#3D7A80']
/** A flower that hangs its head and shines. */
const shining = (x, h, way, s) => {
  const [tx, ty] = [x + way * 20 * s, -h + 18 * s]
  return [
    { svg: path(circle(tx, ty + 8 * s, 26 * s), '#C6FFDC', 'opacity=".2"') + path(circle(tx, ty + 8 * s, 17 * s), '#C6FFDC', 'opacity=".3"') },
    part(limb([[x, 1], [x - way * 3, -h * 0.6], [x + way * 9 * s, -h], [tx, ty]], [5, 4.4, 3.6, 3]), ['#DDF3DC', '#A2C9BE', '#7FAFA8', glowing[3]], { shade: 1, rim: 0 }),
    part(move(curve([[0, -4], [8, 2], [11, 20, 'c'], [4, 16], [0, 20, 'c'], [-4, 16], [-11, 20, 'c'], [-8, 2]]), { x: tx, y: ty, s }), glowing, { shade: 2.4, rim: 2 }),
  ]
}
const lamps = [shining(-20, 56, -1, 0.9), shining(18, 44, 1, 0.8), shining(0, 84, 1, 1.1), tuft(-24, 0.8), tuft(24, 0.7)]
/** What the slime has left behind: spilt jelly that still drips. */
const goo = ['#F6D9EE', '#C795C3', '#9A6DA3', '#6B4C7E']
const spilt = [part(curve([[-66, 1, 'c'], [-54, -10], [-34, -11], [-24, -26], [-4, -33], [16, -24], [24, -12], [46, -13], [66, 1, 'c']]), goo, { shade: 5, rim: 4, on: path(circle(-2, -17, 6) + circle(16, -12, 3.4) + circle(-26, -9, 3), '#E3BEDD') }), ball(34, -9, 11, 30)]

export const pictures = {
  scenery: { box: [-184, -862, 368, 870], frames: named({ glove: glove(), hoop: hoop(), tree: tower(), lostBall: lost, stele, column, log, plant: big, lantern: post, nest, reeds, lampflowers: lamps, jelly: spilt }) },
}
