// The prison: the fortress stands over it.
import { dusk } from '#kit/dusk.js'
import { greenhouse } from '#kit/islands.js'

export const layers = dusk({ x: 960, y: 310, size: 1.04, haze: 0.14 }, [[452, 212, 72, 92, greenhouse, 0.8, '#FBE3D2']], '#BDB0E6')
