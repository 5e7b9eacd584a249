import { MemorySecureStore } from './MemorySecureStore'
import type { SecureStore } from './SecureStore'

type ExpoSecureStore = typeof import('expo-secure-store')

/** Keychain on iOS, encrypted storage on Android; memory in a build that has neither. */
export function openSecureStore(): SecureStore {
  const keychain = loadKeychain()
  if (!keychain) return new MemorySecureStore()
  const options = {
    keychainService: 'kovarelo_session',
    // Readable while the phone is locked, for audio and cars; never carried to another phone by a backup.
    keychainAccessible: keychain.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  }
  return {
    outlivesInstallation: true,
    read: async (key) => (await keychain.getItemAsync(key, options)) ?? undefined,
    write: (key, text) => keychain.setItemAsync(key, text, options),
    delete: (key) => keychain.deleteItemAsync(key, options),
  }
}

function loadKeychain(): ExpoSecureStore | undefined {
  try {
    return require('expo-secure-store')
  } catch {
    return undefined
  }
}
