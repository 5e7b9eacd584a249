import { readFile } from 'node:fs/promises'
import { join } from 'node:path'
import { brotliCompressSync, gzipSync } from 'node:zlib'
import { findBuilds } from '../backend/server/builds'

/** Kilobytes of JavaScript that the browser must load before the front page can be drawn. */
export async function measureFirstJavaScript() {
  const [app = ''] = findBuilds()
  const page = await readFile(join(app, 'index.html'), 'utf8')
  const files = [...page.matchAll(/<link rel="preload" as="script"[^>]+href="([^"]+)"/g)].map(
    ([, address = '']) => join(app, address),
  )
  const scripts = await Promise.all(files.map((file) => readFile(file)))
  const kilobytes = (size: (script: Buffer) => number) =>
    scripts.reduce((sum, script) => sum + size(script), 0) / 1000
  return {
    plain: kilobytes((script) => script.length),
    gzip: kilobytes((script) => gzipSync(script, { level: 9 }).length),
    brotli: kilobytes((script) => brotliCompressSync(script).length),
  }
}
