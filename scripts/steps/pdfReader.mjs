import { cp, readFile, rename, rm, writeFile } from 'node:fs/promises'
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
  const isPlaced = async () => (await readFile(mark, 'utf8').catch(() => '')) === version
  if (await isPlaced()) return
  // Put there whole: another build may be reading it. Not by way of `.cache`, which may lie on another disk.
  const draft = join(root, `dist/pdf.${process.pid}`)
  for (const file of ['pdf.min.mjs', 'pdf.worker.min.mjs'])
    await cp(join(library, 'legacy/build', file), join(draft, file))
  for (const folder of ['cmaps', 'standard_fonts', 'wasm', 'iccs'])
    await cp(join(library, folder), join(draft, folder), { recursive: true })
  await writeFile(join(draft, 'version.txt'), version)
  if (!(await isPlaced())) {
    await rm(place, { recursive: true, force: true })
    await rename(draft, place)
  }
  await rm(draft, { recursive: true, force: true })
}
