// A mistake in a layout is named by file and line.
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { defineKind } from '../src/engine/kind.ts'
import { readLayout } from '../src/engine/layout.ts'
import { SlimeWalk } from '../src/kinds/index.ts'
import { checkLevel } from '../src/levels/check.ts'
import { legend } from '../src/levels/legend.ts'
import { levelScene } from '../src/levels/scene.ts'

const assets = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8'))

/** A kind that no rule knows. */
defineKind('newcomer', { ...SlimeWalk, picture: SlimeWalk.name })

test.each([
  ['|..?..|', 2, /"\?"/],
  ['|.....|\n|....|', 3, /4 wide/],
  ['Amo 5', 2, /"Amo"/],
  ['Fly 1200', 2, /"x,y"/],
  ['Fly 1200,', 2, /"x,y"/],
  ['w = Flie', 2, /"Flie"/],
  ['tubo 1200,300', 2, /needs a size/],
  ['Coin 1200,300 40x40', 2, /a size of its own/],
  ['o = Coin width=9', 2, /a width of its own/],
  ['Coin 1200,300 sclae=2', 2, /Coin has no "sclae"/],
  ['tubo 1200,300 40x40 scale=2', 2, /tubo has no "scale"/],
  ['scenery 40,40 cairn frame=2', 2, /scenery has no "frame"/],
  ['|P...E|\n|#####|\nscenery 40,40 carn', 4, /"scenery carn", but there are .*scenery cairn/],
  ['|P...E|\n|#####|\nscenery 40,40', 4, /"scenery", but/],
  ['|P...E|\n|#####|\nGoLeft 40,40 9x9 hiden', 4, /"hiden"/],
  ['|P...E|\n|#####|\nCoin 40,40 left', 4, /"Coin left"/],
  ['|P...E|\n|#####|\n\nSlimeWalk 100,40', 5, /turns this SlimeWalk back/],
  // the marker on the right stands on the next floor
  ['|.>..s....<|\n|.####..###|\n|P........E|\n|##########|', 2, /SlimeWalk falls down/],
  ['N = newcomer\n|P>..N..<E|\n|#########|', 3, /newcomer never sets out/],
  ['m = MovingPlatform\n|P..mE|\n|#####|', 3, /never moves/],
])('%j', (lines, line, message) => {
  const check = () => checkLevel(levelScene(1, `# a level\n${lines}`, {}), assets)
  expect(check).toThrow(message)
  expect(check).toThrow(`layout.txt:${line}: `)
})

test('a layout can have letters of its own, several places on a line, and comments behind', () => {
  const text = `|.ww.R| # a pool and a rope
|.ww.R|
w = Ladder top=16 opacity=9
R = Ladder width=14, Coin
Coin 1,2 3,4 frame=2 # two coins`
  const { placements } = readLayout(text, 'layout.txt', legend)
  const found = placements.map(({ kind, x, y, size, properties }) => [kind.name, x, y, size, properties])
  expect(found).toEqual([
    ['Ladder', 40, 16, [80, 64], { opacity: 9 }],
    ['Ladder', 173, 0, [14, 80], {}],
    ['Coin', 180, 20, undefined, {}],
    ['Coin', 1, 2, undefined, { frame: 2 }],
    ['Coin', 3, 4, undefined, { frame: 2 }],
  ])
})
