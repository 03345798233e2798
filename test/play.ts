// A small level to play in tests, and an ear for what it asks of its device.
import { type Device, silentDevice } from '../src/engine/device.ts'
import { type Input, noInput } from '../src/engine/input.ts'
import type { Kind } from '../src/engine/kind.ts'
import { readLayout } from '../src/engine/layout.ts'
import { step } from '../src/engine/step.ts'
import type { Thing } from '../src/engine/thing.ts'
import { BarraSprite, PlayerHitBox } from '../src/kinds/index.ts'
import { legend } from '../src/levels/legend.ts'
import { furnishLevel } from '../src/levels/scene.ts'
import { type LevelSettings, settingsOf } from '../src/levels/worlds.ts'
import { levelRules } from '../src/rules/index.ts'
import { Level } from '../src/rules/level.ts'

/** A device that writes down what is asked of it. */
export function listener(stored?: number) {
  const heard: string[] = []
  const device: Device = {
    ...silentDevice,
    play: (sound) => heard.push(sound),
    loop: (sound, volume, channel) => heard.push(`${sound} ${volume} ${channel}`),
    pause: (channel) => heard.push(`pause ${channel}`),
    load: () => stored,
    store: (count) => heard.push(`store ${count}`),
    ads: { ...silentDevice.ads, showInterstitial: () => heard.push('ad') },
  }
  return { device, heard }
}

/** The hero stands at x 200 on a floor whose top is at 600; the layout's lines add to it. */
export function play(lines: string, settings: Partial<LevelSettings> = {}, number = 3) {
  const text = `width 4000\nAmmo 3\nPlayerHitBox 200,600\nTiledGrassPlatform 0,600 4000x120\n${lines}`
  const screen = 'layer Screen\nBarraSprite 68,32 width=480\nScore 0,0\nmunition 0,0'
  const level = new Level(settingsOf(number, settings))
  furnishLevel(level, readLayout(text, 'test', legend), readLayout(screen, 'test', legend))
  const { device, heard } = listener()
  level.device = device
  const run = (steps: number, input: Partial<Input> = {}) => {
    for (let i = 0; i < steps; i++) step(level, levelRules, { ...noInput, ...input })
  }
  run(1)
  const only = (kind: Kind) => level.all(kind)[0] as Thing
  return {
    level,
    heard,
    run,
    only,
    life: () => only(BarraSprite).width,
    count: (kind: Kind) => level.all(kind).length,
    /** Puts the hero somewhere; he falls from there. */
    put: (x: number, y: number) => level.place(only(PlayerHitBox), x + 12, y),
  }
}
