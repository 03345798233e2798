// The green mountains above a sea of mist: sky, far peaks, a castle on its crag, near pines.
// Layers 2 to 4 repeat every 1280 px. No lines, pale tones: nothing here is mistaken for ground.
import { crag, mountain, pine, sea, svg, W, wood, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, heap, move, path, soft, stroke } from '#kit/lib.js'

const sun = [262, 178]
function sky() {
  const defs =
    `<linearGradient id="sky" gradientUnits="userSpaceOnUse" x1="1180" y1="-60" x2="330" y2="600"><stop offset="0" stop-color="#4F97BA"/><stop offset=".26" stop-color="#7DBACB"/><stop offset=".5" stop-color="#BCDDD8"/><stop offset=".72" stop-color="#F8EBC6"/><stop offset="1" stop-color="#FFDDA6"/></linearGradient>` +
    `<radialGradient id="glow"><stop offset="0" stop-color="#FFF8DC"/><stop offset=".12" stop-color="#FFF2C8" stop-opacity=".9"/><stop offset=".4" stop-color="#FFEDBE" stop-opacity=".42"/><stop offset="1" stop-color="#FFEDBE" stop-opacity="0"/></radialGradient>`
  const tones = ['#FFFDF0', '#E3ECE0', '#F4F0DA']
  const bird = (x, y, s) => stroke(`M${x - 7 * s} ${y - 2 * s}Q${x - 3 * s} ${y - 4 * s} ${x} ${y}Q${x + 3 * s} ${y - 4 * s} ${x + 7 * s} ${y - 1.4 * s}`, '#7FA6AE', 2 * s)
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#sky)') +
      path(circle(...sun, 520), 'url(#glow)') +
      path(circle(...sun, 74), '#FFF9E0', 'opacity=".6"') + path(circle(...sun, 48), '#FFFFFA') +
      heap([[1120, 176, 58], [1196, 168, 50], [1052, 214, 52], [1268, 214, 62], [1160, 222, 70], [992, 262, 46], [1080, 272, 62], [1230, 286, 74], [940, 312, 44], [1012, 326, 60], [1130, 342, 80], [1290, 356, 80], [900, 366, 50], [962, 372, 56], [1020, 410, 84], [1210, 430, 110], [850, 430, 74], [950, 470, 90], [1090, 490, 110], [1280, 500, 110]], tones, 170, 400) +
      heap([[470, 372, 34], [520, 352, 40], [572, 372, 36], [430, 396, 34], [500, 404, 50], [610, 402, 44], [560, 420, 50]], ['#FFFBE4', '#F6EED2', '#FAEFCF'], 340, 420, 4) +
      bird(700, 196, 1.1) + bird(728, 182, 0.9) + bird(752, 200, 0.8) + bird(676, 176, 0.7),
    defs,
  )
}

function peaks() {
  const back = { lit: '#E6EBD6', dark: '#C6DAD8', mid: '#D5E2D6', snow: '#FFFDF0', cold: '#DCE9E6' }
  const front = { lit: '#D9E2C6', dark: '#A3C3CB', mid: '#BED3CD', snow: '#FFFDEE', cold: '#C7DDE2' }
  const list = [
    { x: 90, y: 330, left: 190, right: 190, lean: 26, seed: 3, tones: back, snow: 0.3 },
    { x: 486, y: 350, left: 170, right: 200, lean: 20, seed: 5, tones: back, snow: 0.26 },
    { x: 1140, y: 300, left: 210, right: 230, lean: 34, seed: 9, tones: back, snow: 0.3 },
    { x: 868, y: 150, left: 330, right: 250, lean: 90, seed: 2, tones: front, snow: 0.36, ribs: 8 },
    { x: 1262, y: 356, left: 220, right: 210, lean: 40, seed: 8, tones: front, snow: 0.24 },
    { x: 330, y: 420, left: 200, right: 170, lean: 30, seed: 6, tones: front, snow: 0.14 },
  ]
  const s = list.map((m) => wrap(m.x, Math.max(m.left, m.right) + 60, (x) => mountain({ ...m, x }))).join('')
  return svg(s + sea(548, 52, 14, '#FFFCEA', ['#EBEEDB', '#F2F1DC', '#F8F4DF']))
}

