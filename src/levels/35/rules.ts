// The chaser eats everything in its way, even bombs.
import { Coin, chaser, Fly, Player, piranha, SlimeWalk, SlimeWalk2, tubo } from '../../kinds/index.ts'
import { hurtBoss, isBossBeaten } from '../../rules/foes/boss-fight.ts'
import { bumpsInto } from '../../rules/foes/enemy-stomp.ts'
import { type LevelRule, restartLevel } from '../../rules/level.ts'
import { vanishesAt } from '../../rules/vanishes.ts'
import { bomb, giantball, paint } from './kinds.ts'

const BLUE = 0x1f3ee0
/** The scale of the paint that splashes on the player. */
const SPLASH = 0.4

const jawsSnap: LevelRule = (level) => {
  if (level.isStart) level.device.loop('chomp.wav', 80)
}

const eatsGiantBall: LevelRule = (level) => {
  const hit = level.contact(chaser, giantball)
  if (!hit) return
  for (const { x, y } of hit.b) level.create(paint, x, y)
  level.remove(hit.b)
  for (const sprite of level.all(Player)) {
    level.scale(level.create(paint, sprite.x, sprite.y), SPLASH)
    sprite.tint = BLUE
  }
}

const eatsBomb: LevelRule = (level) => {
  const hit = level.contact(chaser, bomb)
  if (!hit) return
  level.remove(hit.b)
  level.device.play('8-bit-explosion.wav', 100)
  hurtBoss(level)
}

const bombKills: LevelRule = (level) => {
  const hit = level.contact(Player, bomb)
  if (!hit) return
  level.remove(hit.b)
  level.device.play('8-bit-explosion.wav', 100)
  restartLevel(level)
}

const cryAtSlime: LevelRule = (level) => {
  if (bumpsInto(level, SlimeWalk) && level.once()) level.device.play('Grabación (4).wav', 100)
}

const soundRelief: LevelRule = (level) => {
  if (isBossBeaten(level) && level.once()) level.device.play('dead-jingle.wav', 100)
}

export const rules: readonly LevelRule[] = [
  jawsSnap,
  cryAtSlime,
  eatsGiantBall,
  ...[tubo, piranha, SlimeWalk2, Fly, Coin].map((food) => vanishesAt(food, chaser)),
  eatsBomb,
  bombKills,
  soundRelief,
]
