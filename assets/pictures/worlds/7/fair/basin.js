// The wall behind the water of the fair: tiles, and lamps that light it from below.
import { circle, path, soft, still, stroke } from '#kit/lib.js'

const [W, H] = [240, 104]
const bands = ['#2B86A4', '#247596', '#1E6488', '#1A547A'].map((colour, i) => path(`M-9 ${i * 26 - (i ? 0 : 9)}H${W + 9}V${i * 26 + 35}H-9Z`, colour)).join('')
const tiles = stroke([0, 1, 2, 3].flatMap((row) => [`M-9 ${row * 26}H${W + 9}`, ...[0, 40, 80, 120, 160, 200, 240].map((x) => `M${x + (row % 2) * 20} ${row * 26}v26`)]).join(''), '#3B9AB2', 1.6, 'opacity=".55"')
const lamp = (x) =>
  path(`M${x - 10} 82L${x - 46} -9H${x + 46}L${x + 10} 82Z`, '#A8F4E4', 'opacity=".16"') + path(`M${x - 6} 82L${x - 22} -9H${x + 22}L${x + 6} 82Z`, '#D4FFF0', 'opacity=".16"') +
  path(circle(x, 84, 22), '#A8F4E4', 'opacity=".2"') + path(soft([[x - 15, 78], [x + 15, 78], [x + 12, 90], [x - 12, 90]], 4), '#EFFFF2')

export const pictures = {
  basin: { box: [0, 0, W, H], frames: still(bands + tiles + lamp(60) + lamp(180)), slice: [0, 0, 0, 52] },
}
