// Numbers on the screen, from pictures of their characters.
import type { Brush } from './brush.ts'
import type { Gallery } from './gallery.ts'

const SPACE = 7

export function putWords(brush: Brush, gallery: Gallery, text: string, x: number, y: number) {
  let at = x
  for (let i = 0; i < text.length; i++) {
    const picture = gallery.glyph(text.charCodeAt(i))
    const frame = picture?.frames[0]?.[0]
    if (frame) brush.put(frame, at + frame.left, y + frame.top, frame.width, frame.height)
    at += picture ? picture.box[2] - picture.box[0] : SPACE
  }
}
