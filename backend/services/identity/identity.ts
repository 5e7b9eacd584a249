import forms from '@fastify/formbody'
import type { FastifyReply, FastifyRequest } from 'fastify'
import type { Provider } from 'oidc-provider'
import { z } from 'zod'
import { newPasswordLetter } from '../../readers/newPasswordLetter'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'
import type { Server } from '../../server/Server'
import { identityProvider, signInPath } from './identityProvider'
import { letterSentPage, newPasswordPage, passwordChangedPage, resetPage, signInPage } from './pages'

const prefix = '/realms/kovarelo'

/** Sign-in by the OpenID Connect protocol, for the app's own form and for the system's browser. */
export const identity: Service = async (server, { readers }) => {
  let provider: Promise<Provider> | undefined
  const providerFor = (request: FastifyRequest) => {
    provider ??= identityProvider(`http://localhost:${request.socket.localPort}${prefix}`, readers)
    return provider
  }

  await server.register(async (protocol: Server) => {
    // The protocol's own library reads what was sent.
    protocol.removeAllContentTypeParsers()
    protocol.addContentTypeParser('*', (_, __, done) => done(null))
    protocol.route({
      method: ['GET', 'POST'],
      url: '/*',
      handler: async (request, reply) => {
        if (request.fault) return ''
        const { raw } = request
        const handle = (await providerFor(request)).callback()
        reply.hijack()
        Object.assign(raw, { originalUrl: raw.url, url: raw.url?.slice(prefix.length) })
        await handle(raw, reply.raw)
      },
    })
  })

  await server.register(async (pages: Server) => {
    await pages.register(forms)
    pages.addHook('onSend', async (_, reply) => {
      // Nobody may lay a page of their own over the field for a password.
      reply.header('Content-Security-Policy', "frame-ancestors 'none'").header('Cache-Control', 'no-store')
    })
    const show = (reply: FastifyReply, page: string) => reply.type('text/html; charset=utf-8').send(page)

    pages.get(`${signInPath}/:uid`, async (request, reply) => {
      await interaction(request, reply)
      return show(reply, signInPage({}))
    })
    const credentials = z.object({ email: z.string().default(''), password: z.string().default('') })
    pages.post(`${signInPath}/:uid`, { schema: { body: credentials } }, async (request, reply) => {
      await interaction(request, reply)
      const { email, password } = request.body
      const reader = await readers.accounts.signIn(email, password)
      if (!reader) return show(reply.code(401), signInPage({ email, isWrong: true }))
      const login = { accountId: reader.uid, remember: true }
      const next = await (await providerFor(request)).interactionResult(request.raw, reply.raw, { login })
      return reply.redirect(next, 303)
    })

    /** What the reader came for: it is known by a cookie that only the browser that began has. */
    async function interaction(request: FastifyRequest, reply: FastifyReply) {
      const provider = await providerFor(request)
      return provider.interactionDetails(request.raw, reply.raw).catch(() => {
        throw new Refusal(400, 'Esta página ya no sirve. Vuelve a la aplicación y entra de nuevo.')
      })
    }

    pages.get('/login-actions/reset-credentials', async (_, reply) => show(reply, resetPage()))
    const address = z.object({ email: z.string().max(200).default('') })
    pages.post('/login-actions/reset-credentials', { schema: { body: address } }, async (request, reply) => {
      newPasswordLetter(readers, request.body.email)
      return show(reply, letterSentPage(request.body.email))
    })

    const key = z.object({ key: z.string().max(100).default('') })
    pages.get('/login-actions/new-password', { schema: { querystring: key } }, async (request, reply) =>
      show(reply, newPasswordPage(request.query.key)),
    )
    const choice = key.extend({ password: z.string().max(200).default('') })
    pages.post('/login-actions/new-password', { schema: { body: choice } }, async (request, reply) => {
      const { key, password } = request.body
      if (password.length < 8)
        return show(reply.code(400), newPasswordPage(key, 'Usa al menos 8 caracteres.'))
      const isChanged = await readers.accounts.changePassword(key, password)
      return isChanged
        ? show(reply, passwordChangedPage())
        : show(
            reply.code(400),
            newPasswordPage(key, 'Este enlace ya no sirve. Pide otro desde la aplicación.'),
          )
    })
  })
}
