// Things that keep their place on the screen: the display, the touch pad, the panels.
import { defineKind } from '../engine/kind.ts'
import { stretched, thing } from './shape.ts'

const still = thing([-50, -50, 50, 50], 100)
const text = (name: string) => defineKind(name, thing([0, 0, 0, 0], 100, { picture: '' }))
const buttonOf = (name: string, radius: number) => defineKind(name, thing([-radius, -radius, radius, radius], 110))

/** The player's life bar. Its width is the life that is left, so its picture is 1 px wide. */
export const BarraSprite = defineKind('BarraSprite', thing([0, 0, 0, 0], 100, { role: 'life' }))
export const lifeBack = defineKind('lifeBack', { ...still, role: 'lifeFrame', z: 90 })
export const lifeFront = defineKind('lifeFront', { ...still, role: 'lifeFrame', z: 105 })
export const Score = text('Score')
export const munition = text('munition')
export const SUNFLOWERCOUNT = text('SUNFLOWERCOUNT')
export const SF = defineKind('SF', still)
export const scoreBack = defineKind('scoreBack', { ...still, z: 90 })
export const shotsBack = defineKind('shotsBack', { ...still, z: 90 })
/** Room for a text below the score. No rule writes one; a rule only empties it. */
export const TextoPuntaje = text('TextoPuntaje')

/** A touch button. Thumbs slide, so each reaches to its neighbour, to the screen's edge and into the bars around it. */
const under = (left: number, right: number) => thing([left, -134, right, 1300], 110, { role: 'pad' })
export const LeftButton = defineKind('LeftButton', under(-200, 72))
export const RightButton = defineKind('RightButton', under(-72, 110))
export const JumpButton = defineKind('JumpButton', under(-72, 200))
export const shoot = defineKind('shoot', under(-110, 72))
/** A button to climb with. Only levels with ladders have it. */
export const upbtn = defineKind('upbtn', thing([-70, -76, 70, 50], 110, { role: 'pad' }))
export const downbtn = defineKind('downbtn', thing([-70, -76, 70, 50], 110, { role: 'pad' }))
/** The plates on which the touch buttons lie. */
export const ArrowButtonsBg = defineKind('ArrowButtonsBg', stretched(90))

export const PauseButon = buttonOf('PauseButon', 44)
export const FondoMenu = defineKind('FondoMenu', still)
export const Pause = defineKind('Pause', { ...still, z: 105 })
export const Continuar = buttonOf('Continuar', 64)
export const Volvermenu = buttonOf('Volvermenu', 52)
export const RestartBTN = buttonOf('RestartBTN', 52)
export const FondoComplete = defineKind('FondoComplete', still)
export const Complete = defineKind('Complete', { ...still, z: 105 })
export const NEXTLEVEL = buttonOf('NEXTLEVEL', 64)
export const BACKMENUC = buttonOf('BACKMENUC', 52)
