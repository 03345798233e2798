// The king thistle moves the thorns in front of him and wakes small plants. When he has fallen, the plants fall asleep and
// gates of thorns sink.
import { bossprotector, GoLeft, GoRight, minecart, PlayerHitBox, piranha } from '../../kinds/index.ts'
import { isBossBeaten } from '../../rules/foes/boss-fight.ts'
import type { LevelRule } from '../../rules/level.ts'
import { thornGate } from './kinds.ts'

/** Hits after which the king pulls the thorns up; after as many more he lets them down again. */
const PATIENCE = 3
/** Pixels by which he pulls them up. */
const HEAVE = 70
/** Pixels that they move in a step. */
const HASTE = 4
/** The y of their upper edge when they are down. */
const THORNS = 530

const thornsShift: LevelRule = (level) => {
  const [thorns] = level.all(bossprotector)
  if (!thorns || isBossBeaten(level)) return
  const isUp = Math.floor(level.bossHits / PATIENCE) % 2 === 1
  const way = THORNS - (isUp ? HEAVE : 0) - thorns.top
  if (!way) return
  if (level.once()) level.device.play('landslide', 70)
  level.place(thorns, thorns.x, thorns.y + Math.max(-HASTE, Math.min(HASTE, way)))
}

const ASLEEP = 0x9a8c9c
const AWAKE = 0xffffff

const broodWakes: LevelRule = (level) => {
  const sleepers = level.which(piranha, ({ animationSpeed }) => animationSpeed === 0)
  if (level.isStart) for (const plant of sleepers) plant.tint = ASLEEP
  const [next] = sleepers
  if (!next || !level.bossHits || level.bossHits % PATIENCE || !level.once()) return
  next.tint = AWAKE
  next.animationSpeed = 1
}

/** A gate of thorns begins to sink when it is so many pixels behind the player. */
const BEHIND = 90
/** Pixels a second at which it sinks. */
const SINKING = 260

const gatesSink: LevelRule = (level) => {
  const hero = level.first(PlayerHitBox)
  if (!hero || !isBossBeaten(level)) return
  for (const gate of level.which(thornGate, ({ x, forceY }) => !forceY && x < hero.x - BEHIND)) {
    level.send(gate, 0, SINKING)
    level.device.play('landslide', 70)
  }
}

/** The frame in which a plant rests. */
const RESTING = 4

/** The small plants fall asleep for good when the king has fallen. */
const broodDroops: LevelRule = (level) => {
  if (!isBossBeaten(level)) return
  for (const plant of level.all(piranha)) {
    plant.frame = RESTING
    plant.animationSpeed = 0
    plant.tint = ASLEEP
  }
}

/** If each cart turned only when it reaches the marker itself, it would roll into the next one. */
const cartsTurnTogether: LevelRule = (level) => {
  for (const marker of [GoLeft, GoRight])
    if (level.contact(marker, minecart))
      for (const cart of level.all(minecart)) cart.MoveLeft = marker === GoLeft ? 1 : 0
}

export const rules = [cartsTurnTogether, thornsShift, broodWakes, gatesSink, broodDroops]
