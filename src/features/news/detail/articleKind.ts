import type { RelatedLink } from '../model/Article'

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
