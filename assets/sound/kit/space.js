// Echo and room: each takes the samples that are sent to it, and adds its answer to left and right.
import { RATE } from './synth.js'

/** An echo that changes from side to side and grows duller. */
export function echo(send, left, right, { seconds, again = 0.35, dull = 0.45 }) {
  const size = Math.round(seconds * RATE)
  const one = new Float32Array(size)
  const two = new Float32Array(size)
  let at = 0
  let low = 0
  let bottom = 0
  for (let n = 0; n < send.length; n++) {
    const a = one[at]
    const b = two[at]
    low += (b - low) * (1 - dull)
    bottom += (low - bottom) * 0.03 // keeps the bass out of the loop
    one[at] = send[n] + (low - bottom) * again
    two[at] = a * 0.8
    left[n] += a * 0.8 + b * 0.2
    right[n] += b * 0.8 + a * 0.2
    if (++at === size) at = 0
  }
}

/** A small room: four stages smear the sound, then eight walls throw it to each other. */
export function room(send, left, right, { seconds = 1, dull = 0.35 }) {
  const RING = 4096
  const MASK = RING - 1
  const walls = [1129, 1327, 1511, 1709, 1931, 2129, 2371, 2617]
  const count = walls.length
  const rings = new Float32Array(RING * count)
  const soft = new Float64Array(count)
  const keep = walls.map((wall) => 10 ** ((-3 * wall) / RATE / seconds))
  const smear = [113, 197, 337, 557]
  const smearing = smear.map(() => new Float32Array(RING))
  for (let n = 0; n < send.length; n++) {
    const now = n & MASK
    let x = send[n]
    for (let i = 0; i < 4; i++) {
      const old = smearing[i][(n - smear[i]) & MASK]
      const fresh = x + old * 0.65
      smearing[i][now] = fresh
      x = old - fresh * 0.65
    }
    let sum = 0
    for (let i = 0; i < count; i++) {
      soft[i] += (rings[i * RING + ((n - walls[i]) & MASK)] - soft[i]) * (1 - dull)
      sum += soft[i]
    }
    sum /= count / 2
    let l = 0
    let r = 0
    for (let i = 0; i < count; i++) {
      rings[i * RING + now] = x + keep[i] * (soft[i] - sum)
      if (i & 1) r += soft[i] * (i & 2 ? -1 : 1)
      else l += soft[i] * (i & 2 ? -1 : 1)
    }
    left[n] += l * 0.35
    right[n] += r * 0.35
  }
}
