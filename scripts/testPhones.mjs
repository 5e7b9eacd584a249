import { cp, mkdtemp, rm, symlink } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { main, root, run, step } from './steps/run.mjs'

/** Builds the app for both kinds of phone, with what their systems want to know of it, and uses it under Node. */
await main(async () => {
  const output = join(root, '.cache/phones')
  await step('Bundles for Android and iOS', () =>
    run('expo', ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', output]),
  )
  await rm(output, { recursive: true, force: true })
  await step('Projects for Android and iOS', makeProjects)
  await run('jest', ['--config', 'e2e/phones/jest.config.js'], { show: true })
})

/** Elsewhere: the projects are made anew for each build, and have no place among the sources. */
async function makeProjects() {
  const place = await mkdtemp(join(tmpdir(), 'kovarelo-'))
  try {
    for (const part of ['app.config.js', 'package.json', 'assets', 'modules'])
      await cp(join(root, part), join(place, part), { recursive: true })
    await symlink(join(root, 'node_modules'), join(place, 'node_modules'))
    await run('expo', ['prebuild', '--no-install'], { cwd: place, env: { CI: '1' } })
  } finally {
    await rm(place, { recursive: true, force: true })
  }
}
