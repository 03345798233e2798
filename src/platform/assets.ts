// The table of all pictures and sounds, as the asset build writes it.
import type { Assets } from '../../tools/assets/build.js'
import { fetchFile } from './fetch.ts'

export type { Assets, Layer, Sound } from '../../tools/assets/build.js'

export const assetAddress = (file: string) => new URL(`assets/${file}`, document.baseURI).href

/** The page knows where the table lies: its name changes with it, so that no browser shows an old one. */
export function openAssets(): Promise<Assets> {
  const link = document.querySelector<HTMLLinkElement>('link[rel=preload][as=fetch]')
  return fetchFile(link?.href ?? assetAddress('assets.json'), (answer) => answer.json())
}
