// A street whose windows go on one by one: house fronts of any size, windows for them, and what is seen in the dark.
import { circle, curve, edge, frames, path, soft, still, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'

/** A front of plaster under a cornice. Its middle can be stretched. */
function front([lit, fill, low, line], [cap, eaves, dark]) {
  const s = path('M4 10H156V160H4Z', fill) + path('M4 10H13V160H4Z', lit, 'opacity=".55"') + path('M142 10H156V160H142Z', low)
  const bricks = stroke('M44 62h14M92 92h16M62 124h12M104 48h10', low, 3)
  const cornice = path('M-0 0H160V14H0Z', eaves) + path('M0 0H160V5H0Z', cap) + path('M4 14H156V21H4Z', dark, 'opacity=".6"')
  return s + bricks + cornice + stroke('M4 14V160M156 14V160', line, 2.4)
}

/** A window. light: 0 it is dark .. 1; bright: its glass is brighter. */
function pane({ light, bright = false }) {
  const glass = soft([[-12, -15], [12, -15], [12, 14], [-12, 14]], 2)
  const frame = stroke(`${glass}M0 -15V14M-12 -3H12`, light ? n.window[3] : '#26366F', 2.2)
  const sill = path('M-16 14H16V18H-16Z', n.wall[0], light ? '' : 'opacity=".5"')
  if (!light) return path(glass, '#22306A') + path(edge(glass, 5, 0), '#31438A') + frame + sill
  const colours = bright ? ['#FFF6D0', '#FFD45E', '#FFB23E'] : [n.window[0], n.window[1], n.window[2]]
  const glow = path(soft([[-19, -21], [19, -21], [19, 20], [-19, 20]], 8), colours[2], `opacity="${0.3 * light}"`)
  return glow + path(glass, colours[1]) + path(soft([[-9, -12], [9, -12], [9, -2], [-9, -2]], 2), colours[0], `opacity="${light}"`) + frame + sill
}

/** A shop under its awning; there is bread. It stands 20 px below its origin, as the door does. */
function shop({ light }) {
  const glass = soft([[-46, -38], [46, -38], [46, 8], [-46, 8]], 3)
  const bread = path(`${circle(-26, 2, 12, 6)}${circle(-6, 3, 9, 5)}${circle(22, -2, 7, 11)}${circle(34, 2, 7, 6)}`, light ? n.window[2] : '#1B2757')
  const stripes = [-54, -36, -18, 0, 18, 36].map((x, i) => path(soft([[x * 0.92, -62], [(x + 18) * 0.92, -62], [x + 18, -40], [x + 9, -34], [x, -40]], 2), i % 2 ? n.cloth[0] : n.cloth[2])).join('')
  const glow = light ? path(soft([[-58, -46], [58, -46], [58, 20], [-58, 20]], 10), n.window[2], `opacity="${0.26 * light}"`) : ''
  return glow + path(soft([[-52, -44], [52, -44], [52, 20], [-52, 20]], 3), n.wall[2]) + path(glass, light ? n.window[1] : '#22306A') + bread + stroke(`${glass}M0 -38V8`, light ? n.window[3] : '#26366F', 2.6) + stripes
}

function door({ light }) {
  const leaf = soft([[-17, 16], [-17, -40], [-10, -50], [10, -50], [17, -40], [17, 16]], 3)
  const pane = soft([[-10, -18], [-10, -36], [-5, -42], [5, -42], [10, -36], [10, -18]], 2)
  const glow = light ? path(circle(0, -28, 30), n.window[2], `opacity="${0.24 * light}"`) : ''
  return glow + path(leaf, n.brick[2]) + stroke(leaf, n.wall[3], 2.6) + path(pane, light ? n.window[0] : '#22306A') + path(circle(11, -8, 2.4), n.window[1]) + path(soft([[-25, 14], [25, 14], [25, 20], [-25, 20]], 1), n.wall[0])
}

const wakes = [{ light: 0 }, { light: 0.6 }, { light: 0 }, { light: 1 }]
const waking = (draw) => ({ box: [-60, -66, 120, 88], frames: frames(wakes, draw) })

/** The wall of a room where a light is on; it stands on its skirting board. */
function parlour() {
  const stripes = [0, 32, 64, 96].map((x) => `M${x} 0h14v160h-14Z`).join('')
  const panel = [4, 68].map((x) => soft([[x, 116], [x + 56, 116], [x + 56, 146], [x, 146]], 3)).join('')
  return path('M0 0H128V160H0Z', '#AC7868') + path(stripes, '#B88672') + path('M0 106H128V160H0Z', '#7E5670') + path(panel, '#8C6276') + path('M0 104H128V109H0Z', '#E2B07A')
}

/** Water that takes life. */
function liveWater(i) {
  const wave = (y, high, at) => {
    const points = []
    for (let x = -64; x < 224; x += 32) points.push([x + at, y], [x + at + 16, y - high])
    return curve([...points, [260, y, 'c'], [260, 140, 'c'], [-100, 140, 'c'], [-100, y, 'c']])
  }
  const t = i * 8
  const top = wave(14, 7, -t)
  return `<svg width="128" height="128" viewBox="0 0 128 128">${path(top, n.neon[2])}${path(edge(top, 0, 6), '#FFD2EA')}${path(wave(40, 6, t), '#B01C78')}${path(wave(70, 6, 10 - t), '#7E1464')}${stroke(top, n.neon[3], 3)}</svg>`
}

/** The eyes of a cat in the dark. */
const open = (x) => path(circle(x, -47, 6, 6.8), '#FFF0A8') + path(circle(x - 0.8, -47, 1.9, 5.2), '#191A44')
const shut = (x) => stroke(`M${x - 4} -47q4 3 8 0`, '#8A7A4E', 1.8)
const eyes = (eye) => halo(-12.5, -47, 22, '#FFD45E', 0.2) + eye(-19.5) + eye(-5.5)

export const pictures = {
  front: {
    box: [0, 0, 160, 160], slice: [20, 24, 24, 8],
    frames: {
      '0.0': front(n.wall, ['#C3D8F4', n.tin[1], '#26366F']),
      lilac: front(['#9A8AC8', '#5C559C', '#4A4588', '#3A3674'], ['#E0CCEC', n.cloth[1], '#2E2A66']),
    },
  },
  pane: waking(pane),
  'pane bright': waking((wake) => pane({ ...wake, bright: true })),
  'pane dark': { box: [-60, -66, 120, 88], frames: still(pane({ light: 0 })) },
  'pane shop': waking(shop),
  'pane door': waking(door),
  liveWater: { box: [0, 0, 128, 128], slice: [0, 126, 0, 0], fits: [0, 8, 128, 128], frames: frames([0, 1, 2, 3], liveWater) },
  parlour: { box: [0, 0, 128, 160], frames: still(parlour()), slice: [0, 0, 0, 60] },
  eyeshine: { box: [-36, -70, 48, 46], frames: frames([open, open, shut, shut, open, open], eyes) },
}
