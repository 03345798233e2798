// Over the roofs the clouds have torn: a full moon, and before it the old town hall with its clock and a cat on the vane.
import { circle, common, curve, edge, group, mix, move, path, soft, stroke, union } from '#kit/lib.js'
import { halo } from '#kit/night.js'
import { house } from '#kit/skyline.js'
import { layers as city, middle, sky } from '../backdrop.js'

const disc = [330, 236]
function moon() {
  const seas = [[-46, -30, 27, 20], [10, -58, 18, 13], [30, 10, 34, 25], [-30, 44, 20, 14], [62, -34, 12, 10], [4, 66, 12, 8]].map(([x, y, w, h]) => circle(disc[0] + x, disc[1] + y, w, h)).join('')
  return halo(...disc, 250, '#FFDCA8', 0.1) + path(circle(...disc, 112), '#FFF0CC') + path(seas, '#F4D8B0')
}

const wall = { lit: '#5470B8', fill: '#3A549E', low: '#2B4288', rim: '#88A8E2' }
const tones = { lit: '#4A66AE', dark: '#33498F', pane: '#3A539A', glass: '#293E80', roof: '#2A3F84', shine: '#7C9CDA', lamp: '#F6C478', dim: '#8A7C98' }

/** It sits up there in every wind. */
const vane = (x, y) => {
  const cat = union(
    curve([[-13, 0, 'c'], [-15, -12], [-8, -24], [-9, -34], [-12, -44, 'c'], [-4, -39], [2, -39], [9, -44, 'c'], [7, -32], [4, -24], [12, -10], [12, 0, 'c']]),
    soft([[8, 0], [22, -3], [27, -14], [24, -26], [28, -27], [33, -13], [26, 3], [10, 5]], 3),
  )
  return stroke(`M${x} ${y}v-40M${x - 34} ${y - 26}h68M${x + 26} ${y - 32}l9 6l-9 6`, wall.rim, 4) + path(move(cat, { x: x - 2, y: y - 40 }), wall.rim)
}

/** The tower leans as everything does here; its clock is the only one that is lit. */
function hall(x) {
  const at = (u, t) => [x + 44 * (1 - t) ** 1.7 + u * (46 + 22 * t), 214 + 440 * t]
  const steps = [0, 0.2, 0.45, 0.7, 1]
  const shaft = curve([...steps.map((t) => at(1, t)), ...steps.toReversed().map((t) => at(-1, t))].map((p, i) => (i % 5 === 0 || i % 5 === 4 ? [...p, 'c'] : p)))
  const shade = curve([...steps.map((t) => at(1.1, t)), ...steps.toReversed().map((t) => at(0.1, t))].map((p, i) => (i % 5 === 0 || i % 5 === 4 ? [...p, 'c'] : p)))
  const [cx, cy] = at(-0.06, 0.16)
  const eaves = soft([[cx - 66, 206], [cx + 64, 206], [cx + 58, 222], [cx - 58, 222]], 3)
  const roof = curve([[cx - 64, 208, 'c'], [cx - 26, 168], [cx - 2, 128], [cx + 26, 74, 'c'], [cx + 34, 130], [cx + 44, 170], [cx + 62, 208, 'c']])
  const arches = [0.46, 0.62].flatMap((t) => [-0.62, -0.16].map((u) => { const [ax, ay] = at(u, t); return curve([[ax - 8, ay + 34, 'c'], [ax - 8, ay + 8], [ax, ay], [ax + 8, ay + 8], [ax + 8, ay + 34, 'c']]) }))
  const hours = Array.from({ length: 12 }, (_, i) => { const a = (i * Math.PI) / 6; return circle(cx + Math.cos(a) * 28, cy + Math.sin(a) * 28, i % 3 ? 1.8 : 3.2) }).join('')
  return (
    path(shaft, wall.lit) + path(common(shaft, shade), wall.fill) + path(edge(shaft, 3, 3), wall.rim) + path(arches.join(''), wall.low) +
    path(roof, wall.fill) + path(common(roof, `M${cx - 90} 60H${cx + 24}L${cx + 4} 210H${cx - 90}Z`), wall.lit) + path(edge(roof, 3, 3), wall.rim) + vane(cx + 26, 78) + path(eaves, wall.low) + path(edge(eaves, 0, 4), wall.rim) +
    halo(cx, cy, 92, '#FFC870', 0.16) + path(circle(cx, cy, 39), wall.low) + path(circle(cx, cy, 34), '#FFE6A8') + path(hours, '#8A5A6A') + stroke(`M${cx} ${cy}L${cx - 4} ${cy - 23}M${cx} ${cy}L${cx + 14} ${cy + 7}`, '#6A4468', 4.4)
  )
}

/** Gable above gable, up to the hall and down again. */
const roofs = [[-330, 560, 150], [-230, 500, 130], [-120, 446, 126], [330, 540, 150], [236, 480, 134], [140, 420, 120], [-280, 600, 140], [-150, 560, 150], [-20, 530, 140], [96, 540, 150], [216, 580, 150], [376, 610, 150]]
const town = (x) => roofs.map(([dx, top, w], i) => {
  const shade = 0.06 * (i % 4)
  const own = { ...tones, lit: mix(tones.lit, '#5C4E9A', shade), dark: mix(tones.dark, '#3C3480', shade) }
  return (i === 6 ? group(hall(x), { y: 62 }) : '') + house({ x: x + dx, top, foot: 690, w, lean: 16, seed: i + 30, hat: i % 5 === 2 ? 'tank' : 'slant', tones: own, lights: 0.05, cell: 17 })
}).join('')

export const layers = city.with(0, { ...city[0], svg: sky(moon()) }).with(2, { ...city[2], svg: middle((x) => town(x + 330)) })
