import type { Content } from '../../feeds/Edition'
import { storySummary } from '../../feeds/smallFeeds'
import { sendJson } from '../answer'
import type { Desk } from '../Exchange'
import { sendMedia } from '../sendMedia'
import { Speaker } from './Speaker'
import { spokenText } from './spokenText'

/** "/audios/3500012.wav" reads the story, "/summaryandheadlines/3500012/summary_3500012.mp3" its summary. */
const address = /^\/(?:audios\/(\d+)\.wav|summaryandheadlines\/(\d+)\/summary_\2\.mp3)$/

export function audioDesk(content: Content, cacheFolder: string): Desk {
  const speaker = new Speaker(cacheFolder)
  return async (exchange) => {
    const match = address.exec(exchange.path)
    if (!match) return false
    const [, whole, summary] = match
    const story = content.stories.find(({ id }) => id === Number(whole ?? summary))
    if (!story || (whole && !story.audio))
      return sendJson(exchange, { error: 'Este artículo no tiene audio.' }, { status: 404 })
    if (exchange.method === 'HEAD') {
      // Who only wants to know whether there is a recording needn't wait for it to be made.
      exchange.response
        .writeHead(exchange.fault?.status ?? 200, { 'Content-Type': 'audio/wav', 'Accept-Ranges': 'bytes' })
        .end()
      return true
    }
    const text = summary ? storySummary(story).Summary : spokenText(story)
    return sendMedia(exchange, 'audio/wav', await speaker.say(text), `"${story.id}-${text.length}"`)
  }
}
