// The table of all pictures and sounds. Measures are in game pixels, if nothing else is said. All files lie beside it.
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
  /** left, top, right, bottom of the part that covers a stretched thing's size; the rest reaches beyond it */
  fits?: [number, number, number, number]
  /** ground, in tiles of 64 px */
  terrain?: true
  /**
   * By 'animation.frame': x, y, width, height in the atlas (in its pixels), then left and top from the object's
   * origin in game pixels. Frames are trimmed, but not those of pictures with `slice` or `terrain`: they fill their box.
   */
  frames: Record<string, [number, number, number, number, number, number]>
}

/** One layer of a backdrop. Their order is from back to front. */
export interface Layer {
  file: string
  /** left, top, width, height of the picture */
  box: [number, number, number, number]
  /** pixels after which the picture repeats */
  every: number
  /** pixels that it moves when the view moves by 1; without speed and drift it is stretched over the view */
  speed: number
  /** pixels a second that it moves by itself, to the right */
  drift?: number
  /** seconds in which it turns once around its middle, clockwise */
  turn?: number
}

export interface Sound {
  file: string
  /** the second at which a repetition starts, if it isn't the sound's beginning */
  loopStart?: number
  /** the second at which a repetition ends, if it isn't the sound's end */
  loopEnd?: number
}

export const assetAddress = (file: string) => new URL(`assets/${file}`, document.baseURI).href

/** The table's file name changes with its content, so that no browser uses an old one. The page has a link to it. */
export function openAssets(): Promise<Assets> {
  const link = document.querySelector<HTMLLinkElement>('link[rel=preload][as=fetch]')
  return fetchFile(link?.href ?? assetAddress('assets.json'), (answer) => answer.json())
}
