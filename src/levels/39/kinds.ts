import { defineKind } from '../../engine/kind.ts'
import { thing } from '../../kinds/shape.ts'

/** What is left of a bridge: it hangs from the height of the lost road. */
export const pier = defineKind('pier', thing([-40, -8, 40, 8], 0))
