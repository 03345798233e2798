// One note in, samples out: oscillators, filter and envelope of a single layer, and sounds made of layers.
// A layer is a handful of numbers (see LAYER). Times are in seconds, pitches in semitones (69 is A4), filters in Hz.

export const RATE = 44100

export const LAYER = {
  wave: 'pulse', //      pulse, triangle, saw, sine, noise, pluck or bell
  level: 1,
  at: 0, //              starts so much later than the sound
  lasts: null, //        how long the key is held, if not as long as the note says
  note: null, //         its pitch, if not that of the note
  up: 0, //              semitones above the note
  attack: 0.004,
  decay: 0.3,
  sustain: 1,
  release: 0.05,
  width: 0.5, //         pulse: the part of each wave that is up
  sway: 0, //            how far the width moves to and fro
  swayRate: 4, //        how often it does, a second
  vibrato: 0, //         semitones
  vibratoRate: 5.5, //   times a second
  vibratoDelay: 0.25,
  scoop: 0, //           starts so many semitones off, and slides to its pitch
  scoopTime: 0.04, //    how long that takes
  glide: 0.03, //        how long a slide (~) takes
  bend: null, //         pitch over time: [seconds, semitones, seconds, semitones ...]
  detune: 0, //          cents by which a second, softer oscillator is off; 0: none
  cut: 0, //             where the filter cuts at A4; 0: no filter
  cutTo: 0, //           where it moves; 0: it stays
  cutTime: 0.1, //       how long that takes
  follow: 0.5, //        how much the filter follows the pitch
  filter: 'low', //      low, band or high
  q: 0.7, //             how sharp the filter is
  vowel: null, //        formants: [[Hz, strength], ...]; Hz can be [seconds, Hz, seconds, Hz ...]
  grain: 0, //           noise: new values a second, few as on an old chip; 0: all
  ratio: 4, //           bell: the pitch of its second sine, as a multiple of the first
  index: 1, //           bell: how much the second sine bends the first
  indexTime: 0.3, //     bell: how long it does
  bright: 0.3, //        pluck: how sharp the attack is
  ring: 1.2, //          pluck: how long it takes to fall silent
  drive: 0, //           soft saturation
  seed: 1, //            noise: which random numbers it takes
}

const STEP = 32 // samples after which pitch, filter and envelope are reckoned anew

// --- waves: one table for each half octave, with no partial above 16 kHz, so that nothing aliases

const SIZE = 2048
const MASK = SIZE - 1
const LOWEST = 20
const sine = Float32Array.from({ length: SIZE + 1 }, (_, i) => Math.sin((2 * Math.PI * i) / SIZE))
const tables = makeTables()

function makeTables() {
  const saw = new Float64Array(SIZE + 1)
  const triangle = new Float64Array(SIZE + 1)
  const found = []
  let partial = 0
  for (let band = 20; band >= 0; band--) {
    const most = Math.max(1, Math.floor(16000 / (LOWEST * 2 ** ((band + 1) / 2))))
    while (partial < most) {
      partial++
      const odd = partial % 2 ? (partial % 4 === 1 ? 1 : -1) : 0
      for (let i = 0; i <= SIZE; i++) {
        const s = sine[(partial * i) & MASK]
        saw[i] += (s * 2) / (Math.PI * partial)
        triangle[i] += (odd * s * 8) / (Math.PI * partial) ** 2
      }
    }
    found[band] = { saw: Float32Array.from(saw), triangle: Float32Array.from(triangle), sine }
  }
  return found
}

const tableFor = (hertz) => tables[Math.min(20, Math.max(0, Math.floor(2 * Math.log2(hertz / LOWEST))))]

const hertz = (pitch) => 440 * 2 ** ((pitch - 69) / 12)

function randomizer(seed) {
  let state = Math.imul(seed + 1, 0x9e3779b1) | 1
  return () => {
    state ^= state << 13
    state ^= state >>> 17
    state ^= state << 5
    return state / 0x80000000
  }
}

/** The value of [time, value, time, value ...] at a time. */
export function along(points, time) {
  if (time <= points[0]) return points[1]
  for (let i = 2; i < points.length; i += 2)
    if (time < points[i])
      return points[i - 1] + ((points[i + 1] - points[i - 1]) * (time - points[i - 2])) / (points[i] - points[i - 2])
  return points[points.length - 1]
}

// --- oscillators: each fills the buffer; `pitchAt` tells the pitch at a time

