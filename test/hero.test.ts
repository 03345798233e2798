// How the player is drawn in all that she does, while the rules know only whether she stands, flies or runs.
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import type { World } from '../src/engine/world.ts'
import { BarraSprite, Player } from '../src/kinds/index.ts'
import { startMenu } from '../src/menu/start-menu.ts'
import type { Assets } from '../src/platform/assets.ts'
import { restartLevel } from '../src/rules/level.ts'
import type { Brush } from '../src/view/graphics/brush.ts'
import type { Gallery, Picture } from '../src/view/graphics/gallery.ts'
import { Stage } from '../src/view/stage.ts'
import { play } from './play.ts'

const { sheets } = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8')) as Assets

/** The real pictures; each frame knows its name. */
const pictures = new Map<string, Picture>()
for (const sheet of Object.values(sheets))
  for (const [name, { frames }] of Object.entries(sheet.pictures)) {
    const rows: object[][] = []
    for (const id of Object.keys(frames)) {
      const [row = 0, at = 0] = id.split('.').map(Number)
      rows[row] ??= []
      rows[row][at] = { image: { slot: 0 }, name, row, at, left: 0, top: 0, width: 1, height: 1 }
    }
    pictures.set(name, { frames: rows } as unknown as Picture)
  }
const gallery = { find: (name: string) => pictures.get(name), backdrop: () => [] } as unknown as Gallery

/** Lets the view follow a world. `look` draws the player after a step, and returns her frames. */
function watch(world: World) {
  const stage = new Stage(world, gallery)
  const { answers, hero } = stage
  return {
    answers,
    look() {
      stage.follow()
      const seen: { name: string; row: number; at: number; x: number; mirrored: boolean }[] = []
      const brush = {
        put: (frame: object, x: number, _y: number, w: number) => seen.push({ ...frame, x, mirrored: w < 0 } as never),
      }
      const [sprite] = world.all(Player)
      if (sprite) hero.draw(brush as unknown as Brush, sprite, pictures.get('Player') as Picture, 0, 0)
      return seen
    },
  }
}

test('whatever the player does, she is drawn, and her number can be read when she looks left', () => {
  const { level, run, only } = play('Ladder 1000,300 48x300\nENTER 700,600')
  const { look } = watch(level)
  const done = new Set<string>()
  const go = (steps: number, keys = 0) => {
    for (let i = 0; i < steps; i++) {
      run(1, { keys })
      const seen = look()
      expect(seen).not.toEqual([])
      seen.forEach(({ name, row, at, mirrored }, i) => {
        done.add(name)
        if (mirrored && row < 4 && pictures.get(name)?.frames[row + 4])
          expect(seen[i + 1]).toMatchObject({ name, row: row + 4, at, mirrored })
      })
    }
  }
  go(20, Key.Right)
  go(20, Key.Left)
  go(5, Key.Left | Key.Shoot)
  go(90, Key.Left | Key.Jump)
  only(BarraSprite).width -= 120
  go(400)
  level.place(level.characters[0] as never, 1012, 545)
  go(200, Key.Up | Key.Ladder)
  go(60, Key.Left)
  level.place(level.characters[0] as never, 712, 500)
  go(100)
  const acts = ['Pitch', 'Hurt', 'Toss', 'Skid', 'Fall', 'Climb', 'Cheer', 'Capped'].map((act) => `Player${act}`)
  expect([...done]).toEqual(expect.arrayContaining(acts))
})

test('a player who has caught only the end of a ladder hangs from it', () => {
  const { level, run, put } = play('Ladder 1000,100 48x300')
  const { look } = watch(level)
  put(1012, 429)
  run(1, { keys: Key.Up | Key.Ladder })
  expect(level.characters[0]?.body?.state).toBe('climbing')
  expect(look()[0]?.name).toBe('PlayerClimb')
})

test('a player who has caught a rope beside her is soon drawn on it', () => {
  const { level, run, put } = play('ROPE 1000,100 14x300')
  const { look } = watch(level)
  const [sprite] = level.all(Player)
  put(985, 300)
  run(1, { keys: Key.Up })
  for (let i = 0; i < 4; i++) look()
  expect((sprite?.x ?? 0) + (look()[0]?.x ?? 0)).toBe(1007)
})

test.each([
  ['on a ladder', 'PlayerClimb', 'Ladder 200,200 48x400', Key.Up | Key.Ladder],
  ['in water', 'PlayerSwim', 'water 0,0 4000x720', 0],
])('the player throws %s without standing up', (_, picture, lines, keys) => {
  const { level, run } = play(lines)
  const { look } = watch(level)
  const go = (steps: number, keys: number) => {
    const frames = []
    for (let i = 0; i < steps; i++) {
      run(1, { keys })
      frames.push(...look())
    }
    return frames.filter(({ row }) => row < 4)
  }
  const before = new Set(go(60, keys).map(({ at }) => at))
  const thrown = go(12, Key.Shoot)
  expect(new Set(thrown.map(({ name }) => name))).toEqual(new Set([picture]))
  for (const { at } of thrown) expect(before).not.toContain(at)
})

test('a player who has lost is seen to fall, but not one who leaves the scene', () => {
  const { level, run, only } = play('')
  const { answers, look } = watch(level)
  look()
  expect(answers.lose()).toBe(false)
  only(BarraSprite).width = 0
  run(1)
  expect(answers.lose()).toBe(true)

  const paused = play('').level
  const other = watch(paused)
  other.look()
  paused.timeScale = 0
  restartLevel(paused)
  expect(other.answers.lose()).toBe(false)

  const title = startMenu.start()
  const menu = watch(title)
  menu.look()
  title.nextScene = 'LEVELS'
  expect(menu.answers.lose()).toBe(false)
})