function castle(x, y) {
  const [lit, wall, roof, sunny, warm] = ['#E6EACB', '#A4C2BE', '#7FA9AE', '#BFD3C0', '#FFF1BC']
  const tower = (dx, w, top, foot, cone) => {
    const a = x + dx
    const t = y - top
    const body = soft([[a - w / 2, t], [a + w / 2, t], [a + w / 2, y + foot], [a - w / 2, y + foot]], 0.5)
    const cap = curve([[a - w / 2 - 5, t + 2, 'c'], [a - w * 0.22, t - cone * 0.4], [a + 1, t - cone, 'c'], [a + w * 0.24, t - cone * 0.4], [a + w / 2 + 5, t + 2, 'c'], [a, t + 4]])
    return path(body, wall) + path(common(body, `M${a - w} ${t - 5}H${a - w * 0.12}V${y + 90}H${a - w}Z`), lit) + path(common(body, `M${a - w} ${t}H${a + w}V${t + 6}H${a - w}Z`), roof, 'opacity=".5"') + path(cap, roof) + path(common(cap, `M${a - w * 2} ${t - cone}H${a + 1}L${a - w * 0.1} ${t + 9}H${a - w * 2}Z`), sunny)
  }
  const block = (dx, w, top, foot) => {
    const a = x + dx
    const t = y - top
    let teeth = ''
    for (let i = 0; i * 9 + 5 <= w; i++) teeth += `M${a + i * 9} ${t - 5}h5v7h-5Z`
    return path(`M${a} ${t}h${w}v${top + foot}h${-w}Z${teeth}`, wall) + path(`M${a} ${t}h${w * 0.24}v${top + foot}h${-w * 0.24}Z`, lit)
  }
  const flag = (dx, top) => stroke(`M${x + dx} ${y - top}v-15`, roof, 1.8) + path(`M${x + dx} ${y - top - 15}q8 -3 15 1.6q-6 1.2 -7 5.4q-4 -1.4 -8 0Z`, '#F2C777')
  const window = (dx, top, s = 1) => path(soft([[x + dx - 2 * s, y - top], [x + dx + 2 * s, y - top], [x + dx + 2 * s, y - top + 8 * s], [x + dx - 2 * s, y - top + 8 * s]], 1.8), warm)
  return (
    tower(-6, 30, 126, 10, 56) + flag(-5, 182) + tower(-44, 20, 76, 16, 38) + tower(30, 17, 92, 0, 34) + block(-40, 92, 50, 22) + tower(56, 24, 80, 22, 42) + flag(57, 122) +
    tower(-62, 18, 42, 26, 30) + tower(82, 15, 34, 30, 24) + block(-14, 34, 32, 20) +
    window(-2, 108, 1.2) + window(-2, 78, 1.2) + window(60, 60) + window(-40, 56) + window(33, 74) + path(`M${x - 6} ${y + 6}v-15a8 8 0 0 1 16 0v15Z`, warm)
  )
}

