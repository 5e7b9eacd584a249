import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { isOpinionSectionUrl } from '@/navigation/links/ownSite'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { useMenu } from '../MenuScope'
import type { MenuItem } from '../model/MenuItem'
import { openSubsection } from '../sectionLinks'

/** Opens an entry of the sections menu: its own screen, a page of the site, or the section's news. */
export function useOpenMenuSection() {
  const { analytics, site, webPageOf, openLink } = useMenu()
  const router = useRouter()
  return (item: MenuItem) => {
    analytics.logMenuEvent(item.title, 'Secciones APP')
    const alias = item.alias.trim()
    if (alias === 'opinion') return router.pushNamed('opinion-view')
    if (alias === 'zona-usuario/version-impresa') return router.pushNamed('print-version')
    const webPage = webPageOf(item)
    if (webPage) {
      const backPolicy = isOpinionSectionUrl(webPage, site) ? 'home' : undefined
      return router.push(locationOf('render-web-view', { url: webPage }), { title: item.title, backPolicy })
    }
    if (/^https?:/i.test(alias)) return openLink(alias)
    if (item.isSection && !item.isExternal) return openSubsection(item, router)
    const page = appendWebviewFlag(`${site.origin}/${alias.replace(/^\//, '')}`)
    router.push(locationOf('render-web-view', { url: page }), item.title)
  }
}
