import { cp, mkdir, readFile, rename, rm, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { browsers } from './forBrowsers.mjs'
import { root } from './run.mjs'

const library = join(root, 'node_modules/pdfjs-dist')
const place = join(root, 'public/pdf')
const mark = join(place, 'version.txt')

/** What it takes for granted, though Safari has it only since 17.4 and Chrome since 119. */
const standIns = `Promise.withResolvers ??= function () {
  let resolve, reject
  const promise = new this((...both) => ([resolve, reject] = both))
  return { promise, resolve, reject }
}
ArrayBuffer.prototype.transferToFixedLength ??= function (length) { return this.slice(0, length) }`

/**
 * Browsers fetch the reader of documents, its worker and its fonts from the app's own site, when the first document is
 * opened. Bundlers can't pack it: it finds its parts by address.
 */
export async function placePdfReader() {
  const { version } = JSON.parse(await readFile(join(library, 'package.json'), 'utf8'))
  const wanted = `${version} for ${browsers}`
  const isPlaced = async () => (await readFile(mark, 'utf8').catch(() => '')) === wanted
  if (await isPlaced()) return
  // Put there whole: another build may be reading it. Not by way of `.cache`, which may lie on another disk.
  const draft = join(root, `dist/pdf.${process.pid}`)
  // Here, since this file is loaded before the packages are installed.
  const { transform } = await import('esbuild')
  await mkdir(draft, { recursive: true })
  for (const file of ['pdf.min.mjs', 'pdf.worker.min.mjs']) {
    const code = `${standIns}\n${await readFile(join(library, 'legacy/build', file), 'utf8')}`
    await writeFile(join(draft, file), (await transform(code, { minify: true, target: browsers })).code)
  }
  for (const folder of ['cmaps', 'standard_fonts', 'wasm', 'iccs'])
    await cp(join(library, folder), join(draft, folder), { recursive: true })
  await writeFile(join(draft, 'version.txt'), wanted)
  if (!(await isPlaced())) {
    await rm(place, { recursive: true, force: true })
    await rename(draft, place)
  }
  await rm(draft, { recursive: true, force: true })
}
