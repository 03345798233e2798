// What the characters of a layout's picture mean. A layout can add characters, or give one another meaning.
import type { Legend } from '../engine/layout.ts'
import {
  BaseballBallCharge,
  boundfish,
  breakblock,
  bum,
  Coin,
  ENTER,
  enterbackground,
  Fly,
  flame,
  GoLeft,
  GoRight,
  Jumpthru,
  killgground,
  LifeHeart,
  nut,
  Platform,
  PlayerHitBox,
  piranha,
  portal,
  SlimeWalk,
  SlimeWalk2,
  skeleton,
  star,
  TiledCastlePlatform,
  TiledCastlePlatform2,
  TiledGrassPlatform,
  trampoline,
  tubo,
} from '../kinds/index.ts'

export const legend: Legend = {
  P: PlayerHitBox,

  // ways out
  E: ENTER,
  O: portal,
  D: enterbackground,

  // ground
  '#': TiledGrassPlatform,
  '%': TiledCastlePlatform,
  W: TiledCastlePlatform2,
  '=': Platform,
  _: Jumpthru,
  T: tubo,
  X: breakblock,
  n: nut,
  Y: trampoline,

  // invisible markers, at which foes and platforms turn
  '<': GoLeft,
  '>': GoRight,

  // pickups
  o: Coin,
  b: BaseballBallCharge,
  h: LifeHeart,
  '*': star,

  // foes
  s: SlimeWalk,
  S: SlimeWalk2,
  f: Fly,
  u: boundfish,
  K: skeleton,
  p: piranha,

  // hazards
  x: killgground,
  F: flame,
  M: bum,
}
