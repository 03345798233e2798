// The garden at war, after sunset: a palm house with broken panes, hedges clipped into ramparts, a watering can as keep.
// Layers 2 to 4 repeat every 1280 px. The light comes from low on the left: lime where it falls, plum where it doesn't.
import { can } from '#kit/can.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, group, minus, move, path, soft, stroke } from '#kit/lib.js'
import { ball, block, cone, lawn, parachute, streak } from '#kit/topiary.js'

const sun = [286, 396]

function sky() {
  const stops = [[0, '#74466F'], [0.16, '#945A7B'], [0.34, '#C27F86'], [0.52, '#E5A88C'], [0.68, '#F3CF98'], [0.84, '#EDE8A2'], [1, '#DDE9A0']]
  const defs =
    `<linearGradient id="sky" gradientUnits="userSpaceOnUse" x1="980" y1="-130" x2="760" y2="480">${stops.map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`).join('')}</linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#FFFFE2"/><stop offset=".24" stop-color="#FBF9C4" stop-opacity=".8"/><stop offset=".6" stop-color="#F6EFAE" stop-opacity=".3"/><stop offset="1" stop-color="#F6EFAE" stop-opacity="0"/></radialGradient>`
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(circle(...sun, 420), 'url(#glow)') + path(circle(...sun, 126), '#FDFBD6', 'opacity=".5"') + path(circle(...sun, 96), '#FFFEE4') +
      streak(1030, 150, 600, 32, ['#8A5375', '#D48C84'], 3) + streak(700, 108, 360, 20, ['#A4657C', '#E3A08A'], 5) + streak(1190, 268, 420, 24, ['#BC7A82', '#F0BC92'], 8) +
      streak(150, 150, 400, 20, ['#CE8C86', '#F3C494'], 2) + streak(470, 226, 320, 15, ['#DFA28A', '#F8DCA0'], 6) + streak(800, 286, 280, 14, ['#DE9E88', '#F6D6A0'], 4),
    defs,
  )
}

export const far = ['#DCDF9A', '#DBAC9E', '#F0EEB8']
export const middle = ['#C5D07E', '#A37C96', '#ECF0A8']
const near = ['#B5C677', '#937796', '#DFE99A']


/** The palm house: ribs and panes, and the sky where panes are gone. Its foot at x, y. */
function palmHouse(x, y) {
  const [pane, shade, rib, dark] = ['#F4EFC2', '#DDB097', '#FDFBE0', '#C99486']
  const vault = (dx, w, wall, h) => curve([[dx - w, 0, 'c'], [dx - w, -wall, 'c'], [dx - w * 0.86, -wall - h * 0.5], [dx - w * 0.44, -wall - h * 0.9], [dx, -wall - h, 'c'], [dx + w * 0.44, -wall - h * 0.9], [dx + w * 0.86, -wall - h * 0.5], [dx + w, -wall, 'c'], [dx + w, 0, 'c']])
  /** Where a pane was: splinters stay in its corners. */
  const holes = (list) => list.map(([a, b, s, r]) => move(soft([[-15, -22], [-4, -22], [1, -10], [6, -22], [15, -22], [15, 5], [8, 10], [15, 22], [-5, 22], [-9, 9], [-15, 15]], 0.6), { x: a, y: b, sx: s, sy: s, r })).join('')
  /** Ribs run up and meet at the ridge; each is the vault's own edge, drawn narrower. */
  const house = (dx, w, wall, h, gone, count) => {
    const glass = minus(vault(dx, w, wall, h), holes(gone))
    const sunny = common(glass, `M${dx - w * 2} -400H${dx + w * 0.3}Q${dx + w * 0.62} -${wall + h * 0.5} ${dx + w * 0.5} 10H${dx - w * 2}Z`)
    const ribs = Array.from({ length: count }, (_, i) => (i + 1) / (count + 1)).map((k) => vault(dx, w * k, wall, h)).join('')
    const rows = [0, 0.36, 0.66].map((k) => `M${dx - w * Math.sqrt(1 - k * k * 1.3)} ${-wall - h * k}H${dx + w * Math.sqrt(1 - k * k * 1.3)}`).join('')
    return path(glass, shade, 'opacity=".86"') + path(sunny, pane, 'opacity=".9"') + stroke(`${ribs + rows}M${dx} 0V${-wall - h}`, rib, 2) + stroke(vault(dx, w, wall, h), rib, 4.4) + path(soft([[dx - w - 4, -9], [dx + w + 4, -9], [dx + w + 4, 3], [dx - w - 4, 3]], 2), dark)
  }
  const lantern = soft([[-20, -268, 2], [-17, -292, 3], [0, -304, 5], [17, -292, 3], [20, -268, 2]], 3)
  return group(
    house(-168, 92, 54, 66, [[-214, -30, 0.9, 0], [-168, -76, 0.9, 0]], 2) + house(168, 92, 54, 66, [[152, -30, 0.9, 0], [214, -74, 0.9, 0]], 2) +
      house(0, 112, 96, 172, [[-44, -182, 1.25, 8], [14, -120, 1.1, 0], [70, -186, 1.1, -12], [-84, -62, 1.1, 2], [70, -60, 1.1, 0]], 3) +
      path(lantern, pane) + stroke(lantern, rib, 3) + stroke('M0 -304V-330', rib, 3) + path(circle(0, -331, 4), rib),
    { x, y },
  )
}

