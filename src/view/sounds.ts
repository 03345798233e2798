// What is heard of the picture's answers. The rules have sounds of their own and know nothing of these.

import type { World } from '../engine/world.ts'
import type { SoundName } from '../resources.ts'

/** What happens, how it sounds, and how loud that is in the middle of the view. */
const SOUNDS = {
  hurt: ['wince', 100],
  lost: ['tumble', 100],
  landing: ['thump', 70],
  dive: ['splash', 100],
  surface: ['splash', 50],
  boarding: ['plank', 80],
  stomp: ['squash', 90],
  hit: ['bat', 90],
  rebound: ['tock', 80],
  clink: ['clink', 80],
  hiss: ['hiss', 70],
  cannon: ['cannon', 80],
  slab: ['rubble', 100],
  wall: ['landslide', 100],
  panel: ['flap', 80],
  bossHurt: ['boss-hurt', 100],
  bossFalls: ['boss-falls', 100],
} satisfies Record<string, readonly [SoundName, number]>

export type Heard = keyof typeof SOUNDS

/** Shots that are heard as they are fired. The others have a sound by the rules. */
export const SHOTS: Readonly<Record<string, Heard>> = { cannonball: 'cannon' }

/** So far from the middle of the view, which ends at 1, somebody begins to be seen and heard. */
export const SEEN = 1.06
/** So much of a sound is left at the edge. */
const EDGE = 0.4

export function hear(world: World, what: Heard, where?: { x: number; y: number }) {
  const [sound, volume] = SOUNDS[what]
  const away = where ? world.away(where) : 0
  if (away <= SEEN) world.device.play(sound, volume * (1 - (1 - EDGE) * away ** 2))
}
