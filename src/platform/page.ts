// The page around the picture: loading bar, full screen, links to other pages, and the farewell when the player quits.

const element = (id: string) => document.getElementById(id) as HTMLElement

/** Moves the loading bar. It appears at 0 and disappears at 1. */
export function showProgress(part: number) {
  const loading = element('loading')
  loading.style.setProperty('--part', `${part}`)
  if (part === 0) loading.className = ''
  if (part === 1) loading.className = 'done'
}

/** Fades a new scene in. So a player who has lost sees that the level begins anew. */
export function raiseCurtain() {
  document.querySelector('canvas')?.animate({ opacity: [0, 1] }, { duration: 350, easing: 'ease-out' })
}

declare global {
  /** Shows why the game can't start. It is in index.html, because this code may be what fails to load. */
  function showTrouble(trouble: 'connection' | 'drawing' | 'browser'): void
}

/** Waits for work without which the game can't start. If it fails, the page says why. */
export async function need<T>(work: Promise<T>, trouble: Parameters<typeof showTrouble>[0]): Promise<T> {
  try {
    return await work
  } catch (error) {
    showTrouble(trouble)
    throw error
  }
}

/** With the first tap, the game fills a phone's whole screen, if the browser allows it. */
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
  // browsers allow this while the mouse button is down, but for a finger only once it is lifted
  if (navigator.userActivation?.isActive) open()
  else addEventListener('touchend', open, { once: true })
}

/** Closes the window. If the browser doesn't allow that, shows Brinco asleep until the player clicks or taps. */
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
