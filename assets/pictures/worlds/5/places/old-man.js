// An old player of the giants, carved over a hole in the rock. The river is his beard.
import { creeper, fresh, hanging, leaf, part } from '#kit/greenery.js'
import { circle, common, curve, figure, move, path, still, stroke } from '#kit/lib.js'

const stone = ['#FFEDB8', '#D6B277', '#A68A66', '#43403F']
const helmet = ['#F3E6B0', '#B9AE7E', '#8B8A6C', '#3B403D']
const both = (draw) => [draw(1), draw(-1)]

/** His face, asleep or with one eye on a player who has found the way. Origin in the middle of his mouth. */
function face(awake) {
  const head = curve([[-112, -120], [-118, -60], [-108, -8], [-84, 20, 'c'], [84, 20, 'c'], [108, -8], [118, -60], [112, -120], [0, -150]])
  const dome = curve([[-124, -122, 'c'], [-120, -176], [-84, -222], [-30, -242], [30, -242], [84, -222], [120, -176], [124, -122, 'c'], [0, -146]])
  const seams = stroke('M-66 -226Q-40 -186 -46 -136M66 -226Q40 -186 46 -136', helmet[2], 4) + stroke([-208, -188, -168, -150].flatMap((y, i) => both((s) => `M${s * (60 - i * 4)} ${y}l${s * 12} -6`)).join(''), helmet[2], 3.4)
  const brim = curve([[-138, -112], [-126, -130], [-60, -146], [0, -150], [60, -146], [126, -130], [138, -112], [128, -100], [64, -116], [0, -120], [-64, -116], [-128, -100]])
  const ear = (s) => part(curve([[s * 108, -92], [s * 134, -96], [s * 138, -62], [s * 122, -36], [s * 106, -44]]), stone, { on: stroke(`M${s * 116} -80q${s * 12} 8 ${s * 4} 28`, stone[2], 4) })
  const lid = (s) => part(curve([[s * 26, -62, 'c'], [s * 36, -84], [s * 58, -90], [s * 80, -80], [s * 88, -60, 'c'], [s * 58, -48]]), stone, { shade: 5, rim: 3 })
  const eye = part(circle(57, -68, 27, 21), ['#FFFFFF', '#FFF8DC', '#E4D6AE', stone[3]], { on: path(circle(48, -64, 10), stone[3]) + path(circle(44, -68, 3.4), '#FFFFFF') + path(common(circle(57, -68, 27, 21), 'M20 -100H100V-79L20 -82Z'), stone[2]) })
  const brow = (s) => part(curve([[s * 18, -92], [s * 52, -112], [s * 98, -98], [s * 104, -78, 'c'], [s * 66, -92], [s * 26, -80]]), fresh, { shade: 3 })
  const nose = part(curve([[-16, -96], [16, -96], [20, -50], [36, -22], [24, -2], [0, 2], [-24, -2], [-36, -22], [-20, -50]]), stone, { shade: 8, rim: 5 })
  const cracks = stroke('M-98 -34l14 10l-4 14M92 -28l-10 8l8 12M-74 -26q10 8 24 6M74 -26q-10 8 -24 6', stone[2], 3.4)
  return figure([
    both(ear), part(head, stone, { shade: 12, rim: 5, on: cracks }), lid(-1), awake ? eye : lid(1), both(brow), nose,
    part(dome, helmet, { shade: 12, rim: 6, on: seams }), part(brim, helmet, { shade: 5, rim: 4 }),
    hanging(-118, -190, 60, 40, 4), hanging(36, -238, 70, 26, 8), creeper([[112, -160], [122, -110], [112, -60], [120, -10]]),
  ])
}

/** His moustache, which hangs over the upper end of the waterfall. */
const moustache = figure(both((s) => [
  part(curve([[0, -14], [s * 34, -24], [s * 76, -10], [s * 112, 14], [s * 142, 12, 'c'], [s * 122, 44], [s * 84, 46], [s * 42, 26], [0, 12]]), leaf, { shade: 6, rim: 4, on: stroke(move('M20 -4Q56 0 90 24M30 10Q56 16 78 32', { sx: s, sy: 1 }), leaf[2], 3) }),
]))

export const pictures = {
  oldMan: { box: [-148, -256, 296, 284], frames: { '0.0': face(false), '1.0': face(true) } },
  moustache: { box: [-148, -32, 296, 84], frames: still(moustache) },
}
