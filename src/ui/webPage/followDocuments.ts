import { Latest } from '@/core/async/latest'
import { wait } from '@/core/async/wait'
import { seconds } from '@/core/time/durations'
import { outsideApps } from '@/platform/openAddress/openAddress'
import { forgetTap } from '@/platform/secondTap/guardTap'
import { openFields } from '@/ui/fields/openFields'
import { isSilent, statusOf, statusOfGate, whyClosed } from './askSite'
import { noteTouch } from './noteTouch'
import { isWithoutPage, PageError } from './PageError'
import { isPlainClick } from './page/isPlainClick'
import { touchedLink } from './page/touchedLink'
import { watchTaps } from './page/watchTaps'
import type { PageRequest, ShownPage, WebPageControls, WebPageProps } from './WebPageProps'

interface FollowedFrame extends Pick<WebPageControls, 'open' | 'reload' | 'goBack'> {
  stop: () => void
}

type Page = Window & typeof globalThis

/** Most pages have begun by then. */
const promptness = 1 * seconds

/** A page that was left by a link or a step of its own, and how far down the reader was. */
interface Step {
  address: string
  top: number
}

/**
 * Runs the scripts in each document that a frame shows, and asks before the page leads elsewhere. Browsers tell nobody
 * that a document begins; the newsroom's pages say "pagestart" in their first line. Others get the scripts when loaded.
 *
 * No step inside the frame becomes one in the browser's history: there its back button would move the frame while the
 * app's own addresses stay behind. So the way back inside the frame is kept here.
 */
