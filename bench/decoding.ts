import './productionBuild'

import type { JsonMap } from '@/core/text/json'
import { boardFromJson } from '@/features/boards/model/boardFromJson'
import { articleDetailFromJson } from '@/features/news/detail/articleDetailFromJson'
import { startNewsroom } from '../backend/server/startNewsroom'

const rounds = 400

/** How long the app takes to read a feed, text and records together, beside `JSON.parse` of the same text. */
export async function measureDecoding() {
  const newsroom = await startNewsroom({ port: 0 })
  try {
    const text = async (path: string) => (await fetch(`${newsroom.origin}/servicios/feeds/${path}`)).text()
    const article = await text('articulo/3599999')
    const home = await text('home')
    return {
      article: ratio(article, ({ data }) => articleDetailFromJson(data)),
      home: ratio(home, ({ data }) => data.map(boardFromJson)),
    }
  } finally {
    await newsroom.close()
  }
}

function ratio(text: string, decode: (json: { data: JsonMap[] }) => unknown): number {
  const parse = best(() => JSON.parse(text))
  const read = best(() => decode(JSON.parse(text)))
  return read / parse
}

/** The quickest of many: what the machine does besides must not count. */
function best(work: () => unknown): number {
  let quickest = Number.POSITIVE_INFINITY
  for (let round = 0; round < rounds; round++) {
    const startedAt = performance.now()
    work()
    quickest = Math.min(quickest, performance.now() - startedAt)
  }
  return quickest
}
