// The aqueduct above the boughs: one arch after the other, each pillar in the middle of its picture.
import { cord, creeper, fresh, hanging, lantern, leaf, part, plant, stone, timber, tuft } from '#kit/greenery.js'
import { circle, curve, figure, move, path, soft, stroke } from '#kit/lib.js'

const HALF = 140
// the arches go on beyond both sides, where the next picture takes over
const arch = `M${-HALF - 40} -148H${HALF + 40}V-126H${HALF}C88 -126 34 -104 28 -38L34 1H-34L-28 -38C-34 -104 -88 -126 ${-HALF} -126H${-HALF - 40}Z`
// the first pillar, and half an arch
const end = `M-34 -148H${HALF + 40}V-126H${HALF}C88 -126 34 -104 28 -38L34 1H-34Z`
const joints = 'M-31 -26H31M-28 -52H28M-34 -80H34M0 -80V-52M-14 -52V-26M52 -146L46 -104M-52 -146L-46 -104M92 -146L88 -120M-92 -146L-88 -120M0 -146V-80'
const stitch = [-16, 0, 16].map((x) => move('M-7 -4L0 3L7 -4', { x, y: -118 })).join('')

/** The tones of the arches. They are paler than the channel, because only the channel is solid. */
const far = ['#E0E2CB', '#C3CAB1', '#A9B4A1', '#8FA196']
const arcade = (d, more) => figure([part(d, far, { shade: 6, rim: 4, on: stroke(joints, far[2], 2.6) + stroke(stitch, far[3], 3) }), ...more])

/** A room in the pier, for the keeper of the water: a hammock, a round window, a shelf with jars. */
const wall = ['#C8B88E', '#AA9C78', '#968A6B', '#6F6753']
const room = () => [
  part('M-98 -152H98V2H-98Z', wall, { shade: 0, rim: 0, on: stroke('M-98 -120H98M-98 -86H98M-98 -52H98M-98 -18H98M-60 -152V-120M20 -152V-120M-24 -120V-86M70 -120V-86M-70 -86V-52M14 -86V-52M-30 -52V-18M56 -52V-18', wall[2], 2.6) }),
  part(circle(-34, -94, 29), stone, { shade: 4, on: path(circle(-34, -94, 20), '#FFF3B8') + path(curve([[-52, -86], [-40, -96], [-28, -88], [-16, -94], [-20, -80], [-34, -74], [-48, -79]]), '#B9DBA0') }),
  part(soft([[26, -74], [86, -74], [86, -67], [26, -67]], 2), timber, { shade: 2 }),
  [[38, 13, 18, leaf], [56, 10, 25, cord], [73, 12, 15, fresh]].map(([x, w, h, tones]) => part(soft([[x - w / 2, -74], [x - w / 2, -74 - h], [x + w / 2, -74 - h], [x + w / 2, -74]], 4), tones, { shade: 2, rim: 2 })),
  part(curve([[-94, -50, 'c'], [-56, -24], [-10, -50, 'c'], [-18, -28], [-54, -8], [-86, -28]]), cord, { shade: 4, on: stroke('M-84 -38Q-54 -8 -20 -38', cord[2], 2.4) }),
  lantern(8, -150, 18),
]

export const pictures = {
  aqueduct: {
    box: [-HALF, -150, HALF * 2, 154],
    frames: {
      arch: arcade(arch, [hanging(-96, -134, 60, 34, 4), tuft(-38), tuft(36, 0.8)]),
      overgrown: arcade(arch, [creeper([[30, -132], [22, -92], [30, -54], [20, -14]]), plant(-40, 2, 42, 5, 4), hanging(64, -132, 44, 24, 8)]),
      room: figure(room()),
      end: arcade(end, [hanging(40, -134, 60, 30, 6), tuft(-26)]),
    },
  },
}
