// Plays a level as a text file tells it, line by line, and says how that goes:
//
//   npm run steer -- 3 way.txt            tries it
//   npm run steer -- 3 way.txt --write    makes it the level's recorded run
//   npm run steer -- 3 way.txt --keys its-run.txt    keeps it for `npm run film -- 3 --keys its-run.txt`
//
// A line names keys as runs do, and for how many steps, or until when they are held:
//
//   Right until x > 650
//   18 Right Jump
//   Right until floor                     until the player stands; also `air` and `ladder`
//   until MovingPlatform.x < 800          presses nothing until the nearest platform of this kind is there
//
// x is the player's middle, y her feet.
import { readFileSync, writeFileSync } from 'node:fs'
import { parseArgs } from 'node:util'
import { noInput } from '../src/engine/input.ts'
import { type Press, readRun, writeRun } from '../src/engine/run.ts'
import { step } from '../src/engine/step.ts'
import { type Body, type Thing, touch } from '../src/engine/thing.ts'
import { BarraSprite, PlayerHitBox } from '../src/kinds/index.ts'
import { levels } from '../src/levels/index.ts'
import { levelFolder } from '../src/levels/themes.ts'

/** Steps that a hand needs from one change of keys to the next. */
const SHORTEST = 6
/** Steps after which an `until` that hasn't come true never will. */
const PATIENCE = 1200

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { write: { type: 'boolean' }, keys: { type: 'string' } },
})
const [number, file] = positionals
const scene = levels.get(Number(number))
if (!scene || !file) throw new Error('Which level, and which way? npm run steer -- 3 way.txt')

const level = scene.start()
const presses: Press[] = []
const hero = () => level.first(PlayerHitBox) as Thing
const life = () => Math.round(level.first(BarraSprite)?.width ?? 0)
const isOver = () => level.layers.Complete || level.nextScene !== undefined

const isAtHer = (thing: Thing) =>
  (thing.is.shot || ['foe', 'boss', 'fire'].includes(thing.is.role ?? '')) && touch(thing, hero())

function say(what: string) {
  const { x, bottom } = hero()
  const friend = level.things.find(({ is }) => is.role === 'companion')
  const beside = friend ? `, ${friend.kind.name} ${Math.round(friend.x)},${Math.round(friend.bottom)}` : ''
  const time = `${(level.time / 60).toFixed(1)} s`
  console.log(
    `${time.padStart(7)}  ${what.padEnd(40)} ${Math.round(x)},${Math.round(bottom)}, life ${life()}, balls ${level.Ammo}${beside}`,
  )
}

function nearest(name: string) {
  const away = ({ x, y }: Thing) => Math.hypot(x - hero().x, y - hero().y)
  const [found] = level.things.filter(({ kind }) => kind.name === name).sort((a, b) => away(a) - away(b))
  if (!found) throw new Error(`There is no ${name}`)
  return found
}

/** Reads what comes after "until". */
function condition(text: string): () => boolean {
  const isIn = (state: Body['state']) => hero().body?.state === state
  if (text === 'floor') return () => isIn('floor')
  if (text === 'ladder') return () => isIn('climbing')
  if (text === 'air') return () => !isIn('floor') && !isIn('climbing')
  const [, name, axis, sign, value] = /^(?:(\w+)\.)?([xy]) *([<>]) *(-?\d+)$/.exec(text) ?? []
  if (!axis) throw new Error(`"${text}" is neither floor, air or ladder nor a place like x > 650`)
  return () => {
    const thing = name ? nearest(name) : hero()
    const at = axis === 'x' ? thing.x : thing.bottom
    return sign === '<' ? at < Number(value) : at > Number(value)
  }
}

function play(line: string) {
  const [keysHeld = '', until] = line.split(/ *\buntil +/)
  const [press] = readRun(until ? `0 ${keysHeld}`.trim() : keysHeld)
  const keys = press?.keys ?? 0
  const isDone = until ? condition(until) : undefined
  const hurt = new Set<string>()
  let steps = 0
  for (; !isOver() && steps < (isDone ? PATIENCE : (press?.steps ?? 0)); steps++) {
    if (steps >= SHORTEST && isDone?.()) break
    const before = life()
    step(level, scene?.rules ?? [], { ...noInput, keys })
    if (life() < before) for (const { kind } of level.things.filter(isAtHer)) hurt.add(kind.name)
  }
  presses.push({ steps, keys })
  say(`${line}${isDone && steps === PATIENCE ? '  NEVER' : ''}${hurt.size ? `  hurt: ${[...hurt].join(' ')}` : ''}`)
}

const lines = readFileSync(file, 'utf8')
  .split('\n')
  .map((line) => line.replace(/#.*/, '').trim())
for (const line of lines) if (line && !isOver()) play(line)

console.log(level.layers.Complete ? 'The goal!' : level.nextScene ? 'Lost: the level begins anew.' : 'Not there yet.')
if (values.keys) writeFileSync(values.keys, `${writeRun(presses)}\n`)
if (values.write && level.layers.Complete)
  writeFileSync(`${levelFolder(Number(number))}/run.txt`, `${writeRun(presses)}\n`)
