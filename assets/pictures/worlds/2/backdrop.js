// The fire caves: a smithy of giants, drowned in what it melted. The light comes from below.
// Layers 2 to 4 repeat every 1280 px. No lines, and the hot tones are pale: only fire that hurts is bright.
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, limb, minus, move, path, soft, union } from '#kit/lib.js'

const lake = 500
/** A layer's rock: dim above, lost in the glow below. */
export const rock = (id, stops) =>
  `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="720">${stops.map(([at, colour]) => `<stop offset="${at}" stop-color="${colour}"/>`).join('')}</linearGradient>`
/** Light on the lower sides of a shape: the lower they are, the brighter. */
export const lit = (d, reach, opacity = 1) => path(edge(d, -reach * 0.4, -reach), 'url(#lit)', `opacity="${opacity}"`)
export const from =
  `<linearGradient id="lit" gradientUnits="userSpaceOnUse" x1="0" y1="0" x2="0" y2="720"><stop offset="0" stop-color="#B5707A" stop-opacity=".1"/><stop offset=".2" stop-color="#C98478" stop-opacity=".34"/><stop offset=".42" stop-color="#F2B58C" stop-opacity=".62"/><stop offset=".62" stop-color="#FFE3B6" stop-opacity=".78"/><stop offset="1" stop-color="#FFE9C4" stop-opacity=".7"/></linearGradient>`
const dim = (d, opacity = 0.16, colour = '#3B3450') => path(d, colour, `opacity="${opacity}"`)
/** A stroke of the brush, pointed at both ends. */
const brush = (x, y, dx, dy, w) => limb([[x, y], [x + dx * 0.6, y + dy * 0.45], [x + dx, y + dy]], [0.6, w, w * 0.6, 0.6], 9)
const ripple = (x, y, w, h = w * 0.05) => curve([[x - w, y, 'c'], [x - w * 0.2, y - h], [x + w, y + h * 0.4, 'c'], [x + w * 0.1, y + h]])
const box = (x0, y0, x1, y1, r) => soft([[x0, y0], [x1, y0], [x1, y1], [x0, y1]], r)

function vault() {
  const defs =
    rock('sky', [[0, '#62526F'], [0.2, '#8A6078'], [0.42, '#D98873'], [0.6, '#FFB882'], [0.69, '#FFE3B0'], [0.76, '#FFBC88'], [1, '#F0886A']]) +
    `<radialGradient id="far" gradientUnits="userSpaceOnUse" cx="690" cy="${lake}" r="520"><stop offset="0" stop-color="#FFF8DE"/><stop offset=".3" stop-color="#FFEBC2" stop-opacity=".6"/><stop offset="1" stop-color="#FFD7A0" stop-opacity="0"/></radialGradient>`
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#sky)') + path(`M0 0h${W}v720H0Z`, 'url(#far)'), defs)
}

/** A wall of pillars [x, half their width, where the arches spring], all arches leaning the same way. */
function arcade(pillars, foot, rise) {
  const all = [...pillars, [pillars[0][0] + W, ...pillars[0].slice(1)]]
  const gaps = all.slice(0, -1).map(([x, w, top], i) => {
    const [x2, w2] = all[i + 1]
    const mid = (x + x2) / 2 + 14
    const apex = top - rise + (i % 2) * 18
    return curve([[x + w * 1.9, foot + 30, 'c'], [x + w * 1.12, foot - 70], [x + w * 0.8, 350], [x + w * 1.2, top + 44], [mid - (x2 - x) * 0.12, apex + 10], [mid + 10, apex], [x2 - w2 * 1.5, top + 40], [x2 - w2 * 0.9, 340], [x2 - w2 * 1.2, foot - 60], [x2 - w2 * 2, foot + 30, 'c']])
  })
  const open = [...gaps, ...gaps.map((d) => move(d, { x: -W }))].reduce((a, b) => union(a, b))
  return minus(`M-40 -20H${W + 40}V${foot + 6}H-40Z`, open)
}

