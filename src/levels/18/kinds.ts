import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

const onStage = (z: number, more = {}) => thing([-20, -20, 20, 0], z, { stands: true, ...more })

/** The visible part of a way back to the first scene, and of its end. */
export const trapdoor = defineKind('trapdoor', onStage(Z.goal, { animations: loop(6, 0.12) }))
export const limelight = defineKind('limelight', onStage(Z.far + 1))
export const setPiece = defineKind('setPiece', onStage(Z.far + 2))
/** Scenery with an invisible ledge on its back. */
export const carrier = defineKind('carrier', onStage(Z.ground - 1))
/** Guests in the stalls, in front of the ground. */
export const audience = defineKind('audience', onStage(Z.ground + 1))
