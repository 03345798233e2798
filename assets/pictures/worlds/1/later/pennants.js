// Small flags on a rope between two poles, in the wind. Origin at the foot.
import { curve, figure, frames, stroke } from '#kit/lib.js'
import { cloth, iron, log, part, rock, snow } from '#kit/weathered.js'

const WIDTH = 104 // from the middle to a pole
const sea = ['#E4F4EC', '#A9D0C6', '#84AFB0', '#5F8891']
/** The rope hangs through: its height at x. */
const rope = (x) => -94 + 16 * (1 - (x / WIDTH) ** 2) - x * 0.06

const flag = (x, i, time) => {
  const wave = (t) => Math.sin((time - t * 0.8 - i * 0.37) * 2 * Math.PI) * 5 * t
  const [top, long] = [rope(x), 32]
  const d = curve([
    [x - 11, top - 1, 'c'], [x + 11, rope(x + 11) - 1, 'c'], [x + 12 + wave(0.5), top + long * 0.5], [x + 9 + wave(1), top + long, 'c'],
    [x + 1 + wave(0.9), top + long * 0.76, 'c'], [x - 9 + wave(1), top + long + 2, 'c'], [x - 11 + wave(0.5), top + long * 0.5],
  ])
  return part(d, [cloth, snow, sea][i % 3], { shade: 3, rim: 2 })
}

const line = curve([-1, -0.5, 0, 0.5, 1].map((t) => [t * WIDTH, rope(t * WIDTH)]), { closed: false })
const draw = (time) =>
  figure([
    log(-WIDTH, 1, -WIDTH + 3, -104, 8), log(WIDTH, 1, WIDTH - 4, -114, 8),
    [-78, -47, -16, 15, 46, 77].map((x, i) => flag(x, i, time)),
    { svg: stroke(line, iron[3], 3.6) + stroke(line, '#F3E6C8', 1.6) },
    [-WIDTH, WIDTH].map((x) => part(curve([[x - 16, 1, 'c'], [x - 12, -9], [x, -12], [x + 12, -8], [x + 16, 1, 'c']]), rock, { shade: 3 })),
  ])

export const pictures = { pennants: { box: [-124, -124, 248, 130], density: 1.5, frames: frames([0, 0.25, 0.5, 0.75], draw) } }
