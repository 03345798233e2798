// The sounds and tunes that rules play, under the names by which they know them. The files behind them have plain names.
export const sounds = [
  'jump.wav',
  'coin.wav',
  'health-1.wav',
  'cartoon033.wav',
  'fireball-explosion.wav',
  'click3.wav',
  'level-complete.wav',
  'teleport.wav',
  'happy-8bit-loop-01.mp3',
  'mountain-trials.mp3',
] as const

export type SoundName = (typeof sounds)[number]
