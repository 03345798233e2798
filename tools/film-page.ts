// Plays a level step by step, as fast as it can, and shows the moments that film.ts asks for.
import { noInput } from '../src/engine/input.ts'
import { keysOf, readRun } from '../src/engine/run.ts'
import { step } from '../src/engine/step.ts'
import { BarraSprite, PlayerHitBox } from '../src/kinds/index.ts'
import { openAssets } from '../src/platform/assets.ts'
import { openView } from '../src/view/index.ts'
import { parameters, run, scene } from './recorded.ts'

/** Steps before a picture of which every other one is drawn: splinters and poses come from what was drawn before. */
const LEAD = 36

const phone = parameters.has('phone')
const level = scene.start()
const view = await openView(document.querySelector('canvas') as HTMLCanvasElement, await openAssets())
await view.prepare(level)
await view.loadRest()
let keys = run

function describe() {
  const hero = level.first(PlayerHitBox)
  const life = Math.round(level.first(BarraSprite)?.width ?? 0)
  const end = level.layers.Complete ? ', goal' : level.nextScene ? ', begins anew' : ''
  return `${(level.time / 60).toFixed(1)} s: ${Math.round(hero?.x ?? 0)},${Math.round(hero?.bottom ?? 0)}, life ${life}, balls ${level.Ammo}${end}`
}

/** Plays up to a step, draws it, and describes it. */
async function playTo(time: number) {
  while (level.time < time && level.time < keys.length + LEAD && !level.nextScene) {
    const { margin, below } = view
    step(level, scene.rules, { ...noInput, phone, margin, below, keys: keys[level.time] ?? 0 })
    const left = time - level.time
    if (left < LEAD && left % 2 === 0) view.draw(level, 1)
  }
  await view.loadRest()
  view.draw(level, 1)
  return { said: describe(), ended: level.time < time }
}

Object.assign(globalThis, {
  /** Plays these keys instead of the recorded ones. */
  take(text: string) {
    keys = [...keysOf(readRun(text))]
  },
  /** Goes on with these keys for so many steps; tells whether the level is over. */
  async hold(pressed: number, steps: number) {
    keys = [...keys.slice(0, level.time), ...Array(steps).fill(pressed)]
    const { said } = await playTo(level.time + steps)
    return { said, isOver: level.layers.Complete || level.nextScene !== undefined }
  },
  /** Moves the player's feet to a place. */
  put(x: number, feet: number) {
    const hero = level.first(PlayerHitBox)
    if (hero) level.place(hero, x, hero.y + feet - hero.bottom)
  },
  playTo,
  ready: true,
})
