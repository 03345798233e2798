// The newcomers' first page, told without words: small scenes of the game, each with the keys and the touch buttons that make it happen.

import { circle, common, curve, edge, figure, group, limb, path, soft, spark, still, stroke } from '#kit/lib.js'
import { c } from '#kit/palette.js'
import { cream, slate } from '#kit/signs.js'
import { words } from '#kit/text.js'
import { balls } from '../../player/ball.js'
import { pictures as player } from '../../player/hero.js'
import { pictures as moves } from '../../player/moves/hero-moves.js'
import { pictures as foes } from '../../player/slime.js'
import { pictures as display } from '../../screen/hud.js'
import { pictures as pad } from '../../screen/pad.js'
import { pictures as pickups } from '../../things/pickups.js'
import { pictures as ground } from '../../worlds/1/ground.js'
import { pictures as masonry } from '../../worlds/1/places/castle.js'

const W = 296 // width of a scene
const PITCH = 308 // from one to the next
const block = (x, y, w, h, r) => soft([[x, y], [x + w, y], [x + w, y + h], [x, y + h]], r)

// ------------------------------------------------------------------------------------------------ scenes
const FLOOR = 44 // the ground's height in a scene

/** A window into the first world from x to W, h high, its lower edge at 0. */
function scene(x, h, body, shift) {
  const frame = block(x, -h, W - x, h, 20)
  const peak = (at, top, half, lean) => {
    const whole = curve([[at - half, 0, 'c'], [at - half * 0.42, -top * 0.46], [at + lean, -top, 'c'], [at + half * 0.42, -top * 0.5], [at + half, 0, 'c']])
    const dark = common(whole, curve([[at + lean, -top - 4, 'c'], [at + lean * 0.4 - 4, -top * 0.66], [at + lean + 8, -top * 0.42], [at - 6, 0, 'c'], [at + half, 0, 'c'], [at + half, -top, 'c']]))
    const snow = `M${at - half} ${-top - 9}H${at + half}V${-top * 0.7}L${at + lean + 12} ${-top * 0.62}L${at + lean + 2} ${-top * 0.74}L${at + lean - 10} ${-top * 0.6}L${at - half} ${-top * 0.72}Z`
    return path(whole, '#DCE5CB') + path(dark, '#B3CFCE') + path(common(whole, snow), '#FFFDF0') + path(common(dark, snow), '#D3E3E4')
  }
  const mist = curve([[-20, 0, 'c'], [-20, -FLOOR - 30], [W * 0.16, -FLOOR - 38], [W * 0.34, -FLOOR - 20], [W * 0.56, -FLOOR - 40], [W * 0.8, -FLOOR - 22], [W + 20, -FLOOR - 34], [W + 20, 0, 'c']])
  const sun = [52, 40, 27].map((r, i) => path(circle(x + 46, -h * 0.76, r), ['#E3ECD9', '#F3F0D8', '#FFFDF0'][i])).join('')
  const soil = [0, 1, 2, 3, 4].map((i) => group(ground.TiledGrassPlatform.frames[`0.${1 + (i % 2)}`], { x: i * 64, y: -FLOOR })).join('')
  const id = `scene-${x}-${h}`
  return (
    `<clipPath id="${id}">${path(frame, '#000')}</clipPath><g clip-path="url(#${id})">` +
    path(frame, '#CFE5DF') + sun + peak(W * 0.72 + shift, h * 0.74, 108, 16) + peak(W * 0.3 + shift, h * 0.5, 84, 10) + path(mist, '#F1F3E0') + soil + body +
    `</g>${stroke(frame, slate, 12)}${stroke(frame, cream, 3.5)}`
  )
}

/** A way through the air in dots, with a point at its end. */
const way = (d, [x, y, r]) => stroke(d, '#1E7683', 6, 'stroke-dasharray="0.1 13"') + path(soft([[-9, -10], [10, 0], [-9, 10]], 2), '#1E7683', `transform="translate(${x} ${y}) rotate(${r})"`)

