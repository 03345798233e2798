// The fair at the end of the pier: a switchback of timber whose bulbs still burn, and a train that waits at the top of it.
import { circle, common, curve, edge, group, path, stroke, surface } from '#kit/lib.js'
import { halo } from '#kit/night.js'
import { layers as city, middle } from '../backdrop.js'

const timber = { lit: '#7C96D4', fill: '#4A66AE', low: '#33509A' }
const BULB = '#FFE3A0'

/** Up, down and round: where the rails run, from its left end to its right one. */
const way = [[-470, 560], [-400, 520], [-330, 420], [-250, 300], [-180, 232], [-110, 226], [-50, 300], [10, 420], [70, 470], [130, 420], [190, 330], [250, 300], [310, 350], [360, 440], [420, 500], [480, 470], [540, 440], [600, 480], [660, 570]]
const rail = curve(way, { closed: false })
const bed = `${rail}L660 900L-470 900Z`
const top = (x) => surface(bed, x)

function posts() {
  let upright = ''
  let braces = ''
  for (let x = -448; x < 640; x += 36) {
    upright += `M${x} ${top(x) + 4}V680`
    const [here, next] = [top(x), top(x + 36)]
    for (let y = Math.max(here, next) + 26; y < 640; y += 58) braces += `M${x} ${y}h36M${x} ${y + 58}l36 -58`
  }
  return stroke(braces, timber.low, 2.4) + stroke(upright, timber.fill, 4)
}

const bulbs = () => {
  const spots = []
  for (let x = -440; x < 640; x += 24) spots.push([x, top(x) - 9])
  return path(spots.map(([x, y]) => circle(x, y, 8)).join(''), '#FFB84E', 'opacity=".3"') + path(spots.map(([x, y]) => circle(x, y, 3.2)).join(''), BULB)
}

/** Two in the first car hold up their hands; nothing happens. */
function car(x, r, riders) {
  const tub = curve([[-26, -24, 'c'], [-20, -20], [18, -20], [28, -28, 'c'], [30, -8], [22, 2, 'c'], [-22, 2, 'c'], [-28, -10]])
  const people = riders ? path(`${circle(-8, -32, 7)}${circle(10, -33, 7)}`, '#D8A8B4') + stroke('M-12 -26L-20 -48M14 -27L22 -49', '#D8A8B4', 4) : ''
  return group(people + path(tub, '#C8688A') + path(common(tub, 'M-40 -40H-4V10H-40Z'), '#F09AA4') + path(edge(tub, 2, 3), '#FFD0C4') + path(circle(-14, 4, 5) + circle(14, 4, 5), timber.low), { x, y: top(x) - 5, r })
}

/** The fair's sign, a cat in lamps, above the gate. */
function sign(x) {
  const head = curve([[x - 38, 352, 'c'], [x - 18, 366], [x + 18, 366], [x + 38, 352, 'c'], [x + 42, 392], [x + 24, 418], [x - 24, 418], [x - 42, 392]])
  const face = path(circle(x - 16, 390, 5, 8) + circle(x + 16, 390, 5, 8), '#DCEBFF') + stroke(`M${x - 7} 404q7 7 14 0`, '#DCEBFF', 3)
  return stroke(`M${x - 22} 690L${x - 8} 410M${x + 22} 690L${x + 8} 410M${x - 18} 600h36M${x - 14} 520h28`, timber.fill, 6) + halo(x, 386, 96, '#9CC2F8', 0.12) + path(head, timber.low) + stroke(head, '#DCEBFF', 4, 'stroke-dasharray="1 9"') + face
}

const fair = (x) => group(posts() + stroke(rail, timber.lit, 7) + stroke(rail, timber.low, 2) + bulbs() + car(-196, -32, false) + car(-146, 0, false) + car(-94, 24, true) + sign(-520), { x: x + 260, y: 64 })

export const layers = city.with(2, { ...city[2], svg: middle(fair) })
