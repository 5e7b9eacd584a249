import { File, Paths } from 'expo-file-system'
import { log } from '@/core/diagnostics/log'
import type { KeptText } from './KeptText'

/** A file in the folder that the phone may empty. */
export function openKeptText(name: string): KeptText {
  const file = () => new File(Paths.cache, `${name}.json`)
  /** Still on its way to the disk. */
  let latest: string | undefined
  let isWriting = false

  /** The phone writes several texts at once, in any order: the last one must be what stays. */
  const write = async () => {
    isWriting = true
    for (let text = latest; text !== undefined; text = latest) {
      await put(text)
      if (latest === text) latest = undefined
    }
    isWriting = false
  }

  const put = async (text: string) => {
    try {
      await file().write(text)
    } catch (error) {
      log.debug(`${name} can't be kept: ${error}`)
      forget()
    }
  }

  /** What is there is older than what can't be kept, and may be of a reader who has left. */
  const forget = () => {
    try {
      file().delete()
    } catch {
      // Then there was none.
    }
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
