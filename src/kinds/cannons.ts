// Cannons: the origin is the muzzle.
import { defineKind } from '../engine/kind.ts'
import { frames, thing, Z } from './shape.ts'

const firing = frames(0.12, 0.12, 0.3, 0.5, 0.5, 0.2, 0.2, 0.2)
export const cannon = defineKind(
  'cannon',
  thing([-6, -34, 100, 44], Z.foe, { role: 'foe', needs: 'solitude', stands: true, solid: 'all', animations: firing }),
)
const builtIn = thing([-6, -34, 70, 34], Z.scenery, { role: 'foe', needs: 'solitude', animations: firing })
export const cannon2 = defineKind('cannon2', builtIn)
export const cannon3 = defineKind('cannon3', builtIn)
export const cannon4 = defineKind('cannon4', builtIn)
export const cannon5 = defineKind('cannon5', builtIn)
export const cannonball = defineKind('cannonball', thing([-13, -13, 13, 13], Z.foe, { role: 'foe', shot: true }))
