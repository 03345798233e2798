// The tutorial, without words: small scenes of the game, and below them the keys or touch buttons that the player presses.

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

const W = 296 // width of a scene
const PITCH = 308 // from one to the next
const block = (x, y, w, h, r) => soft([[x, y], [x + w, y], [x + w, y + h], [x, y + h]], r)

// ------------------------------------------------------------------------------------------------ scenes
const FLOOR = 44 // the ground's height in a scene

/** A window into the first world from x to W, h high, its lower edge at 0. `behind` stands behind the turf. */
function scene(x, h, body, shift, behind = '') {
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
    path(frame, '#CFE5DF') + sun + peak(W * 0.72 + shift, h * 0.74, 108, 16) + peak(W * 0.3 + shift, h * 0.5, 84, 10) + path(mist, '#F1F3E0') + behind + soil + body +
    `</g>${stroke(frame, slate, 12)}${stroke(frame, cream, 3.5)}`
  )
}

/** A way through the air in dots, with a point at its end. */
const way = (d, [x, y, r]) => stroke(d, '#1E7683', 6, 'stroke-dasharray="0.1 13"') + path(soft([[-9, -10], [10, 0], [-9, 10]], 2), '#1E7683', `transform="translate(${x} ${y}) rotate(${r})"`)

/** The player's pictures in the game. */
const poses = {
  run: player.Player.frames['2.0'],
  jump: player.Player.frames['1.1'],
  fall: player.Player.frames['1.2'],
  rest: player.Player.frames['0.2'],
  throw: moves.PlayerLegs.frames['0.3'] + moves.PlayerPitch.frames['0.1'],
}
const brinco = (pose, x, y) => group(poses[pose], { x, y, s: 1.2 })
const standing = -FLOOR - 55 * 1.2 // the y of the player's origin when she stands on the ground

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

/** A step of ground, its top h above the floor. */
const step = (x, h) => {
  const { frames } = ground.TiledGrassPlatform
  const at = (id, dy) => group(frames[id], { x, y: -FLOOR - h + dy })
  return path(block(x + 6, -FLOOR - h + 9, 52, h, 2), '#7A544D') + (h > 64 ? at('0.6', 64) + at('0.7', 64) : '') + at('0.14', 0)
}

/** How long to press: a bar that fills up to `part`. */
const hold = (x, y, part) => {
  const [w, h] = [104, 22]
  const bar = block(x, y - h / 2, w * part, h, 8)
  return path(block(x - 5, y - h / 2 - 5, w + 10, h + 10, 14), '#0F2B3B') + path(bar, c.gold[1]) + path(edge(bar, 2.4, 3), c.gold[0]) + path(edge(bar, -2, -3), c.gold[2])
}

/** The scenes of the first board: running, a hop, a high jump, throwing. */
const how = [
  [brinco('run', 156, standing) + way('M222 -80H256', [268, -80, 0])],
  [way('M26 -66C40 -130 60 -150 84 -150M134 -150C160 -150 174 -144 183 -134', [190, -124, 54]) + brinco('jump', 96, -128), step(180, 34) + taken('Coin', 214, -FLOOR - 60, 0.9)],
  [way('M26 -66C36 -170 56 -214 84 -214M140 -216C170 -214 186 -204 193 -194', [200, -183, 56]) + brinco('jump', 104, -178), step(192, 92) + taken('Coin', 224, -FLOOR - 118, 0.9)],
  [brinco('throw', 66, standing) + flying(178, -66) + foe(248)],
]

const large = (x, ...keys) => group(keys.join(''), { x, y: 62, s: 1.3 })
const space = large(82, key('Space', 0, 0, 100))
const byKeys = [
  large(194, key('left', -27, 0), key('right', 27, 0)),
  space + hold(168, 62, 0.22),
  space + hold(168, 62, 1),
  large(148, key('X', 0, 0)) + key('Esc', 50, 216, 62),
]
const byTouch = [
  touch('LeftButton', 134, 62, { s: 0.86 }) + touch('RightButton', 238, 62, { s: 0.86 }) + finger(254, 76),
  touch('JumpButton', 82, 62, { s: 0.92 }) + finger(98, 76) + hold(168, 62, 0.22),
  touch('JumpButton', 82, 62, { s: 0.92 }) + finger(98, 76) + hold(168, 62, 1),
  touch('shoot', 148, 62, { s: 0.92 }) + finger(164, 76),
]

const gain = (label, x, y) => stroke(words(label, x, y, 42), slate, 10) + path(words(label, x, y, 42), c.gold[1])
const longerLife = group(
  display.lifeBack.frames['0.0'] + group(display.BarraSprite.frames['0.0'], { x: 44, y: 10, sx: 240, sy: 1 }) +
    path(block(284, 7, 122, 26, 4), '#FFFFFF') + path(block(288, 11, 114, 18, 2), c.gold[1]) + display.lifeFront.frames['0.0'],
  { x: 26, y: -218, s: 0.45 },
)
const asleep = words('z', 150, -168, 24) + words('z', 164, -188, 32)

/** The scenes of the second board: stomping, hearts, balls, the pause. */
const what = [
  way('M36 -80C50 -190 118 -216 152 -190', [160, -180, 40]) + group(foes.SlimeWalk.frames['0.5'], { x: 178, y: -FLOOR - 16, sx: 1.45, sy: 0.74 }) + brinco('fall', 172, -150) + burst(238, -100),
  longerLife + brinco('run', 92, standing) + taken('LifeHeart', 190, -104, 1.35) + gain('+', 222, -112),
  group(display.shotsBack.frames['0.0'], { x: 26, y: -218 }) + path(words('5', 80, -187, 31), cream) + gain('+1', 150, -184) + brinco('run', 92, standing) + taken('BaseballBallCharge', 184, -98, 1.25),
  group(display.PauseButon.frames['0.0'], { x: 232, y: -188, s: 1.2 }) + finger(242, -176) +
    brinco('rest', 112, standing) + group(foes.SlimeWalk.frames['0.5'], { x: 214, y: -FLOOR - 26, s: 1.2 }) + stroke(asleep, slate, 8) + path(asleep, cream),
]

const row = (h, cells) => {
  const box = block(-628, -h / 2, 1256, h, 30)
  return stroke(box, '#12303F', 8) + path(box, slate) + path(edge(box, 4, 5), '#4C7C90') + cells.map((cell, i) => group(cell, { x: i * PITCH - 610 })).join('')
}

const controls = (cells) => ({ box: [-634, 60, 1268, 270], frames: still(cells.map((cell, i) => group(cell, { x: i * PITCH - 610, y: 70 })).join('')) })

export const pictures = {
  NewObject: {
    box: [-634, -212, 1268, 424],
    frames: still(row(412, how.map(([play, behind], i) => group(scene(i ? 0 : 92, 250, play, i * 14 - 20, behind), { y: 62 })))),
  },
  NewObject2: { box: [-634, -142, 1268, 284], frames: still(row(272, what.map((play, i) => group(scene(0, 236, play, 30 - i * 16), { y: 118 })))) },
  controls: controls(byKeys),
  'controls touch': controls(byTouch),
}
