// Parts of scenery: pale tones and a soft line, for it neither stops nor hurts the player.
import { curve, move, soft } from './lib.js'
import { c } from './palette.js'

export const timber = ['#F3DDB4', '#CDAE8A', '#A88F7E', '#7B6A68']
export const rock = ['#F2EBD3', '#C9C6B4', '#A3ABA4', '#748886']
export const snow = ['#FFFFFF', '#F3F7F1', '#C6DBE1', '#8FAEBB']
export const cloth = ['#FFE8C4', '#E3AE8B', '#BD8A85', '#87666F']
export const iron = ['#D3DCDB', '#9BABB0', '#7B8D98', '#5D6F7E']

export const part = (d, tones, more) => ({ d, c: tones, shade: 4, rim: 3, out: 1.6, inner: 2, ...more })
export const log = (x0, y0, x1, y1, wide, more) => {
  const a = Math.atan2(y1 - y0, x1 - x0)
  const [dx, dy] = [(-Math.sin(a) * wide) / 2, (Math.cos(a) * wide) / 2]
  return part(soft([[x0 + dx, y0 + dy], [x1 + dx, y1 + dy], [x1 - dx, y1 - dy], [x0 - dx, y0 - dy]], 3), timber, { shade: 3, rim: 2.6, ...more })
}
export const tuft = (x, s = 1) => part(move(curve([[-12, 1, 'c'], [-17, -9, 'c'], [-8, -4], [-7, -17, 'c'], [-1, -5], [5, -14, 'c'], [6, -4], [14, -8, 'c'], [11, 1, 'c']]), { x, s }), c.leaf, { shade: 2, rim: 2 })
