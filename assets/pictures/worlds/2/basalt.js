// The ground of the fire caves: cool basalt, and the lava that lights it from below.
import { jaw } from '#kit/danger.js'
import { ground, sides } from '#kit/ground.js'
import { circle, common, curve, edge, figure, frames, path, soft, still, stroke } from '#kit/lib.js'

// Pillars side by side like the pipes of an organ: pale heads to walk on, calm shafts, a little ember on the sides of a pit.
const T = 64
const soil = { deep: '#3C465E', shaft: '#404A63', lit: '#6C6076', dark: '#7C6270', line: '#1D2338' }
const head = ['#E4EEEE', '#A8BCC8', '#7A90A8', soil.line]
const heads = [head[1], '#9DB1C0', '#B2C5CE']
const face = ['#53627D', '#4D5B76', '#586884']

/** The pillars of an upper edge: [right side, height of the head, depth of its face]. */
const pipes = {
  left: [[27, 3, 52], [46, 5, 40], [64, 4, 47]], 1: [[20, 4, 56], [44, 6, 45], [64, 4, 51]],
  2: [[24, 4, 43], [42, 3, 57], [64, 4, 48]], alone: [[24, 3, 50], [43, 5, 42], [64, 3, 48]], right: [[18, 4, 45], [38, 5, 55], [64, 3, 42]],
}
function upper(kind, left, right) {
  const to = right ? T - 5 : T
  let x = left ? 5 : 0
  let [below, line, above] = ['', '', '']
  pipes[kind].forEach(([end, up, deep], i, { length }) => {
    const x2 = i === length - 1 ? to : end
    const shaft = soft([[x, 8, 0], [x2, 8, 0], [x2, deep - 6, 1], [x + (x2 - x) * 0.6, deep, 1], [x, deep - 3, 1]], 1)
    below += path(shaft, face[(i + (kind === '1')) % 3]) + path(common(shaft, `M${x} 0h2.6V${T}h-2.6Z`), '#6B7C98')
    const cap = soft([[x, up, 4], [x2, up, 4], [x2, 19, 2], [x, 19, 2]], 3)
    line += stroke(cap, soil.line, 5.4)
    above += path(cap, heads[(i + end) % 3]) + path(edge(cap, -0.01, -5), head[2]) + path(edge(cap, 1.4, 3.4), head[0]) + stroke(`M${x} ${up + 4}V17`, head[2], 1.8)
    x = x2
  })
  return below + sides(soil, left === 'open', right === 'open', 16) + line + above
}
/** Calm below: a shaft now and then, and where one has cracked. */
const shafts = path('M12 -2H33V66H12Z', soil.shaft)
const cracked = shafts + stroke('M12 27L33 22M33 43L52 47', '#353F56', 2.2)

// Iron that the smiths left: cold now.
export const iron = ['#DCE7EA', '#8FA2B5', '#64758F', '#262D45']
export const brass = ['#E6D5AC', '#A8906C', '#7D6759', '#3A2E38']
const rivets = (list, colour = iron[3]) => path(list.map(([x, y]) => circle(x, y, 1.9)).join(''), colour)

function girder() {
  const beam = soft([[-80, -15], [80, -15], [80, -7], [74, -3], [74, 4], [78, 9], [-78, 9], [-74, 4], [-74, -3], [-80, -7]], 2)
  const strap = (x) => ({ d: soft([[x - 8, -17], [x + 8, -17], [x + 8, 11], [x - 8, 11]], 3), c: brass, shade: 3, rim: 2.4, on: rivets([[x, -10], [x, 4]], brass[3]) })
  return figure([{ d: beam, c: iron, shade: 4, rim: 4, on: path(common(beam, 'M-90 -4H90V4H-90Z'), iron[2]) + rivets([[-28, -10], [0, -10], [28, -10]]) }, strap(-58), strap(58)])
}

/** A grate to jump through. */
function grate() {
  const rail = (y, x, high) => ({ d: soft([[-62 + x, y - high], [62 - x, y - high], [62 - x, y + high], [-62 + x, y + high]], 3), c: iron, shade: 2, rim: 2 })
  const bars = [-35, -23, -11, 11, 23, 35].map((x) => ({ d: soft([[x - 2.4, -3], [x + 2.4, -3], [x + 2.4, 8], [x - 2.4, 8]], 1), c: iron, shade: 30, rim: 0 }))
  const clamp = (x) => ({ d: soft([[x - 5, -8], [x + 5, -8], [x + 5, 11], [x - 5, 11]], 3), c: brass, shade: 2, rim: 2 })
  return figure([bars, rail(7.6, 2, 2.4), rail(-2.4, 0, 3.6), clamp(-46), clamp(0), clamp(46)])
}

