// The title's own pictures: its buttons, and "Brinco" in letters of its own: fat and round, hopping, the dot of the i a ball that has just bounced.
import { circle, curve, edge, group, minus, move, path, soft, still, stroke, union } from '#kit/lib.js'
import { c } from '#kit/palette.js'

// Baseline at 0, x-height 152, capital 216.
const glyphs = {
  B: [minus('M-2 -194C-4 -208 4 -216 20 -216L80 -217C132 -218 156 -194 156 -160C156 -138 146 -122 130 -113C154 -103 167 -84 167 -58C167 -20 138 1 88 1L24 2C8 2 0 -6 0 -20Z',
    union('M62 -172L80 -173C95 -173 102 -166 102 -155C102 -143 94 -136 80 -136L62 -136Z', 'M63 -88L86 -88C102 -88 110 -80 110 -67C110 -53 101 -45 86 -45L63 -45Z')), 167],
  r: [union('M0 -132C0 -146 8 -152 22 -152L36 -152C50 -152 57 -146 57 -132L59 -20C59 -6 52 1 38 1L22 1C8 1 2 -6 2 -20Z', 'M38 -84C42 -124 66 -157 102 -157C120 -157 127 -144 125 -124C123 -104 114 -98 98 -97C76 -96 62 -84 56 -50Z'), 124],
  i: ['M0 -132C0 -146 8 -152 22 -152L36 -152C50 -152 57 -146 57 -132L59 -20C59 -6 52 1 38 1L22 1C8 1 2 -6 2 -20Z', 59],
  n: [union('M0 -132C0 -146 8 -152 22 -152L36 -152C50 -152 57 -146 57 -132L59 -20C59 -6 52 1 38 1L22 1C8 1 2 -6 2 -20Z', 'M36 -90C44 -132 68 -157 98 -157C136 -157 154 -132 154 -94L155 -20C155 -6 148 1 134 1L118 1C104 1 97 -6 97 -20L96 -82C96 -96 90 -102 80 -102C67 -102 58 -92 57 -70Z'), 155],
  c: ['M128 -146C146 -136 148 -118 137 -104C127 -92 114 -92 102 -98C91 -104 82 -105 74 -101C62 -95 57 -87 57 -77C57 -59 69 -48 84 -48C92 -48 99 -51 106 -55C119 -62 133 -59 140 -47C148 -33 144 -20 129 -11C113 -2 97 3 79 3C32 3 0 -29 0 -76C0 -123 34 -158 81 -158C99 -158 114 -154 128 -146Z', 145],
  o: [minus(circle(78, -77, 78, 81), move(circle(0, 0, 22, 30), { x: 79, y: -79, r: 8 })), 156],
}
// Each letter's hop: [letter, gap before, lift, turn]
const hop = [['B', 0, 0, -6], ['r', 0, -14, 3], ['i', -4, 12, -2], ['n', 8, -4, 4], ['c', 4, -22, -5], ['o', 0, -6, 6]]

function logo() {
  let x = 0
  const letters = hop.map(([name, gap, lift, r]) => {
    const [d, width] = glyphs[name]
    x += gap
    const at = { x: x + width / 2, y: lift, r }
    x += width
    return { d: move(move(d, { x: -width / 2 }), at), at }
  })
  const dark = '#12394D'
  const depth = 14
  const solid = letters.map(({ d }) => `${d.split('Z')[0]}Z`)
  const far = (w) => solid.map((d) => [0, depth / 2, depth].map((y) => `<path d="${move(d, { y })}" fill="${dark}" stroke="${dark}" stroke-width="${w}" stroke-linejoin="round"/>`).join('')).join('')
  // The tail of a jersey's lettering, swung back under the word.
  const tail = curve([[x - 22, 24, 'c'], [x + 4, 16], [x + 36, -16, 'c'], [x + 28, 30], [x - 50, 62], [x - 280, 68], [190, 74], [22, 106, 'c'], [96, 62], [220, 40], [x - 280, 34], [x - 90, 36]])
  const i = letters[2].at
  const ball = { x: i.x + 2, y: i.y - 204 }
  const R = 34
  const seam = stroke('M-16 -24Q-2 0 -16 24M16 -24Q2 0 16 24', '#E2463C', 5) + stroke('M-17 -11l9 -3M-17 11l9 3M17 -11l-9 -3M17 11l-9 3', '#E2463C', 4)
  const one = ({ d }) =>
    path(move(d, { y: depth }), '#B9631D') + path(move(d, { y: depth * 0.5 }), '#B9631D') + stroke(d, dark, 11) +
    path(d, c.helmet[1]) + path(edge(d, -8, -11), c.helmet[2]) + path(edge(d, 6, 8), c.helmet[0])
  return {
    width: x,
    svg:
      [0, 6, 12].map((y) => stroke(move(tail, { y }), dark, 22)).join('') + far(26) + stroke(circle(ball.x, ball.y, R), dark, 22) +
      path(move(tail, { y: 8 }), c.teal[2]) + path(tail, c.teal[1]) + path(edge(tail, 5, 6), c.teal[0]) +
      letters.map(one).join('') +
      path(circle(ball.x, ball.y, R), c.ball[1]) + path(edge(circle(ball.x, ball.y, R), -8, -10), c.ball[2]) + group(seam, { ...ball, r: 24 }),
  }
}

// Menu buttons: gold for play, teal for the rest.
const button = (r, tones, icon) => stroke(circle(0, 0, r), tones[3], r * 0.2) + path(circle(0, 0, r), tones[1]) + path(edge(circle(0, 0, r), -r * 0.14, -r * 0.17), tones[2]) + path(edge(circle(0, 0, r), r * 0.08, r * 0.1), tones[0]) + icon
const buttons = {
  playbtn: button(60, c.gold, path(soft([[-17, -29], [35, 0], [-17, 29]], 8), c.gold[3])),
  tutorial: button(38, c.teal, path(soft([[-22, -13], [-3, -9], [-3, 17], [-22, 12]], 3) + soft([[22, -13], [3, -9], [3, 17], [22, 12]], 3), '#FFF6DC')),
  QUIT: button(38, c.teal, path(`M-14 19V-20H14V19H7V-13H-7V19Z`, '#FFF6DC') + path(soft([[-5, -11], [6, -7], [6, 24], [-5, 19]], 1), '#FFF6DC') + path(circle(2, 5, 1.9), c.teal[2])),
}

const word = logo()
const round = (svg) => ({ box: [-70, -70, 140, 140], frames: still(svg) })
export const pictures = {
  logo: { box: [-50, -280, word.width + 110, 420], frames: still(word.svg) },
  playbtn: round(buttons.playbtn),
  tutorial: round(buttons.tutorial),
  QUIT: round(buttons.QUIT),
}
