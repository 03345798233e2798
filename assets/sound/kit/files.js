// Samples to files: mp3 for music, flac for effects (small, and starts at its first sample).

import flacFactory from 'libflacjs'
import { createMp3Encoder } from 'wasm-media-encoders'
import { RATE } from './synth.js'

let encoder

/** At a constant bitrate: some browsers reckon the length from it, and with a wrong length the loop lacks its last bar. */
export async function mp3(channels, bitrate = 128) {
  encoder ??= await createMp3Encoder()
  encoder.configure({ sampleRate: RATE, channels: channels.length, bitrate })
  const pieces = []
  for (let from = 0; from < channels[0].length; from += RATE)
    pieces.push(Buffer.from(encoder.encode(channels.map((channel) => channel.subarray(from, from + RATE)))))
  pieces.push(Buffer.from(encoder.finalize()))
  return Buffer.concat(pieces)
}

const whole = (value) => Math.max(-32768, Math.min(32767, Math.round(value * 32767)))

export async function flac(channels) {
  const codec = flacFactory('min')
  if (!codec.isReady()) await new Promise((done) => codec.on('ready', done))
  const length = channels[0].length
  const samples = new Int32Array(length * channels.length)
  const pieces = []
  for (const [i, channel] of channels.entries())
    for (let n = 0; n < length; n++) samples[n * channels.length + i] = whole(channel[n])
  const job = codec.create_libflac_encoder(RATE, channels.length, 16, 8, length, false, 0)
  codec.init_encoder_stream(
    job,
    (bytes) => pieces.push(Buffer.from(bytes)),
    () => {},
  )
  codec.FLAC__stream_encoder_process_interleaved(job, samples, length)
  codec.FLAC__stream_encoder_finish(job)
  codec.FLAC__stream_encoder_delete(job)
  return Buffer.concat(pieces)
}
