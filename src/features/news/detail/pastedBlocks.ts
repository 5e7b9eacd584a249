import { attributesOf } from '../html/attributes'
import { codeOf } from '../html/codeOf'
import { type HtmlToken, htmlTokens } from '../html/htmlTokens'
import { partsAround } from '../html/partsAround'
import { isTiny, withoutScriptsOfPosts } from '../html/pastedCode'
import { hasPlace, isPost, isRichText, showsSomething } from '../html/whatShows'
import type { ArticleBlock, BlockOf } from './ArticleBlock'
import { filmIn } from './youtubeEmbeds'

type Pasted = BlockOf<'youtube' | 'image' | 'html'>

/** Video players that the newsroom pasted as HTML, and what stands around them. Nothing without a player. */
export function blocksAroundFilms(html: string): ArticleBlock[] {
  const parts = partsAroundFilms(html)
  if (parts.every((part) => typeof part === 'string')) return []
  return parts.map((part) => (typeof part === 'string' ? htmlBlock(part) : part))
}

/** What was pasted among the words of a paragraph, which stay the article's own text. Nothing where there are only words. */
export function blocksInParagraph(html: string): ArticleBlock[] {
  if (isRichText(html)) return []
  const parts = partsAroundFilms(html).flatMap((part) =>
    typeof part === 'string' ? wordsAndPieces(part) : part,
  )
  return parts.map((part, place) =>
    typeof part === 'string'
      ? { type: 'paragraph', data: { text: part, goesOn: place < parts.length - 1 } }
      : part,
  )
}

function partsAroundFilms(html: string): (string | Pasted)[] {
  const code = withoutScriptsOfPosts(html)
  if (!/<iframe/i.test(code)) return [code]
  return partsOf(
    htmlTokens(code).map(
      (token) =>
        (token.kind === 'unreadable' && token.name === 'iframe' && filmIn(attributesOf(token.attributes))) ||
        token,
    ),
  )
}

function wordsAndPieces(html: string): (string | Pasted)[] {
  if (isRichText(html)) return [html]
  const items = htmlTokens(html, isWhole).map((token) => pieceOf(token) ?? token)
  const shown = items.filter((item) => !isToken(item) || !isMute(item))
  // Pictures can't part a numbered list, and behind it nobody could tell which belongs where.
  const isBound =
    /<[od]l\b/i.test(html) &&
    !/<(?:iframe|embed)\b/i.test(html) &&
    !isPost(html) &&
    !shown.every(isToken) &&
    partsAround(shown).length === 0
  // Only a page of its own shows what stands within a line or a table.
  if (isBound || items.some(isInLine)) return [htmlBlock(html)]
  const parts = partsOf(shown)
  // A chart has no words of its own, only a place and the script that draws it.
  const chart = codeOfAll(items.filter(isToken).filter((token) => !isWords(token)))
  const isChart = chart.includes('<script') && (hasPlace(chart) || parts.length === 0)
  return isChart ? [...parts, htmlBlock(chart)] : parts
}

/** What can't part the rest stands behind it. */
function partsOf(items: readonly (HtmlToken | Pasted)[]): (string | Pasted)[] {
  const parts = partsAround(items)
  if (parts.length > 0) return parts
  const rest = codeOfAll(items.filter(isToken))
  const pieces = items.flatMap((item) => (isToken(item) ? [] : [item]))
  return showsSomething(rest) ? [rest, ...pieces] : pieces
}

const isToken = (item: HtmlToken | Pasted): item is HtmlToken => 'kind' in item
const codeOfAll = (tokens: readonly HtmlToken[]) => tokens.map(codeOf).join('')
const htmlBlock = (html: string): BlockOf<'html'> => ({ type: 'html', data: { html } })

/** Says nothing among words. Only tiny pictures are still there: signs of where a link leads. */
const isMute = (token: HtmlToken) => 'name' in token && /^(?:script|style|img)$/.test(token.name)

/** Links, posts, tables and players stand somewhere with all that they hold. */
const isWhole = (name: string, attributes: string) =>
  /^(?:a|table|video|audio)$/.test(name) || (/^(?:blockquote|div)$/.test(name) && isPost(attributes))

/** What the words have said already, with the form that they have. A chart may have its place in a table or a link. */
const isWords = (token: HtmlToken) =>
  token.kind === 'text' || (/^(?:a|table|ul|ol|li|br|hr)$/.test(token.name) && !hasPlace(codeOf(token)))

const small = /^\s*\d\d?(?:px)?\s*$/

/** Portraits, flags and formulas: neither signs nor pictures that can stand alone. */
const isInLine = (item: HtmlToken | Pasted): boolean =>
  isToken(item) &&
  'attributes' in item &&
  (item.name === 'img'
    ? !isTiny(attributesOf(item.attributes))
    : item.name === 'a' && item.kind === 'unreadable' && htmlTokens(item.content).some(isInLine))

function pieceOf(token: HtmlToken): Pasted | undefined {
  if (!('attributes' in token) || isRichText(codeOf(token))) return undefined
  const { name, attributes } = token
  if (name === 'img') {
    const picture = attributesOf(attributes)
    if (isTiny(picture) || small.test(picture.get('width') || picture.get('height') || '')) return undefined
    const url = (picture.get('src') ?? '').trim().replace(/^\/\//, 'https://')
    if (/^https?:/i.test(url)) return { type: 'image', data: { url } }
  } else if (name === 'a' && token.kind === 'unreadable') {
    // With a tiny picture it is one among the words.
    if (!isPost(attributes) && !htmlTokens(token.content).some(pieceOf)) return undefined
  } else if (
    name !== 'embed' &&
    !(token.kind === 'unreadable' && (name === 'iframe' || isWhole(name, attributes)))
  )
    return undefined
  return htmlBlock(codeOf(token))
}
