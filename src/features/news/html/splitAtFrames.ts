import { type Attributes, attributesOf } from './attributes'
import { codeOf } from './codeOf'
import { htmlTokens } from './htmlTokens'

/** What can be closed before a frame and opened again behind it, with nobody seeing a difference. */
const wrappers = new Set([
  'p',
  'div',
  'figure',
  'center',
  'section',
  'article',
  'span',
  'b',
  'strong',
  'i',
  'em',
  'font',
])

const deepest = 100
const pictures = new Set(['img', 'video', 'audio', 'svg', 'embed', 'hr'])

/** Have no end, and nothing in them. */
const lone = new Set(['br', 'hr', 'img', 'input', 'link', 'meta', 'source', 'wbr', 'embed', 'col'])

const places = { iframe: /<iframe/i, img: /<img/i }

/**
 * Some frames or pictures of a piece of HTML, as `read` gives them, and what was pasted around them, in their order. Nothing
 * when there are none, or when the code only works as a whole.
 */
export function splitAtFrames<Frame extends object>(
  html: string,
  read: (frame: Attributes) => Frame | undefined,
  element: keyof typeof places = 'iframe',
): (string | Frame)[] {
  if (!places[element].test(html) || /<(?:script|style)\b/i.test(html)) return []
  const parts: (string | Frame)[] = []
  const open: { name: string; tag: string }[] = []
  let text = ''
  let isSeen = false
  let hasFrame = false
  const endText = () => {
    const ends = open.map(({ name }) => `</${name}>`).reverse()
    if (isSeen) parts.push(text + ends.join(''))
    text = open.map(({ tag }) => tag).join('')
    isSeen = false
  }
  for (const token of htmlTokens(html)) {
    if (token.kind === 'text') {
      text += token.text
      isSeen ||= /[^\s\u00a0]/.test(token.text.replaceAll('&nbsp;', ''))
    } else if (token.kind === 'close') {
      text += codeOf(token)
      const place = open.map(({ name }) => name).lastIndexOf(token.name)
      if (place >= 0) open.splice(place)
    } else {
      const frame = token.name === element && read(attributesOf(token.attributes))
      if (frame) {
        if (open.some(({ name }) => !wrappers.has(name))) return []
        endText()
        parts.push(frame)
        hasFrame = true
      } else if (token.kind === 'unreadable') {
        text += codeOf(token)
        isSeen = true
      } else {
        const tag = codeOf(token)
        text += tag
        isSeen ||= pictures.has(token.name)
        if (!lone.has(token.name)) open.push({ name: token.name, tag })
        // Damaged code: tags that never end.
        if (open.length > deepest) return []
      }
    }
  }
  endText()
  return hasFrame ? parts : []
}
