import type { Layout } from '../engine/layout.ts'
import { type Thing, touch } from '../engine/thing.ts'
import { boundfish, GoLeft, GoRight, gobackground, PlayerHitBox } from '../kinds/index.ts'
import type { Assets } from '../platform/assets.ts'
import { goals } from '../rules/level/goals.ts'
import type { Level } from '../rules/level.ts'
import { pictureName } from '../view/cast.ts'
import { themeOf } from '../view/gallery.ts'

/** Throws with file and line at the first fault. `level` has just been made from the layout. */
export function checkLevel(level: Level, layout: Layout, assets: Assets) {
  const { CompletionMode, BoundfishWalks } = level.settings
  const fail = (message: string, thing?: Thing) => {
    const line = thing && layout.placements[level.things.indexOf(thing)]?.line
    throw new Error(`${layout.file}${line ? `:${line}` : ''}: ${message}`)
  }
  const heroes = level.all(PlayerHitBox).length
  if (heroes !== 1) fail(`a level needs one ${PlayerHitBox.name}, this one has ${heroes}`)
  for (const kind of goals[CompletionMode].needs) if (!level.first(kind)) fail(`the goal is missing: no ${kind.name}`)

  const drawn = drawnFor(level.look.theme, assets)
  for (const thing of level.things) {
    const name = pictureName(thing, level.look) || thing.drawing
    if (!name || drawn.includes(name)) continue
    const others = drawn.filter((other) => other.startsWith(`${name.split(' ')[0]} `))
    fail(`nothing draws "${name}"${others.length ? `, but there are ${others.join(', ')}` : ''}`, thing)
  }

  const markers = [...level.all(GoLeft), ...level.all(GoRight)]
  for (const thing of level.things) {
    const { kind, is } = thing
    const hops = kind === boundfish && !BoundfishWalks
    if (is.needs === 'turning' && !hops && !isParked(thing)) {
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
}

/** Neither left nor right: it stays where it is. */
const isParked = ({ GoingLeft, MoveLeft }: Thing) => GoingLeft > 1 || MoveLeft > 1

/** The pictures that a scene of this theme finds. */
const drawnFor = (theme = '', { sheets }: Assets) =>
  Object.entries(sheets).flatMap(([folder, { pictures }]) =>
    ['', theme].includes(themeOf(folder)) ? Object.keys(pictures) : [],
  )
