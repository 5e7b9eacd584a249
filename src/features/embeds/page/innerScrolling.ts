import type { BridgeJson } from '../model/ElectionPageBridgeConfig'

/** What interactive pages mark for the app, besides the older pages' own names. */
const contract = {
  region: '[data-kv-scroll-region]',
  panel: '[data-kv-dropdown-panel], [data-kv-collapsible-panel]',
}

const all = (selector: string) =>
  selector === '' ? [] : [...document.querySelectorAll<HTMLElement>(selector)]

const isVisible = (element: Element) => {
  const { width, height } = element.getBoundingClientRect()
  return width >= 4 && height >= 4 && getComputedStyle(element).visibility !== 'hidden'
}

const canScroll = (element: Element) =>
  element.scrollHeight > element.clientHeight + 4 &&
  /auto|scroll|overlay/.test(getComputedStyle(element).overflowY)

/** Menus that lie open over the page: a finger on them moves them, not the article. */
export function openPanels({ deptoRegionSelector, enableDeptoMenuState }: BridgeJson): HTMLElement[] {
  const marked = all(contract.panel)
  const menus = enableDeptoMenuState ? all(deptoRegionSelector) : []
  return [...marked, ...menus].filter(
    (panel) =>
      !panel.hidden && panel.getAttribute('aria-hidden') !== 'true' && canScroll(panel) && isVisible(panel),
  )
}

/** Where they are, for whoever has to decide about a touch before the page hears of it. */
export function scrollersOf(elements: readonly Element[]) {
  return elements
    .filter(isVisible)
    .map((element) => {
      const { left, top, right, bottom, width, height } = element.getBoundingClientRect()
      const { scrollTop, scrollHeight, clientHeight } = element
      const area = Math.round(width * height)
      const edges = [left, top, right, bottom].map(Math.round)
      const [l = 0, t = 0, r = 0, b = 0] = edges
      return { left: l, top: t, right: r, bottom: b, area, scrollTop, scrollHeight, clientHeight }
    })
    .sort((a, b) => a.top - b.top || a.left - b.left)
}

const isInFrame = window.parent !== window

/** The inner parts scroll well and keep it to themselves; the large boxes around them don't scroll at all. */
export function tuneScrolling(config: BridgeJson) {
  const { disableContainerScrollSelector, scrollTuningLegacySelector, forceScrollableSelector } = config
  const put = (element: HTMLElement, name: string, value: string, priority?: 'important') => {
    if (element.style.getPropertyValue(name) !== value) element.style.setProperty(name, value, priority)
  }
  for (const box of all(disableContainerScrollSelector)) put(box, 'overflow', 'hidden', 'important')
  if (config.enableForceScrollable)
    for (const part of all(forceScrollableSelector)) put(part, 'overflow-y', 'auto')
  for (const part of [...all(contract.region), ...all(contract.panel), ...all(scrollTuningLegacySelector)]) {
    if (!canScroll(part)) continue
    put(part, 'touch-action', 'pan-y')
    // On phones the app decides who gets a finger. A browser hands it on by itself once the part is at its end.
    if (!isInFrame) put(part, 'overscroll-behavior-y', 'contain')
    put(part, '-webkit-overflow-scrolling', 'touch')
  }
}
