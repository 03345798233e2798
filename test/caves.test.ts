// What the fire caves bring: bosses, doors, crates, archers, the fire's clock.
import { describe, expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import {
  BarraSprite,
  BaseballBall,
  BaseballBallCharge,
  bosslife,
  bossprotector,
  boundfish,
  breakblock,
  enemyshoot,
  enemyshoot2,
  guisante,
  PlayerHitBox,
  piranha,
  piranha3,
  piranhaboss,
  portal,
  SlimeWalk2,
  skeleton,
} from '../src/kinds/index.ts'
import { capsule, firerealtime, flamescreen } from '../src/levels/09/kinds.ts'
import { mud, smith } from '../src/levels/10/kinds.ts'
import { barriers } from '../src/rules/level/goals.ts'
import { play } from './play.ts'

const bar = (width: number) => `layer Screen\nbosslife 58,81 width=${width}`

describe('a boss', () => {
  test('loses one hit a ball; after the last one he and his shield are gone, but no other plant, and the portal opens', () => {
    const { run, only, count, level } = play(
      `piranhaboss 500,600\nportal 900,600\nbossprotector 1200,500 40x100\npiranha 2000,600\n${bar(150)}`,
      {},
      6,
    )
    expect([only(portal).visible, ...barriers(level)]).toEqual([false, 0, 0, 2, 0])
    run(1, { keys: Key.Shoot })
    run(40)
    expect([only(bosslife).width, count(piranhaboss), count(BaseballBall)]).toEqual([50, 1, 1])
    run(1, { keys: Key.Shoot })
    run(40)
    expect([piranhaboss, bossprotector, piranha].map(count)).toEqual([0, 0, 1])
    expect(only(portal).visible).toBe(true)
    expect(barriers(level)).toEqual([0, 0, 0, 0])
  })

  test('takes his shots along, so that none hurts the winner', () => {
    const { level, run, count } = play(`piranhaboss 500,600\nportal 900,600\n${bar(100)}`, {}, 6)
    level.create(enemyshoot, 600, 560).vx = -60
    run(1, { keys: Key.Shoot })
    run(40)
    expect([count(piranhaboss), count(enemyshoot)]).toEqual([0, 0])
  })

  test('is safe behind his shield', () => {
    const { run, only, count } = play(`piranhaboss 500,600\nbossprotector 350,500 40x100\n${bar(500)}`, {}, 6)
    run(1, { keys: Key.Shoot })
    run(40)
    expect([only(bosslife).width, count(BaseballBall)]).toEqual([500, 0])
  })
})

test('a door takes the player to its place, once a touch, and she goes on from there', () => {
  const { run, only } = play('enterbackground 300,600\ngobackground 2000,400')
  run(30, { keys: Key.Right })
  expect(only(PlayerHitBox).x).toBeGreaterThan(1900)
  run(40)
  expect(only(PlayerHitBox).bottom).toBeCloseTo(600)
})

test('castle slimes that fall into a pit are gone', () => {
  const { run, count } = play('SlimeWalk2 900,500 still\nkillgground 800,540 200x60', {}, 5)
  run(30)
  expect(count(SlimeWalk2)).toBe(0)
})

test('a crate stops the shots of plants until a ball breaks it', () => {
  const { run, count } = play('breakblock 500,600\npiranha 700,600')
  run(30)
  expect([count(breakblock), count(enemyshoot)]).toEqual([1, 1])
  run(1, { keys: Key.Shoot })
  run(30)
  expect([count(breakblock), count(BaseballBall)]).toEqual([0, 0])
})

test('a player without balls finds new ones beside her, where there is ground, as long as she needs them for a boss', () => {
  const hall = 'piranhaboss 900,600\nTiledCastlePlatform 240,500 40x100'
  for (const [lines, x, places] of [
    [`${hall}\n${bar(200)}`, 600, [510, 690]],
    [`${hall}\n${bar(200)}`, 350, [440]],
    [`${hall}\n${bar(200)}\nTiledCastlePlatform 630,500 20x100`, 600, [510]],
    [`${hall}\n${bar(200)}\nBaseballBallCharge 700,570`, 600, [700]],
    [`${hall}\n${bar(200)}\nBaseballBallCharge 3000,570`, 600, [510, 690, 3000]],
    [`${hall}\n${bar(200)}\nBaseballBallCharge 1000,570`, 600, [510, 690, 1000]],
    [`BaseballBallCharge 3000,570\n${bar(200)}`, 600, [3000]],
    [hall, 600, []],
  ] as const) {
    const { level, run, put } = play(lines, {}, 6)
    put(x, 545)
    level.Ammo = 0
    run(3)
    expect(
      level
        .all(BaseballBallCharge)
        .map((ball) => Math.round(ball.x))
        .sort((a, b) => a - b),
    ).toEqual(places)
  }
})

test('wherever a player is, she has a ball with her next step after a while without any before a boss', () => {
  for (const [where, keys] of [
    ['BaseballBallCharge 600,200', 0],
    ['ROPE 593,200 14x300', Key.Up | Key.Ladder],
  ] as const) {
    const { level, run, put } = play(`piranhaboss 900,600\n${where}\n${bar(200)}`, {}, 6)
    put(600, 350)
    level.Ammo = 0
    run(600, { keys })
    expect(level.Ammo).toBe(0)
    run(60, { keys: Key.Right })
    expect(level.Ammo).toBe(1)
  }
})

test('the third plant spits both ways at once, and in the first world not at all', () => {
  expect(
    play('piranha3 1500,600', {}, 6)
      .level.all(enemyshoot)
      .map(({ vx }) => vx),
  ).toEqual([-690, 690])
  const peas = play('piranha3 1500,600', { Piranha3Projectile: guisante, PeasCanBeHit: true }, 6)
  expect(peas.count(guisante)).toBe(0) // the two meet at once and are gone
  const shut = play('piranha3 200,600', {}, 3)
  shut.run(30)
  expect([shut.count(enemyshoot), shut.life()]).toEqual([0, 480])
  expect(shut.count(piranha3)).toBe(1)
})

describe('a skeleton', () => {
  test.each([
    ['BothRules', 240, 120],
    ['TouchOnly', 120, 120],
    ['StompRuleOnly', 120, 0],
  ] as const)('with %s costs %i for a bump and %i for a stomp', (SkeletonContact, bump, stomp) => {
    const bumped = play(`skeleton 200,600 still frame=1`, { SkeletonContact })
    bumped.run(20)
    expect(bumped.life()).toBe(480 - bump)
    const stomped = play(`skeleton 600,600 still frame=1`, { SkeletonContact })
    stomped.put(600, 400)
    stomped.run(60)
    expect(stomped.life()).toBe(480 - stomp)
    expect(stomped.count(skeleton)).toBe(SkeletonContact === 'TouchOnly' ? 1 : 0)
  })

  test('shoots where it looks; a ball meets the shot and flies on through a whole row', () => {
    const { run, count, only } = play('skeleton 700,600 still frame=11\nskeleton 780,600 still frame=3', {}, 8)
    while (!count(enemyshoot2)) run(1)
    expect(only(enemyshoot2).vx).toBe(-690)
    run(1, { keys: Key.Shoot })
    run(55)
    expect([count(enemyshoot2), count(skeleton), count(BaseballBall)]).toEqual([0, 0, 1])
  })
})

describe('the burning hall', () => {
  const screen = 'layer Screen\nflamescreen 640,360\nfirerealtime 0,0'

  test('burns for one second in six, and only under glass the player is safe', () => {
    const safe = play(`capsule 100,440 200x210\n${screen}`, {}, 9)
    const burning: number[] = []
    for (let i = 0; i < 12 * 60; i++) {
      safe.run(1)
      if (safe.only(flamescreen).visible) burning.push(safe.level.time)
    }
    expect(safe.level.nextScene).toBeUndefined()
    expect(Math.abs(burning.length - 120)).toBeLessThan(3)
    expect(burning[0]).toBeGreaterThan(299)
    expect(safe.only(firerealtime).text).toMatch(/^[0-6]\.\d$/)
    safe.level.remove(safe.level.all(capsule))
    safe.run(5.5 * 60)
    expect(safe.level.nextScene).toBe('Nivel 9')
  })
})

describe('the king of the fish', () => {
  test('loses life with every ball, spits where he looks, and leaves the portal behind', () => {
    const { run, only, count, level } = play(`boundfish 500,600 still frame=7\nportal 900,600\n${bar(200)}`, {}, 10)
    while (!count(mud)) run(1)
    expect(only(mud).vx).toBe(-690)
    expect(only(mud).right - only(mud).left).toBeCloseTo(25.6)
    for (let i = 0; i < 2; i++) {
      expect(count(boundfish)).toBe(1)
      only(BarraSprite).width = 480
      run(1, { keys: Key.Shoot })
      run(30)
    }
    expect([count(boundfish), only(portal).visible, ...barriers(level)]).toEqual([0, true, 0, 0, 0, 0])
  })

  test('spits low, however long the fight lasts, and the smith strikes when it is over', () => {
    const { level, run, only, count } = play(
      `boundfish 1000,600\nGoRight 700,400 16x200\nGoLeft 1300,400 16x200\nsmith 900,600\n${bar(100)}`,
      {},
      10,
    )
    let highest = 0
    for (let i = 0; i < 60 * 60; i++) {
      run(1)
      for (const ball of level.all(mud)) highest = Math.max(highest, 600 - ball.y)
    }
    expect(highest).toBeGreaterThan(20)
    expect(highest).toBeLessThan(40)
    expect(only(smith).animation).toBe(0)
    only(bosslife).width = 0
    run(2)
    expect([only(smith).animation, count(boundfish)]).toEqual([1, 0])
  })
})
