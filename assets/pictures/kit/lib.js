// Shapes: smooth outlines from a few points, limbs from a centre line, and the light every object gets.
import paper from 'paper/dist/paper-core.js'

paper.setup(new paper.Size(10, 10))
paper.settings.insertItems = false // or paper would keep every shape in memory

const n = (v) => String(Math.round(v * 10) / 10)
const fine = (v) => String(Math.round(v * 1000) / 1000)

/** Smooth curve through points [x, y, 'c' for a corner]. */
export function curve(points, { closed = true, tension = 0.5 } = {}) {
  const p = points
  const count = p.length
  const at = (i) => (closed ? p[(i + count) % count] : p[Math.max(0, Math.min(count - 1, i))])
  const handle = (i, way) => {
    const here = at(i)
    if (here[2] === 'c') return [0, 0]
    const before = at(i - 1)
    const after = at(i + 1)
    const dx = after[0] - before[0]
    const dy = after[1] - before[1]
    const whole = Math.hypot(dx, dy) || 1
    const next = way > 0 ? after : before
    const reach = Math.hypot(next[0] - here[0], next[1] - here[1]) * tension * 0.72
    return [(dx / whole) * reach * way, (dy / whole) * reach * way]
  }
  let d = `M${n(p[0][0])} ${n(p[0][1])}`
  for (let i = 0; i < (closed ? count : count - 1); i++) {
    const a = at(i)
    const b = at(i + 1)
    const ha = handle(i, 1)
    const hb = handle(i + 1, -1)
    d += `C${n(a[0] + ha[0])} ${n(a[1] + ha[1])} ${n(b[0] + hb[0])} ${n(b[1] + hb[1])} ${n(b[0])} ${n(b[1])}`
  }
  return closed ? `${d}Z` : d
}

/** Polygon with rounded corners; a point's third value is its own radius. */
export function soft(points, r = 4, closed = true) {
  const count = points.length
  let d = ''
  for (let i = 0; i < count; i++) {
    const here = points[i]
    if (!closed && (i === 0 || i === count - 1)) {
      d += `${i ? 'L' : 'M'}${n(here[0])} ${n(here[1])}`
      continue
    }
    const a = points[(i - 1 + count) % count]
    const b = points[(i + 1) % count]
    const la = Math.hypot(a[0] - here[0], a[1] - here[1]) || 1
    const lb = Math.hypot(b[0] - here[0], b[1] - here[1]) || 1
    const k = Math.min(here[2] ?? r, la / 2, lb / 2)
    const p = [here[0] + ((a[0] - here[0]) / la) * k, here[1] + ((a[1] - here[1]) / la) * k]
    const q = [here[0] + ((b[0] - here[0]) / lb) * k, here[1] + ((b[1] - here[1]) / lb) * k]
    d += `${d ? 'L' : 'M'}${n(p[0])} ${n(p[1])}Q${n(here[0])} ${n(here[1])} ${n(q[0])} ${n(q[1])}`
  }
  return closed ? `${d}Z` : d
}

