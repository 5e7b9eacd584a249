import { useCallback } from 'react'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { openApp } from '@/features/web/browser/openApp'
import { isOwnSiteHost } from '@/features/web/rules/WebHosts'
import { useWeb } from '@/features/web/WebScope'
import { parseLink } from '@/navigation/links/parseLink'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { shareText } from '@/platform/share/shareText'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import type { LogoraThread } from './LogoraThread'
import { logLogora } from './logLogora'
import { type DebateWay, routeDebateLink } from './rules/routeDebateLink'

/** Opens what a link in the debate leads to. True when the debate itself may go there. */
export function useDebateLinks(thread: LogoraThread): (address: string, way: DebateWay) => boolean {
  const services = useWeb()
  const { hosts, session } = services
  const router = useRouter()
  const snackBars = useSnackBars()
  return useCallback(
    (address, way) => {
      const route = routeDebateLink(address, way, {
        hosts,
        config: thread.config,
        commentsUrl: thread.commentsUrl,
        isReady: thread.phase === 'ready',
        isSignedIn: session.isSignedIn,
      })
      logLogora(`${way} ${route.do} url=${address}`)
      if (route.do === 'signIn') void session.ensureSignedIn()
      if (route.do === 'openPage') {
        const link = parseLink(route.address)
        const url = link && isOwnSiteHost(link, hosts) ? appendWebviewFlag(route.address) : route.address
        router.push(locationOf('render-web-view', { url }), { origin: 'article_comments' })
      }
      if (route.do === 'openOutside')
        void openExternally(route.address, services).then((isOpen) => {
          if (!isOpen)
            snackBars.show('Tu dispositivo no tiene una aplicación para abrir este enlace', { isError: true })
        })
      return route.do === 'stay'
    },
    [thread, services, hosts, session, router, snackBars],
  )
}

/** A letter that no mail app takes can still be shared as text. */
async function openExternally(address: string, services: Parameters<typeof openApp>[1]): Promise<boolean> {
  if (await openApp(address, services)) return true
  const link = parseLink(address)
  if (link?.scheme !== 'mailto') return false
  const subject = link.query.get('subject')?.trim() || undefined
  const text = link.query.get('body')?.trim() || address
  return (await shareText(text, { subject })) !== 'unavailable'
}
