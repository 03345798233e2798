// A sheep that sleeps until the player comes past. Origin at the foot.
import { figure } from '#kit/lib.js'
import { sheep } from '#kit/wayside.js'

const frames = { '0.0': figure(sheep(false)), '1.0': figure(sheep(true, 10)), '1.1': figure(sheep(true, 4)) }

export const pictures = { dozer: { box: [-76, -78, 136, 82], frames } }
