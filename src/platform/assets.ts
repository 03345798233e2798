// The table of all pictures and sounds, as the asset build writes it.
import type { Assets } from '../../tools/assets/build.js'

export type { Assets, Layer, Sound } from '../../tools/assets/build.js'

export const assetAddress = (file: string) => new URL(`assets/${file}`, document.baseURI).href

export async function openAssets(): Promise<Assets> {
  const response = await fetch(assetAddress('assets.json'))
  if (!response.ok) throw new Error(`assets.json: ${response.status}`)
  return response.json()
}
