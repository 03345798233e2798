// The first morning after the lord: the sun over a sea of clouds.
import { crag, sea } from '#kit/landscape.js'
import { circle, heap, path, still } from '#kit/lib.js'

const [SIDE, HIGH] = [800, 360]
const sun = [40, 96]

const beams = Array.from({ length: 18 }, (_, i) => {
  const at = (a, r) => `${(sun[0] + Math.cos(a) * r).toFixed(0)} ${(sun[1] + Math.sin(a) * r).toFixed(0)}`
  const a = (i / 18) * Math.PI * 2 + 0.12
  return path(`M${at(a, 90)}L${at(a - 0.07, 1100)}L${at(a + 0.07, 1100)}Z`, 'url(#dawnBeam)')
}).join('')
const defs =
  '<linearGradient id="dawn" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#4FA9C4"/><stop offset=".3" stop-color="#9AD0CE"/><stop offset=".52" stop-color="#FCE3B4"/><stop offset=".72" stop-color="#FFC9A0"/><stop offset="1" stop-color="#F7B3A4"/></linearGradient>' +
  `<radialGradient id="dawnBeam" gradientUnits="userSpaceOnUse" cx="${sun[0]}" cy="${sun[1]}" r="900"><stop offset="0" stop-color="#FFF8DC" stop-opacity=".75"/><stop offset="1" stop-color="#FFF8DC" stop-opacity="0"/></radialGradient>`
const bank = (x, y, s) => heap([[-70, 8, 34], [-30, -10, 46], [20, -20, 54], [74, 0, 42], [112, 12, 26]].map(([dx, dy, r]) => [x + dx * s, y + dy * s, r * s]), ['#FFFFFF', '#FFF3DE', '#F8CDB8'], y - 50 * s, y + 40 * s)
const rock = ['#D9A9A8', '#A8889C', '#BF98A2', '#FFE3C8']
const far = [[-560, 60, 46, 3], [-330, 120, 30, 8], [420, 84, 40, 5], [640, 30, 56, 9]].map(([x, y, w, seed]) => crag(x, y, w, 330, seed, rock).svg).join('')
const clouds = (y, size, seed, tones) => `<g transform="translate(${-SIDE} 0)">${sea(y, size, seed, '#FFFAEC', tones, 2 * SIDE)}</g>`

const sky =
  `<defs>${defs}</defs>${path(`M${-SIDE} ${-HIGH}H${SIDE}V${HIGH}H${-SIDE}Z`, 'url(#dawn)')}${beams}` +
  path(circle(...sun, 128), '#FFF1C4', 'opacity=".6"') + path(circle(...sun, 92), '#FFFBEA') +
  bank(-470, -150, 1.1) + bank(360, -190, 0.8) + bank(620, -70, 1.2) + bank(-210, -20, 0.6) + far + clouds(196, 62, 4, ['#FBD9C2', '#FDE5D0', '#FFF0DF'])

export const pictures = { morning: { box: [-SIDE, -HIGH, 2 * SIDE, 2 * HIGH], density: 0.8, frames: still(sky) } }
