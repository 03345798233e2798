// The castle's slimes can't be shot, but they can be made to fall.
import { killgground, SlimeWalk2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

const slimesFall: LevelRule = (level) => {
  const hit = level.contact(SlimeWalk2, killgground)
  if (hit) level.remove(hit.a)
}

export const rules: readonly LevelRule[] = [slimesFall]
