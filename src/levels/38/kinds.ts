import { defineKind } from '../../engine/kind.ts'
import { thing, Z } from '../../kinds/shape.ts'

/** Prison bars; hidden ground is what holds. */
export const jail = defineKind('jail', thing([-60, -80, 60, 80], Z.near, { stands: true }))
