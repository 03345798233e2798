// The quenching pools: the same hall, but here the smith stands close by, behind the king's basin.
import { layers as hall, smithy } from '../backdrop.js'

export const layers = hall.with(2, { ...hall[2], svg: smithy(false) })