/** The hall: pillars of basalt without end, their feet in the melt. */
function hall() {
  const defs = rock('wall', [[0, '#4A4567'], [0.22, '#67516E'], [0.44, '#A66C6E'], [0.6, '#E39C7B'], [0.685, '#FFDDA9']]) + rock('deep', [[0, '#5C4E6D'], [0.22, '#816078'], [0.42, '#C98679'], [0.6, '#F7B88B'], [0.675, '#FFE2B0']])
  const back = arcade([[20, 24, 250], [215, 20, 220], [470, 24, 240], [736, 18, 220], [1010, 22, 230]], lake - 6, 40)
  const pillars = [[70, 46, 210], [360, 34, 150], [560, 26, 120], [880, 40, 190], [1130, 30, 150]]
  const whole = arcade(pillars, lake, 66)
  const r = dice(4)
  let s = path(back, 'url(#deep)') + lit(back, 4) + path(whole, 'url(#wall)') + lit(whole, 7)
  for (const [x, w, top] of pillars) {
    // each pillar is a bundle: folds that run down it, and broken shafts around its foot
    for (const [k, wide] of [[-0.5, 0.3], [0.02, 0.22], [0.5, 0.34]]) {
      const [from, way] = [top * r(0.2, 0.6), k * w * 0.5]
      s += wrap(x, 120, (a) => dim(common(whole, brush(a + k * w, from, way, 470 - from, w * wide)), 0.1))
    }
    for (const k of [-1.7, 1.8, -1.25, 1.3, -0.75, 0.85, -0.2, 0.35]) {
      const [at, wide, high] = [k * w, w * r(0.3, 0.36), Math.max(9, 58 - Math.abs(k) * 30) * r(0.85, 1.15)]
      s += wrap(x, 140, (a) => {
        const d = soft([[a + at - wide, lake + 5], [a + at - wide, lake - high + 1], [a + at - wide * 0.2, lake - high - 3], [a + at + wide, lake - high + 7], [a + at + wide, lake + 5]], 2)
        return path(d, 'url(#wall)') + dim(d, 0.07) + lit(d, 3.4, 0.7)
      })
    }
  }
  // the far shore, where the glow swallows every foot
  for (let x = 40; x < W; x += 118) s += wrap(x, 160, (a) => path(ripple(a, lake + 3 + (x % 3), 150, 8), '#FFE9C2', 'opacity=".8"'))
  for (let i = 0; i < 26; i++) {
    const [x, y, w] = [r(0, W), lake + 8 + r(0, 1) ** 1.6 * 150, r(26, 70)]
    s += wrap(x, 140, (a) => path(ripple(a, y, w * (1 + (y - lake) / 120)), i % 3 ? '#FFE9C4' : '#D98C7C', 'opacity=".55"'))
  }
  return svg(s, defs + from)
}

/** A raised arm: the last blow of the smith, and the anvil that waits for it. `lean`: how far the hammer has come down. */
export function smith(x, y, lean = 42) {
  const here = (d) => move(d, { x, y, s: 0.92 })
  const at = (d) => here(move(d, { y: -206, r: -lean }))
  const handle = at(box(-14, -250, 14, 96, 6))
  const pommel = at(box(-22, 84, 22, 114, 8))
  const head = at(soft([[-104, -304, 4], [66, -304, 10], [122, -272, 10], [122, -240, 10], [66, -208, 10], [-104, -208, 4]], 8))
  const face = at(box(-124, -312, -96, -200, 8))
  const arm = here(curve([[-24, -150, 'c'], [-34, -90], [-22, -30], [-26, 30, 'c'], [128, 30, 'c'], [116, -40], [92, -110], [58, -160, 'c']]))
  const cuff = here(curve([[-44, -88, 'c'], [20, -100], [100, -104, 'c'], [116, -56, 'c'], [40, -46], [-42, -34, 'c']]))
  const palm = at(curve([[-44, -40], [-10, -52], [38, -46], [54, -10], [50, 36], [20, 58], [-30, 56], [-50, 20]]))
  const finger = (i) => at(move(box(-46, -14, 42, 14, 13), { x: -20 + i * 3, y: -34 + i * 26, r: 4 }))
  const thumb = at(limb([[56, 20], [40, -16], [0, -40]], [40, 36, 28], 8))
  const part = (d, k = 5) => path(d, 'url(#stone)') + lit(d, k)
  return (
    [[handle], [pommel], [head, 9], [face, 7], [arm, 9], [cuff, 7], [palm, 6], ...[0, 1, 2, 3].map((i) => [finger(i), 5]), [thumb, 5]].map(([d, k]) => part(d, k)).join('') +
    path(at([[-84, -76], [52, 60]].map(([a, b]) => box(a, -300, b, -212, 2)).join('') + [-52, -26, 0, 26].map((a) => soft([[a - 9, -256, 1], [a, -276, 1], [a + 9, -256, 1], [a, -236, 1]], 1)).join('')), '#C98A80', 'opacity=".22"') +
    path([[-22, -64], [12, -70], [46, -74], [80, -76]].map(([a, b]) => here(circle(a, b, 6))).join(''), 'url(#lit)')
  )
}

