// What hurts the player and how much, what her balls do to each kind, which kinds shoot, and which go to and fro.
import { describe, expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import type { Kind } from '../src/engine/kind.ts'
import {
  BaseballBall,
  bossprotector,
  boundfish,
  breakblock,
  bum,
  cannon,
  cannon2,
  cannon3,
  cannon4,
  cannon5,
  cannonball,
  chaser,
  dieground,
  electricity,
  enemyshoot,
  enemyshoot2,
  Fly,
  flame,
  flame2,
  flame3,
  guisante,
  Jumpthru,
  killgground,
  MovingPlatform,
  minecart,
  monkey,
  nut,
  Platform,
  piranha,
  piranha2,
  piranha3,
  piranha4,
  piranha5,
  piranhaboss,
  SlimeWalk,
  SlimeWalk2,
  skeleton,
  TiledCastlePlatform,
  TiledCastlePlatform2,
  TiledGrassPlatform,
  TiledGrassPlatform2,
  trampoline,
  tubo,
} from '../src/kinds/index.ts'
import { mud } from '../src/levels/10/kinds.ts'
import { poisonball } from '../src/levels/25/kinds.ts'
import { fireballbig } from '../src/levels/30/kinds.ts'
import { bomb } from '../src/levels/35/kinds.ts'
import { play } from './play.ts'

/** Properties with which a thing stands still and doesn't shoot at once. */
const calm = ({ character, animations }: Kind) => `${character ? 'still' : ''} ${animations ? 'frame=3' : ''}`

/** A level with one thing in it. */
const meet = (kind: Kind, x: number, number: number) =>
  play(`${kind.name} ${x},${kind.stretched ? '540 40x40' : `590 ${calm(kind)}`}`, {}, number)

describe('a touch', () => {
  test.each<[Kind, level: number, cost: number]>([
    [SlimeWalk, 3, 120],
    [SlimeWalk, 19, 240],
    [SlimeWalk2, 3, 120],
    [Fly, 3, 120],
    [Fly, 19, 240],
    [boundfish, 3, 240],
    [boundfish, 4, 120],
    [skeleton, 8, 240],
    [skeleton, 21, 120],
    [skeleton, 26, 120],
    [monkey, 23, 120],
    [piranha, 3, 120],
    [piranha2, 3, 120],
    [piranha3, 3, 0],
    [piranha3, 6, 120],
    [piranha4, 3, 0],
    [piranha4, 6, 120],
    [piranha5, 6, 0],
    [enemyshoot, 3, 120],
    [enemyshoot2, 8, 120],
    [guisante, 26, 120],
    [cannonball, 3, 120],
    [mud, 10, 120],
    [poisonball, 25, 120],
    [fireballbig, 30, 120],
    [bum, 26, 360],
  ])('of $name in level $1 costs $2, once', (kind, number, cost) => {
    const { run, life } = meet(kind, 200, number)
    run(15)
    expect(480 - life()).toBe(cost)
  })

  test.each<[Kind, level: number]>([
    [flame, 4],
    [flame2, 39],
    [flame3, 39],
    [chaser, 28],
    [killgground, 3],
    [electricity, 32],
    [bomb, 35],
  ])('of $name ends the run', (kind, number) => {
    const { run, level } = meet(kind, 200, number)
    run(5)
    expect(level.nextScene).toBe(level.settings.LevelName)
  })
})

describe('a ball', () => {
  test.each<[Kind, level: number, left: string, points?: number]>([
    [SlimeWalk, 3, 'neither', 50],
    [SlimeWalk2, 3, 'neither', 50],
    [SlimeWalk2, 5, 'the other'],
    [Fly, 3, 'neither', 50],
    [boundfish, 3, 'neither'],
    [boundfish, 4, 'both'],
    [skeleton, 8, 'the ball'],
    [skeleton, 36, 'neither'],
    [skeleton, 40, 'the other'],
    [monkey, 23, 'neither'],
    [piranha, 3, 'neither'],
    [piranha2, 3, 'neither'],
    [piranha3, 3, 'neither'],
    [piranha4, 3, 'neither'],
    [piranha5, 3, 'neither'],
    [piranhaboss, 6, 'both'],
    [piranhaboss, 30, 'the other'],
    [chaser, 28, 'both'],
    [enemyshoot, 3, 'neither'],
    [enemyshoot2, 8, 'the ball'],
    [guisante, 26, 'both'],
    [guisante, 31, 'neither'],
    [cannonball, 3, 'both'],
    [poisonball, 25, 'the other'],
    [fireballbig, 30, 'the other'],
    [flame3, 39, 'both'],
    [flame3, 40, 'neither'],
    [bum, 26, 'neither'],
    [breakblock, 7, 'neither'],
    [cannon, 3, 'both'],
    [cannon, 4, 'the other'],
    [bossprotector, 6, 'the other'],
    [Platform, 3, 'the other'],
    [TiledGrassPlatform, 3, 'the other'],
    [TiledCastlePlatform, 3, 'the other'],
    [TiledGrassPlatform2, 30, 'both'],
    [TiledGrassPlatform2, 38, 'the other'],
    [TiledCastlePlatform2, 5, 'the other'],
    [tubo, 3, 'the other'],
    [nut, 26, 'the other'],
    [Jumpthru, 3, 'both'],
    [dieground, 3, 'the other'],
    [trampoline, 33, 'both'],
  ])('that meets $name in level $1: $2 is left', (kind, number, left, points = 0) => {
    const { run, level, count } = meet(kind, 800, number)
    const [target] = level.all(kind).slice(-1)
    if (!target) throw new Error('There is no target')
    const ball = level.create(BaseballBall, (target.left + target.right) / 2, (target.top + target.bottom) / 2)
    level.scale(ball, 1 / 15)
    run(2)
    const flies = count(BaseballBall) > 0
    expect(target.gone ? (flies ? 'the ball' : 'neither') : flies ? 'both' : 'the other').toBe(left)
    expect(level.Score).toBe(points)
  })

  test.each<[Kind, level: number, left: number]>([
    [piranha, 3, 1],
    [piranha, 6, 0],
    [piranha, 7, 1],
    [piranha, 16, 0],
    [piranha2, 3, 1],
    [piranha2, 7, 0],
    [piranha3, 16, 0],
    [piranha3, 31, 1],
    [piranha4, 16, 0],
    [piranha4, 31, 1],
  ])('right after another one hits the next $name, too; in level $1 $2 balls are left', (kind, number, left) => {
    const { run, level, count } = play(`${kind.name} 500,600 700,600 frame=3`, {}, number)
    for (const plant of level.all(kind)) {
      level.scale(level.create(BaseballBall, plant.x, plant.y), 1 / 15)
      run(1)
    }
    expect([count(kind), count(BaseballBall)]).toEqual([0, left])
  })
})

test.each<[Kind, level: number, shot: Kind, speeds: number[]]>([
  [piranha, 3, enemyshoot, [-690, 690]],
  [piranha, 26, guisante, [-690, 690]],
  [piranha2, 3, enemyshoot, [-690, 690]],
  [piranha2, 26, guisante, [-690, 690]],
  [piranha3, 3, enemyshoot, []],
  [piranha3, 6, enemyshoot, [-690, 690]],
  [piranha4, 6, enemyshoot, [-690, 690]],
  [piranha5, 6, enemyshoot, []],
  [piranhaboss, 30, fireballbig, [-690, 690]],
  [skeleton, 8, enemyshoot2, [-690]],
  [skeleton, 40, flame3, [-690]],
  [cannon, 4, cannonball, [-1300]],
  [cannon, 25, poisonball, [-1300]],
  [cannon2, 4, cannonball, [-1300]],
  [cannon3, 4, cannonball, [-1300]],
  [cannon4, 4, cannonball, [-1300]],
  [cannon5, 4, cannonball, [-1300]],
])('$name in level $1 shoots at $3 px a second', (kind, number, shot, speeds) => {
  const { run, level } = play(`${kind.name} 800,600 ${kind.character ? 'still' : ''}`, {}, number)
  const seen = new Set<number>()
  for (let i = 0; i < 150; i++) {
    run(1)
    for (const { vx } of level.all(shot)) seen.add(vx)
  }
  expect([...seen]).toEqual(speeds)
})

test.each<[Kind, level: number, left: number]>([
  [enemyshoot, 3, 0],
  [guisante, 26, 2],
  [guisante, 31, 0],
])('of two $name that meet in level $1, $2 are left', ({ name }, number, left) => {
  const { run, level } = play(`${name} 800,500 805,500`, {}, number)
  run(1)
  expect(level.things.filter(({ kind }) => kind.name === name)).toHaveLength(left)
})

test.each<[level: number, balls: number, heard: boolean]>([
  [36, 1, false],
  [37, 0, true],
])('thrown right into a bone in level %i, %i balls fly on; an explosion is heard: %s', (number, balls, isHeard) => {
  const { run, count, heard } = play('enemyshoot2 215,570', {}, number)
  run(1, { keys: Key.Shoot })
  run(1)
  expect([count(enemyshoot2), count(BaseballBall), heard.includes('8-bit-explosion.wav')]).toEqual([0, balls, isHeard])
})

test.each<[Kind, level: number]>([
  [SlimeWalk, 3],
  [SlimeWalk2, 3],
  [Fly, 3],
  [boundfish, 3],
  [minecart, 4],
  [skeleton, 9],
  [MovingPlatform, 3],
])('$name goes to and fro between its markers', ({ name, stretched }, number) => {
  const markers = 'GoRight 700,400 20x200\nGoLeft 1000,400 20x200'
  const { run, level } = play(`${name} ${stretched ? '720,590 80x24' : '800,590'}\n${markers}`, {}, number)
  const walker = level.things.find(({ kind }) => kind.name === name)
  const turns: number[] = []
  let way = 0
  for (let i = 0; i < 1500; i++) {
    const { x = 0 } = walker ?? {}
    run(1)
    const now = Math.sign((walker?.x ?? 0) - x)
    if (now && now !== way) turns.push(Math.round(x))
    way = now || way
  }
  expect(turns.length).toBeGreaterThan(3)
  expect(Math.min(...turns)).toBeGreaterThan(650)
  expect(Math.max(...turns)).toBeLessThan(1050)
})
