// How a character moves: what decides whether levels can be finished.
import { describe, expect, test } from 'vitest'
import { Key, noInput } from '../src/engine/input.ts'
import { defineKind } from '../src/engine/kind.ts'
import { step } from '../src/engine/step.ts'
import { fitBox, type Thing } from '../src/engine/thing.ts'
import { type Rule, World } from '../src/engine/world.ts'
import { HERO } from '../src/kinds/player.ts'
import { walker } from '../src/kinds/shape.ts'

const Hero = defineKind('test hero', { box: [-25, -45, 25, 45], z: 0, character: HERO })
const Walker = defineKind('test walker', { box: [-25, -45, 25, 45], z: 0, character: walker(250, 800) })
const Floor = defineKind('test floor', { box: [0, 0, 0, 0], z: 0, stretched: true, solid: 'all' })
const Ledge = defineKind('test ledge', { box: [0, 0, 0, 0], z: 0, stretched: true, solid: 'top' })
const Rope = defineKind('test rope', { box: [0, 0, 0, 0], z: 0, stretched: true, climbed: true })

type Block = readonly [typeof Floor, left: number, top: number, width: number, height: number]

/** A scene with the player standing at x on a floor whose top is at 0. */
function scene(x: number, ...blocks: Block[]) {
  const world = new World()
  const things = blocks.map(([kind, left, top, width, height]) => {
    const thing = world.create(kind, left + width / 2, top + height / 2)
    thing.width = width
    thing.height = height
    fitBox(thing)
    return thing
  })
  const hero = world.create(Hero, x, -45)
  world.begin()
  const run = (steps: number, keys = 0, rule?: Rule) => {
    for (let i = 0; i < steps; i++) step(world, rule ? [rule] : [], { ...noInput, keys })
  }
  run(2)
  const state = () => hero.body?.state
  return { world, hero, things, run, state }
}
const floor: Block = [Floor, -2000, 0, 4000, 100]

/** The greatest height above the floor until the player stands again. */
function height({ hero, run, state }: ReturnType<typeof scene>, keys: (step: number) => number) {
  let best = 0
  for (let i = 0; i < 120; i++) {
    run(1, keys(i))
    best = Math.max(best, -45 - hero.y)
    if (i > 2 && state() === 'floor') break
  }
  return best
}

test.each<[what: string, kind: Block[0], high: number, climbs: boolean]>([
  ['a low step', Floor, 8, true],
  ['a board that lies a little higher', Ledge, 8, true],
  ['a high step', Floor, 9, false],
])('%s', (_, kind, high, climbs) => {
  const { hero, run, state } = scene(0, [Floor, -500, 0, 600, 100], [kind, 100, -high, 400, 100])
  run(60, Key.Right)
  expect([state(), hero.bottom, hero.x > 150]).toEqual(['floor', climbs ? -high : 0, climbs])
})

