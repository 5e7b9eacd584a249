import { readdir, readFile, rm } from 'node:fs/promises'
import { createRequire } from 'node:module'
import { join } from 'node:path'
import { root, run } from './run.mjs'

const ofExpo = createRequire(createRequire(import.meta.url).resolve('expo/package.json'))

/** Makes what Android and iOS get, has the compiler of their engine read it, and opens the front page with it. */
export async function checkPhoneBundles() {
  const output = join(root, '.cache/phones')
  const phones = ['--platform', 'android', '--platform', 'ios']
  try {
    // Without their bytecode: no engine for that is at hand here.
    await run('expo', ['export', '--no-bytecode', ...phones, '--output-dir', output])
    const place = join(output, '_expo/static/js')
    const files = await readdir(place, { recursive: true })
    const bundles = files.filter((file) => file.endsWith('.js')).map((file) => join(place, file))
    await Promise.all([
      run('node', ['--import', 'tsx', 'e2e/phones/bundle/openFrontPage.ts', ...bundles]),
      ...bundles.map(compile),
    ])
  } finally {
    await rm(output, { recursive: true, force: true })
  }
}

async function compile(filename) {
  const { buildHermesBundleAsync } = ofExpo('@expo/metro-config/build/serializer/exportHermes')
  const code = await readFile(filename, 'utf8')
  await buildHermesBundleAsync({ projectRoot: root, code, minify: true, filename })
}
