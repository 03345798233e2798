// Ledges of cane, a ship's yard, and the caves behind the coast's rock.
import { curve, edge, figure, path, soft, still, stroke } from '#kit/lib.js'

const rope = ['#FFF6DA', '#E8D2A2', '#B99B78', '#5B413C']
const spar = ['#F4DFC2', '#C99F77', '#9A745C', '#4F3833']
const cane = ['#FBF7C4', '#D6CF86', '#A2A566', '#4D4F38']
/** Two canes lashed together: thin enough to jump through. */
function ledge() {
  const pole = (y, x) => ({
    d: soft([[-62 + x, y - 4], [62 + x, y - 4], [62 + x, y + 4], [-62 + x, y + 4]], 3), c: cane, shade: 2, rim: 2,
    on: stroke([-23, 23].map((at) => `M${at + x * 4} ${y - 4}v8`).join(''), cane[3], 2) + stroke([-20, 26].map((at) => `M${at + x * 4} ${y - 3}v6`).join(''), cane[0], 1.6),
  })
  const lash = (x) => ({ d: soft([[x - 5, -8], [x + 5, -8], [x + 5, 10], [x - 5, 10]], 3), c: rope, shade: 2, rim: 2, on: stroke(`M${x - 5} -1l10 -3M${x - 5} 6l10 -3`, rope[2], 1.8) })
  return figure([pole(6, 1), pole(-1, -1), lash(-46), lash(0), lash(46)])
}

/** The yard of a ship, with the sail's cord around it: it carries, as the canes do. */
function yard() {
  const pole = { d: soft([[-66, -7], [66, -7], [66, 9], [-66, 9]], 6), c: spar, shade: 4, rim: 3, on: stroke('M-40 4h26M8 2h34', spar[2], 2) }
  const cord = (x) => ({ d: soft([[x - 4, -9], [x + 4, -9], [x + 4, 11], [x - 4, 11]], 3), c: rope, shade: 2, rim: 2 })
  return figure([pole, ...[-46, -16, 14, 44].map(cord)])
}

/** A cave that the sea has washed out: it can be stretched both ways, since its edge repeats every 192 px. */
function cave() {
  /** Waves along all four sides, their crests turned the same way round. */
  const outline = (inset, high) => {
    const corner = inset + 24
    let side = [[96, 0], [128, high * 0.5], [152, -high, 'c'], [160, high * 0.4], [192, 0], [224, high * 0.5], [248, -high, 'c'], [256, high * 0.4], [288, 0]].map(([x, y, ...more]) => [x, y + inset, ...more])
    side.push([384 - corner, corner * 0.72 + 6])
    const points = []
    for (let i = 0; i < 4; i++) {
      points.push(...side)
      side = side.map(([x, y, ...more]) => [384 - y, x, ...more])
    }
    return curve(points)
  }
  const whole = outline(15, 8)
  return path(whole, '#7E9AA0') + path(edge(whole, 5, 6), '#C3D6D0') + path(outline(36, 9), '#6F8D96') + path(outline(64, 10), '#62818C')
}

export const pictures = {
  Jumpthru: { box: [-66, -13, 132, 28], slice: [43, 0, 43, 0], fits: [-62, -6, 62, 10], frames: still(ledge()) },
  'Jumpthru yard': { box: [-70, -13, 140, 28], slice: [50, 0, 50, 0], fits: [-66, -6, 66, 10], frames: still(yard()) },
  seaCave: { box: [0, 0, 384, 384], slice: [96, 96, 96, 96], frames: still(cave()) },
}
