// Where the prison ends.
import { steel } from '#kit/steel.js'
import { held } from '../end.js'

const line = '#26213A'
export const pictures = {
  prisonEnd: held(['#BDB3CC', '#6C6682', '#4A4560', line], ['#A096B4', '#5C5874', '#413D57', line], ['#F3E9F2', '#B9AEC6', '#8A809F', '#2E2744'], steel),
}
