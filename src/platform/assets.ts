// The table of all pictures and sounds. All measures are in game pixels unless told otherwise; all files lie beside it.
import { fetchFile } from './fetch.ts'

export interface Assets {
  sheets: Record<string, Sheet>
  backdrops: Record<string, Layer[]>
  sounds: Record<string, Sound>
}

interface Sheet {
  file: string
  pictures: Record<string, Picture>
}

interface Picture {
  /** left, top, width, height of what the picture may cover, from the object's origin */
  box: [number, number, number, number]
  /** pixels in the atlas for each game pixel: show the frames at 1 / density */
  density: number
  /** left, top, right, bottom: these edges stay when the picture is stretched, what is between repeats */
  slice?: [number, number, number, number]
  /** left, top, right, bottom: what covers a stretched thing's size. What lies outside reaches beyond it. */
  fits?: [number, number, number, number]
  /** ground, in tiles of 64 px */
  terrain?: true
  /**
   * By 'animation.frame': x, y, width, height in the atlas (in its pixels), then left and top from the object's
   * origin in game pixels. Frames are trimmed, but not those of pictures with `slice` or `terrain`: they fill their box.
   */
  frames: Record<string, [number, number, number, number, number, number]>
}

/** Part of a backdrop, from back to front. */
export interface Layer {
  file: string
  /** left, top, width, height of what is drawn; it returns after so many pixels */
  box: [number, number, number, number]
  every: number
  /** how far it moves when the view moves by 1; what neither follows the view nor drifts is stretched over it */
  speed: number
  /** pixels a second that it moves by itself, to the right */
  drift?: number
  /** seconds in which it turns once around its middle, clockwise */
  turn?: number
}

export interface Sound {
  file: string
  /** seconds; a sound without them loops as a whole */
  loopStart?: number
  loopEnd?: number
}

export const assetAddress = (file: string) => new URL(`assets/${file}`, document.baseURI).href

/** The page knows where the table lies: its name changes with it, so that no browser shows an old one. */
export function openAssets(): Promise<Assets> {
  const link = document.querySelector<HTMLLinkElement>('link[rel=preload][as=fetch]')
  return fetchFile(link?.href ?? assetAddress('assets.json'), (answer) => answer.json())
}