function pulse(out, layer, pitchAt) {
  const second = 2 ** (layer.detune / 1200)
  const two = layer.detune !== 0
  let phase = 0
  let other = 0.37
  for (let start = 0; start < out.length; start += STEP) {
    const time = start / RATE
    const f = hertz(pitchAt(time))
    const { saw } = tableFor(f)
    const end = Math.min(out.length, start + STEP)
    const width = layer.width + layer.sway * sine[Math.floor(((time * layer.swayRate) % 1) * SIZE)]
    const gain = (two ? 0.22 : 0.25) / Math.sqrt(width * (1 - width))
    const shift = width * SIZE
    const by = (f / RATE) * SIZE
    const read = (p) => {
      const i = p | 0
      const q = p + shift
      const j = q | 0
      const a = saw[i & MASK]
      const b = saw[j & MASK]
      return a + (saw[(i & MASK) + 1] - a) * (p - i) - b - (saw[(j & MASK) + 1] - b) * (q - j)
    }
    for (let n = start; n < end; n++) {
      let value = read(phase)
      phase += by
      if (phase >= SIZE) phase -= SIZE
      if (two) {
        value += 0.45 * read(other)
        other += by * second
        if (other >= SIZE) other -= SIZE
      }
      out[n] = value * gain
    }
  }
}

const fromTable = (name, gain) => (out, layer, pitchAt) => {
  const second = 2 ** (layer.detune / 1200)
  const two = layer.detune !== 0
  const loud = two ? gain * 0.9 : gain
  let phase = 0
  let other = 0.37
  for (let start = 0; start < out.length; start += STEP) {
    const f = hertz(pitchAt(start / RATE))
    const table = tableFor(f)[name]
    const end = Math.min(out.length, start + STEP)
    const by = (f / RATE) * SIZE
    for (let n = start; n < end; n++) {
      let i = phase | 0
      let value = table[i] + (table[i + 1] - table[i]) * (phase - i)
      phase += by
      if (phase >= SIZE) phase -= SIZE
      if (two) {
        i = other | 0
        value += 0.45 * (table[i] + (table[i + 1] - table[i]) * (other - i))
        other += by * second
        if (other >= SIZE) other -= SIZE
      }
      out[n] = value * loud
    }
  }
}

function noise(out, layer) {
  const random = randomizer(layer.seed)
  const by = layer.grain ? layer.grain / RATE : 1
  let value = 0
  let phase = 1
  for (let n = 0; n < out.length; n++) {
    phase += by
    if (phase >= 1) {
      phase -= 1
      value = random() * 0.85
    }
    out[n] = value
  }
}

/** Two sines, one bending the other: music box, glass, bell. */
function bell(out, layer, pitchAt) {
  let phase = 0
  let index = layer.index
  let modulator = 0
  const fade = Math.exp(-STEP / RATE / layer.indexTime)
  for (let start = 0; start < out.length; start += STEP) {
    const by = (hertz(pitchAt(start / RATE)) / RATE) * SIZE
    const end = Math.min(out.length, start + STEP)
    for (let n = start; n < end; n++) {
      const bent = phase + (sine[modulator | 0] * index * SIZE) / (2 * Math.PI) + SIZE * 8
      const i = bent | 0
      const a = sine[i & MASK]
      out[n] = (a + (sine[(i & MASK) + 1] - a) * (bent - i)) * Math.SQRT1_2
      phase += by
      if (phase >= SIZE) phase -= SIZE
      modulator = (modulator + by * layer.ratio) % SIZE
    }
    index *= fade
  }
}

/** A plucked string: a bent shape that runs round a loop and loses its edges. */
function pluck(out, layer, pitchAt) {
  const period = RATE / hertz(pitchAt(1))
  const dull = 0.5 - 0.35 * layer.bright
  const size = Math.floor(period - dull)
  const rest = period - dull - size
  const string = new Float32Array(size + 2)
  const peak = Math.max(2, size * 0.22)
  for (let i = 0; i < size; i++) {
    const bent = i < peak ? i / peak : (size - i) / (size - peak)
    string[i] =
      (bent - 0.5) * (1 - layer.bright) + layer.bright * (i < peak ? 1 - i / peak : -peak / (2 * (size - peak)))
  }
  const keep = 10 ** ((-3 * period) / RATE / layer.ring)
  let at = 0
  let before = 0
  let last = 0
  for (let n = 0; n < out.length; n++) {
    const now = string[at]
    const between = now + (before - now) * rest // delays by a part of a sample
    string[at] = keep * (between + (last - between) * dull)
    last = between
    before = now
    if (++at >= size) at = 0
    out[n] = now * 1.6
  }
}

