import { withTimeLimit } from '@/core/network/client/withTimeLimit'
import { ApiException, requestFailure } from '@/core/network/failures/ApiException'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { isJsonObject, parseJsonLeniently, trimmedText } from '@/core/text/json'
import { seconds } from '@/core/time/durations'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'
import { logLogora } from './logLogora'
import { type DebateOfPage, extractLogoraResourceId, extractLogoraShortname } from './rules/debateOfPage'

const timeLimit = 8 * seconds

/** What the newspaper knows of a debate, and who may write in it. */
export class DebateAccess {
  constructor(
    private readonly session: Pick<ReaderSession, 'reader' | 'fetch'>,
    private readonly hosts: WebHosts,
  ) {}

  /** The article's own page may name its debate; nothing also where that can't be had. */
  async debateOfPage(articleId: number, articleUrl: string): Promise<DebateOfPage | undefined> {
    const link = parseLink(articleUrl)
    if (!link || !isWebLink(link)) return undefined
    const page = await textOf((signal) => fetch(articleUrl, { signal })).catch((error) =>
      logLogora(`remote config fetch failed error=${error}`),
    )
    if (!page) return undefined
    return {
      shortname: extractLogoraShortname(page),
      resourceId: extractLogoraResourceId(page, articleId),
    }
  }

  /**
   * The reader's pass for the debate; empty for guests. Only the newspaper itself is told who reads, and never in the
   * clear. Rejects when it can't be had.
   */
  async remoteAuthToken(commentsUrl: string): Promise<string> {
    const { reader } = this.session
    const link = parseLink(commentsUrl)
    if (!reader?.uid || !reader.email || !link || !isOwnSiteHost(link, this.hosts)) return ''
    const { origin } = new URL(commentsUrl)
    // A developer's newsroom has no certificate; the app's own requests go there too.
    if (link.scheme !== 'https' && origin !== this.hosts.origin) return ''
    const body = JSON.stringify({
      uid: reader.uid,
      email: reader.email,
      first_name: reader.firstName,
      last_name: reader.lastName,
    })
    const headers = { 'Content-Type': 'application/json' }
    const answer = await textOf((signal) =>
      this.session.fetch(
        `${origin}/logora/token`,
        { method: 'POST', headers, body, signal },
        { server: 'SITE_DOMAIN', token: 'area' },
      ),
    )
    return parseLogoraTokenResponse(answer)
  }
}

async function textOf(ask: (signal: AbortSignal) => Promise<Response>): Promise<string> {
  try {
    return await withTimeLimit(timeLimit, async (signal) => {
      const answer = await ask(signal)
      if (!answer.ok) throw ApiException.forStatus(answer.status)
      return answer.text()
    })
  } catch (error) {
    throw requestFailure(error)
  }
}

function parseLogoraTokenResponse(text: string): string {
  const answer = parseJsonLeniently(text)
  const fields = isJsonObject(answer) && isJsonObject(answer.data) ? answer.data : answer
  if (!isJsonObject(fields) || String(fields.success).toLowerCase() !== 'true') return ''
  return trimmedText(fields.token)
}
