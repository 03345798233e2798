// Sends a crowd of newcomers through levels and says how they fared: how hard a level is, and where.
//
//   npm run players                every level, 64 players each
//   npm run players -- 3 200       level 3, 200 players
//
// They know which way to go, see what the screen shows and imagine what comes of it, but they react late, press keys
// a little too early or too late, and can't tell exactly when an enemy will shoot. Each plays once, until the goal or
// the first restart.
import { readFileSync } from 'node:fs'
import { isMainThread, parentPort, workerData } from 'node:worker_threads'
import type { Scene } from '../src/engine/game.ts'
import { Key, noInput } from '../src/engine/input.ts'
import { keysOf, type Press, readRun } from '../src/engine/run.ts'
import { comeBack, keep, type Snapshot } from '../src/engine/snapshot.ts'
import { step } from '../src/engine/step.ts'
import { BarraSprite, PlayerHitBox } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/worlds.ts'
import type { Level } from '../src/rules/level.ts'
import { dice } from './dice.ts'
import { onAllProcessors } from './workers.ts'

/** In steps: from seeing to pressing, from one thought to the next, and how far ahead a thought reaches. */
const REACTION = 18
const THOUGHT = 15
const AHEAD = 80
/** How far off the moment of a press is, and that of a foreseen shot. */
const CLUMSY = 6
const SURPRISE = 30
/** How much better than the present plan another idea has to look, all thoughts of it taken together. */
const STUBBORN = 80
/** Who gets no further for so long gives up. */
const PATIENCE = 20 * 60

interface Trial {
  finished: boolean
  seconds: number
  /** Life lost, and where. */
  lost: number
  hurts: number[]
  end: number
}

/** A place: the floor that somebody stands on or has jumped off, and whether the switch has still to be found. */
interface Point {
  x: number
  floor: number
  shut: boolean
}

const lifeOf = (level: Level) => level.first(BarraSprite)?.width ?? 0
const over = (level: Level) => level.nextScene !== undefined || level.layers.Complete

function whereIs(level: Level, before?: Point): Point {
  const { x = 0, bottom = 0, body } = level.first(PlayerHitBox) ?? {}
  const isInTheAir = body?.state === 'jumping' || body?.state === 'falling'
  return {
    x,
    floor: (isInTheAir && before?.floor) || bottom,
    shut: level.settings.SwitchRemoves.some((kind) => level.first(kind)),
  }
}

/** The way to go: where the recorded run has been, step by step. */
function wayThrough(scene: Scene<Level>, presses: readonly Press[]): Point[] {
  const level = scene.start()
  let here: Point | undefined
  return [...keysOf(presses)].map((keys) => {
    step(level, scene.rules, { ...noInput, keys })
    here = whereIs(level, here)
    return here
  })
}

/** How far along the way somebody is: the step of the run, less what it takes to get to where it was then. */
function along(way: readonly Point[], { x, floor, shut }: Point) {
  let best = Number.NEGATIVE_INFINITY
  way.forEach((point, at) => {
    // the floor above or below is another way
    if (point.shut === shut && Math.abs(point.floor - floor) < 150)
      best = Math.max(best, at - Math.abs(point.x - x) / 2)
  })
  return best
}

