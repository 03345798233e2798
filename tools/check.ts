// Reads every layout as the game does: a fault stops the build with file and line.
import { checkLevel } from '../src/levels/check.ts'
import { levels } from '../src/levels/index.ts'
import '../src/scenes.ts'

for (const scene of levels.values()) checkLevel(scene.start(), scene.layout)
