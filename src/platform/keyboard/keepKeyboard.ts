const scrollingKeys = new Set(['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End', ' '])

/** Up and down, by itself. */
export const moves = (element: Element) =>
  element.scrollHeight > element.clientHeight + 1 &&
  element.clientHeight > 0 &&
  /auto|scroll/.test(getComputedStyle(element).overflowY)

/** Safari has `checkVisibility` only since 17.4. Places are asked for last: a covered page would be laid out for that. */
const isVisible = (element: HTMLElement) =>
  getComputedStyle(element).visibility === 'visible' && element.getClientRects().length > 0

/** Other sections of the front page lie beside the one that is read. */
function isInSight(element: HTMLElement) {
  const { left, right } = element.getBoundingClientRect()
  return isVisible(element) && right > 1 && left < innerWidth - 1
}

/** The part of a page that moves under its bars; a page of the site inside it moves by itself. */
function scrollerIn(page: Element): HTMLElement | undefined {
  return [...page.querySelectorAll<HTMLElement>('*')].find(
    (element) =>
      (moves(element) ||
        (element.matches('iframe:not([sandbox])') && element.clientHeight > innerHeight / 2)) &&
      isInSight(element),
  )
}

function isInScroller(element: Element) {
  for (let at: Element | null = element; at; at = at.parentElement) if (moves(at)) return true
  return false
}

function focus(element: HTMLElement) {
  // A place in the page, not a stop on the way through it.
  if (element.tabIndex < 0) element.tabIndex = -1
  element.focus({ preventScroll: true })
}

/** What the reader has before them: a layer over everything, or the page on top. */
const currentPage = () =>
  [...document.querySelectorAll('dialog[open]')].at(-1) ??
  [...document.querySelectorAll('[role="main"]:not([aria-hidden="true"])')]
    .filter((page) => !page.closest('[aria-hidden="true"]'))
    .at(-1)

const isNowhere = () => !document.activeElement || document.activeElement === document.body

/** Whoever has just pressed something in a bar goes on to read: only some keys mean what was pressed. */
function isLeftFor(key: string, pressed: Element): boolean {
  if (pressed.matches('[role="tab"]')) return key !== ' ' || pressed.matches('[aria-selected="true"]')
  return key !== ' ' && pressed.matches('a, button, [role="link"], [role="button"]')
}

/** As far as the key goes in a page of its own. */
function scrollByKey(view: Window, key: string, isShifted: boolean) {
  const page = view.innerHeight * 0.875
  const whole = view.document.documentElement.scrollHeight
  const steps: Record<string, number> = {
    ArrowDown: 40,
    ArrowUp: -40,
    PageDown: page,
    PageUp: -page,
    End: whole,
    Home: -whole,
    ' ': isShifted ? -page : page,
  }
  view.scrollBy({ top: steps[key], behavior: 'smooth' })
}

/**
 * Readers who move by keyboard always stand somewhere. When what had the focus is gone, it goes to what was around it;
 * and while it rests on the page as a whole or in a bar, the keys that scroll move the page's text, and letters reach the
 * page of the site that fills the screen: games are played with them. Answers with the way to end it.
 */
export function keepKeyboard(): () => void {
  let trail: HTMLElement[] = []
  const remember = ({ target }: FocusEvent) => {
    trail = []
    for (let at = target as HTMLElement | null; at && at !== document.body; at = at.parentElement)
      trail.push(at)
  }
  let timer: ReturnType<typeof setTimeout> | undefined
  const findAgain = () => {
    clearTimeout(timer)
    // What a press takes away is gone a moment later, and what comes in its place may take the focus by itself.
    timer = setTimeout(() => {
      if (!isNowhere() || !trail[0] || trail[0].isConnected) return
      const around = trail.find((element) => element.isConnected && isVisible(element)) ?? currentPage()
      if (around) focus(around as HTMLElement)
    }, 400)
  }

  const passOn = (event: KeyboardEvent) => {
    const { key, code, shiftKey, altKey, ctrlKey, metaKey } = event
    const scrolls = scrollingKeys.has(key)
    // The control that has the focus has taken it.
    if (event.defaultPrevented) return
    if (!(scrolls || key.length === 1) || altKey || ctrlKey || metaKey) return
    const page = currentPage()
    const at = document.activeElement
    const isOnPage = isNowhere() || at === page
    if (!page || !(isOnPage || (scrolls && at && isLeftFor(key, at) && !isInScroller(at)))) return
    const scroller = scrollerIn(page)
    const site = (scroller as HTMLIFrameElement | undefined)?.contentDocument
    if (!scroller || !(scrolls || site)) return
    focus(scroller)
    // The button that was left is not pressed.
    if (!isOnPage) event.stopPropagation()
    if (!site) return
    // Later ones go there by themselves.
    const isFree = site.body.dispatchEvent(
      new KeyboardEvent('keydown', { key, code, shiftKey, bubbles: true, cancelable: true }),
    )
    if (!scrolls) return
    event.preventDefault()
    if (isFree && site.defaultView) scrollByKey(site.defaultView, key, shiftKey)
  }

  document.addEventListener('focusin', remember)
  document.addEventListener('keyup', findAgain)
  document.addEventListener('keydown', passOn, true)
  return () => {
    clearTimeout(timer)
    document.removeEventListener('focusin', remember)
    document.removeEventListener('keyup', findAgain)
    document.removeEventListener('keydown', passOn, true)
  }
}
