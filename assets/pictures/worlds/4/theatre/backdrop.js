// The paper theatre's own sky: sheet behind sheet, cut out and lit from behind. Nothing here was ever round.
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, dice, edge, group, minus, mix, path, soft, stroke } from '#kit/lib.js'
import { down, round } from '../backdrop.js'

const WIDE = 2 * W
/** A sheet with its shadow on the one behind it. */
const shadow = (d, x, y, more = 0.22) => group(path(d, '#2C2A72', `opacity="${more}"`), { x, y })

/** Clouds of paper around a light: the nearer, the darker. */
function sky() {
  const r = dice(3)
  const sheets = ['#BDECEC', '#93C9E4', '#7BA6DA', '#6A86CC', '#5A69BA', '#4B50A4']
  const hole = (reach) => {
    const count = 15
    return curve(Array.from({ length: count * 2 }, (_, i) => {
      const a = (i * Math.PI) / count
      const bump = i % 2 ? 1.07 : 0.96
      return i % 2 ? [640 + Math.cos(a) * reach * bump * r(0.96, 1.04), 330 + Math.sin(a) * reach * 0.62 * bump] : [640 + Math.cos(a) * reach * bump, 330 + Math.sin(a) * reach * 0.62 * bump, 'c']
    }))
  }
  const page = `M-40 -40H${W + 40}V760H-40Z`
  const star = (x, y, s, tilt) => {
    const d = soft(Array.from({ length: 10 }, (_, i) => [x + Math.sin((i * Math.PI) / 5 + tilt) * s * (i % 2 ? 0.5 : 1), y - Math.cos((i * Math.PI) / 5 + tilt) * s * (i % 2 ? 0.5 : 1)]), 1)
    return stroke(`M${x} -10V${y - s * 0.8}`, '#DCE8F6', 1.4, 'opacity=".6"') + shadow(d, 6, 8) + path(d, '#F4FBF6') + path(common(d, `M${x} 0H${x + 60}V720H${x}Z`), '#C9DFEA')
  }
  return svg(
    path(page, '#D3F6EE') + path(circle(640, 330, 330, 220), 'url(#lamp)') +
      sheets.map((fill, i) => {
        const sheet = minus(page, hole(250 + i * 104))
        return shadow(sheet, 7, 10) + path(sheet, fill) + path(edge(sheet, -2, -3), mix(fill, '#FFFFFF', 0.35))
      }).join('') +
      [[214, 150, 20, 0.2], [356, 92, 13, -0.2], [1042, 132, 18, 0.1], [930, 76, 12, 0.4], [1140, 236, 13, -0.3], [120, 262, 12, 0.5]].map((at) => star(...at)).join(''),
    round('lamp', [[0, '#F4FFF8', 1], [1, '#D3F6EE', 0]]),
  )
}

/** Cut in one piece and folded once: its right half lies in shade. */
const cutout = (d, x, [lit, dark]) => shadow(d, 8, 6, 0.16) + path(d, lit) + path(common(d, `M${x} -50H${x + 900}V760H${x}Z`), dark) + path(edge(d, 2, 3), '#F2FBFF')

