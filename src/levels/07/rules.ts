// The army of spiked slimes: it marches in step, and on where its floor has ended.
import { breakblock, dieground, GoLeft, GoRight, killgground, SlimeWalk2 } from '../../kinds/index.ts'
import type { LevelRule } from '../../rules/level.ts'

/** Whoever turns, turns all who march on the same floor. */
const marchInStep: LevelRule = (level) => {
  for (const marker of [GoLeft, GoRight])
    for (const first of level.contact(marker, SlimeWalk2)?.b ?? [])
      for (const slime of level.all(SlimeWalk2)) if (slime.bottom === first.bottom) slime.MoveLeft = first.MoveLeft
}

/** So many steps after its neighbour on the left, crate or slab, a slab comes down, too. */
const CRUMBLE = 5

const crumble: LevelRule = (level) => {
  if (level.time % CRUMBLE) return
  const hold = [...level.all(breakblock), ...level.all(dieground)]
  for (const slab of level.all(dieground))
    if (!hold.some(({ right }) => Math.abs(right - slab.left) < 1)) level.remove(slab)
}

/** So many steps a slime hangs in the air before it believes that it falls, and so many it looks to either side. */
const AMAZED = 30
const LOOK = 8
/** It is too heavy for a bridge that is so thin. */
const THIN = 20

/** A spiked slime needs no `GoingLeft` for its way: here it counts the steps since the floor has ended. */
const lookBeforeFalling: LevelRule = (level) => {
  for (const slime of level.all(SlimeWalk2)) {
    const { body } = slime
    if (!body) continue
    if (body.ground?.solid === 'top') level.place(slime, slime.x, slime.y + THIN)
    else if (body.ground) slime.GoingLeft = 0
    if (!body.vy) continue
    const since = ++slime.GoingLeft
    body.vx = 0
    body.active = since > AMAZED
    if (!body.active) slime.flip = since % (2 * LOOK) < LOOK
    if (since === AMAZED) level.device.play('Grabación (4).wav', 100)
  }
}

const sink: LevelRule = (level) => {
  const hit = level.contact(SlimeWalk2, killgground)
  if (!hit) return
  level.remove(hit.a)
  level.device.play('water-paddle-impact.wav', 100)
}

export const rules = [marchInStep, crumble, lookBeforeFalling, sink]
