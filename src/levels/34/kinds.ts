import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** The wall behind a pool: without one the city would shine through the earth. */
export const basin = defineKind('basin', stretched(0))
/** A star of glass. Its second animation is lit. */
export const starlamp = defineKind(
  'starlamp',
  thing([-20, -20, 20, 20], Z.goal, { animations: [...loop(1, 1), ...loop(2, 0.5)] }),
)
