import { existsSync } from 'node:fs'
import { mkdir, readFile, rm, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { checkMachine } from './checkMachine.mjs'
import { Problem, root, run, StepFailed, step } from './run.mjs'

/** Stands while packages are installed: what an interrupted installation leaves behind can look complete. */
const mark = join(root, '.cache/installing')

/** Installs the packages that the lock file names, unless they are there already. */
export async function ensureInstalled() {
  checkMachine()
  const [wanted, installed] = await Promise.all(
    ['package-lock.json', 'node_modules/.package-lock.json'].map(packages),
  )
  const isMissing = ([path, { version, optional }]) =>
    path !== '' && !optional && installed[path]?.version !== version
  if (!existsSync(mark) && !Object.entries(wanted).some(isMissing)) return
  await mkdir(dirname(mark), { recursive: true })
  const own = String(process.pid)
  await writeFile(mark, own)
  await step('Installing packages', install)
  // Somebody else may have begun anew meanwhile, and not be done yet.
  if ((await readFile(mark, 'utf8').catch(() => '')) === own) await rm(mark)
}

const unreachable =
  /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ENETUNREACH|EHOSTUNREACH|ETIMEDOUT|SOCKET_TIMEOUT|network timeout/

/** Left alone, npm tries for minutes before it says that there is no network. What it has kept may be enough, though. */
async function install() {
  const install = ['ci', '--no-audit', '--no-fund', '--prefer-offline']
  const npm = (...wishes) => run('npm', [...install, ...wishes], { endsWithUs: true })
  if (await isRegistryThere()) return npm()
  return npm('--offline').catch(() => {
    throw new Problem(
      'The packages can’t be downloaded: their registry does not answer. Is this machine online?',
    )
  })
}

async function isRegistryThere() {
  try {
    await run('npm', ['ping', '--fetch-retries=0'], { limit: 10_000 })
    return true
  } catch (error) {
    // Not every registry knows the question; one that answers at all is there.
    return error instanceof StepFailed && !error.isLate && !unreachable.test(error.output)
  }
}

async function packages(file) {
  try {
    return JSON.parse(await readFile(join(root, file), 'utf8')).packages
  } catch {
    return {}
  }
}
