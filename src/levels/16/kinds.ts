import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** The carousel that the horses have run away from: its drum, and columns. */
export const carousel = defineKind('carousel', thing([-40, -80, 40, 0], Z.far, { stands: true }))
