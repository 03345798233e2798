// What the characters of a layout's picture mean: each kind knows its own.
import { allKinds } from '../engine/kind.ts'
import type { Legend } from '../engine/layout.ts'
import '../kinds/index.ts'

export const legend: Legend = {}
for (const kind of allKinds()) {
  const { letter } = kind
  if (!letter) continue
  if (legend[letter]) throw new Error(`${legend[letter].name} and ${kind.name} have the same letter`)
  legend[letter] = kind
}
