// Morning over the meadows: a windmill on the hill, and the balloon that has just set off.
import { svg, wood, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, group, mix, path, soft, stroke, surface } from '#kit/lib.js'
import { balloon, clouds, fog, haze, horn, peaks, sky, tones } from '#kit/mountains.js'

const hour = {
  sky: [[0, '#4F97BA'], [0.26, '#7DBACB'], [0.5, '#BCDDD8'], [0.72, '#F8EBC6'], [1, '#FFDDA6']],
  sun: { at: [262, 178], glow: '#FFF2C8', disc: '#FFFFFA' },
  clouds: ['#FFFDF0', '#E3ECE0', '#F4F0DA'],
  light: '#BCD98C', stone: '#CBD9BC', shade: '#6BA790', far: '#86B5C6', mist: '#FBF5DF',
}
const cumulus = [[[1120, 176, 58], [1196, 168, 50], [1052, 214, 52], [1268, 214, 62], [1160, 222, 70], [992, 262, 46], [1080, 272, 62], [1230, 286, 74], [940, 312, 44], [1012, 326, 60], [1130, 342, 80], [1290, 356, 80], [900, 366, 50], [962, 372, 56], [1020, 410, 84], [1210, 430, 110], [850, 430, 74], [950, 470, 90], [1090, 490, 110], [1280, 500, 110]], 170, 400]

// wider than any view: nobody sees two mills at once
const WIDE = 1920

// ------------------------------------------------------------------------------------------------ the mill on its hill
const MILL = [690, 396]
const HUB = [MILL[0] - 4, MILL[1] - 160]
const timber = '#9A8F84'

/** A hill in the shape of a wave that doesn't break. Rows of hedges run down to the left. */
function hill(x, y, left, right, seed, depth) {
  const t = tones(hour, depth)
  const r = dice(seed)
  const whole = curve([[x - left, 700, 'c'], [x - left * 0.74, y + 170], [x - left * 0.4, y + 66], [x - left * 0.08, y + 4], [x + right * 0.16, y + 2], [x + right * 0.36, y + 40], [x + right * 0.46, y + 120], [x + right, 700, 'c']])
  const shaded = common(whole, curve([[x + right * 0.1, y - 20, 'c'], [x + right * 0.16, y + 60], [x - right * 0.1, y + 140], [x + right * 0.1, y + 260], [x - 30, 720, 'c'], [x + right * 1.2, 720, 'c'], [x + right * 1.2, y - 20, 'c']]))
  let s = path(whole, t.lit) + path(shaded, mix(t.lit, t.dark, 0.55))
  for (let i = 0; i < 7; i++) {
    const a = x - left * r(0.05, 0.6)
    const b = y + r(60, 190)
    const l = r(50, 110)
    s += path(common(whole, curve([[a, b, 'c'], [a - l * 0.5, b + l * 0.22 + 5], [a - l, b + l * 0.7, 'c'], [a - l * 0.5, b + l * 0.26]])), mix(t.lit, t.dark, 0.25))
  }
  return { whole, svg: s + path(common(edge(whole, 3, 4), `M0 0H${x + 40}V720H0Z`), mix(t.lit, '#FFFFFF', 0.45)) }
}
/** The way up to the mill, sheep beside it, and furrows on the sunny side. */
function pasture(whole, x, y) {
  const t = tones(hour, 0.66)
  const line = mix(t.lit, t.dark, 0.3)
  const furrows = [0, 1, 2, 3, 4, 5].map((i) => `M${x - 70 - i * 30} ${y + 34 + i * 15}Q${x - 120 - i * 34} ${y + 90 + i * 22} ${x - 190 - i * 30} ${y + 210 + i * 12}`).join('')
  const way = curve([[x - 10, y + 6, 'c'], [x + 4, y + 6, 'c'], [x - 8, y + 44], [x + 26, y + 84], [x - 22, y + 136], [x + 30, y + 220], [x + 4, y + 330, 'c'], [x - 44, y + 330, 'c'], [x - 24, y + 222], [x - 58, y + 138], [x - 2, y + 84], [x - 28, y + 42]])
  const sheep = [[86, 92], [106, 104], [74, 128], [126, 140], [-56, 66]].map(([dx, dy]) => path(circle(x + dx, y + dy, 7, 5.4), '#FFFDF0') + path(circle(x + dx - 7, y + dy - 1, 2.8), '#8FA59C')).join('')
  return stroke(furrows, line, 3) + path(common(whole, way), mix(t.lit, '#FFF6DC', 0.75)) + sheep
}
/** Round trees, as they stand in hedges. */
const hedge = (whole, list, depth) => {
  const t = tones(hour, depth)
  return list.map(([x, r]) => {
    const y = surface(whole, x) - r * 0.5
    const d = circle(x, y, r, r * 1.1)
    return path(d, t.dark) + path(edge(d, r * 0.3, r * 0.34), mix(t.lit, t.dark, 0.2))
  }).join('')
}

