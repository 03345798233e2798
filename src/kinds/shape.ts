// What kinds are made of: boxes, layers, animations, bodies.
import type { Animation, CharacterValues, Definition } from '../engine/kind.ts'

/** What lies in front of what. Things that rules create take their place from their maker. */
export const Z = {
  far: 1,
  scenery: 5,
  ladder: 8,
  ground: 10,
  goal: 12,
  platform: 14,
  pickup: 20,
  foe: 24,
  player: 30,
  near: 40,
}

/** Those who walk by themselves, in pixels and seconds. */
export const walker = (maxSpeed: number, jumpSpeed = 0): CharacterValues => ({
  gravity: 1300,
  jumpSpeed,
  maxFallSpeed: 1000,
  maxSpeed,
  acceleration: 1900,
  climbSpeed: 150,
  reach: 16,
})

/** The same time for every frame. */
export const loop = (count: number, seconds: number): readonly Animation[] => [{ frames: Array(count).fill(seconds) }]
export const frames = (...frames: number[]): readonly Animation[] => [{ frames }]

export const thing = (box: Definition['box'], z: number, more: Partial<Definition> = {}): Definition => ({
  box,
  z,
  ...more,
})

/** Takes any size; the insets tell how far its hit box lies inside. */
export const stretched = (
  z: number,
  more: Partial<Definition> = {},
  box: Definition['box'] = [0, 0, 0, 0],
): Definition => ({ box, z, stretched: true, ...more })
