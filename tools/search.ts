// Finds a run that completes a level, with keys that a person could press:
//
//   npm run search -- 3                                 writes src/levels/03/run.txt, unless what is there is as good
//   npm run search -- 3 60                              looks for 60 seconds instead of 20; longer if it finds none
//   npm run search -- 3 --through 900,300 40,560        by way of these places, one after the other
//   npm run search -- 3 --follow                        keeps to run.txt as far as it leads, and finds the rest
//
// It keeps the best way to every place that it has reached, goes back to one of them and tries something else. In the
// second half of its time all processors make the best run better.
import { existsSync, readFileSync, writeFileSync } from 'node:fs'
import {
  BroadcastChannel,
  isMainThread,
  type MessagePort,
  parentPort,
  receiveMessageOnPort,
  workerData,
} from 'node:worker_threads'
import type { Scene } from '../src/engine/game.ts'
import { Key, noInput } from '../src/engine/input.ts'
import { keysOf, type Press, readRun, writeRun } from '../src/engine/run.ts'
import { comeBack, keep, type Snapshot } from '../src/engine/snapshot.ts'
import { step } from '../src/engine/step.ts'
import { BarraSprite, Coin, PlayerHitBox } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'
import { barriers } from '../src/rules/level/goals.ts'
import type { Level } from '../src/rules/level.ts'
import { hasTarget } from './aim.ts'
import { dice } from './dice.ts'
import { onAllProcessors } from './workers.ts'

/** Steps that a hand needs from one change of keys to the next. */
const SHORTEST = 6
/** Steps of the longest wait, for a platform to come. */
const LONGEST = 600
/** Steps that it costs to lose a pixel of the life bar. */
const LIFE = 4
/** Steps that a change of keys costs. */
const CHANGE = 8
/** Steps that a ball in hand saves. */
const BALL = 30
/** Pixels within which two places count as the same. */
const NEAR = 24
/** Steps before a restart within which the run went wrong. */
const MISTAKE = 180

type Spot = readonly [x: number, y: number]

/** The last press of a way, and the way before it. */
interface Way {
  before: Way | undefined
  press: Press
  /** Changes of keys up to here. */
  changes: number
  /** Life lost up to here. */
  lost: number
}

/** A moment that can be gone back to. */
interface Place {
  x: number
  y: number
  way: Way | undefined
  cost: number
  moment: Snapshot
  /** How many of the places of `--through` have been passed. */
  passed: number
  /** How often something was tried from here. A place begins with more, the farther the next one of `--through` is. */
  tries: number
}

interface Task {
  number: number
  seed: number
  seconds: number
  through: readonly Spot[]
  start: readonly Press[]
}

interface Result {
  presses: Press[] | undefined
  cost: number
  /** How far to the right the player came. */
  far: number
  /** How many of the places of `--through` she passed. */
  most: number
}

const lifeOf = (level: Level) => level.first(BarraSprite)?.width ?? 0
const timeOf = ({ moment }: Place) => moment.world.time ?? 0

function pressesOf(way: Way | undefined) {
  const presses: Press[] = []
  for (let at = way; at; at = at.before) presses.push(at.press)
  return presses.reverse()
}

/** Cuts a long press, so that there are moments in it to go back to. */
function cut({ keys, steps }: Press): Press[] {
  const count = Math.max(1, Math.floor(steps / 20))
  const rest = steps % count
  return Array.from({ length: count }, (_, i) => ({ keys, steps: Math.floor(steps / count) + (i ? 0 : rest) }))
}

