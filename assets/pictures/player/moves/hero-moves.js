// What Brinco does besides standing, jumping and running. Where only her upper half acts, her legs go on below it.

import { act, climber, helmet, hero } from '#kit/brinco.js'
import { frames, still } from '#kit/lib.js'
import { poses } from '../hero.js'

const G = 49 // a foot on the ground
const HIPS = [-1, 24.5]

/** A pose by its hips and how far it leans over them. */
function lean({ hips = HIPS, r = 0, ...more }) {
  const a = (r * Math.PI) / 180
  return { body: [hips[0] + 24 * Math.sin(a), hips[1] - 24 * Math.cos(a), r], ...more }
}
const list = (poses) => Object.fromEntries(poses.map((pose, i) => [`0.${i}`, lean(pose)]))
const draw = (poses, part) => Object.fromEntries(Object.entries(poses).map(([id, pose]) => [id, hero(pose, part)]))

// --- upper halves
/** The ball leaves low, beside the knee: she throws it from below. The wind-up is over when the picture begins. */
const pitch = [
  { hips: [-4, 27], r: 38, head: [19, -5, 10], hand: [13, 40], elbow: 7, swing: [[-37, 13], [-3, 9]], glove: [-26, 8, 50], behind: true, mouth: 'firm', look: [1, 1.5], hair: -6, helmet: { y: -2, r: -4 }, ball: false },
  { hips: [-3, 27], r: 30, head: [16, -8, 5], hand: [38, 29], elbow: 6, swing: [[-14, 41], [0, 8]], glove: [-27, 15, 66], behind: true, mouth: 'open', look: [1.2, 0.8], hair: 1, helmet: { y: -1, r: -1 }, ball: false },
  { hips: [-2, 25.5], r: 18, head: [10, -15, -4], hand: [42, 13], elbow: 6, glove: [-24, 22, 70], behind: true, mouth: 'open', look: [1.4, 0.2], hair: 6, helmet: { y: 1, r: 2 }, ball: false },
  { hips: [-1, 24.5], r: 8, head: [5, -16, -6], hand: [34, 13], elbow: -7, glove: [-20, 27, 64], behind: true, mouth: 'open', look: [1.2, 0], hair: 3, helmet: { y: 1, r: 3 }, ball: false },
  { r: 1, head: [1, -15, -3], hand: [-12, 26], elbow: -10, glove: [13, 32, 2], look: [1, 0], hair: -2 },
]
const hurt = [
  { r: -17, head: [-10, -14, -16], hand: [-36, -6], elbow: 6, glove: [21, 6, -40], eyes: 'ouch', mouth: 'cry', helmet: { x: -2, y: -9, r: -14 }, hair: -8 },
  { r: 7, head: [3, -11, 8], hand: [-26, 20], elbow: -10, glove: [20, 27, -6], eyes: 'ouch', mouth: 'cry', helmet: { x: 1, y: -1, r: 15 }, hair: 6 },
  { r: -4, head: [-3, -13, -8], hand: [-22, 24], elbow: -10, glove: [20, 30, 4], eyes: 'ouch', mouth: 'firm', helmet: { x: 0, y: -1, r: 17 }, hair: -3 },
  { head: [0, -15, -3], hand: [-12, -43], elbow: 15, glove: [20, 30, 8], eyes: 'shut', mouth: 'firm', helmet: { x: 0, y: 0, r: 7 } },
]
/** Bareheaded she looks for her helmet; it comes down over her eyes; she settles it. The second ends a hard landing, too. */
const capped = [
  { r: -6, head: [-3, -17, -20], hand: [-30, -17], elbow: 6, glove: [30, 3, -50], helmet: false, eyes: 'wide', mouth: 'open', look: [0.6, -2.2] },
  { hips: [-1, 28], head: [0, -9, 3], hand: [-25, 14], elbow: -8, glove: [24, 27, -10], helmet: { x: 1, y: 10, r: 4 }, mouth: 'oh', eyes: 'shut', hair: -6 },
  { r: -2, head: [0, -16, -6], hand: [-13, -45], elbow: 15, glove: [21, 30, 8], helmet: { x: -1, y: 0, r: -6 }, mouth: 'open', hair: 3 },
]
const toss = [
  { hips: [-1, 25.5], r: 3, head: [2, -14, 4], hand: [-13, 22], elbow: -11, glove: [22, 36, 6], look: [0.6, 2.4] },
  { r: -4, head: [-2, -18, -14], hand: [-14, 21], elbow: -11, glove: [30, 16, -24], ball: false, mouth: 'open', look: [1.2, -2.2] },
  { r: -3, head: [-1, -17, -16], hand: [-13, 22], elbow: -11, glove: [30, 22, -18], ball: false, look: [1.2, -2.2] },
  { hips: [-1, 26], r: 2, head: [1, -13, 0], hand: [-13, 23], elbow: -11, glove: [22, 35, 2], mouth: 'open', eyes: 'happy', hair: -3 },
]

