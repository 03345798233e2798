// Where the islands end in the storm: cloud has settled on them.
import { steel } from '#kit/steel.js'
import { held } from '../end.js'

const line = '#1D2C40'
export const pictures = {
  stormEnd: held(['#B7CCD8', '#627D8F', '#425B6E', line], ['#98B0BF', '#52697B', '#384F62', line], ['#FFFFFF', '#E9E7F0', '#AFB5D0', '#46517A'], steel),
}
