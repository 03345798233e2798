// The kite meadow: cannons that hop.
import type { Thing } from '../../engine/thing.ts'
import { BaseballBall, BaseballBallCharge, breakblock, Ladder } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'
import type { LevelParts } from '../scene.ts'
import { weight } from './kinds.ts'

const weightLands: LevelRule = (level) => {
  const landed = level.which(weight, ({ body }) => body?.state === 'floor' && body.ground?.kind !== breakblock)
  if (landed.length && level.once()) level.device.play('rubble', 100)
}

/** Only the first crate, which bars the way, is to the left of this x. */
const CRATE = 432
/** Until that crate breaks, a player who has thrown all balls away finds another one here. */
const START = { x: 240, y: 530 }

const ballComesBack: LevelRule = (level) => {
  const isHere = ({ x }: Thing) => x <= CRATE
  if (level.Ammo || level.first(BaseballBall) || !level.which(breakblock, isHere).length) return
  if (level.which(BaseballBallCharge, isHere).length) return
  const ball = level.create(BaseballBallCharge, START.x, START.y)
  ball.z = ball.is.z
}

export default {
  settings: { HiddenAtStart: [Ladder], BonesStopShots: false },
  rules: [weightLands, ballComesBack],
} satisfies LevelParts
