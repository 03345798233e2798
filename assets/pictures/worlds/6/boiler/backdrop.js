// The palm house by moonlight: the old boiler that heats it, and what comes out of its chimney. A level lays blue over it.
import { lit } from '#kit/can.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, edge, group, limb, move, path, soft, stroke, union } from '#kit/lib.js'
import { ball, block, cone, lawn, streak } from '#kit/topiary.js'
import { layers as garden, middle, peep } from '../backdrop.js'

const moon = [330, 176]

function sky() {
  const stops = [[0, '#6C6AA6'], [0.34, '#8F86B4'], [0.62, '#B9A8BE'], [0.84, '#D9CDC6'], [1, '#E8E4CC']]
  const defs =
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">${stops.map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`).join('')}</linearGradient>` +
    '<radialGradient id="glow"><stop offset="0" stop-color="#FFFFF0" stop-opacity=".7"/><stop offset=".4" stop-color="#F4F2E4" stop-opacity=".26"/><stop offset="1" stop-color="#F4F2E4" stop-opacity="0"/></radialGradient>'
  const stars = [[60, 60, 2], [150, 240, 2.4], [520, 70, 3], [610, 190, 2], [700, 96, 2.4], [812, 40, 2], [880, 210, 3], [990, 120, 2.2], [1070, 56, 3], [1160, 200, 2], [1230, 96, 2.6], [470, 300, 2], [760, 290, 2]]
  const spots = [[-34, -20, 20, 15], [18, -44, 12, 9], [26, 16, 24, 17], [-18, 38, 13, 9], [-56, 22, 8, 7]].map(([x, y, w, h]) => circle(moon[0] + x, moon[1] + y, w, h)).join('')
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(stars.map(([x, y, r]) => circle(x, y, r)).join(''), '#FFFFF0') + path(circle(...moon, 330), 'url(#glow)') + path(circle(...moon, 92), '#FFFFF2') + path(spots, '#E4E0D6') +
      streak(250, 250, 420, 20, ['#9C92B8', '#E4DCD4'], 2) + streak(1030, 170, 560, 26, ['#7A74A8', '#A79CBC'], 3) + streak(690, 350, 380, 16, ['#A99CBC', '#DCD0CC'], 6) + streak(1180, 300, 360, 18, ['#978CB4', '#C8BAC4'], 8),
    defs,
  )
}

/** So wide that nobody sees two of it. */
const width = 2 * W
const brick = ['#D8AE9C', '#8A6A90', '#B58C96', '#F6D8BC']
const iron = ['#B4A4B8', '#6E5C88', '#8C7A9C', '#E4D8DC']
const fire = '#FFF0A8'
/** The chimney's mouth. */
const MOUTH = [1010, 118]

/** Its foot at x, y. The fire shines through its teeth. */
function boiler(x, y) {
  const stack = limb([[96, -150], [92, -240], [104, -340], [96, -462]], [62, 54, 46, 40], 12)
  const band = (at) => common(stack, `M0 ${at}H200V${at + 9}H0Z`)
  const house = soft([[-170, 4], [-176, -132], [-150, -168], [136, -168], [160, -132], [156, 4]], 4)
  const roof = soft([[-194, -158], [-150, -212, 4], [124, -212, 4], [176, -158]], 4)
  const belly = circle(-26, -88, 84, 74)
  const eye = soft([[-58, -136], [-18, -118], [-20, -104], [-50, -110]], 4)
  const grin = curve([[-78, -88, 'c'], [-26, -74], [26, -88, 'c'], [16, -50], [-26, -34], [-68, -50]])
  const teeth = [-66, -46, -26, -6, 14].map((a) => `M${a - 4} -92H${a + 5}L${a + 2} -28H${a - 1}Z`).join('')
  return group(
    lit(stack, brick, 104, 0) + path([-196, -292, -388].map(band).join(''), iron[1]) + lit(soft([[62, -492], [130, -492], [124, -454], [68, -454]], 3), brick, 104, 0) +
      lit(house, brick, 66, 0) + lit(roof, iron, 62, 0) + path(common(house, [-140, -100, -60, -20].map((at) => `M-190 ${at}H190V${at + 3}H-190Z`).join('')), brick[2]) +
      lit(belly, iron, 0, 16) + path(move(eye, { x: -12 }) + move(eye, { x: -40, sx: -1 }), fire) + path(grin, fire) + path(common(grin, teeth), iron[1]) + stroke(grin, iron[1], 5),
    { x, y },
  )
}

/** Soot that has eyes already. */
const soot = (x, y, s, r) => {
  const puff = union(circle(-27, 8, 19, 17), circle(-15, -12, 20, 18), circle(10, -18, 22, 19), circle(28, 2, 19, 18), circle(10, 16, 21, 16), circle(-8, 14, 20, 17))
  const eye = soft([[-16, -10], [-3, -4], [-4, 4], [-13, 1]], 1.5)
  return path(move(puff, { x, y, s, r }), '#6E5C88') + path(move(edge(puff, 2, 3), { x, y, s, r }), '#A494B4') + path(move(eye + move(eye, { x: 2, sx: -1 }), { x, y, s, r }), fire)
}

const plume = union(...[[0, -2, 20], [16, -20, 24], [44, -36, 30], [84, -44, 34], [128, -40, 30], [166, -48, 22], [196, -44, 14]].map(([x, y, r]) => circle(x, y, r, r * 0.8)))
const yard =
  wrap(MOUTH[0] - 96, 420, (x) =>
    path(move(plume, { x: MOUTH[0], y: MOUTH[1] - 18 }), '#857498') + boiler(x, 590) + block(x - 380, 500, 170, 70, 670, middle, { step: 18, seed: 8, leaf: 10 }) + cone(x - 190, 604, 54, 150, middle, 3, 10) + block(x + 190, 530, 190, 70, 670, middle, { step: 20, seed: 18, leaf: 10 }) + peep(x - 300, 556), width) +
  wrap(2060, 400, (x) => block(x - 260, 470, 150, 70, 670, middle, { step: 20, seed: 28, leaf: 10 }) + cone(x - 30, 600, 66, 250, middle, 2, 10) + ball(x + 60, 560, 52, middle, 4, 10) + block(x + 130, 520, 220, 80, 670, middle, { step: 20, seed: 18, leaf: 10 }) + peep(x - 190, 530), width) +
  wrap(250, 200, (x) => ball(x - 90, 570, 44, middle, 14, 10) + cone(x, 600, 58, 170, middle, 12, 10), width)
const grass = lawn(590, 9, ['#CFD28F', '#DAD99B', '#EFEEB6'], 64)

const [, hills, keep, hedges] = garden
export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  hills,
  { ...keep, svg: svg(yard + grass + group(grass, { x: W }), '', width) },
  { svg: svg(soot(300, 96, 1, -4) + soot(470, 150, 0.7, 6) + soot(880, 70, 0.84, 0), '', width), speed: keep.speed, drift: 9 },
  hedges,
]
