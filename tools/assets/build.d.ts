// What the game finds in assets.json. All measures are in game pixels unless told otherwise; all files lie beside it.
export interface Assets {
  sheets: Record<string, Sheet>
  backdrops: Record<string, Layer[]>
  sounds: Record<string, Sound>
}

export interface Sheet {
  file: string
  pictures: Record<string, Picture>
}

export interface Picture {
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
