import { tellApp } from '@/ui/webPage/page/callHandler'
import { whenReady } from '@/ui/webPage/page/whenReady'

const quietFor = 400
const longest = 15_000
const content = '.c-detail__body, .c-especial, [data-type="specials-card"]'

/**
 * Some pages are an empty frame first and fill themselves: tells when that is over. Requests that are still under way don't
 * count: advertising keeps some open, and the reader has the page by then.
 */
export default function tellWhole(): void {
  whenReady(() => {
    let told = false
    let quiet: ReturnType<typeof setTimeout>
    const tell = (how: 'ready' | 'fallback') => {
      if (told) return
      told = true
      watcher.disconnect()
      clearTimeout(quiet)
      tellApp('pageReady', how)
    }
    const wait = () => {
      clearTimeout(quiet)
      quiet = setTimeout(() => {
        if (document.readyState === 'complete' && document.querySelector(content)) tell('ready')
        else wait()
      }, quietFor)
    }
    const watcher = new MutationObserver(wait)
    watcher.observe(document.documentElement, { childList: true, subtree: true })
    setTimeout(() => tell('fallback'), longest)
    wait()
    // iPhones bring a page back as it was left, and the app waits for it as for a new one.
    addEventListener('pageshow', ({ persisted }) => persisted && told && tellApp('pageReady', 'ready'))
  })
}
