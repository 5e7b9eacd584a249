import AsyncStorage from '@react-native-async-storage/async-storage'
import { MirroredPreferences } from './MirroredPreferences'
import type { PreferencesStore } from './PreferencesStore'

/** Rejects when the phone's storage can't be read. */
export const openPreferences = (): Promise<PreferencesStore> => MirroredPreferences.open(AsyncStorage)
