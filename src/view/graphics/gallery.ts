// The pictures of the game, cut from their sheets. Only what the present scene shows is loaded.
import { type Assets, assetAddress, type Layer } from '../../platform/assets.ts'
import { fetchFile } from '../../platform/fetch.ts'
import { type Brush, type Canvas, type Frame, type Image, noImage, type Part } from './brush.ts'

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
  /** Pixels on the graphics card for each of its file's. */
  scale: number
  /** The present scene shows something of it. */
  wanted: boolean
  /** The pictures of a sheet that the scene shows, and all small ones: nothing else of it goes to the graphics card. */
  shown: Set<Picture>
  small: Picture[]
  /** Set while the image is on its way. If it can't be had this resolves, too, but stays set until the next try. */
  loading?: Promise<void> | undefined
}

/** What a scene needs of an image: any of it at once, and which pictures. */
interface Demand {
  seen: boolean
  shown: Set<Picture>
}

/** Sheets that a scene can use at the same time: browsers promise no more textures to a brush. */
export const SHEETS = 16
/** Pixels that a sheet holds for each of the game's. */
export const SHARPEST = 2
/** The sides of a sheet are multiples of this: in such steps it becomes smaller without moving anything on it. */
const STEP = 32
/** A picture of fewer pixels always comes with its sheet: figures and shots can turn up at any time. */
const SMALL = 80_000
/** Milliseconds after which a picture that can't be had is asked for again. */
const PAUSE = 8000

/** The sheets of a theme serve its own levels only, those of none every scene. */
export const themeOf = (sheet: string) => /^worlds\/\d+/.exec(sheet)?.[0] ?? ''

export class Gallery {
  /** Paints everything but the backdrop. */
  readonly brush: Brush
  /** A screen for fingers: it shows the picture 'SHOOT touch' in place of 'SHOOT', if there is one. */
  private readonly finger: { readonly matches: boolean }
  /** Pixels that the screen has for each of the scene's: what goes to the graphics card is no sharper. */
  sharpness = SHARPEST
  /** By theme and name. */
  private readonly pictures = new Map<string, Map<string, Picture>>()
  private readonly backdrops = new Map<string, BackdropLayer[]>()
  private readonly glyphs: (Picture | undefined)[] = []
  private readonly images: LoadedImage[] = []
  /** While `ask` runs, the images that a scene needs. */
  private asked: Map<LoadedImage, Demand> | undefined

  constructor({ sheets, backdrops }: Assets, canvas: Canvas, finger = { matches: false }) {
    this.finger = finger
    const deepest = Math.max(...Object.values(backdrops).map(({ length }) => length))
    const behind = Array.from({ length: deepest }, () => canvas.addBrush(1, 8))
    this.brush = canvas.addBrush(SHEETS)
    canvas.onReturn = () => this.loadRest()
    for (const [folder, sheet] of Object.entries(sheets)) {
      const found = this.pictures.get(themeOf(folder)) ?? new Map<string, Picture>()
      this.pictures.set(themeOf(folder), found)
      this.cut(sheet, found)
    }
    for (const [folder, layers] of Object.entries(backdrops))
      this.backdrops.set(
        folder,
        layers.map((layer, i) => {
          const image = this.image(layer.file, behind[i])
          return { ...layer, image, whole: whole(image) }
        }),
      )
  }

  /** A theme's own picture goes before the one that all share. What isn't `seen` yet can wait while a scene begins. */
  find(name: string, theme = '', seen = true): Picture | undefined {
    const called = (name: string) => this.pictures.get(theme)?.get(name) ?? this.pictures.get('')?.get(name)
    const picture = (this.finger.matches && called(`${name} touch`)) || called(name)
    if (picture) this.need(picture.image, seen, picture)
    return picture
  }

  /** The figure or letter with this character code. */
  glyph(code: number): Picture | undefined {
    if (!(code in this.glyphs)) this.glyphs[code] = this.find(`digit${String.fromCharCode(code)}`)
    return this.glyphs[code]
  }

  backdrop(theme = ''): readonly BackdropLayer[] {
    const layers = this.backdrops.get(theme) ?? []
    for (const { image } of layers) this.need(image)
    return layers
  }

  /**
   * Lets another scene `look` for its pictures. Waits for those that it shows at once, and drops what it doesn't need.
   * Calls `lack` when one can't be had.
   */
  async change(look: () => void, progress: (part: number) => void, lack: () => void) {
    this.glyphs.length = 0
    const asked = this.ask(look)
    for (const image of this.images) {
      const demand = asked.get(image)
      image.wanted = demand !== undefined
      image.shown = demand?.shown ?? new Set()
      if (!demand && image.slot >= 0) image.brush.drop(image)
    }
    const first = [...asked.keys()].filter((image) => asked.get(image)?.seen && this.load(image))
    let done = 0
    if (first.length) progress(0)
    const bring = async (image: LoadedImage) => {
      await image.loading
      while (image.loading) {
        lack()
        await new Promise((wait) => setTimeout(wait, PAUSE))
        await this.load(image)
      }
      progress(++done / first.length)
    }
    await Promise.all(first.map(bring))
  }

