// What the characters of a layout's picture mean.
import type { Legend } from '../engine/layout.ts'
import * as kinds from '../kinds/index.ts'

export const legend: Legend = {
  P: kinds.PlayerHitBox,
  '#': kinds.TiledGrassPlatform,
  '%': kinds.TiledCastlePlatform,
  '=': kinds.Platform,
  _: kinds.Jumpthru,
  m: kinds.MovingPlatform,
  l: kinds.MovingPlatform2,
  T: kinds.tubo,
  H: kinds.Ladder,
  x: kinds.killgground,
  '<': kinds.GoLeft,
  '>': kinds.GoRight,
  E: kinds.ENTER,
  O: kinds.portal,

  o: kinds.Coin,
  h: kinds.LifeHeart,
  b: kinds.BaseballBallCharge,

  s: kinds.SlimeWalk,
  S: kinds.SlimeWalk2,
  f: kinds.Fly,
  p: kinds.piranha,
  q: kinds.piranha2,
  u: kinds.boundfish,
  C: kinds.cannon,
  F: kinds.flame,

  d: kinds.dieground,
  c: kinds.minecart,
  W: kinds.TiledCastlePlatform2,
  B: kinds.button,
}
