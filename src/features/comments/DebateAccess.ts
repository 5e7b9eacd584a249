import { timeLimitSignal } from '@/core/network/client/timeLimitSignal'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { isJsonObject, parseJsonLeniently, trimmedText } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { logLogora } from './logLogora'
import { type DebateOfPage, extractLogoraResourceId, extractLogoraShortname } from './rules/debateOfPage'

const timeLimit = 8 * seconds

/** What the newspaper knows of a debate, and who may write in it. Whatever fails is answered by nothing. */
export class DebateAccess {
  constructor(
    private readonly session: Pick<ReaderSession, 'reader' | 'fetch'>,
    private readonly hosts: WebHosts,
  ) {}

  /** The article's own page may name its debate. */
  async debateOfPage(articleId: number, articleUrl: string): Promise<DebateOfPage | undefined> {
    const link = parseLink(articleUrl)
    if (!link || !isWebLink(link)) return undefined
    const page = await textOf('remote config', (signal) => fetch(articleUrl, { signal }))
    if (page === '') return undefined
    return {
      shortname: extractLogoraShortname(page),
      resourceId: extractLogoraResourceId(page, articleId),
    }
  }

  /** The reader's pass for the debate. Only the newspaper itself is told who reads, and never in the clear. */
  async remoteAuthToken(commentsUrl: string): Promise<string | undefined> {
    const { reader } = this.session
    const link = parseLink(commentsUrl)
    if (!reader?.uid || !reader.email || !link || !isOwnSiteHost(link, this.hosts)) return undefined
    const { origin } = new URL(commentsUrl)
    // A developer's newsroom has no certificate; the app's own requests go there too.
    if (link.scheme !== 'https' && origin !== this.hosts.origin) return undefined
    const body = JSON.stringify({
      uid: reader.uid,
      email: reader.email,
      first_name: reader.firstName,
      last_name: reader.lastName,
    })
    const headers = { 'Content-Type': 'application/json' }
    const answer = await textOf('remote auth', (signal) =>
      this.session.fetch(`${origin}/logora/token`, { method: 'POST', headers, body, signal }),
    )
    return parseLogoraTokenResponse(answer)
  }
}

async function textOf(what: string, ask: (signal: AbortSignal) => Promise<Response>): Promise<string> {
  const limit = timeLimitSignal(timeLimit)
  try {
    const answer = await ask(limit.signal)
    return answer.ok ? await answer.text() : ''
  } catch (error) {
    logLogora(`${what} fetch failed error=${error}`)
    return ''
  } finally {
    limit.end()
  }
}

function parseLogoraTokenResponse(text: string): string | undefined {
  const answer = parseJsonLeniently(text)
  const fields = isJsonObject(answer) && isJsonObject(answer.data) ? answer.data : answer
  if (!isJsonObject(fields) || String(fields.success).toLowerCase() !== 'true') return undefined
  return trimmedText(fields.token) || undefined
}
