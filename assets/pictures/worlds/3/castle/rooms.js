// The inside of the invisible castle: its candles, its windows and its furniture. Origin at the foot.
import { beam, canvas, drift, glass, ivory, lilac, part, rope, sand, timber } from '#kit/flotsam.js'
import { circle, common, curve, figure, frames, minus, named, path, soft, still, stroke, turn } from '#kit/lib.js'

const brass = ['#FFF9DC', '#EBD29B', '#C3A37F', '#806A66']
const rose = ['#FDEBF3', '#E3BCD2', '#BD93B8', '#7D6288']
const warm = ['#FFFDEE', '#FFF0BE', '#F3D692', '#94785C']
const box = (x, y, w, h, r = 3) => soft([[x - w / 2, y - h], [x + w / 2, y - h], [x + w / 2, y], [x - w / 2, y]], r)

/** A flame leans as the air goes; without a lean it is out. */
const flame = (x, y, lean) =>
  lean === undefined
    ? { svg: stroke(`M${x} ${y}v-5`, timber[3], 2) }
    : {
        svg:
          path(circle(x, y - 9, 24), '#FFF1B8', 'opacity=".2"') + path(circle(x, y - 9, 14), '#FFF1B8', 'opacity=".4"') +
          path(curve([[x, y + 1, 'c'], [x - 6, y - 7], [x - 2 + lean * 0.5, y - 15], [x + lean, y - 23, 'c'], [x + 5, y - 13], [x + 6, y - 5]]), '#FFE08A') +
          path(circle(x, y - 5, 2.8, 4), '#FFFFFF'),
      }
const candle = (x, y, h, lean) => [part(box(x, y, 9, h, 2), ivory, { shade: 2, rim: 2 }), flame(x, y - h, lean)]

/** Three candles on a stand as high as a child. */
const stand = (lean) => [
  part(curve([[-22, 1, 'c'], [-18, -7], [-5, -11], [5, -11], [18, -7], [22, 1, 'c']]), brass, { shade: 2.4 }),
  beam(0, -8, 0, -84, 6, { c: brass, shade: 2, rim: 2 }), part(circle(0, -44, 6), brass, { shade: 2, rim: 2 }),
  part(curve([[-27, -82, 'c'], [-22, -66], [0, -58], [22, -66], [27, -82, 'c'], [21, -82, 'c'], [16, -71], [0, -65], [-16, -71], [-21, -82, 'c']]), brass, { shade: 1.6, rim: 1.6 }),
  [[-24, -80, 16], [0, -82, 26], [24, -80, 16]].flatMap(([x, y, h]) => [part(box(x, y + 3, 16, 5, 2), brass, { shade: 1.4, rim: 1.6 }), candle(x, y - 1, h, lean)]),
]

/** A chandelier that hangs from an invisible ceiling: its chain ends in the air. */
const chandelier = (lean) => [
  { svg: stroke('M0 -176V-96', brass[3], 7) + stroke('M0 -174V-98', brass[1], 3, 'stroke-dasharray="6 7"') },
  part(curve([[-86, -66, 'c'], [-80, -44], [-40, -34], [0, -32], [40, -34], [80, -44], [86, -66, 'c'], [78, -66, 'c'], [70, -52], [36, -44], [0, -42], [-36, -44], [-70, -52], [-78, -66, 'c']]), brass, { shade: 2, rim: 2 }),
  part(curve([[-9, -100], [9, -100], [6, -80], [15, -56], [8, -34], [0, -22], [-8, -34], [-15, -56], [-6, -80]]), brass),
  part(circle(0, -14, 7, 9), glass, { shade: 2, rim: 2 }), [-58, 58].map((x) => part(circle(x, -30, 4.5, 7), glass, { shade: 1.6, rim: 1.6 })),
  [-82, -42, 42, 82].map((x) => [part(box(x, Math.abs(x) > 50 ? -62 : -42, 17, 5, 2), brass, { shade: 1.4, rim: 1.6 }), candle(x, Math.abs(x) > 50 ? -66 : -46, 18, lean)]),
]

