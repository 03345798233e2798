// The painted waves behind which a player falls, and the chute out of which she comes.
import { box, crest, lobes } from '#kit/booths.js'
import { turf, wood } from '#kit/fair.js'
import { circle, curve, edge, figure, frames, move, path, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'

const near = ['#E4FFFB', '#74C3DA', '#4A92C0', '#27416F']
const far = ['#CFEFF6', '#8DB4E0', '#6F92CC', '#4B5A9C']

/** Painted boards that repeat every 128 px, between their two sides. */
const board = ([lit, base, shade, line], low) => {
  const row = (y) => move(curve([[-120, 150, 'c'], ...[-2, -1, 0, 1, 2, 3].flatMap((i) => crest(i * 60, y)), [240, 150, 'c']]), { sx: 128 / 120 })
  const wave = (y, fill, rim, width) => stroke(row(y), line, width) + path(row(y), fill) + path(edge(row(y), 2, 4), rim)
  const nails = [30, 94].map((x) => path(circle(x, 52, 2.6), line)).join('')
  const sides = stroke('M-1.5 46V128M129.5 46V128', line, 3)
  return `${sides}<svg width="128" height="128" viewBox="0 0 128 128">${wave(38, base, lit, 6)}${low ? wave(80, shade, base, 4) + nails : ''}</svg>`
}

const drop = (x, y, s) => ({ d: move(curve([[0, -11, 'c'], [6, 1], [0, 7], [-6, 1]]), { x, y, s }), c: near, shade: 1.6, rim: 1.8 })

/** A chute that hangs from a beam. It shakes and drips when the player comes through. */
function chute(lean) {
  const tube = curve([[-40, 6, 'c'], [40, 6, 'c'], [32, 40], [30, 84, 'c'], [-30, 84, 'c'], [-32, 40]])
  const duck = curve([[-17, 40, 'c'], [-12, 32], [-6, 38], [-4, 46], [6, 46], [18, 38, 'c'], [16, 54], [4, 62], [-8, 60], [-14, 50], [-12, 44]])
  const drops = [[-31, 112, 1], [-16, 128, 0.8], [3, 114, 0.7], [19, 131, 1.1], [33, 113, 0.8]].map(([x, y, s]) => drop(x * Math.sign(lean), y, s))
  return figure([
    lean ? drops : [],
    turn(
      [
        { d: tube, c: wood, shade: 8, rim: 4, on: path(circle(0, 46, 22), c.cream[1]) + path(duck, turf[2]) + path('M-8 71H8L0 79Z', c.cream[1]) },
        { d: box(-46, 0, 92, 12, 4), c: wood, shade: 3, rim: 2.4 },
        { d: box(-38, 82, 76, 13, 5), c: turf, shade: 3, rim: 2.6 },
        lobes(-36, 10, 72, 6, 9, [turf, c.cream]),
      ],
      { r: lean },
    ),
  ])
}

export const pictures = {
  waves: { box: [-4, 0, 136, 128], slice: [4, 126, 4, 0], fits: [0, 0, 128, 128], frames: { '0.0': board(near, true), far: board(far) } },
  chute: { box: [-56, -6, 112, 148], frames: { ...frames([0], chute), '1.0': chute(5), '1.1': chute(-5) } },
}
