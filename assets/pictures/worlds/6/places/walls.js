// Walls behind the play, of any size: tall hedge in the evening light, tall hedge in shade, and the palm house from inside.
import { circle, common, dice, edge, figure, group, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { clipped } from '#kit/topiary.js'
import { pictures as caves } from '../../../things/deep/caves.js'

const clump = edge(union(circle(-11, 2, 8, 6), circle(0, -2, 9, 7), circle(12, 2, 8, 6)), 0.8, -3.4)
/** Its merlons repeat every 96 px, its leaves with them; its right end turns into the shade. */
function hedge([lit, base, shade, dark], seed) {
  const r = dice(seed)
  const merlons = [0, 1, 2, 3].flatMap((i) => [[i ? i * 96 + 20 : 8, 8], [i < 3 ? i * 96 + 76 : 376, 8], [i * 96 + 76, 40], [i * 96 + 116, 40]]).slice(0, -2)
  const whole = common(clipped([...merlons, [376, 330], [8, 330]], 15, seed, 0.24), 'M0 0H384V288H0Z')
  let tufts = ''
  for (let row = 0; row < 5; row++)
    for (let i = 0; i < 5; i++) tufts += [-384, 0, 384].map((dx) => move(clump, { x: dx + i * 77 + (row % 2) * 38 + r(0, 20), y: 74 + row * 48 + r(0, 14), s: 0.9 })).join('')
  const foot = clipped([[-40, 252], [424, 252], [424, 330], [-40, 330]], 15, seed + 2, 0.3)
  return path(whole, base) + path(common(whole, tufts), shade) + path(common(whole, foot), shade) + path(common(whole, clipped([[344, -20], [420, -20], [420, 330], [344, 330]], 15, seed + 1, 0.24)), dark) + path(edge(whole, 0, 5), lit)
}

/** Where a pane was: what is left of it in the corners. */
const splinters = (x, y) => soft([[x, y], [x + 15, y], [x + 5, y + 9], [x, y + 24]], 0.5) + soft([[x + 76, y + 116], [x + 54, y + 116], [x + 66, y + 106], [x + 70, y + 84], [x + 76, y + 94]], 0.5)
/** Bays of 240 px under arches, at night. It repeats both ways. */
function palmHouse() {
  const [iron, shade] = ['#7C7292', '#5A4F72']
  const missing = new Set(['1 1', '4 0', '5 2'])
  let s = ''
  for (let i = 0; i < 6; i++)
    for (let j = 0; j < 4; j++) {
      const [x, y] = [i * 80, j * 120]
      if (missing.has(`${i} ${j}`)) s += path(splinters(x + 2, y + 2), '#D5EAF4', 'opacity=".34"')
      else s += path(`M${x} ${y}h80v120h-80Z`, '#A9CDEB', `opacity="${(i * 5 + j * 3) % 4 ? 0.16 : 0.24}"`) + ((i + j * 2) % 3 ? '' : path(`M${x + 10} ${y + 116}L${x + 44} ${y + 4}h18L${x + 28} ${y + 116}Z`, '#F0FAFF', 'opacity=".16"'))
    }
  const bar = (d, wide) => stroke(d, shade, wide) + stroke(move(d, { x: -wide * 0.2, y: -wide * 0.2 }), iron, wide * 0.55)
  s += bar([80, 160, 320, 400].map((x) => `M${x} -9V489`).join('') + [120, 240, 360].map((y) => `M-9 ${y}H489`).join(''), 3)
  s += bar([0, 240].map((x) => `M${x} 110C${x} 40 ${x + 60} 6 ${x + 120} 2C${x + 180} 6 ${x + 240} 40 ${x + 240} 110`).join(''), 5)
  return s + bar(`${[0, 240, 480].map((x) => `M${x} -9V489`).join('')}M-9 0H489M-9 480H489`, 9)
}

/** The inside of a gate in a thick wall, of any width: its foot and its sides are stone, and the light fades in it. */
function passage() {
  const stone = ['#B7A6B8', '#8D7C98', '#6E5F80', '#4B3D5E']
  const inside = path('M0 0H240V160H0Z', '#4A3B62') + path('M0 0H240V44H0Z', '#3D3054') + path('M0 0H240V18H0Z', '#32264A')
  const courses = stroke('M40 66H74M92 96H132M150 62H190M60 124H96M160 118H204', '#574770', 3)
  const block = (x, y, w, h) => ({ d: soft([[x, y], [x + w, y], [x + w, y + h], [x, y + h]], 4), c: stone, shade: 3, rim: 2.4, out: 1.6, inner: 2 })
  const jamb = (x, way) => [0, 1, 2, 3].map((i) => block(i % 2 ? x : x + Math.min(0, way * 8), i * 40, i % 2 ? 18 : 26, 39))
  return inside + courses + figure([...jamb(-1, 1), ...jamb(223, -1)])
}

/** The other end of an archway. It is shut, because no way leads back. Origin at the foot. */
function fallenShut() {
  const door = 'M-41 75V-9A41 41 0 0 1 41 -9V75Z'
  const wood = ['#A98B93', '#7E6074', '#644A60', '#3A2742']
  const bands = path(common(door, 'M-41 -14H41V-4H-41ZM-41 40H41V50H-41Z'), wood[3]) + path([-31, -10, 10, 31].flatMap((x) => [circle(x, -9, 2), circle(x, 45, 2)]).join(''), wood[0])
  const boards = stroke('M-27 -37V75M-13 -45V75M13 -45V75M27 -37V75', wood[2], 2.6) + stroke('M0 -48V75', wood[3], 3.4)
  return group(caves.enterbackground.frames['0.0'] + figure([{ d: door, c: wood, shade: 6, rim: 0, on: boards + bands, out: 1.6 }]), { y: -75 })
}

const slice = [96, 48, 96, 48]
export const pictures = {
  mazeWall: { box: [0, 0, 384, 288], frames: still(hedge(['#EAF0A4', '#A3B277', '#92A16A', '#8F8298'], 5)), slice },
  shadeWall: { box: [0, 0, 384, 288], frames: still(hedge(['#DDA59A', '#80597A', '#71506F', '#694868'], 8)), slice },
  glassWall: { box: [-6, -6, 492, 492], density: 1, frames: still(palmHouse()), slice: [6, 6, 6, 6] },
  'glassWall passage': { box: [0, 0, 240, 160], frames: still(passage()), slice: [40, 60, 40, 40] },
  'entertube shut': { box: [-76, -165, 152, 176], frames: still(fallenShut()) },
}
