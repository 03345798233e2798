// Pictures of all worlds, with a light of their own for the dark city: warm around things that help, hot around those that
// hurt. On wet roofs the light is mirrored.

import { circle, common, path } from '#kit/lib.js'
import { halo } from '#kit/night.js'
import { pictures as heroes } from '../../player/hero.js'
import { pictures as slimes } from '../../player/slime.js'
import { pictures as foes } from '../../things/foes.js'
import { pictures as later } from '../../things/later/foes.js'
import { pictures as pickups } from '../../things/pickups.js'

/** Adds something behind every frame. `only` picks the frames that stand on the ground. */
const behind = ({ box: [left, top, width, height], frames, ...rest }, [l, t, r, b], light, only = () => true) => {
  const [x, y] = [Math.min(left, l), Math.min(top, t)]
  return { ...rest, box: [x, y, Math.max(left + width, r) - x, Math.max(top + height, b) - y], frames: Object.fromEntries(Object.entries(frames).map(([id, svg]) => [id, (only(id) ? light : '') + svg])) }
}
const around = (picture, r, colour, strength = 0.1) => behind(picture, [-r, -r, r, r], halo(0, 0, r, colour, strength, 3))
/** A streak of light on the wet edge below its feet. */
const mirrored = (picture, foot, wide, colour, only) => {
  const streak = (w, h, o) => path(common(circle(0, foot + 2, w, h), `M-99 ${foot}H99V${foot + 30}H-99Z`), colour, `opacity="${o}"`)
  return behind(picture, [-wide, foot, wide, foot + 20], streak(wide, 17, 0.3) + streak(wide * 0.66, 11, 0.4), only)
}
const hot = '#FF6A4A'
const pink = '#FF4F9E'

export const pictures = {
  Player: mirrored(heroes.Player, 55, 30, '#FFE0A0', (id) => !id.startsWith('1') && Number(id.split('.')[0]) < 4),
  SlimeWalk: mirrored(slimes.SlimeWalk, 24, 35, hot),
  SlimeWalk2: mirrored(later.SlimeWalk2, 24, 34, '#FF4A6A'),
  Fly: around(foes.Fly, 56, hot, 0.08),
  piranha: mirrored(foes.piranha, 25, 46, pink),
  Coin: around(pickups.Coin, 34, '#FFB23E'),
  LifeHeart: around(pickups.LifeHeart, 38, '#FFB84E'),
  BaseballBallCharge: around(pickups.BaseballBallCharge, 40, '#FFB23E'),
  enemyshoot: around(pickups.enemyshoot, 24, pink, 0.2),
}
