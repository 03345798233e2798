// What each further world brings: water, ropes, hunters, switches, companions and bosses.
import { describe, expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import type { Kind } from '../src/engine/kind.ts'
import {
  BaseballBall,
  BaseballBallCharge,
  blacklight,
  bosschain,
  bosslife,
  bossprotector,
  boundfish,
  breakblock,
  bum,
  button,
  Coin,
  cannon,
  chaser,
  confeti,
  dieground,
  enemyshoot2,
  Fly,
  flame,
  flame3,
  gardenLantern,
  guisante,
  HERO,
  house,
  killgground,
  Ladder,
  midge,
  monkey,
  nut,
  Player,
  PlayerHitBox,
  pinwheel,
  piranha,
  piranhaboss,
  portal,
  robot,
  SlimeWalk,
  SlimeWalk2,
  SUNFLOWERCOUNT,
  scenery,
  skeleton,
  TiledCastlePlatform,
  TiledGrassPlatform,
  TiledGrassPlatform2,
  together,
  tubo,
  water,
  waterJaws,
} from '../src/kinds/index.ts'
import { gunport, slimeRing, slimeShadow } from '../src/levels/15/kinds.ts'
import { BREATH } from '../src/levels/19/kinds.ts'
import { shutter, target } from '../src/levels/20/kinds.ts'
import { poisonball } from '../src/levels/25/kinds.ts'
import { farCloud } from '../src/levels/28/rules.ts'
import { beanLeaf } from '../src/levels/29/kinds.ts'
import { potArrows } from '../src/levels/30/kinds.ts'
import { night } from '../src/levels/31/kinds.ts'
import { bomb, giantball } from '../src/levels/35/kinds.ts'
import { weight } from '../src/levels/36/kinds.ts'
import { drift, flake, snowbird } from '../src/levels/37/kinds.ts'
import { friendAhead, jail, lifted } from '../src/levels/38/kinds.ts'
import { bombab, bombab2, bombab3 } from '../src/levels/40/kinds.ts'
import type { LevelParts } from '../src/levels/scene.ts'
import { hurtBoss } from '../src/rules/foes/boss-fight.ts'
import { play as playLevel } from './play.ts'

const play = (number: number, lines: string, parts?: LevelParts) => playLevel(lines, {}, number, parts)
const bar = (width: number) => `layer Screen\nbosslife 58,81 width=${width}`

describe('water', () => {
  const pool = 'water 100,200 400x400'

  test('is left in one full leap, with the key held all the time', () => {
    const { run, only } = play(11, 'water 100,400 400x200')
    let highest = 600
    for (let i = 0; i < 150; i++) {
      run(1, { keys: Key.Jump })
      highest = Math.min(highest, only(PlayerHitBox).bottom)
    }
    // to where her feet leave the water, and a full jump from there
    expect(highest).toBeLessThan(400 - 230)
  })

  test('lets the player swim up with every stroke, and on land she moves as before', () => {
    const { run, only, put } = play(11, pool, { kinds: [[PlayerHitBox, { character: { ...HERO, jumpSpeed: 700 } }]] })
    put(200, 500)
    run(30)
    expect(only(Player).animation).toBe(3)
    const { body } = only(PlayerHitBox)
    expect(body?.vy).toBeLessThanOrEqual(100)
    run(60, { keys: Key.Jump })
    expect(only(PlayerHitBox).y).toBeLessThan(300)
    put(900, 500)
    run(2)
    expect([body?.gravity, body?.jumpSpeed, body?.maxSpeed, only(Player).animationSpeed]).toEqual([1300, 700, 250, 1])
  })

  test.each([
    [11, 480, 160, 0],
    [23, 80, 160, 1],
    [36, 480, 205, 0],
  ])('in level %i leaves %i of the life after 40 steps, and shows it', (number, left, opacity, jaws) => {
    const { run, life, only, count } = play(number, pool)
    run(39)
    expect(life()).toBe(left)
    expect(only(water).opacity).toBe(opacity)
    expect(count(waterJaws)).toBe(jaws)
  })
})

test.each([
  ['from above', 'dieground 1000,300', 0],
  ['from the side', 'dieground 1100,400', Key.Right],
])('slabs on the reef throw the player up without a jump key: %s', (_, slab, keys) => {
  const { put, run, level } = play(13, slab)
  put(1000, 200)
  while (level.first(dieground)) run(1, { keys })
  run(2)
  expect(level.characters[0]?.body?.state).toBe('jumping')
})

test('the whale lifts slabs when the player comes back to its fountain', () => {
  const { put, run, level } = play(13, 'shoal 1000,600')
  run(120)
  expect(level.all(dieground)).toHaveLength(0)
  put(1150, 500)
  run(120)
  expect(level.all(dieground)).toHaveLength(3)
})

test('in level 19 a bump costs twice as much, and a stomp still nothing', () => {
  for (const name of ['SlimeWalk', 'Fly']) {
    const bumped = play(19, `${name} 230,590 still`)
    bumped.run(30)
    expect(bumped.life()).toBe(240)
    const stomped = play(19, `${name} 600,590 still`)
    stomped.put(600, 400)
    stomped.run(60)
    expect(stomped.life()).toBe(480)
  }
})

test("the sleeper's breath lifts a player who stands on his belly, and lets her down again", () => {
  const { put, run, only } = play(19, 'belly 1000,500 400x24')
  put(1200, 440)
  const feet = [0, 1, 2].map(() => {
    run((BREATH / 2) * 60)
    return Math.round(only(PlayerHitBox).bottom)
  })
  expect(feet).toEqual([390, 500, 390])
})

test('snow falls wherever the view is and gathers on hidden ground; a player who lands there knocks most of it off', () => {
  const { run, only, put, level, heard } = play(37, 'drift 100,300 400x16\nPlatform 100,316 400x24')
  const before = only(drift).frame
  run(300)
  expect(only(drift).frame).toBeGreaterThan(before)
  only(drift).frame = 5
  put(300, 200)
  run(60)
  expect([only(drift).frame, heard.includes('rubble')]).toEqual([2, true])
  put(3000, 500)
  run(60)
  expect(Math.max(...level.all(flake).map(({ x }) => Math.abs(x - 3000)))).toBeLessThan(900)
  expect(level.all(drift)).toHaveLength(1)
})

test('the snowbird gives up as soon as the skeleton is gone', () => {
  const { run, only } = play(37, 'skeleton 600,600 still frame=3\nsnowbird 900,600')
  expect(only(snowbird).animation).toBe(0)
  run(1, { keys: Key.Shoot })
  run(60)
  expect(only(snowbird).animation).toBe(1)
})

describe('a rope', () => {
  const rope = 'ROPE 400,100 14x400'

  test('catches a player who jumps at it with an arrow key down, and a fresh jump leaves it', () => {
    const { run, only } = play(22, rope)
    const state = () => only(PlayerHitBox).body?.state
    run(60, { keys: Key.Right | Key.Jump })
    expect(state()).toBe('climbing')
    const { y } = only(PlayerHitBox)
    run(30, { keys: Key.Right | Key.Up | Key.Ladder })
    expect(only(PlayerHitBox).y).toBeLessThan(y - 50)
    run(1)
    run(2, { keys: Key.Jump })
    expect(state()).toBe('jumping')
  })

  test.each([0, 3, 7, 11, 15])('catches a player who falls onto its upper end from %i px higher', (higher) => {
    const { run, put, only } = play(22, rope)
    put(402, -60 - higher)
    run(60)
    expect(only(PlayerHitBox).body?.state).toBe('climbing')
  })

  test.each([
    [12, 'jumping'],
    [20, 'falling'],
  ])('is left with an arrow key pressed %i steps before the jump key: the player is then %s', (steps, expected) => {
    const { run, only } = play(22, rope)
    run(60, { keys: Key.Right | Key.Jump })
    run(1)
    run(steps, { keys: Key.Right })
    run(2, { keys: Key.Right | Key.Jump })
    expect(only(PlayerHitBox).body?.state).toBe(expected)
  })

  test.each([
    [22, 'floor'],
    [23, 'climbing'],
  ])('in level %i: a player who walks past it is then %s', (number, expected) => {
    const { run, only } = play(number, 'ROPE 400,100 14x500')
    run(60, { keys: Key.Right })
    expect(only(PlayerHitBox).body?.state).toBe(expected)
  })
})

test.each([
  [`SlimeWalk 500,590 still`, true],
  [`skeleton 500,590 still frame=3`, true],
  ['piranha 500,600 frame=3', false],
  ['tubo 500,400 60x200', false],
])('in the last world the hit of a ball on %s is heard: %s', (target, isHeard) => {
  const { run, heard, count } = play(36, target)
  run(1, { keys: Key.Shoot })
  while (count(BaseballBall)) run(1)
  expect(heard.includes('8-bit-explosion.wav')).toBe(isHeard)
})

test.each<[Kind, level: number, isSeen: boolean]>([
  [TiledCastlePlatform, 12, true],
  [TiledCastlePlatform, 14, false],
  [Ladder, 18, false],
  [TiledGrassPlatform2, 30, false],
  [TiledGrassPlatform, 36, true],
  [TiledGrassPlatform, 37, false],
])('$name is there as level $1 begins, and shown: $2', ({ name }, number, isSeen) => {
  const { level } = play(number, `${name} 900,300 80x40`)
  const [thing] = level.things.filter(({ kind, x }) => kind.name === name && x === 940)
  expect(thing?.visible).toBe(isSeen)
})

test('monkeys climb up and down between their markers', () => {
  const markers = 'GoRight 590,200 20x10\nGoLeft 590,540 20x10'
  const { run, only } = play(23, `Ladder 580,100 40x500\nmonkey 600,400 left\n${markers}`)
  const ys: number[] = []
  for (let i = 0; i < 600; i++) {
    run(1)
    ys.push(only(monkey).y)
  }
  expect(Math.min(...ys)).toBeLessThan(270)
  expect(Math.max(...ys)).toBeGreaterThan(480)
  expect(ys.slice(-200).some((y, i, all) => i > 0 && y < (all[i - 1] ?? 0))).toBe(true)
})

describe('the garden', () => {
  test('a mine costs three hits at once, but nothing if a ball sets it off', () => {
    const trodden = play(26, 'bum 200,600')
    expect([trodden.life(), trodden.count(bum)]).toEqual([120, 0])
    const shot = play(26, 'bum 500,600')
    shot.run(1, { keys: Key.Shoot })
    shot.run(40)
    expect([shot.life(), shot.count(bum), shot.count(BaseballBall)]).toEqual([480, 0, 0])
    expect(shot.heard).toContain('8-bit-explosion.wav')
  })

  test('walnuts swallow balls; peas fly on until balls can meet them', () => {
    const shell = play(26, 'nut 400,600')
    shell.run(1, { keys: Key.Shoot })
    shell.run(30)
    expect([shell.count(nut), shell.count(BaseballBall)]).toEqual([1, 0])
    for (const [number, left] of [
      [26, 1],
      [29, 0],
    ] as const) {
      const { run, count } = play(number, 'piranha 750,600 frame=5')
      while (!count(guisante)) run(1)
      run(1, { keys: Key.Shoot })
      run(30)
      expect(count(BaseballBall)).toBe(left)
    }
  })

  test('the chaser comes through walls; balls make it pale for a moment, and its bite ends the run', () => {
    const { run, only, level } = play(28, 'TiledCastlePlatform 500,0 80x600\nNewObject8 850,560')
    run(1, { keys: Key.Shoot })
    level.place(only(BaseballBall), only(chaser).x, only(chaser).y)
    run(1)
    expect(only(chaser).opacity).toBe(205)
    run(10)
    expect(only(chaser).opacity).toBe(255)
    run(200)
    expect(level.nextScene).toBe('Nivel 28')
  })

  test('the chaser is heard before it is seen, and puts out the lamps that it passes', () => {
    const { run, level, heard } = play(28, 'NewObject8 3800,560\ngardenLantern 3600,600 1000,600')
    run(95)
    expect(heard).not.toContain('chomp.wav')
    run(97)
    expect(heard).toContain('chomp.wav')
    expect(level.all(gardenLantern).map(({ animation }) => animation)).toEqual([1, 0])
  })

  test('a small frame shows the chaser until it is in view, and it eats the scarecrow on its way', () => {
    const { run, only, count } = play(28, 'NewObject8 1700,560\nfarCloud 0,0\nscenery 700,600 scarecrow')
    run(1)
    const frame = only(farCloud)
    expect([frame.visible, frame.flip, frame.x > only(Player).x + 500]).toEqual([true, true, true])
    run(200)
    expect([frame.visible, count(scenery)]).toEqual([false, 1])
    run(60)
    expect(count(scenery)).toBe(0)
  })

  test('a chaser rests until the player is near, and then always comes at the same speed', () => {
    const { run, put, only } = play(28, 'NewObject8 10300,560')
    const flown = () => {
      const { x, y } = only(chaser)
      run(60)
      return Math.hypot(only(chaser).x - x, only(chaser).y - y)
    }
    expect(flown()).toBe(0)
    for (const x of [400, 3000]) {
      put(x, 560)
      run(1)
      expect(flown()).toBeCloseTo(250, 0)
    }
  })

  test('pinwheels turn in the line of fire; when the fort has fallen, the lamps near the player come on', () => {
    const lines = 'piranha2 700,600\ngardenLantern 500,600 1500,600 animation=1\npinwheel 900,600 1900,600'
    const { run, level } = play(26, lines)
    const wheels = () => level.all(pinwheel).map(({ animationSpeed }) => animationSpeed)
    const lamps = () => level.all(gardenLantern).map(({ animation }) => animation)
    run(60)
    expect([...wheels(), ...lamps()]).toEqual([1, 0, 1, 1])
    run(1, { keys: Key.Shoot })
    run(90)
    expect([...wheels(), ...lamps()]).toEqual([0, 0, 0, 1])
  })

  test('the bean opens a leaf with every flower', () => {
    const leaves = 'beanLeaf 400,500 124x16\nbeanLeaf 500,440 124x16'
    const { run, level } = play(29, `beanstalk 450,560 60x400\n${leaves}\nsunflower 260,560`)
    const open = () => level.all(beanLeaf).map(({ solid }) => solid === 'top')
    run(120)
    expect(open()).toEqual([false, false])
    run(120, { keys: Key.Right })
    expect(open()).toEqual([true, false])
  })

  test('the tenth sunflower completes the level, and the switch shows hidden ground', () => {
    const flowers = Array.from({ length: 10 }, (_, i) => `sunflower ${400 + i * 100},560`).join('\n')
    const { run, level, only } = play(
      29,
      `TiledGrassPlatform2 3000,300 80x40\nbutton 300,600\n${flowers}\nlayer Screen\nSUNFLOWERCOUNT 0,0`,
    )
    expect(only(TiledGrassPlatform2).visible).toBe(false)
    run(60, { keys: Key.Right })
    expect(only(TiledGrassPlatform2).visible).toBe(true)
    run(240, { keys: Key.Right })
    expect([level.Sunflowers, only(SUNFLOWERCOUNT).text, level.layers.Complete]).toEqual([10, '10', true])
  })
})

test('a moth of the lawn sleeps until its own lamp comes on, and flies about that one', () => {
  const markers = 'GoRight 1280,325 20x10\nGoLeft 1500,325 20x10'
  const { run, put, only } = play(26, `Fly 1400,330 still\n${markers}\ngardenLantern 700,600 1400,600 animation=1`)
  const places = () =>
    Array.from({ length: 4 }, () => {
      run(20)
      return only(Fly).x
    })
  put(700, 500)
  expect(new Set(places())).toEqual(new Set([1400]))
  put(1400, 500)
  run(60)
  put(700, 500)
  expect(new Set(places()).size).toBe(4)
  expect(Math.abs(only(Fly).x - 1400)).toBeLessThan(120)
})

describe('the city', () => {
  test('is dark until the switch is pressed, then its windows come on', () => {
    const { run, count, level } = play(31, 'blacklight -600,0 5000x720\nbutton 400,600\nhouse 600,600\nhouse 2600,600')
    const windows = () => level.all(house).map(({ frame }) => frame)
    run(90)
    expect([count(blacklight), ...windows()]).toEqual([1, 0, 0])
    run(60, { keys: Key.Right })
    expect([count(blacklight), count(button)]).toEqual([0, 0])
    run(60)
    const [near = 0, far = 0] = windows()
    expect(near).toBeGreaterThan(far)
    run(600)
    expect(windows()).toEqual([5, 5])
  })

  test('the clear place in the dark goes with the player', () => {
    const { run, only } = play(31, 'blacklight -600,0 5000x720\nnight 200,500')
    run(60, { keys: Key.Right })
    expect(only(night).x).toBe(only(Player).x)
  })

  test('once there is light, a cat rolls its ball into the mine beside it when the player comes up', () => {
    const roof = 'TiledCastlePlatform 900,300 300x40\nplayful 1100,300\nbum 960,300'
    const { run, count, put } = play(31, `${roof}\nblacklight -600,0 5000x720\nbutton 400,600`)
    put(600, 300)
    run(90)
    expect(count(bum)).toBe(1)
    put(400, 600)
    run(10)
    expect([count(blacklight), count(bum)]).toEqual([0, 1])
    put(600, 300)
    run(90)
    expect(count(bum)).toBe(0)
  })

  test('a live wire ends the run, and is heard', () => {
    const { run, level, heard } = play(32, 'electricity 400,500 20x100')
    run(60, { keys: Key.Right })
    expect(level.nextScene).toBe('Nivel 32')
    expect(heard).toContain('electric-zap.wav')
  })

  test('a spring throws as high from the ground beside it as from above, and a star is cheered', () => {
    for (const from of [600, 300]) {
      const { run, only, level } = play(33, 'trampoline 420,600')
      level.place(only(PlayerHitBox), from === 600 ? 340 : 432, from - 55)
      let best = 600
      for (let i = 0; i < 100; i++) {
        run(1, { keys: from === 600 && i < 10 ? Key.Right : 0 })
        if (only(PlayerHitBox).body?.state === 'jumping') best = Math.min(best, only(PlayerHitBox).bottom)
      }
      expect(best).toBeLessThan(from === 600 ? 360 : 270)
    }
    const { run, count, heard } = play(34, 'star 300,560')
    run(30, { keys: Key.Right })
    expect(count(confeti)).toBe(1)
    expect(heard).toContain('crowd-cheering.wav')
  })

  test('the whole fair cheers at the last star', () => {
    const { run, count } = play(34, 'star 300,560 500,560\nstarlamp 100,100 200,100')
    const cheers = [30, 60].map((steps) => {
      run(steps, { keys: Key.Right })
      return count(confeti)
    })
    expect(cheers[0]).toBe(1)
    expect(cheers[1]).toBeGreaterThan(2)
  })
})

test('a ball at its crate brings a weight down, which is heard once', () => {
  const { run, only, heard } = play(36, 'breakblock 500,600\nweight 500,500')
  run(30)
  expect(heard).not.toContain('rubble')
  run(1, { keys: Key.Shoot })
  run(120)
  expect([only(weight).bottom, heard.filter((sound) => sound === 'rubble').length]).toEqual([600, 1])
})

test('as long as the first crate hangs, a player without balls gets another one, so that she is not locked in', () => {
  const { run, level, count } = play(36, 'breakblock 400,548')
  level.Ammo = 0
  run(2)
  expect(count(BaseballBallCharge)).toBe(1)
  level.remove([...level.all(BaseballBallCharge), ...level.all(breakblock)])
  run(2)
  expect(count(BaseballBallCharge)).toBe(0)
})

test('midges burn in the first fire, one after the other', () => {
  const { run, level } = play(39, 'flame2 500,600\nflame2 900,600\nmidge 700,560')
  const burning = Array.from({ length: 300 }, () => {
    run(1)
    const [, ...flying] = level.all(midge)
    expect(flying.length).toBeLessThan(2)
    return flying.some(({ animation, x }) => animation === 1 && x < 560)
  })
  expect(burning.filter((burns, i) => burns && !burning[i - 1]).length).toBeGreaterThan(2)
})

test('in the last world cannons fire and hop', () => {
  const { run, only } = play(36, 'cannon 1500,600')
  const { y } = only(cannon)
  let highest = y
  for (let i = 0; i < 90; i++) {
    run(1)
    highest = Math.min(highest, only(cannon).y)
  }
  expect(y - highest).toBeGreaterThan(80)
  expect(only(cannon).y).toBeCloseTo(y)
})

describe('the companion', () => {
  const cell = 'ENTER 900,600\nTiledCastlePlatform 940,0 100x600'

  test('obeys the same keys, and both have to be at the gate', () => {
    const { run, level, only } = play(38, `robot 700,600\n${cell}`)
    run(60, { keys: Key.Right })
    expect(only(robot).right).toBeGreaterThan(870)
    expect(level.layers.Complete).toBe(false)
    run(120, { keys: Key.Right })
    expect(level.layers.Complete).toBe(true)
  })

  test('is missed at the gate: a sign shows whether the player and her friend are there; open cages go up', () => {
    const { run, only, level, heard } = play(
      38,
      `robot 1500,600\ntogether 300,600\nlifted 1500,600 hidden\njail 1500,600\n${cell}`,
    )
    expect(only(together).frame).toBe(0)
    run(180, { keys: Key.Right })
    expect([only(together).frame, heard.includes('robotic-sound.wav')]).toEqual([1, true])
    const { y } = only(lifted)
    level.remove(level.all(jail))
    run(30)
    expect([only(together).frame, only(lifted).visible, only(lifted).y < y]).toEqual([5, true, true])
  })

  test.each([SlimeWalk, Fly, skeleton])('is lost if it bumps into $name, and stomps it from above', (foe) => {
    const bumped = play(38, `robot 700,600\n${foe.name} 760,600 still\n${cell}`)
    bumped.run(60, { keys: Key.Right })
    expect(bumped.level.nextScene).toBe('Nivel 38')
    const stomped = play(38, `robot 700,300\n${foe.name} 700,600 still\n${cell}`)
    stomped.run(60)
    expect([stomped.count(foe), stomped.level.nextScene]).toEqual([0, undefined])
  })

  test.each([SlimeWalk2, flame, enemyshoot2, killgground])('is lost at any touch of $name', ({ name, stretched }) => {
    const { run, level } = play(38, `robot 700,300\n${name} 680,560 ${stretched ? '40x40' : ''}\n${cell}`)
    run(60)
    expect(level.nextScene).toBe('Nivel 38')
  })

  test('shows at the side of the picture once it is free and out of sight', () => {
    const { run, only, level } = play(38, `robot 2500,600\nfriendAhead 0,0 hidden\njail 2500,600\n${cell}`)
    run(2)
    expect(only(friendAhead).visible).toBe(false)
    level.remove(level.all(jail))
    run(2)
    expect(only(friendAhead).visible).toBe(true)
  })

  test('looks and walks as the player does', () => {
    const { run, only } = play(38, `robot 700,600\n${cell}`)
    const look = () => [only(robot).flip, only(robot).animation]
    run(20, { keys: Key.Left })
    expect(look()).toEqual([true, 1])
    run(40)
    expect(look()).toEqual([true, 0])
  })
})

describe('bosses fall with the last hit, and the portal opens', () => {
  test.each([
    ['slime of the wreck', 15, 'SlimeWalk2 500,600 still', SlimeWalk2],
    ['target', 20, 'NewObject9 500,600', target],
    ['slime of the den', 25, 'SlimeWalk2 500,600 still', SlimeWalk2],
  ] as [string, number, string, Kind][])('the %s by balls', (_name, number, boss, kind) => {
    const { run, count, only } = play(number, `${boss}\nportal 3000,600\n${bar(200)}`)
    expect(only(portal).visible).toBe(false)
    for (const width of [100, 0]) {
      run(1, { keys: Key.Shoot })
      run(40)
      expect([only(bosslife).width, count(BaseballBall)]).toEqual([width, 0])
    }
    expect([count(kind), only(portal).visible]).toEqual([0, true])
  })

  test('each hit opens a gun port of the wreck, and with the last one the ship sails, until the panel is down', () => {
    const lines = `SlimeWalk2 500,600 still\ngunport 800,300 1100,300\nportal 900,600\n${bar(200)}`
    const { run, put, level } = play(15, lines)
    const open = () => level.all(gunport).map(({ animation }) => animation)
    const { from = 0 } = level.look
    run(1, { keys: Key.Shoot })
    run(40)
    expect([open(), level.look.from]).toEqual([[1, 0], from])
    run(1, { keys: Key.Shoot })
    run(100)
    const { from: sailed = 0 } = level.look
    expect([open(), sailed > from]).toEqual([[1, 1], true])
    put(900, 540)
    const ways = [30, 60, 30].map((steps) => {
      const { from = 0 } = level.look
      run(steps)
      return (level.look.from ?? 0) > from
    })
    expect([level.layers.Complete, ...ways]).toEqual([true, true, true, false])
  })

  test.each([
    [10, 'under the leaping slime', 300],
    [55, 'to where it lands', 200],
  ])('thrown after %i steps, a ball along the floor flies %s', (wait, _where, width) => {
    const { run, only } = play(15, `SlimeWalk2 500,600\nslimeShadow 500,600\n${bar(300)}`)
    run(wait)
    run(1, { keys: Key.Shoot })
    run(80)
    expect(only(bosslife).width).toBe(width)
    expect(Math.abs(only(slimeShadow).x - only(SlimeWalk2).x)).toBeLessThan(5)
  })

  test.each([350, 450, 550])('thrown as its ring shuts, a ball meets the slime at %i', (x) => {
    const { run, only } = play(15, `SlimeWalk2 ${x},600\nslimeRing ${x},600\n${bar(300)}`)
    while (!only(slimeRing).visible || only(slimeRing).animation === 0) run(1)
    run(4)
    run(1, { keys: Key.Shoot })
    run(90)
    expect(only(bosslife).width).toBe(200)
  })

  test('the bells of the booth ring for every hit but the last, and its blinds fall with the target', () => {
    const { run, count, heard } = play(20, `NewObject9 500,600\nbossprotector 900,300 20x84\n${bar(300)}`)
    for (let i = 0; i < 3; i++) {
      expect(count(bossprotector)).toBe(1)
      run(1, { keys: Key.Shoot })
      run(40)
    }
    expect(heard.filter((sound) => sound.startsWith('bell'))).toHaveLength(2)
    expect(count(bossprotector)).toBe(0)
  })

  test('flowers of the booth spare a player behind a closed shutter, until she goes round it', () => {
    const { run, life, level, put } = play(20, 'shutter 500,116 740,116\npiranha3 740,590 frame=2')
    for (const one of level.all(shutter).slice(0, 1)) one.animation = 3
    run(400)
    expect(life()).toBe(480)
    put(1100, 540)
    run(400)
    expect(life()).toBeLessThan(480)
  })

  test('the slime of the den swells before it turns, and spits poison the way it then goes', () => {
    const { run, only, count } = play(25, `SlimeWalk2 800,600 left\nGoRight 650,560 10x40\n${bar(200)}`)
    expect(only(poisonball).vx).toBe(-690)
    let swollen = 1
    while (count(poisonball) < 2) {
      swollen = only(SlimeWalk2).scaleX
      run(1)
    }
    expect([only(SlimeWalk2).MoveLeft, swollen > 1.1]).toEqual([0, true])
  })

  const pot = (frame: number) =>
    `width 6000\nTiledGrassPlatform 5000,500 800x40\npiranhaboss 5360,290 frame=${frame}\n${bar(500)}`

  test('the pot is hurt by a player who jumps into it from below, and by nothing else', () => {
    const { run, only, life, put } = play(30, pot(2))
    put(5200, 150)
    run(20, { keys: Key.Shoot })
    put(5360, -40)
    run(100)
    expect([only(bosslife).width, life()]).toEqual([500, 360])
    run(30, { keys: Key.Jump })
    expect([only(bosslife).width, life()]).toEqual([400, 360])
  })

  test('a player who hits the pot comes down unharmed, though it is spitting and she steers back', () => {
    const { run, only, life, put } = play(30, pot(7))
    put(5420, 445)
    run(20)
    run(30, { keys: Key.Jump })
    run(25, { keys: Key.Right })
    run(65, { keys: Key.Left })
    expect([only(bosslife).width, life()]).toEqual([400, 480])
  })

  test('after three hits the pot swings away from a player who has hit it, and takes its chain along', () => {
    const lines = `piranhaboss 5360,290 frame=2 animationSpeed=0\nbosschain 5353,-60 14x20\nTiledGrassPlatform 5000,500 800x40`
    const { run, only, put, life } = play(30, `${lines}\n${bar(500)}`)
    const placesAfter = [5300, 5300, 5300, 5600].map((x) => {
      put(x, 440)
      run(10)
      run(30, { keys: Key.Jump })
      run(150)
      return Math.round(only(piranhaboss).x)
    })
    expect(placesAfter).toEqual([5360, 5360, 5615, 5360])
    expect([only(bosslife).width, life(), Math.round(only(bosschain).x)]).toEqual([100, 480, 5360])
  })

  test('after a jump into a small pot, arrows show that the player can jump once more, until she has', () => {
    const { run, only, count } = play(30, 'dieground 200,420\npotArrows 200,600 hidden')
    run(5, { keys: Key.Jump })
    run(20)
    expect([count(dieground), only(potArrows).visible]).toEqual([0, true])
    run(2, { keys: Key.Jump })
    expect([only(PlayerHitBox).body?.state, only(potArrows).visible]).toEqual(['jumping', false])
  })

  test('the chaser eats bombs until it falls; the barrier goes with it, and the windows come on', () => {
    const lines = `NewObject8 3900,300\nbomb 3500,400\nbomb 3000,400\nbomb 1200,600\nportal 3900,600\n${bar(200)}
tubo 3000,0 80x80\nbossprotector 3600,0 80x700\nhouse 900,600`
    const { run, count, only, level } = play(35, lines)
    run(60)
    expect([count(bossprotector), only(house).frame]).toEqual([1, 0])
    run(540)
    expect([chaser, bomb, bossprotector, tubo].map(count)).toEqual([0, 1, 0, 1])
    expect([only(portal).visible, only(house).frame, level.nextScene]).toEqual([true, 5, undefined])
  })

  test.each([tubo, piranha, SlimeWalk2, Fly, Coin, giantball])('the chaser eats $name', (food) => {
    const { run, count, only, heard } = play(
      35,
      `NewObject8 900,500\n${food.name} 880,500 ${food.stretched ? '40x40' : ''}`,
    )
    run(2)
    expect(count(food)).toBe(0)
    expect(only(Player).tint).toBe(food === giantball ? 0x1f3ee0 : 0xffffff)
    expect(heard).toContain('chomp.wav 80 undefined')
  })

  test.each([
    ['left', -1],
    ['', 1],
  ])('the last boss fires bolts and flames where he looks, and covers swallow both: %s', (way, sign) => {
    const covers = 'TiledGrassPlatform2 300,0 40x600\nTiledGrassPlatform2 780,0 40x600'
    const { run, only, level } = play(40, `skeleton 560,600 ${way} frame=7\n${covers}`)
    for (const shot of [enemyshoot2, flame3]) {
      while (!level.first(shot)) run(1)
      expect(only(shot).vx).toBe(sign * 690)
    }
    const shots = [only(enemyshoot2), only(flame3)]
    run(60)
    for (const { gone, x } of shots) expect([gone, Math.abs(x - 560) < 260]).toEqual([true, true])
  })

  test("in the last boss's hall its tune is heard, and his laugh when the player takes the rope", () => {
    const { run, heard } = play(40, 'gobackground 300,560\nROPE 400,100 14x500')
    run(60, { keys: Key.Right })
    expect(heard.slice(-2)).toEqual(['8-Bit Boss Battle [Royalty Free].mp3 70 music2', 'hahaha.mp3'])
  })

  test('three switches set off the three kegs under the last boss', () => {
    const lines = `skeleton 2500,600\nbombab 2600,600\nbombab2 2700,600\nbombab3 2800,600
button 300,600\nbutton2 450,600\nbutton3 600,600\nflame 3000,600\nportal 3200,600\n${bar(300)}`
    const { run, count, only, put, heard } = play(40, lines)
    run(120, { keys: Key.Right })
    expect([bombab, bombab2, bombab3, skeleton].map(count)).toEqual([0, 0, 0, 0])
    expect(only(portal).visible).toBe(true)

    const titleTune = 'happy-8bit-loop-01.mp3 70 music2'
    expect(heard).not.toContain(titleTune)
    put(3200, 500)
    run(40)
    expect(heard).toContain(titleTune)
  })

  test.each<[Kind, level: number]>([
    [boundfish, 10],
    [SlimeWalk2, 25],
    [piranhaboss, 30],
  ])('$name of level $1 is faster after every hit', ({ name }, number) => {
    const { run, level } = play(number, `${name} 900,600\n${bar(300)}`)
    const [boss] = level.things.filter(({ kind }) => kind.name === name)
    const speed = () => (boss?.body?.maxSpeed ?? 1) * (boss?.animationSpeed ?? 1)
    const before = speed()
    hurtBoss(level)
    run(1)
    expect(speed()).toBeGreaterThan(before)
  })

  test('the last boss answers every keg with four volleys in a row, rests, and then shoots faster than before', () => {
    const lines = `skeleton 2500,600\nbutton 300,600\nbutton2 900,600\n${bar(300)}`
    const { run, only } = play(40, lines)
    const volley = () => {
      let steps = 0
      do run(1)
      while (++steps < 10 || only(skeleton).frame !== 0)
      return steps
    }
    const volleys = () => [volley(), volley(), volley()]
    expect(volleys()[2]).toBe(162)
    run(60, { keys: Key.Right })
    volley()
    expect(volleys()).toEqual([54, 54, 54])
    expect(volleys()).toEqual([expect.closeTo(124, -1), 135, 135])
    run(150, { keys: Key.Right })
    expect(volleys()[2]).toBe(48)
    expect(volleys()[2]).toBe(120)
  })
})

test('a ball that flies through a plant boss costs it only one hit', () => {
  const { run, only } = play(6, `piranhaboss 500,600\n${bar(500)}`)
  run(1, { keys: Key.Shoot })
  run(30)
  expect([only(bosslife).width, only(piranhaboss).gone, only(BaseballBall).gone]).toEqual([400, false, false])
})
