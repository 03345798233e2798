// Finds faults that players meet and a layout doesn't show, most of them along a level's recorded run.
import type { Scene } from '../src/engine/game.ts'
import { Key, noInput } from '../src/engine/input.ts'
import { keysOf, type Press } from '../src/engine/run.ts'
import { comeBack, keep, type Snapshot } from '../src/engine/snapshot.ts'
import { step } from '../src/engine/step.ts'
import type { Thing } from '../src/engine/thing.ts'
import { BarraSprite, BaseballBallCharge, dieground, MovingPlatform2, PlayerHitBox } from '../src/kinds/index.ts'
import type { Level } from '../src/rules/level.ts'
import { dice } from './dice.ts'

const { Left, Right, Up, Down, Ladder, Jump, Shoot } = Key
const SECOND = 60

/** A moment of the run at which the player stands, but not on a lift. */
interface Stop {
  x: number
  feet: number
  /** The step of the run. */
  at: number
  moment: Snapshot
}

interface Walk {
  level: Level
  scene: Scene<Level>
  stops: Stop[]
  /** Cells that the run passes, and the step at which it first comes there. */
  path: Map<string, number>
  steps: number
}

const CELL = 40
const cellAt = (x: number, y: number) => `${Math.round(x / CELL)},${Math.round(y / CELL)}`
const isOver = (level: Level) => level.nextScene !== undefined || level.layers.Complete

function follow(scene: Scene<Level>, run: readonly Press[], every: number): Walk {
  const level = scene.start()
  const stops: Stop[] = []
  const path = new Map<string, number>()
  for (const keys of keysOf(run)) {
    step(level, scene.rules, { ...noInput, keys })
    const hero = level.first(PlayerHitBox)
    if (!hero || isOver(level)) break
    const cell = cellAt(hero.x, hero.y)
    if (!path.has(cell)) path.set(cell, level.time)
    const last = stops.at(-1)?.at ?? -every
    if (hero.body?.ground && !isLift(hero.body.ground) && level.time - last >= every)
      stops.push({ x: hero.x, feet: hero.bottom, at: level.time, moment: keep(level) })
  }
  return { level, scene, stops, path, steps: level.time }
}

/** No jump has to reach a lift: it comes within reach by itself. */
const isLift = ({ kind }: Thing) => kind === MovingPlatform2

const placeOf = ({ x, feet }: Pick<Stop, 'x' | 'feet'>) => `${Math.round(x)},${Math.round(feet)}`

// --- boards that a full jump misses by a hair

/** Pixels. A jump that falls short of a board by less looks as if the player had stood on it. */
const HAIR = 60
/** Steps within which every jump reaches its top. */
const JUMP = 70

/** Boards that a jump from the run misses by a hair: the player seems to stand on them and to fall through. */
export function missedBoards(scene: Scene<Level>, run: readonly Press[]): string[] {
  const { level, stops } = follow(scene, run, SECOND / 2)
  const found = new Map<Thing, string>()
  for (const stop of stops)
    for (const keys of [Jump, Left | Jump, Right | Jump]) {
      comeBack(level, stop.moment)
      const board = missedBy(level, keys)
      if (board && !found.has(board.thing)) found.set(board.thing, nameMiss(board, stop))
    }
  return [...found.values()]
}

/** Boards that a jump misses by a hair from any place to stand on as the level begins, also off the run. */
export function missedAnywhere(scene: Scene<Level>): string[] {
  const level = scene.start()
  const hero = level.first(PlayerHitBox)
  const found = new Map<Thing, string>()
  if (!hero) return []
  step(level, scene.rules, noInput)
  const beginning = keep(level)
  for (const floor of level.things.filter(({ solid, top }) => solid && top > 0 && top < level.height))
    for (let x = floor.left; x < floor.right; x += CELL) {
      comeBack(level, beginning)
      level.place(hero, x, hero.y + floor.top - hero.bottom)
      step(level, [], noInput)
      if (hero.body?.ground !== floor) continue
      const moment = keep(level)
      for (const keys of [Jump, Left | Jump, Right | Jump]) {
        comeBack(level, moment)
        const board = missedBy(level, keys)
        if (board && !found.has(board.thing)) found.set(board.thing, nameMiss(board, { x, feet: floor.top }))
      }
    }
  return [...found.values()]
}

