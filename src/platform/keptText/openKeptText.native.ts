import { log } from '@/core/diagnostics/log'
import type { KeptText } from './KeptText'

type FileSystem = typeof import('expo-file-system')

/** A file in the folder that the phone may empty. */
export function openKeptText(name: string): KeptText {
  const file = () => {
    const { File, Paths }: FileSystem = require('expo-file-system')
    return new File(Paths.cache, `${name}.json`)
  }
  /** Still on its way to the disk. */
  let latest: string | undefined
  let isWriting = false

  /** The phone writes several texts at once, in any order: the last one must be what stays. */
  const write = async () => {
    isWriting = true
    try {
      for (let text = latest; text !== undefined; text = latest) {
        await file().write(text)
        if (latest === text) latest = undefined
      }
    } catch (error) {
      latest = undefined
      log.debug(`${name} can't be kept: ${error}`)
    }
    isWriting = false
  }

  return {
    read() {
      if (latest !== undefined) return latest
      try {
        const kept = file()
        return kept.exists ? kept.textSync() : undefined
      } catch {
        return undefined
      }
    },
    write(text) {
      latest = text
      if (!isWriting) void write()
    },
  }
}
