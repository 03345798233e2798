// A fair in the rain, its bulbs still burning: a wheel that turns, a carousel, a machine that nobody plays. Scenery:
// pale, with a soft line. Origin at the foot.
import { circle, common, curve, figure, frames, minus, move, path, soft, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'
import { bar, box, part } from '../rooftops.js'

/** One paint for all that goes round: a part of a turn later it looks the same. */
const paint = ['#FFE6C4', '#D69F92', '#A57682', '#4F3A70']
const bulb = (x, y, on) => path(circle(x, y, 5.6), '#FFC45A', `opacity="${on ? 0.34 : 0.1}"`) + path(circle(x, y, 2.8), on ? '#FFF0B4' : '#B58A7E')

/** A wheel of eight cars; after an eighth of a turn it looks as it did before. */
function wheel(i, count) {
  const [R, y] = [150, -196]
  const at = (k, r) => {
    const a = ((k + i / count) / 8) * Math.PI * 2
    return [Math.cos(a) * r, y + Math.sin(a) * r]
  }
  const eight = [0, 1, 2, 3, 4, 5, 6, 7]
  const ring = (r, w) => part(minus(circle(0, y, r + w), circle(0, y, r - w)), n.tin, { shade: 2, rim: 2 })
  const car = (k) => {
    const [x, top] = at(k, R)
    return [
      { svg: stroke(`M${x} ${top}v12`, n.tin[3], 3) },
      part(soft([[x - 17, top + 24], [x + 17, top + 24], [x + 13, top + 42], [x - 13, top + 42]], 5), paint, { shade: 4 }),
      part(curve([[x - 21, top + 17, 'c'], [x, top + 4], [x + 21, top + 17, 'c'], [x, top + 20]]), n.cloth, { shade: 3 }),
    ]
  }
  return figure([
    bar(-18, y, -84, 0, 11), bar(18, y, 84, 0, 11), bar(-62, -56, 62, -56, 7),
    eight.map((k) => bar(...at(k, 16), ...at(k, R), 4)), ring(R, 4), ring(R * 0.56, 3),
    { svg: eight.flatMap((k) => [bulb(...at(k + 0.5, R), (k + i) % 2 === 0), bulb(...at(k, R * 0.56), (k + i) % 2 === 1)]).join('') },
    eight.map(car),
    part(circle(0, y, 20), n.cloth, { on: path(circle(0, y, 7), '#FFE3A0') }), box(0, 0, 200, 12, n.tin, { shade: 3 }),
  ])
}

/** A roof of striped cloth over wooden horses that go round. */
function carousel(i, count) {
  const turn = i / count
  const horse = (k) => {
    const a = ((k + turn) / 5) * Math.PI * 2
    const front = Math.sin(a)
    if (front < -0.3) return null
    const [x, y] = [Math.cos(a) * 74, -44 + front * 8 + Math.sin(a * 2 + k) * 5]
    const s = 0.8 + front * 0.2
    const d = curve([[-20, -2], [-14, -10], [0, -9], [7, -20], [12, -27], [17, -24], [24, -17], [20, -13], [15, -13], [13, -2], [17, 12, 'c'], [11, 12, 'c'], [7, 3], [-7, 3], [-9, 13, 'c'], [-15, 13, 'c'], [-17, 4]])
    return { order: front, parts: [{ svg: stroke(`M${x} -112V-12`, '#E8B878', 3.4) }, part(move(d, { x, y, s }), paint, { shade: 3, rim: 2.4 })] }
  }
  const horses = [0, 1, 2, 3, 4].map(horse).filter(Boolean).toSorted((a, b) => a.order - b.order)
  const roof = curve([[-124, -112, 'c'], [-70, -146], [-20, -168], [4, -200, 'c'], [28, -168], [76, -146], [128, -112, 'c'], [2, -106]])
  const stripes = [-92, -38, 16, 70].map((x) => path(common(roof, `M${x} -100L${x * 0.1 + 4} -200L${(x + 27) * 0.1 + 4} -200L${x + 27} -100Z`), n.cloth[0], 'opacity=".6"')).join('')
  const fringe = Array.from({ length: 9 }, (_, k) => part(curve([[-122 + k * 28, -114, 'c'], [-94 + k * 28, -114, 'c'], [-98 + k * 28, -100], [-108 + k * 28, -95], [-118 + k * 28, -100]]), k % 2 ? n.cloth : n.window.with(3, n.cloth[3]).with(1, '#D8A988').with(2, '#AA7E84'), { shade: 2, rim: 2 }))
  return figure([
    { svg: path(soft([[-104, -112], [108, -112], [104, -12], [-100, -12]], 4), '#FFC45A', 'opacity=".2"') },
    box(2, -10, 30, 104, n.cloth, { shade: 6 }), horses.map(({ parts }) => parts),
    part(roof, n.cloth, { shade: 6, rim: 4, on: stripes }), fringe,
    { svg: Array.from({ length: 8 }, (_, k) => bulb(-94 + k * 28, -112, (k + i) % 2 === 0)).join('') },
    part(circle(4, -204, 6), n.window.with(3, n.cloth[3]), { shade: 2 }), box(2, 0, 236, 14, n.tin, { shade: 4 }),
  ])
}

/** A machine for one coin: a ball that bounces for ever. */
function machine(i) {
  const [x, y] = [[-12, -84], [-2, -96], [10, -86], [0, -76]][i]
  const body = soft([[-34, 0], [-34, -72], [-26, -118], [30, -118], [34, -72], [34, 0]], 5)
  const glass = soft([[-24, -70], [-19, -108], [22, -108], [24, -70]], 3)
  return halo(0, -90, 52, '#8FC4FF', 0.14, 2) + figure([
    part(body, n.brick, { shade: 8, rim: 4 }),
    part(glass, ['#FFFFFF', '#23407E', '#1B3268', n.brick[3]], { shade: 0, rim: 0, on: path(circle(x, y, 4), '#DDF0FF') + stroke('M-14 -75h12', '#8FD8C8', 3) + path('M8 -104h4v4h-4ZM15 -104h4v4h-4Z', '#F2B0D8') }),
    part(soft([[-36, -62], [36, -62], [40, -50], [-40, -50]], 3), n.tin, { shade: 3, on: path(circle(-18, -57, 3.4), '#F0B060') + path(circle(12, -57, 2.6) + circle(22, -57, 2.6), '#F2D8E8') }),
    part(soft([[-28, -134], [30, -134], [34, -118], [-30, -118]], 3), n.cloth, { shade: 3, on: path(circle(-14, -126, 3) + circle(2, -126, 3) + circle(18, -126, 3), i % 2 ? '#FFE3A0' : '#C99AA8') }),
    box(0, -14, 22, 20, ['#5A6AB0', '#2A3272', '#222A62', n.brick[3]], { shade: 0 }),
  ])
}

export const pictures = {
  rueda: { box: [-190, -372, 380, 376], density: 1.25, frames: frames([0, 1, 2, 3, 4, 5], (i) => wheel(i, 6)) },
  carru: { box: [-132, -216, 268, 220], density: 1.25, frames: frames([0, 1, 2, 3, 4, 5], (i) => carousel(i, 6)) },
  maquinita: { box: [-56, -146, 112, 150], frames: frames([0, 1, 2, 3], machine) },
}
