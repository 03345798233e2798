// The rules whose faults a player would feel.
import { describe, expect, test } from 'vitest'
import { type Input, Key } from '../src/engine/input.ts'
import type { Thing } from '../src/engine/thing.ts'
import {
  BACKMENUC,
  BarraSprite,
  BaseballBall,
  BaseballBallCharge,
  boundfish,
  button,
  Coin,
  Continuar,
  cannonball,
  dieground,
  downbtn,
  enemyshoot,
  Fly,
  GoLeft,
  GoRight,
  JumpButton,
  LeftButton,
  LifeHeart,
  munition,
  NEXTLEVEL,
  PauseButon,
  Platform,
  Player,
  PlayerHitBox,
  piranha,
  RestartBTN,
  RightButton,
  Score,
  SlimeWalk,
  SlimeWalk2,
  shoot,
  TiledCastlePlatform2,
  upbtn,
  Volvermenu,
} from '../src/kinds/index.ts'
import { play } from './play.ts'

describe('enemies', () => {
  test.each([
    ['SlimeWalk', SlimeWalk, 120, 50],
    ['Fly', Fly, 120, 50],
    ['boundfish', boundfish, 240, 0],
  ])('%s costs life once a contact, and nothing when the player falls onto it', (name, kind, cost, points) => {
    const touched = play(`${name} 230,600 still`)
    touched.run(30)
    expect(touched.life()).toBe(480 - cost)

    const stomped = play(`${name} 600,600 still`)
    stomped.put(600, 400)
    while (stomped.count(kind)) stomped.run(1)
    expect(stomped.life()).toBe(480)
    expect(stomped.level.Score).toBe(points)
    expect(stomped.heard).toContain('jump.wav')
    const { y } = stomped.level.characters[0] ?? { y: 0 }
    stomped.run(20)
    expect(stomped.level.characters[0]?.y).toBeLessThan(y - 100)
  })

  test('the slime with thorns hurts from above, too', () => {
    const { put, run, life, count } = play('SlimeWalk2 600,600 still')
    put(600, 400)
    run(60)
    expect(life()).toBe(360)
    expect(count(SlimeWalk2)).toBe(1)
  })

  test('a second one touched during a contact costs nothing', () => {
    const { run, life } = play('SlimeWalk 230,600 still\nSlimeWalk 300,600 left\nGoLeft 3000,600 10x10')
    run(60)
    expect(life()).toBe(360)
  })
})

describe('the life bar', () => {
  test('that is empty begins the level anew', () => {
    const { run, life, level } = play('flame 200,600')
    run(6)
    expect(life()).toBeLessThanOrEqual(0)
    expect(level.nextScene).toBe('Nivel 3')
  })

  test('loses nothing while time stands still', () => {
    const { level, run, life } = play('flame 200,600')
    const before = life()
    level.timeScale = 0
    run(100)
    expect(life()).toBe(before)
  })

  test.each([
    [3, 1],
    [6, 2],
  ])('takes a heart only when it is short; in level %i it is heard %i times', (number, times) => {
    const { run, life, count, only, heard } = play('LifeHeart 200,560', {}, number)
    run(5)
    expect([life(), count(LifeHeart)]).toEqual([480, 1])
    only(BarraSprite).width = 399
    run(1)
    expect([life(), count(LifeHeart)]).toEqual([519, 0])
    expect(heard.filter((sound) => sound === 'health-1.wav')).toHaveLength(times)
  })
})

