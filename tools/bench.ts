// Prints how long a step of the reference scene takes, and which levels take the most memory: npm run bench
import { readFileSync } from 'node:fs'
import { cannonball, SlimeWalk2 } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import { levelRules } from '../src/rules/index.ts'
import { memoryOf, PHONE } from './memory.ts'
import { referenceScene } from './reference-scene.ts'

const ROUNDS = 15
const STEPS = 5000

const { level, next } = referenceScene()
const times: number[] = []
for (let round = 0; round < ROUNDS; round++) {
  const start = performance.now()
  for (let i = 0; i < STEPS; i++) next()
  times.push((performance.now() - start) / STEPS)
}
times.sort((a, b) => a - b)
const middle = times[Math.floor(ROUNDS / 2)] ?? 0
console.log(
  `${levelRules.length} rules, ${level.things.length} things, ${level.all(SlimeWalk2).length} walkers, ${level.all(cannonball).length} shots`,
)
console.log(
  `a step takes ${middle.toFixed(4)} ms (${Math.round(1000 / middle).toLocaleString('en')} a second); at best ${times[0]?.toFixed(4)} ms`,
)

const assets = JSON.parse(readFileSync('.generated/assets/assets.json', 'utf8'))
const memory = []
for (const scene of levels.values()) memory.push({ scene, desktop: await memoryOf(scene, assets) })
for (const { scene, desktop } of memory.sort((a, b) => b.desktop - a.desktop).slice(0, 3)) {
  const phone = await memoryOf(scene, assets, PHONE)
  console.log(`${scene.name} holds pictures of ${desktop.toFixed(0)} MB, on a phone of ${phone.toFixed(0)} MB`)
}