const nameMiss = ({ thing, by }: { thing: Thing; by: number }, from: Pick<Stop, 'x' | 'feet'>) =>
  `${thing.kind.name} ${Math.round(thing.x)},${Math.round(thing.top)}: missed by ${Math.round(by)} from ${placeOf(from)}`

/** Jumps with all rules off. Returns the board just above the highest point of the feet, and how far above it is. */
function missedBy(level: Level, keys: number) {
  const hero = level.first(PlayerHitBox)
  let feet = Number.POSITIVE_INFINITY
  for (let n = 0; hero && n < JUMP; n++) {
    step(level, [], { ...noInput, keys })
    if (hero.bottom < feet) {
      feet = hero.bottom
      continue
    }
    const isMissed = ({ left, right, top, visible }: Thing) =>
      visible && top < feet && top > feet - HAIR && left < hero.x && right > hero.x
    const thing = hero.body?.ground ? undefined : level.ledges.find((ledge) => isMissed(ledge) && !isLift(ledge))
    return thing && { thing, by: feet - thing.top }
  }
  return
}

// --- held keys that reach the goal

/** Steps before the goal that may play themselves, as a reward. */
const REWARD = 15 * SECOND
const TAP = 30
/** Steps at a wall after which a player turns, if she turns at all. */
const BORED = SECOND
/** Turns at walls after which a player will never get to the goal. */
const WALLS = 4
/** Steps at a wall after which a player who doesn't turn will never get to the goal. */
const PATIENCE = 8 * SECOND

/** Ways to play without looking: a direction held, perhaps with a jump tapped or held, turning at walls or not. */
const HABITS = [Left, Right].flatMap((way) =>
  [0, Jump].flatMap((jump) =>
    [false, true].flatMap((taps) => (taps && !jump ? [] : [false, true].map((turns) => ({ way, jump, taps, turns })))),
  ),
)
type Habit = (typeof HABITS)[number]

const nameOf = ({ way, jump, taps, turns }: Habit) =>
  `${way === Left ? 'Left' : 'Right'}${jump ? (taps ? ', Jump tapped' : ' and Jump held') : ' held'}${turns ? ', turning at walls' : ''}`

/** From where, and how, a player reaches the goal without looking. `every`: steps of the run between two tries. */
export function sleepers(scene: Scene<Level>, run: readonly Press[], every = SECOND): string[] {
  const { level, stops, steps } = follow(scene, run, every)
  return HABITS.flatMap((habit) => {
    const first = stops.find(({ at, moment }) => {
      if (at > steps - REWARD) return false
      comeBack(level, moment)
      return sleepsToGoal(level, scene, habit)
    })
    return first
      ? `from ${placeOf(first)}, ${Math.round((steps - first.at) / SECOND)} s before the end: ${nameOf(habit)}`
      : []
  })
}

function sleepsToGoal(level: Level, scene: Scene<Level>, { way, jump, taps, turns }: Habit) {
  let keys = way
  let lastX = 0
  let still = 0
  let walls = 0
  for (let n = 0; !isOver(level); n++) {
    const { x = 0 } = level.first(PlayerHitBox) ?? {}
    still = x === lastX ? still + 1 : 0
    lastX = x
    // a player who doesn't turn waits longer: a raft may still come by
    if (still > (turns ? BORED : PATIENCE)) {
      if (!turns || ++walls > WALLS) return false
      keys ^= Left | Right
      still = 0
    }
    if (n > SECOND * SECOND) return false
    step(level, scene.rules, { ...noInput, keys: keys | (taps && n % TAP > TAP / 2 ? 0 : jump) })
  }
  return level.layers.Complete
}

