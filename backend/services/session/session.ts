import cookies, { type CookieSerializeOptions } from '@fastify/cookie'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { randomToken } from '../../readers/secrets'
import { clubKeysFor, withBasicKey } from '../../server/askers/appKeys'
import { placeOf } from '../../server/askers/placeOf'
import { hasLeft, leftCookie, siteCookie } from '../../server/askers/siteReader'
import type { Service } from '../../server/Newsroom'
import { Refusal, UnknownAddress } from '../../server/Refusal'
import { isOwnPage, longestTalk, originOf } from '../../server/Server'
import { renewalIn } from './renewalIn'
import { isStandIn, putTokens, takeTokens } from './standIns'

const prefix = '/session'
const keyCookie = 'kovarelo_session'
/** Not a name that any answer gives to a token. */
const renewal = 'renewal'
/** The account API closes the session of whoever asks there. */
const signOutPath = /^\/auth\/v2\/\w+\/sso\/logout$/
/** Left by the identity server's pages when a reader came in through them. */
const identityCookies = ['_session', '_session.sig']

/** Whatever acts in a reader's name. Nothing else: below "/_newsroom" a request from here would be taken for an order. */
const reachable = /^\/(?:access|auth|realms|profiling|club[\w-]*|api|logora|notificaciones)\//

/**
 * The account API and the identity server for browsers: the same calls with "/session" before them. Any script on a page
 * of our origin can read what the app keeps, so tokens stay here, and the browser has a cookie that no script sees.
 */
export const session: Service = async (server, newsroom) => {
  const { browsers, sessions } = newsroom.readers
  /** All that the browser was given ends, but for a session that goes on: it may have kept pages that speak for the reader. */
  const forget = async (key: string, goesOn?: string) => {
    for (const token of browsers.forget(key)) await sessions.close(token, goesOn)
  }
  await server.register(cookies)
  server.removeAllContentTypeParsers()
  server.addContentTypeParser('*', { parseAs: 'string' }, (_, body, done) => done(null, body))

  // Some browsers forget after a week without a visit what scripts have kept. The cookie lasts longer, and leads back to
  // the session: by the name of what renews it.
  server.get('/kept', async (request, reply) => {
    if (!isOwnPage(request, newsroom)) throw new Refusal(403, 'Esta página no puede usar tu cuenta.')
    const kept = hasLeft(request) ? undefined : browsers.find(request.cookies[keyCookie] ?? '', renewal)
    return reply.header('Cache-Control', 'no-store').send(kept ? JSON.parse(atob(kept)) : {})
  })

  const passOn = async (request: FastifyRequest, reply: FastifyReply) => {
    if (!isOwnPage(request, newsroom)) throw new Refusal(403, 'Esta página no puede usar tu cuenta.')
    const { method, headers, body, cookies } = request
    const address = targetOf(request)
    // The identity server's pages hold no tokens: a reader sees them where they are.
    if (headers.accept?.includes('text/html')) return reply.redirect(address.pathname + address.search)

    const oldKey = cookies[keyCookie] ?? ''
    /** A token by which the browser speaks for a reader already. */
    let known = ''
    const find = (name: string) => {
      const token = browsers.find(oldKey, name)
      if (token) known = name
      return token
    }
    const authorization = headers.authorization && withBasicKey(putTokens(headers.authorization, find))
    const clubKeys = clubKeysFor(method, address.pathname, authorization)
    const token = authorization?.replace(/^Bearer /, '') ?? ''
    if (clubKeys && !(await sessions.reader(token, ['account', 'identity'])))
      throw new Refusal(401, 'Ingresa para abrir el club.')
    const answer = await fetch(address, {
      method,
      headers: {
        Accept: 'application/json',
        'X-Forwarded-For': placeOf(request.raw),
        'Content-Type': headers['content-type'] ?? 'application/json',
        ...(headers['x-api-key'] && { 'X-API-Key': String(headers['x-api-key']) }),
        ...(headers['if-match'] && { 'If-Match': headers['if-match'] }),
        ...(clubKeys ?? (authorization && { Authorization: authorization })),
      },
      body: method === 'POST' ? putTokens(String(body ?? ''), find) : undefined,
      redirect: 'manual',
      // Whoever writes an answer takes their time.
      signal: AbortSignal.timeout(address.pathname.startsWith('/api/chat') ? 75_000 : 30_000),
    })
    const content = await contentOf(answer)

    const tokens = new Map<string, string>()
    // Elsewhere "token" is just a word: the debate's pass has to reach the debate, and readers name tags as they like.
    const readable = /^\/(?:auth|realms)\//.test(address.pathname) ? takeTokens(content, tokens) : content
    if (tokens.size > 0) {
      // Who signs in gets a new key: the old one may be somebody else's.
      const key = known ? oldKey : randomToken()
      const [first = ''] = tokens.values()
      if (!known) await forget(oldKey, first)
      const newest = renewalIn(readable)
      if (newest) tokens.set(renewal, btoa(JSON.stringify(newest)))
      const name = await sessions.nameOf(first)
      // The reader may have signed out while this was on its way, in another tab too: kept now, it would outlast them.
      if (known && !browsers.find(key, known)) throw new Refusal(401, 'Tu sesión terminó. Ingresa de nuevo.')
      browsers.keep(key, tokens, name)
      reply.setCookie(keyCookie, key, { ...hidden(request), path: prefix })
      if (!known) reply.clearCookie(leftCookie, { path: '/' })
    }
    const siteSession = content?.sso_session
    if (typeof siteSession === 'string') reply.setCookie(siteCookie, siteSession, hidden(request))
    // Whatever the account API says, the browser is to forget. Only an outdated token is renewed first, and comes again.
    const isOutdated = answer.status === 401 && isStandIn(headers.authorization)
    if (method === 'POST' && signOutPath.test(address.pathname) && !isOutdated) {
      await forget(oldKey)
      reply.clearCookie(keyCookie, { path: prefix })
      for (const name of [siteCookie, leftCookie, ...identityCookies]) reply.clearCookie(name, { path: '/' })
    }
    const version = answer.headers.get('ETag')
    if (version) reply.header('ETag', version)
    return reply.code(answer.status).header('Cache-Control', 'no-store').send(readable)
  }
  const method = ['GET', 'POST']
  server.route({ method, url: '/*', handler: passOn })
  server.route({ method, url: '/api/chat', bodyLimit: longestTalk, handler: passOn })
}

/** A damaged answer is no answer: as "nothing" it would say that the reader has no session any more. */
async function contentOf(answer: Response): Promise<Record<string, unknown> | null> {
  const text = await answer.text().catch(() => undefined)
  if (text === '') return null
  try {
    return JSON.parse(text ?? '')
  } catch {
    if (answer.ok) throw new Refusal(502, 'La respuesta llegó incompleta. Inténtalo de nuevo.')
    return null
  }
}

function targetOf({ url, socket }: FastifyRequest): URL {
  // Written another way, as "//session/", it can't be cut off.
  if (!url.startsWith(`${prefix}/`)) throw new UnknownAddress()
  // Joined as texts: "//elsewhere.example" must not become the host that gets the tokens.
  const address = new URL(`http://localhost:${socket.localPort}${url.slice(prefix.length)}`)
  if (!reachable.test(address.pathname)) throw new UnknownAddress()
  return address
}

function hidden(request: FastifyRequest): CookieSerializeOptions {
  return {
    httpOnly: true,
    sameSite: 'strict',
    secure: originOf(request).startsWith('https:'),
    path: '/',
    maxAge: 90 * 86_400,
  }
}
