// Paints rectangles cut from images: a frame is one list of them, and one call to the graphics card.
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

/** Images that can be in use at the same time: what every WebGL 2 offers. */
const SLOTS = 16
/** More than any view can hold. */
const MOST = 8192
/** Numbers for each rectangle. */
const SIZE = 10

const slots = Array.from({ length: SLOTS }, (_, slot) => slot)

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
  gl_Position = vec4((aPlace.xy + aCorner * aPlace.zw) * uView.xy + uView.zw, 0, 1);
  vPart = mix(aPart.xy, aPart.zw, aCorner);
  vColour = vec4(aColour.rgb * aColour.a, aColour.a);
  vSlot = int(aManner.x * 255.0 + 0.5);
  vGlow = aManner.y;
}`

const fragment = `#version 300 es
precision mediump float;
${slots.map((slot) => `uniform sampler2D uImage${slot};`).join('\n')}
in vec2 vPart;
in vec4 vColour;
in float vGlow;
flat in int vSlot;
out vec4 colour;
void main() {
  vec4 own;
  ${slots.map((slot) => `if (vSlot == ${slot}) own = texture(uImage${slot}, vPart);`).join('\n  else ')}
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

export class Brush {
  /** Everything is moved by this much. */
  x = 0
  y = 0
  tint = 0xffffff
  /** 0 to 255 */
  opacity = 255
  /** How much of it is plain white: 0 to 255. */
  glow = 0

  private count = 0
  private readonly numbers = new Float32Array(MOST * SIZE)
  private readonly colours = new Uint32Array(this.numbers.buffer)
  private readonly buffer = new Buffer({ data: this.numbers, usage: BufferUsage.VERTEX | BufferUsage.COPY_DST })
  private readonly geometry = new Geometry({
    topology: 'triangle-strip',
    attributes: {
      aCorner: { buffer: new Float32Array([0, 0, 1, 0, 0, 1, 1, 1]), format: 'float32x2' },
      aPlace: this.numbersAt(0, 'float32x4'),
      aPart: this.numbersAt(4, 'float32x4'),
      aColour: this.numbersAt(8, 'unorm8x4'),
      aManner: this.numbersAt(9, 'unorm8x4'),
    },
  })
  private readonly view = new UniformGroup({ uView: { value: new Float32Array(4), type: 'vec4<f32>' } })
  private readonly images: (ImageSource | undefined)[] = slots.map(() => undefined)
  private readonly shader = new Shader({
    glProgram: GlProgram.from({ vertex, fragment }),
    resources: { view: this.view, ...Object.fromEntries(slots.map((slot) => [`uImage${slot}`, Texture.EMPTY.source])) },
  })
  private readonly canvas = new Container()
  private readonly renderer: WebGLRenderer

  constructor(renderer: WebGLRenderer) {
    this.renderer = renderer
    this.canvas.addChild(new Mesh({ geometry: this.geometry, shader: this.shader }))
  }

  private numbersAt(offset: number, format: 'float32x4' | 'unorm8x4') {
    return { buffer: this.buffer, format, offset: offset * 4, stride: SIZE * 4, instance: true }
  }

  /** Shows a view of this size with the game's 1280 in its middle, with so many pixels for each of the game's. */
  resize(sharpness: number, width: number, height: number) {
    this.renderer.resize(Math.round(width * sharpness), Math.round(height * sharpness))
    this.view.uniforms.uView.set([2 / width, -2 / height, -1280 / width, 1])
    this.view.update()
  }

  load(image: Image, bitmap: ImageBitmap) {
    const slot = this.images.indexOf(undefined)
    if (slot < 0) throw new Error('Too many images at the same time')
    const source = new ImageSource({
      resource: bitmap,
      alphaMode: 'premultiplied-alpha',
      autoGenerateMipmaps: true,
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
    this.images[image.slot]?.destroy()
    this.images[image.slot] = undefined
    image.slot = -1
  }

  /** A negative width or height mirrors the part. */
  put({ image, fromX, fromY, toX, toY }: Part, x: number, y: number, width: number, height: number) {
    if (image.slot < 0 || this.count === MOST) return
    const { numbers, colours, tint } = this
    const at = this.count++ * SIZE
    numbers[at] = x + this.x
    numbers[at + 1] = y + this.y
    numbers[at + 2] = width
    numbers[at + 3] = height
    numbers[at + 4] = fromX / image.width
    numbers[at + 5] = fromY / image.height
    numbers[at + 6] = toX / image.width
    numbers[at + 7] = toY / image.height
    colours[at + 8] = (this.opacity << 24) | ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16)
    colours[at + 9] = image.slot | (this.glow << 8)
  }

  /** Shows what was put since the last time. */
  paint() {
    this.geometry.instanceCount = this.count
    this.buffer.update(this.count * SIZE * 4)
    this.renderer.render(this.canvas)
    this.count = 0
  }
}

export async function openBrush(canvas: HTMLCanvasElement): Promise<Brush> {
  const renderer = new WebGLRenderer()
  await renderer.init({ canvas, backgroundColor: 0x12394d, skipExtensionImports: true })
  return new Brush(renderer)
}
