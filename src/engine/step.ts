// One step of a scene: things move, then the rules run, then newly set animations begin.
import { carry, moveCharacter } from './character.ts'
import type { Input } from './input.ts'
import { type Body, moveBy, type Thing } from './thing.ts'
import { type Rule, STEP, type World } from './world.ts'

export function step<W extends World>(world: W, rules: readonly Rule<W>[], input: Input) {
  world.input = input
  world.spent &= input.keys
  const seconds = STEP * world.timeScale
  if (seconds) {
    for (const thing of world.animated) animate(thing, seconds)
    for (const timer in world.timers) world.timers[timer] = (world.timers[timer] ?? 0) + seconds
  }
  move(world, seconds)
  for (const { behaviors } of world.behaving) for (const behavior of behaviors.values()) behavior.beforeRules()
  world.runRules(rules)
  for (const thing of world.animated) settle(thing)
  world.time++
}

function move(world: World, seconds: number) {
  for (const thing of world.loose) {
    thing.wasX = thing.x
    thing.wasY = thing.y
    const vx = thing.pushX + thing.forceX + thing.vx
    const vy = thing.pushY + thing.forceY
    thing.pushX = thing.pushY = 0
    if ((vx || vy) && seconds) travel(world, thing, vx * seconds, vy * seconds)
  }
  // carts go first, so that they take their riders along
  for (const thing of world.characters) if (thing.solid && thing.body) drive(world, thing, thing.body, seconds)
  for (const thing of world.characters) if (!thing.solid && thing.body) moveCharacter(world, thing, thing.body, seconds)
}

function travel(world: World, thing: Thing, dx: number, dy: number) {
  moveBy(thing, dx, dy)
  if (dx) world.moved(thing)
  if (thing.solid === 'top') carry(world, thing, dx, dy)
  if (thing.is.shot && (thing.right < world.ends[0] || thing.left > world.ends[1])) world.remove(thing)
}

/** A cart runs like a character and carries like a platform. */
function drive(world: World, cart: Thing, body: Body, seconds: number) {
  const { x, y } = cart
  moveCharacter(world, cart, body, seconds)
  if (cart.x !== x || cart.y !== y) carry(world, cart, cart.x - x, cart.y - y)
}

function animate(thing: Thing, seconds: number) {
  thing.clock -= seconds * thing.animationSpeed
  // not 0, because sums of steps are a little inexact: a frame of 0.05 s has to end after three of them
  while (thing.clock < 1e-6) {
    const animation = thing.is.animations?.[thing.animation]
    const frames = animation?.frames ?? []
    const next = thing.frame + 1
    if (next < frames.length) thing.frame = next
    else if (animation?.ends || frames.length < 2) thing.clock = Number.POSITIVE_INFINITY
    else thing.frame = 0
    thing.clock += frames[thing.frame] ?? 0
  }
}

/** Begins an animation that was set on this step, with the frame that a rule has chosen or else with the first one. */
function settle(thing: Thing) {
  const isNew = thing.animation !== thing.shown
  if (!isNew && !thing.frameSet) return
  if (!thing.frameSet) thing.frame = 0
  thing.shown = thing.animation
  thing.frameSet = false
  thing.clock = thing.is.animations?.[thing.animation]?.frames[thing.frame] ?? 0
}
