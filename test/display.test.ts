// The display over the play: a boss's bar comes with him, and turns nearly clear where it covers the player.
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { BarraSprite, bosslife, Fly, lifeBack, lifeFront, Player, piranhaboss, shotsBack } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import type { Assets } from '../src/platform/assets.ts'
import { BossBar } from '../src/view/display/boss-bar.ts'
import { Display } from '../src/view/display/display.ts'
import type { Brush, Frame } from '../src/view/graphics/brush.ts'
import type { Gallery } from '../src/view/graphics/gallery.ts'
import { pictureName } from '../src/view/scene/cast.ts'
import { play } from './play.ts'

const camera = { screenX: (x: number) => x, screenY: (y: number) => y, margin: 0 }

test('every boss with a bar has a picture of his face', () => {
  const { sheets } = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8')) as Assets
  const names = new Set(Object.values(sheets).flatMap(({ pictures }) => Object.keys(pictures)))
  const bosses = [...levels.values()].flatMap((scene) => {
    const { things, look } = scene.start()
    const boss =
      things.some(({ is, layer }) => is.role === 'bossLife' && layer) && things.find(({ is }) => is.role === 'boss')
    return boss ? [`${pictureName(boss, look)}Face`] : []
  })
  expect(bosses).toHaveLength(8)
  expect(bosses.filter((name) => !names.has(name))).toEqual([])
})

test('when a boss has come into sight, his face flies to his bar without covering him, and the bar shows his life', () => {
  const { level, only } = play('piranhaboss 900,600\nlayer Screen\nbosslife 58,81 width=400 anchor=-1')
  const put: { name: string; x: number; y: number; width: number }[] = []
  const find = (name: string) => {
    const frame = { name, left: 0, top: 0, width: 1, height: 1 } as unknown as Frame
    return { frames: [[frame]], box: [-100, -200, 100, 135] }
  }
  const brush = {
    x: 0,
    put: ({ name }: { name: string }, x: number, y: number, width: number) => put.push({ name, x, y, width }),
  }
  const bar = new BossBar(level, { find } as unknown as Gallery)
  const watch = (steps: number, at = camera) => {
    put.length = 0
    for (let i = 0; i < steps; i++) {
      bar.step(1, at)
      bar.put(brush as unknown as Brush, at, 0, 1)
    }
  }
  watch(60, { ...camera, screenX: (x) => x + 640 })
  expect(put).toEqual([])
  // a glimpse of him from another floor doesn't count
  watch(59)
  expect(put).toEqual([])

  only(bosslife).width = 100
  watch(120)
  const boss = only(piranhaboss)
  const faces = put.filter(({ name }) => name === 'piranhabossFace')
  expect(faces).toHaveLength(120)
  for (const { x, y } of faces) expect(x < boss.left - 38 || y < boss.top - 38).toBe(true)
  const [groove, life] = [put.at(-6), put.at(-5)]
  expect([groove?.name, life?.name]).toEqual(['bossGroove', 'bosslife'])
  expect(life?.width).toBeCloseTo(458 / 4)

  level.remove([boss])
  watch(60)
  watch(1)
  expect(put).toEqual([])
})

test('the half of the display that covers the player, or a foe while she is high up, turns nearly clear, but her life stays', () => {
  const { level, only } = play('Fly 300,60 still\nPlayerHitBox 700,600')
  const display = new Display()
  const shown = (hasBoss = false) => {
    const actors = level.things.map((thing) => ({ thing }))
    display.step(60, actors, camera, hasBoss)
    return [BarraSprite, lifeFront, lifeBack, shotsBack].map((kind) => display.shown(only(kind)))
  }
  const clear = [expect.closeTo(0.77, 1), 1, expect.closeTo(0.3, 1), 1]
  expect(shown()).toEqual([1, 1, 1, 1])
  level.place(only(Player), 700, 120)
  expect(shown()).toEqual(clear)
  level.remove([only(Fly)])
  expect(shown()).toEqual([1, 1, 1, 1])
  level.place(only(Player), 300, 160)
  expect(shown()).toEqual([1, 1, 1, 1])
  expect(shown(true)).toEqual(clear)
})
