// Everything that a scene shows, in the order in which it is drawn.
import type { LayerName, Thing } from '../../engine/thing.ts'
import type { World } from '../../engine/world.ts'
import type { Frame, Gallery, Picture } from './gallery.ts'
import { landscape } from './landscape.ts'
import { stretch } from './stretch.ts'

export interface Actor {
  thing: Thing
  picture: Picture | undefined
  /** How far it reaches from its origin to either side. */
  reach: number
  /** The pieces that a frame of something stretched consists of. */
  pieces: Map<Frame, readonly Frame[]>
  /** How it was at the last step, and when its text changed. */
  opacity: number
  text: string
  textSince: number
}

/** All solid ground of a kind, which is drawn as one. */
export interface Land {
  things: readonly Thing[]
  visible: number
  frames: readonly Frame[]
}

const ORDER: Record<LayerName, number> = { '': 0, Screen: 1, Menu: 2, Complete: 3 }

const inFront = (a: Actor, b: Actor) =>
  ORDER[a.thing.layer] - ORDER[b.thing.layer] || a.thing.z - b.thing.z || a.thing.id - b.thing.id

export class Cast {
  readonly world: World
  actors: Actor[] = []
  /** So many of them move with the camera; the others lie above, still on the screen. */
  inScene = 0
  private readonly gallery: Gallery
  private things: readonly Thing[] = []
  private readonly lands: (Land | undefined)[] = []

  constructor(world: World, gallery: Gallery) {
    this.world = world
    this.gallery = gallery
  }

  /** Lets in what is new and sends away what is gone; tells each of the latter. */
  update(onLeave?: (actor: Actor) => void) {
    const { things } = this.world
    if (things === this.things) return
    const youngest = this.things.at(-1)?.id ?? -1
    this.things = things
    let kept = 0
    for (const actor of this.actors)
      if (actor.thing.gone) onLeave?.(actor)
      else this.actors[kept++] = actor
    this.actors.length = kept
    for (let i = things.length - 1; i >= 0; i--) {
      const thing = things[i]
      if (!thing || thing.id <= youngest) break
      this.actors.push(this.actorOf(thing))
    }
    this.actors.sort(inFront)
    this.inScene = this.actors.findIndex(({ thing }) => thing.layer)
    if (this.inScene < 0) this.inScene = this.actors.length
  }

  private actorOf(thing: Thing): Actor {
    const { opacity, text, width } = thing
    const picture = this.pictureOf(thing)
    const [left = 0, , right = 0] = picture?.box ?? []
    const reach = thing.is.stretched ? width / 2 + right - left : Math.max(-left, right)
    return { thing, picture, reach, pieces: new Map(), opacity, text, textSince: -Infinity }
  }

  private pictureOf(thing: Thing) {
    const { look, layers } = this.world
    const name = thing.is.picture ?? thing.kind.name
    return name ? this.gallery.find(name, look.theme, thing.visible && layers[thing.layer]) : undefined
  }

  /** The pieces of what is stretched. */
  piecesOf({ thing, picture, pieces }: Actor, frame: Frame): readonly Frame[] {
    let made = pieces.get(frame)
    if (!made && picture) {
      made = stretch(picture, frame, thing.width, thing.height)
      pieces.set(frame, made)
    }
    return made ?? []
  }

  /** The ground of a thing's kind; nothing if another thing stands for it. */
  landOf({ thing, picture }: Actor): Land | undefined {
    const things = this.world.all(thing.kind)
    if (things[0] !== thing) return
    let visible = 0
    for (const one of things) if (one.visible) visible++
    let land = this.lands[thing.kind.id]
    if (land?.things !== things || land.visible !== visible) {
      const frames = landscape(
        things.filter((one) => one.visible),
        picture?.frames[0] ?? [],
      )
      land = { things, visible, frames }
      this.lands[thing.kind.id] = land
    }
    return land
  }
}
