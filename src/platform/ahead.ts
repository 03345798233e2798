// Fetches what later scenes show while the player looks at the first one. The browser keeps it until then.
import { type Assets, assetAddress } from './assets.ts'

export async function fetchAhead({ sheets, backdrops }: Assets) {
  await fetchAll(Object.values(sheets))
  for (const layers of Object.values(backdrops)) await fetchAll(layers)
}

const fetchAll = (files: readonly { file: string }[]) =>
  Promise.allSettled(files.map(async ({ file }) => (await fetch(assetAddress(file))).blob()))
