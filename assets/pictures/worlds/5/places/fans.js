// The audience of a ball game in the jungle: round birds on two benches of stone, pale like all scenery.
import { fresh, hanging, part, stone, timber, tuft } from '#kit/greenery.js'
import { circle, curve, figure, group, limb, move, path, soft, stroke } from '#kit/lib.js'

const feathers = [
  ['#FBE9C4', '#E3B88C', '#BC8F78', '#80685C'],
  ['#E9F2D0', '#A9CDA9', '#7BA592', '#557A72'],
  ['#FFF3C4', '#EBCB82', '#C29F6C', '#84705A'],
  ['#F6E3DC', '#D9A9A0', '#AE8084', '#775E66'],
]
const belly = '#FFF8E0'

/** A bird on its perch at x, y. It waits, or leaps and beats its wings; `time` runs from 0 to 1. */
function fan(x, y, who, { time, cheers }, flag) {
  const beat = Math.sin((time + who * 0.29) * Math.PI * 2)
  const joy = cheers ? beat : beat * 0.25 - 0.7
  const at = { x, y: y - Math.max(0, joy) * 26 }
  const tones = feathers[who % feathers.length]
  const wing = (side) => part(move(limb([[side * 17, -24], [side * 29, -30 - joy * 10], [side * 35, -40 - joy * 14]], [8, 9, 3]), at), tones, { shade: 2, rim: 2 })
  const body = curve([[-20, 0], [-23, -20], [-16, -43], [-3, -50], [-5, -60, 'c'], [4, -51], [16, -43], [23, -20], [20, 0], [0, 4]])
  const face = path(circle(-7, -33, 5), belly) + path(circle(9, -33, 5), belly) + path(circle(-6, -33, 2.4) + circle(10, -33, 2.4), tones[3])
  const beak = move(curve([[-4, -29, 'c'], [2, -32], [8, -29, 'c'], [2, -20, 'c']]), at)
  const pennant = flag && [
    part(move(limb([[34, -36 - joy * 14], [38, -92 - joy * 12]], [2, 2]), at), timber, { shade: 0, rim: 0, inner: 1 }),
    part(move(soft([[38, -92 - joy * 12], [74 + joy * 4, -80 - joy * 16], [38, -66 - joy * 12]], 3), at), fresh, { shade: 2, rim: 2 }),
  ]
  return [pennant, wing(-1), wing(1), part(move(body, at), tones, { shade: 5, rim: 3, on: path(move(circle(1, -6, 13, 14), at), belly, 'opacity=".6"') + group(face, at) }), part(beak, ['#FFE9A8', '#E9B25C', '#C78A50', tones[3]], { shade: 1.6, rim: 0, inner: 1.6 })]
}

const bench = (x, y, w, deep) => part(soft([[x, y], [x + w, y], [x + w, y + deep], [x, y + deep]], 4), stone, { shade: 6, rim: 4, on: stroke(Array.from({ length: Math.floor(w / 46) }, (_, i) => `M${x + 30 + i * 46} ${y + 14}l6 5l6 -5`).join(''), stone[2], 3) })

const crowd = (mood) =>
  figure([
    [-92, -30, 32, 94].map((x, i) => fan(x, -86, i + 1, mood, i === 2)),
    bench(-128, -88, 256, 50),
    [-128, -62, 0, 64, 126].map((x, i) => fan(x, -40, i * 3 + 2, mood, i === 0)),
    bench(-164, -42, 328, 43), hanging(-160, -40, 44, 22, 4), hanging(96, -40, 36, 18, 6), tuft(-166), tuft(160, 0.8),
  ])

const waiting = [0, 0.5].map((time, i) => [`0.${i}`, crowd({ time })])
const cheering = [0, 0.25, 0.5, 0.75].map((time, i) => [`1.${i}`, crowd({ time, cheers: true })])

export const pictures = { fans: { box: [-186, -222, 372, 228], density: 1.5, frames: Object.fromEntries([...waiting, ...cheering]) } }
