// The same hill, after the chaser has been there: bites as large as streets, still hot, and a clock tower without a foot.
import { common, curve, dice, minus, stroke, union } from '#kit/lib.js'
import { layers as city, hill, middle, outline } from '../backdrop.js'

/** A bite: a round hole, with a dent from each tooth. */
function bite(x, y, r, seed) {
  const random = dice(seed)
  const teeth = 9
  return curve(Array.from({ length: teeth * 2 }, (_, i) => {
    const a = (i / (teeth * 2)) * Math.PI * 2
    const l = r * (i % 2 ? 1.04 : 0.86) * random(0.97, 1.03)
    return [x + Math.cos(a) * l, y + Math.sin(a) * l, ...(i % 2 ? [] : ['c'])]
  }))
}

/** Up to here the hill's top has come loose. */
const BREAK = 276
function bitten(x) {
  const holes = union(bite(x + 262, 322, 78, 8), bite(x + 350, 284, 56, 5))
  const id = Math.round(x)
  const [left, all] = [x - 700, `M${x - 700} 0h1700v720H${x - 700}Z`]
  const defs =
    `<clipPath id="whole${id}"><path d="${minus(`M${left} ${BREAK}h1700v${720 - BREAK}H${left}Z`, holes)}"/></clipPath>` +
    `<clipPath id="loose${id}"><path d="${minus(common(all, `M${left} 0h1700v${BREAK}H${left}Z`), holes)}"/></clipPath>`
  const hot = common(outline(x), holes)
  const rim = [[13, '#E0607A', 0.4], [6, '#FFB23E', 0.9]].map(([wide, colour, strength]) => stroke(hot, colour, wide, `opacity="${strength}"`)).join('')
  const town = hill(x) + rim
  return `<defs>${defs}</defs><g clip-path="url(#whole${id})">${town}</g><g transform="rotate(14 ${x + 330} ${BREAK}) translate(10 -8)"><g clip-path="url(#loose${id})">${town}</g></g>`
}

export const layers = city.with(2, { ...city[2], svg: middle(bitten) })
