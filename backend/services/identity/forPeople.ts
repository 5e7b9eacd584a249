import forms from '@fastify/formbody'
import type { FastifyReply } from 'fastify'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { problemPage } from './pages'

export const show = (reply: FastifyReply, page: string) => reply.type('text/html; charset=utf-8').send(page)

/** For pages with a field for a password: nobody else may lay theirs over it, and no copy stays anywhere. */
export async function forPeople(pages: Server): Promise<void> {
  await pages.register(forms)
  pages.addHook('onSend', async (_, reply) => {
    reply.header('Content-Security-Policy', "frame-ancestors 'self'").header('Cache-Control', 'no-store')
  })
  pages.setErrorHandler<Error & { statusCode?: number }>((error, _, reply) => {
    if (!(error instanceof Refusal)) throw error
    return show(reply.code(error.statusCode), problemPage(error.message))
  })
}
