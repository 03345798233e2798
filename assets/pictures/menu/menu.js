// Buttons that several menus share: the arrow back, a film for a reward, and donations.
import { curve, group, path, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { button, cream, icons } from '#kit/signs.js'
import { pictures as pickups } from '../things/pickups.js'

/** An open hand, a coin above it. */
const given =
  path(curve([[-24, 10], [-14, 5], [-4, 8], [6, 9], [10, 13, 'c'], [22, 6], [26, 10], [14, 22], [-2, 25], [-14, 21], [-24, 22]]), cream) +
  stroke('M-3 15H9', c.teal[2], 2.6) +
  group(pickups.Coin.frames['0.0'], { x: 1, y: -11, s: 0.72 })

const round = (icon) => ({ box: [-44, -44, 88, 88], frames: still(button(38, c.teal, icon)) })
export const pictures = {
  flec: { box: [-50, -50, 100, 100], frames: still(button(44, c.teal, group(icons.back(cream), { s: 1.15 }))) },
  videodd: round(group(icons.film(cream), { s: 0.86 })),
  donations: round(given),
}
