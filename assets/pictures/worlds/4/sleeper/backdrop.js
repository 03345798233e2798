// After closing time: every lamp is out, the carousel wears its dust sheet, and the giant's alarm clock keeps the hour.
import { slide, tent } from '#kit/fair.js'
import { sea, svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, limb, minus, path, soft, spark, stroke, union } from '#kit/lib.js'
import { down, round, stops } from '../backdrop.js'

const WIDE = 2 * W

function sky() {
  const r = dice(19)
  const dust = Array.from({ length: 150 }, () => {
    const t = r(-0.1, 1.1)
    return circle(t * W + r(-60, 60), 430 - t * 420 + (r() + r() - 1) * 120, r(0.8, 2.1))
  }).join('')
  const stars = Array.from({ length: 50 }, () => circle(r(0, W), r(0, 430), r(0.9, 2.2))).join('')
  const band = curve([[-80, 470, 'c'], [260, 300], [620, 190], [980, 20], [1360, -140, 'c'], [1360, 40, 'c'], [1010, 160], [660, 310], [300, 440], [-80, 620, 'c']])
  const bright = curve([[-80, 510, 'c'], [280, 345], [640, 230], [1000, 66], [1360, -90, 'c'], [1360, -20, 'c'], [1010, 120], [660, 274], [300, 396], [-80, 570, 'c']])
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(band, '#7A83D0', 'opacity=".2"') + path(bright, '#8E97DC', 'opacity=".16"') + path(dust, '#CDD6FA', 'opacity=".75"') + path(stars, '#E6ECFF', 'opacity=".8"') +
      [[180, 110, 9], [520, 70, 7], [866, 240, 6], [1120, 120, 10], [1010, 330, 6], [330, 236, 6]].map(([x, y, s]) => spark(x, y, s, '#F4F7FF')).join(''),
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1">${stops([[0, '#232A6A'], [0.4, '#3B4797'], [0.7, '#6472BE'], [0.9, '#98A4DA']])}</linearGradient>`,
  )
}

const far = { lit: '#93A3DC', cloth: '#6674BC', band: '#616EB6', shade: '#5360A8', flag: '#7C88CC' }
const tents = svg(
  wrap(240, 60, (x) => slide({ x, y: 330, h: 200, w: 52, tones: far })) +
    [[90, 420, 140, 80], [420, 400, 150, 92], [690, 426, 110, 70], [920, 396, 150, 96], [1160, 420, 120, 76]].map(([x, y, half, h]) => wrap(x, half + 60, (a) => tent({ x: a, y, half, h, wall: 130, glow: '', tones: far }))).join('') +
    sea(570, 52, 14, '#93A3DC', ['#6F7DC4', '#6876BE']),
)

/** It ticks as high as a house, between two bells, and stands on its feet. Its face is all the light there is. */
function clock(x, y) {
  const [lit, body, dark] = ['#AFC0EC', '#7684CB', '#5A68B2']
  const R = 134
  const bell = (side) => {
    const d = curve([[x + side * 30, y - R - 16, 'c'], [x + side * 38, y - R - 62], [x + side * 84, y - R - 66], [x + side * 118, y - R + 14, 'c']])
    return stroke(`M${x + side * 74} ${y - R - 16}L${x + side * 56} ${y - R + 30}`, dark, 11) + path(d, body) + path(edge(d, -7, -5), dark) + path(edge(d, 4, 4), lit) + path(circle(x + side * 70, y - R - 72, 8), body)
  }
  const foot = (side) => path(limb([[x + side * 78, y + 96], [x + side * 104, y + 150], [x + side * 114, y + 190]], [26, 20, 30]), dark)
  const rim = circle(x, y, R)
  const face = circle(x, y, R - 22)
  const marks = Array.from({ length: 12 }, (_, i) => {
    const at = (r) => `${(x + Math.sin((i * Math.PI) / 6) * r).toFixed(1)} ${(y - Math.cos((i * Math.PI) / 6) * r).toFixed(1)}`
    return stroke(`M${at(R - 34)}L${at(R - (i % 3 ? 44 : 54))}`, '#6C7AC2', i % 3 ? 5 : 8)
  }).join('')
  const hammer = stroke(`M${x} ${y - R}V${y - R - 44}`, dark, 8) + path(soft([[x - 19, y - R - 62], [x + 19, y - R - 62], [x + 19, y - R - 40], [x - 19, y - R - 40]], 5), body)
  return (
    path(circle(x, y, 250), 'url(#shine)') + foot(-1) + foot(1) + hammer + bell(-1) + bell(1) +
    path(rim, body) + path(edge(rim, -9, -9), dark) + path(edge(rim, 5, 5), lit) + path(face, '#E3F4F4') + path(minus(face, circle(x + 5, y + 7, R - 22)), '#B5CDE6') + marks +
    // asleep, like everybody: the hands are its nose and the lids lie under them
    stroke(`M${x - 58} ${y + 14}q16 15 34 2M${x + 24} ${y + 16}q18 13 34 -2`, '#6C7AC2', 6) + path(circle(x - 56, y + 44, 13, 9) + circle(x + 56, y + 44, 13, 9), '#EFC3DA', 'opacity=".75"') + stroke(`M${x - 11} ${y + 56}q11 9 22 0`, '#6C7AC2', 5) +
    stroke(`M${x} ${y}L${x + 70} ${y - 44}`, '#5A68B2', 8) + stroke(`M${x} ${y}L${x + 5} ${y - 56}`, '#5A68B2', 11) + path(circle(x, y, 10), '#5A68B2')
  )
}

