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
}

export const pictures = {
  PlayerSwim: { box: [-68, -62, 140, 122], frames: act(strokes) },
}
