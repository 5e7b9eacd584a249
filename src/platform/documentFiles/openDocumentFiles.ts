import { freshRequest } from '../freshRequest/freshRequest'
import type { DocumentFiles } from './DocumentFiles'

interface KeptDocument {
  content: Blob
  savedAt: number
  address?: string
}

/** As many as a reader goes back and forth between. Browsers keep large ones on the disk by themselves. */
const most = 4

export function openDocumentFiles(_folder: string): DocumentFiles {
  const files = new Map<string, KeptDocument>()
  const remove = async (name: string) => {
    const address = files.get(name)?.address
    if (address) URL.revokeObjectURL(address)
    files.delete(name)
  }
  return {
    async find(name) {
      const file = files.get(name)
      if (!file) return undefined
      file.address ??= URL.createObjectURL(file.content)
      return { address: file.address, bytes: file.content.size, savedAt: file.savedAt }
    },
    async readStart(name, length) {
      const start = await files.get(name)?.content.slice(0, length).arrayBuffer()
      return String.fromCharCode(...new Uint8Array(start ?? new ArrayBuffer(0)))
    },
    async fetch(address, name, { headers, onProgress, signal }) {
      // The browser's own copy may be the one that can't be read.
      const answer = await fetch(address, { ...freshRequest, headers, signal })
      const { status, headers: told } = answer
      const contentType = told.get('content-type') ?? ''
      const announced = told.has('content-encoding') ? 0 : Number(told.get('content-length'))
      const expected = announced > 0 ? announced : undefined
      // A page that says why there is no document is not worth waiting for.
      if (!answer.ok || !answer.body) return { status, contentType }
      const parts: Uint8Array<ArrayBuffer>[] = []
      let received = 0
      const reader = answer.body.getReader()
      for (let part = await reader.read(); !part.done; part = await reader.read()) {
        parts.push(part.value)
        received += part.value.byteLength
        onProgress(received, expected)
      }
      await remove(name)
      files.set(name, { content: new Blob(parts, { type: 'application/pdf' }), savedAt: Date.now() })
      return { status, contentType, expected }
    },
    async rename(name, to) {
      const file = files.get(name)
      if (!file) throw new Error(`There is no ${name}`)
      await remove(to)
      files.delete(name)
      files.set(to, file)
      const [oldest] = files.keys()
      if (files.size > most && oldest) await remove(oldest)
    },
    remove,
  }
}
