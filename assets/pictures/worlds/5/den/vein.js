// Where the slime's poison has eaten its way through the ground: a burrow, and what still runs in it.
import { circle, common, curve, edge, figure, move, path, stroke } from '#kit/lib.js'

const [W, H, END, OVER] = [128, 40, 20, 8]
const earth = ['#2C2240', '#1F162F', '#171024']
/** At rest, and lit up by a ball that has hit the slime. */
const calm = { low: '#8E1F6B', flow: '#D0308F', lit: '#FF6FBD', glint: '#FFC2EE' }
const bright = { low: '#FF5CB0', flow: '#FF9AD2', lit: '#FFE1F3', glint: '#FFFFFF' }

const all = (draw) => [-W, 0, W, 2 * W].map(draw).join('')

const LIP = 14
/** Lips of slime, wide open: what runs in there also flies out. */
const slime = ['#FFA6DC', '#E0489F', '#A3277C', '#33102F']
const upper = curve([[31, 8], [18, 5], [7, 1], [2, 8], [8, 16], [20, 17], [31, 14]])
const lips = [upper, move(upper, { y: 57, sy: -1 })].flatMap((lip) => [lip, move(lip, { x: W + 2 * END, sx: -1 })])

/** The dark burrow. It goes on behind the ground above and below. */
function burrow() {
  const mouth = curve([[18, -8, 'c'], [12, 8], [19, 17], [11, 28], [17, 38], [13, 60, 'c'], [W + 27, 60, 'c'], [W + 23, 38], [W + 29, 28], [W + 21, 17], [W + 28, 8], [W + 22, -8, 'c']])
  const pebbles = path(circle(44, 43, 9, 4) + circle(104, 44, 11, 5) + circle(74, 13, 10, 4), earth[0])
  return path(mouth, earth[1]) + path(common(mouth, `M0 ${OVER + 12}H${W + 40}V${OVER + 30}H0Z`), earth[2]) + pebbles + stroke(mouth, '#0F0A18', 3) + figure(lips.map((d) => ({ d, c: slime, shade: 3, rim: 2.4 })))
}

/** Where it leaves the ground, it bulges and drips. */
const ends = curve([[18, 4], [12, 20], [15, 34], [11, 44], [14, 50], [20, 47], [24, 42], [34, 44], [W + 6, 44], [W + 16, 42], [W + 20, 47], [W + 26, 50], [W + 29, 44], [W + 25, 34], [W + 28, 20], [W + 22, 4]])

/** A stream that runs to the left: a quarter of its length with each frame. */
const stream = (tones) => (i) => {
  const x0 = -i * (W / 4) + END
  const ribbon = (y, high, wave, at) => {
    const top = []
    const low = []
    for (let x = -W; x <= 2 * W; x += 16) {
      const swing = Math.sin(((x + at) / W) * 2 * Math.PI * 2) * wave
      top.push([x + x0, y - high + swing])
      low.unshift([x + x0, y + high + Math.sin(((x + at) / W) * 2 * Math.PI) * wave])
    }
    return common(curve([...top, ...low]), ends)
  }
  const broad = ribbon(OVER + 22, 12, 3, 0)
  const narrow = ribbon(OVER + 20, 5, 3.4, 40)
  const bubbles = path(common(all((x) => circle(x + x0 + 22, 19, 3) + circle(x + x0 + 74, 38, 3.6) + circle(x + x0 + 108, 22, 2.4)), ends), tones.glint)
  return `<svg width="${W + 2 * END}" height="${H + 2 * OVER}" viewBox="0 0 ${W + 2 * END} ${H + 2 * OVER}">${path(broad, tones.low) + path(edge(broad, 0, 3), tones.flow) + path(narrow, tones.flow) + path(edge(narrow, 0, 3.4), tones.lit) + bubbles}</svg>`
}

const shape = { box: [0, 0, W + 2 * END, H + 2 * OVER], slice: [END, 0, END, 0], fits: [END, OVER, END + W, OVER + H] }
const flow = [0, 1, 2, 3]
export const pictures = {
  burrow: { ...shape, slice: [END + LIP, 0, END + LIP, 0], frames: { '0.0': burrow() } },
  vein: { ...shape, frames: Object.fromEntries([calm, bright].flatMap((tones, k) => flow.map((i) => [`${k}.${i}`, stream(tones)(i)]))) },
}
