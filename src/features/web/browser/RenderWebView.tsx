import { reaction } from 'mobx'
import { observer } from 'mobx-react-lite'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { isJsonObject } from '@/core/text/json'
import { parseLink } from '@/navigation/links/parseLink'
import { usePage, useRouter } from '@/navigation/RouterScope'
import { embeddedPage, webViewArguments } from '@/navigation/screenArguments'
import { useBackButton } from '@/navigation/useBackButton'
import { usePageTitle } from '@/navigation/usePageTitle'
import { useSnackBars } from '@/ui/overlays/SnackBarScope'
import { useScreen, useTheme } from '@/ui/theme'
import { WebPage } from '@/ui/webPage/WebPage'
import type { WebPageControls } from '@/ui/webPage/WebPageProps'
import { isCommentsAllowedHost, isOwnSiteHostForWebView } from '../rules/WebHosts'
import { forgetReader } from '../scripts/forgetReader.text'
import { useWeb } from '../WebScope'
import { BrowsedPage } from './BrowsedPage'
import { PageFrame } from './PageFrame'
import { browserScripts } from './siteScripts'
import { adRoom, TitleBand } from './TitleBand'
import { thisDevice } from './thisDevice'
import { useQuietPage } from './useQuietPage'
import { WebAppBar } from './WebAppBar'
import { WebViewAnalytics } from './WebViewAnalytics'

/** Below this height an advertisement would leave no room for the page. */
const tallEnoughForAds = 700

/** The in-app browser: every page of the site that is no screen of the app. */
export const RenderWebView = observer(function RenderWebView() {
  const services = useWeb()
  const { hosts, environment, session, siteSession, analytics } = services
  const { entry, isActive } = usePage()
  const router = useRouter()
  const snackBars = useSnackBars()
  const { roles } = useTheme()
  const { height } = useScreen()
  const { title, origin, backPolicy } = webViewArguments(entry, isNothing)
  const view = useRef<WebPageControls>(null)
  const [page] = useState(() => {
    const address = embeddedPage(entry, hosts) ?? ''
    const say = (text: string) => snackBars.show(text, { isError: true })
    return new BrowsedPage({ address, origin, backPolicy }, { services, router, say, view })
  })
  const hearSound = useQuietPage(view)
  const [hasAd, setHasAd] = useState(title !== undefined && height >= tallEnoughForAds)
  usePageTitle(title ?? page.page.title.replace(/ \| Kovarelo$/, ''))

  useEffect(() => {
    void page.start()
    const stop = reaction(
      () => session.isSignedIn,
      () => void page.renew(),
    )
    return () => {
      stop()
      page.dispose()
    }
  }, [page, session])

  const onBack = useCallback(() => {
    if (isActive) page.goBack()
    return isActive
  }, [page, isActive])
  useBackButton(onBack, isActive && page.leadsElsewhere)

  const scripts = useMemo(() => browserScripts(services, origin ?? ''), [services, origin])
  const handlers = useMemo(() => {
    const open = (choice: unknown) => {
      const address = isJsonObject(choice) ? choice.url : choice
      if (typeof address === 'string' && address !== '') page.open(address)
      return typeof address === 'string' && address !== ''
    }
    return {
      onTapArticle: open,
      onSpecialsSection: open,
      logoraNavigate: open,
      pageReady: page.onWhole,
      renderWebViewInlineImageDownload: (choice: unknown) =>
        isJsonObject(choice) && typeof choice.dataUrl === 'string' && page.open(choice.dataUrl),
      AnalyticsWebInterface: new WebViewAnalytics(analytics).handleAnalyticsCall,
      siteReader: (names: string[]) => {
        if (!siteSession.isOtherReader(names)) return
        void siteSession.forgetReader().then(() => view.current?.run(forgetReader()))
      },
    }
  }, [page, analytics, siteSession])

  /** When the reader has read past it and rests, the advertisement goes; the text stays where it is. */
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined)
  const onScroll = (top: number) => {
    clearTimeout(rest.current)
    if (!hasAd || top < adRoom) return
    rest.current = setTimeout(() => {
      setHasAd(false)
      view.current?.run(`scrollBy(0,${-adRoom})`)
    }, 200)
  }

  return (
    <View style={[styles.screen, { backgroundColor: roles.background }]}>
      <WebAppBar onBack={page.goBack} />
      {title !== undefined && (
        <TitleBand title={title} adUnitId={hasAd ? environment.get('KEY_ADS_SECTIONS_THREE') : undefined} />
      )}
      <PageFrame
        isCovered={page.phase === 'preparing' || page.phase === 'asked'}
        isLoading={page.isLoading}
        isSlow={page.isSlow}
        error={page.phase === 'failed' ? page.error : undefined}
        onRetry={page.retry}
      >
        {page.source && page.phase !== 'failed' && (
          <WebPage
            key={page.loads}
            ref={view}
            title={title ?? (page.page.title || 'Página web')}
            source={page.source}
            scripts={scripts}
            handlers={{ ...handlers, audioControlHandler: hearSound }}
            mayCall={(caller) => {
              const link = parseLink(caller)
              return (
                link !== undefined &&
                (isOwnSiteHostForWebView(link, hosts) || isCommentsAllowedHost(link, origin ?? '', hosts))
              )
            }}
            mayOpen={page.mayOpen}
            onStart={page.onStart}
            onReady={page.onReady}
            onLoad={page.onLoad}
            onError={page.fail}
            onDownload={thisDevice.savesFiles ? undefined : page.download}
            onScroll={onScroll}
          />
        )}
      </PageFrame>
    </View>
  )
})

/** Pages that were warmed up begin like all others: they are only quicker. */
const isNothing = (_: unknown): _ is never => false

const styles = StyleSheet.create({ screen: { flex: 1 } })
