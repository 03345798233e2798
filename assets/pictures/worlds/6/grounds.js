// The ground of single levels of the garden: the hedge maze, the glasshouse, the kitchen garden. And the garden's walls.

import { g } from '#kit/garden.js'
import { boulder, ground, sides, stratum } from '#kit/ground.js'
import { common, curve, edge, figure, move, path, soft, stroke } from '#kit/lib.js'
import { shields, lawn as trimmed } from './ground.js'

const T = 64

// The maze: box clipped as flat as a floor, all of it leaves.
const box = { lit: '#8E9C4E', dark: '#3F4A39', line: '#26302C', deep: '#56633F' }
const leaf = (x, y, r, s = 1) => move(curve([[-9, 1, 'c'], [-2, -4], [9, -1, 'c'], [1, 4]]), { x, y, r, s })
const cluster = (x, y, s = 1) => [-50, -8, 34].map((r, i) => leaf(x + (i - 1) * 7 * s, y + (i === 1 ? -5 : 0) * s, r, s)).join('')
const foliage = path(cluster(14, 16) + cluster(46, 46, 0.9) + leaf(52, 12, 20) + leaf(10, 50, -30, 0.9), '#5E6C46')
const hedge = trimmed(['#F4F6A4', '#B4CB45', '#7F9A3C', '#2F3A2B'])
const leaves = (left, right) => {
  const [from, to] = [left ? 8 : -6, right ? T - 8 : T + 6]
  const low = [[from, 34], [12, 44, 'c'], [18, 36], [25, 46, 'c'], [32, 37], [38, 44, 'c'], [45, 36], [52, 45, 'c'], [to, 34]]
  const d = curve([[from, 4, 'c'], [to, 4, 'c'], ...low.toReversed()])
  return path(move(d, { y: 11 }), '#4C593C') + path(d, '#7A8C41')
}
const maze = ground(box, [foliage, foliage + path(cluster(32, 30, 1.2), '#66754A')], (kind, left, right) => leaves(left, right) + sides(box, left === 'open', right === 'open', 16) + hedge(kind, left, right))

// The glasshouse: flat tiles over bricks.
const brick = { lit: '#A06F74', dark: '#54354F', line: '#2E1C33', deep: '#6E4B5E' }
/** Bricks in bond: every course a third of a brick farther on, so that all of it repeats every 64 px. */
function bricks(tones, seed) {
  let s = path(`M-2 -2H${T + 2}V${T + 2}H-2Z`, tones.joint)
  for (let row = 0; row < 3; row++)
    for (let i = -1; i < 3; i++) {
      const [x, y] = [i * 32 + (row * 32) / 3, (row * T) / 3]
      const d = soft([[x + 1.2, y + 1.2], [x + 30.8, y + 1.2], [x + 30.8, y + 20.2], [x + 1.2, y + 20.2]], 3)
      s += path(d, tones.brick[(((i + 2) % 2) + row * 2 + seed) % 3]) + path(edge(d, -2, -2.4), tones.low) + path(edge(d, 1.4, 1.4), tones.lit)
    }
  return s
}
const warm = { joint: '#5C3D54', brick: ['#6C495C', '#704D5F', '#68465A'], lit: '#775263', low: '#634157' }
/** A slab of stone on top, its joints every 32 px. */
const flag = (tones, joint, soil = brick) => (_kind, left, right) => {
  const d = soft([[left ? 1.8 : -8, 2, 4], [right ? T - 1.8 : T + 8, 2, 4], [right ? T - 1.8 : T + 8, 19, 4], [left ? 1.8 : -8, 19, 4]], 4)
  const under = path(`M${left ? 5 : -2} 18H${right ? T - 5 : T + 2}V28H${left ? 5 : -2}Z`, soil.dark)
  return under + sides(soil, left === 'open', right === 'open', 16) + figure([{ d, c: tones, shade: 5, rim: 4, out: 1.8, on: joint(left, d) }])
}
const chequer = flag(['#FFF7DC', '#E9D6B4', '#C3A48F', brick.line], (left, d) => {
  const red = common(d, 'M-20 -4H32V30H-20Z')
  return path(red, '#C98C76') + path(edge(red, -5, -5), '#A96E64') + path(common(red, 'M-20 -4H32V6H-20Z'), '#EBB99A') + stroke(`M32 3V18${left ? '' : 'M0 3V18'}`, brick.line, 2)
})
const tiled = ground(brick, [bricks(warm, 0), bricks(warm, 1)], chequer)

