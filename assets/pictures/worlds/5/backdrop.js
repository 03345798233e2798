// The rope jungle: trees like towers under a roof of leaves. The light falls through the one gap in the roof. Between the
// trees stands a landmark, in each level another: here the ring of a giants' ball court, and the evening sun in it.
// No lines, pale tones.
import { bower, bridge, broad, gap, liana, roof, sunk, tower, windows } from '#kit/jungle.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, minus, move, path, soft, stroke } from '#kit/lib.js'

const haze = '#F3E7AC'
const bark = { rim: '#E9E298', lit: '#5F9F7A', dark: '#2C7474', mid: '#448A78' }

/** Five tones of the air, from the light outwards. */
const noon = ['#FFF6CC', '#F8E6A4', '#E3DC9A', '#A9CB98', '#6DAE96']

function sky(air) {
  const stops = [0, 0.3, 0.52, 0.74, 1].map((at, i) => `<stop offset="${at}" stop-color="${air[i]}"/>`).join('')
  const defs =
    `<radialGradient id="air" gradientUnits="userSpaceOnUse" cx="500" cy="220" r="900">${stops}</radialGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#FFFEEC"/><stop offset=".4" stop-color="#FFF6CC" stop-opacity=".7"/><stop offset="1" stop-color="#FFF0B8" stop-opacity="0"/></radialGradient>`
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#air)') + path(circle(440, 90, 420, 300), 'url(#glow)'), defs)
}

function far() {
  let s = ''
  for (const [x, w, seed, lean] of [[70, 20, 1, 8], [250, 15, 2, -6], [402, 22, 3, 10], [610, 14, 4, 4], [742, 24, 5, -8], [900, 16, 6, 6], [1060, 20, 7, -8], [1190, 13, 8, 4]]) s += wrap(x, 90, (a) => tower(a, w, seed, sunk(bark, haze, 0.8), { lean }).svg)
  for (const [x, w, seed, lean] of [[160, 40, 11, 14], [830, 46, 13, 16], [1140, 36, 14, -10]]) s += wrap(x, 200, (a) => tower(a, w, seed, sunk(bark, haze, 0.6), { lean }).svg)
  for (const [x, w, seed, lean] of [[420, 30, 31, -10], [826, 34, 32, 14], [1210, 40, 33, -14]]) s += wrap(x, 200, (a) => tower(a, w, seed, sunk(bark, haze, 0.4), { lean }).svg)
  const light = gap(470, 250)
  s += roof((x) => 196 - 190 * light(x), 66, 5, [['#BDD395', '#E2E7AA'], ['#9FC48E', '#CBDB9C']], light)
  const bird = (x, y, s) => path(move('M-13 -7Q-5 -7 0 0Q5 -8 14 -9Q8 -3 2 3L-3 16L-3 3Q-8 -2 -13 -7Z', { x, y, s, r: 20 }), '#8FB98C')
  return svg(s + bird(520, 150, 0.9) + bird(556, 128, 0.7) + bird(486, 122, 0.6))
}

