// One scene as it is drawn. A frame goes one way through it: the camera follows the world, the answers tell everything
// else what has happened, the display gives way; then all is drawn, from the backdrop to the display.
import type { Thing } from '../engine/thing.ts'
import type { World } from '../engine/world.ts'
import { Answers } from './answers.ts'
import { Camera, glide } from './camera.ts'
import { BossBar } from './display/boss-bar.ts'
import { Display } from './display/display.ts'
import { putWords } from './display/words.ts'
import { Effects } from './effects/effects.ts'
import { Shots } from './effects/shots.ts'
import { type Brush, putFrame, putFrames } from './graphics/brush.ts'
import type { BackdropLayer, Gallery, Picture } from './graphics/gallery.ts'
import { Hero } from './player/hero.ts'
import { putBackdrop } from './scene/backdrop.ts'
import { type Actor, Cast } from './scene/cast.ts'
import { Poses } from './scene/poses.ts'

/** Pixels that the panel at the goal comes down. */
const PANEL = 640

export class Stage {
  readonly world: World
  /** The player's body. Her picture is a thing of its own. */
  readonly player: Thing | undefined
  readonly camera: Camera
  readonly cast: Cast
  readonly effects: Effects
  readonly hero: Hero
  readonly poses: Poses
  readonly shots: Shots
  readonly answers: Answers
  private readonly display = new Display()
  private readonly bossBar: BossBar
  private readonly backdrop: readonly BackdropLayer[]
  private readonly gallery: Gallery
  private readonly brush: Brush
  private time = -1
  /** Steps in which time didn't stand still. */
  private clock = 0

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.gallery = gallery
    this.brush = gallery.brush
    this.backdrop = gallery.backdrop(world.look.backdrop ?? world.look.theme)
    this.player = world.characters.find(({ body, is }) => body?.values.played && is.role !== 'companion')
    this.camera = new Camera(world, this.player)
    this.cast = new Cast(world, gallery)
    this.effects = new Effects(gallery, world.look.theme)
    this.hero = new Hero(world, gallery, this.camera, this.player)
    this.poses = new Poses(world, this.hero)
    this.shots = new Shots(world, this.effects)
    this.answers = new Answers(this)
    this.bossBar = new BossBar(world, gallery)
    this.cast.update()
  }

  /** Draws the world `between` its last step and the one before. */
  draw(between: number, margin: number, below: number) {
    const { brush, camera, cast, effects, world } = this
    camera.margin = margin
    if (world.time !== this.time) this.follow()
    const { x, y, reach } = camera.aim(brush, between)
    const clock = this.clock + (between - 1) * world.timeScale
    putBackdrop(this.backdrop, world.look, x, clock, margin, below, world.height - 360 - y)
    for (const actor of cast.inScene) this.put(actor, between, x - reach, x + reach)
    effects.draw(brush)
    brush.zoom = 1
    for (const actor of cast.onScreen) {
      const { anchor, foot, layer } = actor.thing
      brush.x = anchor * margin
      brush.y = layer === 'Complete' ? (camera.panel - 1) * PANEL : foot * below
      this.put(actor, between, -Infinity, Infinity)
    }
  }

  /** The world has made a step, or several, since it was last drawn. */
  follow() {
    const { answers, bossBar, camera, cast, display, effects, hero, poses, world } = this
    const { layers, time, timeScale } = world
    const steps = Math.max(1, time - this.time)
    this.time = time
    this.clock += steps * timeScale
    // at the goal time stands still, but the feast goes on
    const passed = layers.Complete ? steps : steps * timeScale
    camera.follow(steps, passed)
    effects.step(passed)
    hero.step(passed)
    poses.step(passed)
    answers.follow(passed)
    bossBar.step(steps * timeScale, camera)
    display.step(steps * timeScale, cast.inScene, camera, bossBar.isThere)
  }

  /** Draws a thing if it is seen between these sides. */
  private put(actor: Actor, between: number, left: number, right: number) {
    const { thing, picture, land } = actor
    const { brush, shots } = this
    if (land) {
      land.put(brush, left, right)
      return
    }
    if (!thing.visible || thing.opacity <= 0 || !this.world.layers[thing.layer]) return
    if (thing.is.role === 'bossLife') {
      const { x = 0 } = this.poses.of(actor)
      if (!thing.is.stretched) this.bossBar.put(brush, this.camera, x, this.display.shown(thing))
      return
    }
    const x = glide(thing.wasX, thing.x, between)
    const y = glide(thing.wasY, thing.y, between)
    const reach = actor.reach * thing.scaleX
    if (x + reach < left || x - reach > right || shots.isHidden(thing)) return
    if (thing.is.shot) shots.putTrail(brush, thing, x, y)
    if (thing.is.role === 'hero' && picture) this.hero.draw(brush, thing, picture, x, y)
    else this.putPosed(actor, x, y)
    brush.tint = 0xffffff
    brush.opacity = 255
    brush.glow = 0
  }

  private putPosed(actor: Actor, thingX: number, thingY: number) {
    const { thing, picture } = actor
    const { brush } = this
    const shown = thing.layer === 'Screen' ? this.display.shown(thing) : 1
    const { x: aside = 0, y: below = 0, size = 1, glow = 0, opacity = thing.opacity * shown } = this.poses.of(actor)
    const x = thingX + aside
    const y = thingY + below
    brush.tint = thing.tint
    brush.opacity = opacity
    brush.glow = glow
    if (thing.text) putWords(brush, this.gallery, thing.text, x, y)
    const frame = picture && (picture.frames[thing.animation]?.[thing.frame] ?? picture.frames[0]?.[0])
    if (!frame) return
    if (thing.is.stretched) putFrames(brush, this.cast.piecesOf(actor, frame), x, y)
    else {
      const wide = isBar(picture) ? Math.max(0, thing.width) : thing.scaleX * size
      putFrame(brush, frame, x, y, thing.flip ? -wide : wide, thing.scaleY * size)
    }
  }
}

/** Bars are drawn 1 px wide and shown as wide as they count. */
const isBar = ({ box }: Picture) => box[2] - box[0] === 1
