// Inside the fortress: a hall between its iron ribs, the window its eye. Dark, but never as dark as the play's lines.

import { basket } from '#kit/islands.js'
import { svg, W, wrap } from '#kit/landscape.js'
import { circle, common, curve, edge, limb, minus, mix, move, path, soft, stroke } from '#kit/lib.js'

const eye = [330, 236]

function wall() {
  const [x, y] = eye
  const defs =
    `<radialGradient id="wall" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="1050"><stop offset="0" stop-color="#B0909A"/><stop offset=".24" stop-color="#7C8492"/><stop offset=".56" stop-color="#456779"/><stop offset="1" stop-color="#1F4254"/></radialGradient>` +
    `<linearGradient id="out" x1="0" y1="0" x2="0" y2="1"><stop offset="0" stop-color="#C9A9AE"/><stop offset=".5" stop-color="#F3BFA9"/><stop offset="1" stop-color="#FFE2BE"/></linearGradient>`
  const seams = [90, 250, 410, 570, 730, 890, 1050, 1210].map((sx) => `M${sx} 0V720`).join('') + [120, 330, 540].map((sy) => `M0 ${sy}H${W}`).join('')
  const glass = circle(x, y, 136)
  const spokes = [0, 45, 90, 135].map((r) => move('M-150 -7H150V7H-150Z', { x, y, r })).join('')
  const clouds = common(glass, curve([[x - 160, y + 70, 'c'], [x - 90, y + 44], [x - 40, y + 70], [x + 10, y + 50], [x + 70, y + 74], [x + 160, y + 56, 'c'], [x + 160, y + 160, 'c'], [x - 160, y + 160, 'c']]))
  return svg(
    path(`M0 0h${W}v720H0Z`, 'url(#wall)') + stroke(seams, '#3F6476', 3, 'opacity=".35"') +
      path(circle(x, y, 176), '#44616F') + path(edge(circle(x, y, 176), -8, -8), '#34505F') + path(edge(circle(x, y, 176), 5, 5), '#C2A6A6') +
      path(glass, 'url(#out)') + path(common(glass, circle(x + 24, y + 58, 54)), '#FFF4DC') + path(clouds, '#EFC5B8') + path(edge(clouds, 0, 4), '#FFEBD9') + path(spokes, '#44616F') + path(circle(x, y, 32), '#44616F') + path(circle(x, y, 18), '#F9A184') +
      path(Array.from({ length: 16 }, (_, i) => circle(x + Math.cos((i * Math.PI) / 8 + 0.2) * 157, y + Math.sin((i * Math.PI) / 8 + 0.2) * 157, 5)).join(''), '#2F4B5A'),
    defs,
  )
}

/** A rib of the iron bird, as thick as a house. */
function ribs() {
  const rib = (x, tone, lit, low) => {
    const line = [[x + 150, -60], [x + 40, 60], [x - 10, 230], [x + 6, 430], [x + 90, 640], [x + 150, 760]]
    const d = limb(line, [70, 62, 54, 50, 46, 44], 16)
    const joints = [0.16, 0.34, 0.52, 0.7].map((t) => path(common(d, move('M-60 -5H60V5H-60Z', { x: x + 10 + Math.abs(t - 0.42) * 60, y: t * 800 - 20, r: (t - 0.42) * -40 })), low)).join('')
    return path(d, tone) + path(edge(d, -16, 0), low) + path(edge(d, 6, 2), lit) + joints
  }
  return svg([60, 380, 700, 1020].map((x) => wrap(x, 260, (at) => rib(at, '#52707E', '#9D959F', '#3E5D6C'))).join(''))
}

