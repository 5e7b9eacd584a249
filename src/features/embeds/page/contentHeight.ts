import { textOrMedia } from './textOrMedia'

export interface Measured {
  /** What the content needs. */
  height: number
  raw: number
  meaningful: number
  quality: 'good' | 'fallback'
  /** What scrolls by itself. */
  scrollers: Element[]
}

/** Of longer pages the beginning and the end are looked at. */
const mostNodes = 1_200

/** No piece is lower than a line with some air. */
const lowest = 64

/** The body's height is not its own in pages that stretch it over their frame: it follows whatever the app gives. */
let isStretched: boolean | undefined
let seen = { inner: 0, own: 0 }
/** With margins such a body ends somewhat above or below the end of its frame. */
const margins = 24

export function measureContent(forced: string): Measured {
  const { body, documentElement: root } = document
  const inner = window.innerHeight
  const own = Math.ceil(body.getBoundingClientRect().bottom + window.scrollY)
  const fills = Math.abs(own - inner) <= margins
  const follows = Math.abs(own - seen.own - (inner - seen.inner)) <= 1
  if (isStretched === undefined) isStretched = fills
  else if (inner !== seen.inner) isStretched = fills && follows
  seen = { inner, own }

  const scrollers: Element[] = []
  let meaningful = 0
  let count = 0
  const look = (element: Element) => {
    if (++count > mostNodes) return
    const kind = textOrMedia(element)
    if (kind === 'machine') return
    const { display, visibility, opacity, position, overflowY } = getComputedStyle(element)
    if (display === 'none' || position === 'fixed' || opacity === '0') return
    const { bottom, width, height } = element.getBoundingClientRect()
    const isSeen = width >= 2 && height >= 2 && visibility !== 'hidden'
    if (isSeen && kind !== undefined) meaningful = Math.max(meaningful, bottom + window.scrollY)
    const scrolls = /auto|scroll|overlay/.test(overflowY) || (forced !== '' && element.matches(forced))
    if (element !== body && overflowY !== 'visible') {
      if (isSeen) meaningful = Math.max(meaningful, bottom + window.scrollY)
      if (scrolls && element.scrollHeight > element.clientHeight + 4) scrollers.push(element)
      return
    }
    // What is folded away keeps its size in newer browsers.
    const isFolded = element.tagName === 'DETAILS' && !element.hasAttribute('open')
    for (const child of element.children) if (!isFolded || child.tagName === 'SUMMARY') look(child)
  }
  look(body)
  // The end of a page that is too long to be looked at whole.
  if (count > mostNodes) {
    const last = body.lastElementChild
    if (last) meaningful = Math.max(meaningful, last.getBoundingClientRect().bottom + window.scrollY)
  }

  meaningful = Math.ceil(meaningful)
  const whole = Math.max(body.scrollHeight, root.scrollHeight)
  const raw = isStretched ? Math.max(meaningful, whole > inner ? whole : 0) : Math.max(own, meaningful)
  const needed = isStretched && meaningful > 0 ? Math.min(meaningful + 16, whole) : raw
  const height = Math.max(lowest, needed || whole)
  return {
    height,
    raw: Math.max(lowest, raw || whole),
    // The app adds a little room to what can be seen; here the page's own margins are counted already.
    meaningful: height - 8,
    quality: meaningful > 0 ? 'good' : 'fallback',
    scrollers,
  }
}
