// The pictures of the game, cut from their sheets. Only what the present scene shows is loaded.
import { type Assets, assetAddress, type Layer } from '../platform/assets.ts'
import type { Brush, Canvas, Frame, Image, Part } from './brush.ts'

export type Edges = readonly [left: number, top: number, right: number, bottom: number]

export interface Picture {
  image: LoadedImage
  /** By animation and frame. */
  frames: Frame[][]
  box: Edges
  /** These edges stay when it is stretched. */
  slice?: Edges
  /** What of it covers a stretched thing's size; the rest reaches beyond. */
  fits: Edges
  terrain?: true
}

export interface BackdropLayer extends Layer {
  image: LoadedImage
  whole: Part
}

interface LoadedImage extends Image {
  file: string
  brush: Brush
  loading?: Promise<void> | undefined
  /** The present scene shows something of it. */
  wanted: boolean
}

const TRIES = 3
/** So many can be in use at the same time. */
const SHEETS = 8

export class Gallery {
  /** Paints everything but the backdrop. */
  readonly brush: Brush
  private readonly pictures = new Map<string, Map<string, Picture>>()
  private readonly backdrops = new Map<string, BackdropLayer[]>()
  private readonly glyphs: (Picture | undefined)[] = []
  private readonly images: LoadedImage[] = []
  private beginning = false

  constructor({ sheets, backdrops }: Assets, canvas: Canvas) {
    const deepest = Math.max(...Object.values(backdrops).map(({ length }) => length))
    const behind = Array.from({ length: deepest }, () => canvas.addBrush(1, 8))
    this.brush = canvas.addBrush(SHEETS)
    for (const [name, sheet] of Object.entries(sheets)) this.pictures.set(name, this.cut(sheet))
    for (const [name, layers] of Object.entries(backdrops))
      this.backdrops.set(
        name,
        layers.map((layer, i) => {
          const image = this.image(layer.file, behind[i])
          return { ...layer, image, whole: whole(image) }
        }),
      )
  }

  /**
   * A theme's own picture goes before the others', and then one whose sheet is needed anyway. While a scene begins,
   * what isn't `seen` yet can wait.
   */
  find(name: string, theme = '', seen = true): Picture | undefined {
    const others = [...this.pictures.values()].flatMap((sheet) => sheet.get(name) ?? [])
    const own = this.pictures.get(theme)?.get(name)
    const picture = own ?? others.find(({ image }) => image.wanted) ?? others[0]
    if (picture && !seen && this.beginning) picture.image.wanted = true
    else if (picture) this.load(picture.image)
    return picture
  }

  /** The figure or letter with this character code. */
  glyph(code: number): Picture | undefined {
    if (!(code in this.glyphs)) this.glyphs[code] = this.find(`digit${String.fromCharCode(code)}`)
    return this.glyphs[code]
  }

  backdrop(theme = ''): readonly BackdropLayer[] {
    const layers = this.backdrops.get(theme) ?? []
    for (const { image } of layers) this.load(image)
    return layers
  }

  /** Another scene looks for its pictures. Waits for them, and drops what it doesn't need. */
  async change(look: () => void, progress: (part: number) => void) {
    for (const image of this.images) image.wanted = false
    this.glyphs.length = 0
    this.beginning = true
    look()
    this.beginning = false
    const first = this.images.filter((image) => image.wanted && image.loading)
    for (const image of this.images) if (!image.wanted && image.slot >= 0) image.brush.drop(image)
    let done = 0
    await Promise.all(first.map(({ loading }) => Promise.resolve(loading).then(() => progress(++done / first.length))))
    for (const image of this.images) if (image.wanted) this.load(image)
  }

  /** What turns up in mid-play is seen as soon as it is there. */
  private load(image: LoadedImage) {
    image.wanted = true
    if (image.slot >= 0) return
    image.loading ??= fetchImage(image.file).then((bitmap) => {
      image.loading = undefined
      if (bitmap && image.wanted) image.brush.load(image, bitmap)
    })
  }

  private image(file: string, brush = this.brush): LoadedImage {
    const image = { file, brush, slot: -1, width: 1, height: 1, wanted: false }
    this.images.push(image)
    return image
  }

  private cut({ file, pictures }: Assets['sheets'][string]) {
    const image = this.image(file)
    const found = new Map<string, Picture>()
    for (const [name, { box, density, fits, frames, ...more }] of Object.entries(pictures)) {
      const [left, top, w, h] = box
      const edges: Edges = [left, top, left + w, top + h]
      const picture: Picture = { ...more, image, box: edges, fits: fits ?? edges, frames: [] }
      for (const [id, [x, y, w, h, left, top]] of Object.entries(frames)) {
        const [animation = 0, frame = 0] = id.split('.').map(Number)
        const part = { image, fromX: x, fromY: y, toX: x + w, toY: y + h }
        picture.frames[animation] ??= []
        picture.frames[animation][frame] = { ...part, left, top, width: w / density, height: h / density }
      }
      found.set(name, picture)
    }
    return found
  }
}

const whole = (image: Image): Part => ({
  image,
  fromX: 0,
  fromY: 0,
  get toX() {
    return image.width
  },
  get toY() {
    return image.height
  },
})

/** The game goes on without a picture that can't be had. */
async function fetchImage(file: string): Promise<ImageBitmap | undefined> {
  for (let attempt = 1; ; attempt++)
    try {
      const response = await fetch(assetAddress(file))
      if (!response.ok) throw new Error(`${response.status}`)
      return await createImageBitmap(await response.blob(), { premultiplyAlpha: 'premultiply' })
    } catch (error) {
      if (attempt === TRIES) {
        console.error(`The picture ${file} can't be loaded`, error)
        return
      }
      await new Promise((wait) => setTimeout(wait, attempt * 500))
    }
}
