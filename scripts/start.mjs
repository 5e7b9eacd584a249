import { ensureBuilt } from './steps/build.mjs'
import { ensureInstalled } from './steps/install.mjs'
import { newsroom } from './steps/newsroom.mjs'
import { main, run } from './steps/run.mjs'

/** `npm start`: from a fresh clone to a running newspaper. */
await main(async () => {
  await ensureInstalled()
  const app = await ensureBuilt()
  // The newsroom finishes its answers first.
  const env = { APP_FOLDER: app }
  await run('node', newsroom, { show: true, endsFirst: true, env })
})
