// The sounds of the view's answers. The rules have sounds of their own and know nothing of these.
import type { World } from '../../engine/world.ts'
import type { SoundName } from '../../resources.ts'

/** For what happens, its sound and how loud that is in the middle of the view, in percent. */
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

/** By kind, shots that are heard as they are fired. The others have a sound by the rules. */
export const SHOTS: Readonly<Record<string, Heard>> = { cannonball: 'cannon' }

/** How near to the middle of the view a thing is seen and heard. The view ends at 1. */
export const SEEN = 1.06
/** The part of a sound's volume that is left at the edge of the view. */
const EDGE = 0.4

export function hear(world: World, what: Heard, where?: { x: number; y: number }) {
  const [sound, volume] = SOUNDS[what]
  const away = where ? world.away(where) : 0
  if (away <= SEEN) world.device.play(sound, volume * (1 - (1 - EDGE) * away ** 2))
}