/** Random numbers between two limits, in the same order for the same seed. */
export function dice(seed) {
  let a = seed * 7919 + 13
  const next = () => {
    a = (a + 0x6d2b79f5) | 0
    let t = Math.imul(a ^ (a >>> 15), 1 | a)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
  return (from = 0, to = 1) => from + next() * (to - from)
}

/** A limb: an outline around a centre line, with a width at each of its points. */
export function limb(points, widths, steps = 6) {
  const line = new paper.Path(curve(points, { closed: false }))
  const left = []
  const right = []
  for (let i = 0; i <= steps; i++) {
    const t = i / steps
    const offset = line.length * t
    const point = line.getPointAt(offset)
    const normal = line.getNormalAt(offset)
    const w = t * (widths.length - 1)
    const k = Math.min(widths.length - 2, Math.floor(w))
    const half = (widths[k] + (widths[k + 1] - widths[k]) * (w - k)) / 2
    left.push([point.x + normal.x * half, point.y + normal.y * half])
    right.unshift([point.x - normal.x * half, point.y - normal.y * half])
  }
  const end = line.getPointAt(line.length)
  const tangentEnd = line.getTangentAt(line.length)
  const start = line.getPointAt(0)
  const tangentStart = line.getTangentAt(0)
  const we = widths.at(-1) / 2
  const ws = widths[0] / 2
  return curve([
    ...left,
    [end.x + tangentEnd.x * we, end.y + tangentEnd.y * we],
    ...right,
    [start.x - tangentStart.x * ws, start.y - tangentStart.y * ws],
  ])
}

export const circle = (x, y, r, ry = r) =>
  `M${n(x - r)} ${n(y)}A${n(r)} ${n(ry)} 0 1 1 ${n(x + r)} ${n(y)}A${n(r)} ${n(ry)} 0 1 1 ${n(x - r)} ${n(y)}Z`

export const shape = (d) => new paper.CompoundPath(d)

/** Path data after boolean work or a move, in absolute numbers of one decimal. */
export function data(item) {
  const paths = item.children?.length ? item.children : [item]
  let d = ''
  for (const path of paths) {
    if (!path.segments?.length) continue
    const s = path.segments
    d += `M${n(s[0].point.x)} ${n(s[0].point.y)}`
    const count = path.closed ? s.length : s.length - 1
    for (let i = 0; i < count; i++) {
      const a = s[i]
      const b = s[(i + 1) % s.length]
      if (a.handleOut.isZero() && b.handleIn.isZero()) d += `L${n(b.point.x)} ${n(b.point.y)}`
      else
        d += `C${n(a.point.x + a.handleOut.x)} ${n(a.point.y + a.handleOut.y)} ${n(b.point.x + b.handleIn.x)} ${n(b.point.y + b.handleIn.y)} ${n(b.point.x)} ${n(b.point.y)}`
    }
    if (path.closed) d += 'Z'
  }
  return d
}

/** Moves path data: turn by r degrees and scale about 0,0, then shift. */
export function move(d, { x = 0, y = 0, r = 0, s = 1, sx = s, sy = s } = {}) {
  const item = shape(d)
  item.transform(new paper.Matrix().translate(x, y).rotate(r, [0, 0]).scale(sx, sy, [0, 0]))
  return data(item)
}

/** Path data without the slivers that boolean work leaves. */
const clean = (item) => {
  for (const child of [...(item.children ?? [])]) if (Math.abs(child.area) < 0.5) child.remove()
  return data(item)
}
export const minus = (a, b) => clean(shape(a).subtract(shape(b)))
export const common = (a, b) => clean(shape(a).intersect(shape(b)))
export const union = (...all) => data(all.map(shape).reduce((a, b) => a.unite(b)))

/** Height of a shape's upper edge at x. */
export const surface = (d, x) => Math.min(...shape(d).getIntersections(new paper.Path(`M${x} -900V1600`)).map((at) => at.point.y))

/** The edge of a shape that looks towards the light (dx, dy > 0) or away from it (< 0). */
export const edge = (d, dx, dy = dx) => minus(d, move(d, { x: dx, y: dy }))

export const path = (d, fill, more = '') => `<path d="${d}" fill="${fill}"${more && ' '}${more}/>`
export const stroke = (d, colour, width, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"${more && ' '}${more}/>`

/**
 * One figure from parts, back to front. Every part gets the same light: a rim on the upper left, shade on the
 * lower right. All outer lines lie behind all fills, so the contour has one weight and the inner lines are finer.
 * A part is { d, c: [rim, base, shade, line] } or finished drawing, { svg }. Besides it can have: rim, shade: their widths;
 * flat: without them; on: SVG that lies on its fill; out, inner: widths of its outer and inner line; bare: without lines.
 */
export function figure(parts, { out = 2.7, inner = 2.2 } = {}) {
  const all = parts.flat(9).filter(Boolean)
  const back = all
    .filter((p) => p.d && !p.bare)
    .map((p) => stroke(p.d, p.c[3], (p.out ?? out) * 2))
    .join('')
  const front = all.map((p) => {
    if (!p.d) return p.svg ?? ''
    const [rim, base, shade, line] = p.c
    let s = path(p.d, base)
    if (!p.flat) {
      const sh = p.shade ?? 4
      const ri = p.rim ?? 2.6
      if (sh) s += path(edge(p.d, -sh * 0.9, -sh), shade)
      if (ri) s += path(edge(p.d, ri, ri * 0.9), rim)
    }
    if (p.on) s += p.on
    if (!p.bare) s += stroke(p.d, line, p.inner ?? inner)
    return s
  })
  return back + front.join('')
}

/** Mixes two colours. */
export const mix = (a, b, t) => `#${[1, 3, 5].map((i) => Math.round(parseInt(a.slice(i, i + 2), 16) * (1 - t) + parseInt(b.slice(i, i + 2), 16) * t).toString(16).padStart(2, '0')).join('')}`

/** Round lumps [x, y, radius], back to front, each with a sunlit edge. Between the heights `from` and `to` they sink into haze. */
export function heap(list, [lit, top, low], from, to, rim = 5, mask = (d) => d) {
  return list
    .map(([x, y, r, k = 0.86]) => {
      const one = mask(circle(x, y, r, r * k))
      const t = Math.max(0, Math.min(1, (y - from) / (to - from)))
      return path(one, mix(top, low, t)) + path(edge(one, rim, rim * 1.2), mix(lit, low, t * 0.75))
    })
    .join('')
}

/** Parts turned and moved as one, before they are lit: the light stays where it is. */
export const turn = (parts, at) =>
  parts.flat(9).filter(Boolean).map((p) => ({ ...p, d: p.d && move(p.d, at), on: p.on && group(p.on, at), svg: p.svg && group(p.svg, at) }))

/** Turns and moves finished drawing. */
export const group = (svg, { x = 0, y = 0, r = 0, s = 1, sx = s, sy = s } = {}) =>
  `<g transform="translate(${fine(x)} ${fine(y)})${r ? ` rotate(${fine(r)})` : ''}${sx !== 1 || sy !== 1 ? ` scale(${fine(sx)} ${fine(sy)})` : ''}">${svg}</g>`

/** The frames of an animation, each drawn from a value of the list. */
export const frames = (list, draw) => Object.fromEntries(list.map((value, i) => [`0.${i}`, draw(value, i)]))

/** Figures from lists of parts, each under the name by which layouts call it. */
export function named(...groups) {
  const all = groups.flatMap(Object.entries)
  const drawings = Object.fromEntries(all.map(([name, parts]) => [name, figure(parts)]))
  if (Object.keys(drawings).length < all.length) throw new Error(`Two drawings have the same name: ${all.map(([name]) => name)}`)
  return drawings
}

/** A picture that doesn't move. */
export const still = (svg) => ({ '0.0': svg })

/** A four-pointed glint. */
export const spark = (x, y, r, fill = '#FFFFFF') => path(soft([[x, y - r], [x + r * 0.22, y - r * 0.22], [x + r, y], [x + r * 0.22, y + r * 0.22], [x, y + r], [x - r * 0.22, y + r * 0.22], [x - r, y], [x - r * 0.22, y - r * 0.22]], 0.6), fill)
