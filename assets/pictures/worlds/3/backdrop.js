// The coral coast at noon: a turquoise sea, rock in the shape of waves, a galleon stranded on the highest of them, palms.
// Layers 2 to 4 repeat every 1280 px. No lines, pale tones: nothing here is mistaken for ground.

import { galleon } from '#kit/galleon.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, curve, edge, group, heap, path, stroke } from '#kit/lib.js'
import { breaker, glints, palm, streaks, tide } from '#kit/seascape.js'

const sun = [706, 92]
const horizon = 398

function sky() {
  const defs =
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#3FA6C4"/><stop offset=".2" stop-color="#6FC6D1"/><stop offset=".4" stop-color="#AFE3DA"/><stop offset=".56" stop-color="#FFF6DC"/></linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#FFFFF2"/><stop offset=".14" stop-color="#FFFFEC" stop-opacity=".8"/><stop offset=".45" stop-color="#F4FFE9" stop-opacity=".34"/><stop offset="1" stop-color="#F4FFE9" stop-opacity="0"/></radialGradient>`
  const tones = ['#FFFFFF', '#EAF5EE', '#DFF1E2']
  /** Clouds of the trade wind: heaped above, level below. */
  const cloud = (foot, list) => `<g mask="url(#haze${foot})">${heap(list, tones, foot - 170, foot, 5)}</g>`
  const fade = (foot) => `<linearGradient id="fade${foot}" gradientUnits="userSpaceOnUse" x1="0" y1="${foot - 54}" x2="0" y2="${foot}"><stop offset="0" stop-color="#FFFFFF"/><stop offset="1" stop-color="#000000"/></linearGradient><mask id="haze${foot}" maskUnits="userSpaceOnUse" x="-200" y="0" width="1700" height="720"><path d="M-200 0H1500V720H-200Z" fill="url(#fade${foot})"/></mask>`
  const gull = (x, y, s) => stroke(`M${x - 9 * s} ${y - 3 * s}Q${x - 4 * s} ${y - 6 * s} ${x} ${y}Q${x + 5 * s} ${y - 6 * s} ${x + 10 * s} ${y - 2 * s}`, '#FFFFFF', 2.6 * s)
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') +
      path(circle(...sun, 470), 'url(#glow)') +
      path(circle(...sun, 66), '#FFFFF0', 'opacity=".6"') + path(circle(...sun, 43), '#FFFFFF') +
      cloud(344, [[176, 204, 58], [238, 190, 46], [112, 244, 54], [282, 236, 52], [200, 256, 66], [50, 292, 48], [340, 292, 46], [130, 304, 64], [260, 300, 66], [-10, 326, 40], [396, 326, 34], [60, 330, 50], [200, 334, 60], [320, 330, 50]]) +
      cloud(364, [[1120, 262, 44], [1168, 250, 38], [1080, 296, 42], [1210, 288, 44], [1140, 304, 52], [1030, 334, 34], [1262, 330, 40], [1100, 340, 46], [1190, 340, 50]]) +
      cloud(386, [[540, 356, 22], [568, 350, 26], [600, 362, 22], [640, 372, 16], [510, 372, 18], [570, 376, 28]]) +
      cloud(390, [[880, 368, 18], [906, 362, 22], [936, 372, 17], [960, 380, 12], [854, 380, 12]]) +
      gull(560, 214, 1.1) + gull(596, 198, 0.9) + gull(628, 222, 0.8),
    defs + [344, 364, 386, 390].map(fade).join(''),
  )
}

const ship = { hull: ['#D6CFB0', '#9FADA3', '#7D9A9B'], sails: ['#FFFFF8', '#FBF5DD', '#D3E2D8'], warm: '#FFE6A2', pennant: '#F2C777' }
const sailor = { hull: ['#E9EBD6', '#A9CFCB', '#94C2C2'], sails: ['#FFFFFA', '#FFFCEA', '#DDEEE4'], warm: '#FFF3C8', pennant: '#F6D9A0' }

function far() {
  const defs = `<linearGradient id="sea" gradientUnits="userSpaceOnUse" x1="0" y1="${horizon}" x2="0" y2="640"><stop offset="0" stop-color="#D6F3E4"/><stop offset=".14" stop-color="#B5E8DD"/><stop offset=".5" stop-color="#93DCD6"/><stop offset="1" stop-color="#7DD2D0"/></linearGradient>`
  const tones = { lit: '#DDEFD6', dark: '#A9D8D2', mid: '#C4E4D4', crest: '#FFFDEB', cold: '#E3F2E0' }
  const island = (x, y, s, seed) => wrap(x, 500 * s, (a) => breaker({ x: a, y, s, seed, tones }).svg)
  const boat = (x, y, s, flip) => wrap(x, 120, (a) => group(galleon(sailor), { x: a, y, sx: flip ? -s : s, sy: s }))
  return svg(
    path(`M0 ${horizon}H${W}V720H0Z`, 'url(#sea)') +
      island(150, 336, 0.24, 4) + island(250, 360, 0.15, 7) + island(1090, 318, 0.3, 2) +
      boat(470, horizon + 10, 0.24) + boat(596, horizon + 5, 0.13, true) +
      glints(horizon, '#FFFFFF') +
      streaks([[220, 440, 120, 4], [820, 452, 150, 5], [560, 486, 170, 6], [1130, 500, 150, 6], [60, 520, 130, 6]], '#B9EFDC', 'opacity=".7"'),
    defs,
  )
}

