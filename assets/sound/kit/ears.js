// For composers who can't hear: tells from notes and samples what an ear would object to.

import { loudness } from './loudness.js'
import { scaleOf } from './notation.js'
import { spectrum } from './picture.js'
import { RATE } from './synth.js'

const NAMES = ['C', 'C#', 'D', 'Eb', 'E', 'F', 'F#', 'G', 'G#', 'A', 'Bb', 'B']
export const name = (pitch) => NAMES[pitch % 12] + (Math.floor(pitch / 12) - 1)

/** Reports on a song's notes: wrong ones, rubs, doublings, and how each melody is built. */
export function readNotes(song) {
  const report = []
  const say = (...words) => report.push(words.join(' '))
  const place = (beat) => `${Math.floor(beat / song.beats) + 1}.${+((beat % song.beats) + 1).toFixed(2)}`
  const pitched = [...song.parts.values()].filter((part) => !part.drum).map((part) => part.name)
  const notes = Object.fromEntries(
    ['bass', ...pitched].map((part) => [part, song.events.filter((event) => event.part === part)]),
  )
  const at = (part, beat) =>
    notes[part].filter((note) => note.start <= beat + 1e-6 && note.start + note.length > beat + 1e-6)
  const chordAt = (beat) => song.chords.findLast((chord) => chord.start <= beat + 1e-6)
  const seconds = (song.beatsLong * 60) / song.tempo
  const bass = 'bass'
  const melodies = pitched.filter((part) => part !== bass && notes[part].length && !notes[part][0].chord)
  say(`${song.title}: ${song.beatsLong / song.beats} bars, ${seconds.toFixed(1)} s`)

  // every key must hold D and A, on which the jingles stand
  for (const { name, key } of song.marks)
    if (!scaleOf(key).includes(2) || !scaleOf(key).includes(9)) say(`bars ${name}: ${key} lacks D or A`)

  // notes outside the key
  const keyAt = (beat) => song.marks.findLast((mark) => mark.beat <= beat + 1e-6).key
  for (const part of pitched) {
    const strange = notes[part].filter((note) => !scaleOf(keyAt(note.start)).includes(note.pitch % 12))
    if (strange.length)
      say(
        `outside the key: ${part}`,
        strange
          .slice(0, 12)
          .map((note) => `${place(note.start)} ${name(note.pitch)}`)
          .join(', '),
      )
  }

  // strong beats: the tune agrees with the bass, or is a note of the chord
  for (const part of melodies)
    for (let beat = 0; beat < song.beatsLong; beat += song.beats === 4 ? 2 : song.beats)
      for (const note of at(part, beat))
        for (const low of at(bass, beat)) {
          const apart = (((note.pitch - low.pitch) % 12) + 12) % 12
          const fits = chordAt(beat).tones.includes(note.pitch % 12)
          if ([1, 2, 5, 6, 10, 11].includes(apart) && !fits)
            say(
              `strong beat ${place(beat)}: ${part} ${name(note.pitch)} over ${name(low.pitch)} is not in ${chordAt(beat).name}`,
            )
        }

  // rubs: notes that are 1 or 13 semitones apart for three quarters of a beat or more
  const seen = new Set()
  const all = pitched.flatMap((part) => notes[part])
  for (const one of all)
    for (const two of all) {
      const from = Math.max(one.start, two.start)
      const to = Math.min(one.start + one.length, two.start + two.length)
      if (one === two || one.part >= two.part || to - from < 0.75) continue
      const apart = Math.abs(one.pitch - two.pitch)
      const key = `${one.part}-${two.part} ${place(from)}`
      if ((apart === 1 || apart === 13) && !seen.has(key))
        seen.add(key) &&
          say(
            `rub ${place(from)}: ${one.part} ${name(one.pitch)}, ${two.part} ${name(two.pitch)} (${chordAt(from).name})`,
          )
    }

  // parts that double each other; fifths and octaves in parallel with the bass
  for (const one of melodies)
    for (const two of [...melodies, bass]) {
      if (one === two || (two !== bass && one > two)) continue
      const both = notes[one].flatMap((note) =>
        notes[two].filter((other) => Math.abs(other.start - note.start) < 1e-6).map((other) => [note, other]),
      )
      const same = both.filter(([a, b]) => (a.pitch - b.pitch) % 12 === 0).length
      if (both.length > 5 && same / both.length > 0.25)
        say(`${one} and ${two} start ${both.length} notes together, ${same} of them on the same tone`)
      const parallel = both.filter(([a, b], i) => {
        const next = both[i + 1]
        if (!next || next[0].start - a.start > 2) return false
        const x = (a.pitch - b.pitch + 120) % 12
        const y = (next[0].pitch - next[1].pitch + 120) % 12
        return x === y && (x === 0 || x === 7) && a.pitch !== next[0].pitch
      })
      if (parallel.length)
        say(`parallel fifths or octaves, ${one} and ${two}:`, parallel.map(([a]) => place(a.start)).join(' '))
    }

  // the melodies themselves
  for (const part of melodies) {
    const line = notes[part]
    const pitches = line.map((note) => note.pitch)
    const top = Math.max(...pitches)
    const low = Math.min(...pitches)
    const steps = line.slice(1).map((note, i) => Math.abs(note.pitch - line[i].pitch))
    let breath = 0
    let run = 0
    let end = -1
    let from = 0
    for (const note of line) {
      if (note.start - end > 0.2) from = note.start
      end = note.start + note.length
      if (end - from > run) [run, breath] = [end - from, from]
    }
    const tops = line.filter((note) => note.pitch === top).map((note) => place(note.start))
    const rhythms = new Map()
    const letters = []
    for (let bar = 0; bar < song.beatsLong / song.beats; bar++) {
      const inside = line
        .filter((note) => Math.floor(note.start / song.beats + 1e-6) === bar)
        .map((note) => +(note.start - bar * song.beats).toFixed(2))
        .join(' ')
      if (!rhythms.has(inside)) rhythms.set(inside, inside ? String.fromCharCode(97 + (rhythms.size % 26)) : '.')
      letters.push(rhythms.get(inside))
    }
    say(
      `${part}: ${name(low)} to ${name(top)} (${top - low} semitones), top at ${tops.slice(0, 6).join(' ')}${tops.length > 6 ? ' ...' : ''}; steps ${Math.round((100 * steps.filter((step) => step <= 2).length) / steps.length)} %, widest leap ${Math.max(...steps)}; longest breath ${((run * 60) / song.tempo).toFixed(1)} s from ${place(breath)}; rhythms ${letters.join('')}`,
    )
  }
  return report
}

