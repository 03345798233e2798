// Pictures of sound: spectrograms (PNG) and piano rolls (SVG).
import { deflateSync } from 'node:zlib'
import { RATE } from './synth.js'

const crcTable = Uint32Array.from({ length: 256 }, (_, n) => {
  for (let k = 0; k < 8; k++) n = n & 1 ? 0xedb88320 ^ (n >>> 1) : n >>> 1
  return n
})
const crc = (bytes) => ~bytes.reduce((sum, byte) => crcTable[(sum ^ byte) & 255] ^ (sum >>> 8), -1) >>> 0

function png(width, height, rgb) {
  const rows = Buffer.alloc((width * 3 + 1) * height)
  for (let y = 0; y < height; y++) rows.set(rgb.subarray(y * width * 3, (y + 1) * width * 3), y * (width * 3 + 1) + 1)
  const chunk = (type, data) => {
    const body = Buffer.concat([Buffer.from(type), data])
    const out = Buffer.alloc(body.length + 8)
    out.writeUInt32BE(data.length)
    body.copy(out, 4)
    out.writeUInt32BE(crc(body), body.length + 4)
    return out
  }
  const head = Buffer.alloc(13)
  head.writeUInt32BE(width)
  head.writeUInt32BE(height, 4)
  head.set([8, 2, 0, 0, 0], 8)
  return Buffer.concat([
    Buffer.from([137, 80, 78, 71, 13, 10, 26, 10]),
    chunk('IHDR', head),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

/** The strength of each frequency around the sample `centre`. */
export function spectrum(samples, centre, size = 2048) {
  const re = new Float64Array(size)
  const im = new Float64Array(size)
  const bits = Math.log2(size)
  for (let i = 0; i < size; i++) {
    let j = 0
    for (let b = 0; b < bits; b++) if (i & (1 << b)) j |= 1 << (bits - 1 - b)
    re[j] = (samples[centre - size / 2 + i] ?? 0) * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size))
  }
  for (let half = 1; half < size; half *= 2)
    for (let k = 0; k < half; k++) {
      const c = Math.cos((Math.PI * k) / half)
      const s = -Math.sin((Math.PI * k) / half)
      for (let i = k; i < size; i += 2 * half) {
        const j = i + half
        const x = re[j] * c - im[j] * s
        const y = re[j] * s + im[j] * c
        re[j] = re[i] - x
        im[j] = im[i] - y
        re[i] += x
        im[i] += y
      }
    }
  return Float64Array.from({ length: size / 2 }, (_, i) => Math.hypot(re[i], im[i]) / size)
}

/** Time runs to the right, pitch upwards in eight octaves from 55 Hz, and what is loud is bright. */
export function spectrogram(samples, { seconds = samples.length / RATE, width = 300, height = 160, size = 2048 } = {}) {
  const rgb = new Uint8Array(width * height * 3)
  const octaves = 8
  const lowest = 55
  for (let x = 0; x < width; x++) {
    const found = spectrum(samples, Math.round(((x + 0.5) / width) * seconds * RATE), size)
    for (let y = 0; y < height; y++) {
      const from = (lowest * 2 ** (((height - 1 - y) / height) * octaves) * size) / RATE
      const to = from * 2 ** (octaves / height)
      let most = found[Math.floor(from)] + (found[Math.floor(from) + 1] - found[Math.floor(from)]) * (from % 1)
      for (let i = Math.ceil(from); i < to && i < found.length; i++) most = Math.max(most, found[i])
      const bright = Math.max(0, Math.min(1, (20 * Math.log10(most + 1e-9) + 85) / 65))
      rgb.set(
        [255 * bright ** 0.8, 255 * bright ** 2, 120 * Math.sin(bright * Math.PI) + 255 * bright ** 6],
        (y * width + x) * 3,
      )
    }
  }
  return png(width, height, rgb)
}

const COLOURS = ['#d9480f', '#1971c2', '#2f9e44', '#9c36b5', '#e8a100', '#0b7285', '#868e96', '#c2255c', '#5c940d']

export function roll(song, barsPerLine = 8) {
  const wide = 1840 / (barsPerLine * song.beats)
  const pitched = song.events.filter((event) => event.pitch)
  const high = 6
  const top = Math.max(...pitched.map((event) => event.pitch)) + 1
  const low = Math.min(...pitched.map((event) => event.pitch)) - 1
  const drums = [...song.parts.values()].filter((part) => part.drum).map((part) => part.name)
  const height = (top - low) * high + drums.length * 9 + 46
  const lines = Math.ceil(song.beatsLong / song.beats / barsPerLine)
  const parts = [...song.parts.keys()]
  const out = []
  const x = (beat) => 50 + (beat % (barsPerLine * song.beats)) * wide
  const y = (beat) => Math.floor(beat / (barsPerLine * song.beats) + 1e-9) * height + 30
  const text = (x, y, words, colour = '#333', size = 11) =>
    out.push(`<text x="${x}" y="${y}" font-size="${size}" fill="${colour}">${words}</text>`)
  const box = (x, y, w, h, colour, more = '') =>
    out.push(
      `<rect x="${x.toFixed(1)}" y="${y.toFixed(1)}" width="${w.toFixed(1)}" height="${h}" fill="${colour}" ${more}/>`,
    )
  for (let line = 0; line < lines; line++) {
    const start = line * barsPerLine * song.beats
    const base = y(start)
    for (let pitch = low; pitch <= top; pitch++) {
      if ([1, 3, 6, 8, 10].includes(pitch % 12)) box(50, base + 14 + (top - pitch) * high, 1840, high, '#f1f1f1')
      if ([2, 9].includes(pitch % 12))
        text(
          22,
          base + 20 + (top - pitch) * high,
          (pitch % 12 === 2 ? 'D' : 'A') + (Math.floor(pitch / 12) - 1),
          '#888',
          9,
        )
    }
    for (let beat = start; beat <= start + barsPerLine * song.beats; beat++) {
      const strong = beat % song.beats === 0
      box(
        50 + (beat - start) * wide,
        base + (strong ? 0 : 14),
        strong ? 1.5 : 0.6,
        height - 32,
        strong ? '#555' : '#bbb',
      )
      if (strong && beat < start + barsPerLine * song.beats)
        text(53 + (beat - start) * wide, base - 2, beat / song.beats + 1, '#999', 9)
    }
    for (const [i, drum] of drums.entries()) text(12, base + 24 + (top - low) * high + i * 9, drum, '#888', 8)
  }
  for (const chord of song.chords) text(x(chord.start) + 4, y(chord.start) + 10, chord.name, '#000', 12)
  for (const event of song.events) {
    const colour = COLOURS[parts.indexOf(event.part) % COLOURS.length]
    const from = x(event.start)
    const row = drums.indexOf(event.part)
    if (row >= 0) box(from, y(event.start) + 17 + (top - low) * high + row * 9, 3 + 3 * event.strength, 7, colour)
    else
      box(
        from,
        y(event.start) + 14 + (top - event.pitch) * high,
        Math.max(2, event.length * wide - 2),
        high,
        colour,
        `fill-opacity="${event.chord ? 0.35 : 0.9}" rx="2"`,
      )
  }
  for (const [i, part] of parts.entries()) text(50 + i * 90, 14, part, COLOURS[i % COLOURS.length], 13)
  return { height: lines * height + 34, inside: out.join('') }
}