/** Its horn to the left, its waist in the melt. */
export function anvil(x, y, people = true) {
  const here = (d) => move(d, { x, y })
  const top = here(curve([[-190, -118, 'c'], [-120, -128], [-84, -134, 'c'], [128, -140, 'c'], [132, -104, 'c'], [60, -92], [-60, -86], [-100, -92], [-150, -104]]))
  const body = here(curve([[-66, -96, 'c'], [80, -104, 'c'], [62, -70], [58, -40], [92, -10], [112, 20, 'c'], [-112, 20, 'c'], [-88, -10], [-46, -42], [-46, -70]]))
  // People have moved in: a hut, a ladder down to the melt, light in the windows.
  const rungs = Array.from({ length: 13 }, (_, i) => here(box(37, -96 + i * 9, 47, -94 + i * 9, 0.5))).join('')
  const hut = here(soft([[-42, -133], [-42, -157], [-48, -156], [-26, -175], [-4, -158], [-9, -158], [-9, -134]], 1) + box(-18, -181, -12, -163, 1))
  const lights = here(box(-36, -151, -30, -142, 1) + box(-22, -152, -16, -143, 1) + circle(-98, -140, 2.6) + circle(42, -146, 2.6))
  const iron = [body, top].map((d) => path(d, 'url(#stone)') + lit(d, 7)).join('')
  if (!people) return iron
  return iron + path(hut + here(box(-99, -139, -97, -126, 0) + box(41, -145, 43, -132, 0)), '#6E4C60') + path(here(box(36, -104, 38, 18, 0) + box(46, -104, 48, 18, 0)) + rungs, '#7C5566') + path(lights, '#FFF3CF')
}

/** Links as large as a house, [x, y] the upper end; they hang a little askew. */
export function chain(x, y, count, s, fill, bend = 0) {
  let out = ''
  for (let i = 0; i < count; i++) {
    const at = { x: x + bend * i * i, y: y + i * 36 * s, r: -bend * i * 3, s }
    const d = i % 2 ? box(-6, -8, 6, 44, 6) : minus(box(-17, -8, 17, 44, 17), box(-7, 3, 7, 33, 7))
    out += path(move(d, at), fill) + lit(move(d, at), 4 * s)
  }
  return out
}

/** A crucible that still pours. */
function crucible(x, y) {
  const here = (d) => move(d, { x, y, r: -24 })
  const pot = here(curve([[-62, -40, 'c'], [62, -40, 'c'], [58, 14], [34, 52], [0, 62], [-34, 52], [-58, 14]]))
  const lip = here(soft([[-80, -52], [72, -52], [72, -34], [-64, -34]], 7))
  const bow = here(minus(circle(0, -42, 72, 84), union(circle(0, -42, 60, 72), 'M-90 -42H90V60H-90Z')))
  const [px, py] = [x - 88, y - 12]
  const pour = curve([[px - 9, py, 'c'], [px + 14, py - 8, 'c'], [px + 3, py + 40], [px + 3, lake + 50, 'c'], [px - 11, lake + 50, 'c'], [px - 9, py + 46]])
  return (
    chain(x - 34, -30, Math.round((y - 90) / 30), 0.85, 'url(#stone)') +
    path(pour, '#FFF3D2') + path(common(pour, move(pour, { x: 6 })), '#FFDDA4') + path(circle(px - 3, lake + 50, 46, 9), '#FFF3D2', 'opacity=".8"') +
    [bow, pot, lip].map((d) => path(d, 'url(#stone)') + lit(d, 7)).join('')
  )
}

