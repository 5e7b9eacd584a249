import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'
import { Problem, run, step } from './run.mjs'

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome']

/** The Chromium that `CHROMIUM` names, or the first on the PATH. */
function findBrowser() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM
  const folders = (process.env.PATH ?? '').split(delimiter)
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find(existsSync)
}

/** The journeys need a browser. On Debian as root it is installed; elsewhere the person is told what to do. */
export async function ensureBrowser() {
  if (!findBrowser() && existsSync('/usr/bin/apt-get') && process.getuid?.() === 0) {
    await step('Installing Chromium', async () => {
      await run('apt-get', ['update'])
      await run('apt-get', ['install', '-y', 'chromium'], { env: { DEBIAN_FRONTEND: 'noninteractive' } })
    })
  }
  const browser = findBrowser()
  if (browser) return browser
  throw new Problem(
    'The tests need Chromium. Install it so that "chromium" is on the PATH, or name it: CHROMIUM=/path/to/chromium npm test',
  )
}
