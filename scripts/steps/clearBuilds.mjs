import { readdir, rm, stat } from 'node:fs/promises'
import { join } from 'node:path'

/** So many are kept in any case, in the order in which they were last asked for. */
const latest = 3

/** What is older than the latest builds goes, unless it belongs to somebody who runs: process 1234 makes or serves "0f3a….1234". */
export async function clearBuilds(folder) {
  const found = await Promise.all(
    (await readdir(folder)).map(async (name) => ({
      name,
      // Two may clear away at once.
      usedAt: (await stat(join(folder, name)).catch(() => undefined))?.mtimeMs ?? 0,
    })),
  )
  const names = found.sort((one, other) => other.usedAt - one.usedAt).map(({ name }) => name)
  const kept = names.filter((name) => /^[\da-f]{16}$/.test(name)).slice(0, latest)
  if (kept.length < latest) return
  const inUse = names.filter((name) => isRunning(Number(name.split('.')[1]))).join()
  const old = names.filter((name) => !kept.includes(name) && !inUse.includes(name))
  await Promise.all(old.map((name) => rm(join(folder, name), { recursive: true, force: true })))
}

export function isRunning(id) {
  try {
    return process.kill(id, 0)
  } catch (error) {
    // Somebody else's.
    return error.code === 'EPERM'
  }
}
