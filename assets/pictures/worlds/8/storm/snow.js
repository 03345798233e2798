// Snow on invisible ground: it seems to lie in mid-air.
import { circle, common, curve, dice, edge, figure, frames, limb, path, spark, stroke } from '#kit/lib.js'
import { part, rose, timber } from '#kit/pale.js'
import { tree } from '#kit/windtree.js'

const white = ['#FFFFFF', '#EEF1FB', '#B7C3E4', '#46517A']
const WIDE = 192
const END = 32
const DEPTHS = [5, 8, 11, 14, 17, 20]

/** `depth` px of snow on a flat, invisible floor at 0, with icicles below. Its middle repeats. */
function drift(depth, trodden) {
  const r = dice(7)
  const last = WIDE - END
  const lumps = Array.from({ length: 9 }, (_, i) => [END + ((last - END) * i) / 8, i % 8 ? -depth * r(0.72, 1.12) : -depth * 0.9])
  const whole = curve([[3, 6, 'c'], [5, -depth * 0.3], [17, -depth * 0.78], ...lumps, [WIDE - 17, -depth * 0.78], [WIDE - 5, -depth * 0.3], [WIDE - 3, 6, 'c']])
  const icicle = ([x, long]) => `M${x - 3.4} 5L${x} ${5 + long * (0.5 + depth / 40)}L${x + 3.4} 5Z`
  const ice = [[12, 13], [50, 9], [59, 18], [112, 12], [121, 7], [174, 19], [183, 9]].map(icicle).join('')
  /** A wader's footprint: three toes, which point the way home. */
  const foot = (x, i) => {
    const y = 1 - depth * (i % 2 ? 0.28 : 0.56)
    return path([[0, 0, 2.6, 1.8], [-6, -3, 3.4, 1.2], [-7.6, 0.2, 3.8, 1.2], [-6, 3.2, 3.4, 1.2]].map(([dx, dy, w, h]) => circle(x + dx, y + dy, w, h)).join(''), '#8C9CCB')
  }
  return (
    stroke(ice, white[3], 3) + path(ice, '#C9DDF6') + stroke(whole, white[3], 5) + path(whole, white[1]) + path(edge(whole, 0, -5.4), white[2]) +
    path(common(whole, edge(whole, 0, Math.max(2.4, depth * 0.34))), white[0]) + (trodden ? [52, 84, 116, 148].map(foot).join('') : spark(70, 1 - depth * 0.4, 4.6) + spark(134, 2 - depth * 0.5, 3.4))
  )
}

/** Far, near and very near. The last one has the six arms of a flake. */
const flakes = [
  path(circle(0, 0, 2), '#FFFFFF', 'opacity=".8"'),
  path(circle(0, 0, 3), '#FFFFFF', 'opacity=".9"'),
  path(circle(0, 0, 6), '#FFFFFF', 'opacity=".3"') + path(circle(0, 0, 4), '#FFFFFF'),
  stroke([0, 60, 120].map((a) => { const [x, y] = [Math.cos((a * Math.PI) / 180) * 7, Math.sin((a * Math.PI) / 180) * 7]; return `M${x} ${y}L${-x} ${-y}` }).join(''), '#FFFFFF', 2) + path(circle(0, 0, 2.4), '#FFFFFF'),
]

/** The friend of snow that the skeleton has built. Without the skeleton it waves a white flag: `wave` moves its cloth. */
function snowbird(wave = 0) {
  const cold = ['#FFFFFF', '#EEF1FB', '#C3CFEA', '#7F8DB6']
  const ball = (x, y, r) => part(circle(x, y, r, r * 0.92), cold, { shade: r * 0.2, rim: 3 })
  const scarf = ['#E9DFF6', '#AD9ACB', '#8C7AAE', '#5F5482']
  const leather = ['#FCE4D2', '#DCAE93', '#BC8B7C', '#80606E']
  const twig = (d) => ({ svg: stroke(d, timber[3], 6) + stroke(d, timber[1], 2.6) })
  const flag = [
    twig('M56 -70L74 -154'), part(curve([[72, -152, 'c'], [58, -150 + wave], [44, -154 - wave], [26, -148 + wave, 'c'], [30, -114 + wave, 'c'], [44, -120 - wave], [56, -114 + wave], [64, -116, 'c']]), cold, { shade: 3, rim: 2 }),
  ]
  return figure([
    wave ? flag : [],
    twig('M28 -66L64 -88M50 -80L68 -74M52 -81L60 -102'), ball(0, -27, 38), ball(-2, -74, 30), twig('M-28 -64L-60 -46M-46 -54L-62 -60M-48 -53L-54 -34'),
    part(limb([[14, -96], [38, -104], [58, -96], [80, -106]], [12, 13, 12, 6]), scarf, { shade: 3, rim: 2 }), ball(-6, -112, 24),
    part(curve([[-22, -118, 'c'], [-50, -118], [-88, -96, 'c'], [-54, -104], [-24, -102, 'c']]), rose, { shade: 3, rim: 2 }), part(curve([[-24, -104, 'c'], [-48, -100], [-74, -82, 'c'], [-46, -90], [-20, -96, 'c']]), rose, { shade: 2, rim: 1.6 }),
    { svg: path(circle(-14, -116, 3) + circle(-10, -78, 2.8) + circle(-9, -64, 2.8), '#4A5578') },
    part(limb([[-24, -93], [-4, -87], [18, -94]], [11, 12, 11]), scarf, { shade: 3, rim: 2 }),
    part(curve([[-32, -122, 'c'], [-28, -144], [-6, -152], [16, -142], [22, -112, 'c'], [8, -118], [-10, -124]]), leather, { shade: 5, rim: 4 }),
  ])
}

export const pictures = {
  drift: {
    box: [0, -26, WIDE, 58], slice: [END, 26, END, 32], fits: [0, 0, WIDE, 16],
    frames: Object.fromEntries([false, true].flatMap((trodden, i) => DEPTHS.map((depth, j) => [`${i}.${j}`, drift(depth, trodden)]))),
  },
  snowTree: tree(['#FFFFFF', '#E4EBFB', '#AFC0E6', '#6F81B4']),
  snowbird: { box: [-94, -162, 184, 168], frames: { '0.0': snowbird(), '1.0': snowbird(4), '1.1': snowbird(-4) } },
  flake: { box: [-9, -9, 18, 18], frames: frames(flakes, (s) => s) },
}
