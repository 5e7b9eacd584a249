import { checkNativeProjects } from './steps/nativeProjects.mjs'
import { checkPhoneBundles } from './steps/phoneBundles.mjs'
import { main, run, step } from './steps/run.mjs'

/** Builds the app for both kinds of phone, with what their systems want to know of it, and uses it under Node. */
await main(async () => {
  await step('Bundles for Android and iOS, up to the front page', checkPhoneBundles)
  await step('Projects for Android and iOS', checkNativeProjects)
  await run('jest', ['--config', 'e2e/phones/jest.config.js'], { show: true })
})
