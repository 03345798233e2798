// The display's figures, one picture a character, so that a running count needs no font. Origin at the left end of the baseline.
import { path, still } from '#kit/lib.js'
import { cream } from '#kit/signs.js'
import { widthOf, words } from '#kit/text.js'

const size = 31

export const pictures = Object.fromEntries(
  [...'0123456789x.'].map((character) => [
    `digit${character}`,
    { box: [0, -28, widthOf(character, size), 36], frames: still(path(words(character, 0, 0, size), cream)) },
  ]),
)
