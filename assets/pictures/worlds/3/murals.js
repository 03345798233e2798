// Old paintings on the walls of caves: the whale, and what it does for a child that swims to it.
import { circle, curve, group, limb, path, stroke } from '#kit/lib.js'
import { body, flukes } from '#kit/whale.js'

const chalk = '#E6F0EA'
const ochre = '#E9C79A'

/** A child in a helmet that is too large. */
const child = (x, y, r = 0) =>
  group(path(circle(0, -30, 13, 11), ochre) + stroke('M10 -27H22', ochre, 5) + stroke('M0 -18V-2M0 -2L-8 14M0 -2L9 13M-13 -18L0 -13L14 -22', chalk, 5), { x, y, r })
const whale = (eye) =>
  group(stroke(body, chalk, 9) + stroke(flukes, chalk, 9) + stroke('M-262 -72Q-214 -58 -176 -70Q-150 -80 -132 -66', chalk, 7) + eye, { s: 0.5 })
const asleep = stroke('M-186 -104Q-168 -88 -150 -104', chalk, 8)
const awake = path(circle(-168, -104, 14), chalk)
const waves = stroke(curve([[-150, 16], [-110, 8], [-70, 16], [-30, 8], [10, 16], [50, 8], [90, 16], [130, 8], [170, 16]], { closed: false }), chalk, 4)
const fountain = [-1, 1].map((way) => path(limb([[-50, -94], [-50 + way * 4, -128], [-50 + way * 26, -140], [-50 + way * 38, -122]], [5, 6, 5, 3], 12), chalk)).join('')

const faded = (svg) => `<g opacity=".5">${svg}</g>`
const stories = {
  asleep: faded(whale(asleep) + child(-20, -120, 74) + waves),
  blowing: faded(whale(awake) + fountain + child(-50, -160) + waves),
  carrying: faded(whale(awake) + child(-10, -106) + waves),
}

export const pictures = {
  mural: { box: [-160, -210, 340, 236], density: 1, frames: stories },
}
