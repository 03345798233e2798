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
import type { Body } from '../src/engine/thing.ts'
import { BarraSprite, BaseballBallCharge, bosslife, PlayerHitBox } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'
import { barriers } from '../src/rules/level/goals.ts'
import type { Level } from '../src/rules/level.ts'
import { hasTarget, isTarget } from './aim.ts'
import { dice } from './dice.ts'
import { onAllProcessors } from './workers.ts'

/** Steps from seeing something to pressing a key. */
const REACTION = 18
/** Steps from one decision to the next. */
const THOUGHT = 15
/** Steps that a player plans ahead. */
const AHEAD = 80
/** Steps by which a player usually presses a key too early or too late. */
const CLUMSY = 6
/** How uncertain a player is about the moment of a foe's shot, in steps. */
const SURPRISE = 30
/** How much better than the present plan another one has to be, in the sum of the four times that each is imagined. */
const STUBBORN = 80
/** Steps without getting any further after which a player gives up. */
const PATIENCE = 20 * 60
/** Pixels that a player covers in a step, with jumps and detours. */
const PACE = 3
/** Pixels, more than a jump is high: what lies farther above or below is another floor. */
const FLOOR = 250
/** Steps that a plan is worth less if it ends in the air. */
const FALLING = 50
/** Steps that a hit on a boss is worth, or anything else that opens the way. */
const OPENING = 100
/** Steps that it is worth to be rid of a foe. */
const FOE = 30
/** Steps that a ball in hand is worth. */
const BALL = 10

interface Spot {
  x: number
  y: number
}

interface Trial {
  finished: boolean
  seconds: number
  /** How much life was lost. */
  lost: number
  /** Where it was lost. */
  hurts: Spot[]
  end: Point
}

/** A step of the way: where the player is, what still bars the goal, and whether she has balls or needs none. */
interface Point extends Spot {
  bars: string
  isArmed: boolean
}

const lifeOf = (level: Level) => level.first(BarraSprite)?.width ?? 0
const over = (level: Level) => level.nextScene !== undefined || level.layers.Complete
/** What a player has achieved besides the way that she has come, in steps: balls in hand, ways opened, foes beaten. */
function wealth(level: Level) {
  const bars = barriers(level).reduce((sum, bar) => sum + bar, 0)
  const foes = level.things.filter(isTarget).length
  return level.Ammo * BALL - bars * OPENING - foes * FOE
}
const isSwimming = (body: Body | undefined) => body !== undefined && body.maxFallSpeed < body.values.maxFallSpeed
/** Whether the player can stay where she is and think: on the ground, on a rope or in the water. */
const isSafe = (body: Body | undefined) => body?.state === 'floor' || body?.state === 'climbing' || isSwimming(body)

function whereIs(level: Level): Point {
  const { x = 0, y = 0 } = level.first(PlayerHitBox) ?? {}
  // only a boss is worth a way back for a ball
  return { x, y, bars: `${barriers(level)}`, isArmed: level.Ammo > 0 || !level.first(bosslife) }
}

/** Steps to the nearest ball, if the player has thrown all of hers at a boss that still stands; otherwise 0. */
function errand(level: Level) {
  const { x, y, isArmed } = whereIs(level)
  if (isArmed || !level.bossHits || !level.which(bosslife, ({ width }) => width > 0).length) return 0
  const ways = level.all(BaseballBallCharge).map((ball) => Math.hypot(ball.x - x, ball.y - y) / PACE)
  return ways.length ? Math.min(...ways) : 0
}

/** The way to go: where the recorded run has been, step by step. Its jumps count as straight lines. */
function wayThrough(scene: Scene<Level>, presses: readonly Press[]): Point[] {
  const level = scene.start()
  const way: Point[] = []
  let safe = 0
  for (const keys of keysOf(presses)) {
    step(level, scene.rules, { ...noInput, keys })
    way.push(whereIs(level))
    if (!isSafe(level.first(PlayerHitBox)?.body)) continue
    const from = way[safe] as Point
    const now = way.length - 1
    for (let i = safe + 1; i < now; i++)
      (way[i] as Point).y = from.y + ((whereIs(level).y - from.y) * (i - safe)) / (now - safe)
    safe = now
  }
  return way
}

