// Scenery that answers when the player comes near, or when a boss falls.
import { expect, test } from 'vitest'
import { Key } from '../src/engine/input.ts'
import type { Thing } from '../src/engine/thing.ts'
import { hurtBoss } from '../src/rules/foes/boss-fight.ts'
import { play } from './play.ts'

/** How a thing looks, whatever frame its animation has reached. */
const look = ({ gone, visible, animation, animationSpeed, tint, opacity, x, y }: Thing) =>
  [gone, visible, animation, animationSpeed, tint, opacity, Math.round(x), Math.round(y)].join()

/** A level of these lines. `seen` tells how the thing called `name` looks. */
function show(number: number, name: string, lines: string) {
  const game = play(lines, {}, number)
  const thing = game.level.things.find(({ kind }) => kind.name === name) as Thing
  return { ...game, seen: () => look(thing) }
}

test.each([
  [1, 'bellflower', 'bellflower 420,600'],
  [1, 'bellTree', 'bellTree 420,600'],
  [1, 'dozer', 'dozer 420,600'],
  [11, 'shoal', 'water 0,100 4000x500\nshoal 300,560'],
  [14, 'candles', 'candles 600,600'],
  [14, 'chandelier', 'chandelier 600,600'],
  [14, 'casement', 'casement 600,600'],
  [18, 'limelight', 'limelight 200,600'],
  [18, 'audience', 'audience 450,600'],
  [19, 'sleeper', 'sleeper 440,600'],
  [20, 'chute', 'chute 400,300\ngobackground 440,560'],
  [21, 'BackgroundObjects', 'BackgroundObjects 500,600'],
  [23, 'oldMan', 'oldMan 500,600'],
  [24, 'pennants', 'ringBack 440,560\npennants 800,600'],
  [28, 'farCloud', 'farCloud 0,0\nNewObject8 3000,500'],
  [31, 'pane', 'pane 1200,300 animationSpeed=0'],
  [34, 'starlamp', 'starlamp 300,300\nstar 420,560'],
])('in level %i %s answers when the player comes', (number, name, lines) => {
  const [waits, comes] = [show(number, name, lines), show(number, name, lines)]
  waits.run(60)
  comes.run(60, { keys: Key.Right })
  expect(comes.seen()).not.toBe(waits.seen())
})

test.each([
  [6, 'thornGate', 'thornGate 60,600'],
  [10, 'smith', 'smith 900,600'],
  [15, 'sail', 'sail 900,600'],
  [20, 'tinDuck', 'tinDuck 900,600\nNewObject9 1200,600'],
  [20, 'lanterns', 'lanterns 900,300\nNewObject9 1200,600'],
  [25, 'vein', 'vein 900,300 80x20'],
  [30, 'rainCan', 'rainCan 900,200\npiranhaboss 1500,300'],
  [30, 'shower', 'shower 900,600 hidden\npiranhaboss 1500,300'],
  [30, 'yardFlower', 'yardFlower 900,600\npiranhaboss 1500,300'],
  [40, 'breach', 'breach 900,300'],
  [40, 'morning', 'morning 900,300'],
])('in level %i %s answers when the boss falls', (number, name, lines) => {
  const withBar = `${lines}\nlayer Screen\nbosslife 58,81 width=300`
  const [stands, falls] = [show(number, name, withBar), show(number, name, withBar)]
  stands.run(150)
  for (let i = 0; i < 3; i++) hurtBoss(falls.level)
  falls.run(150)
  expect(falls.seen()).not.toBe(stands.seen())
})

test.each([16, 20])('the platform that carries the player in level %i looks where it goes', (number) => {
  const [left, right] = ['GoLeft', 'GoRight'].map((marker) => {
    const { run, seen } = show(number, 'MovingPlatform', `MovingPlatform 800,300 80x24\n${marker} 820,290 20x40`)
    run(1)
    return seen().split(',')[2]
  })
  expect(left).not.toBe(right)
})

test.each([
  [7, 'SlimeWalk2 900,580 still\nkillgground 800,540 200x60', 'water-paddle-impact.wav'],
  [35, 'SlimeWalk 230,600 still', 'Grabación (4).wav'],
  [35, 'layer Screen\nbosslife 58,81 width=0', 'dead-jingle.wav'],
])('in level %i what happens is heard: %s', (number, lines, sound) => {
  const { run, heard } = play(lines, {}, number)
  run(20)
  expect(heard).toContain(sound)
})