/** `house` is what stands there, its foot at x, 520. */
export function horizon(house = (x) => palmHouse(x, 520)) {
  let s = [[120, 130, 1.1, 12], [486, 84, 0.8, -8], [560, 190, 1, 14], [980, 76, 1.2, 16], [1090, 176, 0.8, 8], [1200, 120, 1, 18], [880, 210, 0.7, 4]].map(([x, y, k, r]) => wrap(x, 40, (a) => parachute(a, y, k, r, '#FBF3CC'))).join('')
  s += wrap(1010, 320, house)
  s += wrap(180, 300, (x) => block(x - 170, 462, 230, 80, 600, far, { step: 15, seed: 3, leaf: 8 }) + cone(x + 112, 524, 40, 120, far, 5, 8) + cone(x + 150, 524, 36, 92, far, 6, 8))
  s += wrap(560, 300, (x) => cone(x, 524, 44, 104, far, 7, 8) + cone(x + 46, 524, 40, 78, far, 9, 8) + block(x + 70, 486, 150, 50, 600, far, { seed: 6, leaf: 8 }))
  return svg(s + lawn(522, 4, ['#E2E3A4', '#EAEAB0', '#F8F7CC'], 40))
}

/** A gate through the hedge, and light behind it. */
export const archway = (x, y) => {
  const d = curve([[x - 30, y, 'c'], [x - 30, y - 46], [x - 18, y - 68], [x, y - 74], [x + 18, y - 68], [x + 30, y - 46], [x + 30, y, 'c']])
  return path(d, middle[1]) + path(common(d, move(d, { x: 9, y: 4 })), '#FFF6BC')
}
/** Somebody looks out of the hedge. */
export const peep = (x, y, s = 1) => path(move(soft([[-13, -5], [13, -5], [13, 6], [-13, 6]], 5), { x, y, s }), '#7C5A70') + path(circle(x - 5 * s, y, 3.4 * s) + circle(x + 5 * s, y, 3.4 * s), '#FFF9CE') + path(circle(x - 5.8 * s, y + 0.4, 1.5 * s) + circle(x + 4.2 * s, y + 0.4, 1.5 * s), '#5C4058')

