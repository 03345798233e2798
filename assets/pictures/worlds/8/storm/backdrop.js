// The weather works: the fortress has turned its head.
import { dusk } from '#kit/dusk.js'
import { ring, volcano } from '#kit/islands.js'

export const layers = dusk({ x: 820, y: 336, size: 0.78, haze: 0.18 }, [[424, 262, 70, 84, volcano, 0.78, '#FFB696'], [1160, 380, 92, 120, ring, 1.1]], '#9ABCEC')