/**
 * How far along the way a player is: the step of it that is nearest to her. `last` is the step where she was before: a
 * way can cross itself, so a step that is much earlier or later has to fit much better. On a way that begins with empty
 * hands, a player with balls is on the way back, so only steps with balls fit her.
 */
function along(way: readonly Point[], { x, y, bars, isArmed }: Point, last: number) {
  const isFetching = way[0]?.isArmed === false
  const tests = [
    (point: Point) => point.bars === bars && (!isFetching || point.isArmed === isArmed),
    (point: Point) => point.bars === bars,
  ]
  const isAlike = tests.find((test) => way.some(test))
  let best = 0
  let least = Number.POSITIVE_INFINITY
  way.forEach((point, at) => {
    if (isAlike && !isAlike(point)) return
    const height = Math.abs(point.y - y)
    const aside = Math.abs(point.x - x)
    const doubt = aside + height / 3 + (height > FLOOR ? 300 : 0) + Math.min(200, Math.abs(at - last) / 3)
    if (doubt >= least) return
    least = doubt
    best = at - aside / 4
  })
  return best
}

function play(scene: Scene<Level>, way: readonly Point[], seed: number): Trial {
  const random = dice(seed)
  const bell = () => random() + random() + random() - 1.5
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T
  const level = scene.start()
  const input = { ...noInput }
  const press = (keys: number) => {
    input.keys = keys
    step(level, scene.rules, input)
  }

  const { Left, Right, Jump, Up, Down, Ladder, Shoot } = Key
  /** Keys to choose from: most of them lead along the way, others wait, go back or climb. */
  function waysFrom(at: number) {
    const here = whereIs(level)
    const next = way.slice(Math.max(0, along(way, here, at))).find(({ x }) => Math.abs(x - here.x) > 150)
    const [ahead, back] = next && next.x < here.x ? [Left, Right] : [Right, Left]
    const ways = [ahead, ahead, ahead, 0, 0, back]
    if (level.climbables.length) ways.push(Up | Ladder, Down | Ladder, Up | Ladder | ahead)
    return ways
  }

  /** A random plan: go or wait, then perhaps throw and jump, in either order, and go on. */
  function idea(ways: readonly number[], aims: boolean): Press[] {
    const plan = [{ steps: Math.floor(random() ** 1.5 * 50), keys: pick(ways) }]
    const then = pick(ways)
    const deeds: Press[] = []
    if (level.Ammo && random() < (aims ? 0.5 : 0.2)) deeds.push({ steps: 6, keys: then | Shoot })
    if (random() < 0.7) deeds.push({ steps: pick([7, 16, 45]), keys: then | Jump })
    plan.push(...(random() < 0.5 ? deeds : deeds.reverse()))
    // swimmers rise for as long as they hold the key
    const stroke = isSwimming(level.first(PlayerHitBox)?.body) && random() < 0.5 ? Jump : 0
    plan.push({ steps: AHEAD, keys: (random() < 0.7 ? then : pick(ways)) | stroke })
    return plan
  }

  const clumsy = (presses: readonly Press[], more = 1) =>
    presses.map(({ steps, keys }) => ({ steps: Math.max(0, Math.round(steps + bell() * 2 * CLUMSY * more)), keys }))

  /** Takes from the imagined level what a player can't know: shots outside the view, and when exactly plants shoot. */
  function blur() {
    for (const thing of level.things) {
      if (thing.is.shot && Math.abs(thing.x - level.cameraX) > 660) level.remove(thing)
      else if (thing.is.animations && !thing.body)
        thing.clock = Math.max(1 / 60, thing.clock + (bell() * SURPRISE) / 60)
    }
  }

  /** What it would be worth to press these keys from here on, in steps. */
  function imagine(now: Snapshot, at: number, since: number, keys: readonly number[]) {
    comeBack(level, now)
    blur()
    const life = lifeOf(level)
    const had = wealth(level)
    const away = errand(level)
    const body = level.first(PlayerHitBox)?.body
    for (let i = 0; i < keys.length && !over(level); i++) press(keys[i] as number)
    // a player imagines a jump until she has landed, with the key held to jump on from there
    for (let i = 0; i < 60 && !isSafe(body) && !over(level); i++) press((keys.at(-1) ?? 0) | Jump)
    if (level.layers.Complete) return 1000
    // a player who has got no further for long dares more
    if (level.nextScene) return -Math.max(300, 3000 * 0.5 ** (((now.world.time ?? 0) - since) / 300))
    const doubt = isSafe(body) ? 0 : FALLING
    const nearer = away ? away - errand(level) : along(way, whereIs(level), at) - at
    return nearer + wealth(level) - had - doubt - (life - lifeOf(level)) * 1.5
  }

  const trial: Trial = { finished: false, seconds: 0, lost: 0, hurts: [], end: whereIs(level) }
  let queue: number[] = []
  let plan: Press[] = [{ steps: AHEAD, keys: 0 }]
  let at = 0
  let far = 0
  let since = 0
  while (!over(level) && level.time - since < PATIENCE) {
    const now = keep(level)
    const soon = queue.slice(0, REACTION)
    while (soon.length < REACTION) soon.push(0)
    const worth = (presses: readonly Press[]) =>
      imagine(now, at, since, [...soon, ...keysOf(presses)].slice(0, REACTION + AHEAD))
    const ways = waysFrom(at)
    const aims = hasTarget(level)
    const ideas = [plan, ...Array.from({ length: 12 }, () => idea(ways, aims))]
      .map((presses) => ({ presses, worth: worth(presses) }))
      .sort((a, b) => b.worth - a.worth)
      .slice(0, 5)
    // the best ones are imagined again: would they work if the hand slips?
    for (const one of ideas) for (let i = 0; i < 3; i++) one.worth += worth(clumsy(one.presses, 1.5))
    // the present plan has a bonus, so that a player doesn't change her mind for nothing
    for (const one of ideas) if (one.presses === plan && one.worth > 0) one.worth += STUBBORN
    const [best] = ideas.sort((a, b) => b.worth - a.worth)
    comeBack(level, now)

    plan = best?.presses ?? plan
    queue = [...soon, ...keysOf(clumsy(plan))]
    for (let i = 0; i < THOUGHT && !over(level); i++) {
      const life = lifeOf(level)
      press(queue.shift() ?? 0)
      const hero = level.first(PlayerHitBox)
      if (!hero) continue
      trial.end = whereIs(level)
      if (lifeOf(level) < life) {
        trial.lost += life - lifeOf(level)
        trial.hurts.push(trial.end)
      }
      if (isSafe(hero.body)) at = along(way, trial.end, at)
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

/** The worst places, each 200 px wide and high. */
function places(name: string, spots: readonly Spot[]) {
  const counts = new Map<string, number>()
  for (const { x, y } of spots) {
    const place = `${Math.floor(x / 200) * 200},${Math.floor(y / 200) * 200}`
    counts.set(place, (counts.get(place) ?? 0) + 1)
  }
  const worst = [...counts].sort((a, b) => b[1] - a[1]).slice(0, 8)
  console.log(`  ${name} ${worst.map(([place, times]) => `${place}: ${times}`).join('  ') || 'no place'}`)
}

if (isMainThread) {
  const [only, count = 64] = process.argv.slice(2).map(Number)
  for (const number of only === undefined ? levels.keys() : [only]) {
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
