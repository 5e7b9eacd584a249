import { prefersCalm } from '@/platform/calmMotion/prefersCalm'
import { isReturn } from '@/ui/webPage/page/isReturn'
import { placeNamed } from '@/ui/webPage/page/placeNamed'
import { whenReady } from '@/ui/webPage/page/whenReady'
import { plainText } from './plainText'

const tries = 20
const pause = 400
const names = ['conversacion', 'conversation', 'comentarios', 'comments', 'comment', 'comentar']
const places = [
  ...['id', 'class'].flatMap((name) =>
    ['convers', 'coment', 'comment'].map((part) => `[${name}*="${part}"]`),
  ),
  '[data-qa*="comment"],[data-testid*="comment"],[data-test*="comment"]',
  'a[href*="#comment"],a[href*="#coment"]',
]
const marks = ['comments', 'comment', 'conversation', 'conversacion', 'comentarios']
const headings = 'h1,h2,h3,h4,h5,h6,button,a,[role="button"]'

/** For readers who want to see the debate: it mostly arrives seconds after the page around it. */
export default function findComments(): void {
  const wish = new URLSearchParams(location.search).get('kv_app_scroll') ?? location.hash.slice(1)
  if (isReturn() || !marks.includes(wish.toLowerCase())) return
  let left = tries
  const stop = () => {
    left = 0
  }
  for (const touch of ['touchstart', 'pointerdown', 'wheel', 'keydown'])
    addEventListener(touch, stop, { passive: true, once: true, capture: true })

  const search = () => {
    if (left <= 0) return
    // Until the page is whole, nothing is missing.
    const isWhole = document.readyState === 'complete'
    if (isWhole) left--
    const place = commentsPlace()
    if (place) {
      place.scrollIntoView({ behavior: prefersCalm() ? 'instant' : 'smooth', block: 'start' })
      // Pictures above it may still come, which push it down on iPhones; or the debate itself, where this only leads to it.
      if (!isWhole) addEventListener('load', () => setTimeout(search, pause), { once: true })
    } else if (left > 0) setTimeout(search, pause)
    // Where nobody called them by a name that we know, they stand near the end.
    else window.scrollTo(0, Math.floor(document.documentElement.scrollHeight * 0.85))
  }
  whenReady(search)
}

function commentsPlace(): Element | undefined {
  const named = [location.hash.slice(1), ...names].map((id) => id && placeNamed(id)).find(Boolean)
  if (named) return named
  for (const place of places) {
    const found = document.querySelector(place)
    if (found) return found
  }
  return [...document.querySelectorAll(headings)].find((heading) => {
    const text = plainText(heading.textContent)
    return names.some((name) => text.includes(name))
  })
}
