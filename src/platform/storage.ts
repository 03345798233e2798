// The one number that the game remembers: how many levels are unlocked.
import type { Device } from '../engine/device.ts'

const KEY = 'Save2/Levels2'
/** Winning the last of the forty levels counts, too. */
const MOST = 41

export function openStorage(): Pick<Device, 'load' | 'store'> {
  // what a browser that keeps nothing would forget
  let text = attempt(() => localStorage.getItem(KEY))
  return {
    load() {
      const count = Math.min(Math.floor(Number(text)), MOST)
      return count >= 1 ? count : undefined
    },
    store(count) {
      text = `${count}`
      attempt(() => localStorage.setItem(KEY, `${count}`))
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