describe('balls', () => {
  test('that are touched at once are all taken, and so are hearts', () => {
    const { level, only, run, life, count } = play('BaseballBallCharge 190,560 220,560\nLifeHeart 190,520 220,520')
    expect([level.Ammo, count(BaseballBallCharge)]).toEqual([5, 0])
    only(BarraSprite).width = 200
    run(1)
    expect([life(), count(LifeHeart)]).toEqual([440, 0])
  })

  test.each([
    [800, 0],
    [1000, 1],
  ])('end out of sight: of one slime at x %i, %i is left', (x, left) => {
    const { run, count } = play(`SlimeWalk ${x},600 still`)
    run(1, { keys: Key.Shoot })
    run(120)
    expect([count(SlimeWalk), count(BaseballBall)]).toEqual([left, 0])
  })

  test('fly over a low step right before the player', () => {
    const { run, count } = play('TiledGrassPlatform 215,560 400x40\nSlimeWalk 500,560 still')
    run(1, { keys: Key.Shoot })
    run(60)
    expect(count(SlimeWalk)).toBe(0)
  })

  test('are thrown one a press, as long as there are any; with the key held, the next one taken flies at once', () => {
    const { level, run, count, only } = play('BaseballBallCharge 900,560')
    run(10, { keys: Key.Shoot })
    expect([count(BaseballBall), level.Ammo, only(munition).text]).toEqual([1, 2, '2'])
    for (let i = 0; i < 3; i++) {
      run(1)
      run(1, { keys: Key.Shoot })
    }
    expect(level.Ammo).toBe(0)
    const before = count(BaseballBall)
    run(1)
    run(3, { keys: Key.Shoot })
    expect(count(BaseballBall)).toBe(before)
    level.place(only(BaseballBallCharge), 188, 560)
    run(2, { keys: Key.Shoot })
    expect([count(BaseballBall), level.Ammo]).toEqual([before + 1, 0])
  })

  test.each([
    ['SlimeWalk', SlimeWalk, 50],
    ['SlimeWalk2', SlimeWalk2, 50],
    ['piranha', piranha, 0],
    ['boundfish', boundfish, 0],
  ])('remove %s and are gone', (name, kind, points) => {
    const { level, run, count } = play(`${name} 500,600 still frame=3`)
    run(1, { keys: Key.Shoot })
    run(40)
    expect([count(kind), count(BaseballBall), level.Score]).toEqual([0, 0, points])
  })

  test.each([3, 6])('fly the way the player looks and end at walls in level %i', (number) => {
    const { run, count, only } = play('TiledCastlePlatform 300,500 40x100', {}, number)
    run(1, { keys: Key.Left })
    run(1, { keys: Key.Shoot })
    expect(only(BaseballBall).vx).toBe(-690)
    expect(only(BaseballBall).flip).toBe(number > 5)
    run(1, { keys: Key.Right })
    run(1, { keys: Key.Shoot })
    run(20)
    expect(count(BaseballBall)).toBe(0)
  })
})

describe('shooters', () => {
  test('a plant spits left at its first frame and right at its second, once each', () => {
    const { run, level, heard } = play('piranha 700,600')
    const speeds = new Set<number>()
    for (let i = 0; i < 60; i++) {
      run(1)
      for (const shot of level.all(enemyshoot)) speeds.add(shot.vx)
    }
    expect([...speeds]).toEqual([-690, 690])
    expect(heard.filter((sound) => sound === 'fireball-explosion.wav')).toHaveLength(2)
  })

  test.each([
    [800, true],
    [1000, false],
  ])('a plant at x %i hits a player who stands at 200: %s', (x, hits) => {
    const { run, life } = play(`piranha ${x},600`)
    run(180)
    expect(life() < 480).toBe(hits)
  })

  test('of two plants in step each spits, or only one without PiranhaFiresEach', () => {
    const plants = 'piranha 1500,600\npiranha 2500,600'
    expect(play(plants).count(enemyshoot)).toBe(2)
    expect(play(plants, { PiranhaFiresEach: false }).count(enemyshoot)).toBe(1)
  })

  test('a cannonball costs life and is gone', () => {
    const { run, life, count } = play('cannon 800,600')
    run(40)
    expect([life(), count(cannonball)]).toEqual([360, 0])
  })
})

test.each([
  ['key', { keys: Key.Jump }],
  ['touch button', { phone: true, touch: true, pointers: [{ x: 1190, y: 600 }] }],
])('a jump by %s is heard as the player takes off, and never in a pause', (_, jump) => {
  const { run, heard, level, only } = play('layer Screen\nJumpButton 1190,600')
  only(JumpButton).visible = true
  const jumps = () => heard.filter((sound) => sound === 'jump.wav').length
  run(30, jump)
  expect(jumps()).toBe(1)
  run(60, { phone: true })
  level.timeScale = 0
  run(30, jump)
  expect(jumps()).toBe(1)
  // a short press, and another one just before the landing
  level.timeScale = 1
  run(2, jump)
  run(20, { phone: true })
  for (let i = 0; i < 60 && only(PlayerHitBox).bottom < 570; i++) run(1, { phone: true })
  run(2, jump)
  run(8, { phone: true })
  expect(jumps()).toBe(3)
})

test('a level starts its tune, loads an ad, stores the progress and hides its markers; a touch is no mouse press', () => {
  const { heard, level, only, run } = play('GoLeft 900,500 40x40\nGoRight 1200,500 40x40')
  expect(heard).toEqual(['ad on its way', 'store 1', 'mountain-trials.mp3 25 sound1'])
  expect([only(GoLeft).visible, only(GoRight).visible, only(PlayerHitBox).visible]).toEqual([false, false, false])
  run(1, { touch: true })
  expect(level.mouse).toBe(false)
})

