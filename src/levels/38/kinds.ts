import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** Prison bars. Invisible ground stands in the same place, because bars aren't solid. */
export const jail = defineKind('jail', thing([-110, -230, 110, 0], Z.near, { stands: true }))
/** The same bars once more, hidden until the switch opens them: then they are pulled up on their chain. */
export const lifted = defineKind('lifted', { ...jail, picture: 'jail' })

/** Cells of other prisoners. The gangway lies on them. */
export const cells = defineKind('cells', thing([-136, -320, 136, 0], Z.far, { stands: true }))
/** A cell with a prisoner who watches. In the second animation he cheers. */
export const neighbour = defineKind(
  'neighbour',
  thing([-136, -320, 136, 0], Z.far, { stands: true, animations: [...loop(1, 1), ...loop(2, 0.24)] }),
)

/** A frame at the picture's side, which shows where the friend is when he is out of the picture. */
export const friendAhead = defineKind('friendAhead', thing([-10, -10, 10, 10], Z.near, { picture: 'friendBeside' }))
