// The armoury: the same hall, and in it the giants' armour, still standing to attention. One of the helmets is missing.
import { svg, wrap } from '#kit/landscape.js'
import { circle, curve, limb, minus, move, path, soft } from '#kit/lib.js'
import { farStone, from, layers as hall, lit } from '../backdrop.js'
import { box } from '../forge.js'

const helmet = curve([[-44, -352, 'c'], [-50, -392], [-34, -430], [0, -444], [34, -430], [50, -392], [44, -352, 'c'], [16, -340], [0, -326, 'c'], [-16, -340]])
const slit = soft([[-32, -396], [-6, -388], [-6, -380], [-32, -386]], 2) + soft([[32, -396], [6, -388], [6, -380], [32, -386]], 2)
const horn = (side) => limb([[side * 40, -404], [side * 82, -412], [side * 98, -446], [side * 92, -482]], [26, 24, 15, 2], 10)
const crest = curve([[-8, -436, 'c'], [-20, -474], [4, -500], [44, -498], [74, -470], [84, -428, 'c'], [60, -452], [34, -458], [12, -436, 'c']])
/** A hut in the place of a head: people have moved in. */
const hut = soft([[-24, -338], [-24, -372], [-34, -370], [0, -402], [34, -370], [24, -372], [24, -338]], 2) + box(12, -404, 20, -380, 1)
const windows = box(-14, -366, -5, -354, 1) + box(5, -366, 14, -354, 1)

const heads = {
  horned: { parts: [horn(-1), horn(1), helmet], light: slit },
  crested: { parts: [crest, helmet], light: slit },
  gone: { parts: [hut], light: windows },
}

/** A suit of armour that leans on its sword. Its feet stand in the melt. */
function armour(x, y, s, { parts, light }) {
  const skirt = curve([[-66, -206, 'c'], [66, -206, 'c'], [84, -140], [104, -74, 'c'], [58, -62], [0, -56], [-58, -62], [-104, -74, 'c'], [-84, -140]])
  const leg = (side) => curve([[side * 14, -90, 'c'], [side * 74, -90, 'c'], [side * 66, -40], [side * 76, 30, 'c'], [side * 10, 30, 'c'], [side * 20, -40]])
  const chest = curve([[-88, -334, 'c'], [-40, -350], [40, -350], [88, -334, 'c'], [92, -280], [68, -200, 'c'], [0, -190], [-68, -200, 'c'], [-92, -280]])
  const arm = (side) => limb([[side * 104, -300], [side * 102, -252], [side * 62, -226], [side * 14, -230]], [46, 44, 38, 30], 10)
  const shoulder = (side) => curve([[side * 64, -340, 'c'], [side * 104, -366], [side * 146, -338], [side * 150, -284, 'c'], [side * 112, -296], [side * 72, -290, 'c']])
  const blade = soft([[-15, -186], [15, -186], [13, 10], [0, 34], [-13, 10]], 2)
  const guard = box(-62, -196, 62, -180, 6)
  const grip = box(-8, -262, 8, -190, 4)
  const pommel = minus(circle(0, -270, 17), circle(0, -270, 6))
  const fists = soft([[-26, -250], [26, -250], [26, -206], [-26, -206]], 14)
  const here = (d) => move(d, { x, y, s })
  const iron = (list, reach) => list.map((d) => path(here(d), 'url(#stone)') + lit(here(d), reach)).join('')
  return (
    iron([...parts, leg(-1), leg(1), skirt, chest, arm(-1), arm(1), shoulder(-1), shoulder(1)], 6) +
    iron([blade, guard, grip, pommel, fists], 4) + path(here(blade + guard), '#FFE3C0', 'opacity=".28"') +
    path(here(light), '#FFE9C0') + path(circle(x, y + 6, 150 * s, 11), '#FFF3D6', 'opacity=".8"')
  )
}

const ranks = [[190, 566, 0.94, heads.horned], [610, 560, 0.86, heads.gone], [1030, 566, 0.96, heads.crested]]
const guards = svg(ranks.map(([x, y, s, head]) => wrap(x, 170, (at) => armour(at, y, s, head))).join(''), farStone + from)

export const layers = hall.with(2, { ...hall[2], svg: guards })
