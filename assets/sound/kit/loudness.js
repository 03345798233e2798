// Loudness as the ear weighs it (ITU-R BS.1770), in LUFS; and the last stage of every master.
import { RATE } from './synth.js'

const shelf = (() => {
  const k = Math.tan((Math.PI * 1681.974450955533) / RATE)
  const q = 0.7071752369554196
  const high = 10 ** (3.999843853973347 / 20)
  const mid = high ** 0.4996667741545416
  const a = 1 + k / q + k * k
  return [
    (high + (mid * k) / q + k * k) / a,
    (2 * (k * k - high)) / a,
    (high - (mid * k) / q + k * k) / a,
    (2 * (k * k - 1)) / a,
    (1 - k / q + k * k) / a,
  ]
})()
const lowCut = (() => {
  const k = Math.tan((Math.PI * 38.13547087602444) / RATE)
  const q = 0.5003270373238773
  const a = 1 + k / q + k * k
  return [1, -2, 1, (2 * (k * k - 1)) / a, (1 - k / q + k * k) / a]
})()

/** The energy of each stretch of `step` samples, as the ear weighs it. */
function energies(samples, step, from = 0, to = samples.length) {
  const [a0, a1, a2, a3, a4] = shelf
  const [, , , b3, b4] = lowCut
  const found = new Float64Array(Math.ceil((to - from) / step))
  let p = 0
  let q = 0
  let r = 0
  let s = 0
  for (let n = from, i = 0; n < to; i++) {
    let sum = 0
    for (const end = Math.min(to, n + step); n < end; n++) {
      const x = samples[n]
      const y = a0 * x + p
      const z = y + r
      p = a1 * x - a3 * y + q
      q = a2 * x - a4 * y
      r = -2 * y - b3 * z + s
      s = y - b4 * z
      sum += z * z
    }
    found[i] = sum
  }
  return found
}

const lufs = (energy) => -0.691 + 10 * Math.log10(energy + 1e-20)

/** The loudness of a whole piece. Quiet passages don't count. */
export function loudness(channels, from, to) {
  const tenth = RATE / 10
  const tenths = channels.map((channel) => energies(channel, tenth, from, to))
  const blocks = []
  for (let i = 0; i + 4 <= tenths[0].length; i++) {
    let sum = 0
    for (const part of tenths) sum += part[i] + part[i + 1] + part[i + 2] + part[i + 3]
    blocks.push(sum / (4 * tenth))
  }
  const mean = (list) => list.reduce((sum, x) => sum + x, 0) / (list.length || 1)
  const loud = blocks.filter((block) => lufs(block) > -70)
  const gate = lufs(mean(loud)) - 10
  return lufs(mean(loud.filter((block) => lufs(block) > gate)))
}

/** The loudness of a short sound: that of its loudest 0.2 s, about the time over which the ear adds up. */
export function briefLoudness(channels, span = 0.2) {
  const step = RATE / 100
  const parts = channels.map((channel) => energies(channel, step))
  const count = Math.round(span * 100)
  let most = 0
  for (let i = 0; i < parts[0].length; i++) {
    let sum = 0
    for (const part of parts) for (let j = i; j < Math.min(part.length, i + count); j++) sum += part[j]
    most = Math.max(most, sum)
  }
  return lufs(most / (count * step))
}

/** Keeps peaks under the ceiling. It lowers the sound before they come, so that nothing is clipped and nothing clicks. */
export function limit(channels, ceiling) {
  const step = 32
  const length = channels[0].length
  const gains = new Float32Array(Math.ceil(length / step) + 1).fill(1)
  for (let i = 0; i * step < length; i++) {
    let peak = 0
    for (const channel of channels)
      for (let n = i * step, end = Math.min(length, n + step); n < end; n++) {
        const size = Math.abs(channel[n])
        if (size > peak) peak = size
      }
    const gain = peak > ceiling ? ceiling / peak : 1
    gains[i] = Math.min(gains[i], gain)
    gains[i + 1] = gain
  }
  for (let i = 1; i < gains.length; i++) gains[i] = Math.min(gains[i], gains[i - 1] + 0.004)
  for (let i = gains.length - 2; i >= 0; i--) gains[i] = Math.min(gains[i], gains[i + 1] + 0.04)
  for (const channel of channels)
    for (let n = 0; n < length; n++) {
      const i = n >> 5
      const part = (n & 31) / step
      channel[n] *= gains[i] + (gains[i + 1] - gains[i]) * part
    }
}

/** Brings a piece to the loudness `target`. `measure` tells how loud it is now. */
export function master(channels, target, measure, ceiling = 0.84) {
  for (let round = 0; round < 3; round++) {
    const missing = target - measure(channels)
    if (round && Math.abs(missing) < 0.1) break
    const gain = 10 ** (missing / 20)
    for (const channel of channels) for (let n = 0; n < channel.length; n++) channel[n] *= gain
    limit(channels, ceiling)
  }
  return channels
}
