// The canvas and its brushes. A brush paints rectangles cut from a few images: all of a frame in one go.
import { type Move, pack } from './pack.ts'

/** Room for so many rectangles, more than any view can hold, and the numbers for each. */
const MOST = 8192
const SIZE = 10
/** The game's 1280 px lie in the middle of every view. */
const MIDDLE = 640

const vertex = `#version 300 es
uniform vec4 uView;
layout(location = 0) in vec4 aPlace;
layout(location = 1) in vec4 aPart;
layout(location = 2) in vec4 aColour;
layout(location = 3) in vec4 aManner;
out vec2 vPart;
out vec4 vColour;
out float vGlow;
flat out int vSlot;
void main() {
  vec2 aCorner = vec2(gl_VertexID & 1, gl_VertexID >> 1);
  vec2 place = aPlace.xy + aCorner * aPlace.zw;
  float turn = (aManner.z + aManner.w / 256.0) * 6.2586; // 255 of 256 parts
  if (turn > 0.0) {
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
const fragment = (slots: readonly number[]) => `#version 300 es
precision mediump float;
${slots.map((slot) => `uniform sampler2D uImage${slot};`).join('\n')}
in vec2 vPart;
in vec4 vColour;
in float vGlow;
flat in int vSlot;
out vec4 colour;
void main() {
  vec4 own;
  ${choice(slots)}
  colour = mix(own, vec4(own.a), vGlow) * vColour;
}`

/** Reads the image of the slot in as few questions as possible. */
function choice(slots: readonly number[]): string {
  const middle = slots.length >> 1
  if (!middle) return `own = texture(uImage${slots[0]}, vPart, -1.0);`
  return `if (vSlot < ${slots[middle]}) { ${choice(slots.slice(0, middle))} } else { ${choice(slots.slice(middle))} }`
}

/** Where an image lies on the graphics card, in the pixels of its file. Its slot is -1 as long as it isn't loaded. */
export interface Image {
  slot: number
  /** The size of all that lies in the slot. */
  width: number
  height: number
  /** How far it was moved to get there. */
  x: number
  y: number
}

export const noImage = (): Image => ({ slot: -1, width: 1, height: 1, x: 0, y: 0 })

/** Part of an image: two corners, in the pixels of its file. */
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
  /** All that it puts is enlarged by `zoom`, then moved by `x` and `y`. */
  zoom = 1
  x = 0
  y = 0
  tint = 0xffffff
  /** 0 to 255 */
  opacity = 255
  /** How much plain white covers a picture's own colours: 0 to 255. */
  glow = 0
  /** How far a picture is turned around its middle, clockwise: 256 is a whole turn. */
  turn = 0

  private readonly canvas: Canvas
  /** Its rectangles: where they begin among all, how many there are and how many there can be. */
  private readonly first: number
  private readonly most: number
  private count = 0
  private wasFull = false
  /** By slot, with their textures: an image, and the parts of it that lie there. */
  private readonly images: (readonly Image[])[]
  private readonly textures: (WebGLTexture | null)[]
  /** Its textures stay on places of their own on the graphics card: this is the first of them. */
  private readonly place: number
  private program: WebGLProgram | null = null
  private view: WebGLUniformLocation | null = null
  private array: WebGLVertexArrayObject | null = null

  constructor(canvas: Canvas, first: number, most: number, place: number, images: number) {
    this.canvas = canvas
    this.first = first
    this.most = most
    this.place = place
    this.images = Array(images).fill([])
    this.textures = Array(images).fill(null)
    this.begin()
  }

  /** Also after the graphics card has lost everything that it held: then all images have to be loaded again. */
  begin() {
    const { gl } = this.canvas
    const program = gl.createProgram() as WebGLProgram
    const slots = this.images.map((_, slot) => slot)
    for (const [type, source] of [
      [gl.VERTEX_SHADER, vertex],
      [gl.FRAGMENT_SHADER, fragment(slots)],
    ] as const) {
      const shader = gl.createShader(type) as WebGLShader
      gl.shaderSource(shader, source)
      gl.compileShader(shader)
      gl.attachShader(program, shader)
    }
    gl.linkProgram(program)
    gl.useProgram(program)
    for (const slot of slots) gl.uniform1i(gl.getUniformLocation(program, `uImage${slot}`), this.place + slot)
    this.program = program
    this.view = gl.getUniformLocation(program, 'uView')
    this.array = gl.createVertexArray()
    gl.bindVertexArray(this.array)
    gl.bindBuffer(gl.ARRAY_BUFFER, this.canvas.buffer)
    const at = this.first * SIZE * 4
    for (const [place, size, type, offset] of [
      [0, 4, gl.FLOAT, 0],
      [1, 4, gl.FLOAT, 16],
      [2, 4, gl.UNSIGNED_BYTE, 32],
      [3, 4, gl.UNSIGNED_BYTE, 36],
    ] as const) {
      gl.enableVertexAttribArray(place)
      gl.vertexAttribPointer(place, size, type, type !== gl.FLOAT, SIZE * 4, at + offset)
      gl.vertexAttribDivisor(place, 1)
    }
    for (const slot of slots) this.free(slot)
  }

  private upload(bitmap: ImageBitmap, slot: number, width: number, height: number, moves: readonly Move[]) {
    const { gl } = this.canvas
    const texture = gl.createTexture()
    gl.activeTexture(gl.TEXTURE0 + this.place + slot)
    gl.bindTexture(gl.TEXTURE_2D, texture)
    const mipmaps = this.images.length > 1 // a backdrop is never shown much smaller
    const levels = mipmaps ? 1 + Math.floor(Math.log2(Math.max(width, height))) : 1
    gl.texStorage2D(gl.TEXTURE_2D, levels, gl.RGBA8, width, height)
    for (const { fromX, fromY, x, y, width, height } of moves) {
      gl.pixelStorei(gl.UNPACK_SKIP_PIXELS, fromX)
      gl.pixelStorei(gl.UNPACK_SKIP_ROWS, fromY)
      gl.texSubImage2D(gl.TEXTURE_2D, 0, x, y, width, height, gl.RGBA, gl.UNSIGNED_BYTE, bitmap)
    }
    if (mipmaps) gl.generateMipmap(gl.TEXTURE_2D)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_MIN_FILTER, mipmaps ? gl.LINEAR_MIPMAP_LINEAR : gl.LINEAR)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_S, gl.CLAMP_TO_EDGE)
    gl.texParameteri(gl.TEXTURE_2D, gl.TEXTURE_WRAP_T, gl.CLAMP_TO_EDGE)
    return texture
  }

  /** Takes an image, or some parts of it, to the graphics card. It has `scale` pixels for each of its file's. */
  load(image: Image, bitmap: ImageBitmap, parts: readonly Part[] = [], scale = 1) {
    if (image.slot >= 0) this.drop(image)
    const slot = this.images.findIndex(({ length }) => !length)
    if (slot < 0) throw new Error('Too many images at the same time')
    const { width, height } = bitmap
    const whole = { width, height, moves: [{ image, fromX: 0, fromY: 0, x: 0, y: 0, width, height }] }
    const packed = parts.length ? pack(parts, scale, bitmap) : whole
    this.textures[slot] = this.upload(bitmap, slot, packed.width, packed.height, packed.moves)
    bitmap.close()
    const size = { slot, width: packed.width / scale, height: packed.height / scale }
    for (const { image, fromX, fromY, x, y } of packed.moves)
      Object.assign(image, size, { x: (x - fromX) / scale, y: (y - fromY) / scale })
    image.slot = slot
    this.images[slot] = [image, ...parts.map(({ image }) => image)]
  }

  drop({ slot }: Image) {
    this.canvas.gl.deleteTexture(this.textures[slot] ?? null)
    this.free(slot)
  }

  private free(slot: number) {
    for (const image of this.images[slot] ?? []) image.slot = -1
    this.images[slot] = []
    this.textures[slot] = null
  }

  /** A negative width or height mirrors the part. */
  put({ image, fromX, fromY, toX, toY }: Part, x: number, y: number, width: number, height: number) {
    if (image.slot < 0) return
    const { tint, zoom } = this
    const { numbers, colours, aside, height: below } = this.canvas
    const left = x * zoom + this.x
    const top = y * zoom + this.y
    const wide = width * zoom
    const high = height * zoom
    // a high level is much larger than what is seen of it
    const reach = (Math.abs(wide) + Math.abs(high)) / 2
    const fromMiddle = Math.abs(left + wide / 2 - MIDDLE)
    const middleY = top + high / 2
    if (fromMiddle - reach > aside || middleY + reach < 0 || middleY - reach > below) return
    if (this.count === this.most) {
      if (import.meta.env.DEV && !this.wasFull)
        console.warn(`A brush is full: what comes after ${this.most} pieces isn't seen`)
      this.wasFull = true
      return
    }
    const turn = this.turn * 256
    const at = (this.first + this.count++) * SIZE
    numbers[at] = left
    numbers[at + 1] = top
    numbers[at + 2] = wide
    numbers[at + 3] = high
    numbers[at + 4] = (fromX + image.x) / image.width
    numbers[at + 5] = (fromY + image.y) / image.height
    numbers[at + 6] = (toX + image.x) / image.width
    numbers[at + 7] = (toY + image.y) / image.height
    colours[at + 8] = (this.opacity << 24) | ((tint & 0xff) << 16) | (tint & 0xff00) | (tint >> 16)
    colours[at + 9] = image.slot | (this.glow << 8) | ((turn << 8) & 0xff0000) | (turn << 24)
  }

  /** Where its rectangles end among all. */
  get end() {
    return this.first + this.count
  }

  paint(view: Float32Array) {
    if (!this.count) return
    const { gl } = this.canvas
    gl.useProgram(this.program)
    gl.uniform4fv(this.view, view)
    gl.bindVertexArray(this.array)
    gl.drawArraysInstanced(gl.TRIANGLE_STRIP, 0, 4, this.count)
    this.count = 0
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
  readonly gl: WebGL2RenderingContext
  readonly numbers = new Float32Array(MOST * SIZE)
  readonly colours = new Uint32Array(this.numbers.buffer)
  buffer: WebGLBuffer | null = null
  /** How far the view reaches to either side of its middle, and how high it is. */
  aside = Infinity
  height = Infinity
  private readonly view = new Float32Array(4)
  private readonly brushes: Brush[] = []
  /** Rectangles and places for textures that have a brush. */
  private taken = 0
  private places = 0

  /** The browser had taken the graphics card away: images have to be loaded again. */
  onReturn = () => {}

  constructor(gl: WebGL2RenderingContext) {
    this.gl = gl
    this.begin()
    gl.canvas.addEventListener('webglcontextlost', (event) => event.preventDefault())
    gl.canvas.addEventListener('webglcontextrestored', () => {
      this.begin()
      this.onReturn()
    })
  }

  private begin() {
    const { gl } = this
    this.buffer = gl.createBuffer()
    gl.bindBuffer(gl.ARRAY_BUFFER, this.buffer)
    gl.bufferData(gl.ARRAY_BUFFER, this.numbers.byteLength, gl.DYNAMIC_DRAW)
    gl.pixelStorei(gl.UNPACK_PREMULTIPLY_ALPHA_WEBGL, true)
    gl.enable(gl.BLEND)
    gl.blendFunc(gl.ONE, gl.ONE_MINUS_SRC_ALPHA)
    gl.clearColor(0x12 / 255, 0x39 / 255, 0x4d / 255, 1)
    for (const brush of this.brushes) brush.begin()
  }

  /** A brush for so many images and rectangles. It paints over those before. */
  addBrush(images: number, most = MOST - this.taken): Brush {
    const brush = new Brush(this, this.taken, most, this.places, images)
    this.taken += most
    this.places += images
    this.brushes.push(brush)
    return brush
  }

  /** Shows a view of this size with the game's 1280 in its middle, with so many pixels for each of the game's. */
  resize(sharpness: number, width: number, height: number) {
    const { canvas } = this.gl
    canvas.width = Math.round(width * sharpness)
    canvas.height = Math.round(height * sharpness)
    this.aside = width / 2
    this.height = height
    this.view.set([2 / width, -2 / height, (-2 * MIDDLE) / width, 1])
  }

  paint() {
    const { gl } = this
    gl.viewport(0, 0, gl.canvas.width, gl.canvas.height)
    gl.clear(gl.COLOR_BUFFER_BIT)
    gl.bindBuffer(gl.ARRAY_BUFFER, this.buffer)
    gl.bufferSubData(gl.ARRAY_BUFFER, 0, this.numbers, 0, (this.brushes.at(-1)?.end ?? 0) * SIZE)
    for (const brush of this.brushes) brush.paint(this.view)
  }
}

export async function openCanvas(canvas: HTMLCanvasElement): Promise<Canvas> {
  const gl = canvas.getContext('webgl2', { alpha: false, antialias: false })
  if (!gl) throw new Error('This browser has no WebGL 2')
  return new Canvas(gl)
}
