// The third, fourth and fifth kind of plant. In the first world they are shut: balls remove them, nothing else happens.
// Later the third kind spits both ways at once, the fourth spits like the first, and the fifth is still harmless.
import { enemyshoot, piranha3, piranha4, piranha5 } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { hurts } from '../player/life-bar-damage.ts'
import { destroys, destroysNext, quietly } from '../player/shot-hits.ts'
import { spit } from './piranha-fire.ts'

const onlyAwake =
  (rule: LevelRule): LevelRule =>
  (level) => {
    if (level.settings.ExtraPiranhasAwake) rule(level)
  }

export const shotHitsPiranha3 = destroys(piranha3, quietly)
export const shotHitsPiranha4 = destroys(piranha4, quietly)
export const shotHitsPiranha5 = destroys(piranha5, quietly)

export const piranha3Spits = onlyAwake((level) => {
  const [plant] = level.which(piranha3, ({ frame }) => frame === 0)
  if (!plant || !level.once()) return
  for (const left of [true, false]) spit(level, plant, level.settings.Piranha3Projectile, left, 0)
})
export const piranha3Hurts = onlyAwake(hurts(piranha3))
export const shotHitsNextPiranha3 = destroysNext(piranha3)

const piranha4SpitsAt = (frame: number, left: boolean) =>
  onlyAwake((level) => {
    const [plant] = level.which(piranha4, (plant) => plant.frame === frame)
    if (plant && level.once()) spit(level, plant, enemyshoot, left, 0)
  })
export const piranha4SpitsLeft = piranha4SpitsAt(0, true)
export const piranha4SpitsRight = piranha4SpitsAt(1, false)
export const piranha4Hurts = onlyAwake(hurts(piranha4))
export const shotHitsNextPiranha4 = destroysNext(piranha4)
