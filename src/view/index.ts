// The picture: shows a world, 1280 by 720 and more on either side, as large as the page allows. On a touch
// screen that is higher it goes on below, for the buttons.
import { WIDEST } from '../engine/input.ts'
import { World } from '../engine/world.ts'
import type { Assets } from '../platform/assets.ts'
import { openCanvas } from './graphics/brush.ts'
import { Gallery, SHARPEST } from './graphics/gallery.ts'
import { Stage } from './stage.ts'

export interface View {
  /** Draws the world `between` (0 to 1) its last step and the one before. */
  draw(world: World, between: number): void
  /** The files that another scene needs besides those of this one, the most urgent first. */
  missing(world: World): string[]
  /** Resolves when a scene can be drawn. Calls `progress` with 0 to 1, `lack` if a picture of it doesn't come. */
  prepare(world: World, progress?: (part: number) => void, lack?: () => void): Promise<void>
  /** Loads what the scene shows later, or has turned up. */
  loadRest(): Promise<unknown>
  /** How far the picture reaches beyond 1280 px on either side (up to WIDEST, in game pixels). */
  readonly margin: number
  /** How far it reaches below 720 px (0 to 240 in game pixels). */
  readonly below: number
  /** Page position (clientX, clientY) to the window's 1280 by 720. */
  toGame(x: number, y: number): { x: number; y: number }
  resize(): void
}

const WIDTH = 1280
const HEIGHT = 720
/** Pixels below the picture's 720 that are kept for the buttons: the player on the ground is seen above them. */
const THUMBS = 96
/** Pixels that the picture shows there at most. */
const BELOW = 240
/** Steps for which the player is seen to fall before the level begins anew. */
const LOSS = 24

function screenSharpness() {
  const { width, height } = screen
  const [long, short] = width > height ? [width, height] : [height, width]
  return Math.min(long / WIDTH, short / (HEIGHT + THUMBS)) * devicePixelRatio
}

export async function openView(canvas: HTMLCanvasElement, assets: Assets): Promise<View> {
  const surface = await openCanvas(canvas)
  const finger = matchMedia('(pointer: coarse)')
  const gallery = new Gallery(assets, surface, finger)
  let stage = new Stage(new World(), gallery)
  let margin = 0
  let below = 0
  /** The page's pixels for each of the game's, and where the game's 0, 0 lies on the page. */
  let scale = 1
  let left = 0
  let top = 0

  const view: View = {
    draw(world, between) {
      if (stage.world !== world) stage = new Stage(world, gallery)
      stage.draw(between, margin, below)
      showBoxes?.(world, stage.camera, below)
      surface.paint()
    },
    async prepare(world, progress = () => {}, lack = () => {}) {
      const hasLost = await showLoss()
      // phones have little memory, and screens that never grow
      if (finger.matches) gallery.sharpness = screenSharpness() * (world.look.zoom ?? 1)
      await gallery.change(
        () => {
          stage = new Stage(world, gallery)
          if (hasLost) stage.hero.begin('again')
          view.resize()
        },
        progress,
        lack,
      )
    },
    loadRest: () => gallery.loadRest(),
    missing: (world) => gallery.missing(() => new Stage(world, gallery)),
    get margin() {
      return margin
    },
    get below() {
      return below
    },
    toGame: (x, y) => ({ x: (x - left) / scale, y: (y - top) / scale }),
    resize() {
      const page = canvas.getBoundingClientRect()
      const hasButtons = finger.matches && stage.world.things.some(({ foot }) => foot)
      scale = Math.min(page.width / WIDTH, page.height / (HEIGHT + (hasButtons ? THUMBS : 0)))
      margin = Math.min(WIDEST, (page.width / scale - WIDTH) / 2)
      below = hasButtons ? Math.min(BELOW, page.height / scale - HEIGHT) : 0
      left = page.left + (page.width - WIDTH * scale) / 2
      top = page.top + (page.height - (HEIGHT + below) * scale) / 2
      surface.resize(Math.min(scale * devicePixelRatio, SHARPEST), WIDTH + 2 * margin, HEIGHT + below)
    },
  }
  /** Time goes on for a moment where the player has lost. The rules rest. */
  async function showLoss() {
    const { world, answers } = stage
    if (!answers.lose()) return false
    const from = world.time
    const begin = performance.now()
    while (world.time < from + LOSS) {
      await new Promise(requestAnimationFrame)
      world.time = from + Math.floor((performance.now() - begin) * 0.06)
      view.draw(world, 1)
    }
    return true
  }
  let showBoxes: Awaited<ReturnType<typeof import('./boxes.ts')['openBoxes']>> | undefined
  // ?boxes shows what touches what
  if (import.meta.env.DEV && new URLSearchParams(location.search).has('boxes'))
    showBoxes = await (await import('./boxes.ts')).openBoxes(gallery.brush)

  // pages of other proportions get bars
  canvas.style.objectFit = 'contain'
  view.resize()
  return view
}
