import { Directory, File, Paths } from 'expo-file-system'
import { Platform } from 'react-native'
import blobs from 'react-native-blob-util'
import { log } from '@/core/diagnostics/log'
import type { KeptFiles } from './KeptFiles'

/**
 * A folder of the app's own documents, which the phone leaves alone. On iOS, what runs beside the app can't look there:
 * the two share a folder of their `group`.
 */
export function openKeptFiles(folder: string, group = ''): KeptFiles {
  const attempt = async <T>(action: (place: Directory) => T | Promise<T>, otherwise: T): Promise<T> => {
    try {
      return await action(new Directory(Paths.appleSharedContainers[group] ?? Paths.document, folder))
    } catch {
      return otherwise
    }
  }
  return {
    read: (name) =>
      attempt<string | undefined>((place) => {
        const file = new File(place, name)
        return file.exists ? file.text() : undefined
      }, undefined),
    write: (name, text) =>
      attempt(async (place) => {
        if (!place.exists) {
          place.create({ intermediates: true, idempotent: true })
          await keepOutOfBackups(place.uri).catch((error) =>
            log.debug(`${folder} goes into backups: ${error}`),
          )
        }
        const file = new File(place, name)
        try {
          await file.write(text)
        } catch (error) {
          // As much of it as there was room for. It would pass for the whole.
          if (file.exists) file.delete()
          throw error
        }
        return true
      }, false),
    names: () => attempt((place) => (place.exists ? place.list().map((file) => file.name) : []), []),
    remove: (name) =>
      attempt((place) => {
        const file = new File(place, name)
        if (file.exists) file.delete()
      }, undefined),
    clear: () =>
      attempt((place) => {
        if (place.exists) place.delete()
      }, undefined),
  }
}

/** What can be fetched again has no place there, says Apple. On Android `modules/native-projects` names what has. */
async function keepOutOfBackups(folder: string) {
  if (Platform.OS !== 'ios') return
  // Its native side wants an address, before which its JavaScript writes "file://".
  await blobs.ios.excludeFromBackupKey(folder.replace('file://', ''))
}
