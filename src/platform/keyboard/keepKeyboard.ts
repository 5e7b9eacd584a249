const scrollingKeys = new Set(['ArrowDown', 'ArrowUp', 'PageDown', 'PageUp', 'Home', 'End', ' '])

/** The part of a page that moves under its bars; a page of the site inside it moves by itself. */
function scrollerIn(page: Element): HTMLElement | undefined {
  return [...page.querySelectorAll<HTMLElement>('*')].find(
    (element) =>
      (element.matches('iframe:not([sandbox])') && element.clientHeight > innerHeight / 2) ||
      (element.scrollHeight > element.clientHeight + 1 &&
        element.clientHeight > 0 &&
        /auto|scroll/.test(getComputedStyle(element).overflowY) &&
        element.checkVisibility({ visibilityProperty: true })),
  )
}

function focus(element: HTMLElement) {
  // A place in the page, not a stop on the way through it.
  if (element.tabIndex < 0) element.tabIndex = -1
  element.focus({ preventScroll: true })
}

const currentPage = () =>
  [...document.querySelectorAll('[role="main"]:not([aria-hidden="true"])')].findLast(
    (page) => !page.closest('[aria-hidden="true"]'),
  )

const isNowhere = () => !document.activeElement || document.activeElement === document.body

/**
 * Readers who move by keyboard always stand somewhere. When what had the focus is gone, it goes to what was around it;
 * and while it rests on the page as a whole, the keys that scroll move the page's text, and letters reach the page of the
 * site that fills the screen: games are played with them. Answers with the way to end it.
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
      const around = trail.find((element) => element.isConnected && element.checkVisibility())
      if (around) focus(around)
    }, 400)
  }

  const passOn = ({ key, code, altKey, ctrlKey, metaKey }: KeyboardEvent) => {
    const scrolls = scrollingKeys.has(key)
    if (!(scrolls || key.length === 1) || altKey || ctrlKey || metaKey) return
    const page = currentPage()
    const isOnPage = isNowhere() || document.activeElement === page
    const scroller = isOnPage && page && scrollerIn(page)
    const site = (scroller as HTMLIFrameElement | undefined)?.contentDocument
    if (!scroller || !(scrolls || site)) return
    focus(scroller)
    // Later ones go there by themselves.
    if (!scrolls) site?.body.dispatchEvent(new KeyboardEvent('keydown', { key, code, bubbles: true }))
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
