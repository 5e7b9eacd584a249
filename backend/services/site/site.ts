import { resolve } from 'node:path'
import files from '@fastify/static'
import { homeFeed } from '../../edition/homeFeed'
import { Press } from '../../edition/Press'
import { layout } from '../../server/layout'
import type { Service } from '../../server/Newsroom'
import { Refusal } from '../../server/Refusal'
import { originAt, originOf } from '../../server/Server'
import { affinityPage } from './affinityPage'
import { documentPdf } from './documents'
import { embeddedPage } from './embeddedPages'
import { gamePage } from './gamePages'
import { informationPage, isInformationPath } from './informationPages'
import { plainPage } from './plainPage'
import type { SitePage, SiteRequest } from './SitePage'
import { searchPage } from './searchPage'
import { specialsPage } from './specialsPage'
import { articlePage, authorPage, frontPage, opinionPage, sectionListPage } from './storyPages'

type PageWriter = (request: SiteRequest) => SitePage | undefined

const writers: PageWriter[] = [
  embeddedPage,
  informationPage,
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

/**
 * The built app and the newspaper's web site. They share their addresses, so one rule says who answers: the site does
 * when the address has the bare flag "webview" (the app's web views set it), when only the site can have the
 * page (everything below /files/, terms, help and the like), or when a script asks for the page rather than a
 * person (no "text/html" among what it accepts). Every other address is the app's.
 */
export const site: Service = async (server, newsroom) => {
  const { content, clock, app } = newsroom
  await server.register(files, {
    root: resolve(app),
    // Each file has an address of its own, and none can be reached that wasn't built.
    wildcard: false,
    index: false,
    preCompressed: true,
    cacheControl: false,
    setHeaders: (response, path) => {
      if (fingerprint.test(path)) response.setHeader('Cache-Control', 'public, max-age=31536000, immutable')
    },
  })

  const isBuilt = server.hasRoute({ method: 'GET', url: '/index.html' })

  server.get('/plain.html', async (request, reply) =>
    reply.type(html).send(plainPage(homeFeed(new Press(content, originOf(request), clock())).data)),
  )
  server.get('/comments.js', async (request, reply) =>
    reply.redirect(`${originAt(newsroom.debatesPort, request)}/comments.js`),
  )

  server.get('/*', async (request, reply) => {
    const path = `/${(request.params as { '*': string })['*']}`
    const query = new URLSearchParams(request.query as Record<string, string>)
    const accepted = request.headers.accept ?? '*/*'
    const press = new Press(content, originOf(request), clock())

    const document = documentPdf(path, press.edition)
    if (document) return reply.type('application/pdf').send(document)

    const inWebView = query.has('webview')
    const embedded = inWebView || query.has('location') || path.startsWith('/files/especiales/')
    const send = (page: SitePage) => reply.type(html).send(layout({ ...page, embedded }))
    const byPerson = accepted.includes('text/html')
    if (inWebView || /^\/(?:files|infografias)\//.test(path) || isInformationPath(path) || !byPerson) {
      for (const write of writers) {
        const page = write({ path, query, embedded, press })
        if (page) return send(page)
      }
      if (inWebView && path !== '/') return send(lostPage).code(404)
    }
    // A reader's browser asks for pages by name. Their addresses may end like files: "/pdf-viewer-view/….pdf".
    const isForPage = byPerson || (accepted.includes('*/*') && !/\.\w+$/.test(path))
    if (isBuilt && isForPage && !inWebView) return reply.sendFile('index.html')
    // Where no app has been built, the front page still answers, for whoever checks that we are here.
    if (path === '/') return send(frontPage(press))
    throw new Refusal(404, 'No hay nada en esta dirección.')
  })
}

const html = 'text/html; charset=utf-8'

const lostPage: SitePage = {
  title: 'Página no encontrada',
  body: '<h1>No encontramos esta página</h1><p>Puede que haya cambiado de lugar. <a href="/">Ir a la portada</a>.</p>',
}