const arch = (w, h, foot) => curve([[-w / 2, foot, 'c'], [-w / 2, foot - h * 0.62, 'c'], [-w * 0.36, foot - h * 0.84], [0, foot - h, 'c'], [w * 0.36, foot - h * 0.84], [w / 2, foot - h * 0.62, 'c'], [w / 2, foot, 'c']])
/** A window in an invisible wall. */
const casement = (lit) => [
  ...(lit ? [{ svg: path(circle(0, -138, 96, 108), '#FFF1B8', 'opacity=".16"') }] : []),
  part(arch(94, 158, -64), ivory, { shade: 5, rim: 4 }),
  part(arch(68, 130, -72), lit ? warm : [lilac[1], lilac[2], lilac[2], lilac[3]], { rim: 0, shade: lit ? 5 : 0, on: stroke('M0 -210V-70M-36 -112H36M-36 -152H36', ivory[2], 6) + stroke('M0 -210V-70M-36 -112H36M-36 -152H36', ivory[0], 2.6) }),
  [-1, 1].map((side) => part(curve([[side * 44, -206, 'c'], [side * 10, -200], [side * 22, -160], [side * 38, -130], [side * 34, -96, 'c'], [side * 56, -92, 'c'], [side * 58, -150]]), rose, { shade: 3, on: stroke(`M${side * 30} -190Q${side * 38} -160 ${side * 48} -128`, rose[2], 2) })),
  beam(-62, -208, 62, -208, 7, { c: brass }), part(box(0, -56, 112, 11), ivory, { shade: 3 }),
]

const leg = (x, h, w = 8) => beam(x, 1, x, -h, w, { rim: 2 })
const cushion = (x, y, w, h, tones = rose) => part(soft([[x - w / 2, y - h * 0.8], [x, y - h], [x + w / 2, y - h * 0.8], [x + w / 2, y], [x - w / 2, y]], h * 0.34), tones, { shade: 3 })

