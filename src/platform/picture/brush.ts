// The canvas and its brushes. A brush paints rectangles cut from a few images: all of a frame in one go.
import {
  Buffer,
  BufferUsage,
  Container,
  Geometry,
  GlProgram,
  ImageSource,
  Mesh,
  Shader,
  Texture,
  UniformGroup,
  WebGLRenderer,
} from 'pixi.js'
import 'pixi.js/mesh'

/** Room for so many rectangles, more than any view can hold, and the numbers for each. */
const MOST = 2048
const SIZE = 10

const vertex = `#version 300 es
uniform vec4 uView;
in vec2 aCorner;
in vec4 aPlace;
in vec4 aPart;
in vec4 aColour;
in vec4 aManner;
out vec2 vPart;
out vec4 vColour;
out float vGlow;
flat out int vSlot;
void main() {
  vec2 place = aPlace.xy + aCorner * aPlace.zw;
  if (aManner.z > 0.0) {
    float turn = aManner.z * 6.2586; // 255 of 256 parts
    vec2 arm = (aCorner - 0.5) * aPlace.zw;
    place += mat2(cos(turn), sin(turn), -sin(turn), cos(turn)) * arm - arm;
  }
  gl_Position = vec4(place * uView.xy + uView.zw, 0, 1);
  vPart = mix(aPart.xy, aPart.zw, aCorner);
  vColour = vec4(aColour.rgb * aColour.a, aColour.a);
  vSlot = int(aManner.x * 255.0 + 0.5);
  vGlow = aManner.y;
}`

/**
 * Choosing among images takes time for every pixel, so what fills the screen has a brush of its own. Where a picture is
 * shown smaller, the browser's choice (without the -1) would be softer than needed, and neighbours in the sheet would
 * shine through at the edges.
 */
const fragment = (slots: number[]) => `#version 300 es
precision mediump float;
${slots.map((slot) => `uniform sampler2D uImage${slot};`).join('\n')}
in vec2 vPart;
in vec4 vColour;
in float vGlow;
flat in int vSlot;
out vec4 colour;
void main() {
  vec4 own;
  ${slots.map((slot) => `${slot < slots.length - 1 ? `if (vSlot == ${slot}) ` : ''}own = texture(uImage${slot}, vPart, -1.0);`).join('\n  else ')}
  colour = mix(own, vec4(own.a), vGlow) * vColour;
}`

/** An image that lies in one of the slots, or in none (-1) as long as it isn't loaded. */
export interface Image {
  slot: number
  width: number
  height: number
}

/** Part of an image: two corners, in the image's own pixels. */
export interface Part {
  image: Image
  fromX: number
  fromY: number
  toX: number
  toY: number
}

/** One frame of a picture, and where it lies from the thing's origin, in game pixels. */
export interface Frame extends Part {
  left: number
  top: number
  width: number
  height: number
}

export class Brush {
  /** Everything is enlarged, then moved by this much. */
  zoom = 1
  x = 0
  y = 0
  tint = 0xffffff
  /** 0 to 255 */
  opacity = 255
  /** How much of it is plain white: 0 to 255. */
  glow = 0
  /** How far it is turned around its middle, clockwise: 256 is a whole turn. */
  turn = 0

  private readonly canvas: Canvas
  /** Its rectangles: where they begin among all, how many there are and how many there can be. */
  private readonly first: number
  private readonly most: number
  private count = 0
  private readonly geometry: Geometry
  private readonly images: (ImageSource | undefined)[]
  private readonly shader: Shader

  constructor(canvas: Canvas, first: number, most: number, images: number) {
    this.canvas = canvas
    this.first = first
    this.most = most
    const at = (offset: number, format: 'float32x4' | 'unorm8x4') => ({
      buffer: canvas.buffer,
      format,
      offset: (first * SIZE + offset) * 4,
      stride: SIZE * 4,
      instance: true,
    })
    this.geometry = new Geometry({
      topology: 'triangle-strip',
      attributes: {
        aCorner: { buffer: new Float32Array([0, 0, 1, 0, 0, 1, 1, 1]), format: 'float32x2' },
        aPlace: at(0, 'float32x4'),
        aPart: at(4, 'float32x4'),
        aColour: at(8, 'unorm8x4'),
        aManner: at(9, 'unorm8x4'),
      },
    })
    const slots = Array.from({ length: images }, (_, slot) => slot)
    this.images = slots.map(() => undefined)
    this.shader = new Shader({
      glProgram: GlProgram.from({ vertex, fragment: fragment(slots) }),
      resources: {
        view: canvas.view,
        ...Object.fromEntries(slots.map((slot) => [`uImage${slot}`, Texture.EMPTY.source])),
      },
    })
    canvas.container.addChild(new Mesh({ geometry: this.geometry, shader: this.shader }))
  }

