// Shows a level to draw.ts: view after view without bars and buttons, or one place as a player sees it.
import { noInput } from '../src/engine/input.ts'
import { step } from '../src/engine/step.ts'
import { PlayerHitBox } from '../src/kinds/index.ts'
import { openAssets } from '../src/platform/assets.ts'
import type { Level } from '../src/rules/level.ts'
import { openView } from '../src/view/index.ts'
import { parameters, run, scene } from './recorded.ts'

const { layout, rules, start } = scene

/** The level after so many steps of its recorded run; with 0 it has just begun. */
function play(steps: number, each = (_: Level) => {}) {
  const level = start()
  for (const keys of steps ? run.slice(0, steps) : [0]) {
    step(level, rules, { ...noInput, keys })
    each(level)
  }
  return level
}

/** The level when its recorded run is nearest to a place. If that is still far away, only the camera goes there. */
function visit(x: number, y?: number) {
  let nearest = Number.POSITIVE_INFINITY
  let at = 0
  play(run.length, (level) => {
    const hero = level.first(PlayerHitBox)
    const distance = hero && !level.layers.Complete ? Math.hypot(hero.x - x, hero.y - (y ?? hero.y)) : nearest
    if (distance >= nearest) return
    nearest = distance
    at = level.time
  })
  const level = play(at)
  if (nearest > 100) {
    level.cameraX = x
    level.cameraY = Math.max(360, Math.min(layout.height - 360, y ?? level.cameraY))
  }
  return level
}

const at = parameters.get('at')
const [x = 0, y] = at?.split(',').map(Number) ?? []
const level = at ? visit(x, y) : play(0)
const view = await openView(document.querySelector('canvas') as HTMLCanvasElement, await openAssets())
await view.prepare(level)
view.loadRest()
if (at) view.draw(level, 1)
else level.layers.Screen = false

Object.assign(globalThis, {
  width: layout.width,
  height: layout.height,
  show(left: number, top: number) {
    level.cameraX = left + 640
    level.cameraY = top + 360
    level.time++
    view.draw(level, 1)
  },
  ready: true,
})
