import { answerFeed, isFeedPath } from '../feeds/answerFeed'
import type { Content } from '../feeds/Edition'
import { type Answer, send, sendJson } from './answer'
import type { Desk, Exchange } from './Exchange'

const hour = 3_600_000
const mostKept = 2000

/** An edition is dated from the full hour, so until the next one each feed has to be written only once. */
export function feedDesk(content: Content, clock: () => Date): Desk {
  let printed = new Map<string, Answer>()
  let printedFor = 0

  return (exchange) => {
    const { path, query, origin, method } = exchange
    if (!isFeedPath(path) || (method !== 'GET' && method !== 'HEAD')) return false

    const now = clock()
    const edition = Math.floor(now.getTime() / hour)
    if (edition !== printedFor || printed.size >= mostKept) {
      printed = new Map()
      printedFor = edition
    }
    const key = keyOf(exchange)
    let answer = printed.get(key)
    if (!answer) {
      const feed = answerFeed(content, { path, query, origin, now })
      if (feed === undefined) return sendJson(exchange, { error: 'Recurso no encontrado.' }, { status: 404 })
      answer = {
        type: 'application/json; charset=utf-8',
        body: Buffer.from(JSON.stringify(feed)),
        compressed: {},
      }
      printed.set(key, answer)
    }
    return send(exchange, answer)
  }
}

/** The app adds the time to some addresses; only these parameters change what a feed says. */
function keyOf({ origin, path, query }: Exchange): string {
  return JSON.stringify([origin, path, query.get('page'), query.get('date'), query.get('id')])
}
