// What backdrops are made of: mountains, pines and a sea of mist, in strokes without lines. All repeats every 1280 px, or
// in a wider drawing.
import { circle, common, curve, dice, edge, path, surface, union } from './lib.js'

export const W = 1280
export const svg = (body, defs = '', width = W) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="720" viewBox="0 0 ${width} 720">${defs && `<defs>${defs}</defs>`}${body}</svg>\n`

/** Draws a thing again on the other side where it crosses an edge. */
export const wrap = (x, reach, draw, width = W) =>
  [x, x - width, x + width].filter((at) => at + reach > 0 && at - reach < width).map(draw).join('')

/** A sea of mist over the whole width: rows of lumps, the front ones lower and paler. */
export function sea(y, size, seed, lit, colours, width = W) {
  const r = dice(seed)
  return colours
    .map((fill, row) => {
      const at = y + row * size * 0.62
      const list = []
      for (let x = 0; x < width - size * 0.4; ) {
        const s = size * r(0.5, 1.25)
        list.push([x, at + r(-0.2, 0.45) * size, s, r(0.46, 0.62)])
        x += s * r(1.1, 1.6)
      }
      const whole = union(...[-width, 0, width].flatMap((dx) => list.map(([x, a, q, k]) => [x + dx, a, q, k])).filter(([x]) => x > -160 && x < width + 160).map(([x, a, q, k]) => circle(x, a, q, q * k)), `M-180 ${at}H${width + 180}V740H-180Z`)
      return path(whole, fill) + path(edge(whole, 3, 4), lit)
    })
    .join('')
}

/** A peak that leans like a wave about to break. Everything on it flows from the tip down: u across, t down. */
export function mountain({ x, y, left, right, trees, lean = 0, hook = lean * 0.5, base = 660, seed = 1, tones, snow = 0.34, ribs = 5 }) {
  const r = dice(seed)
  const h = base - y
  const flow = (u, t) => {
    const crest = x + hook * (1 - t) ** 5 - hook
    const l = crest - left * t ** 1.22 - lean * Math.sin(t * Math.PI) * 0.5
    const rr = crest + right * t ** 0.86 - lean * Math.sin(t * Math.PI * 0.8) * 0.42
    return [l + (rr - l) * u, y + h * (t - Math.sin(u * Math.PI) * 0.012 * t)]
  }
  const steps = [0.02, 0.05, 0.1, 0.2, 0.32, 0.46, 0.62, 0.8, 1]
  const whole = curve([[x, y], ...steps.map((t) => flow(1, t)), ...steps.toReversed().map((t) => flow(0, t))])
  const cut = (t) => 0.5 + Math.sin(t * 9 + seed) * 0.09 + 0.1 * t
  const dark = common(whole, curve([[x + 1, y - 6, 'c'], ...steps.map((t) => flow(cut(t), t)), [...flow(cut(1), 1.08), 'c'], [x + right * 1.6, base * 1.1, 'c'], [x + right * 1.6, y - 14, 'c']]))
  /** A brush stroke down the slope, pointed at both ends. */
  const brush = (u, from, to, wide) => {
    const mid = (from + to) / 2
    const bend = r(-0.03, 0.03)
    return curve([[...flow(u, from), 'c'], flow(u + bend + wide, mid), [...flow(u + bend * 2, to), 'c'], flow(u + bend - wide * 0.4, mid - 0.04)])
  }
  let s = (trees?.((a) => surface(whole, a)) ?? '') + path(whole, tones.lit) + path(dark, tones.dark)
  for (let i = 0; i < ribs; i++) {
    const from = r(0.16, 0.42)
    s += path(common(whole, brush(r(0.1, 0.4), from, from + r(0.22, 0.42), r(0.03, 0.06))), tones.mid)
    s += path(common(dark, brush(r(0.66, 0.94), from, from + r(0.2, 0.36), r(0.025, 0.05))), tones.mid)
  }
  if (snow) {
    const line = []
    const count = 13
    for (let i = 0; i <= count; i++) {
      const u = i / count
      line.push(i % 2 ? [...flow(u, snow * r(0.9, 1.45)), 'c'] : flow(u, snow * r(0.5, 0.74)))
    }
    const cap = curve([[x - left, y - 20, 'c'], [x + right, y - 20, 'c'], [...flow(1.3, snow * 0.6), 'c'], ...line.toReversed(), [...flow(-0.3, snow * 0.6), 'c']])
    s += path(common(whole, cap), tones.snow) + path(common(dark, cap), tones.cold)
  }
  return s
}

/** A pine of drooping tiers; the sun strokes its left side. */
export function pine(x, y, h, seed, dark, lit) {
  const r = dice(seed)
  const w = h * r(0.17, 0.22)
  const tiers = h > 120 ? 6 : h > 60 ? 5 : 4
  const lean = r(0.01, 0.05) * h
  const out = []
  for (let i = 1; i <= tiers; i++) {
    const t = i / tiers
    out.push({ t, half: w * (0.16 + 0.84 * t ** 0.9), at: y - h + h * 0.93 * t, mid: x + lean * (1 - t) ** 1.5 })
  }
  const side = (s) => out.flatMap(({ half, at, mid, t }, i) => {
    const tip = half * r(0.9, 1.12)
    const next = out[i + 1]
    return [[mid + s * tip * 0.62, at - h * 0.07 * t - h * 0.02], [mid + s * tip, at + h * 0.012, 'c'], ...(next ? [[mid + s * half * 0.42, at - h * 0.012, 'c']] : [])]
  })
  const whole = curve([[x + lean, y - h, 'c'], ...side(1), [x, y - h * 0.05], ...side(-1).toReversed()])
  return path(`M${x - h * 0.018} ${y}l0 ${-h * 0.1}h${h * 0.036}v${h * 0.1}Z`, dark) + path(whole, dark) + path(edge(whole, Math.max(1.6, h * 0.022), h * 0.012), lit)
}
export const wood = (at, list, dark, lit, width = W) =>
  list.map(([x, h, seed, sink = 4]) => wrap(x, h * 0.3, (a) => pine(a, at(((x % width) + width) % width) + sink, h, seed, dark, lit), width)).join('')

/** A pillar of rock that leans like a wave, its foot in the mist. w: half its width at the top. */
export function crag(x, y, w, foot, seed, [lit, dark, mid, rim]) {
  const r = dice(seed)
  const h = foot - y
  const p = (a, b, ...more) => [x + a * w, y + b * h, ...more]
  const whole = curve([p(-0.95, 0.03), p(-0.5, 0), p(0.4, -0.012), p(1.02, 0.03), p(1.2, 0.09), p(1.04, 0.2), p(0.84, 0.38), p(0.92, 0.62), p(1.3, 1, 'c'), p(-3, 1, 'c'), p(-2.3, 0.72), p(-1.5, 0.42), p(-1.14, 0.2)])
  const dark1 = common(whole, curve([p(0.1, -0.1, 'c'), p(0.24, 0.1), p(-0.06, 0.3), p(0.14, 0.55), p(-0.2, 1.05, 'c'), p(4, 1.05, 'c'), p(4, -0.1, 'c')]))
  /** A stroke of the brush down the face of the rock. */
  const brush = (a, b, l, wide, bend) => curve([p(a, b, 'c'), p(a + bend * 0.6 + wide, b + l * 0.5), p(a + bend * 1.6, b + l, 'c'), p(a + bend * 0.7 - wide * 0.4, b + l * 0.45)])
  const climb = (x2) => surface(whole, x2)
  let s = path(whole, lit) + path(dark1, dark)
  for (const a of [-0.66, -0.28, -1.1]) s += path(common(whole, brush(a, r(0.12, 0.3) + (a < -1 ? 0.26 : 0), r(0.3, 0.42), 0.1, -0.36)), mid)
  for (const a of [0.5, 0.86]) s += path(common(dark1, brush(a, r(0.12, 0.24), r(0.24, 0.36), 0.08, -0.1)), mid)
  return { climb, svg: s + path(common(edge(whole, 3, 4), `M${x - w * 4} ${y - 30}H${x + w * 2}V${foot}H${x - w * 4}Z`), rim) }
}