// --- places without a way on

const MOVES = [
  ...[Right, Left, Right | Jump, Left | Jump, Right | Jump, Left | Jump],
  ...[Jump, 0, Up | Ladder, Down | Ladder, Shoot, Jump | Shoot],
]
/** Steps. A search has found a way on when it comes to a place where the run is so much later. */
const ONWARD = 3 * SECOND
const FULL_LIFE = 480

/** What a careless player may have done on the way. Each does that to the level, and tells whether anything changed. */
const careless: Record<string, (level: Level, isPassed: (thing: Thing, reach: number) => boolean) => boolean> = {
  'all balls thrown'(level, isPassed) {
    const balls = level.which(BaseballBallCharge, (ball) => isPassed(ball, 160))
    if (!level.Ammo && !balls.length) return false
    level.Ammo = 0
    level.remove(balls)
    return true
  },
  'turned back on every slab'(level, isPassed) {
    const ground = level.first(PlayerHitBox)?.body?.ground
    const slabs = level.which(dieground, (slab) => slab !== ground && isPassed(slab, 300))
    level.remove(slabs)
    return slabs.length > 0
  },
}

/**
 * Places of the run from which a careless player finds no way on, or only death. The search is random and gives up
 * after `effort` steps, so it sometimes names a place that is only hard.
 */
export function traps(scene: Scene<Level>, run: readonly Press[], effort: number): string[] {
  const walk = follow(scene, run, SECOND)
  const { level, stops, steps, path } = walk
  const found: string[] = []
  for (const stop of stops) {
    if (stop.at > steps - 4 * SECOND) break
    const cells = [...path]
      .filter(([, at]) => at <= stop.at)
      .map(([cell]) => cell.split(',').map((n) => Number(n) * CELL))
    const isPassed = (thing: Thing, reach: number) =>
      cells.some(([x = 0, y = 0]) => Math.abs(thing.x - x) < reach && Math.abs(thing.y - y) < reach)
    for (const [name, change] of Object.entries(careless)) {
      comeBack(level, stop.moment)
      for (const bar of level.all(BarraSprite)) bar.width = FULL_LIFE
      if (!change(level, isPassed)) continue
      const end = wayOn(walk, stop.at, effort)
      if (end === 'on') continue
      comeBack(level, stop.moment)
      // if the search finds no way for a careful player either, it proves nothing
      if (wayOn(walk, stop.at, effort) !== 'on') continue
      found.push(`${placeOf(stop)}, after ${Math.round(stop.at / SECOND)} s, ${name}: ${end}`)
    }
  }
  return found
}

function wayOn({ level, scene, path }: Walk, now: number, effort: number): 'on' | 'only death' | 'LOCKED IN' {
  const random = dice(now)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T
  const start = { moment: keep(level), tries: 0 }
  const places = [start]
  const known = new Set<string>()
  let end: 'only death' | 'LOCKED IN' = 'LOCKED IN'
  for (let spent = 0; spent < effort; ) {
    const from = [pick(places), pick(places), pick(places.slice(-20))].reduce((a, b) => (b.tries < a.tries ? b : a))
    from.tries++
    comeBack(level, from.moment)
    for (let press = 0; press < 12 && !isOver(level); press++) {
      const keys = pick(MOVES)
      for (let n = 4 + Math.floor(random() * 57); n && !isOver(level); n--, spent++)
        step(level, scene.rules, { ...noInput, keys })
      const hero = level.first(PlayerHitBox)
      if (isOver(level) || !hero || !(hero.body?.ground || hero.body?.state === 'climbing')) continue
      const cell = cellAt(hero.x, hero.y)
      if ((path.get(cell) ?? 0) >= now + ONWARD) return 'on'
      if (known.has(cell)) continue
      known.add(cell)
      places.push({ moment: keep(level), tries: 0 })
    }
    if (level.layers.Complete) return 'on'
    if (level.nextScene) end = 'only death'
  }
  return end
}
