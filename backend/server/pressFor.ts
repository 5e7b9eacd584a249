import type { FastifyRequest } from 'fastify'
import { Press } from '../edition/Press'
import type { Newsroom } from './Newsroom'
import { originAt, originOf } from './Server'

/** Today's paper, with every address as the asker can reach it. */
export function pressFor(
  request: FastifyRequest,
  { content, clock, outsidePort }: Newsroom,
  now = clock(),
): Press {
  return new Press(content, now, originOf(request), originAt(outsidePort, request))
}
