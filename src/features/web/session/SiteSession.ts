import { within } from '@/core/async/within'
import { log } from '@/core/diagnostics/log'
import type { ReaderSession } from '@/core/session/ReaderSession'
import { days, minutes, seconds } from '@/core/time/durations'
import { localIsoText } from '@/core/time/localIsoText'
import { parseLink } from '@/navigation/links/parseLink'
import type { SiteCookies } from '@/platform/siteCookies/SiteCookies'
import { hasSiteSession, isSessionServer, type WebHosts } from '../rules/WebHosts'

interface SiteSessionNeeds {
  cookies: SiteCookies
  hosts: WebHosts
  session: Pick<ReaderSession, 'isSignedIn' | 'reader' | 'siteSession' | 'onChange'>
  /** The cookie by which the site knows the reader, and for which address it is. */
  cookie: { name: string; address: string; domain?: string }
  /** Asks the account for a new session on the site. False: none came. */
  renew: () => Promise<boolean>
  now?: () => number
}

/** What the site writes about the reader that it knows. */
const readerCookies = [
  'userName',
  'userFirstName',
  'userId',
  'userStatus',
  'userEmail',
  'userProfile',
  'userData',
]

const consentLasts = 90 * days
const renewAfter = 10 * minutes
/** So long a page waits for its reader's session. */
const patience = 4 * seconds

/**
 * Who reads, for the newspaper's own pages inside the app: they open signed in, without asking about cookies, and never
 * with the name of somebody who read here before. Nothing in here fails: a page can always be opened.
 */
export class SiteSession {
  /** Grows with each change that readers make to their account on the site: pages from before may be out of date. */
  accountChanges = 0
  private renewedAt = Number.NEGATIVE_INFINITY
  private renewal = Promise.resolve()
  /** The reader whose traces in the pages' own storage have been looked for. */
  private checkedReader: string | undefined
  private readonly now: () => number

  constructor(private readonly needs: SiteSessionNeeds) {
    this.now = needs.now ?? Date.now
    needs.session.onChange(() => {
      this.renewedAt = Number.NEGATIVE_INFINITY
      this.checkedReader = undefined
      if (!needs.session.isSignedIn) void this.forgetReader()
    })
  }

  /** Before the first page of a view is asked for. */
  async prepare(address: string): Promise<void> {
    const link = parseLink(address)
    const { cookies, hosts, session } = this.needs
    if (!link?.host) return log.debug(`Error: No se pudo obtener el host de la URL: ${address}`)
    await this.setGdprCookiesForHost(address)
    // The way there may begin with the site's front page, or end there: addresses without "www." lead on to those with it.
    if (!address.startsWith(hosts.origin)) await this.setGdprCookiesForHost(hosts.origin)
    // In browsers the newsroom gives its pages the session itself.
    if (cookies.isShared || !session.isSignedIn) return
    if (hasSiteSession(link, hosts) || isSessionServer(link, hosts)) await this.renewSession()
    await this.setSessionCookie()
  }

  /** Whether a page takes the reader for somebody else. It is asked once for each reader. */
  isOtherReader(names: readonly string[], id = ''): boolean {
    const { cookies, session } = this.needs
    const reader = session.reader?.email ?? ''
    if (cookies.isShared || this.checkedReader === reader) return false
    this.checkedReader = reader
    return this.isSomebodyElse(names, id)
  }

  /** Few people's addresses are like their names: the number counts. */
  private isSomebodyElse(names: readonly string[], id: string): boolean {
    const { uid = '', email = '' } = this.needs.session.reader ?? {}
    if (id && uid) return id !== uid
    return names.length > 0 && !names.some((name) => isSamePerson(name, email))
  }

  /** A signed-in reader whom the site has not greeted yet. */
  async isNewToSite(): Promise<boolean> {
    const { cookies, hosts, session } = this.needs
    if (cookies.isShared || !session.isSignedIn || session.siteSession === '') return false
    return !(await cookies.read(hosts.origin)).some(({ name, value }) => name === 'userId' && value !== '')
  }

  /** Whatever page has let somebody in by itself, a debate or a shop, would let in the next one. */
  async forgetAll(): Promise<void> {
    const { cookies, hosts } = this.needs
    this.checkedReader = undefined
    if (cookies.isShared) return
    await cookies.removeAll()
    await this.setGdprCookiesForHost(hosts.origin)
  }

  async forgetReader(): Promise<void> {
    const { cookies, cookie } = this.needs
    if (!cookies.isShared) await cookies.remove(cookie.address, cookie.name)
    await this.forgetOther()
  }

  /** What the site has written about somebody else. The session is that of whoever is signed in now. */
  async forgetOther(): Promise<void> {
    const { cookies, hosts } = this.needs
    if (cookies.isShared) return
    for (const origin of [hosts.origin, `https://${hosts.printedEditionHost}`])
      for (const name of readerCookies) await cookies.remove(origin, name)
  }

  /** The reader has said in the app what the site may keep. */
  private async setGdprCookiesForHost(address: string) {
    const expires = new Date(this.now() + consentLasts)
    // The site reads it as the reader's own time.
    const info = JSON.stringify({ accepted: true, expiration: localIsoText(expires.getTime()) })
    await this.needs.cookies.set(address, { name: 'cookies-info', value: info, expires })
    await this.needs.cookies.set(address, { name: 'kovarelo-gdpr', value: 'denied', expires })
  }

  /**
   * What takes longer goes on by itself; the account knows whose answer it is. Whoever signs in with several pages open has
   * all of them wait for the same.
   */
  private renewSession(): Promise<void> {
    if (this.now() - this.renewedAt < renewAfter) return this.renewal
    this.renewedAt = this.now()
    const renewal = this.needs.renew().then((isThere) => {
      // The next page tries again.
      if (!isThere) this.renewedAt = Number.NEGATIVE_INFINITY
    })
    const note = (isInTime: boolean) => {
      if (!isInTime) log.debug('The session on the site could not be renewed in time')
    }
    this.renewal = within(patience, renewal).then(note, () => note(false))
    return this.renewal
  }

  private async setSessionCookie() {
    const { cookies, cookie, hosts, session } = this.needs
    if (!session.isSignedIn || session.siteSession === '') return
    const { name, address, domain } = cookie
    await cookies.set(address, { name, value: session.siteSession, domain, isHidden: true })
    const known = await cookies.read(hosts.origin)
    const lastNamed = (wanted: string) => known.filter((each) => each.name === wanted).at(-1)?.value ?? ''
    const names = [lastNamed('userName'), lastNamed('userFirstName')].filter(Boolean)
    if (this.isSomebodyElse(names, lastNamed('userId'))) await this.forgetOther()
  }
}

/** "Ana.Gil@correo.example" is "anagil": names and addresses of a reader have that in common. */
function normalizeIdentityKey(text: string): string {
  return text
    .split('@')[0]!
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '')
}

function isSamePerson(name: string, email: string): boolean {
  const [known, expected] = [normalizeIdentityKey(name), normalizeIdentityKey(email)]
  return expected !== '' && known !== '' && (known.includes(expected) || expected.includes(known))
}