test.each([
  [LeftButton, Key.Left],
  [RightButton, Key.Right],
  [JumpButton, Key.Jump],
  [shoot, Key.Shoot],
  [upbtn, Key.Up | Key.Ladder],
  [downbtn, Key.Down | Key.Ladder],
])('the touch button $name does what its key does, and is hidden without a touch screen', (button, keys) => {
  const hold = (input: Partial<Input>) => {
    const { run, put, only, count } = play('Ladder 176,0 48x600', { HasLadderButtons: true }, 21)
    only(button).visible = true
    put(200, 300)
    run(50, { phone: true, ...input })
    const { x, y, body } = only(PlayerHitBox)
    return [Math.sign(x - 212), Math.round(y / 40), body?.state, only(Player).flip, count(BaseballBall)]
  }
  const { x, y } = play('', { HasLadderButtons: true }, 21).only(button)
  const held = hold({ touch: true, pointers: [{ x, y }] })
  expect(held).toEqual(hold({ keys }))
  expect(held).not.toEqual(hold({}))
  expect(play('', { HasLadderButtons: true }, 21).only(button).visible).toBe(false)
})

test('a phone shows the buttons to climb with while something to climb is near', () => {
  const { run, put, only } = play('Ladder 176,0 48x600', { HasLadderButtons: true }, 21)
  const isShown = (x: number) => {
    put(x, 300)
    run(3, { phone: true })
    return only(upbtn).visible && only(downbtn).visible
  }
  expect([650, 750, 650].map(isShown)).toEqual([true, false, true])
})

test.each([false, true])('the player is drawn as she stands, runs and jumps; with a jump pose: %s', (HasJumpPose) => {
  const { run, only, put } = play('', { HasJumpPose })
  const shown = (steps: number, keys = 0) => {
    run(steps, { keys })
    return only(Player).animation
  }
  expect([shown(5), shown(20, Key.Right), shown(3, Key.Jump)]).toEqual([0, 2, 1])
  expect(only(Player).frame).toBe(HasJumpPose ? 1 : 0)
  expect(shown(90)).toBe(0)
  put(200, 300)
  expect(shown(2)).toBe(1)
})

test('a foe that lies down is gone as soon as it lies still', () => {
  const { run, count } = play('SlimeWalk 700,500 animation=1')
  run(5)
  expect(count(SlimeWalk)).toBe(1)
  run(40)
  expect(count(SlimeWalk)).toBe(0)
})

test('coins count once, fade and are gone; two that are touched at once count as one', () => {
  const { run, level, only, count, heard } = play('Coin 190,560\nCoin 210,560\nCoin 900,560')
  run(5)
  expect([level.Score, only(Score).text]).toEqual([100, 'x 100'])
  expect(heard.filter((sound) => sound === 'coin.wav')).toHaveLength(1)
  expect(count(Coin)).toBe(3)
  run(60)
  expect(count(Coin)).toBe(1)
})

test('a vanishing floor leaves one jump in the air, high or low as the key is held', () => {
  const [low = 0, high = 0] = [4, 30].map((held) => {
    const { put, run, count, level } = play('dieground 1000,300')
    put(1000, 200)
    while (count(dieground)) run(1)
    run(3)
    const [hero] = level.characters as [Thing]
    expect(hero.body?.state).toBe('falling')
    const from = hero.bottom
    run(held, { keys: Key.Jump })
    while (hero.body?.state === 'jumping') run(1)
    return from - hero.bottom
  })
  expect(low).toBeGreaterThan(20)
  expect(high).toBeGreaterThan(2 * low)
})

test('the switch opens every wall that it belongs to', () => {
  const { put, run, count, heard } = play(
    'button 900,600\nTiledCastlePlatform2 1200,0 40x600\nTiledCastlePlatform2 1400,0 40x600',
    { SwitchRemoves: [TiledCastlePlatform2] },
  )
  put(900, 500)
  run(60)
  expect([count(button), count(TiledCastlePlatform2)]).toEqual([0, 0])
  expect(heard).toContain('click3.wav')
})

test('a pit begins the level anew', () => {
  const { put, run, level } = play('killgground 900,560 100x40')
  put(940, 400)
  run(60)
  expect(level.nextScene).toBe('Nivel 3')
})

test('a level that is higher than the view has walls to its foot, and a last floor below it', () => {
  const { put, run, level, only } = play('height 1440\nPlatform 0,1380 4000x60')
  put(300, 1300)
  run(200, { keys: Key.Left })
  expect(only(PlayerHitBox).left).toBeCloseTo(0)
  expect(level.nextScene).toBeUndefined()
  level.remove(level.all(Platform))
  run(100)
  expect(level.nextScene).toBe('Nivel 3')
})

test('the level pauses when the player is away, and by a key; a fresh press of a key ends the pause', () => {
  const { run, level } = play('')
  const isPaused = () => level.layers.Menu && level.timeScale === 0
  run(1, { away: true })
  run(1, { away: true })
  expect(isPaused()).toBe(true)
  run(1, { confirm: true })
  expect(isPaused()).toBe(false)
  for (const paused of [true, false]) {
    run(20, { keys: Key.Pause })
    run(1)
    expect(isPaused()).toBe(paused)
  }
})

