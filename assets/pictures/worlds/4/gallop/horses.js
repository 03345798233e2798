// The carousel whose horses have run off. A saddle carries: it is as dark and as sharp as the ground. Origin of a horse
// in the middle of its saddle, of all else at the foot.
import { box, lobes, part } from '#kit/booths.js'
import { glowing, pale, turf, wood } from '#kit/fair.js'
import { circle, common, curve, figure, limb, minus, named, path, soft, still, stroke, turn } from '#kit/lib.js'

const coat = ['#FFFFFF', '#F1E6FB', '#BBA2DC', '#3A2560']
const far = ['#D5C3EC', '#B59CD8', '#9C82C6', '#3A2560']
const cloth = ['#FFE3EE', '#E58FBB', '#B8659F', '#3A2560']

/** Legs reach out and gather: hip, knee, ankle, toe, both ways. */
const hind = [[[-56, 16], [-80, 26], [-104, 34], [-122, 46]], [[-56, 18], [-60, 42], [-42, 56], [-46, 74]]]
const fore = [[[66, 14], [98, 14], [126, 22], [144, 34]], [[64, 16], [84, 38], [68, 56], [52, 58]]]
const between = (a, b, t) => a.map(([x, y], i) => [x + (b[i][0] - x) * t, y + (b[i][1] - y) * t])
const leg = ([out, drawn], t, dx = 0) => limb(between(out, drawn, t).map(([x, y]) => [x + dx, y]), [26, 16, 10, 13], 10)

/** t: 0 stretched out .. 1 gathered; sway: how mane and tail blow; way: 1 to the right, -1 to the left. */
function gallop([t, sway], way) {
  const trunk = curve([[-78, -4], [-36, -8], [24, -8], [72, -12], [90, 4], [82, 26], [44, 30], [0, 25], [-44, 32], [-76, 28], [-88, 12]])
  const neck = curve([[40, 4], [62, -22], [76, -46], [94, -58], [110, -52], [122, -36], [134, -22], [129, -12], [116, -12], [102, -24], [92, -26], [88, -6], [74, 18], [50, 22]])
  const ear = curve([[86, -54, 'c'], [86, -74, 'c'], [100, -57, 'c']])
  const mane = curve([[100, -62, 'c'], [84, -68], [66, -57 - sway], [52, -44], [36, -41 - sway], [24, -46 - sway * 2, 'c'], [31, -32], [24, -25 - sway, 'c'], [42, -16], [60, -18], [72, -36], [86, -46]])
  const tail = curve([[-50, 0, 'c'], [-70, -14 - sway], [-90, -12 - sway], [-106, 4 - sway], [-128, 0 - sway * 2, 'c'], [-114, 18 - sway], [-96, 18], [-102, 30 + sway, 'c'], [-78, 28], [-56, 18]])
  const blanket = [-60, -36, -12, 12, 36, 60].map((x, i) => ({ d: curve([[x - 12, 2, 'c'], [x + 12, 2, 'c'], [x + 12, 14, 'c'], [x, 24], [x - 12, 14, 'c']]), c: i % 2 ? turf : cloth, shade: 3, rim: 2 }))
  const board = { d: soft([[-108, -12], [108, -12], [104, 3], [-104, 3]], 5), c: wood, shade: 4, rim: 3, on: path([-80, -40, 0, 40, 80].map((x) => circle(x, -4, 2.6)).join(''), '#E9FFF3') }
  const eye = stroke('M107 -40q5 4 9 0', coat[3], 3)
  const body = [
    { d: tail, c: turf }, { d: leg(hind, 1 - t, 10), c: far, shade: 2, rim: 0 }, { d: leg(fore, 1 - t, -8), c: far, shade: 2, rim: 0 },
    { d: leg(hind, t), c: coat }, { d: leg(fore, t), c: coat }, { d: trunk, c: coat, shade: 6 }, { d: ear, c: coat, shade: 1, rim: 0 },
    { d: neck, c: coat, shade: 5, on: eye + path(circle(114, -28, 5), '#F2A9C4', 'opacity=".7"') }, { d: mane, c: turf, shade: 3 }, blanket, board,
  ]
  return figure(turn(body, { sx: way, sy: 1 }))
}

