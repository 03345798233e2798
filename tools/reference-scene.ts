// The scene by which speed is measured: 8,000 px with 400 solid blocks, 60 coins, 40 walkers between markers, 20 shots
// in flight and the running, jumping player, under all rules.
import { Key, noInput } from '../src/engine/input.ts'
import { readLayout } from '../src/engine/layout.ts'
import { step } from '../src/engine/step.ts'
import { BarraSprite, cannonball } from '../src/kinds/index.ts'
import { legend } from '../src/levels/legend.ts'
import { furnishLevel } from '../src/levels/scene.ts'
import { settingsOf } from '../src/levels/themes.ts'
import { levelRules } from '../src/rules/index.ts'
import { Level } from '../src/rules/level.ts'

function layoutText() {
  const lines = ['width 8000', 'Ammo 5', 'PlayerHitBox 200,600', 'ENTER 7900,600']
  // 200 blocks of floor and 200 above it, each a thing of its own
  for (let i = 0; i < 200; i++) lines.push(`TiledGrassPlatform ${i * 40},600 40x120`)
  for (let i = 0; i < 200; i++) lines.push(`TiledCastlePlatform ${i * 40},${120 + (i % 3) * 80} 40x40`)
  for (let i = 0; i < 60; i++) lines.push(`Coin ${300 + i * 120},420`)
  for (let i = 0; i < 40; i++) {
    const x = 400 + i * 180
    lines.push(`SlimeWalk2 ${x + 80},600`, `GoRight ${x},560 10x40`, `GoLeft ${x + 150},560 10x40`)
  }
  return lines.join('\n')
}

export function referenceScene() {
  const level = new Level(settingsOf(3))
  furnishLevel(level, readLayout(layoutText(), 'reference scene', legend))
  level.look = { theme: 'worlds/1' }
  const input = { ...noInput }
  return {
    level,
    /** One step of steady play: the player never dies, and there are always 20 shots. */
    next() {
      for (const bar of level.all(BarraSprite)) bar.width = 480
      const at = level.time % 900
      input.keys = (at < 450 ? Key.Right : Key.Left) | (at % 90 < 20 ? Key.Jump : 0)
      for (let i = level.all(cannonball).length; i < 20; i++)
        level.create(cannonball, level.cameraX + (level.time ? 880 : 88 * i - 880), 60).vx = -1300
      step(level, levelRules, input)
    },
  }
}