function search(scene: Scene<Level>, { seed, seconds, through, start }: Task): Result {
  const random = dice(seed)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T
  const channel = new BroadcastChannel('search')
  const level = scene.start()
  level.remove(level.all(Coin)) // a fifth faster
  const input = { ...noInput }
  const { Left, Right, Jump, Up, Down, Ladder, Shoot } = Key

  let way: Way | undefined
  let passed = 0
  let far = 0
  let most = 0

  const places = new Map<string, Place>()
  /** Places by what has been achieved: the same walls open, the same hits on a boss, the same part of the way. */
  const stages = new Map<string, { places: Place[]; worth: number }>()
  let best: { cost: number; presses: Press[]; places: Place[] } | undefined
  /** Runs keep to `start` up to this step. */
  let kept = 0

  const hero = () => level.first(PlayerHitBox) ?? { x: 0, y: 0, body: undefined }
  const over = () => level.nextScene !== undefined || level.layers.Complete
  const cost = () => level.time + LIFE * (way?.lost ?? 0) + CHANGE * (way?.changes ?? 0) - BALL * level.Ammo

  function goTo(place: Place) {
    comeBack(level, place.moment)
    way = place.way
    passed = place.passed
  }

  function press(keys: number, steps: number) {
    input.keys = keys
    let done = 0
    let lost = way?.lost ?? 0
    for (; done < steps && !over(); done++) {
      const life = lifeOf(level)
      step(level, scene.rules, input)
      lost += Math.max(0, life - lifeOf(level))
      const { x, y } = hero()
      const next = through[passed]
      if (next && Math.hypot(next[0] - x, next[1] - y) < 100) passed++
    }
    const changes = (way?.changes ?? 0) + Number(way?.press.keys !== keys)
    way = { before: way, press: { keys, steps: done }, changes, lost }
  }

  function here(): Place {
    const { x, y } = hero()
    const next = through[passed]
    const tries = next ? Math.hypot(next[0] - x, next[1] - y) / 100 : 0
    return { x, y, way, cost: cost(), moment: keep(level), passed, tries }
  }

  /** Remembers the present moment, unless the search came here before at no higher cost and with as much achieved. */
  function visit() {
    far = Math.max(far, hero().x)
    most = Math.max(most, passed)
    const price = cost()
    if (best && price >= best.cost) return
    const bars = barriers(level)
    const stage = `${passed} ${bars}`
    // the place of a companion who obeys the same keys counts, too
    const bodies = level.characters.filter(({ body }) => body?.values.played)
    const spots = bodies.map(({ x, y, body }, i) => {
      const size = i ? 4 * NEAR : 2 * NEAR
      return `${Math.round(x / size)} ${Math.round(y / size)} ${body?.state}`
    })
    const name = `${stage} ${spots}`
    const known = places.get(name)
    if (known && known.cost <= price) return
    const place = here()
    if (known) {
      Object.assign(known, place, { tries: place.tries + known.tries / 2 })
      return
    }
    places.set(name, place)
    const worth = 1000 * passed - bars.reduce((sum, bar) => sum + bar, 0)
    const list = stages.get(stage) ?? { places: [], worth }
    stages.set(stage, list)
    list.places.push(place)
  }

  /** Takes the least tried of a few random places, preferring new ones and those where most has been achieved. */
  function choose() {
    const all = [...stages.values()]
    let stage = pick(all)
    if (random() < 0.6) for (const one of all) if (one.worth > stage.worth) stage = one
    let chosen = pick(stage.places)
    for (let i = 0; i < 5; i++) {
      const other = pick(random() < 0.5 ? stage.places : stage.places.slice(-60))
      if (other.tries < chosen.tries) chosen = other
    }
    return chosen
  }

  /** Presses random keys for a while, mostly towards `side`. `hops`: how likely a jump is. */
  function tryKeys(side: number, hops: number) {
    const chance = random()
    if (chance < 0.01) return press(0, SHORTEST + Math.floor(random() * LONGEST))
    let keys = random() < 0.75 ? side : 0
    if (random() < hops) keys |= Jump
    if (level.climbables.length && random() < 0.25) keys |= Ladder | (random() < 0.7 ? Up : Down)
    if (level.Ammo > 0 && random() < (hasTarget(level) ? 0.4 : 0.03)) keys |= Shoot
    press(keys, chance < 0.02 ? 200 : SHORTEST + Math.floor(random() ** 2 * 40))
  }

  /** Goes back to a place and presses random keys from there. */
  function explore(from: Place, presses: number) {
    from.tries++
    goTo(from)
    let side = random() < 0.6 ? Right : Left
    const hops = pick([0, 0.3, 0.6])
    for (let i = 0; i < presses && !over(); i++) {
      if (random() < 0.2) side = side === Left ? Right : Left
      tryKeys(side, hops)
      if (over()) break
      visit()
      if (rejoin()) break
    }
    if (isBest()) take(pressesOf(way))
  }

  /** Goes on with the keys of the best run, if that came to this place at a higher cost. */
  function rejoin() {
    const { x, y, body } = hero()
    if (!best || body?.state !== 'floor') return false
    const at = best.places.findLastIndex(
      (place) => Math.abs(place.x - x) < NEAR && Math.abs(place.y - y) < NEAR && place.passed === passed,
    )
    if (at < 0 || (best.places[at] as Place).cost <= cost()) return false
    follow(at)
    return true
  }

  /** Plays the rest of the best run, as long as it leads the same way. */
  function follow(from: number) {
    const { presses = [], places = [] } = best ?? {}
    for (let i = from; i < presses.length && !over(); i++) {
      const { keys, steps } = presses[i] as Press
      press(keys, steps)
      const there = places[i + 1]
      if (there && Math.hypot(hero().x - there.x, hero().y - there.y) > 150) return
    }
  }

  /** Tries whether the best run needs all keys of one of its presses. */
  function simplify(at: number) {
    if (!best) return
    const { keys, steps } = best.presses[at] as Press
    const before = best.presses[at - 1]?.keys ?? 0
    goTo(best.places[at] as Place)
    const simpler = pick([before, before & keys, keys & (Left | Right | Jump), keys & ~Jump, undefined])
    if (simpler !== undefined) press(simpler, steps)
    follow(at + 1)
    if (isBest()) take(pressesOf(way))
  }

  function playAll(presses: readonly Press[]) {
    goTo(beginning)
    const stops = [beginning]
    for (const { keys, steps } of presses) {
      press(keys, steps)
      if (over()) break
      visit()
      stops.push(here())
    }
    return stops
  }

  const isBest = () =>
    level.layers.Complete && passed === through.length && cost() < (best?.cost ?? Number.POSITIVE_INFINITY)

  /** Keeps a run if it is the best one. */
  function take(presses: readonly Press[]) {
    const pieces = presses.flatMap(cut)
    const places = playAll(pieces)
    if (!isBest()) return
    // time to improve a first run that was found late
    if (!best) end = Math.max(end, performance.now() + seconds * 250)
    best = { cost: cost(), presses: pieces, places }
    channel.postMessage({ cost: best.cost, presses })
  }

  /** Takes over the best run that was found on another processor. */
  function hear() {
    let news: { cost: number; presses: Press[] } | undefined
    for (;;) {
      const one = receiveMessageOnPort(channel as unknown as MessagePort)
      if (!one) break
      if (one.message.cost < ((news ?? best)?.cost ?? Number.POSITIVE_INFINITY)) news = one.message
    }
    if (news) take(news.presses)
  }

  /** Follows a run that is given. The search begins where that ends, or shortly before it went wrong. */
  function keepTo(presses: readonly Press[]) {
    const stops = playAll(presses.flatMap(cut))
    if (level.layers.Complete) return take(presses)
    kept = Math.min(level.time - (over() ? MISTAKE : 0), timeOf(stops.at(-1) as Place))
    places.clear()
    stages.clear()
    for (const stop of stops) {
      if (timeOf(stop) < kept) continue
      goTo(stop)
      visit()
    }
  }

  /** Makes something of the best run shorter or simpler. */
  function polish({ presses, places }: NonNullable<typeof best>) {
    const first = places.findIndex((place) => timeOf(place) >= kept)
    // the best run has become shorter than the part to be kept
    if (first < 0) return explore(choose(), 8)
    const at = first + Math.floor(random() * (presses.length - first))
    if (random() < 0.1) simplify(at)
    else explore(places[at] as Place, 3)
  }

  const begun = performance.now()
  const half = begun + seconds * 500
  let end = begun + seconds * 1000
  const latest = begun + seconds * 3000
  const beginning = here()
  visit()
  if (start.length) keepTo(start)
  while (performance.now() < end || (!best && performance.now() < latest)) {
    if (performance.now() > half) hear()
    if (best && performance.now() > half && random() < 0.8) polish(best)
    else explore(choose(), 8)
  }
  channel.close()
  return { presses: best?.presses, cost: best?.cost ?? Number.POSITIVE_INFINITY, far, most }
}

