// Lamps in the streets, and houses whose windows light up one after the other. Origin at the foot.
import { circle, common, curve, edge, figure, frames, limb, move, path, soft, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'

const part = (d, c, more) => ({ d, c, shade: 4, rim: 3, out: 1.6, inner: 2, ...more })

/** A lamp that leans into the rain; its light falls to the ground. on: 0..1 */
function lamp(on) {
  const post = limb([[0, 0], [-3, -90], [0, -160], [22, -190], [46, -184]], [9, 7, 6.4, 6, 5], 14)
  const cone = (w, o) => path(`M${38 - w * 0.1} -170H${58 + w * 0.1}L${50 + w} 0H${44 - w}Z`, '#FFB02E', `opacity="${(o * on).toFixed(3)}"`)
  const pool = path(circle(47, 0, 78, 7), '#FFD27A', `opacity="${(0.34 * on).toFixed(3)}"`)
  const shade = curve([[26, -176, 'c'], [32, -190], [48, -195], [64, -190], [70, -176, 'c'], [48, -172]])
  return (
    cone(74, 0.13) + cone(54, 0.14) + cone(32, 0.15) + pool + halo(48, -170, 46, '#FFB23A', 0.24 * on) +
    figure([
      part(soft([[-13, -10], [13, -10], [15, 1], [-15, 1]], 3), n.tin),
      part(post, n.tin, { shade: 2, rim: 2 }),
      part(circle(48, -172, 15, 9), on > 0.5 ? ['#FFFFFF', '#FFF3C0', '#FFD27A', '#8A5A3A'] : ['#D8B88A', '#B88A5E', '#8F6A56', '#4A3A56'], { shade: 3, rim: 0 }),
      part(shade, n.tin, { shade: 4, rim: 3 }),
    ])
  )
}

/** A dark front that leans under its gable. lit: how many of its windows have come on. [x, y, width, height] */
const panes = [[-50, -158, 30, 44], [44, -76, 34, 46], [0, -158, 30, 44], [-50, -76, 34, 46], [49, -158, 30, 44], [2, -218, 26, 30]]
const slope = ([x, y, ...r]) => [x - y * 0.06, y, ...r]
const block = (x, y, w, h, r = 2) => soft([[x - w / 2, y], [x + w / 2, y], [x + w / 2, y + h], [x - w / 2, y + h]].map(slope), r)
function house(lit) {
  const wall = soft([[-78, 0], [-78, -186], [2, -262], [80, -186], [80, 0]].map(slope), 3)
  const roof = soft([[-98, -172, 3], [1, -276, 5], [100, -172, 3], [86, -164, 3], [1, -248, 4], [-84, -164, 3]].map(slope), 4)
  const window = ([x, y, w, h], i) => {
    const on = i < lit
    const glass = block(x, y, w, h, w > 28 ? 2 : 12)
    const glow = on ? path(block(x, y - 8, w + 16, h + 16, 9), '#FFB84E', 'opacity=".2"') + path(block(x, y - 4, w + 8, h + 8, 5), '#FFB84E', 'opacity=".24"') : ''
    const pane = on ? path(glass, n.window[1]) + path(edge(glass, -6, -14), n.window[2]) : path(glass, '#273674') + path(common(glass, move(edge(glass, 8, 0), { x: 5 })), '#394C98')
    const [cx] = slope([x, y + h / 2])
    return glow + pane + stroke(`${glass}M${cx} ${y}v${h}M${cx - w / 2} ${y + h * 0.44}h${w}`, on ? n.window[3] : n.wall[3], 2.4) + path(block(x, y + h, w + 9, 5, 1), n.wall[0])
  }
  const door = block(2, -52, 32, 52, 8)
  const open = lit > 3
  return figure([
    part(block(42, -278, 20, 60), n.brick), part(block(42, -284, 28, 9), n.brick, { shade: 2 }),
    part(wall, n.wall, { shade: 13, rim: 5, on: stroke('M-58 -100h14M30 -100h22M-60 -16h16M50 -14h18M-18 -190h10M34 -196h14', n.wall[2], 3) }),
    part(roof, n.brick, { shade: 4, rim: 4 }),
    { svg: panes.map(window).join('') },
    part(door, open ? [n.window[0], '#DDA56E', '#B87C5E', n.wall[3]] : ['#5A6AB0', '#2A3672', '#222C62', n.wall[3]], { shade: 3, rim: 2 }),
    part(soft([[-24, -58], [30, -58], [36, -46], [-30, -46]].map(slope), 2), n.cloth, { shade: 3, on: stroke('M-8 -58l-3 12M10 -58v12', n.cloth[2], 2.4) }),
  ])
}

export const pictures = {
  lamp: { box: [-36, -220, 176, 230], frames: frames([1, 0.82, 1, 0.4], lamp) },
  house: { box: [-104, -308, 224, 312], density: 1.5, frames: frames([0, 1, 2, 4, 5, 6], house) },
}
