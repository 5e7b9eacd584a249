import { heightOfFrame } from '@/features/news/detail/embedSources'
import { type Attributes, attributesOf } from '@/features/news/html/attributes'
import { htmlTokens } from '@/features/news/html/htmlTokens'
import { isOwnSiteHost, type WebHosts } from '@/features/web/rules/WebHosts'
import { parseLink } from '@/navigation/links/parseLink'

/** As pasted; a width in points makes the height a matter of proportions. */
export interface ForeignFrame {
  readonly address: string
  readonly height?: number
  readonly aspectRatio?: number
}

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
])

const deepest = 100
const pictures = new Set(['img', 'video', 'audio', 'svg', 'embed', 'hr'])

/** Have no end, and nothing in them. */
const lone = new Set(['br', 'hr', 'img', 'input', 'link', 'meta', 'source', 'wbr', 'embed', 'col'])

/**
 * Maps, films and charts of others, and what was pasted around them, in their order. Nothing when no such frame is there,
 * or when the code only works as a whole.
 */
export function partsAroundFrames(html: string, hosts: WebHosts): (string | ForeignFrame)[] {
  if (!/<iframe/i.test(html) || /<(?:script|style)\b/i.test(html)) return []
  const parts: (string | ForeignFrame)[] = []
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
      text += `</${token.name}>`
      const place = open.map(({ name }) => name).lastIndexOf(token.name)
      if (place >= 0) open.splice(place)
    } else {
      const tag = `<${token.name}${token.attributes}>`
      const frame = token.name === 'iframe' && foreignFrame(attributesOf(token.attributes), hosts)
      if (frame) {
        if (open.some(({ name }) => !wrappers.has(name))) return []
        endText()
        parts.push(frame)
        hasFrame = true
      } else if (token.kind === 'unreadable') {
        text += `${tag}${token.content}</${token.name}>`
        isSeen = true
      } else {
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

function foreignFrame(frame: Attributes, hosts: WebHosts): ForeignFrame | undefined {
  const address = (frame.get('src') ?? '').trim().replace(/^\/\//, 'https://')
  const link = parseLink(address)
  if (link?.scheme !== 'https' || isOwnSiteHost(link, hosts)) return undefined
  const height = heightOfFrame(frame)
  if (!height) return { address }
  const width = frame.get('width') ?? ''
  const aspectRatio = width.includes('%') ? Number.NaN : Number.parseInt(width, 10) / height
  return aspectRatio > 0.66 && aspectRatio < 3.34 ? { address, aspectRatio } : { address, height }
}
