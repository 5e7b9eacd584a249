import { log } from '@/core/diagnostics/log'
import type { SecureStore } from './SecureStore'

const duplicateItem = '-25299'

/** Some keychains refuse to replace an item that another version of the app created. */
export async function writeItem(store: Pick<SecureStore, 'write' | 'delete'>, key: string, text: string) {
  try {
    await store.write(key, text)
  } catch (error) {
    if (!isDuplicateItemError(error)) throw error
    await store.delete(key)
    await store.write(key, text)
    log.debug(`SecureSessionStorage: Recovered duplicate Keychain item for key "${key}"`)
  }
}

function isDuplicateItemError(error: unknown): boolean {
  const { code, message } = Object(error) as { code?: unknown; message?: unknown }
  if (String(code) === duplicateItem) return true
  const text = String(message ?? '').toLowerCase()
  return [duplicateItem, 'already exists', 'ya existe'].some((sign) => text.includes(sign))
}
