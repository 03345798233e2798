// All effects of the game as a few numbers each: layers as in kit/synth.js.
// Pitched effects stand on D and A, the two notes that every song's key holds.
import { drums } from './kit/voices.js'

const [A2, D3, A3, D4, A4, D5, A5, D6, A6] = [45, 50, 57, 62, 69, 74, 81, 86, 93]
const tick = (at, cut, more = {}) => ({ wave: 'noise', filter: 'band', cut, q: 1.2, at, lasts: 0.1, attack: 0.002, decay: 0.009, sustain: 0, ...more })
const stroke = (drum, at, level, more = {}) => drums[drum].map(layer => ({ ...layer, at: (layer.at ?? 0) + at, level: (layer.level ?? 1) * level, ...more }))

// volume: the one at which the game plays it; heard: its loudness at that volume, in LUFS (the music has -26)
export const effects = {
  // --- moving and taking
  'jump.wav': {
    file: 'jump', seconds: 0.12, volume: 100, heard: -21,
    // a phone's speaker plays only the upper octave
    layers: [[D4, 1], [D5, 0.6]].map(([note, level]) => ({ wave: 'triangle', note, level, bend: [0, 0, 0.02, 0, 0.085, 7], lasts: 0.075, attack: 0.012, decay: 0.2, sustain: 0.7, release: 0.04 })),
  },
  'coin.wav': {
    file: 'coin', seconds: 0.15, volume: 100, heard: -21,
    layers: [
      { width: 0.25, note: D5, cut: 4500, lasts: 0.04, attack: 0.004, release: 0.012 },
      { width: 0.25, note: A5, cut: 4500, at: 0.045, lasts: 0.03, attack: 0.004, decay: 0.05, sustain: 0.4, release: 0.075 },
    ],
  },
  'health-1.wav': {
    file: 'heart', seconds: 0.4, volume: 50, heard: -20,
    layers: [A4, D5, A5].map((note, i) => ({ wave: 'triangle', note, at: i * 0.095, lasts: i < 2 ? 0.09 : 0.1, attack: 0.014, decay: 0.15, sustain: 0.6, release: i < 2 ? 0.08 : 0.11, vibrato: 0.2, vibratoDelay: 0.05 })),
  },
  'bite-cartoon-style.mp3': {
    file: 'bite', seconds: 0.15, volume: 40, heard: -22,
    layers: [tick(0, 2600), tick(0.042, 1900, { seed: 2 }), tick(0.088, 1300, { seed: 3, decay: 0.014 })],
  },

  // --- the player's shots, one for each world
  'cartoon033.wav': {
    file: 'shot-sling', seconds: 0.15, volume: 100, heard: -21,
    layers: [tick(0, 1800, { level: 0.6 }), { width: 0.4, note: A3, bend: [0, 12, 0.03, 11, 0.12, 0], cut: 1800, at: 0.006, lasts: 0.09, attack: 0.006, decay: 0.1, sustain: 0.5, release: 0.05 }],
  },
  'lasgun-fire.ogg': {
    file: 'shot-spark', seconds: 0.2, volume: 100, heard: -21,
    layers: [
      { width: 0.16, note: A3, bend: [0, 12, 0.02, 5, 0.2, 0], vibrato: 2.5, vibratoRate: 45, vibratoDelay: 0, cut: 3600, lasts: 0.07, attack: 0.006, decay: 0.05, sustain: 0.4, release: 0.09 },
      { wave: 'noise', grain: 12000, filter: 'band', cut: 3000, cutTo: 5500, cutTime: 0.08, q: 1, level: 0.5, at: 0.03, lasts: 0.05, attack: 0.03, release: 0.11 },
    ],
  },
  'water-paddle-impact.wav': {
    file: 'shot-splash', seconds: 0.2, volume: 100, heard: -21,
    layers: [
      { wave: 'noise', cut: 1300, cutTo: 450, cutTime: 0.03, level: 4, lasts: 0.2, attack: 0.004, decay: 0.03, sustain: 0 },
      { wave: 'sine', note: D4, bend: [0, 0, 0.09, 14], at: 0.06, lasts: 0.06, level: 0.5, attack: 0.012, release: 0.05 },
    ],
  },
  'hilt-clang.wav': {
    file: 'shot-clink', seconds: 0.2, volume: 100, heard: -21,
    layers: [
      { width: 0.4, note: D6, detune: 55, cut: 2200, lasts: 0.2, attack: 0.004, decay: 0.024, sustain: 0 },
      { width: 0.4, note: A3, cut: 1500, level: 0.35, lasts: 0.2, attack: 0.003, decay: 0.012, sustain: 0 },
    ],
  },
  'bolita-encendiendose.wav': {
    file: 'shot-match', seconds: 0.25, volume: 100, heard: -21,
    layers: [
      { wave: 'noise', grain: 2600, filter: 'band', cut: 1800, cutTo: 3200, cutTime: 0.05, q: 0.8, level: 0.55, lasts: 0.07, attack: 0.03, release: 0.02 },
      { wave: 'noise', cut: 500, cutTo: 900, cutTime: 0.05, seed: 4, at: 0.085, lasts: 0.03, attack: 0.025, release: 0.13 },
    ],
  },

  // --- foes, friends and things
  'fireball-explosion.wav': {
    file: 'cough', seconds: 0.25, volume: 100, heard: -20,
    // a plant clears its throat twice; its breath is neither high nor low, so that a phone's speaker plays it, too
    layers: [[0, 850, 0.7, 0.02], [0.105, 650, 1, 0.04]].flatMap(([at, throat, level, lasts], seed) => [
      { wave: 'noise', seed, cut: throat * 1.5, cutTo: throat, cutTime: 0.03, q: 1.6, level: level * 1.4, at, lasts, attack: 0.01, release: 0.07 },
      { wave: 'triangle', note: D3, bend: [0, 7, 0.05, 0], level: level * 0.5, at, lasts: 0.1, attack: 0.006, decay: 0.025, sustain: 0 },
    ]),
  },
  'laser-fire.mp3': {
    file: 'wire', seconds: 0.2, volume: 60, heard: -21,
    layers: [{ width: 0.15, note: D4, bend: [0, 26, 0.025, 17, 0.07, 7, 0.2, 0], cut: 1900, follow: 0.1, q: 1.4, lasts: 0.3, attack: 0.004, decay: 0.05, sustain: 0 }],
  },
  '8-bit-explosion.wav': {
    file: 'crumble', seconds: 0.4, volume: 100, heard: -18,
    layers: [
      ...[[0, 6000, 1], [0.12, 3000, 0.75], [0.24, 1500, 0.55]].map(([at, grain, level], seed) => ({ wave: 'noise', grain, cut: grain / 3, level, at, seed, lasts: 0.09, attack: 0.006, decay: 0.06, sustain: 0.35, release: 0.05 })),
      { wave: 'sine', note: A2 - 7, bend: [0, 14, 0.05, 0], lasts: 0.3, attack: 0.004, decay: 0.07, sustain: 0 },
    ],
  },
  'click3.wav': {
    file: 'latch', seconds: 0.1, volume: 100, heard: -20,
    layers: [
      { wave: 'triangle', note: D4, bend: [0, 4, 0.01, 0], lasts: 0.1, attack: 0.002, decay: 0.012, sustain: 0 },
      tick(0, 900, { level: 0.8 }),
      { wave: 'triangle', note: A5, bend: [0, 3, 0.008, 0], at: 0.05, lasts: 0.1, attack: 0.002, decay: 0.01, sustain: 0 },
      tick(0.05, 2600, { level: 0.7, seed: 2 }),
    ],
  },
  'electric-zap.wav': {
    file: 'zap', seconds: 0.5, volume: 100, heard: -19,
    layers: [
      { width: 0.22, sway: 0.16, swayRate: 23, note: A3, cut: 4200, lasts: 0.49, attack: 0.01, release: 0.008 },
      { width: 0.22, sway: 0.16, swayRate: 31, note: A3 + 1, cut: 4200, lasts: 0.49, attack: 0.01, release: 0.008 },
    ],
  },
  'Grabación (4).wav': {
    file: 'oof', seconds: 0.3, volume: 100, heard: -19,
    layers: [{ wave: 'triangle', drive: 6, note: D4, bend: [0, -2, 0.04, 1, 0.25, -10], vowel: [[[0, 680, 0.25, 380], 1], [[0, 1150, 0.25, 800], 0.9], [2700, 0.3]], q: 4, lasts: 0.12, attack: 0.02, release: 0.17 }],
  },
  'hurting-the-robot.wav': {
    file: 'robot-hurt', seconds: 0.5, volume: 70, heard: -19,
    layers: [
      { wave: 'bell', note: D4, ratio: 1.47, index: 3, indexTime: 0.05, level: 0.9, lasts: 0.2, attack: 0.004, decay: 0.04, sustain: 0 },
      tick(0, 1500, { decay: 0.025, level: 0.7 }),
      { width: 0.5, note: A4, bend: [0, 0, 0.08, 0, 0.3, -19], cut: 1800, at: 0.15, lasts: 0.26, attack: 0.01, release: 0.08, level: 0.6 },
    ],
  },
  'robotic-sound.wav': {
    file: 'robot-awake', seconds: 0.6, volume: 100, heard: -20,
    layers: [
      ...[D5, A4, D5].map((note, i) => ({ width: 0.5, note, bend: [0, 0, 0.04, 0, 0.08, i === 2 ? 7 : 2], cut: 2000, at: i * 0.115, lasts: 0.07, attack: 0.008, release: 0.025 })),
      { width: 0.12, note: D3, bend: [0, 0, 0.2, 12], cut: 1300, vibrato: 1, vibratoRate: 38, vibratoDelay: 0, at: 0.37, lasts: 0.16, attack: 0.03, release: 0.06, level: 0.8 },
    ],
  },
  'hahaha.mp3': {
    file: 'laugh', seconds: 0.6, volume: 50, heard: -19,
    layers: [50, 48, 47, 45].flatMap((note, i) => [
      { width: 0.3, note, bend: [0, 3, 0.05, 0], vowel: [[[0, 500, 0.1, 750], 1], [1150, 0.7], [2400, 0.2]], q: 3, at: i * 0.145, lasts: 0.06, attack: 0.015, release: 0.07 },
      { wave: 'noise', grain: 900, cut: 700, seed: i, level: 0.14, at: i * 0.145, lasts: 0.05, attack: 0.012, release: 0.07 },
    ]),
  },

  // --- the view's answers to what happens: bat, glove and stones, but no tunes, since they come at any moment
  wince: {
    file: 'wince', seconds: 0.3, volume: 100, heard: -20,
    // a ball in the ribs, and a child's "ow"
    layers: [
      ...stroke('glove', 0, 0.45),
      { wave: 'saw', note: A4, bend: [0, -2, 0.04, 3, 0.1, 2, 0.28, -7], vowel: [[[0, 850, 0.1, 950, 0.26, 420], 1], [[0, 1350, 0.1, 1450, 0.26, 850], 0.8], [3100, 0.1]], q: 3.5, at: 0.012, lasts: 0.13, attack: 0.014, release: 0.15 },
    ],
  },
  tumble: {
    file: 'tumble', seconds: 0.6, volume: 100, heard: -20,
    layers: [
      { wave: 'triangle', note: D5, bend: [0, -3, 0.07, 2, 0.16, 0, 0.42, -17], vibrato: 0.5, vibratoRate: 11, vibratoDelay: 0.1, lasts: 0.34, attack: 0.015, release: 0.08 },
      ...stroke('glove', 0.43, 1.1),
      { wave: 'triangle', note: D3, bend: [0, 7, 0.03, 0], at: 0.43, lasts: 0.2, attack: 0.003, decay: 0.05, sustain: 0 },
    ],
  },
  cannon: {
    file: 'cannon', seconds: 0.5, volume: 100, heard: -18,
    // the shot, and its echo from the mountains
    layers: [
      ...[[0, 3600, 2], [0.17, 1100, 0.8], [0.3, 700, 0.5]].map(([at, cut, level], seed) => ({ wave: 'noise', cut, cutTo: 240, cutTime: 0.05, at, level, seed, lasts: 0.4, attack: 0.003 + at / 8, decay: 0.05, sustain: 0 })),
      { wave: 'sine', note: D3, bend: [0, 14, 0.03, 3, 0.14, -9], level: 0.6, lasts: 0.4, attack: 0.003, decay: 0.06, sustain: 0 },
    ],
  },
  rubble: {
    file: 'rubble', seconds: 0.4, volume: 100, heard: -21,
    layers: [[0, 700, 1], [0.07, 1100, 0.6], [0.12, 600, 0.8], [0.2, 900, 0.5], [0.27, 500, 0.5]].map(([at, cut, level], seed) => tick(at, cut, { level, seed, grain: 5000, decay: 0.022 })),
  },
  landslide: {
    file: 'landslide', seconds: 1.1, volume: 100, heard: -18,
    layers: [
      { wave: 'noise', cut: 420, cutTo: 170, cutTime: 0.4, level: 1.5, lasts: 0.55, attack: 0.07, release: 0.5 },
      { wave: 'sine', note: A2, bend: [0, 5, 0.06, -5], lasts: 0.5, attack: 0.004, decay: 0.13, sustain: 0 },
      ...[[0.05, 1200], [0.17, 750], [0.28, 1400], [0.36, 900], [0.47, 1100], [0.58, 680], [0.7, 1000], [0.83, 720]].map(([at, cut], seed) => tick(at, cut, { level: 2 - at, seed, grain: 5000, decay: 0.025 })),
    ],
  },
  bat: { file: 'bat', seconds: 0.16, volume: 100, heard: -20, layers: [...stroke('bat', 0, 1), ...stroke('bat', 0, 0.7, { note: A4, decay: 0.02 }), tick(0, 2400, { level: 0.4 })] },
  tock: { file: 'tock', seconds: 0.08, volume: 100, heard: -24, layers: [{ wave: 'triangle', note: D5, bend: [0, 4, 0.012, 0], lasts: 0.1, attack: 0.002, decay: 0.013, sustain: 0 }, tick(0, 1200, { level: 0.5 })] },
  // steel: a ring without a tune
  clink: {
    file: 'clink', seconds: 0.24, volume: 100, heard: -22,
    layers: [{ wave: 'bell', note: A5, ratio: 2.76, index: 2.2, indexTime: 0.06, lasts: 0.24, attack: 0.002, decay: 0.055, sustain: 0 }, tick(0, 3200, { level: 0.5 })],
  },
  // a drop on a hot plate
  hiss: {
    file: 'hiss', seconds: 0.24, volume: 100, heard: -24,
    layers: [{ wave: 'noise', filter: 'band', cut: 1500, cutTo: 6000, cutTime: 0.1, q: 0.7, lasts: 0.1, attack: 0.03, release: 0.13 }],
  },
  squash: {
    file: 'squash', seconds: 0.26, volume: 100, heard: -21,
    // flat, and once the hop that comes with it is over, a squeak like a bath toy's
    layers: [
      { wave: 'noise', cut: 1500, cutTo: 400, cutTime: 0.03, level: 1.6, lasts: 0.15, attack: 0.004, decay: 0.03, sustain: 0 },
      { wave: 'triangle', note: D3, bend: [0, 9, 0.03, 0], level: 0.8, lasts: 0.2, attack: 0.003, decay: 0.035, sustain: 0 },
      { wave: 'triangle', drive: 1.5, note: A5, bend: [0, -7, 0.03, 2, 0.07, 0, 0.15, -9], level: 0.8, at: 0.095, lasts: 0.07, attack: 0.01, release: 0.08 },
    ],
  },
  thump: {
    file: 'thump', seconds: 0.16, volume: 100, heard: -21,
    layers: [{ wave: 'sine', note: D3, bend: [0, 9, 0.03, 0, 0.12, -4], level: 0.5, lasts: 0.2, attack: 0.003, decay: 0.035, sustain: 0 }, { wave: 'noise', filter: 'band', cut: 900, cutTo: 450, cutTime: 0.03, q: 0.9, lasts: 0.2, attack: 0.008, decay: 0.03, sustain: 0 }],
  },
  splash: {
    file: 'splash', seconds: 0.45, volume: 100, heard: -21,
    // the water gives way, closes, and drops fall back
    layers: [
      { wave: 'noise', cut: 700, cutTo: 2600, cutTime: 0.06, level: 2, lasts: 0.09, attack: 0.012, release: 0.16 },
      { wave: 'sine', note: D4, bend: [0, 0, 0.1, 12], at: 0.06, lasts: 0.08, level: 0.5, attack: 0.012, release: 0.05 },
      ...[[0.19, A5], [0.26, D5], [0.34, D6]].map(([at, note]) => ({ wave: 'sine', note, bend: [0, -4, 0.04, 3], at, lasts: 0.03, level: 0.18, attack: 0.006, release: 0.03 })),
    ],
  },
  plank: {
    file: 'plank', seconds: 0.18, volume: 100, heard: -23,
    layers: [[0, D5, 1], [0.06, A4, 0.7]].map(([at, note, level]) => ({ wave: 'triangle', note, bend: [0, 5, 0.008, 0], at, level, lasts: 0.2, attack: 0.003, decay: 0.016, sustain: 0 })),
  },
  flap: {
    file: 'flap', seconds: 0.22, volume: 100, heard: -23,
    layers: [{ wave: 'noise', filter: 'band', cut: 500, cutTo: 1700, cutTime: 0.05, q: 0.9, lasts: 0.07, attack: 0.06, release: 0.04 }, ...stroke('glove', 0.1, 0.5)],
  },
  gulp: {
    file: 'gulp', seconds: 0.45, volume: 100, heard: -20,
    layers: [
      { wave: 'sine', note: D4, bend: [0, 4, 0.13, -14], lasts: 0.13, attack: 0.012, release: 0.03 },
      { wave: 'sine', note: D4, bend: [0, -12, 0.1, 3], at: 0.2, lasts: 0.1, attack: 0.008, release: 0.05 },
    ],
  },
  'boss-hurt': {
    file: 'boss-hurt', seconds: 0.4, volume: 100, heard: -18,
    // a hollow gong, whatever the boss is made of
    layers: [
      ...stroke('kick', 0, 0.6), ...stroke('bat', 0, 0.4, { note: D5 }),
      { wave: 'bell', note: A3, bend: [0, 2, 0.05, 0, 0.4, -3], ratio: 1.41, index: 3, indexTime: 0.12, lasts: 0.4, attack: 0.004, decay: 0.12, sustain: 0 },
    ],
  },
  'boss-falls': {
    file: 'boss-falls', seconds: 2, volume: 100, heard: -17, wide: true, room: 0.15,
    layers: [
      ...[[0, -0.5, 900], [0.15, 0.5, 700], [0.28, -0.2, 1000], [0.4, 0.3, 800], [0.5, 0, 1100]].flatMap(([at, pan, cut], seed) => [
        { wave: 'noise', cut, cutTo: cut / 3, cutTime: 0.04, at, pan, seed, level: 0.5 + at * 0.5, lasts: 0.2, attack: 0.004, decay: 0.04, sustain: 0 },
        { wave: 'triangle', note: A3 + seed * 2, bend: [0, 7, 0.06, 0], at, pan, level: 0.35, lasts: 0.1, attack: 0.004, decay: 0.05, sustain: 0 },
      ]),
      { wave: 'noise', cut: 5000, cutTo: 260, cutTime: 0.16, at: 0.66, level: 2, lasts: 0.5, attack: 0.004, decay: 0.22, sustain: 0.12, release: 0.7 },
      { wave: 'sine', note: D3, bend: [0, 16, 0.04, 4, 0.3, -8], at: 0.66, level: 1.3, lasts: 0.7, attack: 0.004, decay: 0.2, sustain: 0 },
    ],
  },

  // --- jingles: open fifths, since the music plays on beneath them
  'teleport.wav': {
    file: 'portal', seconds: 1, volume: 100, heard: -20, wide: true, room: 0.25,
    layers: [
      { wave: 'noise', filter: 'band', cut: 400, cutTo: 3200, cutTime: 0.22, q: 1.6, level: 2, lasts: 0.3, attack: 0.22, release: 0.05 },
      ...[[A4, 0.3, -0.5], [D6, 0.36, 0.5], [A5, 0.43, -0.2], [D5, 0.49, 0.3], [A6, 0.57, -0.6], [D6, 0.66, 0.6], [A5, 0.74, 0]].map(([note, at, pan], i) => ({ wave: 'bell', note, at, pan, ratio: 3, index: 0.8, indexTime: 0.08, level: 0.7 - i * 0.05, lasts: 0.5, attack: 0.004, decay: 0.11, sustain: 0 })),
    ],
  },
  'level-complete.wav': {
    file: 'goal', seconds: 1.8, volume: 100, heard: -19, wide: true, room: 0.2,
    layers: [
      ...Array.from({ length: 9 }, (_, i) => stroke('snare', i * 0.055, 0.8 + i * 0.16, { pan: i % 2 ? 0.3 : -0.3 })).flat(),
      ...stroke('kick', 0.5, 0.8),
      ...[[D4, 0], [A4, -0.4], [D5, 0.4], [A5, 0]].map(([note, pan], i) => ({ width: 0.3, note, pan, detune: 6, cut: 3200, cutTo: 1500, cutTime: 0.4, at: 0.5 + i * 0.012, lasts: 0.62, attack: 0.012, decay: 0.4, sustain: 0.6, release: 0.55, vibrato: 0.12, level: 0.5 })),
    ],
  },
  'crowd-cheering.wav': {
    file: 'cheer', seconds: 2, volume: 100, heard: -20, wide: true, room: 0.15,
    layers: [
      ...[[-0.7, 1, 0], [0, 1.12, 0.12], [0.7, 0.9, 0.05]].map(([pan, size, at], seed) => ({ wave: 'noise', seed, pan, at, vowel: [[[0, 500 * size, 0.6, 850 * size, 1.8, 600 * size], 1], [[0, 1000 * size, 0.6, 1350 * size, 1.8, 1050 * size], 0.7], [2700 * size, 0.2]], q: 5, lasts: 0.8, attack: 0.45, decay: 1, release: 1 })),
      { wave: 'sine', note: A6, bend: [0, -5, 0.09, 2, 0.2, 0, 0.3, -7], at: 0.5, lasts: 0.24, attack: 0.03, release: 0.08, level: 0.2, pan: -0.5 },
      { wave: 'sine', note: A6, bend: [0, -7, 0.12, 3, 0.25, 2, 0.36, -5], at: 0.95, lasts: 0.3, attack: 0.03, release: 0.08, level: 0.16, pan: 0.5 },
    ],
  },
  'dead-jingle.wav': {
    file: 'relief', seconds: 1.5, volume: 100, heard: -19, wide: true, room: 0.15,
    layers: [
      { wave: 'triangle', drive: 1, note: A3, bend: [0, 5, 0.16, 5, 0.3, 0], lasts: 0.38, attack: 0.015, release: 0.1 },
      ...[[D5, -0.4], [A5, 0.4], [D6, 0]].map(([note, pan], i) => ({ width: 0.25, note, pan, cut: 4200, cutTo: 2200, cutTime: 0.3, at: 0.7 + i * 0.045, lasts: 0.35, attack: 0.008, decay: 0.25, sustain: 0.5, release: 0.34, vibrato: 0.12, level: 0.5 })),
    ],
  },

  // --- bells for the first steps of the game and the last ones: the notes with which the menu's tune begins
  ...Object.fromEntries(Object.entries({ a: A4, b: A4 + 2, d: D5, e: D5 + 2, f: D5 + 4 }).map(([name, note]) => [`bell-${name}`, {
    file: `bell-${name}`, seconds: 1.2, volume: 100, heard: -17, room: 0.3,
    layers: [[0, 1], [12, 0.4], [-12, 0.4]].map(([up, level]) => ({ wave: 'bell', note: note + up, ratio: 3, index: 0.7, indexTime: 0.1, level, lasts: 1.1, attack: 0.004, decay: 0.35, sustain: 0 })),
  }])),

  // --- the jaws that chase the player: a loop on beats one and three of a bar, at a tempo of 150
  'chomp.wav': {
    file: 'jaws', seconds: 1.6, volume: 80, heard: -30, loops: true,
    layers: [0, 0.8].flatMap((at, i) => [
      { wave: 'triangle', note: i ? D3 + 7 : D3 + 12, bend: [0, 5, 0.02, 0], at, lasts: 0.2, attack: 0.005, decay: 0.035, sustain: 0 },
      { wave: 'noise', filter: 'band', cut: 800, q: 1, at, level: 0.5, lasts: 0.2, attack: 0.005, decay: 0.02, sustain: 0, seed: i },
    ]),
  },
}
