import { afterAll, beforeAll, expect, test } from 'vitest'
import type { JsonMap } from '@/core/text/json'
import { readEach } from '@/core/text/readEach'
import { boardFromJson } from '@/features/boards/model/boardFromJson'
import { expressNewsItemFromJson } from '@/features/express/data/ExpressNewsItem'
import { indicatorsFromJson } from '@/features/indicators/IndicatorsFeed'
import { menuFromJson } from '@/features/menu/model/menuFromJson'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import { hasContent } from '@/features/news/detail/hasContent'
import { articleFromJson } from '@/features/news/model/articleFromJson'
import { opinionDataFromJson } from '@/features/opinion/data/opinionFromJson'
import { videosFromFeed } from '@/features/video/feed/videosFromFeed'
import { startNewsroom } from '../startNewsroom'
import { untidy } from './untidy'

let newsroom: Awaited<ReturnType<typeof startNewsroom>>
beforeAll(async () => {
  newsroom = await startNewsroom({ port: 0, app: 'no-such-folder' })
})
afterAll(() => newsroom.close())

/** What readers get of a feed, each thing by its name. */
test.each<[string, (json: unknown) => unknown[]]>([
  [
    'servicios/feeds/home',
    (json) =>
      readEach((json as JsonMap).data, boardFromJson).flatMap(({ articles }) =>
        articles.map(({ title }) => title),
      ),
  ],
  [
    'servicios/feeds/articulo/3599999',
    (json) => articleDetailFromJson((json as JsonMap).data).blocks.filter(hasContent),
  ],
  ['servicios/feeds/articles/category/economia/100', (json) => readEach(json, articleFromJson)],
  [
    'servicios/feeds/category/opinion',
    (json) => opinionDataFromJson(json).days.flatMap(({ articles }) => articles),
  ],
  ['servicios/feeds/kv-express/10', (json) => readEach(json, expressNewsItemFromJson)],
  ['servicios/feeds/videos-verticales', videosFromFeed],
  ['servicios/feeds/menu-secciones/v2', menuFromJson],
  ['files/feeds/indicadores.json', indicatorsFromJson],
])('an untidy %s keeps what is sound', async (path, read) => {
  const body = Buffer.from(await (await fetch(`${newsroom.origin}/${path}`)).arrayBuffer())
  const countIn = (text: Buffer) => read(JSON.parse(text.toString())).length
  // Another length of the address begins with another kind of damage.
  const left = Array.from({ length: 24 }, (_, length) => countIn(untidy(body, 'a'.repeat(length))))
  expect(Math.min(...left)).toBeGreaterThan((countIn(body) * 2) / 3)
  expect(new Set(left).size).toBeGreaterThan(1)
})
