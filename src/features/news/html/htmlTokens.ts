/** A stretch of text, or a tag with its name in lower case. */
export type HtmlToken =
  | { readonly kind: 'text'; readonly text: string }
  | { readonly kind: 'open'; readonly name: string; readonly attributes: string }
  | { readonly kind: 'close'; readonly name: string }
  /** An element that nobody reads, with all that it holds. */
  | {
      readonly kind: 'unreadable'
      readonly name: string
      readonly attributes: string
      readonly content: string
    }

/** What stands between these tags is meant for machines. */
const unreadable = new Set(['script', 'style', 'iframe', 'object', 'noscript', 'title', 'template'])
/** Without an end these swallow the rest, as in a browser; the others are passed over as lone tags. */
const swallowing = new Set(['script', 'style'])

const tagStart = /<(\/?)([a-z][a-z\d]*)/iy

/**
 * Goes through the text once, from its beginning to its end, whatever is left open in it: what was looked for in vain
 * is not looked for again. `isWhole` names further elements that are wanted with all that they
 * hold, if they have an end.
 */
export function htmlTokens(
  html: string,
  isWhole?: (name: string, attributes: string) => boolean,
): HtmlToken[] {
  const tokens: HtmlToken[] = []
  const missing = new Set<string>()
  let textStart = 0
  let at = html.indexOf('<')

  const endText = (until: number) => {
    if (until > textStart) tokens.push({ kind: 'text', text: html.slice(textStart, until) })
  }
  /** The place behind the next `end`; nothing when there is none. */
  const behind = (end: string, from: number): number | undefined => {
    if (missing.has(end)) return undefined
    const place = html.indexOf(end, from)
    if (place >= 0) return place + end.length
    missing.add(end)
    return undefined
  }
  const behindElement = (name: string, from: number): number | undefined => {
    if (missing.has(name)) return undefined
    const end = new RegExp(`</${name}\\s*>`, 'gi')
    end.lastIndex = from
    if (end.test(html)) return end.lastIndex
    missing.add(name)
    return undefined
  }
  /** A quoted ">" does not end a tag. After a quote that is never closed, quotes count no more. */
  const behindTag = (from: number): number | undefined => {
    if (missing.has('quotes')) return behind('>', from)
    for (let place = from; place < html.length; place++) {
      const sign = html[place]
      if (sign === '>') return place + 1
      if (sign !== '"' && sign !== "'") continue
      place = html.indexOf(sign, place + 1)
      if (place < 0) break
    }
    missing.add('quotes')
    return behind('>', from)
  }

  while (at >= 0) {
    tagStart.lastIndex = at
    const [start, slash, written = ''] = tagStart.exec(html) ?? []
    const isRemark = start === undefined && /[!?]/.test(html[at + 1] ?? '')
    const end = isRemark
      ? html.startsWith('<!--', at)
        ? behind('-->', at)
        : behind('>', at)
      : start && behindTag(at + start.length)
    if (end) {
      endText(at)
      textStart = end
      const name = written.toLowerCase()
      if (slash) tokens.push({ kind: 'close', name })
      else if (start) {
        const attributes = html.slice(at + start.length, end - 1)
        const isUnread = unreadable.has(name)
        const behindWhole = isUnread || isWhole?.(name, attributes) ? behindElement(name, end) : undefined
        if (isUnread || behindWhole) {
          textStart = behindWhole ?? (swallowing.has(name) ? html.length : end)
          const content = html.slice(end, textStart).replace(/<\/[a-z]+\s*>$/i, '')
          tokens.push({ kind: 'unreadable', name, attributes, content })
        } else tokens.push({ kind: 'open', name, attributes })
      }
    }
    at = html.indexOf('<', Math.max(textStart, at + 1))
  }
  endText(html.length)
  return tokens
}
