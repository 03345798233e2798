// Reads a scene's layout: a picture of characters between bars, and lines for what a grid can't say.
//
//   # a comment
//   Ammo 5                                  a value
//   |..o..o.....<..s..>..|                  the picture; every character is 40 px wide and high
//   |####################|
//   Fly 1200,380 GoingLeft=1                a thing: where it stands, or its middle
//   GoLeft 1400,560 40x80                   what is stretched: its left upper corner and its size
//   layer Menu                              what follows lies on that layer
import { type Kind, kindNamed } from './kind.ts'
import { fitBox, type LayerName, type Thing } from './thing.ts'
import type { World } from './world.ts'

const CELL = 40

const VALUES = ['width', 'height', 'Ammo'] as const
const PROPERTIES = [
  'animation',
  'frame',
  'animationSpeed',
  'z',
  'opacity',
  'anchor',
  'foot',
  'width',
  'GoingLeft',
  'MoveLeft',
] as const satisfies readonly (keyof Thing)[]

export interface Placement {
  kind: Kind
  line: number
  /** Middle or standing place; for what is stretched the left upper corner. */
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
export type Legend = Record<string, Kind | undefined>

const LAYERS: readonly string[] = ['Screen', 'Menu', 'Complete'] satisfies LayerName[]

export function readLayout(text: string, file: string, legend: Legend): Layout {
  const values: Partial<Record<(typeof VALUES)[number], number>> = {}
  const placements: Placement[] = []
  const rows: { text: string; line: number }[] = []
  let layer: LayerName = ''

  text.split('\n').forEach((whole, i) => {
    const line = i + 1
    const fail = (message: string) => new Error(`${file}:${line}: ${message}`)
    const trimmed = whole.trim()
    if (!trimmed || trimmed.startsWith('#')) return
    if (trimmed.startsWith('|')) {
      if (!trimmed.endsWith('|') || trimmed.length < 3) throw fail('a row of the picture ends with "|"')
      rows.push({ text: trimmed.slice(1, -1), line })
      const first = rows[0]?.text.length
      if (trimmed.length - 2 !== first) throw fail(`this row is ${trimmed.length - 2} wide, the first one ${first}`)
      return
    }
    const [name = '', where = '', ...more] = trimmed.split(/\s+/)
    const value = VALUES.find((value) => value === name)
    if (name === 'layer') {
      if (!LAYERS.includes(where)) throw fail(`there is no layer "${where}"`)
      layer = where as LayerName
    } else if (value) {
      if (!/^\d+$/.test(where)) throw fail(`${name} is a whole number, not "${where}"`)
      values[value] = Number(where)
    } else placements.push({ ...readThing(name, where, more, fail), line, layer })
  })
  placements.unshift(...readPicture(rows, legend, file))
  return {
    file,
    width: values.width ?? (rows[0]?.text.length ?? 32) * CELL,
    height: values.height ?? (rows.length * CELL || 720),
    Ammo: values.Ammo ?? 0,
    placements,
  }
}

function readThing(name: string, where: string, more: string[], fail: (message: string) => Error) {
  const kind = kindNamed(name)
  if (!kind) throw fail(`there is no kind "${name}"`)
  const [x, y] = where.split(',').map(Number)
  if (x === undefined || y === undefined || Number.isNaN(x + y)) throw fail(`"${where}" is no place; write "x,y"`)
  let size: [number, number] | undefined
  const properties: Partial<Thing> = {}
  for (const word of more) {
    const sized = /^([\d.]+)x([\d.]+)$/.exec(word)
    const [key, value = ''] = word.split('=')
    const property = PROPERTIES.find((property) => property === key)
    if (sized) size = [Number(sized[1]), Number(sized[2])]
    else if (word === 'hidden') properties.visible = false
    else if (word === 'flip') properties.flip = true
    else if (key === 'scale' && Number(value)) properties.scaleX = properties.scaleY = Number(value)
    else if (property && value !== '' && !Number.isNaN(Number(value))) properties[property] = Number(value)
    else throw fail(`can't read "${word}"`)
  }
  if (kind.stretched && !size) throw fail(`${name} needs a size, as in "40x80"`)
  return { kind, x, y, properties, ...(size && { size }) }
}

function readPicture(rows: { text: string; line: number }[], legend: Legend, file: string): Placement[] {
  const found: Placement[] = []
  const taken = new Set<string>()
  rows.forEach(({ text, line }, row) => {
    for (let column = 0; column < text.length; column++) {
      const letter = text[column] ?? ''
      if (letter === '.' || letter === ' ' || taken.has(`${column},${row}`)) continue
      const kind = legend[letter]
      if (!kind) throw new Error(`${file}:${line}: nothing is called "${letter}" (column ${column + 1})`)
      const place = { kind, line, layer: '' as const, properties: {} }
      if (!kind.stretched) {
        const y = (row + (kind.stands ? 1 : 0.5)) * CELL
        found.push({ ...place, x: (column + 0.5) * CELL, y })
        continue
      }
      // as wide as the letter goes on, then as many rows down as are the same
      let end = column + 1
      while (text[end] === letter && !taken.has(`${end},${row}`)) end++
      const span = letter.repeat(end - column)
      let below = row + 1
      while (rows[below]?.text.slice(column, end) === span) below++
      for (let r = row; r < below; r++) for (let c = column; c < end; c++) taken.add(`${c},${r}`)
      const size = [(end - column) * CELL, kind.thick ?? (below - row) * CELL] as const
      found.push({ ...place, x: column * CELL, y: row * CELL, size })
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
