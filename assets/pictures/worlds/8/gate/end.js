// Where the land before the gate ends: burnt rock under ash.
import { petrol } from '#kit/steel.js'
import { held } from '../end.js'

const line = '#1E1A28'
export const pictures = {
  gateEnd: held(['#B7A6AC', '#5B545F', '#42404D', line], ['#948488', '#4B4856', '#33313E', line], ['#F4EAE8', '#B5A6AC', '#83758A', '#2A2236'], petrol),
}