const furniture = {
  throne: [
    part(curve([[-44, -40, 'c'], [-48, -150], [-56, -174, 'c'], [-34, -168], [-18, -186], [0, -206, 'c'], [18, -186], [34, -168], [56, -174, 'c'], [48, -150], [44, -40, 'c']]), brass, { shade: 6, rim: 4 }),
    part(soft([[-32, -52], [-34, -146], [0, -162], [34, -146], [32, -52]], 8), rose, { shade: 6, on: [[-14, -132], [14, -132], [0, -112], [-14, -92], [14, -92]].map(([x, y]) => path(circle(x, y, 2.6), rose[2])).join('') }),
    part(circle(0, -180, 8), glass, { shade: 2 }), leg(-42, 50, 12), leg(42, 50, 12), part(box(0, -34, 98, 16, 4), brass, { shade: 4 }), cushion(0, -48, 76, 20),
    [-50, 50].map((x) => [part(box(x, -48, 12, 36, 3), brass), part(circle(x, -88, 10), brass)]),
  ],
  bed: [
    [-112, 112].map((x) => beam(x, 1, x, -184, 10)),
    part(curve([[-112, -60, 'c'], [-116, -108], [-84, -126], [-48, -118], [-46, -60, 'c']]), timber, { shade: 5 }),
    part(soft([[-112, -18], [112, -18], [112, -52], [-112, -52]], 4), timber, { shade: 5 }),
    part(soft([[-108, -50], [-106, -70], [106, -66], [108, -50]], 6), canvas), cushion(-76, -62, 54, 30, canvas),
    part(curve([[-44, -74, 'c'], [-10, -88], [34, -82], [70, -88], [106, -72, 'c'], [112, -34], [106, -14, 'c'], [86, -22], [66, -12, 'c'], [46, -22], [26, -12, 'c'], [6, -22], [-14, -12, 'c'], [-30, -22], [-46, -14, 'c']]), rose, { shade: 7, rim: 4, on: stroke('M-18 -78L-8 -22M26 -80L32 -20M70 -82L74 -22', rose[2], 2.4) }),
    part(curve([[-128, -206, 'c'], [0, -224], [128, -206, 'c'], [126, -176, 'c'], [106, -166], [86, -176, 'c'], [64, -166], [42, -176, 'c'], [20, -166], [0, -176, 'c'], [-22, -166], [-44, -176, 'c'], [-64, -166], [-86, -176, 'c'], [-106, -166], [-126, -176, 'c']]), lilac, { shade: 6, rim: 4 }),
    [-1, 1].map((side) => part(curve([[side * 122, -178, 'c'], [side * 88, -178, 'c'], [side * 92, -130], [side * 108, -100], [side * 100, -54, 'c'], [side * 126, -50, 'c']]), lilac, { shade: 4 })),
  ],
  table: [
    [-1, 1].map((side) => [part(curve([[side * 112, -46, 'c'], [side * 126, -118, 'c'], [side * 140, -122], [side * 142, -112, 'c'], [side * 126, -42, 'c']]), timber), leg(side * 84, 46), leg(side * 120, 46), part(box(side * 102, -42, 48, 9), timber), cushion(side * 102, -50, 42, 10)]),
    leg(-50, 70, 10), leg(50, 70, 10),
    part(curve([[-76, -78, 'c'], [76, -78, 'c'], [84, -32, 'c'], [62, -42], [42, -32, 'c'], [20, -42], [0, -32, 'c'], [-20, -42], [-42, -32, 'c'], [-62, -42], [-84, -32, 'c']]), canvas, { shade: 6, rim: 4, on: stroke('M-58 -74L-62 -46M-20 -74V-46M20 -74V-46M58 -74L62 -46', canvas[2], 2.2) }),
    part(box(4, -78, 52, 7, 3), ivory, { shade: 2 }), part(box(4, -84, 40, 19, 4), rose, { on: path(curve([[-18, -104], [26, -104], [26, -94, 'c'], [18, -90], [10, -95, 'c'], [2, -89], [-6, -95, 'c'], [-12, -90], [-18, -95, 'c']]), canvas[0]) }), part(circle(4, -107, 4.6), rose, { shade: 1 }),
    part(curve([[-64, -78, 'c'], [-68, -98], [-52, -108], [-38, -98], [-40, -78, 'c']]), glass), part(circle(-52, -110, 3.4), glass, { shade: 1 }), beam(-40, -92, -26, -104, 5, { c: glass }), part(curve([[44, -78, 'c'], [40, -94, 'c'], [62, -94, 'c'], [58, -78, 'c']]), glass, { shade: 2 }),
  ],
  shelf: [
    part(curve([[-66, 1, 'c'], [-66, -168], [-72, -180, 'c'], [-36, -182], [0, -198], [36, -182], [72, -180, 'c'], [66, -168], [66, 1, 'c']]), timber, { shade: 7, rim: 4 }),
    [-122, -70, -18].map((y, row) => [
      part(box(0, y, 108, 40, 2), [timber[3], timber[3], timber[3], timber[3]], { flat: true }),
      [-44, -31, -19, -6, 8, 21, 35].map((x, i) => (i + row * 3) % 6 === 5 ? [] : part(turn([{ d: box(0, 0, 11, 27 + ((i * 5 + row * 7) % 9), 1.5) }], { x: x + 3, y, r: (i + row) % 5 === 4 ? 9 : 0 })[0].d, [rose, glass, lilac, canvas, brass][(i * 2 + row) % 5], { shade: 2, rim: 1.8, out: 0, inner: 1.4 })),
    ]),
    part(circle(0, -180, 7), brass, { shade: 2 }),
  ],
  /** The slime that rules the wreck, in oil. The player meets him in the next level. */
  portrait: [
    { svg: stroke('M-40 -196L0 -222L40 -196', rope[3], 2.6) }, part(box(0, -74, 138, 126, 6), brass, { shade: 6, rim: 4 }),
    part(box(0, -88, 110, 98, 3), [lilac[2], lilac[1], lilac[2], brass[3]], { rim: 0, on: path(common(box(0, -88, 110, 98, 3), circle(0, -82, 70, 26)), lilac[2]) }),
    part(curve([[-44, -90, 'c'], [-50, -112], [-40, -124], [-54, -134, 'c'], [-26, -152], [14, -148], [36, -124], [44, -90, 'c']]), ['#F9D3E4', '#DD9CC0', '#B87BA8', '#7D5280'], { shade: 5, on: path(circle(-20, -118, 7), '#FFFFFF') + path(circle(6, -118, 9), '#FFFFFF') + path(circle(-22, -117, 3), '#7D5280') + path(circle(3, -117, 3.6), '#7D5280') + stroke('M-32 -130L-12 -124M-6 -127L18 -131M-28 -101Q-8 -94 14 -103', '#7D5280', 3) }),
    part(soft([[-28, -146], [-32, -170], [-18, -158], [-6, -176], [6, -160], [20, -170], [18, -146]], 2), brass, { shade: 3 }),
  ],
  bath: [
    [-54, 50].map((x) => part(curve([[x - 8, 1, 'c'], [x - 10, -12], [x - 2, -24, 'c'], [x + 14, -20, 'c'], [x + 8, -8], [x + 12, 1, 'c']]), brass, { shade: 2 })),
    part(circle(-40, -78, 20), canvas), part(circle(-8, -84, 24), canvas), part(circle(30, -78, 19), canvas), part(circle(54, -74, 12), canvas),
    part(curve([[-96, -82, 'c'], [-80, -72], [0, -66], [80, -72], [92, -78, 'c'], [84, -40], [56, -16], [0, -12], [-56, -16], [-86, -42]]), ivory, { shade: 7, rim: 5 }),
    beam(84, -74, 84, -116, 6, { c: brass }), part(curve([[87, -112, 'c'], [82, -126], [62, -126], [58, -108, 'c'], [66, -108, 'c'], [70, -117], [78, -116], [80, -108, 'c']]), brass, { shade: 2 }),
    part(curve([[-66, -112, 'c'], [-58, -112], [-54, -122], [-44, -120], [-42, -110], [-28, -114, 'c'], [-30, -98], [-54, -97]]), warm, { shade: 3, rim: 2, on: path(circle(-49, -114, 2), timber[3]) }),
    [[-76, -108, 6], [16, -116, 8], [40, -130, 5], [-14, -134, 4]].map(([x, y, r]) => ({ svg: path(circle(x, y, r), '#FFFFFF', 'opacity=".5"') + stroke(circle(x, y, r), '#FFFFFF', 1.6) })),
  ],
  chair: [
    part(curve([[-48, -20, 'c'], [-52, -96], [-44, -138], [0, -150], [44, -138], [52, -96], [48, -20, 'c']]), lilac, { shade: 7, rim: 5, on: [[-18, -118], [18, -118], [0, -96], [-18, -76], [18, -76]].map(([x, y]) => path(circle(x, y, 3), lilac[2])).join('') }),
    leg(-44, 22), leg(44, 22), part(soft([[-50, -14], [50, -14], [50, -42], [-50, -42]], 6), lilac), cushion(0, -38, 74, 22, canvas),
    [-1, 1].map((side) => part(curve([[side * 38, -14, 'c'], [side * 36, -74], [side * 48, -86], [side * 64, -78], [side * 60, -14, 'c']]), lilac, { shade: 4 })),
  ],
  clock: [
    part(curve([[-30, 1, 'c'], [-30, -22, 'c'], [-22, -28], [-22, -118], [-34, -124, 'c'], [-34, -176], [-24, -192], [0, -206, 'c'], [24, -192], [34, -176], [34, -124, 'c'], [22, -118], [22, -28], [30, -22, 'c'], [30, 1, 'c']]), timber, { shade: 5, rim: 4 }),
    part(circle(0, -156, 24), canvas, { shade: 3, on: stroke('M0 -156V-171M0 -156L10 -150', timber[3], 3) }), part(box(0, -34, 24, 76, 4), [timber[2], timber[2], timber[2], timber[3]], { flat: true, on: stroke('M0 -110L5 -62', brass[0], 2.4) }), part(circle(6, -56, 8), brass, { shade: 2 }),
  ],
  /** The wall behind a passage through the tower: pillars, and the sea between them. */
  passage: [
    part(minus(box(0, 1, 272, 130, 0), arch(176, 118, 4)), sand, { shade: 5, rim: 4, on: stroke('M-136 -84H-96M-136 -44H-92M136 -84H96M136 -44H92M-114 -124V-84M114 -44V0M-108 -44V0M118 -84V-44', sand[2], 2.6) }),
    [-112, 112].map((x) => part(box(x, 1, 58, 14), sand)),
  ],
  /** Hung over the wall of the tower. */
  banner: [
    beam(-46, -176, 46, -176, 8, { c: brass }), part(curve([[-38, -174, 'c'], [38, -174, 'c'], [36, -110], [40, -44, 'c'], [20, -60, 'c'], [0, -34, 'c'], [-20, -60, 'c'], [-40, -44, 'c'], [-36, -110]]), rose, { shade: 6, rim: 4, on: path(soft([[-20, -100], [-24, -132], [-10, -118], [0, -138], [10, -118], [24, -132], [20, -100]], 2), brass[0]) + stroke('M-18 -90H18', brass[0], 4) }),
  ],
  /** What fell out of the castle. */
  fallen: [
    turn([leg(-20, 30), leg(20, 30), part(box(0, -26, 52, 10), timber), cushion(0, -34, 44, 10), part(curve([[16, -30, 'c'], [22, -96, 'c'], [36, -98], [36, -88, 'c'], [28, -28, 'c']]), timber)], { x: -70, y: -34, r: 82 }),
    turn([part(box(0, 0, 40, 11, 2), glass, { on: stroke('M-18 -3H18', canvas[0], 3) }), part(box(6, -11, 34, 10, 2), rose, { on: stroke('M-8 -14H20', canvas[0], 3) })], { x: 56, y: -3, r: -6 }),
    drift(-40, 62, 17), drift(52, 38, 9),
  ],
  /** Built with a bucket: the ruler once more, in sand. */
  sculpture: [
    part(curve([[-72, 1, 'c'], [-80, -40], [-62, -62], [-80, -74, 'c'], [-40, -106], [20, -100], [58, -58], [74, 1, 'c']]), sand, { shade: 9, rim: 5, on: path(circle(-30, -50, 8, 9), sand[3]) + path(circle(6, -52, 10, 11), sand[3]) + stroke('M-48 -72L-20 -62M-6 -65L24 -74M-42 -24Q-12 -10 22 -26', sand[3], 5) }),
    [[-34, -100, -14], [-8, -108, 0], [18, -101, 14]].map(([x, y, r]) => turn([part(curve([[-9, 6, 'c'], [0, -26, 'c'], [9, 6, 'c']]), rose, { shade: 2 })], { x, y, r })),
    part(curve([[82, 1, 'c'], [76, -34, 'c'], [114, -34, 'c'], [108, 1, 'c']]), glass, { on: stroke('M78 -24H112', canvas[0], 5) }), { svg: stroke('M77 -34Q95 -66 113 -34', glass[3], 3) }, beam(134, -2, 126, -56, 6), part(soft([[116, -54], [136, -58], [134, -84], [124, -92], [114, -80]], 5), lilac), drift(-60, 44, 12), drift(100, 48, 9),
  ],
  /** The ruler's washing, on a line between two invisible walls. */
  washing: [
    { svg: stroke('M-132 -206Q0 -176 132 -206', rope[3], 5) + stroke('M-132 -206Q0 -176 132 -206', rope[0], 2) },
    part(curve([[-112, -196, 'c'], [-44, -188, 'c'], [-42, -172, 'c'], [-46, -126, 'c'], [-76, -132, 'c'], [-80, -158, 'c'], [-86, -134, 'c'], [-116, -140, 'c'], [-114, -176, 'c']]), canvas, { shade: 5, on: [[-100, -170], [-62, -164], [-94, -150], [-60, -142], [-80, -180]].map(([x, y]) => path(circle(x, y, 4.6), rose[1])).join('') }),
    part(curve([[-22, -190, 'c'], [-4, -186], [12, -190, 'c'], [10, -150], [26, -116], [20, -104], [-6, -110], [0, -148]]), rose, { shade: 4, on: stroke('M2 -170H11M2 -156H11', canvas[0], 4) }),
    part(curve([[50, -192, 'c'], [118, -202, 'c'], [120, -122, 'c'], [84, -130], [50, -120, 'c']]), glass, { shade: 5, on: stroke('M52 -138Q84 -146 118 -138', canvas[0], 5) }),
    [[-104, -196], [-52, -190], [-16, -190], [8, -189], [58, -194], [110, -202]].map(([x, y]) => part(box(x, y + 9, 6, 18, 2), timber, { shade: 1, rim: 1.4 })),
  ],
  piano: [
    beam(-104, 1, -104, -62, 12), beam(98, 1, 98, -62, 12), beam(0, 1, 0, -50, 8),
    part(curve([[-60, -92, 'c'], [-92, -196, 'c'], [-40, -204], [36, -170], [96, -176], [122, -96, 'c']]), lilac, { shade: 7, rim: 4 }), beam(60, -92, 40, -150, 5),
    part(curve([[-128, -58, 'c'], [-128, -82, 'c'], [-92, -84, 'c'], [-90, -98, 'c'], [126, -98, 'c'], [128, -72], [116, -54, 'c']]), lilac, { shade: 8, rim: 4 }),
    part(box(-106, -76, 46, 9, 2), canvas, { shade: 2, on: stroke('M-122 -84V-79M-114 -84V-79M-106 -84V-79M-98 -84V-79M-90 -84V-79', timber[3], 2.4) }),
    part(soft([[-82, -98], [-44, -102], [-46, -132], [-86, -128]], 2), canvas, { on: stroke('M-78 -120L-54 -123M-77 -112L-52 -115', timber[2], 2) }),
  ],
}

