// The funicular's car, on whose roof the player can stand.
import { circle, figure, frames, path, soft, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'

/** Two passengers who have waited long enough. wave: how high one of them holds a hand. */
function car(wave) {
  const body = soft([[-74, 14], [74, 14], [70, 62], [-66, 62]], 8)
  const panes = [-58, -18, 22].map((x) => path(soft([[x, 22], [x + 34, 22], [x + 34, 45], [x, 45]], 3), n.window[0])).join('')
  const people = path(`${circle(-40, 35, 6.5)}M-50 45Q-40 37 -30 45Z${circle(2, 36, 6)}M-7 45Q2 38 11 45Z`, n.window[3]) + stroke(`M8 43L13 ${35 - wave}`, n.window[3], 3.4)
  return (
    halo(0, 38, 96, '#FFB23A', 0.12) +
    figure([
      [-46, 46].map((x) => ({ d: circle(x, 64, 8), c: n.steel, shade: 3, rim: 2 })),
      { d: body, c: ['#FFC0A8', '#D8607E', '#A2406E', '#3A1444'], shade: 6, rim: 5, on: panes + people },
      { d: soft([[-80, 0], [80, 0], [80, 13], [-80, 13]], 4), c: n.steel, shade: 4, rim: 4 },
    ])
  )
}

export const pictures = {
  car: { box: [-100, -62, 200, 200], slice: [0, 0, 0, 0], fits: [-80, 0, 80, 24], frames: frames([0, 3, 6, 3], car) },
}
