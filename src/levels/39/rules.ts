// The light gets redder as the player comes nearer to the gate. Midges burn in the first fire, to show what fire does.
import { flame2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import { mixLight } from '../../rules/light.ts'
import { midgesBurn } from '../../rules/midges.ts'

const NIGHT = [0xb4, 0xbc, 0xf0] as const
const EMBERS = [0xff, 0xc4, 0x9c] as const

const gateGlows: LevelRule = (level) => {
  const [start, end] = level.ends
  const way = (level.cameraX - start) / (end - start)
  level.look.tint = mixLight(NIGHT, EMBERS, Math.max(0, Math.min(1, way)))
}

export const rules: readonly LevelRule[] = [gateGlows, midgesBurn(flame2)]
