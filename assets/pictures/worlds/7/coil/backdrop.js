// The power station by night: cooling towers, chimneys, and the coil that glows under the clouds.
import { circle, common, curve, dice, edge, path, soft, stroke } from '#kit/lib.js'
import { halo } from '#kit/night.js'
import { layers as city, middle } from '../backdrop.js'

const wall = { lit: '#4C76B8', fill: '#35599F', low: '#284685', rim: '#7FA6DC' }

/** Lit from the left, in shade on the right. */
const solid = (d, x, c = wall) => path(d, c.fill) + path(common(d, `M${x - 900} -60H${x}V800H${x - 900}Z`), c.lit) + path(edge(d, 3, 3), c.rim)

function tower(x, top, w) {
  const h = 660 - top
  const d = curve([[x - w, 660, 'c'], [x - w * 0.78, 660 - h * 0.42], [x - w * 0.64, top + h * 0.24], [x - w * 0.7, top, 'c'], [x + w * 0.7, top, 'c'], [x + w * 0.64, top + h * 0.24], [x + w * 0.78, 660 - h * 0.42], [x + w, 660, 'c']])
  const steam = [[-0.3, -14, 0.34], [0.16, -26, 0.46], [0.6, -44, 0.5], [1.1, -66, 0.42], [1.5, -78, 0.28]].map(([dx, dy, r]) => circle(x + dx * w, top + dy, r * w, r * w * 0.8)).join('')
  return path(steam, '#5F8CC4', 'opacity=".55"') + solid(d, x - w * 0.2) + path(circle(x, top, w * 0.7, w * 0.1), wall.low)
}

function chimney(x, top, w) {
  const d = soft([[x - w, 660], [x - w * 0.7, top], [x + w * 0.7, top], [x + w, 660]], 2)
  const bands = [top + 16, top + 44].map((y) => `M${x - 60} ${y}h120v12H${x - 60}Z`).join('')
  return solid(d, x - w * 0.2) + path(common(d, bands), '#8A6A9A') + halo(x, top - 4, 16, '#FF7A6A', 0.3, 2) + path(circle(x, top - 4, 3.6), '#FFC0B0')
}

/** A hall under a roof of saw teeth; a few of its panes are lit. */
function hall(x, top, w, seed) {
  const r = dice(seed)
  const teeth = Array.from({ length: Math.round(w / 56) }, (_, i) => [[x + i * 56, top, 0], [x + i * 56 + 40, top - 30, 1], [x + i * 56 + 46, top, 0]]).flat()
  const panes = Array.from({ length: Math.round(w / 28) }, (_, i) => [soft([[x + 8 + i * 28, top + 22], [x + 22 + i * 28, top + 22], [x + 22 + i * 28, top + 48], [x + 8 + i * 28, top + 48]], 1), r() < 0.2])
  const lit = (is) => panes.filter(([, on]) => on === is).map(([d]) => d).join('')
  return solid(soft([[x, 660], ...teeth, [x + w, top], [x + w, 660]], 1), x + w * 0.3) + path(lit(false), wall.low) + path(lit(true), '#F2C47A')
}

/** A tongue of light that bends: what is crooked and white kills, and this is far away. */
function glow([x0, y0], [x1, y1]) {
  const d = `M${x0} ${y0}Q${(x0 + x1) / 2} ${y0 - 34} ${x1} ${y1}`
  return stroke(d, '#8CF0E0', 16, 'opacity=".16"') + stroke(d, '#A8F8EC', 6, 'opacity=".34"')
}

/** The coil: a mast of iron under a ring of copper, and what leaps from it. */
function coil(x) {
  const [top, foot] = [272, 664]
  const at = (t, side) => [x + side * (30 + 74 * t ** 1.5), top + (foot - top) * t]
  const rungs = [0, 0.12, 0.25, 0.39, 0.54, 0.7, 0.86, 1]
  const legs = [-1, -0.3, 0.3, 1].map((side) => `M${rungs.map((t) => at(t, side).join(' ')).join('L')}`).join('')
  const cross = rungs.slice(1).map((t, i) => `M${at(rungs[i], -1).join(' ')}L${at(t, 1).join(' ')}M${at(rungs[i], 1).join(' ')}L${at(t, -1).join(' ')}M${at(t, -1).join(' ')}L${at(t, 1).join(' ')}`).join('')
  const winding = Array.from({ length: 9 }, (_, i) => soft([[x - 25, top - 8 - i * 9], [x + 25, top - 8 - i * 9], [x + 25, top - 2 - i * 9], [x - 25, top - 2 - i * 9]], 3)).join('')
  const ring = circle(x, top - 106, 92, 27)
  const cap = curve([[x - 46, top - 122, 'c'], [x - 34, top - 148], [x, top - 160], [x + 34, top - 148], [x + 46, top - 122, 'c']])
  return (
    halo(x, top - 106, 230, '#A8F8EC', 0.09) + stroke(cross, wall.low, 3.4) + stroke(legs, wall.lit, 6) +
    path(soft([[x - 16, top], [x - 16, top - 90], [x + 16, top - 90], [x + 16, top]], 2), wall.low) + path(winding, '#B98A9A') +
    solid(cap, x - 8) + path(ring, '#9A7AA0') + path(common(ring, circle(x - 14, top - 114, 92, 24)), '#C49CAA') + path(edge(ring, 3, 4), '#F4D8C8') +
    glow([x - 90, top - 110], [x - 214, top - 176]) + glow([x + 88, top - 116], [x + 176, top - 214]) + glow([x + 92, top - 100], [x + 232, top - 74]) + glow([x - 86, top - 98], [x - 170, top - 24])
  )
}

const plant = (x) =>
  tower(x - 250, 330, 96) + tower(x - 70, 380, 80) + chimney(x + 320, 300, 20) + chimney(x + 384, 340, 18) + coil(x + 130) +
  hall(x + 230, 560, 280, 4) + hall(x - 160, 590, 200, 7)

export const layers = city.with(2, { ...city[2], svg: middle(plant) })