// --- legs: of one who stands, has landed, throws; then as in the poses of hero.js
const standing = [
  { nearFoot: [-12, G], farFoot: [9, G] },
  { hips: [-1, 30], nearFoot: [-14, G], farFoot: [12, G], knees: [8, 8] },
  { hips: [-4, 27], nearFoot: [-24, 45, 34], farFoot: [26, G], knees: [2, 9] },
  { hips: [-3, 27], nearFoot: [-22, 44, 44], farFoot: [26, G], knees: [3, 8] },
  { hips: [-2, 25.5], nearFoot: [-16, 42, 40], farFoot: [22, G], knees: [6, 4] },
  { nearFoot: [-12, G, 4], farFoot: [16, G], knees: [4, 3] },
]

// --- the whole of her
/** At the height of a jump; then struggling on the way down. */
const fall = [
  { hips: [-1, 20], r: 6, head: [3, -20, -4], hand: [-31, 4], elbow: -5, glove: [31, 12, -26], nearFoot: [-13, 39, 30], farFoot: [15, 35, -8], knees: [7, 9], mouth: 'open', look: [0.8, 0], hair: -2, helmet: { y: -3, r: -2 } },
  { hips: [-1, 21], r: -6, head: [0, -19, 5], hand: [-31, -21], elbow: 5, glove: [34, -9, -46], nearFoot: [-17, 43, 24], farFoot: [15, 41, -16], knees: [5, 7], mouth: 'oh', eyes: 'wide', look: [0.4, 1.6], hair: -13, helmet: { y: -7, r: -6 } },
  { hips: [-1, 21], r: -4, head: [0, -19, 3], hand: [-36, -5], elbow: 4, glove: [35, 6, -28], nearFoot: [-12, 40, 6], farFoot: [17, 45, 8], knees: [8, 4], mouth: 'oh', eyes: 'wide', look: [0.4, 1.6], hair: -9, helmet: { y: -6, r: -2 } },
]
const skid = [
  { hips: [-4, 29], r: 24, head: [14, -7, -4], hand: [-24, -2], elbow: 5, glove: [27, 27, 0], nearFoot: [-32, 47, -16], farFoot: [-3, G], knees: [1, 10], helmet: { x: -3, y: -2, r: -8 }, hair: -6, mouth: 'firm' },
  { hips: [0, 28], r: 24, head: [14, -9, 2], hand: [-27, 20], elbow: -6, glove: [30, 24, -10], nearFoot: [-25, 44, 34], farFoot: [13, G], knees: [1, 9], helmet: { x: -1, y: -1, r: -4 }, hair: 2, mouth: 'firm' },
  { hips: [-6, 27], r: -14, head: [-10, -14, 2], hand: [-34, 2], elbow: 5, glove: [24, 22, -10], nearFoot: [5, 47, -20], farFoot: [24, 47, -22], knees: [2, 3], helmet: { x: 3, y: 4, r: 9 }, hair: 5, mouth: 'oh' },
]
/** One foot on the last of the ground: before the drop she looks down, with her back to it she rows with her arms. */
const wobbles = { mouth: 'oh', eyes: 'wide', behind: true }
const teeter = [
  { ...wobbles, hips: [1, 25], r: 15, head: [10, -9, 18], hand: [-35, -14], elbow: 6, glove: [43, 8, -16], nearFoot: [-7, G], farFoot: [21, 38, -6], knees: [4, 7], look: [1, 3], hair: 6, helmet: { x: 1, y: 1, r: 4 } },
  { ...wobbles, hips: [0, 25], r: 3, head: [4, -13, 13], hand: [-41, -1], elbow: 5, glove: [43, -9, -40], nearFoot: [-7, G], farFoot: [19, 41, 0], knees: [3, 7], look: [1, 3], hair: 0, helmet: { r: 1 } },
  { ...wobbles, hips: [-2, 25], r: -11, head: [-4, -14, 9], hand: [-40, 15], elbow: -5, glove: [36, -26, -62], nearFoot: [-7, G], farFoot: [20, 36, -24], knees: [2, 8], look: [1, 3], hair: -5, helmet: { y: -2, r: -3 } },
  { ...wobbles, hips: [-2, 25], r: -16, head: [-9, -12, -8], hand: [-41, 6], elbow: 5, glove: [39, -12, -44], nearFoot: [-20, 41, 10], farFoot: [8, G], knees: [6, 4], look: [-2.4, 2.8], hair: -6, helmet: { x: 1, y: -2, r: 4 } },
  { ...wobbles, hips: [0, 25], r: 9, head: [6, -12, -4], hand: [-33, -27], elbow: 7, glove: [42, 15, -12], nearFoot: [-21, 37, 36], farFoot: [8, G], knees: [5, 5], look: [-2.4, 2.8], hair: 6, helmet: { y: 1 } },
]
const cheer = [
  { hips: [-1, 30], r: 4, head: [1, -7, 6], hand: [-17, -29], elbow: 13, glove: [25, 27], nearFoot: [-13, G], farFoot: [11, G], knees: [8, 8], eyes: 'shut', helmet: { y: 3 } },
  { hips: [-1, 20], r: -8, head: [-4, -24, -10], hand: [-25, -34], elbow: 6, glove: [32, -28, -50], nearFoot: [-15, 44, 40], farFoot: [12, 40, 10], knees: [3, 8], mouth: 'cheer', eyes: 'happy', helmet: false, hair: -7 },
  { hips: [-1, 20], r: -4, head: [-2, -23, -6], hand: [-31, -22], elbow: 6, glove: [35, -22, -36], nearFoot: [-19, 34, 30], farFoot: [16, 33, -20], knees: [8, 9], mouth: 'cheer', eyes: 'happy', helmet: false, hair: 5 },
  { hips: [-1, 28], r: -4, head: [-3, -12, -18], hand: [-29, -12], elbow: 6, glove: [31, 7, -44], nearFoot: [-14, G], farFoot: [12, G], knees: [6, 6], mouth: 'open', look: [0.4, -2.2], helmet: false, hair: -3 },
  { hips: [-1, 31], r: 2, head: [0, -4, 4], hand: [-26, 18], elbow: -8, glove: [25, 30, -10], nearFoot: [-14, G], farFoot: [12, G], knees: [9, 9], mouth: 'cheer', eyes: 'shut', helmet: { x: 1, y: 8, r: 4 }, hair: -4 },
]
const tumble = [
  { hips: [0, 21], r: -12, head: [-6, -18, -14], hand: [-36, -14], elbow: 5, glove: [30, -14, -60], nearFoot: [-25, 38, 40], farFoot: [22, 37, -40], mouth: 'cry', eyes: 'wide', helmet: false, hair: -8, ball: false },
  { hips: [-6, 22], r: 30, head: [10, -6, 14], hand: [14, 32], elbow: -8, glove: [28, 22, 10], nearFoot: [4, 40, -20], farFoot: [12, 36, -20], knees: [12, 12], mouth: 'oh', eyes: 'dizzy', helmet: false, hair: 6, ball: false },
]
/** Hand over hand, for ladder and rope; hangs still and looks round; pulls and pushes herself up where it ends. */
const climb = [
  { body: [2, 1, 6], head: [-5, -9, -11], hands: [[-29, -3], [11, -49]], elbows: [[-28, 14], [29, -18]], feet: [[-10, 35], [9, G]], glove: [-16, 37, -16], hair: 6 },
  { body: [0, -2, 0], head: [0, -13, 0], hands: [[-25, -33], [28, -20]], elbows: [[-32, -6], [31, 6]], feet: [[-10, 41], [10, 44]], glove: [-17, 33, 0], hair: 7 },
  { body: [-2, 1, -6], head: [5, -9, 11], hands: [[-11, -49], [29, -3]], elbows: [[-29, -18], [28, 14]], feet: [[-9, G], [10, 35]], glove: [-20, 36, 12], hair: -6 },
  { body: [0, -2, 0], head: [0, -13, 0], hands: [[-28, -20], [25, -33]], elbows: [[-31, 6], [32, -6]], feet: [[-10, 44], [10, 41]], glove: [-17, 33, 4], hair: -7 },
  { body: [0, 3, 0], head: [-2, -7, 4], hands: [[-11, -46], [13, -46]], elbows: [[-31, -17], [30, -17]], feet: [[-9, 47], [9, 47]], glove: [-17, 37, 0], hair: -5, peek: 10 },
  { body: [0, 0, 0], head: [0, -12, 0], hands: [[-20, -14], [20, -14]], elbows: [[-33, 2], [33, 2]], feet: [[-10, 40], [10, 46]], glove: [-17, 34, 4], hair: -6 },
  { body: [0, -2, 0], head: [0, -15, 0], hands: [[-20, 22], [20, 22]], elbows: [[-30, 4], [30, 4]], feet: [[-10, 46], [11, 36]], glove: [-14, 36, -6], hair: 6 },
]

