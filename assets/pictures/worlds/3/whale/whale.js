// The last island is a whale. Facing left, its mouth open; origin below its lip, 480 px under the crown of its head.
// What is solid of it are straight blocks: outline and mouth keep close to them.
import { beam, ivory, lilac, part, rope } from '#kit/flotsam.js'
import { circle, common, curve, edge, figure, frames, limb, minus, path, still, stroke, union } from '#kit/lib.js'
import { blush, eye, fold, hide } from '#kit/whale.js'

const throat = [ivory[0], ivory[1], fold]
const inside = { dark: '#5F3A68', rib: '#7C5283', tongue: '#C8688F', lit: '#E58FA9' }
const foam = ['#FFFFFF', '#F4FFFD', '#BFEDEA', '#6FBFC6']

/** What can be swum through: the mouth, and the way up to the blowhole. */
const cavity = curve([
  [-70, 30, 'c'], [-40, -60], [-6, -152, 'c'], [40, -160], [160, -162], [300, -164], [316, -176], [320, -210], [321, -330], [318, -474, 'c'],
  [442, -474, 'c'], [439, -330], [440, -180], [446, -90], [440, 30, 'c'],
])

function body() {
  const outline = curve([
    [-66, 30, 'c'], [-52, -20], [-30, -60], [-8, -150], [-16, -230], [-17, -330], [-9, -420], [8, -462], [40, -470, 'c'],
    [330, -470, 'c'], [440, -436, 'c'], [630, -432, 'c'], [650, -356, 'c'], [870, -352, 'c'], [890, -272, 'c'], [1170, -272, 'c'], [1216, -250], [1268, -170], [1330, -90], [1420, -40], [1500, 30, 'c'],
  ])
  const whole = minus(outline, cavity)
  const belly = common(whole, curve([[-80, 40, 'c'], [-60, -60], [120, -130], [420, -150], [700, -120], [1000, -60], [1250, 40, 'c']]))
  const folds = [0, 1, 2, 3].map((i) => `M${450 + i * 30} ${-128 + i * 32}Q${720} ${-120 + i * 34} ${1010 - i * 60} ${-46 + i * 22}`).join('')
  const ribs = [1, 2, 3, 4].map((i) => `M${30 + i * 68} -150Q${64 + i * 68} -80 ${34 + i * 68} 10`).join('')
  const rings = [0, 1, 2, 3, 4].map((i) => `M322 ${-440 + i * 56}Q380 ${-416 + i * 56} 438 ${-440 + i * 56}`).join('')
  const baleen = Array.from({ length: 15 }, (_, i) => curve([[6 + i * 20, -164, 'c'], [23 + i * 20, -164, 'c'], [19 + i * 20, -134 - (i % 3) * 5], [12 + i * 20, -128 - (i % 3) * 5]])).join('')
  const spots = [[60, -400, 9], [96, -412, 6], [76, -372, 5], [520, -330, 11], [556, -310, 7], [760, -270, 10], [724, -252, 6], [1010, -200, 9], [1044, -214, 6]]
  const marks =
    path(belly, throat[1]) + path(edge(belly, 4, 7), throat[0]) + stroke(folds, throat[2], 5) +
    // the smile, from the lip up to the cheek
    stroke('M-8 -152Q130 -176 236 -172Q290 -176 300 -214', hide[3], 5) + blush(300, -226) +
    spots.map(([x, y, r]) => path(circle(x, y, r, r * 0.8), hide[0], 'opacity=".7"')).join('') +
    // below the surface it takes the sea's colour
    path(common(whole, 'M-120 -184H1600V60H-120Z'), '#0F9DB4', 'opacity=".5"')
  // the dark begins a little behind the lip
  const gullet = common(cavity, curve([[20, -170, 'c'], [44, -110], [30, -50], [-10, 40, 'c'], [450, 40, 'c'], [450, -480, 'c'], [300, -480, 'c'], [300, -170, 'c']]))
  const tongue = curve([[-16, 30, 'c'], [2, -14], [60, -30], [150, -22], [250, -34], [330, 30, 'c']])
  const behind =
    path(gullet, inside.dark) + stroke(ribs, inside.rib, 13) + stroke(rings, inside.rib, 9) +
    path(tongue, inside.tongue) + path(edge(tongue, 3, 6), inside.lit) + path(baleen, throat[0]) + stroke(baleen, throat[2], 2)
  const flipper = curve([[560, -96, 'c'], [640, -112], [716, -70], [770, 6], [700, -4], [620, -30], [570, -58]])
  const jaw = curve([[-84, -34, 'c'], [-62, -30], [-30, -8], [40, -2], [200, 2], [330, 30, 'c'], [-60, 30, 'c'], [-82, 4]])
  return figure([{ svg: behind }, { d: jaw, c: hide, shade: 6, rim: 4 }, { d: whole, c: hide, shade: 14, rim: 8, on: marks }, { d: flipper, c: hide, shade: 10, rim: 5 }], { out: 4, inner: 3 })
}

