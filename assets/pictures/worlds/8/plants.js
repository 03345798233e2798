// Thistles that have grown taller in the wind. Origin 55 px above the foot; they spit 28 px below it.
import { circle, curve, group, limb, move, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { iron } from '#kit/steel.js'
import { spitting, thistle } from '#kit/thistle.js'

const DOWN = 30

/** Hot pink, with a rod that draws the lightning. */
const rod = (lean, spark) => [
  { d: limb([[0, -20], [lean * 0.4, -50], [lean, -72]], [6, 5, 5], 6), c: iron, shade: 1.4, rim: 1.4 },
  { d: circle(lean, -76, 7), c: c.pink, shade: 2, rim: 2 },
  spark && { svg: stroke([-60, -20, 20, 60].map((r) => move('M0 -11V-17', { x: lean, y: -76, r })).join(''), '#FFF3F0', 3) },
]
const charged = ({ pose, sway = 0, lift = 0 }) => thistle({ pose, sway, lift, behind: rod(pose === 'spit' ? 15 : sway * 1.4, pose !== 'rest') })

/** Orange, with a wheel that turns in the wind. */
const amber = ['#FFE0A6', '#FF8A32', '#DB5426', '#6B2418']
const wheel = (x, turned) => [
  { d: limb([[0, -20], [x * 0.4, -44], [x, -62]], [7, 6, 5], 6), c: c.thorn, shade: 1.6, rim: 1.6 },
  [0, 90, 180, 270].map((r) => ({ d: move(curve([[0, 2, 'c'], [-9, -7], [-5, -20, 'c'], [4, -16], [5, -4]]), { x, y: -66, r: r + turned }), c: r % 180 ? amber : c.thorn, shade: 1.8, rim: 1.6 })), { d: circle(x, -66, 4), c: amber, shade: 1, rim: 0 },
]
const turning = ({ pose, sway = 0, lift = 0 }) => thistle({ pose, sway, lift, bloom: { tones: amber, throat: ['#E8643C', '#6E1F26'], petals: 4, long: -2 }, behind: wheel(pose === 'spit' ? 14 : sway * 1.2, { spit: 18, rest: sway * 6, wind: 62 }[pose]) })

const raised = (all) => Object.fromEntries(Object.entries(all).map(([id, svg]) => [id, group(svg, { y: DOWN })]))
const box = [-58, -70, 116, 130]
export const pictures = {
  piranha: { box, frames: raised(spitting(charged)) },
  tallPiranha2: { box, frames: raised(spitting(turning)) },
}
