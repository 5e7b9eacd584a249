import { afterAll, beforeAll, describe, expect, test } from 'vitest'
import { specialIds } from '../../content/specials'
import type { ArticleItem } from '../../edition/articleItem'
import type { Board } from '../../edition/Board'
import { menu } from '../../edition/menu'
import { type RunningNewsroom, startNewsroom } from '../../server/startNewsroom'

let newsroom: RunningNewsroom
const now = new Date('2026-03-08T15:30:00Z')

const ask = (path: string) => fetch(`${newsroom.origin}${path}`)
async function read<Answer>(path: string): Promise<Answer> {
  const answer = await ask(path)
  expect(answer.status, path).toBe(200)
  return (await answer.json()) as Answer
}
const feed = <Answer>(path: string) => read<Answer>(`/servicios/feeds/${path}`)

beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0, clock: () => now })
})
afterAll(() => newsroom.close())

const sections = menu
  .flatMap((each) => [each, ...each.options])
  .filter(({ type, alias }) => type === 'section' && alias)
/** Places in the menu that open a page of the site. */
const withoutNews = /^(zona-usuario\/|horoscopo$)/

/** What the app's strictest reader of a list asks of an article. */
function expectArticle(item: ArticleItem): void {
  expect(item).toMatchObject({
    id: expect.any(Number),
    title: expect.stringMatching(/\S/),
    url: expect.stringContaining(newsroom.origin),
    type: expect.any(String),
    timestamp: expect.any(Number),
  })
  expect(item.image_app).not.toBe('')
  for (const author of (item.authors ?? []) as object[]) {
    expect(Object.values(author).every((value) => typeof value === 'string')).toBe(true)
  }
}

function expectNoRepeats(items: ArticleItem[], place: string): void {
  const ids = items.map(({ id }) => id)
  expect(ids.length, place).toBe(new Set(ids).size)
}

const unwrapped = (item: object) => ('editorial' in item ? item.editorial : item) as ArticleItem

describe('the front page', () => {
  const identifiers =
    'friso-urgente emergencia1 emergencia2 opening1 opening2 apertura-panorama panorama agenda-dia articulo-destacado-home opinion ciudades tu-interes deportes economia gente category tendencias lo-mas-leido prensa-aliada podcast especiales videos caricaturas v-ozadi foros comercial juegos-mentales free-html user-services elecciones-2026 countdown'

  test('has a board of every kind, each filled, none with the same story twice', async () => {
    const { data } = await feed<{ data: Board[] }>('home?2026-03-08T10:15:30.123')
    expect(new Set(data.map(({ board }) => board))).toEqual(new Set(identifiers.split(' ')))
    for (const { board, content } of data) {
      if (board !== 'countdown') expect(content.length, board).toBeGreaterThan(0)
      // Without both keys the app takes an entry for a mere container.
      for (const item of content.map(unwrapped))
        expect(Object.keys(item), board).toEqual(expect.arrayContaining(['url', 'title']))
      expectNoRepeats(content.map(unwrapped), board)
    }
  })

  test('has more on the subject under its lead stories', async () => {
    const { data } = await feed<{ data: Board[] }>('home')
    for (const opening of data.filter(({ board }) => board.startsWith('opening'))) {
      const [lead] = opening.content as ArticleItem[]
      expect(lead?.related_links).toHaveLength(2)
    }
  })

  test('is of today', async () => {
    const { data } = await feed<{ data: Board[] }>('home')
    const opening = data.find(({ board }) => board === 'opening1')?.content as ArticleItem[]
    for (const item of opening) {
      expectArticle(item)
      const age = now.getTime() / 1000 - Number(item.timestamp)
      expect(age).toBeGreaterThan(0)
      expect(age).toBeLessThan(36 * 3600)
    }
  })
})

describe('sections', () => {
  test('have news, whatever the menu leads to', async () => {
    for (const { alias } of sections.filter((each) => !withoutNews.test(each.alias))) {
      const news = await feed<ArticleItem[]>(`articles/category/${alias}/100`)
      expect(news.length, alias).toBeGreaterThan(0)
      for (const item of news) expectArticle(item)
      expectNoRepeats(news, alias)
    }
  })

  test('go on page by page, without repeats, until they end', async () => {
    const all: ArticleItem[] = []
    for (let page = 1; ; page += 1) {
      const answer = await ask(`/servicios/feeds/category/economia/empresas?page=${page}`)
      if (answer.status === 404) break
      const news = (await answer.json()) as ArticleItem[]
      expect(news.length).toBeLessThanOrEqual(10)
      all.push(...news)
    }
    expect(all.length).toBeGreaterThan(10)
    expectNoRepeats(all, 'economia/empresas')
  })

  test('have a front of their own, whose first board is named', async () => {
    const { data } = await feed<{ data: Board[] }>('category/economia')
    expect(data[0]).toMatchObject({ board: 'opening1', name: 'Economía' })
    expectNoRepeats(
      data.flatMap(({ content }) => content as ArticleItem[]),
      'economia',
    )
  })

  test.each(['economia', 'mundo', 'politica/elecciones-colombia-2026'])(
    'tell no story of %s twice: the list goes on where the boards end',
    async (section) => {
      const { data } = await feed<{ data: Board[] }>(`category/${section}`)
      const list = await feed<ArticleItem[]>(`articles/category/${section}/100`)
      expect(list.length).toBeGreaterThan(5)
      expectNoRepeats([...data.flatMap(({ content }) => content as ArticleItem[]), ...list], section)
    },
  )

  test('of travel come as boards on every page', async () => {
    const [page] = await feed<Board[]>('category/vida/viajar-nacionales?page=1')
    expect(page?.content.length).toBeGreaterThan(0)
    const { data } = await feed<{ data: Board[] }>('category/vida/viajar')
    expect(data.map(({ name }) => name)).toEqual(
      expect.arrayContaining(['VIAJAR', 'Destinos nacionales', 'Destinos internacionales', 'Más noticias']),
    )
  })
})

