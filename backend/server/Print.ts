import { createHash } from 'node:crypto'
import { promisify } from 'node:util'
import { brotliCompress, constants, gzip } from 'node:zlib'
import type { FastifyReply, FastifyRequest } from 'fastify'

const compress = {
  br: (bytes: Buffer) =>
    promisify(brotliCompress)(bytes, { params: { [constants.BROTLI_PARAM_QUALITY]: 5 } }),
  gzip: (bytes: Buffer) => promisify(gzip)(bytes),
}

/** A text that goes out again and again: it is tagged and compressed once. */
export class Print {
  readonly bytes: Buffer
  private readonly etag: string
  private readonly compressed: { br?: Promise<Buffer>; gzip?: Promise<Buffer> } = {}

  constructor(
    text: string,
    private readonly type: string,
  ) {
    this.bytes = Buffer.from(text)
    this.etag = `W/"${createHash('sha1').update(this.bytes).digest('base64url')}"`
  }

  async send(request: FastifyRequest, reply: FastifyReply): Promise<FastifyReply> {
    reply.header('Content-Type', this.type).header('ETag', this.etag).header('Vary', 'Accept-Encoding')
    const accepted = String(request.headers['accept-encoding'] ?? '')
    const encoding = /\bbr\b/.test(accepted) ? 'br' : /\bgzip\b/.test(accepted) ? 'gzip' : undefined
    if (!encoding) return reply.send(this.bytes)
    this.compressed[encoding] ??= compress[encoding](this.bytes)
    return reply.header('Content-Encoding', encoding).send(await this.compressed[encoding])
  }
}
