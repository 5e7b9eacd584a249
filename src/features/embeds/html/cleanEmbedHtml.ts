import { type Attributes, attributesOf } from '@/features/news/html/attributes'
import { htmlTokens } from '@/features/news/html/htmlTokens'
import { contactSchemes } from '@/features/news/html/meantAddress'
import { isInvisible } from '@/features/news/html/whatShows'
import { schemeOf } from '@/platform/openAddress/isRefusedAddress'
import { escapeHtml } from './escapeHtml'

/** What a piece of HTML may be made of. Of other elements only the words remain. */
const elements = new Set(
  `a abbr address article aside audio b bdi blockquote br caption cite code col colgroup dd del details dfn div dl dt em
  figcaption figure footer h1 h2 h3 h4 h5 h6 header hr i img ins kbd li main mark nav ol p picture pre q s samp section small
  source span strong sub summary sup table tbody td tfoot th thead time tr track u ul video wbr
  html head body`.split(/\s+/),
)
const shapes = new Set(
  `svg g path circle ellipse line polyline polygon rect text tspan defs lineargradient radialgradient stop desc clippath`.split(
    ' ',
  ),
)
const isKnown = (name: string) => elements.has(name) || shapes.has(name)
const attributes =
  /^(?:class|id|style|title|alt|lang|dir|role|width|height|align|valign|border|cellpadding|cellspacing|bgcolor|colspan|rowspan|scope|headers|span|start|reversed|value|type|datetime|cite|open|controls|loop|muted|poster|preload|playsinline|allowfullscreen|frameborder|loading|srcset|sizes|media|async|defer|charset|href|src|data-[\w.-]+|aria-[\w-]+|viewbox|preserveaspectratio|d|x|y|x1|x2|y1|y2|cx|cy|r|rx|ry|dx|dy|points|fill|fill-[\w-]+|stroke|stroke-[\w-]+|opacity|transform|vector-effect|offset|stop-[\w-]+|text-anchor|font-[\w-]+|gradientunits|gradienttransform|clip-path|xmlns|xlink:href)$/
const addresses = new Set(['href', 'xlink:href', 'src', 'poster', 'cite', 'data-href', 'data-src'])
/**
 * Others' HTML with only what is known to be harmless. Scripts stay when they come from a service that the newspaper knows
 * and say so by their address; a piece with a program of its own belongs on a page of its own.
 */
export function cleanEmbedHtml(html: string, isKnownScript: (address: string) => boolean): string {
  let isServed = false
  return htmlTokens(html)
    .map((token) => {
      // A bracket that belongs to no tag must not begin one with what follows.
      if (token.kind === 'text') return token.text.replace(/</g, '&lt;')
      const { kind, name } = token
      if (kind === 'close') return isKnown(name) ? `</${name}>` : ''
      const found = attributesOf(token.attributes)
      if (kind === 'open') {
        if (!isKnown(name)) return ''
        // A shape that stays open would hold the next ones, and hide them.
        const isClosed = shapes.has(name) && /\/\s*$/.test(token.attributes)
        return openTag(name, found) + (isClosed ? `</${name}>` : '')
      }
      if (name === 'style') return `<style>${cleanStyle(token.content.replace(/</g, ''))}</style>`
      const post = name === 'iframe' ? wholePost(found) : undefined
      if (post) return post
      if (name === 'script') isServed = isKnownScript(found.get('src') ?? '')
      // Charts bring a picture of themselves for where their script doesn't run.
      if (name === 'noscript' && !isServed) return pictureIn(token.content, html)
      const isKept = name === 'iframe' || (name === 'script' && isServed)
      return isKept ? `${openTag(name, found)}</${name}>` : ''
    })
    .join('')
}

function pictureIn(inside: string, whole: string): string {
  const pictures = htmlTokens(inside).flatMap((token) =>
    token.kind === 'open' && token.name === 'img' ? attributesOf(token.attributes) : [],
  )
  const picture = pictures.find((found) => !isInvisible(found))
  // What loads late on the site stands there once more.
  const source = picture?.get('src') ?? ''
  return picture && whole.indexOf(source) === whole.lastIndexOf(source) ? openTag('img', picture) : ''
}

function openTag(name: string, found: Attributes): string {
  const kept = [...found].filter(
    ([attribute, value]) =>
      attributes.test(attribute) && (!addresses.has(attribute) || isHarmlessAddress(value, name)),
  )
  const written = kept.map(
    ([attribute, value]) =>
      ` ${attribute}="${escapeHtml(attribute === 'style' ? cleanStyle(value) : value)}"`,
  )
  return `<${name}${written.join('')}>`
}

function isHarmlessAddress(address: string, element: string): boolean {
  const scheme = schemeOf(address)
  if (scheme === undefined || scheme === 'https' || scheme === 'http') return true
  if (element === 'a') return contactSchemes.includes(scheme)
  return element === 'img' && /^\s*data:image\/(?:png|jpe?g|gif|webp);/i.test(address)
}

const layered = /position\s*:\s*(?:fixed|sticky)/gi
const foreignSheets = /@import/gi

/** Nothing may lie over the rest of the piece, or fetch further style sheets. Replaced, not cut out: what is left can't join to another one. */
function cleanStyle(style: string): string {
  return withoutRemarks(style.replaceAll('\\', ''))
    .replace(layered, 'position:static')
    .replace(foreignSheets, '@none')
}

/** One that never ends swallows the rest. */
function withoutRemarks(style: string): string {
  const [first = '', ...others] = style.split('/*')
  const behind = others.map((part) => {
    const end = part.indexOf('*/')
    return end < 0 ? '' : part.slice(end + 2)
  })
  return [first, ...behind].join(' ')
}

const photoPost = /^https?:\/\/(?:www\.)?instagram\.com\/[^#]*?(?=\/embed)/i

/** A frame of the photo network is as high as it was when somebody copied it; its own form grows with the picture. */
function wholePost(frame: Attributes): string | undefined {
  const [post] = photoPost.exec(frame.get('src') ?? '') ?? []
  return (
    post &&
    `<blockquote class="instagram-media" data-instgrm-permalink="${escapeHtml(`${post}/`)}" data-instgrm-version="14"></blockquote>\n`
  )
}
