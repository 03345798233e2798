// The trampoline, which is a patched cloth on springs, the paper star, and the burst of paper that celebrates it.
import { circle, common, curve, dice, edge, figure, frames, move, path, soft, spark, stroke, } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'
import { c } from '#kit/palette.js'

const cloth = ['#FFFFFF', '#FFF0CE', '#D9C3C4', '#3B2A5C']
/** A spring from its foot to the cloth, as rings. */
const coil = (x, top, low) => {
  const rings = 5
  const h = (low - top) / rings
  return Array.from({ length: rings }, (_, i) => ({ d: move(soft([[-13, -4], [13, -7], [13, 0], [-13, 3]], 3), { x, y: low - h * (i + 0.42) }), c: n.steel, shade: 2, rim: 2 }))
}

/** Origin in the middle, 50 px above the floor. sink: how far the cloth hangs through; it never stops trembling. */
function trampoline(sink) {
  const top = -44 + sink * 0.6
  const bed = curve([[-56, top - 4, 'c'], [-30, top + sink], [0, top + 4 + sink * 1.4], [30, top + sink], [56, top - 4, 'c'], [54, top + 11], [28, top + 15 + sink], [0, top + 19 + sink * 1.4], [-28, top + 15 + sink], [-54, top + 11]])
  const patch = (x, y, r, colour, s = 1) => path(common(bed, move(soft([[-9, -7], [9, -8], [10, 8], [-8, 8]], 2), { x, y: y + top + sink, r, s })), colour) + stroke(common(bed, move(soft([[-9, -7], [9, -8], [10, 8], [-8, 8]], 2), { x, y: y + top + sink, r, s })), cloth[3], 1.6, 'stroke-dasharray="3 4"')
  const knob = (s) => ({ d: circle(s * 57, top + 2, 8), c: c.gold, shade: 2.4, rim: 2.4 })
  const up = (y, o) => stroke(`M-11 ${y + 6}L0 ${y - 4}L11 ${y + 6}`, '#FFE6A0', 5, `opacity="${o}"`)
  return (
    up(top - 26 - sink, 0.75) + up(top - 40 - sink * 1.6, 0.4) +
    figure([
      coil(-38, top + 10, 42), coil(38, top + 10, 42), coil(0, top + 18 + sink, 42),
      { d: soft([[-54, 40], [54, 40], [58, 50], [-58, 50]], 3), c: n.timber, shade: 3, rim: 3 },
      { d: bed, c: cloth, shade: 4, rim: 4, on: patch(-26, 8, 8, '#F7C65A') + patch(22, 9, -10, '#57B7B0', 1.1) },
      knob(-1), knob(1),
    ])
  )
}

/** Folded of gold paper, on a thread. wide: 1 its face .. 0 from the side. Origin in its middle. */
function star([wide, back], i) {
  const tip = (k, r) => [Math.sin((k * Math.PI) / 5) * r * wide, -Math.cos((k * Math.PI) / 5) * r]
  const whole = soft(Array.from({ length: 10 }, (_, k) => [...tip(k, k % 2 ? 15 : 33), k % 2 ? 2 : 1.6]), 2)
  const folds = Array.from({ length: 10 }, (_, k) => {
    const [a, b] = [tip(k, k % 2 ? 15 : 33), tip(k + 1, k % 2 ? 33 : 15)]
    const light = (k + (back ? 5 : 0)) % 2 === 0
    return path(common(whole, `M0 0L${a.join(' ')}L${b.join(' ')}Z`), light ? '#FFE68A' : '#F2A93A')
  }).join('')
  return (
    halo(0, 0, 52, '#FFDF8A', 0.2) + stroke('M0 -34V-92', '#FFF3D0', 1.8, 'opacity=".8"') +
    figure([{ d: whole, c: c.gold, flat: true, on: wide > 0.2 ? folds + path(edge(whole, 2, 2), '#FFF9DC') : '' }, { d: circle(0, -34, 3.6), c: c.gold, shade: 0, rim: 1 }]) +
    (i === 0 ? spark(12, -14, 9) : '')
  )
}

// Coloured paper: bursts, falls, is gone. Drawn twice as large as it is shown.
const colours = ['#FFCB3D', '#FFFFFF', '#57C9BE', '#FF8AB8', '#8FC4FF', '#FFA25C']
const r = dice(17)
const scraps = Array.from({ length: 54 }, (_, i) => ({ a: r(-Math.PI, Math.PI), v: r(0.35, 1), s: r(0.8, 1.5), turn: r(0, 360), spin: r(-90, 90), colour: colours[i % colours.length] }))
function confetti(t) {
  if (t >= 1) return path('M0 0h1v1H0Z', '#FFFFFF', 'opacity=".01"')
  const reach = 190 * (1 - (1 - t) ** 2.6)
  const thrown = scraps.map(({ a, v, s, turn, spin, colour }) => {
    const [x, y] = [Math.cos(a) * reach * v, Math.sin(a) * reach * v * 0.86 + 60 * t * t]
    const flip = Math.cos(t * 12 + a * 3)
    return path(move(soft([[-9, -5], [9, -6], [8, 6], [-9, 6]], 2), { x, y, r: turn + spin * t * 3, sx: s * (1 - t * 0.4), sy: s * (0.35 + 0.65 * Math.abs(flip)) * (1 - t * 0.4) }), colour)
  })
  const flash = t < 0.2 ? spark(0, 0, 120 - t * 200, '#FFE9A6') + spark(0, 0, 80 - t * 100, '#FFFFFF') : ''
  return flash + thrown.join('')
}

export const pictures = {
  trampoline: { box: [-74, -104, 148, 158], frames: frames([0, 2, 4, 2], trampoline) },
  star: { box: [-54, -94, 108, 148], frames: frames([[1], [0.8], [0.4], [0.1], [0.4, true], [0.8, true]], star) },
  confeti: { box: [-200, -200, 400, 400], density: 1, frames: frames([0.04, 0.12, 0.24, 0.38, 0.54, 0.72, 0.9, 1], confetti) },
}
