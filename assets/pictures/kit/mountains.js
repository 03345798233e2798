// The green mountains at any hour: sky, peaks, pines, haze, and the balloon that travels ahead. Each level adds its landmark.
//
// An hour of the day has: sky: [offset, colour] from the upper right to the lower left; sun: its place, glow and disc;
// clouds: [lit, top, low]; light, shade, mist: tones for all things; stone: light on bare rock; far: distant shade.
import { mountain, pine, sea, svg, W, wrap } from './landscape.js'
import { circle, common, curve, edge, group, heap, mix, path, soft, stroke } from './lib.js'

/** The colours of a thing at a depth: at 0 it is lost in the mist, at 1 it is close. */
export const tones = ({ light, shade, far, mist, snow = '#FFFEF2' }, depth) => {
  const dark = mix(mist, mix(far, shade, depth), depth)
  const lit = mix(mist, light, depth)
  return { lit, dark, mid: mix(lit, dark, 0.45), snow: mix(mist, snow, 0.8), cold: mix(mist, far, depth * 0.5) }
}

/** The sky, fixed to the screen. heaps: clouds, each [lumps, from, to, rim] as `heap` takes them. */
export function sky({ sky, sun, clouds }, heaps = [], more = '') {
  const { at, glow, disc, size = 48 } = sun
  const stops = sky.map(([offset, colour]) => `<stop offset="${offset}" stop-color="${colour}"/>`).join('')
  const rings = [[0, 1], [0.12, 0.9], [0.4, 0.42], [1, 0]].map(([offset, o]) => `<stop offset="${offset}" stop-color="${glow}" stop-opacity="${o}"/>`).join('')
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(circle(...at, 520), 'url(#glow)') + path(circle(...at, size * 1.54), disc, 'opacity=".5"') + path(circle(...at, size), disc) +
      heaps.map(([list, from, to, rim]) => heap(list, clouds, from, to, rim)).join('') + more,
    `<linearGradient id="sky" gradientUnits="userSpaceOnUse" x1="1180" y1="-60" x2="330" y2="600">${stops}</linearGradient><radialGradient id="glow">${rings}</radialGradient>`,
  )
}

/** The sun's haze, fixed to the screen, over the other layers and behind the play. beams: each [from, to, opacity], in degrees. */
export function haze({ sun: { at: [x, y], glow } }, beams, strength = 1) {
  const beam = ([a, b, o]) => {
    const p = (deg, r) => `${(x + Math.cos((deg * Math.PI) / 180) * r).toFixed(0)} ${(y + Math.sin((deg * Math.PI) / 180) * r).toFixed(0)}`
    return path(`M${p(a, 60)}L${p(a, 1200)}L${p(b, 1200)}L${p(b, 60)}Z`, 'url(#beam)', `opacity="${o}"`)
  }
  const fade = (id, r, stops) =>
    `<radialGradient id="${id}" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${r}">${stops.map(([at, o]) => `<stop offset="${at}" stop-color="${glow}" stop-opacity="${o}"/>`).join('')}</radialGradient>`
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + beams.map(beam).join(''), fade('haze', 620, [[0, 0.4 * strength], [0.45, 0.2 * strength], [1, 0]]) + fade('beam', 900, [[0, 0.5], [1, 0]]))
}

/** Peaks with snow, in two rows: [x, y, left, right, lean, seed, snow, ribs]. */
export function peaks(hour, far, near, snow = 1) {
  const bare = { ...hour, light: hour.stone }
  const row = (list, depth) =>
    list.map(([x, y, left, right, lean, seed, cap = 0.28, ribs = 5]) => wrap(x, Math.max(left, right) + 60, (x) => mountain({ x, y, left, right, lean, seed, ribs, snow: cap * snow, tones: tones(bare, depth) }))).join('')
  return row(far, 0.34) + row(near, 0.56)
}

/** A sea of mist, its rows ever paler. */
export const fog = (hour, y, size, seed, rows = 2, width = W) =>
  sea(y, size, seed, mix(hour.mist, '#FFFFFF', 0.5), Array.from({ length: rows }, (_, i) => mix(hour.mist, mix(hour.far, hour.light, 0.4), 0.2 * (1 - i / rows))), width)

/** A horn of rock with pines climbing its sunny side. */
export function horn(hour, x, y, left, right, seed, depth, size, _width = W) {
  const { lit, dark } = tones(hour, depth + 0.08)
  const trees = (top) => {
    let out = ''
    for (let i = 0, a = x - 14; a > x - left * 0.86; i++, a -= size * (0.28 + ((seed * 7 + i * 5) % 9) * 0.02)) out += pine(a, top(a) + size * 0.2, size * (0.75 + ((seed * 3 + i * 7) % 9) * 0.05), seed * 13 + i, dark, lit)
    return out
  }
  return mountain({ x, y, left, right, lean: 26, hook: 22, base: 680, seed, tones: tones(hour, depth), snow: 0, ribs: 4, trees })
}

// ------------------------------------------------------------------------------------------------ what the wind carries
/** A balloon like a baseball. It is ahead of the player in every level, until it rests at the castle. Its middle at x,y. */
export function balloon({ mist, far, light }, x, y, s = 1) {
  const ball = curve([[0, -44], [31, -31], [43, 0], [30, 30], [8, 48, 'c'], [-8, 48, 'c'], [-30, 30], [-43, 0], [-31, -31]])
  const cream = mix('#FFFDF2', mist, 0.2)
  const shade = mix(mix('#D3DAD2', mist, 0.2), far, 0.24)
  const thread = mix('#E27F6C', mist, 0.2)
  const wood = mix('#AD9078', mist, 0.2)
  const seam = (side) => {
    const stitches = [-26, -14, -2, 10, 22].map((a) => `M${side * (17 - Math.abs(a + 2) * 0.14 - 5)} ${a}l${side * 9} ${a < -2 ? 3 : -3}`).join('')
    return stroke(`M${side * 27} -33Q${side * 4} 0 ${side * 23} 36`, thread, 3) + stroke(stitches, thread, 2.2)
  }
  const basket = soft([[-9, 62], [9, 62], [7, 76], [-7, 76]], 2)
  return group(
    stroke('M-8 47L-7 63M8 47L7 63M0 48V62', wood, 1.5) + path(basket, wood) + path(edge(basket, 2, 2), mix(wood, light, 0.6)) +
      path(ball, cream) + path(edge(ball, -9, -11), shade) + seam(-1) + seam(1),
    { x, y, s },
  )
}

/** Small clouds [x, y, size], flat below. */
export const clouds = ({ clouds: [lit, top, low] }, list) =>
  list
    .map(([x, y, s]) => heap([[-30, 2, 18], [28, 0, 20], [0, -9, 24], [52, 8, 11], [-54, 9, 11], [10, 6, 18], [-16, 8, 16]].map(([a, b, r]) => [x + a * s, y + b * s, r * s]), [lit, top, low], y - 24 * s, y + 14 * s, 2.6, (d) => common(d, `M${x - 90 * s} ${y - 60 * s}H${x + 90 * s}V${y + 14 * s}H${x - 90 * s}Z`)))
    .join('')