function middle() {
  const rock = ['#CADAB4', '#8AB2AF', '#A5C4B3', '#EAEFC6']
  const fall = (x, y, foot) => {
    const d = curve([[x, y, 'c'], [x + 13, y, 'c'], [x + 15, y + 70], [x + 22, foot, 'c'], [x - 4, foot, 'c'], [x + 2, y + 70]])
    return path(d, '#F4F8EA') + path(common(d, move(d, { x: 7 })), '#D5E6DF')
  }
  /** A horn of rock with pines climbing its sunny side. */
  const horn = (x, y, left, right, seed, tones, dark, lit, size) => {
    const r = dice(seed + 40)
    const trees = (top) => {
      let out = ''
      for (let a = x - 14; a > x - left * 0.86; a -= size * r(0.26, 0.44)) out += pine(a, top(a) + size * 0.2, size * r(0.75, 1.15), Math.floor(r(0, 999)), dark, lit)
      return out
    }
    return mountain({ x, y, left, right, lean: 26, hook: 22, base: 680, seed, tones, snow: 0, ribs: 4, trees })
  }
  const pale = { lit: '#DDE6CA', dark: '#AECBC6', mid: '#C5D8C8' }
  const near = { lit: '#CDDCB6', dark: '#8FB6B1', mid: '#AAC8B6' }
  let s =
    wrap(258, 260, (x) => horn(x, 440, 110, 70, 3, pale, '#A8C8BE', '#E2EACB', 42)) +
    wrap(1040, 260, (x) => horn(x, 408, 130, 90, 5, pale, '#A8C8BE', '#E2EACB', 46)) +
    wrap(1180, 260, (x) => horn(x, 470, 110, 80, 7, pale, '#A8C8BE', '#E2EACB', 44))
  s += sea(590, 44, 11, '#FFFDEE', ['#EEF1DD'])
  s += wrap(530, 360, (x) => {
    const base = crag(x, 402, 96, 680, 2, rock)
    const pines = [[-112, 44, 1], [-128, 58, 2], [-146, 46, 4], [-164, 56, 5], [-186, 42, 7], [-206, 50, 8], [108, 34, 9]]
    return pines.map(([dx, h, seed]) => pine(x + dx, base.climb(x + dx) + 9, h, seed, '#8FB7AC', '#D6E1BC')).join('') + castle(x, 402) + base.svg + fall(x + 60, 413, 660)
  })
  s += wrap(806, 200, (x) => horn(x, 500, 110, 70, 8, near, '#8AB4A6', '#CFDFB4', 58))
  s += wrap(70, 300, (x) => horn(x, 456, 150, 90, 4, near, '#8AB4A6', '#CFDFB4', 66))
  return svg(s + sea(632, 48, 7, '#FFFDEE', ['#E6EFDC', '#EFF3DE']))
}

function near() {
  // Pines out of the mist, close enough to see the sun on every branch.
  const list = [[-70, 236, 3], [-24, 306, 12], [34, 250, 5], [82, 186, 8], [124, 130, 2], [1010, 116, 4], [1048, 190, 9], [1102, 266, 15], [1158, 204, 7], [420, 90, 6], [450, 130, 13], [484, 84, 16], [746, 70, 17], [770, 104, 18]]
  return svg(wood(() => 668, list, '#8ABA9F', '#CFE3AC') + sea(656, 54, 25, '#FFFEF4', ['#D9E8D2', '#E7F0DA']))
}

/** Fixed to the screen, over the layers and behind the play: the sun's haze and its beams. */
function light() {
  const [x, y] = sun
  const beam = (a, b, o) => {
    const p = (deg, r) => `${(x + Math.cos((deg * Math.PI) / 180) * r).toFixed(0)} ${(y + Math.sin((deg * Math.PI) / 180) * r).toFixed(0)}`
    return path(`M${p(a, 60)}L${p(a, 1200)}L${p(b, 1200)}L${p(b, 60)}Z`, 'url(#beam)', `opacity="${o}"`)
  }
  const defs =
    `<radialGradient id="haze" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="620"><stop offset="0" stop-color="#FFF3D0" stop-opacity=".4"/><stop offset=".45" stop-color="#FFEDC2" stop-opacity=".2"/><stop offset="1" stop-color="#FFEDC2" stop-opacity="0"/></radialGradient>` +
    `<radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="900"><stop offset="0" stop-color="#FFFBE2" stop-opacity=".5"/><stop offset="1" stop-color="#FFFBE2" stop-opacity="0"/></radialGradient>`
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + path(circle(x, y, 38), '#FFFFFA') + beam(16, 25, 0.5) + beam(33, 48, 0.55) + beam(60, 70, 0.45), defs)
}

export const layers = [
  { svg: sky(), speed: 0, quality: 90 },
  { svg: peaks(), speed: 0.1 },
  { svg: middle(), speed: 0.25 },
  { svg: near(), speed: 0.45 },
  { svg: light(), speed: 0, density: 0.25, quality: 85 },
]
