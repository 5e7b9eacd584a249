import type { FastifyRequest } from 'fastify'
import { Press } from '../edition/Press'
import type { Newsroom } from './Newsroom'
import { originOf, strangersOrigin } from './Server'

/** Today's paper, with every address as the asker can reach it. */
export function pressFor(request: FastifyRequest, newsroom: Newsroom, now = newsroom.clock()): Press {
  return new Press(newsroom.content, now, originOf(request), strangersOrigin(request, newsroom))
}
