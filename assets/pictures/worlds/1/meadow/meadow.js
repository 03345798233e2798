// The scenery of the first level. It has a sheet of its own, so that a new player waits for no other.
import { pictures as places } from '../places/landmarks.js'

const { frames, ...scenery } = places.scenery
const standing = ['stump', 'mushrooms', 'boulder', 'basket']

export const pictures = { meadow: { ...scenery, frames: Object.fromEntries(standing.map((name) => [name, frames[name]])) } }
