// The hazards of the rope jungle: the bottom of pits, and hot water. And still pools, which do no harm.
import { pit } from '#kit/danger.js'
import { circle, common, curve, edge, figure, frames, limb, move, path, still, stroke } from '#kit/lib.js'

/** The bottom of a pit: roots over rotten leaves. */
function roots() {
  const tones = [['#8FB98C', '#5A8A70', '#3E6A60', '#12333A'], ['#3E6A60', '#2E5652', '#234646', '#12333A']]
  const root = (points, w, c) => {
    const all = [-128, 0, 128].flatMap((dx) => points.map(([x, y]) => [x + dx, y]))
    return { d: limb(all, all.map(() => w), 40), c, shade: 4, rim: 2.4 }
  }
  return path('M0 38H128V128H0Z', '#12333A') + figure([root([[10, 74], [50, 82], [96, 72]], 14, tones[1]), root([[6, 100], [62, 92], [100, 104]], 15, tones[1]), root([[20, 22], [64, 8], [104, 20]], 11, tones[0]), root([[0, 48], [42, 56], [90, 46]], 15, tones[0])], { out: 2 })
}

/** Water whose waves are teeth, and shadows in it. Four steps of 32 px, then the same again. */
const hot = { foam: '#FFF3DC', lit: '#FF9C86', base: '#FF6A66', low: '#E8486A', deep: '#C9336A', line: '#7A1840' }
const cool = { foam: '#F2FFF4', lit: '#A5E8D6', base: '#63CDBE', low: '#41B2AE', deep: '#2F97A0', line: '#1B5F75' }
function water(tones, bites) {
  const all = (draw) => [-128, 0, 128, 256].map(draw).join('')
  /** Crests that are about to break; still water only swells. */
  const wave = (y, high, at) => {
    const one = (x) => (bites ? [[x, y], [x + 14, y - high * 0.3], [x + 25, y - high, 'c'], [x + 27, y - high * 0.1]] : [[x, y], [x + 16, y - high * 0.5]])
    const points = []
    for (let x = -128; x < 288; x += 32) points.push(...one(x + at))
    return curve([...points, [300, y, 'c'], [300, 140, 'c'], [-140, 140, 'c'], [-140, y, 'c']])
  }
  const fish = (x, y, s) => path(move(curve([[-18, 0], [-8, -7], [6, -6], [14, -1], [23, -8, 'c'], [21, 1], [23, 9, 'c'], [13, 3], [4, 7], [-8, 7]]), { x, y, s }), tones.deep) + path(move('M-18 1L-6 1L-9 4L-11 1.4L-13 4L-15 1.2Z', { x, y, s }), tones.foam) + path(circle(x - 9 * s, y - 2.6 * s, 1.7 * s), tones.foam)
  return (i) => {
    const t = i * 8
    const top = wave(14, bites ? 11 : 6, -t)
    const body =
      path(top, tones.base) + path(edge(top, 0, 5), tones.foam) + path(common(top, wave(34, 7, t)), tones.low) + path(common(top, wave(66, 7, 10 - t)), tones.deep, 'opacity=".55"') +
      stroke(top, tones.line, 3) + all((dx) => path(circle(dx + 30, 50 - i * 3, 3) + circle(dx + 92, 40 - i * 4, 2.2) + circle(dx + 70, 78 - i * 3, 2.6), tones.lit)) +
      (bites ? all((dx) => fish(dx + 50 + [0, 4, 2, -3][i], 56 + (i % 2) * 2, 0.95) + fish(dx + 112 - [0, 3, 5, 1][i], 88 - (i % 2) * 2, 0.7)) : '')
    return `<svg width="128" height="128" viewBox="0 0 128 128">${body}</svg>`
  }
}

/** The ground under hot water, behind the player. Without it the green of the jungle would shine through the water. */
function bed() {
  const weed = (x, h, r) => move(curve([[-5, 130, 'c'], [-9, 130 - h * 0.4], [-1, 130 - h * 0.72], [-4, 130 - h, 'c'], [6, 130 - h * 0.7], [1, 130 - h * 0.36], [8, 130, 'c']]), { x, r })
  const weeds = [[12, 60, 3], [38, 84, -4], [64, 52, 5], [92, 76, -2], [116, 46, 3]].map((a) => weed(...a)).join('')
  return `<svg width="128" height="128" viewBox="0 0 128 128">${path('M0 0H128V128H0Z', '#E2466C')}${path(weeds, '#CC3767')}</svg>`
}

const pool = { box: [0, 0, 128, 128], slice: [0, 126, 0, 0], fits: [0, 8, 128, 128] }
export const pictures = {
  killgground: pit(roots()),
  water: { ...pool, frames: frames([0, 1, 2, 3], water(hot, true)) },
  hellbackground: { box: [0, 0, 128, 128], slice: [0, 0, 0, 126], frames: still(bed()) },
  stillWater: { ...pool, frames: frames([0, 1, 2, 3], water(cool, false)) },
}