function keep() {
  const tin = ['#EDD6AE', '#A27B96', '#CFAFA0', '#FFF6D2']
  const clay = ['#E3A080', '#A8677C', '#C78C80', '#FAD2A8']
  const s =
    wrap(690, 400, (x) =>
      group(can(tin, clay, '#FFF9C4', '#F7F4D2'), { x: x + 6, y: 404 }) +
      block(x - 130, 398, 210, 76, 640, middle, { step: 17, seed: 8, leaf: 10 }) + cone(x - 150, 480, 56, 130, middle, 2, 10) + cone(x + 150, 480, 60, 112, middle, 3, 10) +
      block(x - 230, 474, 350, 130, 660, middle, { step: 22, seed: 18, leaf: 10 }) +
      archway(x - 46, 600) + peep(x - 158, 532) + peep(x + 66, 526) + peep(x + 38, 440, 0.86)) +
    wrap(60, 300, (x) => block(x - 120, 520, 190, 70, 660, middle, { step: 18, seed: 28, leaf: 10 }) + ball(x + 122, 556, 40, middle, 4, 10))
  const way = wrap(644, 300, (x) => path(curve([[x - 28, 588, 'c'], [x + 28, 588, 'c'], [x + 40, 612], [x + 20, 640], [x + 70, 690], [x + 190, 740, 'c'], [x - 60, 740, 'c'], [x - 60, 680], [x - 50, 640], [x - 10, 612]]), '#E0B595'))
  return svg(s + lawn(590, 9, ['#CFD28F', '#DAD99B', '#EFEEB6'], 64) + way)
}

/** A leek gone to seed: a ball of flowers on a stalk far too thin. */
function allium(x, y, h, size, seed) {
  const r = dice(seed)
  const lean = r(-14, 20)
  const [a, b] = [x + lean, y - h]
  const star = soft(Array.from({ length: 36 }, (_, i) => [a + Math.cos((i * Math.PI) / 18) * size * (i % 2 ? 0.84 : r(1, 1.1)), b + Math.sin((i * Math.PI) / 18) * size * (i % 2 ? 0.84 : r(1, 1.1)), 1]), 1)
  const tones = ['#D9B2C0', '#B08CAE', '#F2D8CE']
  const shaded = common(star, move(circle(0, 0, size, size * 1.3), { x: a + size * 0.76, y: b + size * 0.4 }))
  return stroke(`M${x} ${y}Q${x - lean * 0.5} ${y - h * 0.5} ${a} ${b}`, '#A9B070', 4) + path(star, tones[0]) + path(shaded, tones[1]) + path(edge(star, 2, 2.6), tones[2])
}

function hedges() {
  const s =
    wrap(60, 300, (x) => cone(x, 700, 156, 300, near, 12, 14) + cone(x + 112, 700, 120, 196, near, 22, 14) + ball(x + 214, 668, 62, near, 14, 14)) +
    wrap(700, 300, (x) => ball(x, 690, 66, near, 17, 14)) +
    wrap(1130, 300, (x) => ball(x + 40, 692, 78, near, 16, 14) + allium(x - 56, 700, 132, 22, 3) + allium(x - 24, 700, 170, 26, 5))
  return svg(s + lawn(652, 12, ['#B9C27D', '#C7CE8A', '#E2E8A6'], 80))
}

/** Fixed to the screen, over the layers and behind the play: the low sun's haze, and beams that come through the hedges. */
function light() {
  const [x, y] = sun
  const beam = (a, b, o) => {
    const p = (deg, r) => `${(x + Math.cos((deg * Math.PI) / 180) * r).toFixed(0)} ${(y + Math.sin((deg * Math.PI) / 180) * r).toFixed(0)}`
    return path(`M${p(a, 70)}L${p(a, 1300)}L${p(b, 1300)}L${p(b, 70)}Z`, 'url(#beam)', `opacity="${o}"`)
  }
  const defs =
    `<radialGradient id="haze" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="700"><stop offset="0" stop-color="#FFFCCB" stop-opacity=".34"/><stop offset=".36" stop-color="#FBF0A8" stop-opacity=".1"/><stop offset="1" stop-color="#F9E3A0" stop-opacity="0"/></radialGradient>` +
    `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="1000"><stop offset="0" stop-color="#FFFDD0" stop-opacity=".5"/><stop offset="1" stop-color="#FFF6C0" stop-opacity="0"/></radialGradient>`
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + beam(-34, -27, 0.4) + beam(-17, -8, 0.5) + beam(2, 8, 0.4) + beam(-62, -52, 0.35), defs)
}

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: horizon(), speed: 0.1 },
  { svg: keep(), speed: 0.25 },
  { svg: hedges(), speed: 0.45 },
  { svg: light(), speed: 0, density: 0.25, quality: 85 },
]
