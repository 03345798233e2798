// Finds a run that completes a level, with keys that a person could press:
//
//   npm run search -- 3            writes src/levels/03/run.txt
//   npm run search -- 3 60         looks for 60 seconds instead of 20
//
// It keeps the quickest way to every place that it has reached, goes back to one of them and tries something else.
import { writeFileSync } from 'node:fs'
import { isMainThread, parentPort, workerData } from 'node:worker_threads'
import type { Scene } from '../src/engine/game.ts'
import { Key, noInput } from '../src/engine/input.ts'
import { type Press, writeRun } from '../src/engine/run.ts'
import { comeBack, keep, type Snapshot } from '../src/engine/snapshot.ts'
import { step } from '../src/engine/step.ts'
import { BarraSprite, PlayerHitBox } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/worlds.ts'
import type { Level } from '../src/rules/level.ts'
import { dice } from './dice.ts'
import { onAllProcessors } from './workers.ts'

/** A hand needs this many steps from one change of keys to the next. */
const SHORTEST = 6
const TRIES_FROM_A_PLACE = 8

/** The last press of a way, and the way before it. */
interface Way {
  before: Way | undefined
  press: Press
}

interface Place {
  cost: number
  tries: number
  way: Way | undefined
  moment: Snapshot
}

interface Result {
  presses: Press[] | undefined
  /** How far to the right the player came. */
  far: number
}

function search(scene: Scene<Level>, seed: number, seconds: number): Result {
  const random = dice(seed)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T
  const level = scene.start()
  const input = { ...noInput }

  const { Left, Right, Jump, Up, Down, Ladder, Shoot } = Key
  const moves = [Right, Right, Right | Jump, Right | Jump, Left, Left | Jump, Jump, 0]
  if (level.climbables.length) moves.push(Up | Ladder, Down | Ladder)

  const places = new Map<string, Place>()
  const order: Place[] = []
  let best: { cost: number; way: Way } | undefined
  let far = 0

  // lost life counts like lost time: a run shows how a level is played well
  const costNow = () => level.time + 480 - (level.first(BarraSprite)?.width ?? 0)
  const walls = level.things.filter((thing) => thing.solid && !thing.body)

  /** Remembers the present moment if nobody came here sooner, with the same walls open. */
  function visit(way: Way | undefined) {
    const cost = costNow()
    if (best && cost >= best.cost) return
    const hero = level.first(PlayerHitBox)
    const { x = 0, y = 0 } = hero ?? {}
    far = Math.max(far, x)
    const open = walls.reduce((sum, wall) => sum + Number(wall.gone), 0)
    const name = `${Math.round(x / 48)} ${Math.round(y / 48)} ${open} ${hero?.body?.ground !== undefined}`
    const known = places.get(name)
    if (known && known.cost <= cost) return
    const place = { cost, way, moment: keep(level), tries: Math.floor((known?.tries ?? 0) / 2) }
    if (known) Object.assign(known, place)
    else {
      places.set(name, place)
      order.push(place)
    }
  }

  /** Of a few places the one that was tried least, and rather a new one. */
  function choose() {
    let chosen = pick(order)
    for (let i = 0; i < 5; i++) {
      const other = random() < 0.5 ? pick(order) : pick(order.slice(-60))
      if (other.tries < chosen.tries) chosen = other
    }
    return chosen
  }

  visit(undefined)
  const end = performance.now() + seconds * 1000
  while (performance.now() < end) {
    const from = choose()
    from.tries++
    comeBack(level, from.moment)
    let way = from.way
    for (let i = 0; i < TRIES_FROM_A_PLACE && !level.nextScene && !level.layers.Complete; i++) {
      input.keys = pick(moves) | (level.Ammo > 0 && random() < 0.08 ? Shoot : 0)
      const most = SHORTEST + Math.floor(random() ** 2 * 40)
      let steps = 0
      for (; steps < most && !level.nextScene && !level.layers.Complete; steps++) step(level, scene.rules, input)
      way = { before: way, press: { steps, keys: input.keys } }
      if (!level.nextScene && !level.layers.Complete) visit(way)
    }
    const cost = costNow()
    if (level.layers.Complete && way && cost < (best?.cost ?? Number.POSITIVE_INFINITY)) best = { cost, way }
  }

  const presses: Press[] = []
  for (let way = best?.way; way; way = way.before) presses.unshift(way.press)
  return { presses: best && presses, far }
}

const number = Number(isMainThread ? process.argv[2] : workerData.number)
const scene = levels.get(number)
if (!scene) throw new Error(`There is no level ${number}`)

if (isMainThread) {
  const seconds = Number(process.argv[3] ?? 20)
  const results = await onAllProcessors<Result>(import.meta.url, (i) => ({ number, seed: i + 1, seconds }))
  const length = (presses: Press[]) => presses.reduce((sum, { steps }) => sum + steps, 0)
  const [best] = results.flatMap(({ presses }) => (presses ? [presses] : [])).sort((a, b) => length(a) - length(b))
  if (best) {
    const file = `${levelFolder(number)}/run.txt`
    writeFileSync(file, `${writeRun(best)}\n`)
    console.log(`${file}: ${(length(best) / 60).toFixed(1)} s`)
  } else {
    const far = Math.round(Math.max(...results.map(({ far }) => far)))
    console.error(`No run found in ${seconds} s. The player came as far as x = ${far}.`)
    console.error(`To look longer: npm run search -- ${number} ${seconds * 3}`)
    process.exitCode = 1
  }
} else parentPort?.postMessage(search(scene, workerData.seed, workerData.seconds))
