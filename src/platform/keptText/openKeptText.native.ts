import type { KeptText } from './KeptText'

type FileSystem = typeof import('expo-file-system')

/** A file in the folder that the phone may empty. */
export function openKeptText(name: string): KeptText {
  const attempt = <T>(action: (file: InstanceType<FileSystem['File']>) => T): T | undefined => {
    try {
      const { File, Paths }: FileSystem = require('expo-file-system')
      return action(new File(Paths.cache, `${name}.json`))
    } catch {
      return undefined
    }
  }
  return {
    read: () => attempt((file) => (file.exists ? file.textSync() : undefined)),
    write: (text) => void attempt((file) => file.write(text)),
  }
}
