import { buffer } from 'node:stream/consumers'
import { setTimeout as wait } from 'node:timers/promises'
import type { Server } from '../Server'
import type { Fault, Faults } from './Faults'
import { untidy } from './untidy'

declare module 'fastify' {
  interface FastifyRequest {
    /** What a test ordered to go wrong with the answer. */
    fault?: Fault
  }
}

/** Lets the ordered faults happen, whoever answers. */
export function spoilAnswers(server: Server, faults: Faults): void {
  server.decorateRequest('fault', undefined)

  server.addHook('onRequest', async (request, reply) => {
    const fault = faults.take(request.url)
    if (!fault) return
    if (fault.delayMs) await wait(fault.delayMs, undefined, { ref: false })
    if (fault.drop) {
      request.raw.destroy()
      return reply.hijack()
    }
    if (fault.status === undefined && fault.body === undefined) return
    request.fault = fault
    // Only a whole and plain answer can be damaged as ordered.
    for (const name of ['accept-encoding', 'if-none-match', 'range']) delete request.raw.headers[name]
  })

  server.addHook('onSend', async ({ fault, url }, reply, payload) => {
    if (!fault) return payload
    reply.removeHeader('etag').header('Cache-Control', 'no-store')
    if (fault.status) reply.code(fault.status)
    if (fault.location) reply.header('Location', fault.location)
    if (fault.body === undefined) return payload
    reply.removeHeader('content-length')
    return damage(await bytesOf(payload), fault.body, url)
  })
}

async function bytesOf(payload: unknown): Promise<Buffer> {
  if (typeof payload === 'string' || Buffer.isBuffer(payload)) return Buffer.from(payload as string)
  return payload ? buffer(payload as NodeJS.ReadableStream) : Buffer.alloc(0)
}

function damage(body: Buffer, order: string, address: string): Buffer {
  if (order.startsWith('untidy')) return untidy(body, order + address)
  if (order === 'truncated') return body.subarray(0, Math.floor(body.length / 2))
  if (order === 'garbage') return Buffer.from([0xff, 0xfe, 0x00, 0xc3, 0x28, 0x80, 0x7b, 0xff])
  return Buffer.from(order === 'empty' ? '' : order)
}
