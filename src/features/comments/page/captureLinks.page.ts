import { plainText } from '@/features/web/scripts/plainText'
import { standInWindow } from '@/features/web/scripts/standInWindow'
import { tellApp } from '@/ui/webPage/page/callHandler'
import { placeNamed } from '@/ui/webPage/page/placeNamed'

declare global {
  interface Window {
    __kvCommentsPopupCaptureInstalled?: boolean
  }
}

const profile = 'a[href*="/espacio-de-debates/perfil-usuario/"]'

/**
 * Whatever would leave the debate is the app's to open: in its own browser, in another app, or in the sign-in. Windows
 * that the service opens empty and leads somewhere later are asked for as soon as they have an address.
 */
export default function captureLinks({
  charter,
  windowCounts,
}: {
  charter: string
  windowCounts: number
}): void {
  if (window.__kvCommentsPopupCaptureInstalled) return
  window.__kvCommentsPopupCaptureInstalled = true

  // What a slow service answers long after the tap is not asked for: browsers can't tell it from a frame that lies in wait
  // for a touch, and the app would believe no link of this one any more.
  // Phones know of each touch themselves, and in an iPhone's page every answer of the app ends what a touch has begun.
  const isTouched = () => Boolean(window.ReactNativeWebView) || navigator.userActivation?.isActive !== false
  let windowUntil = 0
  const request = (written: string, source: string) => {
    const url = absolute(written)
    if (!url || (Date.now() >= windowUntil && !isTouched())) return
    windowUntil = 0
    tellApp('CommentsInlineDirectNavigation', { url, source })
  }
  const take = (event: Event, url: string, source: string) => {
    event.preventDefault()
    event.stopPropagation()
    request(url, source)
  }

  // Before the service's own listeners: what these do only works in a browser's window.
  addEventListener(
    'click',
    (event) => {
      const touched = event.target as Element | null
      const control = touched?.closest?.('a,button,[role="button"],[role="link"]')
      if (plainText(control?.textContent) === 'carta de moderacion')
        return take(event, charter, 'footer_moderation_charter_click')
      const person = touched?.closest?.<HTMLAnchorElement>(profile)
      if (person) take(event, person.href, 'profile')
    },
    true,
  )
  // After them: links that the service has dealt with itself lead nowhere else.
  addEventListener('click', (event) => {
    const link = (event.target as Element | null)?.closest?.<HTMLAnchorElement>('a[href]')
    const written = link?.getAttribute('href') ?? ''
    if (!link || event.defaultPrevented || /^javascript:/i.test(written)) return
    if (/^(?:#|$)/.test(written)) {
      // Followed, it would bring the app itself into a browser's frame, and the article's page onto an iPhone.
      event.preventDefault()
      return placeNamed(written.slice(1))?.scrollIntoView({ block: 'nearest' })
    }
    take(event, link.href, link.target === '_blank' ? 'anchor_target_blank' : 'anchor')
  })

  window.open = (address = '', target = '') => {
    if (absolute(`${address}`)) request(`${address}`, `window.open target=${target}`)
    else if (isTouched()) {
      windowUntil = Date.now() + windowCounts
      tellApp('CommentsInlinePopupCandidate')
    }
    return standInWindow((url) => request(url, 'window.open location'))
  }
}

/** Empty for what leads nowhere. */
function absolute(written: string): string {
  const url = written.trim()
  if (url === '' || url === '#' || url === 'about:blank') return ''
  try {
    return new URL(url, document.baseURI).href
  } catch {
    return url
  }
}
