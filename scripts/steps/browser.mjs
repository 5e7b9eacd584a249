import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { Problem, run, step } from './run.mjs'

/** The browser that a variable of the environment names, or the first of these on the PATH. */
function find(variable, names) {
  if (process.env[variable]) return process.env[variable]
  const folders = (process.env.PATH ?? '').split(delimiter)
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync)
}

const findChromium = () =>
  find('CHROMIUM', ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'])

const canInstall = () => existsSync('/usr/bin/apt-get') && process.getuid?.() === 0

async function install(name) {
  await run('apt-get', ['update'])
  await run('apt-get', ['install', '-y', name], { env: { DEBIAN_FRONTEND: 'noninteractive' } })
}

/** The journeys need a browser. On Debian as root it is installed; elsewhere the person is told what to do. */
export async function ensureBrowser() {
  if (!findChromium() && canInstall()) await step('Installing Chromium', () => install('chromium'))
  const browser = findChromium()
  if (browser) return browser
  throw new Problem(
    'The tests need Chromium. Install it so that "chromium" is on the PATH, or name it: CHROMIUM=/path/to/chromium npm test',
  )
}

/** Some journeys are made in Firefox too. Where it can't be had (Ubuntu has no package of it) they are left out. */
export async function ensureFirefox() {
  if (find('FIREFOX', ['firefox-esr', 'firefox']) || !canInstall()) return
  await step('Installing Firefox', () => install('firefox-esr')).catch(() =>
    console.log('  The journeys in Firefox are left out.'),
  )
}
