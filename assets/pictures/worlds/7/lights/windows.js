// A street whose windows go on one by one: house fronts of any size, windows for them, and what is seen in the dark.
import { circle, edge, figure, frames, path, soft, still, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'

/** A front of plaster under a cornice. Its middle can be stretched. */
function front([lit, fill, low, line], [cap, eaves, dark]) {
  const s = path('M4 10H156V160H4Z', fill) + path('M4 10H13V160H4Z', lit, 'opacity=".55"') + path('M142 10H156V160H142Z', low)
  const bricks = stroke('M44 62h14M92 92h16M62 124h12M104 48h10', low, 3)
  const cornice = path('M-0 0H160V14H0Z', eaves) + path('M0 0H160V5H0Z', cap) + path('M4 14H156V21H4Z', dark, 'opacity=".6"')
  return s + bricks + cornice + stroke('M4 14V160M156 14V160', line, 2.4)
}

/** light: 0 it sleeps, 1 it is bright; who: somebody stands behind the curtain. */
function pane({ light, bright = false }) {
  const glass = soft([[-12, -15], [12, -15], [12, 14], [-12, 14]], 2)
  const frame = stroke(`${glass}M0 -15V14M-12 -3H12`, light ? n.window[3] : '#26366F', 2.2)
  const sill = path('M-16 14H16V18H-16Z', n.wall[0], light ? '' : 'opacity=".5"')
  if (!light) return path(glass, '#22306A') + path(edge(glass, 5, 0), '#31438A') + frame + sill
  const colours = bright ? ['#FFF6D0', '#FFD45E', '#FFB23E'] : [n.window[0], n.window[1], n.window[2]]
  const glow = path(soft([[-19, -21], [19, -21], [19, 20], [-19, 20]], 8), colours[2], `opacity="${0.3 * light}"`)
  return glow + path(glass, colours[1]) + path(soft([[-9, -12], [9, -12], [9, -2], [-9, -2]], 2), colours[0], `opacity="${light}"`) + frame + sill
}
const wakes = [{ light: 0 }, { light: 0.6 }, { light: 0 }, { light: 1 }]

/** Two eyes, and nothing else. */
const open = (x) => path(circle(x, -47, 4.6, 5.2), '#FFF0A8') + path(circle(x - 0.6, -47, 1.5, 4), '#191A44')
const shut = (x) => stroke(`M${x - 4} -47q4 3 8 0`, '#8A7A4E', 1.8)
const eyes = (eye) => halo(-12.5, -47, 20, '#FFD45E', 0.16) + eye(-18) + eye(-7)

/** As far as somebody sees by night: a clear place in the middle, then less and less. */
function night() {
  const stops = [[0, 0], [0.17, 0], [0.24, 0.14], [0.31, 0.36], [0.38, 0.55], [0.46, 0.66], [1, 0.7]]
  const list = stops.map(([offset, opacity]) => `<stop offset="${offset}" stop-color="#040A20" stop-opacity="${opacity}"/>`).join('')
  return `<defs><radialGradient id="night" gradientUnits="userSpaceOnUse" cx="0" cy="0" r="1000">${list}</radialGradient></defs>${path('M-1200 -800H1200V800H-1200Z', 'url(#night)')}`
}

export const pictures = {
  front: {
    box: [0, 0, 160, 160], slice: [20, 24, 24, 8],
    frames: frames([[n.wall, ['#C3D8F4', n.tin[1], '#26366F']], [['#9A8AC8', '#5C559C', '#4A4588', '#3A3674'], ['#E0CCEC', n.cloth[1], '#2E2A66']]], ([wall, cornice]) => front(wall, cornice)),
  },
  pane: {
    box: [-20, -22, 40, 44],
    frames: { ...frames(wakes, pane), '1.0': pane({ light: 0 }), ...Object.fromEntries(wakes.map((wake, i) => [`2.${i}`, pane({ ...wake, bright: true })])) },
  },
  eyeshine: { box: [-36, -70, 48, 46], frames: frames([open, open, shut, shut, open, open], eyes) },
  night: { box: [-1200, -800, 2400, 1600], density: 1 / 8, frames: still(night()) },
}
