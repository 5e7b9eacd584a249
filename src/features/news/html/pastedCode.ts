import { decodeEntities } from '@/core/text/entities'
import { isJsonObject, textOf } from '@/core/text/json'
import { type Attributes, attributesOf } from './attributes'
import { codeOf } from './codeOf'
import { type HtmlToken, htmlTokens } from './htmlTokens'
import { plainTags } from './plainTags'
import { hasPlace, isInvisible, showsSomething } from './whatShows'

/**
 * What there is to be seen of a paragraph, or of what editors have pasted as code. Some feeds write it down as a text that shows
 * its own tags.
 */
export function pastedCode(content: unknown): string {
  const written = isJsonObject(content) ? textOf(content.html) : textOf(content)
  const isShown = /^\s*&lt;[a-z!]/i.test(written) && !written.includes('<')
  const html = plainTags(isShown ? decodeEntities(written) : written)
  if (!/<(?:script|noscript|img|iframe)\b/i.test(html)) return html
  const tokens = htmlTokens(html).filter(isSeen)
  const code = tokens.map(codeWithin).join('')
  const still = tokens
    .filter((token) => !isProgram(token))
    .map(codeWithin)
    .join('')
  // Beside something else, a script without a place to fill only counts readers. Alone, it may draw its piece itself.
  if (showsSomething(still)) return hasPlace(code) ? code : still
  // What its own program draws is on the site only, and a card leads there. Nobody misses an advertisement.
  const isDrawn =
    /<script/i.test(html) && !code.includes('<script') && hasPlace(code) && !/\bgoogletag\b/.test(html)
  return isDrawn ? `${code}<script></script>` : code
}

const isProgram = (token: HtmlToken) => 'attributes' in token && token.name === 'script'

function isSeen(token: HtmlToken): boolean {
  if (!('attributes' in token)) return true
  const { name, attributes } = token
  // It may hold a chart's picture of itself.
  if (token.kind === 'unreadable' && name === 'noscript') return pastedCode(token.content).includes('<img')
  return (name !== 'img' && name !== 'iframe') || !isInvisible(attributesOf(attributes))
}

const scriptOfPost =
  /<script\b[^>]{0,300}\b(?:twitter|x|instagram|tiktok|facebook|youtube)\.(?:com|net)\/[^>]{0,300}>\s*<\/script>/gi

/** Posts and films bring it along, and whoever draws them has it anyway. */
export const withoutScriptsOfPosts = (html: string): string => html.replace(scriptOfPost, '')

function codeWithin(token: HtmlToken): string {
  if (!('attributes' in token)) return codeOf(token)
  const { name, attributes } = token
  const found = attributesOf(attributes)
  if (name === 'script') return found.get('src') ? codeOf(token) : fetchedBy(token)
  if (name !== 'img' && name !== 'iframe') return codeOf(token)
  const source = isAsleep.test(found.get('src') ?? '') ? laterSource.exec(attributes)?.[1] : undefined
  // The first of two sources counts.
  if (source) return codeOf({ ...token, attributes: ` src=${source}${attributes}` })
  return (name === 'img' && signOf(found)) || codeOf(token)
}

/** Pages that load their pictures late keep the address elsewhere until then. */
const laterSource = /\sdata-(?:lazy-)?src\s*=\s*("[^"]*"|'[^']*')/i
const isAsleep = /^(?:data:|about:|$)/i

export const isTiny = (picture: Attributes) =>
  picture.get('class') === 'emoji' ||
  ['width', 'height'].some((side) => /^(?:[12]?\d|3[0-2])(?:px)?$/.test(picture.get(side)?.trim() ?? ''))

/** Faces, flags and dots are copied from the networks as tiny pictures. */
function signOf(picture: Attributes): string | undefined {
  const sign = picture.get('alt') ?? ''
  return isTiny(picture) && /^[^\w\s<&]{1,16}$/.test(sign) ? sign : undefined
}

const scriptFile = /["'](?:https?:|:)?(\/\/[^"'\s<>]+\.js(?:#[^"'\s<>]*)?)["']/i

/**
 * Programs in pasted code don't run in the app, so nothing has to be kept together for them. Many only fetch a file of their
 * service, which may be one that the newspaper knows: its address is left of them.
 */
function fetchedBy(program: HtmlToken): string {
  const [, address] = scriptFile.exec(codeOf(program)) ?? []
  return address ? `<script async src="https:${address}"></script>` : ''
}
