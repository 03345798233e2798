// The ground of single levels of the city: a street, the power station's deck, the boards of the fair.
import { covered, ground, sides } from '#kit/ground.js'
import { circle, edge, figure, path, soft, stroke } from '#kit/lib.js'

const T = 64
/** Straight lower edges of stones or planks; a notch where two of them meet. */
const cut = (list, low, deep) => list.flatMap((x) => [[x - 3, low, 'c'], [x, deep, 'c'], [x + 3, low, 'c']])
const ends = (left, right) => [left ? 8 : -4, right ? T - 8 : T + 4]
/** The wet upper edge: it shines. */
const wet = (left, right, colour = '#EAF6FF') => stroke(`M${ends(left, right)[0]} 4.6H${ends(left, right)[1]}`, colour, 3)

// --- a street of kerbstones and setts, with lamplight on it
const street = { sun: '#6F84C4', warm: '#333C7C', mid: '#272E6A', layer: '#232960', deep: '#1D2152', lit: '#3D4890', dark: '#141640', line: '#080A26' }
const kerb = { left: [...cut([40], 20, 14), [52, 20]], 1: [...cut([8], 20, 14), [20, 20], ...cut([40], 20, 14), [52, 20]] }
const paving = covered(street, { tones: ['#A2B2E0', '#6F7FBC', '#4C5998', '#0E1034'], low: 20, end: 23, fringe: { ...kerb, 2: kerb[1], alone: kerb.left, right: [...cut([8], 20, 14), [20, 20], ...cut([40], 20, 14)] } })
const lamplight = stroke('M14 10H22M46 11H56', '#FFC27A', 2.4) + stroke('M26 15H31', '#C8D8FA', 2)
const stones = (kind, left, right) => paving(kind, left, right) + stroke((kind === 'left' || kind === 'alone' ? [40] : [8, 40]).map((x) => `M${x} 14V7`).join(''), '#0E1034', 2) + wet(left, right) + lamplight
/** Setts in courses that run on from tile to tile. */
const setts = [[2, 2, 27], [34, 2, 27], [-14, 23, 27], [18, 23, 27], [50, 23, 27], [2, 44, 27], [34, 44, 27]].map(([x, y, w]) => path(soft([[x, y], [x + w, y], [x + w, y + 17], [x, y + 17]], 6), street.layer)).join('')
const grate = path(soft([[14, 39], [50, 39], [50, 60], [14, 60]], 5), '#0E1034') + stroke('M21 43V56M28 43V56M36 43V56M43 43V56', '#39458C', 3.4)
const paved = ground(street, [setts, setts + grate], stones)

// --- a deck of steel plates on posts
const steel = { sun: '#7FC0C8', warm: '#2C5070', mid: '#223F60', layer: '#1E3656', deep: '#192C4A', lit: '#3A6486', dark: '#11203A', line: '#071022' }
const plate = ['#B4E2F0', '#6C9CBC', '#45708F', '#081428']
/** A flange with straight edges, rivets, and struts below it. An end is 'open', or let into a 'wall' that rises there. */
function deck(_, left, right) {
  const [a, b] = [left ? 10 : -2, right ? T - 10 : T + 2]
  const rivets = [8, 24, 40, 56].filter((x) => x > a && x < b).map((x) => circle(x, 13, 1.9)).join('')
  const lattice = path(`M${a} 20H${b}V50H${a}Z`, steel.dark) + stroke(`M${a + 9} 24V46M${b - 9} 24V46M${a} 48H${b}`, '#46749A', 5) + stroke(`M${a} 46.4H${b}`, '#7FB0CC', 1.8)
  const slab = soft([[left ? 1.8 : -8, 2], [right ? T - 1.8 : T + 8, 2], [right ? T - 1.8 : T + 8, 20], [left ? 1.8 : -8, 20]], 3)
  return lattice + sides(steel, left === 'open', right === 'open', 18) + figure([{ d: slab, c: plate, shade: 5, rim: 5, out: 1.8, on: path(rivets, plate[3]) }]) + wet(left, right, '#F0FFFF')
}
const seams = stroke('M-2 10H66M32 10V66M0 10V-2', steel.layer, 3) + path([6, 26, 38, 58].map((x) => circle(x, 16, 1.8)).join(''), steel.layer)
const valve = stroke(circle(32, 48, 10), '#34587A', 4) + stroke('M22 48H42M32 38V58', '#34587A', 3.4) + path(circle(32, 48, 3.6), '#4E7C9E')
const decked = ground(steel, [seams, seams + valve], deck)

// --- the boards of the fair, bulbs along their edge
const boards = { sun: '#C8907E', warm: '#5A3560', mid: '#472A56', layer: '#3C2450', deep: '#341F48', lit: '#6E4474', dark: '#24143A', line: '#120822' }
const planks = { left: [...cut([22], 20, 16), ...cut([43], 22, 16), [54, 20]], 1: [...cut([11], 21, 16), ...cut([32], 19, 16), ...cut([53], 22, 16)] }
const wooden = covered(boards, { tones: ['#E8B7A4', '#A8706E', '#784C62', '#1C0E30'], low: 20, end: 22, fringe: { ...planks, 2: planks[1], alone: cut([22, 43], 20, 16), right: cut([11, 32], 20, 16) } })
function pier(kind, left, right) {
  const xs = (left ? [22, 43] : right ? [11, 32] : [11, 32, 53]).map((x) => `M${x} 16V7`).join('')
  const bulb = (x) => path(circle(x, 30, 8), '#FFC45A', 'opacity=".22"') + path(circle(x, 30, 3.6), '#FFDF9A')
  return wooden(kind, left, right) + stroke(xs, '#1C0E30', 2) + stroke(`M${ends(left, right)[0]} 26H${ends(left, right)[1]}`, '#1C0E30', 2) + [16, 48].map(bulb).join('') + wet(left, right, '#FFF4EA')
}
/** A trellis below the boards. */
const trellis = stroke('M-4 -4L68 68M-4 28L36 68M28 -4L68 36M68 -4L-4 68M36 -4L-4 36M68 28L28 68', boards.layer, 4)
const sheetOf = soft([[20, 37], [45, 38], [44, 62], [19, 61]], 2)
const poster = path(sheetOf, '#5C3C66') + path(edge(sheetOf, 2, 2), '#7A5480') + path(soft([[32, 42], [34.6, 47], [40, 47.4], [36, 51], [37.4, 57], [32, 53.6], [26.6, 57], [28, 51], [24, 47.4], [29.4, 47]], 0.6), '#94688A')
const planked = ground(boards, [trellis, trellis + poster], pier)

export const pictures = { streetGround: paved, deckGround: decked, pierGround: planked }
