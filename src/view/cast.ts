// Everything that a scene shows, in the order in which it is drawn.
import type { LayerName, Thing } from '../engine/thing.ts'
import type { Look, World } from '../engine/world.ts'
import type { Frame } from './brush.ts'
import type { Gallery, Picture } from './gallery.ts'
import { DEPTH, Land } from './land.ts'
import { stretch } from './stretch.ts'

export interface Actor {
  thing: Thing
  picture: Picture | undefined
  /** How far it reaches from its origin to either side. */
  reach: number
  /** The pieces that a frame of something stretched consists of. */
  pieces: Map<Frame, readonly Frame[]>
  /** It stands for all ground of its kind. */
  land: Land | undefined
  /** How it was at the last step, and when its text changed. */
  opacity: number
  width: number
  text: string
  textSince: number
}

/** What reaches the upper edge of the scene goes on so far above it: the view can rise. */
const HEIGHT = 240
const EDGE = 30

/** Who wants to know of everything that comes and goes. */
interface Watcher {
  enter(actor: Actor): void
  leave(actor: Actor): void
}

const ORDER: Record<LayerName, number> = { '': 0, Screen: 1, Menu: 2, Complete: 3 }

/** Empty for what is never drawn. */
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
  /** So many of them move with the camera; the others lie above, still on the screen. */
  inScene = 0
  private readonly gallery: Gallery
  private things: readonly Thing[] = []

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.gallery = gallery
  }

  /** Lets in what is new and sends away what is gone. */
  update(watcher?: Watcher) {
    const { things } = this.world
    if (things === this.things) return
    const youngest = this.things.at(-1)?.id ?? -1
    this.things = things
    let kept = 0
    for (const actor of this.actors) {
      const heir = actor.land && this.world.first(actor.thing.kind)
      if (heir) actor.thing = heir
      if (actor.thing.gone) watcher?.leave(actor)
      else this.actors[kept++] = actor
    }
    this.actors.length = kept
    for (let i = things.findLastIndex(({ id }) => id <= youngest) + 1; i < things.length; i++) {
      const actor = this.add(things[i] as Thing)
      if (actor) watcher?.enter(actor)
    }
    this.actors.sort(inFront)
    this.inScene = this.actors.findIndex(({ thing }) => thing.layer)
    if (this.inScene < 0) this.inScene = this.actors.length
  }

  private add(thing: Thing): Actor | undefined {
    const { kind, is, opacity, text, width } = thing
    const picture = this.pictureOf(thing)
    const isMarker = is.stretched && !picture
    if (isMarker || (picture?.terrain && this.actors.some((actor) => actor.land && actor.thing.kind === kind))) return
    const land = picture?.terrain && new Land(this.world, kind, picture.frames[0] ?? [])
    const [left = 0, , right = 0] = picture?.box ?? []
    const reach = is.stretched ? width / 2 + right - left : Math.max(-left, right)
    const actor = { thing, picture, reach, pieces: new Map(), land, opacity, width, text, textSince: -Infinity }
    this.actors.push(actor)
    return actor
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

  /** Its box may reach farther than what is seen of it. */
  private beyond({ is, solid, layer, y, height }: Thing): [above: number, below: number] {
    if (layer || is.thick || is.climbed || (is.role && is.role !== 'water')) return [0, 0]
    return [y - height / 2 <= EDGE && !solid ? HEIGHT : 0, y + height / 2 >= this.world.height ? DEPTH : 0]
  }
}
