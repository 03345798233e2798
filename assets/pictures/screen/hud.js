// Life, score, balls, pause: cream on quiet slate along the upper edge.

import { circle, group, path, soft, still, stroke } from '#kit/lib.js'
import { hearts } from '../things/pickups.js'

const slate = '#1D4258'
const cream = '#FFF6DC'
export const plate = (w, h) => path(soft([[0, 0], [w, 0], [w, h], [0, h]], h / 2), slate, 'opacity=".92"')

/** One pixel wide, 20 high, origin at its left end: rules stretch it. */
const life = path('M0 0h1v20H0Z', '#7FCB57') + path('M0 0h1v6H0Z', '#C9EE86') + path('M0 15h1v5H0Z', '#4C9C58')
/** A full bar fills the groove. */
const lifeBack = plate(536, 40) + path(soft([[30, 8], [526, 8], [526, 32], [30, 32]], 4), '#0F2B3B', 'opacity=".55"')
/** Over the bar: marks every 120, and the heart. */
const lifeFront = [120, 240, 360].map((x) => path(`M${43 + x} 10h2.4v20h-2.4Z`, slate, 'opacity=".45"')).join('') + group(hearts['0.0'], { x: 22, y: 20, s: 1.16 })
const bars = (s) => path(soft([[-11 * s, -12 * s], [-3 * s, -12 * s], [-3 * s, 12 * s], [-11 * s, 12 * s]], 3 * s) + soft([[3 * s, -12 * s], [11 * s, -12 * s], [11 * s, 12 * s], [3 * s, 12 * s]], 3 * s), cream)
const pause = path(circle(0, 0, 27), slate, 'opacity=".92"') + bars(1)

/** Flat signs for what is counted: nobody takes them for coins and balls that hang there. */
const sign = (colour, seam) => group(path(circle(0, 0, 13), colour) + stroke('M-8 -9Q-2 0 -8 9M8 -9Q2 0 8 9', seam, 2.6), { x: 24, y: 20 })
const score = plate(176, 40) + sign('#FFCB3D', '#B9631D')
const shots = plate(116, 40) + sign(cream, '#E2463C')

export const pictures = {
  BarraSprite: { box: [0, 0, 1, 20], frames: still(life) },
  lifeBack: { box: [0, 0, 536, 40], frames: still(lifeBack) },
  lifeFront: { box: [-6, -8, 560, 58], frames: still(lifeFront) },
  scoreBack: { box: [-4, -6, 180, 52], frames: still(score) },
  shotsBack: { box: [-4, -6, 120, 52], frames: still(shots) },
  PauseButon: { box: [-28, -28, 56, 56], frames: still(pause) },
}
