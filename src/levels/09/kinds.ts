// The hall burns every six seconds; under glass nothing happens.
import { defineKind } from '../../engine/kind.ts'
import { loop, thing, Z } from '../../kinds/shape.ts'

export const capsule = defineKind('capsule', thing([-90, -95, 90, 105], Z.near, { stands: true }))
/** A curtain of fire over the whole view. */
export const flamescreen = defineKind('flamescreen', thing([-640, -360, 640, 360], 85, { animations: loop(4, 0.08) }))
export const timefire = defineKind('timefire', thing([0, 0, 0, 0], 90))
export const firerealtime = defineKind('firerealtime', thing([0, 0, 0, 0], 100, { picture: '' }))
