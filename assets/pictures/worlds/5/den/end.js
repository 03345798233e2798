// Where the mire ends: the same roots, and what shines on them in the dark.
import { thicket } from '../end.js'

const line = '#171530'
export const pictures = {
  mireEnd: thicket(['#B7A6D8', '#6F6196', '#4E4568', line], ['#8878AC', '#51476E', '#383251', line], ['#D6FBDD', '#54B5A4', '#2E7688', '#10263F']),
}
