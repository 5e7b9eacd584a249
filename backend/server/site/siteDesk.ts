import type { Content } from '../../feeds/Edition'
import { homeFeed } from '../../feeds/homeFeed'
import { Press } from '../../feeds/Press'
import { send, sendHtml } from '../answer'
import type { Desk, Exchange } from '../Exchange'
import { affinityPage } from './affinityPage'
import { commentsScript } from './commentsScript'
import { documentPdf } from './documents'
import { embeddedPage } from './embeddedPages'
import { gamePage } from './gamePages'
import { informationPage, isInformationPath } from './informationPages'
import { layout } from './layout'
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

/**
 * The newspaper's web site. It shares its addresses with the app, so one rule says who answers: the site does
 * when the address has the bare flag "webview" (the app's web views set it), when only the site can have the
 * page (everything below /files/, terms, help and the like), or when a script asks for the page rather than a
 * person (no "text/html" among what it accepts). Every other address is the app's.
 */
function isForSite({ path, query, request }: Exchange): boolean {
  const byPerson = (request.headers.accept ?? '').includes('text/html')
  return (
    query.has('webview') || /^\/(?:files|infografias)\//.test(path) || isInformationPath(path) || !byPerson
  )
}

export function siteDesk(content: Content, clock: () => Date): Desk {
  return (exchange) => {
    const { path, query, origin, method } = exchange
    if (method !== 'GET' && method !== 'HEAD') return false
    const press = new Press(content, origin, clock())

    if (path === '/plain.html') return sendHtml(exchange, plainPage(homeFeed(press).data))
    if (path === '/comments.js') {
      return send(exchange, { type: 'text/javascript; charset=utf-8', body: commentsScript })
    }
    const document = documentPdf(path, press.edition)
    if (document) return send(exchange, { type: 'application/pdf', body: document })
    if (!isForSite(exchange)) return false

    const embedded = query.has('webview') || query.has('location') || path.startsWith('/files/especiales/')
    for (const write of writers) {
      const page = write({ path, query, embedded, press })
      if (page) return sendHtml(exchange, layout({ ...page, embedded }))
    }
    if (!query.has('webview')) return false
    if (path === '/') return sendHtml(exchange, layout({ ...frontPage(press), embedded }))
    return sendHtml(exchange, layout({ ...lostPage, embedded }), { status: 404 })
  }
}

const lostPage: SitePage = {
  title: 'Página no encontrada',
  body: '<h1>No encontramos esta página</h1><p>Puede que haya cambiado de lugar. <a href="/">Ir a la portada</a>.</p>',
}

/** The last to be asked: where no app has been built, the front page still answers, for whoever checks that we are here. */
export function frontDesk(content: Content, clock: () => Date): Desk {
  return (exchange) => {
    if (exchange.path !== '/' || (exchange.method !== 'GET' && exchange.method !== 'HEAD')) return false
    const press = new Press(content, exchange.origin, clock())
    return sendHtml(exchange, layout({ ...frontPage(press), embedded: false }))
  }
}
