import { z } from 'zod'
import { newPasswordLetter } from '../../readers/newPasswordLetter'
import type { Readers } from '../../readers/Readers'
import { shortestPassword } from '../../readers/secrets'
import type { Server } from '../../server/Server'
import { forPeople, show } from './forPeople'
import { deadLinkPage, letterSentPage, newPasswordPage, passwordChangedPage, resetPage } from './pages'

const visit = z.object({
  visit: z
    .string()
    .regex(/^[\w-]{0,50}$/)
    .catch('')
    .default(''),
})
const address = z.object({ email: z.string().trim().max(200).default('') })
const key = z.object({ key: z.string().max(100).default('') })
const choice = key.extend({ password: z.string().max(200).default('') })

/** For readers who forgot their password: the way to a letter, and from its link to a new one. */
export async function passwordPages(server: Server, readers: Readers): Promise<void> {
  await server.register(async (pages: Server) => {
    await forPeople(pages)

    const reset = '/login-actions/reset-credentials'
    pages.get(reset, { schema: { querystring: visit } }, async ({ query }, reply) =>
      show(reply, resetPage(query.visit)),
    )
    pages.post(reset, { schema: { querystring: visit, body: address } }, async ({ query, body }, reply) => {
      if (!z.email().safeParse(body.email).success)
        return show(reply.code(400), resetPage(query.visit, body.email, 'Escribe un correo válido.'))
      newPasswordLetter(readers, body.email)
      return show(reply, letterSentPage(query.visit, body.email))
    })

    const choose = '/login-actions/new-password'
    pages.get(choose, { schema: { querystring: key } }, async ({ query }, reply) =>
      readers.accounts.opensPasswordPage(query.key)
        ? show(reply, newPasswordPage(query.key))
        : show(reply.code(404), deadLinkPage()),
    )
    pages.post(choose, { schema: { body: choice } }, async ({ body: { key, password } }, reply) => {
      if (password.length < shortestPassword)
        return show(reply.code(400), newPasswordPage(key, `Usa al menos ${shortestPassword} caracteres.`))
      const reader = await readers.accounts.changePassword(key, password)
      if (!reader) return show(reply.code(400), deadLinkPage())
      readers.attempts.forgetAll(reader.email)
      return show(reply, passwordChangedPage())
    })
  })
}
