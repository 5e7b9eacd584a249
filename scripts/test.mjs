import { writePageTexts } from './pageTexts.js'
import { ensureBrowser, ensureOtherBrowsers } from './steps/browser.mjs'
import { ensureBuilt } from './steps/build.mjs'
import { ensureInstalled } from './steps/install.mjs'
import { checkPhoneTypes } from './steps/phoneTypes.mjs'
import { main, run, step } from './steps/run.mjs'

/** `npm test`: everything that must hold before a change lands, also from nothing. */
await main(async () => {
  await ensureInstalled()
  const browser = await ensureBrowser()
  await ensureOtherBrowsers()
  writePageTexts()
  await Promise.all([
    step('Format and lint', () => run('biome', ['ci', '--error-on-warnings', '--colors=off'])),
    step('Import rules', () => run('node', ['scripts/checkImports.mjs'])),
    step('Types for browsers', () => run('tsc', ['--project', 'tsconfig.json'])),
    step('Types for phones', () => run('tsc', ['--project', 'tsconfig.native.json'])),
    step('What phones lack', checkPhoneTypes),
    step('Types for page scripts', () => run('tsc', ['--project', 'tsconfig.pages.json'])),
  ])
  await run('vitest', ['run'], { show: true })
  const app = await ensureBuilt()
  for (const config of ['e2e/vitest.config.mts', 'e2e/webkit/vitest.config.mts'])
    await run('vitest', ['run', '--config', config], {
      show: true,
      env: { CHROMIUM: browser, APP_FOLDER: app },
    })
})
