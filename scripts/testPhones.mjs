import { rm } from 'node:fs/promises'
import { join } from 'node:path'
import { main, root, run, step } from './steps/run.mjs'

/** Builds the app for both kinds of phone and starts their roots under Node. */
await main(async () => {
  const output = join(root, '.cache/phones')
  await step('Bundles for Android and iOS', () =>
    run('expo', ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', output]),
  )
  await rm(output, { recursive: true, force: true })
  await run('jest', ['--config', 'e2e/phones/jest.config.js', '--forceExit'], { show: true })
})
