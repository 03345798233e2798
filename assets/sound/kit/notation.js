// Reads a song written as text. The README shows the notation; errors tell file, line and bar.

const STEPS = { C: 0, D: 2, E: 4, F: 5, G: 7, A: 9, B: 11 }
const CHORDS = {
  '': [0, 4, 7],
  m: [0, 3, 7],
  5: [0, 7],
  7: [0, 4, 7, 10],
  maj7: [0, 4, 7, 11],
  m7: [0, 3, 7, 10],
  6: [0, 4, 7, 9],
  m6: [0, 3, 7, 9],
  sus2: [0, 2, 7],
  sus4: [0, 5, 7],
  '7sus4': [0, 5, 7, 10],
  add9: [0, 2, 4, 7],
  madd9: [0, 2, 3, 7],
  dim: [0, 3, 6],
  m7b5: [0, 3, 6, 10],
  dim7: [0, 3, 6, 9],
  aug: [0, 4, 8],
}
const SCALES = { major: [0, 2, 4, 5, 7, 9, 11], minor: [0, 2, 3, 5, 7, 8, 10] }
const accidental = (sign) => (sign === '#' ? 1 : sign === 'b' ? -1 : 0)

export function pitch(name) {
  const found = /^([A-G])([#b]?)(\d)$/.exec(name)
  return found && 12 * (+found[3] + 1) + STEPS[found[1]] + accidental(found[2])
}

function chord(name) {
  const found = /^([A-G])([#b]?)([^/]*)(?:\/([A-G])([#b]?))?$/.exec(name)
  const tones = found && CHORDS[found[3]]
  if (!tones) return null
  const root = STEPS[found[1]] + accidental(found[2])
  const bass = found[4] ? STEPS[found[4]] + accidental(found[5]) : root
  return { name, bass: (bass + 12) % 12, tones: tones.map((tone) => (root + tone + 12) % 12) }
}

export function readSong(text, file = 'song') {
  const place = { file, line: 0 }
  return play(parse(text, place), place)
}

const fail = (place, what) => {
  throw new Error(`${place.file}:${place.line}: ${what}`)
}
const number = (word, place) => (word && Number.isFinite(+word) ? +word : fail(place, `'${word}' is not a number`))

// --- text to a score: sections, which consist of systems (a line of chords and what the parts play to it)

function parse(text, place) {
  const song = {
    title: place.file,
    tempo: 120,
    beats: 4,
    swing: 0.5,
    loudness: -16,
    echo: [0.75, 0.35],
    room: 1,
    parts: new Map(),
    sections: new Map(),
    order: [],
  }
  const riffs = new Map()
  let section = null
  text.split('\n').forEach((raw, i) => {
    place.line = i + 1
    const line = raw.replace(/(^|\s)#( .*|$)/, '').trim()
    const [word, ...rest] = line.split(/\s+/)
    const tail = line.slice(word.length).trim()
    if (!line) return
    if (word === 'bars') section = newSection(song, rest, place)
    else if (word === 'key') (section ?? song).key = tail
    else if (section && word === 'swing') section.swing = number(rest[0], place)
    else if (section && word === 'loud') section.loud = rest.map((value) => number(value, place))
    else if (section) addRow(song, section, word, () => barsOf(tail, word, riffs, place), place)
    else if (word === 'riff') riffs.set(rest[0], barsOf(tail.slice(rest[0].length).trim(), rest[0], riffs, place))
    else if (word === 'part' || word === 'drum') song.parts.set(rest[0], newPart(word, rest, place))
    else if (word === 'order') song.order = rest.map((name) => ({ name, line: place.line }))
    else if (word === 'echo') song.echo = rest.map((value) => number(value, place))
    else if (word === 'title' || word === 'resource') song[word] = tail
    else if (['tempo', 'beats', 'swing', 'loudness', 'room'].includes(word)) song[word] = number(rest[0], place)
    else fail(place, tail.startsWith('|') ? `${word}: notes stand below a 'bars' line` : `'${word}' is unknown here`)
  })
  return song
}

function newPart(word, [name, voice, ...settings], place) {
  if (!voice || settings.length % 2) fail(place, `write: ${word} name voice, then pairs like 'loud -6'`)
  const set = {}
  for (let i = 0; i < settings.length; i += 2)
    set[settings[i]] = pitch(settings[i + 1]) ?? number(settings[i + 1], place)
  return { name, voice, drum: word === 'drum', set, place: `${place.file}:${place.line}` }
}

function newSection({ sections, key }, [name, like, model], place) {
  if (!name || (like && (like !== 'like' || !sections.has(model))))
    fail(place, 'write: bars NAME, or: bars NAME like OTHER')
  const section = { name, key, systems: model ? [...sections.get(model).systems] : [], at: -1 }
  sections.set(name, section)
  return section
}

function addRow({ parts }, section, word, bars, place) {
  if (word === 'chords') {
    section.at++
    section.systems[section.at] = { chords: bars(), rows: new Map(section.systems[section.at]?.rows) }
  } else if (section.at < 0) fail(place, `a 'chords' line comes first`)
  else if (!parts.has(word)) fail(place, `there is no part '${word}'`)
  else section.systems[section.at].rows.set(word, bars())
}

/** Cuts a line at its bar lines. `%` repeats the bar before, `%3` three times, `=name` puts in a riff. */
function barsOf(text, name, riffs, place) {
  if (!/^\|.*\|$/.test(text)) fail(place, `${name}: bars stand between | and |`)
  const bars = []
  for (const cell of text
    .slice(1, -1)
    .split('|')
    .map((cell) => cell.trim())) {
    const again = /^%(\d*)$/.exec(cell)
    const riff = /^=(\S+)$/.exec(cell)
    if (again && !bars.length) fail(place, `${name}: nothing to repeat before '${cell}'`)
    if (again) bars.push(...Array(+again[1] || 1).fill(bars.at(-1)))
    else if (riff) bars.push(...(riffs.get(riff[1]) ?? fail(place, `${name}: no riff '${riff[1]}'`)))
    else bars.push({ text: cell, line: place.line })
  }
  return bars
}

// --- score to events, in beats from the start

function play(song, place) {
  const events = []
  const chords = []
  const marks = []
  let beat = 0
  for (const { name, line } of song.order) {
    place.line = line
    const section = song.sections.get(name) ?? fail(place, `there are no bars '${name}'`)
    const start = beat
    const { key, swing = song.swing, loud = [0] } = section
    const mark = { name, beat, key, swing, loud }
    marks.push(mark)
    for (const system of section.systems) {
      const at = (row, index) => `${row}, bar ${(beat - start) / song.beats + index + 1} of ${name}`
      const here = playChords(song, system.chords, beat, at, place)
      chords.push(...here)
      for (const [row, bars] of system.rows) {
        place.line = bars[0].line
        if (bars.length !== system.chords.length)
          fail(place, `${at(row, 0)}: ${bars.length} bars under ${system.chords.length} bars of chords`)
        events.push(...playPart(song, song.parts.get(row), bars, beat, here, at, place))
      }
      beat += system.chords.length * song.beats
    }
    mark.end = beat
  }
  if (!beat) fail(place, `an 'order' line must name the bars to play`)
  const notes = [...song.parts.values()].flatMap((part) =>
    voiceChords(
      part,
      events.filter((event) => event.part === part.name),
      chords,
    ),
  )

  // The loop begins after the first bar, which is heard once without the echo of the song's end, and then with it.
  // Times are whole samples at 44,100 Hz and at 48,000.
  const whole = (seconds) => Math.round(seconds * 300) / 300
  const seconds = whole((beat * 60) / song.tempo)
  const loopStart = whole((seconds * song.beats) / beat)
  return {
    ...song,
    beatsLong: beat,
    seconds,
    loop: { loopStart, loopEnd: whole(loopStart + seconds) },
    chords,
    marks,
    events: notes.sort((a, b) => a.start - b.start),
  }
}

function playChords(song, bars, beat, at, place) {
  const chords = []
  bars.forEach((bar, i) => {
    place.line = bar.line
    for (const { token, start, length } of spread(bar.text, beat + i * song.beats, song.beats, at('chords', i), place))
      if (token === '-' && chords.length) chords.at(-1).length += length
      else
        chords.push({ ...(chord(token) ?? fail(place, `${at('chords', i)}: '${token}' is no chord`)), start, length })
  })
  return chords
}

const STROKES = { x: 1, X: 1.3, o: 0.5 }

function playPart(song, part, bars, beat, chords, at, place) {
  const events = []
  let last = [] // the notes that a following `-` holds
  bars.forEach((bar, i) => {
    place.line = bar.line
    const text = part.drum ? bar.text.replace(/\s/g, '').split('').join(' ') : bar.text
    for (const { token, start, length } of spread(text, beat + i * song.beats, song.beats, at(part.name, i), place)) {
      if (token === '-' && !part.drum) {
        if (!last.length) fail(place, `${at(part.name, i)}: '-' has nothing to hold`)
        for (const event of last) event.length += length
        continue
      }
      if (token === '.') last = []
      else if (part.drum)
        last = [
          {
            part: part.name,
            start,
            length,
            strength: STROKES[token] ?? fail(place, `${at(part.name, i)}: '${token}' is no stroke (x, X, o or .)`),
          },
        ]
      else {
        const [, slide, names, signs] = /^(~?)(.*?)([!?']*)$/.exec(token)
        const from = slide && last.length ? last[0].pitch : null
        const strength = signs.includes('!') ? 1.3 : signs.includes('?') ? 0.6 : 1
        const short = signs.includes("'")
        last = names
          .split('+')
          .map((name) => ({ part: part.name, start, length, strength, short, from, ...tone(name) }))
      }
      events.push(...last)
    }
    function tone(name) {
      if (/^[*1-9]$/.test(name)) return { voice: name }
      return { pitch: pitch(name) ?? fail(place, `${at(part.name, i)}: '${name}' is no note`) }
    }
  })
  for (const event of events)
    if (event.voice) event.chord = chords.findLast((chord) => chord.start <= event.start + 1e-6)
  return events
}

/** Divides the time of a bar evenly among its steps, and that of a step [a b] among the steps in it. */
function spread(text, start, length, at, place, inside = false) {
  const steps = []
  let depth = 0
  for (const token of text.replace(/[[\]]/g, ' $& ').trim().split(/\s+/)) {
    if (token === ']' && --depth < 0) fail(place, `${at}: ']' without '['`)
    if (depth) steps[steps.length - 1] += ` ${token}`
    else if (token !== ']') steps.push(token === '[' ? '' : token)
    if (token === '[') depth++
  }
  if (depth) fail(place, `${at}: '[' without ']'`)
  if (!inside && ![1, 2, 3, 4, 6, 8, 9, 12, 16, 18, 24, 32].includes(steps.length))
    fail(place, `${at}: ${steps.length} steps don't share a bar evenly`)
  const each = length / steps.length
  return steps.flatMap((token, i) => {
    const step = { token, start: start + i * each, length: each }
    return token.startsWith(' ') ? spread(token, step.start, each, at, place, true) : [step]
  })
}

/** Turns chord signs into notes. Each chord takes the position that moves the fewest steps from the one before. */
function voiceChords(part, events, chords) {
  if (!events.some((event) => event.chord)) return events
  const { notes: count = 3, near = 64 } = part.set
  const positions = new Map()
  let before = null
  for (const chord of chords) {
    const tones = chord.tones.length > count ? chord.tones.slice(1) : chord.tones // the bass has the root
    let best = null
    for (let low = near - 14; low <= near + 4; low++) {
      if (!tones.includes(low % 12)) continue
      const notes = [low]
      for (let next = low + 1; notes.length < count; next++) if (tones.includes(next % 12)) notes.push(next)
      const moves = before ? notes.reduce((sum, note, i) => sum + Math.abs(note - before[i]), 0) : 0
      const cost = moves + Math.abs(notes.reduce((sum, note) => sum + note, 0) / count - near) * 0.7
      if (!best || cost < best.cost) best = { cost, notes }
    }
    before = best.notes
    positions.set(chord, before)
  }
  return events.flatMap((event) => {
    if (!event.chord) return [event]
    const notes = positions.get(event.chord)
    const step = event.voice - 1
    if (event.voice === '*') return notes.map((pitch) => ({ ...event, pitch }))
    return [{ ...event, pitch: notes[step % count] + 12 * Math.floor(step / count) }]
  })
}

export const scaleOf = (key) => {
  const [name, kind] = key.split(' ')
  const root = STEPS[name[0]] + accidental(name[1])
  return SCALES[kind].map((step) => (root + step) % 12)
}
