// What the buttons of the menus answer to.
import { expect, test, vi } from 'vitest'
import { Game, type Scene } from '../src/engine/game.ts'
import { type Input, Key, noInput } from '../src/engine/input.ts'
import type { Kind } from '../src/engine/kind.ts'
import { donations, levelButtons, padlocks, playbtn } from '../src/menu/kinds.ts'
import { scenes } from '../src/scenes.ts'
import { listener } from './play.ts'

vi.mock(import('../src/settings.ts'), async (original) => ({
  ...(await original()),
  DonationPageAddress: 'https://example.org/',
}))

/** A game in one scene, with the mouse resting on one of its buttons. */
function rest(scene: string, button: Kind, unlocked = 1) {
  const { device } = listener(unlocked)
  const openPage = vi.fn()
  const game = new Game(scenes as readonly Scene[], 'Start Menu', 'LEVELS', { ...device, openPage })
  game.step(noInput)
  game.open(scene)
  const [{ x, y } = { x: 0, y: 0 }] = game.world.all(button)
  const step = (mouse: boolean) => game.step({ ...noInput, pointers: [{ x, y }], mouse })
  for (let i = 0; i < 5; i++) step(false)
  return { game, step, openPage }
}

test('the donation page opens on a press, once, and never because the mouse passes', () => {
  const { step, openPage } = rest('Start Menu', donations)
  expect(openPage).not.toHaveBeenCalled()
  for (let i = 0; i < 5; i++) step(true)
  expect(openPage.mock.calls).toEqual([['https://example.org/']])
})

test('a level opens when the mouse rests on its button and is pressed, but only if it is unlocked', () => {
  for (const [button, opened] of [
    [levelButtons[2], 'Nivel 3'],
    [levelButtons[3], 'LEVELS'],
  ] as const) {
    const { game, step } = rest('LEVELS', button as Kind, 3)
    expect(game.scene.name).toBe('LEVELS')
    step(true)
    expect(game.scene.name).toBe(opened)
  }
})

test('levels that are won in another tab open on the map', () => {
  let stored = 3
  const { device } = listener()
  const game = new Game(scenes as readonly Scene[], 'LEVELS', 'LEVELS', { ...device, load: () => stored })
  const openPadlocks = () => padlocks.findIndex((kind) => game.world.all(kind).length)
  game.step(noInput)
  expect(openPadlocks()).toBe(2)
  stored = 5
  for (let i = 0; i < 60; i++) game.step(noInput)
  expect(openPadlocks()).toBe(4)
})

test.each<[string, Partial<Input>, string]>([
  ['Start Menu', { confirm: true }, 'LEVELS'],
  ['LEVELS', { confirm: true }, 'Nivel 3'],
  ['LEVELS', { keys: Key.Pause }, 'Start Menu'],
  ['Tutorial', { confirm: true }, 'Start Menu'],
  ['Tutorial', { keys: Key.Pause }, 'Start Menu'],
])('keys lead on from %s: %o opens %s, and do nothing there while they are held', (from, press, to) => {
  const game = new Game(scenes as readonly Scene[], 'Start Menu', 'LEVELS', listener(3).device)
  game.step(noInput)
  game.open(from)
  game.step(noInput)
  game.step({ ...noInput, ...press })
  for (let i = 0; i < 5; i++) game.step({ ...noInput, ...press, confirm: false })
  expect([game.scene.name, game.world.layers.Menu]).toEqual([to, false])
})

test("the title's buttons answer while it is paused", () => {
  const { game, step } = rest('Start Menu', playbtn)
  game.step({ ...noInput, keys: Key.Pause })
  expect(game.world.layers.Menu).toBe(true)
  step(false)
  step(true)
  expect(game.scene.name).toBe('LEVELS')
})
