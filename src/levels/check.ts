// Finds mistakes that show only in a whole level: a missing goal or picture, a foe that walks off its ground.
import { noInput } from '../engine/input.ts'
import { step } from '../engine/step.ts'
import { type Thing, touch } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { boundfish, GoLeft, GoRight, gobackground, PlayerHitBox } from '../kinds/index.ts'
import type { Assets } from '../platform/assets.ts'
import { goals } from '../rules/level/goals.ts'
import { themeOf } from '../view/graphics/gallery.ts'
import { pictureName } from '../view/scene/cast.ts'
import type { LevelScene } from './scene.ts'

type Fail = (message: string, thing?: Thing) => void

/** Throws an error with file and line at the first mistake. */
export function checkLevel({ layout, rules, start }: LevelScene, assets: Assets) {
  const level = start()
  const placed = level.things
  const fail: Fail = (message, thing) => {
    const line = thing && layout.placements[placed.indexOf(thing)]?.line
    throw new Error(`${layout.file}${line ? `:${line}` : ''}: ${message}`)
  }
  const { CompletionMode, BoundfishWalks } = level.settings
  const heroes = level.all(PlayerHitBox).length
  if (heroes !== 1) fail(`a level needs one ${PlayerHitBox.name}, this one has ${heroes}`)
  for (const kind of goals[CompletionMode].needs) if (!level.first(kind)) fail(`the goal is missing: no ${kind.name}`)
  checkPictures(level, assets, fail)

  const markers = [...level.all(GoLeft), ...level.all(GoRight)]
  /** Does this thing go to and fro? Not if its layout says "still". */
  const goes = ({ kind, is, GoingLeft, MoveLeft }: Thing) =>
    is.needs === 'turning' && !(kind === boundfish && !BoundfishWalks) && GoingLeft < 2 && MoveLeft < 2
  for (const thing of placed) {
    const { kind, is } = thing
    if (goes(thing)) {
      const inLine = (marker: Thing) => marker.top <= thing.bottom && marker.bottom >= thing.top
      if (!level.all(GoLeft).some((marker) => inLine(marker) && marker.left > thing.x))
        fail(`nothing turns this ${kind.name} back on its right: place a GoLeft there`, thing)
      if (!level.all(GoRight).some((marker) => inLine(marker) && marker.right < thing.x))
        fail(`nothing turns this ${kind.name} back on its left: place a GoRight there`, thing)
    }
    if (is.needs === 'sending' && !markers.some((marker) => touch(marker, thing)))
      fail(`this ${kind.name} touches no marker, so it never moves`, thing)
    if (is.needs === 'exit' && !level.first(gobackground))
      fail(`this ${kind.name} leads nowhere: place a gobackground`, thing)
    if (is.needs === 'solitude' && level.first(kind) !== thing)
      fail(`only one ${kind.name} of a level shoots: this is another`, thing)
  }

  const { fallen, idle } = watch(level, () => step(level, rules, noInput))
  if (fallen) {
    const place = `${Math.round(fallen.x)},${Math.round(fallen.bottom)}`
    fail(`this ${fallen.kind.name} falls down to ${place}: it needs ground, and markers that keep it there`, fallen)
  }
  for (const thing of idle)
    if (thing.is.role === 'foe' && goes(thing))
      fail(`this ${thing.kind.name} never sets out: is what moves it in src/rules/index.ts?`, thing)
}

export function checkPictures(world: World, { sheets }: Assets, fail: Fail) {
  const { theme = '' } = world.look
  const folders = Object.entries(sheets).filter(([folder]) => ['', theme].includes(themeOf(folder)))
  const drawn = folders.flatMap(([, { pictures }]) => Object.keys(pictures))
  for (const thing of world.things) {
    const name = pictureName(thing, world.look) || thing.drawing
    if (!name || drawn.includes(name)) continue
    const others = drawn.filter((other) => other.startsWith(`${name.split(' ')[0]} `))
    fail(`nothing draws "${name}"${others.length ? `, but there are ${others.join(', ')}` : ''}`, thing)
  }
}

/** Steps for which `watch` runs a level. */
const WATCHED = 30 * 60
/** A step in the ground of so many pixels or less is no fall. */
const STEP = 8

/** Runs a level without input. Finds the first patrol that falls to lower ground, and all that never move sideways. */
function watch({ things, height }: World, next: () => void): { fallen?: Thing; idle: Iterable<Thing> } {
  const patrols = things.filter(({ is, body }) => is.needs === 'turning' && body)
  const idle = new Set(patrols)
  const stood = new Map<Thing, { ground: Thing; bottom: number }>()
  for (let i = 0; i < WATCHED; i++) {
    next()
    for (const thing of patrols) {
      const { body, top, bottom } = thing
      const { ground } = body ?? {}
      const before = stood.get(thing)
      if (top > height || (ground && before && ground !== before.ground && bottom > before.bottom + STEP))
        return { fallen: thing, idle }
      if (ground) stood.set(thing, { ground, bottom })
      if (thing.x !== thing.wasX) idle.delete(thing)
    }
  }
  return { idle }
}
