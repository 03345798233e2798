// What kinds are made of: boxes, Z orders, animations, bodies.
import type { Animation, CharacterValues, Definition } from '../engine/kind.ts'

/** Z orders: a thing with a higher one is drawn in front. Things that rules create get another one. */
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

/** The bodies of foes and carts, in pixels and seconds. */
export const walker = (maxSpeed: number, jumpSpeed = 0): CharacterValues => ({
  gravity: 1300,
  jumpSpeed,
  maxFallSpeed: 1000,
  maxSpeed,
  acceleration: 1900,
  climbSpeed: 150,
  reach: 16,
})

/** One animation whose frames all last equally long. */
export const loop = (count: number, seconds: number): readonly Animation[] => [{ frames: Array(count).fill(seconds) }]
export const frames = (...frames: number[]): readonly Animation[] => [{ frames }]

export const thing = (box: Definition['box'], z: number, more: Partial<Definition> = {}): Definition => ({
  box,
  z,
  ...more,
})

/** A thing that takes any size. The box tells how far its hit box lies inside, on each side. */
export const stretched = (
  z: number,
  more: Partial<Definition> = {},
  box: Definition['box'] = [0, 0, 0, 0],
): Definition => ({ box, z, stretched: true, ...more })