/** Rungs every 32 px. */
function ladder() {
  const rail = (x) => ({ d: soft([[x - 4.5, -78, 4], [x + 4.5, -78, 4], [x + 4.5, 78, 3], [x - 4.5, 78, 3]], 3), c: iron, shade: 2.6, rim: 2.4 })
  const rung = (y) => ({ d: soft([[-20, y - 4], [20, y - 4], [20, y + 4], [-20, y + 4]], 2), c: brass, shade: 2.4, rim: 2 })
  const all = [-64, -32, 0, 32, 64]
  return figure([all.map(rung), rail(-18), rail(18), { svg: rivets(all.flatMap((y) => [[-18, y], [18, y]])) }])
}

const GLOW = 72
/** The bottom of a pit: lava that rolls slowly. Seamless from side to side, its waves 64 px apart. */
function lava(t) {
  const wave = (y, high, lag) => {
    const points = []
    for (let x = -16; x <= 144; x += 8) points.push([x, y - high * Math.sin((x / 64 - t + lag) * Math.PI * 2) - high * 0.5 * Math.sin((x / 128 + lag) * Math.PI * 2)])
    return `${curve(points, { closed: false })}V140H-16Z`
  }
  const top = wave(15, 3.4, 0)
  const bubble = (x, from) => {
    const k = (t + from) % 1
    return k < 0.75 ? path(circle(x, 17 - k * 3, 2 + k * 6), '#FFB45A') + path(circle(x - 1 - k, 15 - k * 4, 0.8 + k * 1.6), '#FFE9B8') : path(circle(x - 8, 4, 1.8) + circle(x + 8, 2, 1.8), '#FF8A3C')
  }
  const sparks = [[18, 0.1, 8], [46, 0.6, -7], [72, 0.35, 9], [104, 0.85, -8]].map(([x, from, way]) => {
    const k = (t + from) % 1
    return path(circle(x + way * Math.sin(k * 5), 4 - k * (GLOW - 8), 2.8 * (1 - k * 0.8)), k < 0.4 ? '#FFD27A' : '#FF9A4A')
  }).join('')
  // its light, on the walls of the pit and on a player who leaps over it
  const shine = `<linearGradient id="shine" gradientUnits="userSpaceOnUse" x1="0" y1="${-GLOW}" x2="0" y2="16"><stop offset="0" stop-color="#FF8A3C" stop-opacity="0"/><stop offset="1" stop-color="#FF7A34" stop-opacity=".62"/></linearGradient>`
  return `<svg y="${-GLOW}" width="128" height="${128 + GLOW}" viewBox="0 ${-GLOW} 128 ${128 + GLOW}">${shine}<path d="M0 ${-GLOW}H128V20H0Z" fill="url(#shine)"/>${stroke(top, '#5E1526', 7)}${path(top, '#FFD27A')}${path(wave(20, 3.4, 0.03), '#FF8B34')}${path(wave(31, 3, 0.2), '#F4572F')}${path(wave(52, 3, 0.5), '#D63A36')}${path(wave(80, 3, 0.8), '#B02A3A')}${bubble(54, 0)}${bubble(116, 0.5)}${jaw(t > 0.7)}${sparks}</svg>`
}

export const pictures = {
  TiledGrassPlatform: ground(soil, [shafts, cracked], upper),
  Platform: { box: [-88, -26, 176, 50], frames: still(girder()), slice: [84, 0, 48, 0], fits: [-80, -15, 80, 9] },
  Jumpthru: { box: [-66, -13, 132, 28], slice: [43, 0, 43, 0], fits: [-62, -6, 62, 10], frames: still(grate()) },
  Ladder: { box: [-29, -82, 58, 164], slice: [0, 34, 0, 34], fits: [-20, -78, 20, 78], frames: still(ladder()) },
  killgground: { box: [0, -GLOW, 128, 128 + GLOW], frames: frames([0, 1, 2, 3, 4, 5, 6, 7].map((i) => i / 8), lava), slice: [0, 126 + GLOW, 0, 0], fits: [6, 0, 122, 128] },
}
