// The whale that sleeps on the bed of the bay, under the pontoon. Now and then it opens an eye.
import { figure, frames } from '#kit/lib.js'
import { whale } from '#kit/whale.js'

export const pictures = {
  whale: { box: [-284, -204, 620, 226], density: 1.5, frames: frames([1, 0.5, 0, 0.5], (lid) => figure(whale(lid))) },
}
