// Scenery that gives each level of the coral coast a face: bay, islands, reef, sandbank, wreck. Origin at the foot.
import { antlers, beam, canvas, clam, drift, fan, glass, grass, ivory, lilac, part, pipes, rags, rock, rope, sand, spar, timber } from '#kit/flotsam.js'
import { circle, common, curve, edge, limb, move, named, path, soft, stroke, turn } from '#kit/lib.js'

const box = (x, y, w, h, r = 3) => soft([[x - w / 2, y - h], [x + w / 2, y - h], [x + w / 2, y], [x - w / 2, y]], r)

const bay = {
  hut: (() => {
    const thatch = curve([[-124, -104, 'c'], [-96, -128], [-64, -178], [-40, -222], [-14, -236, 'c'], [20, -226], [62, -178], [96, -128], [122, -108, 'c'], [108, -108], [100, -96, 'c'], [88, -106], [74, -96, 'c'], [60, -108], [44, -97, 'c'], [28, -109], [10, -98, 'c'], [-6, -109], [-24, -98, 'c'], [-42, -108], [-58, -96, 'c'], [-74, -107], [-92, -95, 'c'], [-104, -106]])
    const straw = stroke('M-36 -206L-64 -150M-10 -214L-26 -150M14 -206L16 -146M34 -188L56 -142M-70 -158L-96 -118M66 -158L92 -120M-40 -134L-48 -112M-4 -130V-112M34 -130L40 -112', sand[2], 2.6)
    const wall = box(0, -52, 150, 72)
    return [
      beam(-62, 1, -58, -56, 11), beam(66, 1, 60, -56, 11), beam(0, 1, 0, -56, 11, { rim: 0 }),
      part(wall, timber, { shade: 8, on: stroke('M-62 -122V-54M-48 -122V-54M-34 -122V-54M34 -122V-54M48 -122V-54M62 -122V-54', timber[2], 2.4) }),
      part(box(0, -52, 46, 58, 4), ['#9FB9B6', '#8AA9AA', '#7A9A9E', timber[3]], { flat: true, on: path('M-23 -110H23V-96Q0 -84 -23 -96Z', canvas[1]) }),
      part(box(0, -44, 190, 13), timber, { shade: 3 }), part(thatch, ['#FFF8D6', '#E6D3A0', '#C3AD84', '#877461'], { shade: 8, rim: 5, on: straw }),
      drift(-62, 26, 9), drift(64, 24, 8),
    ]
  })(),
  parasol: (() => {
    const top = curve([[-66, -74, 'c'], [-56, -104], [-26, -128], [8, -132], [42, -116], [62, -82, 'c'], [46, -80], [30, -88, 'c'], [14, -82], [-4, -90, 'c'], [-20, -80], [-34, -84, 'c'], [-52, -74]])
    const stripe = (points) => path(common(top, curve(points)), lilac[1]) + path(common(edge(top, -5, -6), curve(points)), lilac[2])
    return [beam(12, 1, -2, -96, 6), part(top, canvas, { shade: 6, rim: 3.4, on: stripe([[2, -140, 'c'], [-34, -116], [-36, -76, 'c'], [-4, -80, 'c'], [-4, -114]]) + stripe([[4, -140, 'c'], [30, -116], [30, -78, 'c'], [66, -70, 'c'], [50, -118]]) }), part(circle(6, -135, 4), canvas, { shade: 1 }), drift(12, 28, 9)]
  })(),
  boat: (() => {
    const hull = curve([[-86, -54, 'c'], [-46, -42], [0, -38], [46, -42], [88, -58, 'c'], [76, -24], [48, -4], [0, 1], [-46, -2], [-74, -22]])
    return [beam(-34, -30, 30, -78, 6), part(curve([[-80, -51], [0, -46], [82, -54], [40, -34], [-40, -34]]), [timber[2], timber[2], timber[2], timber[3]], { flat: true }), part(hull, timber, { shade: 6, rim: 4, on: path(common(hull, 'M-100 -60Q0 -26 100 -64V-46Q0 -12 -100 -44Z'), glass[1]) + path(common(edge(hull, -7, -6), 'M-100 -60Q0 -26 100 -64V-46Q0 -12 -100 -44Z'), glass[2]) + stroke('M-64 -20Q0 -4 64 -24', timber[2], 2.4) }), drift(-40, 50, 11), drift(56, 34, 8)]
  })(),
}