const burning = [3, 0, -3, 1]
/** Two animations: dark, and lit once the player has come near. */
const lamps = (draw) => ({ '0.0': figure(draw()), ...Object.fromEntries(burning.map((lean, i) => [`1.${i}`, figure(draw(lean))])) })

/** A seat on two long ropes. */
const seat = () => [
  { svg: [-46, 46].map((x) => stroke(`M${x} 8V-580`, rope[3], 7) + stroke(`M${x} 8V-580`, rope[1], 3.4)).join('') },
  part(soft([[-60, 0], [60, 0], [60, 15], [-60, 15]], 5), lilac, { rim: 3 }),
  part(soft([[-34, -7], [34, -7], [40, 3], [-40, 3]], 4), rose, { shade: 2, rim: 2 }),
]

/** The tones of things that do something. They are darker than those of scenery. */
const velvet = ['#F6E4FF', '#B593DC', '#8A68B8', '#3B2A5E']
const upholstered = (parts) => parts.flat(9).map((one) => (one.c === lilac ? { ...one, c: velvet } : one))

/** An armchair whose springs have come through: they throw the player up. Origin in the middle of its seat, as a slab's. */
function springChair(t) {
  const bob = Math.sin(t * Math.PI * 2) * 2
  const coil = (x) => {
    const d = `M${x - 9} 6L${x + 9} 2L${x - 9} ${-3 + bob / 3}L${x + 9} ${-7 + bob / 2}L${x - 9} ${-11 + bob}`
    return stroke(d, velvet[3], 6) + stroke(d, ivory[1], 2.6)
  }
  const arrow = (from) => {
    const k = (t + from) % 1
    const d = `M-13 ${-36 - k * 30}L0 ${-49 - k * 30}L13 ${-36 - k * 30}`
    return `<g opacity="${(Math.min(1, k * 5) * (1 - k) ** 0.7).toFixed(2)}">${stroke(d, velvet[3], 10)}${stroke(d, '#FFFFFF', 5)}</g>`
  }
  const low = (parts) => turn(upholstered(parts), { y: 40 })
  return (
    figure(low([furniture.chair[0], leg(-44, 22), leg(44, 22), part(soft([[-50, -14], [50, -14], [50, -36], [-50, -36]], 6), lilac)])) +
    coil(-22) + coil(22) + figure([turn([cushion(0, 0, 78, 16, canvas)], { y: -8 + bob, r: bob }), low([furniture.chair.at(-1)])]) + arrow(0.06) + arrow(0.56)
  )
}