/** A carousel under a sheet, tied with a rope. */
function covered(x, y) {
  const [lit, body, dark] = ['#A9B9E8', '#7C8ACF', '#6371BA']
  const sheet = curve([[x + 6, y - 236, 'c'], [x + 40, y - 190], [x + 120, y - 138], [x + 156, y - 118], [x + 146, y - 50], [x + 160, y + 20, 'c'], [x - 160, y + 20, 'c'], [x - 146, y - 50], [x - 156, y - 118], [x - 116, y - 140], [x - 30, y - 190]])
  const folds = [-110, -56, 4, 62, 116].map((a) => `M${x + a * 0.4} ${y - 170}Q${x + a * 1.1} ${y - 100} ${x + a} ${y + 14}`).join('')
  return path(sheet, body) + path(common(sheet, `M${x + 16} 0H${x + 300}V720H${x + 40}Z`), dark, 'opacity=".6"') + stroke(folds, dark, 5, 'opacity=".8"') + path(edge(sheet, 3, 4), lit) + stroke(`M${x - 148} ${y - 70}Q${x} ${y - 46} ${x + 148} ${y - 72}`, lit, 5)
}

const asleep = svg(clock(800, 330) + covered(1960, 540) + wrap(2330, 60, (x) => slide({ x, y: 320, h: 220, w: 56, tones: { ...far, cloth: '#7C8ACF', band: '#7482C8', shade: '#6371BA', lit: '#A9B9E8' } }), WIDE), round('shine', [[0, '#DDF6F4', 0.55], [0.4, '#C2DCF4', 0.26], [1, '#AFC4F0', 0]]), WIDE)

/** Close by: trees of spun sugar, and nobody under them. */
const tree = (x, y, s) => {
  const crown = union(...[[-4, -34, 44], [-48, 4, 36], [46, -2, 40], [0, 20, 48], [66, 26, 22], [-70, 26, 20]].map(([a, b, r]) => circle(x + a * s, y + b * s, r * s, r * s * 0.9)))
  return path(limb([[x, y + 20], [x - 3, y + 120], [x, 720]], [13 * s, 12 * s, 17 * s]), '#5E6CB4') + path(crown, '#6E7CC4') + path(edge(crown, 3, 4), '#9AAAE0')
}
const near = svg(wrap(1120, 120, (x) => tree(x, 446, 0.9)) + wrap(300, 120, (x) => tree(x, 480, 0.7)) + sea(640, 54, 25, '#A3B3E6', ['#7C8AD2', '#8593D8']))

const veil = svg(path(`M0 0h${W}v720H0Z`, 'url(#veil)'), down('veil', 200, 460, [[0, '#B9C8F2', 0], [1, '#BCCBF4', 0.34]]))

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: tents, speed: 0.1 },
  { svg: asleep, speed: 0.25 },
  { svg: svg(sea(560, 56, 7, '#A3B3E6', ['#7886CC', '#7280C6', '#7C8AD0'])), speed: 0.25 },
  { svg: near, speed: 0.45 },
  { svg: veil, speed: 0, density: 0.25, quality: 85 },
]
