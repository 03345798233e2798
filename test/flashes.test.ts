// Large things that flash more than three times a second can harm players: there must be none.
import { readFileSync } from 'node:fs'
import sharp from 'sharp'
import { expect, test } from 'vitest'
import type { Animation } from '../src/engine/kind.ts'
import { levels } from '../src/levels/index.ts'
import type { Assets } from '../src/platform/assets.ts'
import { themeOf } from '../src/view/graphics/gallery.ts'
import { pictureName } from '../src/view/scene/cast.ts'

const { sheets } = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8')) as Assets

/** Square pixels that count as large: the wings of a fly are smaller, and so is the rain in a piece of sky. */
const LARGE = 6000
const OFTEN = 3
/** What counts as a change of light; white is 1. */
const CHANGE = 0.1
const NIGHT = 0.02
const UNSEEN = [0, 0, 0, 0, 0, 0] as const
/** Pixels from one place that is looked at to the next. */
const STEP = 4

/** The animations of all pictures that move, by theme and name. */
const timed = new Map<string, readonly Animation[]>()
for (const { start } of levels.values()) {
  const { things, look } = start()
  for (const thing of things)
    for (const theme of [look.theme, ''])
      if (thing.is.animations) timed.set(`${theme} ${pictureName(thing, look)}`, thing.is.animations)
}

/** How often the light rises and falls again in one round of an animation. `lights`: how light each frame is. */
function flashes(lights: readonly number[]) {
  let [extreme = 0, way, turns] = [lights[0], 0, 0]
  // two rounds, since the second begins with the light in which the first has ended
  for (const light of [...lights, ...lights]) {
    const change = light - extreme
    const isTurn = Math.abs(change) >= CHANGE && Math.sign(change) !== way
    if (isTurn) {
      way = Math.sign(change)
      turns++
    }
    if (isTurn || change * way > 0) extreme = light
  }
  return turns / 4
}

const linear = Array.from({ length: 256 }, (_, byte) => (byte / 255) ** 2.2)

/** Reads a sheet, and tells how light each of its pixels is on a dark ground. */
async function openSheet(file: string) {
  const { data, info } = await sharp(`.generated/assets/${file}`)
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true })
  return (x: number, y: number) => {
    const at = 4 * (Math.round(y) * info.width + Math.round(x))
    const part = (colour: number) => linear[data[at + colour] ?? 0] ?? 0
    const light = 0.21 * part(0) + 0.72 * part(1) + 0.07 * part(2)
    return NIGHT + (light - NIGHT) * ((data[at + 3] ?? 0) / 255)
  }
}

test('nothing large flashes more than three times a second', async () => {
  const found: string[] = []
  for (const [folder, { file, pictures }] of Object.entries(sheets)) {
    const lightAt = await openSheet(file)
    for (const [name, { box, density, frames }] of Object.entries(pictures))
      for (const [i, { frames: times, ends }] of (timed.get(`${themeOf(folder)} ${name}`) ?? []).entries()) {
        if (ends || times.length < 2) continue
        const shown = times.map((_, frame) => frames[`${i}.${frame}`] ?? UNSEEN)
        const round = times.reduce((sum, time) => sum + time, 0)
        let area = 0
        for (let x = box[0]; x < box[0] + box[2]; x += STEP)
          for (let y = box[1]; y < box[1] + box[3]; y += STEP) {
            const lights = shown.map(([atX, atY, width, height, left, top]) => {
              const [px, py] = [(x - left) * density, (y - top) * density]
              return px < 0 || py < 0 || px > width - 1 || py > height - 1 ? NIGHT : lightAt(atX + px, atY + py)
            })
            if (flashes(lights) / round > OFTEN) area += STEP ** 2
          }
        if (area > LARGE) found.push(`${folder} ${name} ${i}: ${area}`)
      }
  }
  expect(found).toEqual([])
}, 60_000)
