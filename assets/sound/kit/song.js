// Plays a song that notation.js has read: every different note is made once, parts are mixed by loudness,
// then come echo, room, the master's loudness and the seam of the loop.

import { briefLoudness, loudness, master } from './loudness.js'
import { echo, room } from './space.js'
import { LAYER, RATE, sound } from './synth.js'
import * as band from './voices.js'

/**
 * What the line of a part can set besides its voice. loud: as heard, in dB above or below the tune; pan: -1 left to 1
 * right; echo, room: how much is sent there; held: how much of its time a note sounds; wide: cents between the left copy
 * and the right one; roll: seconds between the notes of a chord; late: seconds behind the beat; notes: how many a chord
 * has; near: the pitch around which they lie.
 */
const MIX = { loud: 0, pan: 0, echo: 0, room: 0.12, held: 0.92, wide: 0, roll: 0, late: 0, notes: 0, near: 0 }
const MARGIN = 0.15 // seconds after the loop's end, so that a decoder may come late

export function renderSong(song, { solo } = {}) {
  const first = Math.round(song.loop.loopStart * RATE)
  const loop = Math.round(song.seconds * RATE)
  const length = first + loop + Math.round(MARGIN * RATE)
  const [left, right, toEcho, toRoom] = Array.from({ length: 4 }, () => new Float32Array(length))
  const channels = [left, right]

  for (const part of song.parts.values()) {
    if (solo && !solo.includes(part.name)) continue
    const mix = { ...MIX, ...part.set }
    const angle = ((mix.pan + 1) * Math.PI) / 4
    for (const { start, tone, gain } of strokes(song, part, mix))
      for (let at = start; at < length; at += loop) {
        add(tone.left, left, at, gain * Math.cos(angle))
        add(tone.right, right, at, gain * Math.sin(angle))
        add(tone.left, toEcho, at, gain * mix.echo)
        add(tone.left, toRoom, at, gain * mix.room)
      }
  }
  echo(toEcho, left, right, { seconds: (song.echo[0] * song.seconds) / song.beatsLong, again: song.echo[1] })
  room(toRoom, left, right, { seconds: song.room })
  if (!solo) master(channels, song.loudness, () => loudness(channels, first, first + loop))
  for (const channel of channels) closeLoop(channel, first + loop, loop)
  return { channels }
}

/** The notes of a part: where each starts, how it sounds, and how loud. */
function strokes(song, part, mix) {
  const voice = voiceOf(part)
  const made = new Map()
  const moments = new Map()
  const found = []
  for (const event of song.events) {
    if (event.part !== part.name) continue
    const start = timeOf(song, event.start)
    const full = timeOf(song, event.start + event.length) - start
    const seconds = Math.round(full * (event.short ? 0.45 : mix.held) * 200) / 200
    const key = part.drum ? '' : `${event.pitch} ${seconds} ${event.from}`
    if (!made.has(key)) {
      const play = (cents) => sound(voice, { pitch: (event.pitch ?? 60) + cents / 100, seconds, from: event.from })
      const left = play(-mix.wide / 2)
      made.set(key, { left, right: mix.wide ? play(mix.wide / 2) : left, energy: 10 ** (briefLoudness([left]) / 10) })
    }
    const tone = made.get(key)
    const moment = moments.get(start) ?? { notes: 0, energy: 0 }
    // as singers do it: short notes softer, high notes louder
    const accent = part.drum ? 1 : 0.82 + 0.18 * Math.min(1, event.length) + (event.pitch - 69) * 0.004
    found.push({
      start: Math.round((start + moment.notes * mix.roll + mix.late) * RATE),
      tone,
      gain: event.strength * accent * 10 ** (loudAt(song, event.start) / 20),
    })
    moments.set(start, { notes: moment.notes + 1, energy: moment.energy + tone.energy })
  }
  const heard = [...moments.values()].reduce((sum, { energy }) => sum + energy, 0) / moments.size
  const level = Math.sqrt(10 ** ((mix.loud - 20) / 10) / heard)
  return found.map((stroke) => ({ ...stroke, gain: stroke.gain * level }))
}

const markAt = ({ marks }, beat) => marks.findLast((mark) => mark.beat <= beat + 1e-6)

/** The loudness of a section at a beat, in dB. A section can grow louder or softer from its start to its end. */
function loudAt(song, beat) {
  const { beat: from, end, loud } = markAt(song, beat)
  const [first, last = first] = loud
  return first + ((last - first) * (beat - from)) / (end - from)
}

/** The seconds at which a beat comes. Swing moves what lies between whole beats. */
function timeOf(song, beat) {
  const { seconds, beatsLong } = song
  const { swing } = markAt(song, beat)
  const whole = Math.floor(beat + 1e-9)
  const part = Math.max(0, beat - whole)
  return ((whole + (part < 0.5 ? part * 2 * swing : swing + (part - 0.5) * 2 * (1 - swing))) * seconds) / beatsLong
}

function add(samples, to, at, gain) {
  const end = gain ? Math.min(samples.length, to.length - at) : 0
  for (let n = 0; n < end; n++) to[at + n] += samples[n] * gain
}

/** Fades the end of a loop into what sounded one loop earlier, so that the first bar follows without a seam. */
function closeLoop(channel, end, loop) {
  const fade = Math.round(0.05 * RATE)
  for (let n = end - fade; n < channel.length; n++)
    channel[n] += (channel[n - loop] - channel[n]) * Math.min(1, (n - end + fade) / fade)
}

/** The voice of a part, its first layer changed by the numbers in the part's line. */
function voiceOf({ name, voice, drum, set, place }) {
  const found = (drum ? band.drums : band.voices)[voice]
  if (!found) throw new Error(`${place}: there is no ${drum ? 'drum' : 'voice'} '${voice}'`)
  const changes = Object.fromEntries(Object.entries(set).filter(([key]) => !(key in MIX)))
  for (const key in changes) if (!(key in LAYER)) throw new Error(`${place}: ${name} can't have a '${key}'`)
  return [found].flat().map((layer, i) => (i ? layer : { ...layer, ...changes }))
}
