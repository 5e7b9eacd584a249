import { tellApp } from '@/ui/webPage/page/callHandler'
import { isPlainClick } from '@/ui/webPage/page/isPlainClick'

interface Options {
  siteDomain: string
  /** Pictures of cards that want a window of their own stand for the card. */
  imageHost: string
}

const cards = '.c-especial, .c-especial--default, .c-especial--principal'
const sectionLinks = '.o-nav--especiales__list a, a[href*="/especiales?"], a[href*="/especiales#"]'
/** One picture lies at several addresses, a file for each size of it. */
const pictureSources = ['src', 'srcset', 'data-full-src']
/** A finger that moved further has scrolled; one that stayed longer wanted something else. */
const tapRadius = 8
const longestTap = 900

/** The page of the specials: a whole card opens its article, not only the words on it. */
export default function specialsPage({ siteDomain, imageHost }: Options): void {
  let touch: { x: number; y: number; at: number; moved: boolean } | undefined
  /** Some of the site's links keep their address for its own scripts. */
  const whole = (link: Element | null | undefined) => {
    const written = link?.getAttribute('href') || link?.getAttribute('data-href')
    return written ? new URL(written, location.href).href : ''
  }
  const addressOf = (card: Element | null | undefined) => {
    const link =
      card?.querySelector('a.c-especial__social__text[href]') ??
      card?.querySelector('[data-type="specials-card"][href], [data-type="specials-card"][data-href]') ??
      card?.querySelector(`a[href*="${siteDomain}"]`) ??
      card
    return whole(link) || whole(card)
  }
  const open = (url: string) => tellApp('onTapArticle', { url })

  addEventListener(
    'pointerdown',
    ({ clientX: x, clientY: y }) => {
      touch = { x, y, at: Date.now(), moved: false }
    },
    { capture: true, passive: true },
  )
  addEventListener(
    'pointermove',
    ({ clientX, clientY }) => {
      if (touch && Math.hypot(clientX - touch.x, clientY - touch.y) > tapRadius) touch.moved = true
    },
    { capture: true, passive: true },
  )
  addEventListener(
    'click',
    (event) => {
      if (!isPlainClick(event)) return
      const target = event.target as Element | null
      const address = addressOf(target?.closest?.(cards))
      const section = address ? '' : whole(target?.closest?.(sectionLinks))
      // Keys and screen readers touch nothing: what is known of a finger is of an earlier one.
      const isTap = event.detail === 0 || !touch || (!touch.moved && Date.now() - touch.at <= longestTap)
      if (!section && !address) return
      event.preventDefault()
      event.stopPropagation()
      if (section) tellApp('onSpecialsSection', section)
      else if (isTap) open(address)
    },
    true,
  )

  const openWindow = window.open
  window.open = (address, ...rest) => {
    if (!imageHost || !`${address ?? ''}`.includes(imageHost))
      return openWindow.call(window, address, ...rest)
    const name = `${address}`.split('?')[0]!.split('/').pop()!
    const picture = [...document.querySelectorAll('img, source')].find((each) =>
      pictureSources.some((source) => each.getAttribute(source)?.includes(name)),
    )
    const url = addressOf(picture?.closest(cards))
    if (url) open(url)
    return null
  }
}
