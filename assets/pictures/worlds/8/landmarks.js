// Scenery that gives each of the floating islands a face: meadow, weather works, prison, gate, engine hall. Origin at the foot.
import { circle, curve, edge, figure, limb, minus, named, path, soft, stroke, turn, union } from '#kit/lib.js'
import { cloth, links, part, rod, rose, slate, steel, studs, timber } from '#kit/pale.js'

const glow = (x, y, r, tone = '#FFF1C8') => ({ svg: path(circle(x, y, r), tone, 'opacity=".26"') + path(circle(x, y, r * 0.64), tone, 'opacity=".4"') })
const lit = ['#FFFFFF', '#FFF1C6', '#F6D9A0', '#94785C']

const meadow = {
  // it looks at the fortress
  telescope: [
    rod(0, -52, -22, 1, 7), rod(0, -52, 22, 1, 7), rod(0, -52, 2, 1, 7), part(circle(0, -54, 8), slate, { shade: 2, rim: 2 }),
    turn([part(soft([[-34, -7], [0, -8], [0, 8], [-34, 7]], 2), steel), part(soft([[0, -11], [36, -12], [36, 12], [0, 11]], 2), steel), part(soft([[34, -15], [44, -15], [44, 15], [34, 15]], 3), rose), part(soft([[-42, -6], [-32, -7], [-32, 7], [-42, 6]], 2), rose, { shade: 2 })], { y: -64, r: -16 }),
  ],
  // where kites are wound up
  winch: [
    rod(-24, 1, -20, -46, 9), rod(24, 1, 20, -46, 9), part(soft([[-26, -42], [26, -42], [26, -18], [-26, -18]], 4), cloth, { shade: 6, on: stroke([-18, -10, -2, 6, 14, 22].map((x) => `M${x} -42l-4 24`).join(''), cloth[2], 3) }),
    part(circle(26, -30, 12), steel, { on: path(circle(26, -30, 4), steel[3]) }), rod(26, -30, 40, -44, 5, slate), part(circle(42, -46, 5), rose, { shade: 1, rim: 1 }),
  ],
  // what a girder rests on
  pier: [
    rod(-32, -52, 32, -6, 6, steel, { shade: 0, rim: 1.6 }), rod(32, -52, -32, -6, 6, steel, { shade: 0, rim: 1.6 }),
    [-34, 34].map((x) => part(soft([[x - 9, -62], [x + 9, -62], [x + 9, 1], [x - 9, 1]], 2), slate, { shade: 5 })),
  ],
  // an end of a pipe through a hill: the first cannon shoots into it
  pipe: [
    part(soft([[-28, -42], [4, -42], [4, -4], [-28, -4]], 3), steel, { shade: 9, on: studs([[-21, -35], [-21, -11]], 2) }),
    part(soft([[0, -46], [12, -46], [12, 0], [0, 0]], 3), steel, { shade: 6 }), { svg: path(circle(12, -23, 5, 19), '#1E2F40') },
  ],
}
const works = {
  // it waits for lightning
  rod: [
    part(soft([[-22, 1], [-16, -18], [16, -18], [22, 1]], 3), slate), rod(0, -16, 0, -156, 8, steel),
    [-40, -58, -76, -94].map((y) => part(circle(0, y, 19 + (y + 94) * 0.1, 6), rose, { shade: 2, rim: 2 })), part(circle(0, -160, 13), steel, { shade: 4 }),
    { svg: stroke('M-22 -176l7 6M0 -184v-9M22 -176l-7 6', '#FFF8E6', 4) },
  ],
  barrel: [
    part(curve([[-24, 1, 'c'], [-30, -28], [-25, -56, 'c'], [25, -56, 'c'], [30, -28], [24, 1, 'c']]), timber, { shade: 7, on: stroke('M-9 -56Q-13 -28 -9 1M9 -56Q13 -28 9 1', timber[2], 2.2) }),
    [-46, -17].map((y) => part(soft([[-29, y], [29, y], [29, y + 8], [-29, y + 8]], 2), steel, { shade: 2, rim: 2 })), part(circle(0, -56, 25, 6), ['#FFFFFF', '#BFD9E2', '#9CC1CF', steel[3]], { shade: 0, rim: 2 }),
  ],
}
/** The light fades in steps, as all glows do, and so small ones that nobody takes its end for an edge. */
const beam = (far) => path(`M-14 -252L${-far} ${-257 + far * 0.375}Q${-far - 6} ${-225 + far * 0.42} ${-far} ${-242 + far * 0.68}L-14 -232Z`, '#FFF3D0', 'opacity=".05"')
const prison = {
  // a lamp that never sleeps
  tower: [
    { svg: [192, 182, 172, 161, 149, 136, 122, 107, 91, 74, 56].map(beam).join('') },
    rod(-36, 1, -22, -196, 10, slate), rod(36, 1, 22, -196, 10, slate), [[-34, -20, 30, -74], [34, -20, -30, -74], [-30, -78, 27, -132], [30, -78, -27, -132], [-26, -136, 23, -188], [26, -136, -23, -188]].map((at) => rod(...at, 5, steel, { shade: 0, rim: 1.4 })),
    part(soft([[-46, -206], [46, -206], [40, -192], [-40, -192]], 3), steel), part(soft([[-34, -262], [34, -262], [36, -206], [-36, -206]], 3), slate, { shade: 8, on: studs([[-28, -214], [28, -214], [28, -254]], 2, slate[3]) + path(soft([[8, -250], [22, -250], [22, -230], [8, -230]], 3), '#FFF1C8') }),
    part(soft([[-48, -262], [0, -296], [48, -262], [42, -256], [-42, -256]], 3), rose, { shade: 6 }), rod(0, -292, 0, -314, 4, slate, { shade: 0 }),
    part(circle(-20, -240, 16), steel, { shade: 3, on: path(circle(-22, -240, 10), '#FFFBE8') }),
  ],
  ball: [{ svg: links(-50, -14, 0, 18) }, part(limb([[-66, -5], [-48, -12], [-34, -20], [-22, -28]], [8, 8, 8, 8], 8), steel, { shade: 2, rim: 2 }), part(circle(6, -29, 30), slate, { shade: 8, rim: 4 })],
  lamp: [rod(0, 1, 0, -112, 8, slate), part(limb([[0, -108], [2, -126], [18, -128], [24, -116]], [7, 7, 6, 6], 8), slate, { shade: 2, rim: 2 }), glow(24, -98, 36), part(soft([[14, -112], [34, -112], [37, -88], [11, -88]], 4), lit, { rim: 0 }), part(soft([[10, -110], [24, -121], [38, -110]], 2), slate, { shade: 2, rim: 2 }), { svg: stroke('M20 -110V-89M28 -110V-89', slate[3], 2) }],
}
const gate = {
  // the fortress guards itself: a heron of iron on a pillar, fire in its bowl
  heron: [
    part(soft([[-40, 1], [-36, -22], [36, -22], [40, 1]], 3), slate, { shade: 6 }), part(soft([[-28, -20], [-24, -130], [24, -130], [28, -20]], 3), slate, { shade: 9, on: studs([[-18, -36], [18, -36], [-17, -114], [17, -114]], 2.2, slate[3]) + stroke('M-26 -60H26M-25 -92H25', slate[2], 3) }), part(soft([[-38, -144], [38, -144], [32, -128], [-32, -128]], 3), steel),
    part(curve([[-14, -144, 'c'], [-30, -176], [-14, -204], [16, -206], [40, -184], [58, -160, 'c'], [34, -158], [16, -144, 'c']]), steel, { shade: 8, on: stroke('M2 -186Q26 -186 40 -166M4 -174Q20 -172 30 -158', steel[2], 3) }),
    part(limb([[-10, -194], [-30, -214], [-14, -236], [-22, -256]], [26, 18, 16, 18], 12), steel, { shade: 4 }),
    part(curve([[-8, -254], [-12, -268], [-28, -272], [-42, -264], [-92, -246, 'c'], [-46, -246], [-26, -242]]), steel, { shade: 4, on: path(circle(-28, -259, 4.4), '#F59A84') }), part(curve([[-14, -268, 'c'], [14, -278], [34, -266, 'c'], [12, -262], [-10, -260, 'c']]), rose, { shade: 2, rim: 2 }),
  ],
}
const cog = (x, y, r, teeth, tones) => {
  const points = Array.from({ length: teeth * 4 }, (_, i) => {
    const a = ((i - 0.5) / (teeth * 4)) * Math.PI * 2
    const reach = i % 4 < 2 ? r : r * 0.88
    return [x + Math.cos(a) * reach, y + Math.sin(a) * reach]
  })
  return part(soft(points, r * 0.1), tones, { shade: r * 0.12, on: path(circle(x, y, r * 0.5), tones[2]) + path(edge(circle(x, y, r * 0.5), -3, -3), tones[0], 'opacity=".6"') + path(circle(x, y, r * 0.18), tones[3]) })
}
/** Far back in the hall. */
const dim = ['#A4B3BC', '#7F93A1', '#6C8090', '#5A6E80']
const hall = {
  cogs: [cog(-38, -46, 50, 11, dim), cog(42, -30, 33, 8, dim)],
  valve: [part(soft([[-13, 1], [-13, -64], [13, -64], [13, 1]], 2), slate, { shade: 6 }), [-14, -60].map((y) => part(soft([[-19, y - 6], [19, y - 6], [19, y + 6], [-19, y + 6]], 3), steel, { shade: 2, rim: 2 })), rod(0, -64, 0, -82, 6, slate), part(minus(circle(0, -86, 24, 9), circle(0, -86, 16, 4)), steel, { shade: 2, rim: 2 })],
  rack: [rod(-62, 1, -62, -112, 8, slate), rod(62, 1, 62, -112, 8, slate), [-6, -58].map((y) => [[-40, -13, 14, 41].map((x) => part(curve([[x - 11, y, 'c'], [x - 12, y - 22], [x, y - 41], [x + 12, y - 22], [x + 11, y, 'c']]), rose, { on: stroke(`M${x - 12} ${y - 10}h24`, rose[2], 3) })), rod(-68, y, 68, y, 8, slate)])],
}

