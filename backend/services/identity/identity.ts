import type { FastifyRequest } from 'fastify'
import type { Provider } from 'oidc-provider'
import { hasLeft } from '../../server/askers/siteReader'
import type { Service } from '../../server/Newsroom'
import { type Asked, isOwnOrigin, type Server } from '../../server/Server'
import { identityProvider } from './identityProvider'
import { passwordPages } from './passwordPages'
import { signInPages } from './signInPages'

const prefix = '/realms/kovarelo'
const pagePath = '/oauth2redirect'
const phoneAddress = `com.kovarelo.app:${pagePath}`

export type ProviderFor = (request: FastifyRequest) => Promise<Provider>

/** Sign-in by the OpenID Connect protocol, for the app's own form and for the system's browser. */
export const identity: Service = async (server, newsroom) => {
  const { readers } = newsroom
  /** Codes go to the app, on phones or on a page of ours: other ports of this machine may be strangers'. */
  const isApp = (address: string, asked: Asked) =>
    address === phoneAddress ||
    (address.endsWith(pagePath) && isOwnOrigin(address.slice(0, -pagePath.length), asked, newsroom))
  let provider: Promise<Provider> | undefined
  const providerFor: ProviderFor = (request) => {
    provider ??= identityProvider(
      `http://localhost:${request.socket.localPort}${prefix}`,
      readers,
      isApp,
    ).catch((error) => {
      // The next reader may have more luck.
      provider = undefined
      throw error
    })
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
        const isNewWish = /\/openid-connect\/auth(?:\?|$)/.test(request.url)
        if (isNewWish && hasLeft(request)) raw.headers.cookie = withoutSession(raw.headers.cookie)
        const handle = (await providerFor(request)).callback()
        reply.hijack()
        // Answered before it was all there: whoever goes on sending is not listened to.
        reply.raw.once('finish', () => raw.complete || raw.socket.destroySoon())
        Object.assign(raw, { originalUrl: raw.url, url: raw.url?.slice(prefix.length) })
        await handle(raw, reply.raw)
      },
    })
  })
  await signInPages(server, readers, providerFor)
  await passwordPages(server, readers)
}

/** Without the cookies by which this server lets the same reader in again without a question. */
const withoutSession = (cookies = '') =>
  cookies
    .split(/; */)
    .filter((pair) => !pair.startsWith('_session'))
    .join('; ')