/** The hero as she is in play. */
const poses = {
  run: player.Player.frames['2.0'],
  jump: player.Player.frames['1.1'],
  fall: player.Player.frames['1.2'],
  rest: player.Player.frames['0.2'],
  climb: moves.PlayerClimb.frames['0.0'],
  throw: moves.PlayerLegs.frames['0.3'] + moves.PlayerPitch.frames['0.1'],
}
const brinco = (pose, x, y) => group(poses[pose], { x, y, s: 1.2 })
const standing = -FLOOR - 55 * 1.2 // the hero's origin, his feet on the ground

// ------------------------------------------------------------------------------------------------ controls
/** A key with its name or an arrow on it, its middle at x,y. */
function key(label, x, y, w = 46) {
  const [h, size] = [44, label.length > 1 ? 21 : 28]
  const cap = block(x - w / 2, y - h / 2, w, h, 9)
  const arrows = { left: 180, right: 0, up: -90, down: 90 }
  const sign =
    label in arrows
      ? path(soft([[12, 0], [-1, -11], [-1, -4], [-12, -4], [-12, 4], [-1, 4], [-1, 11]], 2), slate, `transform="translate(${x} ${y - 2}) rotate(${arrows[label]})"`)
      : path(words(label, x, y + size * 0.36 - 2, size, { anchor: 'middle' }), slate)
  return path(block(x - w / 2 - 3, y - h / 2 - 3, w + 6, h + 10, 12), '#0F2B3B') + path(block(x - w / 2, y - h / 2 + 4, w, h, 9), '#C9BFA4') + path(cap, cream) + path(edge(cap, 2, 2.4), '#FFFFFF') + sign
}

/** A hand whose finger touches 0,0. */
const hand = figure([
  { d: soft([[8, 54], [44, 40], [54, 66], [18, 78]], 5), c: c.teal, shade: 4, rim: 3 },
  { d: curve([[12, 30], [10, 44], [20, 56], [36, 52], [44, 42], [42, 30], [32, 20], [20, 22]]), c: c.skin, shade: 4, rim: 2 },
  { d: limb([[3, 6], [11, 20], [21, 36]], [11, 12.5, 14]), c: c.skin, shade: 2.4, rim: 2.4 },
  { svg: stroke('M25 25L29 33M33 25L36 32', c.skin[2], 2.6) },
], { out: 2.4, inner: 1.8 })

/** A button of the touch pad, as large as the finger needs it. */
const touch = (name, x, y, { r = 0, s = 0.76 } = {}) => group(path(circle(0, 0, 57), '#5E8EA3') + pad[name].frames['0.0'], { x, y, r, s })
const finger = (x, y) => group(hand, { x, y, s: 0.74 })

const foe = (x, more) => group(foes.SlimeWalk.frames['0.0'], { x, y: -FLOOR - 28, s: 1.2, ...more })
const taken = (name, x, y, s = 1.5) => group(pickups[name].frames['0.1'], { x, y, s })
const burst = (x, y, s = 1) => spark(x, y, 20 * s, c.gold[1]) + spark(x, y, 13 * s) + spark(x - 20 * s, y - 12 * s, 8 * s, c.gold[1]) + spark(x + 18 * s, y + 12 * s, 7 * s, c.gold[1])
const flying = (x, y) => path(`M${x - 66} ${y}Q${x - 18} ${y - 11} ${x} ${y - 10}V${y + 10}Q${x - 18} ${y + 11} ${x - 66} ${y}Z`, '#FFFFFF', 'opacity=".8"') + group(balls['0.0'], { x, y, s: 0.13 })

