// Weather: rain that falls behind the play and hides nothing, and lightning far away.
import { dice, frames, path, stroke } from '#kit/lib.js'

const W = 256
const H = 384
const slant = -0.28
const r = dice(3)
const drops = Array.from({ length: 26 }, () => ({ x: r(0, W), y: r(0, H), l: r(26, 64), w: r(1, 2.2), o: r(0.14, 0.4), speed: r() < 0.5 ? 1 : 2 }))

/** Seamless to all sides. After six frames the drops leap elsewhere, too fast for any eye. */
const shower = (i) =>
  drops
    .flatMap(({ x, y, l, w, o, speed }) => {
      const fall = y + (i / 6) * H * speed
      const at = [(((x + fall * slant) % W) + W) % W, fall % H]
      return [-W, 0, W].flatMap((dx) => [-H, 0, H].map((dy) => [at[0] + dx, at[1] + dy])).filter(([a, b]) => a > -30 && a < W + 30 && b > -70 && b < H + 4)
        .map(([a, b]) => stroke(`M${a.toFixed(1)} ${b.toFixed(1)}l${(l * slant).toFixed(1)} ${l.toFixed(1)}`, '#C4DCFF', w.toFixed(1), `opacity="${o.toFixed(2)}"`))
    })
    .join('')

/** A bolt from the clouds, pointed at its end, with a few branches. Origin where it strikes. */
function bolt(seed, strength) {
  if (!strength) return path('M0 -1h1v1H0Z', '#FFFFFF', 'opacity=".01"')
  const dice2 = dice(seed)
  const run = (x, y, to, wild, wide) => {
    const left = []
    const right = []
    for (let n = 0; n <= 7; n++) {
      const t = n / 7
      const [a, b] = [x + (to[0] - x) * t + (n % 7 ? dice2(-wild, wild) : 0), y + (to[1] - y) * t]
      left.push(`${a.toFixed(1)} ${b.toFixed(1)}`)
      const w = wide * Math.min(1 - t, t * 4)
      right.unshift(`${(a + w + 0.8).toFixed(1)} ${(b + w * 0.3).toFixed(1)}`)
    }
    return `M${[...left, ...right].join('L')}Z`
  }
  const main = run(62, -330, [0, 0], 22, 9)
  const branches = run(50, -250, [118, -130], 12, 4.4) + run(22, -170, [-62, -70], 12, 4)
  const glow = [26, 15, 7].map((w) => stroke(main, '#8FB8FF', w, `opacity="${0.12 * strength}"`)).join('')
  return glow + path(branches, '#C4D8FF', `opacity="${0.8 * strength}"`) + path(main, '#F4F9FF', `opacity="${strength}"`)
}

export const pictures = {
  rain: { box: [0, 0, W, H], density: 1, slice: [0, 0, 0, 0], frames: frames([0, 1, 2, 3, 4, 5], shower) },
  lightning: { box: [-110, -346, 260, 376], density: 1, frames: frames([[4, 0], [4, 0.5], [4, 1], [4, 0.4], [9, 0.9], [9, 0.3]], ([seed, strength]) => bolt(seed, strength)) },
}
