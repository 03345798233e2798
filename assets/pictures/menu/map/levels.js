// The level select: forty numbered buttons in the colours of the eight worlds, the padlock and heading.
import { circle, figure, minus, path, soft, still, stroke } from '#kit/lib.js'
import { button, cream, lettering } from '#kit/signs.js'
import { words } from '#kit/text.js'

const worlds = [
  ['#DDF08A', '#7DBE48', '#4B8F45', '#264A36'],
  ['#FFD79A', '#DB7F35', '#A84F2C', '#4A2328'],
  ['#B4F1E4', '#30B3B6', '#1D8096', '#123E55'],
  ['#E4D0FF', '#9C79DA', '#6D50AD', '#33265C'],
  ['#B9DFA0', '#3D8C68', '#296656', '#163838'],
  ['#F4BFD6', '#AC5283', '#7C3868', '#3D1B3A'],
  ['#97B8EA', '#3D5EAC', '#2A4180', '#151F47'],
  ['#FFE2DA', '#D98D92', '#A8667A', '#502F46'],
]

/** Where the buttons stand on the map, as the path leads from one to the next. */
export const places = {
  UNO: [58, 312], DOS: [108, 234], TRES: [164, 314], CUATRO: [216, 232], CINCO: [272, 300],
  SEIS: [372, 236], SIETE: [424, 316], OCHO: [480, 238], NUEVE: [532, 316], DIEZ: [586, 234],
  ONCE: [690, 234], DOCE: [742, 314], TRECE: [796, 236], CATORCE: [848, 318], QUINCE: [904, 238],
  DIECISEIS: [1002, 302], DIECISIETE: [1054, 226], DIECIOCHO: [1110, 312], DIECINUEVE: [1164, 234], VEINTE: [1220, 310],
  VEINTIUNO: [1222, 556], VEINTIDOS: [1168, 638], VEINTITRES: [1112, 560], VEINTICUATRO: [1056, 640], VEINTICINCO: [1000, 564],
  VEINTISEIS: [904, 640], VEINTISIETE: [850, 560], VEINTIOCHO: [794, 642], VEINTINUEVE: [742, 564], TREINTA: [688, 642],
  TREINTAYUNO: [586, 642], TREINTAYDOS: [534, 564], TREINTAYTRES: [480, 644], TRENTAYCUATRO: [426, 562], TRENTAYCINCO: [370, 638],
  TRENTAYSEIS: [272, 564], TRENTAYSIETE: [216, 642], TRENTAYOCHO: [164, 560], TRENTAYNUEVE: [108, 640], CUARENTA: [56, 560],
}

const R = 33
function level(number) {
  const tones = worlds[Math.floor((number - 1) / 5)]
  const figure = words(`${number}`, -1, 13, 37, { anchor: 'middle' })
  return button(R, tones, stroke(figure, tones[3], 6) + path(figure, cream))
}

/** Covers a button whole: a dull disc, and on it a padlock with a ball for a keyhole. */
const padlock = (() => {
  const dull = ['#A9C0C9', '#64849A', '#49677E', '#22394E']
  const brass = ['#F8E5B0', '#DDB566', '#B38A50', '#22394E']
  const steel = ['#FFFFFF', '#D9E3E2', '#A3B7C0', '#22394E']
  const bow = minus(soft([[-14, 0], [-14, -27], [14, -27], [14, 0]], 14), soft([[-7, 2], [-7, -20], [7, -20], [7, 2]], 7))
  return (
    button(R, dull, '') +
    figure([
      { d: bow, c: steel, shade: 2, rim: 0 },
      { d: soft([[-20, -7], [20, -7], [20, 19], [-20, 19]], 7), c: brass, shade: 4, rim: 2.6, on: path(circle(0, 6, 8.6), brass[3]) + stroke('M-4.6 0Q-0.6 6 -4.6 12M4.6 0Q0.6 6 4.6 12', brass[0], 1.8) },
    ], { out: 2.2, inner: 1.8 })
  )
})()

export const pictures = {
  ...Object.fromEntries(Object.keys(places).map((name, i) => [name, { box: [-38, -38, 76, 76], frames: still(level(i + 1)) }])),
  candado: { box: [-38, -38, 76, 76], frames: still(padlock) },
  LEVELSTEXT: { box: [-190, -100, 380, 130], frames: still(lettering('Levels', 94, [[0, -5], [-10, 3], [6, -2], [-12, 4], [0, -3], [-6, 4]])) },
}
