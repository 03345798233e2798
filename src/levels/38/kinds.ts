import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

/** Prison bars; hidden ground is what holds. */
export const jail = defineKind('jail', thing([-110, -230, 110, 0], Z.near, { stands: true }))
/** The same once more, unseen until they are open: it is pulled up on its chain. */
export const lifted = defineKind('lifted', { ...jail, picture: 'jail' })

/** Where the others sit. The gangway lies on them. */
export const cells = defineKind('cells', thing([-136, -320, 136, 0], Z.far, { stands: true }))
/** One of them watches. The second animation cheers. */
export const neighbour = defineKind(
  'neighbour',
  thing([-136, -320, 136, 0], Z.far, { stands: true, animations: [...loop(1, 1), ...loop(2, 0.24)] }),
)

/** Where the friend is, when he is out of the picture. */
export const friendAhead = defineKind('friendAhead', thing([-10, -10, 10, 10], Z.near, { picture: 'friendBeside' }))