const cog = (x, y, r, teeth, tone, low, lit) => {
  const d = soft(Array.from({ length: teeth * 4 }, (_, i) => {
    const a = ((i - 0.5) / (teeth * 4)) * Math.PI * 2
    return [x + Math.cos(a) * (i % 4 < 2 ? r : r * 0.84), y + Math.sin(a) * (i % 4 < 2 ? r : r * 0.84)]
  }), 3)
  const holes = Array.from({ length: 5 }, (_, i) => circle(x + Math.cos(i * 1.257) * r * 0.48, y + Math.sin(i * 1.257) * r * 0.48, r * 0.17)).join('')
  const whole = minus(d, holes)
  return path(whole, tone) + path(edge(whole, -r * 0.05, -r * 0.06), low) + path(edge(d, r * 0.04, r * 0.05), lit) + path(circle(x, y, r * 0.14), low)
}
function machines() {
  const [tone, low, lit] = ['#3F5F6E', '#314E5D', '#7D848F']
  const piston = (x, y) => path(soft([[x - 26, y], [x + 26, y], [x + 26, 740], [x - 26, 740]], 4), tone) + path(`M${x + 8} ${y + 2}h18V740h-18Z`, low) + path(soft([[x - 34, y + 60], [x + 34, y + 60], [x + 34, y + 78], [x - 34, y + 78]], 3), lit) + path(`M${x - 9} ${y - 90}h18v92h-18Z`, lit) + path(soft([[x - 30, y - 108], [x + 30, y - 108], [x + 24, y - 86], [x - 24, y - 86]], 4), tone)
  const oven = (x, y) => {
    const body = soft([[x - 88, y], [x - 70, y - 120, 30], [x + 70, y - 120, 30], [x + 88, y], [x + 88, 740], [x - 88, 740]], 8)
    const mouth = circle(x - 8, y - 20, 42)
    const fire = [[8, 38, '#F5A277'], [24, 30, '#FFD9A6']].map(([dy, r, hot]) => path(common(mouth, circle(x - 8, y + dy, r)), hot)).join('')
    const bars = stroke([-28, -8, 12].map((dx) => `M${x + dx} ${y - 66}V${y + 26}`).join(''), low, 6)
    return path(body, tone) + path(`M${x + 44} ${y - 100}Q${x + 70} ${y - 90} ${x + 88} ${y}V740H${x + 50}Z`, low) + path(circle(x - 8, y - 20, 52), low) + path(mouth, '#D9745F') + fire + bars
  }
  const pipe = (x0, x1, y) => path(`M${x0} ${y}H${x1}V${y + 22}H${x0}Z`, tone) + path(`M${x0} ${y + 14}H${x1}V${y + 22}H${x0}Z`, low) + path(`M${x0} ${y}H${x1}V${y + 3}H${x0}Z`, lit)
  return svg(
    pipe(0, W, 92) + [200, 520, 840, 1160].map((x) => path(soft([[x - 12, 84], [x + 12, 84], [x + 12, 122], [x - 12, 122]], 3), lit)).join('') +
      wrap(170, 140, (x) => cog(x, 470, 122, 14, tone, low, lit)) + wrap(330, 90, (x) => cog(x, 580, 74, 10, mix(tone, lit, 0.2), low, lit)) + wrap(650, 120, (x) => oven(x, 470)) + wrap(860, 60, (x) => piston(x, 420)) + wrap(950, 60, (x) => piston(x, 480)) + wrap(1180, 130, (x) => cog(x, 430, 92, 12, tone, low, lit)),
  )
}
/** Powder, hung up like everything here. */
function powder() {
  const [wood, low, lit, hoop] = ['#5E4F5D', '#47394A', '#957A85', '#2F4C5A']
  const keg = (x, y, s) => {
    const d = curve([[x - 30 * s, y, 'c'], [x - 39 * s, y - 42 * s], [x - 30 * s, y - 84 * s, 'c'], [x + 30 * s, y - 84 * s, 'c'], [x + 39 * s, y - 42 * s], [x + 30 * s, y, 'c']])
    return path(d, wood) + path(edge(d, -14 * s, 0), low) + path(edge(d, 4 * s, 2 * s), lit) + [0.16, 0.74].map((t) => path(common(d, `M${x - 60} ${y - 84 * s * t - 12 * s}h120v${9 * s}h-120Z`), hoop)).join('')
  }
  const pallet = (x, y, s, list) => basket(x, y, 122 * s, 230 * s, hoop) + list.map(([dx, dy]) => keg(x + dx * s, y - dy * s, 0.82 * s)).join('') + path(soft([[x - 126 * s, y], [x + 126 * s, y], [x + 120 * s, y + 13 * s], [x - 120 * s, y + 13 * s]], 2), hoop) + path(`M${x - 124 * s} ${y}h${248 * s}v3h${-248 * s}Z`, lit)
  return svg(wrap(560, 140, (x) => pallet(x, 396, 0.86, [[-66, 0], [0, 0], [66, 0], [-33, 69], [33, 69]])) + wrap(1130, 110, (x) => pallet(x, 262, 0.6, [[-36, 0], [36, 0]])))
}

function light() {
  const [x, y] = eye
  const defs =
    `<radialGradient id="haze" gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="760"><stop offset="0" stop-color="#FFE0C4" stop-opacity=".42"/><stop offset=".4" stop-color="#F6C4B4" stop-opacity=".2"/><stop offset="1" stop-color="#F6C4B4" stop-opacity="0"/></radialGradient>` +
    `<linearGradient id="beam" gradientUnits="userSpaceOnUse" x1="${x}" y1="${y}" x2="${x + 620}" y2="${y + 560}"><stop offset="0" stop-color="#FFE9CE" stop-opacity=".5"/><stop offset="1" stop-color="#FFE9CE" stop-opacity="0"/></linearGradient>`
  const beam = (a, b) => path(`M${x + a[0]} ${y + a[1]}L${x + b[0]} ${y + b[1]}l720 640L${x + a[0] + 600} ${y + a[1] + 720}Z`, 'url(#beam)', 'opacity=".7"')
  return svg(path(`M0 0h${W}v720H0Z`, 'url(#haze)') + beam([-110, 70], [-30, 0]) + beam([0, 0], [100, -80]), defs)
}

export const layers = [
  { svg: wall(), speed: 0, quality: 90 }, { svg: ribs(), speed: 0.1 }, { svg: machines(), speed: 0.25 }, { svg: powder(), speed: 0.45 },
  { svg: light(), speed: 0, density: 0.25, quality: 85 },
]
