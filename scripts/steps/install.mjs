import { existsSync } from 'node:fs'
import { readFile, writeFile } from 'node:fs/promises'
import { createHash } from 'node:crypto'
import { join } from 'node:path'
import { root, run, step } from './run.mjs'

const mark = join(root, 'node_modules/.installed')

/** Installs the packages that the lock file names, unless they are there already. */
export async function ensureInstalled() {
  const lock = createHash('sha256')
    .update(await readFile(join(root, 'package-lock.json')))
    .digest('hex')
  if (existsSync(mark) && (await readFile(mark, 'utf8')) === lock) return
  await step('Installing packages', () => run('npm', ['ci', '--no-audit', '--no-fund']))
  await writeFile(mark, lock)
}