/** t: how far the water has risen, 0..1. Its middle stays clear, so that a player who rides in it can be seen. */
function spout(t) {
  const streaks = [-1, 1].flatMap((way) =>
    Array.from({ length: 9 }, (_, i) => {
      const y = -((i + t) * 46)
      const x = way * (50 + 5 * Math.sin((i + t) * 2.4))
      return { d: limb([[x, y + 26], [x + way * 4, y], [x, y - 26]], [8, 17, 8]), c: foam, shade: 3, rim: 0, out: 1.6 }
    }),
  )
  const swell = Math.sin(t * Math.PI * 2)
  const crown = union(
    ...[[-84, -384, 22], [-58, -404, 28], [-24, -418, 28], [12, -422, 30], [46, -408, 29], [80, -386, 23], [-100, -356, 14], [98, -354, 15]].map(([x, y, r], i) =>
      circle(x, y + swell * (i % 2 ? 4 : -4), r + swell * (i % 2 ? 2 : -2)),
    ),
  )
  const drops = [[-128, -330], [-112, -430], [-40, -470], [30, -476], [118, -430], [132, -326]].map(([x, y], i) => {
    const fall = ((t + i * 0.37) % 1) * 40
    return { d: circle(x * (1 + fall / 400), y + fall, 7 - fall / 10), c: foam, shade: 1.4, rim: 0, out: 1.6 }
  })
  // above the hole it is a jet in the open
  const jet = { svg: path('M-52 -280Q-46 -350 -60 -400H60Q46 -350 52 -280Z', '#D9F7F5', 'opacity=".6"') }
  return figure([jet, streaks, { d: crown, c: foam, shade: 9, rim: 0, out: 2 }, drops])
}

/** The tail, which stands out of the sea: raised, or spread out so that it carries the player. */
function tail(isFlat) {
  const stem = [[30, -128], [16, -96], [32, 0], [58, 110], [78, 226, 'c']]
  const fluke = isFlat
    ? [[0, -222, 'c'], [40, -232], [110, -234], [172, -226, 'c'], [140, -194], [88, -156], ...stem]
    : [[0, -170, 'c'], [44, -206], [96, -226], [150, -232, 'c'], [132, -188], [84, -150], ...stem]
  const left = fluke.slice(1).reverse().map(([x, ...rest]) => [-x, ...rest])
  const bones = isFlat ? [-70, -174, -128, -208] : [-80, -170, -116, -206]
  const [a, b, c, d] = bones
  const on = stroke(`M0 -160Q-4 -110 0 -60M-30 -150Q${a} ${b} ${c} ${d}M30 -150Q${-a} ${b} ${-c} ${d}`, hide[2], 4)
  return figure([{ d: curve([...left, ...fluke]), c: hide, shade: 12, rim: 6, on }], { out: 4, inner: 3 })
}

/** The stilts of the village: two posts that reach down to the bed, and fish that hang between them. */
function stilts() {
  const post = (x) => beam(x, 130, x + (x < 0 ? 9 : -9), -230, 13)
  const cord = stroke('M-66 -176Q0 -140 66 -176', rope[2], 4)
  const fish = (x, y) => part(curve([[x, y, 'c'], [x + 9, y + 14], [x + 3, y + 32], [x + 10, y + 44, 'c'], [x, y + 39], [x - 10, y + 44, 'c'], [x - 3, y + 32], [x - 9, y + 14]]), lilac, { shade: 2, rim: 2 })
  return figure([{ svg: cord }, fish(-34, -163), fish(0, -157), fish(34, -163), beam(-70, -70, 70, -96, 8), post(-70), post(70)])
}

export const pictures = {
  stilts: { box: [-90, -240, 180, 380], frames: still(stilts()) },
  islandWhale: { box: [-100, -490, 1620, 530], frames: still(body()), density: 1 },
  whaleEye: { box: [-44, -60, 88, 100], frames: frames([0, 0.5, 1], eye) },
  whaleTail: { box: [-170, -250, 340, 484], frames: still(tail(false)) },
  'whaleTail flat': { box: [-190, -250, 380, 484], frames: still(tail(true)) },
  // the solid parts of the whale, behind its drawing
  whaleHide: { box: [0, 0, 64, 64], frames: still(path('M0 0H64V64H0Z', hide[1])) },
  spout: { box: [-160, -500, 320, 540], frames: frames([0, 0.25, 0.5, 0.75], spout), density: 1 },
}
