// Makes a scene from the files in a level's folder.
import type { Scene } from '../engine/game.ts'
import type { Definition, Kind } from '../engine/kind.ts'
import { furnish, type Layout, readLayout } from '../engine/layout.ts'
import { fitBox } from '../engine/thing.ts'
import type { Look } from '../engine/world.ts'
import { killgground, Platform, Player, PlayerHitBox, water, waterJaws } from '../kinds/index.ts'
import { levelRules } from '../rules/index.ts'
import { Level, type LevelRule } from '../rules/level.ts'
import { showAmmo } from '../rules/player/player-shot.ts'
import type { LevelSettings } from '../rules/settings.ts'
import { BEYOND, putEnds, stretch } from './ends.ts'
import ladderButtonsText from './ladder-buttons.txt?raw'
import { legend } from './legend.ts'
import screenText from './screen.txt?raw'
import { levelFolder, settingsOf, themeParts } from './themes.ts'

/** Everything that makes a level, except its layout. */
export interface LevelParts {
  /** The settings in which it differs from its theme. */
  settings?: Partial<LevelSettings>
  look?: Look
  /** Changes to kinds, for this level only: such as a walker that is a boss here. */
  kinds?: readonly (readonly [Kind, Partial<Definition>])[]
  /** Rules of its own, which run after those that all levels share. */
  rules?: readonly LevelRule[]
  /** Rules that take the place of shared ones. */
  instead?: readonly (readonly [shared: LevelRule, own: LevelRule])[]
}

export interface LevelScene extends Scene<Level> {
  number: number
  layout: Layout
}

/** A thing that a layout stretches so many pixels beyond an end goes on there until it is out of sight. */
const ENDLESS = 800
/** Pixels between the upper edge of a level and its invisible ceiling. */
const HEADROOM = 340
/** Pixels that the player can fall below a level until it begins anew. */
const DEPTH = 180
/** Solids with less room above them than this, in pixels, go on up to the ceiling, so that the player can't walk on them. */
const EDGE = 30

const display = readLayout(screenText, 'src/levels/screen.txt', legend)
const ladderButtons = readLayout(ladderButtonsText, 'src/levels/ladder-buttons.txt', legend)

export function levelScene(number: number, text: string, parts: LevelParts): LevelScene {
  const { look, rules = [], instead = [] } = parts
  const theme = themeParts(number)
  const pictures = { ...theme.look?.pictures, ...look?.pictures }
  const settings = settingsOf(number, parts.settings)
  const layout = readLayout(text, `${levelFolder(number)}/layout.txt`, legend)
  const own = new Map(instead)
  const definitions = new Map<Kind, Definition>()
  for (const [kind, other] of [...(theme.kinds ?? []), ...(parts.kinds ?? [])])
    definitions.set(kind, { ...(definitions.get(kind) ?? kind), ...other })
  return {
    number,
    layout,
    name: settings.LevelName,
    rules: [...levelRules.map((rule) => own.get(rule) ?? rule), ...rules],
    start() {
      const level = new Level(settings, definitions)
      furnishLevel(level, layout, display, settings.HasLadderButtons ? ladderButtons : undefined)
      level.look = { ...theme.look, ...look, pictures }
      return level
    },
  }
}

/** Puts everything into a new level that it needs to be played. */
export function furnishLevel(level: Level, layout: Layout, ...more: (Layout | undefined)[]) {
  level.Ammo = layout.Ammo
  furnish(level, layout)
  for (const display of more) if (display) furnish(level, display)
  showAmmo(level)
  // a layout can let her look to the left first
  for (const body of level.all(PlayerHitBox)) level.create(Player, body.x - 12, body.y).flip = body.flip
  level.cameraX = level.settings.CameraMode === 'Fixed' ? layout.width / 2 : (level.first(Player)?.x ?? 0)
  level.height = layout.height
  level.cameraY = layout.height / 2
  putEnds(level, layout)
  fence(level, layout)
  if (level.settings.WaterDrainPerFrame) warnOfWater(level)
  level.ends = [0, layout.width]
  level.begin()
}

/** Adds invisible walls at both ends, a ceiling, and a deadly floor. Lets pits, seas and rain go on behind the ends. */
function fence(level: Level, { width, height }: Layout) {
  for (const thing of level.things) {
    if (!thing.is.stretched || thing.layer) continue
    const far = thing.kind === killgground ? 0 : ENDLESS
    const { left, right } = thing
    if (left <= -far && right >= 0) stretch(thing, Math.min(left, -BEYOND), right)
    if (right >= width + far && left <= width) stretch(thing, thing.left, Math.max(right, width + BEYOND))
  }
  for (const thing of level.things) {
    if (thing.solid !== 'all' || !thing.is.stretched || thing.top > EDGE) continue
    thing.height += thing.top + HEADROOM
    thing.y = thing.wasY = thing.bottom - thing.height / 2
    fitBox(thing)
  }
  const place = (kind: Kind, left: number, top: number, right: number, bottom: number) => {
    const unseen = level.create(kind, (left + right) / 2, (top + bottom) / 2)
    unseen.width = right - left
    unseen.height = bottom - top
    unseen.visible = false
    fitBox(unseen)
  }
  place(killgground, -BEYOND, height + DEPTH, width + BEYOND, height + DEPTH + 100)
  place(Platform, -BEYOND, -HEADROOM, 0, height)
  place(Platform, width, -HEADROOM, width + BEYOND, height)
  place(Platform, -BEYOND, -HEADROOM - 100, width + BEYOND, -HEADROOM)
}

/** The height of the jaws in pixels. */
const JAWS = 42
/** Pixels by which the jaws stick out of the water. */
const FLOATING = 8

function warnOfWater(level: Level) {
  for (const pool of level.all(water)) {
    const jaws = level.create(waterJaws, pool.x, pool.y - pool.height / 2 - FLOATING + JAWS / 2)
    jaws.width = pool.width
    jaws.height = JAWS
    fitBox(jaws)
  }
}