// The kitchen garden: warm earth under straw.
const loam = { lit: '#C08A6B', dark: '#6B4247', line: '#3F2430', deep: '#8C5B52', layer: '#976557', warm: '#B0775C' }
const straw = ['#FFF6BE', '#E8CB6E', '#B98F4E', '#5F3D2E']
const stalks = (kind, left, right) => {
  const tips = { left: [16, 25, 34, 44, 54], 1: [6, 15, 24, 34, 44, 54], 2: [8, 18, 27, 36, 47, 56], alone: [16, 26, 36, 46], right: [7, 16, 26, 36, 46] }[kind]
  const low = tips.flatMap((x, i) => [[x - 3, 17], [x + (i % 2 ? -4 : 2), 25 + ((i * 5) % 8), 'c'], [x + 2, 17]]).toReversed()
  const from = left ? [[9, 18], [4, 29, 'c'], [1.8, 12], [7, 2.4]] : [[0, 16], [-6, 16, 'c'], [-6, 2, 'c']]
  const to = right ? [[T - 7, 2.4], [T - 1.8, 12], [T - 4, 28, 'c'], [T - 9, 18]] : [[T + 6, 2, 'c'], [T + 6, 16, 'c'], [T, 16]]
  const cap = curve([...to, ...low, ...from])
  const [a, b] = [left ? 5 : -2, right ? T - 5 : T + 2]
  const top = path(curve([[a, 4, 'c'], [b, 4, 'c'], [b, 38], [50, 48, 'c'], [38, 38], [25, 46, 'c'], [14, 38], [a, 40]]), loam.warm)
  return top + sides(loam, left === 'open', right === 'open', 16) + path(cap, straw[1]) + path(edge(cap, -0.6, -5), straw[2]) + path(common(cap, `M-9 -2H${T + 9}V7.4H-9Z`), straw[0]) + stroke('M10 12l12 -3M28 8l14 4M46 12l10 -3', straw[2], 1.8) + stroke(cap, straw[3], 3.6)
}
const furrow = path(stratum, loam.layer)
const bed = ground(loam, [furrow, furrow + boulder(38, 43, 12, 8, -10, ['#C69A83', '#A67668', '#855853']) + boulder(18, 50, 4.6, 3.4, 12, ['#C69A83', '#A67668', '#855853'])], stalks)

// The ground that a switch shows: the same lawn, paler.
const pale = { lit: '#B58FA4', dark: '#775770', line: '#43304B', deep: '#8D6A80' }
const paleLawn = trimmed(['#FFFFD2', '#DFE694', '#ABBB74', '#55603F'])
const paler = ground(pale, [path(stratum, '#96738A'), path(stratum, '#96738A')], (kind, left, right) => sides(pale, left === 'open', right === 'open', 16) + shields(left, right, ['#F0C6A8', '#D49C88', '#C08A80', '#7B505E'], pale.dark) + paleLawn(kind, left, right))

// Garden walls: bricks under a coping of pale stone, with ivy.
const cool = { joint: '#54405B', brick: ['#66506A', '#6B546D', '#614C66'], lit: '#77607A', low: '#5A4661' }
const coping = ['#FFF4D4', '#D9C3A8', '#A98E8E', '#2C1E36']
const dusk = { lit: cool.lit, dark: '#4F3E57', line: brick.line, deep: cool.joint }
const capped = flag(coping, (left) => (left ? '' : stroke('M0 3V20', coping[3], 2)), dusk)
const ivy = (points) => figure([{ d: curve(points), c: g.lime, shade: 2, rim: 2.4, out: 1.8 }])
const wall = ground(dusk, [bricks(cool, 0), bricks(cool, 1)], (kind, left, right) =>
  capped(kind, left, right) + (kind === 'left' ? ivy([[2, 2, 'c'], [34, 1, 'c'], [32, 9], [26, 12], [20, 21], [15, 13], [8, 30], [1, 18]]) : kind === '1' ? ivy([[30, 1.6, 'c'], [52, 1.6, 'c'], [49, 7], [44, 13], [39, 8], [34, 8]]) : ''))

export const pictures = {
  TiledGrassPlatform2: paler, mazeGround: maze, tiledGround: tiled, strawGround: bed, TiledCastlePlatform: wall,
}
