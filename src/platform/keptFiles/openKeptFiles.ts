import type { KeptFiles } from './KeptFiles'

const store = 'texts'
/** Milliseconds. A page that Safari has kept for the way back may hold the database for as long as it likes. */
const patience = 2000

/** The browser's database: its small storage is too small for whole articles. */
export function openKeptFiles(folder: string, _group?: string): KeptFiles {
  const name = `kovarelo-${folder}`
  let opened: Promise<IDBDatabase> | undefined

  const open = () => {
    opened ??= new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(name, 1)
      request.onupgradeneeded = () => request.result.createObjectStore(store)
      request.onsuccess = () => {
        // Another window wants to clear it.
        request.result.onversionchange = () => close()
        resolve(request.result)
      }
      request.onerror = () => reject(request.error)
    })
    return opened
  }
  const close = async () => {
    const database = await opened?.catch(() => undefined)
    opened = undefined
    database?.close()
  }
  const attempt = async <T>(action: (texts: IDBObjectStore) => IDBRequest<T>): Promise<T | undefined> => {
    try {
      return await inTime(
        open().then((database) =>
          outcome(action(database.transaction(store, 'readwrite').objectStore(store))),
        ),
      )
    } catch {
      return undefined
    }
  }
  return {
    read: (key) => attempt<string | undefined>((texts) => texts.get(key)),
    write: async (key, text) => (await attempt((texts) => texts.put(text, key))) !== undefined,
    names: async () => ((await attempt((texts) => texts.getAllKeys())) ?? []).map(String),
    remove: async (key) => void (await attempt((texts) => texts.delete(key))),
    async clear() {
      const isGone = close().then(
        () =>
          new Promise<void>((done) => {
            const request = indexedDB.deleteDatabase(name)
            request.onsuccess = request.onerror = request.onblocked = () => done()
          }),
      )
      await inTime(isGone).catch(() => {})
    },
  }
}

const outcome = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })

const inTime = <T>(work: Promise<T>) =>
  Promise.race([work, new Promise<never>((_, giveUp) => setTimeout(giveUp, patience))])
