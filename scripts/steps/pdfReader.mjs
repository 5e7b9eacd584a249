import { cp, mkdir, readFile, writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { root } from './run.mjs'

const library = join(root, 'node_modules/pdfjs-dist')
const place = join(root, 'public/pdf')
const mark = join(place, 'version.txt')

/**
 * Browsers fetch the reader of documents, its worker and its fonts from the app's own site, when the first document is
 * opened. Bundlers can't pack it: it finds its parts by address.
 */
export async function placePdfReader() {
  const { version } = JSON.parse(await readFile(join(library, 'package.json'), 'utf8'))
  if ((await readFile(mark, 'utf8').catch(() => '')) === version) return
  await mkdir(place, { recursive: true })
  for (const file of ['pdf.min.mjs', 'pdf.worker.min.mjs'])
    await cp(join(library, 'legacy/build', file), join(place, file))
  for (const folder of ['cmaps', 'standard_fonts', 'wasm', 'iccs'])
    await cp(join(library, folder), join(place, folder), { recursive: true })
  await writeFile(mark, version)
}
