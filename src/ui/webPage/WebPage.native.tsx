import { useImperativeHandle, useRef } from 'react'
import { WebView } from 'react-native-webview'
import { answerCall } from './answerCall'
import type { WebPageProps } from './WebPageProps'

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase()

export function WebPage(props: WebPageProps) {
  const {
    ref,
    source,
    scripts = [],
    handlers,
    maySound = false,
    mayOpen,
    onMessage,
    onLoad,
    onError,
    title,
  } = props
  const view = useRef<WebView<object>>(null)
  const first = 'address' in source ? source.address : (source.home ?? 'about:blank')
  /** Where the page itself has been. Advertisements in frames send messages too, but nobody listens to them. */
  const origins = useRef(new Set([originOf(first)]))
  // Android runs the early one now and then too late, twice or not at all.
  const once = `if(!document.hasAppScripts){document.hasAppScripts=true;${scripts.join('\n')}}`

  const send = (data: unknown) =>
    view.current?.injectJavaScript(
      `dispatchEvent(new MessageEvent('message',{data:${JSON.stringify(data)}}));true`,
    )
  useImperativeHandle(ref, () => ({ send }))

  return (
    <WebView<object>
      ref={view}
      source={'address' in source ? { uri: source.address } : { html: source.html, baseUrl: source.home }}
      accessibilityLabel={title}
      // Addresses that this list lacks would be opened in other apps without asking anyone.
      originWhitelist={['*']}
      injectedJavaScriptBeforeContentLoaded={once}
      injectedJavaScript={once}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      mediaPlaybackRequiresUserAction={!maySound}
      onMessage={async ({ nativeEvent: { url, data } }) => {
        if (!origins.current.has(originOf(url))) return
        const answer = await answerCall(data, handlers)
        if (answer) send(answer)
        else onMessage?.(data)
      }}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // iOS also asks for frames and for the first page. Android leaves `isTopFrame` out.
        if (isTopFrame === false || url === first || url.startsWith('about:')) return true
        const may = mayOpen?.(url) ?? true
        if (may) origins.current.add(originOf(url))
        return may
      }}
      // Links for a new window, which would lead nowhere on Android: from here they are asked about as all others.
      onOpenWindow={({ nativeEvent: { targetUrl } }) =>
        view.current?.injectJavaScript(`location.href=${JSON.stringify(targetUrl)};true`)
      }
      onLoad={onLoad}
      onError={({ nativeEvent: { code, description } }) => onError?.(new Error(`${description} (${code})`))}
      onHttpError={({ nativeEvent: { statusCode } }) => onError?.(new Error(`HTTP ${statusCode}`))}
      onContentProcessDidTerminate={() => view.current?.reload()}
      onRenderProcessGone={() => onError?.(new Error('The web view has ended'))}
    />
  )
}
