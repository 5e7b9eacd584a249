import type { KeptFiles } from './KeptFiles'

const store = 'texts'

/** The browser's database: its small storage is too small for whole articles. */
export function openKeptFiles(folder: string, _group?: string): KeptFiles {
  let opened: Promise<IDBDatabase> | undefined
  const running = new Set<IDBTransaction>()
  let isBack: Promise<unknown> | undefined

  // A page that Safari keeps for the way back stops in the midst of its work, and all other pages would wait for it.
  addEventListener('pagehide', ({ persisted }) => {
    if (!persisted) return
    isBack = new Promise((resolve) => addEventListener('pageshow', resolve, { once: true }))
    for (const work of running) work.abort()
  })

  const open = () => {
    opened ??= new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(`kovarelo-${folder}`, 1)
      request.onupgradeneeded = () => request.result.createObjectStore(store)
      request.onsuccess = () => resolve(request.result)
      request.onerror = () => reject(request.error)
    })
    return opened
  }
  const attempt = async <T>(action: (texts: IDBObjectStore) => IDBRequest<T>): Promise<T | undefined> => {
    const database = await open().catch(() => undefined)
    await isBack
    const before = isBack
    try {
      const work = database!.transaction(store, 'readwrite')
      running.add(work)
      return await outcome(action(work.objectStore(store))).finally(() => running.delete(work))
    } catch {
      return isBack === before ? undefined : attempt(action)
    }
  }
  return {
    read: (key) => attempt<string | undefined>((texts) => texts.get(key)),
    write: async (key, text) => (await attempt((texts) => texts.put(text, key))) !== undefined,
    names: async () => ((await attempt((texts) => texts.getAllKeys())) ?? []).map(String),
    remove: async (key) => void (await attempt((texts) => texts.delete(key))),
    // The database itself stays: nobody can take it away while another page has it open.
    clear: async () => void (await attempt((texts) => texts.clear())),
  }
}

const outcome = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error)
  })
