// Keeps a moment of a scene, to come back to it: for searches that try many ways on from there.
import type { Body, Thing } from './thing.ts'
import type { World } from './world.ts'

export interface Snapshot {
  world: Partial<World>
  things: readonly Thing[]
  fields: Partial<Thing>[]
  bodies: (Partial<Body> | undefined)[]
}

/** Ground and walls change in one way only: they can go. Cannons are solid, too, but they keep time. */
const changes = (thing: Thing) => thing.solid !== 'all' || thing.is.animations !== undefined

/** What is changed in place. */
const MEMORY = ['byKind', 'restless', 'reached', 'began', 'layers', 'timers', 'progress'] as const

function copyMemory(world: Partial<World>) {
  const copies: Record<string, unknown> = {}
  for (const name of MEMORY) {
    const value = world[name]
    copies[name] = Array.isArray(value) ? value.slice() : { ...value }
  }
  return copies as Partial<World>
}

export function keep(world: World): Snapshot {
  const things = world.things.filter(changes)
  return {
    world: { ...world, ...copyMemory(world) },
    things,
    fields: things.map((thing) => ({ ...thing })),
    bodies: things.map(({ body }) => body && { ...body }),
  }
}

export function comeBack(world: World, { world: kept, things, fields, bodies }: Snapshot) {
  for (const thing of world.things) thing.gone = true
  Object.assign(world, kept, copyMemory(kept))
  for (const thing of world.things) thing.gone = false
  things.forEach((thing, i) => {
    const { body } = thing
    Object.assign(thing, fields[i])
    thing.body = body
    if (body) Object.assign(body, bodies[i])
  })
}