describe('a jump', () => {
  test('is 246 px high and 307 px long at full speed', () => {
    const play = scene(0, floor)
    play.run(60, Key.Right)
    const from = play.hero.x
    expect(height(play, (i) => (i < 60 ? Key.Right | Key.Jump : Key.Right))).toBeCloseTo(246, 0)
    expect(Math.abs(play.hero.x - from - 307)).toBeLessThan(6)
  })

  test('is low when the key is let go early, but not if a rule allowed it', () => {
    expect(height(scene(0, floor), (i) => (i < 4 ? Key.Jump : 0))).toBeLessThan(110)
    const bounced = scene(0, floor)
    bounced.run(1, 0, (world) => {
      world.press([bounced.hero], Key.Jump)
      world.place(bounced.hero, 0, -50)
      world.allowJump([bounced.hero])
    })
    expect(height(bounced, () => 0)).toBeGreaterThan(240)
  })

  test('starts up to 5 steps after an edge, and not later', () => {
    for (const [late, expected] of [
      [5, 'jumping'],
      [6, 'falling'],
    ] as const) {
      const play = scene(0, [Floor, -300, 0, 320, 100])
      while (play.state() === 'floor') play.run(1, Key.Right)
      play.run(late - 1, Key.Right)
      play.run(1, Key.Jump)
      expect(play.state()).toBe(expected)
    }
  })

  test('counts on landing when it was pressed up to 6 steps before', () => {
    const play = scene(0, floor)
    play.world.place(play.hero, 0, -75)
    let steps = 0
    while (play.state() !== 'floor') {
      play.run(1)
      steps++
    }
    for (const [early, expected] of [
      [6, 'jumping'],
      [7, 'floor'],
    ] as const) {
      const again = scene(0, floor)
      again.world.place(again.hero, 0, -75)
      again.run(steps - early - 1)
      again.run(1, Key.Jump)
      again.run(early + 1)
      expect(again.state()).toBe(expected)
    }
  })

  test('allowed in the air happens once, also while rising, and the permission ends on landing', () => {
    const play = scene(0, floor)
    play.run(20, Key.Jump)
    play.run(1, Key.Jump, (world) => world.allowJump([play.hero]))
    play.run(1, Key.Jump)
    expect(play.hero.body?.vy).toBeLessThan(-770)
    play.run(1, Key.Jump)
    expect(play.hero.body?.mayJump).toBe(false)
    play.run(1, 0, (world) => world.allowJump([play.hero]))
    while (play.state() !== 'floor') play.run(1)
    expect(play.hero.body?.mayJump).toBe(false)
  })

  test('off a spring is a full one, also from the floor beside it', () => {
    const play = scene(0, floor)
    play.run(1, 0, (world) => {
      world.allowJump([play.hero])
      world.press([play.hero], Key.Jump)
    })
    expect(height(play, () => 0)).toBeCloseTo(246, 0)
  })

  test('goes on and on while the key is held', () => {
    const play = scene(0, floor)
    let jumps = 0
    for (let i = 0; i < 200; i++) {
      const stood = play.state() === 'floor'
      play.run(1, Key.Jump)
      if (stood && play.state() === 'jumping') jumps++
    }
    expect(jumps).toBe(3)
  })
})

test('keys that a rule presses count for one movement, and Left and Right cancel each other', () => {
  const world = new World()
  const walker = world.create(Walker, 0, 0)
  world.begin()
  step(world, [(world) => world.press([walker], Key.Right)], { ...noInput, keys: Key.Left })
  expect(walker.body?.vx).toBe(0)
  step(world, [], noInput)
  expect(walker.body?.vx).toBeGreaterThan(0)
  step(world, [(world) => world.press([walker], Key.Left | Key.Right)], noInput)
  const speed = walker.body?.vx
  step(world, [], noInput)
  expect(walker.body?.vx).toBeLessThanOrEqual(speed ?? 0)
})

describe('solids', () => {
  test('stop a fall at full speed, however thin, and are open from below if they are ledges', () => {
    const play = scene(0, floor, [Ledge, -100, -200, 200, 4])
    play.run(1, 0, (world) => world.place(play.hero, 0, -2000))
    while (play.state() !== 'floor') play.run(1)
    expect(play.hero.bottom).toBe(-200)
    const below = scene(0, floor, [Ledge, -100, -200, 200, 4])
    expect(height(below, () => Key.Jump)).toBeGreaterThan(240)
  })

  test('are walls and ceilings', () => {
    const play = scene(0, floor, [Floor, 100, -300, 40, 300], [Floor, -100, -200, 200, 40])
    play.run(60, Key.Right)
    expect(play.hero.right).toBe(100)
    expect(play.hero.body?.vx).toBe(0)
    expect(height(play, () => Key.Jump)).toBeCloseTo(70)
  })

  test('that are removed let the player on them fall', () => {
    const play = scene(0, [Floor, -100, 0, 200, 40])
    play.world.remove(play.things)
    play.run(1)
    expect(play.state()).toBe('falling')
  })
})

