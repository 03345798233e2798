// What bites in the rope jungle: the traps at the bottom of every pit, the hot water. And the still pools that don't.
import { jaws } from '#kit/danger.js'
import { circle, common, curve, edge, figure, frames, limb, move, path, soft, still, stroke } from '#kit/lib.js'

const maw = ['#FFC2A6', '#F2475C', '#B3224F', '#430D26']
const hide = ['#B9D98A', '#5D9A5E', '#38705A', '#12333A']
const night = ['#6E2340', '#541A36', '#45142E', '#2A0C20']

/** The bottom of a pit: leaves that are jaws, wide open. Seamless from side to side, 128 px. */
function traps(snap) {
  const spike = (x, y, r, l) => ({ d: move(soft([[-3.6, 2], [3.6, 2], [0.4, -l, 0.8]], 0.8), { x, y, r }), c: ['#FFFFFF', '#FFF1D2', '#E9B9A0', maw[3]], shade: 1.4, rim: 0 })
  /** A jaw that looks up: teeth all round, hot inside. */
  const jaw = (x, y, s, lean) => {
    const back = curve([[-30, 4, 'c'], [-27, -10], [-14, -18], [2, -20], [17, -17], [28, -9], [30, 4, 'c'], [0, 12]])
    const lip = curve([[-33, 1, 'c'], [-20, 9], [0, 12], [20, 9], [33, 1, 'c'], [30, 18], [16, 28], [0, 31], [-16, 28], [-30, 18]])
    const teeth = [[-26, -9, -38, 15], [-13, -17, -16, 17], [2, -19, 2, 18], [17, -15, 18, 17], [27, -7, 40, 15]].map((a) => spike(...a))
    const front = [[-28, 5, -30, 13], [-15, 10, -12, 14], [1, 12, 2, 15], [16, 10, 14, 14], [29, 4, 32, 13]].map((a) => spike(...a))
    const all = [teeth, { d: back, c: maw, shade: 0, rim: 0, on: path(curve([[-22, 4], [0, -10], [22, 4], [0, 12]]), maw[2]) + path(circle(-9, -8, 2.4, 1.8) + circle(7, -11, 2, 1.6) + circle(17, -4, 2.2, 1.6), maw[0]) }, front, { d: lip, c: hide, shade: 5, rim: 3, on: stroke('M-18 17q4 5 8 0M6 20q4 4 9 -1', hide[2], 2.4) }]
    return all.flat().map((part) => ({ ...part, d: move(part.d, { x, y, s, r: lean }), on: part.on && `<g transform="translate(${x} ${y}) rotate(${lean}) scale(${s})">${part.on}</g>` }))
  }
  const row = (list) => [-128, 0, 128].flatMap((dx) => list.map(([x, y, s, r]) => jaw(x + dx, y, s, r)))
  const vine = (points, w, tones) => {
    const all = [-128, 0, 128].flatMap((dx) => points.map(([x, y]) => [x + dx, y]))
    return { d: limb(all, all.map(() => w), 40), c: tones, shade: 4, rim: 2.4 }
  }
  const deep = [vine([[10, 92], [50, 100], [96, 90]], 13, night), vine([[6, 112], [62, 106], [100, 116]], 14, night)]
  return `<svg y="-18" width="128" height="146" viewBox="0 -18 128 146"><g transform="translate(0 -18)">${path('M0 56H128V128H0Z', night[3])}${figure(deep, { out: 2 })}${figure([row([[96, 42, 0.84, 6]]), vine([[14, 74], [58, 66], [98, 78]], 13, [hide[1], hide[2], '#2A5350', hide[3]]), row([[32, 47, 1.02, -5]]), vine([[0, 84], [42, 78], [90, 88]], 9, night)], { out: 2 })}</g>${jaws(snap, maw[1])}</svg>`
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

/** What lies under hot water, behind whoever swims there: without it the green of the jungle would cool its colour. */
function bed() {
  const weed = (x, h, r) => move(curve([[-5, 130, 'c'], [-9, 130 - h * 0.4], [-1, 130 - h * 0.72], [-4, 130 - h, 'c'], [6, 130 - h * 0.7], [1, 130 - h * 0.36], [8, 130, 'c']]), { x, r })
  const weeds = [[12, 60, 3], [38, 84, -4], [64, 52, 5], [92, 76, -2], [116, 46, 3]].map((a) => weed(...a)).join('')
  return `<svg width="128" height="128" viewBox="0 0 128 128">${path('M0 0H128V128H0Z', '#E2466C')}${path(weeds, '#CC3767')}</svg>`
}

const pool = { box: [0, 0, 128, 128], slice: [0, 126, 0, 0], fits: [0, 8, 128, 128] }
export const pictures = {
  killgground: { box: [0, -18, 128, 146], frames: frames([false, true], traps), slice: [0, 144, 0, 0], fits: [0, 0, 128, 128] },
  water: { ...pool, frames: frames([0, 1, 2, 3], water(hot, true)) },
  hellbackground: { box: [0, 0, 128, 128], slice: [0, 0, 0, 126], frames: still(bed()) },
  stillWater: { ...pool, frames: frames([0, 1, 2, 3], water(cool, false)) },
}
