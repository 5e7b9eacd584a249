import { whenReady } from '@/ui/webPage/page/whenReady'
import { heightInFrameMessage } from '../model/frameHeight'

interface Options {
  /** Where each network's own script is. */
  scripts: Record<string, string>
}

const posts: Record<string, string> = {
  twitter: 'blockquote.twitter-tweet,.twitter-timeline',
  instagram: 'blockquote.instagram-media',
  tiktok: '.tiktok-embed',
  facebook: '.fb-post,.fb-video',
}
/** By host: players that have one height at any width. */
const fixedHeights: [RegExp, number][] = [
  [/(?:^|\.)scribd\.com$/, 680],
  [/(?:^|\.)spotify\.com$/, 352],
]
const films = /(?:^|\.)(?:youtube(?:-nocookie)?\.com|vimeo\.com)$/
/** Words that don't shrink with the picture stand below it. */
const posted = /(?:^|\.)instagram\.com$/
/** What browsers give a frame that doesn't say how high it is, or only as a share of its page. */
const unsaid = 150

/** Pasted code was made for some page on a wide screen: frames get the width and the height that they need here. */
export default function fitFrames({ scripts }: Options): void {
  whenReady(() => {
    const container = document.querySelector('.embed-container') ?? document.body
    const loaded = [...document.scripts].map(({ src }) => scriptName(src))
    for (const [network, selector] of Object.entries(posts)) {
      const address = scripts[network]
      if (!address || loaded.includes(scriptName(address)) || !container.querySelector(selector)) continue
      const script = document.createElement('script')
      script.id = `__kv_${network}`
      script.src = address
      script.async = true
      document.body.append(script)
    }

    for (const frame of container.querySelectorAll('iframe')) fitFrame(frame)
    for (const picture of container.querySelectorAll('img')) keepSmall(picture)
    for (const table of container.querySelectorAll('table')) {
      if (table.closest('.table-scroll') || table.parentElement?.closest('table')) continue
      const place = document.createElement('div')
      place.className = 'table-scroll'
      table.replaceWith(place)
      place.append(table)
    }
    for (const paragraph of container.querySelectorAll('p'))
      if (!paragraph.textContent?.trim() && paragraph.querySelector(':not(br)') === null) paragraph.remove()
    while (container.lastChild && isGap(container.lastChild)) container.lastChild.remove()
  })

  addEventListener('message', ({ source, data }) => {
    const height = heightInFrameMessage(data)
    if (height <= 0 || source === parent) return
    for (const frame of document.querySelectorAll('iframe')) {
      if (frame.contentWindow !== source) continue
      const room = `${Math.min(height, 20_000)}px`
      // Taken out of its place, it would load anew.
      const place = frame.closest<HTMLElement>('.ratio-wrapper')
      if (place) place.style.paddingTop = room
      else {
        frame.style.height = room
        const own = ownPlaceOf(frame)
        // What follows would stand over it.
        if (own) own.style.minHeight = room
      }
    }
  })
}

/** Between two lines a break is none: only what ends the piece goes. */
const isGap = (node: Node) =>
  node.nodeName === 'BR' || (node.nodeType === Node.TEXT_NODE && !node.textContent?.trim())

/** Networks have the same script in many languages, and pasted code has it in any. */
const scriptName = (address: string) => address.replace(/[?#].*/, '').replace(/\/[a-z]{2}_[A-Z]{2}(?=\/)/, '')

/** A sign beside words, such as that of a network, isn't as wide as the page. */
function keepSmall(picture: HTMLImageElement) {
  const written = (side: 'width' | 'height') => picture.style[side] || (picture.getAttribute(side) ?? '')
  const width = written('width')
  const [size] = /^\d\d?(?=(?:px)?$)/.exec(width || written('height')) ?? []
  if (!size) return
  const room = width ? `width:${size}px!important` : `width:auto!important;max-height:${size}px`
  picture.style.cssText += `;display:inline;${room};vertical-align:middle`
}

/** Some code has brought a place that keeps the proportions of its frame. */
function ownPlaceOf(frame: HTMLIFrameElement): HTMLElement | undefined {
  const place = frame.offsetParent
  const isInPlace = getComputedStyle(frame).position === 'absolute' && place !== document.body
  return isInPlace && place instanceof HTMLElement ? place : undefined
}

function fitFrame(frame: HTMLIFrameElement) {
  const { width, height } = {
    width: frame.getAttribute('width') ?? '',
    height: frame.height.includes('%') ? Number.NaN : Number.parseInt(frame.height, 10),
  }
  // A link has no host where the address can't be read.
  const { hostname: host } = Object.assign(document.createElement('a'), { href: frame.src })
  // In a browser nothing within a closed text has an origin that could be named.
  frame.allow = 'autoplay; encrypted-media; picture-in-picture; fullscreen *'
  frame.setAttribute('loading', 'lazy')
  if (ownPlaceOf(frame)) return
  const fixed = fixedHeights.find(([name]) => name.test(host))?.[1]
  if (fixed) {
    frame.style.height = `${fixed}px`
    return
  }
  const ratio = (100 * height) / Number.parseInt(width, 10)
  const isOwnRatio = !width.includes('%') && ratio >= 30 && ratio <= 150 && !posted.test(host)
  // Charts that come with a script get their height from it, and here it couldn't give them any.
  const hasScript = document.querySelector('.embed-container script') !== null
  const isUnsaid = !(height > 0) && frame.clientHeight === unsaid && !hasScript
  const share = isOwnRatio ? ratio : films.test(host) ? 56.25 : isUnsaid ? 75 : undefined
  if (share === undefined) {
    if (height > 0) frame.style.height = `${height}px`
    return
  }
  const place = document.createElement('div')
  place.className = 'ratio-wrapper'
  place.style.paddingTop = `${share}%`
  frame.replaceWith(place)
  place.append(frame)
}
