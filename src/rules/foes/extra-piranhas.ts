// Three more plants. In the first world they are shut: balls remove them, nothing else happens.
import { piranha3, piranha4, piranha5 } from '../../kinds/index.ts'
import { destroys } from '../player/shot-hits.ts'

export const shotHitsPiranha3 = destroys(piranha3)
export const shotHitsPiranha4 = destroys(piranha4)
export const shotHitsPiranha5 = destroys(piranha5)