// Eyes in the dark of the last level.
const eyes = [[-44, -40, 1], [10, -66, 0.8], [50, -34, 1.1]]
  .map(([x, y, s]) => path(union(circle(x, y, 9 * s, 7 * s), circle(x + 24 * s, y, 9 * s, 7 * s)), '#F7C7A8') + path(circle(x - 2 * s, y, 3 * s, 5 * s) + circle(x + 22 * s, y, 3 * s, 5 * s), '#4A3A4C'))
  .join('')
const hand = [
  part(curve([[-38, 1, 'c'], [-34, -40], [-44, -66], [-34, -74], [-22, -50], [-24, -100], [-10, -106], [-4, -58], [2, -112], [16, -110], [14, -58], [26, -98], [38, -92], [30, -44], [34, 1, 'c']]), slate, { shade: 8, rim: 4.4, on: stroke('M-18 -40Q4 -50 24 -38M-6 -22l10 8l-4 12', slate[2], 3) }),
]
const bot = [
  part(limb([[-34, -6], [-58, -8], [-70, -4]], [9, 8, 8], 6), steel, { shade: 2, rim: 2 }), turn([part(soft([[-26, -44], [26, -44], [30, 0], [-30, 0]], 9), steel, { shade: 6, on: stroke('M-16 -28l10 10M-6 -28l-10 10M8 -28l10 10M18 -28l-10 10', steel[3], 3) + studs([[-22, -6], [22, -6]]) }), rod(0, -44, 8, -62, 4, slate, { shade: 0 }), part(circle(9, -64, 5), rose, { shade: 1, rim: 1 })], { x: 0, y: -3, r: 14 }),
  part(circle(52, -10, 11), slate, { on: path(circle(52, -10, 4), slate[3]) }),
]

export const pictures = {
  scenery: { box: [-196, -320, 280, 328], density: 1.5, frames: named(meadow, works, prison, gate, hall) },
  eyes: { box: [-60, -84, 150, 88], frames: { '0.0': eyes } },
  hand: { box: [-60, -122, 110, 128], frames: { '0.0': figure(hand) } },
  bot: { box: [-82, -78, 152, 84], frames: { '0.0': figure(bot) } },
}
