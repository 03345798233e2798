import { type Assets, assetAddress } from './assets.ts'
export async function fetchAhead({ sheets }: Assets, names: readonly string[]) {
  for (const name of names) if (sheets[name]) await fetchAll([sheets[name]])
}
const fetchAll = (files: readonly { file: string }[]) =>
  Promise.allSettled(files.map(async ({ file }) => (await fetch(assetAddress(file))).blob()))
