import { spawn } from 'node:child_process'
import { watchPageTexts } from './pageTexts.js'
import { ensureInstalled } from './steps/install.mjs'
import { newsroom } from './steps/newsroom.mjs'
import { placePdfReader } from './steps/pdfReader.mjs'
import { main, root, run } from './steps/run.mjs'

/** `npm run dev`: the app with live reload, on its own port; its content comes from the newsroom beside it. */
await main(async () => {
  await ensureInstalled()
  const stopWatching = await watchPageTexts()
  await placePdfReader()
  const port = process.env.PORT ?? '8080'
  const beside = spawn('node', ['--watch', ...newsroom], {
    cwd: root,
    stdio: 'inherit',
    env: { ...process.env, PORT: port },
  })
  process.on('exit', () => beside.kill())
  process.on('SIGINT', () => process.exit())
  await run('expo', ['start', '--web'], {
    show: true,
    env: { EXPO_PUBLIC_API_URL: `http://localhost:${port}/` },
  }).finally(stopWatching)
})
