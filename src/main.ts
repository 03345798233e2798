// Puts the game together and starts it.
import type { Device } from './engine/device.ts'
import { Game } from './engine/game.ts'
import { openAds } from './platform/ads.ts'
import { openAhead } from './platform/ahead.ts'
import { openAssets } from './platform/assets.ts'
import { Controls } from './platform/input.ts'
import { listen } from './platform/listen.ts'
import { openLoop } from './platform/loop.ts'
import { fillPhone, need, openPage, raiseCurtain, sayGoodbye, showProgress } from './platform/page.ts'
import { openSound } from './platform/sound.ts'
import { openStorage } from './platform/storage.ts'
import { isLevel, scenes, scenesAfter } from './scenes.ts'
import { openView } from './view/index.ts'

const FIRST = 'Start Menu'

async function run() {
  const canvas = document.querySelector('canvas') as HTMLCanvasElement
  showProgress(0)
  const assets = await need(openAssets(), 'connection')
  const view = await need(openView(canvas, assets), 'drawing')
  const sound = openSound(assets.sounds)
  const controls = new Controls()
  const fetchAhead = openAhead(assets.sounds, view.missing)

  // behind an ad the game and its sound pause, and presses don't count
  const ads = openAds(async (ad) => {
    hush()
    await loop.waitFor(ad)
    controls.letGo()
    hush()
  })
  const hush = () => sound.hush(document.hidden || ads.isOpen)

  const device: Device = {
    ...sound,
    ...openStorage(),
    ads,
    resize() {}, // the picture fits any page
    openPage,
    async quit() {
      sound.endScene()
      await loop.waitFor(sayGoodbye())
      game.open(FIRST)
      enter()
    },
  }
  let sharpness = devicePixelRatio
  const game = new Game(scenes, FIRST, 'LEVELS', device)
  const loop = openLoop(
    () => {
      if (game.step(controls.take(view.margin, view.below))) enter()
      else if (game.world.time === 1) fetchRest()
    },
    (between) => {
      // moved to another screen or zoomed, the page may keep its size: then the browser reports no change
      if (sharpness !== devicePixelRatio) view.resize()
      sharpness = devicePixelRatio
      view.draw(game.world, between)
    },
  )
  const enter = () => loop.waitFor(showScene())

  /** Fetches files for later while the game runs. A menu is soon left: there the next scenes' pictures come first. */
  async function fetchRest() {
    const { scene, world } = game
    const next = scenesAfter(game)
    const pictures = () => fetchAhead(next, 'pictures')
    const tunes = () => fetchAhead(next, 'tunes')
    const rest = () => {
      view.loadRest()
      return sound.fetchEffects()
    }
    for (const fetch of isLevel(scene) ? [rest, pictures, tunes] : [pictures, rest, tunes])
      if (game.world === world) await fetch()
  }

  async function showScene() {
    await view.prepare(game.world, showProgress, () => showTrouble('connection'))
    controls.settle() // what was pressed meanwhile was meant for the scene before
    showProgress(1)
    raiseCurtain()
  }

  listen(controls, canvas, view.toGame)
  fillPhone()
  addEventListener('resize', view.resize)
  document.addEventListener('visibilitychange', hush)
  for (const press of ['mousedown', 'touchend', 'keydown']) addEventListener(press, sound.wake)

  if (import.meta.env.DEV) (await import('./platform/development.ts')).useParameters(game, device, view)
  await enter()
}

need(run(), 'browser')
