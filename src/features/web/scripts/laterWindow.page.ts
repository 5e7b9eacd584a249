import { callHandler } from '@/ui/webPage/page/callHandler'
import { watchTaps } from '@/ui/webPage/page/watchTaps'

/**
 * At a tap some pages open an empty window, and learn only later what belongs into it. Inside the app there is one
 * window: it goes where the empty one is sent.
 */
export default function laterWindow(): void {
  const { open } = window
  const isAtTap = watchTaps()
  window.open = (address, ...rest) => {
    if (!['', 'about:blank'].includes(`${address ?? ''}`)) return open.call(window, address, ...rest)
    // Browsers hold back windows that nobody has asked for.
    return isAtTap() ? emptyWindow() : null
  }
}

function emptyWindow(): Window {
  const lead = (address: string | URL) =>
    void callHandler('onTapArticle', new URL(address, location.href).href).catch(() => {})
  const place = {
    assign: lead,
    replace: lead,
    get href() {
      return 'about:blank'
    },
    set href(address) {
      lead(address)
    },
  }
  const standIn = {
    closed: false,
    opener: null,
    // Pages write "one moment" into it.
    document: document.implementation.createHTMLDocument(),
    focus() {},
    blur() {},
    close() {
      standIn.closed = true
    },
    get location() {
      return place
    },
    set location(address: unknown) {
      lead(`${address}`)
    },
  }
  return standIn as unknown as Window
}
