// Brinco's band. Every song plays with these voices, so that the game sounds like one place.
// A voice is a layer or several (numbers: see synth.js).

export const voices = {
  // tunes
  whistle: [
    { wave: 'pulse', width: 0.5, cut: 1500, follow: 0.8, attack: 0.018, decay: 0.25, sustain: 0.72, release: 0.07, scoop: -0.8, scoopTime: 0.02, vibrato: 0.2, vibratoDelay: 0.2 },
    { wave: 'noise', level: 0.05, filter: 'band', cut: 2600, q: 1.5, attack: 0.01, decay: 0.06, sustain: 0.25, release: 0.05 },
  ],
  reed: { wave: 'pulse', width: 0.28, sway: 0.05, swayRate: 0.7, cut: 4200, cutTo: 2600, attack: 0.012, decay: 0.3, sustain: 0.7, release: 0.08, vibrato: 0.16, vibratoDelay: 0.24 },
  flute: [
    { wave: 'triangle', attack: 0.025, decay: 0.3, sustain: 0.8, release: 0.09, vibrato: 0.15, vibratoDelay: 0.25 },
    { wave: 'pulse', width: 0.5, level: 0.25, cut: 1400, attack: 0.03, release: 0.08 },
  ],
  // one singer, no words: every note opens from oo to ah
  singer: [
    { wave: 'saw', level: 0.9, vowel: [[[0, 480, 0.16, 780], 1], [[0, 900, 0.16, 1250], 0.6], [2800, 0.14]], q: 2.4, attack: 0.06, decay: 0.6, sustain: 0.82, release: 0.18, scoop: -0.5, scoopTime: 0.05, vibrato: 0.28, vibratoRate: 5.3, vibratoDelay: 0.3 },
    { wave: 'triangle', level: 0.7, attack: 0.05, decay: 0.6, sustain: 0.85, release: 0.18, scoop: -0.5, scoopTime: 0.05, vibrato: 0.28, vibratoRate: 5.3, vibratoDelay: 0.3 },
    { wave: 'noise', level: 0.05, filter: 'band', cut: 2400, q: 1.2, attack: 0.03, decay: 0.08, sustain: 0.3, release: 0.12 },
  ],
  // a fairground's pipes: a second rank not quite in tune, a softer one an octave up, and the wind that wakes them
  organ: [
    { wave: 'triangle', vibrato: 0.05, vibratoRate: 6.2, vibratoDelay: 0, attack: 0.02, release: 0.045 },
    { wave: 'triangle', up: 0.1, level: 0.15, attack: 0.03, release: 0.04 },
    { wave: 'pulse', up: 12, level: 0.34, cut: 3800, attack: 0.014, release: 0.04 },
    { wave: 'sine', up: 19, level: 0.16, attack: 0.012, release: 0.04 },
    { wave: 'noise', level: 0.16, filter: 'band', cut: 2400, q: 1.4, attack: 0.004, decay: 0.022, sustain: 0.06, release: 0.03 },
  ],
  horn: { wave: 'saw', detune: 5, cut: 500, cutTo: 1900, cutTime: 0.07, follow: 0.6, attack: 0.035, decay: 0.4, sustain: 0.75, release: 0.09, scoop: -0.5, vibrato: 0.12, vibratoDelay: 0.35 },
  // a trumpet behind its mute
  muted: { wave: 'saw', drive: 1.5, vowel: [[1150, 1], [1750, 0.7], [2900, 0.25]], q: 2.2, attack: 0.02, decay: 0.3, sustain: 0.7, release: 0.08, scoop: -0.7, vibrato: 0.25, vibratoRate: 5, vibratoDelay: 0.3 },
  choir: [
    { wave: 'saw', detune: 11, vowel: [[640, 1], [1120, 0.45], [2600, 0.1]], q: 3, attack: 0.16, release: 0.35, vibrato: 0.15, vibratoDelay: 0.3 },
    { wave: 'triangle', level: 0.35, attack: 0.14, release: 0.3 },
  ],
  // a tube of gas that glows in the rain: it slides from note to note and hums an octave below
  neon: [
    { wave: 'saw', detune: 9, cut: 1500, cutTo: 2400, cutTime: 0.2, follow: 0.6, glide: 0.06, attack: 0.03, decay: 0.6, sustain: 0.75, release: 0.12, vibrato: 0.22, vibratoRate: 5, vibratoDelay: 0.35 },
    { wave: 'triangle', up: -12, level: 0.3, glide: 0.06, attack: 0.05, release: 0.12, vibrato: 0.22, vibratoRate: 5, vibratoDelay: 0.35 },
    { wave: 'sine', up: 12, level: 0.2, glide: 0.06, attack: 0.06, release: 0.12, vibrato: 0.22, vibratoRate: 5, vibratoDelay: 0.35 },
  ],
  // answers and colour
  log: [
    { wave: 'triangle', bend: [0, 3, 0.03, 0], attack: 0.002, decay: 0.11, sustain: 0, release: 0.1 },
    { wave: 'noise', level: 0.3, filter: 'band', cut: 900, q: 1.2, attack: 0.001, decay: 0.012, sustain: 0 },
  ],
  bubble: { wave: 'sine', bend: [0, -7, 0.06, 0], attack: 0.012, decay: 0.12, sustain: 0, release: 0.08 },
  pluck: { wave: 'pluck', bright: 0.35, ring: 1.4, release: 0.12 },
  bell: { wave: 'bell', ratio: 4, index: 0.9, indexTime: 0.12, attack: 0.003, decay: 0.45, sustain: 0, release: 0.3 },
  // chords
  chop: { wave: 'pulse', width: 0.35, cut: 3200, cutTo: 1100, cutTime: 0.05, attack: 0.005, decay: 0.09, sustain: 0.12, release: 0.05 },
  pad: { wave: 'pulse', width: 0.4, sway: 0.15, swayRate: 0.35, cut: 1100, follow: 0.3, attack: 0.12, decay: 0.6, sustain: 0.8, release: 0.35 },
  // basses
  // a bass guitar: its upper half also sounds from a phone
  electric: [
    { wave: 'pulse', width: 0.15, level: 0.85, filter: 'band', cut: 1400, cutTo: 800, cutTime: 0.07, q: 0.8, follow: 0.1, attack: 0.004, decay: 0.2, sustain: 0.5, release: 0.05 },
    { wave: 'triangle', drive: 0.8, attack: 0.006, decay: 0.35, sustain: 0.6, release: 0.05 },
  ],
  bass: [
    { wave: 'triangle', drive: 0.8, attack: 0.006, decay: 0.35, sustain: 0.6, release: 0.05 },
    { wave: 'pulse', width: 0.5, level: 0.3, cut: 1300, cutTo: 500, cutTime: 0.08, attack: 0.005, decay: 0.25, sustain: 0.35, release: 0.05 },
  ],
  // a double bass, plucked: the edge of its string is what small loudspeakers hear
  upright: [
    { wave: 'triangle', drive: 1.2, attack: 0.006, decay: 0.4, sustain: 0.45, release: 0.06 },
    { wave: 'pluck', level: 0.8, bright: 0.6, ring: 0.9, release: 0.06 },
    { wave: 'pulse', width: 0.25, level: 0.3, cut: 2800, cutTo: 700, cutTime: 0.06, attack: 0.004, decay: 0.2, sustain: 0.3, release: 0.05 },
  ],
  bellows: [
    { wave: 'pulse', width: 0.3, sway: 0.12, swayRate: 1.6, detune: 7, cut: 500, cutTo: 1500, cutTime: 0.18, follow: 0.3, attack: 0.05, decay: 0.3, sustain: 0.75, release: 0.09 },
    { wave: 'triangle', level: 0.7, attack: 0.02, release: 0.08 },
  ],
}

