import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { root, run, step } from './run.mjs'

/** Installs the packages that the lock file names, unless they are there already. */
export async function ensureInstalled() {
  const [wanted, installed] = await Promise.all(
    ['package-lock.json', 'node_modules/.package-lock.json'].map(packages),
  )
  const isMissing = ([path, { version, optional }]) =>
    path !== '' && !optional && installed[path]?.version !== version
  if (!Object.entries(wanted).some(isMissing)) return
  await step('Installing packages', () => run('npm', ['ci', '--no-audit', '--no-fund']))
}

async function packages(file) {
  try {
    return JSON.parse(await readFile(join(root, file), 'utf8')).packages
  } catch {
    return {}
  }
}
