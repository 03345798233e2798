// The dark around a player who is swallowed. It has a sheet of its own, because nothing else is so large.
import { circle, minus, path, still } from '#kit/lib.js'

/** The folds of a throat, and a hole in their middle that opens as the picture grows. */
const folds = [['M-1000 -760H1000V760H-1000Z', '#2A1440'], ...[[130, '#3A1A4E'], [94, '#4F2560'], [68, '#6E3070'], [50, '#8E3F7C'], [38, '#B25A8C'], [30, '#D9789F']].map(([r, tone]) => [circle(0, 0, r), tone])]
const hole = circle(0, 0, 22)

export const pictures = {
  gullet: { box: [-1000, -760, 2000, 1520], density: 1 / 2, frames: still(folds.map(([d, tone]) => path(minus(d, hole), tone)).join('')) },
}
