import { createHash } from 'node:crypto'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { Exchange } from './Exchange'

const compress = {
  br: (body: Buffer) => promisify(brotliCompress)(body, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (body: Buffer) => promisify(gzip)(body),
}

export interface Answer {
  status?: number
  type: string
  body: Buffer | string
  /** Default: ask again every time. */
  cacheControl?: string
  /** Default: made from the body. */
  etag?: string
  headers?: Record<string, string>
  /** For an answer that is given again and again: keeps its compressed forms. */
  compressed?: { br?: Buffer; gzip?: Buffer }
}

export function sendJson(exchange: Exchange, value: unknown, answer: Partial<Answer> = {}): Promise<boolean> {
  return send(exchange, { type: 'application/json; charset=utf-8', body: JSON.stringify(value), ...answer })
}

export function sendHtml(exchange: Exchange, html: string, answer: Partial<Answer> = {}): Promise<boolean> {
  return send(exchange, { type: 'text/html; charset=utf-8', body: html, ...answer })
}

/** The one way out: entity tags, HEAD, compression and ordered damage are the same for every answer. */
export async function send(exchange: Exchange, answer: Answer): Promise<boolean> {
  const { request, response, method, fault } = exchange
  const status = fault?.status ?? answer.status ?? 200
  const damaged = fault?.body !== undefined
  const whole = Buffer.isBuffer(answer.body) ? answer.body : Buffer.from(answer.body)
  const body = damaged ? damage(whole, fault.body as string) : whole
  const etag = answer.etag ?? `W/"${createHash('sha1').update(body).digest('base64url')}"`

  response.setHeader('Content-Type', answer.type)
  response.setHeader(
    'Cache-Control',
    damaged || status >= 400 ? 'no-store' : (answer.cacheControl ?? 'no-cache'),
  )
  for (const [name, value] of Object.entries(answer.headers ?? {})) response.setHeader(name, value)

  if (status === 200 && !damaged) {
    response.setHeader('ETag', etag)
    if (isKnown(request.headers['if-none-match'], etag)) {
      response.writeHead(304).end()
      return true
    }
  }

  const encoded = damaged ? { body } : await encode(exchange, answer, body)
  if (encoded.encoding) response.setHeader('Content-Encoding', encoded.encoding)
  response.setHeader('Content-Length', encoded.body.length)
  response.writeHead(status)
  response.end(method === 'HEAD' ? undefined : encoded.body)
  return true
}

function isKnown(header: string | undefined, etag: string): boolean {
  const plain = (tag: string) => tag.trim().replace(/^W\//, '')
  return header?.split(',').some((tag) => tag.trim() === '*' || plain(tag) === plain(etag)) ?? false
}

async function encode(
  exchange: Exchange,
  answer: Answer,
  body: Buffer,
): Promise<{ body: Buffer; encoding?: string }> {
  if (body.length < 1024 || !/^text\/|json|javascript|xml|svg|wasm|font\/ttf/.test(answer.type))
    return { body }
  exchange.response.appendHeader('Vary', 'Accept-Encoding')
  const accepted = String(exchange.request.headers['accept-encoding'] ?? '')
  const encoding = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : undefined
  if (!encoding) return { body }
  const compressed = answer.compressed?.[encoding] ?? (await compress[encoding](body))
  if (answer.compressed) answer.compressed[encoding] ??= compressed
  return { body: compressed, encoding }
}

function damage(body: Buffer, order: string): Buffer {
  if (order === 'truncated') return body.subarray(0, Math.floor(body.length / 2))
  if (order === 'garbage') return Buffer.from([0xff, 0xfe, 0x00, 0xc3, 0x28, 0x80, 0x7b, 0xff])
  return Buffer.from(order === 'empty' ? '' : order)
}
