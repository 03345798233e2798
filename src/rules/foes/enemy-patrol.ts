// Slimes walk and flies fly between two markers.
import { Key } from '../../engine/input.ts'
import { Fly, GoLeft, GoRight, SlimeWalk } from '../../kinds/index.ts'
import type { LevelRule } from '../level.ts'
import { isMoving, isOnFloor } from '../player/player-body.ts'

const PatrolEnemies = [SlimeWalk, Fly]
const FLY_SPEED = 300

/** Switches the bodies of flies off, so that they don't fall. */
export const liftFlies: LevelRule = (level) => {
  if (level.isStart) for (const { body } of level.all(Fly)) if (body) body.active = false
}

export const turnEnemiesLeft: LevelRule = (level) => {
  for (const kind of PatrolEnemies) for (const enemy of level.contact(GoLeft, kind)?.b ?? []) enemy.GoingLeft = 1
}

export const turnEnemiesRight: LevelRule = (level) => {
  for (const kind of PatrolEnemies) for (const enemy of level.contact(GoRight, kind)?.b ?? []) enemy.GoingLeft = 0
}

export const patrol: LevelRule = (level) => {
  for (const kind of PatrolEnemies)
    for (const enemy of level.all(kind)) {
      if (enemy.animation !== 0 || (enemy.GoingLeft !== 0 && enemy.GoingLeft !== 1)) continue
      const left = enemy.GoingLeft === 1
      if (kind === Fly) level.push(enemy, left ? -FLY_SPEED : FLY_SPEED, 0)
      else if (enemy.body) enemy.body.pressed |= left ? Key.Left : Key.Right
      enemy.flip = !left
    }
}

/** The second animation is that of a knocked-out foe. It no longer walks, and is removed once it lies still. */
export const clearFallen: LevelRule = (level) => {
  for (const kind of PatrolEnemies)
    level.remove(level.which(kind, (enemy) => enemy.animation === 1 && isOnFloor(enemy) && !isMoving(enemy)))
}
