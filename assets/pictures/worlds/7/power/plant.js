// The power station: its hall, the machines in it that still turn, and what stands in its yard.
import { circle, curve, figure, frames, path, soft, still, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'
import { bar, box, part } from '../rooftops.js'

const plate = (x, y, w, h, r = 3) => soft([[x, y], [x + w, y], [x + w, y + h], [x, y + h]], r)

/** The wall of the hall: tall panes, a pipe along the top, a board of dials. It repeats every 480 px. */
function hall() {
  const [width, height] = [480, 240]
  const pane = (x) => {
    const columns = [0, 1, 2].map((i) => plate(x + i * 25, 62, 21, 34, 2) + plate(x + i * 25, 100, 21, 34, 2) + plate(x + i * 25, 138, 21, 34, 2)).join('')
    return path(plate(x - 8, 52, 87, 128, 5), '#1B3260') + path(columns, '#35609A') + path(plate(x + 25, 100, 21, 34, 2) + plate(x + 50, 62, 21, 34, 2), '#4C7FB0')
  }
  const ribs = [0, 160, 320, 480].map((x) => path(plate(x - 11, -9, 22, height + 18, 0), '#1E3766') + path(plate(x - 7, -9, 5, height + 18, 0), '#3A5E92')).join('')
  const pipe = path(`M-9 20H${width + 9}V36H-9Z`, '#3A5E92') + path(`M-9 21H${width + 9}V26H-9Z`, '#5C86B4') + [60, 220, 380].map((x) => path(plate(x, 14, 14, 28, 2), '#2C4C80')).join('')
  const dial = (x, y, r, to) => path(circle(x, y, r), '#1B3260') + path(circle(x, y, r - 3), n.window[1]) + stroke(`M${x} ${y}l${to[0]} ${to[1]}`, n.window[3], 2.4)
  const board = path(plate(348, 74, 104, 88, 6), '#3F659A') + path(plate(348, 74, 104, 8, 3), '#5C86B4') + dial(374, 104, 15, [6, -7]) + dial(414, 104, 15, [-8, -4]) +
    path([362, 382, 402, 422].map((x) => plate(x, 132, 12, 18, 2)).join(''), '#1B3260') + path(circle(368, 138, 3.4) + circle(408, 138, 3.4), '#8CF0C0') + path(circle(388, 144, 3.4), '#FF9A6A')
  return path(`M-9 -9H${width + 9}V${height + 9}H-9Z`, '#26447A') + stroke([200, 216].map((y) => `M-9 ${y}H${width + 9}`).join(''), '#1E3766', 3) + ribs + pane(44) + pane(204) + board + pipe
}

const iron = ['#5580B2', '#365C92', '#2D5086', '#203A6C']
/** A generator as long as a bus; the wheel at its end has never stopped. */
function generator(r) {
  const hood = curve([[-120, -14, 'c'], [-120, -86], [-96, -124], [-40, -132], [40, -132], [82, -122], [98, -86], [98, -14, 'c']])
  const ribs = [-84, -44, -4, 36, 74].map((x) => `M${x} -128V-16`).join('')
  const spokes = [0, 60, 120].map((a) => { const [dx, dy] = [Math.cos(((a + r) * Math.PI) / 180) * 38, Math.sin(((a + r) * Math.PI) / 180) * 38]; return `M${118 - dx} ${-62 - dy}L${118 + dx} ${-62 + dy}` }).join('')
  return halo(-60, -74, 52, '#7FF0D0', 0.12) + figure([
    part(hood, iron, { shade: 14, rim: 5, on: stroke(ribs, iron[2], 4) + path(plate(-78, -92, 36, 34, 4), iron[3]) + path(circle(-60, -75, 10), '#9CFFE0') }),
    part(circle(118, -62, 46), iron, { shade: 5, rim: 4, on: path(circle(118, -62, 37), iron[3]) + stroke(spokes, iron[2], 7) + path(circle(118, -62, 11), iron[2]) }),
    box(0, 0, 296, 18, iron, { shade: 4 }),
  ])
}

/** The gantry that carries the girders over the yard. */
const rungs = [0, 1, 2, 3, 4].map((i) => `M-13 ${-i * 46}L13 ${-46 - i * 46}M13 ${-i * 46}L-13 ${-46 - i * 46}`).join('')
const gantry = [
  { svg: stroke(rungs, n.tin[2], 4) },
  bar(-18, 0, -12, -232, 7), bar(18, 0, 12, -232, 7), box(0, 0, 62, 10, n.tin, { shade: 2 }),
]

export const pictures = {
  turbineHall: { box: [0, 0, 480, 240], frames: still(hall()), slice: [0, 0, 0, 0] },
  generator: { box: [-156, -140, 328, 144], density: 1, frames: frames([0, 20, 40], generator) },
  gantry: { box: [-36, -240, 72, 244], density: 1, frames: still(figure(gantry)) },
}
