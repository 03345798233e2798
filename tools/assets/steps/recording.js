// A recording in assets/replace/ takes the place of a composed sound: jump.wav.ogg that of jump.wav.
import { readFileSync } from 'node:fs'
import { basename, extname } from 'node:path'

const BEGINNINGS = { '.wav': /^RIFF/, '.ogg': /^OggS/, '.flac': /^fLaC/, '.mp3': /^(ID3|\xff[\xe0-\xff])/ }

export default async function recording({ source, save }) {
  const type = extname(source)
  const content = readFileSync(source)
  if (!BEGINNINGS[type].test(content.toString('latin1', 0, 4))) throw new Error(`this is no ${type.slice(1)} file`)
  return { sounds: { [basename(source, type)]: { file: save('recording', type.slice(1), content) } } }
}
