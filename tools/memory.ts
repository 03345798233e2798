// Measures how much memory a level's pictures take on the graphics card. It needs no card: it only counts.
import { readFileSync } from 'node:fs'
import sharp from 'sharp'
import { noInput } from '../src/engine/input.ts'
import { keysOf, readRun } from '../src/engine/run.ts'
import { step } from '../src/engine/step.ts'
import type { LevelScene } from '../src/levels/scene.ts'
import { levelFolder } from '../src/levels/themes.ts'
import type { Assets } from '../src/platform/assets.ts'
import { Canvas } from '../src/view/graphics/brush.ts'
import { Gallery, SHARPEST } from '../src/view/graphics/gallery.ts'
import { Stage } from '../src/view/stage.ts'

const PIXEL = 4
/** Smaller copies of a picture take a third more. */
const COPIES = 4 / 3

/** Stands in for a graphics card: it stores nothing and counts the bytes. */
function openCard() {
  const textures = new Map<object, number>()
  let bound = {}
  const card = {
    canvas: { addEventListener() {} },
    bindTexture(_: number, texture: object) {
      bound = texture
    },
    texStorage2D(_: number, levels: number, _format: number, width: number, height: number) {
      textures.set(bound, width * height * PIXEL * (levels > 1 ? COPIES : 1))
    },
    deleteTexture: (texture: object) => textures.delete(texture),
  }
  const gl = new Proxy(card, { get: (card, name) => card[name as keyof typeof card] ?? (() => ({})) })
  const held = () => [...textures.values()].reduce((sum, size) => sum + size, 0)
  return { canvas: new Canvas(gl as unknown as WebGL2RenderingContext), held }
}

/** Screen pixels for each pixel of the game on a phone of 844 by 390 CSS pixels, each three screen pixels wide. */
export const PHONE = (3 * 390) / 816

/** Stands in for the browser: it reads the files and tells how large their images are. */
const browser = {
  document: { baseURI: 'file:///' },
  fetch: async (address: string) => new Response(readFileSync(`.generated${new URL(address).pathname}`)),
  async createImageBitmap(source: Blob | ImageBitmap, { resizeWidth }: ImageBitmapOptions) {
    const { width = 0, height = 0 } = 'width' in source ? source : await sharp(await source.arrayBuffer()).metadata()
    const scale = resizeWidth ? resizeWidth / width : 1
    return { width: width * scale, height: height * scale, close() {} }
  },
}

/** Megabytes for all that the recorded run shows. `sharpness`: screen pixels for each pixel of the game. */
export async function memoryOf(scene: LevelScene, assets: Assets, sharpness = SHARPEST) {
  Object.assign(globalThis, browser)
  const { canvas, held } = openCard()
  const gallery = new Gallery(assets, canvas)
  gallery.sharpness = sharpness
  const play = () => {
    const level = scene.start()
    const stage = new Stage(level, gallery)
    for (const keys of keysOf(readRun(readFileSync(`${levelFolder(scene.number)}/run.txt`, 'utf8')))) {
      step(level, scene.rules, { ...noInput, keys })
      if (level.time % 10 === 0) stage.draw(1, 0, 0)
    }
  }
  await gallery.change(
    play,
    () => {},
    () => {},
  )
  await gallery.loadRest()
  return held() / 1e6
}
