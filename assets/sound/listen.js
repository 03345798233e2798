// For those who can't hear: a report on sounds, and pictures of them in .generated/listen/ to open in a browser.
// node listen.js menu       one song: notes, sound, piano roll above its spectrogram
// node listen.js effects    all effects: spectrograms, and which are most alike
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { effects } from './effects.js'
import { likeness, readMix, readNotes, readSound } from './kit/ears.js'
import { renderEffect } from './kit/effect.js'
import { readSong } from './kit/notation.js'
import { roll, spectrogram } from './kit/picture.js'
import { renderSong } from './kit/song.js'

const here = (path) => new URL(path, import.meta.url)
const what = process.argv[2] ?? 'effects'
const image = (png, x, y, width, height) =>
  `<image x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="none" href="data:image/png;base64,${png.toString('base64')}"/>`
const page = (width, height, inside) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" font-family="sans-serif"><rect width="100%" height="100%" fill="#fff"/>${inside}</svg>`
const mix = (channels) => (channels[1] ? channels[0].map((x, n) => (x + channels[1][n]) / 2) : channels[0])
const out = here('../../.generated/listen/')
mkdirSync(out, { recursive: true })

if (what === 'effects') {
  const sounds = Object.values(effects).map((effect) => ({
    ...effect,
    name: effect.file,
    mono: mix(renderEffect(effect)),
  }))
  const pictures = sounds.map(({ name, seconds, mono, volume }, i) => {
    const x = (i % 5) * 370 + 10
    const y = Math.floor(i / 5) * 210 + 20
    const span = seconds > 0.6 ? 2 : 0.6
    const png = spectrogram(
      mono.map((value) => (value * volume) / 25),
      { seconds: span, width: 350, height: 180, size: 1024 },
    )
    return `<text x="${x}" y="${y - 4}" font-size="13">${name}, ${seconds} s (${span} s shown)</text>${image(png, x, y, 350, 180)}`
  })
  writeFileSync(new URL('effects.svg', out), page(1860, Math.ceil(sounds.length / 5) * 210 + 10, pictures.join('')))
  console.log('most alike (1: the same):')
  for (const { one, two, alike } of likeness(sounds).slice(0, 12)) console.log(` ${alike.toFixed(2)} ${one}, ${two}`)
} else {
  const file = `songs/${what}.txt`
  const song = readSong(readFileSync(here(file), 'utf8'), file)
  const { channels } = renderSong(song)
  const notes = roll(song)
  const png = spectrogram(mix(channels), { seconds: song.seconds, width: 1840, height: 300, size: 4096 })
  writeFileSync(
    new URL(`${what}.svg`, out),
    page(1900, notes.height + 320, notes.inside + image(png, 50, notes.height, 1840, 300)),
  )
  const solos = Object.fromEntries(
    [...song.parts.keys()].map((part) => [part, mix(renderSong(song, { solo: [part] }).channels)]),
  )
  console.log([...readNotes(song), ...readSound(song, channels), readMix(solos)].join('\n'))
}
console.log(`drawn: .generated/listen/${what}.svg`)
