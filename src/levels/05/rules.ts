// The castle's thorned slimes stop balls, but vanish when they fall into a pit.
import { flame, killgground, SlimeWalk2 } from '../../kinds/index.ts'
import { midgesBurn } from '../../rules/midges.ts'
import { stops } from '../../rules/player/shot-hits.ts'
import { vanishesAt } from '../../rules/vanishes.ts'

export const rules = [vanishesAt(SlimeWalk2, killgground), stops(SlimeWalk2), midgesBurn(flame)]
