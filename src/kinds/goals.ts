// Ways out of a level, doors inside it, and the switch.
import { defineKind } from '../engine/kind.ts'
import { loop, stretched, thing, Z } from './shape.ts'

export const ENTER = defineKind(
  'ENTER',
  thing([-30, -70, 30, 95], Z.goal, { role: 'goal', stands: true, animations: loop(4, 0.16) }),
)
export const portal = defineKind(
  'portal',
  thing([-26, -45, 26, 62], Z.goal, { role: 'goal', stands: true, animations: loop(6, 0.1) }),
)
export const button = defineKind(
  'button',
  thing([-34, -30, 34, 0], Z.goal, { role: 'treasure', stands: true, animations: loop(4, 0.2) }),
)

/** A dark archway. All archways of a level lead to its `gobackground`. */
export const enterbackground = defineKind(
  'enterbackground',
  thing([-41, -50, 41, 75], Z.goal, { needs: 'exit', stands: true }),
)
/** The unseen place to which the archways lead. */
export const gobackground = defineKind('gobackground', thing([-8, -8, 8, 8], Z.near, { picture: '' }))

/** The dark over a whole scene, until the switch is pressed. Things that shine in it need a higher Z order. */
export const blacklight = defineKind('blacklight', stretched(85))
