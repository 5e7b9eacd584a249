import { tellApp } from '@/ui/webPage/page/callHandler'
import { whenReady } from '@/ui/webPage/page/whenReady'
import { elementHeight } from './elementHeight'

declare global {
  interface Window {
    __kvCommentsProbeInstalled?: boolean
  }
}

const dialogs = 'dialog,[role="dialog"],[aria-modal="true"]'
const overlayWords = /modal|dialog|toast|alert|notification|login|sso|subscri(?:ption|be)/

/** Tells the app how tall the debate is, with the dialogs that the service opens over it. */
export default function probeHeight(): void {
  if (window.__kvCommentsProbeInstalled) return
  window.__kvCommentsProbeInstalled = true
  const tell = (height: number) => tellApp('CommentsInlineHeightChange', height)
  whenReady(() => {
    try {
      install(tell)
    } catch {
      tell(0)
    }
  })
}

function install(tell: (height: number) => void) {
  const report = () => {
    const height = measure()
    if (height > 0) tell(height)
  }
  let rest: ReturnType<typeof setTimeout>
  const reportSoon = () => {
    clearTimeout(rest)
    rest = setTimeout(report, 90)
  }
  const reportAfter = (...times: number[]) => {
    for (const time of times) setTimeout(report, time)
  }

  const sizes = new ResizeObserver(reportSoon)
  // The service may put another container in the place of ours: the page around it grows with that one, too.
  for (const box of [document.getElementById('logora_comments'), document.body]) if (box) sizes.observe(box)
  new MutationObserver(reportSoon).observe(document.documentElement, {
    childList: true,
    subtree: true,
    attributes: true,
  })
  addEventListener('resize', reportSoon)
  addEventListener('load', report)
  for (const event of ['click', 'touchend', 'focusin']) {
    const follow = (touch: Event) => {
      placeDialogs(touch as TouchEvent & MouseEvent)
      reportAfter(0, 120, 350, 900)
    }
    addEventListener(event, follow, { capture: true, passive: true })
  }
  // By the time of the click it is known.
  if (!window.ReactNativeWebView)
    for (const event of ['pointerdown', 'focusin'])
      addEventListener(event, lookWhereSeen, { capture: true, passive: true })
  reportAfter(80, 250, 700, 1800, 3500)
}

function measure(): number {
  const container = document.getElementById('logora_comments')
  const own = elementHeight(container)
  const whole = Math.max(elementHeight(document.body), elementHeight(document.documentElement))
  return Math.max(own || whole, overlayBottom(container))
}

/**
 * How far down the lowest dialog reaches, with some air below it: not for what the view shows in full, or the shade behind a
 * dialog, which is as tall as the view, would make it grow for ever.
 */
function overlayBottom(container: HTMLElement | null): number {
  if (!container) return 0
  const { top } = container.getBoundingClientRect()
  const candidates = new Set([...container.querySelectorAll('*'), ...document.querySelectorAll(dialogs)])
  let lowest = 0
  for (const element of candidates) {
    if (!isOverlay(element)) continue
    const box = element.getBoundingClientRect()
    if (!isVisible(element, box)) continue
    lowest = Math.max(lowest, Math.ceil(box.bottom - top), Math.ceil(box.top - top + elementHeight(element)))
  }
  if (lowest === 0) return 0
  const isInFull = lowest + top <= innerHeight + 1
  return isInFull ? Math.min(lowest + 24, innerHeight) : lowest + 24
}

function isOverlay(element: Element): boolean {
  if (element.matches(dialogs)) return true
  const marks = [element.id, element.getAttribute('class'), element.getAttribute('data-testid')]
  const words = [...marks, element.getAttribute('aria-label')].filter(Boolean).join(' ').toLowerCase()
  return overlayWords.test(words) || getComputedStyle(element).position === 'fixed'
}

function isVisible(element: Element, { width, height }: DOMRect): boolean {
  const { display, visibility, opacity } = getComputedStyle(element)
  return width > 0 && height > 0 && display !== 'none' && visibility !== 'hidden' && opacity !== '0'
}

/** Where the part that the reader sees begins. */
let seenFrom: number | undefined

/** A browser has bars of its own above the page, and its window may stand anywhere on the screen: only the frame knows. */
function lookWhereSeen() {
  const look = new IntersectionObserver(([page]) => {
    look.disconnect()
    seenFrom = page?.intersectionRect.top
  })
  look.observe(document.documentElement)
}

/** The service puts its dialogs at the top, which may be far above what the reader sees: they open near the finger. */
function placeDialogs(event: TouchEvent & MouseEvent) {
  const { clientY = 0, screenY = 0 } = event.changedTouches?.[0] ?? event.touches?.[0] ?? event
  if (event.type === 'focusin' || (clientY <= 0 && seenFrom === undefined)) return
  const onPhone = screenY > 0 && clientY > screenY ? clientY - screenY + 24 : clientY - 360
  const top = seenFrom === undefined ? onPhone : seenFrom + 24
  document.documentElement.style.setProperty('--kv-logora-modal-top', `${Math.max(16, Math.floor(top))}px`)
}
