// The coast by night, from the sea: a full moon and its path on the water, rock in the shape of waves, a lighthouse.
// Layers 2 to 4 repeat every 1280 px. No lines, pale tones: nothing here is mistaken for ground.
import { galleon } from '#kit/galleon.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, curve, dice, group, heap, path, soft, spark } from '#kit/lib.js'
import { breaker, glints, glitter, streaks, tide } from '#kit/seascape.js'

const moon = [820, 178]
const horizon = 398

function sky() {
  const r = dice(11)
  const defs =
    `<linearGradient id="sky" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#27427F"/><stop offset=".22" stop-color="#3F63A6"/><stop offset=".42" stop-color="#7796CE"/><stop offset=".56" stop-color="#C3CDEE"/></linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#F4F6FF" stop-opacity=".8"/><stop offset=".2" stop-color="#DCE6FF" stop-opacity=".5"/><stop offset=".5" stop-color="#BFD0FA" stop-opacity=".22"/><stop offset="1" stop-color="#BFD0FA" stop-opacity="0"/></radialGradient>`
  const stars = Array.from({ length: 70 }, () => circle(r(0, W), r(0, 1) ** 1.3 * 300, r(0.8, 2))).join('')
  const seas = [[-24, -20, 17, 12], [14, -30, 9, 7], [22, 4, 19, 15], [-16, 22, 14, 10], [8, 36, 8, 5], [-38, 6, 7, 8]]
  const bank = (list, foot) => heap(list, ['#E3EAFF', '#93AADC', '#B4C2E8'], foot - 130, foot, 5)
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(stars, '#E9F0FF', 'opacity=".8"') +
      [[210, 70, 7], [480, 150, 6], [1130, 90, 8], [1010, 250, 5], [90, 210, 6]].map(([x, y, s]) => spark(x, y, s, '#F4F8FF')).join('') +
      path(circle(...moon, 420), 'url(#glow)') + path(circle(...moon, 78), '#FBFBF2') +
      path(seas.map(([x, y, a, b]) => circle(moon[0] + x, moon[1] + y, a, b)).join(''), '#DFE4EE') +
      bank([[150, 300, 42], [210, 286, 52], [276, 306, 44], [330, 330, 36], [96, 330, 40], [40, 350, 34], [180, 344, 60], [270, 350, 56], [380, 356, 30]], 380) +
      bank([[1110, 320, 34], [1160, 306, 42], [1214, 322, 38], [1060, 346, 34], [1130, 350, 48], [1220, 354, 46], [1280, 350, 30]], 384),
    defs,
  )
}

function far() {
  const defs = `<linearGradient id="sea" gradientUnits="userSpaceOnUse" x1="0" y1="${horizon}" x2="0" y2="660"><stop offset="0" stop-color="#B2C4EC"/><stop offset=".2" stop-color="#8CA8DE"/><stop offset="1" stop-color="#5B80C4"/></linearGradient>`
  const tones = { lit: '#C3D0F0', dark: '#8098D0', mid: '#A5B7E2', crest: '#E9EEFF', cold: '#B2C0E6' }
  const ship = { hull: ['#B4C2E8', '#7E95CC', '#7289C2'], sails: ['#F0F4FF', '#D8E0F8', '#B0BFE6'], warm: '#FFE3A0', pennant: '#E6D0C0' }
  const island = (x, y, s, seed) => wrap(x, 500 * s, (a) => breaker({ x: a, y, s, seed, tones }).svg)
  return svg(
    path(`M0 ${horizon}H${W}V720H0Z`, 'url(#sea)') + island(170, 330, 0.26, 4) + island(290, 358, 0.15, 7) + island(1040, 322, 0.28, 2) +
      wrap(560, 120, (a) => group(galleon(ship), { x: a, y: horizon + 9, s: 0.26 })) + glints(horizon, '#D6E2FF'),
    defs,
  )
}

function lighthouse(x, y) {
  const wall = ['#E3E9FB', '#B7C4E8']
  const tower = soft([[x - 20, y], [x - 12, y - 116], [x + 12, y - 116], [x + 20, y]], 2)
  const shade = soft([[x + 3, y], [x + 2, y - 116], [x + 12, y - 116], [x + 20, y]], 2)
  const rings = [[-34, 18.4], [-76, 15.6]].map(([h, w]) => `M${x - w} ${y + h}h${w * 2}l-1.4 -18h${-w * 2 + 2.8}Z`).join('')
  return (
    [90, 56, 32].map((size, i) => path(circle(x, y - 131, size), '#FFE9A8', `opacity="${0.12 + i * 0.08}"`)).join('') +
    path(tower, wall[0]) + path(rings, '#8FA2D6') + path(shade, '#7288C4', 'opacity=".35"') +
    path(soft([[x - 18, y - 122], [x + 18, y - 122], [x + 16, y - 114], [x - 16, y - 114]], 2), '#8FA2D6') +
    path(soft([[x - 9, y - 142], [x + 9, y - 142], [x + 9, y - 121], [x - 9, y - 121]], 2), '#FFF3C4') +
    path(curve([[x - 14, y - 141, 'c'], [x - 8, y - 152], [x, y - 160, 'c'], [x + 8, y - 152], [x + 14, y - 141, 'c']]), '#8FA2D6')
  )
}

function middle() {
  const tones = { lit: '#AFC0EA', dark: '#6680BE', mid: '#8BA1D6', crest: '#DCE6FF', cold: '#A0B2E0' }
  const great = wrap(330, 460, (x) => {
    const rock = breaker({ x, y: 380, s: 0.8, seed: 3, tones })
    const [a, b] = rock.top(0.46)
    return lighthouse(a + 14, b + 26) + rock.svg
  })
  const small = wrap(960, 240, (x) => breaker({ x, y: 500, s: 0.42, seed: 5, tones }).svg) + wrap(760, 140, (x) => breaker({ x, y: 556, s: 0.24, seed: 8, tones }).svg)
  return svg(great + small + tide(606, 13, 4, ['#B4C8F4', '#6D8FD0']) + streaks([[880, 632, 200, 5], [330, 636, 120, 4], [100, 644, 90, 4]], '#9DB6EA'))
}

const near = () => svg(tide(652, 20, 9, ['#A6BCEE', '#5D80C6']) + tide(694, 26, 6, ['#94AEE6', '#4C70B8']))

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: far(), speed: 0.08 },
  // where the moon stands still, its path on the water does, too
  { svg: svg(glitter(moon[0], horizon, '#F7F9FF')), speed: 0 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
]
