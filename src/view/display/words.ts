// Numbers on the screen, from pictures of their characters.
import { type Brush, putFrame } from '../graphics/brush.ts'
import type { Gallery } from '../graphics/gallery.ts'

/** The width of a space, in pixels. */
const SPACE = 7

export function putWords(brush: Brush, gallery: Gallery, text: string, x: number, y: number) {
  let at = x
  for (let i = 0; i < text.length; i++) {
    const picture = gallery.glyph(text.charCodeAt(i))
    putFrame(brush, picture?.frames[0]?.[0], at, y, 1, 1)
    at += picture ? picture.box[2] - picture.box[0] : SPACE
  }
}
