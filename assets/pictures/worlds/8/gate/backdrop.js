// The last gate: nothing but the fortress.
import { dusk } from '#kit/dusk.js'
import { towers } from '#kit/islands.js'

export const layers = dusk({ x: 1040, y: 372, size: 1.5, haze: 0.06, speed: 0.05 }, [[392, 236, 78, 100, towers, 0.86, '#FFF0CF']], '#8290C4', '#F58C6A')
