// Recorded runs: what a player pressed, and for how many steps.
//
//   120 Right
//   18 Right Jump
//   30                    no key
import { Key } from './input.ts'

const NAMES = ['Left', 'Right', 'Up', 'Down', 'Jump', 'Shoot'] as const

export interface Press {
  steps: number
  keys: number
}

export function readRun(text: string): Press[] {
  return text
    .split('\n')
    .filter((line) => line && !line.startsWith('#'))
    .map((line) => {
      const [steps, ...names] = line.split(' ')
      let keys = 0
      for (const name of names) {
        const key = NAMES.find((key) => key === name)
        if (!key) throw new Error(`No key is called "${name}"`)
        keys |= Key[key]
      }
      if (keys & (Key.Up | Key.Down)) keys |= Key.Ladder
      return { steps: Number(steps), keys }
    })
}

export function writeRun(presses: readonly Press[]): string {
  const joined: Press[] = []
  for (const { steps, keys } of presses) {
    const last = joined.at(-1)
    if (last?.keys === keys) last.steps += steps
    else joined.push({ steps, keys })
  }
  return joined.map(({ steps, keys }) => [steps, ...NAMES.filter((name) => keys & Key[name])].join(' ')).join('\n')
}

/** The keys of every step, one after the other. */
export function* keysOf(presses: readonly Press[]): Generator<number> {
  for (const { steps, keys } of presses) for (let i = 0; i < steps; i++) yield keys
}