test.each([
  [Continuar, [false, undefined]],
  [RestartBTN, [true, 'Nivel 3']],
  [Volvermenu, [true, 'Start Menu']],
])("the pause panel's $name answers a press, not a mouse that passes over it", (button, [isPaused, scene]) => {
  for (const press of [{ mouse: true }, { touch: true }]) {
    const { run, level, only } = play('')
    run(1, { away: true })
    const pointers = [only(button)]
    run(2)
    run(5, { pointers })
    expect([level.layers.Menu, level.nextScene]).toEqual([true, undefined])
    run(1, { pointers, ...press })
    expect([level.layers.Menu, level.nextScene]).toEqual([isPaused, scene])
  }
})

test('after a pause that a key has ended, the mouse that still rests on the pause button starts no new one', () => {
  const { run, level, only } = play('')
  const { x, y } = only(PauseButon)
  run(1, { pointers: [{ x, y }] })
  expect(level.layers.Menu).toBe(true)
  run(1, { pointers: [{ x, y }], confirm: true })
  run(5, { pointers: [{ x, y }] })
  expect(level.layers.Menu).toBe(false)
  run(1, { pointers: [{ x: x + 1, y }] })
  expect(level.layers.Menu).toBe(true)
})

test('the Space that ends a pause is no jump; the next one is', () => {
  const { run, level, only } = play('')
  const isInTheAir = () => only(PlayerHitBox).bottom < 599
  run(1, { away: true })
  run(1, { confirm: true, keys: Key.Jump })
  run(6, { keys: Key.Jump })
  expect([level.timeScale, isInTheAir()]).toEqual([1, false])
  run(1)
  run(6, { keys: Key.Jump })
  expect(isInTheAir()).toBe(true)
})

describe('the goal', () => {
  test('wins over a life that ends on the same step', () => {
    const { run, level, only } = play('ENTER 900,600')
    only(BarraSprite).width = 0
    level.place(only(PlayerHitBox), 912, 545)
    run(1)
    expect([level.layers.Complete, level.nextScene]).toEqual([true, undefined])
  })

  test.each<Partial<Input>>([{ away: true }, { keys: Key.Pause }])('waits for the end of a pause: %o', (pause) => {
    const { run, level, only } = play('ENTER 900,600')
    level.place(only(PlayerHitBox), 912, 545)
    run(1, pause)
    expect([level.layers.Menu, level.layers.Complete]).toEqual([true, false])
    run(1, { confirm: true })
    expect([level.layers.Menu, level.layers.Complete]).toEqual([false, true])
  })

  test('shows the panel, stops time, and stores what it unlocks at once', () => {
    const { run, level, heard } = play('ENTER 200,600')
    level.progress.LevelsUnlocked = 3
    run(3)
    expect(level.layers.Complete).toBe(true)
    expect(level.timeScale).toBe(0)
    expect(heard.filter((sound) => sound === 'level-complete.wav')).toHaveLength(1)
    expect(heard.at(-1)).toBe('ad')
  })

  test.each<[string, Partial<Input>]>([
    ['key', { confirm: true }],
    ['mouse', { mouse: true }],
    ['finger', { touch: true }],
  ])('by %s, only a fresh press leads on once the panel has been seen', (_, press) => {
    const { run, level } = play('ENTER 200,600\nlayer Complete\nNEXTLEVEL 640,372')
    const pointers = [{ x: 640, y: 372 }]
    run(3)
    for (let i = 0; i < 6; i++) {
      run(1, { pointers, ...press })
      run(9, { pointers })
    }
    // a mouse button or finger that was down before; `confirm` is never held
    if (!press.confirm) run(60, { pointers, ...press })
    run(20, { pointers })
    expect(level.nextScene).toBeUndefined()
    run(1, { pointers, ...press })
    expect(level.nextScene).toBe('Nivel 4')
  })

  test.each([
    [NEXTLEVEL, 'Nivel 4'],
    [BACKMENUC, 'Start Menu'],
    [RestartBTN, 'Nivel 3'],
  ])("has a panel whose $name leads to '$1'", (button, scene) => {
    const { run, level } = play('ENTER 200,600')
    run(90)
    const [{ x, y } = { x: 0, y: 0 }] = level.all(button).filter(({ layer }) => layer === 'Complete')
    run(1, { mouse: true, pointers: [{ x, y }] })
    expect(level.nextScene).toBe(scene)
  })

  test.each([
    [3, 4],
    [4, 4],
    [2, 3],
  ])('with %i levels unlocked leaves %i', (before, after) => {
    const { put, run, level, heard } = play('ENTER 900,600')
    level.progress.LevelsUnlocked = before
    put(900, 500)
    run(60)
    expect(level.progress.LevelsUnlocked).toBe(after)
    expect(heard.includes(`store ${after}`)).toBe(after > before)
  })
})
