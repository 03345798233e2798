import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

const onStage = (z: number, more = {}) => thing([-20, -20, 20, 0], z, { stands: true, ...more })

/** What is seen of a way back to the first scene, and of where it ends. */
export const trapdoor = defineKind('trapdoor', onStage(Z.goal, { animations: loop(6, 0.12) }))
export const limelight = defineKind('limelight', onStage(Z.far + 1))
/** By its frame: 0 curtain, 1 waves, 2 boat, 3 cloud on threads, 4 and 5 bills: down, up. */
export const setPiece = defineKind('setPiece', onStage(Z.far + 2))
/** Scenery with an unseen ledge on its back. By its frame: 0 dragon's head, 1 trunk, 2 tail, 3 cloud, 4 crane. */
export const carrier = defineKind('carrier', onStage(Z.ground - 1))
/** In the stalls, before the ground. By its frame: bear, rabbit, cat, nightcap, owl. */
export const audience = defineKind('audience', onStage(Z.ground + 1))
