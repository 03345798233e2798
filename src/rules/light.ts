// Colours of the light between two hours.
type Light = readonly [red: number, green: number, blue: number]

/** `part` goes from 0, the first, to 1. */
export function mixLight(from: Light, to: Light, part: number): number {
  const [red = 0, green = 0, blue = 0] = from.map((light, i) => light + ((to[i] ?? 0) - light) * part)
  return (red << 16) | (green << 8) | blue
}
