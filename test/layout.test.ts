// A mistake in a layout is named by file and line.
import { expect, test } from 'vitest'
import { readLayout } from '../src/engine/layout.ts'
import { checkLevel } from '../src/levels/check.ts'
import { legend } from '../src/levels/legend.ts'
import { startLevel } from '../src/levels/scene.ts'
import { settingsOf } from '../src/levels/worlds.ts'

test.each([
  ['|..?..|', 2, /"\?"/],
  ['|.....|\n|....|', 3, /4 wide/],
  ['Amo 5', 2, /"Amo"/],
  ['Fly 1200', 2, /"x,y"/],
  ['Fly 1200,300 GoingLeft', 2, /"GoingLeft"/],
  ['tubo 1200,300', 2, /size/],
  ['|P...E|\n|#####|\n\nSlimeWalk 100,40', 5, /turns this SlimeWalk back/],
  ['|P..mE|\n|#####|', 2, /never moves/],
])('%j', (lines, line, message) => {
  const check = () => {
    const layout = readLayout(`# a level\n${lines}`, 'layout.txt', legend)
    checkLevel(startLevel(settingsOf(1), layout, {}), layout)
  }
  expect(check).toThrow(message)
  expect(check).toThrow(`layout.txt:${line}: `)
})