  load(image: Image, bitmap: ImageBitmap) {
    const slot = this.images.indexOf(undefined)
    if (slot < 0) throw new Error('Too many images at the same time')
    const source = new ImageSource({
      resource: bitmap,
      alphaMode: 'premultiplied-alpha',
      autoGenerateMipmaps: this.images.length > 1, // a backdrop is never shown much smaller
      mipmapFilter: 'linear',
    })
    this.images[slot] = source
    this.shader.resources[`uImage${slot}`] = source
    image.slot = slot
    image.width = bitmap.width
    image.height = bitmap.height
  }

  drop(image: Image) {
    this.shader.resources[`uImage${image.slot}`] = Texture.EMPTY.source
    const source = this.images[image.slot]
    source?.destroy()
    ;(source?.resource as ImageBitmap | undefined)?.close()
    this.images[image.slot] = undefined
    image.slot = -1
  }

  /** A negative width or height mirrors the part. */
  put({ image, fromX, fromY, toX, toY }: Part, x: number, y: number, width: number, height: number) {
    if (image.slot < 0 || this.count === this.most) return
    const { tint, zoom } = this
    const { numbers, colours } = this.canvas
    const at = (this.first + this.count++) * SIZE
    numbers[at] = x * zoom + this.x
    numbers[at + 1] = y * zoom + this.y
    numbers[at + 2] = width * zoom
    numbers[at + 3] = height * zoom
    numbers[at + 4] = fromX / image.width
    numbers[at + 5] = fromY / image.height
    numbers[at + 6] = toX / image.width
    numbers[at + 7] = toY / image.height
    colours[at + 8] = (this.opacity << 24) | ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16)
    colours[at + 9] = image.slot | (this.glow << 8) | ((this.turn & 255) << 16)
  }

  /** Ends the frame; tells where its rectangles end among all. */
  finish(): number {
    const { first, count } = this
    this.geometry.instanceCount = count
    this.count = 0
    return first + count
  }
}

/** Puts many frames around the same origin. */
export function putFrames(brush: Brush, frames: readonly Frame[], x: number, y: number) {
  for (const frame of frames) brush.put(frame, x + frame.left, y + frame.top, frame.width, frame.height)
}

/** Puts a frame of a picture around its origin. */
export function putFrame(brush: Brush, frame: Frame | undefined, x: number, y: number, wide: number, high: number) {
  if (frame) brush.put(frame, x + frame.left * wide, y + frame.top * high, frame.width * wide, frame.height * high)
}

export class Canvas {
  readonly container = new Container()
  readonly view = new UniformGroup({ uView: { value: new Float32Array(4), type: 'vec4<f32>' } })
  readonly numbers = new Float32Array(MOST * SIZE)
  readonly colours = new Uint32Array(this.numbers.buffer)
  readonly buffer = new Buffer({ data: this.numbers, usage: BufferUsage.VERTEX | BufferUsage.COPY_DST })
  private readonly renderer: WebGLRenderer
  private readonly brushes: Brush[] = []
  private taken = 0

  constructor(renderer: WebGLRenderer) {
    this.renderer = renderer
  }

  /** A brush for so many images and rectangles. It paints over those before. */
  addBrush(images: number, most = MOST - this.taken): Brush {
    const brush = new Brush(this, this.taken, most, images)
    this.taken += most
    this.brushes.push(brush)
    return brush
  }

  /** Shows a view of this size with the game's 1280 in its middle, with so many pixels for each of the game's. */
  resize(sharpness: number, width: number, height: number) {
    this.renderer.resize(Math.round(width * sharpness), Math.round(height * sharpness))
    this.view.uniforms.uView.set([2 / width, -2 / height, -1280 / width, 1])
    this.view.update()
  }

  paint() {
    let end = 0
    for (const brush of this.brushes) end = brush.finish()
    this.buffer.update(end * SIZE * 4)
    this.renderer.render(this.container)
  }
}

export async function openCanvas(canvas: HTMLCanvasElement): Promise<Canvas> {
  const renderer = new WebGLRenderer()
  await renderer.init({ canvas, backgroundColor: 0x12394d, skipExtensionImports: true })
  return new Canvas(renderer)
}
