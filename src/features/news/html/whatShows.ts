import type { Attributes } from './attributes'
import { stripHtmlToText } from './stripHtmlToText'

const media = /<(?:iframe|embed|object|img|video|audio|svg|script)\b/i
/** These may come without a word: they are drawn from their address. */
const post = /\b(?:instagram-media|twitter-tweet|twitter-timeline|tiktok-embed|fb-post|fb-video)\b/i

export const isPost = (code: string): boolean => post.test(code)

/** Whether a piece of code has words, pictures, frames, or a place that a script fills. */
export const showsSomething = (code: string): boolean =>
  media.test(code) || post.test(code) || stripHtmlToText(code) !== ''

/** Code that needs no page of its own: words, links, lists and simple tables. Posts are more than their quotation. */
export const isRichText = (code: string): boolean =>
  !media.test(code) && !post.test(code) && !/<(?:style|form|canvas)\b/i.test(code) && !hasIntricateTable(code)

/** Cells over several rows, and tables within tables. */
function hasIntricateTable(code: string): boolean {
  if (/\srowspan\s*=\s*["']?(?!1\b)\d/i.test(code)) return true
  let open = 0
  for (const [, slash] of code.matchAll(/<(\/?)table\b/gi)) {
    open += slash ? -1 : 1
    if (open > 1) return true
  }
  return false
}

const place = /<(?:(?:div|canvas)\b[^<>]{0,300}\s(?:id|data-[\w-]+)|script\b[^<>]{0,300}\sid)\s*=/i

/** Whether there is a place that a script may fill. */
export const hasPlace = (code: string): boolean => place.test(code) || post.test(code)

const dot = /^[01](?:px)?$/

/** Pictures and frames of a single point count readers, and were made not to be seen. */
export function isInvisible(found: Attributes): boolean {
  const [width = '', height = ''] = ['width', 'height'].map((side) => found.get(side)?.trim())
  // A frame as wide as its page gets its height from what it shows.
  const isFlat = dot.test(height) && !width.endsWith('%')
  return dot.test(width) || isFlat || /display\s*:\s*none/i.test(found.get('style') ?? '')
}
