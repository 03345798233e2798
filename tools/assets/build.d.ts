import type { Assets } from '../../src/platform/assets.ts'

export interface Options {
  /** where the files go */
  out: string
  /** the folder with `pictures`, `sound` and `replace` */
  from?: string
  cache?: string
  /** what the game uses: a name that nothing draws or composes stops the build */
  needs?: { pictures?: string[]; sounds?: string[] }
}

/** Draws, composes and packs everything that has changed since the last time. Says how many pieces were made anew. */
export function buildAssets(options: Options): Promise<{ assets: Assets; made: number }>

/** Names a file after what is in it. */
export function shortHash(content: string | Uint8Array): string