export function followDocuments(
  frame: HTMLIFrameElement,
  props: { readonly current: WebPageProps },
): FollowedFrame {
  const behind: Step[] = []
  let begun: Document | undefined
  /** The page has said that it begins: it is the site's own, with its own words for what went wrong. */
  let hasGreeted = false
  const waits = new Latest()
  /** Where the app leads the page, or lets it go: that is not asked about again. */
  let pass = frame.src
  let returnsTo = props.current.startsAt
  /** The reader writes a password in the page. */
  let leaveField = () => {}

  const page = () => frame.contentWindow as Page
  const shown = (): ShownPage => ({
    address: page().location.href,
    title: page().document.title,
    canGoBack: behind.length > 0,
  })
  const lead = (address: string) => {
    pass = new URL(address, location.href).href
    page().location.replace(pass)
    void awaitPage()
  }
  const awaitPage = async () => {
    if (!isSilent) return
    const isAwaited = waits.start()
    await wait(promptness)
    if (!isAwaited() || (await statusOf(pass)) !== undefined) return
    const reason = await whyClosed(pass)
    if (isAwaited()) props.current.onError?.(reason)
  }
  const open: WebPageControls['open'] = (address, { replaces = false } = {}) => {
    // A foreign page could not be followed from here, nor kept from leading the whole window away.
    if (new URL(address, location.href).origin !== location.origin) return void outsideApps.open(address)
    // To a page that could not be reached there is no way back.
    if (!replaces && frame.contentDocument)
      behind.push({ address: page().location.href, top: page().scrollY })
    lead(address)
  }
  const goBack = () => {
    const step = behind.pop()
    if (!step) return
    returnsTo = step.top
    // At once: whoever goes on from here would find the page that is left in the browser's own history.
    if (frame.contentDocument && !step.address.includes('#'))
      History.prototype.replaceState.call(page().history, null, '', step.address)
    lead(step.address)
  }
  const toPlace = () => {
    if (returnsTo) page().scrollTo({ top: returnsTo, behavior: 'instant' })
  }
  /** Pictures without a size have pushed the reader's place down meanwhile; a page that lies covered has no places yet. */
  const settle = () => {
    toPlace()
    if (page().innerHeight > 0) returnsTo = undefined
  }
  /** Nothing as long as it has to be asked for. */
  const status = () => {
    const [visit] = page().performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    return visit?.responseStatus ?? (isSilent && !hasGreeted ? undefined : 200)
  }
  /** What the site says in place of a page is not what the reader waits for. */
  const tellReady = () => {
    if ((status() ?? 400) < 400) props.current.onReady?.()
  }
  const mayOpen = (address: string, request: PageRequest) =>
    props.current.mayOpen?.(address, request) !== false

  /** Links and scripts that want a window of their own go on in this one. */
  const openWindow = (address: string) => {
    if (/^(?:about|javascript):/i.test(address)) return
    if (mayOpen(address, { isTap: true, isNewWindow: true })) open(address)
  }

  const follow = (visited: Page) => {
    const { document, navigation, history } = visited
    const { replaceState } = history
    const stepping =
      (isForward: boolean): History['pushState'] =>
      (...step) => {
        const left = { address: visited.location.href, top: visited.scrollY }
        replaceState.apply(history, step)
        if (visited.location.href === left.address) return
        if (isForward) behind.push(left)
        pass = visited.location.href
        props.current.onStep?.(shown())
      }
    history.pushState = stepping(true)
    history.replaceState = stepping(false)
    visited.addEventListener('pointerdown', (touch) => noteTouch(frame, touch), true)
    visited.addEventListener('keydown', forgetTap, true)
    const isAtTap = watchTaps(visited)
    visited.open = (address = '') => {
      // Browsers hold back windows that nobody has asked for; so does this.
      if (isAtTap() && `${address}` !== '') openWindow(new URL(address, visited.location.href).href)
      return null
    }
    // The last to hear of it: what the page itself does with the tap comes first.
    visited.addEventListener('click', (event) => {
      const link = touchedLink(event)
      if (!link || !isPlainClick(event) || event.defaultPrevented || link.protocol === 'javascript:') return
      const isForWindow = link.target !== '' && link.target !== '_self'
      // Browsers drop links to files and the like without a word to anybody.
      const isUnheard = !navigation || !link.protocol.startsWith('http')
      const isOther = !isSamePage(link.href, visited.location.href) && !link.hasAttribute('download')
      if (!isForWindow && !(isUnheard && isOther)) return
      event.preventDefault()
      if (mayOpen(link.href, { isTap: true, isNewWindow: isForWindow })) open(link.href)
    })
    // Safari knows it since 26.2, Firefox since 147.
    navigation?.addEventListener('navigate', (event) => {
      const { destination, navigationType, formData, downloadRequest } = event
      const { url } = destination
      if (url === pass || navigationType === 'reload' || navigationType === 'traverse') return
      if (destination.sameDocument) {
        if (!event.hashChange || navigationType !== 'push') return
        event.preventDefault()
        return visited.location.replace(url)
      }
      if (downloadRequest !== null && downloadRequest !== undefined) {
        if (!props.current.onDownload) return
        event.preventDefault()
        return props.current.onDownload(url)
      }
      if (formData) {
        pass = url
        return
      }
      event.preventDefault()
      // What a script does at a tap is the reader's wish too.
      const isTap = event.userInitiated || isAtTap()
      if (mayOpen(url, { isTap, isNewWindow: false })) open(url, { replaces: navigationType === 'replace' })
    })
    visited.addEventListener('focusin', ({ target }) => {
      if ((target as Element).matches?.('input[type=password]')) leaveField = openFields.add('site')
    })
    for (const end of ['focusout', 'pagehide']) visited.addEventListener(end, () => leaveField())
    visited.addEventListener('scroll', () => props.current.onScroll?.(visited.scrollY), { passive: true })
    visited.addEventListener('resize', () => {
      if (document.readyState === 'complete') settle()
    })
    document.addEventListener('DOMContentLoaded', () => {
      toPlace()
      tellReady()
    })
  }

  const begin = () => {
    const visited = page()
    const { href } = visited.location
    // Before its first page a frame shows an empty one.
    if (frame.contentDocument === begun || href === 'about:blank') return
    waits.cancel()
    // A page that was quicker than us has led here, or the site itself has.
    if (href !== pass && !mayOpen(href, { isTap: false, isNewWindow: false })) return
    hasGreeted = visited.document.readyState === 'loading'
    begun = visited.document
    pass = href
    visited.isReturn = returnsTo !== undefined
    follow(visited)
    props.current.onStart?.(shown())
    for (const script of props.current.scripts ?? []) visited.eval(script)
    if (!hasGreeted) tellReady()
  }
  const end = async () => {
    if (!frame.contentDocument) {
      waits.cancel()
      return props.current.onError?.(await whyClosed(pass))
    }
    begin()
    if (frame.contentDocument !== begun) return
    const answer = status() ?? (await statusOfGate(pass))
    if (frame.contentDocument !== begun) return
    if (answer >= 400) props.current.onError?.(new PageError('status', `HTTP ${answer}`, answer))
    if (isWithoutPage(answer)) return
    settle()
    props.current.onLoad?.(shown())
  }

  frame.addEventListener('pagestart', begin)
  frame.addEventListener('load', end)
  void awaitPage()
  return {
    open,
    reload() {
      const isShown = frame.contentDocument && isSamePage(page().location.href, pass)
      if (!isShown) return lead(pass)
      page().location.reload()
      void awaitPage()
    },
    goBack,
    stop() {
      waits.cancel()
      leaveField()
      frame.removeEventListener('pagestart', begin)
      frame.removeEventListener('load', end)
    },
  }
}

const isSamePage = (one: string, other: string) => one.split('#')[0] === other.split('#')[0]
