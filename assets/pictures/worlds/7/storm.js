// Weather: rain that falls behind the play and hides nothing, and lightning far away.
import { circle, dice, frames, path, stroke } from '#kit/lib.js'

const W = 256
const H = 384
const slant = -0.28
const r = dice(3)
const drops = Array.from({ length: 26 }, () => ({ x: r(0, W), y: r(0, H), l: r(26, 64), w: r(1, 2.2), o: r(0.14, 0.37), speed: r() < 0.5 ? 1 : 2 }))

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

/** Lightning behind the clouds lights them up. A bolt would look like a wire. Origin at the horizon. */
const flash = (strength) =>
  `<radialGradient id="flash"><stop offset="0" stop-color="#D4E2FF" stop-opacity="${0.6 * strength}"/><stop offset="1" stop-color="#8FA8FF" stop-opacity="0"/></radialGradient>${path(circle(0, -330, 290, 150), 'url(#flash)')}`

export const pictures = {
  rain: { box: [0, 0, W, H], density: 1, slice: [0, 0, 0, 0], frames: frames([0, 1, 2, 3, 4, 5], shower) },
  lightning: { box: [-290, -480, 580, 300], density: 0.25, frames: frames([0.08, 0.6, 1, 0.7, 0.45, 0.2], flash) },
}