/** A ring of stone as large as a house; the river has found the hole, and so has the evening sun. */
function ring(x, y) {
  const [rim, lit, base, dark, deep] = ['#FFF1BC', '#EAC87A', '#C8A565', '#8A9A74', '#66806F']
  const leaf = [['#6FAA80', '#B5D08E'], ['#86B985', '#C9DA98']]
  const r = dice(4)
  const R = 126
  const hole = circle(x + 4, y + 3, 62)
  const point = (a, q) => [x + Math.cos(a) * q, y + Math.sin(a) * q]
  const shade = move(circle(0, 0, R * 1.04), { x: x + 50, y: y + 62 })
  const stones = Array.from({ length: 13 }, (_, i) => {
    const [a, b] = [i, i + 1].map((n) => (n / 13) * Math.PI * 2 + 0.16)
    const out = R + r(-3, 4) - (i === 11 ? 10 : 0)
    const d = soft([...[0.012, 0.25, 0.5, 0.75, 0.988].map((t) => point(a + (b - a) * t, out)), ...[0.98, 0.5, 0.02].map((t) => point(a + (b - a) * t, 71))], 4)
    const middle = (a + b) / 2
    const mark = move('M-10 -9L0 3L10 -9V-1L0 11L-10 -1Z', { x: point(middle, 99)[0], y: point(middle, 99)[1], r: (middle * 180) / Math.PI })
    return path(d, lit) + path(common(d, shade), dark) + path(mark, base) + path(common(mark, shade), deep) + path(edge(d, 2.4, 3), rim, 'opacity=".8"')
  })
  const inner = minus(circle(x, y, 75), hole)
  const fall = curve([[x - 42, y + 44, 'c'], [x + 4, y + 57], [x + 50, y + 42, 'c'], [x + 54, y + 130], [x + 60, y + 240], [x + 74, 720, 'c'], [x - 62, 720, 'c'], [x - 50, y + 240], [x - 44, y + 130]])
  const streak = (a, from, to, w) => curve([[x + a, y + from, 'c'], [x + a * 1.1 + w, y + (from + to) / 2], [x + a * 1.24, y + to, 'c'], [x + a * 1.1 - w * 0.5, y + (from + to) / 2 - 10]])
  /** A tier of the wall: it leans back, its corners are worn. */
  const tier = (w, top, h, seed) => {
    const q = dice(seed)
    const d = soft([[x - w, y + top], [x - w * 0.5, y + top + q(-2, 3)], [x + w * 0.6, y + top], [x + w * 0.94, y + top + q(4, 12)], [x + w + 16, y + top + h], [x - w - 16, y + top + h]], 6)
    let cuts = ''
    for (let row = 1; row * 30 < h; row++) for (let i = 0; i < 4; i++) cuts += `M${(x + q(-w, w * 0.7)).toFixed(0)} ${y + top + row * 30}h${q(20, 54).toFixed(0)}`
    return path(d, lit) + path(common(d, curve([[x + w * 0.2, y + top - 10, 'c'], [x + w * 0.34, y + top + h * 0.5], [x + w * 0.3, y + top + h + 9, 'c'], [x + w * 2, y + top + h + 9, 'c'], [x + w * 2, y + top - 10, 'c']])), dark) + path(common(d, `M${x - w * 2} ${y + top}H${x + w * 2}V${y + top + 7}H${x - w * 2}Z`), rim, 'opacity=".7"') + stroke(cuts, deep, 2.6, 'opacity=".4"')
  }
  const green = (list) => list.map(([dx, dy, w, h, seed]) => bower(x + dx, y + dy, w, h, seed, '#79B184', '#C3D797', '#549A80')).join('')
  return (
    tier(208, 236, 220, 3) + green([[-196, 244, 96, 36, 6], [204, 252, 92, 34, 5]]) +
    tier(160, 162, 74, 5) + green([[-156, 172, 54, 22, 7], [150, 176, 74, 28, 4]]) + tier(116, 96, 66, 7) +
    path(minus(circle(x, y, R - 5), hole), deep) + path(inner, dark) + path(common(inner, move(circle(0, 0, 84), { x: x + 40, y: y + 46 })), lit) + stones.join('') +
    path(common(circle(x + 6, y + 22, 46), hole), '#FFFCEB') + path(circle(x + 6, y + 22, 92), '#FFF8D0', 'opacity=".34"') + path(circle(x + 6, y + 22, 180), '#FFF3BC', 'opacity=".2"') +
    path(fall, '#F9F9E4') + [[-30, 70, 300, 5], [-6, 84, 330, 7], [20, 66, 280, 6], [38, 100, 350, 4]].map((a) => path(common(fall, streak(...a)), '#CBE2C2')).join('') +
    liana([x - 112, y - 66], [x - 118, y + 90], 0, 5, leaf[0][0]) + liana([x - 84, y - 100], [x - 20, y - 118], 74, 5, leaf[0][0]) +
    green([[-62, -112, 104, 36, 3], [-112, -66, 76, 30, 2], [112, 106, 52, 20, 8]])
  )
}

