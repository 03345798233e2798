// Makes a scene from what a level's folder holds.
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

/** What makes a level, besides its layout. */
export interface LevelParts {
  /** How it differs from others of its theme. */
  settings?: Partial<LevelSettings>
  look?: Look
  /** Kinds that are something else here: a walker that is a boss. */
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

/** What a layout lets go on so far is meant to have no end. */
const ENDLESS = 800
/** How high above a level its ceiling begins, and how far below it somebody may fall. */
const HEADROOM = 340
const DEPTH = 180
/** What reaches as high as this goes on above the picture: nobody walks along its upper edge. */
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
  // she looks where the way begins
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

/** Unseen walls at both ends and above, and a last floor to fall onto. Pits, seas and the rain go on behind the ends. */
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

/** How high the jaws are, and how far above what is hot of the water. */
const JAWS = 42
const FLOATING = 8

function warnOfWater(level: Level) {
  for (const pool of level.all(water)) {
    const jaws = level.create(waterJaws, pool.x, pool.y - pool.height / 2 - FLOATING + JAWS / 2)
    jaws.width = pool.width
    jaws.height = JAWS
    fitBox(jaws)
  }
}
