import { WebStorageArea } from '../preferences/WebStorageArea'
import type { SecureStore } from './SecureStore'

const prefix = 'kovarelo-session.'

/**
 * A browser has no keychain, so no secret ever comes here: where the app sees tokens it holds names for them, which
 * open nothing without a cookie that no script can read. All windows share the session.
 */
export function openSecureStore(): SecureStore {
  const area = new WebStorageArea(() => localStorage, prefix)
  return {
    outlivesInstallation: false,
    read: async (key) => area.read(key),
    write: async (key, text) => void (text === '' ? await area.remove(key) : await area.write(key, text)),
    delete: (key) => area.remove(key),
    follow(listener) {
      let changes = new Map<string, string>()
      addEventListener('storage', ({ key, newValue }) => {
        if (!key?.startsWith(prefix)) return
        // A session is several values, which arrive one after the other: they are passed on together.
        if (changes.size === 0) {
          setTimeout(() => {
            const arrived = changes
            changes = new Map()
            listener(arrived)
          }, 50)
        }
        changes.set(key.slice(prefix.length), newValue ?? '')
      })
      // A page that the browser has kept for the way back hears nothing of who has signed in or out since.
      const session = () =>
        JSON.stringify(
          area
            .keys()
            .map((key) => [key, area.read(key)])
            .sort(),
        )
      let left = ''
      addEventListener('pagehide', () => {
        left = session()
      })
      addEventListener('pageshow', ({ persisted }) => persisted && session() !== left && location.reload())
    },
  }
}
