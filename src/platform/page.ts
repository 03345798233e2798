// The page around the picture: loading bar, full screen, other pages, and goodbye.

const element = (id: string) => document.getElementById(id) as HTMLElement

/** Moves the loading bar, which comes at 0 and goes away at 1. */
export function showProgress(part: number) {
  const loading = element('loading')
  loading.style.setProperty('--part', `${part}`)
  if (part === 0) loading.className = ''
  if (part === 1) loading.className = 'done'
}

/** Every scene comes out of the dark: so who has lost a life sees that he begins anew. */
export function raiseCurtain() {
  document.querySelector('canvas')?.animate({ opacity: [0, 1] }, { duration: 350, easing: 'ease-out' })
}

declare global {
  /** Says what keeps the game from starting. The page itself brings it: this code may be what doesn't arrive. */
  function showTrouble(trouble: 'connection' | 'drawing' | 'browser'): void
}

/** What can't go on without this says so in the page. */
export async function need<T>(work: Promise<T>, trouble: Parameters<typeof showTrouble>[0]): Promise<T> {
  try {
    return await work
  } catch (error) {
    showTrouble(trouble)
    throw error
  }
}

/** The first tap lets the game fill a phone's screen, where the browser can do that. */
export function fillPhone() {
  if (!matchMedia('(pointer: coarse)').matches) return
  const fill = async () => {
    try {
      await document.documentElement.requestFullscreen({ navigationUI: 'hide' })
      await (screen.orientation as ScreenOrientation & { lock(to: string): Promise<void> }).lock('landscape')
    } catch {}
  }
  addEventListener('touchend', fill, { once: true })
}

export function openPage(address: string) {
  if (!/^https?:\/\//i.test(address)) return
  const open = () => window.open(address, '_blank', 'noopener')
  // browsers open pages on a press of the mouse, but only once a finger is lifted
  if (navigator.userActivation?.isActive) open()
  else addEventListener('touchend', open, { once: true })
}

/** Closes the window if the browser lets us; else the hero sleeps until somebody presses. */
export function sayGoodbye(): Promise<void> {
  if (document.fullscreenElement) document.exitFullscreen()
  close()
  const farewell = element('farewell')
  farewell.hidden = false
  farewell.focus()
  farewell.onkeydown = (event) => event.stopPropagation()
  return new Promise((comeBack) => {
    farewell.onclick = () => {
      farewell.hidden = true
      comeBack()
    }
  })
}
