import { tellApp } from '@/ui/webPage/page/callHandler'
import { watchTaps } from '@/ui/webPage/page/watchTaps'
import { standInWindow } from './standInWindow'

/**
 * At a tap some pages open an empty window, and learn only later what belongs into it. Inside the app there is one
 * window: it goes where the empty one is sent.
 */
export default function laterWindow(): void {
  const { open } = window
  const isAtTap = watchTaps()
  const lead = (address: string) => tellApp('onTapArticle', new URL(address, location.href).href)
  window.open = (address, ...rest) => {
    if (!['', 'about:blank'].includes(`${address ?? ''}`)) return open.call(window, address, ...rest)
    // Browsers hold back windows that nobody has asked for.
    return isAtTap() ? standInWindow(lead) : null
  }
}
