// The army's bridge: tarred beams on red lashings, wedged against a chest that bears the wreath of thorns.
import { print } from '#kit/danger.js'
import { circle, figure, frames, group, path, soft, still, stroke } from '#kit/lib.js'

const tarred = ['#C9A39B', '#86606A', '#624657', '#2E1F33']
const red = ['#FFB3A0', '#D8485A', '#9C2B4E', '#4E1038']
const box = (x0, y0, x1, y1, r = 2) => soft([[x0, y0], [x1, y0], [x1, y1], [x0, y1]], r)
const rivets = (list) => path(list.map(([x, y]) => circle(x, y, 2)).join(''), tarred[3])

// The chest, nearly broken. It bears the army's wreath of thorns and the print of a ball. Origin in its middle.
function chest() {
  const whole = box(-50, -50, 50, 50, 5)
  const boards = stroke('M-18 -50V50M17 -50V50', tarred[3], 2.6)
  const band = (y) => path(box(-50, y, 50, y + 15, 0), red[1]) + path(box(-50, y + 10, 50, y + 15, 0), red[2]) + path(box(-50, y, 50, y + 3, 0), red[0]) + stroke(`M-50 ${y}H50M-50 ${y + 15}H50`, tarred[3], 2.2)
  const wreath = soft(Array.from({ length: 20 }, (_, i) => { const a = (i * Math.PI) / 10; const r = i % 2 ? 19 : 28; return [Math.cos(a) * r, Math.sin(a) * r] }), 1)
  const emblem = path(wreath, red[1])
  return figure([{ d: whole, c: tarred, shade: 6, rim: 4, on: boards + band(-42) + band(27) + emblem + group(print(tarred), { s: 0.86 }) + rivets([[-42, -34], [42, -34], [-42, 35], [42, 35]]) }])
}

// What repeats is 120 px long. The first beam reaches a little over the chest that holds it.
const LONG = 120
const WHOLE = 2 * LONG
function bridge() {
  const beam = box(-14, 1, WHOLE + 8, 22, 5)
  const under = box(4, 20, WHOLE - 4, 35, 4)
  const joints = [1, 2].map((i) => `M${i * LONG - 40} 2V21`).join('')
  const grain = [0, 1].map((i) => `M${i * LONG + 14} 12H${i * LONG + 46}M${i * LONG + 58} 9H${i * LONG + 76}`).join('')
  const lashing = (x) => [-6, 0, 6].map((dx) => ({ d: box(x + dx - 3, -2, x + dx + 3, 38, 3), c: red, shade: 2, rim: 1.6 }))
  return figure([
    { d: under, c: [tarred[1], tarred[2], '#4A3448', tarred[3]], shade: 4, rim: 2 },
    { d: beam, c: tarred, shade: 5, rim: 4, on: stroke(joints, tarred[3], 2.4) + stroke(grain, tarred[2], 2) },
    [0, 1].map((i) => lashing(i * LONG + LONG - 14)), lashing(14),
  ])
}

/** Broken lengths of beam, with a lashing on every other one. */
const splinters = frames([[-25, 22], [-20, 25], [-24, 18], [-18, 24]], ([from, to], i) =>
  figure([
    { d: soft([[from, -11], [to, -12], [to - 7, -4, 1], [to + 2, 1, 1], [to - 6, 11], [from + 4, 11], [from + 8, 3, 1], [from - 1, -3, 1]], 3), c: tarred, shade: 4, rim: 3 },
    i % 2 ? { d: box(-4, -13, 3, 13, 3), c: red, shade: 2, rim: 1.6 } : [],
  ], { out: 2 }))

export const pictures = {
  bridge: { box: [-20, -6, WHOLE + 34, 50], slice: [80, 0, 74, 0], fits: [0, 0, WHOLE, 40], frames: still(bridge()) },
  bridgePieces: { box: [-32, -18, 64, 36], frames: splinters },
  bridgeChest: { box: [-56, -56, 112, 112], frames: still(chest()) },
  bridgeChestPieces: { box: [-32, -18, 64, 36], frames: splinters },
}
