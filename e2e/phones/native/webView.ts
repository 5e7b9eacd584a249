import { act, screen } from '@testing-library/react-native'
import { nativeModules } from './modules'

/** The web page that was opened last, or the last one whose address or text has `part` in it, as the phone's own side sees it. */
export function webView(part = '') {
  const views = screen.container.queryAll(({ type }) => type === 'RNCWebView')
  const view = views.findLast(({ props }) => JSON.stringify(props.newSource ?? {}).includes(part))
  if (!view) throw new Error('There is no such web view')
  const { newSource: source } = view.props as { newSource: { uri?: string; html?: string; baseUrl?: string } }
  const here = source.uri ?? source.baseUrl ?? 'about:blank'
  const tell = (event: string, nativeEvent: object) =>
    act(async () => view.props[event]({ nativeEvent: { url: here, ...nativeEvent }, persist() {} }))
  return {
    source,
    /** The page is there. */
    load: () => tell('onLoadingFinish', { title: '', loading: false }),
    /** A script of the page speaks to the app. */
    say: (message: unknown) =>
      tell('onMessage', { data: typeof message === 'string' ? message : JSON.stringify(message) }),
    /** The page wants to lead somewhere; says whether it may. */
    async follow(url: string): Promise<boolean> {
      let answer: boolean | undefined
      Object.assign(nativeModules.RNCWebViewModule!, {
        shouldStartLoadWithLockIdentifier: (may: boolean) => (answer = may),
      })
      await tell('onShouldStartLoadWithRequest', { url, lockIdentifier: 1, isTopFrame: true })
      return answer!
    },
  }
}
