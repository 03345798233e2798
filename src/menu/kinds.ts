// Kinds that only the menus have.
import { type Definition, defineKind } from '../engine/kind.ts'

const round = (radius: number, z = 110): Definition => ({ box: [-radius, -radius, radius, radius], z })
const picture: Definition = { box: [0, 0, 0, 0], z: 50 }

export const logo = defineKind('logo', picture)
export const playbtn = defineKind('playbtn', round(66))
export const tutorial = defineKind('tutorial', round(44))
export const QUIT = defineKind('QUIT', round(44))
export const videodd = defineKind('videodd', round(44))
export const donations = defineKind('donations', round(44))
export const flec = defineKind('flec', round(46))

export const mapa = defineKind('mapa', picture)
export const LEVELSTEXT = defineKind('LEVELSTEXT', { ...picture, z: 60 })
export const NewObject = defineKind('NewObject', picture)
export const NewObject2 = defineKind('NewObject2', picture)
/** The keys of the first board, or the touch buttons. */
export const controls = defineKind('controls', { ...picture, z: 60 })

/** The buttons of the levels, in their order. */
export const levelButtons = [
  ...['UNO', 'DOS', 'TRES', 'CUATRO', 'CINCO', 'SEIS', 'SIETE', 'OCHO', 'NUEVE', 'DIEZ'],
  ...['ONCE', 'DOCE', 'TRECE', 'CATORCE', 'QUINCE', 'DIECISEIS', 'DIECISIETE', 'DIECIOCHO', 'DIECINUEVE', 'VEINTE'],
  ...['VEINTIUNO', 'VEINTIDOS', 'VEINTITRES', 'VEINTICUATRO', 'VEINTICINCO'],
  ...['VEINTISEIS', 'VEINTISIETE', 'VEINTIOCHO', 'VEINTINUEVE', 'TREINTA'],
  ...['TREINTAYUNO', 'TREINTAYDOS', 'TREINTAYTRES', 'TRENTAYCUATRO', 'TRENTAYCINCO'],
  ...['TRENTAYSEIS', 'TRENTAYSIETE', 'TRENTAYOCHO', 'TRENTAYNUEVE', 'CUARENTA'],
].map((name) => defineKind(name, round(36)))

/** The padlocks of the levels from the second on: candado, candado2, candado3 ... */
export const padlocks = levelButtons
  .slice(1)
  .map((_, i) => defineKind(`candado${i ? i + 1 : ''}`, { ...picture, z: 120, picture: 'candado' }))