/** The flying carpet of a bad dream. t: 0 to 1, a wave runs through it. Where the player stands it stays flat. */
function carpet(t) {
  const wave = (x) => 4 * Math.sin((x / 96 + t) * Math.PI * 2)
  const at = Array.from({ length: 13 }, (_, i) => -108 + i * 18)
  const lower = at.toReversed().map((x) => [x, 5 + wave(x)])
  const rug = curve([[-108, -12, 'c'], [108, -12, 'c'], [108, 5 + wave(108), 'c'], ...lower.slice(1, -1), [-108, 5 + wave(-108), 'c']])
  const tassels = [-1, 1].flatMap((way) => [-7, 0].map((y) => ({ d: limb([[way * 106, y], [way * 118, y + 2 + wave(way * 118) / 2], [way * 129, y + 8 + wave(way * 129)]], [4, 6, 8]), c: cloth, shade: 2, rim: 0 })))
  const pattern = at.slice(1, -1).map((x) => soft([[x, -5 + wave(x) / 2], [x + 7, wave(x) / 2], [x, 5 + wave(x) / 2], [x - 7, wave(x) / 2]], 1)).join('')
  return figure([tassels, { d: rug, c: wood, shade: 3, rim: 0, on: path(common(rug, pattern), cloth[1]) }, { d: soft([[-109, -12], [109, -12], [108, -5], [-108, -5]], 3), c: turf, shade: 2, rim: 2 }])
}

/** A seat that rides up and down its pole: the moon, and a board on it. */
const moonseat = (() => {
  const boat = minus(circle(0, -14, 80, 68), circle(0, -40, 78, 58))
  const cheeks = path(circle(-24, 34, 5) + circle(26, 34, 5), '#F2A9C4', 'opacity=".7"')
  return figure([
    { d: boat, c: coat, shade: 6, on: cheeks + stroke('M-16 31q5 5 10 1M8 32q5 4 10 -1', coat[3], 3) },
    { d: soft([[-65, -12], [65, -12], [62, 3], [-62, 3]], 5), c: wood, shade: 4, rim: 3, on: path([-44, 0, 44].map((x) => circle(x, -4, 2.6)).join(''), '#E9FFF3') },
  ])
})()

/** The roof of the carousel, seen from the side: a floor above mirrors, lamps and a fringe. It repeats every 96 px. */
function canopy() {
  const frieze = soft([[-138, 6], [138, 6], [132, 50], [-132, 50]], 2)
  const mirrors = [-96, 0, 96].map((x) => ({ d: soft([[x - 24, 15], [x + 24, 15], [x + 24, 40], [x - 24, 40]], 11), c: ['#FFFFFF', '#D9F4F0', '#9CC8DC', wood[3]], shade: 3, rim: 0 }))
  const bulbs = [-48, 48].map((x, i) => ({ svg: path(circle(x, 28, 15), '#DFFFEE', `opacity="${i ? 0.16 : 0.5}"`) + path(circle(x, 28, 6.6), wood[3]) + path(circle(x, 28, 4.8), i ? '#A8DCCF' : '#FFFFFF') }))
  const fringe = Array.from({ length: 11 }, (_, i) => -132 + i * 24).map((x, i) => ({ d: curve([[x, 48, 'c'], [x + 24, 48, 'c'], [x + 24, 58, 'c'], [x + 12, 70], [x, 58, 'c']]), c: i % 2 ? turf : cloth, shade: 3, rim: 2 }))
  const floor = { d: soft([[-144, -12], [144, -12], [140, 8], [-140, 8]], 5), c: wood, shade: 4, rim: 3 }
  return figure([fringe, { d: frieze, c: ['#FFE3EE', '#D69CC4', '#A771AE', wood[3]], shade: 5 }, mirrors, bulbs, floor])
}

/**
 * Two barriers with a mint top to stand on: a tunnel between two posts, too low for riders, and a basket that hangs from
 * balloons. The tunnel's window shows the horse that runs through it.
 */