/** How: running, jumping, climbing, throwing; the keys and the touch buttons below each scene. */
const how = [
  [
    brinco('run', 156, standing) + way('M222 -80H256', [268, -80, 0]),
    key('left', 34, 34) + key('right', 88, 34) + key('A', 34, 90) + key('D', 88, 90) + touch('LeftButton', 166, 62, { s: 0.7 }) + touch('RightButton', 250, 62, { s: 0.7 }) + finger(262, 74),
  ],
  [
    way('M52 -62C90 -210 190 -210 232 -72', [235, -62, 76]) + brinco('jump', 138, -152),
    key('Space', 78, 34, 124) + key('right Shift', 78, 90, 124) + touch('JumpButton', 222, 62, { s: 0.92 }) + finger(238, 76),
  ],
  [
    group(masonry.Ladder.frames['0.0'], { x: 148, y: -142, s: 1.2 }) + brinco('climb', 148, -128) + way('M222 -80V-150', [222, -164, -90]),
    key('up', 34, 34) + key('down', 34, 90) + key('W', 88, 34) + key('S', 88, 90) + touch('LeftButton', 166, 62, { r: 90, s: 0.7 }) + touch('LeftButton', 250, 62, { r: -90, s: 0.7 }) + finger(178, 74),
  ],
  [
    brinco('throw', 66, standing) + flying(178, -66) + foe(248),
    key('X', 78, 34, 124) + key('right Ctrl', 78, 90, 124) + touch('shoot', 222, 62, { s: 0.92 }) + finger(238, 76),
  ],
]

const gain = (label, x, y) => stroke(words(label, x, y, 42), slate, 10) + path(words(label, x, y, 42), c.gold[1])
const longerLife = group(
  display.lifeBack.frames['0.0'] + group(display.BarraSprite.frames['0.0'], { x: 44, y: 10, sx: 240, sy: 1 }) +
    path(block(284, 7, 122, 26, 4), '#FFFFFF') + path(block(288, 11, 114, 18, 2), c.gold[1]) + display.lifeFront.frames['0.0'],
  { x: 26, y: -218, s: 0.45 },
)
const asleep = words('z', 150, -168, 24) + words('z', 164, -188, 32)

/** What: stomping, hearts, balls, the pause. */
const what = [
  way('M36 -80C50 -190 118 -216 152 -190', [160, -180, 40]) + group(foes.SlimeWalk.frames['0.5'], { x: 178, y: -FLOOR - 16, sx: 1.45, sy: 0.74 }) + brinco('fall', 172, -150) + burst(238, -100),
  longerLife + brinco('run', 92, standing) + taken('LifeHeart', 190, -104, 1.35) + gain('+', 222, -112),
  group(display.shotsBack.frames['0.0'], { x: 26, y: -218 }) + path(words('5', 80, -187, 31), cream) + gain('+1', 150, -184) + brinco('run', 92, standing) + taken('BaseballBallCharge', 184, -98, 1.25),
  key('P', 50, -188, 52) + group(display.PauseButon.frames['0.0'], { x: 232, y: -188, s: 1.2 }) + finger(242, -176) +
    brinco('rest', 112, standing) + group(foes.SlimeWalk.frames['0.5'], { x: 214, y: -FLOOR - 26, s: 1.2 }) + stroke(asleep, slate, 8) + path(asleep, cream),
]

const row = (h, cells) => {
  const box = block(-628, -h / 2, 1256, h, 30)
  return stroke(box, '#12303F', 8) + path(box, slate) + path(edge(box, 4, 5), '#4C7C90') + cells.map((cell, i) => group(cell, { x: i * PITCH - 610 })).join('')
}

export const pictures = {
  NewObject: {
    box: [-634, -212, 1268, 424],
    frames: still(row(412, how.map(([play, controls], i) => group(scene(i ? 0 : 92, 250, play, i * 14 - 20), { y: 62 }) + group(controls, { y: 70 })))),
  },
  NewObject2: { box: [-634, -142, 1268, 284], frames: still(row(272, what.map((play, i) => group(scene(0, 236, play, 30 - i * 16), { y: 118 })))) },
}
