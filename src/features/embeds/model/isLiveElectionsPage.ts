import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { isWebLink, parseLink } from '@/navigation/links/parseLink'

/** The page that articles show on the night of an election. */
export function isLiveElectionsPage(address: string, hosts: WebHosts): boolean {
  const link = parseLink(address)
  if (!link || !isWebLink(link) || !isOwnSiteHost(link, hosts)) return false
  return link.path.toLowerCase() === '/elecciones-envivo/articulo/index.html'
}
