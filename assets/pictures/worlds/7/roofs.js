// The ground of the city without light: wet roofs over dark houses, girders, vents, and broken neon at the bottom of pits.
// Everything on which the player can stand has an upper edge that shines in the rain.
import { pit } from '#kit/danger.js'
import { covered, ground } from '#kit/ground.js'
import { circle, common, curve, figure, move, path, soft, still, stroke } from '#kit/lib.js'
import { n } from '#kit/night.js'

const T = 64
const wall = { sun: '#5A78C8', warm: '#2C3A80', mid: '#222D6A', layer: '#1E2660', deep: '#191F52', lit: '#34468E', dark: '#12163E', line: '#080B28' }
// Two rows of round tiles, 32 px wide; the lower row hangs over the wall.
const fringe = [[16, 15, 'c'], [32, 26], [48, 15, 'c']]
const eaves = covered(wall, { tones: n.tile, low: 26, end: 28, fringe: { left: fringe, 1: fringe, 2: fringe, alone: fringe, right: fringe } })
function roof(kind, left, right) {
  const [a, b] = [left ? 8 : -4, right ? T - 8 : T + 4]
  const first = left ? 'M16 15Q29 15 32 7' : 'M0 7Q3 15 16 15Q29 15 32 7'
  const second = right ? 'M32 7Q35 15 48 15' : 'M32 7Q35 15 48 15Q61 15 64 7'
  const glints = [0, 32].map((x) => (x || !left ? `M${x + 7} 10.6Q${x + 10} 12 ${x + 13} 12` : '') + (x && right ? '' : `M${x + 21} 20Q${x + 24} 22.4 ${x + 28} 22.6`)).join('')
  const lamplight = left || right ? '' : stroke('M22 8.6H34M40 8.6H44', '#FFC27A', 2)
  return eaves(kind, left, right) + stroke(first + second, n.tile[3], 2) + stroke(glints, '#A9C8F8', 2) + stroke(`M${a} 4.6H${b}`, '#EAF6FF', 3) + lamplight
}

/** A house's front: courses that run on from tile to tile, and now and then a window with a candle behind it. */
const courses = stroke('M-2 16H14M30 16H46M-2 48H6M22 48H40M54 48H66', wall.layer, 3)
const candle = path(soft([[19, 31], [45, 31], [45, 57], [19, 57]], 3), wall.dark) + path('M23 35H41V54H23Z', '#4A3560') + path('M23 54V46Q32 36 41 46V54Z', '#7A4A62') + path(circle(32, 49, 3.6, 5), '#D08A58') + stroke('M32 35V54M23 44H41', wall.dark, 2.4) + path('M16 56H48V60H16Z', wall.warm)
const roofs = ground(wall, [courses, courses + candle], roof)

// A girder, its upper flange worn bright.
function girder() {
  const web = soft([[-80, -12], [80, -12], [80, 7], [-80, 7]], 2)
  const holes = [-60, -30, 0, 30, 60].map((x) => path(circle(x, -1, 4.4), n.steel[3])).join('')
  const flange = (y, h, x = 84) => ({ d: soft([[-x, y], [x, y], [x, y + h], [-x, y + h]], 2.4), c: n.steel, shade: 2, rim: 3 })
  return figure([{ d: web, c: [n.steel[2], '#5266A6', '#3A4A84', n.steel[3]], shade: 4, rim: 0, on: holes }, flange(5, 6, 82), flange(-16, 8)])
}

// A vent of zinc sheet, its mouth dented. Origin in the middle; 100 px high.
function vent() {
  const shaft = soft([[-31, -22], [31, -22], [31, 50], [-31, 50]], 1)
  const mouth = curve([[-42, -47, 'c'], [-12, -48, 'c'], [-4, -43], [6, -48, 'c'], [42, -47, 'c'], [43, -40], [37, -31], [33, -20], [33, -12, 'c'], [0, -9], [-33, -12, 'c'], [-33, -20], [-37, -31], [-43, -40]])
  const ring = (y) => ({ d: soft([[-35, y], [35, y], [35, y + 9], [-35, y + 9]], 3), c: n.zinc, shade: 3, rim: 2.6, on: [-26, 0, 26].map((x) => path(circle(x, y + 4.6, 1.7), n.zinc[3])).join('') })
  const slots = [12, 20].map((y) => stroke(`M-14 ${y}H16`, n.zinc[3], 3.4)).join('')
  return figure([
    { d: shaft, c: n.zinc, shade: 12, rim: 6, on: path(common(shaft, 'M-40 -12H40V0Q0 5 -40 0Z'), n.zinc[2]) + slots },
    ring(30),
    { d: mouth, c: n.zinc, shade: 9, rim: 5, on: stroke('M-36 -36Q0 -31 36 -36', n.zinc[2], 2.2) + stroke('M20 -47l-3 9l5 6', n.zinc[2], 2.6) },
  ])
}

/** The bottom of a pit: splinters of glass in black water. */
function splinters() {
  const shard = (x, y, r, h) => move(soft([[-6, 14], [6, 14], [4, -h * 0.5], [1, -h, 0.6], [-5, -h * 0.62]], 1), { x, y, r })
  const all = [-128, 0, 128].flatMap((dx) => [[6, 26, -18, 34], [30, 28, 10, 26], [64, 26, -8, 36], [92, 28, 16, 30], [116, 27, -4, 24]].map(([x, ...rest]) => ({ d: shard(x + dx, ...rest), c: ['#A9B4F0', '#5C62B0', '#454A92', wall.line], shade: 2, rim: 2.4 })))
  const wave = (y, a) => `M-10 ${y}${`q8 ${-a} 16 0t16 0`.repeat(5)}V130H-10Z`
  return figure(all, { out: 2 }) + path(wave(34, 4), '#3C4088') + path(wave(40, 4), '#23265E') + path(wave(60, 3), '#161940')
}

export const pictures = {
  TiledGrassPlatform: roofs,
  Platform: { box: [-88, -22, 176, 38], frames: still(girder()), slice: [28, 0, 28, 0], fits: [-84, -16, 84, 11] },
  tubo: { box: [-50, -54, 100, 110], frames: still(vent()), slice: [0, 59, 0, 24], fits: [-40, -48, 40, 50] },
  killgground: pit(splinters(), '#D9C8F4'),
}
