// Ways out, and what opens them.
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

/** A dark archway, and the unseen place to which all of a level lead. */
export const enterbackground = defineKind(
  'enterbackground',
  thing([-41, -50, 41, 75], Z.goal, { needs: 'exit', stands: true }),
)
export const gobackground = defineKind('gobackground', thing([-8, -8, 8, 8], Z.near, { picture: '' }))

/** The dark over a whole scene, until its switch is pressed. What should shine lies in front of it. */
export const blacklight = defineKind('blacklight', stretched(85))