// `glove` is a ball that lands in leather, `bat` a knock of wood: our snare and our woodblock
export const drums = {
  kick: [
    { wave: 'sine', note: 33, bend: [0, 22, 0.02, 9, 0.07, 0], attack: 0.002, decay: 0.09, sustain: 0, lasts: 0.4 },
    { wave: 'noise', level: 0.12, cut: 1800, attack: 0.001, decay: 0.006, sustain: 0, lasts: 0.1 },
  ],
  glove: [
    { wave: 'noise', level: 0.8, filter: 'band', cut: 1500, cutTo: 900, cutTime: 0.03, q: 0.9, attack: 0.002, decay: 0.035, sustain: 0, lasts: 0.3 },
    { wave: 'noise', level: 0.35, filter: 'high', cut: 3000, at: 0.004, attack: 0.002, decay: 0.03, sustain: 0, lasts: 0.3, seed: 5 },
    { wave: 'triangle', level: 0.7, note: 50, bend: [0, 7, 0.03, 0], attack: 0.002, decay: 0.045, sustain: 0, lasts: 0.3 },
  ],
  bat: [
    { wave: 'sine', note: 81, bend: [0, 1.5, 0.015, 0], attack: 0.0015, decay: 0.028, sustain: 0, lasts: 0.2 },
    { wave: 'triangle', level: 0.4, note: 93.5, attack: 0.0015, decay: 0.012, sustain: 0, lasts: 0.2 },
  ],
  snare: [
    { wave: 'noise', level: 0.7, filter: 'band', cut: 3200, q: 0.6, attack: 0.002, decay: 0.055, sustain: 0, lasts: 0.3 },
    { wave: 'triangle', level: 0.45, note: 55, bend: [0, 5, 0.02, 0], attack: 0.002, decay: 0.035, sustain: 0, lasts: 0.3 },
  ],
  brush: { wave: 'noise', filter: 'band', cut: 4200, q: 0.7, attack: 0.012, decay: 0.04, sustain: 0, lasts: 0.3 },
  hat: { wave: 'noise', filter: 'high', cut: 6500, attack: 0.0015, decay: 0.018, sustain: 0, lasts: 0.2 },
  shaker: { wave: 'noise', filter: 'band', cut: 6000, q: 1.2, attack: 0.02, decay: 0.022, sustain: 0, lasts: 0.2 },
  anvil: [
    { wave: 'noise', level: 0.35, grain: 9000, filter: 'band', cut: 3800, q: 2, attack: 0.0015, decay: 0.018, sustain: 0, lasts: 0.3 },
    { wave: 'bell', level: 0.3, note: 86, ratio: 2.76, index: 2.2, indexTime: 0.05, attack: 0.0015, decay: 0.07, sustain: 0, lasts: 0.6 },
  ],
  tom: { wave: 'triangle', note: 45, bend: [0, 8, 0.05, 0], attack: 0.003, decay: 0.11, sustain: 0, lasts: 0.5 },
  splash: { wave: 'noise', filter: 'high', cut: 4000, attack: 0.004, decay: 0.35, sustain: 0, lasts: 2, release: 0.5 },
}
