import type { Article } from '@/features/news/model/Article'
import { placeName } from '@/features/news/model/placeName'
import { normalizeSearchText } from '../policy/policyTexts'
import { type Track, untitled } from './Track'

type SpokenArticle = Pick<Article, 'id' | 'title' | 'type' | 'section' | 'category' | 'mediaUrl'> &
  Partial<Pick<Article, 'image' | 'sourceImage' | 'text' | 'author'>>

/** An article as an entry of the queue. */
export function articleTrack(article: SpokenArticle, url: string): Track {
  const { id, title, text, author, mediaUrl } = article
  const { section, category } = article
  return {
    url,
    title: title || untitled,
    // Stands below the title, also on a locked phone: there it says where the story belongs, whichever list it is heard in.
    album: placeName(category || section) || 'Kovarelo',
    image: article.image || article.sourceImage || undefined,
    hasPortrait: isOpinionLikeArticle(article),
    newsId: id,
    source: 'home',
    section: section || category || undefined,
    // As on its card: a text that had to be the headline isn't said twice.
    byline: (text !== title && text) || author || undefined,
    articleUrl: mediaUrl || undefined,
    fullAudioUrl: url,
  }
}

/** Letters to the editor are among them, news from Cartagena aren't. */
const opinion = /opinion|editorial|cartas?(?![a-z])/

function isOpinionLikeArticle({ type, section, category }: SpokenArticle): boolean {
  return [type, section, category].some((each) => opinion.test(normalizeSearchText(each)))
}
