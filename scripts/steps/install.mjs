import { existsSync } from 'node:fs'
import { mkdir, readFile, rm, stat, utimes, writeFile } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { setTimeout as wait } from 'node:timers/promises'
import { checkMachine } from './checkMachine.mjs'
import { isRunning } from './clearBuilds.mjs'
import { Problem, root, run, StepFailed, step } from './run.mjs'

/** Stands while packages are installed: what an interrupted installation leaves behind can look complete. */
const mark = join(root, '.cache/installing')
const own = String(process.pid)

/** Installs the packages that the lock file names, unless they are there already. */
export async function ensureInstalled() {
  checkMachine()
  if (await isInstalled()) return
  if (!(await isOurTurn())) {
    await step('Waiting for another installation', async () => {
      while (await isOngoing()) await wait(500)
    })
    return ensureInstalled()
  }
  const pulse = setInterval(() => utimes(mark, new Date(), new Date()).catch(() => {}), 1000)
  await step('Installing packages', install).finally(() => clearInterval(pulse))
  if (await isOurs()) await rm(mark)
}

async function isInstalled() {
  const [wanted, installed] = await Promise.all(
    ['package-lock.json', 'node_modules/.package-lock.json'].map(packages),
  )
  const isMissing = ([path, { version, optional }]) =>
    path !== '' && !optional && installed[path]?.version !== version
  return !existsSync(mark) && !Object.entries(wanted).some(isMissing)
}

/** Of several that begin at once it is the last one's. */
async function isOurTurn() {
  if (await isOngoing()) return false
  await mkdir(dirname(mark), { recursive: true })
  await writeFile(mark, own)
  await wait(500)
  return isOurs()
}

const owner = () => readFile(mark, 'utf8').catch(() => '')
const isOurs = async () => (await owner()) === own

/** Whoever was interrupted runs no more, or somebody else has got their number since and doesn't touch the mark. */
async function isOngoing() {
  const touchedAt = (await stat(mark).catch(() => undefined))?.mtimeMs ?? 0
  return Math.abs(Date.now() - touchedAt) < 10_000 && isRunning(Number(await owner()))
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