const pane = soft([[-42, -14], [42, -14], [42, 28], [-42, 28]], 9)
const beam = { d: minus(soft([[-55, -41], [55, -41], [55, 38], [36, 43], [-36, 43], [-55, 38]], 5), pane), c: wood, shade: 5, rim: 3 }
const glass = { svg: path(pane, wood[3], 'opacity=".22"') + stroke('M-30 14L-14 -6M-18 18L-2 -2', '#FFFFFF', 4, 'opacity=".5"') }
const cover = { d: curve([[-60, -43, 'c'], [60, -43, 'c'], [60, -30, 'c'], [48, -22], [36, -30, 'c'], [24, -20], [12, -30, 'c'], [0, -21], [-12, -30, 'c'], [-24, -20], [-36, -30, 'c'], [-48, -22], [-60, -30, 'c']]), c: turf, shade: 4, rim: 3 }
const archway = (() => {
  const post = (x) => {
    const shaft = box(x - 7, 30, 14, 230, 0)
    return part(shaft, pale.cream, { shade: 3, rim: 2, on: path(common(shaft, Array.from({ length: 7 }, (_, i) => soft([[x - 9, 62 + i * 34], [x + 9, 44 + i * 34], [x + 9, 58 + i * 34], [x - 9, 76 + i * 34]], 0)).join('')), pale.rose[1]) })
  }
  return figure([post(-46), post(46), glass, beam, cover])
})()
const basket = (() => {
  const woven = curve([[-54, -36, 'c'], [54, -36, 'c'], [50, 4], [36, 36], [0, 42], [-36, 36], [-50, 4]])
  const bands = [[-14, 49], [6, 46], [26, 38]].map(([y, w]) => `M${-w} ${y}Q0 ${y + 10} ${w} ${y}`).join('')
  const straps = [-36, -12, 12, 36].map((x) => `M${x} -30Q${x} 6 ${x * 0.78} 34`).join('')
  const tassel = (x) => part(curve([[x - 7, 34, 'c'], [x + 7, 34, 'c'], [x + 9, 50], [x, 58], [x - 9, 50]]), pale.mint, { shade: 3, rim: 2 })
  return figure([tassel(-30), tassel(0), tassel(30), { d: woven, c: wood, shade: 8, rim: 3, on: stroke(bands + straps, wood[2], 2.6) }, cover])
})()

/** The lower part of the carousel: the drum with its mirrors, and columns like sugar sticks. */
const HIGH = 330
const drum = (() => {
  const body = box(-110, -HIGH, 220, HIGH + 1, 0)
  const glass = [-70, 0, 70].map((x, i) => part(circle(x, -190, i === 1 ? 27 : 22, 92), ['#FFFFFF', '#FFF0EC', '#E8C7E2', pale.rose[3]], { shade: 5, rim: 0, on: stroke(`M${x - 10} -150L${x + 8} -232`, '#FFFFFF', 5, 'opacity=".9"') }))
  return [
    part(body, pale.rose, { shade: 10, on: path(common(body, [-110, -35, 35].map((x) => box(x, -HIGH, x === -35 ? 70 : 75, HIGH, 0)).filter((_, i) => i !== 1).join('')), pale.rose[2], 'opacity=".35"') }),
    glass, part(box(-118, -66, 236, 14, 3), pale.cream, { shade: 3 }), part(box(-122, -16, 244, 17, 3), pale.cream, { shade: 3 }),
    lobes(-112, -HIGH, 224, 8, 18, [pale.mint, pale.cream]), [-70, 0, 70].map((x) => glowing(x, -98, 10)),
  ]
})()
const column = (() => {
  const shaft = box(-11, -HIGH, 22, HIGH + 1, 0)
  const stripes = Array.from({ length: 9 }, (_, i) => soft([[-14, -i * 40], [14, -i * 40 - 22], [14, -i * 40 - 40], [-14, -i * 40 - 18]], 0)).join('')
  return [part(shaft, pale.cream, { on: path(common(shaft, stripes), pale.rose[1]) }), part(box(-17, -12, 34, 13, 3), pale.timber, { shade: 2 }), part(box(-17, -HIGH + 64, 34, 10, 3), pale.timber, { shade: 2 })]
})()

const beat = [[0, 0], [0.5, 3], [1, 5], [0.5, 2]]
/** The light stays where it is: only the shapes look the other way. */
const ways = [1, -1].flatMap((way, i) => beat.map((at, frame) => [`${i}.${frame}`, gallop(at, way)]))
export const pictures = {
  saddle: {
    box: [-166, -82, 332, 166], slice: [0, 0, 0, 0], fits: [-108, -12, 108, 12],
    frames: { ...Object.fromEntries(ways), ...Object.fromEntries(beat.map((_, i) => [`2.${i}`, carpet(i / beat.length)])) },
  },
  moonseat: { box: [-86, -46, 172, 108], slice: [0, 0, 0, 0], fits: [-65, -12, 65, 12], frames: still(moonseat) },
  canopy: { box: [-150, -18, 300, 96], slice: [54, 0, 54, 0], fits: [-144, -12, 144, 12], frames: still(canopy()) },
  archway: { box: [-66, -50, 132, 310], slice: [0, 0, 0, 0], fits: [-55, -43, 55, 43], frames: { '0.0': archway, basket } },
  carousel: { box: [-130, -340, 260, 346], density: 1.5, frames: named({ drum, column }) },
}
