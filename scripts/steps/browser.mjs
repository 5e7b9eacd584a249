import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { Problem, run, step } from './run.mjs'

/** The first of these on the PATH. */
function find(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter)
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync)
}

const findChromium = () =>
  process.env.CHROMIUM ||
  find('chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome')

const canInstall = () => existsSync('/usr/bin/apt-get') && process.getuid?.() === 0

async function install(...names) {
  await run('apt-get', ['update'])
  await run('apt-get', ['install', '-y', ...names], { env: { DEBIAN_FRONTEND: 'noninteractive' } })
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

/** Some journeys are made in these too. Where one can't be had (Ubuntu has no package of Firefox) they are left out. */
export async function ensureOtherBrowsers() {
  if (!canInstall()) return
  const hasFirefox = process.env.FIREFOX || find('firefox-esr', 'firefox')
  if (!hasFirefox)
    await step('Installing Firefox', () => install('firefox-esr')).catch(() =>
      console.log('  The journeys in Firefox are left out.'),
    )
  // Safari's engine, and a screen for it.
  if (!find('WebKitWebDriver') || !find('Xvfb'))
    await step('Installing WebKit', () => install('webkit2gtk-driver', 'xvfb')).catch(() => {})
}
