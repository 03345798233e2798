// What bursts in play: a star where a hit lands, a glint where a ball meets steel, confetti at the goal.
import { frames, move, path, soft, spark } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const star = (r, colour) => {
  const at = (i, reach) => [Math.cos((i * Math.PI) / 8 + 0.2) * reach, Math.sin((i * Math.PI) / 8 + 0.2) * reach]
  return path(soft(Array.from({ length: 16 }, (_, i) => at(i, r * (i % 2 ? 0.5 : i % 4 ? 0.84 : 1))), 1.4), colour)
}
const hit = frames(
  [
    [[20, c.jelly[3]], [17, '#FFFFFF']],
    [[33, c.jelly[3]], [30, c.jelly[1]], [20, '#FFFFFF']],
    [[36, c.jelly[3]], [33, c.jelly[0]], [20, '#FFFFFF']],
  ],
  (stars) => stars.map(([r, colour]) => star(r, colour)).join(''),
)

/** Two strokes of light across each other, and what flies off. */
const clang = frames([[17, 0], [30, 16], [24, 27]], ([r, far]) =>
  spark(0, 0, r + 5, '#182639') + spark(0, 0, r, '#FFFFFF') + (far ? [-150, -100, -40, 30].map((deg) => path(move(soft([[far, -2.6], [far + 11, 0], [far, 2.6], [far - 5, 0]], 0.5), { r: deg }), '#FFFFFF', 'stroke="#182639" stroke-width="2"')).join('') : ''),
)

const strip = ([rim, colour, , line]) =>
  path(soft([[-10, -6], [8, -7], [10, 6], [-8, 7]], 2), colour, `stroke="${line}" stroke-width="2"`) + path(soft([[-8, -4.4], [7, -5.4], [7.4, -2], [-7.4, -1]], 1), rim)
const confetti = frames([c.gold, c.teal, c.jelly, c.cream, c.pink], strip)
confetti['0.5'] = spark(0, 0, 16, c.gold[3]) + spark(0, 0, 13, c.gold[1])

export const pictures = {
  hit: { box: [-38, -38, 76, 76], frames: hit },
  clang: { box: [-40, -40, 80, 80], frames: clang },
  confetti: { box: [-18, -18, 36, 36], frames: confetti },
}