function middle() {
  const tones = { lit: '#E8E6C2', dark: '#83BCBA', mid: '#BBD8C0', crest: '#FFFCE8', cold: '#D9E8D6' }
  const green = ['#CFDFB4', '#8FC3A6', '#A9AF97']
  const whole = wrap(900, 520, (x) => {
    const wave = breaker({ x, y: 330, s: 0.94, seed: 3, tones })
    const grown = [[0.36, 46, -12, 2], [0.4, 60, -20, 3], [0.3, 38, 10, 5]].map(([t, h, lean, seed]) => palm(wave.top(t)[0], wave.top(t)[1] + 6, h, lean, seed, green)).join('')
    return group(galleon(ship), { x: x - 14, y: 356, r: -9, s: 1 }) + grown + wave.svg
  })
  const small = wrap(330, 300, (x) => breaker({ x, y: 470, s: 0.46, seed: 5, tones }).svg) + wrap(180, 200, (x) => breaker({ x, y: 520, s: 0.3, seed: 8, tones }).svg)
  return svg(whole + small + tide(606, 13, 4, ['#A9E6DC', '#92DDD5']) + streaks([[880, 626, 200, 6], [330, 632, 120, 5], [100, 640, 90, 4]], '#B5EBDC'))
}

function near() {
  const tones = ['#DDEBB2', '#8FC6A4', '#C4B999']
  /** A bank of sand, as long as two palms are high. */
  const bank = (x, y, l, h) => {
    const d = curve([[x - l, y + h, 'c'], [x - l * 0.5, y + h * 0.3], [x - l * 0.1, y], [x + l * 0.3, y + h * 0.2], [x + l * 0.56, y + h * 0.64], [x + l, y + h, 'c']])
    return path(d, '#F3E9C6') + path(edge(d, -l * 0.2, -h * 0.4), '#D9D9B8') + path(edge(d, 3, 3), '#FFFDEB')
  }
  const grove = wrap(120, 320, (x) => palm(x - 60, 640, 214, 54, 3, tones) + palm(x + 6, 640, 150, -34, 5, tones) + palm(x + 44, 642, 250, 40, 9, tones) + bank(x, 622, 190, 34))
  const pair = wrap(640, 260, (x) => palm(x + 30, 654, 128, 34, 4, tones) + palm(x + 2, 654, 90, -24, 8, tones) + bank(x, 640, 120, 22))
  return svg(grove + pair + tide(660, 17, 9, ['#9BE0D9', '#80D5D0']) + tide(698, 22, 6, ['#86D7D3', '#6ECBCB']))
}

/** Fixed to the screen, over the layers and behind the play: the haze of noon and its beams. */
function light() {
  const [x, y] = sun
  const beam = (a, b, o) => {
    const p = (deg, r) => `${(x + Math.cos((deg * Math.PI) / 180) * r).toFixed(0)} ${(y + Math.sin((deg * Math.PI) / 180) * r).toFixed(0)}`
    return path(`M${p(a, 60)}L${p(a, 1200)}L${p(b, 1200)}L${p(b, 60)}Z`, 'url(#beam)', `opacity="${o}"`)
  }
  const defs =
    `<radialGradient id="haze" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="560"><stop offset="0" stop-color="#FFFFEE" stop-opacity=".42"/><stop offset=".45" stop-color="#FBFFEA" stop-opacity=".16"/><stop offset="1" stop-color="#FBFFEA" stop-opacity="0"/></radialGradient>` +
    `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="760"><stop offset="0" stop-color="#FFFFF0" stop-opacity=".45"/><stop offset="1" stop-color="#FFFFF0" stop-opacity="0"/></radialGradient>`
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + path(circle(x, y, 34), '#FFFFFF') + beam(100, 110, 0.5) + beam(118, 132, 0.5) + beam(66, 80, 0.5) + beam(48, 56, 0.4), defs)
}

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: far(), speed: 0.08 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
  { svg: light(), speed: 0, density: 0.25, quality: 85 },
]
