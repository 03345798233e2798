// Keeps the state of a scene, to return to it later: for searches that try many ways to go on from the same moment.
import type { Thing } from './thing.ts'
import type { World } from './world.ts'

export interface Snapshot {
  world: Partial<World>
  things: readonly Thing[]
  /** Copies of the things. The fields `frame` and `clock` are kept apart: they change on almost every step. */
  states: readonly Thing[]
  frames: readonly number[]
  clocks: readonly number[]
  /** All bodies and behaviours. */
  parts: readonly object[]
  /** Copies of the parts. */
  partStates: readonly object[]
}

/** The world's fields that are changed in place. They have to be copied. */
const MEMORY = ['byKind', 'restless', 'reached', 'began', 'layers', 'look', 'timers', 'progress'] as const

function copyMemory(world: Partial<World>) {
  const copies: Record<string, unknown> = {}
  for (const name of MEMORY) {
    const value = world[name]
    copies[name] = Array.isArray(value) ? value.slice() : { ...value }
  }
  return copies as Partial<World>
}

/** The newest copy of each thing. Most things never change, so that all snapshots can share one copy of them. */
const latest = new WeakMap<Thing, Thing>()

function stateOf(thing: Thing): Thing {
  const last = latest.get(thing)
  if (last && isLike(thing, last)) return last
  const state = { ...thing }
  latest.set(thing, state)
  return state
}

/** Compares all fields that can change, except `frame` and `clock`. Written out, it is ten times as fast as a loop. */
const isLike = (a: Thing, b: Thing) =>
  a.x === b.x &&
  a.y === b.y &&
  a.wasX === b.wasX &&
  a.wasY === b.wasY &&
  a.left === b.left &&
  a.right === b.right &&
  a.top === b.top &&
  a.bottom === b.bottom &&
  a.width === b.width &&
  a.height === b.height &&
  a.scaleX === b.scaleX &&
  a.scaleY === b.scaleY &&
  a.loose === b.loose &&
  a.solid === b.solid &&
  a.pushX === b.pushX &&
  a.pushY === b.pushY &&
  a.forceX === b.forceX &&
  a.forceY === b.forceY &&
  a.vx === b.vx &&
  a.GoingLeft === b.GoingLeft &&
  a.MoveLeft === b.MoveLeft &&
  a.animation === b.animation &&
  a.animationSpeed === b.animationSpeed &&
  a.shown === b.shown &&
  a.frameSet === b.frameSet &&
  a.visible === b.visible &&
  a.opacity === b.opacity &&
  a.tint === b.tint &&
  a.flip === b.flip &&
  a.text === b.text &&
  a.drawing === b.drawing &&
  a.layer === b.layer &&
  a.z === b.z &&
  a.anchor === b.anchor &&
  a.foot === b.foot

export function keep(world: World): Snapshot {
  const { things, characters, behaving } = world
  const parts = [
    ...characters.flatMap(({ body }) => body ?? []),
    ...behaving.flatMap(({ behaviors }) => [...behaviors.values()]),
  ]
  return {
    world: { ...world, ...copyMemory(world) },
    things,
    states: things.map(stateOf),
    frames: things.map(({ frame }) => frame),
    clocks: things.map(({ clock }) => clock),
    parts,
    partStates: parts.map((part) => ({ ...part })),
  }
}

export function comeBack(world: World, moment: Snapshot) {
  for (const thing of world.things) thing.gone = true
  Object.assign(world, moment.world, copyMemory(moment.world))
  moment.things.forEach((thing, i) => {
    const state = moment.states[i] as Thing
    if (!isLike(thing, state)) Object.assign(thing, state)
    thing.gone = false
    thing.frame = moment.frames[i] as number
    thing.clock = moment.clocks[i] as number
  })
  moment.parts.forEach((part, i) => {
    Object.assign(part, moment.partStates[i])
  })
}
