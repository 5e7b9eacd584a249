import type { Attributes } from '../html/attributes'
import { splitAtFrames } from '../html/splitAtFrames'
import type { BlockOf } from './ArticleBlock'

/** Pictures that were pasted into a paragraph, between its words, which stay the article's own text. Nothing without any. */
export const blocksAroundPictures = (html: string): BlockOf<'paragraph' | 'image'>[] =>
  splitAtFrames(html, pictureIn, 'img').map((part) =>
    typeof part === 'string' ? { type: 'paragraph', data: { text: part } } : part,
  )

const small = /^\s*\d\d?(?:px)?\s*$/

function pictureIn(picture: Attributes): BlockOf<'image'> | undefined {
  const url = (picture.get('src') ?? '').trim().replace(/^\/\//, 'https://')
  // Signs stand among the words.
  const isSign = small.test(picture.get('width') ?? '') || small.test(picture.get('height') ?? '')
  return isSign || !/^https?:/i.test(url) ? undefined : { type: 'image', data: { url } }
}
