import type { IncomingMessage } from 'node:http'

const largestBody = 1024 * 1024

export class BodyTooLarge extends Error {}

/** The request's body as text; stops reading at one megabyte. */
export async function readBody(request: IncomingMessage): Promise<string> {
  const parts: Buffer[] = []
  let size = 0
  for await (const part of request) {
    size += (part as Buffer).length
    if (size > largestBody) throw new BodyTooLarge()
    parts.push(part as Buffer)
  }
  return Buffer.concat(parts).toString('utf8')
}
