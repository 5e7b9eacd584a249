import { type RefObject, useMemo, useRef } from 'react'
import { appendWebviewFlag } from '@/core/text/webviewFlag'
import { seconds } from '@/core/time/durations'
import { openApp } from '@/features/web/browser/openApp'
import { isOwnSiteHost } from '@/features/web/rules/WebHosts'
import { useWeb } from '@/features/web/WebScope'
import { parseLink } from '@/navigation/links/parseLink'
import { locationOf } from '@/navigation/location'
import { useRouter } from '@/navigation/RouterScope'
import { shareText } from '@/platform/share/shareText'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import type { PageRequest, WebPageControls } from '@/ui/webPage/WebPageProps'
import type { LogoraThread } from './LogoraThread'
import { logLogora } from './logLogora'
import { type DebateWay, routeDebateLink } from './rules/routeDebateLink'

/** A window that the reader has opened may learn this much later where it leads. */
export const windowCounts = 12 * seconds

/** Opens what a link in the debate leads to, if the reader has chosen it: the debate's own script leads nobody away. */
export function useDebateLinks(thread: LogoraThread, view: RefObject<WebPageControls | null>) {
  const services = useWeb()
  const { hosts, session } = services
  const router = useRouter()
  const snackBars = useSnackBars()
  const windowOpenedAt = useRef(Number.NEGATIVE_INFINITY)
  return useMemo(() => {
    const isAtTap = () => view.current?.isAtTap() === true
    /** True when the debate itself may go there. */
    const open = (address: string, way: DebateWay, isWanted: boolean): boolean => {
      const route = routeDebateLink(address, way, {
        hosts,
        config: thread.config,
        commentsUrl: thread.commentsUrl,
        isReady: thread.phase === 'ready',
      })
      logLogora(`${way} ${isWanted ? route.do : 'unwanted'} url=${address}`)
      if (route.do === 'stay' || !isWanted) return route.do === 'stay'
      if (route.do === 'signIn') void (session.isSignedIn ? admit() : session.ensureSignedIn())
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
      return false
    }
    const admit = async () => {
      await thread.admitReader()
      // Neither for whoever has left the article meanwhile.
      const { value, failure } = thread.pass
      if (value === '' || failure !== undefined)
        snackBars.show('Todavía no puedes comentar. Inténtalo de nuevo en un momento.', { isError: true })
    }
    return {
      mayOpen: (address: string, { isNewWindow }: PageRequest) =>
        // Phones open no window that nobody has asked for. Of links they say only that there was one.
        open(address, isNewWindow ? 'link' : 'page', isNewWindow || isAtTap()),
      handlers: {
        /** The debate opens a window, and will say later where it leads. */
        CommentsInlinePopupCandidate() {
          if (isAtTap()) windowOpenedAt.current = Date.now()
        },
        CommentsInlineDirectNavigation(request: { url?: unknown }) {
          const url = String(request?.url ?? '').trim()
          const isForWindow = Date.now() - windowOpenedAt.current < windowCounts
          windowOpenedAt.current = Number.NEGATIVE_INFINITY
          if (url !== '') open(url, 'link', isForWindow || isAtTap())
          return url !== ''
        },
      },
    }
  }, [thread, view, services, hosts, session, router, snackBars])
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
