// The nearer she comes to the gate, the redder it glows.
import type { LevelRule } from '../../rules/level.ts'
import { mixLight } from '../../rules/light.ts'

const NIGHT = [0xb4, 0xbc, 0xf0] as const
const EMBERS = [0xff, 0xc4, 0x9c] as const

const gateGlows: LevelRule = (level) => {
  const [start, end] = level.ends
  const way = (level.cameraX - start) / (end - start)
  level.look.tint = mixLight(NIGHT, EMBERS, Math.max(0, Math.min(1, way)))
}

export const rules: readonly LevelRule[] = [gateGlows]