/** Reports on a song's sound: its loudness from start to end, whether the loop closes without a click, the roughest moments. */
export function readSound(song, channels) {
  const bar = (song.seconds / song.beatsLong) * song.beats
  const at = (seconds) => Math.round(seconds * RATE)
  const report = []
  const peak = Math.max(...channels.map((channel) => channel.reduce((most, x) => Math.max(most, Math.abs(x)), 0)))
  const offset = Math.max(
    ...channels.map((channel) => Math.abs(channel.reduce((sum, x) => sum + x, 0) / channel.length)),
  )
  const arc = Array.from({ length: Math.ceil(song.beatsLong / song.beats / 4) }, (_, i) =>
    loudness(channels, at(i * 4 * bar), at((i + 1) * 4 * bar)).toFixed(1),
  )
  report.push(
    `${loudness(channels, at(song.loop.loopStart), at(song.loop.loopEnd)).toFixed(1)} LUFS, peak ${(20 * Math.log10(peak)).toFixed(1)} dB, offset ${offset.toFixed(5)}; every four bars: ${arc.join(' ')}`,
  )

  const [left] = channels
  const end = at(song.loop.loopEnd)
  const start = at(song.loop.loopStart)
  const step = Math.abs(left[start] - left[end - 1])
  let usual = 0
  for (let n = end - 2000; n < end; n++) usual = Math.max(usual, Math.abs(left[n] - left[n - 1]))
  report.push(
    `step where the loop closes ${step.toFixed(4)}, around it up to ${usual.toFixed(4)}${step > usual ? '  <-- a click' : ''}`,
  )

  const mono = left.map((x, n) => (x + channels[1][n]) / 2)
  const moments = []
  for (let beat = 0; beat < song.beatsLong; beat += 0.5)
    moments.push({ beat, rough: roughness(spectrum(mono, at(((beat + 0.3) * bar) / song.beats), 8192)) })
  const mean = moments.reduce((sum, { rough }) => sum + rough, 0) / moments.length
  const worst = moments
    .sort((a, b) => b.rough - a.rough)
    .slice(0, 6)
    .map(
      ({ beat, rough }) =>
        `${Math.floor(beat / song.beats) + 1}.${(beat % song.beats) + 1} (${(rough / mean).toFixed(1)} times the mean)`,
    )
  report.push(`roughest moments: ${worst.join(', ')}`)
  return report
}