/** Tells how much life a run costs, or nothing if it doesn't lead to the goal. */
function lifeLost(scene: Scene<Level>, presses: readonly Press[]) {
  const level = scene.start()
  let lost = 0
  for (const keys of keysOf(presses)) {
    const life = lifeOf(level)
    step(level, scene.rules, { ...noInput, keys })
    lost += Math.max(0, life - lifeOf(level))
  }
  return level.layers.Complete ? lost : undefined
}

const number = Number(isMainThread ? process.argv[2] : workerData.number)
const scene = levels.get(number)
if (!scene) throw new Error('Which level? npm run search -- 3')

if (isMainThread) {
  const words = process.argv.slice(3)
  const seconds = Number(words.find((word) => /^\d+$/.test(word)) ?? 20)
  const spots = words.filter((word) => word.includes(','))
  const through = spots.map((word) => word.split(',').map(Number) as [number, number])
  const file = `${levelFolder(number)}/run.txt`
  const recorded = existsSync(file) ? readRun(readFileSync(file, 'utf8')) : []
  const start = words.includes('--follow') ? recorded : []
  const task = (i: number) => ({ number, seed: i + 1, seconds, through, start })
  const results = await onAllProcessors<Result>(import.meta.url, task)
  const [best] = results.sort((a, b) => a.cost - b.cost)
  const lost = best?.presses && lifeLost(scene, best.presses)
  // with 0 seconds it doesn't search, but tells what the recorded run costs if that still leads to the goal
  const old = search(scene, { ...task(0), seconds: 0, start: recorded })
  if (old.presses && old.cost <= (best?.cost ?? Number.POSITIVE_INFINITY))
    console.log(`${file} stays: it still completes the level, and nothing better was found`)
  else if (best?.presses && lost !== undefined) {
    writeFileSync(file, `${writeRun(best.presses)}\n`)
    const steps = best.presses.reduce((sum, { steps }) => sum + steps, 0)
    console.log(`${file}: ${(steps / 60).toFixed(1)} s, ${lost} life lost`)
  } else {
    const far = Math.round(Math.max(...results.map(({ far }) => far)))
    const most = Math.max(...results.map(({ most }) => most))
    const places = through.length ? ` and passed ${most} of the ${through.length} places` : ''
    console.error(`No run found in ${3 * seconds} s. The player came as far as x = ${far}${places}.`)
    console.error(`To help it, name places on the way: npm run search -- ${number} ${seconds} --through 900,300 40,560`)
    process.exitCode = 1
  }
} else parentPort?.postMessage(search(scene, workerData))
