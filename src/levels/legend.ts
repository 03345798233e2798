// What the characters of a layout's picture mean. A layout can explain more of its own, or give one another meaning.
import type { Legend } from '../engine/layout.ts'
import {
  BaseballBallCharge,
  boundfish,
  breakblock,
  bum,
  button,
  Coin,
  cannon,
  dieground,
  ENTER,
  enterbackground,
  Fly,
  flame,
  GoLeft,
  GoRight,
  Jumpthru,
  killgground,
  Ladder,
  LifeHeart,
  MovingPlatform,
  MovingPlatform2,
  minecart,
  nut,
  Platform,
  PlayerHitBox,
  piranha,
  piranha2,
  piranha3,
  piranha4,
  piranha5,
  portal,
  ROPE,
  SlimeWalk,
  SlimeWalk2,
  skeleton,
  star,
  sunflower,
  TiledCastlePlatform,
  TiledCastlePlatform2,
  TiledGrassPlatform,
  TiledGrassPlatform2,
  trampoline,
  tubo,
  water,
} from '../kinds/index.ts'

export const legend: Legend = {
  P: PlayerHitBox,

  // ways out, and what opens them
  E: ENTER,
  O: portal,
  D: enterbackground,
  B: button,

  // ground
  '#': TiledGrassPlatform,
  G: TiledGrassPlatform2,
  '%': TiledCastlePlatform,
  W: TiledCastlePlatform2,
  '=': Platform,
  _: Jumpthru,
  T: tubo,
  X: breakblock,
  n: nut,
  d: dieground,
  w: water,

  // what carries
  m: MovingPlatform,
  l: MovingPlatform2,
  c: minecart,
  Y: trampoline,
  H: Ladder,
  R: ROPE,

  // what turns others, unseen
  '<': GoLeft,
  '>': GoRight,

  // pickups
  o: Coin,
  b: BaseballBallCharge,
  h: LifeHeart,
  y: sunflower,
  '*': star,

  // foes
  s: SlimeWalk,
  S: SlimeWalk2,
  f: Fly,
  u: boundfish,
  K: skeleton,
  p: piranha,
  q: piranha2,
  t: piranha3,
  v: piranha4,
  z: piranha5,
  C: cannon,

  // hazards
  x: killgground,
  F: flame,
  M: bum,
}
