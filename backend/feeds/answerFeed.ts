import { articleDetail } from './articleDetail'
import type { Content } from './Edition'
import { homeFeed } from './homeFeed'
import { indicatorsFeed } from './indicatorsFeed'
import { menuFeed } from './menu'
import { opinionByDate, opinionWeek } from './opinionFeeds'
import { Press } from './Press'
import { sectionBoards, sectionNews, sectionPage } from './sectionFeeds'
import { expressFeed, sideModules, storySummary, videosFeed } from './smallFeeds'

interface FeedRequest {
  path: string
  query: URLSearchParams
  origin: string
  now: Date
}

type Feed = (press: Press, parts: string[], request: FeedRequest) => unknown

/** Address patterns in the order in which they are tried; a feed that has nothing to say gives undefined. */
const feeds: [RegExp, Feed][] = [
  [/^\/servicios\/feeds\/home$/, homeFeed],
  [/^\/servicios\/feeds\/menu-secciones\/v2$/, ({ addresses }) => menuFeed(addresses.origin)],
  [/^\/servicios\/feeds\/articulo\/(\d+)$/, (press, [id]) => articleDetail(Number(id), press)],
  [
    /^\/servicios\/feeds\/articles\/category\/(.+)\/(\d+)$/,
    (press, [section = '', most]) => sectionNews(section, Number(most), press),
  ],
  [/^\/servicios\/feeds\/articles\/modules\/(.*)$/, (press, [section = '']) => sideModules(section, press)],
  [
    /^\/servicios\/feeds\/articles-by-date\/opinion$/,
    (press, _, { query }) => opinionByDate(query.get('date') ?? '', press),
  ],
  [/^\/servicios\/feeds\/category\/(.+?)\/?$/, categoryFeed],
  [/^\/servicios\/feeds\/kv-express\/(\d+)$/, (press, [count]) => expressFeed(Number(count), press)],
  [/^\/servicios\/feeds\/videos-verticales$/, videosFeed],
  [/^\/files\/feeds\/indicadores\.json$/, (_, __, { now }) => indicatorsFeed(now)],
  [/^\/summary\/articles\/(\d+)\.json$/, (press, [id]) => summary(press, id)],
  [
    /^\/summary-gen\/api\/ArticleSummary$/,
    (press, _, { query }) => summary(press, query.get('id')) && { status: 'ok' },
  ],
]

export function isFeedPath(path: string): boolean {
  return path.startsWith('/servicios/') || feeds.some(([pattern]) => pattern.test(path))
}

/** The feed's JSON value, or undefined when there is nothing at the address. */
export function answerFeed(content: Content, request: FeedRequest): unknown {
  for (const [pattern, feed] of feeds) {
    const match = pattern.exec(request.path)
    if (match) return feed(new Press(content, request.origin, request.now), match.slice(1), request)
  }
  return undefined
}

/** One address, three answers: the opinion week, a page of news when a page is asked for, else the section's boards. */
function categoryFeed(press: Press, [section = '']: string[], { query }: FeedRequest): unknown {
  const page = query.get('page')
  if (page !== null) return sectionPage(section, Math.max(1, Number(page) || 1), press)
  return section === 'opinion' ? opinionWeek(press) : sectionBoards(section, press)
}

function summary({ edition }: Press, id: string | null | undefined) {
  const story = edition.story(Number(id))
  return story && storySummary(story)
}
