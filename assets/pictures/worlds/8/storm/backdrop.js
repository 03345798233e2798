// The weather works: winter has taken every colour but that of lamps, and northern lights hang over the fortress.
import { dusk } from '#kit/dusk.js'
import { ring, volcano } from '#kit/islands.js'
import { svg, W } from '#kit/landscape.js'
import { dice, mix } from '#kit/lib.js'

const ICE = ['#132A5A', '#3E69B0', '#A9C4EE']
const frozen = (text) =>
  text.replace(/#[0-9a-f]{6}/gi, (tone) => {
    const [r, g, b] = [1, 3, 5].map((i) => parseInt(tone.slice(i, i + 2), 16))
    if (r - b > 80) return tone
    const light = 2 * Math.max(0, (r * 0.3 + g * 0.59 + b * 0.11) / 255 - 0.3) / 0.7
    return light < 1 ? mix(ICE[0], ICE[1], light) : mix(ICE[1], ICE[2], light - 1)
  })

const WIDE = 2 * W
const RAY = 16
/** A curtain of light: `folds` over the whole width, its rays of different length. */
function curtain(y, swing, folds, long, tone, seed) {
  const r = dice(seed)
  let rays = ''
  for (let x = 0; x < WIDE; x += RAY) {
    const at = (x / WIDE) * 2 * Math.PI
    const foot = y + swing * Math.sin(folds * at + seed) + swing * 0.4 * Math.sin((folds + 2) * at)
    const high = long * (0.72 + 0.28 * Math.sin(7 * at + seed) * Math.cos(3 * at)) * r(0.8, 1.12)
    const glow = 0.55 + 0.45 * Math.sin(5 * at + 2 * seed)
    rays += `<rect x="${x}" y="${(foot - high).toFixed(1)}" width="${RAY + 0.6}" height="${high.toFixed(1)}" fill="url(#${tone})" opacity="${(glow * r(0.8, 1)).toFixed(2)}"/>`
  }
  return rays
}
const light = (id, low, high) => `<linearGradient id="${id}" x1="0" y1="1" x2="0" y2="0"><stop offset="0" stop-color="${low}" stop-opacity="0"/><stop offset=".12" stop-color="${low}" stop-opacity=".72"/><stop offset=".5" stop-color="${high}" stop-opacity=".34"/><stop offset="1" stop-color="${high}" stop-opacity="0"/></linearGradient>`
const lights = svg(curtain(250, 34, 2, 250, 'b', 2) + curtain(196, 46, 3, 210, 'a', 5), light('a', '#8FF0D8', '#7C9CF2') + light('b', '#9FB6FF', '#C08BEA'), WIDE)

const [sky, ...nearer] = dusk({ x: 930, y: 336, size: 0.78, haze: 0.18 }, [[424, 262, 70, 84, volcano, 0.78, '#FFB696'], [1160, 380, 92, 120, ring, 1.1]], '#FFFFFF', '#FFC48C').map((layer) => ({ ...layer, svg: frozen(layer.svg) }))
export const layers = [sky, { svg: lights, speed: 0.04, drift: 6, density: 0.5 }, ...nearer]
