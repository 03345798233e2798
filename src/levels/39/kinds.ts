import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** What is left of a bridge: it hangs from the height of the lost road. */
export const pier = defineKind('pier', thing([-40, -8, 40, 8], 0))
/** What is left where a violet fire went out. */
export const embers = defineKind(
  'embers',
  thing([-40, -16, 40, 0], Z.platform, { stands: true, animations: loop(5, 0.22) }),
)
/** Ash on a whole unseen floor. */
export const cinders = defineKind('cinders', stretched(Z.platform, { thick: 16, animations: loop(5, 0.22) }))
