import { defineKind } from '../../engine/kind.ts'
import { loop, stretched, thing, Z } from '../../kinds/shape.ts'

/** A pier of a broken bridge. Its origin is as high as the road was. */
export const pier = defineKind('pier', thing([-40, -8, 40, 8], 0))
/** The embers of a violet fire that went out. */
export const embers = defineKind(
  'embers',
  thing([-40, -16, 40, 0], Z.platform, { stands: true, animations: loop(5, 0.22) }),
)
/** Ash on an invisible floor, as long as the floor. */
export const cinders = defineKind('cinders', stretched(Z.platform, { thick: 16, animations: loop(5, 0.22) }))
