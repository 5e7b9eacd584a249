import { plainLetters } from '@/core/text/plainLetters'
import type { RelatedLink } from '../model/Article'
import type { ArticleDetail } from './ArticleDetail'

const opinionNames = new Set(['opinion', 'editorial', 'carta', 'cartas', 'columnistas', 'columnista'])

/** Pieces that stand for their author: without a picture of their own they show the author's. */
export function isOpinionLikeArticle(article: ArticleDetail): boolean {
  const { type, contentType, section, category, subcategory } = article
  return [type, contentType, section, category, subcategory].some((name) => opinionNames.has(plain(name)))
}

export const electionsSection = 'politica/elecciones-colombia-2026'

export function isElections2026Article({ type, category, subcategory, url }: ArticleDetail): boolean {
  const names = [category, subcategory, url].map((name) => name.toLowerCase())
  return type === 'article' && names.some((name) => name.includes('elecciones-colombia-2026'))
}

const nativeTypes = ['article', 'opinion', 'editorial', 'gente', 'video_detail']

/** Whether items of this type open as an article of the app; all others are pages of the web. */
export function isArticleDetailType(type: string): boolean {
  return nativeTypes.includes(type)
}

const placeOrQuery = /[?#]/
const isDigit = (sign = '') => sign >= '0' && sign <= '9'

/** The number of our own article behind a link; "" for every other link. */
export function articleIdOfRelatedLink({ href, type }: RelatedLink): string {
  if (!isArticleDetailType(type)) return ''
  const path = href.split(placeOrQuery, 1)[0] ?? ''
  // Letter by letter from the end: an expression would begin anew at each of many digits.
  let end = path.length
  while (path[end - 1] === '/') end--
  let start = end
  while (isDigit(path[start - 1])) start--
  return path.slice(start, end)
}

function plain(text: string): string {
  return plainLetters(text.trim())
}
