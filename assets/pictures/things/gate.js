// The goal of a level.
import { circle, common, curve, figure, frames, path, soft, stroke, turn } from '#kit/lib.js'
import { c } from '#kit/palette.js'

function gate(i) {
  // Home: a doorway in the shape of the plate, full of light, under a lit lamp. Origin in the middle, floor at +95.
  const F = 95
  const home = (w, top, slope = 0.86) => `M${-w} ${F}V${top}L0 ${top - w * slope}L${w} ${top}V${F}Z`
  const glow = [1, 0.9, 1.05, 0.94][i]
  const wave = [0, 3, 1, -3][i]
  const air = `M-140 -140H140V${F}H-140Z`
  const post = (x) => ({ d: soft([[x - 10, -24], [x + 10, -24], [x + 11, F], [x - 11, F]], 3), c: c.stone, shade: 5, rim: 3.4, on: stroke(`M${x - 10} 2H${x + 2}M${x - 1} 30H${x + 11}M${x - 11} 58H${x + 1}M${x + 2} 76H${x + 11}`, c.stone[2], 2.4) })
  const leaf = (s) => turn([{ d: soft([[-41, -22], [-27, -22], [-27, 84], [-41, F]], 1.5), c: c.teal, shade: 3, rim: s > 0 ? 2.6 : 0, on: stroke('M-41 0L-27 2M-41 70L-27 64', c.gold[1], 4.4) }], { sx: s })
  const roof = soft([[-74, -12], [-74, -27], [0, -91], [74, -27], [74, -12], [66, -8], [0, -64], [-66, -8]], 5)
  const tiles = stroke('M-58 -36l9 14M-42 -50l9 14M-26 -64l9 14M58 -36l-9 14M42 -50l-9 14M26 -64l-9 14', c.teal[2], 2.6)
  const flag = curve([[1, -122, 'c'], [16, -124 + wave], [32, -115 - wave, 'c'], [18, -108 + wave], [1, -105, 'c']])
  const lamp = [
    { d: soft([[-9, -38], [9, -38], [7, -17], [-7, -17]], 3), c: ['#FFFFFF', '#FFF6CE', '#FFD968', c.gold[3]], shade: 3, rim: 0 },
    { d: soft([[-12, -36], [-6, -44], [6, -44], [12, -36]], 2), c: c.gold, shade: 2, rim: 2 },
    { d: soft([[-9, -18], [9, -18], [6, -13], [-6, -13]], 2), c: c.gold, shade: 2, rim: 0 },
  ]
  return (
    path(common(circle(0, 0, 124 * glow, 118 * glow), air), '#FFF1B8', 'opacity=".24"') + path(common(circle(0, 4, 96 * glow, 94 * glow), air), '#FFF1B8', 'opacity=".34"') +
    figure([
      { d: `M-1.4 -122V-86H1.4V-122Z`, c: c.wood, flat: true },
      { d: flag, c: c.gold, shade: 3, rim: 2.4 },
      { d: home(44, -20), c: ['#FFFFFF', '#FFE69A', '#FFE69A', c.gold[3]], flat: true, on: path(home(30, -12), '#FFF2C2') + path(home(17, 6), '#FFFDF0') },
      leaf(1), leaf(-1), post(-51), post(51),
      { d: roof, c: c.teal, shade: 5, rim: 4.4, on: tiles },
      { svg: path(soft([[-36, 92.6], [36, 92.6], [52, 100], [-52, 100]], 1.5), '#FFF5CC') + stroke('M0 -62V-44', c.gold[3], 3) + path(circle(0, -28, 25 * glow), '#FFF3B8', 'opacity=".55"') }, lamp,
    ])
  )
}

export const pictures = {
  ENTER: { box: [-130, -130, 260, 230], frames: frames([0, 1, 2, 3], gate) },
}
