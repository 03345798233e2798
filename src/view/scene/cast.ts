// Everything that a scene shows, in the order in which it is drawn.
import type { LayerName, Thing } from '../../engine/thing.ts'
import type { Look, World } from '../../engine/world.ts'
import type { Frame } from '../graphics/brush.ts'
import type { Gallery, Picture } from '../graphics/gallery.ts'
import { stretch } from '../graphics/stretch.ts'
import { DEPTH, Land } from './land.ts'

export interface Actor {
  thing: Thing
  picture: Picture | undefined
  /** How far its picture reaches from its origin to either side. */
  reach: number
  /** The pieces of each frame, if the thing is stretched. */
  pieces: Map<Frame, readonly Frame[]>
  /** All ground of its kind, which is drawn with it. */
  land: Land | undefined
  /** How the thing was at the last step. */
  opacity: number
  width: number
  text: string
  /** The time at which its text changed. */
  textSince: number
}

/** What reaches the upper edge of the scene goes on for so many pixels above it: the view can rise. */
const HEIGHT = 240
/** Pixels from that edge at which a thing still reaches it. */
const EDGE = 30

const ORDER: Record<LayerName, number> = { '': 0, Screen: 1, Menu: 2, Complete: 3 }

/** The name of a thing's picture: empty if it is never drawn. */
export function pictureName({ kind, is, drawing }: Thing, look: Look): string {
  const called = is.picture ?? kind.name
  const name = look.pictures?.[called] ?? called
  return name && drawing ? `${name} ${drawing}` : name
}

const inFront = (a: Actor, b: Actor) =>
  ORDER[a.thing.layer] - ORDER[b.thing.layer] || a.thing.z - b.thing.z || a.thing.id - b.thing.id

export class Cast {
  readonly world: World
  actors: Actor[] = []
  /** Those that the camera passes, and those that lie above and stay on the screen. */
  inScene: readonly Actor[] = []
  onScreen: readonly Actor[] = []
  private readonly gallery: Gallery
  /** The world's things at the last step, and how many it had created. */
  private things: readonly Thing[] = []
  private created = 0

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.gallery = gallery
  }

  /** Lets in what is new and sends away what is gone. Tells both, and a shot that came and went unseen. */
  update() {
    const { created, lastShot, things } = this.world
    if (things === this.things) return { entered: [], left: [], missed: undefined }
    const isNew = ({ id }: Thing) => id >= this.created
    this.things = things
    for (const actor of this.actors) if (actor.land) actor.thing = this.world.first(actor.thing.kind) ?? actor.thing
    const left = this.actors.filter(({ thing }) => thing.gone)
    this.actors = this.actors.filter(({ thing }) => !thing.gone)
    const kept = this.actors.length
    for (const thing of things) if (isNew(thing)) this.add(thing)
    const entered = this.actors.slice(kept).map(({ thing }) => thing)
    // a shot that hits at once is gone before it can enter
    const missed = lastShot?.gone && isNew(lastShot) ? lastShot : undefined
    this.created = created
    this.actors.sort(inFront)
    this.inScene = this.actors.filter(({ thing }) => !thing.layer)
    this.onScreen = this.actors.filter(({ thing }) => thing.layer)
    return { entered, left, missed }
  }

  private add(thing: Thing) {
    const { kind, is, opacity, text, width } = thing
    const picture = this.pictureOf(thing)
    const isMarker = is.stretched && !picture
    if (isMarker || (picture?.terrain && this.actors.some((actor) => actor.land && actor.thing.kind === kind))) return
    const land = picture?.terrain && new Land(this.world, kind, picture.frames[0] ?? [])
    const [left = 0, , right = 0] = picture?.box ?? []
    const reach = is.stretched ? width / 2 + right - left : Math.max(-left, right)
    const pieces = new Map<Frame, readonly Frame[]>()
    this.actors.push({ thing, picture, reach, pieces, land, opacity, width, text, textSince: -Infinity })
  }

  private pictureOf(thing: Thing) {
    const { look, layers } = this.world
    const name = pictureName(thing, look)
    const seen = thing.visible && layers[thing.layer]
    return name ? this.gallery.find(name, look.theme, seen) : undefined
  }

  /** The pieces of what is stretched. */
  piecesOf({ thing, picture, pieces }: Actor, frame: Frame): readonly Frame[] {
    let made = pieces.get(frame)
    if (!made && picture) {
      made = stretch(picture, frame, thing.width, thing.height, ...this.beyond(thing))
      pieces.set(frame, made)
    }
    return made ?? []
  }

  /** How far the picture of a thing at the scene's edge goes on beyond it. */
  private beyond({ is, solid, layer, y, height }: Thing): [above: number, below: number] {
    if (layer || is.thick || is.climbed || (is.role && is.role !== 'water')) return [0, 0]
    return [y - height / 2 <= EDGE && !solid ? HEIGHT : 0, y + height / 2 >= this.world.height ? DEPTH : 0]
  }
}