const islands = {
  wave: (() => { // rock in the shape of the highest wave, near by
    const d = curve([[-166, 1, 'c'], [-120, -38], [-84, -96], [-44, -158], [6, -196], [62, -198], [110, -170], [136, -124], [138, -82, 'c'], [122, -98], [114, -74, 'c'], [104, -106], [90, -92, 'c'], [84, -122], [58, -140], [24, -130], [0, -98], [-8, -50], [4, 1, 'c']])
    const flow = 'M-120 -22Q-76 -84 -34 -132T52 -178M-84 -12Q-58 -70 -22 -114T60 -162M-46 -6Q-40 -60 -14 -92'
    const crest = common(d, curve([[-80, -220, 'c'], [200, -220, 'c'], [150, -120, 'c'], [120, -146], [102, -136, 'c'], [88, -164], [62, -158, 'c'], [40, -176], [14, -166, 'c'], [4, -176], [-18, -152, 'c'], [-30, -156], [-60, -126, 'c']]))
    return [part(d, rock, { shade: 12, rim: 5, on: stroke(flow, rock[2], 3) + path(crest, '#FFFDF0') + path(edge(crest, -3, -5), '#E6E6D2') }), grass(-96, 1), grass(-60, 0.7), drift(-100, 80, 10)]
  })(),
  net: (() => {
    const ball = (x, y) => part(circle(x, y, 9), glass, { shade: 2.6, rim: 2, on: stroke(`M${x - 8} ${y}h16M${x} ${y - 8}v16`, glass[2], 1.6) })
    const web = curve([[-56, -86, 'c'], [0, -72], [56, -86, 'c'], [50, -50], [40, -22], [0, -14], [-40, -22], [-50, -50]])
    const cords = Array.from({ length: 13 }, (_, i) => [-1, 1].map((way) => limb([[-96 + i * 16, -92], [-96 + i * 16 + way * 45, -50], [-96 + i * 16 + way * 90, -8]], [1.9, 1.9, 1.9], 3)).join('')).join('')
    return [part(web, ['#F3F8EC', '#DCE9DC', '#C5D6CC', '#8FA5A0'], { flat: true, on: path(common(web, cords), '#A3B9B2') }), beam(-58, 1, -56, -98, 9), beam(58, 1, 56, -96, 9), ball(-34, -78), ball(0, -72), ball(34, -78), drift(-58, 20, 7), drift(58, 20, 7)]
  })(),
  jars: (() => {
    const jar = (x, r, s) => turn([part(limb([[-7, -44], [-20, -50], [-18, -32]], [5, 5, 5]), rock, { shade: 1, rim: 1.6 }), part(limb([[7, -44], [20, -50], [18, -32]], [5, 5, 5]), rock, { shade: 1, rim: 1.6 }), part(curve([[-7, -60, 'c'], [7, -60, 'c'], [6, -46], [19, -34], [18, -14], [6, 2], [-6, 2], [-18, -14], [-19, -34], [-6, -46]]), ['#FFF6DC', '#E2C29C', '#BE9C84', '#806A68'], { shade: 5, on: stroke('M-17 -28H17M-17 -21H17', '#FFF6DC', 2.6) })], { x, r, s })
    return [jar(-16, -14, 1), jar(20, 38, 0.9), drift(2, 44, 12)]
  })(),
}

const reef = {
  garden: [antlers(-44, 1.5), fan(40, 1.5), pipes(0, 1.2), clam(-96, 0.8), part(curve([[-90, 1, 'c'], [-60, -12], [-20, -9], [30, -14], [70, -9], [96, 1, 'c']]), rock)],
  antlers: [antlers(0, 1), drift(0, 24, 7)],
  fan: [fan(0, 0.9), drift(0, 20, 7)],
  pipes: [pipes(0, 1)],
  clam: [clam(0, 1), drift(-30, 26, 7)],
  pool: [part(curve([[-78, 1, 'c'], [-70, -12], [-40, -18], [0, -16], [44, -19], [70, -12], [80, 1, 'c']]), rock, { shade: 4 }), part(circle(0, -11, 52, 5.6), ['#FFFFFF', '#A9E9E4', '#7DD3D6', rock[3]], { flat: true, on: stroke('M-30 -12h26M8 -9h22', '#FFFFFF', 2) }), antlers(-56, 0.42, lilac), antlers(60, 0.5, ivory, 8)],
}

const tower = (x, w, h, tones = sand) => {
  const teeth = [-0.5, -0.1, 0.3].map((k) => part(box(x + (k + 0.1) * w * 1.16, -h + 2, w * 0.24, 11, 2), tones, { shade: 2, rim: 2 }))
  return [part(soft([[x - w * 0.6, 1, 2], [x - w * 0.5, -h, 3], [x + w * 0.5, -h, 3], [x + w * 0.6, 1, 2]], 3), tones, { shade: w * 0.18, rim: 4, on: path(box(x - w * 0.02, -h * 0.56, w * 0.2, h * 0.2, w * 0.1), tones[2]) }), teeth, part(box(x, -h + 3, w * 1.14, 9, 3), tones, { shade: 2.4, rim: 2.4 })]
}
const pennant = (x, y, tones = lilac) => [beam(x, y, x, y - 34, 3, { rim: 0, shade: 0 }), part(curve([[x, y - 35, 'c'], [x + 14, y - 36], [x + 26, y - 28, 'c'], [x + 12, y - 25], [x, y - 20, 'c']]), tones, { shade: 2, rim: 2 })]
const bank = {
  castle: [pennant(-4, -172), tower(-58, 40, 104), tower(52, 44, 122), tower(-4, 52, 164), part(box(-2, 1, 176, 58, 4), sand, { shade: 8, rim: 4, on: path('M-18 1V-26Q-2 -44 14 -26V1Z', sand[3]) + path('M-14 1V-25Q-2 -38 10 -25V1Z', '#B7D6D0') + [[-66, -34], [-44, -34], [40, -34], [62, -34]].map(([x, y]) => path(circle(x, y, 5.4), ivory[0]) + path(circle(x + 1, y + 1, 3), sand[2])).join('') }), drift(-70, 46, 16), drift(74, 42, 14)],
  towers: [tower(-16, 30, 62), tower(22, 26, 40), pennant(-16, -66, canvas), drift(4, 48, 9)],
}

