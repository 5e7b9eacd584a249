import { observer } from 'mobx-react-lite'
import { useMemo } from 'react'
import { isJsonObject } from '@/core/text/json'
import { parseLink } from '@/navigation/links/parseLink'
import { WebPage } from '@/ui/webPage/WebPage'
import type { WebPageProps } from '@/ui/webPage/WebPageProps'
import { congressResults, isCharter } from '../rules/sitePages'
import { isOwnSiteHostForWebView, isSiteFront } from '../rules/WebHosts'
import { forgetReader } from '../scripts/forgetReader.text'
import { scrollToTop } from '../scripts/scrollToTop.text'
import { useWeb } from '../WebScope'
import type { BrowsedPage } from './BrowsedPage'
import { PageFrame } from './PageFrame'
import { thisDevice } from './thisDevice'
import { useKeptTop } from './useKeptTop'
import { useQuietPage } from './useQuietPage'
import { WebViewAnalytics } from './WebViewAnalytics'

interface BrowsedPageViewProps extends Pick<WebPageProps, 'scripts' | 'onScroll'> {
  page: BrowsedPage
  /** For screen readers, until the page has told its own name. */
  title: string
  /** What this kind of page may call besides what all may. */
  handlers?: WebPageProps['handlers']
}

/** The page itself, with all that the site's scripts may ask of the app. */
export const BrowsedPageView = observer(function BrowsedPageView(props: BrowsedPageViewProps) {
  const { page, title, scripts, handlers } = props
  const { hosts, analytics, session, siteSession } = useWeb()
  const audioControlHandler = useQuietPage(page.view)
  const { startsAt, onScroll } = useKeptTop(props.onScroll)
  const shown = parseLink(page.source?.address ?? '')
  const isDebate = shown !== undefined && isCharter(shown, page.options.origin, hosts)
  // The site may greet its reader first, in the same view.
  const isOfResults = congressResults.test(parseLink(page.options.address)?.path ?? '')
  const siteHandlers = useMemo(() => {
    /** A page names an address as a text or as part of what it tells about it. */
    const open = (choice: unknown) => {
      const address = isJsonObject(choice) ? choice.url : choice
      // A page of another company leads nobody away who hasn't touched it.
      const isWanted = !isDebate || page.view.current?.isAtTap() === true
      const isAddress = isWanted && typeof address === 'string' && address.trim() !== ''
      if (isAddress) page.links.open(address.trim())
      return isAddress
    }
    return {
      onTapArticle: open,
      onSpecialsSection: open,
      logoraNavigate: open,
      renderWebViewInlineImageDownload: (picture: unknown) =>
        isJsonObject(picture) && typeof picture.dataUrl === 'string' && page.links.keepImage(picture.dataUrl),
      pageReady: page.onWhole,
      afinidadStepChanged: () => page.view.current?.run(scrollToTop()),
      // For views as tall as their page, in which the app scrolls. Here the page does, so there is nothing to be done.
      HeightChange: () => {},
      renderWebViewEnableGestureCapture: () => {},
      logoraTrace: () => true,
      flutterChannel: () => ({ status: 'success' }),
      AnalyticsWebInterface: new WebViewAnalytics(analytics).handleAnalyticsCall,
      siteReader: (names: string[], id: string) => {
        // Partners and the debate have names of their own for the reader.
        const link = parseLink(page.page.address)
        if (!link || !isSiteFront(link, hosts) || !siteSession.isOtherReader(names, id)) return
        const forgotten = session.isSignedIn ? siteSession.forgetOther() : siteSession.forgetReader()
        void forgotten.then(() => page.view.current?.run(forgetReader()))
      },
    }
  }, [page, isDebate, analytics, session, siteSession, hosts])
  /** Whatever a foreign page calls, nobody answers. */
  const mayCall = (caller: string) => {
    const link = parseLink(caller)
    return isDebate || (link !== undefined && isOwnSiteHostForWebView(link, hosts))
  }

  return (
    <PageFrame
      isCovered={page.phase === 'preparing' || page.phase === 'asked'}
      isLoading={page.isLoading}
      isSlow={page.isSlow}
      isFilling={page.isFilling}
      error={page.phase === 'failed' ? page.error : undefined}
      onRetry={page.retry}
      onSearch={page.search}
    >
      {page.source && !page.hasEnded && (
        <WebPage
          key={page.loads}
          ref={page.view}
          kind={isDebate ? 'debate' : 'site'}
          title={page.name || title}
          source={page.source}
          userAgent={isOfResults ? thisDevice.nameOnResults : undefined}
          scripts={scripts}
          handlers={{ ...siteHandlers, audioControlHandler, ...handlers }}
          mayCall={mayCall}
          mayOpen={page.links.mayOpen}
          onFrame={page.onFrame}
          onStart={page.onStart}
          onStep={page.onStep}
          onReady={page.onReady}
          onLoad={page.onLoad}
          onError={page.fail}
          onMissingFile={page.tell}
          onSend={page.links.send}
          onDownload={thisDevice.savesFiles ? undefined : page.links.download}
          startsAt={page.loads === 1 ? startsAt : undefined}
          onScroll={onScroll}
        />
      )}
    </PageFrame>
  )
})
