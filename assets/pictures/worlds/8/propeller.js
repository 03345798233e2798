// The propeller that keeps an island in the air. Pale, with a soft line.
import { circle, curve, figure, frames, limb, path, soft } from '#kit/lib.js'
import { part, slate, steel, studs } from '#kit/pale.js'

/** A propeller under a keel. Origin where it is bolted on. */
function propeller(t) {
  const w = Math.cos(t * Math.PI)
  const blade = (side) => part(limb([[0, 58], [side * 24 * w, 57], [side * 42 * w, 58]], [7, 15, 17], 5), steel, { shade: 2.4, rim: 2 })
  return path(circle(0, 58, 54, 7), '#FFFFFF', 'opacity=".3"') + figure([
    part(soft([[-5, 0], [5, 0], [5, 52], [-5, 52]], 1), slate, { shade: 2, rim: 2 }), part(soft([[-15, -2], [15, -2], [9, 16], [-9, 16]], 3), slate, { on: studs([[-8, 4], [8, 4]], 1.7, slate[3]) }),
    blade(-1), blade(1), part(curve([[-9, 50], [9, 50], [8, 62], [0, 71], [-8, 62]]), steel, { shade: 2.4, rim: 2 }),
  ])
}

export const pictures = { propeller: { box: [-62, -6, 124, 84], density: 1.5, frames: frames([0, 0.25, 0.5, 0.75], propeller) } }
