import { tellApp } from '@/ui/webPage/page/callHandler'
import { whenReady } from '@/ui/webPage/page/whenReady'
import type { BridgeJson } from '../model/ElectionPageBridgeConfig'
import { measureContent } from './contentHeight'
import { openPanels, scrollersOf, tuneScrolling } from './innerScrolling'

type Probe = { remeasure: () => void }

/** A touch explains what changes soon after it. */
const touchExplains = 1_200

/** Nobody knows yet how high they are. */
const awaitedPictures = () =>
  [...document.querySelectorAll('img')].filter(({ naturalHeight }) => naturalHeight === 0).length

/**
 * Tells the app how high the page wants to be and which of its parts scroll by themselves, now and after every change. A
 * second script in the same page only has the first one look again.
 */
export default function measureEmbed(config: BridgeJson): void {
  const shelf = window as unknown as Record<string, Probe | undefined>
  const probe = shelf[config.remeasureObjectName]
  if (probe) {
    probe.remeasure()
    return
  }

  const call = (handler: string | null, ...args: unknown[]) => {
    if (handler) tellApp(handler, ...args)
  }
  let touchedAt = Number.NEGATIVE_INFINITY
  const told = { height: -1, width: 0, regions: '' }
  let awaited = 0
  /** Those that the device has kept are there in an instant: until then the page would be low, and then high again. */
  let isInstantOver = false
  let scrollers: Element[] = []
  let isLocked: boolean | undefined

  const tellRegions = () => {
    const size = { vw: window.innerWidth, vh: window.innerHeight }
    const menus = openPanels(config)
    const regions = scrollersOf(scrollers)
    const all = JSON.stringify([regions, scrollersOf(menus), size])
    if (all === told.regions) return
    told.regions = all
    call(config.curulesRegionHandlerName, { active: regions.length > 0, regions, ...size })
    call(config.deptoMenuHandlerName, { open: menus.length > 0, regions: scrollersOf(menus), ...size })
  }
  const tell = (source: string) => {
    isInstantOver ||= source === 'timer'
    // The browser hasn't given the frame its place yet: it says so with a resize.
    if (window.innerWidth === 0) return
    tuneScrolling(config)
    const measured = measureContent(config.forceScrollableSelector)
    scrollers = measured.scrollers
    const { height, raw, meaningful, quality } = measured
    const isReaders = performance.now() - touchedAt < touchExplains
    const pictures = awaitedPictures()
    const cause = isReaders ? 'touch' : pictures < awaited ? 'picture' : source
    awaited = pictures
    // Of another width the app knows nothing yet, also when the page is as high as before.
    const isNew = height !== told.height || window.innerWidth !== told.width
    const isWaiting = pictures > 0 && !isInstantOver
    if (height > 0 && !isWaiting && (isNew || source === 'remeasure')) {
      told.height = height
      told.width = window.innerWidth
      const vh = Math.max(window.screen.height, 1)
      const report = { h: height, raw, meaningful, vh, quality, source: cause }
      call(config.heightHandlerName, report)
    }
    tellRegions()
  }

  let waiting: ReturnType<typeof setTimeout> | undefined
  const tellSoon = (source: string) => {
    clearTimeout(waiting)
    waiting = setTimeout(() => tell(source), 70)
  }
  shelf[config.remeasureObjectName] = { remeasure: () => tell('remeasure') }

  const capture = (isWanted: boolean) => {
    if (isWanted === isLocked) return
    isLocked = isWanted
    call(isWanted ? config.gestureLockHandlerName : config.gestureReleaseHandlerName)
  }
  const controls = 'button, [role="button"], select, input, textarea, [aria-haspopup], [aria-expanded]'
  document.addEventListener(
    'touchstart',
    ({ target }) => {
      touchedAt = performance.now()
      const element = target as Element
      capture([...scrollers, ...openPanels(config)].some((each) => each.contains(element)))
    },
    { capture: true, passive: true },
  )
  for (const end of ['touchend', 'touchcancel'])
    document.addEventListener(end, () => capture(false), { capture: true, passive: true })
  document.addEventListener(
    'click',
    ({ target }) => {
      touchedAt = performance.now()
      if ((target as Element).closest?.(controls)) tellSoon('click')
    },
    true,
  )
  document.addEventListener('scroll', () => setTimeout(tellRegions, 70), { capture: true, passive: true })

  whenReady(() => {
    tell('init')
    new ResizeObserver(() => tellSoon('resize')).observe(document.body)
    new MutationObserver(() => tellSoon('mutation')).observe(document.documentElement, {
      childList: true,
      subtree: true,
      attributeFilter: ['class', 'style', 'hidden', 'open', 'aria-expanded', 'aria-hidden', 'aria-controls'],
    })
    addEventListener('resize', () => tellSoon('resize'))
    addEventListener('load', () => tell('load'))
    // Pictures and frames without a size.
    document.addEventListener('load', () => tellSoon('load'), true)
    addEventListener('kv:interactive-layout-changed', () => tell('contract-event'))
    for (const later of [220, 600, 1_200]) setTimeout(() => tell('timer'), later)
  })
}