function castle(x, y) {
  const battlement = (l, r, top, tooth = 15) => {
    const n = Math.round((r - l) / tooth / 2) * 2 - 1
    const w = (r - l) / n
    return Array.from({ length: n }, (_, i) => [[l + i * w, top + (i % 2 ? 12 : 0)], [l + (i + 1) * w, top + (i % 2 ? 12 : 0)]]).flat()
  }
  const tower = (l, r, top, peak) => soft([[l, y + 60], [l, top + 14], [l - 9, top + 8], [l - 13, top], [(l + r) / 2, top - peak], [r + 13, top], [r + 9, top + 8], [r, top + 14], [r, y + 60]], 0)
  const wall = soft([[x - 190, y + 60], ...battlement(x - 190, x + 190, y - 92), [x + 190, y + 60]], 0)
  const windows = [[x - 118, y - 176], [x - 118, y - 120], [x + 4, y - 262], [x + 4, y - 204], [x + 4, y - 146], [x + 122, y - 150], [x - 64, y - 50], [x + 68, y - 50]]
  const light = windows.map(([a, b]) => soft([[a - 9, b + 17], [a - 9, b - 6], [a, b - 18], [a + 9, b - 6], [a + 9, b + 17]], 2)).join('')
  const gate = curve([[x - 30, y + 60, 'c'], [x - 30, y - 10], [x, y - 46], [x + 30, y - 10], [x + 30, y + 60, 'c']])
  const flag = (a, b) => stroke(`M${a} ${b + 4}V${b - 40}`, '#8C9CCB', 3) + path(soft([[a, b - 40], [a + 36, b - 29], [a, b - 18]], 0), '#E6B4D4')
  const tones = ['#B4CDE8', '#92AED8']
  return (
    flag(x + 4, y - 396) + flag(x - 118, y - 292) + flag(x + 122, y - 262) +
    cutout(tower(x - 36, x + 44, y - 300, 96), x + 4, tones) + cutout(tower(x - 152, x - 84, y - 212, 80), x - 118, tones) + cutout(tower(x + 90, x + 154, y - 186, 76), x + 122, tones) +
    cutout(wall, x + 4, ['#C2D8EC', '#A0BADC']) + path(light + gate, '#F6FFF0') + path(edge(gate, -6, 0) + edge(light, -3, 0), '#CFE6E4')
  )
}
/** A fish as large as a ship, on its stick. */
function fish(x, y) {
  const body = curve([[x - 150, y + 6, 'c'], [x - 96, y - 54], [x, y - 70], [x + 90, y - 36], [x + 132, y - 6, 'c'], [x + 196, y - 60, 'c'], [x + 184, y], [x + 200, y + 56, 'c'], [x + 132, y + 10, 'c'], [x + 70, y + 48], [x - 30, y + 62], [x - 110, y + 40]])
  const scales = [0, 1, 2, 3].flatMap((i) => [-1, 0, 1].map((k) => `M${x - 50 + i * 38 - Math.abs(k) * 8} ${y - 16 + k * 26}q20 12 0 24`)).join('')
  return stroke(`M${x - 10} ${y + 40}L${x - 16} 620`, '#9FB4D8', 8) + cutout(body, x + 10, ['#D9C2E6', '#BBA4D8']) + stroke(scales, '#9E8CC8', 4) + path(circle(x - 98, y - 10, 13), '#F6FFF0') + path(circle(x - 101, y - 9, 5.5), '#6C6AB0')
}

/** Waves on slats, one behind the other; they repeat every 1280 px. */
function waves(y, step, rise, tones, curls = true) {
  return tones.map((fill, row) => {
    const top = y + row * 40
    const from = -step * (row % 2 ? 1.5 : 1)
    const points = []
    for (let x = from; x < W + step * 2; x += step) {
      points.push([x, top, 'c'], [x + step * 0.36, top - rise], [x + step * 0.74, top - rise * 0.96])
      if (curls) points.push([x + step * 0.9, top - rise * 0.3, 'c'], [x + step * 0.72, top - rise * 0.42], [x + step * 0.78, top - 2])
    }
    const d = curve([...points, [W + step * 2, 740, 'c'], [from, 740, 'c']])
    return shadow(d, 0, -7, 0.14) + path(d, fill) + path(edge(d, 2, 4), mix(fill, '#FFFFFF', 0.5))
  }).join('')
}

const set = svg(castle(760, 520) + wrap(1900, 260, (x) => fish(x, 392), WIDE), '', WIDE)
const surf = svg(waves(580, 128, 34, ['#A9C6E6', '#9DB6E0', '#A9BCE4']))
const hills = svg(waves(520, 320, 70, ['#A2BEE6', '#97B0E0'], false))
const front = svg(waves(640, 160, 44, ['#98A6DC', '#A3ADE0']))

/** Fixed to the screen, over all layers: the curtain, drawn to both sides, and light from the footlights. */
function house() {
  const side = (x, way) => {
    const d = curve([[x, -20, 'c'], [x + way * 150, -20, 'c'], [x + way * 128, 120], [x + way * 74, 260], [x + way * 30, 356], [x + way * 44, 480], [x + way * 62, 740, 'c'], [x, 740, 'c']])
    const folds = [0.2, 0.46, 0.74].map((k) => `M${x + way * 150 * k} -20Q${x + way * 140 * k} 220 ${x + way * 34 * k} 356Q${x + way * 56 * k} 520 ${x + way * 64 * k} 740`).join('')
    return shadow(d, way * 9, 4, 0.14) + path(d, '#CFAFD9') + stroke(folds, '#BC9ACD', 9, 'opacity=".7"') + path(edge(d, -way * 4, 0), '#E6D0EA') + stroke(`M${x} 350Q${x + way * 22} 366 ${x + way * 40} 352`, '#F7E9F2', 11)
  }
  return svg(side(0, 1) + side(W, -1) + path(`M0 0h${W}v720H0Z`, 'url(#foot)'), down('foot', 300, 420, [[0, '#E6FFF8', 0], [1, '#E6FFF8', 0.42]]))
}

export const layers = [
  { svg: sky(), speed: 0, quality: 92 },
  { svg: hills, speed: 0.1 },
  { svg: set, speed: 0.25 },
  { svg: surf, speed: 0.25 },
  { svg: front, speed: 0.45 },
  { svg: house(), speed: 0, density: 0.5, quality: 85 },
]
