import { ensureBrowser } from './steps/browser.mjs'
import { ensureBuilt } from './steps/build.mjs'
import { ensureInstalled } from './steps/install.mjs'
import { main, run } from './steps/run.mjs'

/** `npm run bench`: how fast the app is. Let the machine rest meanwhile. */
await main(async () => {
  await ensureInstalled()
  const CHROMIUM = await ensureBrowser()
  await ensureBuilt()
  await run('node', ['--import', 'tsx', 'bench/all.ts'], { show: true, env: { CHROMIUM } })
})
