// The one number that the game remembers: how many levels are unlocked.
import type { Device } from '../engine/device.ts'

const KEY = 'Save2/Levels2'
/** The highest possible count: winning the last of the forty levels adds one, too. */
const MOST = 41

export function openStorage(): Pick<Device, 'load' | 'store'> {
  // the highest count so far, for browsers that store nothing
  let most = 0

  /** Reads the stored count every time: another tab may have stored a higher one. */
  function load() {
    const stored = Math.min(Math.floor(Number(attempt(() => localStorage.getItem(KEY)))), MOST)
    if (stored > most) most = stored
    return most || undefined
  }

  return {
    load,
    /** Progress never gets less. */
    store(count) {
      most = Math.max(count, load() ?? 0)
      attempt(() => localStorage.setItem(KEY, `${most}`))
    },
  }
}

/** Storage may be switched off or full. */
function attempt<T>(use: () => T): T | undefined {
  try {
    return use()
  } catch {
    return undefined
  }
}
