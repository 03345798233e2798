// The floating islands: the fortress is a shape on the horizon.
import { dusk } from '#kit/dusk.js'
import { lighthouse, peak, wheel } from '#kit/islands.js'

export const layers = dusk({ x: 960, y: 356, size: 0.6, haze: 0.22 }, [[300, 396, 104, 136, peak, 1.2], [476, 236, 50, 60, lighthouse, 0.56, '#FFF1D0'], [984, 214, 62, 80, wheel, 0.68, '#FFF1D0']])
