// Every level can be finished: its layout has no fault, and its recorded run completes it.
import { existsSync, readFileSync } from 'node:fs'
import { describe, expect, test } from 'vitest'
import { Game } from '../src/engine/game.ts'
import { Key, noInput, WIDEST } from '../src/engine/input.ts'
import { keysOf, readRun } from '../src/engine/run.ts'
import { comeBack, keep } from '../src/engine/snapshot.ts'
import { step } from '../src/engine/step.ts'
import type { Thing } from '../src/engine/thing.ts'
import { PANEL_DOWN } from '../src/engine/world.ts'
import {
  BarraSprite,
  bosslife,
  MovingPlatform,
  NEXTLEVEL,
  PlayerHitBox,
  SlimeWalk,
  SlimeWalk2,
} from '../src/kinds/index.ts'
import { checkLevel } from '../src/levels/check.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'
import { padlocks } from '../src/menu/kinds.ts'
import { scenes } from '../src/scenes.ts'
import { listener } from './play.ts'

const assets = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8'))

const runOf = (number: number) => {
  const file = `${levelFolder(number)}/run.txt`
  expect(existsSync(file), `${file} is missing: npm run search finds one`).toBe(true)
  return readFileSync(file, 'utf8')
}

describe.each([...levels])('level %i', (_, scene) => {
  test('has a sound layout', () => checkLevel(scene, assets))

  test.each([0, WIDEST])('is completed by its run, with keys that a person could press, %i px wider', (margin) => {
    const presses = readRun(runOf(scene.number))
    expect(Math.min(...presses.slice(0, -1).map(({ steps }) => steps))).toBeGreaterThanOrEqual(6)
    const level = scene.start()
    for (const keys of keysOf(presses)) {
      step(level, scene.rules, { ...noInput, margin, keys })
      if (level.nextScene) break
    }
    expect(level.nextScene, `the run ends in a restart after ${level.time} steps`).toBeUndefined()
    expect(level.layers.Complete, 'the level or the engine has changed: search a new run').toBe(true)
  })

  test('rests while a panel shows, whatever keys are pressed', () => {
    const level = scene.start()
    const { device, heard } = listener()
    level.device = device
    const go = (keys: number) => step(level, scene.rules, { ...noInput, keys })
    const rests = () => {
      go(0)
      const before = { ...keep(level), look: { ...level.look } }
      heard.length = 0
      for (let i = 0; i < 120; i++) go([Key.Left, Key.Right | Key.Jump, Key.Shoot, 0][(i >> 2) % 4] as number)
      const after = keep(level)
      expect(heard.filter((asked) => asked !== 'ad')).toEqual([])
      expect(after.states.filter((state, i) => state !== before.states[i])).toEqual([])
      expect([after.frames, after.clocks, level.look]).toEqual([before.frames, before.clocks, before.look])
    }
    for (const keys of keysOf(readRun(runOf(scene.number)))) {
      go(keys)
      if (level.time % 300 || level.layers.Complete) continue
      const moment = keep(level)
      go(Key.Pause)
      rests()
      comeBack(level, moment)
    }
    for (let i = 0; i < PANEL_DOWN + (level.look.encore ?? 0); i++) go(0)
    rests()
  })
})

/** Plays a level from another place than its start, and returns what has come of it. */
function playAt(number: number, x: number, y: number, steps: number, keysAt: (time: number, hero: Thing) => number) {
  const scene = levels.get(number)
  const level = scene?.start()
  const hero = level?.first(PlayerHitBox)
  if (!level || !hero) throw new Error(`Level ${number} is missing`)
  level.place(hero, x, y)
  for (let i = 0; i < steps; i++) step(level, scene?.rules ?? [], { ...noInput, keys: keysAt(i, hero) })
  return { level, life: level.first(BarraSprite)?.width, bossLife: level.first(bosslife)?.width }
}

test('level 7: one ball takes the floor from under an army, which marches on below and never reaches the player', () => {
  const { level, life } = playAt(7, 3900, 460, 7 * 60, (time) => (time === 60 ? Key.Shoot : 0))
  const army = level.which(SlimeWalk2, ({ x }) => x > 4160 && x < 5160)
  // the ball has flown on and hit the eighth slime
  expect(army.map(({ bottom }) => Math.round(bottom))).toEqual(Array(7).fill(624))
  expect(life).toBe(480)
})

test('no king falls to a player who only hammers the key, standing still or jumping to and fro', () => {
  const hammer = (time: number) => (time % 12 < 6 ? Key.Shoot : 0)
  expect(playAt(6, 1872, 440, 20 * 60, hammer).bossLife).toBeGreaterThan(300)
  for (const x of [1450, 1740, 2050]) expect(playAt(10, x, 560, 20 * 60, hammer).bossLife).toBe(500)
  let way: number = Key.Right
  const toAndFro = (time: number, { x }: Thing) => {
    if (x < 1400) way = Key.Right
    if (x > 2100) way = Key.Left
    return hammer(time) | Key.Jump | way
  }
  expect(playAt(10, 1450, 560, 30 * 60, toAndFro).bossLife).toBeGreaterThan(300)
  // the player first runs through his den and takes all the balls on its floor
  let isBack = false
  const gather = (time: number, { x }: Thing) => {
    isBack ||= x < 200
    return !isBack ? Key.Left : x < 353 ? Key.Right : hammer(time)
  }
  expect(playAt(25, 860, 600, 20 * 60, gather).bossLife).toBeGreaterThan(300)
})

test('level 16: the slime on the roof of the station gets on the horse as he comes by', () => {
  const scene = levels.get(16)
  const level = scene?.start()
  const [passenger] = level?.all(SlimeWalk) ?? []
  while (level && level.time < 11 * 60) step(level, scene?.rules ?? [], noInput)
  expect(passenger?.body?.ground?.kind).toBe(MovingPlatform)
})

test('the levels are played in a row, from one panel to the next, and end at the map', () => {
  const { device } = listener(1)
  const game = new Game(scenes, 'Start Menu', 'LEVELS', device)
  game.step(noInput)
  game.open('Nivel 1')
  let number = 1
  for (let level = levels.get(number); level; level = levels.get(++number)) {
    expect(game.scene.name).toBe(level.name)
    for (const keys of keysOf(readRun(runOf(number)))) game.step({ ...noInput, keys })
    for (let i = 0; i < 72 + (game.world.look.encore ?? 0); i++) game.step(noInput)
    const [next] = game.world.all(NEXTLEVEL)
    game.step({ ...noInput, pointers: [{ x: next?.x ?? 0, y: next?.y ?? 0 }], mouse: true })
  }
  expect([game.scene.name, game.progress.LevelsUnlocked]).toEqual(['LEVELS', number])
  game.step(noInput)
  expect(padlocks.flatMap((kind) => game.world.all(kind))).toEqual([])
}, 60_000)
