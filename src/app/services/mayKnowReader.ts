import type { Environment } from '@/core/config/environment'
import type { ReaderCredential } from '@/core/session/ReaderCredential'
import { isOrIsBelow, type OwnSite, ownHostOf } from '@/navigation/links/ownSite'
import { parseLink } from '@/navigation/links/parseLink'

/**
 * A reader's token goes to the very server that it is meant for, and never over an open line but to the newsroom at hand.
 * "SITE_DOMAIN" is whichever server of the site has published an article: only its own address tells.
 */
export function mayKnowReader(
  address: string,
  server: ReaderCredential['server'],
  { environment, site }: { environment: Pick<Environment, 'get'>; site: OwnSite },
): boolean {
  const { origin, protocol } = new URL(address)
  if (protocol !== 'https:' && origin !== site.origin) return false
  if (server === 'SITE_DOMAIN') {
    const link = parseLink(address)
    return link !== undefined && isOrIsBelow(ownHostOf(link, site), site.siteDomain)
  }
  const setting = environment.get(server)
  return setting !== undefined && origin === new URL(setting).origin
}
