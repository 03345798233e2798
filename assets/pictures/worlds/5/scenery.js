// Plants of the rope jungle, a sign, the trunk that players climb, the waterfall and the fireflies.
import { blade, cord, crown, fresh, hanging, leaf, orchid, part, plant, root, stone, timber, tuft } from '#kit/greenery.js'
import { circle, common, curve, figure, frames, limb, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

/** A tree on roots like walls, its crown hung with cords. Origin 112 px above the foot. */
function tree() {
  const trunk = curve([[-46, 112, 'c'], [-22, 92], [-13, 58], [-22, 18], [-14, -26], [0, -60, 'c'], [14, -58, 'c'], [4, -22], [-3, 16], [10, 54], [20, 90], [50, 112, 'c'], [24, 106], [8, 112, 'c'], [-8, 100], [-24, 112, 'c']])
  const folds = stroke('M-10 96Q-4 74 -6 52M8 100Q4 80 1 62M-14 30q5 6 4 14M-12 -8q4 5 2 12', timber[2], 2.6)
  const string = (x, y, l) => part(limb([[x, y], [x + 2, y + l * 0.5], [x - 1, y + l]], [3, 3, 2]), leaf, { shade: 0, rim: 0, inner: 1 })
  return figure([
    crown(44, -72, 116, 48, 8), root([[-14, 16], [-40, 2], [-62, -16]], [11, 8, 5]), root([[0, 6], [28, -10], [46, -34]], [10, 8, 5]),
    string(-84, -20, 56), string(92, -44, 70), string(70, -50, 40),
    part(trunk, timber, { shade: 6, rim: 4.4, on: folds }), crown(-68, -18, 100, 42, 3), crown(64, -40, 92, 38, 5), crown(-6, -62, 140, 56, 6, fresh),
  ])
}

const bush = figure([plant(-22, 20, 62, 3, 5), plant(26, 20, 56, 5, 5), plant(2, 20, 48, 8, 5, fresh), orchid(-16, -8, 1, -14), orchid(30, 0, 0.86, 12)])

/** Small things that break the line of the ground. Origin at the foot. */
const bits = {
  tuft: figure([tuft(0)]),
  flowers: stroke('M0 0Q-5 -14 -11 -22M0 0Q4 -16 8 -30', leaf[3], 2.4) + figure([blade(2, 1, 20, 5, 62, 5), blade(-2, 1, 18, 5, -60, -5), orchid(-11, -20, 0.8, -20), orchid(8, -29, 0.95, 10)]),
  stone: figure([part(curve([[-24, 1, 'c'], [-21, -12], [-8, -20], [9, -17], [20, -9], [25, 1, 'c']]), stone), hanging(-14, -17, 24, 9, 4)]),
  fence: (() => {
    const post = (x, h, r) => part(move(soft([[-5, 1], [-5, -h], [0, -h - 5], [5, -h], [5, 1]], 2), { x, r }), timber, { shade: 2.6, rim: 2.4 })
    const sag = (y) => part(limb([[-42, y], [-20, y + 9], [0, y], [20, y + 9], [42, y - 2]], [4.6, 4.6, 4.6], 20), cord, { shade: 1.4, rim: 1.4 })
    return figure([sag(-30), sag(-14), post(-40, 36, -3), post(0, 37, 2), post(40, 38, -1)])
  })(),
}

/** A sign with an arrow, for the way. Origin 44 px above the foot. */
const sign = figure([
  { d: soft([[-5, -8], [5, -8], [6, 44], [-6, 44]], 2), c: c.wood, shade: 3, rim: 2.4 },
  { d: soft([[-36, -36], [20, -38], [41, -21], [22, -4], [-34, -7], [-30, -21]], 4), c: c.wood, shade: 4, rim: 3.2, on: stroke('M-12 -21H16M7 -29L16 -21L7 -13', c.cream[1], 5.4) },
  { d: curve([[-38, -37, 'c'], [-24, -41], [-8, -39, 'c'], [-11, -31], [-16, -25, 'c'], [-21, -31], [-28, -19, 'c'], [-32, -30]]), c: ['#D6EF8C', '#56B062', '#2B7F5C', '#103A3A'], shade: 2, rim: 2.4 },
])

/** A trunk that is climbed: of any height, its scars every 32 px. Origin in the middle. */
function climbed() {
  const wood = ['#F2CC88', '#B98853', '#8A6149', '#4A323A']
  const trunk = curve([[-24, -60, 'c'], [24, -60, 'c'], [24, 34, 'c'], [27, 66], [44, 96, 'c'], [14, 88], [0, 97, 'c'], [-16, 88], [-46, 96, 'c'], [-27, 66], [-24, 34, 'c']])
  let scars = ''
  for (let y = -64; y < 84; y += 32) scars += `M-23 ${y}Q0 ${y + 11} 23 ${y}M-12 ${y + 21}l5 3l4 -2M7 ${y + 17}l6 2`
  return figure([crown(-22, -74, 96, 40, 4), { d: trunk, c: wood, shade: 8, rim: 4, out: 2.2, on: stroke(scars, wood[2], 3) }, crown(34, -58, 92, 36, 9), crown(-10, -52, 84, 34, 2, fresh)])
}

/** A waterfall of any size. Its strands run down: four steps of 32 px. */
function fall(i) {
  const side = (x, s) => Array.from({ length: 18 }, (_, n) => [x + s * (n % 2 ? 3.4 : 0), n * 32 - 64 + i * 32 - 128])
  const d = curve([[-40, -140, 'c'], [40, -140, 'c'], ...side(40, 1), [40, 420, 'c'], [-40, 420, 'c'], ...side(-40, -1).toReversed()])
  const strand = ([x, y, w, l, colour]) => [-256, -128, 0, 128, 256].map((dy) => path(move(curve([[0, 0, 'c'], [w, l * 0.4], [1, l, 'c'], [-w * 0.6, l * 0.5]]), { x, y: y + dy + i * 32 }), colour)).join('')
  const strands = [[-33, 30, 3.4, 70, '#C4E6D8'], [-17, 0, 5, 86, '#CDEBDD'], [-7, 52, 6, 98, '#FFFFFF'], [5, 20, 5, 80, '#C4E6D8'], [16, 84, 6, 92, '#FFFFFF'], [33, 66, 3.4, 78, '#C4E6D8']].map(strand).join('')
  const puffs = [[-42, 252, 12], [-24, 257, 15], [-2, 250, 18], [22, 257, 14], [42, 252, 12]].map(([x, y, r], n) => circle(x, y, r + 2.4 * Math.sin((i + n * 1.7) * 1.57)))
  const foam = union(...puffs)
  return `<svg x="-58" y="0" width="116" height="276" viewBox="-58 0 116 276">${path(common(d, 'M-60 -9H60V254H-60Z'), '#EAF7E6')}<clipPath id="f"><path d="M-42 -9H42V254H-42Z"/></clipPath><g clip-path="url(#f)">${strands}${stroke(d, '#93C8B8', 3)}</g>${path(foam, '#DDF1E2')}${path(common(foam, move(foam, { x: -2, y: -4 })), '#FBFFF6')}</svg>`
}

/** Lights that dance in the dusk. */
const lights = [[-50, -60, 0], [-16, -104, 0.4], [22, -44, 0.7], [48, -88, 0.2], [4, -18, 0.55]]
const dance = (t) =>
  lights
    .map(([x, y, from]) => {
      const a = (t + from) * Math.PI * 2
      const [u, v, k] = [x + 12 * Math.cos(a), y + 7 * Math.sin(a * 2), 0.7 + 0.3 * Math.sin(a + x)]
      return path(circle(u, v, 13 * k), '#F4F7A8', 'opacity=".3"') + path(circle(u, v, 6.4 * k), '#FAFBC4', 'opacity=".6"') + path(circle(u, v, 2.8), '#FFFFF0')
    })
    .join('')

export const pictures = {
  arbol: { box: [-120, -168, 240, 284], frames: still(tree()) },
  bush: { box: [-92, -52, 184, 76], frames: still(bush) },
  BackgroundObjects: { box: [-60, -50, 120, 56], frames: bits },
  flecha: { box: [-46, -46, 94, 94], frames: still(sign) },
  palm: { box: [-92, -146, 184, 246], slice: [0, 130, 0, 84], fits: [-24, -64, 24, 96], frames: still(climbed()) },
  waterfall: { box: [-58, 0, 116, 276], slice: [32, 100, 32, 48], fits: [-40, 0, 40, 256], frames: frames([0, 1, 2, 3], fall) },
  fireflies: { box: [-80, -130, 160, 140], frames: frames([0, 1 / 6, 2 / 6, 3 / 6, 4 / 6, 5 / 6], dance) },
}
