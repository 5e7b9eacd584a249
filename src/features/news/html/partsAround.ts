import { codeOf } from './codeOf'
import type { HtmlToken } from './htmlTokens'
import { isPost, showsSomething } from './whatShows'

/** What can be closed before a piece and opened again behind it, with nobody seeing a difference. */
const wrappers = new Set([
  'p',
  'div',
  'figure',
  'picture',
  'center',
  'section',
  'article',
  'blockquote',
  'h2',
  'h3',
  'h4',
  'ul',
  'li',
  'span',
  'b',
  'strong',
  'i',
  'em',
  'font',
])

/** What is left of an item whose words all stand before its piece. */
const emptyItem = /<li\b[^<>]*>\s*<\/li>/gi

const deepest = 100

/** Have no end, and nothing in them. */
const lone = new Set(['br', 'hr', 'img', 'input', 'link', 'meta', 'source', 'wbr', 'embed', 'col'])

/**
 * Pieces that were found among the tokens of a text, and what was pasted around them, in their order. Nothing when there are
 * none, or when the code only works as a whole.
 */
export function partsAround<Piece extends object>(items: readonly (HtmlToken | Piece)[]): (string | Piece)[] {
  const parts: (string | Piece)[] = []
  const open: { name: string; tag: string }[] = []
  let text = ''
  let hasPiece = false
  const endText = () => {
    const ends = open.map(({ name }) => `</${name}>`).reverse()
    if (showsSomething(text)) parts.push((text + ends.join('')).replace(emptyItem, ''))
    text = open.map(({ tag }) => tag).join('')
  }
  for (const item of items) {
    if (!('kind' in item)) {
      // A post that never ends would take the words before the piece for its own.
      if (open.some(({ name, tag }) => !wrappers.has(name) || (name === 'blockquote' && isPost(tag))))
        return []
      endText()
      parts.push(item)
      hasPiece = true
      continue
    }
    const code = codeOf(item)
    text += code
    if (item.kind === 'close') {
      const place = open.map(({ name }) => name).lastIndexOf(item.name)
      if (place >= 0) open.splice(place)
    } else if (item.kind === 'open') {
      if (!lone.has(item.name)) open.push({ name: item.name, tag: code })
      // Damaged code: tags that never end.
      if (open.length > deepest) return []
    } else if (item.kind === 'unreadable' && /^(?:script|style)$/.test(item.name)) return []
  }
  endText()
  return hasPiece ? parts : []
}
