import { Platform } from 'react-native'

/** The phone's disk, by address. */
const disk = new Map<string, { content: Buffer; changedAt: number }>()
const folders = new Set<string>()

class NativeFile {
  constructor(public uri: string) {}
  validatePath() {}
  get exists() {
    return disk.has(this.uri)
  }
  get size() {
    return disk.get(this.uri)?.content.length ?? 0
  }
  get modificationTime() {
    return disk.get(this.uri)?.changedAt ?? null
  }
  create() {
    put(this.uri, Buffer.alloc(0))
  }
  /** `AsyncFunction("write")` in `FileSystemModule`: on a thread of its own, where a short text overtakes a long one. */
  async write(text: string, { encoding = 'utf8' }: { encoding?: BufferEncoding } = {}) {
    await new Promise((resolve) => setTimeout(resolve, text.length > 200 ? 30 : 2))
    put(this.uri, Buffer.from(text, encoding))
  }
  async text() {
    return contentOf(this.uri).toString()
  }
  textSync() {
    return contentOf(this.uri).toString()
  }
  open() {
    const content = contentOf(this.uri)
    return { readBytes: async (length: number) => new Uint8Array(content.subarray(0, length)), close() {} }
  }
  delete() {
    if (!disk.delete(this.uri)) throw new Error(`There is no ${this.uri}`)
  }
  async copy({ uri }: NativeFile) {
    if (disk.has(uri)) throw new Error(`${uri} is there already`)
    put(uri, contentOf(this.uri))
  }
  async move(to: NativeFile) {
    await this.copy(to)
    this.delete()
    this.uri = to.uri
  }
}

class NativeFolder {
  readonly uri: string
  constructor(place: string) {
    this.uri = place.replace(/^\//, 'file:///')
  }
  validatePath() {}
  get exists() {
    return folders.has(this.uri)
  }
  create() {
    folders.add(this.uri)
  }
  listAsRecords() {
    const inside = [...disk.keys()].filter((uri) => uri.startsWith(`${this.uri}/`))
    return inside.map((uri) => ({ isDirectory: false, uri }))
  }
  delete() {
    folders.delete(this.uri)
    for (const { uri } of this.listAsRecords()) disk.delete(uri)
  }
}

/** Browsers encode these by themselves. Android's `java.net.URI` takes no address that has one, nor do iPhones before iOS 17. */
const notInAddresses = /[\s"<>\\^`{|}]|%(?![\da-f]{2})|\/[^/?]*[[\]]/i

/** Fetches into a file, as the phone does without the app's help. */
class NativeDownload {
  private readonly stop = new AbortController()
  addListener() {
    return { remove() {} }
  }
  async start(address: string, { uri }: NativeFile, { headers }: { headers?: Record<string, string> }) {
    if (notInAddresses.test(address)) throw new Error(`Illegal character in ${address}`)
    const answer = await fetch(address, { headers, signal: this.stop.signal })
    if (!answer.ok) throw new Error(`Unable to download a file: HTTP ${answer.status}`)
    put(uri, Buffer.from(await answer.arrayBuffer()))
    return uri
  }
  cancel() {
    this.stop.abort()
  }
  release() {}
}

const put = (uri: string, content: Buffer) => void disk.set(uri, { content, changedAt: Date.now() })

function contentOf(uri: string): Buffer {
  const file = disk.get(uri)
  if (!file) throw new Error(`There is no ${uri}`)
  return file.content
}

/** Somewhere among the files that the phone may delete, by its path only, as iOS tells it. */
export function keepPicture(name = 'snapshot'): string {
  const path = `/cache/${name}-${disk.size}.png`
  put(`file://${path}`, Buffer.from('a picture'))
  return path
}

/** A phone that needs room does so whenever it likes. */
export const emptyDisk = () => disk.clear()

/** The phone's own side writes something down beside the app. */
export function writeBeside(folder: string, name: string, text: string) {
  folders.add(folder)
  put(`${folder}/${name}`, Buffer.from(text))
}

export const fileSystem = {
  FileSystemFile: NativeFile,
  FileSystemDirectory: NativeFolder,
  FileSystemDownloadTask: NativeDownload,
  FileSystemUploadTask: class {},
  FileSystemWatcher: class {},
  documentDirectory: 'file:///documents',
  cacheDirectory: 'file:///cache',
  bundleDirectory: 'file:///bundle',
  // Only iOS has them, and tells them as paths.
  ...(Platform.OS === 'ios' && {
    appleSharedContainers: { 'group.com.kovarelo.app.onesignal': '/shared' },
  }),
}