function mill([x, y]) {
  const body = soft([[x - 29, y - 152], [x + 29, y - 152], [x + 47, y + 16], [x - 47, y + 16]], 2)
  const cap = curve([[x - 40, y - 146, 'c'], [x - 37, y - 172], [x - 10, y - 196], [x + 20, y - 187], [x + 40, y - 146, 'c'], [x, y - 141]])
  const deck = soft([[x - 56, y - 62], [x + 56, y - 62], [x + 52, y - 52], [x - 52, y - 52]], 2)
  const rail = [-52, -31, -10, 10, 31, 52].map((dx) => `M${x + dx} ${y - 76}V${y - 58}`).join('')
  const window = (dx, dy) => path(soft([[x + dx - 5, y + dy], [x + dx + 5, y + dy], [x + dx + 5, y + dy + 15], [x + dx - 5, y + dy + 15]], 4), timber)
  return (
    path(body, '#EFE4C8') + path(common(body, `M${x + 2} ${y - 155}Q${x - 6} ${y - 60} ${x + 6} ${y + 20}H${x + 60}V${y - 155}Z`), '#A3BFB5') +
    window(-14, -112) + path(`M${x - 17} ${y + 16}v-28a11 12 0 0 1 22 0v28Z`, timber) + path(deck, timber) + path(edge(deck, 2, 2), '#E3D2B2') + stroke(`M${x - 52} ${y - 76}H${x + 52}${rail}`, timber, 2.4) +
    path(cap, '#CF9C84') + path(edge(cap, 7, 8), '#F0C9AC')
  )
}

/** Four sails of cloth on lattices, around 0,0. */
function sails(r) {
  const cloth = soft([[-31, -r], [-3, -r], [-3, -r * 0.22], [-31, -r * 0.22]], 3)
  const rungs = [0.24, 0.41, 0.58, 0.75, 0.92].map((t) => `M-31 ${-r * t}H7`).join('')
  const arm = (turn) =>
    group(path(cloth, '#F3D3B8') + path(edge(cloth, -8, 0), '#DDB49C') + stroke(rungs, '#FBEBD2', 2.4) + stroke(`M0 0V${-r - 4}`, timber, 6) + stroke(`M-1 0V${-r - 3}`, '#D6C3A2', 2), { r: turn })
  return [0, 90, 180, 270].map(arm).join('') + path(circle(0, 0, 12), timber) + path(circle(-1.5, -2, 6), '#E6D5B4')
}

