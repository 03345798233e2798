// Brinco in the water: the big glove is her paddle. One stroke: kick, glide, reach, pull, push through, draw up the legs.
import { act } from '#kit/brinco.js'

const stroke = (body, head, glove, hand, near, far, more) => ({ body, head, glove, hand, nearFoot: near, farFoot: far, mouth: 'smile', ...more })

const strokes = {
  '0.0': stroke([3, 10, 68], [14, -5, 0], [38, 27, 60], [28, 30], [-50, 20, 66], [-44, 33, 88], { elbow: -7, knees: [4, -3], look: [0.6, 0], hair: -2 }),
  '0.1': stroke([0, 9, 80], [14, -4, 6], [47, 24, 76], [38, 27], [-54, 12, 82], [-52, 21, 90], { elbow: -4, knees: [1, 0], look: [1, 0.4], hair: -7, helmet: { y: 1 } }),
  '0.2': stroke([1, 9, 76], [14, -5, 3], [43, 32, 96], [31, 34], [-53, 18, 78], [-52, 10, 84], { elbow: -6, knees: [1, 3], look: [0.8, 0.2], hair: -5 }),
  '0.3': stroke([3, 9, 70], [14, -7, -2], [28, 38, 122], [12, 38], [-50, 23, 70], [-48, 12, 74], { elbow: -7, knees: [2, 4], mouth: 'open', hair: -1 }),
  '0.4': stroke([4, 9, 62], [14, -9, -6], [8, 38, 140], [-12, 36], [-43, 31, 56], [-43, 18, 60], { elbow: -7, knees: [6, 7], mouth: 'open', hair: 4 }),
  '0.5': stroke([5, 10, 58], [15, -8, -4], [22, 33, 86], [7, 35], [-31, 36, 40], [-37, 25, 62], { elbow: -10, knees: [10, 10], eyes: 'shut', hair: 2 }),
  // She throws: draws back her free hand, lets go, follows through.
  '0.6': stroke([1, 9, 68], [13, -8, -4], [34, 18, 50], [-20, 36], [-50, 24, 66], [-46, 12, 80], { elbow: -8, knees: [3, 3], ball: false, mouth: 'firm', hair: -3 }),
  '0.7': stroke([4, 9, 72], [16, -6, 2], [14, 38, 120], [50, 30], [-50, 18, 78], [-50, 30, 84], { elbow: -4, knees: [1, 2], ball: false, mouth: 'open', look: [1, 0.4], hair: -5, swing: [[-8, 46], [6, 14]] }),
  '0.8': stroke([4, 9, 66], [15, -7, -2], [18, 38, 110], [44, 12], [-50, 26, 70], [-48, 14, 78], { elbow: 6, knees: [3, 4], mouth: 'open', look: [1, 0], hair: 0 }),
}

export const pictures = {
  PlayerSwim: { box: [-68, -62, 140, 122], frames: act(strokes) },
}
