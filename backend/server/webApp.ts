import { readFile, stat } from 'node:fs/promises'
import { extname, join, resolve, sep } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import { type Answer, send } from './answer'
import type { Desk, Exchange } from './Exchange'

const types: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.map': 'application/json; charset=utf-8',
  '.webmanifest': 'application/manifest+json',
  '.geojson': 'application/geo+json',
  '.txt': 'text/plain; charset=utf-8',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.webp': 'image/webp',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.otf': 'font/otf',
  '.woff': 'font/woff',
  '.woff2': 'font/woff2',
  '.wasm': 'application/wasm',
  '.wav': 'audio/wav',
  '.mp3': 'audio/mpeg',
}

/** A build's own fingerprint in the name: such a file never changes. */
const fingerprint = /[.-][\da-f]{16,}\.\w+$|^\/_expo\/static\//

/** The built app's files, and its page for every address that only the app can make sense of. */
export class WebApp {
  private readonly files = new Map<string, { stamp: string; answer: Answer }>()
  private readonly folder: string

  constructor(folder: string) {
    this.folder = resolve(folder)
  }

  readonly file: Desk = (exchange) => this.answerWith(exchange, exchange.path)

  readonly page: Desk = (exchange) => {
    const accepted = exchange.request.headers.accept ?? '*/*'
    // A reader's browser asks for pages by name. Their addresses may end like files: "/pdf-viewer-view/….pdf".
    const isForPage = accepted.includes('text/html') || extname(exchange.path).length < 2
    return isForPage && /text\/html|\*\/\*/.test(accepted) ? this.answerWith(exchange, '/index.html') : false
  }

  private async answerWith(exchange: Exchange, path: string): Promise<boolean> {
    const name = join(this.folder, path)
    if (!name.startsWith(this.folder + sep)) return false
    const found = await stat(name).catch(() => undefined)
    if (!found?.isFile()) return false

    const stamp = `${found.mtimeMs}-${found.size}`
    let kept = this.files.get(name)
    if (kept?.stamp !== stamp) {
      const type = types[extname(name).toLowerCase()] ?? 'application/octet-stream'
      const cacheControl = fingerprint.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache'
      kept = {
        stamp,
        answer: { type, cacheControl, etag: `W/"${stamp}"`, body: await readFile(name), compressed: {} },
      }
      this.files.set(name, kept)
      void compressWell(kept.answer)
    }
    return send(exchange, kept.answer)
  }
}

/** The best compression takes seconds for a whole app: it is made aside, and the first readers get the quick one. */
async function compressWell(answer: Answer): Promise<void> {
  const body = Buffer.from(answer.body)
  if (body.length < 1024 || /^(?:image\/(?!svg)|audio\/|font\/woff)/.test(answer.type)) return
  const params = { [constants.BROTLI_PARAM_QUALITY]: 11, [constants.BROTLI_PARAM_SIZE_HINT]: body.length }
  const [br, zipped] = await Promise.all([
    promisify(brotliCompress)(body, { params }),
    promisify(gzip)(body, { level: 9 }),
  ])
  answer.compressed = { br, gzip: zipped }
}
