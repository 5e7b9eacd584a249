import * as keychain from 'expo-secure-store'
import type { SecureStore } from './SecureStore'
import { writeItem } from './writeItem'

const options = {
  keychainService: 'kovarelo_session',
  // Readable while the phone is locked, for audio and cars; never carried to another phone by a backup.
  keychainAccessible: keychain.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
}

const items = {
  write: (key: string, text: string) => keychain.setItemAsync(key, text, options),
  delete: (key: string) => keychain.deleteItemAsync(key, options),
}

/** Keychain on iOS, encrypted storage on Android. */
export function openSecureStore(): SecureStore {
  return {
    outlivesInstallation: true,
    read: async (key) => (await keychain.getItemAsync(key, options)) ?? undefined,
    // Each item that is there costs the next start its decryption, also an empty one.
    write: (key, text) => (text === '' ? items.delete(key) : writeItem(items, key, text)),
    delete: items.delete,
  }
}