describe('opinion', () => {
  test('fills each day of the week, Monday first', async () => {
    const [week, cartoons] =
      await feed<[{ content: Record<string, { name: string; articles: ArticleItem[] }> }, Board]>(
        'category/opinion',
      )
    const days = Object.values(week.content)
    expect(days.map(({ name }) => name)).toEqual([
      'Lunes',
      'Martes',
      'Miércoles',
      'Jueves',
      'Viernes',
      'Sábado',
      'Domingo',
    ])
    for (const { name, articles } of days) expect(articles.length, name).toBeGreaterThan(0)
    expect(cartoons).toMatchObject({ board: 'caricaturas' })
  })

  test('gives the columns of one date, written with or without zeros', async () => {
    const columns = await feed<ArticleItem[]>('articles-by-date/opinion?date=2026-03-07')
    expect(columns.length).toBeGreaterThan(0)
    expect(await feed('articles-by-date/opinion?date=2026-3-7')).toEqual(columns)
    expect(await feed('articles-by-date/opinion?date=2020-01-01')).toEqual([])
  })
})

interface Detail {
  id: number
  url: string
  content: { type: string; content: unknown }[]
}

describe('articles', () => {
  test('open from every list that names them, and every picture on them is there', async () => {
    const lists = [
      await feed<object>('home'),
      await feed<object>('category/opinion'),
      await feed<object>('kv-express/10'),
      await feed<object>('articles/modules/economia'),
      await feed<object>('articles/category/ultimas-noticias/100'),
    ]
    const text = JSON.stringify(lists)
    const ids = new Set([...text.matchAll(/-(35\d{5})"/g)].map(([, id]) => id))
    expect(ids.size).toBeGreaterThan(100)

    const pages = await Promise.all([...ids].map((id) => feed<{ data: Detail }>(`articulo/${id}`)))
    for (const { data } of pages) expect(data.url === '' || data.url.endsWith(`-${data.id}`)).toBe(true)

    const addresses = `${text}${JSON.stringify(pages)}`.matchAll(
      /"(http[^"]*\/uploads\/[^"]*)\.(?:jpg|png|svg)"/g,
    )
    const pictures = new Set([...addresses].map(([, address = '']) => address))
    // As drawings they come at once; as photographs they would take minutes.
    for (const picture of pictures) expect((await fetch(`${picture}.svg`)).status, picture).toBe(200)
  }, 60_000)

  test('one has a block of every kind', async () => {
    const { data } = await feed<{ data: Detail }>(`articulo/${specialIds.everyBlock}`)
    const kinds =
      'title subtitle subtitle-h2 extra-subtitle text description paragraph trust_tag main_image image vertical_image carousel phrase twitter facebook instagram tiktok spotify youtube video audio glossary commercial related_links related_article video_carousel mam file corrections methods references html scribd iframe'
    const found = new Set(data.content.map(({ type }) => type))
    expect(kinds.split(' ').filter((kind) => !found.has(kind))).toEqual([])
    expect(data.content.every(({ content }) => content !== undefined && content !== null)).toBe(true)
  })

  test('one has no address, and an unknown one is not there', async () => {
    const { data } = await feed<{ data: Detail }>(`articulo/${specialIds.withoutAddress}`)
    expect(data.url).toBe('')
    expect((await ask('/servicios/feeds/articulo/99')).status).toBe(404)
  })
})

test('indicators are whole and in the form that their reader takes', async () => {
  const { quote } = await read<{ quote: { Status: string; ItemDetails: object }[] }>(
    '/files/feeds/indicadores.json',
  )
  expect(quote.length).toBeGreaterThanOrEqual(6)
  for (const { Status, ItemDetails } of quote) {
    expect(Status).toBe('OK')
    expect(Object.keys(ItemDetails)).toEqual(['lastprice', 'changepercent', 'netchangevalue'])
  }
})