function middle() {
  const tones = sunk(bark, haze, 0.06)
  let s = ''
  s += wrap(1252, 260, (x) => bridge([x - 190, 366], [x + 196, 350], 44, '#3B8377', '#C3D08E'))
  const trunks = [[206, 70, 21, 22, []], [1014, 84, 22, -26, [[-0.3, 0.36, 1.1], [0.2, 0.46, 1], [-0.44, 0.56, 1.2]]]]
  for (const [x, w, seed, lean, lit] of trunks)
    s += wrap(x, 330, (a) => {
      const { at, svg } = tower(a, w, seed, tones, { lean, strokes: 9 })
      return svg + windows(lit.map(([u, t, size]) => [...at(u, t), size]), '#FFE7A0', '#37827C')
    })
  const light = gap(560, 330)
  s += roof((x) => 158 - 190 * light(x), 80, 8, [['#6FA67C', '#ABC98A'], ['#4C9079', '#8DB985']], light)
  return svg(s)
}

function near() {
  const leaf = { lit: '#87BA87', fill: '#5EA182', dark: '#468C7C' }
  let s = ''
  for (const [x, size, seed, y] of [[60, 250, 1, 740], [236, 170, 2, 736], [640, 160, 3, 742], [860, 280, 4, 746], [1060, 190, 5, 740]]) s += wrap(x, 360, (a) => broad(a, y, size, seed, leaf))
  const light = gap(600, 360)
  for (const [x, x2, sag, y] of [[40, 250, 120, 20], [210, 330, 70, 10], [880, 1130, 140, 20]]) s += wrap(x, 300, (a) => liana([a, y], [a + x2 - x, y], sag + 60, 7, '#3D8879'))
  s += roof((x) => 92 - 150 * light(x), 96, 9, [['#3F8877', '#76AD80'], ['#276B69', '#4F9278']])
  return svg(s)
}

/** Fixed to the screen, over the layers and behind the play: shafts of light that spread from the gap. */
function light() {
  const [x, y] = [380, -420]
  const beam = (a, b, o) => path(`M${a} 0H${b}L${x + ((b - x) * (760 - y)) / -y} 760H${x + ((a - x) * (760 - y)) / -y}Z`, 'url(#beam)', `opacity="${o}"`)
  const defs =
    `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="1260"><stop offset=".32" stop-color="#FFF2AE"/><stop offset=".6" stop-color="#FFF0B0" stop-opacity=".62"/><stop offset="1" stop-color="#FFF0B0" stop-opacity="0"/></radialGradient>` +
    `<radialGradient id="haze" gradientUnits="userSpaceOnUse" cx="440" cy="40" r="520"><stop offset="0" stop-color="#FFF6C8" stop-opacity=".32"/><stop offset="1" stop-color="#FFF0B0" stop-opacity="0"/></radialGradient>`
  const shafts = [[252, 292, 0.4], [264, 280, 0.3], [326, 344, 0.42], [392, 452, 0.44], [404, 430, 0.3], [478, 494, 0.42], [538, 612, 0.42], [556, 584, 0.3], [664, 690, 0.4]]
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + shafts.map((a) => beam(...a)).join(''), defs)
}

/** The landmark stands between two trees, about 622,306. So wide a drawing shows it only now and then. */
export const jungle = (landmark, air = noon) => [
  { svg: sky(air), speed: 0, quality: 90 },
  { svg: far(), speed: 0.1 },
  { svg: svg(landmark, '', 2 * W), speed: 0.25 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
  { svg: light(), speed: 0, density: 0.25, quality: 85 },
]

export const layers = jungle(ring(622, 306), ['#FFF0C8', '#FCE0AC', '#F3CDA0', '#DDB99A', '#BEA596'])
