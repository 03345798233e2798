// What the player does for a while by herself, as a table: `Hero` plays it.

/** A way up and down again, between these steps of an act, in pixels. */
export interface Arc {
  since: number
  until: number
  high: number
}

export interface Act {
  picture: string
  /** Steps for which each frame is seen. */
  times: readonly number[]
  /** The frame that comes first, if that isn't 0. */
  from?: number
  /** Only her upper half acts: her legs go on with what they do. If they stand, these are their frames, or else 0. */
  legs?: readonly number[]
  loops?: true
  leaps?: Arc
  /** By how much she turns with every step: 256 is a whole turn. */
  turns?: number
  /** The picture of what flies up beside her, from where, and how large it is. */
  throws?: Arc & { name: string; x: number; y: number; size: number }
}

/** Each act breaks off those before it in this list. */
export const ACTS = {
  toss: {
    picture: 'PlayerToss',
    times: [9, 14, 20, 12],
    legs: [],
    throws: { name: 'BaseballBall', x: 38, y: 14, size: 0.08, since: 9, until: 43, high: 74 },
  },
  land: { picture: 'PlayerCapped', times: [5], from: 1, legs: [1] },
  pitch: { picture: 'PlayerPitch', times: [2, 2, 3, 4, 4], legs: [2, 3, 4, 5] },
  /** After she has lost she begins anew, and her helmet comes back to her. */
  again: {
    picture: 'PlayerCapped',
    times: [24, 7, 10],
    legs: [],
    throws: { name: 'Helmet', x: -3, y: -28, size: 0.94, since: -24, until: 24, high: 180 },
  },
  hurt: { picture: 'PlayerHurt', times: [5, 9, 9, 7], legs: [] },
  cheer: {
    picture: 'PlayerCheer',
    times: [6, 10, 10, 10, 8],
    loops: true,
    leaps: { since: 6, until: 28, high: 34 },
    throws: { name: 'Helmet', x: -3, y: -30, size: 0.94, since: 6, until: 36, high: 80 },
  },
  lose: {
    picture: 'PlayerTumble',
    times: [12, 99],
    leaps: { since: 0, until: 26, high: 84 },
    turns: -11,
    throws: { name: 'Helmet', x: 14, y: -30, size: 0.94, since: 0, until: 36, high: 150 },
  },
} satisfies Record<string, Act>

/** Her acts, the weakest first. */
export const order: readonly Act[] = Object.values(ACTS)
