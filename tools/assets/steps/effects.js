// All effects become files: flac, since they must start at their first sample; the long jingles mp3.
import { renderEffect } from '../../../assets/sound/kit/effect.js'
import { flac, mp3 } from '../../../assets/sound/kit/files.js'
import { load } from '../load.js'

export default async function effects({ source, save }) {
  const sounds = {}
  for (const [name, effect] of Object.entries((await load(source)).effects)) {
    const channels = renderEffect(effect)
    const file = effect.wide
      ? save(effect.file, 'mp3', await mp3(channels))
      : save(effect.file, 'flac', await flac(channels))
    sounds[name] = { file, ...(effect.loops && { loopStart: 0, loopEnd: effect.seconds }) }
  }
  return { sounds }
}
