import { Directory, File, Paths } from 'expo-file-system'
import { secured } from '../requests/secured'
import type { DocumentFiles } from './DocumentFiles'

/** iPhones count what comes in place of a document as well: a few words on why there is none. */
const longestRefusal = 8_000

/** What browsers encode by themselves, behind the server's name. Phones refuse a whole address for one of them. */
const unencoded = /^https?:\/\/[^/?#]*|[\s"<>[\\\]^`{|}]|%(?![\da-f]{2})/gi
const encoded = (address: string) =>
  address.replace(unencoded, (part) => (part.length > 1 ? part : encodeURIComponent(part)))

/** A folder that the phone may empty when it needs the room. */
export function openDocumentFiles(folder: string): DocumentFiles {
  const fileNamed = (name: string) => {
    const place = new Directory(Paths.cache, folder)
    if (!place.exists) place.create({ intermediates: true, idempotent: true })
    return new File(place, name)
  }
  const remove = async (name: string) => {
    const file = fileNamed(name)
    if (file.exists) file.delete()
  }
  return {
    async find(name) {
      const file = fileNamed(name)
      if (!file.exists) return undefined
      return { address: file.uri, bytes: file.size ?? 0, savedAt: file.modificationTime ?? 0 }
    },
    async readStart(name, length) {
      const handle = fileNamed(name).open()
      try {
        return String.fromCharCode(...(await handle.readBytes(length)))
      } finally {
        handle.close()
      }
    },
    async fetch(address, name, { headers, onProgress, signal }) {
      await remove(name)
      const task = File.createDownloadTask(encoded(secured(address)), fileNamed(name), {
        headers,
        signal,
        sessionType: 'foreground',
        onProgress: ({ bytesWritten, totalBytes }) =>
          bytesWritten > longestRefusal && onProgress(bytesWritten, totalBytes > 0 ? totalBytes : undefined),
      })
      try {
        await task.downloadAsync()
      } catch (error) {
        // The phone itself refuses answers that are none, and compares what has arrived with what was announced.
        const status = Number(/HTTP (\d{3})/.exec(String(error))?.[1])
        if (!status) throw error
        return { status, contentType: '' }
      }
      return { status: 200, contentType: '' }
    },
    async rename(name, to) {
      await remove(to)
      await fileNamed(name).move(fileNamed(to))
    },
    remove,
  }
}
