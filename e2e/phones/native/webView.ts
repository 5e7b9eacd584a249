import { act, isHiddenFromAccessibility as isHidden, screen } from '@testing-library/react-native'
import { nativeModules } from './modules'

/** The web page that the reader sees, or the first one with this name, as the phone's own side sees it. */
export function webView(name?: string) {
  const isWebView = (view: (typeof screen)['container']) => view.type === 'RNCWebView' && !isHidden(view)
  const find = () => {
    const views = screen.container.queryAll(isWebView)
    return name ? views.find(({ props }) => props.accessibilityLabel === name) : views.at(-1)
  }
  const view = find()
  if (!view) throw new Error('There is no web view')
  const { newSource: source } = view.props as { newSource: { uri?: string; html?: string; baseUrl?: string } }
  const here = source.uri ?? source.baseUrl ?? 'about:blank'
  const tell = (event: string, nativeEvent: object) =>
    act(async () =>
      view.props[event]({
        nativeEvent: { url: here, ...nativeEvent },
        persist() {},
        isDefaultPrevented: () => false,
      }),
    )
  return {
    source,
    /** As it is by now. */
    view: () => find()!,
    /** What runs in the page before its own scripts. */
    scripts: view.props.injectedJavaScript as string,
    /** The page is there. */
    load: (page: object = {}) =>
      tell('onLoadingFinish', { title: '', loading: false, canGoBack: false, ...page }),
    /** It can't be had, by the codes of the phone. */
    fail: (error: { code: number; description: string }) => tell('onLoadingError', error),
    answer: (statusCode: number) => tell('onHttpError', { statusCode }),
    /** A script of the page speaks to the app. */
    say: (message: unknown) =>
      tell('onMessage', { data: typeof message === 'string' ? message : JSON.stringify(message) }),
    /** The reader touches a link in the page. Says whether the page may go there itself. */
    async tap(url: string): Promise<boolean> {
      for (let around: typeof view | null = view; around; around = around.parent)
        await act(async () => around!.props.onTouchStart?.({ nativeEvent: {} }))
      return this.follow(url, 'click')
    },
    /** The page wants to lead somewhere; says whether it may. */
    async follow(url: string, navigationType = 'other'): Promise<boolean> {
      let answer: boolean | undefined
      Object.assign(nativeModules.RNCWebViewModule!, {
        shouldStartLoadWithLockIdentifier: (may: boolean) => (answer = may),
      })
      await tell('onShouldStartLoadWithRequest', { url, lockIdentifier: 1, isTopFrame: true, navigationType })
      return answer!
    },
  }
}
