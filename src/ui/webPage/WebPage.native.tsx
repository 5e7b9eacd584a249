import { useEffect, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react'
import { Platform } from 'react-native'
import { WebView, type WebViewProps } from 'react-native-webview'
import { secured } from '@/platform/requests/secured'
import { isListening } from '@/platform/screenReader/isListening'
import { useIsPageOnTop } from '@/ui/sheets/LayerRoom'
import { useTranslated, useTranslations } from '@/ui/text/translation/useTranslated'
import { answerCall } from './answerCall'
import { MissingFile, PageError } from './PageError'
import { leaveFullScreen } from './page/leaveFullScreen.text'
import { tellForms } from './page/tellForms.text'
import { tellFullScreen } from './page/tellFullScreen.text'
import { tellMissing } from './page/tellMissing.text'
import { tellReady } from './page/tellReady.text'
import { phoneFault } from './phoneFault'
import { useBackFromFullScreen } from './useBackFromFullScreen'
import type { WebPageControls, WebPageProps } from './WebPageProps'

type ScrollEvent = Parameters<NonNullable<WebViewProps['onScroll']>>[0]

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase()

/**
 * Android doesn't say who wanted a page, and iOS knows only of links, not of what a script does at a tap. What happens
 * this soon after a touch is the reader's doing.
 */
const aTouchCounts = 1_500
/** By iOS's names. */
const isRepeated = new Set<string | undefined>(['backforward', 'reload', 'formresubmit'])
/** A finger that moves further scrolls, and asks for nothing. */
const tapRadius = 10
/** Of its own files that a page misses, so many are told: advertisements lack some all the time. */
const mostMissing = 3
/** A page that the phone ends so soon after it has come would be ended again. */
const shortLife = 5_000

/** Android's own library shows them. */
const toasts = ['Descargando el archivo', 'Kovarelo necesita tu permiso para guardar archivos.']

export function WebPage(props: WebPageProps) {
  const {
    ref,
    source,
    scripts = [],
    areScriptsInFrames = false,
    handlers,
    maySound = false,
    mayOpen,
    onDownload,
    onScroll,
  } = props
  const title = useTranslated(props.title)
  const [downloading, needsPermission] = useTranslations(toasts) ?? toasts
  const view = useRef<WebView<object>>(null)
  const touch = useRef({ at: 0, x: 0, y: 0 })
  const first = 'address' in source ? secured(source.address) : (source.home ?? 'about:blank')
  /** Where the page itself has been. Advertisements in frames send messages too, but nobody listens to them. */
  const origins = useRef(new Set([originOf(first)]))
  /** What the app itself opens is not asked about. */
  const passes = useRef(new Set([sameForm(first)]))
  const text = 'html' in source ? source.html : ''
  // Nor about another source: a post has another address in a dark app.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another text may have the same home
  useLayoutEffect(() => {
    passes.current.add(sameForm(first))
    origins.current.add(originOf(first))
  }, [first, text])
  /** Was wanted without encryption, by these addresses, and has been asked for with it. */
  const secure = useRef(
    new Map('address' in source && first !== source.address ? [[sameForm(first), source.address]] : []),
  )
  /** What is on its way or there. iOS doesn't name the page that can't be had, but the one before it. */
  const latest = useRef(first)
  /** A document is on its way. Android says so only once its first part is there. */
  const isUnderWay = useRef(Platform.OS === 'ios' || 'html' in source)
  const isReadable = useRef(false)
  const hasBeenThere = useRef(false)
  const [life, setLife] = useState({ count: 0, since: Date.now() })
  // Android runs the early one now and then too late, twice or not at all.
  const own = [tellReady()]
  if (props.onMissingFile) own.push(tellMissing(mostMissing))
  if (props.onSend) own.push(tellForms())
  if (Platform.OS === 'android') own.push(tellFullScreen())
  const once = `if(!document.hasAppScripts){document.hasAppScripts=true;${[...own, ...scripts].join('\n')}}`

  const run = (script: string) => view.current?.injectJavaScript(`${script};true`)
  const send = (data: unknown) =>
    run(`dispatchEvent(new MessageEvent('message',{data:${JSON.stringify(data)}}))`)
  const open: WebPageControls['open'] = (wanted, { replaces = false } = {}) => {
    const address = secured(wanted)
    if (address !== wanted) secure.current.set(sameForm(address), wanted)
    passes.current.add(sameForm(address))
    origins.current.add(originOf(address))
    run(`location.${replaces ? 'replace' : 'assign'}(${JSON.stringify(address)})`)
  }
  const fail = (error: PageError) => props.onError?.(error)
  /** Who has the screen read aloud chooses links without touching the page, but none before there is a page. */
  const isAtTap = () =>
    (isListening() && hasBeenThere.current) || Date.now() - touch.current.at < aTouchCounts
  /** iOS asks about a place in the page that is there as about another page, and says that it begins. */
  const isPlaceInPage = (address: string, navigationType = '') => {
    const [page, place] = address.split('#')
    const isStep = Platform.OS === 'ios' && isReadable.current && /^(?:click|other)$/.test(navigationType)
    return isStep && place !== undefined && page === latest.current.split('#')[0]
  }
  const beginAgain = () => {
    if (Date.now() - life.since < shortLife)
      return fail(new PageError('ended', 'The web view ends again and again'))
    // Without an address there is nothing that a view could load again: another one begins with the text.
    const isText = 'html' in source
    if (isText) passes.current.add(sameForm(first))
    else view.current?.reload()
    setLife({ count: life.count + Number(isText), since: Date.now() })
  }
  const endFullScreen = () => run(leaveFullScreen())
  const tellFullness = useBackFromFullScreen(endFullScreen)
  const isOnTop = useIsPageOnTop()
  // biome-ignore lint/correctness/useExhaustiveDependencies: when a notification leads on from a film that fills the screen
  useEffect(() => {
    if (!isOnTop) endFullScreen()
  }, [isOnTop])
  useImperativeHandle(ref, () => ({
    send,
    run,
    open,
    reload: () => view.current?.reload(),
    goBack: () => view.current?.goBack(),
    isAtTap,
  }))

  const allHandlers = {
    ...handlers,
    pageIsReadable: () => {
      isReadable.current = true
      hasBeenThere.current = true
      props.onReady?.()
    },
    pageFillsScreen: tellFullness,
    fileIsMissing: (file: unknown, status: unknown) =>
      props.onMissingFile?.(new MissingFile(`${file}`, Number(status))),
    formIsSent: (written: unknown) => {
      if (!props.onSend) return
      const address = `${written}`
      // iOS asks about it as about a link: opened anew, it would go without what the reader has written.
      if (Platform.OS === 'ios') passes.current.add(sameForm(address))
      origins.current.add(originOf(address))
      props.onSend(address)
    },
  }
  const mayCall = (page: string) => {
    const origin = originOf(page)
    return origins.current.has(origin) && (props.mayCall?.(origin ?? 'null') ?? true)
  }

  return (
    <WebView<object>
      key={life.count}
      ref={view}
      source={'address' in source ? withReferrer(source) : { html: source.html, baseUrl: source.home }}
      userAgent={props.userAgent}
      accessibilityLabel={title}
      // Addresses that this list lacks would be opened in other apps without asking anyone.
      originWhitelist={['*']}
      injectedJavaScriptBeforeContentLoaded={once}
      injectedJavaScript={once}
      injectedJavaScriptBeforeContentLoadedForMainFrameOnly={!areScriptsInFrames}
      scrollEnabled={!props.isStill}
      nestedScrollEnabled={props.keepsTouch}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      allowsAirPlayForMediaPlayback
      // The library's own brakes hard under the finger. By its name, "normal", Android would end the whole app.
      decelerationRate={0.998}
      mediaPlaybackRequiresUserAction={!maySound}
      downloadingMessage={downloading}
      lackPermissionToDownloadMessage={needsPermission}
      onTouchStart={({ nativeEvent: { pageX: x, pageY: y } }) => {
        touch.current = { at: Date.now(), x, y }
      }}
      onTouchMove={({ nativeEvent: { pageX, pageY } }) => {
        const { x, y } = touch.current
        if (Math.hypot(pageX - x, pageY - y) > tapRadius) touch.current.at = 0
      }}
      onMessage={async ({ nativeEvent: { url, data } }) => {
        const isOfAnyPage = /"page(IsReadable|FillsScreen)"/.test(data)
        if (!(isOfAnyPage ? origins.current.has(originOf(url)) : mayCall(url))) return
        const answer = await answerCall(data, allHandlers)
        if (answer) send(answer)
        else props.onMessage?.(data)
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame, navigationType }) => {
        // iOS also asks for frames, and for the way back. Android leaves out all but the address.
        if (isTopFrame === false) props.onFrame?.(url)
        if (isTopFrame === false || isRepeated.has(navigationType)) return true
        if (url.startsWith('about:') || passes.current.delete(sameForm(url))) return true
        if (isPlaceInPage(url, navigationType)) return true
        const isTap = navigationType === 'click' || navigationType === 'formsubmit' || isAtTap()
        const may = mayOpen?.(url, { isTap, isNewWindow: false }) ?? true
        if (may && secured(url) !== url) {
          // The encrypted page may be the one that has led here: then there is none.
          if (secure.current.has(sameForm(secured(url))))
            fail(new PageError('foreign', 'Only without encryption', undefined, url))
          else open(url, { replaces: !isTap })
          return false
        }
        if (may) origins.current.add(originOf(url))
        return may
      }}
      // Links for a new window, which would lead nowhere on Android.
      onOpenWindow={({ nativeEvent: { targetUrl } }) => {
        if (
          !/^(about|javascript):/i.test(targetUrl) &&
          mayOpen?.(targetUrl, { isTap: true, isNewWindow: true }) !== false
        )
          open(targetUrl)
      }}
      onLoadStart={({ nativeEvent }) => {
        // Android has let it pass without asking.
        passes.current.delete(sameForm(nativeEvent.url))
        if (isPlaceInPage(nativeEvent.url, nativeEvent.navigationType)) return
        latest.current = nativeEvent.url
        isUnderWay.current = true
        isReadable.current = false
        // Android says the same when a page changes its own address, but then nothing loads.
        const isStep = Platform.OS === 'android' && !nativeEvent.loading
        props[isStep ? 'onStep' : 'onStart']?.(shownPage(nativeEvent))
      }}
      onLoad={({ nativeEvent }) => {
        const hasBegun = isUnderWay.current
        isUnderWay.current = false
        isReadable.current = true
        latest.current = nativeEvent.url
        // iOS says the same of a page that has changed its own address; Android of one that it could not begin.
        const unbegun = Platform.OS === 'ios' ? 'onStep' : 'onStart'
        props[hasBegun ? 'onLoad' : unbegun]?.(shownPage(nativeEvent))
      }}
      onScroll={onScroll && (({ nativeEvent }: ScrollEvent) => onScroll(nativeEvent.contentOffset.y))}
      onFileDownload={onDownload && (({ nativeEvent }) => onDownload(nativeEvent.downloadUrl))}
      onError={({ nativeEvent: { url, code, description } }) => {
        const wanted = secure.current.get(sameForm(Platform.OS === 'ios' ? latest.current : url))
        const fault = wanted ? 'foreign' : phoneFault(code, description)
        fail(new PageError(fault, `${description} (${code})`, undefined, wanted))
      }}
      // The library would say it in English.
      renderError={() => <></>}
      onHttpError={({ nativeEvent: { statusCode, description } }) =>
        // iOS has no words for it.
        fail(new PageError('status', `HTTP ${statusCode}`, statusCode, undefined, description))
      }
      onContentProcessDidTerminate={beginAgain}
      onRenderProcessGone={() =>
        'html' in source ? beginAgain() : fail(new PageError('ended', 'The web view has ended'))
      }
    />
  )
}

const shownPage = ({ url, title, canGoBack }: { url: string; title: string; canGoBack: boolean }) => ({
  address: url,
  // Until the page has a name, the phone gives its address.
  title: /^(?:https?:\/\/|about:)/.test(title) ? '' : title,
  canGoBack,
})

const withReferrer = ({ address, referrer }: { address: string; referrer?: string }) => ({
  uri: secured(address),
  ...(referrer && { headers: { Referer: referrer } }),
})

/** "https://site" and "https://site/" are one address. */
function sameForm(address: string): string {
  try {
    return new URL(address).href
  } catch {
    return address
  }
}
