// The lawn: mines, nuts and peas, and one thistle that holds them all under fire.
import { pinwheel, piranha2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'

/** The pinwheels turn in its line for as long as it fires. */
const calmWind: LevelRule = (level) => {
  if (!level.first(piranha2)) for (const wheel of level.all(pinwheel)) wheel.animationSpeed = 0
}

export default {
  settings: { StartSound: 'teleport.wav' },
  rules: [calmWind],
} satisfies LevelParts
