// Colours of the light between two times of day.
type Light = readonly [red: number, green: number, blue: number]

/** `part` is 0 for the first light and 1 for the second one. */
export function mixLight(from: Light, to: Light, part: number): number {
  const [red = 0, green = 0, blue = 0] = from.map((light, i) => light + ((to[i] ?? 0) - light) * part)
  return (red << 16) | (green << 8) | blue
}
