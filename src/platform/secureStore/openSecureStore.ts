import { WebStorageArea } from '../preferences/WebStorageArea'
import type { SecureStore } from './SecureStore'

/**
 * A browser has no keychain. The session lives as long as its tab: a reload keeps the reader signed in,
 * and nothing secret stays behind on a shared computer.
 */
export function openSecureStore(): SecureStore {
  const tab = new WebStorageArea(() => sessionStorage, 'kovarelo.session.')
  return {
    outlivesInstallation: false,
    read: async (key) => tab.read(key),
    write: async (key, text) => void (await tab.write(key, text)),
    delete: (key) => tab.remove(key),
  }
}
