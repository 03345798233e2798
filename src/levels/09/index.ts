// The rafts know the time: run from glass to glass, then let yourself be carried.
import type { LevelParts } from '../scene.ts'
import { flamescreen } from './kinds.ts'
import { rules } from './rules.ts'

export default { settings: { HiddenAtStart: [flamescreen] }, rules } satisfies LevelParts
