// The pause panel and the panel of a finished level: plates, titles, buttons.
import { circle, common, curve, dice, edge, figure, group, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { button, cream, icons, lettering, slate } from '#kit/signs.js'
import { words } from '#kit/text.js'
import { balls } from '../../player/ball.js'
import { pictures as foes } from '../../player/slime.js'

/** A slate plate with a cream line and a scene inside it; its origin in the middle. */
function plate(w, h, scene) {
  const box = (inset, r) => {
    const [x, y] = [w / 2 - inset, h / 2 - inset]
    return soft([[-x, -y], [x, -y], [x, y], [-x, y]], r)
  }
  const inside = box(15, 30)
  return (
    stroke(box(0, 44), '#12303F', 9) + path(box(0, 44), slate) + path(edge(box(0, 44), 4, 5), '#4C7C90') + path(edge(box(0, 44), -4, -5), '#163547') +
    scene(inside) +
    stroke(inside, cream, 3.5)
  )
}

/** The mountains at night. */
const mountains = (inside) => {
  const range = (points) => common(inside, `M-280 300${points.map(([x, y]) => `L${x} ${y}`).join('')}L280 300Z`)
  return (
    path(range([[-280, 64], [-240, 40], [-184, 76], [-100, -8], [-56, 40], [12, 68], [84, 42], [128, 64], [208, -30], [280, 60]]), '#234C63') +
    path(range([[-280, 40], [-196, 98], [-140, 76], [-28, 102], [44, 60], [112, 100], [196, 82], [280, 108]]), '#2A566D')
  )
}

/** Turf grown over a plate's lower edge, in the manner of the ground, with blades [x, height, lean]. */
function turf(w, blades) {
  const half = w / 2 + 12
  const steps = Math.round(w / 24)
  const fringe = []
  for (let i = steps - 1; i > 0; i--) fringe.push([-half + (i / steps) * half * 2, i % 2 ? 27 + (i % 3) * 5 : 13 + (i % 4) * 2])
  const top = [[-half, -2], [-half * 0.8, -13], [-half * 0.4, -8], [0, -13], [half * 0.35, -8], [half * 0.75, -14], [half, -2]]
  const whole = curve([...top, [half - 6, 22], ...fringe, [6 - half, 22]])
  const sunny = common(whole, move(curve([...top, [half, -60, 'c'], [-half, -60, 'c']]), { y: 9 }))
  const blade = ([x, h, lean]) => ({ d: curve([[x - 7, 0, 'c'], [x - 3 + lean * 0.3, -h * 0.6], [x + lean, -h, 'c'], [x + 5 + lean * 0.3, -h * 0.5], [x + 8, 0, 'c']]), c: c.grass, shade: 2, rim: 2 })
  return figure([blades.map(blade), { d: whole, c: c.grass, shade: 5, rim: 0, on: path(sunny, c.grass[0]) }])
}

const flower = (x, y, r = 7) => {
  const petals = union(...[0, 1, 2, 3, 4].map((i) => circle(x + Math.cos(i * 1.257 + 0.3) * r * 0.8, y + Math.sin(i * 1.257 + 0.3) * r * 0.8, r * 0.66)))
  return stroke(petals, c.grass[3], 5) + path(petals, '#FFFDF0') + path(circle(x, y, r * 0.5), c.gold[1])
}

const zs = words('z', 244, -220, 26) + words('z', 260, -242, 34)
const pausePanel =
  plate(560, 320, mountains) + group(turf(560, [[-246, 38, -9], [-230, 46, 3], [-214, 34, 9], [204, 34, -8], [220, 48, -2], [236, 38, 9]]), { y: 158 }) +
  flower(-176, 142) + flower(-156, 149, 5.6) + flower(172, 143) +
  // while the game is paused, the slime sleeps
  group(foes.SlimeWalk.frames['0.5'], { x: 204, y: -190, s: 1.15 }) + stroke(zs, slate, 8) + path(zs, cream)

const star = (x, y, s, r) => {
  const points = []
  for (let i = 0; i < 10; i++) {
    const [a, k] = [(i * Math.PI) / 5, i % 2 ? 15 : 30]
    points.push([Math.sin(a) * k, -Math.cos(a) * k, i % 2 ? 3 : 6])
  }
  return figure([{ d: move(soft(points), { x, y, r, s }), c: c.gold, shade: 5, rim: 3.4 }])
}

/** Paper in the air: bent strips and dots, never the same twice. */
function confetti(count, w, h, seed) {
  const r = dice(seed)
  const tones = ['#FFCB3D', '#FFF6DC', '#7FD3C2', '#F7A9BE', '#B9DE7B']
  let s = ''
  for (let i = 0; i < count; i++) {
    const at = { x: r(-w / 2, w / 2), y: r(-h / 2, h / 2), r: r(0, 180), s: r(1, 1.7) }
    s += path(move(i % 4 ? 'M-7 -3Q0 -7 7 -3V3Q0 -1 -7 3Z' : circle(0, 0, 4), at), tones[i % 5])
  }
  return s
}

/** Beams of stadium light. */
const beams = (inside) => {
  let d = ''
  for (let a = 0; a < 12; a++) {
    const p = (deg) => `${Math.round(Math.sin((deg * Math.PI) / 180) * 600)} ${Math.round(-Math.cos((deg * Math.PI) / 180) * 600 + 30)}`
    d += `M0 30L${p(a * 30 - 7)}L${p(a * 30 + 7)}Z`
  }
  return path(common(inside, d), '#2B5A72')
}

const completePanel =
  plate(600, 330, beams) + group(confetti(38, 540, 250, 5), { y: 10 }) +
  group(turf(600, [[-268, 34, -8], [-250, 44, 4], [232, 36, -8], [248, 46, 2], [264, 34, 9]]), { y: 163 }) + flower(-214, 148) + flower(196, 147) + flower(214, 152, 5.6)

/** A felt pennant, the word on it growing smaller towards its tail, between stars. */
const completeTitle = (() => {
  const cloth = curve([[-316, -84, 'c'], [-200, -98], [-60, -76], [100, -62], [220, -74], [334, -78, 'c'], [292, -26, 'c'], [338, 22, 'c'], [220, 28], [100, 46], [-60, 56], [-200, 78], [-316, 82, 'c']])
  const seam = common(cloth, 'M-320 -120H-288V120H-320Z')
  const pin = (y) => group(balls['0.1'], { x: -304, y, s: 0.17 })
  return (
        figure([{ d: cloth, c: c.teal, shade: 8, rim: 5, on: path(seam, c.gold[1]) + path(common(cloth, 'M-290 -120H-287V120H-290Z'), c.teal[3]) }], { out: 4.5, inner: 3 }) +
    pin(-72) + pin(70) +
    group(lettering('Complete', 128, [[0, -4, 1.06], [4, 2, 1.04], [2, -2, 1], [-2, 3, 0.96], [-4, -2, 0.92], [-6, 3, 0.88], [-6, -2, 0.84], [-10, 4, 0.8]]), { x: -12, y: 34 }) +
    star(278, 52, 1.25, 14) + star(228, 74, 0.62, -16) + star(-268, 96, 0.74, -14)
  )
})()

const hops = [[0, -5], [-10, 3], [6, -2], [-12, 4], [0, -4]]
const round = (r, svg) => ({ box: [-r, -r, r * 2, r * 2], frames: still(svg) })
const go = (icon) => round(68, button(60, c.gold, icon(c.gold[3])))
const other = (icon) => round(54, button(48, c.teal, icon(cream)))

export const pictures = {
  FondoMenu: { box: [-300, -276, 600, 476], density: 1.5, frames: still(pausePanel) },
  Pause: { box: [-200, -110, 400, 150], frames: still(lettering('Pause', 128, hops)) },
  Continuar: go(icons.play),
  Volvermenu: other(icons.house),
  RestartBTN: other(icons.again),
  FondoComplete: { box: [-330, -180, 660, 390], density: 1.5, frames: still(completePanel) },
  Complete: { box: [-340, -142, 690, 262], frames: still(completeTitle) },
  NEXTLEVEL: go(icons.next),
  BACKMENUC: other(icons.house),
}
