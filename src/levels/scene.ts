// Makes a scene from what a level's folder holds: its settings, its layout and rules of its own.
import type { Scene } from '../engine/game.ts'
import type { Kind } from '../engine/kind.ts'
import { furnish, type Layout, readLayout } from '../engine/layout.ts'
import { fitBox, type Thing } from '../engine/thing.ts'
import type { Look } from '../engine/world.ts'
import { killgground, Platform, Player, PlayerHitBox, TiledGrassPlatform } from '../kinds/index.ts'
import { levelRules } from '../rules/index.ts'
import { Level, type LevelRule } from '../rules/level.ts'
import { showAmmo } from '../rules/player/player-shot.ts'
import { legend } from './legend.ts'
import screenText from './screen.txt?raw'
import { type LevelSettings, levelFolder, settingsOf, worldOf } from './worlds.ts'

export interface LevelParts {
  layout: string
  look?: Look
  settings?: Partial<LevelSettings>
  rules?: readonly LevelRule[]
}

/** How far the ground goes on beyond the ends: the camera sees that far and a little more. */
const BEYOND = 840

export interface LevelScene extends Scene<Level> {
  layout: Layout
}

export function levelScene(number: number, parts: LevelParts): LevelScene {
  const settings = settingsOf(number, parts.settings)
  const layout = readLayout(parts.layout, `${levelFolder(number)}/layout.txt`, legend)
  return {
    layout,
    name: settings.LevelName,
    rules: parts.rules ? [...levelRules, ...parts.rules] : levelRules,
    start: () => startLevel(settings, layout, { theme: `world-${worldOf(number)}`, ...parts.look }, display),
  }
}

const display = readLayout(screenText, 'src/levels/screen.txt', legend)

export function startLevel(settings: LevelSettings, layout: Layout, look: Look, display?: Layout): Level {
  const level = new Level(settings)
  level.look = look
  level.Ammo = layout.Ammo
  furnish(level, layout)
  if (display) furnish(level, display)
  showAmmo(level)
  for (const body of level.all(PlayerHitBox)) level.create(Player, body.x - 12, body.y)
  level.cameraX = settings.CameraMode === 'Fixed' ? layout.width / 2 : (level.first(Player)?.x ?? 0)
  level.cameraY = layout.height / 2
  fence(level, layout.width)
  level.ends = [-BEYOND, layout.width + BEYOND]
  level.begin()
  return level
}

/** Unseen walls at both ends and above, a last floor to fall onto, and ground that goes on behind the ends. */
function fence(level: Level, width: number) {
  for (const thing of [...level.all(TiledGrassPlatform), ...level.all(killgground)]) {
    if (thing.left <= 0) stretch(thing, -BEYOND, thing.right)
    if (thing.right >= width) stretch(thing, thing.left, width + BEYOND)
  }
  const place = (kind: Kind, left: number, top: number, right: number, bottom: number) => {
    const unseen = level.create(kind, (left + right) / 2, (top + bottom) / 2)
    unseen.width = right - left
    unseen.height = bottom - top
    unseen.visible = false
    fitBox(unseen)
  }
  place(killgground, -BEYOND, 900, width + BEYOND, 1000)
  place(Platform, -BEYOND, -400, 0, 720)
  place(Platform, width, -400, width + BEYOND, 720)
  // too low for anybody to walk along the upper edge of what reaches it
  place(Platform, 0, -400, width, -60)
}

function stretch(thing: Thing, left: number, right: number) {
  thing.width = right - left
  thing.x = thing.wasX = (left + right) / 2
  fitBox(thing)
}
