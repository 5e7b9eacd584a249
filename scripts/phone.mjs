import { watchPageTexts } from './pageTexts.js'
import { ensureInstalled } from './steps/install.mjs'
import { main, run } from './steps/run.mjs'

/** `npm run android`, `npm run ios`: builds the app and opens it on a phone, an emulator or a simulator. */
await main(async () => {
  await ensureInstalled()
  const stopWatching = await watchPageTexts()
  const [platform, ...wishes] = process.argv.slice(2)
  await run('expo', [`run:${platform}`, ...wishes], { show: true }).finally(stopWatching)
})
