// Words as shapes, in the display font (package @fontsource/lilita-one).
import { readFileSync } from 'node:fs'
import * as ot from 'opentype.js'

const parse = ot.parse ?? ot.default.parse
const file = readFileSync(new URL('../../../node_modules/@fontsource/lilita-one/files/lilita-one-latin-400-normal.woff', import.meta.url))
const font = parse(file.buffer.slice(file.byteOffset, file.byteOffset + file.byteLength))

export const words = (text, x, y, size, { anchor = 'start', spacing = 0 } = {}) => {
  const width = font.getAdvanceWidth(text, size, { letterSpacing: spacing })
  const from = anchor === 'end' ? x - width : anchor === 'middle' ? x - width / 2 : x
  return font.getPath(text, from, y, size, { letterSpacing: spacing }).toPathData(2)
}

export const widthOf = (text, size) => font.getAdvanceWidth(text, size)
