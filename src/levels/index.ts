// All levels, by their numbers. Each folder holds one: its layout, and in index.ts its settings, look and rules.
import { type LevelParts, type LevelScene, levelScene } from './scene.ts'

const layouts = import.meta.glob<string>('./*/layout.txt', { query: '?raw', import: 'default', eager: true })
const parts = import.meta.glob<LevelParts>('./*/index.ts', { import: 'default', eager: true })

export const levels: ReadonlyMap<number, LevelScene> = new Map(
  Object.entries(layouts).map(([file, layout]) => {
    const number = Number(file.split('/')[1])
    return [number, levelScene(number, layout, parts[file.replace('layout.txt', 'index.ts')] ?? {})]
  }),
)