function meadow() {
  const cottage = (x, y, s) => group(path('M-20 0V-18H20V0Z', '#EFE8D2') + path('M4 0V-18H20V0Z', '#C6D0C0') + path('M-26 -16L-14 -36L14 -36L26 -16Z', '#D9AC92') + path('M-26 -16L-14 -36L-9 -36L-19 -16Z', '#F0CDB0') + path('M-10 0V-11H-2V0Z', '#8FA9A2') + path('M8 -42H13V-32H8Z', '#C7A493'), { x, y, s })
  const church = (x, y) => group(path('M-30 0V-24H10V0Z', '#EFE8D2') + path('M-36 -22L-26 -44H10V-22Z', '#D9AC92') + path('M8 0V-62H32V0Z', '#EFE8D2') + path('M20 0V-62H32V0Z', '#C6D0C0') + path('M2 -60L20 -108L38 -60Z', '#CF9C84') + path('M2 -60L20 -108L16 -60Z', '#F0CDB0') + path(circle(16, -48, 4), '#8FA9A2'), { x, y })
  let s = [[1180, 410, 130, 90, 5], [310, 436, 120, 80, 7], [1540, 392, 150, 100, 3]].map(([x, y, left, right, seed]) => horn(hour, x, y, left, right, seed, 0.5, 46, WIDE)).join('')
  s += fog(hour, 580, 40, 11, 1, WIDE)
  s += wrap(1400, 520, (x) => {
    const far = hill(x, 450, 340, 300, 2, 0.56)
    return hedge(far.whole, [[x - 150, 12], [x - 128, 16], [x + 40, 17], [x + 66, 13]], 0.64) + church(x - 40, surface(far.whole, x - 40) + 4) + cottage(x - 92, surface(far.whole, x - 92) + 5, 0.9) + far.svg
  }, WIDE)
  s += wrap(1010, 520, (x) => {
    const far = hill(x, 470, 330, 300, 4, 0.52)
    return hedge(far.whole, [[x - 120, 13], [x - 98, 16], [x - 72, 12], [x + 60, 14], [x + 84, 11]], 0.6) + cottage(x - 10, surface(far.whole, x - 10) + 4, 1) + cottage(x - 44, surface(far.whole, x - 44) + 5, 0.8) + far.svg
  }, WIDE)
  s += wrap(MILL[0], 560, (x) => {
    const main = hill(x, MILL[1], 380, 330, 9, 0.66)
    return mill([x, MILL[1]]) + hedge(main.whole, [[x - 96, 12], [x - 116, 17], [x - 142, 14], [x - 168, 18], [x - 196, 15]], 0.78) + main.svg + pasture(main.whole, x, MILL[1])
  }, WIDE)
  s += [80, 1740].map((at, i) => wrap(at, 420, (x) => {
    const low = hill(x, 520 - i * 24, 330, 300, 6 + i, 0.74)
    return hedge(low.whole, [[x - 60, 18], [x - 30, 23], [x + 6, 17]], 0.84) + low.svg
  }, WIDE)).join('')
  return svg(s + fog(hour, 640, 44, 7, 2, WIDE), '', WIDE)
}

const near = () => {
  const list = [[-50, 236, 3], [4, 306, 12], [62, 220, 5], [106, 140, 2], [1010, 116, 4], [1048, 190, 9], [1104, 256, 15], [450, 130, 13], [484, 84, 16]]
  const { dark, lit } = tones(hour, 0.86)
  return svg(wood(() => 668, list, dark, lit) + fog(hour, 656, 54, 25))
}

// the title uses it, too, so it has to be small
export const layers = [
  { svg: sky(hour, [cumulus]), speed: 0, quality: 80 },
  { svg: svg(peaks(hour, [[90, 330, 190, 190, 26, 3], [486, 350, 170, 200, 20, 5], [1140, 300, 210, 230, 34, 9]], [[868, 150, 330, 250, 90, 2, 0.36, 8], [1262, 356, 220, 210, 40, 8, 0.24], [330, 420, 200, 170, 30, 6, 0.14]]) + fog(hour, 548, 52, 14)), speed: 0.1, quality: 60 },
  { svg: svg(balloon(hour, 1290, 168) + clouds(hour, [[430, 130, 1], [760, 236, 0.8], [1600, 150, 1.1]]), '', WIDE), speed: 0.14, drift: 5, quality: 60 },
  { svg: meadow(), speed: 0.25, quality: 60 },
  { svg: svg(group(sails(138), { x: HUB[0], y: HUB[1] }), '', WIDE), speed: 0.25, turn: 24 },
  { svg: near(), speed: 0.45, quality: 60 },
  { svg: haze(hour, [[16, 25, 0.5], [33, 48, 0.55], [60, 70, 0.45]]), speed: 0, density: 0.125, quality: 60 },
]
