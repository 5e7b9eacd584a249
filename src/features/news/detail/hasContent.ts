import { stripHtmlToText } from '../html/stripHtmlToText'
import { showsSomething } from '../html/whatShows'
import type { ArticleBlock } from './ArticleBlock'

/** What editors leave empty is no part of the article. A main picture may come from elsewhere. */
export function hasContent(block: ArticleBlock): boolean {
  switch (block.type) {
    // An editor's empty line.
    case 'paragraph':
      return stripHtmlToText(block.data.text) !== ''
    case 'phrase':
    case 'glossary':
      return isFilled(block.data.description)
    case 'video':
      return isFilled(block.data.videoUrl)
    case 'image':
    case 'verticalImage':
    case 'file':
      return isFilled(block.data.url)
    case 'html':
    case 'scribd':
      return showsSomething(block.data.html)
    case 'carousel':
      return block.data.images.some(({ url }) => isFilled(url))
    case 'mam':
      return block.data.entries.length > 0
    case 'relatedLinks':
      return block.data.links.length > 0
    case 'relatedArticle':
      return block.data.articles.length > 0
    case 'videoCarousel':
      return block.data.items.length > 0
    case 'commercial':
      return [block.data.title, block.data.subtitle, block.data.image].some(isFilled)
    case 'trust':
      return isFilled(block.data.title)
    case 'references':
      return block.data.references.some(isFilled)
    default:
      return !('text' in block.data) || isFilled(block.data.text)
  }
}

const isFilled = (text = '') => text.trim() !== ''