const wreck = {
  mast: (() => { // its yard is a board of its own: it carries
    const sail = curve([[-86, -300, 'c'], [86, -300, 'c'], [104, -250], [96, -196, 'c'], [82, -212], [70, -170, 'c'], [56, -196], [38, -150, 'c'], [22, -186], [6, -162, 'c'], [-12, -196], [-34, -142, 'c'], [-46, -180], [-66, -160, 'c'], [-60, -230]])
    return [part(sail, rags, { shade: 16, rim: 5, on: stroke('M-40 -290Q-22 -240 -30 -190M36 -298Q56 -250 48 -200', rags[2], 3) }), beam(0, 1, 8, -330, 15, { c: spar, shade: 5, rim: 4 }), part(soft([[-26, -122], [34, -124], [26, -92], [-18, -90]], 4), spar, { on: stroke('M-20 -110H30', spar[2], 2.4) }), [-8, 2].map((k) => part(box(3, -20 + k * 5, 22, 8, 3), rope, { shade: 2, rim: 2 }))]
  })(),
  bow: (() => {
    const hull = curve([[-150, 1, 'c'], [-142, -60], [-128, -112, 'c'], [-60, -122], [10, -142], [70, -176], [108, -206, 'c'], [112, -150], [96, -90], [62, -36], [28, 1, 'c']])
    const hole = soft([[-92, -70], [-62, -82], [-48, -66], [-26, -76], [-16, -46], [-34, -30], [-62, -36], [-84, -30]], 2)
    return [beam(96, -188, 168, -240, 10, { c: spar }), part(hull, spar, { shade: 8, rim: 4, on: stroke('M-136 -88Q0 -94 108 -176M-146 -28Q-20 -28 78 -62', spar[2], 2.6) + path(hole, spar[3]) + path(common(hole, move(hole, { x: 3, y: 4 })), '#8FB5B3') + stroke('M-74 -84V-24M-44 -84V-24', spar[1], 6) }), part(curve([[-136, -112, 'c'], [-60, -124], [10, -144], [70, -178], [112, -212, 'c'], [114, -196], [74, -160], [14, -126], [-56, -106], [-136, -96, 'c']]), lilac), part(circle(40, -110, 8), rock, { shade: 2, on: path(circle(40, -110, 4), spar[3]) }), drift(-90, 86, 18), drift(30, 64, 14), grass(-136, 1)]
  })(),
  wheel: (() => {
    const spokes = [0, 45, 90, 135].map((r) => part(move(soft([[-46, -3.4], [46, -3.4], [46, 3.4], [-46, 3.4]], 3), { x: 0, y: -62, r: r + 12 }), timber, { shade: 1.6, rim: 1.6 }))
    return [beam(0, 1, 0, -60, 16), spokes, part(`${circle(0, -62, 32)}${circle(0, -62, 22)}`, timber, { shade: 2, rim: 2.4 }), part(circle(0, -62, 8), rope, { shade: 2 }), part(box(0, 1, 46, 10), timber)]
  })(),
  lantern: [
    beam(0, 1, -2, -128, 10), beam(-8, -122, 40, -126, 7),
    { svg: path(circle(32, -92, 46), '#FFF1B8', 'opacity=".22"') + path(circle(32, -92, 29), '#FFF1B8', 'opacity=".4"') + stroke('M32 -122V-112', timber[3], 2.6) },
    part(soft([[20, -108], [44, -108], [41, -78], [23, -78]], 3), ['#FFFFFF', '#FFF3C6', '#FBDD93', '#94785C'], { rim: 0, on: stroke('M32 -108V-78', '#D9B877', 2.4) }),
    part(soft([[15, -106], [26, -117], [38, -117], [49, -106]], 2), ['#E4ECEC', '#9FB0BA', '#7A8D9C', '#56687A'], { shade: 2, rim: 2 }), part(box(32, -72, 28, 7, 2), ['#E4ECEC', '#9FB0BA', '#7A8D9C', '#56687A'], { shade: 2, rim: 0 }),
    part(box(0, 1, 30, 9), timber, { shade: 3 }),
  ],
  coil: [part(circle(0, -7, 28, 8), rope), part(circle(0, -15, 26, 8), rope), part(circle(0, -22, 24, 8), rope, { on: path(circle(0, -23, 12, 3.4), rope[3]) }), part(limb([[24, -6], [38, -2], [50, -4]], [6, 6, 5]), rope, { shade: 2, rim: 2 })],
}

export const pictures = {
  coastScenery: { box: [-180, -346, 360, 354], frames: named(bay, islands, reef, bank, wreck) },
}
