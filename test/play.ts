// Small levels to play in tests, with a device that writes down what the game asks of it.
import { type Device, silentDevice } from '../src/engine/device.ts'
import { type Input, noInput } from '../src/engine/input.ts'
import type { Kind } from '../src/engine/kind.ts'
import { step } from '../src/engine/step.ts'
import type { Thing } from '../src/engine/thing.ts'
import { BarraSprite, PlayerHitBox } from '../src/kinds/index.ts'
import { type LevelParts, levelScene } from '../src/levels/scene.ts'
import { levelFolder } from '../src/levels/themes.ts'
import type { LevelSettings } from '../src/rules/settings.ts'

/** Steps after which a test has waited too long: ten minutes of play. */
const TOO_LONG = 36_000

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
    ads: {
      ...silentDevice.ads,
      loadInterstitial: () => heard.push('ad on its way'),
      showInterstitial: () => heard.push('ad'),
    },
  }
  return { device, heard }
}

const levels = import.meta.glob<LevelParts>('../src/levels/*/index.ts', { import: 'default', eager: true })

/**
 * A level with a layout of its own: the player stands at x 200 on a floor whose top is at 600, and the lines add to it.
 * `parts` take the place of the level's own settings, kinds and rules.
 */
export function play(
  lines: string,
  settings: Partial<LevelSettings> = {},
  number = 3,
  parts: LevelParts = levels[`../${levelFolder(number)}/index.ts`] ?? {},
) {
  const text = `width 4000\nAmmo 3\nPlayerHitBox 200,600\nTiledGrassPlatform 0,600 4000x120\n${lines}`
  const scene = levelScene(number, text, { ...parts, settings: { ...parts.settings, ...settings } })
  const level = scene.start()
  const { device, heard } = listener()
  level.device = device
  const run = (steps: number, input: Partial<Input> = {}) => {
    if (level.time > TOO_LONG) throw new Error('The test waits for something that never comes')
    for (let i = 0; i < steps; i++) step(level, scene.rules, { ...noInput, ...input })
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
    /** Puts the player somewhere; she falls from there. */
    put: (x: number, y: number) => level.place(only(PlayerHitBox), x + 12, y),
  }
}
