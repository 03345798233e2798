// The first morning after the lord: the sun over a sea of clouds.
import { crag, sea } from '#kit/landscape.js'
import { circle, heap, path, still } from '#kit/lib.js'

const [SIDE, HIGH] = [800, 360]
/** Pixels that the view can rise when the player leaps. */
const ABOVE = 200
/** Pixels that are seen below the picture on phones and tablets. */
const BELOW = 140
const sun = [0, 96]

// In rings of plain colour, as a gradient this large would show its steps. Left and right edge match.
const rings = ['#439AB9', '#52A8C2', '#66B5C8', '#80C3CB', '#9DCFCB', '#BCD9C6', '#DAE0C0', '#F2E2B8', '#FDDDAE', '#FFD3A4']
const air = rings.map((tone, i) => path(circle(...sun, 900 - i * 80), tone)).join('')
const beams = Array.from({ length: 20 }, (_, i) => {
  const at = (a, r) => `${(sun[0] + Math.cos(a) * r).toFixed(0)} ${(sun[1] + Math.sin(a) * r).toFixed(0)}`
  const a = ((i + 0.5) / 20) * Math.PI * 2
  return `M${at(a, 90)}L${at(a - 0.06, 1100)}L${at(a + 0.06, 1100)}Z`
}).join('')
const bank = (x, y, s) => heap([[-70, 8, 34], [-30, -10, 46], [20, -20, 54], [74, 0, 42], [112, 12, 26]].map(([dx, dy, r]) => [x + dx * s, y + dy * s, r * s]), ['#FFFFFF', '#FFF3DE', '#F8CDB8'], y - 50 * s, y + 40 * s)
const rock = ['#D9A9A8', '#A8889C', '#BF98A2', '#FFE3C8']
const far = [[-560, 60, 46, 3], [-330, 120, 30, 8], [420, 84, 40, 5], [640, 30, 56, 9]].map(([x, y, w, seed]) => crag(x, y, w, 330, seed, rock).svg).join('')
const clouds = (y, size, seed, tones) => `<g transform="translate(${-SIDE} 0)">${sea(y, size, seed, '#FFFAEC', tones, 2 * SIDE)}</g>`

const sky =
  path(`M${-SIDE} ${-HIGH - ABOVE}H${SIDE}V${HIGH + BELOW}H${-SIDE}Z`, '#3A8FB0') + air + path(beams, '#FFF8DC', 'opacity=".26"') +
  path(circle(...sun, 128), '#FFF1C4', 'opacity=".6"') + path(circle(...sun, 92), '#FFFBEA') +
  bank(-470, -150, 1.1) + bank(360, -190, 0.8) + bank(620, -70, 1.2) + bank(-210, -20, 0.6) + far + clouds(196, 62, 4, ['#FBD9C2', '#FDE5D0', '#FFF0DF'])

export const pictures = { morning: { box: [-SIDE, -HIGH - ABOVE, 2 * SIDE, 2 * HIGH + ABOVE + BELOW], density: 0.8, frames: still(sky) } }