/** What stands in the hall: dark above, lost in the glow below. */
export const stone = rock('stone', [[0, '#2F2E4E'], [0.28, '#463A58'], [0.5, '#7A5063'], [0.66, '#BE7C70'], [0.78, '#F4B98E']])
/** The same farther away. */
export const farStone = rock('stone', [[0, '#433E62'], [0.28, '#5A4A68'], [0.5, '#8A6170'], [0.66, '#C88A7A'], [0.78, '#F4B98E']])

/** Wider than any view: nobody sees two smiths at once. */
const WIDE = 1920

/** `isHere` is false for backdrops in which the smith stands closer. */
export function smithy(isHere = true) {
  /** The melt is brightest where something stands in it. */
  const ring = (x, y, w) => path(circle(x, y, w, w * 0.075), '#FFF3D6', 'opacity=".85"')
  if (!isHere) return svg(wrap(1130, 140, (x) => crucible(x, 250)), stone + from)
  const put = (x, reach, draw) => wrap(x, reach, draw, WIDE)
  const pots = put(1130, 140, (x) => crucible(x, 250)) + put(1640, 140, (x) => crucible(x, 190))
  const list = pots + put(476, 260, (x) => anvil(x, 556) + ring(x, 572, 150)) + put(760, 360, (x) => smith(x, 560) + ring(x + 46, 584, 104))
  return svg(list, stone + from, WIDE)
}

/** Chains, pipes and broken pillars close by. */
function near() {
  const defs = rock('close', [[0, '#2F2F4A'], [0.3, '#443C57'], [0.6, '#6A4F62'], [0.78, '#A06F6E'], [0.97, '#DD9D83']])
  const stump = (x, y, w, seed) => {
    const r = dice(seed)
    let s = ''
    for (let i = -2; i <= 2; i++) {
      const top = y + Math.abs(i + 0.4) ** 1.7 * 26 + r(-12, 12)
      const d = soft([[x + (i - 0.5) * w, top + 5], [x + (i - 0.1) * w, top], [x + (i + 0.5) * w, top + 4], [x + (i + 0.62) * w, 740], [x + (i - 0.62) * w, 740]], 3)
      s += path(d, 'url(#close)') + path(common(d, `M${x + (i + 0.14) * w} 0H${x + (i + 2) * w}V740H${x + (i + 0.2) * w}Z`), '#FFD9AE', 'opacity=".12"')
    }
    return s
  }
  let s = wrap(60, 60, (x) => chain(x, -64, 5, 1.25, 'url(#close)', 0.5)) + wrap(138, 60, (x) => chain(x, -58, 3, 1.25, 'url(#close)', -0.6))
  s += wrap(40, 200, (x) => stump(x, 540, 34, 3)) + wrap(930, 200, (x) => stump(x, 580, 30, 6))
  return svg(s, defs + from)
}

/** Fixed to the screen, over the layers and behind the play: haze that rises, and a few sparks in it. */
function haze() {
  const defs = '<linearGradient id="haze" x1="0" y1="0" x2="0" y2="1"><stop offset=".42" stop-color="#FFC890" stop-opacity="0"/><stop offset=".78" stop-color="#FFD6A2" stop-opacity=".32"/><stop offset="1" stop-color="#FFB078" stop-opacity=".34"/></linearGradient><linearGradient id="shaft" x1="0" y1="1" x2="0" y2="0"><stop offset=".1" stop-color="#FFE9C4" stop-opacity=".26"/><stop offset="1" stop-color="#FFE9C4" stop-opacity="0"/></linearGradient>'
  const shaft = (x, w, lean, high) => path(`M${x} 720H${x + w}L${x + w * 1.5 + lean} ${720 - high}H${x - w * 0.4 + lean}Z`, 'url(#shaft)')
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + shaft(250, 90, 60, 400) + shaft(620, 150, 80, 440) + shaft(1040, 70, 50, 360), defs)
}

export const layers = [
  { svg: vault(), speed: 0, quality: 90 },
  { svg: hall(), speed: 0.1 },
  { svg: smithy(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
  { svg: haze(), speed: 0, density: 0.25, quality: 85 },
]