/** How much the partials of a moment beat against each other (Plomp and Levelt). `found`: their spectrum. */
function roughness(found) {
  const peaks = []
  for (let i = 8; i < 1500; i++)
    if (found[i] > 1e-4 && found[i] > found[i - 1] && found[i] >= found[i + 1])
      peaks.push([(i * RATE) / 2 / found.length, found[i]])
  const loudest = peaks.sort((a, b) => b[1] - a[1]).slice(0, 40)
  let rough = 0
  let power = 1e-12
  for (const [f, a] of loudest) {
    power += a * a
    for (const [g, b] of loudest)
      if (g > f) {
        const apart = ((g - f) * 0.24) / (0.0207 * f + 18.96)
        rough += a * b * (Math.exp(-3.5 * apart) - Math.exp(-5.75 * apart))
      }
  }
  return rough / power
}

/** Limits of the bands into which the ear divides frequencies, in Hz. */
const BARK = [
  60, 100, 200, 300, 400, 510, 630, 770, 920, 1080, 1270, 1480, 1720, 2000, 2320, 2700, 3150, 3700, 4400, 5300, 6400,
  7700, 9500, 12000,
]

/** Reports for how much of its time each part is heard through the others. `solos`: the samples of each part alone. */
export function readMix(solos) {
  const names = Object.keys(solos)
  const length = solos[names[0]].length
  const moments = []
  for (let at = 2048; at < length; at += 4096)
    moments.push(names.map((name) => inBands(spectrum(solos[name], at, 4096))))
  const words = names.map((name, part) => {
    const loudest = Math.max(...moments.map((moment) => sum(moment[part])))
    const sounding = moments.filter((moment) => sum(moment[part]) > 0.02 * loudest)
    const others = (moment, band) =>
      moment.reduce((all, other, i) => all + (i === part ? 0 : other[band] + 0.05 * (other[band - 1] ?? 0)), 0)
    const heard = sounding.filter((moment) =>
      moment[part].some((mine, band) => mine > 0.01 * sum(moment[part]) && mine > 0.4 * others(moment, band)),
    )
    return `${name} ${Math.round((100 * heard.length) / (sounding.length || 1))}`
  })
  return `heard through the others, in % of the time it sounds: ${words.join(', ')}`
}

const sum = (list) => list.reduce((total, x) => total + x, 0)
const inBands = (found) =>
  BARK.slice(1).map((high, i) => {
    let energy = 0
    for (let n = Math.ceil((BARK[i] * 2 * found.length) / RATE); n < (high * 2 * found.length) / RATE; n++)
      energy += found[n] ** 2
    return energy
  })

/** Pairs of effects, the most alike first. It compares their loudness in 18 bands at 40 moments. */
export function likeness(sounds) {
  const prints = sounds.map(({ mono }) => {
    const print = []
    for (let moment = 0; moment < 40; moment++) {
      const found = spectrum(mono, Math.round((moment + 0.5) * 0.02 * RATE), 1024)
      for (let band = 0; band < 18; band++) {
        const low = (100 * 2 ** (band * 0.4) * 1024) / RATE
        let energy = 1e-12
        for (let i = Math.max(1, Math.floor(low)); i <= low * 2 ** 0.4; i++) energy += found[i] ** 2
        print.push(Math.max(0, 10 * Math.log10(energy) + 75))
      }
    }
    const size = Math.hypot(...print)
    return print.map((value) => value / size)
  })
  return sounds
    .flatMap((one, i) =>
      sounds.slice(i + 1).map((two, j) => ({
        one: one.name,
        two: two.name,
        alike: prints[i].reduce((sum, x, n) => sum + x * prints[i + 1 + j][n], 0),
      })),
    )
    .sort((a, b) => b.alike - a.alike)
}
