// Reads a scene's layout: a picture of characters between bars, and lines for what a grid can't say.
//
//   # a comment
//   Ammo 5                                  a value; others are width and height, if they aren't those of the picture
//   |..o..o.....<..s..>..|                  the picture; every character is 40 px wide and high
//   |####################|
//   w = water top=16                        gives a letter a meaning: water that begins 16 px below the cells' top
//   R = ROPE width=14, Ladder width=62      a letter for two things at once, both in the middle of its cells
//   Fly 1200,380                            a thing, with the place on which it stands or that of its middle
//   Fly 1200,380 left                       it goes to the left first; with "still" it stays where it is
//   Coin 5220,430 5300,410 5380,430         several things of a kind
//   scenery 540,640 cairn                   the name of a drawing, for kinds with several
//   GoLeft 1400,560 40x80                   a stretched thing, with its left upper corner and its size
//   layer Menu                              the things in all lines below lie on this layer
import { type Kind, kindNamed } from './kind.ts'
import { fitBox, type LayerName, type Thing } from './thing.ts'
import type { World } from './world.ts'

const CELL = 40

const VALUES = ['width', 'height', 'Ammo'] as const

const always = () => true
const isAnimated = ({ animations }: Kind) => animations !== undefined
/** The numbers that a layout can set, each with a test for the kinds that have it. */
const NUMBERS: Record<string, (kind: Kind) => boolean> = {
  animation: isAnimated,
  frame: isAnimated,
  animationSpeed: isAnimated,
  z: always,
  opacity: always,
  anchor: always,
  foot: always,
  scale: ({ stretched }) => !stretched,
  width: ({ role }) => role === 'life' || role === 'bossLife',
}
/** The words for how a patrol begins. They set both properties, because each kind's rules read only one of them. */
const WAYS: Record<string, Partial<Thing>> = {
  left: { GoingLeft: 1, MoveLeft: 1 },
  still: { GoingLeft: 2, MoveLeft: 2 },
}

export interface Placement {
  kind: Kind
  line: number
  /** The place on which it stands or that of its middle; for a stretched thing the left upper corner. */
  x: number
  y: number
  size?: readonly [number, number]
  layer: LayerName
  properties: Partial<Thing>
}

export interface Layout {
  file: string
  width: number
  height: number
  Ammo: number
  placements: Placement[]
}

/** What the characters of the picture mean. */
export type Legend = Record<string, Kind>

/** One of the things that a letter stands for. */
interface Part {
  kind: Kind
  properties: Partial<Thing>
  /** Pixels between the top of its cells and its own top. */
  top?: number
  /** Width in pixels, if it isn't that of its cells. */
  width?: number
}

type Fail = (message: string) => Error

const LAYERS: readonly string[] = ['Screen', 'Menu', 'Complete'] satisfies LayerName[]

