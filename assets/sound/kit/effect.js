// Plays an effect: lays its layers over each other, then brings it to its loudness.
import { briefLoudness, loudness, master } from './loudness.js'
import { room } from './space.js'
import { RATE, sound } from './synth.js'

const D4 = 62

export function renderEffect({ seconds, volume, heard, layers, wide, loops, room: share = 0 }) {
  const length = Math.round(seconds * RATE)
  const left = new Float32Array(length)
  const right = wide ? new Float32Array(length) : left
  const send = share ? new Float32Array(length) : null
  for (const { pan = 0, ...layer } of layers) {
    const samples = sound(layer, { pitch: D4, seconds: 0.1 })
    const angle = ((pan + 1) * Math.PI) / 4
    for (let n = 0; n < Math.min(length, samples.length); n++) {
      left[n] += samples[n] * (wide ? Math.cos(angle) : 1)
      if (wide) right[n] += samples[n] * Math.sin(angle)
      if (send) send[n] += samples[n] * share
    }
  }
  if (send) room(send, left, right, { seconds: 0.8 })
  const channels = wide ? [left, right] : [left]
  const fade = Math.round(0.006 * RATE) + (share ? Math.round(0.1 * RATE) : 0)
  for (const channel of channels) for (let n = 0; n < fade; n++) channel[length - 1 - n] *= n / fade
  return master(
    channels,
    heard - 20 * Math.log10(volume / 100),
    // a single channel sounds on both sides
    () => (loops ? loudness([left, right], 0, length) : briefLoudness([left, right])),
    0.89,
  )
}
