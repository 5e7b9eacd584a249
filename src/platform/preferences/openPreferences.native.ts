import AsyncStorage from '@react-native-async-storage/async-storage'
import { File, Paths } from 'expo-file-system'
import { MirroredPreferences } from './MirroredPreferences'
import type { PreferencesStore } from './PreferencesStore'

/** Backups hold this file. On Android `modules/native-projects` says so, and that they hold nothing else. */
const luggage = () => new File(Paths.document, 'new-phone.json')

/** Rejects when the phone's storage can't be read. */
export const openPreferences = (): Promise<PreferencesStore> =>
  MirroredPreferences.open(AsyncStorage, {
    read: () => luggage().text(),
    write: async (text) => luggage().write(text),
  })
