import { z } from 'zod'
import { articleDetail } from '../../edition/articleDetail'
import { homeFeed } from '../../edition/homeFeed'
import { menuEntry, menuFeed } from '../../edition/menu'
import type { Press } from '../../edition/Press'
import { storySummary } from '../../edition/storySummary'
import type { Service } from '../../server/Newsroom'
import { Print } from '../../server/Print'
import { pressFor } from '../../server/pressFor'
import { Refusal, UnknownAddress } from '../../server/Refusal'
import { originOf, readInput, strangersOrigin } from '../../server/Server'
import { Shelf } from '../../server/Shelf'
import { indicatorsFeed } from './indicatorsFeed'
import { opinionByDate, opinionWeek } from './opinionFeeds'
import { sectionBoards, sectionNews, sectionPage } from './sectionFeeds'
import { expressFeed, sideModules, videosFeed } from './smallFeeds'

const hour = 3_600_000
const shelfBytes = 32 * 1024 * 1024

const count = z.coerce
  .number()
  .int()
  .transform((wanted) => Math.min(wanted, 100))
const story = z.object({ id: z.coerce.number().int() })
/** A section has slashes of its own, so it stands where an address may go on as it likes. */
const section = z.object({ '*': z.string() }).transform(({ '*': section }) => ({ section }))
/** What stands beside an article of an unknown section is the same for all of them. */
const knownSection = section.transform(({ section }) => ({
  section: menuEntry(section) ? section : 'ultimas-noticias',
}))
const sectionAndCount = section.transform(({ section: path }) => {
  const cut = path.lastIndexOf('/')
  return { section: path.slice(0, cut), most: count.catch(0).parse(path.slice(cut + 1)) }
})
const sectionAndPage = z
  .object({ '*': z.string(), page: z.coerce.number().int().min(1).catch(1).optional() })
  .transform(({ '*': section, page }) => ({ section, page }))

/**
 * For what every reader asks for at each start. Caches on the way may answer in the newsroom's place, with nothing older
 * than a minute.
 */
const forAll = 'public, max-age=30, stale-while-revalidate=30'

/** Content as the JSON that the app reads. */
export const feeds: Service = async (server, newsroom) => {
  const { clock, remoteConfig } = newsroom
  let printed = new Shelf<Print>(shelfBytes)
  let printedFor = 0

  /** `asked` names all that changes what the feed says; whatever else stands in an address doesn't matter. */
  function feed<Asked extends object>(
    path: string,
    asked: z.ZodType<Asked>,
    write: (press: Press, asked: Asked, now: Date) => unknown,
    caching?: string,
  ): void {
    server.get(path, async (request, reply) => {
      const now = clock()
      const edition = Math.floor(now.getTime() / hour)
      // An edition is dated from the full hour, so until the next one each feed has to be written only once.
      if (edition !== printedFor) {
        printed = new Shelf(shelfBytes)
        printedFor = edition
      }
      const origin = originOf(request)
      const wanted = readInput(asked, { ...(request.params as object), ...(request.query as object) })
      const key = JSON.stringify([origin, path, wanted])
      let print = printed.get(key)
      if (!print) {
        const value = write(pressFor(request, newsroom, now), wanted, now)
        if (value === undefined) throw new Refusal(404, 'Recurso no encontrado.')
        print = new Print(JSON.stringify(value), 'application/json; charset=utf-8')
        // Anybody can make up sections without end.
        const isKnown = !('section' in wanted) || menuEntry(String(wanted.section)) !== undefined
        if (isKnown) printed.put(key, print, print.bytes.length)
      }
      if (caching) reply.header('Cache-Control', caching)
      return print.send(request, reply)
    })
  }
  const nothing = z.object({})

  feed('/servicios/feeds/home', nothing, homeFeed, forAll)
  feed('/servicios/feeds/menu-secciones/v2', nothing, ({ addresses }) => menuFeed(addresses.origin), forAll)
  feed('/servicios/feeds/articulo/:id', story, (press, { id }) => articleDetail(id, press))
  feed('/servicios/feeds/articles/category/*', sectionAndCount, (press, { section, most }) =>
    sectionNews(section, most, press),
  )
  feed('/servicios/feeds/articles/modules/*', knownSection, (press, { section }) =>
    sideModules(section, press),
  )
  feed(
    '/servicios/feeds/articles-by-date/opinion',
    z.object({ date: z.string().max(10).default('') }),
    (press, { date }) => opinionByDate(date, press),
  )
  // One address, three answers: the opinion week, a page of news when a page is asked for, else the section's boards.
  feed('/servicios/feeds/category/*', sectionAndPage, (press, { section, page }) => {
    if (page !== undefined) return sectionPage(section, page, press)
    return section === 'opinion' ? opinionWeek(press) : sectionBoards(section, press)
  })
  feed(
    '/servicios/feeds/kv-express/:count',
    z.object({ count }),
    (press, { count }) => expressFeed(count, press),
    forAll,
  )
  feed('/servicios/feeds/videos-verticales', nothing, videosFeed)
  feed('/files/feeds/indicadores.json', nothing, (_, __, now) => indicatorsFeed(now), forAll)
  feed('/summary/articles/:id.json', story, ({ edition }, { id }) => {
    const found = edition.story(id)
    return found && storySummary(found)
  })
  feed(
    '/summary-gen/api/ArticleSummary',
    story,
    ({ edition }, { id }) => edition.story(id) && { status: 'ok' },
  )
  server.get('/servicios/*', async () => {
    throw new UnknownAddress()
  })
  server.get('/remote-config.json', async (request, reply) => {
    const outside = strangersOrigin(request, newsroom)
    const text = JSON.stringify(remoteConfig.values())
      .replaceAll('{newsroom}', originOf(request))
      .replaceAll('{outside}', outside)
      .replaceAll('{outsideHost}', new URL(outside).hostname)
    return reply.type('application/json; charset=utf-8').header('Cache-Control', forAll).send(text)
  })
}
