// The ball that Brinco throws.
import { circle, figure, frames, group, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'

/** The ball, drawn at 200 px: rules shrink it. */
function ball(r) {
  let seam = ''
  for (const s of [-1, 1]) {
    seam += `M${s * 54} -62Q${s * 4} 0 ${s * 54} 62`
    for (const [x, y, a] of [[42, -42, 0.5], [32, -16, 0.15], [32, 16, -0.15], [42, 42, -0.5]]) seam += `M${s * (x - 13)} ${y - 5 - a * 20}L${s * x} ${y}L${s * (x + 13)} ${y - 9 - a * 6}`
  }
  return figure([{ d: circle(0, 0, 88), c: c.ball, shade: 22, rim: 0, on: group(stroke(seam, '#E2463C', 10), { r }) }], { out: 9, inner: 9 })
}
export const balls = frames([0, 45, 90, 135], ball)

export const pictures = {
  BaseballBall: { box: [-100, -100, 200, 200], density: 0.25, frames: balls },
}
