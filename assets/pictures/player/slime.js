// The slime, a jelly. It is in this folder because the title shows it, too. Facing left.
import { circle, common, curve, figure, move, path, soft, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

// Origin 24 px above the floor. w, h: squash; feet: how far each is along, how high.
function slime({ w, h, lean, feet, blink, flop = 0 }) {
  const F = 22
  const at = ([x, y]) => [x * w + (lean * -y) / 46, F - 8 + y * h]
  const tip = ([x, y]) => at([x + flop, y + flop * 0.4])
  const body = curve([
    ...[[-27, 1], [-30, -11], [-26, -25], [-15, -35], [-2, -40]].map(at),
    ...[[8, -46], [18, -47], [24, -41], [20, -35]].map(tip),
    ...[[26, -23], [31, -9], [29, 2], [21, 0], [12, 4], [2, 0.6], [-8, 4], [-18, 0]].map(at),
  ])
  const foot = ([x, up], far) => ({ d: curve([[x - 10, F - up - 2], [x - 8, F - 10 - up], [x + 1, F - 13 - up], [x + 9, F - 9 - up], [x + 9, F - up - 1], [x, F - up]]), c: far ? [c.jelly[2], c.jelly[2], c.jelly[2], c.jelly[3]] : [c.jelly[1], '#E8563A', c.jelly[2], c.jelly[3]], shade: far ? 0 : 2.6, rim: far ? 0 : 2 })
  const [ex, ey] = at([-8, -20])
  // Slanted eyes and a crooked grin: it has something in mind.
  const eye = (x, rx, ry, tilt) => {
    const whole = move(curve([[-rx, -ry * 0.9, 'c'], [0, -ry * 0.42], [rx, ry * 0.1], [rx * 0.5, ry * 0.9], [-rx * 0.4, ry * 0.8], [-rx * 0.95, 0]]), { x, y: ey, r: tilt, sx: tilt > 0 ? 1 : -1 })
    return path(whole, '#FFFBE6') + path(common(whole, circle(x - 2.2, ey + 0.4, 3.1, 4.4)), '#35142C') + stroke(common(whole, whole), c.jelly[3], 2)
  }
  const bubble = (p, r) => path(circle(...at(p), r), '#FFC08A') + path(circle(at(p)[0] + r * 0.3, at(p)[1] + r * 0.35, r * 0.62), '#FF9256')
  const grin = curve([[ex - 12, ey + 9.5, 'c'], [ex - 1, ey + 12.5], [ex + 14, ey + 7, 'c'], [ex + 8, ey + 15], [ex - 1, ey + 17], [ex - 9, ey + 14.4]])
  const face =
    path(curve([at([26, -17]), at([28.4, -8]), at([25, -3]), at([13, -2.4]), at([4, -3]), at([9, -8]), at([19, -10.5])]), '#FFA25E') +
    bubble([20, -21], 3.4) + bubble([14, -31], 2.3) +
    path(move(circle(0, 0, 7.5, 2.9), { x: at([-14, -29])[0], y: at([-14, -29])[1], r: -38 + lean }), '#FFEBD3') +
    (blink ? stroke(`M${ex - 14} ${ey - 1}q5 4 10 1.4M${ex + 4} ${ey + 0.4}q5 2.6 11 -1.4`, c.jelly[3], 2.8) : eye(ex - 8.4, 7, 7.6, 8) + eye(ex + 9, 7.6, 8, -8)) +
    path(grin, '#6E1A2E') + path(soft([[ex + 4, ey + 11.4], [ex + 9.6, ey + 9.2], [ex + 7.4, ey + 14.4]], 0.8), '#FFFBE6') + stroke(grin, c.jelly[3], 1.8)
  return figure([foot(feet[1], true), foot(feet[0]), { d: body, c: c.jelly, shade: 5, rim: 3.4, on: face }])
}
const slimeFrames = {
  '0.0': slime({ w: 1.0, h: 1.0, lean: 0, feet: [[-13, 0], [15, 0]] }),
  '0.1': slime({ w: 1.08, h: 0.9, lean: 3, feet: [[-12, 0], [16, 0]], flop: 2 }),
  '0.2': slime({ w: 1.0, h: 1.02, lean: -4, feet: [[-19, 6], [15, 0]], flop: 2.5 }),
  '0.3': slime({ w: 0.93, h: 1.12, lean: -8, feet: [[-23, 3], [12, 0]], flop: 0.5 }),
  '0.4': slime({ w: 1.03, h: 0.97, lean: -4, feet: [[-19, 0], [8, 5]], flop: -2 }),
  '0.5': slime({ w: 1.1, h: 0.87, lean: 1, feet: [[-16, 0], [11, 1]], flop: -1, blink: true }),
}

export const pictures = {
  SlimeWalk: { box: [-42, -46, 84, 74], frames: slimeFrames },
}
