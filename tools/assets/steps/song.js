// A song becomes an mp3.
import { readFileSync } from 'node:fs'
import { basename } from 'node:path'
import { mp3 } from '../../../assets/sound/kit/files.js'
import { readSong } from '../../../assets/sound/kit/notation.js'
import { renderSong } from '../../../assets/sound/kit/song.js'

export default async function song({ source, save }) {
  const song = readSong(readFileSync(source, 'utf8'), basename(source))
  const file = save(basename(source, '.txt'), 'mp3', await mp3(renderSong(song).channels))
  return { sounds: { [song.resource]: { file, ...song.loop } } }
}
