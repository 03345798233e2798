// The den by moonlight: the temple from which the slime has swallowed the ring. What it left behind still runs down the
// steps.
import { bower } from '#kit/jungle.js'
import { circle, curve, dice, edge, path, soft, stroke } from '#kit/lib.js'
import { jungle } from '../backdrop.js'

const stone = ['#FFF6D6', '#D9C795', '#8FA08C', '#65807E']
const jelly = ['#FFF0FF', '#DBAED6', '#AC84BA', '#86609E']

const part = (d, [rim, lit, dark], deep) => path(d, lit) + path(edge(d, -deep, -deep * 0.5), dark) + path(edge(d, 2.6, 3.2), rim, 'opacity=".8"')

function temple(x, y) {
  const r = dice(9)
  const tier = (w, top, h) => {
    const d = soft([[x - w, y + top], [x + w, y + top], [x + w + 14, y + top + h], [x - w - 14, y + top + h]], 5)
    const cuts = Array.from({ length: Math.floor(h / 30) * 4 }, (_, i) => `M${(x + r(-w, w * 0.8)).toFixed(0)} ${y + top + 26 + 30 * Math.floor(i / 4)}h${r(16, 44).toFixed(0)}`).join('')
    return part(d, stone, 34) + stroke(cuts, stone[3], 2.4, 'opacity=".45"')
  }
  /** Two horns of stone held the ring. */
  const horn = (way) => part(curve([[x + way * 34, y + 44, 'c'], [x + way * 78, y + 20], [x + way * 96, y - 46], [x + way * 84, y - 104, 'c'], [x + way * 124, y - 60], [x + way * 128, y + 10], [x + way * 112, y + 62, 'c']]), stone, 10)
  /** It hangs over an edge in drops, pointed below. */
  const spilt = (left, right, top, drops) =>
    curve([[left, top + 8], [left + 24, top - 10], [(left + right) / 2, top - 18], [right - 24, top - 10], [right, top + 8],
      ...drops.toReversed().flatMap(([at, long, wide]) => [[left + (right - left) * at + wide, top + 16], [left + (right - left) * at + wide * 0.7, top + long * 0.7], [left + (right - left) * at, top + long], [left + (right - left) * at - wide * 0.7, top + long * 0.7], [left + (right - left) * at - wide, top + 16]])])
  const lump = curve([[x - 74, y + 48], [x - 60, y + 6], [x - 16, y - 20], [x + 30, y - 10], [x + 66, y + 16], [x + 78, y + 48], [x, y + 66]])
  const asleep = `M${x - 34} ${y + 16}q10 9 20 1M${x + 8} ${y + 17}q11 9 22 0M${x - 10} ${y + 36}q7 4 13 0`
  const run = (d) => part(d, jelly, 9)
  const glints = path([[-92, 128, 5], [60, 122, 7], [-140, 216, 6], [104, 212, 5], [-20, 212, 6], [150, 318, 6]].map(([a, b, q]) => circle(x + a, y + b, q, q * 0.6)).join(''), jelly[0], 'opacity=".8"')
  const green = [[-196, 300, 96, 32, 6], [212, 312, 90, 30, 5], [-128, 84, 50, 18, 7]].map(([a, b, w, h, seed]) => bower(x + a, y + b, w, h, seed, '#7FB0A4', '#C9DFC0', '#56908E')).join('')
  return (
    tier(226, 300, 200) + tier(172, 196, 110) + horn(-1) + horn(1) + tier(118, 60, 140) +
    run(spilt(x - 196, x + 206, y + 304, [[0.12, 60, 12], [0.3, 96, 15], [0.52, 50, 12], [0.74, 110, 16], [0.92, 58, 11]])) +
    run(spilt(x - 158, x + 150, y + 200, [[0.14, 78, 13], [0.36, 52, 12], [0.6, 90, 15], [0.86, 56, 12]])) +
    run(spilt(x - 104, x + 112, y + 62, [[0.16, 92, 12], [0.42, 118, 15], [0.68, 70, 12], [0.88, 100, 12]])) +
    run(lump) + stroke(asleep, jelly[3], 4.6) + glints + green
  )
}

export const layers = jungle(temple(616, 250), ['#FFFDF0', '#F2EFD8', '#D2DBCA', '#A2BDB2', '#74A09C'])
