// Brinco as the title needs her: standing, in the air, running. All else she does lies in moves/hero-moves.js.
import { act } from '#kit/brinco.js'

const G = 49 // a foot on the ground, its line just touching it

const still = { body: [-1, 0, -2], head: [0, -16, -5], nearFoot: [-12, G], farFoot: [9, G], hand: [-13, 22], elbow: -11, glove: [21, 31, 8] }

/** One step of a run, for either leg in front: strikes the ground, sinks, pushes off, flies. The helmet comes late. */
const step = [
  { body: [3, 0, 12], head: [8, -16, -3], front: [21, 47, -22], back: [-22, 33, 80], bends: [1, 6], helmet: { y: -1, r: -2 }, hair: 2 },
  { body: [3, 4, 15], head: [8, -11.5, 1], front: [8, G, 0], back: [-18, 35, 72], bends: [6, 8], helmet: { y: -3.4, r: -4 }, hair: -4 },
  { body: [3, 0, 13], head: [8, -16, 2], front: [-6, G, 8], back: [5, 38, 14], bends: [3, 9], helmet: { y: 0.5, r: 1 }, hair: 1 },
  { body: [3, -6, 10], head: [7, -22, -4], front: [-22, 41, 56], back: [20, 36, -14], bends: [1, 8], helmet: { y: 2, r: 2 }, hair: 5 },
]
const hands = [[-28, 11], [-26, 18], [-16, 25], [-1, 20], [15, 5], [14, 9], [0, 21], [-18, 21]]
const gloves = [[34, 7, -28], [33, 15, -20], [28, 23, -4], [23, 28, 10], [20, 31, 20], [21, 35, 18], [25, 29, 4], [31, 17, -16]]

function run(i) {
  const { front, back, bends, ...rest } = step[i % 4]
  const far = i > 3
  const feet = far ? { nearFoot: back, farFoot: front, knees: bends.toReversed() } : { nearFoot: front, farFoot: back, knees: bends }
  return { ...rest, ...feet, hand: hands[i], glove: gloves[i], mouth: 'open' }
}

export const poses = {
  // Standing, hand on hip, and a blink; she breathes by herself.
  '0.0': still,
  '0.2': { ...still, eyes: 'shut' },
  // In the air: take-off, rising, falling with one arm high.
  '1.0': { body: [2, -8, 6], head: [4, -25, -14], nearFoot: [-12, 49, 60], farFoot: [7, 42, 44], knees: [1, 5], hand: [-28, 12], elbow: -6, glove: [27, 2, -44], mouth: 'open', look: [0.6, -2], hair: 7, helmet: { y: 3, r: 2 } },
  '1.1': { body: [1, -6, 8], head: [5, -22, -12], nearFoot: [-17, 47, 55], farFoot: [14, 31, 2], knees: [1, 8], hand: [-25, 14], elbow: -8, glove: [29, 6, -40], mouth: 'open', look: [0.6, -1.4], hair: 4, helmet: { y: 1 } },
  '1.2': { body: [0, -4, -5], head: [1, -19, 4], nearFoot: [-15, 42, 24], farFoot: [13, 45, 10], knees: [6, 5], hand: [-31, -19], elbow: 5, glove: [30, 14, -6], mouth: 'open', look: [0.6, 1.6], hair: -9, helmet: { y: -4.5, r: -5 } },
  ...Object.fromEntries(hands.map((_, i) => [`2.${i}`, run(i)])),
}

export const pictures = {
  Player: { box: [-56, -62, 116, 122], frames: act(poses) },
}
