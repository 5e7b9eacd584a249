import files from '@fastify/static'
import type { FastifyReply, FastifyRequest } from 'fastify'
import { Edition } from '../../edition/Edition'
import { homeFeed } from '../../edition/homeFeed'
import { isNewReader, knownNow, siteReader, siteSessionOf } from '../../server/askers/siteReader'
import { layout } from '../../server/layout'
import type { Newsroom, Service } from '../../server/Newsroom'
import { pressFor } from '../../server/pressFor'
import { UnknownAddress } from '../../server/Refusal'
import { type Server, strangersOrigin } from '../../server/Server'
import { Documents, type Photographer } from './documents/documents'
import { gamePage } from './games/gamePages'
import { shortLinks } from './links/shortLinks'
import { wellKnown } from './links/wellKnown'
import { affinityPage } from './pages/affinityPage'
import { embeddedPage } from './pages/embeddedPages'
import { horoscopePage } from './pages/horoscopePage'
import { informationPage, isInformationPath } from './pages/informationPages'
import { listeningPages } from './pages/listeningPages'
import { magazinePages } from './pages/magazinePages'
import { printedEdition } from './pages/printedEdition'
import { readingPage } from './pages/readingPages'
import { accountPages } from './reader/accountPages'
import { newslettersPage } from './reader/newslettersPage'
import { newslettersOf, readerForms } from './reader/readerForms'
import type { PageWriter, SitePage, SiteRequest } from './SitePage'
import { articlePage } from './stories/articlePage'
import { plainPage } from './stories/plainPage'
import { searchPage } from './stories/searchPage'
import { specialsPage } from './stories/specialsPage'
import { authorPage, frontPage, opinionPage, sectionListPage } from './stories/storyPages'
import { trials } from './trials/trials'

const writers: PageWriter[] = [
  embeddedPage,
  informationPage,
  readingPage,
  horoscopePage,
  listeningPages,
  magazinePages,
  newslettersPage,
  accountPages,
  printedEdition,
  articlePage,
  opinionPage,
  searchPage,
  specialsPage,
  gamePage,
  affinityPage,
  authorPage,
  sectionListPage,
]

/** A build's own fingerprint in the name: such a file never changes. */
const fingerprint = /[.-][\da-f]{16,}\.\w+$|\/_expo\/static\//

/** Letters and pictures of the app itself: hardly ever others, and no harm if they are a week old. */
const lasting = /\/(?:fonts|tour|club)\/[^/]+$/

/** Pages that the app has no screen for. */
const siteOnly =
  /^\/(?:files|infografias|articulo|revistas|boletines|podcast|play|v-ozadi|horoscopo|hallazgos|contenidos-exclusivos)(?:\/|$)/

/**
 * The built app and the newspaper's web site. They share their addresses, so one rule says who answers: the site does
 * when the address has the bare flag "webview" (the app's web views set it), when only the site can have the
 * page (everything below /files/, terms, help and the like), or when a script asks for the page rather than a
 * person (no "text/html" among what it accepts). Every other address is the app's.
 */
