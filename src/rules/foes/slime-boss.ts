// The great slime: balls take life from it, and the player can't stomp it.
import { Key } from '../../engine/input.ts'
import { SlimeWalk2 } from '../../kinds/index.ts'
import { shotHurtsBoss } from './boss-fight.ts'
import { markerPatrol } from './marker-patrol.ts'

export const shotHitsSlimeBoss = shotHurtsBoss(SlimeWalk2)
/** The same, with points for every hit. */
export const shotScoresOnSlimeBoss = shotHurtsBoss(SlimeWalk2, 50)
export const [, , slimeBossHops] = markerPatrol(SlimeWalk2, (_, way) => way | Key.Jump)
