// Finds a run that completes a level, with keys that a person could press:
//
//   npm run search -- 3            writes src/levels/03/run.txt
//   npm run search -- 3 60         looks for 60 seconds
//
// It keeps the quickest way to every place it has been to, goes back to one of them and tries something else from there.
import { writeFileSync } from 'node:fs'
import { availableParallelism } from 'node:os'
import { isMainThread, parentPort, Worker, workerData } from 'node:worker_threads'
import type { Scene } from '../src/engine/game.ts'
import { Key, noInput } from '../src/engine/input.ts'
import { type Press, writeRun } from '../src/engine/run.ts'
import { comeBack, keep, type Snapshot } from '../src/engine/snapshot.ts'
import { step } from '../src/engine/step.ts'
import { BarraSprite, PlayerHitBox } from '../src/frame/kinds.ts'
import type { Level } from '../src/frame/level.ts'
import { levels } from '../src/levels/index.ts'

/** A hand needs this many steps from one change of keys to the next. */
const SHORTEST = 6

interface Way {
  before: Way | undefined
  press: Press
}

interface Found {
  steps: number
  life: number
  presses: Press[]
}

interface Place {
  cost: number
  tries: number
  way: Way | undefined
  moment: Snapshot
}

/** Numbers that are the same every time. */
function dice(seed: number) {
  let state = seed * 2654435761 + 1
  return () => {
    state = (state + 0x6d2b79f5) | 0
    let t = Math.imul(state ^ (state >>> 15), 1 | state)
    t = (t + Math.imul(t ^ (t >>> 7), 61 | t)) ^ t
    return ((t ^ (t >>> 14)) >>> 0) / 4294967296
  }
}

function search(scene: Scene<Level>, seed: number, seconds: number): Found | undefined {
  const random = dice(seed)
  const pick = <T>(list: readonly T[]) => list[Math.floor(random() * list.length)] as T
  const level = scene.start()
  const input = { ...noInput }
  const moves = [
    Key.Right,
    Key.Right,
    Key.Right | Key.Jump,
    Key.Right | Key.Jump,
    Key.Left,
    Key.Left | Key.Jump,
    0,
    Key.Jump,
  ]
  const climbs = [Key.Up | Key.Ladder, Key.Down | Key.Ladder]
  const choices = level.climbables.length ? [...moves, ...climbs] : moves

  const body = () => level.first(PlayerHitBox)
  const life = () => level.first(BarraSprite)?.width ?? 0
  // a place is where the player is and what is left of what opens ways
  const solids = level.things.filter((thing) => thing.solid && !thing.body)
  const placeNow = () => {
    const at = body()
    const open = solids.reduce((sum, thing) => sum + (thing.gone ? 1 : 0), 0)
    return `${Math.round((at?.x ?? 0) / 48)} ${Math.round((at?.y ?? 0) / 48)} ${open} ${at?.body?.ground ? 1 : 0}`
  }

  const places = new Map<string, Place>()
  const order: Place[] = []
  let best: { cost: number; way: Way } | undefined
  const visit = (way: Way | undefined) => {
    const cost = level.time + (480 - life())
    if (best && cost >= best.cost) return false
    const name = placeNow()
    const known = places.get(name)
    if (known && known.cost <= cost) return false
    if (known) Object.assign(known, { cost, way, moment: keep(level), tries: Math.floor(known.tries / 2) })
    else {
      const place = { cost, way, moment: keep(level), tries: 0 }
      places.set(name, place)
      order.push(place)
    }
    return true
  }

  visit(undefined)
  const end = performance.now() + seconds * 1000
  while (performance.now() < end) {
    // of a few places the least tried one, and rather a new one
    let from = pick(order)
    for (let i = 0; i < 5; i++) {
      const other =
        random() < 0.5
          ? pick(order)
          : (order[order.length - 1 - Math.floor(random() * Math.min(60, order.length))] as Place)
      if (other.tries < from.tries) from = other
    }
    from.tries++
    comeBack(level, from.moment)
    let way = from.way
    for (let i = 0; i < 8; i++) {
      const before: number = way?.press.keys ?? 0
      let keys = pick(choices)
      if (level.Ammo > 0 && random() < 0.08) keys |= Key.Shoot
      const steps = SHORTEST + Math.floor(random() ** 2 * 40)
      input.keys = keys
      let done = 0
      while (done < steps && !level.nextScene && !level.layers.Complete) {
        step(level, scene.rules, input)
        done++
      }
      if (level.nextScene) break
      // the press before may only have been cut short by the goal
      if (keys === before || !way || way.press.steps >= SHORTEST) way = { before: way, press: { steps: done, keys } }
      if (level.layers.Complete) {
        const cost = level.time + (480 - life())
        if (!best || cost < best.cost) best = { cost, way }
        break
      }
      visit(way)
    }
  }
  if (!best) {
    const far = Math.max(
      ...order.map(({ moment }) => moment.fields[moment.things.findIndex(({ kind }) => kind === PlayerHitBox)]?.x ?? 0),
    )
    parentPort?.postMessage({ far })
    return
  }
  const presses: Press[] = []
  for (let way: Way | undefined = best.way; way; way = way.before) presses.unshift(way.press)
  return { steps: presses.reduce((sum, press) => sum + press.steps, 0), life: 480, presses }
}

const number = Number(isMainThread ? process.argv[2] : workerData.number)
const scene = levels[number - 1]
if (!scene) throw new Error(`There is no level ${number}`)

if (isMainThread) {
  const seconds = Number(process.argv[3] ?? 20)
  const found: Found[] = []
  let far = 0
  await Promise.all(
    Array.from({ length: availableParallelism() }, (_, i) => {
      const worker = new Worker(new URL(import.meta.url), { workerData: { number, seed: i + 1, seconds } })
      worker.on('message', (message: Found | { far: number }) => {
        if ('far' in message) far = Math.max(far, message.far)
        else found.push(message)
      })
      return new Promise<void>((resolve, reject) => worker.on('exit', () => resolve()).on('error', reject))
    }),
  )
  const best = found.sort((a, b) => a.steps - b.steps)[0]
  if (!best) {
    console.error(`No run found in ${seconds} s; the player came as far as x = ${Math.round(far)}`)
    process.exitCode = 1
  } else {
    const file = `src/levels/${String(number).padStart(2, '0')}/run.txt`
    writeFileSync(file, `${writeRun(best.presses)}\n`)
    console.log(`${file}: ${(best.steps / 60).toFixed(1)} s`)
  }
} else {
  const found = search(scene, workerData.seed, workerData.seconds)
  if (found) parentPort?.postMessage(found)
}
