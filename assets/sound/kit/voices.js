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
  // answers and colour
  pluck: { wave: 'pluck', bright: 0.35, ring: 1.4, release: 0.12 },
  bell: { wave: 'bell', ratio: 4, index: 0.9, indexTime: 0.12, attack: 0.003, decay: 0.45, sustain: 0, release: 0.3 },
  // chords
  chop: { wave: 'pulse', width: 0.35, cut: 3200, cutTo: 1100, cutTime: 0.05, attack: 0.005, decay: 0.09, sustain: 0.12, release: 0.05 },
  pad: { wave: 'pulse', width: 0.4, sway: 0.15, swayRate: 0.35, cut: 1100, follow: 0.3, attack: 0.12, decay: 0.6, sustain: 0.8, release: 0.35 },
  // basses
  bass: [
    { wave: 'triangle', drive: 0.8, attack: 0.006, decay: 0.35, sustain: 0.6, release: 0.05 },
    { wave: 'pulse', width: 0.5, level: 0.3, cut: 1300, cutTo: 500, cutTime: 0.08, attack: 0.005, decay: 0.25, sustain: 0.35, release: 0.05 },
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