const WAVES = {
  pulse,
  triangle: fromTable('triangle', 0.866),
  saw: fromTable('saw', 0.866),
  sine: fromTable('sine', Math.SQRT1_2),
  noise,
  bell,
  pluck,
}

// --- filter

export function filter(out, kind, q, hertzAt) {
  let one = 0
  let two = 0
  const damp = 1 / q
  for (let start = 0; start < out.length; start += STEP) {
    const end = Math.min(out.length, start + STEP)
    const g = Math.tan((Math.PI * Math.min(18000, Math.max(20, hertzAt(start / RATE)))) / RATE)
    const a = 1 / (1 + g * (g + damp))
    const b = g * a
    const c = g * b
    for (let n = start; n < end; n++) {
      const x = out[n]
      const rest = x - two
      const band = a * one + b * rest
      const low = two + b * one + c * rest
      one = 2 * band - one
      two = 2 * low - two
      out[n] = kind === 'low' ? low : kind === 'band' ? band * damp : x - damp * band - low
    }
  }
  return out
}

function vowels(out, formants, q) {
  const source = out.slice()
  out.fill(0)
  for (const [at, strength] of formants) {
    const voice = filter(source.slice(), 'band', q, (time) => (Array.isArray(at) ? along(at, time) : at))
    for (let n = 0; n < out.length; n++) out[n] += voice[n] * strength
  }
}

// --- envelope: rises softly, falls to the sustained level, is let go at `gate` seconds, and ends at exactly 0

function shape(out, layer, gate) {
  const { attack, decay, sustain, release, level, drive } = layer
  const held = (time) => {
    if (time < attack) return Math.sin((0.5 * Math.PI * time) / attack) ** 2
    return sustain + (1 - sustain) * Math.exp(-(time - attack) / decay)
  }
  const at = (time) => {
    if (time < gate) return held(time)
    const left = 1 - (time - gate) / release
    return left > 0 ? held(gate) * left ** 2 : 0
  }
  let before = 0
  for (let start = 0; start < out.length; start += STEP) {
    const end = Math.min(out.length, start + STEP)
    const after = end === out.length ? 0 : at(end / RATE)
    for (let n = start; n < end; n++) {
      let value = out[n]
      if (drive) value = Math.tanh(value * (1 + drive)) / (1 + drive * 0.6)
      out[n] = value * level * (before + ((after - before) * (n - start)) / (end - start))
    }
    before = after
  }
}

// --- one layer, and a sound of several

function renderLayer(given, note) {
  const layer = { ...LAYER, ...given }
  const pitch = (layer.note ?? note.pitch) + layer.up
  const gate = layer.lasts ?? note.seconds
  const from = layer.note == null && note.from != null ? note.from - note.pitch : 0
  const dies = layer.sustain ? Infinity : layer.attack + layer.decay * 8
  const length = Math.ceil(Math.min(gate + layer.release, dies) * RATE)
  const pitchAt = (time) => {
    let now = pitch
    if (from) now += from * Math.exp(-time / layer.glide)
    if (layer.scoop) now += layer.scoop * Math.exp(-time / layer.scoopTime)
    if (layer.bend) now += along(layer.bend, time)
    if (layer.vibrato && time > layer.vibratoDelay) {
      const grown = Math.min(1, (time - layer.vibratoDelay) / 0.25)
      now += layer.vibrato * grown * sine[Math.floor((((time - layer.vibratoDelay) * layer.vibratoRate) % 1) * SIZE)]
    }
    return now
  }
  const out = new Float32Array(length)
  WAVES[layer.wave](out, layer, pitchAt)
  if (layer.vowel) vowels(out, layer.vowel, layer.q)
  else if (layer.cut) {
    const follow = layer.wave === 'noise' ? 1 : (hertz(pitch) / 440) ** layer.follow
    const to = layer.cutTo || layer.cut
    filter(out, layer.filter, layer.q, (time) => follow * to * (layer.cut / to) ** Math.exp(-time / layer.cutTime))
  }
  shape(out, layer, gate)
  return { out, start: Math.round(layer.at * RATE) }
}

/** `voice`: one layer or a list; `note`: { pitch, seconds, from }, where `from` is the pitch that it slides from. */
export function sound(voice, note) {
  const layers = [voice].flat().map((layer) => renderLayer(layer, note))
  if (layers.length === 1 && !layers[0].start) return layers[0].out
  const sum = new Float32Array(Math.max(...layers.map(({ out, start }) => out.length + start)))
  for (const { out, start } of layers) for (let n = 0; n < out.length; n++) sum[start + n] += out[n]
  return sum
}
