import type * as FileSystem from 'expo-file-system'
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
        place.create({ intermediates: true, idempotent: true })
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
