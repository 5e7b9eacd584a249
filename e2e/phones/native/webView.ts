import { act, isHiddenFromAccessibility as isHidden, screen, waitFor } from '@testing-library/react-native'
import { Platform } from 'react-native'
import { nativeModules } from './modules'
import { nativeSide } from './state'

interface Shown {
  uri?: string
  html?: string
  baseUrl?: string
}

/**
 * A web page that the reader sees, as the phone's own side sees it: the one with this name or address, or whose text
 * has this in it. Others come and go around it, such as the debate below an article: each journey says which one it means.
 */
export async function webView(wanted: string | RegExp) {
  const find = () => {
    const views = screen.container.queryAll((view) => view.type === 'RNCWebView' && !isHidden(view))
    const [view, ...others] = views.filter(({ props: { accessibilityLabel: name, newSource } }) => {
      const { uri, html }: Shown = newSource
      return typeof wanted === 'string' ? [name, uri].includes(wanted) : wanted.test(uri ?? html ?? '')
    })
    if (view && others.length === 0) return view
    const names = views.map(
      ({ props }) => `${props.accessibilityLabel} (${props.newSource.uri ?? 'own text'})`,
    )
    throw new Error(`${view ? 'More than one' : 'No'} web view is ${wanted}. There is:\n${names.join('\n')}`)
  }
  await waitFor(find)
  const source = (): Shown => find().props.newSource
  /** The page that is there. */
  let there = ''
  const happen = (event: string, nativeEvent: object) => {
    const { uri, baseUrl } = source()
    const url = uri ?? baseUrl ?? 'about:blank'
    find().props[event]({
      nativeEvent: { url, ...nativeEvent },
      persist() {},
      isDefaultPrevented: () => false,
    })
  }
  const tell = (event: string, nativeEvent: object) => act(async () => happen(event, nativeEvent))
  return {
    /** As it is by now; so with all that follows. */
    view: find,
    source,
    /** What runs in the page before its own scripts. */
    scripts: (): string => find().props.injectedJavaScript,
    /** The page is there: first to be read, then with its last picture. */
    async load(page: object = {}) {
      await tell('onLoadingStart', { title: '', loading: true, canGoBack: false, ...page })
      await this.say({ handler: 'pageIsReadable', id: 'r1', args: [] })
      await tell('onLoadingFinish', { title: '', loading: false, canGoBack: false, ...page })
      there = source().uri ?? ''
    },
    /**
     * The page changes its own address: Android tells it in `doUpdateVisitedHistory` of RNCWebViewClient.java as if a page
     * began, iOS in `didReceiveScriptMessage` of RNCWebViewImpl.m as if one had come.
     */
    step: (page: object) =>
      tell(Platform.OS === 'ios' ? 'onLoadingFinish' : 'onLoadingStart', {
        title: '',
        loading: false,
        canGoBack: false,
        navigationType: 'other',
        ...page,
      }),
    /**
     * A page can't be had, by the codes of the phone. Android says first that it has come, though it never said that it
     * began: `onReceivedError` of RNCWebViewClient.java. With the error iOS names the page that is still there, or none:
     * `didFailProvisionalNavigation` of RNCWebViewImpl.m.
     */
    async fail(error: { code: number; description: string; url?: string }) {
      const { url } = error
      const page = { title: '', loading: false, canGoBack: false, ...(url && { url }) }
      await tell(Platform.OS === 'ios' ? 'onLoadingStart' : 'onLoadingFinish', page)
      await tell('onLoadingError', Platform.OS === 'ios' ? { ...error, url: there } : error)
    },
    /** The phone needs the room that the page takes. What was made from text, it can't load again. */
    end: () =>
      tell(Platform.OS === 'ios' ? 'onContentProcessDidTerminate' : 'onRenderProcessGone', {
        didCrash: false,
      }),
    answer: (statusCode: number) => tell('onHttpError', { statusCode }),
    /** A script of the page speaks to the app. */
    say: (message: unknown) =>
      tell('onMessage', { data: typeof message === 'string' ? message : JSON.stringify(message) }),
    /** A film of the page fills the screen, or no longer does. */
    fillScreen(isFull: boolean) {
      return this.say({ handler: 'pageFillsScreen', id: 's1', args: [isFull] })
    },
    /** What a script of the page says to an order, and at once: the app doesn't wait for long. */
    replyTo(order: string, message: object) {
      nativeSide.hearWebOrder = (script) => {
        if (script.includes(order)) happen('onMessage', { data: JSON.stringify(message) })
      }
    },
    /** The reader's finger comes down on the page; what it finds there, only the page knows. */
    async touch() {
      for (let around: ReturnType<typeof find> | null = find(); around; around = around.parent)
        await act(async () => around!.props.onTouchStart?.({ nativeEvent: {} }))
    },
    /**
     * The reader sends a form by POST, which the page tells; says whether it gets there. Android asks nobody about it, iOS as
     * if it were a link.
     */
    async send(url: string): Promise<boolean> {
      await this.touch()
      await this.say({ handler: 'formIsSent', id: 'f1', args: [url] })
      return Platform.OS === 'android' || this.follow(url, 'formsubmit')
    },
    /** The reader touches a link in the page. Says whether the page may go there itself. */
    async tap(url: string): Promise<boolean> {
      await this.touch()
      return this.follow(url, 'click')
    },
    /**
     * The page wants to lead somewhere; says whether it may. Why, only iOS tells, and calls any link a "click" that a
     * script has pressed: `decidePolicyForNavigationAction` of RNCWebViewImpl.m. Android names the address alone:
     * `shouldOverrideUrlLoading` of RNCWebViewClient.java.
     */
    async follow(url: string, navigationType = 'other'): Promise<boolean> {
      let answer: boolean | undefined
      Object.assign(nativeModules.RNCWebViewModule!, {
        shouldStartLoadWithLockIdentifier: (may: boolean) => (answer = may),
      })
      const reason = Platform.OS === 'ios' && { isTopFrame: true, hasTargetFrame: true, navigationType }
      await tell('onShouldStartLoadWithRequest', { url, lockIdentifier: 1, ...reason })
      return answer!
    },
  }
}