function play(scene: Scene<Level>, way: readonly Point[], seed: number): Trial {
  const random = dice(seed)
  const bell = () => random() + random() + random() - 1.5
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T
  const level = scene.start()
  const input = { ...noInput }
  let here = whereIs(level)
  const press = (keys: number) => {
    input.keys = keys
    step(level, scene.rules, input)
    here = whereIs(level, here)
  }

  const { Left, Right, Jump, Up, Down, Ladder, Shoot } = Key
  const ways = [Right, Right, Right, 0, 0, Left]
  if (level.climbables.length) ways.push(Up | Ladder, Down | Ladder)

  /** Go or wait, perhaps throw or jump, and go on. */
  function idea(): Press[] {
    const plan = [{ steps: Math.floor(random() ** 1.5 * 50), keys: pick(ways) }]
    const then = pick(ways)
    if (level.Ammo && random() < 0.2) plan.push({ steps: 6, keys: then | Shoot })
    if (random() < 0.7) plan.push({ steps: pick([7, 16, 45]), keys: then | Jump })
    plan.push({ steps: AHEAD, keys: random() < 0.7 ? then : pick(ways) })
    return plan
  }

  const clumsy = (presses: readonly Press[], more = 1) =>
    presses.map(({ steps, keys }) => ({ steps: Math.max(0, Math.round(steps + bell() * 2 * CLUMSY * more)), keys }))

  /** What isn't on the screen is unknown, and nobody counts the frames of a plant. */
  function blur() {
    for (const thing of level.things) {
      if (thing.is.shot && Math.abs(thing.x - level.cameraX) > 660) level.remove(thing)
      else if (thing.is.animations && !thing.body)
        thing.clock = Math.max(1 / 60, thing.clock + (bell() * SURPRISE) / 60)
    }
  }

  /** How good it would be to press these keys from here on. */
  function imagine(now: Snapshot, from: Point, at: number, since: number, keys: readonly number[]) {
    comeBack(level, now)
    here = from
    blur()
    const life = lifeOf(level)
    const body = level.first(PlayerHitBox)?.body
    for (let i = 0; i < keys.length && !over(level); i++) press(keys[i] as number)
    // nobody jumps without a thought of where to land, and of jumping on from there
    for (let i = 0; i < 60 && body?.state !== 'floor' && !over(level); i++) press((keys.at(-1) ?? 0) | Jump)
    if (level.layers.Complete) return 1000
    // who has waited for long dares more
    if (level.nextScene) return -Math.max(300, 3000 * 0.5 ** (((now.world.time ?? 0) - since) / 300))
    return along(way, here) - at - (life - lifeOf(level)) * 1.5
  }

  const trial: Trial = { finished: false, seconds: 0, lost: 0, hurts: [], end: 0 }
  let queue: number[] = []
  let plan: Press[] = [{ steps: AHEAD, keys: 0 }]
  let at = 0
  let far = 0
  let since = 0
  while (!over(level) && level.time - since < PATIENCE) {
    const now = keep(level)
    const from = here
    const soon = queue.slice(0, REACTION)
    while (soon.length < REACTION) soon.push(0)
    const worth = (presses: readonly Press[]) =>
      imagine(now, from, at, since, [...soon, ...keysOf(presses)].slice(0, REACTION + AHEAD))
    const ideas = [plan, ...Array.from({ length: 12 }, idea)]
      .map((presses) => ({ presses, worth: worth(presses) }))
      .sort((a, b) => b.worth - a.worth)
      .slice(0, 5)
    // the best ones deserve a second thought: would it work if the hand slips?
    for (const one of ideas) for (let i = 0; i < 3; i++) one.worth += worth(clumsy(one.presses, 1.5))
    // and nobody changes his mind for nothing
    for (const one of ideas) if (one.presses === plan && one.worth > 0) one.worth += STUBBORN
    const [best] = ideas.sort((a, b) => b.worth - a.worth)
    comeBack(level, now)
    here = from

    plan = best?.presses ?? plan
    queue = [...soon, ...keysOf(clumsy(plan))]
    for (let i = 0; i < THOUGHT && !over(level); i++) {
      const life = lifeOf(level)
      press(queue.shift() ?? 0)
      const hero = level.first(PlayerHitBox)
      if (!hero) continue
      trial.end = hero.x
      if (lifeOf(level) < life) {
        trial.lost += life - lifeOf(level)
        trial.hurts.push(hero.x)
      }
      if (hero.body?.state === 'floor') at = along(way, here)
      if (at > far) since = level.time
      far = Math.max(far, at)
    }
    plan = later(plan, THOUGHT)
  }
  return { ...trial, finished: level.layers.Complete, seconds: level.time / 60 }
}

/** What is left of a plan after some steps; its last keys stay down. */
function later(plan: readonly Press[], steps: number): Press[] {
  return plan.flatMap((press, i) => {
    if (i === plan.length - 1) return [press]
    const gone = Math.min(steps, press.steps)
    steps -= gone
    return gone < press.steps ? [{ ...press, steps: press.steps - gone }] : []
  })
}

function report(number: number, trials: readonly Trial[]) {
  const mean = (values: readonly number[], among = values.length) =>
    Math.round(values.reduce((sum, value) => sum + value, 0) / among)
  const winners = trials.filter(({ finished }) => finished).length
  const first = Math.round((winners / trials.length) * 100)
  const seconds = mean(
    trials.map(({ seconds }) => seconds),
    winners,
  )
  const lost = mean(trials.map(({ lost }) => lost))
  console.log(`Level ${number}: ${first} % finish at the first try`)
  console.log(`  ${seconds} s to the goal, restarts included; life lost in a try: ${lost}`)
  places(
    'restarts at',
    trials.flatMap(({ finished, end }) => (finished ? [] : [end])),
  )
  places(
    'hurt at',
    trials.flatMap(({ hurts }) => hurts),
  )
}

/** The worst stretches of 200 px. */
function places(name: string, xs: readonly number[]) {
  const counts = new Map<number, number>()
  for (const x of xs) {
    const stretch = Math.floor(x / 200) * 200
    counts.set(stretch, (counts.get(stretch) ?? 0) + 1)
  }
  const worst = [...counts].sort((a, b) => b[1] - a[1]).slice(0, 8)
  console.log(`  ${name} ${worst.map(([x, times]) => `x ${x}: ${times}`).join(', ') || 'no place'}`)
}

if (isMainThread) {
  const [only, count = 64] = process.argv.slice(2).map(Number)
  for (const number of only ? [only] : levels.keys()) {
    const part = (first: number, step: number) => ({ number, first, step, count })
    report(number, (await onAllProcessors<Trial[]>(import.meta.url, part)).flat())
  }
} else {
  const { number, first, step, count } = workerData
  const scene = levels.get(number)
  if (!scene) throw new Error(`There is no level ${number}`)
  const run = readFileSync(`${levelFolder(number)}/run.txt`, 'utf8')
  const way = wayThrough(scene, readRun(run))
  const trials: Trial[] = []
  for (let seed = first; seed < count; seed += step) trials.push(play(scene, way, seed))
  parentPort?.postMessage(trials)
}
