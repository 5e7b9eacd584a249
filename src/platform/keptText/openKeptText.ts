import type { KeptText } from './KeptText'

/** Private windows block the storage, and it can be full: then nothing is kept. */
export function openKeptText(name: string): KeptText {
  const key = `kovarelo-kept.${name}`
  const attempt = <T>(action: (storage: Storage) => T): T | undefined => {
    try {
      return action(localStorage)
    } catch {
      return undefined
    }
  }
  return {
    read: () => attempt((storage) => storage.getItem(key)) ?? undefined,
    write(text) {
      const isKept = attempt((storage) => {
        storage.setItem(key, text)
        return true
      })
      // What is there is older than what the reader has just seen.
      if (!isKept) attempt((storage) => storage.removeItem(key))
    },
  }
}
