import { rm } from 'node:fs/promises'
import { join } from 'node:path'
import { checkNativeProjects } from './steps/nativeProjects.mjs'
import { main, root, run, step } from './steps/run.mjs'

/** Builds the app for both kinds of phone, with what their systems want to know of it, and uses it under Node. */
await main(async () => {
  const output = join(root, '.cache/phones')
  await step('Bundles for Android and iOS', () =>
    run('expo', ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', output]),
  )
  await rm(output, { recursive: true, force: true })
  await step('Projects for Android and iOS', checkNativeProjects)
  await run('jest', ['--config', 'e2e/phones/jest.config.js'], { show: true })
})
