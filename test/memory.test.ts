// Phones close a page that holds too much.
import { readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import { levels } from '../src/levels/index.ts'
import { memoryOf, PHONE } from '../tools/memory.ts'

const assets = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8'))

test.each([...levels.values()])('the pictures of $name leave a phone room for the rest', async (scene) => {
  expect(await memoryOf(scene, assets, PHONE)).toBeLessThan(100)
})
