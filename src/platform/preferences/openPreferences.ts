import type { PreferencesStore } from './PreferencesStore'
import { WebStorageArea } from './WebStorageArea'

export async function openPreferences(): Promise<PreferencesStore> {
  return new WebStorageArea(() => localStorage, 'kovarelo.')
}