/** Holds on with one hand and throws with the other: to the right, then to the left. */
const throws = [
  { body: [1, 0, 4], head: [1, -12, 2], hands: [[-16, -44], [14, 27]], elbows: [[-31, -18], [30, 14]], feet: [[-10, 44], [10, 46]], glove: [-20, 33, 6], hair: 6, peek: 10 },
  { body: [3, 0, 12], head: [6, -11, 8], hands: [[-16, -42], [47, 24]], elbows: [[-29, -18], [31, 14]], feet: [[-10, 46], [15, 40]], glove: [-22, 32, 14], hair: -9, peek: 12 },
  { body: [2, 0, 8], head: [4, -12, 4], hands: [[-16, -43], [45, 2]], elbows: [[-30, -18], [33, 8]], feet: [[-10, 46], [13, 43]], glove: [-21, 33, 8], hair: -4, peek: 11 },
]
const mirror = ([x, y, r = 0]) => [-x, y, -r]
const toTheLeft = ({ body, head, hands, elbows, feet, glove, hair, peek }) => ({
  ...{ body: mirror(body), head: mirror(head), glove: [glove[0] + 4, glove[1], -glove[2]], hair: -hair, peek: -peek },
  ...{ hands: hands.map(mirror).toReversed(), elbows: elbows.map(mirror).toReversed(), feet: feet.map(mirror).toReversed() },
})

const box = [-62, -72, 124, 136]

export const pictures = {
  PlayerLegs: { box, frames: draw({ ...poses, ...list(standing) }, 'legs') },
  PlayerPitch: { box, frames: act(list(pitch), 'top') },
  PlayerHurt: { box, frames: act(list(hurt), 'top') },
  PlayerCapped: { box, frames: act(list(capped), 'top') },
  PlayerToss: { box, frames: act(list(toss), 'top') },
  PlayerFall: { box, frames: act(list(fall)) },
  PlayerSkid: { box, frames: act(list(skid)) },
  PlayerTeeter: { box: [-64, -72, 130, 136], frames: act(list(teeter)) },
  PlayerCheer: { box, frames: act(list(cheer)) },
  PlayerTumble: { box, frames: draw(list(tumble)) },
  PlayerClimb: { box, frames: frames([...climb, ...throws, ...throws.map(toTheLeft)], climber) },
  Helmet: { box: [-34, -40, 80, 60], frames: still(helmet) },
}
