// One scene as it is drawn: its backdrop, its things and the answers to what happens.
import type { World } from '../engine/world.ts'
import { Answers } from './answers.ts'
import { putBackdrop } from './backdrop.ts'
import { BossBar } from './boss-bar.ts'
import { type Brush, putFrame, putFrames } from './brush.ts'
import { type Actor, Cast } from './cast.ts'
import { Display, type OnScreen } from './display.ts'
import type { BackdropLayer, Gallery, Picture } from './gallery.ts'
import { putWords } from './words.ts'

const MIDDLE_X = 640
const MIDDLE_Y = 360
/** What moves farther in one step has leapt: there is nothing between. */
const LEAP = 60

export class Stage {
  readonly world: World
  readonly cast: Cast
  private readonly brush: Brush
  private readonly gallery: Gallery
  private readonly backdrop: readonly BackdropLayer[]
  readonly answers: Answers
  private readonly display = new Display()
  private readonly bossBar: BossBar
  private readonly onScreen: OnScreen = {
    x: (x) => MIDDLE_X + (x - this.cameraX) * (this.world.look.zoom ?? 1),
    y: (y) => MIDDLE_Y + (y - this.cameraY + this.rose) * (this.world.look.zoom ?? 1),
    margin: 0,
  }
  private time = -1
  private cameraX: number
  private cameraY: number
  private cameraWasX: number
  private cameraWasY: number
  /** How far the view has risen with her: what lies far behind stays where it is. */
  rose: number
  private roseWas: number
  /** Steps in which time didn't stand still. */
  private clock = 0
  private clockWas = 0

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.gallery = gallery
    this.brush = gallery.brush
    this.backdrop = gallery.backdrop(world.look.backdrop ?? world.look.theme)
    this.cast = new Cast(world, gallery)
    this.answers = new Answers(world, gallery)
    this.bossBar = new BossBar(world, gallery)
    this.cameraX = this.cameraWasX = this.middle
    this.cameraY = this.cameraWasY = world.cameraY
    this.rose = this.roseWas = this.answers.poses.rise
    this.cast.update()
  }

  draw(between: number, margin: number, below: number) {
    const { world, brush } = this
    this.onScreen.margin = margin
    if (world.time !== this.time) this.follow()
    const cameraX = glide(this.cameraWasX, this.cameraX, between) + this.answers.aside
    const cameraY = glide(this.cameraWasY, this.cameraY, between)
    const climb = world.height - MIDDLE_Y - cameraY
    putBackdrop(this.backdrop, world.look, cameraX, glide(this.clockWas, this.clock, between), margin, below, climb)

    const { zoom = 1 } = world.look
    brush.zoom = zoom
    brush.x = MIDDLE_X - cameraX * zoom
    brush.y = MIDDLE_Y - (cameraY - glide(this.roseWas, this.rose, between)) * zoom + this.answers.drop
    const left = cameraX - (MIDDLE_X + margin) / zoom
    const right = cameraX + (MIDDLE_X + margin) / zoom
    const { actors, inScene } = this.cast
    for (let i = 0; i < inScene; i++) this.put(actors[i] as Actor, between, left, right)
    this.answers.draw(brush)

    brush.zoom = 1
    for (let i = inScene; i < actors.length; i++) {
      const actor = actors[i] as Actor
      brush.x = actor.thing.anchor * margin
      brush.y = actor.thing.foot * below
      this.put(actor, between, -Infinity, Infinity)
    }
  }

  private get middle() {
    return this.world.cameraX + (this.world.look.aside ?? 0)
  }

  /** The world has made a step, or several, since it was last drawn. */
  private follow() {
    const { world } = this
    const steps = Math.max(1, world.time - this.time)
    this.time = world.time
    // of several steps only the last one is drawn
    this.cameraWasX = this.middle - (this.middle - this.cameraX) / steps
    this.cameraWasY = world.cameraY - (world.cameraY - this.cameraY) / steps
    this.cameraX = this.middle
    this.cameraY = world.cameraY
    this.clockWas = this.clock + (steps - 1) * world.timeScale
    this.clock += steps * world.timeScale
    this.answers.follow(this.cast, steps)
    const { rise } = this.answers.poses
    this.roseWas = rise - (rise - this.rose) / steps
    this.rose = rise
    this.clear(steps * world.timeScale)
  }

  /** Lets the boss's bar come, and the display give way. */
  private clear(passed: number) {
    const { bossBar, cast, onScreen } = this
    bossBar.step(passed, onScreen)
    this.display.step(passed, cast.actors.slice(0, cast.inScene), onScreen, bossBar.isThere)
  }

  /** Draws a thing if it is seen between these sides. */
  private put(actor: Actor, between: number, left: number, right: number) {
    const { thing, picture, land } = actor
    const { brush } = this
    if (land) {
      land.put(brush, left, right)
      return
    }
    if (!thing.visible || thing.opacity <= 0 || !this.world.layers[thing.layer]) return
    if (thing.is.role === 'bossLife') {
      if (!thing.is.stretched)
        this.bossBar.put(brush, this.onScreen, this.answers.poses.of(actor, brush).x, this.display.shown(thing))
      return
    }
    const x = glide(thing.wasX, thing.x, between)
    const reach = actor.reach * thing.scaleX
    if (x + reach < left || x - reach > right || this.answers.shots.isHidden(thing)) return
    const y = glide(thing.wasY, thing.y, between)
    this.answers.underlay(brush, thing, x, y)
    brush.tint = thing.tint
    brush.opacity = thing.opacity * (thing.layer === 'Screen' ? this.display.shown(thing) : 1)
    const pose = this.answers.poses.of(actor, brush)
    if (thing.text) putWords(brush, this.gallery, thing.text, x + pose.x, y + pose.y)
    const frame = picture && (picture.frames[thing.animation]?.[thing.frame] ?? picture.frames[0]?.[0])
    if (frame) {
      if (thing.is.stretched) putFrames(brush, this.cast.piecesOf(actor, frame), x + pose.x, y + pose.y)
      else {
        const wide = isBar(picture) ? Math.max(0, thing.width) : thing.scaleX * pose.wide
        const high = thing.scaleY * pose.high
        if (thing.is.role === 'hero') this.answers.poses.putHero(brush, actor, x, y + pose.y, wide, high)
        else putFrame(brush, frame, x + pose.x, y + pose.y, thing.flip ? -wide : wide, high)
      }
    }
    brush.tint = 0xffffff
    brush.opacity = 255
    brush.glow = 0
  }
}

/** Bars are drawn 1 px wide and shown as wide as they count. */
const isBar = ({ box }: Picture) => box[2] - box[0] === 1

const glide = (from: number, to: number, between: number) =>
  Math.abs(to - from) > LEAP ? to : from + (to - from) * between
