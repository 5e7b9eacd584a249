import { send } from './answer'
import type { Exchange } from './Exchange'

/** Sound and film, whole or the part that a player asks for. */
export function sendMedia(
  exchange: Exchange,
  type: string,
  bytes: Buffer,
  etag: string,
): boolean | Promise<boolean> {
  const { request, response, method, fault } = exchange
  if (fault?.body !== undefined) return send(exchange, { type, body: bytes })
  response.setHeader('Content-Type', type)
  response.setHeader('Accept-Ranges', 'bytes')
  response.setHeader('Cache-Control', 'public, max-age=3600')
  response.setHeader('ETag', etag)
  const range = fault?.status ? undefined : parseRange(request.headers.range, bytes.length)
  if (range === 'unsatisfiable') {
    response.writeHead(416, { 'Content-Range': `bytes */${bytes.length}` }).end()
    return true
  }
  const part = range ? bytes.subarray(range.start, range.end + 1) : bytes
  if (range) response.setHeader('Content-Range', `bytes ${range.start}-${range.end}/${bytes.length}`)
  response.setHeader('Content-Length', part.length)
  response.writeHead(fault?.status ?? (range ? 206 : 200))
  response.end(method === 'HEAD' ? undefined : part)
  return true
}

/** One range only; several at once get the whole, as the standard allows. */
function parseRange(
  header: string | undefined,
  size: number,
): { start: number; end: number } | 'unsatisfiable' | undefined {
  const match = /^bytes=(\d*)-(\d*)$/.exec(header ?? '')
  if (!match || (match[1] === '' && match[2] === '')) return undefined
  const fromEnd = match[1] === ''
  const start = fromEnd ? Math.max(0, size - Number(match[2])) : Number(match[1])
  const end = fromEnd || match[2] === '' ? size - 1 : Math.min(Number(match[2]), size - 1)
  return start > end || start >= size ? 'unsatisfiable' : { start, end }
}
