import type * as FileSystem from 'expo-file-system'
import { Platform } from 'react-native'
import { log } from '@/core/diagnostics/log'
import type { KeptFiles } from './KeptFiles'

/**
 * A folder of the app's own documents, which the phone leaves alone. On iOS, what runs beside the app can't look there:
 * the two share a folder of their `group`.
 */
export function openKeptFiles(folder: string, group = ''): KeptFiles {
  const attempt = async <T>(
    action: (files: typeof FileSystem, place: FileSystem.Directory) => T | Promise<T>,
    otherwise: T,
  ): Promise<T> => {
    try {
      const files: typeof FileSystem = require('expo-file-system')
      const root = files.Paths.appleSharedContainers[group] ?? files.Paths.document
      return await action(files, new files.Directory(root, folder))
    } catch {
      return otherwise
    }
  }
  return {
    read: (name) =>
      attempt<string | undefined>(({ File }, place) => {
        const file = new File(place, name)
        return file.exists ? file.text() : undefined
      }, undefined),
    write: (name, text) =>
      attempt(async ({ File }, place) => {
        if (!place.exists) {
          place.create({ intermediates: true, idempotent: true })
          await keepOutOfBackups(place.uri).catch((error) =>
            log.debug(`${folder} goes into backups: ${error}`),
          )
        }
        await new File(place, name).write(text)
        return true
      }, false),
    names: () => attempt((_, place) => (place.exists ? place.list().map((file) => file.name) : []), []),
    remove: (name) =>
      attempt(({ File }, place) => {
        const file = new File(place, name)
        if (file.exists) file.delete()
      }, undefined),
    clear: () =>
      attempt((_, place) => {
        if (place.exists) place.delete()
      }, undefined),
  }
}

/** What can be fetched again has no place there, says Apple. On Android `modules/native-projects` names what has. */
async function keepOutOfBackups(folder: string) {
  if (Platform.OS !== 'ios') return
  const { default: files }: typeof import('react-native-blob-util') = require('react-native-blob-util')
  // Its native side wants an address, before which its JavaScript writes "file://".
  await files.ios.excludeFromBackupKey(folder.replace('file://', ''))
}
