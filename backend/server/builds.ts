import { existsSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { dirname, join } from 'node:path'

/** Each build has a folder of its own here: `app` is what the world may see, `first-sight.cjs` draws it. */
const dist = join(__dirname, '..', '..', 'dist')

/** The `app` of each complete build, the latest first. */
export function findBuilds(folder = dist): string[] {
  if (!existsSync(folder)) return []
  const builds = readdirSync(folder).filter((name) => /^[\da-f]{16}$/.test(name))
  const usedAt = (name: string) => statSync(join(folder, name), { throwIfNoEntry: false })?.mtimeMs ?? 0
  const ages = new Map(builds.map((name) => [name, usedAt(name)]))
  return builds
    .sort((one, other) => ages.get(other)! - ages.get(one)!)
    .map((name) => join(folder, name, 'app'))
}

/** While this process runs, nobody clears them away: see `scripts/steps/clearBuilds.mjs`. Gives the way to let them go. */
export function holdBuilds(apps: readonly string[]): () => void {
  const marks = apps.map((app) => `${dirname(app)}.${process.pid}`)
  try {
    for (const mark of marks) writeFileSync(mark, '')
  } catch {
    // Where we may not write, nobody else builds.
    return () => {}
  }
  return () => {
    for (const mark of marks) rmSync(mark, { force: true })
  }
}
