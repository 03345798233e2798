// The subway under the roofs: the only place in the city that still has light. 160 px high, it repeats every 480 px.
import { circle, figure, frames, path, soft, still, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'

const [pale, wall, dim, dark] = n.wall
const H = 160
const plate = (x, y, w, h, r = 3) => soft([[x, y], [x + w, y], [x + w, y + h], [x, y + h]], r)

const rows = [44, 64, 84, 104].map((y) => `M-9 ${y}H489`).join('')
const joints = [44, 64, 84, 104].flatMap((y, row) => Array.from({ length: 13 }, (_, i) => `M${i * 40 + (row % 2) * 20} ${y}v20`)).join('')

const lamp = (x) =>
  halo(x, 30, 62, '#FFC56A', 0.12) + path(plate(x - 26, 14, 52, 9, 4), n.window[0]) + stroke(`M${x - 18} 14V2M${x + 18} 14V2`, dark, 3)

/** A poster of the next game: nobody has come. */
const poster = (x) =>
  path(plate(x, 52, 44, 60), n.cloth[1]) + path(plate(x + 4, 56, 36, 52, 2), n.cloth[0], 'opacity=".8"') +
  path(circle(x + 22, 76, 11), n.window[1]) + stroke(`M${x + 16} 69q6 7 0 14M${x + 28} 69q-6 7 0 14`, n.window[3], 1.6) +
  path(plate(x + 10, 94, 24, 4, 1) + plate(x + 14, 101, 16, 3, 1), n.cloth[3])

/** The line's badge, a cat, and a bench below it. */
const stop = (x) =>
  path(`M${x} 48L${x + 26} 74L${x} 100L${x - 26} 74Z`, n.neon[2], 'opacity=".55"') +
  path(`M${x - 12} 62l6 6h12l6 -6v16q-12 12 -24 0Z`, pale) + path(circle(x - 5, 76, 2) + circle(x + 5, 76, 2), dark) +
  path(plate(x - 34, 122, 68, 7), n.timber[1], 'opacity=".7"') + stroke(`M${x - 26} 129v19M${x + 26} 129v19`, dark, 4)

const pillar = (x) => path(plate(x - 13, -6, 26, 172, 2), dark) + path(plate(x - 9, -6, 7, 172, 2), dim)

const subway =
  path(`M-9 -9H489V${H + 9}H-9Z`, dim) + path('M-9 40H489V124H-9Z', wall) + stroke(rows + joints, dim, 1.6) +
  path('M-9 36H489V42H-9Z', n.window[2], 'opacity=".7"') + path('M-9 122H489V127H-9Z', n.window[2], 'opacity=".5"') +
  pillar(0) + pillar(240) + pillar(480) + lamp(120) + lamp(360) + poster(40) + stop(120) + poster(300) + poster(372)

/** The train is painted like the trams, and lit: the wall behind it is neither. */
const paint = ['#C8F6E2', '#3FA59C', '#1E6474', '#0C1638']

/** One window of the train's far side, the seat below it, and a strap that swings before it. */
const WINDOW = 80
function pane(x, swing) {
  const glass = plate(x + 12, -90, WINDOW - 24, 42, 6)
  const seat = path(plate(x + 5, -30, WINDOW - 10, 16, 4), paint[0]) + path(plate(x + 5, -15, WINDOW - 10, 15, 2), paint[2])
  const strap = stroke(`M${x + 40} -104l${swing} 20`, n.timber[0], 2.6) + stroke(circle(x + 40 + swing * 1.2, -79, 5), n.timber[0], 2.6)
  return path(glass, '#2A3C82') + path(`M${x + 24} -52L${x + 40} -86H${x + 50}L${x + 34} -52Z`, '#4B68B0') + stroke(glass, paint[2], 3) + seat + strap
}

/** Pixels that the train's floor is longer than its far side, at both ends: there the player gets on. */
const PORCH = 36

/** A train without its near side, so that the player in it can be seen. Only its floor has an outline: it carries her. */
function train(swing) {
  const end = 4 * WINDOW
  const lamps = [5, end - 5].map((x) => halo(x, -14, 26, '#FFD27A', 0.3) + path(circle(x, -14, 6), '#FFF6D6')).join('')
  const farSide = figure([
    { d: plate(PORCH, -112, end - 2 * PORCH, 114, 3), c: paint },
    { d: plate(0, -120, end, 14, 7), c: paint, on: path(plate(8, -111, end - 16, 4, 2), n.window[0]) },
  ])
  const poles = stroke([10, end - 10].map((x) => `M${x} -106V0`).join(''), n.coping[3], 8) +
    stroke([10, end - 10].map((x) => `M${x} -106V0`).join(''), '#FFC45A', 4)
  return (
    farSide + [1, 2].map((i) => pane(i * WINDOW, swing)).join('') + poles +
    figure([
      [44, end - 44].map((x) => ({ d: circle(x, 29, 12), c: n.steel, shade: 4, rim: 2 })),
      { d: plate(0, 0, end, 24, 4), c: n.coping, shade: 7, rim: 4, on: path(`M3 12H${end - 3}V16H${3}Z`, '#FFC45A') },
    ]) + lamps
  )
}

export const pictures = {
  train: {
    box: [-30, -130, 4 * WINDOW + 60, 176], slice: [30 + WINDOW, 0, 30 + WINDOW, 0], fits: [0, 0, 4 * WINDOW, 24],
    frames: frames([0, 3, 0, -3], train),
  },
  subway: { box: [0, 0, 480, H], frames: still(subway), slice: [0, 40, 0, 24] },
}