/** Brass with the line of things that do something. */
const gilt = [brass[0], brass[1], brass[2], velvet[3]]

/** A wardrobe as high as the room, so that the player can't pass it. */
const wardrobe = (() => {
  const door = (side) => part(soft([[side * 4, -16], [side * 36, -16], [side * 36, -150], [side * 4, -150]], 4), velvet, { shade: 3, rim: 2.4, on: stroke(`M${side * 11} -26H${side * 29}V-78H${side * 11}ZM${side * 11} -90H${side * 29}V-140H${side * 11}Z`, velvet[2], 2.4) })
  return figure([
    [-34, 34].map((x) => part(box(x, 1, 14, 14, 3), gilt, { shade: 2 })), part(box(0, -8, 88, 158, 3), velvet, { shade: 6, rim: 4 }), door(-1), door(1),
    part(curve([[-50, -160, 'c'], [-44, -176, 'c'], [-20, -180], [0, -192], [20, -180], [44, -176, 'c'], [50, -160, 'c']]), gilt, { shade: 4 }),
    [-9, 9].map((x) => part(circle(x, -84, 4), gilt, { shade: 1 })),
  ])
})()

/** A flying carpet. A wave runs through it, but its upper side, which carries the player, stays nearly level. */
function carpet(t) {
  const wave = (x) => Math.sin((x / 160 + t) * Math.PI * 2) * 2.4
  const edge = (y, k) => [-80, -48, -16, 16, 48, 80].map((x) => [x, y + wave(x) * k, ...(Math.abs(x) === 80 ? ['c'] : [])])
  const cloth = curve([...edge(-13, 0.4), ...edge(5, 1).toReversed()])
  const diamonds = [-48, -24, 0, 24, 48].map((x) => path(soft([[x - 9, -4 + wave(x) * 0.7], [x, -9 + wave(x) * 0.7], [x + 9, -4 + wave(x) * 0.7], [x, 1 + wave(x) * 0.7]], 1), brass[1])).join('')
  const trim = [-70, 70].map((x) => path(common(cloth, box(x, 20, 6, 50, 0)), brass[1])).join('')
  const fringe = (side) => {
    const flutter = wave(side * 80 + 40) * 1.4
    return part(curve([[76, -11], [95, -11 + flutter, 'c'], [85, -7, 'c'], [97, -3 + flutter, 'c'], [85, 0, 'c'], [94, 6 + flutter, 'c'], [76, 4]].map(([x, y, ...more]) => [x * side, y + wave(side * 80) * 0.7, ...more])), gilt, { shade: 1.6, rim: 1.6, out: 3 })
  }
  return figure([fringe(-1), fringe(1), part(cloth, velvet, { shade: 4, rim: 3, on: diamonds + trim })])
}

export const pictures = {
  wardrobe: { box: [-56, -198, 112, 204], frames: still(wardrobe) },
  carpet: { box: [-103, -24, 206, 44], fits: [-80, -12, 80, 12], frames: frames([0, 0.25, 0.5, 0.75], carpet) },
  springChair: { box: [-70, -116, 140, 162], frames: frames([0, 0.25, 0.5, 0.75], springChair) },
  swing: { box: [-66, -580, 132, 600], density: 1, frames: still(figure(seat())) },
  candles: { box: [-52, -144, 104, 150], frames: lamps(stand) },
  chandelier: { box: [-110, -180, 220, 184], frames: lamps(chandelier) },
  casement: { box: [-100, -250, 200, 254], frames: { ...still(figure(casement(false))), '1.0': figure(casement(true)) } },
  furniture: { box: [-146, -230, 292, 236], frames: named(furniture) },
}
