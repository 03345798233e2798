// Prints how long a step of the reference scene takes: npm run bench
import { cannonball, SlimeWalk2 } from '../src/kinds/index.ts'
import { levelRules } from '../src/rules/index.ts'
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