  /** Loads what the scene shows later. */
  loadRest() {
    return Promise.all(this.images.filter(({ wanted }) => wanted).map((image) => this.load(image)))
  }

  /** The files for what `look` finds, without those that are here or on their way, the most urgent first. */
  missing(look: () => void): string[] {
    const asked = [...this.ask(look)].filter(([image]) => image.slot < 0 && !image.loading)
    return asked.sort(([, { seen }], [, other]) => +other.seen - +seen).map(([{ file }]) => file)
  }

  /** Tells which images `look` needs, without loading them. */
  private ask(look: () => void) {
    const asked = new Map<LoadedImage, Demand>()
    this.asked = asked
    look()
    this.asked = undefined
    return asked
  }

  /** What turns up in mid-play is loaded at once, and seen as soon as it is there. */
  private need(image: LoadedImage, seen = true, picture?: Picture) {
    if (!this.asked) {
      if (picture) image.shown.add(picture)
      this.load(image)
      return
    }
    const demand = this.asked.get(image) ?? { seen: false, shown: new Set() }
    this.asked.set(image, demand)
    demand.seen ||= seen
    if (picture) demand.shown.add(picture)
  }

  private load(image: LoadedImage) {
    image.wanted = true
    const isHere = image.slot >= 0 && image.scale >= this.scaleOf(image) && [...image.shown].every(isLoaded)
    if (!isHere) image.loading ??= this.fetch(image)
    return image.loading
  }

  /** Backdrops aren't sharp anyway. Below a half, neighbours on the sheet would shine into each other. */
  private scaleOf({ brush }: LoadedImage) {
    const scale = Math.ceil((this.sharpness / SHARPEST) * STEP) / STEP
    return brush === this.brush ? Math.min(1, Math.max(0.5, scale)) : 1
  }

  private async fetch(image: LoadedImage) {
    try {
      const scale = this.scaleOf(image)
      const bitmap = await fetchFile(assetAddress(image.file), (answer) => readImage(answer, scale))
      const frames = [...new Set([...image.small, ...image.shown])].flatMap(({ frames }) => frames.flat())
      if (image.wanted) image.brush.load(image, bitmap, frames, scale)
      image.scale = scale
      image.loading = undefined
    } catch (error) {
      console.error(`The picture ${image.file} can't be loaded`, error)
      setTimeout(() => {
        image.loading = undefined
        if (image.wanted) this.load(image)
      }, PAUSE)
    }
  }

  private image(file: string, brush = this.brush): LoadedImage {
    const image = { ...noImage(), file, brush, scale: 1, wanted: false, shown: new Set<Picture>(), small: [] }
    this.images.push(image)
    return image
  }

  private cut({ file, pictures }: Assets['sheets'][string], found: Map<string, Picture>) {
    const image = this.image(file)
    for (const [name, { box, density, fits, frames, ...more }] of Object.entries(pictures)) {
      const [left, top, w, h] = box
      const edges: Edges = [left, top, left + w, top + h]
      const picture: Picture = { ...more, image, box: edges, fits: fits ?? edges, frames: [] }
      for (const [id, [x, y, w, h, left, top]] of Object.entries(frames)) {
        const [animation = 0, frame = 0] = id.split('.').map(Number)
        const part = { image: noImage(), fromX: x, fromY: y, toX: x + w, toY: y + h }
        picture.frames[animation] ??= []
        picture.frames[animation][frame] = { ...part, left, top, width: w / density, height: h / density }
      }
      found.set(name, picture)
      const pixels = Object.values(frames).reduce((sum, [, , w, h]) => sum + w * h, 0)
      if (pixels < SMALL) image.small.push(picture)
    }
  }
}

/** Of a picture either all frames are on the graphics card or none. */
export const isLoaded = ({ frames }: Picture) => frames.every((row) => row.every(({ image }) => image.slot >= 0))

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

async function readImage(answer: Response, scale: number) {
  const whole = await createImageBitmap(await answer.blob(), { premultiplyAlpha: 'premultiply' })
  if (scale === 1) return whole
  const resizeWidth = Math.round(whole.width * scale)
  const smaller = await createImageBitmap(whole, { resizeWidth, resizeQuality: 'medium' })
  whole.close()
  return smaller
}
