// Where the paper theatre ends: a high sheet that has been folded to and fro.
import { levelEnd } from '#kit/ends.js'
import { common, edge, path, soft } from '#kit/lib.js'

const line = '#211E4B'
const indigo = ['#9C99D6', '#6F6BB2', '#4F4B8C', line]
const white = ['#FFFFFF', '#F8E9F3', '#CBB0DB', line]
const FOLD = 24.5

/** Upright up to 160, then it leans over. */
const folds = Array.from({ length: 9 }, (_, i) => 2 + i * FOLD)
const lean = (x, y) => [x - 0.0022 * Math.max(0, 160 - y) ** 2 * 0.55, y, 0]
const steps = [346, 160, 130, 100, 70, 40, 10]
const side = (x) => steps.map((y) => lean(x, y))
const sheet = soft([...side(2), ...folds.slice(1, -1).map((x, i) => lean(x, i % 2 ? 10 : 0)), ...side(198).toReversed()], 0)
const fold = (x) => soft([...side(x), ...side(x + FOLD).toReversed()], 0)
const dark = path(common(sheet, folds.filter((_, i) => i % 2 && i < 8).map(fold).join('')), indigo[2])
/** Stars that were left over from the sky. */
const star = (x, y, r) => path(soft(Array.from({ length: 10 }, (_, i) => [x + Math.sin(i * 0.628 + 0.2) * r * (i % 2 ? 0.5 : 1), y - Math.cos(i * 0.628 + 0.2) * r * (i % 2 ? 0.5 : 1)]), 1), '#C9DFEA')
const stars = star(52, 214, 15) + star(142, 184, 9) + star(128, 290, 13) + star(112, 92, 17) + star(38, 120, 9)

/** Its hem, in pleats that hang as on the floor. */
const zigzag = (y, from, to) => Array.from({ length: 18 }, (_, i) => [to - (i * (to - from)) / 17, i % 2 ? y + 12 : y, 1])
const hem = soft([[-50, -22, 3], [186, -22, 3], ...zigzag(18, -50, 186)], 1)
const pleats = Array.from({ length: 9 }, (_, i) => { const x = -50 + (i * 236) / 8.5; return `M${x} -30h13.9V40h-13.9Z` }).join('')

export const pictures = {
  paperEnd: levelEnd([
    { d: sheet, c: indigo, shade: 0, rim: 0, on: dark + stars + path(edge(sheet, 4, 0), indigo[0]) },
    { d: hem, c: white, shade: 0, rim: 0, on: path(common(hem, pleats), white[2], 'opacity=".6"') + path(edge(hem, 0, 4), white[0]) },
  ]),
}