export function readLayout(text: string, file: string, legend: Legend): Layout {
  const values: Partial<Record<(typeof VALUES)[number], number>> = {}
  const placements: Placement[] = []
  const rows: { text: string; line: number }[] = []
  const letters: Record<string, readonly Part[]> = {}
  for (const letter in legend) letters[letter] = [{ kind: legend[letter] as Kind, properties: {} }]
  let layer: LayerName = ''

  text.split('\n').forEach((whole, i) => {
    const line = i + 1
    const fail: Fail = (message) => new Error(`${file}:${line}: ${message}`)
    const row = /^\s*\|([^|]*)(\|?)\s*(#.*)?$/.exec(whole)
    if (row) {
      const [, text = '', end] = row
      if (!end || !text) throw fail('a row of the picture ends with "|"')
      const first = rows[0]?.text.length ?? text.length
      if (text.length !== first) throw fail(`this row is ${text.length} wide, the first one ${first}`)
      rows.push({ text, line })
      return
    }
    const words = whole.replace(/(^|\s)#(?! = ).*/, '').trim()
    if (!words) return
    const [name = '', second = '', ...more] = words.split(/\s+/)
    const value = VALUES.find((value) => value === name)
    if (second === '=') {
      if (name.length !== 1) throw fail(`a letter is one character, not "${name}"`)
      letters[name] = more
        .join(' ')
        .split(/, */)
        .map((part) => readPart(part.split(' '), fail))
    } else if (name === 'layer') {
      if (!LAYERS.includes(second)) throw fail(`there is no layer "${second}"`)
      layer = second as LayerName
    } else if (value) {
      if (!/^\d+$/.test(second)) throw fail(`${name} is a whole number, not "${second}"`)
      values[value] = Number(second)
    } else placements.push(...readThings(name, [second, ...more], fail).map((thing) => ({ ...thing, line, layer })))
  })
  placements.unshift(...readPicture(rows, letters, file))
  return {
    file,
    width: values.width ?? (rows[0]?.text.length ?? 32) * CELL,
    height: values.height ?? (rows.length * CELL || 720),
    Ammo: values.Ammo ?? 0,
    placements,
  }
}

function readKind(name: string, fail: Fail) {
  const kind = kindNamed(name)
  if (!kind) throw fail(`there is no kind "${name}"`)
  return kind
}

function readPart([name = '', ...words]: string[], fail: Fail): Part {
  const part: Part = { kind: readKind(name, fail), properties: {} }
  for (const word of words) {
    const [, key, value] = /^(top|width)=(\d+)$/.exec(word) ?? []
    if (key === 'width' && !part.kind.stretched) throw fail(`${name} has a width of its own`)
    if (key) part[key as 'top' | 'width'] = Number(value)
    else Object.assign(part.properties, readProperty(part.kind, word, fail))
  }
  return part
}

function readThings(name: string, words: string[], fail: Fail) {
  const kind = readKind(name, fail)
  const places: { x: number; y: number }[] = []
  let size: [number, number] | undefined
  const properties: Partial<Thing> = {}
  for (const word of words) {
    const [, x, y] = /^(-?[\d.]+),(-?[\d.]+)$/.exec(word) ?? []
    const [, width, height] = /^([\d.]+)x([\d.]+)$/.exec(word) ?? []
    if (x) places.push({ x: Number(x), y: Number(y) })
    else if (width) size = [Number(width), Number(height)]
    else if (!places.length) throw fail(`"${word}" is no place; write "x,y"`)
    else Object.assign(properties, readProperty(kind, word, fail))
  }
  if (kind.stretched && !size) throw fail(`${name} needs a size, as in "40x80"`)
  if (!kind.stretched && size) throw fail(`${name} has a size of its own`)
  return places.map((place) => ({ kind, ...place, properties, ...(size && { size }) }))
}

function readProperty(kind: Kind, word: string, fail: Fail): Partial<Thing> {
  const { character, stretched, name } = kind
  const [, key = '', value] = /^([a-z]\w*)(?:=(-?[\d.]+))?$/i.exec(word) ?? []
  if (!key) throw fail(`can't read "${word}"`)
  if (value) {
    if (!NUMBERS[key]?.(kind)) throw fail(`${name} has no "${key}"`)
    return key === 'scale' ? { scaleX: Number(value), scaleY: Number(value) } : { [key]: Number(value) }
  }
  if (word === 'hidden') return { visible: false }
  if (word === 'flip' && !stretched) return { flip: true }
  const way = character && !character.played && WAYS[word]
  return way || { drawing: word }
}

function readPicture(
  rows: { text: string; line: number }[],
  letters: Record<string, readonly Part[]>,
  file: string,
): Placement[] {
  const found: Placement[] = []
  const taken = new Set<string>()
  rows.forEach(({ text, line }, row) => {
    for (let column = 0; column < text.length; column++) {
      const letter = text[column] ?? ''
      if (letter === '.' || letter === ' ' || taken.has(`${column},${row}`)) continue
      const parts = letters[letter]
      if (!parts) throw new Error(`${file}:${line}: nothing is called "${letter}" (column ${column + 1})`)
      // a stretched thing takes the same letters to its right, and then all rows below that go on with the same letters
      let end = column + 1
      while (text[end] === letter && !taken.has(`${end},${row}`)) end++
      const span = letter.repeat(end - column)
      let below = row + 1
      while (rows[below]?.text.slice(column, end) === span) below++
      if (parts.some(({ kind }) => kind.stretched))
        for (let r = row; r < below; r++) for (let c = column; c < end; c++) taken.add(`${c},${r}`)

      for (const { kind, properties, top = 0, width = (end - column) * CELL } of parts) {
        const place = { kind, line, layer: '' as const, properties }
        if (kind.stretched) {
          const x = ((column + end) * CELL - width) / 2
          const size = [width, kind.thick ?? (below - row) * CELL - top] as const
          found.push({ ...place, x, y: row * CELL + top, size })
        } else {
          const y = (row + (kind.stands ? 1 : 0.5)) * CELL
          found.push({ ...place, x: (column + 0.5) * CELL, y: y + top })
        }
      }
    }
  })
  return found
}

/** Puts everything of a layout into a world. */
export function furnish(world: World, layout: Layout) {
  for (const { kind, x, y, size, layer, properties } of layout.placements) {
    const thing = world.create(kind, x, y)
    const [, top, , bottom] = thing.is.box
    Object.assign(thing, properties, { layer })
    if (size) {
      thing.width = size[0]
      thing.height = size[1]
      thing.x += size[0] / 2
      thing.y += size[1] / 2
    } else if (!layer) thing.y -= kind.stands ? bottom * thing.scaleY : ((top + bottom) / 2) * thing.scaleY
    thing.wasX = thing.x
    thing.wasY = thing.y
    thing.shown = thing.animation
    thing.clock = thing.is.animations?.[thing.animation]?.frames[thing.frame] ?? 0
    fitBox(thing)
  }
}
