import { MemoryPreferences } from './MemoryPreferences'
import { MirroredPreferences, type SlowStorage } from './MirroredPreferences'
import type { PreferencesStore } from './PreferencesStore'

/** Rejects when the phone's storage can't be read. */
export async function openPreferences(): Promise<PreferencesStore> {
  const storage = phoneStorage()
  return storage ? MirroredPreferences.open(storage) : new MemoryPreferences()
}

function phoneStorage(): SlowStorage | undefined {
  try {
    return require('@react-native-async-storage/async-storage').default
  } catch {
    return undefined
  }
}
