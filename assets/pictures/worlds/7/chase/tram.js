// The tram that flees, too: people behind its lit windows, a wet roof to run on. Origin in the middle of the roof.
import { circle, figure, frames, path, soft, stroke } from '#kit/lib.js'
import { halo, n } from '#kit/night.js'

const paint = ['#F2A66A', '#9A5472', '#683A6C', '#1E1238']
const bar = (x, y, w, h, r = 2) => soft([[x - w / 2, y], [x + w / 2, y], [x + w / 2, y + h], [x - w / 2, y + h]], r)

/** One window, as wide as it and its frame; somebody sits behind it and nods with the rails. */
function pane(x, nod, head) {
  const glass = bar(x, 8, 56, 30, 5)
  const who = circle(x + head, 26 + nod, 7) + soft([[x + head - 12, 38], [x + head - 9, 33 + nod], [x + head + 9, 33 + nod], [x + head + 12, 38]], 3)
  return path(bar(x, 4, 66, 38, 8), '#FFB84E', 'opacity=".24"') + path(glass, n.window[1]) + path(who, '#7B4A62') + stroke(glass, n.window[3], 2.4)
}

function tram(nod, i) {
  const body = soft([[-118, -8], [118, -8], [122, 30], [116, 54], [-116, 54], [-122, 30]], 6)
  const wheel = (x) => ({ d: circle(x, 58, 11), c: n.steel, shade: 4, rim: 2, on: stroke(`M${x - 6} 58H${x + 6}M${x} 52V64`, n.steel[3], 2, `transform="rotate(${i * 22} ${x} 58)"`) })
  const eye = (x) => halo(x, 44, 17, '#FFD27A', 0.3) + path(circle(x, 44, 5), '#FFF6D6')
  return (
    figure([
      wheel(-72), wheel(72),
      { d: body, c: paint, shade: 6, rim: 0, on: path('M-117 45H117V49H-117Z', '#F2C07C') + pane(-80, nod, 8) + pane(0, -nod, -9) + pane(80, nod, -4) },
      { d: soft([[-126, -15, 3], [126, -15, 3], [123, -4, 3], [-123, -4, 3]], 3), c: n.coping, shade: 3, rim: 2.6 },
    ]) + eye(-114) + eye(114)
  )
}

export const pictures = {
  tram: { box: [-134, -20, 268, 94], slice: [94, 0, 94, 0], fits: [-126, -15, 126, 9], frames: frames([0, 1, 0, -1], tram) },
}