describe('a moving platform carries', () => {
  const forces: [string, number, number][] = [
    ['sideways', 150, 0],
    ['up', 0, -150],
    ['down', 0, 150],
  ]
  test.each(forces)('%s, and its rider stands all the while', (_, x, y) => {
    const play = scene(0, [Ledge, -60, 0, 120, 20])
    const [platform] = play.things as [Thing]
    play.world.send(platform, x, y)
    for (let i = 0; i < 60; i++) {
      play.run(1)
      expect(play.state()).toBe('floor')
      expect(play.hero.body?.vx).toBe(0)
    }
    expect(play.hero.x).toBeCloseTo(x, 3)
    expect(play.hero.bottom).toBe(platform.top)
  })

  test('a player who jumps, too: she may shift a little, but jumps no farther than from the ground', () => {
    const leapt = (speed: number, keys: number, steered: number) => {
      const play = scene(0, [Ledge, -60, 0, 120, 20], [Floor, -2000, 0, 1940, 40], [Floor, 60, 0, 1940, 40])
      const [board] = play.things as [Thing]
      play.world.send(board, speed, 0)
      play.run(1, Key.Jump)
      play.run(steered, keys | Key.Jump)
      while (play.state() !== 'floor') play.run(1)
      return [play.hero.x, play.hero.x - board.x] as const
    }
    expect(leapt(150, 0, 0)[1]).toBeCloseTo(0, -1)
    expect(leapt(-150, 0, 0)[1]).toBeCloseTo(0, -1)
    const shift = leapt(150, Key.Right, 12)[1]
    expect(shift).toBeGreaterThan(0)
    expect(shift).toBeLessThan(40)
    expect(leapt(150, Key.Right, 60)[0] - leapt(0, Key.Right, 60)[0]).toBeLessThan(30)
  })

  test('a player who falls onto it while it rises', () => {
    const play = scene(0, [Ledge, -60, 300, 120, 20])
    play.world.send(play.things[0] as Thing, 0, -150)
    while (play.state() !== 'floor' && play.hero.y < 1000) play.run(1)
    expect(play.state()).toBe('floor')
  })

  test('a player up who stands half beside it, and sets her down on a floor', () => {
    const play = scene(40, [Ledge, -60, 0, 120, 20], [Floor, 60, 0, 100, 40])
    const [lift] = play.things as [Thing]
    play.world.send(lift, 0, -150)
    play.run(20)
    expect(play.hero.bottom).toBeCloseTo(-50)
    play.world.send(lift, 0, 150)
    play.run(40)
    expect([play.hero.bottom, play.state()]).toEqual([0, 'floor'])
  })

  test('no player through a ceiling', () => {
    const play = scene(0, [Ledge, -60, 0, 120, 20], [Floor, -100, -160, 200, 40])
    play.world.send(play.things[0] as Thing, 0, -150)
    for (let i = 0; i < 60; i++) {
      play.run(1)
      expect(play.hero.top).toBeGreaterThanOrEqual(-120)
    }
  })
})

describe('ladders and ropes', () => {
  const up = Key.Up | Key.Ladder
  const down = Key.Down | Key.Ladder

  test('are climbed to their upper edge, held without keys, and left below their lower end', () => {
    const play = scene(0, floor, [Rope, -10, -400, 20, 300])
    play.run(1, Key.Jump)
    while (play.hero.top > -200) play.run(1, Key.Jump)
    play.run(1, Key.Up)
    expect(play.state()).toBe('climbing')
    const { y } = play.hero
    play.run(30)
    expect(play.hero.y).toBe(y)
    play.run(300, up)
    expect(play.hero.bottom).toBeCloseTo(-400, -1)
    while (play.state() === 'climbing') play.run(1, down)
    expect(play.hero.top).toBeGreaterThan(-105)
  })

  test.each([
    [6, 'jumping'],
    [7, 'climbing'],
  ])('%i steps after a press of the jump key, a player who takes hold is then %s', (early, expected) => {
    const fall = () => {
      const play = scene(0, floor, [Rope, -10, -300, 20, 200])
      play.world.place(play.hero, 0, -420)
      return play
    }
    const first = fall()
    let steps = 0
    for (; first.state() !== 'climbing'; steps++) first.run(1, Key.Up)
    const again = fall()
    again.run(steps - early - 1, Key.Up)
    again.run(1, Key.Up | Key.Jump)
    again.run(early + 1, Key.Up)
    expect(again.state()).toBe(expected)
  })

  test('are not taken by Up alone from the floor', () => {
    const play = scene(0, floor, [Rope, -10, -300, 20, 300])
    play.run(1, Key.Up)
    expect(play.state()).toBe('floor')
    play.run(1, up)
    expect(play.state()).toBe('climbing')
  })

  test('let the player go only at a fresh press, with a full jump, and catch her again in the fall', () => {
    const play = scene(0, floor, [Rope, -10, -900, 20, 880])
    play.run(10, Key.Jump)
    play.run(5, Key.Jump | Key.Up)
    expect(play.state()).toBe('climbing')
    play.run(1)
    play.run(1, Key.Jump | Key.Up)
    expect(play.state()).toBe('jumping')
    play.run(5, Key.Up)
    expect(play.state()).toBe('jumping')
    for (let i = 0; i < 60 && play.state() === 'jumping'; i++) play.run(1, Key.Up)
    play.run(2, Key.Up)
    expect(play.state()).toBe('climbing')
  })
})
