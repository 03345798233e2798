// How rules find things and remember contacts, in scenes of a few things.
import { expect, test } from 'vitest'
import { noInput } from '../src/engine/input.ts'
import { defineKind } from '../src/engine/kind.ts'
import { step } from '../src/engine/step.ts'
import { type Rule, World } from '../src/engine/world.ts'

const box = [-10, -10, 10, 10] as const
const Ball = defineKind('test ball', { box, z: 0 })
const Post = defineKind('test post', { box, z: 0 })
const Button = defineKind('test button', { box, z: 0 })
const Pad = defineKind('test pad', { box, z: 0, role: 'pad' })
const Blinker = defineKind('test blinker', {
  box,
  z: 0,
  animations: [{ frames: [0.05, 0.05] }, { frames: [0.05, 0.05] }],
})

/** Runs one rule for some steps, and returns the steps on which it acted. */
function actsOn(steps: number, world: World, rule: (world: World) => boolean) {
  const acted: number[] = []
  const rules: Rule[] = [(world) => void (rule(world) && acted.push(world.time))]
  for (let i = 0; i < steps; i++) step(world, rules, noInput)
  return acted
}

test('touching edges count, and both sides are picked in the order of the scene', () => {
  const world = new World()
  const right = world.create(Post, 40, 0)
  const left = world.create(Post, 0, 0)
  world.create(Post, 100, 0)
  const ball = world.create(Ball, 20, 0)
  expect(world.contact(Ball, Post)).toEqual({ a: [ball], b: [right, left] })
  expect(world.contact(Post, Ball)).toEqual({ a: [right, left], b: [ball] })
  world.place(ball, 20.5, 0)
  expect(world.contact(Ball, Post)?.b).toEqual([right])
})

test('a thing does not touch itself', () => {
  const world = new World()
  const one = world.create(Ball, 0, 0)
  expect(world.contact(Ball, Ball)).toBeUndefined()
  const two = world.create(Ball, 5, 0)
  expect(world.contact(Ball, Ball)?.a).toEqual([one, two])
})

test('a contact with one of many things is found, also after some are removed, created or moved', () => {
  const world = new World()
  const posts = Array.from({ length: 40 }, (_, i) => world.create(Post, i * 100, 0))
  const ball = world.create(Ball, 1200, 0)
  world.begin()
  expect(world.contact(Ball, Post)?.b).toEqual([posts[12]])
  world.remove(posts[12] ?? [])
  expect(world.contact(Post, Ball)).toBeUndefined()
  const fresh = world.create(Post, 1210, 0)
  expect(world.contact(Ball, Post)).toEqual({ a: [ball], b: [fresh] })
  world.place(posts[0] as never, 1190, 0)
  expect(world.contact(Ball, Post)?.b).toEqual([posts[0], fresh])
})

test('a contact with one of many things is found, even if only their edges touch', () => {
  const world = new World()
  const posts = Array.from({ length: 40 }, (_, i) => world.create(Post, i * 64 + 10, 0))
  const ball = world.create(Ball, 0, 0)
  world.begin()
  for (const post of posts) {
    world.place(ball, post.x - 20, 0)
    expect(world.contact(Ball, Post)?.b).toContain(post)
  }
})

test('all things of a kind are apart from another kind if the scene has no thing of that', () => {
  const world = new World()
  expect(world.apart(Ball, Post)).toEqual([])
  const ball = world.create(Ball, 0, 0)
  expect(world.apart(Ball, Post)).toEqual([ball])
  world.create(Post, 0, 0)
  expect(world.apart(Ball, Post)).toEqual([])
})

test('once holds on the first step of a contact and again after a step without', () => {
  const world = new World()
  const ball = world.create(Ball, 0, 0)
  world.create(Post, 0, 0)
  const acted = actsOn(12, world, (world) => {
    const touches = world.contact(Ball, Post) !== undefined && world.once()
    if (world.time === 5) world.place(ball, 500, 0)
    if (world.time === 7) world.place(ball, 0, 0)
    return touches
  })
  expect(acted).toEqual([0, 8])
})

test('once gives the same answer all through a step, however often a rule asks', () => {
  const world = new World()
  const answers: boolean[][] = []
  const rules: Rule[] = [(world) => void answers.push([world.once(), world.once()])]
  step(world, rules, noInput)
  step(world, rules, noInput)
  expect(answers).toEqual([
    [true, true],
    [false, false],
  ])
})

test('a rule that is listed twice has a separate once in each place', () => {
  const world = new World()
  let acted = 0
  const rule: Rule = (world) => void (world.once() && acted++)
  step(world, [rule, rule], noInput)
  expect(acted).toBe(2)
})

test('an animation begins anew only if it is another one at the end of the step', () => {
  const world = new World()
  const blinker = world.create(Blinker, 0, 0)
  const frames: number[] = []
  const rules: Rule[] = [
    () => {
      blinker.animation = 1
      blinker.animation = 0
      frames.push(blinker.frame)
    },
  ]
  for (let i = 0; i < 8; i++) step(world, rules, noInput)
  expect(frames).toEqual([0, 0, 1, 1, 1, 0, 0, 0])
  blinker.animation = 1
  step(world, [], noInput)
  expect(blinker.frame).toBe(0)
})

test('while time stands still nothing moves, and only some rules go on; a contact outlasts that', () => {
  const world = new World()
  const ball = world.create(Ball, 0, 0)
  const acted: string[] = []
  const rules: Rule[] = [
    (world) => void (world.once() && acted.push('begins')),
    () => void acted.push('plays'),
    Object.assign(() => void acted.push('always'), { always: true }),
  ]
  const go = (timeScale: number) => {
    acted.length = 0
    world.timeScale = timeScale
    world.push(ball, 600, 0)
    step(world, rules, noInput)
    return [ball.x, ...acted]
  }
  expect(go(1)).toEqual([10, 'begins', 'plays', 'always'])
  for (let i = 0; i < 3; i++) expect(go(0)).toEqual([10, 'always'])
  expect(go(1)).toEqual([20, 'plays', 'always'])
})

test('a pull toward a thing never leads past it', () => {
  const world = new World()
  const ball = world.create(Ball, 0, 0)
  const post = world.create(Post, 3, 4)
  step(world, [(world) => world.pushToward([ball], post, 6000)], noInput)
  step(world, [(world) => world.pushToward([ball], post, 6000)], noInput)
  expect([ball.x, ball.y]).toEqual([3, 4])
})

test('the pointer finds no button under a panel, and an old touch finds only the touch pad', () => {
  const world = new World()
  const [button, pad] = [Button, Pad].map((kind) => Object.assign(world.create(kind, 0, 0), { layer: 'Screen' }))
  const finds = (old: boolean) => {
    world.input = { ...noInput, pointers: [{ x: 0, y: 0, old }] }
    return [...world.over(Button), ...world.over(Pad)]
  }
  expect(finds(false)).toEqual([button, pad])
  expect(finds(true)).toEqual([pad])
  world.showPanel('Menu')
  expect(finds(false)).toEqual([])
})
