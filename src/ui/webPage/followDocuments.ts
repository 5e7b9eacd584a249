import type { WebPageProps } from './WebPageProps'

/**
 * Runs the scripts in each document that a frame shows, and asks before the page leads elsewhere. Browsers tell nobody
 * that a document begins; the newsroom's pages say "pagestart" in their first line. Others get the scripts when loaded.
 */
export function followDocuments(
  frame: HTMLIFrameElement,
  props: { readonly current: WebPageProps },
): () => void {
  let begun: Document | undefined

  const begin = () => {
    const page = frame.contentWindow as (Window & typeof globalThis) | null
    if (!page || !frame.contentDocument || frame.contentDocument === begun) return
    begun = frame.contentDocument
    // Safari knows it since 26.2, Firefox since 147; before, every link is followed.
    page.navigation?.addEventListener('navigate', (event) => {
      const { url, sameDocument } = event.destination
      if (!sameDocument && event.navigationType !== 'reload' && props.current.mayOpen?.(url) === false)
        event.preventDefault()
    })
    for (const script of props.current.scripts ?? []) page.eval(script)
  }
  const end = () => {
    // What went to another origin, or could not be reached at all, is closed to us.
    if (!frame.contentDocument) return props.current.onError?.(new Error('The page is out of reach'))
    begin()
    const [visit] = frame.contentWindow!.performance.getEntriesByType(
      'navigation',
    ) as PerformanceNavigationTiming[]
    if (visit && visit.responseStatus >= 400)
      props.current.onError?.(new Error(`HTTP ${visit.responseStatus}`))
    else props.current.onLoad?.()
  }

  frame.addEventListener('pagestart', begin)
  frame.addEventListener('load', end)
  return () => {
    frame.removeEventListener('pagestart', begin)
    frame.removeEventListener('load', end)
  }
}