export const site: Service = async (server, newsroom) => {
  const { content, clock, app, earlierApp, readers } = newsroom
  await server.register(files, {
    root: [app, ...(earlierApp ? [earlierApp] : [])],
    // Each file has an address of its own, and none can be reached that wasn't built.
    wildcard: false,
    index: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (response, path) => {
      if (fingerprint.test(path)) response.setHeader('Cache-Control', 'public, max-age=31536000, immutable')
      else if (lasting.test(path)) response.setHeader('Cache-Control', 'public, max-age=604800')
    },
  })

  const isBuilt = server.hasRoute({ method: 'GET', url: '/index.html' })

  // The app as a file: as a page it is the front page, in the app's own frames too.
  server.addHook('onRequest', async ({ url }, reply) => {
    const [path, query] = url.split('?', 2)
    if (path === '/index.html') return reply.redirect(query === undefined ? '/' : `/?${query}`)
  })
  wellKnown(server)
  shortLinks(server, newsroom)
  trials(server)
  await readerForms(server, readers)
  server.get('/plain.html', async (request, reply) =>
    reply.type(html).send(plainPage(homeFeed(pressFor(request, newsroom)).data)),
  )
  server.get('/comments.js', async (request, reply) =>
    reply.redirect(`${strangersOrigin(request, newsroom)}/comments.js`),
  )

  const documents = new Documents(photographer(server))
  server.get('/*', async (request, reply) => {
    const path = `/${(request.params as { '*': string })['*']}`
    const query = new URLSearchParams(request.query as Record<string, string>)
    const accepted = request.headers.accept ?? '*/*'

    const edition = new Edition(content, clock())
    const document = documents.find(path, edition)
    if (document) return reply.type('application/pdf').send(await document)

    const inWebView = query.has('webview')
    const byPerson = accepted.includes('text/html')
    if (inWebView || siteOnly.test(path) || isInformationPath(path) || !byPerson) {
      const asked = await readRequest(path, query, request, newsroom)
      for (const write of writers) {
        const page = write(asked)
        if (page) return send(reply, page, asked)
      }
      if (inWebView && path !== '/') return send(reply.code(404), lostPage, asked)
    }
    // A reader's browser asks for pages by name. Their addresses may end like files: "/pdf-viewer-view/….pdf".
    const isForPage = byPerson || (accepted.includes('*/*') && !/\.\w+$/.test(path))
    if (isBuilt && isForPage && !inWebView) {
      if (!isNewReader(request)) return reply.sendFile('index.html', app)
      reply.header('Set-Cookie', knownNow).header('Cache-Control', 'private, no-cache')
      const page = await newsroom.appPage.forNewReader(request.url)
      return page ? page.send(request, reply) : reply.sendFile('index.html', app)
    }
    // Where no app has been built, the front page still answers, for whoever checks that we are here.
    if (path === '/') {
      const asked = await readRequest(path, query, request, newsroom)
      return send(reply, frontPage(asked.press), asked)
    }
    throw new UnknownAddress()
  })
}

/** The pictures' own service develops them; it is asked as anybody would ask. */
function photographer(server: Server): Photographer {
  const [width, height] = [900, 506]
  return async ({ id, picture }) => {
    if (!picture || picture.upright) return undefined
    const url = `/files/image_${width}_${height}/uploads/${id}.jpg`
    const { statusCode, rawPayload } = await server.inject({ url, headers: { accept: 'image/jpeg' } })
    return statusCode === 200 ? { jpeg: rawPayload, width, height } : undefined
  }
}

async function readRequest(
  path: string,
  query: URLSearchParams,
  request: FastifyRequest,
  newsroom: Newsroom,
): Promise<SiteRequest> {
  const { readers } = newsroom
  const reader = await siteReader(request, readers)
  const pass = reader ? await readers.sessions.debateToken(siteSessionOf(request)) : ''
  return {
    path,
    query,
    embedded:
      query.has('webview') || query.has('location') || /^\/(?:files\/especiales|infografias)\//.test(path),
    press: pressFor(request, newsroom),
    reader,
    debates: `${strangersOrigin(request, newsroom)}/articulo/{article}#token=${pass}`,
    newsletters: newslettersOf(readers, reader),
  }
}

function send(reply: FastifyReply, page: SitePage, { embedded, reader }: SiteRequest): FastifyReply {
  // After a sign-out the browser must not bring it back, with the reader's data or a pass to write in their name.
  if (reader) reply.header('Cache-Control', 'no-store')
  return reply.type(html).send(layout({ ...page, embedded, reader: reader?.firstName }))
}

const html = 'text/html; charset=utf-8'

const lostPage: SitePage = {
  title: 'Página no encontrada',
  body: '<h1>No encontramos esta página</h1><p>Puede que haya cambiado de lugar. <a href="/">Ir a la portada</a>.</p>',
}
