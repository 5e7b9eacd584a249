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
      const tell = () => listener((key) => area.read(key))
      let waiting: ReturnType<typeof setTimeout>
      addEventListener('storage', ({ key }) => {
        if (!key?.startsWith(prefix)) return
        // A session is several values, which arrive one after the other: they are passed on together.
        clearTimeout(waiting)
        waiting = setTimeout(tell, 50)
      })
      // A page that the browser has kept for the way back heard nothing meanwhile.
      addEventListener('pageshow', ({ persisted }) => persisted && tell())
    },
  }
}
